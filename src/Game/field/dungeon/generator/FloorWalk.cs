namespace app;

/// <summary>The random walk that decides where a floor has rooms and which doors join them.</summary>
sealed class FloorWalk
{
    const int AllSides = 0b1111;
    readonly SeededRandom random;
    readonly int target;

    public readonly List<AreaCell> cells = [];
    public int maximumDepth { get; private set; }

    public FloorWalk(SeededRandom random, int target)
    {
        (this.random, this.target) = (random, target);
        visit(new AreaCell(0, 0, 0));
    }

    /// <summary>True when the walk is complete. A branch that ends without that lets the one before it go on, so there may be more rooms than wanted.</summary>
    bool visit(AreaCell cell)
    {
        cells.Add(cell);
        maximumDepth = Math.Max(maximumDepth, cell.depth);
        if (cells.Count >= target) return true;
        int tried = 0;
        while (tried != AllSides)
        {
            int side = drawSide(tried);
            var (dx, dy) = AreaCell.step(side);
            var (x, y) = (cell.x + dx, cell.y + dy);
            if (!cells.Exists(c => c.x == x && c.y == y))
            {
                var next = new AreaCell(x, y, cell.depth + 1);
                cell.link(side, next);
                bool isEnough = RandomUtil.chance(random, 0.5f), isComplete = visit(next);
                if (isEnough || isComplete) return isEnough && isComplete;
            }
            tried |= 1 << side;
        }
        return false;
    }

    int drawSide(int tried)
    {
        int side = random.Next(0, AreaCell.Sides);
        for (int i = 0; i < AreaCell.Sides; i++)
        {
            int other = (side + i) % AreaCell.Sides;
            if ((tried & 1 << other) == 0) side = other;
        }
        return side;
    }
}
