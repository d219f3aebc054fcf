using static Materials;

/// <summary>The town of lanterns across the water, as the title shows it. It stands on its lower edge; more sky shows on high windows.</summary>
public static class Town
{
    const int Left = -320, Right = 960, Height = 480, Shore = 400; // usual screens show it from 0 to 640

    static readonly Ramp Paper = Ramp.Of("#ecd8b4", 0.7), Slate = Ramp.Of("#5c6c9c");
    static readonly Vector3 Warm = new(1.25f, 0.72f, 0.34f);

    public static SKBitmap Paint()
    {
        var p = new NightPainting(Right - Left, Height, new(0.30f, 0.33f, 0.62f), Left);
        Sky(p);
        Hills(p, 292, 26, 0.008f, "#2c2a66", 3);
        Hills(p, 318, 20, 0.013f, "#24265a", 11);
        Meadow(p);
        foreach (var (x, y, roof) in new[] { (4, 288, 1), (38, 296, 0), (74, 294, 2), (112, 304, 1), (148, 308, 0), (348, 302, 2), (444, 304, 1), (590, 304, 0),
            (366, 314, 0), (-84, 272, 0), (-40, 282, 2), (650, 300, 2), (684, 306, 1), (756, 296, 0), (-200, 256, 1), (-268, 246, 2), (806, 304, 1),
            (852, 298, 2), (926, 302, 0) }) Cottage(p, x, y, roof);
        Mill(p, -118, 182);
        Tower(p, 416, 188);
        foreach (var (x, y, kind) in new[] { (168, 306, 1), (300, 296, 0), (600, 300, 1), (-156, 282, 0), (-66, 302, 1), (744, 310, 0),
            (-238, 272, 0), (-312, 262, 1), (826, 304, 1), (894, 310, 0) })
            p.Put(Plants.Tree(Ramp.Of("#4c9054"), Wood, kind), x, y);
        House(p, Ramp.Of("#c8543c"), 226, 272, true);
        House(p, Ramp.Of("#4c78b8"), 468, 274, false);
        House(p, Ramp.Of("#5c9058"), 656, 270, true);
        Stall(p, 362, 326);
        p.Put(Plants.Bush(Ramp.Of("#4c9054"), Crimson), 338, 364);
        p.Put(Plants.Bush(Ramp.Of("#4c9054"), null), 584, 364);
        Quay(p);
        Bank(p);
        Chain(p, -320, 250, -160, 262, 5, 18);
        Chain(p, -160, 262, -10, 296, 5, 18);
        Chain(p, -10, 296, 92, 300, 4, 16);
        Chain(p, 92, 300, 246, 286, 6, 22);
        Chain(p, 334, 292, 420, 268, 4, 18);
        Chain(p, 428, 268, 492, 290, 3, 14);
        Chain(p, 576, 290, 640, 300, 3, 14);
        Chain(p, 640, 300, 686, 288, 2, 8);
        Chain(p, 768, 286, 960, 292, 6, 22);
        return p.Finish(Shore, SKColor.Parse("#141a4c"));
    }

    /// <summary>Paper lanterns that drift up over the town, from near to far.</summary>
    public static SKBitmap SkyLantern(int far)
    {
        float size = 1 - far * 0.27f;
        var s = new Sketch((int)(20 * size), (int)(24 * size)).Turn(0, 0, 0, size, size).Flat(0.4f)
            .Blob(Effects.Flame, 5, 4, 10, 2, 15, 4, 17, 11, 14, 19, 6, 19, 3, 11);
        return s.Layer(true).Patch(Effects.Flame, 4, 7, 9, 10, 7, 13, 9, 13, 17, 7, 17).Facet(Crimson, 1, 6, 19, 14, 19, 13, 21.5f, 7, 21.5f).Finish();
    }

    static void Sky(NightPainting p)
    {
        string[] bands = ["#12123a", "#161646", "#1c1b54", "#262264", "#352a74", "#4a3482", "#66408a", "#86508c", "#aa6488", "#cc7e80", "#e89c78"];
        for (int y = 0; y < 330; y++)
            for (int x = Left; x < Right; x++)
            {
                float at = (y + Noise.At(x * 0.012f, y * 0.05f) * 9 + Noise.At(x * 0.05f, 9) * 3 - 96) / 20;
                p.Set(x, y, SKColor.Parse(bands[Math.Clamp((int)at, 0, bands.Length - 1)]), true);
            }
        for (int i = 0; i < 150; i++) // no stars: lanterns, far away
        {
            int x = i * 7919 % 640, y = i * 104729 % 236;
            if (i % 4 == 0) p.Set(x < 320 ? x + 640 : x - 640, y, SKColor.Parse(i % 3 == 0 ? "#ffe0a0" : "#c08498"), true);
            if (i % 9 == 0) foreach (var (dx, dy) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) }) p.Set(x + dx, y + dy, SKColor.Parse("#f0a060").WithAlpha(110), true);
            p.Set(x, y, SKColor.Parse(i % 3 == 0 ? "#ffe0a0" : "#c08498"), true);
        }
        GreatLantern(p, 556, 196);
    }

    /// <summary>The greatest of them, of ribbed paper, hangs where another sky would have a moon.</summary>
    static void GreatLantern(NightPainting p, int left, int top)
    {
        for (int y = -58; y <= 58; y++)
            for (int x = -58; x <= 58; x++)
            {
                float r = MathF.Sqrt(x * x + y * y);
                bool isRib = (int)(y + x * x / 90f + 60) % 7 == 0;
                if (r < 25) p.Set(left + x, top + y, SKColor.Parse(r > 23.4f ? "#ffd890" : isRib ? "#f4cc90" : r < 15 ? "#fffbe4" : "#ffefc4"), true);
                else if (r < 58) p.Set(left + x, top + y, SKColor.Parse("#ffd8a0").WithAlpha((byte)(r < 34 ? 58 : r < 45 ? 34 : 16)), true);
            }
        foreach (int cap in new[] { -27, 23 })
        {
            p.Fill(left - 9, top + cap, 19, 5, SKColor.Parse("#7a1a3c"), true);
            p.Fill(left - 8, top + cap + 1, 17, 2, SKColor.Parse("#dc4a48"), true);
        }
        p.Fill(left - 1, top - 31, 3, 4, SKColor.Parse("#7a1a3c"), true);
    }

    static void Hills(NightPainting p, int top, int high, float pace, string color, int seed)
    {
        for (int x = Left; x < Right; x++)
        {
            int from = top - (int)(Noise.At(x * pace, seed) * high + Noise.At(x * 0.11f, seed) * 2.4f);
            p.Fill(x, from, 1, 2, Ramp.Mix(SKColor.Parse(color), SKColors.White, 0.12), true);
            p.Fill(x, from + 2, 1, Shore - from, SKColor.Parse(color), true);
        }
    }

    public static void Cottage(NightPainting p, int x, int y, int roof, bool isLit = true)
    {
        Ramp[] roofs = [Ramp.Of("#7a4a74"), Ramp.Of("#44549c"), Ramp.Of("#3c6c84")];
        var s = new Sketch(32, 34).Flat(0.5f).Facet(Paper, 2, 6, 16, 26, 16, 26, 32, 6, 32).Facet(Paper, 1, 18, 16, 26, 16, 26, 32, 18, 32)
            .Layer().Shape(roofs[roof], 2, 18, 9, 6, 23, 6, 30, 18).Stroke(-1, 5, 12, 28, 12);
        p.Put(s.Finish(), x, y, SKColor.Parse("#2c2a66").WithAlpha(110));
        if (!isLit) return;
        foreach (int window in new[] { 9, 19 })
        {
            p.Fill(x + window, y + 22, 4, 5, SKColor.Parse("#ffd870"), true);
            p.Fill(x + window, y + 24, 4, 1, SKColor.Parse("#b06a3c"), true);
        }
        p.Shine(x + 16, y + 26, 20, Warm * 0.5f);
    }

    static void House(NightPainting p, Ramp roof, int x, int y, bool chimney)
    {
        p.Put(Village.House(roof, chimney), x, y);
        foreach (int window in new[] { 25, 90 })
        {
            foreach (var (dx, dy) in new[] { (0, 84), (7, 84), (0, 92), (7, 92) })
                p.Fill(x + window + dx, y + dy, 5, dy == 84 ? 6 : 5, SKColor.Parse(dx == 0 ? "#fff0a8" : "#ffd060"), true);
            p.Shine(x + window + 6, y + 94, 46, Warm * 0.62f);
        }
        p.Shine(x + 63, y + 92, 60, Warm * 0.35f);
    }

    static void Stall(NightPainting p, int x, int y)
    {
        p.Put(Village.Stall(Crimson, s => { foreach (int at in new[] { 16, 30, 44, 58 }) s.Layer().Ball(Effects.Flame, at, 42, 4.4f, 4.6f); }), x, y);
        p.Shine(x + 40, y + 44, 54, Warm * 0.8f);
    }

    /// <summary>The great lantern that the whole town sees.</summary>
    static void Tower(NightPainting p, int x, int y)
    {
        var s = new Sketch(56, 200).Flat(0.25f).Shape(Stone, 16, 62, 40, 62, 45, 198, 11, 198);
        for (int row = 0; row < 13; row++)
            for (int i = 0; i < 3; i++) s.Stroke(-1, 14 + i * 11 + row % 2 * 5, 68 + row * 10, 21 + i * 11 + row % 2 * 5, 68 + row * 10);
        s.Layer().Facet(Stone, 3, 9, 55, 47, 55, 44, 63, 12, 63).Inside().Facet(Stone, 4, 9, 55, 47, 55, 47, 57, 9, 57);
        s.Layer().Facet(Gold, 2, 13, 26, 43, 26, 43, 55, 13, 55).Layer(true).Facet(Effects.Flame, 3, 16, 28, 40, 28, 40, 54, 16, 54)
            .Facet(Effects.Flame, 4, 20, 31, 36, 31, 36, 54, 20, 54);
        foreach (int bar in new[] { 21, 34 }) s.Layer(true).Facet(Gold, 2, bar, 27, bar + 2, 27, bar + 2, 55, bar, 55);
        s.Layer().Shape(Slate, 6, 27, 28, 7, 50, 27).Stroke(-1, 14, 20, 42, 20).Layer().Ball(Gold, 28, 6, 3, 4);
        p.Put(s.Finish(), x - 28, y);
        p.Fill(x - 11, y + 29, 22, 25, SKColor.Parse("#ffe890"), true);
        p.Fill(x - 6, y + 33, 12, 21, SKColor.Parse("#fffbe0"), true);
        foreach (int bar in new[] { -7, 5 }) p.Fill(x + bar, y + 29, 2, 26, SKColor.Parse("#b8682c"), true);
        foreach (var (radius, alpha) in new[] { (52, 20), (38, 34), (26, 60) })
            for (int j = -radius; j <= radius; j++)
                for (int i = -radius; i <= radius; i++)
                    if (i * i + j * j < radius * radius && (Math.Abs(i) > 15 || j is < -14 or > 16))
                        p.Set(x + i, y + 42 + j, SKColor.Parse("#ffb858").WithAlpha((byte)alpha), true);
        p.Shine(x, y + 60, 170, Warm * 0.75f);
    }

    /// <summary>A windmill on the western hill; it has a light of its own.</summary>
    static void Mill(NightPainting p, int x, int y)
    {
        var s = new Sketch(96, 118).Flat(0.3f).Shape(Paper, 37, 46, 59, 46, 66, 116, 30, 116).Stroke(-1, 34, 80, 62, 80).Layer().Shape(Slate, 33, 47, 48, 28, 63, 47);
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 + 0.5f);
            s.Layer().Limb(Wood, 48, 46, 1.3f, 48 + cos * 42, 46 + sin * 42, 1)
                .Layer(true).Facet(Linen, 2, 48 + cos * 12 - sin * 2, 46 + sin * 12 + cos * 2, 48 + cos * 40 - sin * 2, 46 + sin * 40 + cos * 2,
                    48 + cos * 40 - sin * 11, 46 + sin * 40 + cos * 11, 48 + cos * 12 - sin * 10, 46 + sin * 12 + cos * 10);
        }
        p.Put(s.Layer().Ball(Gold, 48, 46, 3, 3).Finish(), x - 48, y, SKColor.Parse("#2c2a66").WithAlpha(70));
        p.Fill(x - 3, y + 62, 6, 8, SKColor.Parse("#ffd870"), true);
        p.Fill(x - 3, y + 95, 7, 14, SKColor.Parse("#ffd060"), true);
        p.Shine(x, y + 88, 58, Warm * 0.6f);
    }

    static void Meadow(NightPainting p)
    {
        for (int x = Left; x < Right; x++)
        {
            int top = 344 - (int)(Noise.At(x * 0.01f, 31) * 8 + (x < 200 ? (200 - x) * 0.16f : 0));
            for (int y = top; y < Shore; y++)
            {
                float patch = Noise.At(x * 0.03f, y * 0.07f + 4);
                p.Set(x, y, SKColor.Parse(y < top + 2 ? "#b4dc78" : patch > 0.3f ? "#9ccc68" : patch < -0.35f ? "#6ca04c" : "#84b858"));
            }
        }
    }

    /// <summary>The stone edge of the town, with lamps that stand in the water twice.</summary>
    static void Quay(NightPainting p)
    {
        for (int x = Left; x < Right; x++)
            for (int y = Shore - 12; y < Shore; y++)
                p.Set(x, y, y == Shore - 12 ? Stone.Tones[4] : (x + (y / 4 % 2) * 7) % 14 == 0 || y % 4 == 0 ? Stone.Tones[0]
                    : Stone.Tones[y % 3 == 0 ? 3 : 2]);
        foreach (int x in new[] { -264, -118, -6, 206, 352, 460, 604, 790, 886 }) Post(p, x, Shore - 50);
    }

    static void Post(NightPainting p, int x, int y)
    {
        p.Put(new Sketch(18, 46).Flat(0.2f).Limb(Wood, 9, 16, 1.5f, 9, 43, 1.8f).Layer().Facet(Gold, 2, 3, 4, 15, 4, 14, 16, 4, 16)
            .Layer().Shape(Slate, 1, 5, 9, 1, 17, 5).Finish(), x - 9, y);
        p.Fill(x - 4, y + 6, 8, 9, SKColor.Parse("#ffd860"), true);
        p.Fill(x - 2, y + 7, 4, 8, SKColor.Parse("#fffbe0"), true);
        p.Shine(x, y + 14, 52, Warm);
    }

    /// <summary>Small paper lanterns on a rope that hangs between two points.</summary>
    static void Chain(NightPainting p, int x0, int y0, int x1, int y1, int count, float sag)
    {
        SKColor[] papers = [SKColor.Parse("#ff8a4c"), SKColor.Parse("#ffd060"), SKColor.Parse("#ff6a5c")];
        float Hang(float t) => y0 + (y1 - y0) * t + sag * 4 * t * (1 - t);
        for (int x = x0; x < x1; x++) p.Set(x, (int)Hang((x - x0) / (float)(x1 - x0)), SKColor.Parse("#1c1638"), true);
        for (int i = 1; i <= count; i++)
        {
            float t = i / (count + 1f);
            int x = (int)(x0 + (x1 - x0) * t), y = (int)Hang(t) + 1;
            p.Fill(x - 2, y, 5, 1, SKColor.Parse("#5a2430"), true);
            p.Fill(x - 3, y + 1, 7, 6, papers[i % 3], true);
            p.Fill(x - 1, y + 2, 3, 4, SKColor.Parse("#fff4b8"), true);
            p.Fill(x - 2, y + 7, 5, 1, SKColor.Parse("#5a2430"), true);
            p.Shine(x, y + 5, 34, Warm * 0.7f);
        }
    }

    /// <summary>The near bank, on which the hero stands and looks across.</summary>
    static void Bank(NightPainting p)
    {
        for (int x = Left; x < Right; x++)
        {
            int top = 462 - (int)(MathF.Max(0, x - 400) * 0.07f + Noise.At(x * 0.02f, 77) * 5 + (x < 230 ? (230 - x) * 0.05f : 0));
            for (int y = top; y < Height; y++)
                p.Set(x, y, SKColor.Parse(y < top + 2 ? "#98cc68" : Noise.At(x * 0.05f, y * 0.1f) > 0.25f ? "#6ca850" : "#5c9848"));
        }
        for (int x = 6; x < Right; x += 23 + x * 13 % 47) Tuft(x);
        for (int x = -18; x > Left; x -= 23 - x * 13 % 47) Tuft(x);
        Post(p, 520, 404);
        p.Shine(520, 440, 120, Warm * 0.7f);

        void Tuft(int x) =>
            p.Put(Plants.Tuft(Ramp.Of("#5c9848", 0.8), x % 3 == 0 ? "#ffe8b0" : null), x, 442 - (int)(MathF.Max(0, x - 400) * 0.07f + MathF.Max(0, -x) * 0.05f));
    }
}
