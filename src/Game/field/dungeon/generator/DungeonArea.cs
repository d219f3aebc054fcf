namespace app;

/// <summary>
/// One area of a floor: a room behind its wall, or solid wall. All chance inside it comes from its own seed, so that no area depends on another.
/// </summary>
public sealed partial class DungeonArea
{
    const int Size = DungeonGenerator.AREA_SIZE, Last = Size - 1, Door = Size / 2 - 1;
    const float Cell = SceneObjectUtil.CellSize;

    readonly DungeonGenerator floor;
    readonly SeededRandom random;

    public DungeonArea(DungeonGenerator floor, int areaX, int areaY, AreaKind kind, int seed, int layer, int level)
    {
        (this.floor, this.areaX, this.areaY, this.kind, this.seed, this.layer, this.level) = (floor, areaX, areaY, kind, seed, layer, level);
        random = new SeededRandom(seed);
    }

    public int areaX { get; }
    public int areaY { get; }
    public AreaKind kind { get; }
    public int seed { get; }
    public int level { get; }

    /// <summary>Floors above this one, not counting the one on which the run began.</summary>
    public int layer { get; }

    /// <summary>The hero has been here.</summary>
    public bool isDiscovered { get; private set; }

    /// <summary>What the merchant has, where there is one.</summary>
    public List<ItemData> shopItems { get; } = [];

    /// <summary>Its place in the walk that laid out the floor; walls have none.</summary>
    public AreaCell? node { get; init; }
    public AreaDirection linkMask { get; set; }

    public AStarSearch paths { get; } = new(Size, Size, PathCellKind.Wall);

    /// <summary>The inside without the wall around it, in units.</summary>
    public Vector2 low => new((areaX * Size + 1) * Cell, (areaY * Size + 1) * Cell);
    public Vector2 high => low + new Vector2(AreaTemplate.Side * Cell);
    public Vector3 centre => new((low + high) / 2, 0);

    public bool contains(Vector3 place) => place.X >= low.X && place.Y >= low.Y && place.X < high.X && place.Y < high.Y;

    /// <summary>The middle of the doorway on a side, right behind the room's edge.</summary>
    public Vector3 doorway(int side)
    {
        const float behind = 12;
        var (x, y) = AreaCell.step(side);
        return centre + new Vector3(x, y, 0) * (AreaTemplate.Side / 2f * Cell + behind);
    }

    /// <summary>Whether only those walk here who want to leave by a door, and the area lacks that door.</summary>
    public bool isBlindPath(int x, int y)
    {
        const int reach = 4, aside = 2;
        bool isLevel = y is >= Door - aside + 1 and <= Door + aside, isUpright = x is >= Door - aside + 1 and <= Door + aside;
        return isLevel && (x <= reach && !linkMask.HasFlag(AreaDirection.Left) || x >= Last - reach && !linkMask.HasFlag(AreaDirection.Right))
            || isUpright && (y <= reach && !linkMask.HasFlag(AreaDirection.Down) || y >= Last - reach && !linkMask.HasFlag(AreaDirection.Up));
    }

    /// <summary>The cell of the area that a place of the world lies in; it may be outside.</summary>
    public (int x, int y) toCell(Vector3 place) => ((int)((place.X - areaX * Size * Cell) / Cell), (int)((place.Y - areaY * Size * Cell) / Cell));
    public Vector3 toWorld(int x, int y) => new((areaX * Size + x + 0.5f) * Cell, (areaY * Size + y + 0.5f) * Cell, 0);
}
