namespace app;

/// <summary>How rare the contents of chests are. Each set has the weights of the four rarities.</summary>
public static class ChestRarity
{
    static readonly float[][] sets =
    [
        [0.8f, 0.2f, 0, 0], [0.7f, 0.25f, 0.05f, 0], [0.55f, 0.35f, 0.09f, 0.01f], [0.3f, 0.375f, 0.25f, 0.075f],
        [0, 0.675f, 0.25f, 0.075f], [0, 0.85f, 0.04f, 0.01f], [0, 0, 0.7f, 0.3f], [0, 0, 0.75f, 0.25f],
    ];

    /// <summary>Of hidden chests on the first two floors, and below; of challenges; of the end of a place, early and late.</summary>
    public const int earlyHidden = 5, lateHidden = 6, challenge = 7, shortEnd = 2, longEnd = 4;

    /// <summary>Of chests that stand in rooms, by the floors above them.</summary>
    public static int ofRoom(int layer) => layer is 0 or 1 ? 0 : layer is 2 or 3 ? layer - 1 : 3;

    public static ItemRarity pick(SeededRandom random, int set) => (ItemRarity)RandomUtil.pickWeighted(random, sets[set]);
}
