namespace app;

/// <summary>Ways from room to room, through the doors.</summary>
public sealed partial class DungeonGenerator
{
    const int Door = AREA_SIZE / 2 - 1, Last = AREA_SIZE - 1;

    readonly HashSet<DungeonArea> reached = [];
    readonly Queue<DungeonArea> unexplored = [];

    /// <summary>Where to walk to first: the goal, if it lies in the same area, or else the next doorway on the way. None where no way leads there.</summary>
    public Vector3? getWaypoint(Vector3 from, Vector3 goal)
    {
        if (areaOf(from) is not { } here || areaOf(goal) is not { } there || here == there) return goal;
        if (findSide(here, there) is not { } side) return null;
        var door = doorway(here, side);
        return here.toCell(from) == here.toCell(door) ? doorway(neighbour(here, side)!, AreaCell.opposite(side)) : door;
    }

    /// <summary>The side on which the shortest way leaves an area, looked for from the goal on.</summary>
    int? findSide(DungeonArea here, DungeonArea there)
    {
        reached.Clear();
        unexplored.Clear();
        reached.Add(there);
        unexplored.Enqueue(there);
        while (unexplored.TryDequeue(out var area))
            for (int side = 0; side < AreaCell.Sides; side++)
            {
                if (!area.linkMask.HasFlag((AreaDirection)(1 << side)) || neighbour(area, side) is not { } other || !reached.Add(other)) continue;
                if (other == here) return AreaCell.opposite(side);
                unexplored.Enqueue(other);
            }
        return null;
    }

    DungeonArea? neighbour(DungeonArea area, int side)
    {
        var (x, y) = AreaCell.step(side);
        return areaAt(area.areaX + x, area.areaY + y);
    }

    static Vector3 doorway(DungeonArea area, int side) => side switch
    {
        0 => area.toWorld(0, Door),
        1 => area.toWorld(Last, Door),
        2 => area.toWorld(Door, Last),
        _ => area.toWorld(Door, 0),
    };
}
