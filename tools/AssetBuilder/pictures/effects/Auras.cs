/// <summary>Growth, arrival and farewell. They stand on the middle of their lower edge. Time runs from 0 to 1.</summary>
public static class Auras
{
    static readonly Ramp Ghost = new("#3c3468", "#6c5cb0", "#a090e0", "#d0c4ff", "#f0ecff", "#ffffff");

    /// <summary>A column of light that fills a ring at its foot, 14 above the lower edge; at the top it fades into streaks.</summary>
    static SKBitmap Column(int width, int height, Ramp ramp, float time, float wide, float high) => Glow.Paint(width, height, (x, y) =>
    {
        float up = height / 2f - 14 - y, half = wide * (1 - 0.25f * up / height);
        float ring = MathF.Sqrt(x * x + up * up * 7) / (wide + 4);
        if (ring is > 0.8f and < 1) return ramp.Tones[ring > 0.93f ? 2 : 4];
        if (up > high || MathF.Abs(x) > half || up < -0.37f * MathF.Sqrt(half * half - x * x)) return default;
        float streak = MathF.Sin(x * 1.3f + 2) * 0.5f + MathF.Sin(x * 0.55f + time * 9) * 0.5f;
        if (up > high * (0.55f + 0.45f * streak)) return default;
        int tone = MathF.Abs(x) > half - 2 ? 3 : streak > 0.2f ? 4 : 2;
        return ramp.Tones[tone].WithAlpha((byte)(tone == 4 ? 190 : tone == 3 ? 210 : 120));
    });

    /// <summary>Gold that shoots up around the hero, with rays and stars.</summary>
    public static SKBitmap LevelUp(float time)
    {
        float grow = MathF.Min(1, time * 4), leave = MathF.Max(0, time * 2 - 1);
        var column = Column(80, 119, Effects.Holy, time, 26 * grow * (1 - leave * 0.8f) + 2, 100 * grow);
        var s = new Sketch(80, 119);
        for (int i = 0; i < 9; i++)
        {
            float t = time * 1.4f - i * 0.05f;
            if (t is <= 0 or >= 1) continue;
            int x = 8 + i * 23 % 60, y = (int)(96 - 88 * t);
            s.Stamp(Materials.Gold, x, y, i % 3 == 0 ? "..4..\n..4..\n44444\n..4..\n..4.." : i % 3 == 1 ? ".4.\n444\n.4." : "3\n4\n4\n3");
        }
        return Glow.Over(column, s.Finish(false));
    }

    /// <summary>A column of light in which someone comes or goes.</summary>
    public static SKBitmap Warp(float time, Ramp ramp)
    {
        float open = MathF.Sin(MathF.Min(1, time * 1.15f) * MathF.PI);
        return Column(64, 111, ramp, time, 1 + 22 * open, 96 * MathF.Min(1, time * 5));
    }

    /// <summary>Something is about to step out of a circle in the floor.</summary>
    public static SKBitmap Appear(float time)
    {
        float open = MathF.Min(1, time * 2.5f), close = MathF.Max(0, time * 2 - 1);
        var circle = Glow.Paint(80, 92, (x, y) =>
        {
            float v = (y - 28) * 2.4f, r = MathF.Sqrt(x * x + v * v), size = 36 * open * (1 - close * 0.3f), a = MathF.Atan2(v, x) + time * 3;
            if (r > size || size < 4) return default;
            float d = r / size;
            if (d > 0.9f) return Effects.Shade.Tones[3];
            if (d > 0.78f) return close > 0.5f ? default : Effects.Shade.Tones[1].WithAlpha(160);
            bool rune = d is > 0.6f and < 0.74f && MathF.Sin(a * 9) > 0.1f, star = MathF.Abs(MathF.Sin(a * 2.5f)) * d < 0.11f;
            return rune || star ? Effects.Shade.Tones[3] : Effects.Shade.Tones[4].WithAlpha((byte)(150 * (1 - close)));
        });
        var s = new Sketch(80, 92);
        for (int i = 0; i < 10; i++)
        {
            float t = time * 1.5f - 0.15f - i * 0.045f, x = 14 + i * 29 % 53, foot = 74 + MathF.Sin(i * 2) * 7;
            if (t is > 0 and < 1) s.Strand(Effects.Shade, 2.6f * (1 - t), 0.5f, x, foot - 42 * t, x + 2, foot - 42 * t - 7, x, foot - 42 * t - 13 * (1 - t) - 4);
        }
        return Glow.Over(circle, s.Finish(false));
    }

    /// <summary>A tear in the air, as high as a door, whose rim is still smouldering: somebody will come through. Time loops.</summary>
    public static SKBitmap Rift(float time) => Glow.Paint(52, 76, (x, y) =>
    {
        float up = (36 - y) / 70, turn = time * MathF.Tau, shape = MathF.Pow(MathF.Max(0, MathF.Sin(Math.Clamp(up, 0, 1) * MathF.PI)), 0.62f);
        if (up is < 0 or > 1) return default;
        float lean = 2.2f * MathF.Sin(up * 5 + turn) * shape, ragged = 2.4f * MathF.Sin(up * 23 + turn * 2 + MathF.Sign(x)) + 3 * Noise.At(up * 9, time * 3 + (x > 0 ? 20 : 0)),
            half = 17 * shape + ragged * shape, off = MathF.Abs(x - lean) / MathF.Max(0.5f, half);
        if (off > 1.22f) return default;
        if (off > 1) return Effects.Shade.Tones[off > 1.1f ? 0 : 1].WithAlpha(150);
        if (off > 0.78f) return Effects.Shade.Tones[off > 0.92f ? 1 : off > 0.84f ? 3 : 2];
        // Behind it something turns slowly, and now and then there is a glint.
        float arm = (MathF.Atan2((y + 2) * 0.5f, x - lean) / MathF.Tau * 3 + off * 0.9f + time + 9) % 1;
        return arm < 0.3f * off ? Effects.Shade.Tones[arm < 0.12f * off ? 1 : 0] : Effects.Shade.Tones[4];
    });

    /// <summary>An enemy comes apart: a flash, rags of smoke, and a spark that rises.</summary>
    public static SKBitmap Die(float time)
    {
        var balls = new List<(float, float, float, float)>();
        for (int i = 0; i < 15; i++)
        {
            float a = i * 2.4f + 0.3f, far = 27 * MathF.Sqrt(i / 15f) * (0.4f + 0.6f * MathF.Sqrt(time));
            balls.Add((MathF.Cos(a) * far, 8 + MathF.Sin(a) * far * 0.8f - time * (8 + i % 4 * 4), (10 - i % 3 * 1.5f) * (1 - time * 0.65f),
                1.1f - time * 0.75f - i * 0.025f));
        }
        var cloud = Glow.Balls(80, Ghost, null, Math.Max(0, time * 1.3f - 0.3f), balls, 0.25f);
        var s = new Sketch(80, 80);
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f);
            float d = 12 + 26 * MathF.Sqrt(time);
            if (time < 0.85f) s.Stamp(Ghost, (int)(40 + cos * d), (int)(46 + sin * d - time * 16), time < 0.4f ? ".4.\n444\n.4." : "44\n44");
        }
        return Glow.Over(cloud, s.Finish(false), Hits.Burst(time * 3, Ghost, 80));
    }
}
