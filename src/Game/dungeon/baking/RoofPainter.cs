namespace app;

/// <summary>Covers the walls with leaves, snow or stones, laid row by row; those far from any open ground sink into the dark.</summary>
readonly ref struct RoofPainter(RegionPaintings region, CellWindow cells)
{
    const int Rows = 64, Columns = 43, Inward = 6; // pieces in an area
    const int Cell = FloorBaker.Cell, Hidden = 21; // how much of the lowest cells of a wall its front hides
    const int Far = 33; // walls of two cells have no dark inside

    static readonly (int X, int Y)[] around = [.. Enumerable.Range(0, 8)
        .Select(i => ((int)(Far * MathF.Cos(i * MathF.PI / 4)), (int)(Far * MathF.Sin(i * MathF.PI / 4))))];

    public void paint(Span<uint> pixels)
    {
        pixels.Clear();
        for (int row = -2; row < Rows + 2; row++)
            for (int column = -2; column < Columns + 2; column++)
            {
                uint chance = CellWindow.chance(cells.areaX * Columns + column, cells.areaY * Rows - row);
                // Counted from the area to the left, so that both find the same places on either side of their border.
                int x = (column + Columns) * FloorBaker.Area / Columns - FloorBaker.Area + (row & 1) * 6, y = row * FloorBaker.Area / Rows;
                if (region.isRoofLoose) (x, y) = (x + (int)(chance >> 4) % 5 - 2, y + (int)(chance >> 8) % 3 - 1);
                if (!isCovered(x, y) && !moveIn(ref x, y)) continue;
                region.clump((int)(chance >> 12), darkness(x, y + 8)).lay(pixels, x, y);
            }
        if (!region.isRoofLoose) trim(pixels);
    }

    /// <summary>The lower part of a wall's cells is hidden behind its front. Masonry is laid beyond the edges and trimmed.</summary>
    bool isCovered(int x, int y) => !region.isRoofLoose ? cells.isWall(x - 8, y - 5) || cells.isWall(x + 8, y - 5) || cells.isWall(x - 8, y + 5)
        || cells.isWall(x + 8, y + 5)
        : cells.isWall(x, y) && cells.isWall(x, y + Hidden) && cells.isWall(x - 3, y) && cells.isWall(x + 3, y) && cells.isWall(x, y - 3);

    /// <summary>Leaves that would hang beside a wall grow at its edge instead, or narrow walls would be half bare.</summary>
    bool moveIn(ref int x, int y)
    {
        if (!region.isRoofLoose) return false;
        if (isCovered(x + Inward, y)) x += Inward;
        else if (isCovered(x - Inward, y)) x -= Inward;
        else return false;
        return true;
    }

    int darkness(int x, int y)
    {
        for (int reach = 1; reach <= 2; reach++)
            foreach (var (right, down) in around)
                if (!cells.isWall(x + reach * right, y + reach * down)) return reach - 1;
        return 2;
    }

    /// <summary>Cuts masonry off at the edges of the walls and draws a line there.</summary>
    void trim(Span<uint> pixels)
    {
        for (int row = 0; row < CellWindow.Cells; row++)
            for (int x = 0; x < CellWindow.Cells; x++)
            {
                bool isWall = cells[x, row] == FloorKind.Wall;
                int left = x * Cell, top = row * Cell, high = !isWall ? 0 : cells[x, row + 1] == FloorKind.Wall ? Cell : Cell - Hidden;
                for (int y = top; y < top + Cell; y++)
                {
                    var line = pixels.Slice(y * FloorBaker.Area + left, Cell);
                    if (y >= top + high) line.Clear();
                    else if (y == top && cells[x, row - 1] != FloorKind.Wall) line.Fill(region.stoneLine);
                    else
                    {
                        if (cells[x - 1, row] != FloorKind.Wall) line[0] = region.stoneLine;
                        if (cells[x + 1, row] != FloorKind.Wall) line[^1] = region.stoneLine;
                    }
                }
            }
    }
}
