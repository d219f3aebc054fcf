namespace app;

/// <summary>An upgrade on sale in the village. Its slot's number is a bit of the saved purchases, so the table keeps its gaps.</summary>
public sealed record ShopUpgrade(ShopUpgradeKind kind, int price = 100)
{
    const int Slots = 55;

    public static readonly ShopUpgrade?[] table = fill(
        (0, ShopUpgradeKind.Potion, [500, 1500, 5000, 15000, 50000, 150000]),
        (10, ShopUpgradeKind.Storage, [500, 5000, 10000, 20000, 50000]),
        (20, ShopUpgradeKind.Dash, [500]),
        (21, ShopUpgradeKind.Skill, [1000, 35000]),
        (24, ShopUpgradeKind.Tubo, [3000]),
        (25, ShopUpgradeKind.Planter, [30000]),
        (30, ShopUpgradeKind.Inventory, [500, 1000, 3000, 10000, 20000, 50000]),
        (40, ShopUpgradeKind.WeaponShop, [500, 5000]),
        (51, ShopUpgradeKind.OreShop, [3000, 30000, 150000, 500000]));

    /// <summary>What one has at a level of it; none where it can only be had or not.</summary>
    public static int? amountAt(ShopUpgradeKind kind, int level) => kind switch
    {
        ShopUpgradeKind.Potion => 1 + level,
        ShopUpgradeKind.Inventory => 14 + 4 * level,
        ShopUpgradeKind.Storage => 100 + 10 * level,
        ShopUpgradeKind.Skill => level,
        ShopUpgradeKind.WeaponShop => 4 + level,
        ShopUpgradeKind.OreShop => OreTrade.capacityAt(level),
        _ => null,
    };

    /// <summary>A kind's level is the number of its bought slots, whatever their order.</summary>
    public static void countByKind(ulong mask, int[] levels)
    {
        Array.Clear(levels);
        for (int i = 0; i < Slots; i++)
            if ((mask >> i & 1) != 0 && table[i] is { } upgrade) levels[(int)upgrade.kind]++;
    }

    static ShopUpgrade?[] fill(params (int first, ShopUpgradeKind kind, int[] prices)[] rows)
    {
        var slots = new ShopUpgrade?[Slots];
        foreach (var (first, kind, prices) in rows)
            for (int i = 0; i < prices.Length; i++) slots[first + i] = new(kind, prices[i]);
        return slots;
    }
}
