using static Materials;

/// <summary>What the hero uses: portals, fountain, bonfire, torches. Time loops from 0 to 1.</summary>
public static class Places
{
    /// <summary>A ring of stone around turning light.</summary>
    public static SKBitmap Portal(Ramp light, Ramp stone, float time)
    {
        var s = new Sketch(60, 72);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            s.Layer().Ball(stone, 30 + cos * 23, 36 + sin * 28, 6, 6);
        }
        s.Layer().Ball(light, 30, 36, 20, 25).Inside().Patch(light, 0, 10, 36, 16, 16, 30, 11, 44, 16, 50, 36, 44, 56, 30, 61, 16, 56);
        for (int arm = 0; arm < 3; arm++)
            for (int tone = 2; tone <= 4; tone++)
            {
                var points = new float[12];
                for (int i = 0; i < 6; i++)
                {
                    var (sin, cos) = MathF.SinCos((time / 3 + arm / 3f) * MathF.Tau + i * 0.55f);
                    points[2 * i] = 30 + cos * i * 3.6f; points[2 * i + 1] = 36 + sin * i * 4.5f;
                }
                s.Lighten(tone - 4).Strand(light, 6f - tone, 2.4f - tone * 0.5f, points);
            }
        s.Lighten(0).Ball(light, 30, 36, 3, 3.6f);
        return s.Finish();
    }

    /// <summary>A portal whose light has gone out.</summary>
    public static SKBitmap Ring(Ramp stone)
    {
        var s = new Sketch(60, 72);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12);
            s.Layer().Ball(stone, 30 + cos * 23, 36 + sin * 28, 6, 6).Stroke(-1, 30 + cos * 21, 34 + sin * 26, 30 + cos * 25, 38 + sin * 30);
        }
        return s.Finish();
    }

    /// <summary>Two basins in which healing water falls.</summary>
    public static SKBitmap Fountain(float time)
    {
        Ramp water = Ramp.Of("#58b8ec", 0.9), stone = Stone;
        var s = new Sketch(64, 62).Flat(0.25f);
        s.Layer().Ball(stone, 32, 45, 28, 10).Inside().Lighten(-3).Ball(stone, 32, 45, 24, 7.6f).Lighten(0).Facet(water, 2, 0, 43, 64, 43, 64, 60, 0, 60).Lighten(-3)
            .Facet(stone, 1, 0, 38, 64, 38, 64, 42, 0, 42).Lighten(0);
        for (int i = 0; i < 3; i++)
        {
            float t = (time + i / 3f) % 1, r = 6 + 16 * t;
            if (t < 0.85f) s.Facet(water, 4, 32 - r, 46 + t * 3, 32 - r * 0.4f, 46 + t * 4, 32 - r * 0.4f, 47 + t * 4, 32 - r, 47 + t * 3)
                .Facet(water, 3, 32 + r * 0.5f, 47 + t * 3, 32 + r, 46 + t * 2, 32 + r, 47 + t * 2, 32 + r * 0.5f, 48 + t * 3);
        }
        s.Layer().Shape(stone, 4, 46, 14, 53, 32, 55, 50, 53, 60, 46, 57, 57, 46, 60, 18, 60, 7, 57).Stroke(-1, 14, 53, 15, 59).Stroke(-1, 26, 55, 26, 60)
            .Stroke(-1, 39, 55, 39, 60).Stroke(-1, 50, 53, 49, 59)
            .Stroke(1, 8, 51, 20, 55, 32, 56);
        s.Layer().Shape(stone, 28, 26, 36, 26, 38, 48, 26, 48).Stroke(-1, 34, 28, 35, 47);
        for (int side = -1; side <= 1; side += 2)
        {
            s.Layer(true);
            for (int k = 0; k < 2; k++)
            {
                float x = 32 + side * (12 + k * 3.5f);
                s.Strand(water, 1.8f - k * 0.4f, 1.4f, x - side * 3, 22, x, 30, x + side * 0.8f, 45);
                for (int d = 0; d < 4; d++)
                {
                    float y = 24 + (time * 2 + d * 0.25f + k * 0.12f) % 1 * 20;
                    s.Stamp(water, (int)(x - 0.5f), (int)y, "4\n4");
                }
            }
        }
        s.Layer().Ball(stone, 32, 20, 16, 6).Inside().Lighten(-3).Ball(stone, 32, 19, 12, 3.8f).Lighten(0).Facet(water, 3, 0, 18.5f, 64, 18.5f, 64, 30, 0, 30)
            .Ball(stone, 32, 60, 1, 1);
        s.Layer(true).Strand(water, 2.2f, 0.8f, 32, 20, 32, 12, 32, 5 + 1.5f * MathF.Sin(time * MathF.Tau))
            .Stamp(water, 29, (int)(6 + time * 6), "4").Stamp(water, 35, (int)(5 + (time + 0.5f) % 1 * 7), "4")
            .Stamp(water, 27, (int)(9 + (time + 0.3f) % 1 * 7), "3").Stamp(water, 37, (int)(10 + (time + 0.8f) % 1 * 6), "3");
        return s.Finish();
    }

    /// <summary>Logs in a ring of stones, under a tall fire.</summary>
    public static SKBitmap Bonfire(float time) => Bonfire(time, Stone, false);

    /// <summary>The same of other stones, snowed in or not, and with what lies beside them there.</summary>
    public static SKBitmap Bonfire(float time, Ramp stone, bool isSnowy, Action<Sketch>? beside = null)
    {
        var picture = new SKBitmap(64, 76, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var foot = new Sketch(64, 76).Flat(0.2f);
        foreach (var (x, y) in new[] { (14f, 60f), (24f, 56.5f), (40f, 56.5f), (50f, 60f) }) Lay(foot, x, y, 6);
        foot.Layer().Limb(Wood, 18, 64, 3.2f, 42, 55, 2.6f).Layer().Limb(Wood, 46, 64, 3.2f, 22, 55, 2.6f).Layer().Limb(Wood, 32, 68, 3.2f, 32, 54, 2.6f)
            .Stamp(Effects.Flame, 30, 56, "2332\n3443\n2332").Stamp(Effects.Flame, 24, 58, "23\n32").Stamp(Effects.Flame, 39, 58, "32\n23");
        var front = new Sketch(64, 76).Flat(0.2f);
        foreach (var (x, y) in new[] { (10f, 66f), (54f, 66f), (20f, 70f), (44f, 70f), (32f, 71.5f) }) Lay(front, x, y, 6.4f);
        beside?.Invoke(front);
        using var canvas = new SKCanvas(picture);
        using SKBitmap below = foot.Finish(), fire = Effects.Fire(time, Effects.Flame, 1.5f), above = front.Finish();
        canvas.DrawBitmap(below, 0, 0);
        canvas.DrawBitmap(fire, 32 - fire.Width / 2f, 66 - fire.Height);
        canvas.DrawBitmap(above, 0, 0);
        return picture;

        void Lay(Sketch s, float x, float y, float wide)
        {
            s.Layer().Ball(stone, x, y, wide, 4.6f);
            if (isSnowy) s.Layer(true).Ball(Linen, x - 0.5f, y - 2.4f, wide * 0.8f, 2.2f);
        }
    }
}
