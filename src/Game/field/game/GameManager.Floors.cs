namespace app.manager;

/// <summary>From one floor to the next.</summary>
public sealed partial class GameManager
{
    bool floorChanged;

    public bool isPreGameover => primaryPlayer is { isDead: true };
    public bool isGameOver => primaryPlayer is { isDeadEnd: true };

    /// <summary>The goal is reached, and the next floor comes behind the fade.</summary>
    public void nextFloor()
    {
        leaveFloor();
        floorChanged = true;
    }

    /// <summary>Gems come along, and whoever has learned it uses the hearts that lie around; the rest stays behind.</summary>
    public void leaveFloor()
    {
        bool hasLearned = GameData.current.hasUpgrade(ShopUpgradeKind.Tubo);
        collectDrops(drop => hasLearned && drop.instantItem != InstantItemKind.None);
    }

    /// <summary>The hero leaves: he gets all that lies there or is still coming out of a chest, as far as he can carry it.</summary>
    public void takeLoot()
    {
        foreach (var thing in EnemyManager.Instance?.interactables ?? []) (thing as TreasureBox)?.empty();
        collectDrops(static drop => !drop.isRefused);
    }

    void collectDrops(Predicate<CommonDropItem> isWanted)
    {
        var (things, money) = (PooledObjects.getPool(PoolKind.DropItem), PooledObjects.getPool(PoolKind.Gem));
        for (var node = things.firstActive; node != null; node = node.next)
            if (node.Object is CommonDropItem { isLying: true } drop && isWanted(drop)) drop.onPickup();
        for (var node = money.firstActive; node != null; node = node.next) // nobody walks away from his gems
            if (node.Object is Gem { isLying: true } gem) gem.onPickup();
        things.releaseAll(true);
        money.releaseAll(true);
    }

    /// <summary>The party leaves through the portal.</summary>
    public void onAreaChange()
    {
        SEManager.Instance?.RequestSE(SE.area);
        foreach (var player in players)
        {
            if (!player.Exists()) continue;
            player.gateJump();
            reqWarpEffect(player);
        }
    }

    public void reqWarpEffect(Player player)
    {
        if (FieldThings.prefabs.VfxWarp is { } effect) World.Spawn(effect, player.position, GameConstants.facingCamera, temp);
    }

    /// <summary>Saves where the run stands. At home and in a camp there is none.</summary>
    public void reqSaveSuspend()
    {
        if (stageData is { } place && (GameMode is GameMode.Boss or GameMode.Dungeon || place.isBoss))
            SystemManager.current.saveSuspend(dungeonSeed, runSeed, SystemManager.current.layer);
    }

    /// <summary>Forgets the enemies of the last floor.</summary>
    public void startGame() => EnemyManager.Instance?.reset();

    /// <summary>Notes where the run stands, for a save that follows at once.</summary>
    public void recordRun()
    {
        if (stageData != null) SystemManager.current.recordRun(dungeonSeed, runSeed, SystemManager.current.layer);
    }

    /// <summary>With the line that a written run needs to come there again, for whoever hunts a fault that a player has met.</summary>
    void logFloor(WMData node)
    {
        int floor = SystemManager.current.layer;
        Log.Info("Floor", $"{node.name}, {floor}: scene DungeonTest {(int)node.ID} {floor} {dungeonSeed} {runSeed}");
    }

    /// <summary>Removes everything that belongs to the present floor.</summary>
    public void release()
    {
        PooledObjects.releaseAll();
        HierarchyUtil.destroyChildren(temp);
        pools.Clear(); // what they held has gone with the rest
        Array.Clear(players);
    }

    void onFloorFaded()
    {
        floorChanged = false; // also if it was asked for again on the way
        var system = SystemManager.current;
        if (Dungeon == null || stageData is not { } node || system.tilemap is not { } region) return;
        system.layer++;
        release();
        startGame();
        if (PlayerPrefab != null) spawnPlayers(PlayerPrefab);
        dungeonSeed = RandomUtil.shared.Next();
        dungeonRandom = new SeededRandom(dungeonSeed);
        Dungeon.generate(region, node, system.layer, floorLevel(node), dungeonSeed);
        Dungeon.setPlayerPosition();
        logFloor(node);
        Run(() => findSouls(Dungeon));
        recordRun();
        system.requestSave();
    }
}
