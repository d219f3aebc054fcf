namespace app.gui;

/// <summary>What the next click in the bag means: nothing is chosen; a thing from the bag is; a worn one is; one that nobody can use yet is.</summary>
public enum InventoryMode
{
    Default, Equip, EquipInv, Sealed,
}
