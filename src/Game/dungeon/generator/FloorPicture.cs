namespace app;

/// <summary>Shows a floor: knows what each cell looks like, and has the areas painted when the camera comes near.</summary>
public sealed class FloorPicture : IFloorPainter
{
    const int Around = 3, Area = DungeonGenerator.AREA_SIZE;

    readonly SceneObject owner;
    readonly BakedFloor floor;
    AreaPainter? painter;
    Ripples? ripples;
    FloorKind[] kinds = [];
    int width, height;

    public FloorPicture(SceneObject owner)
    {
        this.owner = owner;
        floor = owner.Add(new BakedFloor { Painter = this, Areas = default });
    }

    public Renderer renderer => floor;

    /// <summary>False while the camera sees an area that is still being painted.</summary>
    public bool isReady => floor.IsReady;

    public void show(Tilemap tiles, TilemapResource region, int areasWide, int areasHigh)
    {
        var (seen, wide, high) = (new FloorKind[areasWide * areasHigh * Area * Area], areasWide * Area, areasHigh * Area);
        for (int y = 0; y < high; y++)
            for (int x = 0; x < wide; x++) seen[x + y * wide] = look(tiles, x, y);
        (kinds, width, height) = (seen, wide, high);
        var baker = new FloorBaker(region.paintings, (x, y) => (uint)x < (uint)wide && (uint)y < (uint)high ? seen[x + y * wide] : FloorKind.Wall);
        painter = new AreaPainter(baker);
        ripples?.Destroy();
        ripples = owner.Add(new Ripples(baker, Assets.Get(region.region)));
        floor.Areas = (0, 0, areasWide, areasHigh);
    }

    /// <summary>A cell has changed; its picture reaches a little into its neighbours'.</summary>
    public void change(int x, int y, FloorKind kind)
    {
        if ((uint)x >= (uint)width || (uint)y >= (uint)height) return;
        kinds[x + y * width] = kind;
        for (int areaY = (y - Around) / Area; areaY <= (y + Around) / Area; areaY++)
            for (int areaX = (x - Around) / Area; areaX <= (x + Around) / Area; areaX++) floor.Repaint(areaX, areaY);
    }

    public void Paint(FloorPart part, int areaX, int areaY, Span<uint> pixels) => painter!.Paint(part, areaX, areaY, pixels);

    static FloorKind look(Tilemap tiles, int x, int y)
    {
        var kind = tiles.getTile(x, y)?.Floor ?? FloorKind.Wall;
        if (kind == FloorKind.Field && (x % Area is 0 or Area - 1 || y % Area is 0 or Area - 1)) return FloorKind.Way; // many feet pass through a door
        return kind == FloorKind.Way && isBridge(tiles, x, y) ? FloorKind.Bridge : kind;
    }

    /// <summary>Paving with a pit on both sides.</summary>
    static bool isBridge(Tilemap tiles, int x, int y) => isPit(tiles, x - 1, y) && isPit(tiles, x + 1, y) || isPit(tiles, x, y - 1) && isPit(tiles, x, y + 1);
    static bool isPit(Tilemap tiles, int x, int y) => tiles.getAttribute(x, y) == TileAttribute.Fall;
}
