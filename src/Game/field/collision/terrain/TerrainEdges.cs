namespace app;

/// <summary>
/// Walks the edges of matching cells that face a free one, column by column. An edge runs on over its neighbours in the same wall, so that
/// nobody sticks to a seam.
/// </summary>
public ref struct TerrainEdges(TerrainManager terrain, Vector2 low, Vector2 high, ColliderType mask)
{
    const float Cell = SceneObjectUtil.CellSize;

    static readonly (int X, int Y)[] edgeTable = [(-1, 0), (0, 1), (1, 0), (0, -1)];

    // Only the floor has edges, however far somebody leaps beyond it.
    readonly int firstY = Math.Max(terrain.toCell(low.Y), 0);
    readonly int lastX = Math.Min(terrain.toCell(high.X), terrain.gridSize - 1), lastY = Math.Min(terrain.toCell(high.Y), terrain.gridSize - 1);
    int x = Math.Max(terrain.toCell(low.X), 0), y = Math.Max(terrain.toCell(low.Y), 0) - 1, side = 4;

    /// <summary>The lower left end and the upper right one.</summary>
    public Vector2 start { get; private set; }
    public Vector2 end { get; private set; }
    public readonly Vector2 normal => new(edgeTable[side].X, edgeTable[side].Y);
    public readonly ColliderType type => terrain.getColliderType(x, y);

    public bool next()
    {
        while (true)
        {
            if (++side >= 4 && !nextCell()) return false;
            var (dx, dy) = edgeTable[side];
            if (!terrain.isSolidCell(x + dx, y + dy, mask)) break;
        }
        measure();
        return true;
    }

    bool nextCell()
    {
        side = 0;
        do
        {
            if (++y > lastY) (x, y) = (x + 1, firstY);
            if (x > lastX) return false;
        }
        while (!terrain.isInside(x, y) || (terrain.getColliderType(x, y) & mask) == 0);
        return true;
    }

    void measure()
    {
        var (dx, dy) = edgeTable[side];
        int alongX = Math.Abs(dy), alongY = Math.Abs(dx);
        var along = new Vector2(alongX, alongY) * Cell;
        start = terrain.toWorld(x + Math.Max(dx, 0), y + Math.Max(dy, 0));
        end = start + along;
        if (terrain.isSolidCell(x - alongX, y - alongY, mask)) start -= along;
        if (terrain.isSolidCell(x + alongX, y + alongY, mask)) end += along;
    }
}
