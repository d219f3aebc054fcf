/// <summary>What the guards of the gate leave in the air and in the floor. Times run from 0 to 1.</summary>
public static class GuardEffects
{
    static readonly Ramp stone = Ramp.Of("#8c8490");

    public static void AddTo(SheetMaker sheet)
    {
        // Points to the right, and is turned to where it flies.
        sheet.Value(Sheet.Lights, "blade ring oath welcome");
        sheet.FlipBook("blade", 4, 5, true, Blade, 38, 14);
        sheet.FlipBook("ring", 8, 4, true, Ring, 16, 16);
        sheet.FlipBook("quake", 12, 3, false, Quake, 110, 66);
        sheet.FlipBook("land", 10, 3, false, Land, 90, 74);
        sheet.FlipBook("slam", 11, 3, false, Slam, 120, 92);
        sheet.FlipBook("oath", 24, 5, false, t => Rise(t, "#ffe4ec", Effects.Frost), 70, 128);
        sheet.FlipBook("welcome", 24, 5, false, t => Rise(t, "#ffe0a0", Effects.Flame), 70, 128);
        // The shadow of a whole gate lies behind her. Of a pair, each has one half of it behind their back.
        sheet.Add("gate", Gate(false), 84, 176).Add("gateHalf", Gate(true), 84, 176);
    }

    /// <summary>The light that stays behind her eyes, for the linkers that follow them.</summary>
    public static SKBitmap Eyes() => Glow.Heat(44, 16, Effects.Frost, (x, y) =>
        MathF.Max(Glow.Streak(x, y, -21, -5, 4, -1, 3.6f), Glow.Streak(x, y, -10, 4, 12, -1, 3)) + 0.12f * MathF.Sign(Glow.Streak(x, y, -21, -5, 4, -1, 3.6f)));

    /// <summary>A sword of light that hangs in the air, trembling, until it flies.</summary>
    static SKBitmap Blade(float time) => Glow.Heat(76, 28, Effects.Frost, (x, y) =>
    {
        float flare = 1 + 0.3f * MathF.Sin(time * MathF.Tau), half = x is > -20 and < 36 ? 4.4f * MathF.Min(1, (36 - x) / 14) : 0;
        float blade = half > 0 && MathF.Abs(y) < half ? 1.05f - MathF.Abs(y) / half * 0.4f : 0;
        float guard = MathF.Abs(x + 21) < 2.4f && MathF.Abs(y) < 9 ? 0.75f : 0, grip = x is > -33 and < -20 && MathF.Abs(y) < 1.8f ? 0.5f : 0;
        float halo = 0.42f * flare - MathF.Sqrt(MathF.Pow(MathF.Max(0, MathF.Abs(x - 4) - 26) / 9, 2) + y * y / 90);
        return MathF.Max(MathF.Max(blade, guard), MathF.Max(grip, halo));
    });

    /// <summary>A wedding ring, spinning.</summary>
    static SKBitmap Ring(float time)
    {
        float wide = MathF.Max(0.22f, MathF.Abs(MathF.Cos(time * MathF.PI)));
        return Glow.Heat(32, 32, Effects.Flame, (x, y) =>
        {
            float r = MathF.Sqrt(x * x / (wide * wide) + y * y), off = MathF.Abs(r - 9.5f);
            return MathF.Max(off < 2.8f ? 1.1f - off * 0.2f - (x + y) * 0.015f : 0, r > 9.5f ? 0.5f - (r - 9.5f) / 11 : 0);
        });
    }

    /// <summary>Light runs out from where the sword went in, along cracks that no two frames change.</summary>
    static SKBitmap Quake(float time)
    {
        float reach = 104 * MathF.Min(1, 0.25f + time * 2.4f), heat = 1.25f - time * 1.3f;
        var cracks = Glow.Heat(220, 132, Effects.Frost, (x, y) =>
        {
            float deep = y * 1.9f, far = MathF.Sqrt(x * x + deep * deep), angle = MathF.Atan2(deep, x) + 0.22f * Noise.At(far / 13, 3) * MathF.Min(1, far / 30);
            float arm = MathF.Abs(MathF.IEEERemainder(angle, MathF.Tau / 9)) * far, half = 5.5f * (1 - far / reach) * MathF.Min(1, heat + 0.3f);
            return far > reach || arm > half ? 0 : heat * (1.15f - arm / half * 0.5f);
        });
        var stones = new Sketch(220, 132).Flat(0.2f);
        for (int i = 0; i < 9 && time is > 0.04f and < 0.95f; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + 0.35f);
            float far = (22 + i * 7 % 5 * 9) * (0.7f + time * 0.5f), high = (13 + i % 3 * 7) * MathF.Min(1, time * 7) * MathF.Min(1, (1 - time) * 2.4f);
            float x = 110 + cos * far, y = 66 + sin * far * 0.55f;
            if (high > 2) stones.Layer().Shape(stone, x - 5, y, x - 2 + cos * 3, y - high, x + 2 + cos * 4, y - high * 0.9f, x + 6, y);
        }
        return Glow.Over(cracks, stones.Finish());
    }

    /// <summary>Somebody in plate comes down: slabs jump, chips fly, dust rolls off to both sides.</summary>
    static SKBitmap Land(float time)
    {
        float go = 1 - (1 - time) * (1 - time);
        var dust = new Sketch(180, 100).Flat(0.3f);
        for (int i = 0; i < 13; i++)
        {
            float side = (i - 6) / 6f, r = (10 - i * 5 % 7 * 0.8f + MathF.Abs(side) * 3) * (1 - time * time) * MathF.Min(1, 0.5f + time * 3);
            if (r > 1.2f) dust.Layer(true)
                .Tuft(Effects.Dust, 90 + side * (26 + 52 * go), 74 + (i % 2 * 2 - 1) * 8 * (1.1f - MathF.Abs(side)) - time * (6 + i * 3 % 5 * 3), r,
                r * 0.8f, 6, 0.13f, i);
        }
        var chips = new Sketch(180, 100).Flat(0.15f);
        for (int i = 0; i < 10 && time > 0.05f; i++)
        {
            float side = (i - 4.5f) / 4.5f, r = (7 - i * 3 % 4) * (1 - time * 0.6f), rise = (50 - i * 7 % 5 * 8) * time * (1 - time * 1.12f) * 2.7f;
            if (rise > -6) chips.Layer().Turn(i * 50 + time * 260, 90 + side * (16 + 58 * time), 68 - rise)
                .Shape(stone, 90 + side * (16 + 58 * time) - r, 68 - rise - r * 0.6f, 90 + side * (16 + 58 * time) + r * 0.8f, 68 - rise - r * 0.7f,
                90 + side * (16 + 58 * time) + r, 68 - rise + r * 0.5f, 90 + side * (16 + 58 * time) - r * 0.7f, 68 - rise + r * 0.6f).ResetTransform();
        }
        return Glow.Over(dust.Finish(false), chips.Finish());
    }

    /// <summary>What a front door says when it falls shut: a frame that runs outwards, corners first, and dust.</summary>
    static SKBitmap Slam(float time)
    {
        var frame = Glow.Heat(240, 150, Effects.Holy, (x, y) =>
        {
            float heat = 0;
            for (int i = 0; i < 2; i++)
            {
                float half = 112 * MathF.Sqrt(MathF.Max(0, time * 1.15f - i * 0.22f)), thick = (13 - i * 4) * (1 - time);
                float off = half - MathF.Max(MathF.Abs(x), MathF.Abs(y - 17) * 1.9f);
                // It tears in the middle of its sides; the corners last.
                if (half > 4 && off > 0 && off < thick && MathF.Min(MathF.Abs(x),
                    MathF.Abs(y - 17) * 1.9f) > half * (time * 1.5f - 0.6f)) heat = MathF.Max(heat, 1.15f - off / thick * 0.5f - time * 0.5f);
            }
            return heat;
        });
        var dust = new Sketch(240, 150).Flat(0.3f);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + 0.2f);
            float far = 24 + 62 * MathF.Sqrt(time) + i * 5 % 4 * 5, r = (12 - i * 3 % 5 * 1.4f) * (1 - time * time);
            if (r > 1.2f) dust.Layer(true).Tuft(Effects.Dust, 120 + cos * far, 90 + sin * far * 0.5f - time * 12, r, r * 0.8f, 6, 0.14f, i);
        }
        return Glow.Over(frame, dust.Finish(false));
    }

    /// <summary>Petals and sparks that rise about somebody who comes or goes.</summary>
    static SKBitmap Rise(float time, string petal, Ramp light)
    {
        var s = new Sketch(140, 140).Flat(0.2f);
        var pale = Ramp.Of(petal);
        for (int i = 0; i < 26; i++)
        {
            float own = (time * 1.5f - i * 0.021f - i * 7 % 5 * 0.04f) / 0.75f;
            if (own is < 0 or > 1) continue;
            float x = 70 + (i * 29 % 84 - 42) * (1 - own * 0.3f) + MathF.Sin(own * 9 + i) * 7, y = 128 - i * 11 % 26 - own * (84 + i * 13 % 30),
                r = 3.4f * MathF.Sin(own * MathF.PI);
            if (r < 0.8f) continue;
            if (i % 3 == 0) s.Layer().Ball(light, x, y, r * 0.7f, r * 0.7f);
            else s.Layer().Ball(pale, x, y, r * 1.3f, r * 0.7f, i * 40 + own * 200);
        }
        return s.Finish(false);
    }

    /// <summary>An arch with its bars down, as it lies on the floor; or only its left half.</summary>
    static SKBitmap Gate(bool isHalf) => Glow.Paint(168, 180, (x, y) =>
    {
        float high = (90 - y) / 180, arch = high > 0.52f ? MathF.Sqrt(x * x + MathF.Pow((high - 0.52f) * 180, 2)) : MathF.Abs(x);
        if (isHalf && x > 0 || arch > 82) return default;
        bool isWall = arch > 62, isBar = MathF.Abs(MathF.IEEERemainder(x, 25)) < 3.4f || MathF.Abs(MathF.IEEERemainder(y, 34)) < 2.6f;
        return isWall || isBar ? SKColors.White.WithAlpha((byte)(255 * MathF.Min(1, (1.06f - high) * 1.7f))) : default;
    });
}
