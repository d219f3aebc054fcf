namespace app;

/// <summary>Shows the ground of a stage: knows what each cell looks like, and has the areas painted when the camera comes near.</summary>
public sealed class FloorPicture : IFloorPainter
{
    const int Around = 3, Area = DungeonGenerator.AREA_SIZE;

    readonly SceneObject owner;
    readonly BakedFloor floor;
    AreaPainter? painter;
    Ripples? ripples;
    Depths? depths;
    SceneObject? crests;
    FloorKind[] kinds = [];
    (int left, int bottom, int right, int top) bounds;

    public FloorPicture(SceneObject owner)
    {
        this.owner = owner;
        floor = owner.Add(new BakedFloor { Painter = this, Areas = default });
    }

    public Renderer renderer => floor;

    /// <summary>False while the camera sees an area that is still being painted.</summary>
    public bool isReady => floor.IsReady;

    /// <param name="look">What a cell shows, where that is not just its tile.</param>
    public void show(Tilemap tiles, TilemapResource region, Func<int, int, FloorKind, FloorKind>? look = null)
    {
        var (left, bottom, right, top) = bounds = tiles.cellBounds;
        int width = right - left;
        var seen = kinds = new FloorKind[width * (top - bottom)];
        for (int y = bottom; y < top; y++)
            for (int x = left; x < right; x++)
            {
                var kind = tiles.getTile(x, y)?.Floor ?? FloorKind.Wall;
                if (kind == FloorKind.Way && isBridge(tiles, x, y)) kind = FloorKind.Bridge;
                seen[x - left + (y - bottom) * width] = look == null ? kind : look(x, y, kind);
            }
        Func<int, int, FloorKind> kindAt = (x, y) => x >= left && x < right && y >= bottom && y < top ? seen[x - left + (y - bottom) * width] : FloorKind.Wall;
        var baker = new FloorBaker(region.paintings, kindAt);
        painter = new AreaPainter(baker);
        ripples?.Destroy();
        ripples = owner.Add(new Ripples(baker, region.region, floor));
        depths?.Destroy();
        depths = owner.Add(new Depths(baker, region, floor));
        crests?.Destroy();
        crests = new SceneObject("Crests", owner);
        WallCrests.lay(crests, region.region, kindAt, bounds, floor);
        floor.Below = region.region.Find("below");
        floor.Areas = (areaOf(left) - 1, areaOf(bottom) - 1, areaOf(right - 1) + 2, areaOf(top - 1) + 2); // with the walls around
    }

    /// <summary>A cell has changed; its picture reaches a little into its neighbours'.</summary>
    public void change(int x, int y, FloorKind kind)
    {
        if (x < bounds.left || x >= bounds.right || y < bounds.bottom || y >= bounds.top) return;
        kinds[x - bounds.left + (y - bounds.bottom) * (bounds.right - bounds.left)] = kind;
        for (int areaY = areaOf(y - Around); areaY <= areaOf(y + Around); areaY++)
            for (int areaX = areaOf(x - Around); areaX <= areaOf(x + Around); areaX++) floor.Repaint(areaX, areaY);
    }

    public void Paint(FloorPart part, int areaX, int areaY, Span<uint> pixels) => painter!.Paint(part, areaX, areaY, pixels);

    static int areaOf(int cell) => (int)MathF.Floor(cell / (float)Area);

    /// <summary>Paving with a pit or water on both sides, or where such bridges meet.</summary>
    static bool isBridge(Tilemap tiles, int x, int y) => isSpan(tiles, x, y)
        || isOver(tiles, x - 1, y) && isOver(tiles, x + 1, y) && isOver(tiles, x, y - 1) && isOver(tiles, x, y + 1);

    static bool isSpan(Tilemap tiles, int x, int y) => isPit(tiles, x - 1, y) && isPit(tiles, x + 1, y) || isPit(tiles, x, y - 1) && isPit(tiles, x, y + 1);
    static bool isOver(Tilemap tiles, int x, int y) => isPit(tiles, x, y) || tiles.getTile(x, y)?.Floor == FloorKind.Way && isSpan(tiles, x, y);
    static bool isPit(Tilemap tiles, int x, int y) => tiles.getAttribute(x, y) is TileAttribute.Fall or TileAttribute.NoFall;
}
