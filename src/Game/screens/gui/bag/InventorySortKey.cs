namespace app.gui;

/// <summary>What stands first in the bag's list. None is the order in which the things came.</summary>
public enum InventorySortKey
{
    None, Newest, Power, Rarity,
}
