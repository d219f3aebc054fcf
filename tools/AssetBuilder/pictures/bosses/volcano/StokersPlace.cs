/*
 * Draws the furnishings of a room and its surroundings as still pictures, and a boiling kettle as
 * a loop of eight. AddTo is the way in and calls one painter for each. Every painter builds its
 * Sketch from back to front, so the order of the layers decides what hides what, and Finish
 * returns the bitmap. Nothing is kept between calls but the shared ramps.
 */
using static Materials;

/// <summary>
/// Where the stoker lived before he moved into his stove: a bed, a cold supper, coals for a winter, and a kettle that nobody has taken off.
/// </summary>
public static class StokersPlace
{
    static readonly Ramp iron = Ramp.Of("#5c5c74"), coal = Ramp.Of("#4c4054"), blanket = Ramp.Of("#4494ac"), ash = Ramp.Of("#8c7c84");

    public static void AddTo(SheetMaker sheet)
    {
        sheet.Add("railing", Railing()).Add("coals", Coals()).Add("bed", Bed()).Add("supper", Supper()).Add("barrow", Barrow());
        // Times go from 0 to 7/8. A picture at 1 would repeat the first and make the loop stumble.
        sheet.FlipBook("kettle", 6, true, Enumerable.Range(0, 8).Select(i => Kettle(i / 8f)));
    }

    /// <summary>One cell of an iron fence round the crater.</summary>
    static SKBitmap Railing()
    {
        var s = new Sketch(36, 44).Flat(0.2f);
        foreach (int x in new[] { 6, 14, 22, 30 }) s.Layer().Limb(iron, x, 12, 1.7f, x, 40, 1.7f).Layer()
            .Shape(iron, x - 3.4f, 12, x, 4, x + 3.4f, 12);
        // The rails come after the bars and so run in front of them. The second Facet is a light
        // edge, one pixel of the rail's three.
        foreach (int y in new[] { 17, 34 }) s.Layer().Facet(iron, 2, 1, y, 35, y, 35, y + 3, 1, y + 3)
            .Facet(iron, 3, 1, y, 35, y, 35, y + 1, 1, y + 1);
        return s.Finish();
    }

    static SKBitmap Coals()
    {
        var s = new Sketch(100, 64).Flat(0.1f);
        // From the bottom row up, so that upper coals lie over lower ones. The rows hold 8, 7, 5,
        // 4 and 2 coals.
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 8 - row * 1.5f; i++)
            {
                // Centres the row on x = 50 and pushes odd rows 3 pixels aside; the sine keeps the
                // coals from lying in straight lines.
                float x = 50 + (i - (7 - row * 1.5f) / 2) * 11.5f + row % 2 * 3, y = 56 - row * 9 + MathF.Sin(i * 2.3f + row) * 2;
                s.Layer().Boulder(coal, x, y, 8.5f, 7, i * 31 + row * 17, false);
                // Picks four coals that still glow: both ends of the bottom row, i = 3 in the
                // second and i = 2 in the fourth.
                if ((i * 3 + row * 5) % 7 == 0) s.Inside().Ball(Effects.Flame, x + 1, y + 1, 3, 2.4f);
            }
        return s.Layer().Limb(Wood, 76, 50, 2, 88, 14, 2).Layer().Limb(Wood, 82, 12, 2, 94, 16, 2).Finish();
    }

    /// <summary>Made, turned down, and cold for years.</summary>
    static SKBitmap Bed()
    {
        var s = new Sketch(96, 66).Flat(0.25f);
        // The post at the head, x = 8, is 10 pixels higher than the one at the foot. Each knob
        // sits 3 pixels above the top of its post.
        foreach (int x in new[] { 8, 86 }) s.Layer().Limb(iron, x, x < 20 ? 14 : 24, 2.4f, x, 62, 2.4f).Layer()
            .Ball(Gold, x, x < 20 ? 11 : 21, 3.4f, 3.4f);
        s.Layer().Facet(iron, 2, 8, 20, 10, 20, 10, 54, 8, 54).Layer().Shape(Linen, 10, 40, 84, 40, 84, 54, 10, 54);
        s.Layer().Blob(Linen, 12, 40, 14, 29, 26, 28, 32, 33, 32, 41).Stroke(-1, 18, 32, 24, 36);
        s.Layer().Shape(blanket, 34, 34, 85, 34, 87, 56, 32, 56).Inside();
        // The stripes reach from 30 to 58, beyond the blanket's 34 to 56, and rely on Inside above
        // to be cut to its shape.
        for (int i = 0; i < 4; i++) s.Facet(blanket, i % 2 == 0 ? 1 : 4, 40 + i * 12, 30, 45 + i * 12, 30, 45 + i * 12, 58, 40 + i * 12, 58);
        s.Layer().Shape(Linen, 30, 33, 40, 33, 39, 56, 29, 56);
        return s.Layer(true).Blob(ash, 52, 58, 58, 54, 66, 55, 70, 60, 60, 62).Finish();
    }

    /// <summary>A table for one. The soup has a skin.</summary>
    static SKBitmap Supper()
    {
        var s = new Sketch(76, 58).Flat(0.25f);
        s.Layer().Limb(Wood, 10, 28, 2.6f, 10, 54, 2.4f).Limb(Wood, 46, 28, 2.6f, 46, 54, 2.4f).Layer().Shape(Wood, 3, 20, 53, 20, 55, 30, 1, 30)
            .Stroke(-1, 5, 25, 52, 25);
        // The soup lies inside the pale rim and is smaller, 7 by 2 against 9 by 3, so the rim
        // stays visible all round.
        s.Layer().Blob(Crimson, 18, 12, 36, 12, 33, 22, 21, 22).Layer().Ball(Linen, 27, 12, 9, 3).Inside().Ball(Gold, 27, 12.6f, 7, 2);
        s.Layer().Limb(Steel, 40, 20, 1.4f, 48, 16, 1.6f).Layer().Facet(Linen, 3, 7, 12, 13, 12, 13, 21, 7, 21)
            .Facet(Linen, 2, 11, 12, 13, 12, 13, 21, 11, 21);
        s.Layer().Limb(Wood, 70, 12, 2, 70, 54, 2).Limb(Wood, 58, 38, 2, 58, 54, 2).Layer().Limb(Wood, 58, 37, 3, 70, 37, 3);
        return s.Finish();
    }

    static SKBitmap Barrow()
    {
        var s = new Sketch(84, 56).Flat(0.2f);
        s.Layer().Limb(Wood, 30, 36, 2, 80, 22, 2.4f).Layer().Limb(iron, 56, 34, 2, 60, 52, 2);
        // Coals before the tray, whose front then hides their lower halves. Half a sine wave heaps
        // them in the middle.
        for (int i = 0; i < 6; i++) s.Layer().Boulder(coal, 24 + i * 7, 17 - MathF.Sin(i * 0.6f) * 6, 7.5f, 6.5f, i * 40, false);
        s.Layer().Shape(Crimson, 12, 18, 66, 18, 58, 40, 26, 40).Stroke(1, 15, 20, 63, 20).Stroke(-1, 26, 36, 58, 36);
        // Lighten stays in force until it is set again, so it goes back to 0 before the hub.
        return s.Layer().Ball(iron, 20, 43, 10, 10).Inside().Lighten(-2).Ball(iron, 20, 43, 6, 6).Lighten(0).Layer().Ball(Gold, 20, 43, 2.6f, 2.6f).Finish();
    }

    /// <summary>As high as three men, on a vent. It whistles, and has done so for twelve years.</summary>
    static SKBitmap Kettle(float time)
    {
        // All numbers below are for a larger kettle; this shrinks them to 0.76 around its foot.
        // The spout's end at x = 12 lands at 100 - 88 * 0.76, about 33.
        var s = new Sketch(210, 214).Flat(0.12f).Turn(0, 100, 206, 0.76f, 0.76f);
        // The legs spread by 0.3 of their distance from the middle: 62 ends at 50.6, and 100 stays
        // upright. The middle one comes last, in front.
        foreach (int x in new[] { 62, 138, 100 }) s.Layer().Limb(iron, x, 168, 6, x + (x - 100) * 0.3f, 206, 5);
        // Handle and spout come before the belly, which covers the ends where they join it.
        s.Layer().Strand(iron, 5, 5, 56, 108, 62, 62, 100, 46, 138, 62, 144, 108);
        s.Layer().Strand(Crimson, 16, 7, 52, 150, 30, 138, 24, 112, 12, 98).Layer().Limb(Gold, 5, 102, 4, 20, 94, 4);
        s.Layer().Blob(Crimson, 42, 146, 48, 116, 74, 98, 100, 94, 126, 98, 152, 116, 158, 146, 146, 172, 100, 180, 54, 172);
        s.Inside().Patch(Crimson, 4, 60, 124, 72, 110, 84, 108, 74, 122, 64, 138).Lighten(-1).Strand(Crimson, 8, 8, 50, 166, 100, 176, 150, 166).Lighten(0)
            .Strand(Gold, 3, 3, 42, 150, 70, 160, 100, 163, 130, 160, 158, 150);
        s.Layer().Blob(Crimson, 74, 100, 82, 90, 100, 87, 118, 90, 126, 100, 100, 105).Layer().Ball(Gold, 100, 84, 7, 6);
        s.Layer(true);
        for (int i = 0; i < 5; i++)
        {
            // Time enters as one full turn, so the flames end as they began. The offsets by i keep
            // them from licking in step.
            float x = 78 + i * 11, tip = 190 - 9 * MathF.Sin(time * MathF.Tau + i * 1.9f) - (i % 2) * 6, sway = 3 * MathF.Sin(time * MathF.Tau + i);
            s.Layer(true).Strand(Effects.Flame, 6, 0.8f, x, 204, x + sway * 0.4f, 197, x + sway, tip);
        }
        for (int i = 0; i < 5; i++)
        {
            // Five puffs a fifth of the way apart. Each grows from 8 to about 13 halfway up and
            // shrinks to 5 before it starts again at the spout.
            float t = (i / 5f + time) % 1, r = (8 + 17 * t) * (1 - t * t * 0.8f);
            s.Layer(true).Tuft(Linen, 18 + t * 36 + MathF.Sin(i * 2.1f) * 8 * t, 88 - t * 70, r, r * 0.85f, 6, 0.16f, i * 1.3f);
        }
        return s.Finish();
    }
}
