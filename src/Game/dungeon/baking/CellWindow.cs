using System.Buffers;

namespace app;

/// <summary>The cells of an area and three more on each side, counted right and down from the area's upper left cell.</summary>
readonly struct CellWindow : IDisposable
{
    public const int Cells = FloorBaker.Area / FloorBaker.Cell;
    const int Margin = 3, Side = Cells + 2 * Margin;
    readonly FloorKind[] kinds;
    public readonly int areaX, areaY;

    public CellWindow(int areaX, int areaY, Func<int, int, FloorKind> kindAt)
    {
        (this.areaX, this.areaY) = (areaX, areaY);
        kinds = ArrayPool<FloorKind>.Shared.Rent(Side * Side);
        for (int row = -Margin; row < Cells + Margin; row++)
            for (int x = -Margin; x < Cells + Margin; x++)
                kinds[(row + Margin) * Side + x + Margin] = kindAt(areaX * Cells + x, areaY * Cells + Cells - 1 - row);
    }

    public FloorKind this[int x, int row] => kinds[(row + Margin) * Side + x + Margin];

    /// <summary>Whether a point of the area, in pixels from its upper left corner, lies in a wall.</summary>
    public bool isWall(int x, int y) => this[x >> 5, y >> 5] == FloorKind.Wall;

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

    public void Dispose() => ArrayPool<FloorKind>.Shared.Return(kinds);
}
