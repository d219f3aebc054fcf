/// <summary>Flames that leave their candles, and glass that comes down. Times run from 0 to 1.</summary>
public static class ChandelierEffects
{

    /// <summary>
    /// Flame and Lustre are handed step or frame numbers, Tinkle a time from 0 to 1. The last two
    /// numbers of each clip are its anchor in the picture: the flame's lies in its head, the
    /// lustre's just below the point of impact.
    /// </summary>
    public static void AddTo(SheetMaker sheet)
    {
        sheet.Value(Sheet.Lights, "flame lustre");
        // The three clips share their shapes and differ in ramp only. Over steps 0 to 3 the flap
        // is 0, 4, 0, -4, so the last picture leads back into the first.
        foreach (var (clip, ramp) in new[] { ("flameBlue", Effects.Frost), ("flame", Effects.Flame), ("flameDark", Effects.Shade) })
            sheet.FlipBook(clip, 3, true, Enumerable.Range(0, 4).Select(step => Flame(step, ramp)), 40, 16);
        // Both threes have to agree: 32 pictures, 3 frames each, show frames 0 to 93. The strike
        // at 48 then falls exactly on picture 16.
        sheet.FlipBook("lustre", 3, false, Enumerable.Range(0, 32).Select(i => Lustre(i * 3)), 70, 190);
        sheet.FlipBook("tinkle", 9, 3, false, Tinkle, 80, 80);
    }

    /// <summary>It flies to the right, its tail flaps.</summary>
    static SKBitmap Flame(int step, Ramp ramp)
    {
        var s = new Sketch(56, 32);
        float flap = MathF.Sin(step * MathF.PI / 2) * 4;
        // Each tone is painted over the one before and is smaller by k, tail and flap included, so
        // the bright core stays inside the flame as it bends.
        foreach (var (tone, k) in new[] { (1, 1f), (2, 0.78f), (3, 0.56f), (4, 0.34f) })
        {
            float x = 41 - (1 - k) * 1.5f, r = 10 * k;
            s.Patch(ramp, tone, x + r, 16, x + r * 0.5f, 16 - r * 0.9f, x - r * 0.6f, 16 - r, x - 22 * k, 13 - flap * 0.5f * k,
                x - 38 * k, 16 + flap * k, x - 20 * k, 20 - flap * 0.3f * k, x - r * 0.6f, 16 + r, x + r * 0.5f, 16 + r * 0.9f);
        }
        return s.Stamp(ramp, 6 + step % 2 * 4, 9 + step, "33\n33").Stamp(ramp, 12 - step, 22 - step, "2").Finish(false);
    }

    /// <summary>
    /// The shadow of a drop of glass grows for 42 frames, inside the mark that the game draws. It strikes at 48; its splinters stand until 78.
    /// </summary>
    static SKBitmap Lustre(int frame)
    {
        const int wide = 140, high = 226, x = 70, y = 188;
        var s = new Sketch(wide, high).Flat(0.1f);
        if (frame < 48)
        {
            float near = frame / 48f;
            // Glow.Paint counts from the picture's middle, so py is shifted by 188 - 113 = 75 to
            // put zero on the floor. The factor 4.4 under the root makes the shadow about half as
            // high as it is wide.
            var floor = Glow.Paint(wide, high, (px, py) =>
            {
                py -= y - high / 2f;
                return MathF.Sqrt(px * px + py * py * 4.4f) < 34 * near ? SKColor.Parse("#2c1440").WithAlpha(150) : default;
            });
            // Just two pictures show the drop itself: its top is at 56 in frame 42 and at 146 in
            // frame 45. Before that, three glints run down and wrap after 150 pixels; in frame 21
            // they are at 125, 22 and 69.
            if (frame >= 42) Gem(s, 1, x, y - 132 + (frame - 42) * 30, 13, 52);
            else if (frame > 18)
                for (int i = 0; i < 3; i++) s.Stamp(Effects.Holy, x - 12 + i * 11, 20 + (frame * 5 + i * 47) % 150, i == 1 ? ".4.\n444\n.4." : "4");
            return Glow.Over(floor, s.Finish(frame >= 42));
        }
        // The splinters shoot up within a ninth of the time, stand in full until 0.66 and are gone
        // at 0.86.
        float time = (frame - 48) / 48f, up = MathF.Min(1, time * 9) * Math.Clamp((0.86f - time) * 5, 0, 1);
        foreach (var (at, lean, tall, half, cut) in new[] { (-30f, -30f, 34f, 8f, 0), (30f, 30f, 32f, 8f, 2), (-16f, -14f, 54f, 9f, 2),
            (17f, 15f, 50f, 9f, 0), (0f, 1f, 66f, 11f, 1) })
        {
            if (up <= 0) continue;
            // Outer splinters have their foot up to 7.5 pixels higher, so they seem to stand
            // further back. The list puts them first, so the tall middle one covers them.
            float foot = y + 6 - MathF.Abs(at) * 0.25f, tip = foot - tall * up;
            s.Layer().Facet(Chandelier.Cut(cut), 2, x + at - half, foot, x + at + lean * 0.6f - half, foot - tall * up * 0.5f, x + at + lean, tip,
                x + at + lean * 0.5f + half, foot - tall * up * 0.45f, x + at + half, foot)
                .Facet(Chandelier.Cut(cut), 4, x + at - half, foot, x + at + lean * 0.6f - half, foot - tall * up * 0.5f, x + at + lean, tip, x + at, foot);
        }
        for (int i = 0; i < 9; i++)
        {
            // A splash piece rises highest at time 0.45, by about 48 pixels for the largest
            // factor, 70. It shrinks below 1.4 at 0.72 and so vanishes in the air.
            float side = (i - 4) / 4f, rise = (70 - i * 5 % 4 * 14) * time * (1 - time * 1.1f) * 3, r = 5 * (1 - time);
            if (r > 1.4f) Gem(s, i, x + side * (18 + 52 * time), y - 6 - rise, r * 0.8f, r * 2.4f);
        }
        var flash = Glow.Paint(wide, high, (px, py) =>
        {
            py -= y - high / 2f;
            // The ring's width would reach zero at about 0.31, so it ends at 0.3, while the width
            // is still positive.
            return time > 0.3f ? default : Glow.Ring(Effects.Holy, px, py * 2.1f, 34 + 110 * time, 22 * (1 - time * 3.2f));
        });
        return Glow.Over(flash, s.Finish());
    }

    /// <summary>Drops in all directions.</summary>
    static SKBitmap Tinkle(float time)
    {
        var s = new Sketch(160, 160).Flat(0.1f);
        for (int i = 0; i < 14; i++)
        {
            // Steps of 2.4 radians come close to the golden angle, so 14 drops spread evenly
            // without lining up.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float far = (14 + i % 4 * 13) * (0.3f + MathF.Sqrt(time)), r = (7 - i % 3 * 1.6f) * (1 - time * 0.8f);
            if (r > 1.4f) Gem(s, i, 80 + cos * far, 74 + sin * far + 40 * time * time, r * 0.7f, r * 2.4f);
        }
        return s.Finish();
    }

    /// <summary>
    /// The y is the upper point, not the middle; the drop is widest at 0.6 of its height. Tinkle
    /// passes cuts up to 13, so Chandelier.Cut has to take numbers that high.
    /// </summary>
    static void Gem(Sketch s, int cut, float x, float y, float half, float high) => s.Layer()
        .Facet(Chandelier.Cut(cut), 2, x, y, x + half, y + high * 0.6f, x, y + high, x - half, y + high * 0.6f)
        .Facet(Chandelier.Cut(cut), 4, x, y, x - half, y + high * 0.6f, x - half * 0.1f, y + high * 0.6f)
        .Facet(Chandelier.Cut(cut), 1, x + half * 0.2f, y + high * 0.6f, x + half, y + high * 0.6f, x, y + high);
}
