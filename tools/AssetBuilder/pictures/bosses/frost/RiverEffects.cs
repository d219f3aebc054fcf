using static Materials;

/// <summary>What the frozen river throws, and what it leaves behind. Times run from 0 to 1.</summary>
public static class RiverEffects
{
    static readonly Ramp ice = RiverArms.Ice, rime = RiverWheel.Rime;

    public static void AddTo(SheetMaker sheet)
    {
        sheet.FlipBook("trout", 4, true, new[] { -1f, 0, 1, 0 }.Select(Trout), 26, 16);
        sheet.FlipBook("shatter", 7, 3, false, Shatter, 48, 48);
        sheet.FlipBook("splash", 9, 3, false, t => Splash(t, 1), 90, 96);
        sheet.FlipBook("thaw", 12, 3, false, t => Splash(t, 1.3f), 90, 96);
    }

    /// <summary>The river shoots what it has: a frozen trout, nose first.</summary>
    static SKBitmap Trout(float wag)
    {
        var s = new Sketch(56, 32).Flat(0.1f);
        foreach (var (x, y, r) in new[] { (3f, 16f, 1.6f), (8f, 10f, 2.2f), (7f, 22f, 1.8f) }) s.Ball(rime, x, y + wag, r, r);
        s.Layer().Shape(ice, 20, 16, 8, 8 + wag * 3, 12, 16 + wag, 8, 24 + wag * 3);
        s.Layer().Shape(ice, 28, 9, 24, 3, 38, 8).Layer().Shape(ice, 28, 23, 26, 29, 37, 23);
        s.Layer().Blob(ice, 17, 16, 26, 8, 40, 8, 51, 16, 40, 24, 26, 24).Inside().Patch(ice, 4, 20, 14, 28, 9, 40, 9, 48, 14, 36, 13)
            .Stroke(-2, 38, 9, 36, 16, 38, 23).Stroke(-1, 30, 12, 28, 16, 30, 20).Stroke(-1, 25, 13, 23, 16, 25, 19);
        return s.Stamp(Blue, 42, 12, "22\n22").Stamp(rime, 42, 12, "4").Finish();
    }

    static SKBitmap Shatter(float time)
    {
        float go = MathF.Sqrt(time);
        var s = new Sketch(96, 96).Flat(0.1f);
        for (int i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 11 + 0.2f);
            float far = 8 + (24 + i % 3 * 6) * go, r = (10 - i % 3 * 2) * (1 - time);
            if (r > 1.2f) s.Layer().Blade(i % 3 == 0 ? rime : ice, 48 + cos * (far - r), 48 + sin * (far - r), 48 + cos * (far + r),
                48 + sin * (far + r), r * 0.45f, 4);
        }
        var ring = Glow.Paint(96, 96, (x, y) => time > 0.45f ? default : Glow.Ring(Effects.Frost, x, y, 18 + 50 * time, 12 * (1 - time * 2)));
        return Glow.Over(ring, s.Finish());
    }

    /// <summary>A wheel comes down: a crown of water stands up, freezes at its highest and breaks.</summary>
    static SKBitmap Splash(float time, float size)
    {
        const int wide = 180, high = 116, x = 90, y = 92;
        float up = MathF.Sin(MathF.Min(1, time * 1.35f) * MathF.PI), spread = 0.5f + MathF.Sqrt(time) * 0.62f;
        var s = new Sketch(wide, high).Flat(0.15f);
        foreach (int i in new[] { 0, 6, 1, 5, 2, 4, 3 }) // the middle ones in front
        {
            float side = (i - 3) / 3f, tall = (50 - 20 * MathF.Abs(side) + i % 2 * 13) * up * size * 0.8f, lean = side * 26 * size,
                thick = 12 * (1 - time * 0.45f) * size;
            float foot = x + side * 44 * spread * size, low = y + (1 - side * side) * 8;
            if (tall < 5) continue;
            var tongue = time < 0.45f ? RiverWheel.Water : ice;
            s.Layer().Strand(tongue, thick, 2, foot, low - 3, foot + lean * 0.2f, low - tall * 0.6f, foot + lean * 0.9f, low - tall, foot + lean * 1.3f,
                low - tall * 0.86f)
                .Stroke(2, foot - 3, low - 4, foot + lean * 0.2f - 2, low - tall * 0.6f, foot + lean * 0.8f, low - tall);
            if (time < 0.6f) s.Layer(true).Tuft(rime, foot + lean * 1.25f, low - tall * 0.9f, 5 * size, 4 * size, 6, 0.14f, i);
        }
        for (int i = 0; i < 12; i++)
        {
            float side = (i - 5.5f) / 5.5f, r = (4.5f - i % 3) * (1 - time * 0.6f), rise = (94 - i * 11 % 7 * 9) * time * (1.2f - time) * 2.2f * size;
            if (r > 1 && time < 0.9f) s.Layer().Ball(rime, x + (side + (i * 13 % 7 - 3) * 0.07f) * (20 + 72 * time) * size * 0.9f, Math.Max(4, y - 8 - rise), r, r);
        }
        s.Layer(true);
        for (int i = 0; i < 17; i++)
        {
            float side = (i - 8) / 8f, r = (7 + i * 5 % 4) * (1 - time * 1.25f);
            if (r > 1) s.Tuft(rime, x + side * 74 * spread * size, y + MathF.Sqrt(1 - side * side * 0.96f) * 12 * spread - r * 0.4f, r, r * 0.75f, 6, 0.12f, i);
        }
        return s.Finish(time < 0.7f);
    }
}
