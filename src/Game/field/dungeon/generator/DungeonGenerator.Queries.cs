namespace app;

/// <summary>What others ask of the floor. Ways are known within one area only.</summary>
public sealed partial class DungeonGenerator
{
    const float Cell = SceneObjectUtil.CellSize, AreaUnits = AREA_SIZE * Cell;

    /// <summary>Of the grid that tells what lies around a place.</summary>
    public const int MapSide = 7;

    readonly List<(int x, int y, PathCellKind kind)> way = new(AStarSearch.UsualWay);

    public void setPlayerPosition() => GameManager.Instance?.warpPlayers(startPosition, resetCamera: true);

    /// <summary>The area on this place of the grid, if there is one.</summary>
    public DungeonArea? areaAt(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height ? chunkList[x + y * width] : null;

    /// <summary>The area whose cells hold the place, also its walls and doorways.</summary>
    public DungeonArea? areaOf(Vector3 place) => areaAt((int)(place.X / AreaUnits), (int)(place.Y / AreaUnits));

    /// <summary>The area in whose inside the place lies.</summary>
    public DungeonArea? getChunk(Vector3 place)
    {
        foreach (var area in chunkList) if (area.contains(place)) return area;
        return null;
    }

    /// <summary>Open ground that is nearest to a cell of a room. Where the floor has no such room another one takes its place.</summary>
    public Vector3? groundNear(int areaX, int areaY, int x, int y)
    {
        var rooms = Array.FindAll(chunkList, static area => area.kind != AreaKind.Wall);
        var room = areaAt(areaX, areaY) is { kind: not AreaKind.Wall } known ? known : rooms[(int)((uint)(areaX + areaY) % rooms.Length)];
        (int x, int y)? best = null;
        for (int i = 1; i < Last; i++)
            for (int j = 1; j < Last; j++)
                if (room.paths.getCell(i, j) == PathCellKind.None && (best is not var (u, v) || away(i, j) < away(u, v))) best = (i, j);
        return best is var (column, row) ? room.toWorld(column, row) : null;

        int away(int i, int j) => (i - x) * (i - x) + (j - y) * (j - y);
    }

    /// <summary>The area of this kind around the place, or else the floor's last one.</summary>
    public DungeonArea? getChunk(Vector3 place, AreaKind kind)
    {
        DungeonArea? last = null;
        foreach (var area in chunkList)
        {
            if (area.kind != kind) continue;
            last = area;
            if (area.contains(place)) break;
        }
        return last;
    }

    /// <summary>Fills a grid of 7 x 7 with the kinds of the areas around a place.</summary>
    public void getChunk(Vector3 place, AreaKind[,] kinds)
    {
        int left = (int)(place.X / AreaUnits) - MapSide / 2, bottom = (int)(place.Y / AreaUnits) - MapSide / 2;
        for (int x = 0; x < MapSide; x++)
            for (int y = 0; y < MapSide; y++) kinds[x, y] = areaAt(left + x, bottom + y)?.kind ?? AreaKind.Wall;
    }

    /// <summary>The middle of the goal's area; zero where the floor has none.</summary>
    public Vector3 getGoalPosition() => goal?.centre ?? default;
    public bool isFoundGoal => goal is { isDiscovered: true };
    public bool isExplored => Array.TrueForAll(chunkList, static area => area.isDiscovered || area.kind == AreaKind.Wall);

    DungeonArea? goal => Array.Find(chunkList, static area => area.kind == AreaKind.Goal);

    public bool search(Vector3 start, Vector3 goal, List<(Vector3 position, PathCellKind kind)> path, PathCellKind limit)
    {
        if (areaOf(start) is not { } area) return false;
        var (startX, startY) = area.toCell(start);
        var (goalX, goalY) = area.toCell(goal);
        if (!area.paths.search(way, startX, startY, goalX, goalY, limit)) return false;
        path.Clear();
        foreach (var (x, y, kind) in way) path.Add((area.toWorld(x, y), kind));
        return true;
    }

    public CustomTile? getTile(Vector3 position) => BaseMap.getTile(position);
    public TileAttribute getTileAttribute(Vector3 position) => getTile(position)?.Attribute ?? TileAttribute.None;
    public bool isWall(Vector3 position) => getTileAttribute(position) == TileAttribute.Wall;
    public int getTileID(Vector3 position) => (int)(position.X / Cell) + width * (int)(position.Y / Cell);

    public void setAstarStatus(Vector3 position, PathCellKind kind)
    {
        if (getChunk(position) is not { } area) return;
        var (x, y) = area.toCell(position);
        area.paths.setCell(x, y, kind);
    }

    public bool isNeighbor(Vector3 a, Vector3 b) =>
        getChunk(a) is { } one && getChunk(b) is { } other && Math.Abs(one.areaX - other.areaX) <= 1 && Math.Abs(one.areaY - other.areaY) <= 1;
}
