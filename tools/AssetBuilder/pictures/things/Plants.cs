using static Materials;

/// <summary>Everything that grows. Regions choose kinds and colours.</summary>
public static class Plants
{
    /// <summary>A round crown of many leaf clumps; kind changes its build.</summary>
    public static SKBitmap Tree(Ramp leaf, Ramp bark, int kind = 0, string? blossom = null)
    {
        var s = new Sketch(76, 88).Flat(0.2f);
        float lean = kind == 1 ? -3 : 0;
        s.Strand(bark, 6, 5, 38, 83, 37 + lean, 68, 39 + lean, 52).Strand(bark, 3.2f, 0.6f, 35, 81, 30, 84, 25, 84.5f)
            .Strand(bark, 3.2f, 0.6f, 41, 81, 46, 84, 51, 84).Stroke(-1, 38, 62, 37, 74, 39, 84).Stroke(-1, 41, 64, 41, 72);
        s.Flat(0).Layer().LightAsOne(36, 34, 36, 34, 0.62f);
        (float X, float Y, float R)[] clumps = kind == 0
            ? [(19, 48, 12), (56, 48, 13), (37, 53, 13), (13, 35, 12), (61, 34, 13), (38, 39, 17), (25, 23, 14), (50, 21, 14), (37, 16, 13)]
            : [(24, 50, 11), (52, 52, 11), (16, 40, 11), (58, 40, 12), (37, 44, 15), (20, 28, 13), (54, 27, 13), (37, 28, 15), (30, 14, 11), (44, 15, 11)];
        foreach (var (x, y, r) in clumps)
        {
            s.Layer(true).Tuft(leaf, x, y, r, r * 0.9f, (int)r, 0.2f, x);
            s.Stamp(leaf, (int)(x - r * 0.45f), (int)(y - r * 0.3f), "..+..\n.+++.\n+...+").Stamp(leaf, (int)(x + r * 0.1f), (int)(y + r * 0.15f), ".-.\n---")
                .Stamp(leaf, (int)(x - r * 0.5f), (int)(y + r * 0.35f), ".--.\n-..-");
            if (blossom != null) s.Stamp(leaf, (int)(x - r * 0.2f), (int)(y - r * 0.5f), ".p.\nppp\n.p.", ('p', blossom))
                .Stamp(leaf, (int)(x + r * 0.4f), (int)(y + r * 0.2f), "pp", ('p', blossom));
        }
        return s.Finish();
    }

    /// <summary>A fir of five skirts, with snow on each if a ramp is given for it.</summary>
    public static SKBitmap Fir(Ramp leaf, Ramp? snow, int kind = 0)
    {
        var s = new Sketch(64, 92).Flat(0.2f);
        s.Strand(Wood, 5, 4.5f, 32, 88, 32, 70).Stroke(-1, 33, 76, 32, 88);
        s.Flat(0.15f).Layer().LightAsOne(30, 50, 34, 46, 0.5f);
        int tiers = 5 - kind;
        for (int i = 0; i < tiers; i++)
        {
            float foot = 78 - i * 13, half = 28 - i * 4.6f - kind * 2, top = foot - 26 - kind * 3;
            var rim = new List<float> { 32, top };
            for (int k = 0; k <= 8; k++) rim.AddRange([32 + half - half * k / 4, foot + (k % 2 == 0 ? -4 : 2) - MathF.Abs(k - 4) * 1.6f]);
            s.Layer(i == 0).Shape(leaf, [.. rim]);
            s.Stamp(leaf, (int)(32 + half * 0.25f), (int)foot - 10, "-..\n--.\n.--").Stamp(leaf, (int)(32 - half * 0.5f), (int)foot - 9, "..+\n.++\n+..");
            if (snow != null) s.Patch(snow, 3, 32, top - 1, 32 + half * 0.38f, foot - 15, 32 + half * 0.2f, foot - 13, 32 + half * 0.05f, foot - 17,
                32 - half * 0.2f, foot - 10, 32 - half * 0.4f, foot - 13, 32 - half * 0.72f, foot - 6, 32 - half * 0.62f, foot - 12)
                .Patch(snow, 4, 31, top, 32 - half * 0.1f, foot - 18, 32 - half * 0.5f, foot - 12, 32 - half * 0.4f, foot - 16);
        }
        return s.Finish();
    }

    /// <summary>A bare tree; embers glow in its cracks if a ramp is given for them.</summary>
    public static SKBitmap DeadTree(Ramp bark, int kind, Ramp? ember = null)
    {
        var s = new Sketch(64, 78).Flat(0.15f);
        int m = kind == 0 ? 1 : -1;
        float X(float x) => 32 + x * m;
        s.Strand(bark, 2.4f, 0.5f, X(3), 36, X(12), 26, X(16), 14, X(24), 8).Strand(bark, 2f, 0.4f, X(13), 24, X(22), 22, X(28), 16);
        s.Layer(true).Strand(bark, 2.8f, 0.5f, X(-2), 40, X(-12), 30, X(-17), 20, X(-15), 7).Strand(bark, 1.8f, 0.4f, X(-14), 28, X(-23), 25, X(-27), 17);
        s.Layer(true).Strand(bark, 6.5f, 2.2f, X(0), 74, X(-2), 58, X(2), 44, X(0), 28, X(4), 14);
        s.Strand(bark, 3.5f, 0.6f, X(-3), 71, X(-10), 74, X(-16), 75).Strand(bark, 3.5f, 0.6f, X(4), 71, X(11), 75, X(17), 74);
        s.Stroke(-1, X(1), 40, X(-2), 54, X(1), 70).Stroke(-1, X(3), 48, X(2), 60).Stroke(1, X(-4), 50, X(-5), 64);
        s.Inside().Patch(bark, 0, X(-1) - 2, 53, X(-1), 49, X(-1) + 2.5f, 53, X(-1), 58);
        if (ember != null) s.Stamp(ember, (int)X(1), 60, ".2\n32\n.3\n2.").Stamp(ember, (int)X(-3), 44, "2.\n32\n.2");
        return s.Finish();
    }

    public static SKBitmap Cactus(Ramp green, int kind)
    {
        var s = new Sketch(48, 64);
        s.Limb(green, 10, 30, 4, 10, 38, 4).Limb(green, 10, 39, 4, 22, 41, 4);
        if (kind == 0) s.Limb(green, 38, 20, 4, 38, 30, 4).Limb(green, 38, 31, 4, 26, 34, 4);
        s.Layer(true).Limb(green, 24, 13, 7, 24, 58, 7.5f);
        foreach (int x in new[] { 20, 24, 28 }) s.Stroke(-1, x, 12, x, 60);
        foreach (var (x, y) in new[] { (21, 16), (26, 24), (22, 34), (27, 42), (21, 50), (26, 54) }) s.Stamp(green, x, y, "4");
        return s.Stamp(green, 21, 4, ".pp.\nppcp\n.ppp", ('p', "#f47c9c"), ('c', "#ffe080")).Finish();
    }

    /// <summary>A mushroom of any size from 8 to 34 across its cap.</summary>
    public static SKBitmap Mushroom(Ramp cap, float wide, string spot)
    {
        float r = wide / 2, high = wide * 1.15f + 4, x = r + 3, foot = high - 2;
        var s = new Sketch((int)wide + 6, (int)high + 1);
        s.Limb(Linen, x, r + 2, r * 0.28f + 0.8f, x, foot - r * 0.4f, r * 0.36f + 0.8f);
        s.Layer().Blob(cap, x - r, r + 2, x - r * 0.75f, r * 0.5f, x, 2, x + r * 0.75f, r * 0.5f, x + r, r + 2, x, r + 4.5f);
        if (wide > 14) foreach (var (u, v, w) in new[] { (-0.45f, 0.75f, 0.16f), (0.1f, 0.45f, 0.2f), (0.55f, 0.9f, 0.13f) })
            s.Inside().Patch(Ramp.Of(spot), 3, x + (u - w) * r, v * r, x + u * r, (v - w) * r, x + (u + w) * r, v * r, x + u * r, (v + w) * r);
        else s.Stamp(cap, (int)(x - r * 0.4f), (int)(r * 0.7f), "p", ('p', spot)).Stamp(cap, (int)(x + r * 0.3f), (int)r, "p", ('p', spot));
        return s.Finish();
    }

    /// <summary>Several small mushrooms that stand together.</summary>
    public static SKBitmap Mushrooms(Ramp cap, string spot)
    {
        var picture = new SKBitmap(38, 26, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(picture);
        foreach (var (wide, x, foot) in new[] { (8f, 0, 21), (10f, 22, 23), (15f, 7, 25) })
        {
            using var one = Mushroom(cap, wide, spot);
            canvas.DrawBitmap(one, x, foot - one.Height);
        }
        return picture;
    }

    public static SKBitmap Bush(Ramp leaf, Ramp? berries)
    {
        var s = new Sketch(40, 30).LightAsOne(20, 17, 19, 14, 0.6f);
        foreach (var (x, y, r) in new[] { (10f, 20f, 8f), (30f, 20f, 8f), (20f, 21f, 8f), (15f, 12f, 8f), (26f, 12f, 8f) })
            s.Layer(true).Tuft(leaf, x, y, r, r * 0.9f, 8, 0.2f, x);
        foreach (var (x, y) in new[] { (9, 17), (17, 9), (27, 12), (21, 20), (31, 20) })
            if (berries != null) s.Stamp(berries, x, y, ".43\n332\n.2.");
        return s.Finish();
    }

    /// <summary>A tuft of grass; with petals it blooms.</summary>
    public static SKBitmap Tuft(Ramp blade, string? petal = null, string under = "#e0cca0")
    {
        var s = new Sketch(26, 22);
        s.Strand(blade, 1.6f, 0.3f, 10, 19, 7, 14, 2, 11).Strand(blade, 1.6f, 0.3f, 16, 19, 20, 14, 24, 12);
        s.Layer(true).Strand(blade, 2f, 0.3f, 11, 19, 9, 12, 6, 6).Layer(true).Strand(blade, 2f, 0.3f, 15, 19, 17, 12, 20, 7);
        s.Layer(true).Strand(blade, 2.4f, 0.3f, 13, 19.5f, 13, 11, 14, 3);
        foreach (var (x, y) in new[] { (4, 4), (17, 5), (11, 1) })
            if (petal != null) s.Stamp(blade, x, y, ".pp.\npcpp\nppcp\n.pq.", ('p', petal), ('q', under), ('c', "#f0a030"));
        return s.Finish();
    }

    /// <summary>Tall grass with ears that bow.</summary>
    public static SKBitmap Reeds(Ramp blade, Ramp ear)
    {
        var s = new Sketch(26, 30);
        foreach (var (x, tx, ty) in new[] { (9f, 4f, 9f), (17f, 22f, 10f), (13f, 14f, 3f) })
        {
            s.Layer(true).Strand(blade, 1.3f, 0.6f, x, 27, (x + tx) / 2 - 0.5f, 17, tx, ty);
            s.Layer(true).Strand(ear, 1.2f, 2f, tx, ty + 4, tx, ty + 1);
        }
        return s.Layer(true).Strand(blade, 2f, 0.3f, 11, 27, 8, 21, 5, 18).Layer(true).Strand(blade, 2f, 0.3f, 15, 27, 18, 21, 22, 19).Finish();
    }

    /// <summary>A fern of arching fronds.</summary>
    public static SKBitmap Fern(Ramp leaf)
    {
        var s = new Sketch(34, 24).Flat(0.2f);
        foreach (var (tx, ty, mx, my) in new[] { (3f, 15f, 8f, 9f), (31f, 15f, 26f, 9f), (8f, 5f, 12f, 8f), (26f, 5f, 22f, 8f), (17f, 3f, 17f, 10f) })
        {
            s.Layer(true).Strand(leaf, 2.6f, 0.5f, 17, 21, mx, my, tx, ty).Stroke(-1, 17, 20, mx, my, tx, ty);
        }
        return s.Finish();
    }

    /// <summary>A pointed spray of crystals or ice.</summary>
    public static SKBitmap Shards(Ramp gem, int kind)
    {
        var s = new Sketch(28, 26);
        s.Layer().Blade(gem, 10, 22, 4, 11, 2.6f, 3).Layer().Blade(gem, 18, 22, 24, 12 - kind * 2, 2.6f, 3).Layer()
            .Blade(gem, 14, 23, 13 + kind * 2, 3 + kind * 2, 3.6f, 3);
        return s.Finish();
    }

    /// <summary>A pillar of crystal that stands in place of a tree.</summary>
    public static SKBitmap Pillar(Ramp gem, Ramp stone, int kind)
    {
        var s = new Sketch(56, 84).Flat(0.1f);
        void Crystal(float x, float y, float tx, float ty, float w, int tone = 3) => s.Layer().Blade(gem, x, y, tx, ty, w, tone)
            .Stroke(1, x - w * 0.6f, y - 8, tx - w * 0.5f, ty + w * 3.4f);
        if (kind == 0) { Crystal(20, 76, 8, 34, 6.5f); Crystal(38, 76, 48, 42, 6); Crystal(28, 78, 30, 4, 9); }
        else { Crystal(34, 76, 46, 24, 7); Crystal(16, 76, 10, 46, 5.5f); Crystal(25, 78, 20, 12, 8.5f); }
        s.Layer().Blob(stone, 13, 66, 21, 70, 22, 79, 11, 81, 4, 78, 5, 71).Layer().Blob(stone, 42, 67, 51, 71, 52, 79, 42, 81, 33, 79, 34, 71)
            .Layer().Blob(stone, 27, 71, 35, 75, 35, 81, 26, 82, 19, 80, 20, 75);
        return s.Finish();
    }
}
