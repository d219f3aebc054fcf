/*
 * Paints the rock that flies, the ground that breaks open, the fist's impact and the rock's burst,
 * and hands them to the sheet. AddTo is the way in: it adds the rock as a still picture and the
 * others as flip books, whose painters are called with a time. Each painter works out every
 * position and size from that time and a piece's index, with no chance and no memory of the
 * picture before, so the same call gives the same picture. Solid pieces go into a Sketch; where
 * there is a wave or dust, Glow.Over joins the separate paintings at the end.
 */
using static Materials;

/// <summary>What the hill throws, breaks open and whirls up. Times run from 0 to 1.</summary>
public static class HillEffects
{
    /// <summary>
    /// The stone repeats the colour that HillGolem has in phase 0, and the grass is taken from
    /// there, so what flies about matches the giant. Change the stone in both places.
    /// </summary>
    static readonly Ramp stone = Ramp.Of("#a09c90"), grass = HillGolem.Grass, soil = Ramp.Of("#8c6048");

    public static void AddTo(SheetMaker sheet)
    {
        sheet.Add("rock", Rock(), 36, 36);
        // The lambda holds the loop's variable, not a copy, so FlipBook has to paint before it
        // returns. If it painted later, kind would be 3 for all, and each clip would show the last
        // set of teeth.
        for (int kind = 0; kind < 3; kind++) sheet.FlipBook($"eruption{kind}", 11, 3, false, t => Eruption(t, kind), 26, 62);
        sheet.FlipBook("impact", 9, 3, false, Impact, 100, 78);
        sheet.FlipBook("burst", 8, 3, false, Burst, 60, 60);
    }

    /// <summary>A piece of meadow, torn out with its roots. It rolls as it flies.</summary>
    static SKBitmap Rock()
    {
        var s = new Sketch(72, 72).Flat(0.1f);
        // The roots come first, so that soil and stones cover their upper ends. Each bends,
        // because its middle point is pushed 2 pixels to the right.
        foreach (var (x, y, tx, ty) in new[] { (26f, 54f, 20f, 68f), (36f, 56f, 38f, 70f), (46f, 54f, 54f, 65f) })
            s.Layer().Strand(Wood, 2, 0.6f, x, y, (x + tx) / 2 + 2, (y + ty) / 2, tx, ty);
        s.Layer().Boulder(soil, 36, 40, 27, 21).Layer().Boulder(stone, 25, 46, 12, 11, -8).Layer().Boulder(stone, 46, 45, 13, 12, 6)
            .Layer().Boulder(stone, 36, 33, 17, 12);
        return s.LightAsOne(36, 22, 30, 16, 0.5f).Turf(grass, 8.5f, 12, 28, 24, 19, 48, 19, 60, 28).Flowers("#fff6d8", 24, 14, 44, 18).Finish();
    }

    /// <summary>The ground swells and glows for 9 frames; then teeth of stone stand in it, and sink back from frame 24 on.</summary>
    static SKBitmap Eruption(float time, int kind)
    {
        const int foot = 60;
        const float breaks = 0.26f;
        (float X, float Lean, float High)[] teeth = kind switch
        {
            0 => [(17, -5, 26), (35, 5, 22), (26, 1, 44)],
            1 => [(35, 6, 30), (19, -3, 38), (28, 3, 24)],
            _ => [(16, -6, 20), (33, 3, 41), (22, -2, 30)],
        };
        // The teeth break out at more than half their height, (0.26 - 0.18) * 7 = 0.56, and are
        // full at 0.32. From about 0.66 on the second factor lowers them; at time 1 a tenth is
        // left.
        float grown = time < breaks ? 0 : MathF.Min(1, (time - 0.18f) * 7) * MathF.Min(1, (1.04f - time) * 2.6f);
        var s = new Sketch(52, 66).Flat(0.15f);
        foreach (var (x, lean, full) in teeth)
        {
            float high = full * grown, tip = foot - high, left = x - 5 + lean * 0.4f, right = x + 5 + lean * 0.4f;
            if (high <= 0) continue;
            s.Layer().Shape(stone, x - 8, foot, left, foot - high * 0.6f, x + lean, tip, right, foot - high * 0.55f, x + 8, foot)
                .Inside().Facet(stone, 4, x - 8, foot, left, foot - high * 0.6f, x + lean, tip, x, foot);
        }

        // The soil swells from 0.5 to about 1 until the ground breaks, then settles to 0.3. The
        // heat fades all the while, and its cracks close at 0.6.
        float swell = time < breaks ? 0.5f + time * 2 : MathF.Max(0, 1.1f - time * 0.8f), heat = 2.4f * (1 - time);
        for (int i = 0; i < 5; i++) s.Layer(true).Ball(soil, 10 + i * 8, foot - 1 + i % 2 * 1.5f, 6.5f * swell, 5 * swell);
        if (time < 0.6f) s.Crack(Effects.Flame, heat, 26, foot + 1, 18, foot - 1, 12, foot + 2)
            .Crack(Effects.Flame, heat, 26, foot + 1, 34, foot, 41, foot + 2);

        // Flight starts at 0 when the ground breaks; before that it is negative, which keeps the
        // loop from running. Clods with a factor of 60 climb 12 pixels, are back at their starting
        // height at flight 0.8 and end 15 below it, at the ground.
        float flight = (time - breaks) / (1 - breaks);
        for (int i = 0; i < 4 && flight >= 0; i++)
        {
            float r = 3.2f - i % 2 - flight * 1.4f, rise = (60 + i % 2 * 18) * flight * (1 - flight * 1.25f);
            if (r > 0.8f) s.Layer().Ball(i % 2 == 0 ? soil : stone, 26 + (i - 1.5f) * (9 + 16 * flight), foot - 16 - rise, r, r);
        }
        return s.Finish();
    }

    /// <summary>A fist on the ground: a wave, clods, and dust that rolls outwards, high in front and low behind.</summary>
    static SKBitmap Impact(float time)
    {
        const int wide = 200, high = 110, x = 100, y = 78;
        // Fast at first, then slower: at half time the dust has gone three quarters of its way.
        float go = 1 - (1 - time) * (1 - time);
        var dust = new Sketch(wide, high).Flat(0.3f);
        // Rows run from back to front, so that nearer dust covers what is behind. The row's sign
        // bends the arc up or down; the middle row lies flat and shrinks faster than the others.
        for (int row = -1; row <= 1; row++)
            for (int i = 0; i < 9; i++)
            {
                float share = (i - 4) / 4f, deep = MathF.Sqrt(1 - share * share * 0.9f) * (10 + 17 * go) * row;
                float r = (11 + row * 3 + MathF.Abs(share) * 4 - i % 2 * 3) * (1 - time * time) * (0.75f + MathF.Min(0.35f, time * 2));
                if (row == 0) r *= 1 - time;
                if (r > 1) dust.Layer(true)
                    .Tuft(Effects.Dust, x + (36 + 50 * go) * share, y + deep - r * 0.4f - time * (8 + i % 3 * 4), r, r * 0.85f, 6, 0.12f, i + row);
            }
        var clods = new Sketch(wide, high).Flat(0.2f);
        for (int i = 0; i < 9 && time > 0.05f; i++)
        {
            float side = (i - 4) / 4f + i % 2 * 0.1f, r = (5.5f - i % 3) * (1 - time * time * 0.7f);
            float rise = (56 - i * 5 % 4 * 9) * time * (1 - time * 1.15f) * 2.6f;
            if (r > 1) clods.Layer().Boulder(i % 3 == 0 ? grass : i % 2 == 0 ? soil : stone, x + side * (22 + 62 * time), y - 8 - rise, r, r);
        }
        // The ring's width would reach zero at about 0.42, so it stops at 0.4. Subtracting 22 from
        // py moves its centre from the picture's middle down to the floor.
        var wave = Glow.Paint(wide, high, (px, py) =>
            time > 0.4f ? default : Glow.Ring(Effects.Dust, px, (py - 22) * 2.4f, 62 + 100 * time, 16 * (1 - time * 2.4f)));
        return Glow.Over(wave, dust.Finish(false), clods.Finish());
    }

    /// <summary>The rock when it meets something.</summary>
    static SKBitmap Burst(float time)
    {
        // The root throws everything out early: after a quarter of the time half the way is done.
        // Dust then drifts up, while the pieces fall by 26 * time * time.
        float go = MathF.Sqrt(time);
        var s = new Sketch(120, 120).Flat(0.2f);
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f);
            float r = 15 * (1 - time * time);
            if (r > 1) s.Layer(true).Tuft(Effects.Dust, 60 + cos * 26 * go, 62 + sin * 20 * go - time * 8, r, r * 0.9f, 6, 0.12f, i);
        }
        var pieces = new Sketch(120, 120).Flat(0.1f);
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10 + 0.3f);
            float far = 8 + (38 + i % 3 * 6) * go, r = (9 - i % 3 * 2) * (1 - time * 0.8f);
            // Of the ten pieces 0, 4 and 8 are grass, 2 and 6 stone, and the odd ones soil.
            var piece = i % 4 == 0 ? grass : i % 2 == 0 ? stone : soil;
            if (r > 1.4f) pieces.Layer().Boulder(piece, 60 + cos * far, 58 + sin * far * 0.8f + 26 * time * time, r, r, i * 20);
        }
        return Glow.Over(s.Finish(false), pieces.Finish());
    }
}
