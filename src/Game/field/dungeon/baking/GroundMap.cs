namespace app;

/// <summary>
/// What each pixel of an area and of a strip around it is, with borders that wander a little off the edges of the cells.
/// </summary>
readonly struct GroundMap
{
    const int Left = 48, Above = 112, Wide = FloorBaker.Area + 2 * Left, High = Above + FloorBaker.Area + Left;
    public const int Size = Wide * High;
    static readonly float[] raggedness = makeRagged();
    readonly byte[] kinds;

    public GroundMap(CellWindow cells, byte[] kinds)
    {
        this.kinds = kinds;
        // By quarters of cells: inside one, the same four cells decide.
        for (int y = -Above; y < FloorBaker.Area + Left; y += 16)
            for (int x = -Left; x < FloorBaker.Area + Left; x += 16)
                fillQuarter(cells, x, y);
    }

    public FloorKind this[int x, int y] => (FloorKind)kinds[(y + Above) * Wide + x + Left];

    /// <summary>How deep below the rim of its pit the pixel above this one lies.</summary>
    public int depthAbove(int x, int y)
    {
        int deep = 0;
        while (deep < Above && this[x, y - 1 - deep] is FloorKind.Pit or FloorKind.Water) deep++;
        return deep;
    }

    /// <summary>Smooth noise for borders, about -0.15 to 0.15; it repeats every 256 pixels.</summary>
    public static float ragged(int x, int y) => raggedness[(y & 255) * 256 + (x & 255)];

    void fillQuarter(CellWindow cells, int left, int top)
    {
        int x = left - 16 >> 5, y = top - 16 >> 5;
        FloorKind own = ground(cells[left >> 5, top >> 5]), a = ground(cells[x, y]), b = ground(cells[x + 1, y]), c = ground(cells[x, y + 1]),
            d = ground(cells[x + 1, y + 1]);
        if (own == FloorKind.Wall || (a == b && b == c && c == d) || isBesideWall(a, b, c, d) || isBesideWall(a, c, b, d))
        {
            for (int row = 0; row < 16; row++) kinds.AsSpan((top + row + Above) * Wide + left + Left, 16).Fill((byte)own);
            return;
        }
        Vector4 share(FloorKind kind) => new(a == kind ? 1 : 0, b == kind ? 1 : 0, c == kind ? 1 : 0, d == kind ? 1 : 0);
        Vector4 water = share(FloorKind.Water), hole = share(FloorKind.Pit) + water, slip = share(FloorKind.Slip), poison = share(FloorKind.Poison),
            way = share(FloorKind.Way);
        var pit = water == Vector4.Zero ? FloorKind.Pit : FloorKind.Water;
        for (int row = 0; row < 16; row++)
            for (int column = 0; column < 16; column++)
            {
                float u = ((left - 16 & 31) + column + 0.5f) / 32, v = ((top - 16 & 31) + row + 0.5f) / 32, rough = ragged(left + column, top + row);
                var near = new Vector4((1 - u) * (1 - v), u * (1 - v), (1 - u) * v, u * v);
                kinds[(top + row + Above) * Wide + left + column + Left] = (byte)(
                    Vector4.Dot(near, hole) > 0.5f + rough * 0.4f ? pit
                    : Vector4.Dot(near, slip) > 0.45f + rough ? FloorKind.Slip
                    : Vector4.Dot(near, poison) > 0.45f + rough ? FloorKind.Poison
                    : Vector4.Dot(near, way) > 0.42f + rough ? FloorKind.Way : FloorKind.Field);
            }
    }

    /// <summary>Along a straight wall the ground reaches up to it, or a strip of turf would be left between the wall and a pit.</summary>
    static bool isBesideWall(FloorKind a, FloorKind b, FloorKind c, FloorKind d) =>
        a == FloorKind.Wall && b == FloorKind.Wall && c == d || c == FloorKind.Wall && d == FloorKind.Wall && a == b;

    /// <summary>What lies under the things that cover a whole cell.</summary>
    static FloorKind ground(FloorKind kind) => kind switch { FloorKind.Bridge => FloorKind.Pit, FloorKind.Spikes => FloorKind.Way, FloorKind.Below => FloorKind.Wall, _ => kind };

    static float[] makeRagged()
    {
        var noise = new float[256 * 256];
        for (int i = 0; i < noise.Length; i++) noise[i] = at(i & 255, i >> 8, 32) * 0.10f + at(i & 255, i >> 8, 100) * 0.05f;
        return noise;

        static float at(int x, int y, int waves)
        {
            float across = x * waves / 256f, down = y * waves / 256f;
            int i = (int)across, j = (int)down;
            float u = across - i, v = down - j;
            (u, v) = (u * u * (3 - 2 * u), v * v * (3 - 2 * v));
            float knot(int a, int b) => CellWindow.chance(a % waves, b % waves) % 1000 / 500f - 1;
            return float.Lerp(float.Lerp(knot(i, j), knot(i + 1, j), u), float.Lerp(knot(i, j + 1), knot(i + 1, j + 1), u), v);
        }
    }
}
