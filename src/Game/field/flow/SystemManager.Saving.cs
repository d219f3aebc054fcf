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
        if (isTutorial || saves is not { gameData: var file } || !file.save(GameData.current) || file.failed) return;
        if (cloudCooldown <= 0 && GameData.current.playTime >= LeastPlayTimeForCloud) service.upload(0);
        cloudCooldown = CloudWait;
    }

    /// <summary>
    /// What happens between two floors. On a floor nothing is written down by itself: the run would go on from where it was entered, and all that was
    /// found there could be found again.
    /// </summary>
    public void requestSaveAtRest()
    {
        if (GameManager.Instance is { GameMode: GameMode.Dungeon or GameMode.Boss }) return;
        requestSave();
        if (saves is { suspend.exists: true }) GameManager.Instance?.reqSaveSuspend(); // or he would have eaten for nothing
    }

    public void saveConfig() => saves?.config.save(configuration);

    /// <summary>The saved game, and the run that it stands in. They can be exchanged before they are read.</summary>
    SaveFileStore[] progress => saves == null ? [] : [saves.gameData, saves.suspend];

    public void deleteSaveData() => Array.ForEach(progress, static file => file.delete());

    /// <summary>Puts it aside: the next game is a new one.</summary>
    public void backupSaveData()
    {
        if (saves is { gameData.exists: true }) Array.ForEach(progress, static file => file.backup());
    }

    /// <summary>Takes back what was put aside, and puts the present game there.</summary>
    public void resumeSaveData()
    {
        if (saves is { gameData.hasBackup: true }) Array.ForEach(progress, static file => file.restoreBackup());
    }

    /// <summary>Remembers where the run stands, so that it can go on after the game was closed.</summary>
    public void saveSuspend(int seed, int runSeed, int floor)
    {
        if (isTutorial || saves == null) return;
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
        saves.suspend.save(suspendData);
    }

    /// <summary>The run is over. One whose end could not be written down can be taken up again, so save first.</summary>
    public void deleteSuspend()
    {
        if (saves is { gameData.failed: false }) saves.suspend.delete();
    }

    /// <summary>Whoever has beaten the boss of a place has won it, whichever way he leaves.</summary>
    void creditVictory()
    {
        var point = new SuspendData();
        if (saves is { suspend: { exists: true } left } && left.load(point) && point.flags.HasFlag(SuspendMode.Won))
            GameData.current.setCleared(point.nodeId, false);
    }

    /// <summary>Takes up the run that was left. Where that is impossible the hero wakes up at home.</summary>
    public void loadSuspend()
    {
        var point = new SuspendData();
        if (saves?.suspend.load(point) != true || !ResourceLoader.worldmapDictionary.TryGetValue(point.nodeId, out var node))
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
