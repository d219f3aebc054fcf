/// <summary>Walls and the sides of pits.</summary>
public sealed partial record Region
{
    /// <summary>One piece of what covers the walls; dark 0 lies at the edge of a room, 2 far inside.</summary>
    public SKBitmap PaintClump(int kind, int dark)
    {
        var ramp = dark == 0 ? Roof : Roof.Toward(dark == 1 && Cover == Cover.Snow ? "#3c5ca0" : "#14203c", dark == 1 ? 0.45 : 0.8);
        var s = new Sketch(26, 22);
        float r = 9 + kind % 3;
        return (Cover switch
        {
            Cover.Leaves => s.Tuft(ramp, 13, 11, r, r * 0.82f, 9 + kind % 2, 0.22f, kind * 1.3f),
            Cover.Snow => s.Flat(0.3f).Tuft(ramp, 13, 11, r + 1, r * 0.8f, 5 + kind % 2, 0.12f, kind),
            Cover.Rock => s.Flat(0.2f).Shape(ramp, 3 + kind, 7, 9, 3, 17 + kind % 2, 3, 23, 9, 22 - kind % 3, 16, 14, 19, 5, 17)
                .Inside().Lift(1).Shape(ramp, 5 + kind, 8, 10, 4, 16, 4, 18, 8, 12, 11),
            _ => s.Flat(0.6f).Shape(ramp, 5, 5, 21, 5, 22, 6, 22, 14, 21, 15, 5, 15, 4, 14, 4, 6).Stroke(kind == 0 ? -1 : 0, 9, 5, 12, 10, 11, 15),
        }).Finish();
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
                s.Layer(true).Lift(random.Next(4) == 0 ? -1 : 0);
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
        if (Cover is Cover.Slabs or Cover.Rock) return s.Facet(Roof, 3, 0, 3, Size, 3, Size, 5, 0, 5).Facet(Roof, 2, 0, 5, Size, 5, Size, 7, 0, 7)
            .Finish();
        var (step, thick, thin, least) = Cover == Cover.Snow ? (8, 4f, 2f, 4f) : (5, 2.6f, 0.4f, 7f);
        for (int x = 2; x < Size; x += step) s.Lock(Roof, thick, thin, x, thick + 1, x + random.Next(-1, 2), least + 4 * random.NextSingle());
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
            s.Layer(true).Lift(y > 12 ? -2 : -1).Ball(Stone, random.Next(Size), y, r * 1.4f, r);
        }
        var picture = s.Finish(false);
        for (int y = 0; y < 24; y++)
            for (int x = 0; x < Size; x++) picture.SetPixel(x, y,
                Ramp.Mix(picture.GetPixel(x, y), SKColor.Parse(Haze), Math.Clamp((y / 4 - 1) * 0.2, 0, 1)));
        return picture;
    }
}
