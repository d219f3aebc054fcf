/// <summary>Cuts, hits and blows. Time runs from 0 to 1; the first picture is the strongest.</summary>
public static class Hits
{
    /// <summary>A crescent in front of the fighter, swept downwards and open towards him.</summary>
    public static SKBitmap Slash(float time, Ramp ramp)
    {
        const float radius = 50;
        float head = -105 + 205 * MathF.Min(1, time * 2.6f + 0.25f), tail = -105 + 205 * MathF.Max(0, time * 1.5f - 0.5f),
            thick = 25 * (1 - time * time * 0.8f);
        return Glow.Paint(112, 112, (x, y) =>
        {
            float r = MathF.Sqrt(x * x + y * y), along = (MathF.Atan2(y, x) * 180 / MathF.PI - tail) / (head - tail);
            if (along is < 0 or > 1 || head - tail < 3) return default;
            // Thickest shortly before the head; the inner side tears into streaks as it fades.
            float width = thick * MathF.Pow(along, 0.8f) * MathF.Min(1, (1 - along) * 4.5f) * (1 - 0.45f * time * (0.5f + 0.5f * MathF.Sin(r * 1.7f)));
            float depth = (radius - r) / MathF.Max(width, 0.5f);
            if (depth is < 0 or > 1) return default;
            int tone = depth < 0.10f ? 2 : depth < 0.45f ? 4 : depth < 0.65f ? 3 : depth < 0.84f ? 2 : 1;
            return ramp.Tones[time > 0.7f ? Math.Max(0, tone - 1) : tone];
        });
    }

    /// <summary>The air before a fist: two arcs that run to the right and a point between them.</summary>
    public static SKBitmap Punch(float time, Ramp ramp) => Glow.Paint(72, 64, (x, y) =>
    {
        float go = 1 - (1 - time) * (1 - time);
        for (int i = 0; i < 2; i++)
        {
            float middle = -46 + 30 * go - i * 13, dx = x - middle, r = 36 - i * 8, d = MathF.Sqrt(dx * dx + y * y * 1.2f),
                slim = 1 - MathF.Abs(y) / (25 - i * 7);
            float off = (r - d) / MathF.Max(0.5f, (9 - i * 2) * slim * (1 - time * 0.85f));
            if (slim > 0 && dx > 0 && off is >= 0 and <= 1) return ramp.Tones[off < 0.15f ? 2 : off < 0.6f ? 4 : off < 0.85f ? 3 : 1];
        }
        return default;
    });

    /// <summary>All round the fighter: a flat ring of wind seen from above.</summary>
    public static SKBitmap Round(float time, Ramp ramp) => Glow.Paint(124, 84, (x, y) =>
    {
        y *= 1.5f;
        float r = MathF.Sqrt(x * x + y * y), turn = (MathF.Atan2(y, x) / MathF.Tau + 3 - time * 1.4f) % 1, tail = (turn * 2 + 1) % 1;
        float radius = 34 + 26 * MathF.Sqrt(time), width = 19 * (1 - time * 0.8f) * MathF.Pow(tail, 0.7f) * MathF.Min(1, (1 - tail) * 7);
        float depth = (radius - r) / MathF.Max(0.5f, width);
        return depth is < 0 or > 1 ? default : ramp.Tones[depth < 0.12f ? 2 : depth < 0.5f ? 4 : depth < 0.75f ? 3 : 1];
    });

    /// <summary>A straight thrust to the right.</summary>
    public static SKBitmap Thrust(float time, Ramp ramp) => Glow.Paint(104, 36, (x, y) =>
    {
        float head = -20 + 70 * MathF.Min(1, time * 3 + 0.3f), tail = -52 + 95 * MathF.Max(0, time * 1.4f - 0.4f), along = (x - tail) / (head - tail);
        if (along is < 0 or > 1) return default;
        float half = 13 * (1 - time * 0.75f) * MathF.Pow(along, 0.7f) * MathF.Min(1, (1 - along) * 2.6f), off = MathF.Abs(y) / MathF.Max(0.5f, half);
        return off > 1 ? default : ramp.Tones[off < 0.4f ? 4 : off < 0.7f ? 3 : off < 0.9f ? 2 : 1];
    });

    /// <summary>Where a blade went through: a gash along its way, and bits that fly off.</summary>
    public static SKBitmap Cut(float time, Ramp ramp)
    {
        var s = new Sketch(72, 48);
        float far = 24 + 10 * MathF.Sqrt(time), near = far * time * 0.8f, w = 7 * (1 - time) + 0.4f;
        foreach (int side in new[] { -1, 1 })
            for (int tone = 2; tone <= 4; tone++)
            {
                float k = w * (1 - (tone - 2) * 0.3f), thick = near + (far - near) * 0.2f, tip = far - (tone - 2) * 2;
                if (tip > near) s.Facet(ramp, tone, 36 + side * near, 24, 36 + side * thick, 24 - k, 36 + side * tip, 24, 36 + side * thick, 24 + k);
            }
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.785f + 0.35f + i % 3 * 0.2f);
            float d = 7 + (14 + i % 3 * 6) * MathF.Sqrt(time), size = (3.2f - i % 2) * (1 - time), x = 36 + cos * d, y = 24 + sin * d * 0.8f;
            if (size > 0.7f) s.Facet(ramp, i % 2 + 3, x - size, y, x, y - size, x + size, y, x, y + size);
        }
        return Glow.Over(s.Finish(false), Star(time, ramp));
    }

    /// <summary>A star of four long and four short rays that open and thin out.</summary>
    public static SKBitmap Star(float time, Ramp ramp, int size = 48)
    {
        var s = new Sketch(size, size);
        float m = size / 2f, scale = size / 48f;
        for (int tone = 2; tone <= 4; tone++)
            for (int i = 0; i < 8; i++)
            {
                float a = (i * 45 + 12) * MathF.PI / 180, far = (i % 2 == 0 ? 22 : 13) * scale * (0.55f + 0.45f * time) * (1 - (tone - 2) * 0.14f),
                    near = far * time * 0.7f;
                float w = scale * (i % 2 == 0 ? 4.5f : 3.5f) * (1 - time) * (1 - (tone - 2) * 0.28f) + 0.4f;
                float c = MathF.Cos(a), d = MathF.Sin(a), mid = near + (far - near) * 0.25f;
                s.Facet(ramp, tone, m + c * near, m + d * near, m + c * mid - d * w, m + d * mid + c * w, m + c * far, m + d * far, m + c * mid + d * w,
                    m + d * mid - c * w);
            }
        return s.Finish(false);
    }

    /// <summary>A heavy blow: a star inside a ring of pressure.</summary>
    public static SKBitmap Blow(float time, Ramp ramp) =>
        Glow.Over(Glow.Paint(80, 80, (x, y) => Glow.Ring(ramp, x, y, 16 + 22 * MathF.Sqrt(time), 9 * (1 - time))), Star(time, ramp, 64));

    public static SKBitmap FireBlow(float time) => Blasts.Burst(time, Effects.Flame, 72, 7);

    public static SKBitmap IceBlow(float time)
    {
        var s = new Sketch(80, 80);
        float go = MathF.Sqrt(time), shrink = 1 - time * time;
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + i % 2 * 0.2f);
            float near = 4 + 16 * go, far = near + (12 + i % 3 * 5) * shrink;
            s.Layer(true).Blade(Effects.Frost, 40 + cos * near, 40 + sin * near, 40 + cos * far, 40 + sin * far, 0.6f + 3.4f * shrink, 4);
        }
        var puff = Glow.Paint(80, 80, (x, y) => Glow.Ring(Effects.Frost, x, y, 10 + 22 * go, 8 * (1 - time)));
        return Glow.Over(puff, s.Finish(false));
    }

    public static SKBitmap ThunderBlow(float time, int seed)
    {
        var random = new Random(seed);
        var s = new Sketch(80, 80);
        for (int ray = 0; ray < 7; ray++)
        {
            float a = ray * MathF.Tau / 7 + random.NextSingle() * 0.5f, near = 26 * time * time, x = 40 + MathF.Cos(a) * near, y = 40 + MathF.Sin(a) * near;
            for (int k = 0; k < 3; k++)
            {
                float turn = a + (random.NextSingle() - 0.5f) * 1.7f, step = (9 + random.Next(4)) * (1 - time * 0.4f), nx = x + MathF.Cos(turn) * step,
                    ny = y + MathF.Sin(turn) * step, w = (2.4f - k * 0.6f) * (1 - time * 0.7f);
                s.Lift(0).Limb(Effects.Thunder, x, y, w + 0.9f, nx, ny, w * 0.6f + 0.6f);
                s.Facet(Effects.Thunder, 4, x - w * 0.5f, y, x, y - w * 0.5f - 0.4f, nx, ny - 0.4f, nx, ny + 0.4f, x, y + w * 0.5f + 0.4f);
                (x, y) = (nx, ny);
            }
        }
        return time < 0.5f ? Glow.Over(s.Finish(false), Star(time * 1.4f, Effects.Thunder)) : s.Finish(false);
    }

    public static SKBitmap LightBlow(float time) => Glow.Over(
        Glow.Paint(88, 88, (x, y) =>
        {
            float long1 = MathF.Abs(x) * MathF.Abs(y) / (26 * (1 - time) + 0.1f), d = MathF.Sqrt(x * x + y * y);
            if (d < 42 * (0.6f + 0.4f * time) && long1 < 1.6f * (1 - d / 46)) return Effects.Holy.Tones[long1 < 0.5f ? 4 : long1 < 1 ? 3 : 2];
            return Glow.Ring(Effects.Holy, x, y, 10 + 26 * MathF.Sqrt(time), 7 * (1 - time));
        }), Star(time, Effects.Holy, 40));

    /// <summary>A dark heart that draws its violet rim inwards before it bursts.</summary>
    public static SKBitmap DarkBlow(float time) => Glow.Paint(90, 90, (x, y) =>
    {
        float r = MathF.Sqrt(x * x + y * y), a = MathF.Atan2(y, x), size = 14 + 22 * MathF.Sin(MathF.Min(1, time * 1.3f) * MathF.PI / 2);
        float rim = size * (1 + 0.2f * MathF.Sin(a * 5 + r * 0.22f + time * 5)), hole = size * (time * 1.25f - 0.25f), d = r / rim;
        if (d > 1 || r < hole) return default;
        return Effects.Shade.Tones[d < 0.5f ? 4 : d < 0.66f ? 0 : d < 0.78f ? 1 : d < 0.9f ? 2 : 3];
    });
}
