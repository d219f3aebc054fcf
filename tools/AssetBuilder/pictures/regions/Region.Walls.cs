using static Materials;

/// <summary>Walls and the sides of pits.</summary>
public sealed partial record Region
{
    public const int Crests = 4;

    /// <summary>One piece of what covers the walls; away from open ground it lies in the mist.</summary>
    public SKBitmap PaintClump(int kind, bool isShady)
    {
        var ramp = isShady ? Roof.Toward(Mist, 0.3) : Roof;
        if (Cover == Cover.Rock) ramp = ramp.Toward(Ramp.Hex(ramp.Tones[2]), 0.35); // so many lines would be all that one sees
        var s = new Sketch(26, 22);
        float r = 9 + kind % 3;
        return Cover switch
        {
            Cover.Leaves => s.Tuft(ramp, 13, 11, r, r * 0.82f, 9 + kind % 2, 0.22f, kind * 1.3f).Finish(),
            Cover.Snow => s.Flat(0.3f).Tuft(ramp.Soft(), 13, 11, r + 1, r * 0.8f, 5 + kind % 2, 0.12f, kind).Finish(),
            Cover.Rock => s.Flat(0.2f).Shape(ramp, 3 + kind, 7, 9, 3, 17 + kind % 2, 3, 23, 9, 22 - kind % 3, 16, 14, 19, 5, 17)
                .Inside().Lighten(1).Shape(ramp, 5 + kind, 8, 10, 4, 16, 4, 18, 8, 12, 11).Finish(),
            // Between its two faces a built wall is filled with rubble; where it is kept, watchmen walk on planks.
            _ when Soil == Soil.Slabs => PaintPlank(kind),
            _ => s.Flat(0.6f).Shape(Roof.Toward(Ramp.Hex(Stone.Tones[1]), 0.5).Soft(), 4 + kind, 6, 10 - kind, 3 + kind % 2, 18, 4, 22 - kind % 3, 9, 20, 15,
                11 + kind, 17, 5, 13)
                .Finish(),
        };
    }

    SKBitmap PaintPlank(int kind)
    {
        var plank = Wood.Toward(Ramp.Hex(Roof.Tones[1]), 0.55);
        var s = new Sketch(26, 22).Facet(plank, kind == 1 ? 1 : 2, 5, 6, 21, 6, 21, 14, 5, 14).Facet(plank, 3, 5, 6, 21, 6, 21, 7, 5, 7)
            .Facet(plank, 0, 5, 13, 21, 13, 21, 14, 5, 14);
        return (kind == 0 ? s.Facet(plank, 0, 12, 6, 13, 6, 13, 14, 12, 14).Stamp(plank, 14, 9, "0") : s).Finish(false);
    }

    /// <summary>What rises from the far edge of a wall over one cell and covers the feet of those behind it. It stands at 22, 18.</summary>
    public SKBitmap PaintCrest(int kind)
    {
        var s = new Sketch(44, 28);
        switch (Cover)
        {
            case Cover.Leaves:
                s.Tuft(Roof, 22, 17, 18, 8, 13, 0.2f, kind);
                for (int i = 0; i < 3; i++) s.Layer(true).Tuft(Roof, 12 + i * 10, 14 - (kind * 3 + i * 5) % 4, 7 + (kind + i) % 3, 6.5f, 8, 0.2f, kind + i);
                break;
            case Cover.Snow:
                for (int i = 0; i < 3; i++)
                    s.Layer(i > 0).Flat(0.3f).Tuft(Roof, 12 + i * 10, 16 - (kind * 3 + i * 2) % 4, 9 + (kind + i) % 3, 7.5f, 5, 0.12f, kind + i);
                break;
            case Cover.Rock:
                for (int i = 0; i < 2; i++)
                {
                    float x = 14 + i * 16, y = 15 - (kind * 3 + i * 2) % 4, r = 8 + (kind + i) % 3;
                    s.Layer().Flat(0.2f).Shape(Roof, x - r, y - 2, x - r * 0.5f, y - 8, x + r * 0.4f, y - 9, x + r, y - 3, x + r - 1, y + 6, x, y + 8, x - r, y + 6)
                        .Inside().Lighten(1).Shape(Roof, x - r * 0.7f, y - 3, x - r * 0.3f, y - 7, x + r * 0.3f, y - 7, x + r * 0.5f, y - 3, x, y);
                }
                break;
            default: // battlements
                s.Facet(Stone, 2, 6, 14, 38, 14, 38, 21, 6, 21).Inside().Facet(Stone, 3, 6, 14, 38, 14, 38, 16, 6, 16).Stroke(-1, 21 + kind, 16, 21 + kind, 21);
                return s.Layer().Flat(0.3f).Shape(Stone, 12, 8, 32, 8, 32, 19, 12, 19).Stroke(-1, kind < 2 ? 19 : 25, 13, kind < 2 ? 19 : 25, 18).Inside()
                    .Facet(Stone, 4, 12, 8, 32, 8, 32, 11, 12, 11).Finish();
        }
        return s.Finish();
    }

    /// <summary>The front of walls, 24 high: rows of stones.</summary>
    public SKBitmap PaintFront()
    {
        var random = new Random(21);
        var s = new Sketch(Size, 24, true).Facet(Stone, 0, 0, 0, Size, 0, Size, 24, 0, 24).Flat(0.35f);
        bool wild = Cover is Cover.Rock or Cover.Snow;
        for (int row = 0; row < (wild ? 2 : 3); row++)
            for (float x = row * 7, high = wild ? 12 : 8; x < Size + row * 7 - 6;)
            {
                float w = Math.Min(high * 1.4f + random.Next(10), Size + row * 7 - x), y = row * high, b = y + high - 0.6f;
                s.Layer(true).Lighten(random.Next(4) == 0 ? -1 : 0);
                if (wild) s.Blob(Stone, x + 2, y + 1, x + w * 0.6f, y + random.Next(2), x + w - 1, y + 2, x + w - 0.5f, b - 2, x + w * 0.5f, b, x + 1,
                    b - 1, x + 0.5f, y + 4);
                else s.Shape(Stone, x + 1.5f, y, x + w - 1.5f, y, x + w - 0.5f, y + 1.5f, x + w - 0.5f, b - 1.4f, x + w - 1.5f, b, x + 1.5f, b,
                    x + 0.5f, b - 1.4f, x + 0.5f, y + 1.5f);
                x += w;
            }
        return s.Finish(false);
    }

    /// <summary>What hangs over the upper edge of the wall fronts.</summary>
    public SKBitmap PaintFringe()
    {
        var random = new Random(4);
        var s = new Sketch(Size, 18, true);
        if (Cover is Cover.Slabs or Cover.Rock) return s.Facet(Roof, 3, 0, 3, Size, 3, Size, 5, 0, 5).Facet(Roof, 2, 0, 5, Size, 5, Size, 7, 0, 7).Finish();
        var (step, thick, thin, least) = Cover == Cover.Snow ? (8, 4f, 2f, 4f) : (5, 2.6f, 0.4f, 7f);
        for (int x = 2; x < Size; x += step) s.Strand(Roof, thick, thin, x, thick + 1, x + random.Next(-1, 2), least + 4 * random.NextSingle());
        return s.Finish();
    }

    /// <summary>The side of a pit, 24 deep, sinking into the haze.</summary>
    public SKBitmap PaintCliff()
    {
        var random = new Random(9);
        var s = new Sketch(Size, 24, true).Facet(Way, 1, 0, 0, Size, 0, Size, 24, 0, 24).Facet(Way, 0, 0, 13, Size, 13, Size, 24, 0, 24).Flat(0.3f);
        for (int i = 0; i < 40; i++)
        {
            float y = 5 + random.Next(12), r = 2 + random.NextSingle() * 3;
            s.Layer(true).Lighten(y > 12 ? -2 : -1).Ball(Stone, random.Next(Size), y, r * 1.4f, r);
        }
        var picture = s.Finish(false);
        for (int y = 0; y < 24; y++)
            for (int x = 0; x < Size; x++)
                picture.SetPixel(x, y, Ramp.Mix(picture.GetPixel(x, y), SKColor.Parse(Haze), Math.Clamp((y / 4 - 1) * 0.2, 0, 1)));
        return picture;
    }
}
