using static Materials;

/// <summary>What the opening tells, in three pictures that come out of the dark: a sky of lanterns, the night in which they fell, and who was found.</summary>
public static class Tale
{
    public const int Pages = 3;
    const int Width = 440, Height = 138, Ground = 104, Torn = 9;

    static readonly (int X, int Houses)[] villages = [(44, 2), (132, 3), (222, 4), (312, 3), (398, 2)];
    static readonly Vector3 warm = new(1.25f, 0.72f, 0.34f);

    public static SKBitmap Paint(int page)
    {
        var p = new NightPainting(Width, Height, page switch { 0 => new(0.52f, 0.5f, 0.72f), 1 => new(0.26f, 0.28f, 0.54f), _ => new(0.22f, 0.25f, 0.5f) });
        Sky(p, page);
        Hills(p, page);
        if (page < 2)
        {
            foreach (var (x, houses) in villages)
                for (int i = 0; i < houses; i++) Town.Cottage(p, x - houses * 13 + i * 26, Ground - 31 + i % 2 * 7, (x + i) % 3, page == 0);
            if (page == 0) Line(p);
            else Fall(p);
        }
        else Found(p);
        return Tear(p.Finish(Height, SKColors.Black));
    }

    static void Sky(NightPainting p, int page)
    {
        string[] bands = page == 0 ? ["#1c1b54", "#262264", "#352a74", "#4a3482", "#66408a", "#86508c", "#aa6488"] : ["#10103a", "#161646", "#1c1c54", "#242462"];
        for (int y = 0; y < Ground; y++)
            for (int x = 0; x < Width; x++)
                p.Set(x, y, SKColor.Parse(bands[Math.Clamp((int)((y + Noise.At(x * 0.02f, y * 0.06f) * 7) * bands.Length / Ground), 0, bands.Length - 1)]), true);
        for (int i = 0; i < 46; i++) p.Set(i * 97 % Width, i * 37 % 71, SKColor.Parse(i % 3 == 0 ? "#fff6d8" : "#7c7cc0"), true);
    }

    static void Hills(NightPainting p, int page)
    {
        for (int x = 0; x < Width; x++)
        {
            int far = Ground - 22 - (int)(Noise.At(x * 0.014f, 3) * 12), near = Ground - 4 - (int)(Noise.At(x * 0.02f, 31) * 5);
            p.Fill(x, far, 1, Height - far, SKColor.Parse(page == 0 ? "#34306c" : "#14143c"), true);
            for (int y = near; y < Height; y++)
                p.Set(x, y, SKColor.Parse(y < near + 2 ? "#b4dc78" : Noise.At(x * 0.04f, y * 0.09f) > 0.3f ? "#9ccc68" : "#7cb054"));
        }
    }

    /// <summary>The rope sags between two villages.</summary>
    static float RopeAt(float x) => 20 + 9 * MathF.Abs(MathF.Sin((x - 44) / 89 * MathF.PI));

    static void Line(NightPainting p)
    {
        for (int x = 0; x < Width; x++) p.Fill(x, (int)RopeAt(x), 1, 2, SKColor.Parse("#c8a468"), true);
        foreach (var (x, _) in villages) Lantern(p, x, (int)RopeAt(x) + 2, 1);
    }

    /// <summary>The rope has broken. Some still fall, one has arrived.</summary>
    static void Fall(NightPainting p)
    {
        for (int x = 0; x < Width; x++)
        {
            float torn = MathF.Abs(x - 236) / 60f;
            int y = (int)(RopeAt(x) + (torn < 1 ? (1 - torn) * (1 - torn) * 54 : 0));
            if (MathF.Abs(x - 236) > 9) p.Fill(x, y, 1, 2, SKColor.Parse("#8c7454"), true);
        }
        int[] high = [44, 22, 58, 34, 12];
        for (int i = 0; i < villages.Length; i++)
        {
            int x = villages[i].X + i * 5 - 12, y = 16 + high[i];
            for (int up = 0; up < high[i] + 10; up++)
            {
                var trail = SKColor.Parse(up < 8 ? "#ffe088" : up < 22 ? "#f08c3c" : "#a03c4c").WithAlpha((byte)Math.Max(40, 230 - up * 4));
                p.Fill(x - up / 5 - (up < 12 ? 1 : 0), y - up, up < 12 ? 3 : 1, 1, trail, true);
            }
            Lantern(p, x, y, 0.55f);
        }
    }

    static void Lantern(NightPainting p, int x, int y, float power)
    {
        p.Shine(x, y + 56, 74, warm * power);
        foreach (var (radius, alpha) in new[] { (24, 26), (16, 46) })
            for (int j = -radius; j <= radius; j++)
                for (int i = -radius; i <= radius; i++)
                    if (i * i + j * j < radius * radius && y + j < Ground - 46)
                        p.Set(x + i, y + 11 + j, SKColor.Parse("#ffb858").WithAlpha((byte)(alpha * power)), true);
        p.Put(Town.SkyLantern(0), x - 10, y, default, true);
    }

    /// <summary>Somebody small, asleep beside the last light.</summary>
    static void Found(NightPainting p)
    {
        foreach (var (x, kind) in new[] { (96, 0), (300, 1), (352, 0) }) p.Put(Plants.Tree(Ramp.Of("#4c9054"), Wood, kind), x, 24);
        for (int x = 150; x < 300; x += 19 + x % 13) p.Put(Plants.Tuft(Ramp.Of("#5c9848", 0.8), x % 2 == 0 ? "#ffe8b0" : null), x, 92 + x % 11);
        var s = new Sketch(60, 40).Flat(0.25f).Blob(Leather, 22, 20, 36, 16, 50, 22, 55, 31, 46, 36, 24, 36, 18, 29).Stroke(-1, 30, 20, 34, 34)
            .Stroke(-1, 42, 20, 47, 33);
        s.Layer().Limb(Wood, 49, 34, 3, 56, 35, 2.6f).Layer().Limb(Linen, 26, 27, 3, 18, 34, 2.6f);
        s.Layer().Flat(0.5f).Ball(Skin, 16, 25, 9, 8.6f).Stamp(Hair, 17, 25, "#..#\n.##.").Flat(0.2f)
            .Layer().Blob(Hair, 8, 16, 16, 12, 24, 16, 25, 22, 17, 20, 12, 24, 9, 33, 4, 31, 4, 22).Stroke(-1, 15, 13, 9, 24).Stroke(1, 12, 14, 7, 22);
        p.Put(s.Finish(), 190, 88);
        p.Put(Logo.Lantern(), 250, 88, default, true);
        p.Shine(258, 106, 92, warm * 1.1f);
        p.Shine(222, 108, 52, warm * 0.6f);
    }

    /// <summary>The dark has eaten at its edges.</summary>
    static SKBitmap Tear(SKBitmap picture)
    {
        for (int y = 0; y < Height; y++)
            for (int x = 0; x < Width; x++)
            {
                float inside = MathF.Min(MathF.Min(x, Width - 1 - x) * 0.5f, MathF.Min(y, Height - 1 - y)) + Noise.At(x * 0.09f, y * 0.09f + 60) * Torn * 0.7f;
                if (inside < Torn) picture.SetPixel(x, y, inside < Torn * 0.6f ? default : Ramp.Mix(picture.GetPixel(x, y), SKColors.Black, 0.55));
            }
        return picture;
    }
}
