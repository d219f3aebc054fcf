namespace app.manager;

/// <summary>
/// The floor as a square grid of cells that hold whoever moves: walls, pits, and ground on which nobody falls. Outside of it all is wall.
/// </summary>
[Runs(Phase.Managers, Late.Terrain)]
public sealed partial class TerrainManager : Singleton<TerrainManager>
{
    const float CellsAUnit = 1 / SceneObjectUtil.CellSize;

    ColliderType[] cells = [];
    int originCells;

    /// <summary>Cells along each side.</summary>
    public int gridSize { get; private set; }
    public bool initialized => gridSize > 0;

    /// <summary>What a place without a tile is.</summary>
    public ColliderType DefaultColliderType { get; set; } = ColliderType.Wall_UnBreakable;

    /// <summary>What every cell is before the tiles are registered.</summary>
    public ColliderType FillColliderType { get; set; }

    /// <summary>Makes a new floor. The world's origin lies so many cells from its lower left corner.</summary>
    public void initialize(int size, int originCells)
    {
        (gridSize, this.originCells) = (size, originCells);
        cells = new ColliderType[size * size];
        Array.Fill(cells, FillColliderType);
    }

    /// <summary>Takes over the tiles, and a ring of one cell around them.</summary>
    public void register(ITileLayer tiles) => readTiles(tiles, typeOf);

    /// <summary>Clears what they have laid, to be done before they change.</summary>
    public void unregister(ITileLayer tiles) => readTiles(tiles, static _ => ColliderType.None);

    void readTiles(ITileLayer tiles, Func<TileAttribute?, ColliderType> typeOf)
    {
        int offsetX = (int)(tiles.position.X * CellsAUnit) + originCells, offsetY = (int)(tiles.position.Y * CellsAUnit) + originCells;
        var (left, bottom, right, top) = tiles.cellBounds;
        for (int x = left - 1; x <= right; x++)
            for (int y = bottom - 1; y <= top; y++)
                if (isInside(x + offsetX, y + offsetY)) cells[x + offsetX + (y + offsetY) * gridSize] = typeOf(tiles.getAttribute(x, y));
    }

    ColliderType typeOf(TileAttribute? tile) => tile switch
    {
        null => DefaultColliderType,
        TileAttribute.Breakable => ColliderType.Wall_Breakable,
        TileAttribute.Fall => ColliderType.Fall,
        TileAttribute.Wall => ColliderType.Wall_UnBreakable,
        TileAttribute.NoFall => ColliderType.NoFall,
        _ => ColliderType.None,
    };

    /// <summary>Makes a wall of the cell under a set piece.</summary>
    public void blockade(Vector3 position)
    {
        int x = toCell(position.X), y = toCell(position.Y);
        if (isInside(x, y)) cells[x + y * gridSize] = ColliderType.Wall_UnBreakable;
    }

    public ColliderType getColliderType(int x, int y) => isInside(x, y) ? cells[x + y * gridSize] : ColliderType.Wall;

    /// <summary>Turns the breakable walls in the square around a point into ground and adds their centres to the list.</summary>
    public void breakWall(Vector3 point, float radius, List<Vector3> broken)
    {
        int lastX = toCell(point.X + radius), firstY = toCell(point.Y - radius), lastY = toCell(point.Y + radius);
        for (int x = toCell(point.X - radius); x <= lastX; x++)
            for (int y = firstY; y <= lastY; y++)
            {
                if (!isInside(x, y) || (getColliderType(x, y) & ColliderType.Wall_Breakable) == 0) continue;
                cells[x + y * gridSize] = ColliderType.None;
                broken.Add(new Vector3(toWorld(x, y) + new Vector2(SceneObjectUtil.CellSize / 2), 0));
            }
    }

    /// <summary>Whether the square around a circle touches such a cell.</summary>
    public bool contact(Vector3 point, float radius, ColliderType mask)
    {
        int lastX = toCell(point.X + radius), firstY = toCell(point.Y - radius), lastY = toCell(point.Y + radius);
        for (int x = toCell(point.X - radius); x <= lastX; x++)
            for (int y = firstY; y <= lastY; y++)
                if (isSolidCell(x, y, mask)) return true;
        return false;
    }

    internal bool isInside(int x, int y) => (uint)x < (uint)gridSize && (uint)y < (uint)gridSize;
    internal bool isSolidCell(int x, int y, ColliderType mask) => !isInside(x, y) || (cells[x + y * gridSize] & mask) != 0;
    internal int toCell(float place) => (int)((place + originCells * SceneObjectUtil.CellSize) * CellsAUnit);

    /// <summary>The lower left corner of a cell.</summary>
    internal Vector2 toWorld(int x, int y) => new Vector2(x - originCells, y - originCells) * SceneObjectUtil.CellSize;

    protected override void OnLateUpdate() => processMoveChecks();
}
