namespace app;

public enum ShopUpgradeKind
{
    Potion, Dash, Inventory, Storage, Skill, Tubo, WeaponShop, OreShop, Planter, Max,
}
