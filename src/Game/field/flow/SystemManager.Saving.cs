namespace app.manager;

/// <summary>What is written down, and when.</summary>
public sealed partial class SystemManager
{
    const float FirstCloudWait = 30, CloudWait = 600, LeastPlayTimeForCloud = 1800;

    readonly SuspendData suspendData = new();
    float cloudCooldown = FirstCloudWait;

    /// <summary>The progress beyond this machine.</summary>
    public CloudSaveService service { get; } = new();

    public void requestSave()
    {
        if (isTutorial || saves == null) return;
        saves.save(GameData.current);
        if (cloudCooldown <= 0 && GameData.current.playTime >= LeastPlayTimeForCloud) service.upload(0);
        cloudCooldown = CloudWait;
    }

    /// <summary>
    /// Saves, but not on a floor: after a restart the run goes on from the floor's entrance, and what was found there could be found again.
    /// </summary>
    public void requestSaveAtRest()
    {
        if (isOnFloor) return;
        if (GameData.current.run != null) GameManager.Instance?.recordRun(); // or he would have eaten for nothing
        requestSave();
    }

    /// <summary>Saves a change at once, also on a floor: there it is the only thing that is written.</summary>
    public void requestSaveOf(Action<GameData> change)
    {
        if (!isOnFloor) requestSave();
        else if (!isTutorial) saves?.changeLastSave(GameData.current, change);
    }

    static bool isOnFloor => GameManager.Instance is { GameMode: GameMode.Dungeon or GameMode.Boss };

    /// <summary>Saves the defeat at once, so that closing the game doesn't undo it. In play the hero loses nothing before the player has chosen.</summary>
    public void saveDefeat()
    {
        if (isTutorial || GameData.current.run == null) return;
        var left = SaveRecord.copy(GameData.current);
        applyDefeat(left);
        saves?.saveUndoably(left);
    }

    /// <summary>The hero gets up after all: the save is again the one from the floor's entrance.</summary>
    public void undoDefeat()
    {
        if (isTutorial || GameData.current.run == null) return;
        GameManager.Instance?.recordRun();
        saves?.undoSave(GameData.current.run);
    }

    /// <summary>What was still sealed is lost. A boss who fell before him stays beaten.</summary>
    public static void applyDefeat(GameData game)
    {
        if (game.run is { isWon: true } run) game.setCleared(run.nodeId, false);
        game.inventory.bag.RemoveAll(static item => item.isSealed);
        (game.run, game.news) = (null, ScenarioMessageId.News_Fell);
    }

    public void saveConfig() => saves?.save(configuration);

    public void deleteSaveData() => change(static _ => true, static file => file.delete());

    /// <summary>Puts it aside: the next game is a new one.</summary>
    public void backupSaveData() => change(static game => game.exists, static file => file.backup());

    /// <summary>Takes back what was put aside, and puts the present game there.</summary>
    public void resumeSaveData() => change(static game => game.hasBackup, static file => file.restoreBackup());

    /// <summary>Does this to the files of the game and of its run, after all pending writes.</summary>
    void change(Predicate<SaveFileStore> isPossible, Action<SaveFileStore> how)
    {
        saves?.finish();
        if (saves == null || !isPossible(saves.gameDataSave)) return;
        how(saves.gameDataSave);
        how(saves.suspendSave);
    }

    /// <summary>Remembers where the run stands, so that it can go on after the game was closed.</summary>
    public void saveSuspend(int seed, int runSeed, int floor)
    {
        recordRun(seed, runSeed, floor);
        if (!isTutorial) saves?.save(suspendData);
    }

    /// <summary>The same for a save that follows at once: both become true together.</summary>
    public void recordRun(int seed, int runSeed, int floor)
    {
        GameData.current.run = suspendData;
        suspendData.clear();
        suspendData.setPotions(playerData[0].potions);
        (suspendData.seed, suspendData.nodeId) = (seed, GameData.current.currentNodeId);
        suspendData.setRunSeed(runSeed);
        suspendData.setFloor(floor);
        if (isContinued) suspendData.flags |= SuspendMode.Continue;
        if (GameManager.Instance is { isWon: true }) suspendData.flags |= SuspendMode.Won;
        suspendData.hp[0] = playerData[0].hp;
        if (GameData.current.inventory.companionCount > 0)
        {
            suspendData.hp[1] = playerData[1].hp;
            suspendData.setCompanion(1);
        }
    }

    /// <summary>The run is over, and what it has brought is written with that. Whoever has beaten the boss of a place has won it, whichever way he leaves.</summary>
    public void finishRun()
    {
        if (GameData.current.run is { isWon: true } run) GameData.current.setCleared(run.nodeId, false);
        GameData.current.run = null;
        requestSave();
    }

    /// <summary>Takes up the run that was left. Where that is impossible the hero wakes up at home.</summary>
    public void loadSuspend()
    {
        if (GameData.current.run is not { } point || !ResourceLoader.worldmapDictionary.TryGetValue(point.nodeId, out var node))
        {
            loadSanctuary();
            return;
        }
        suspendDataRead = point; // the next scene takes it, and writes its own
        playerData[0].restore(point.hp[0], point.potions);
        playerData[1].restore(point.hp[1], 0);
        (layer, isContinued) = (point.floor, point.flags.HasFlag(SuspendMode.Continue));
        if (point.hasCompanion) callCompanion();

        if (layer == 0 && node.isUniq) loadUniq(node, false);
        else if (layer > 0 && node.isBattle && layer >= node.Depth) loadBossDungeon(node, false);
        else if (layer > 0 && node is { isBattle: false, isBoss: true }) loadBoss(node, false);
        else loadDungeon(node, false);
    }

    void callCompanion()
    {
        try
        {
            StreamingAssetLoader.load(CompanionFile, data => GameData.current.inventory.addCompanion(readCompanion(data)));
        }
        catch (Exception fault) { Log.Error("Resource", "The companion can't come back.", fault); }
    }

    void countDown()
    {
        if (cloudCooldown > 0) cloudCooldown -= World.Delta;
        if (lastMessageTime > 0) lastMessageTime -= World.Delta;
        GameData.current.addPlayTime(World.Delta);
    }
}
