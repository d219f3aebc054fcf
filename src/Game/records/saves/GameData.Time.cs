namespace app;

partial class GameData
{
    const int Plots = 8;

    readonly long[] planterTimes = new long[Plots];
    readonly byte[] planterCrops = new byte[Plots];

    // Two places in the file, of which only the first is used.
    readonly byte[] foodBuffKinds = new byte[2];

    // All times are seconds of the server clock.
    public long villageTreasureTime { get; set; }
    public long oreShopTime { get; set; }
    public long portalTime { get; set; }

    /// <summary>By how many seconds the game's time is ahead of the clock.</summary>
    long clockLead;

    /// <summary>
    /// The game's time when the clock says this. Whoever sets a clock forward, takes what is ripe and sets it back has gained one harvest, and nothing more:
    /// from there on time goes on as everywhere.
    /// </summary>
    public long timeAt(long clock)
    {
        long latest = latestTime;
        clockLead = clock < latest ? Math.Max(clockLead, latest - clock) : 0;
        return clock + clockLead;
    }

    /// <summary>When something was last taken, dug or planted.</summary>
    long latestTime
    {
        get
        {
            long latest = Math.Max(villageTreasureTime, Math.Max(oreShopTime, portalTime));
            for (int i = 0; i < Plots; i++)
                if (planterCrops[i] < InventoryData.foodTable.Length)
                    latest = Math.Max(latest, planterTimes[i] - InventoryData.foodTable[planterCrops[i]].growSeconds);
            return latest;
        }
    }

    /// <summary>What the village's chest holds next.</summary>
    public int villageTreasureSeed { get; set; }

    /// <summary>What the mine gives next.</summary>
    public int mineSeed { get; set; }

    /// <summary>In seconds.</summary>
    public double playTime { get; private set; }

    public void addPlayTime(float seconds) => playTime += seconds;

    /// <summary>In units of 100 ns, in whole milliseconds.</summary>
    public long playTimeTicks => (long)Math.Round(playTime * 1000) * TimeSpan.TicksPerMillisecond;

    public string playTimeText
    {
        get
        {
            long s = (long)playTime;
            return $"{s / 3600}:{s / 60 % 60:D2}:{s % 60:D2}";
        }
    }

    public void setPlanter(byte crop, long ripeTime, int plot) => (planterCrops[plot], planterTimes[plot]) = (crop, ripeTime);
    public long getPlanterTime(int plot) => planterTimes[plot];
    public byte getPlanterCrop(int plot) => planterCrops[plot];

    public FoodKind foodBuffKind => (FoodKind)foodBuffKinds[0];

    /// <summary>Frames left of the food buff. It doesn't outlive the session.</summary>
    public float foodBuffTimer { get; private set; }

    public void setFoodBuff(FoodKind kind, float frames) => (foodBuffKinds[0], foodBuffTimer) = ((byte)kind, frames);

    public void updateFoodTimer(float frames)
    {
        if (foodBuffTimer > 0) foodBuffTimer -= frames;
    }
}
