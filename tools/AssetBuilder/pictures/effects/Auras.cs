/// <summary>Healing, growth, arrival and farewell. They stand on the middle of their lower edge. Time runs from 0 to 1.</summary>
public static class Auras
{
    static readonly Ramp Life = new("#1c5c3c", "#2c9c5c", "#50d070", "#98f088", "#dcffc0", "#ffffff"),
        Ghost = new("#3c3468", "#6c5cb0", "#a090e0", "#d0c4ff", "#f0ecff", "#ffffff");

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

    /// <summary>Crosses that rise and green sparks.</summary>
    public static SKBitmap Heal(float time)
    {
        var s = new Sketch(56, 74);
        for (int i = 0; i < 6; i++)
        {
            float t = time * 1.7f - i * 0.14f;
            if (t is <= 0 or >= 1) continue;
            int x = 4 + (i * 3 + i / 2) % 6 * 8, y = (int)(56 - 54 * t);
            s.Stamp(Life, x, y, t > 0.8f ? ".3.\n343\n.3." : i % 2 == 0 ? "..222..\n..242..\n2224222\n2444442\n2224222\n..242..\n..222.."
                : ".222.\n22422\n24442\n22422\n.222.");
            s.Stamp(Life, x + 7, y + 8, t < 0.6f ? "4\n3" : "2");
        }
        return time > 0.6f ? s.Finish(false) : Glow.Over(Glow.Paint(56, 74, (x, y) =>
        {
            float ring = MathF.Sqrt(x * x + (y - 24) * (y - 24) * 7) / (10 + 16 * MathF.Sqrt(time / 0.6f));
            return ring is > 0.8f and < 1 ? Life.Tones[ring > 0.92f ? 2 : 4] : default;
        }), s.Finish(false));
    }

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
            if (t is > 0 and < 1) s.Lock(Effects.Shade, 2.6f * (1 - t), 0.5f, x, foot - 42 * t, x + 2, foot - 42 * t - 7, x, foot - 42 * t - 13 * (1 - t) - 4);
        }
        return Glow.Over(circle, s.Finish(false));
    }

    /// <summary>An enemy comes apart: a flash, rags of smoke, and a spark that rises.</summary>
    public static SKBitmap Die(float time)
    {
        var balls = new List<(float, float, float, float)>();
        for (int i = 0; i < 9; i++)
        {
            float a = i * 0.7f + 0.3f, far = 6 + (18 + i % 3 * 5) * MathF.Sqrt(time);
            balls.Add((MathF.Cos(a) * far, 8 + MathF.Sin(a) * far * 0.8f - time * 14, (11 - i % 3 * 2) * (1 - time * 0.7f),
                1.05f - time * 0.85f - i % 4 * 0.08f));
        }
        var cloud = Glow.Balls(80, Ghost, null, Math.Max(0, time * 1.35f - 0.4f), balls);
        var s = new Sketch(80, 80);
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f);
            float d = 12 + 26 * MathF.Sqrt(time);
            if (time < 0.85f) s.Stamp(Ghost, (int)(40 + cos * d), (int)(46 + sin * d - time * 16), time < 0.4f ? ".4.\n444\n.4." : "44\n44");
        }
        return time < 0.2f ? Glow.Over(cloud, Hits.Star(time * 2, Ghost, 72)) : Glow.Over(cloud, s.Finish(false));
    }

    /// <summary>Bits that circle a body under a spell; white, to be tinted. Time loops.</summary>
    public static SKBitmap Spell(float time)
    {
        var s = new Sketch(56, 40);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos((time + i / 6f) * MathF.Tau);
            s.Stamp(Effects.White, (int)(26 + cos * 23), (int)(19 + sin * 9 + 5 * MathF.Sin((time * 2 + i * 0.35f) * MathF.Tau)), sin > 0
                ? ".44.\n4444\n4443\n.43." : "33\n32");
        }
        return s.Finish(false);
    }

    /// <summary>Light that is drawn into one point, before something great happens. Time loops.</summary>
    public static SKBitmap Charge(float time)
    {
        var s = new Sketch(72, 72);
        for (int i = 0; i < 14; i++)
        {
            float t = (time + i * 5 % 14 / 14f) % 1, far = 32 * (1 - t) + 3, tail = far + 7 * (1 - t) + 1;
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            s.Lift(0).Limb(Effects.White, 36 + cos * far, 36 + sin * far, 0.8f + t, 36 + cos * tail, 36 + sin * tail, 0.5f);
        }
        return s.Ball(Effects.White, 36, 36, 4 + MathF.Sin(time * MathF.Tau), 4 + MathF.Sin(time * MathF.Tau)).Finish(false);
    }

    /// <summary>A blow that ran into a shield: a curved wall of light, to the right.</summary>
    public static SKBitmap Guard(float time) => Glow.Paint(64, 72, (x, y) =>
    {
        float r = MathF.Sqrt((x + 28) * (x + 28) + y * y), slim = 1 - y * y / 1150, thick = (13 * (1 - time) + 1) * slim, off = (46 + 6 * time - r) / thick;
        if (off is < 0 or > 1 || slim < 0.05f) return default;
        bool cell = MathF.Abs(MathF.Sin(y * 0.28f)) < 0.22f;
        return Effects.Frost.Tones[off < 0.2f ? 4 : cell ? 3 : 1].WithAlpha((byte)(off < 0.2f ? 255 : cell ? 230 : 130));
    });
}
