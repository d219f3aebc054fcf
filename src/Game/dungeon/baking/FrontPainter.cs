namespace app;

/// <summary>Builds the wall fronts of an area: rows of stones under what hangs over their upper edge.</summary>
readonly ref struct FrontPainter(RegionPaintings region, CellWindow cells)
{
    const int Cell = FloorBaker.Cell, Top = 2, Stones = 4, Fringe = 1; // rows of a strip that stay clear, then those above stones and fringe

    public void paint(Span<uint> pixels)
    {
        pixels.Clear();
        for (int row = 0; row < CellWindow.Cells; row++)
            for (int x = 0; x < CellWindow.Cells; x++)
            {
                if (!isFront(x, row)) continue;
                lay(pixels, region.front, x * Cell, row * Cell + Top + Stones);
                lay(pixels, region.fringe, x * Cell, row * Cell + Top + Fringe);
                if (!isFront(x - 1, row)) line(pixels, x * Cell, row * Cell + Top + Stones);
                if (!isFront(x + 1, row)) line(pixels, x * Cell + Cell - 1, row * Cell + Top + Stones);
            }
    }

    bool isFront(int x, int row) => cells[x, row] == FloorKind.Wall && cells[x, row + 1] != FloorKind.Wall;

    static void lay(Span<uint> pixels, Painting strip, int left, int top)
    {
        for (int y = 0; y < strip.height; y++)
            for (int x = left; x < left + Cell; x++)
                if (strip.wrappedAcross(x, y) is >= 0x80000000 and var color) pixels[(top + y) * FloorBaker.Area + x] = color;
    }

    void line(Span<uint> pixels, int x, int top)
    {
        for (int y = top; y < top + region.front.height; y++) pixels[y * FloorBaker.Area + x] = region.stoneLine;
    }
}
