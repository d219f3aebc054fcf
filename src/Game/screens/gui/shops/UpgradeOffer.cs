namespace app.gui;

/// <summary>A step of an upgrade; none is left when all are bought.</summary>
public sealed record UpgradeOffer(ShopUpgradeKind kind, int? skillIndex)
{
    /// <summary>With the step's number where there are several.</summary>
    public string skillName
    {
        get
        {
            string name = TextTable.getCommonItem(kind, TextTable.name);
            return skillIndex is { } step && slotsOf(kind).Count() > 1 ? $"{name} {slotsOf(kind).Count(one => one <= step)}" : name;
        }
    }

    /// <summary>Nobody pays for a later step what an earlier one would give him.</summary>
    public bool isNext => skillIndex != null && skillIndex == of(kind).skillIndex;

    public uint price => skillIndex is { } next ? (uint)ShopUpgrade.table[next]!.price : 0;

    /// <summary>The next step of a kind.</summary>
    public static UpgradeOffer of(ShopUpgradeKind kind)
    {
        foreach (int slot in slotsOf(kind)) if (!GameData.current.isUpgradePurchased(slot)) return new(kind, slot);
        return new(kind, null);
    }

    static IEnumerable<int> slotsOf(ShopUpgradeKind kind) => Enumerable.Range(0, ShopUpgrade.table.Length).Where(slot => ShopUpgrade.table[slot]?.kind == kind);
}
