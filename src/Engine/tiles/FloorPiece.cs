using System.Buffers;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One area of a baked floor: its three pictures, and the patches of them that are worth drawing.</summary>
sealed class FloorPiece
{
    public readonly record struct Patch(ushort X, ushort Y, ushort Width, ushort Height);

    const int Area = BakedFloor.Area, Grain = 16, Side = Area / Grain, Edge = Area + 2;

    public readonly Texture[] Pictures = [.. Enum.GetNames<FloorPart>().Select(part => new Texture($"floor {part}", Edge, Edge, new byte[Edge * Edge * 4]))];
    public readonly List<Patch> Ground = [], Below = [], Brinks = [], Fronts = [], Cliffs = [], Roof = [], RoofEdge = [];
    public int X, Y, Floor;

    /// <summary>How many of the pictures are on the graphics card.</summary>
    public int Uploaded;

    readonly byte[] covered = new byte[Side * Side], firm = new byte[Side * Side]; // by roof and by ground: 0 not at all, 1 in part, 2 wholly

    public void Paint(IFloorPainter painter)
    {
        uint[] pixels = ArrayPool<uint>.Shared.Rent(Area * Area);
        var area = pixels.AsSpan(0, Area * Area);
        foreach (var part in Enum.GetValues<FloorPart>())
        {
            painter.Paint(part, X, Y, area);
            Frame(area, MemoryMarshal.Cast<byte, uint>(Pictures[(int)part].Pixels.AsSpan()));
            if (part == FloorPart.Ground) FindFirm(area);
            if (part == FloorPart.Fronts) FindFronts(area);
            if (part == FloorPart.Roof) FindRoof(area);
        }
        ArrayPool<uint>.Shared.Return(pixels);
    }

    /// <summary>The outermost pixels once more all round, so that neighbours meet without a seam.</summary>
    static void Frame(Span<uint> from, Span<uint> to)
    {
        for (int y = 0; y < Edge; y++)
        {
            var line = to.Slice(y * Edge, Edge);
            var row = from.Slice(Math.Clamp(y - 1, 0, Area - 1) * Area, Area);
            row.CopyTo(line[1..]);
            (line[0], line[^1]) = (row[0], row[^1]);
        }
    }

    void FindFronts(ReadOnlySpan<uint> pixels)
    {
        const int cell = BakedFloor.Cell;
        Fronts.Clear();
        Cliffs.Clear();
        for (int top = 0; top < Area; top += cell)
            for (int x = 0; x < Area;)
            {
                if (Find(pixels, x, top) is not { } kind)
                {
                    x += cell;
                    continue;
                }
                int from = x;
                while (x < Area && Find(pixels, x, top) == kind) x += cell;
                kind.Add(new((ushort)from, (ushort)top, (ushort)(x - from), cell));
            }

        List<Patch>? Find(ReadOnlySpan<uint> pixels, int x, int top) =>
            pixels[top * Area + x + cell / 2] != 0 ? Cliffs : pixels[(top + cell / 2) * Area + x + cell / 2] != 0 ? Fronts : null;
    }

    /// <summary>Where the ground ends, what lies below shows through it.</summary>
    void FindFirm(ReadOnlySpan<uint> pixels)
    {
        for (int i = 0; i < firm.Length; i++)
        {
            bool isClear = true, isSolid = true;
            for (int y = 0; y < Grain; y++)
            {
                var line = pixels.Slice((i / Side * Grain + y) * Area + i % Side * Grain, Grain);
                isClear &= !line.ContainsAnyExcept(0u);
                isSolid &= !line.ContainsAnyInRange(0u, 0xfeffffff);
            }
            firm[i] = (byte)(isClear ? 0 : isSolid ? 2 : 1);
        }
    }

    void FindRoof(ReadOnlySpan<uint> pixels)
    {
        for (int i = 0; i < covered.Length; i++)
        {
            int solid = 0;
            for (int y = 0; y < Grain; y++)
                foreach (uint pixel in pixels.Slice((i / Side * Grain + y) * Area + i % Side * Grain, Grain)) if (pixel != 0) solid++;
            covered[i] = (byte)(solid == 0 ? 0 : solid == Grain * Grain ? 2 : 1);
        }
        Collect(Ground, static (piece, x, y) => piece.firm[y * Side + x] == 2 && !piece.IsBuried(x, y));
        Collect(Below, static (piece, x, y) => piece.firm[y * Side + x] < 2 && !piece.IsBuried(x, y));
        Collect(Brinks, static (piece, x, y) => piece.firm[y * Side + x] == 1 && !piece.IsBuried(x, y));
        Collect(Roof, static (piece, x, y) => piece.IsBuried(x, y));
        Collect(RoofEdge, static (piece, x, y) => piece.covered[y * Side + x] > 0 && !piece.IsBuried(x, y)); // hides the ends of wall fronts
        for (int i = 0; i < RoofEdge.Count; i++) RoofEdge[i] = Trim(RoofEdge[i], pixels);
    }

    /// <summary>Leaves out clear rows and columns along its sides, all but the one over which the picture's edge fades.</summary>
    static Patch Trim(Patch patch, ReadOnlySpan<uint> pixels)
    {
        int left = patch.X, top = patch.Y, right = left + patch.Width, bottom = top + patch.Height;
        while (IsClear(pixels, left, top, right, top + 2)) top++;
        while (IsClear(pixels, left, bottom - 2, right, bottom)) bottom--;
        while (IsClear(pixels, left, top, left + 2, bottom)) left++;
        while (IsClear(pixels, right - 2, top, right, bottom)) right--;
        return new((ushort)left, (ushort)top, (ushort)(right - left), (ushort)(bottom - top));
    }

    static bool IsClear(ReadOnlySpan<uint> pixels, int left, int top, int right, int bottom)
    {
        for (int y = top; y < bottom; y++)
            if (pixels[(y * Area + left)..(y * Area + right)].ContainsAnyExcept(0u)) return false;
        return true;
    }

    /// <summary>The roof lies a little above the floor, so it hides only what is far from its edge.</summary>
    bool IsBuried(int x, int y)
    {
        if (x == 0 || y == 0 || x == Side - 1 || y == Side - 1) return false;
        for (int i = 0; i < 9; i++) if (covered[(y + i / 3 - 1) * Side + x + i % 3 - 1] != 2) return false;
        return true;
    }

    /// <summary>Joins wanted patches to wide ones, and alike rows of them to high ones: a quad costs as much as many pixels.</summary>
    void Collect(List<Patch> patches, Func<FloorPiece, int, int, bool> wanted)
    {
        patches.Clear();
        for (int y = 0; y < Side; y++)
            for (int x = 0; x < Side; x++)
            {
                int from = x;
                while (x < Side && wanted(this, x, y)) x++;
                if (x == from) continue;
                var row = new Patch((ushort)(from * Grain), (ushort)(y * Grain), (ushort)((x - from) * Grain), Grain);
                int above = patches.FindIndex(p => p.X == row.X && p.Width == row.Width && p.Y + p.Height == row.Y);
                if (above < 0) patches.Add(row);
                else patches[above] = patches[above] with { Height = (ushort)(patches[above].Height + Grain) };
            }
    }
}
