namespace app;

/// <summary>The life of the floor: fights behind closed doors, and the wind.</summary>
public sealed partial class DungeonGenerator
{
    readonly List<Barrier> barriers = [];
    readonly Wind wind = new();

    /// <summary>A room is closed.</summary>
    public bool isBattle { get; private set; }

    /// <summary>The fight is for a chest, or the one at the end of the place.</summary>
    public bool isLastBattle { get; private set; }

    /// <summary>The last fight of the place is won: only the way out is left.</summary>
    public bool isWon => Array.Exists(chunkList, static area => area is { kind: AreaKind.LastBattle or AreaKind.Boss, isCleared: true });

    protected override void OnCreate()
    {
        for (int side = 0; side < AreaCell.Sides; side++) barriers.Add(World.Spawn(Barrier.make, parent: Object).Get<Barrier>()!);
    }

    protected override void OnUpdate()
    {
        if (GameManager.Instance is not { primaryPlayer: { } hero } game) return;
        isBattle = isLastBattle = false;
        foreach (var area in chunkList)
        {
            area.update(game, hero.position);
            if (!area.isLocked) continue;
            for (int side = 0; side < barriers.Count; side++)
                if (area.linkMask.HasFlag((AreaDirection)(1 << side))) barriers[side].close(area.doorway(side), side < 2);
            (isBattle, isLastBattle) = (true, floor == stageData.Depth || area.hasChests);
        }
        if (!isBattle) foreach (var barrier in barriers) barrier.open();
        if ((tilemap.Attribute & TilemapFlags.Wind) != 0) game.windVector = wind.blow(tilemap.AdditionalSE, spawnedObjects);
    }
}
