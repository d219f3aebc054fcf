namespace app;

/// <summary>Covers the walls with leaves, snow or stones, laid row by row; those far from any open ground sink into the dark.</summary>
readonly ref struct RoofPainter(RegionPaintings region, CellWindow cells)
{
    const int Rows = 64, Columns = 43, Reach = 16; // pieces in an area, and how far one reaches into the next
    static readonly (int X, int Y)[] Around = [.. Enumerable.Range(0, 8).Select(i => ((int)(30 * MathF.Cos(i * MathF.PI / 4)), (int)(30 * MathF.Sin(i * MathF.PI / 4))))];

    public void paint(Span<uint> pixels)
    {
        pixels.Clear();
        for (int row = -2; row < Rows + 2; row++)
            for (int column = -2; column < Columns + 2; column++)
            {
                uint chance = CellWindow.chance(cells.areaX * Columns + column, cells.areaY * Rows - row);
                int x = column * FloorBaker.Area / Columns + (row & 1) * 6, y = row * FloorBaker.Area / Rows;
                if (region.isRoofLoose) (x, y) = (x + (int)(chance >> 4) % 5 - 2, y + (int)(chance >> 8) % 3 - 1);
                if (x < -Reach || x > FloorBaker.Area + Reach || !isCovered(x, y)) continue;
                region.clumps[(int)(chance >> 12) % 5 + 5 * darkness(x, y + 8)].lay(pixels, x, y);
            }
    }

    /// <summary>The lower part of a wall's cells is hidden behind its front.</summary>
    bool isCovered(int x, int y) => cells.isWall(x, y) && cells.isWall(x, y + 21) && cells.isWall(x - 5, y) && cells.isWall(x + 5, y) && cells.isWall(x, y - 3);

    int darkness(int x, int y)
    {
        for (int reach = 1; reach <= 2; reach++)
            foreach (var (right, down) in Around)
                if (!cells.isWall(x + reach * right, y + reach * down)) return reach - 1;
        return 2;
    }
}
