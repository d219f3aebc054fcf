namespace app;

/// <summary>
/// Builds the wall fronts of an area: rows of stones under what hangs over their upper edge. Where the land ends they go on as a cliff that is lost
/// in the mist.
/// </summary>
readonly ref struct FrontPainter(RegionPaintings region, CellWindow cells)
{
    const int Cell = FloorBaker.Cell, Top = 2, Stones = 4, Fringe = 1; // rows of a strip that stay clear, then those above stones and fringe

    public void paint(Span<uint> pixels)
    {
        pixels.Clear();
        for (int row = 0; row < CellWindow.Cells; row++)
            for (int x = 0; x < CellWindow.Cells; x++)
            {
                if (cells[x, row] == FloorKind.Below && cells[x, row - 1] == FloorKind.Wall) paintPit(pixels, x * Cell, row * Cell);
                if (!isFront(x, row)) continue;
                paintStrip(pixels, region.front, x * Cell, row * Cell + Top + Stones);
                paintStrip(pixels, region.fringe, x * Cell, row * Cell + Top + Fringe);
                if (!isFront(x - 1, row)) paintLine(pixels, x * Cell, row * Cell + Top + Stones);
                if (!isFront(x + 1, row)) paintLine(pixels, x * Cell + Cell - 1, row * Cell + Top + Stones);
            }
    }

    void paintPit(Span<uint> pixels, int left, int top)
    {
        for (int y = 0; y < Cell; y++)
            for (int x = left; x < left + Cell; x++)
            {
                uint stone = Pixel.mix(region.front.wrappedAcross(x, y % region.front.height), region.mist, 40 + y * 5);
                pixels[(top + y) * FloorBaker.Area + x] = Pixel.mix(stone, 0, y * 256 / Cell);
            }
    }

    bool isFront(int x, int row) => cells[x, row] == FloorKind.Wall && cells[x, row + 1] != FloorKind.Wall;

    static void paintStrip(Span<uint> pixels, Painting strip, int left, int top)
    {
        for (int y = 0; y < strip.height && top + y < FloorBaker.Area; y++)
            for (int x = left; x < left + Cell; x++)
                if (strip.wrappedAcross(x, y) is >= 0x80000000 and var color) pixels[(top + y) * FloorBaker.Area + x] = color;
    }

    void paintLine(Span<uint> pixels, int x, int top)
    {
        for (int y = top; y < top + region.front.height && y < FloorBaker.Area; y++) pixels[y * FloorBaker.Area + x] = region.stoneLine;
    }
}
