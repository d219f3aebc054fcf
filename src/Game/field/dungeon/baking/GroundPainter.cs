namespace app;

/// <summary>Colours the floor: each pixel by what it is and by what lies beside it.</summary>
readonly ref struct GroundPainter(RegionPaintings region, GroundMap map, CellWindow cells)
{
    const int Cell = FloorBaker.Cell, Bank = 11, Cliff = 24, Dark = 64, Deepest = 73, Side = 14;
    const uint Clear = 0;

    // The paintings of open ground aren't as large as an area, so each area begins at another place of them.
    readonly int right = shift(cells.areaX, region.field.width), down = shift(-cells.areaY, region.field.height);

    public void paint(Span<uint> pixels)
    {
        Span<int> depths = stackalloc int[FloorBaker.Area];
        for (int x = 0; x < depths.Length; x++) depths[x] = map.depthAbove(x, 0);
        for (int row = 0; row < CellWindow.Cells; row++)
            for (int x = 0; x < CellWindow.Cells; x++)
            {
                var kind = cells[x, row];
                if (kind == FloorKind.Below || cells.isRim(x, row)) clear(pixels, x * Cell, row * Cell);
                else if (kind is FloorKind.Field or FloorKind.Way or FloorKind.Wall && cells.isPlain(x, row)) copy(pixels, kind, x * Cell, row * Cell);
                else paintCell(pixels, depths.Slice(x * Cell, Cell), x * Cell, row * Cell);
                cover(pixels, kind, x, row);
            }
    }

    static void clear(Span<uint> pixels, int left, int top)
    {
        for (int y = top; y < top + Cell; y++) pixels.Slice(y * FloorBaker.Area + left, Cell).Clear();
    }

    void copy(Span<uint> pixels, FloorKind kind, int left, int top)
    {
        for (int y = top; y < top + Cell; y++)
        {
            var line = pixels.Slice(y * FloorBaker.Area + left, Cell);
            if (kind == FloorKind.Wall) line.Fill(region.under);
            else
            {
                var from = kind == FloorKind.Way ? region.way : region.field;
                from.pixels.AsSpan(open(left, y), Cell).CopyTo(line);
            }
        }
    }

    void paintCell(Span<uint> pixels, Span<int> depths, int left, int top)
    {
        for (int y = top; y < top + Cell; y++)
            for (int x = left; x < left + Cell; x++)
            {
                var kind = map[x, y];
                ref int deep = ref depths[x - left];
                deep = kind is FloorKind.Pit or FloorKind.Water ? deep + 1 : 0;
                uint color = kind switch
                {
                    FloorKind.Wall => side(x, y),
                    FloorKind.Pit or FloorKind.Water => pit(x, y, deep, kind == FloorKind.Water || region.isPitFilled),
                    FloorKind.Field => turf(x, y),
                    _ => low(x, y, kind),
                };
                bool isShaded = deep == 0 && kind != FloorKind.Wall
                    && (map[x - 8, y - 10] == FloorKind.Wall || map[x, y - 6] == FloorKind.Wall || map[x - 5, y - 2] == FloorKind.Wall);
                pixels[y * FloorBaker.Area + x] = isShaded ? Pixel.mix(color, region.shadow, 97) : color;
            }
    }

    /// <summary>Beside its top, which lies higher, a wall shows the stones of its side. Those that face the light are bright.</summary>
    uint side(int x, int y)
    {
        int deep = x & (Cell - 1), column = x >> 5, row = y >> 5;
        bool isLit = isSideSeen(column - 1, row) && deep < Side;
        if (!isLit) deep = isSideSeen(column + 1, row) ? Cell - 1 - deep : Side;
        if (deep >= Side) return region.under;
        if (deep == 0) return region.stoneLine;
        return Pixel.mix(region.front.wrappedAcross(y, region.front.height - deep), region.shadow, isLit ? 20 : 85);
    }

    /// <summary>Whether that neighbour is open, or has its front there: seen from aside, a gap opens between a front and the top beside it.</summary>
    bool isSideSeen(int x, int row) => cells[x, row] != FloorKind.Wall || cells[x, row + 1] != FloorKind.Wall;

    /// <summary>The turf is a step higher than paths: light on its upper edges, dark on the lower.</summary>
    uint turf(int x, int y) =>
        isLow(map[x, y + 1]) || isLow(map[x + 1, y]) ? region.turf[0]
        : isLow(map[x, y - 1]) || isLow(map[x - 1, y]) || isHole(map[x, y - 1]) ? region.turf[4]
        : region.field.pixels[open(x, y)];

    /// <summary>Paths, ice and bog take the thin shadow of the turf beside them.</summary>
    uint low(int x, int y, FloorKind kind)
    {
        uint color = kind switch
        {
            FloorKind.Slip => region.slip.wrapped(x, y),
            FloorKind.Poison => region.poison.wrapped(x, y),
            _ => region.way.pixels[open(x, y)],
        };
        return map[x, y - 1] == FloorKind.Field || map[x - 1, y] == FloorKind.Field ? region.soil[0]
            : map[x, y - 3] == FloorKind.Field || map[x - 2, y - 1] == FloorKind.Field ? Pixel.mix(color, region.soil[0], 115)
            : color;
    }

    /// <summary>From the upper edge down: hanging turf, a line, the cliff, then water, or haze that thins out over the land below.</summary>
    uint pit(int x, int y, int deep, bool isFilled)
    {
        int hang = 3 + (int)(20 * GroundMap.ragged(x * 3, 7));
        if (deep <= hang) return region.turf[deep < hang ? 1 : 0];
        if (deep == hang + 1) return region.soilLine;
        if (deep <= (isFilled ? Bank : Cliff))
        {
            uint rock = region.cliff.wrappedAcross(x, deep - 1);
            return isFilled ? rock : Pixel.mix(rock, Clear, deep * (isPillar(x, y - deep) ? 256 : thinAt(x, y - deep)) / Cliff);
        }
        if (isFilled)
        {
            if (!isHole(map[x - 1, y]) || !isHole(map[x + 1, y]) || !isHole(map[x, y + 1])) return region.soilLine;
            int lap = (int)(12 * GroundMap.ragged(x, y));
            bool isShore = deep <= Bank + 2 + lap || !isHole(map[x - 3 - lap, y]) || !isHole(map[x + 3 + lap, y]) || !isHole(map[x, y + 3 + lap]);
            if (isShore) return region.shore[2];
            bool isShallow = deep <= Bank + 6 + lap || !isHole(map[x - 7 - lap, y]) || !isHole(map[x + 7 + lap, y]) || !isHole(map[x, y + 6 + lap]);
            return isShallow ? region.shore[1] : region.liquid.wrapped(x, y);
        }
        if (!isHole(map[x - 3, y]) || !isHole(map[x + 3, y])) return Pixel.mix(region.soilLine, region.abyss, 128);
        int wave = (int)MathF.Round(14 * GroundMap.ragged(x >> 1, y)) * 30;
        if (deep > Deepest || isPillar(x, y - deep)) return Clear;
        return Pixel.mix(region.haze, Clear, Math.Clamp((deep - Cliff) * 256 / (Dark - Cliff) + wave + thinAt(x, y - deep), 0, 256));
    }

    /// <summary>Towards a corner of the ground above, cliff and haze thin out sideways, too, or they would hang there like a curtain.</summary>
    int thinAt(int x, int rim)
    {
        const int wide = 16, step = 2, corner = 28; // no curved rim rises as much in so short a way
        for (int away = step; away < wide; away += step)
            if (isHole(map[x - away, rim - corner]) || isHole(map[x + away, rim - corner])) return (wide - away) * 256 / wide;
        return 0;
    }

    /// <summary>Whether the ground above ends on both sides: such a pillar is lost in the dark and casts no beam of haze.</summary>
    bool isPillar(int x, int rim) => endsWithin(x, rim, -1) && endsWithin(x, rim, 1);

    bool endsWithin(int x, int rim, int side)
    {
        const int ragged = 6, step = 8, widest = 40; // how far the rim wanders; and what is wider is no pillar
        for (int reach = step; reach <= widest; reach += step) if (isHole(map[x + reach * side, rim - ragged])) return true;
        return false;
    }

    /// <summary>What fills a cell of its own, and small things that lie about or float.</summary>
    void cover(Span<uint> pixels, FloorKind kind, int x, int row)
    {
        int left = x * Cell, top = row * Cell;
        if (kind == FloorKind.Spikes) region.spikes.lay(pixels, left, top);
        else if (kind == FloorKind.Bridge) bridge(pixels, x, row);
        else if (kind == FloorKind.Field) scatter(pixels, region.decorations, 5, x, row);
        else if (kind == FloorKind.Water || kind == FloorKind.Pit && region.isPitFilled) scatter(pixels, region.islets, 6, x, row);
    }

    /// <summary>Where bridges meet, the one that comes from above or below reaches under the other's edge.</summary>
    void bridge(Span<uint> pixels, int x, int row)
    {
        var up = region.bridgeUp;
        bool isAcross = !isHole(cells[x - 1, row]) || !isHole(cells[x + 1, row]);
        if (isAcross)
        {
            int half = up.height / 2, first = isHole(cells[x, row - 1]) ? half : 0, end = isHole(cells[x, row + 1]) ? half : up.height;
            up = up with { pixels = up.pixels[(first * up.width)..(end * up.width)], height = end - first, top = up.top + first };
        }
        up.lay(pixels, x * Cell, row * Cell);
        if (isAcross) region.bridge.lay(pixels, x * Cell, row * Cell);
    }

    /// <summary>On one cell of so many that have only their like around them.</summary>
    void scatter(Span<uint> pixels, Painting[] things, uint every, int x, int row)
    {
        if (things.Length == 0 || !cells.isPlain(x, row)) return;
        uint chance = CellWindow.chance(cells.areaX * CellWindow.Cells + x, cells.areaY * CellWindow.Cells - row);
        if (chance % every == 0)
            things[chance / every % things.Length].lay(pixels, x * Cell + 11 + (int)(chance >> 8 & 7), row * Cell + 16 + (int)(chance >> 16 & 7));
    }

    /// <summary>Where a pixel of the area lies in the paintings of open ground.</summary>
    int open(int x, int y) => (y + down) % region.field.height * region.field.width + (x + right) % region.field.width;

    static int shift(int area, int size) => (area * FloorBaker.Area % size + size) % size;

    static bool isHole(FloorKind kind) => kind is FloorKind.Pit or FloorKind.Water;
    static bool isLow(FloorKind kind) => kind is FloorKind.Way or FloorKind.Slip or FloorKind.Poison;
}
