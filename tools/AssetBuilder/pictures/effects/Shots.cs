/// <summary>Magic that flies, stands and burns on its own after an attack. Everything points right; time loops from 0 to 1.</summary>
public static class Shots
{
    static readonly Ramp miasma = new("#2a1848", "#5c2a9c", "#7a3cbc", "#9c58dc", "#c48cf4", "#d0f46c");

    /// <summary>Plain magic, white to be tinted: a drop with a tail that licks behind it.</summary>
    public static SKBitmap Ball(float time) => Comet(time, Effects.White, 0.5f);

    /// <summary>Fire rolls on and loses rags of flame.</summary>
    public static SKBitmap FireBall(float time) => Comet(time, Effects.Flame, 1);

    static SKBitmap Comet(float time, Ramp ramp, float wild) => Glow.Heat(56, 34, ramp, (x, y) =>
    {
        float u = x - 13, r = MathF.Sqrt(u * u + y * y), back = MathF.Max(0, -u) / 38;
        if (back > 1) return 0;
        // The tail is torn by noise that runs backwards and closes its loop.
        float tear = Noise.At((u + time * 48) / 8, y / 5 + 3, 6) * wild,
            half = 11.5f * (1 - back) * (1 + 0.35f * tear) + 1.5f * MathF.Sin(back * 6 + time * MathF.Tau) * back,
            off = MathF.Abs(y) / MathF.Max(0.5f, half);
        return u < 0 ? off < 1 && tear > back * 2.2f - 1.75f ? 1.15f - off * 0.62f - back * 0.75f : 0 : r < 11.5f ? 1.15f - r / 11.5f * 0.7f : 0;
    });

    /// <summary>Ice spins: a crystal with six edges, and snow that stays behind.</summary>
    public static SKBitmap IceBall(float time)
    {
        var s = new Sketch(52, 34);
        for (int i = 0; i < 5; i++)
        {
            float t = (time + i * 0.2f) % 1;
            s.Stamp(Effects.Frost, (int)(26 - t * 24), (int)(15 + MathF.Sin(i * 2.4f) * 8), t < 0.4f ? ".4.\n444\n.4." : t < 0.75f ? "33\n33" : "2");
        }
        for (int i = 0; i < 12; i++)
        {
            // Six points; each has a side to the light and one away from it.
            var (sin, cos) = MathF.SinCos((i + time * 2) * MathF.Tau / 12);
            var (sin2, cos2) = MathF.SinCos((i + 1 + time * 2) * MathF.Tau / 12);
            float far = i % 2 == 0 ? 14 : 7, far2 = i % 2 == 0 ? 7 : 14;
            s.Facet(Effects.Frost, (i % 2 == 0 ? 2 : 1) + (sin + cos < -0.2f ? 2 : sin + cos < 0.8f ? 1 : 0), 36, 17, 36 + far * cos, 17 + far * sin,
                36 + far2 * cos2, 17 + far2 * sin2);
        }
        return s.Ball(Effects.Frost, 36, 17, 3.4f, 3.4f).Finish(false);
    }

    /// <summary>Thunder has no body: a knot of forks, another in every picture.</summary>
    public static SKBitmap ThunderBall(float time)
    {
        var random = new Random((int)(time * 12) + 2);
        var line = new List<Vector2>();
        for (int fork = 0; fork < 5; fork++)
        {
            var at = new Vector2(0, 0);
            float a = fork < 2 ? MathF.PI + (fork - 0.5f) * 0.5f : fork * 1.9f + random.NextSingle();
            for (int k = 0; k < (fork < 2 ? 4 : 2); k++)
            {
                line.Add(at);
                at += new Vector2(MathF.Cos(a), MathF.Sin(a)) * 7.5f + new Vector2(0, (random.NextSingle() - 0.5f) * 9);
                line.Add(at);
            }
        }
        return Glow.Heat(56, 40, Effects.Thunder, (x, y) =>
        {
            var p = new Vector2(x - 10, y);
            float r = p.Length(), heat = r < 5.5f ? 1 : r < 7.5f ? 0.6f : r < 9.5f ? 0.25f : r < 10.7f ? 0.1f : 0;
            for (int i = 0; i < line.Count; i += 2)
            {
                Vector2 way = line[i + 1] - line[i], from = p - line[i];
                float off = Vector2.Distance(from, way * Math.Clamp(Vector2.Dot(from, way) / way.LengthSquared(), 0, 1));
                heat = MathF.Max(heat, off < 0.9f ? 0.8f : off < 1.7f ? 0.45f : off < 2.8f ? 0.1f : 0);
            }
            return heat;
        });
    }

    /// <summary>Light sails: a small sun whose rays turn and breathe.</summary>
    public static SKBitmap LightBall(float time) => Glow.Heat(48, 48, Effects.Holy, (x, y) =>
    {
        float r = MathF.Sqrt(x * x + y * y), place = (MathF.Atan2(y, x) / MathF.Tau + 1 + time / 8) * 8, off = MathF.Abs(place % 1 - 0.5f);
        float far = 18.5f + 3 * MathF.Sin((time + MathF.Floor(place) % 8 * 0.5f) * MathF.Tau), ray = 0.4f * (far - r) / (far - 10);
        return r < 8 ? 1 : r < 10 ? 0.7f : r < 11.2f ? 0.35f : r > 12.5f && off < ray ? off < ray * 0.5f ? 0.9f : 0.6f : 0;
    });

    /// <summary>Darkness drags: a hole with a bright rim, and arms that turn into it.</summary>
    public static SKBitmap DarkBall(float time) => Glow.Paint(52, 40, (x, y) =>
    {
        float u = x - 6, r = MathF.Sqrt(u * u + y * y), a = MathF.Atan2(y, u), arm = ((a + r * 0.16f) * 3 / MathF.Tau + time + 9) % 1,
            slim = 0.5f * (1 - (r - 9) / (9 + 9 * MathF.Max(0, -MathF.Cos(a))));
        if (r < 9) return Effects.Shade.Tones[r < 6.4f ? 4 : 0];
        if (r < 10.6f) return Effects.Shade.Tones[3];
        return arm < slim ? Effects.Shade.Tones[arm < slim * 0.3f ? 3 : arm < slim * 0.7f ? 2 : 1] : default;
    });

    /// <summary>A hole in the air: rags of light fall into it on three arms.</summary>
    public static SKBitmap Hole(float time) => Glow.Paint(116, 116, (x, y) =>
    {
        float r = MathF.Sqrt(x * x + y * y), a = MathF.Atan2(y, x), arm = ((a - r * 0.055f) * 3 / MathF.Tau + time + 9) % 1,
            far = (r - 21) / 34, torn = Noise.At((r + time * 16) / 8, a * 5, 2), slim = 0.62f * (1 - far) + 0.12f * torn;
        if (r < 21) return Effects.Shade.Tones[r < 17 + 1.5f * MathF.Sin(a * 3 + time * MathF.Tau) ? 4 : 0];
        if (r < 23.5f) return Effects.Shade.Tones[3];
        return far < 1 && arm < slim ? Effects.Shade.Tones[arm < slim * 0.22f ? 3 : arm < slim * 0.6f ? 2 : 1] : default;
    });

    /// <summary>A dart of light.</summary>
    public static SKBitmap Ray(float time) => Glow.Heat(34, 14, Effects.Holy, (x, y) =>
    {
        float along = (x + 16) / 32, half = 4.6f * along * (1 + 0.15f * MathF.Sin(time * MathF.Tau + along * 6)), off = MathF.Abs(y) / MathF.Max(0.4f, half);
        return along > 0.96f || off > 1 ? 0 : 0.25f + along * 0.9f - off * 0.35f;
    });

    /// <summary>What follows an arrow: a thread of cut air. A perfect shot winds a golden one round it. The pivot is the arrow's end.</summary>
    public static SKBitmap Wake(float time, bool perfect) => Glow.Heat(60, 24, perfect ? Effects.Holy : Effects.Air, (x, y) =>
    {
        float back = (24 - x) / 52, half = (perfect ? 4.5f : 2.6f) * (1 - back), thread = 0;
        if (back is < 0 or > 1) return 0;
        if (perfect)
        {
            float turn = back * 2.4f + time, wave = MathF.Sin(turn * MathF.Tau) * (3 + 8 * back), near = MathF.Cos(turn * MathF.Tau);
            thread = MathF.Abs(y - wave) < 1.9f * (1 - back) + 0.3f ? near > 0 ? 0.9f : 0.45f : 0;
        }
        float off = MathF.Abs(y) / MathF.Max(0.4f, half);
        return MathF.Max(thread, off < 1 ? 1 - back * 0.8f - off * 0.2f + 0.2f * MathF.Sin((back * 3 + time) * MathF.Tau) : 0);
    });

    /// <summary>A blade of darkness, as tall as a man, that hangs in the air and then mows. It points right.</summary>
    public static SKBitmap DarkBlade(float time) => Glow.Paint(150, 60, (u, v) =>
    {
        float x = u / 1.4f, y = v / 1.4f;
        float along = (x + 52) / 104, curve = y + 30 * along * along - 12,
            half = 11 * MathF.Pow(MathF.Max(0, 1 - along), 0.6f) * MathF.Min(1, 0.25f + along * 2.4f), off = curve / MathF.Max(0.4f, half);
        float smoke = Noise.At((x - time * 32) / 8, y / 6, 4) * 0.5f + 0.5f;
        if (MathF.Abs(off) < 1) return Effects.Shade.Tones[off < -0.72f ? 3 : off < -0.45f ? 2 : off > 0.8f ? 1 : off > 0.1f + 0.3f * smoke ? 0 : 4];
        return off is > 1 and < 2.1f && smoke > 0.62f && along > 0.1f ? Effects.Shade.Tones[1] : default;
    });

    /// <summary>A fire that stays where it was put and turns about itself: a ball of flame with a bright belly.</summary>
    public static SKBitmap FireGlobe(float time) => Glow.Heat(76, 84, Effects.Flame, (x, y) =>
    {
        float v = y - 8, r = MathF.Sqrt(x * x + v * v), a = MathF.Atan2(v, x), up = MathF.Max(0, -MathF.Sin(a));
        float lick = Noise.At(x / 7 + 50, (v + time * 42) / 7, down: 6), rim = 25 + 12 * up * up * (1.1f + lick) + 3 * lick;
        float swirl = MathF.Sin(a * 3 + r * 0.2f - time * MathF.Tau) * 0.16f;
        return r > rim ? 0 : 1.15f - r / rim * 0.95f + swirl + 0.1f * lick;
    });

    /// <summary>
    /// A globe of magic about whoever stands in it: only its rim is thick enough to be seen. It turns, as the lines from pole to pole show, and a
    /// ring lies where it meets the floor.
    /// </summary>
    public static SKBitmap Barrier(float time) => Glow.Paint(88, 88, (x, y) =>
    {
        float u = x / 42, v = y / 42, r = MathF.Sqrt(u * u + v * v), floor = MathF.Sqrt(x * x + (y - 27) * (y - 27) * 9) / 32,
            rim = MathF.Max(0, r - 0.6f) / 0.4f;
        if (r > 1) return default;
        if (r > 0.95f) return Effects.Frost.Tones[4];
        if (r > 0.89f) return Effects.Frost.Tones[v < 0.3f ? 3 : 2].WithAlpha(225);
        if (floor is > 0.87f and < 1) return Effects.Frost.Tones[3].WithAlpha(170);
        if ((x + 18) * (x + 18) / 75 + (y + 25) * (y + 25) / 22 < 1
            || (x + 29) * (x + 29) + (y + 16) * (y + 16) < 7) return SKColors.White.WithAlpha(215);
        // How far round the globe this point lies, from its left edge to its right.
        float turn = MathF.Asin(Math.Clamp(u / MathF.Sqrt(1 - v * v), -1, 1)) / MathF.PI + 0.5f, line = (turn * 3 - time + 3) % 1,
            breadth = 0.09f * (1 - v * v);
        if (line < breadth) return Effects.Frost.Tones[4].WithAlpha((byte)(110 + 90 * rim));
        return Effects.Frost.Tones[line < breadth + 0.3f ? 3
            : 2].WithAlpha((byte)((line < breadth + 0.3f ? 52 * (1 - (line - breadth) / 0.3f) : 0) + 14 + 120 * rim * rim));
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

    /// <summary>A piece of a beam that goes on at both ends, 32 long.</summary>
    public static SKBitmap Beam(float time, int high, Ramp ramp) => Glow.Paint(32, high, (x, y) =>
    {
        float turn = x / 32 * MathF.Tau + time * MathF.Tau, wave = MathF.Sin(turn) * 0.12f + MathF.Sin(turn * 2 + 1) * 0.08f,
            off = MathF.Abs(y / high * 2 + wave);
        float rim = 0.86f + 0.12f * MathF.Sin(turn * 3 + y);
        return off > rim ? default : ramp.Tones[off < 0.3f ? 4 : off < 0.52f ? 3 : off < 0.74f ? 2 : 1];
    });

    /// <summary>
    /// Poison: sheets of mist that slide over each other, each so thin that the floor shows through; where many lie together it is thick. Sick
    /// green bubbles rise out of it and burst.
    /// </summary>
    public static SKBitmap Poison(float time)
    {
        var fog = Glow.Paint(116, 76, (x, y) =>
        {
            var color = default(SKColor);
            for (int i = 0; i < 16; i++)
            {
                var (sin, cos) = MathF.SinCos((time + i * 0.31f) * MathF.Tau);
                float wide = 17 + i * 7 % 13, high = 6.5f + i * 5 % 5, dx = (x - (i * 37 % 61 - 30) * (1 - i * 0.012f) - 5 * cos) / wide,
                    dy = (y + 8 - i * 2.2f - 1.6f * sin) / high;
                float off = dx * dx + dy * dy + 0.34f * Noise.At(x / 6 + i * 9 - cos, y / 5 + sin * 0.5f);
                if (off > 1) continue;
                var tone = miasma.Tones[dy < -0.45f && off > 0.45f ? 3 : i * 37 % 61 is < 12 or > 49 ? i % 2 : 1 + i % 2];
                color = color.Alpha == 0 ? tone.WithAlpha(150) : Ramp.Mix(color, tone, 0.42).WithAlpha((byte)Math.Min(215, color.Alpha + 18));
            }
            return color;
        });
        var s = new Sketch(116, 76);
        for (int i = 0; i < 8; i++)
        {
            float t = (time + i * 0.37f) % 1;
            int x = 22 + i * 31 % 70, y = (int)(54 - i * 7 % 15 - 26 * t);
            s.Stamp(miasma, x, y, t < 0.25f ? "44\n44" : t < 0.75f ? ".44.\n4..4\n4.44\n.44." : t < 0.9f ? ".444.\n4...4\n4...4\n4..44\n.444."
                : "4...4\n.....\n.....\n4...4");
        }
        return Glow.Over(fog, s.Finish(false));
    }
}
