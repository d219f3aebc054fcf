namespace app;

public enum ShopKind
{
    WeaponShop, RingShop, Farm, Ore,
    Max = 8,
}
