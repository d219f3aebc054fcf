using static Interface;
using static Materials;

/// <summary>What menus are made of: plates that light up like paper lanterns when they are chosen, wooden signs, and the light around the choice.</summary>
public static class Fittings
{
    static readonly SKColor Night = SKColor.Parse("#1b1938"), Shadow = SKColor.Parse("#1f1d42"), Ember = SKColor.Parse("#ff9430");

    /// <summary>State: 0 normal, 1 pointed at, 2 pressed, 3 chosen, 4 switched off.</summary>
    public static SKBitmap Plate(int state) => state switch
    {
        0 or 1 => Blank(20, 20).Box(0, 0, 20, 20, 3, Ink).Box(1, 1, 18, 18, 2, Shadow).Box(1, 1, 18, 16, 2, state == 0 ? Soft : SKColor.Parse("#45468c"))
            .Fill(3, 1, 14, 1, Light),
        4 => Blank(20, 20).Box(0, 0, 20, 20, 3, Ink).Box(1, 1, 18, 18, 2, SKColor.Parse("#2a2850")),
        _ => Lit(state == 2),
    };

    static SKBitmap Lit(bool down)
    {
        int top = down ? 2 : 0;
        var p = Blank(20, 20).Box(0, top, 20, 20 - top, 3, Gold.Line).Box(1, 1 + top, 18, 18 - top, 2, Gold.Tones[1])
            .Box(1, 1 + top, 18, 16, 2, down ? Gold.Tones[2] : SKColor.Parse("#ffd25c"));
        return down ? p.Fill(3, 3, 14, 1, Gold.Tones[1]) : p.Fill(3, 1, 14, 1, Gold.Tones[4]).Fill(2, 2, 16, 2, SKColor.Parse("#ffe58c"))
            .Fill(1, 14, 18, 3, Gold.Tones[2]);
    }

    /// <summary>A ring of light around whatever is chosen. It reaches nine pixels beyond it and is clear within.</summary>
    public static SKBitmap Halo()
    {
        const int size = 40, edge = 8;
        var p = Blank(size, size);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                int dx = Math.Max(edge - x, x - (size - 1 - edge)), dy = Math.Max(edge - y, y - (size - 1 - edge));
                float away = dx > 0 && dy > 0 ? MathF.Sqrt(dx * dx + dy * dy) : Math.Max(dx, dy);
                if (away is > 0 and <= 2.6f) p.SetPixel(x, y, away < 1.5f ? Gold.Tones[4] : Gold.Tones[3]);
                else if (away is > 2.6f and <= 8) p.SetPixel(x, y, Ember.WithAlpha((byte)(away < 4 ? 190 : away < 5.2f ? 130 : away < 6.6f ? 76 : 34)));
                else if (away is <= 0 and > -1) p.SetPixel(x, y, Gold.Line);
            }
        return p;
    }

    /// <summary>Light that falls from a sign onto the window below it.</summary>
    public static SKBitmap Lamplight() => Glow.Paint(160, 56, (x, y) =>
    {
        float away = MathF.Sqrt(x * x / 6400 + (y + 28) * (y + 28) / 3136), step = MathF.Floor((1 - away) * 6 + ((int)(x + y) % 2 == 0 ? 0.2f : -0.2f));
        return step <= 0 ? default : Ember.WithAlpha((byte)(step * 11));
    });

    /// <summary>A board that hangs over a window's upper edge and bears its name.</summary>
    public static SKBitmap Sign()
    {
        const int w = 52, h = 25;
        var p = Blank(w, h);
        foreach (int x in new[] { 9, w - 12 }) p.Fill(x, 0, 3, 7, Ink).Fill(x + 1, 0, 1, 6, Gold.Tones[2]);
        p.Box(0, 4, w, h - 4, 3, Wood.Line).Box(1, 5, w - 2, h - 6, 2, Wood.Tones[0]).Box(1, 5, w - 2, h - 8, 2, Wood.Tones[2])
            .Fill(3, 5, w - 6, 1, Wood.Tones[4])
            .Fill(2, 6, w - 4, 1, Wood.Tones[3]);
        foreach (var (x, y, wide) in new[] { (3, 10, 9), (1, 15, 6), (w - 12, 11, 10), (w - 7, 17, 6), (14, 18, 24), (14, 8, 24) })
            p.Fill(x, y, wide, 1, Wood.Tones[1]);
        foreach (int x in new[] { 4, w - 7 }) p.Fill(x, 12, 3, 3, Gold.Line).Fill(x, 12, 2, 2, Gold.Tones[3]).Fill(x, 12, 1, 1, Gold.Tones[4]);
        return p;
    }

    /// <summary>The frame of a face, warm within as if it looked into a lantern.</summary>
    public static SKBitmap Portrait(int size)
    {
        var p = Blank(size, size).Box(0, 0, size, size, 4, Ink).Box(1, 1, size - 2, size - 2, 4, Gold.Tones[1])
            .Box(1, 1, size - 3, size - 3, 4, Gold.Tones[3])
            .Fill(5, 1, size - 11, 1, Gold.Tones[4]).Box(3, 3, size - 6, size - 6, 3, Ink);
        return p.Box(4, 4, size - 8, size - 8, 2, SKColor.Parse("#4a2a3e")).Box(5, 5, size - 9, size - 9, 2, SKColor.Parse("#68404a"));
    }

    /// <summary>A thin line between two parts of a window, brightest in its middle.</summary>
    public static SKBitmap Divider()
    {
        var p = Blank(64, 5);
        for (int x = 0; x < 64; x++) p.SetPixel(x, 2, Gold.Tones[2].WithAlpha((byte)(255 * Math.Min(1, (31.5f - Math.Abs(x - 31.5f)) / 20))));
        foreach (var (x, y, tone) in new[] { (31, 0, 3), (30, 1, 4), (31, 1, 3), (32, 1, 3), (29, 2, 4), (30, 2, 4), (31, 2, 3), (32, 2, 3), (33, 2, 2),
            (30, 3, 3), (31, 3, 2), (32, 3, 2), (31, 4, 2) }) p.SetPixel(x, y, Gold.Tones[tone]);
        return p;
    }

    /// <summary>A tab above a window; the open one joins it.</summary>
    public static SKBitmap Tab(bool open)
    {
        var p = Blank(24, 24);
        int top = open ? 0 : 3;
        p.Box(0, top, 24, 40, 3, Ink).Box(1, top + 1, 22, 40, 3, open ? Gold.Tones[3] : Gold.Tones[0]).Box(2, top + 2, 20, 40, 3, Ink)
            .Box(3, top + 3, 18, 40, 2, open ? Soft : Night).Box(3, top + 4, 18, 40, 2, open ? Deep : Night);
        return open ? p.Fill(3, 23, 18, 1, Deep) : p.Fill(0, 22, 24, 1, Gold.Tones[2]).Fill(0, 23, 24, 1, Ink);
    }

    /// <summary>Darkness over the game while a window lies on it, thinner in the middle.</summary>
    public static SKBitmap Dusk() => Glow.Paint(64, 36, (x, y) =>
    {
        float away = MathF.Sqrt(x * x / 1024 + y * y / 324);
        return SKColor.Parse("#0e0c24").WithAlpha((byte)(150 + Math.Min(80, away * 70)));
    });

    /// <summary>A sign that points at the next page of a talk.</summary>
    public static SKBitmap More() => new Sketch(14, 12).Facet(Gold, 4, 2, 2, 12, 2, 7, 10).Facet(Gold, 2, 7, 2, 12, 2, 7, 10).Finish();

    /// <summary>A game that is sent to the cloud, or fetched from it.</summary>
    public static SKBitmap Cloud(bool up)
    {
        var s = new Sketch(24, 22).Blob(Linen, 3, 11, 7, 6, 12, 2, 17, 5, 21, 10, 18, 14, 6, 14);
        return s.Layer().Turn(up ? 0 : 180, 12, 14).Facet(Jade, 3, 12, 8, 17, 13.5f, 14, 13.5f, 14, 20, 10, 20, 10, 13.5f, 7, 13.5f).Finish();
    }

    public static void Home(Sketch s) => s.Facet(Linen, 3, 7, 15, 25, 15, 25, 28, 7, 28).Facet(Linen, 2, 17, 15, 25, 15, 25, 28, 17, 28)
        .Facet(Effects.Flame, 3, 10, 18, 14, 18, 14, 23, 10, 23).Facet(Wood, 2, 17, 18, 22, 18, 22, 28, 17, 28).Layer().Shape(Crimson, 2, 16, 16, 3, 30, 16);

    public static void Again(Sketch s) => s.Strand(Gold, 2.6f, 2.6f, 25, 18, 21, 25, 13, 26, 7, 21, 7, 13, 13, 7, 19, 7).Layer()
        .Facet(Gold, 4, 18, 2, 27, 8, 18, 14);

    /// <summary>All hues in the order in which hair and eyes take them.</summary>
    public static SKBitmap HueTrack() => Track((x, tone) => Ramp.Tint(Hair.Tones[tone], x, 1, 1));

    /// <summary>From half to one and a half, as far as the barber goes.</summary>
    public static SKBitmap LightTrack() => Track((x, tone) => Ramp.Tint(Hair.Tones[tone], 0, 1, 0.5f + x));

    static SKBitmap Track(Func<float, int, SKColor> color)
    {
        var p = Blank(180, 12).Box(0, 0, 180, 12, 2, Ink);
        for (int x = 1; x < 179; x++) p.Fill(x, x is 1 or 178 ? 2 : 1, 1, 3, color(x / 180f, 3)).Fill(x, 4, 1, x is 1 or 178 ? 6 : 7, color(x / 180f, 2));
        return p;
    }

    /// <summary>Rays behind good news, white to be tinted.</summary>
    public static SKBitmap Rays() => Glow.Paint(256, 256, (x, y) =>
    {
        float away = MathF.Sqrt(x * x + y * y), turn = MathF.Atan2(y, x) * 16 / MathF.Tau + 0.25f; // or a ray's edge would lie level and look like a seam
        if (away > 126 || (turn - MathF.Floor(turn)) > 0.5f) return default;
        return SKColors.White.WithAlpha((byte)(away < 60 ? 90 : away < 90 ? 60 : away < 110 ? 34 : 16));
    });
}
