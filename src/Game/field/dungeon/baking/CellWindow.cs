using System.Buffers;

namespace app;

/// <summary>
/// The cells of an area and three more on each side, counted right and down from the area's upper left cell. Walls are two cells thick; where they
/// would be far thicker, the land ends.
/// </summary>
readonly struct CellWindow : IDisposable
{
    public const int Cells = FloorBaker.Area / FloorBaker.Cell;
    const int Thick = 2, Margin = 3 + Thick + 2, Side = Cells + 2 * Margin;
    readonly FloorKind[] kinds;
    public readonly int areaX, areaY;

    public CellWindow(int areaX, int areaY, Func<int, int, FloorKind> kindAt)
    {
        (this.areaX, this.areaY) = (areaX, areaY);
        kinds = ArrayPool<FloorKind>.Shared.Rent(Side * Side);
        for (int row = -Margin; row < Cells + Margin; row++)
            for (int x = -Margin; x < Cells + Margin; x++)
                kinds[(row + Margin) * Side + x + Margin] = kindAt(areaX * Cells + x, areaY * Cells + Cells - 1 - row);
        endLand();
    }

    public FloorKind this[int x, int row] => kinds[(row + Margin) * Side + x + Margin];

    /// <summary>Whether a point of the area, in pixels from its upper left corner, lies in a wall.</summary>
    public bool isWall(int x, int y) => this[x >> 5, y >> 5] == FloorKind.Wall;

    /// <summary>Whether a wall stands at the end of the land.</summary>
    public bool isRim(int x, int row)
    {
        if (this[x, row] != FloorKind.Wall) return false;
        for (int j = row - 1; j <= row + 1; j++)
            for (int i = x - 1; i <= x + 1; i++)
                if (this[i, j] == FloorKind.Below) return true;
        return false;
    }

    /// <summary>Whether a cell and its eight neighbours are alike.</summary>
    public bool isPlain(int x, int row)
    {
        var kind = this[x, row];
        for (int j = row - 1; j <= row + 1; j++)
            for (int i = x - 1; i <= x + 1; i++)
                if (this[i, j] != kind) return false;
        return true;
    }

    /// <summary>A number that belongs to a place of the world, whichever area asks.</summary>
    public static uint chance(int x, int y)
    {
        uint n = (uint)(x * 374761393 + y * 668265263);
        n = (n ^ (n >> 13)) * 1274126177;
        return n ^ (n >> 16);
    }

    /// <summary>Whether nothing but wall is around a cell, so that the land ends at it and its neighbours.</summary>
    public static bool isFar(int x, int y, Func<int, int, FloorKind> kindAt)
    {
        for (int j = y - Thick - 1; j <= y + Thick + 1; j++)
            for (int i = x - Thick - 1; i <= x + Thick + 1; i++)
                if (kindAt(i, j) != FloorKind.Wall) return false;
        return true;
    }

    /// <summary>Only where there is room for three cells on a side: what is smaller would look like a pit.</summary>
    void endLand()
    {
        const int reach = Thick + 1;
        Span<bool> isFar = stackalloc bool[Side * Side];
        for (int y = reach; y < Side - reach; y++)
            for (int x = reach; x < Side - reach; x++) isFar[y * Side + x] = isAllWall(x - reach, y - reach, 2 * reach + 1);
        for (int i = Side + 1; i < Side * Side - Side - 1; i++)
        {
            if (!isFar[i]) continue;
            for (int y = -Side; y <= Side; y += Side) kinds.AsSpan(i + y - 1, 3).Fill(FloorKind.Below);
        }
    }

    bool isAllWall(int left, int top, int side)
    {
        for (int y = top; y < top + side; y++)
            if (kinds.AsSpan(y * Side + left, side).ContainsAnyExcept(FloorKind.Wall)) return false;
        return true;
    }

    public void Dispose() => ArrayPool<FloorKind>.Shared.Return(kinds);
}
