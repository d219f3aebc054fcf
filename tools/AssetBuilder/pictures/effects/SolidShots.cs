using static Materials;

/// <summary>What is thrown or shoots up out of the ground, and has a line around it. Everything points right; time loops from 0 to 1.</summary>
public static class SolidShots
{
    /// <summary>One link of a flail's chain and the half of the next, 8 long: it is laid end to end.</summary>
    public static SKBitmap Chain() => new Sketch(8, 7, tile: true).Stamp(BlackIron, 0, 0,
        ".#####..\n#34443#.\n#4###3##\n44#.#344\n#3###2##\n#23332#.\n.#####..").Finish(false);

    public static SKBitmap Icicle() => new Sketch(40, 18).Layer().Blade(Effects.Frost, 8, 9, 37, 9, 4.6f, 4).Layer()
        .Blade(Effects.Frost, 12, 6, 2, 3, 2.4f, 3).Layer().Blade(Effects.Frost, 12, 12, 3, 15, 2.4f, 3).Finish();

    public static SKBitmap Axe() => new Sketch(44, 44).Limb(Wood, 8, 36, 1.9f, 34, 10, 1.9f).Layer()
        .Blob(Steel, 22, 14, 18, 4, 27, 5, 33, 11, 39, 17, 40, 26, 30, 22, 27, 19).Stroke(2, 19, 4, 27, 5, 36, 13, 40, 25).Layer(true)
        .Facet(Gold, 3, 24, 15, 29, 20, 26, 23, 21, 18).Finish();

    public static SKBitmap Boomerang() => new Sketch(36, 36).Strand(Wood, 3.4f, 4.2f, 6, 27, 11, 13, 20, 9).Strand(Wood, 4.2f, 3.4f, 20, 9, 28, 8, 31, 6)
        .Stroke(2, 7, 22, 12, 11, 28, 5).Layer(true).Ball(Crimson, 17, 11, 3, 3).Finish();

    /// <summary>An angry bomb whose fuse burns down; it looks for its victim.</summary>
    public static SKBitmap Bomb(float time)
    {
        var s = new Sketch(32, 38);
        s.Layer().Strand(Crimson, 3, 0.6f, 8, 22, 3, 17, 1, 10).Layer().Strand(Crimson, 3, 0.6f, 24, 22, 29, 17, 31, 10);
        s.Layer().Strand(Linen, 1.2f, 1, 18, 14, 20, 9, 24, 8);
        s.Layer().Ball(BlackIron, 15, 25, 11, 11).Stamp(BlackIron, 8, 18, "..44\n.44\n44\n4");
        s.Stamp(Effects.Flame, 10, 23, "4....4\n44..44\n444444\n.4..4.");
        s.Layer().Facet(Steel, 3, 11, 13, 20, 13, 20, 17, 11, 17);
        float r = 3.6f + 1.3f * MathF.Sin(time * MathF.Tau);
        return s.Layer().Facet(Effects.Flame, 2, 25, 7 - r, 25 + r, 7, 25, 7 + r, 25 - r, 7)
            .Facet(Effects.Flame, 4, 25, 7 - r / 2, 25 + r / 2, 7, 25, 7 + r / 2, 25 - r / 2, 7).Finish();
    }

    /// <summary>A cube of light that turns.</summary>
    public static SKBitmap Cube(float time)
    {
        var s = new Sketch(36, 38);
        float a = time * MathF.PI / 2;
        Span<(float X, float Y)> top = stackalloc (float, float)[4];
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(a + i * MathF.PI / 2);
            top[i] = (18 + cos * 14, 11 + sin * 6.5f);
        }
        for (int i = 0; i < 4; i++)
        {
            var (p, q) = (top[i], top[(i + 1) % 4]);
            if (p.X > q.X) s.Facet(Effects.Holy, p.X + q.X < 36 ? 3 : 1, p.X, p.Y, q.X, q.Y, q.X, q.Y + 17, p.X, p.Y + 17);
        }
        return s.Facet(Effects.Holy, 4, top[0].X, top[0].Y, top[1].X, top[1].Y, top[2].X, top[2].Y, top[3].X, top[3].Y).Stamp(Effects.Holy, 17, 9, "2\n2\n2").Finish();
    }

    /// <summary>A spiked iron ball: flails and traps.</summary>
    public static SKBitmap Mace(int size)
    {
        var s = new Sketch(size, size);
        float m = size / 2f;
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4 + 0.2f);
            s.Layer(true).Facet(Steel, i is > 2 and < 6 ? 4 : 2, m + cos * m * 0.9f, m + sin * m * 0.9f, m + (cos * 0.5f - sin * 0.2f) * m,
                m + (sin * 0.5f + cos * 0.2f) * m, m + (cos * 0.5f + sin * 0.2f) * m, m + (sin * 0.5f - cos * 0.2f) * m);
        }
        return s.Layer().Ball(BlackIron, m, m, m * 0.64f, m * 0.64f).Stamp(BlackIron, (int)(m * 0.65f), (int)(m * 0.6f), ".4\n4").Finish();
    }

    public static SKBitmap Seed() => new Sketch(14, 14).Strand(Ramp.Of("#78a848"), 4.2f, 1.2f, 5.5f, 8.5f, 8, 6, 11, 3).Stroke(1, 3, 8, 6, 5).Finish();

    /// <summary>A tower of ice with its splinters; it is as high as a house door.</summary>
    public static SKBitmap Pillar()
    {
        var s = new Sketch(72, 108);
        foreach (var (x, lean, top, w) in new[] { (16f, -9f, 62f, 6f), (57f, 10f, 56f, 6f), (25f, -7f, 30f, 8f), (48f, 6f, 24f, 8f), (36f, 1f, 2f, 11f) })
            s.Layer().Blade(Effects.Frost, x, 98 + w * 0.5f, x + lean, top, w, 3);
        foreach (var (x, r) in new[] { (11f, 5f), (62f, 5.5f), (22f, 6f), (49f, 6.5f), (35f, 5f) }) s.Layer().Ball(Effects.Frost, x, 100, r, r * 0.7f);
        return s.Finish();
    }

    /// <summary>One crystal of many that stand in a row.</summary>
    public static SKBitmap Crystal(int kind)
    {
        var s = new Sketch(28, 38);
        float top = kind * 5, lean = kind == 1 ? 4 : -3;
        s.Layer().Blade(Effects.Frost, 8, 33, 3, 20 + top / 2, 3.6f, 3).Layer().Blade(Effects.Frost, 20, 33, 25, 18 + top / 2, 3.6f, 3);
        return s.Layer().Blade(Effects.Frost, 14, 34, 14 + lean, 2 + top, 6, 3).Layer().Ball(Effects.Frost, 8, 34, 4, 2.8f)
            .Ball(Effects.Frost, 20, 34, 4, 2.8f).Finish();
    }

    /// <summary>Points that shoot up out of the ground.</summary>
    public static SKBitmap Thorns(Ramp ramp, float high)
    {
        var s = new Sketch(60, 58);
        foreach (var (x, top, w) in new[] { (16f, 26f, 4f), (45f, 24f, 4f), (24f, 12f, 5f), (37f, 9f, 5f), (30f, 2f, 6f) })
        {
            float foot = 52 + w * 0.6f, tip = foot - (foot - top) * high;
            if (foot - tip > w * 2.2f) s.Layer().Blade(ramp, x, foot, x + (x - 30) * 0.35f * high, tip, w, 3);
        }
        foreach (var (x, r) in new[] { (13f, 4f), (47f, 4.5f), (24f, 5f), (37f, 4f) }) s.Layer().Ball(ramp, x, 53, r, r * 0.7f);
        return s.Finish();
    }
}
