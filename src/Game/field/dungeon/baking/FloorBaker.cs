using System.Buffers;

namespace app;

/// <summary>
/// Paints a floor area by area, 16 x 16 cells each, from a region's paintings. Neighbouring areas meet without a seam, whichever is painted
/// first, so an area can be painted when it is about to come into view and again when its ground changes. Any thread may call it.
/// <paramref name="kindAt"/> answers for every cell (x right, y up), also for those outside the map, and only while a call runs.
/// </summary>
public sealed class FloorBaker(RegionPaintings region, Func<int, int, FloorKind> kindAt)
{
    /// <summary>Units, which are also pixels, along a cell and along an area.</summary>
    public const int Cell = BakedFloor.Cell, Area = BakedFloor.Area;

    readonly Dictionary<(int, int), bool> ends = [];

    /// <summary>
    /// What lies flat, 512 x 512 pixels from the area's upper left corner: red, green, blue, alpha. Where the land ends and in deep pits it is clear.
    /// </summary>
    public void paintGround(int areaX, int areaY, Span<uint> pixels)
    {
        using var cells = new CellWindow(areaX, areaY, kindAt);
        byte[] grounds = ArrayPool<byte>.Shared.Rent(GroundMap.Size);
        new GroundPainter(region, new GroundMap(cells, grounds), cells).paint(pixels);
        ArrayPool<byte>.Shared.Return(grounds);
    }

    /// <summary>
    /// The wall tops, 512 x 512 pixels, clear where no wall is. They are drawn <see cref="BakedFloor.RoofHeight"/> above the floor, over the wall fronts.
    /// </summary>
    public void paintRoof(int areaX, int areaY, Span<uint> pixels)
    {
        using var cells = new CellWindow(areaX, areaY, kindAt);
        new RoofPainter(region, cells).paint(pixels);
    }

    /// <summary>
    /// The wall fronts, 512 x 512 pixels: a row of 32 for each row of cells, clear where none stands. A row leans like an upright sprite and
    /// stands with its lower edge, 2 above that of its pixels, on the lower edge of its cells.
    /// </summary>
    public void paintFronts(int areaX, int areaY, Span<uint> pixels)
    {
        using var cells = new CellWindow(areaX, areaY, kindAt);
        new FrontPainter(region, cells).paint(pixels);
    }

    /// <summary>Whether the land has ended there, see <see cref="CellWindow"/>. It keeps its answers, so only those who draw may ask.</summary>
    public bool isBelow(int x, int y)
    {
        if (ends.TryGetValue((x, y), out bool known)) return known;
        for (int j = y - 1; j <= y + 1 && !known; j++)
            for (int i = x - 1; i <= x + 1 && !known; i++) known = CellWindow.isFar(i, j, kindAt);
        return ends[(x, y)] = known;
    }

    /// <summary>Whether the cell shows water or lava, over which <see cref="Ripples"/> move.</summary>
    public bool isLiquid(int x, int y) => kindAt(x, y) switch { FloorKind.Water => true, FloorKind.Pit => region.isPitFilled, _ => false };
}
