namespace app;

/// <summary>Who somebody is. Scenes and rules keep these numbers.</summary>
public enum NPCId
{
    Undefined = -1,
    Riz, Goriath, Lita, Iona, Labos, Relic,
    CommonNPC_A = 200, CommonNPC_B, CommonNPC_C, CommonNPC_D, CommonNPC_E, CommonNPC_F, CommonNPC_G, CommonNPC_H, CommonNPC_I,
    WeaponShop = 500, RingShop, SkinShop, GeneralStore, WeaponShopDungeon, Oreshop, FoodShop,
}
