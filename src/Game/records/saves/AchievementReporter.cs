namespace app;

/// <summary>The deeds that achievements count. It tells the game service of each achievement until one report has arrived.</summary>
public sealed class AchievementReporter : SaveRecord
{
    // The game's account with the service numbers its achievements and its one board of scores, whose number stays when achievements are added.
    const string Account = "LanternfallDeeds";
    const int SlimeFeverBoard = 11;

    static IGameService service => World.Current.Services.Game;

    /// <summary>Bit n is set once <see cref="AchievementId"/> n was reported.</summary>
    public int unlockedMask { get; private set; }

    public int defeatCount { get; private set; }

    /// <summary>The last slime-fever score that was kept.</summary>
    public int highScore { get; private set; }

    public bool isAuthenticated => service.IsSignedIn;

    public void setHighScore(int value) => highScore = value;

    public Task<bool> reportScore(long score) => service.ReportScore(serviceId(SlimeFeverBoard), score);

    /// <summary>The best first; none where the board can't be reached.</summary>
    public Task<IReadOnlyList<long>?> readScores() => service.ReadScores(serviceId(SlimeFeverBoard));

    public void addDefeat()
    {
        defeatCount++;
        if (defeatCount >= 100) unlock(AchievementId.DefeatS);
        if (defeatCount >= 1000) unlock(AchievementId.DefeatM);
        if (defeatCount >= 10000) unlock(AchievementId.DefeatL);
    }

    public void unlock(AchievementId id)
    {
        if ((unlockedMask >> (int)id & 1) == 0) World.Current.Tasks.Run(() => reportUnlock((int)id));
    }

    async Task reportUnlock(int id)
    {
        if (await service.ReportAchievement(serviceId(id), 100)) unlockedMask |= 1 << id;
        else DebugLog.log($"実績の解除に失敗しました {id}"); // an achievement could not be unlocked
    }

    static string serviceId(int number) => $"{Account}{number:D2}";

    protected override void readBody(BinaryReader reader)
    {
        unlockedMask = reader.ReadInt32();
        defeatCount = reader.ReadInt32();
        highScore = reader.ReadInt32();
    }

    protected override void writeBody(BinaryWriter writer)
    {
        writer.Write(unlockedMask);
        writer.Write(defeatCount);
        writer.Write(highScore);
    }
}
