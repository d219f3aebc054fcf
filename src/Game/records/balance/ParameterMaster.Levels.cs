namespace app;

partial class ParameterMaster
{
    /// <summary>Nobody gets beyond it by experience. Gear and enemies do.</summary>
    public const int LastLevel = 50;

    const int MaxLevel = 199;

    // Entry 0 is never used.
    static readonly float[] expCurve = new float[MaxLevel + 1], powerCurve = new float[MaxLevel + 1], gemTable = new float[MaxLevel + 1];
    static readonly ulong[] expTable = new ulong[MaxLevel + 1];

    static readonly float[] gearPriceFactor = [0.5f, 1.5f, 3.5f, 7.5f], treasureGemFactor = [0.5f, 1, 2, 3];

    static ParameterMaster() => initialize();

    /// <summary>Builds the level tables. The boot calls it so that play doesn't have to wait for them.</summary>
    public static void initialize()
    {
        (expCurve[1], powerCurve[1], expTable[1], gemTable[1]) = (10, 10, 120, 700);
        for (int level = 2; level <= MaxLevel; level++)
        {
            expCurve[level] = expCurve[level - 1] * Math.Max(1.1f - 0.002f * level, 1.02f);
            expTable[level] = expTable[level - 1] + (ulong)(expCurve[level] * getLevelKills(level));
            powerCurve[level] = powerCurve[level - 1] * Math.Max(1.08f - 0.0015f * level, 1.01f);
            gemTable[level] = level > 80 ? gemTable[level - 1] + 30000 : gemTable[level - 1] * 1.1f;
        }
    }

    /// <summary>How many of his own level somebody must beat to leave it.</summary>
    public static int getLevelKills(int level) => Math.Min(12 * (level - 1), 400);

    /// <summary>The experience at which a level ends.</summary>
    public static ulong getLevelExp(int level) => expTable[Math.Clamp(level, 0, LastLevel)];

    public static int getKillExp(int playerLevel, int enemyLevel)
    {
        float worth = expCurve[row(enemyLevel)];
        return enemyLevel < playerLevel ? Math.Max((int)(MathF.Pow(0.7f, playerLevel - enemyLevel) * worth), 1) : (int)worth;
    }

    public static float getPowerCurve(int level) => powerCurve[row(level)];
    public static float getItemPower(int level) => Math.Max(getPowerCurve(level), 0.1f);
    public static float getHalfPower(int level) => getItemPower(level) * 0.5f;
    public static float getEffectiveLevel(int level) => level + 9;

    /// <summary>The chance of a drop d levels above the one from which it is given.</summary>
    public static float getDropChance(int d) => Math.Min((2 * d + 10) / 80f, 0.75f);

    public static int getDropGems(int level) => Math.Max((int)(gemTable[row(level)] * 0.75f * 0.25f / 80), 1);

    public static int getTreasureGems(int level, ItemRarity rarity) =>
        Math.Max((int)(gemTable[row(level)] * 0.75f * 0.75f * 0.05f * 0.5f * treasureGemFactor[(int)rarity]), 1);

    public static int getVillageTreasureGems(int level) => (int)(gemTable[row(level)] * 0.25f * 0.7f);
    public static int getSummonPrice(int level) => (int)(gemTable[row(level)] * 0.2f);

    public static int getGearPrice(int level, ItemRarity rarity) =>
        Math.Max((int)(gemTable[row(level)] * 0.75f * 0.5f * 10 * 0.05f * gearPriceFactor[(int)rarity]), 1);

    public static int getAccessoryPrice(ItemData? item)
    {
        if (item is null) return 1;
        int sum = 300;
        for (int i = 0; i < item.effectCount; i++)
            sum += (int)(gemTable[item.getEffectLevel(item.getEffectId(i)) switch { <= 1 => 1, 2 => 20, 3 => 40, _ => 60 }] * 0.125f);
        return sum * ((int)item.rarity + 1);
    }

    /// <summary>The gems for one more reinforcement.</summary>
    public static int getForgeCost(ItemData item) => (int)gemTable[row(item.level)] / 4 * (item.reinforceCount + 1);

    /// <summary>Rounds up as often as the fraction says, so that small amounts come out right in the long run.</summary>
    public static int roundRandom(float x) => (int)x + (RandomUtil.chance(RandomUtil.shared, x - (int)x) ? 1 : 0);

    // Rare gear and deep floors go past the tables' end.
    static int row(int level) => Math.Clamp(level, 0, MaxLevel);
}
