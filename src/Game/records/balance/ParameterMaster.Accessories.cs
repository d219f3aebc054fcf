namespace app;

partial class ParameterMaster
{
    static readonly EffectRow nothing = new(new int[9], new float[4]);

    /// <summary>Rings, by <see cref="AccessoryEffect"/>.</summary>
    public static readonly EffectRow[] accessoryEffectTable =
    [
        new([30, 25, 25, 25, 0, 0, 0, 0, 0], [1.5f, 2, 2.5f, 3]),
        new([30, 30, 0, 0, 0, 0, 0, 0, 0], [2.5f, 3, 3.5f, 4]),
        new([30, 0, 30, 0, 0, 0, 0, 0, 0], [2.5f, 3, 3.5f, 4]),
        new([30, 0, 0, 30, 0, 0, 0, 0, 0], [3.5f, 4, 4.5f, 5]),
        new([30, 15, 0, 0, 15, 0, 0, 0, 0], [3, 3.5f, 4, 4.5f]),
        new([30, 0, 15, 0, 0, 15, 0, 0, 0], [3, 3.5f, 4, 4.5f]),
        new([30, 0, 0, 15, 0, 0, 15, 0, 0], [3, 3.5f, 4, 4.5f]),
        new([30, 15, 0, 0, 0, 0, 0, 15, 0], [3, 3.5f, 4, 4.5f]),
        new([30, 0, 15, 0, 0, 0, 0, 0, 15], [3, 3.5f, 4, 4.5f]),
        new([30, 0, 0, 15, 0, 0, 0, 0, 15], [4, 8, 12, 16]),
        new([30, 15, 0, 0, 15, 0, 0, 0, 0], [5, 7.5f, 10, 12.5f]),
        new([30, 0, 15, 0, 0, 0, 0, 15, 0], [10, 15, 20, 25]),
        new([30, 0, 0, 15, 0, 15, 0, 0, 0], [2, 2.5f, 3, 3.5f]),
        new([30, 15, 0, 0, 0, 0, 15, 0, 0], [3.5f, 4, 4.5f, 5]),
        nothing,
    ];

    /// <summary>Charms, by <see cref="PassiveKind"/>.</summary>
    public static readonly EffectRow[] passiveEffectTable =
    [
        new([30, 25, 25, 25, 0, 0, 0, 0, 0], [3, 6, 9, 12]),
        new([30, 15, 0, 0, 0, 0, 15, 0, 0], [20, 25, 30, 35]),
        new([30, 15, 0, 0, 0, 0, 0, 15, 0], [20, 25, 30, 35]),
        new([30, 0, 0, 0, 15, 15, 15, 15, 15], [7.15f, 15, 22.15f, 30]),
        new([30, 0, 15, 0, 0, 0, 0, 0, 15], [5, 10, 15, 20]),
        new([30, 0, 15, 0, 0, 15, 15, 0, 0], [2, 4, 6, 8]),
        new([30, 0, 0, 15, 15, 0, 15, 0, 0], [0, 0, 0, 0]),
        new([30, 0, 0, 15, 0, 0, 0, 15, 15], [10, 15, 20, 25]),
        new([30, 30, 30, 0, 30, 0, 0, 0, 30], [10, 15, 20, 25]),
        new([30, 0, 0, 15, 0, 15, 0, 0, 0], [15, 20, 25, 30]),
        new([30, 0, 15, 0, 15, 0, 0, 30, 0], [15, 20, 25, 30]),
        nothing,
    ];

    static readonly ulong[] accessoryBuildPrices = [500, 1500, 5000, 15000, 50000, 150000];

    /// <summary>The gems for raising an effect from this level.</summary>
    public static ulong getAccessoryBuildPrice(int level, ItemRarity rarity) =>
        (level < accessoryBuildPrices.Length ? accessoryBuildPrices[level] : (ulong)level * 50000) * (rarity == ItemRarity.Legendary ? 2u : 1u);

    /// <summary>The materials for raising an effect from this level; rarity has no say.</summary>
    public static int scaleByFlag(int count, ItemRarity rarity, int level) => level % 2 == 1 ? count * 2 : count;
}
