namespace app.manager;

/// <summary>What is written down, and when.</summary>
public sealed partial class SystemManager
{
    readonly PlayerData[] playerData = [new(), new()];
    readonly SuspendData suspendData = new();

    /// <summary>What the run has left a party member: 0 is the hero, 1 the companion.</summary>
    public PlayerData getPlayerData(int index) => playerData[index];

    /// <summary>The run went on after a defeat; that is allowed once.</summary>
    public bool isContinued { get; set; }

    /// <summary>A passing copy of the progress is played, which nothing may write down.</summary>
    public bool isTutorial { get; set; }

    public void requestSave()
    {
        if (!isTutorial) saves?.gameData.save(gameData);
    }

    /// <summary>Remembers where the run stands, so that it can go on after the game was closed.</summary>
    public void saveSuspend(int seed, int runSeed, int floor)
    {
        if (isTutorial || saves == null || GameManager.Instance is { GameMode: GameMode.SlimeFever }) return;
        suspendData.clear();
        suspendData.setPotions(playerData[0].potions);
        (suspendData.seed, suspendData.nodeId) = (seed, gameData.currentNodeId);
        suspendData.setRunSeed(runSeed);
        suspendData.setFloor(floor);
        if (isContinued) suspendData.flags |= SuspendMode.Continue;
        suspendData.hp[0] = playerData[0].hp;
        if (gameData.inventory.companionCount > 0)
        {
            suspendData.hp[1] = playerData[1].hp;
            suspendData.setCompanion(1);
        }
        saves.suspend.save(suspendData);
    }

    public void deleteSuspend() => saves?.suspend.delete();

    /// <summary>A fresh party before the first floor of a run.</summary>
    public void resetPlayersHP()
    {
        for (int i = 0; i < playerData.Length; i++)
            if (gameData.inventory.getLoadout(i) != null) playerData[i].restore(PlayerData.FullHp, gameData.potionCapacity);
        (layer, isContinued) = (0, false);
    }
}
