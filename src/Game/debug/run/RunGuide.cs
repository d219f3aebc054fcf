namespace app.debug;

/// <summary>Leads the hero: from room to room through the doors, and inside each by the stage's path search.</summary>
sealed class RunGuide(Player hero)
{
    const int Door = DungeonGenerator.AREA_SIZE / 2 - 1, Last = DungeonGenerator.AREA_SIZE - 1;

    readonly List<(Vector3 position, PathCellKind kind)> path = [];
    readonly Vector3 feet = new(0, hero.terrainProbeHeight, 0);

    /// <summary>Which way to push the stick now; null where no way leads to the goal.</summary>
    public Vector2? direct(Vector3 goal)
    {
        var (from, to) = (hero.position + feet, goal + feet);
        if (GameManager.Instance!.Dungeon is { } dungeon && dungeon.areaOf(from) is { } here && dungeon.areaOf(to) is { } there && here != there)
        {
            if (findDoor(dungeon, here, there) is not { } side) return null;
            to = doorway(here, side);
            if (here.toCell(from) == here.toCell(to)) return towards(from, doorway(neighbour(dungeon, here, side)!, AreaCell.opposite(side)));
        }
        if (cell(from) == cell(to)) return towards(from, to);
        return GameManager.Instance.stage!.search(from, to, path, PathCellKind.Obstacle) ? towards(from, path[0].position) : null;
    }

    static (float, float) cell(Vector3 place) => (MathF.Floor(place.X / SceneObjectUtil.CellSize), MathF.Floor(place.Y / SceneObjectUtil.CellSize));
    static Vector2 towards(Vector3 from, Vector3 to) => Vector2.Normalize((to - from).AsVector2());

    /// <summary>The side on which the shortest way leaves an area, looked for from the goal on.</summary>
    static int? findDoor(DungeonGenerator dungeon, DungeonArea here, DungeonArea there)
    {
        var seen = new HashSet<DungeonArea> { there };
        var next = new Queue<DungeonArea>([there]);
        while (next.TryDequeue(out var area))
            for (int side = 0; side < AreaCell.Sides; side++)
            {
                if (!area.doors.HasFlag((AreaDirection)(1 << side)) || neighbour(dungeon, area, side) is not { } other || !seen.Add(other)) continue;
                if (other == here) return AreaCell.opposite(side);
                next.Enqueue(other);
            }
        return null;
    }

    static DungeonArea? neighbour(DungeonGenerator dungeon, DungeonArea area, int side)
    {
        var (x, y) = AreaCell.step(side);
        return dungeon.areaAt(area.areaX + x, area.areaY + y);
    }

    static Vector3 doorway(DungeonArea area, int side) => side switch
    {
        0 => area.toWorld(0, Door),
        1 => area.toWorld(Last, Door),
        2 => area.toWorld(Door, Last),
        _ => area.toWorld(Door, 0),
    };
}
