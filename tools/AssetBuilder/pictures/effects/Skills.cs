/// <summary>
/// The hero's great moments: dodged at the last instant, guarded, countered, a full gauge, an ultimate skill. Time runs from 0 to 1; loops close.
/// Whatever stays on him leaves his middle free, so that he can still be read.
/// </summary>
public static class Skills
{
    public static readonly Ramp Blood = new("#5a1430", "#a01c40", "#e03c44", "#ff7a58", "#ffc090", "#fff4dc"),
        Violet = new("#180c30", "#5a28b0", "#8c50f0", "#b890ff", "#e4d0ff", "#ffffff");

    /// <summary>The world holds its breath: a ring shuts on him, light cuts across, and the splinters of that instant drift apart.</summary>
    public static SKBitmap Just(float time) => Glow.Heat(120, 96, Effects.Air, (x, y) =>
    {
        float r = MathF.Sqrt(x * x + y * y), shut = MathF.Min(1, time * 3.2f), open = MathF.Max(0, time * 1.35f - 0.35f), heat = 0;
        if (time < 0.3f && MathF.Abs(r - (44 - 34 * shut)) < 1.5f + 3 * shut) return 0.5f + shut * 0.5f;
        float wide = 60 * MathF.Min(1, time * 5), high = 24 * MathF.Min(1, time * 5) * (1 - open), half = 6.5f * (1 - open) * (1 - open);
        float ray = MathF.Max(half * (1 - MathF.Abs(x) / (wide + 0.1f)) - MathF.Abs(y), half * (1 - MathF.Abs(y) / (high + 0.1f)) - MathF.Abs(x));
        for (int i = 0; i < 10 && open > 0; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10 + 0.3f);
            float far = 12 + (24 + i * 3 % 4 * 5) * MathF.Sqrt(open), size = (5.5f - i % 3) * (1 - open), u = x - cos * far,
                v = y - sin * far * 0.86f;
            float edge = MathF.Abs(u) * 1.6f + MathF.Abs(v);
            if (edge < size) heat = u < 0 ? 1 : 0.55f;
        }
        return ray > 0 ? ray > half * 0.3f ? 1 : 0.6f : heat;
    });

    /// <summary>A blow ran into a shield, seen nearly from its edge: the round lights up where it was struck, rings, and flies apart.</summary>
    public static SKBitmap Guard(float time)
    {
        var round = Glow.Paint(72, 80, (x, y) =>
        {
            float u = (x - 6 - 3 * time) / 13, v = y / 29, r = MathF.Sqrt(u * u + v * v), wave = r - (0.15f + 1.1f * time);
            if (r > 1) return default;
            // It breaks into plates that go out one by one.
            float plate = Noise.At(MathF.Floor(u * 2.4f + MathF.Floor(v * 4) % 2 * 0.5f) * 3.7f, MathF.Floor(v * 4) * 2.9f) * 0.5f + 0.5f;
            if (plate < time * 1.7f - 0.75f) return default;
            if (r > 0.9f - 0.05f * time) return Effects.Frost.Tones[4];
            if (MathF.Abs(wave) < 0.12f) return Effects.Frost.Tones[3];
            bool seam = MathF.Abs(v * 4 - MathF.Round(v * 4)) < 0.09f;
            return Effects.Frost.Tones[seam ? 3 : 1].WithAlpha((byte)(seam ? 200 : 150 - 90 * time));
        });
        var sparks = Glow.Heat(72, 80, Effects.Holy, (x, y) =>
        {
            float heat = 0, go = MathF.Sqrt(time);
            for (int i = 0; i < 7; i++)
            {
                var (sin, cos) = MathF.SinCos((i - 3) * 0.42f);
                float far = 9 + (15 + i * 5 % 9) * go, tail = far - 9 * (1 - time);
                heat = MathF.Max(heat, Glow.Streak(x, y, 14 + cos * tail * 0.7f, sin * tail, 14 + cos * far * 0.7f, sin * far, 2 * (1 - time)));
            }
            return heat;
        });
        return Glow.Over(round, sparks, Hits.Burst(time * 2, Effects.Holy, 44));
    }

    /// <summary>His answer to a blow: haste runs in from all sides, then two cuts cross.</summary>
    public static SKBitmap Counter(float time) => Glow.Heat(128, 112, Effects.Air, (x, y) =>
    {
        float heat = 0, r = MathF.Sqrt(x * x + y * y);
        for (int i = 0; i < 18; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.349f + i % 3 * 0.1f);
            float far = 62 - i * 7 % 10, near = 34 + i * 5 % 12 + 22 * time;
            if (near < far) heat = MathF.Max(heat, 0.75f * Glow.Streak(x, y, cos * near, sin * near * 0.86f, cos * far, sin * far * 0.86f, 2.6f * (1 - time)));
        }
        for (int side = -1; side <= 1; side += 2)
        {
            float along = (x + side * y * 0.9f) / 1.35f, across = (y - side * x * 0.9f + side * along * along * 0.004f) / 1.35f,
                open = MathF.Min(1, time * (side < 0 ? 7 : 4));
            float half = 8 * MathF.Pow(1 - time, 1.3f) * (1 - MathF.Abs(along) / (48 * open + 0.1f)), off = MathF.Abs(across) / MathF.Max(0.5f, half);
            if (half > 0 && off < 1 && MathF.Abs(along) > 40 * time * time * time) heat = MathF.Max(heat, off < 0.5f ? 1 : off < 0.8f ? 0.7f : 0.45f);
        }
        return r < 12 * (1 - time * 3) ? 1 : heat;
    });

    /// <summary>The instant to let the string go: as long as it gleams on the arrow's head, the shot is perfect.</summary>
    public static SKBitmap Gleam(float time) => Glow.Heat(40, 40, Effects.Holy, (x, y) =>
    {
        float big = MathF.Sin(MathF.Min(1, time + 0.35f) * MathF.PI), cross = MathF.Abs(x * y) / (5 * big + 0.1f), r = MathF.Sqrt(x * x + y * y);
        return r < 19 * big && cross < 1 - r / 20 ? cross < 0.35f ? 1 : 0.6f : 0;
    });

    /// <summary>The fighter feels no pain: red flames stand round him like a guard. Time loops.</summary>
    public static SKBitmap Fury(float time) => Ring(Blood, (turn, up) =>
    {
        float place = turn * 11, one = MathF.Floor(place), beat = MathF.Sin((time * 2 + one * 0.37f) * MathF.Tau), high = 13 + 5 * beat + one % 3 * 3;
        float lean = MathF.Sin((time + one * 0.29f) * MathF.Tau) * 0.18f * up / high,
            half = 0.5f * MathF.Sqrt(MathF.Max(0, 1 - up / high)) * MathF.Min(1, 0.55f + up * 0.12f);
        float off = MathF.Abs(place - one - 0.5f - lean) / MathF.Max(0.02f, half);
        return off < 1 && up < high ? 1.15f - off * 0.45f - up / high * 0.6f : 0;
    });

    /// <summary>The warrior's arms grow: swords of light stand in the air about him and go round. Time loops.</summary>
    public static SKBitmap Might(float time)
    {
        const float middle = 46, foot = 74;
        var s = new Sketch(92, 92);
        foreach (int i in Enumerable.Range(0, 6).OrderBy(i => MathF.Sin((i + time) * MathF.Tau / 6)))
        {
            var (sin, cos) = MathF.SinCos((i + time) * MathF.Tau / 6);
            float x = middle + cos * 36, low = foot - 10 + sin * 12 + 2 * MathF.Sin((time + i * 0.5f) * MathF.Tau), half = 2.4f + 0.9f * sin;
            if (sin < 0 && MathF.Abs(x - middle) < 17) continue; // behind him
            float near = MathF.Max(0, sin), tip = low - 30 + 13 * near, neck = low - 16 + 8 * near; // before him they only reach his knees
            s.Facet(Effects.Holy, sin < 0 ? 3 : 4, x - half, low, x - half * 1.2f, neck, x, tip, x, low)
                .Facet(Effects.Holy, sin < 0 ? 1 : 2, x, low, x, tip, x + half * 1.2f, neck, x + half, low)
                .Facet(Effects.Holy, 0, x - half * 2.6f, low - 1, x + half * 2.6f, low - 1, x + half * 2.6f, low + 1, x - half * 2.6f, low + 1)
                .Facet(Effects.Holy, 1, x - 1, low + 2, x + 1, low + 2, x + 1, low + 8, x - 1, low + 8);
        }
        return s.Finish(false);
    }

    /// <summary>The wizard needs no breath: a star turns in its circle on the floor, and sparks climb out of it. Time loops.</summary>
    public static SKBitmap Insight(float time) => Glow.Heat(104, 92, Violet, (x, y) =>
    {
        const float foot = 20;
        float v = (y - foot) * 2.2f, r = MathF.Sqrt(x * x + v * v) / 50, a = MathF.Atan2(v, x) - time * MathF.Tau / 8;
        // Two squares, one on its corner: their sides lie at one distance from the middle, in eight directions.
        float side = MathF.Abs(MathF.Max(MathF.Abs(Side(0)), MathF.Abs(Side(2))) - 0.59f),
            other = MathF.Abs(MathF.Max(MathF.Abs(Side(1)), MathF.Abs(Side(3))) - 0.59f);
        float heat = r is > 0.93f and < 1 ? 0.9f : r < 0.87f && MathF.Min(side, other) < 0.035f ? 0.7f : r is > 0.84f and < 0.87f ? 0.3f : 0;
        for (int i = 0; i < 9; i++)
        {
            float t = (time + i * 0.38f) % 1, size = 2.6f * (1 - t) + 0.6f, far = 40 - i % 3 * 8;
            var (sin, cos) = MathF.SinCos(i * 0.7f + t * 1.4f);
            float off = MathF.Abs(x - cos * far) + MathF.Abs(y - foot - sin * far * 0.4f + 46 * t);
            if (off < size) heat = off < size * 0.5f ? 1 : 0.75f;
        }
        return heat;

        float Side(int i) => r * MathF.Cos(a - i * MathF.Tau / 8);
    });

    /// <summary>The traveller stops the clock: its face lies on the floor, and the hands tremble in their place. Time loops.</summary>
    public static SKBitmap Clock(float time) => Glow.Heat(112, 56, Effects.Frost, (x, y) =>
    {
        float v = y * 2.1f, r = MathF.Sqrt(x * x + v * v) / 54, turn = MathF.Atan2(v, x) / MathF.Tau + 1, tick = MathF.Abs(turn * 12 % 1 - 0.5f);
        bool isLong = Hand(0.93f + 0.012f * MathF.Sin(time * MathF.Tau * 3), 0.035f, 0.68f), isShort = Hand(0.2f, 0.055f, 0.42f);
        return r > 1 ? 0 : r > 0.94f ? 0.9f : r is > 0.72f and < 0.88f && tick > 0.44f ? 0.7f : isLong || r < 0.08f ? 1 : isShort ? 0.8f
            : r is > 0.6f and < 0.63f ? 0.3f : 0;

        bool Hand(float at, float half, float length) => r < length && MathF.Abs((turn - at + 0.5f) % 1 - 0.5f) * MathF.Tau * r < half;
    });

    /// <summary>What stands on a circle round the feet. The part behind him is hidden where he is; a turn of 0.25 is nearest to us.</summary>
    static SKBitmap Ring(Ramp ramp, Func<float, float, float> heat) => Glow.Heat(76, 84, ramp, (x, y) =>
    {
        const float wide = 33, deep = 13, foot = 26;
        if (MathF.Abs(x) >= wide) return 0;
        float reach = MathF.Sqrt(1 - x * x / (wide * wide)) * deep, turn = MathF.Acos(x / wide) / MathF.Tau, behind = foot - reach - y,
            before = foot + reach - y;
        bool covered = MathF.Abs(x) < 15 && behind < 46 - reach;
        return MathF.Max(behind < 0 || covered ? 0 : heat(1 - turn, behind) * 0.7f, before < 0 ? 0 : heat(turn, before));
    });
}
