using static Materials;

/// <summary>What flies, rolls, stands and burns on its own after an attack. Everything points right; time loops from 0 to 1.</summary>
public static class Shots
{
    static readonly Ramp Iron = new("#121028", "#24244c", "#383c70", "#545c9c", "#8c98d0", "#f0f4ff"), fume = Ramp.Of("#9464c8", 0.8);

    /// <summary>A ball of magic with a tail that licks behind it.</summary>
    public static SKBitmap Ball(float time, Ramp ramp)
    {
        var s = new Sketch(44, 26);
        for (int tone = 1; tone <= 4; tone++)
        {
            float k = 1 - (tone - 1) * 0.22f, x = 32 - (tone - 1) * 0.4f, r = 10 * k;
            for (int i = -1; i <= 1; i++)
            {
                float wag = MathF.Sin((time + i * 0.33f) * MathF.Tau) * 2.5f * k;
                s.Patch(ramp, tone, x, 13 + i * 3 * k - r * 0.62f, x - 12 * k, 13 + i * 4.5f * k - r * 0.4f + wag * 0.4f,
                    x - (26 - MathF.Abs(i) * 7 + wag) * k, 13 + i * 6 * k + wag, x - 12 * k, 13 + i * 4.5f * k + r * 0.4f, x, 13 + i * 3 * k + r * 0.62f);
            }
            s.Patch(ramp, tone, x + r, 13, x, 13 + r, x - r, 13, x, 13 - r);
        }
        return s.Finish(false);
    }

    public static SKBitmap Icicle() => new Sketch(40, 18).Layer().Blade(Effects.Frost, 8, 9, 37, 9, 4.6f, 4).Layer()
        .Blade(Effects.Frost, 12, 6, 2, 3, 2.4f, 3).Layer().Blade(Effects.Frost, 12, 12, 3, 15, 2.4f, 3).Finish();

    public static SKBitmap Axe() => new Sketch(44, 44).Limb(Wood, 8, 36, 1.9f, 34, 10, 1.9f).Layer()
        .Blob(Steel, 22, 14, 18, 4, 27, 5, 33, 11, 39, 17, 40, 26, 30, 22, 27, 19).Stroke(2, 19, 4, 27, 5, 36, 13, 40, 25).Layer(true)
        .Facet(Gold, 3, 24, 15, 29, 20, 26, 23, 21, 18).Finish();

    public static SKBitmap Boomerang() => new Sketch(36, 36).Lock(Wood, 3.4f, 4.2f, 6, 27, 11, 13, 20, 9).Lock(Wood, 4.2f, 3.4f, 20, 9, 28, 8, 31, 6)
        .Stroke(2, 7, 22, 12, 11, 28, 5).Layer(true).Ball(Crimson, 17, 11, 3, 3).Finish();

    /// <summary>A bomb whose fuse burns down; angry ones look for their victim.</summary>
    public static SKBitmap Bomb(float time, bool angry)
    {
        var s = new Sketch(32, 38);
        if (angry) s.Layer().Lock(Crimson, 3, 0.6f, 8, 22, 3, 17, 1, 10).Layer().Lock(Crimson, 3, 0.6f, 24, 22, 29, 17, 31, 10);
        s.Layer().Lock(Linen, 1.2f, 1, 18, 14, 20, 9, 24, 8);
        s.Layer().Ball(Iron, 15, 25, 11, 11).Stamp(Iron, 8, 18, "..44\n.44\n44\n4");
        if (angry) s.Stamp(Effects.Flame, 10, 23, "4....4\n44..44\n444444\n.4..4.");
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
        return s.Facet(Effects.Holy, 4, top[0].X, top[0].Y, top[1].X, top[1].Y, top[2].X, top[2].Y, top[3].X, top[3].Y).Stamp(Effects.Holy, 17, 9, "2\n2\n2")
            .Finish();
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
        return s.Layer().Ball(Iron, m, m, m * 0.64f, m * 0.64f).Stamp(Iron, (int)(m * 0.65f), (int)(m * 0.6f), ".4\n4").Finish();
    }

    /// <summary>A bubble of magic around whoever stands in it.</summary>
    public static SKBitmap Barrier(float time) => Glow.Paint(84, 84, (x, y) =>
    {
        float r = MathF.Sqrt(x * x + y * y) / 41;
        if (r > 1) return default;
        float gleam = MathF.Sin((x + y) * 0.09f + time * MathF.Tau), shine = (x + 17) * (x + 17) / 90 + (y + 20) * (y + 20) / 40;
        if (r > 0.94f) return Effects.Frost.Tones[4];
        if (r > 0.86f) return Effects.Frost.Tones[2].WithAlpha(200);
        return shine < 1 ? SKColors.White.WithAlpha(220) : gleam > 0.75f ? Effects.Frost.Tones[4].WithAlpha(120) : Effects.Frost.Tones[r > 0.7f ? 2 : 3]
            .WithAlpha((byte)(r > 0.7f ? 110 : 60));
    });

    /// <summary>A whirlwind that stands on its point.</summary>
    public static SKBitmap Cyclone(float time, Ramp ramp) => Glow.Paint(84, 84, (x, y) =>
    {
        float up = (41 - y) / 80, half = 5 + 30 * up * MathF.Sqrt(up), u = (x - 3 * MathF.Sin(up * 5 + time * MathF.Tau)) / half;
        if (up < 0 || MathF.Abs(u) > 1 || up > 0.97f - 0.06f * MathF.Sqrt(1 - u * u)) return default;
        // Rings of wind, seen from a little above; in each a streak runs round.
        float ring = up * 8 + 0.55f * MathF.Sqrt(1 - u * u), turn = MathF.Asin(u) / MathF.Tau - time + MathF.Floor(ring) * 0.37f;
        float off = ring % 1 / (0.45f + 0.4f * MathF.Sin(turn * MathF.Tau));
        return off is >= 0 and < 1 ? ramp.Tones[off > 0.7f ? 4 : off > 0.3f ? 3 : 2] : ramp.Tones[1].WithAlpha(110);
    });

    /// <summary>A piece of a beam that goes on at both ends, 32 long; kind 0 lightning, 1 ice, 2 dark.</summary>
    public static SKBitmap Beam(float time, int high, Ramp ramp) => Glow.Paint(32, high, (x, y) =>
    {
        float turn = x / 32 * MathF.Tau + time * MathF.Tau, wave = MathF.Sin(turn) * 0.12f + MathF.Sin(turn * 2 + 1) * 0.08f,
            off = MathF.Abs(y / high * 2 + wave);
        float rim = 0.86f + 0.12f * MathF.Sin(turn * 3 + y);
        return off > rim ? default : ramp.Tones[off < 0.3f ? 4 : off < 0.52f ? 3 : off < 0.74f ? 2 : 1];
    });

    public static SKBitmap Rock(Ramp stone, int size)
    {
        float m = size / 2f, r = m - 1.5f;
        return new Sketch(size, size).Blob(stone, m - r, m - r * 0.2f, m - r * 0.6f, m - r * 0.85f, m + r * 0.2f, m - r, m + r * 0.9f, m - r * 0.45f, m + r,
            m + r * 0.3f, m + r * 0.5f, m + r * 0.9f, m - r * 0.3f, m + r, m - r * 0.9f, m + r * 0.5f)
            .Stroke(-2, m + r * 0.3f, m - r, m + r * 0.1f, m - r * 0.5f, m + r * 0.4f, m - r * 0.2f, m + r * 0.2f, m + r * 0.2f)
            .Stroke(-1, m - r * 0.8f, m + r * 0.3f, m - r * 0.4f, m + r * 0.45f, m - r * 0.3f, m + r * 0.7f)
            .Stroke(1, m - r * 0.7f, m - r * 0.3f, m - r * 0.3f, m - r * 0.7f).Finish();
    }

    public static SKBitmap Seed() => new Sketch(14, 14).Lock(Ramp.Of("#78a848"), 4.2f, 1.2f, 5.5f, 8.5f, 8, 6, 11, 3).Stroke(1, 3, 8, 6, 5).Finish();

    /// <summary>A wave of cut air, white to be tinted.</summary>
    public static SKBitmap Wave() => Glow.Paint(34, 72, (x, y) =>
    {
        float outer = MathF.Sqrt((x + 22) * (x + 22) + y * y * 1.05f), inner = MathF.Sqrt((x + 31) * (x + 31) + y * y * 0.85f), off = (38 - outer) / 12;
        return outer > 38 || inner < 36 ? default : Effects.White.Tones[off < 0.15f ? 2 : off < 0.5f ? 4 : off < 0.8f ? 3 : 1];
    });

    /// <summary>A cloud that hangs over the floor and seethes.</summary>
    public static SKBitmap Poison(float time)
    {
        var s = new Sketch(92, 70).Form(44, 36, 50, 40, 0.65f);
        for (int row = 0; row < 3; row++)
        {
            s.Layer(true);
            for (int i = 0; i < 2 + row; i++)
            {
                var (sin, cos) = MathF.SinCos(time * MathF.Tau + i * 1.9f + row);
                s.Ball(fume, 46 + (i - (1 + row) / 2f) * 20 + sin * 2.5f, 18 + row * 15 + cos * 1.5f, 13 + sin, 11.5f + cos);
            }
        }
        var fog = s.Finish(false);
        fog.Pixels = Array.ConvertAll(fog.Pixels, k => k.Alpha > 0 ? k.WithAlpha(210) : k);
        return fog;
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
