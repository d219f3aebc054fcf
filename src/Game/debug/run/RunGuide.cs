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
            var door = doorway(here, side);
            to = here.toCell(from) == here.toCell(door) ? doorway(neighbour(dungeon, here, side)!, AreaCell.opposite(side)) : door;
        }
        bool isClose = Vector3.Distance(from, to) < SceneObjectUtil.CellSize * 1.1f;
        if (!isClose && !GameManager.Instance.stage!.search(from, to, path, PathCellKind.Obstacle)) return null;
        var way = (isClose ? to : path[0].position) - from;
        return Vector2.Normalize(way.AsVector2());
    }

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
        0 => area.toWorld(0, Door), 1 => area.toWorld(Last, Door), 2 => area.toWorld(Door, Last), _ => area.toWorld(Door, 0),
    };
}
