namespace app;

/// <summary>Where the areas of a floor lie, and which doors join them.</summary>
public sealed partial class DungeonGenerator
{
    void layWalk()
    {
        var walk = new FloorWalk(random, floor + 7);
        int left = walk.cells.Min(c => c.x) - 1, bottom = walk.cells.Min(c => c.y) - 1;
        setSize(walk.cells.Max(c => c.x) - left + 2, walk.cells.Max(c => c.y) - bottom + 2);

        bool hasGoal = false;
        foreach (var cell in walk.cells)
        {
            bool isGoal = !hasGoal && cell != walk.cells[0] && cell.depth >= walk.maximumDepth - 1;
            hasGoal |= isGoal;
            createArea(cell.x - left, cell.y - bottom, cell == walk.cells[0] ? AreaKind.Start : isGoal ? AreaKind.Goal : AreaKind.None, cell);
        }
        openMoreDoors();
        chooseKinds(walk.cells, left, bottom);
        dealItems();
        for (int i = 0; i < chunkList.Length; i++) if (chunkList[i] == null) createArea(i % width, i / width, AreaKind.Wall);
        foreach (var area in chunkList) area.linkMask = area.node?.doors ?? AreaDirection.None;
        paintAreas();
        startPosition = chunkList.First(area => area.kind == AreaKind.Start).centre;
        digPonds();
    }

    /// <summary>The walk leaves a single way to each room. These lead round.</summary>
    void openMoreDoors()
    {
        for (int i = 0; i < chunkList.Length; i++)
        {
            if (chunkList[i]?.node is not { } cell) continue;
            for (int side = 0; side < AreaCell.Sides; side++)
            {
                if (!RandomUtil.chance(random, 0.1f)) continue;
                var (dx, dy) = AreaCell.step(side);
                if (cell.links[side] != null || chunkList[i + dx + dy * width]?.node is not { } next) continue;
                cell.link(side, next);
                int depth = cell.depth;
                cell.depth = Math.Min(next.depth + 1, depth);
                next.depth = Math.Min(depth + 1, next.depth);
            }
        }
    }

    /// <summary>One room in a ring of walls.</summary>
    void layEntrance(AreaKind centre)
    {
        setSize(3, 3);
        createArea(1, 1, centre);
        foreach (var (x, y) in new[] { (0, 0), (0, 1), (0, 2), (1, 0), (1, 2), (2, 0), (2, 1), (2, 2) }) createArea(x, y, AreaKind.Wall);
        startPosition = new(768, 576, 0);
        paintAreas();
    }

    /// <summary>From the last floor's start a way leads up through the battle to the last goal.</summary>
    void layLastFloor()
    {
        setSize(3, 5);
        createArea(1, 1, AreaKind.Start, doors: AreaDirection.Up);
        createArea(1, 2, stageData.IsDungeon ? AreaKind.Boss : AreaKind.LastBattle, doors: AreaDirection.Up | AreaDirection.Down);
        createArea(1, 3, AreaKind.LastGoal, doors: AreaDirection.Down);
        for (int x = 0; x < width; x += 2)
            for (int y = 0; y < height; y++) createArea(x, y, AreaKind.Wall);
        createArea(1, 0, AreaKind.Wall);
        createArea(1, 4, AreaKind.Wall);
        startPosition = new(768, 768, 0);
        paintAreas();
    }
}
