namespace app;

/// <summary>Covers the walls with leaves, snow or stones, laid row by row; those away from open ground lie in the shade.</summary>
readonly ref struct RoofPainter(RegionPaintings region, CellWindow cells)
{
    const int Rows = 64, Columns = 43, Inward = 6; // pieces in an area
    const int Cell = FloorBaker.Cell, Coping = 6, Hidden = 21; // how much of the lowest cells of a wall its front hides
    const int Far = 38; // thin walls have no shady inside
    const int Grain = 4, Reach = 3, Lit = 14, LitStone = -16, Step = 7, Darkest = 7, Darker = 16; // how a top sinks into the dark, in steps of so many pixels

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
                region.clump((int)(chance >> 12), isShady(x, y + 8)).lay(pixels, x, y);
            }
        sink(pixels);
        if (!region.isRoofLoose) trim(pixels);
    }

    /// <summary>The farther from open ground, the darker: that frames the rooms, and nobody takes a wall for a way.</summary>
    void sink(Span<uint> pixels)
    {
        int lit = region.isRoofLoose ? Lit : LitStone;
        for (int y = 0; y < FloorBaker.Area; y += Grain)
            for (int x = 0; x < FloorBaker.Area; x += Grain)
            {
                if (cells[x >> 5, y >> 5] is not (FloorKind.Wall or FloorKind.Below)) continue;
                int dark = Math.Clamp((away(x + Grain / 2, y + Grain / 2) - lit) / Step, 0, Darkest) * Darker;
                if (dark == 0) continue;
                for (int row = y; row < y + Grain; row++)
                    foreach (ref uint pixel in pixels.Slice(row * FloorBaker.Area + x, Grain))
                        if (pixel != 0) pixel = Pixel.mix(pixel, region.mist, dark);
            }
    }

    /// <summary>How far it is from a point to the nearest ground that one can walk on or fall into.</summary>
    int away(int x, int y)
    {
        int least = (Reach * Cell) * (Reach * Cell);
        for (int row = (y >> 5) - Reach; row <= (y >> 5) + Reach; row++)
            for (int column = (x >> 5) - Reach; column <= (x >> 5) + Reach; column++)
            {
                if (cells[column, row] is FloorKind.Wall or FloorKind.Below) continue;
                int right = Math.Max(0, Math.Max(column * Cell - x, x - column * Cell - Cell)), down = Math.Max(0, Math.Max(row * Cell - y, y - row * Cell - Cell));
                least = Math.Min(least, right * right + down * down);
            }
        return (int)MathF.Sqrt(least);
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

    bool isShady(int x, int y)
    {
        foreach (var (right, down) in around)
            if (cells[x + right >> 5, y + down >> 5] is not (FloorKind.Wall or FloorKind.Below)) return false;
        return true;
    }

    /// <summary>Cuts masonry off at the edges of the walls and lays a row of dressed stones there, in a line.</summary>
    void trim(Span<uint> pixels)
    {
        for (int row = 0; row < CellWindow.Cells; row++)
            for (int x = 0; x < CellWindow.Cells; x++)
            {
                bool isWall = cells[x, row] == FloorKind.Wall;
                int left = x * Cell, top = row * Cell, high = !isWall ? 0 : cells[x, row + 1] == FloorKind.Wall ? Cell : Cell - Hidden;
                bool isFar = cells[x, row - 1] != FloorKind.Wall, isLeft = cells[x - 1, row] != FloorKind.Wall, isRight = cells[x + 1, row] != FloorKind.Wall;
                for (int y = top; y < top + Cell; y++)
                {
                    var line = pixels.Slice(y * FloorBaker.Area + left, Cell);
                    if (y >= top + high)
                    {
                        line.Clear();
                        continue;
                    }
                    int near = Math.Min(isFar ? y - top : Cell, high < Cell ? top + high - 1 - y : Cell);
                    for (int i = 0; i < Cell; i++)
                    {
                        int deep = Math.Min(near, Math.Min(isLeft ? i : Cell, isRight ? Cell - 1 - i : Cell));
                        bool isJoint = deep == Coping - 1 || (near == deep ? i : y) % 16 == 5;
                        if (deep < Coping) line[i] = deep == 0 ? region.stoneLine : region.stone[isJoint ? 1 : 3];
                        else if (isFar && y - top < Coping + 3 || isLeft && i < Coping + 3) line[i] = Pixel.mix(line[i], region.shadow, 90);
                    }
                }
            }
    }
}
