namespace app;

/// <summary>Ways over a map of its own, and the grass on it, which grows in cells half as large. The lists that searches fill are the caller's.</summary>
[Runs(Phase.Managers)]
public sealed partial class AStarController : Component
{
    const int BASE_CELL_SIZE = 32;

    static readonly (SafeDirection side, int x, int y)[] steps =
        [(SafeDirection.Right, 1, 0), (SafeDirection.Left, -1, 0), (SafeDirection.Up, 0, 1), (SafeDirection.Down, 0, -1)];

    readonly List<(int x, int y, PathCellKind kind)> pathScratch = [];
    AStarSearch? pathSearch;
    Vector3 origin;

    public Tilemap? BaseMap { get; init; }

    /// <summary>Those who hunt a bug see the grid together with the shapes that hit.</summary>
    public bool DebugDraw { get; init; }

    /// <summary>What barred the way when the map was read.</summary>
    public AStarResource colliders { get; private set; } = new();

    public int xMin { get; private set; }
    public int yMin { get; private set; }
    public int width { get; private set; }
    public int height { get; private set; }
    public bool initialized { get; private set; }

    protected override void OnStart()
    {
        layGrass();
        initialize();
    }

    public void initialize()
    {
        if (initialized) return;
        initialized = true;
        if (BaseMap == null) return;
        var (left, bottom, right, top) = BaseMap.cellBounds;
        (xMin, yMin, width, height) = (left, bottom, right - left, top - bottom);
        origin = Object.Position + new Vector3(left, bottom, 0) * BASE_CELL_SIZE;
        pathSearch = new AStarSearch(width, height, PathCellKind.None);
        resetCollider();
    }

    /// <summary>Whoever walks here breaks rubble and doesn't mind spikes.</summary>
    public void resetCollider()
    {
        colliders = new() { XMin = xMin, YMin = yMin, Width = width, Height = height };
        for (int x = 0; x < width; x++)
        {
            var column = new AStarResource.Container();
            colliders.Works.Add(column);
            for (int y = 0; y < height; y++)
            {
                column.Works.Add(getColliderType2(getDest(x, y)));
                if (BaseMap!.getTile(x + xMin, y + yMin) is not { } tile) Log.Warn("Tilemap", $"Invalid Tile. ({x + xMin}, {y + yMin}, 0)");
                else pathSearch!.setCell(x, y, tile.Attribute switch
                {
                    TileAttribute.Wall or TileAttribute.NoFall => PathCellKind.Wall,
                    TileAttribute.Fall => PathCellKind.Fall,
                    _ => PathCellKind.None,
                });
            }
        }
    }

    public (int x, int y) getBaseTilePosition(Vector3 place) => (xMin + toGrid(place).x, yMin + toGrid(place).y);
    public Vector3 tileToWorld(int x, int y) => getDest(x - xMin, y - yMin);
    public Vector3 getDest(int gridX, int gridY) => origin + new Vector3(gridX + 0.5f, gridY + 0.5f, 0) * BASE_CELL_SIZE;
    public bool isInner(int gridX, int gridY, Vector3 place) => toGrid(place) == (gridX, gridY);

    /// <summary>The neighbours of a cell that bar the way: above 1, below 2, to the left 4, to the right 8.</summary>
    public int getDirectionBit(int x, int y)
    {
        return bars(x, y + 1) | bars(x, y - 1) << 1 | bars(x - 1, y) << 2 | bars(x + 1, y) << 3;

        int bars(int besideX, int besideY) => BaseMap?.getTile(besideX, besideY) is { isWalkable: false } ? 1 : 0;
    }

    public TileAttribute getAttribute(Vector3 place) => tileAt(place)?.Attribute ?? TileAttribute.None;
    public bool isSafe(Vector3 place) => getColliderType(place) == GridColliderKind.None;
    public GridColliderKind getColliderType(Vector3 place) => tileAt(place)?.collider ?? GridColliderKind.None;

    /// <summary>The same for those who stay on the map: where it has no tile, nothing goes on.</summary>
    public GridColliderKind getColliderType2(Vector3 place) => tileAt(place)?.collider ?? GridColliderKind.Grid;

    public void setPath(Vector3 place, PathCellKind kind)
    {
        var (x, y) = toGrid(place);
        if (pathSearch?.isInside(x, y) == true) pathSearch.setCell(x, y, kind);
    }

    public bool find(Vector3 from, Vector3 to, List<(int x, int y, PathCellKind kind)> path)
    {
        var ((fromX, fromY), (toX, toY)) = (toGrid(from), toGrid(to));
        return pathSearch?.search(path, fromX, fromY, toX, toY, PathCellKind.Obstacle) == true;
    }

    public bool find(Vector3 from, Vector3 to, List<Vector3> path)
    {
        path.Clear();
        pathScratch.Clear();
        bool isFound = find(from, to, pathScratch);
        foreach (var (x, y, _) in pathScratch) path.Add(getDest(x, y));
        return isFound;
    }

    /// <summary>The furthest cell to which nothing bars the straight way. Of two that are as far, chance decides.</summary>
    public bool findSafePos(Vector3 place, SafeDirection directions, ref Vector3 result, int maximum)
    {
        var (startX, startY) = getBaseTilePosition(place);
        int best = 0;
        foreach (var (side, stepX, stepY) in steps)
        {
            if (!directions.HasFlag(side)) continue;
            for (int i = 1; i <= maximum; i++)
            {
                var (x, y) = (startX + stepX * i, startY + stepY * i);
                if (BaseMap?.getTile(x, y) is not { isWalkable: true }) break;
                if (i < best || i == best && RandomUtil.shared.Next(0, 2) == 0) continue;
                (best, result) = (i, tileToWorld(x, y));
            }
        }
        return best > 0;
    }

    CustomTile? tileAt(Vector3 place)
    {
        var (x, y) = getBaseTilePosition(place);
        return BaseMap?.getTile(x, y);
    }

    (int x, int y) toGrid(Vector3 place) => ((int)(place.X - origin.X) / BASE_CELL_SIZE, (int)(place.Y - origin.Y) / BASE_CELL_SIZE);
}
