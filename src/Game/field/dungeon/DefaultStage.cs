/*
 * Answers path and tile questions for a stage whose ground is one Tilemap. OnStart builds the path
 * grid from the walkable tiles, and search runs on it and turns the cells it finds back into world
 * positions. Grid cells count from 0 but tiles from the lower left of their bounds, so the origin
 * is subtracted on the way in and added on the way out. A change of tile goes to tilemap, picture,
 * path grid and terrain alike, while setAstarStatus touches the path grid alone.
 */
namespace app;

/// <summary>The ground of a stage that was made by hand. It has one path grid, made of the tiles as they lie at the start.</summary>
[Runs(Phase.Managers)]
public sealed class DefaultStage : Component, IStage
{
    const float Cell = SceneObjectUtil.CellSize;

    readonly List<(int x, int y, PathCellKind kind)> way = new(AStarSearch.UsualWay);
    AStarSearch? grid;
    int originX, originY;

    public required Tilemap Tile { get; init; }
    public Tilemap tile => Tile;
    public required FloorPicture picture { get; init; }

    public Vector3 startPosition => default;
    public TilemapResource? tilemap => null;

    protected override void OnStart()
    {
        var (left, bottom, right, top) = Tile.cellBounds;
        (originX, originY) = (left, bottom);
        // All cells start as walls. With bounds from -2 to 3 the grid is 6 wide, but tiles fill
        // only columns 0 to 4, so the last stays wall.
        grid = new AStarSearch(right - left + 1, top - bottom + 1, PathCellKind.Wall);
        for (int x = left; x < right; x++)
            for (int y = bottom; y < top; y++)
                if (Tile.getTile(x, y) is { isWalkable: true }) grid.setCell(x - left, y - bottom, PathCellKind.None);
    }

    public bool search(Vector3 start, Vector3 goal, List<(Vector3 position, PathCellKind kind)> path, PathCellKind limit)
    {
        var ((startX, startY), (goalX, goalY)) = (toGrid(start), toGrid(goal));
        // Before OnStart there is no grid and the answer is false; on failure the caller's path is
        // left as it was.
        if (grid?.search(way, startX, startY, goalX, goalY, limit) != true) return false;
        path.Clear();
        foreach (var (x, y, kind) in way) path.Add((Tile.toWorld(x + originX, y + originY), kind));
        return true;
    }

    (int x, int y) toGrid(Vector3 place) => ((int)(place.X / Cell - originX), (int)(place.Y / Cell - originY));

    public CustomTile? getTile(Vector3 position) => Tile.getTile(position);
    public TileAttribute getTileAttribute(Vector3 position) => getTile(position)?.Attribute ?? TileAttribute.None;
    public bool isWall(Vector3 position) => getTileAttribute(position) == TileAttribute.Wall;
    public int getTileID(Vector3 position) => 0;

    /// <summary>The ground itself has changed.</summary>
    public void change(int x, int y, CustomTile tile)
    {
        Tile.setTile(x, y, tile);
        picture.change(x, y, tile.Floor ?? FloorKind.Field);
        grid?.setCell(x - originX, y - originY, tile.isWalkable ? PathCellKind.None : PathCellKind.Wall);
        // Copies all tiles anew, so it must follow setTile.
        TerrainManager.Instance?.register(Tile);
    }

    public void setAstarStatus(Vector3 position, PathCellKind kind)
    {
        var (x, y) = Tile.toCell(position);
        if (grid?.isInside(x - originX, y - originY) == true) grid.setCell(x - originX, y - originY, kind);
    }

    public bool isNeighbor(Vector3 a, Vector3 b) => !SetModel.isOutOfCamera(a, b);
}
