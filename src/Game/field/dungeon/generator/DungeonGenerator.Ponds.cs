namespace app;

/// <summary>Water behind the walls, and the rims of all pits.</summary>
public sealed partial class DungeonGenerator
{
    const int PondNoise = 8;

    /// <summary>The rim of a pit by its firm neighbours; see <see cref="firmSides"/>. -1 keeps the pit's own tile.</summary>
    static readonly int[] rims = [-1, -1, -1, -1, 1, 5, 8, 9, -1, 3, 7, 0, 1, 2, 6, 4];

    readonly List<(int x, int y, CustomTile tile)> changes = [];

    void digPonds()
    {
        var (left, bottom, right, top) = BaseMap.cellBounds;
        Span<(int left, int bottom, int right, int top)> ponds = stackalloc (int, int, int, int)[tilemap.PondCount];
        for (int i = 0; i < ponds.Length; i++)
        {
            int x = random.Next(left, right), y = random.Next(bottom, top);
            ponds[i] = (x, y, x + random.Next(1, longest(right - left)), y + random.Next(1, longest(top - bottom)));
        }
        for (int x = left; x <= right; x++)
            for (int y = bottom; y <= top; y++)
            {
                if (!isInside(ponds, x, y) || !isBuried(x, y)) continue;
                if ((tilemap.Attribute & TilemapFlags.NoNoise) == 0 && random.Next(0, PondNoise) == 0) continue;
                if (tilemap.FallCenter.Length > 0) changes.Add((x, y, tilemap.PondTiles[random.Next(0, tilemap.FallCenter.Length)]));
            }
        applyChanges();

        int longest(int side) => Math.Max((int)(tilemap.PondRate * side), 2);
    }

    static bool isInside(ReadOnlySpan<(int left, int bottom, int right, int top)> ponds, int x, int y)
    {
        foreach (var pond in ponds) if (x >= pond.left && x <= pond.right && y >= pond.bottom && y <= pond.top) return true;
        return false;
    }

    bool isBuried(int x, int y) => BaseMap.getTile(x, y) != null && isSolid(x - 1, y) && isSolid(x + 1, y) && isSolid(x, y - 1) && isSolid(x, y + 1);
    bool isSolid(int x, int y) => BaseMap.getAttribute(x, y) is null or TileAttribute.Wall;

    void layRims()
    {
        var (left, bottom, right, top) = BaseMap.cellBounds;
        for (int x = left; x < right; x++)
            for (int y = bottom; y < top; y++)
                if (BaseMap.getAttribute(x, y) == TileAttribute.Fall && rims[firmSides(x, y)] is >= 0 and var rim) changes.Add((x, y, tilemap.Fall[rim]));
        applyChanges();
    }

    /// <summary>Bits of <see cref="AreaDirection"/>.</summary>
    int firmSides(int x, int y) => isFirm(x - 1, y) + isFirm(x + 1, y) * 2 + isFirm(x, y + 1) * 4 + isFirm(x, y - 1) * 8;
    int isFirm(int x, int y) => BaseMap.getAttribute(x, y) is null or TileAttribute.Fall ? 0 : 1;

    void applyChanges()
    {
        foreach (var (x, y, tile) in changes) BaseMap.setTile(x, y, tile);
        changes.Clear();
    }
}
