/*
 * Paints the loose effects of a boss and enters them in a sprite sheet as flip books. AddTo hands
 * each painter to the sheet, and a painter turns one time into one bitmap. The painters share only
 * their ramps and keep nothing between calls; variety among coals, puffs and sparks comes from the
 * loop index. Glowing things are given as heat and coloured by Glow, solid ones are drawn with
 * Sketch, and Glow.Over lays the second picture on the first. In the looping books the parts wrap
 * round, so the end has to meet the beginning.
 */
using static Materials;

/// <summary>
/// What the stoker throws about: coals, sparks, steam, and a valve's wheel that he should have left where it was. Times run from 0 to 1.
/// </summary>
public static class StokerEffects
{
    static readonly Ramp coal = Ramp.Of("#58485c"), soil = Ramp.Of("#8c5c54"), steam = Ramp.Of("#c8c4d0");

    public static void AddTo(SheetMaker sheet)
    {
        sheet.Value(Sheet.Lights, "smash coal crown");
        // The last two numbers are the picture's anchor. For smash, plough and steam they repeat
        // the constants x and y inside the painter, so change both together or the effect shifts.
        sheet.FlipBook("smash", 10, 3, false, Smash, 110, 120);
        sheet.FlipBook("exhaust", 8, 3, true, Exhaust, 150, 80);
        sheet.FlipBook("plough", 8, 3, true, Plough, 60, 84);
        sheet.FlipBook("steam", 16, 3, false, Steam, 190, 250);
        sheet.FlipBook("coal", 8, 3, true, Coal, 38, 64);
        sheet.FlipBook("coalBurst", 6, 3, false, CoalBurst, 40, 40);
        sheet.FlipBook("wheel", 6, 3, true, Wheel, 32, 32);

        // The anchors grow with the size of the fire: 44 / 1.3 and 64 / 1.9 are both about 34.
        sheet.FlipBook("crown1", 8, 3, true, time => Effects.Fire(time, Effects.Flame, 1.3f), 21, 44);
        sheet.FlipBook("crown2", 8, 3, true, time => Effects.Fire(time, Effects.Holy, 1.9f), 30, 64);
    }

    /// <summary>The ground under the shovel breaks open in a ring of fire. What counts is hottest on the first picture.</summary>
    static SKBitmap Smash(float time)
    {
        const int wide = 220, high = 170, x = 110, y = 120;
        // Quick at first, then slowing down: at time 0.5 it has already gone 0.75 of the way.
        float go = 1 - (1 - time) * (1 - time);
        var ground = Glow.Paint(wide, high, (px, py) =>
        {
            // Moves the centre down from the picture's middle to y, by 120 - 85 = 35, and
            // stretches the distance so that circles come out as flat rings on the ground.
            py = (py - (y - high / 2f)) * 2.2f;
            // The absolute sine touches zero seven times in a full turn, which makes seven cracks.
            // With 3.5 both sides of the jump in Atan2 still agree; the noise bends the cracks on
            // their way out.
            float r = MathF.Sqrt(px * px + py * py), a = MathF.Atan2(py, px), ray = MathF.Abs(MathF.Sin(a * 3.5f + Noise.At(r / 14, 3) * 0.9f));
            // A crack gets thinner outwards and with time, and cools from 1.05 to 0.15.
            float crack = r < 74 && ray < 0.16f * (1 - r / 90) * (1.1f - time) ? 1.05f - time * 0.9f : 0;
            // The ring's thickness would reach zero at time 0.67 and then turn negative, so the
            // ring ends at 0.6.
            return Glow.Tone(Effects.Flame, MathF.Max(crack, time > 0.6f ? 0 : Glow.RingHeat(px, py, 44 + 50 * go, 22 * (1 - time * 1.5f)) * (1.1f - time)));
        });
        var balls = new List<(float, float, float, float)>();
        for (int i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13 + 0.2f);
            // Sizes go 17, 21, 25 by turns. Flames at the back, where sin is negative, are up to a
            // fifth smaller.
            float r = (17 + i % 3 * 4) * (1 - time * time) * (1 - MathF.Max(0, -sin) * 0.2f);
            // Each flame is a pile of up to three balls, the upper ones smaller and cooler. Below
            // a radius of 2 nothing is drawn.
            for (int k = 0; k < 3 && r > 2; k++)
                balls.Add((cos * (26 + 38 * go), sin * (11 + 17 * go) - k * r * 0.9f * (1 - time * 0.5f), r * (1 - k * 0.3f), 1.05f - time * 2 - k * 0.16f));
        }
        var fire = Glow.Balls(220, Effects.Flame, coal, time * 1.1f, balls, 0.2f);
        var lumps = new Sketch(wide, high).Flat(0.2f);
        // The lumps would be back at their starting height at time 0.89, so they vanish just
        // before.
        for (int i = 0; i < 9 && time is > 0.02f and < 0.86f; i++)
        {
            // A throw: the highest lumps rise 74 * 0.625, about 46 pixels, near time 0.45. Since i
            // * 5 % 4 is 0 to 3, there are four heights.
            float side = (i - 4) / 4f + i % 2 * 0.1f, r = 5.5f - i % 3, rise = (74 - i * 5 % 4 * 12) * time * (1 - time * 1.12f) * 2.8f;
            lumps.Layer().Boulder(i % 3 == 0 ? soil : coal, x + side * (20 + 70 * time), y - 10 - rise, r, r, i * 25);
            if (i % 3 != 0) lumps.Inside().Ball(Effects.Flame, x + side * (20 + 70 * time) + 1, y - 9 - rise, r * 0.45f, r * 0.45f);
        }
        using (fire)
        using (var canvas = new SKCanvas(ground)) canvas.DrawBitmap(fire, x - 110, y - 110);
        return Glow.Over(ground, lumps.Finish());
    }

    /// <summary>Behind him, as long as he charges: fire first, then smoke, blown to the left.</summary>
    static SKBitmap Exhaust(float time)
    {
        var balls = new List<(float, float, float, float)>();
        for (int i = 0; i < 12; i++)
        {
            // Twelve puffs, evenly spread over one journey. The remainder sends each back to the
            // start, so the loop has no seam.
            float t = (i / 12f + time) % 1, sway = MathF.Sin(i * 2.4f);
            // Puffs are largest at t = 0.3 and have lost all heat from about 0.57 on, where only
            // smoke is left.
            balls.Add((60 - t * 116, 34 + sway * (5 + 12 * t) - t * t * 34, (19 - MathF.Abs(t - 0.3f) * 17) * (0.85f + 0.25f * MathF.Sin(i * 1.7f)), 1.2f - t * 2.1f));
        }
        return Glow.Balls(180, Effects.Flame, coal, 0.25f, balls, 0.25f);
    }

    /// <summary>What the blade pushes along.</summary>
    static SKBitmap Plough(float time)
    {
        const int wide = 120, high = 100, x = 60, y = 84;
        var dust = new Sketch(wide, high).Flat(0.3f);
        for (int i = 0; i < 7; i++)
        {
            float t = (i / 7f + time) % 1, r = 5 + 8 * MathF.Sin(t * MathF.PI);
            dust.Layer(true).Tuft(soil, x + 12 - t * 54, y - 6 - t * (1 - t) * 30 - i % 3 * 4, r, r * 0.85f, 6, 0.14f, i);
        }
        var sparks = Glow.Heat(wide, high, Effects.Flame, (px, py) =>
        {
            float heat = 0;
            for (int i = 0; i < 8; i++)
            {
                // Sparks run twice per loop; a whole number keeps it seamless. i * 5 % 8 gives
                // each of the eight its own angle, but not in the order in which they start.
                float t = (i / 8f + time * 2) % 1, lean = 0.5f + i * 5 % 8 * 0.17f;
                float X(float s) => 4 + MathF.Cos(lean + 0.4f) * s * 62 - s * s * 22;
                float Y(float s) => 30 - MathF.Sin(lean + 0.4f) * s * 62 + s * s * 40;
                // A streak reaches from 0.8 t to t on its path, so it grows longer as it flies.
                // Crossing sparks take the greater heat, not the sum.
                heat = MathF.Max(heat, Glow.Streak(px, py, X(t * 0.8f), Y(t * 0.8f), X(t), Y(t), 2.6f) * (1.1f - t * 0.6f));
            }
            return heat;
        });
        return Glow.Over(dust.Finish(false), sparks);
    }

    /// <summary>Everything that was under pressure. It hides how the giant becomes a stove.</summary>
    static SKBitmap Steam(float time)
    {
        const int wide = 380, high = 300, x = 190, y = 250;
        float go = 1 - (1 - time) * (1 - time);
        var s = new Sketch(wide, high).Flat(0.25f).LightAsOne(x, y - 90, 170, 130, 0.5f);
        for (int i = 0; i < 30; i++)
        {
            // Turning by 2.4, nearly the golden angle, with the root as distance spreads the tufts
            // evenly over a disc.
            float a = i * 2.4f, far = MathF.Sqrt(i / 30f), late = i % 4 * 0.06f;
            // Full size is reached at time 0.125. A tuft is gone when time + late is 1, so the
            // last group goes first, at 0.82.
            float r = (46 - far * 12 + i % 3 * 7) * MathF.Min(1, 0.5f + time * 4) * (1 - MathF.Pow(MathF.Min(1, time + late), 2.2f));
            if (r > 2) s.Layer(true).Tuft(steam, x + MathF.Cos(a) * far * (96 + 46 * go), y - 74 - 22 * go - MathF.Sin(a) * far * (62 + 40 * go),
                r, r * 0.9f, 7, 0.13f, i);
        }
        return s.Finish(false);
    }

    /// <summary>A shovelful that follows whom it is meant for. It glows in its cracks and trails no tail, since it hovers first.</summary>
    static SKBitmap Coal(float time)
    {
        var s = new Sketch(76, 96).Flat(0.1f).Layer().Boulder(coal, 38, 66, 13, 12, 12)
            .Crack(Effects.Flame, 3, 29, 60, 37, 64, 34, 70, 43, 75).Crack(Effects.Flame, 2.4f, 37, 64, 46, 60);
        var whole = new SKBitmap(76, 96, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using (var fire = Effects.Fire(time, Effects.Flame, 2.2f))
        using (var canvas = new SKCanvas(whole)) canvas.DrawBitmap(fire, 38 - fire.Width / 2, 92 - fire.Height);
        return Glow.Over(whole, s.Finish());
    }

    static SKBitmap CoalBurst(float time)
    {
        // The root makes it burst: a quarter of the time covers half the way.
        float go = MathF.Sqrt(time);
        return Glow.Balls(80, Effects.Flame, coal, time, [.. Enumerable.Range(0, 9).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            return (cos * 24 * go, sin * 22 * go - time * 6, (15 - i % 3 * 3) * (1 - time * time), 1.3f - time * 1.9f);
        })], 0.2f);
    }

    /// <summary>The wheel of a valve, red-hot. A quarter turn brings it back to where it was.</summary>
    static SKBitmap Wheel(float time)
    {
        var s = new Sketch(64, 64).Flat(0.1f);
        // The glowing ring comes before Turn, so only what follows is turned.
        s.Layer().Ball(Effects.Flame, 32, 32, 27, 27).Hole(32, 32, 17, 17);
        s.Turn(time * 90, 32, 32);
        // Four equal spokes look the same after 90 degrees, which closes the loop. Another number
        // of spokes needs another angle in Turn.
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            s.Layer().Ball(Gold, 32 + cos * 25, 32 + sin * 25, 5.5f, 5.5f).Layer(true).Limb(Gold, 32, 32, 4, 32 + cos * 20, 32 + sin * 20, 3);
        }
        return s.Layer().Ball(Crimson, 32, 32, 8, 8).Layer().Ball(Gold, 32, 32, 3.4f, 3.4f).Finish();
    }
}
