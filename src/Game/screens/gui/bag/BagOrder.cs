namespace app.gui;

/// <summary>The bag, or a box, as its list shows it. The bag itself keeps the order in which its things came.</summary>
public sealed class BagOrder(List<ItemData>? box = null)
{
    List<ItemData> bag => box ?? GameData.current.inventory.bag;

    public List<ItemData> items { get; } = [];
    public InventorySortKey sortKey { get; private set; }

    /// <summary>The key that is in use already brings the order of the bag back.</summary>
    public void sortBy(InventorySortKey key)
    {
        sortKey = key == sortKey ? InventorySortKey.None : key;
        applySort();
    }

    public void applySort()
    {
        items.Clear();
        items.AddRange(sortKey switch
        {
            InventorySortKey.Newest => Enumerable.Reverse(bag),
            InventorySortKey.Power => bag.OrderBy(item => item.slot).ThenByDescending(item => item.powerKey),
            InventorySortKey.Rarity => bag.OrderByDescending(item => item.rarity),
            _ => bag,
        });
    }

    /// <summary>What has left the bag leaves the list; what came in stands last until the next sorting.</summary>
    public void follow()
    {
        var held = new HashSet<ItemData>(bag);
        items.RemoveAll(item => !held.Remove(item));
        items.AddRange(bag.Where(held.Contains));
    }
}
