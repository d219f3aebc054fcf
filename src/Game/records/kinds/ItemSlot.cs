namespace app;

public enum ItemSlot
{
    Weapon, Armor, Helm, Boots, AccessoryA, AccessoryB,
    None = 100,
}
