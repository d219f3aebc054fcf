namespace app.gui;

/// <summary>A step of an upgrade; none is left when all are bought.</summary>
public sealed record UpgradeOffer(ShopUpgradeKind kind, int? slot)
{
    /// <summary>With the step's number where there are several.</summary>
    public string name
    {
        get
        {
            string name = TextTable.getCommonItem(kind, TextTable.name);
            return slot is { } step && slotsOf(kind).Count() > 1 ? $"{name} {slotsOf(kind).Count(one => one <= step)}" : name;
        }
    }

    /// <summary>Nobody pays for a later step what an earlier one would give him.</summary>
    public bool isNext => slot != null && slot == of(kind).slot;

    public uint price => slot is { } next ? (uint)ShopUpgrade.table[next]!.price : 0;

    /// <summary>The next step of a kind.</summary>
    public static UpgradeOffer of(ShopUpgradeKind kind)
    {
        foreach (int slot in slotsOf(kind)) if (!GameData.current.isUpgradePurchased(slot)) return new(kind, slot);
        return new(kind, null);
    }

    static IEnumerable<int> slotsOf(ShopUpgradeKind kind) => Enumerable.Range(0, ShopUpgrade.table.Length).Where(slot => ShopUpgrade.table[slot]?.kind == kind);
}
