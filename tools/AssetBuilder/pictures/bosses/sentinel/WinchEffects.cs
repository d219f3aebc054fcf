using static Materials;
using static Winchwork;

/// <summary>
/// What the winch tower throws and pours. Shots have a dark heart and a hard rim, like all that is thrown at the hero. Times run from 0 to 1.
/// </summary>
public static class WinchEffects
{
    const int BeamEnd = 36, LampBeamEnd = 14;
    static readonly Ramp soot = Ramp.Of("#6c5c70", 0.8);

    public static void AddTo(SheetMaker sheet)
    {
        sheet.Value(Sheet.Lights, "sphere shot scorch headBeam armBeam eyeBeam glint");
        sheet.FlipBook("sphere", 8, 3, true, Sphere, 30, 56);
        sheet.FlipBook("shot", 4, 3, true, Shot, 40, 20);
        sheet.FlipBook("bomb", 8, 3, true, Bomb, 24, 46);
        sheet.FlipBook("scorch", 6, 3, true, Scorch, 54, 40);
        sheet.FlipBook("smash", 10, 3, false, Smash, 110, 84);
        sheet.FlipBook("shed", 10, 3, false, Shed, 110, 100);
        // Beams are as long as one likes: a piece repeats to the right. The crane's hangs from its right end. The ends of the first two are seen.
        for (int i = 0; i < 3; i++)
            sheet.Add($"headBeam{i}", Beam(Effects.Thunder, 32, i, LampBeamEnd), 0, 16, [LampBeamEnd, 0, LampBeamEnd, 0])
                .Add($"armBeam{i}", Beam(Effects.Thunder, 32, i, BeamEnd), 64 + 2 * BeamEnd, 16, [BeamEnd, 0, BeamEnd, 0])
                .Add($"eyeBeam{i}", Beam(Eye, 48, i), 0, 24);
        foreach (string beam in new[] { "headBeam", "armBeam", "eyeBeam" })
            sheet.Add(new Clip(beam, 9, true, [new("", [new(0) { Sprite = beam + 0 }, new(3) { Sprite = beam + 1 }, new(6) { Sprite = beam + 2 }])]));
        sheet.Add("rope", new Sketch(66, 12).Cable(3.4f, -10, 6, 76, 6).Finish(), 1, 6);
        for (int i = 0; i < 2; i++) sheet.Add($"glint{i}", Glint(i), 60, 30);
    }

    /// <summary>Caught thunder. It floats above its shadow, in the palm or in flight.</summary>
    static SKBitmap Sphere(float time)
    {
        var s = new Sketch(60, 60, originX: 30, originY: 30).Flat(0.1f);
        s.Lighten((int)(time * 8) % 2).Ball(Effects.Thunder, 0, 0, 22, 22).Inside().Lighten(0).Patch(Effects.Thunder, 3, 0, -20, 20, 0, 0, 20, -20, 0)
            .Layer(true).Ball(Deep, 0, 0, 14, 14);
        for (int i = 0; i < 5; i++)
        {
            float a = (i * 0.41f + MathF.Floor(time * 8) * 0.13f) * MathF.Tau, b = a + 0.5f - i % 2;
            s.Crack(Effects.Thunder, 2, MathF.Cos(a) * 4, MathF.Sin(a) * 4, MathF.Cos(b) * 13, MathF.Sin(b) * 13, MathF.Cos(a) * 19, MathF.Sin(a) * 19,
                MathF.Cos(b) * 27, MathF.Sin(b) * 27);
        }
        return s.Finish();
    }

    /// <summary>The splinter of a glance. It points right.</summary>
    static SKBitmap Shot(float time)
    {
        var s = new Sketch(60, 40, originX: 40, originY: 20);
        for (int i = -1; i <= 1; i++) s.Layer(true)
            .Strand(Eye, 4, 0.5f, -2, i * 4, -14, i * 6 + MathF.Sin(time * MathF.Tau + i) * 3, -30 + Math.Abs(i) * 8, i * 5);
        return s.Layer().Lighten((int)(time * 4) % 2).Shape(Eye, -10, 0, -2, -10, 17, 0, -2, 10).Layer(true).Lighten(0).Shape(Deep, -5, 0, 0, -5, 9, 0, 0, 5).Finish();
    }

    /// <summary>A small lantern that has learned to look. It blinks faster than it thinks.</summary>
    static SKBitmap Bomb(float time)
    {
        var s = new Sketch(48, 50, originX: 24, originY: 24).Flat(0.1f).Turn(MathF.Sin(time * MathF.Tau) * 9, 0, -16);
        s.Layer().Ball(Gold, 0, -17, 4.5f, 4.5f).Layer().Shape(Paint, -5, -15, 5, -15, 14, -7, -14, -7).Layer()
            .Shape(Gold, -11, -7, 11, -7, 9, 12, -9, 12).Inside()
            .Facet(Deep, 0, -8, -6, 8, -6, 6, 10, -6, 10);
        if (time is < 0.5f or > 0.7f) s.Layer(true).Ball(Eye, 0, 2, 7.5f, 7).Inside().Patch(Eye, 4, 0, -3, 5, 2, 0, 7, -5, 2)
            .Facet(Deep, 0, -1.5f, -2, 1.5f, -2, 1.5f, 6, -1.5f, 6);
        return s.Layer().Facet(Paint, 2, -11, 11, 11, 11, 7, 16, -7, 16).Finish();
    }

    /// <summary>Where the lamp's beam ends, the ground boils.</summary>
    static SKBitmap Scorch(float time)
    {
        var s = new Sketch(108, 70, originX: 54, originY: 40).Flat(0.2f);
        s.Ball(Deep, 0, 0, 44, 20).Layer(true).Ball(Effects.Thunder, 0, 0, 36, 15).Inside().Patch(Effects.Thunder, 3, 0, -13, 30, 0, 0, 13, -30, 0)
            .Patch(Effects.Thunder, 4, 0, -8, 19, 0, 0, 8, -19, 0);
        for (int i = 0; i < 7; i++)
        {
            float t = (time + i * 0.37f) % 1, x = (i - 3) * 12, r = 5 * (1 - t);
            if (r > 1) s.Layer().Ball(Effects.Thunder, x * (1 + t * 0.3f), -4 - 40 * t * (1.2f - t), r, r * 1.3f);
        }
        return s.Finish();
    }

    /// <summary>A seamless piece of light, 64 long, with a white heart that trembles; and, if it is to have ends, so much for each of them.</summary>
    static SKBitmap Beam(Ramp ramp, int high, int moment, int end = 0) => Glow.Heat(64 + 2 * end, high, ramp, (x, y) =>
    {
        float wave = MathF.Sin((x / 64 + moment / 3f) * MathF.Tau) * 0.05f + MathF.Sin((x / 32 - moment / 3f) * MathF.Tau) * 0.05f;
        float past = MathF.Max(0, MathF.Abs(x) - 32) / MathF.Max(1, end), off = MathF.Abs(y) / (high / 2f * (1 - past * past)) + wave;
        return off > 0.94f ? 0 : off > 0.8f ? 0.1f : off > 0.62f ? 0.3f : off > 0.46f ? 0.7f : 1;
    });

    /// <summary>A grab that lands: the ground jumps, sparks fly low, dust rolls outwards.</summary>
    static SKBitmap Smash(float time)
    {
        const int wide = 220, high = 134;
        float go = 1 - (1 - time) * (1 - time);
        var light = Glow.Heat(wide, high, Effects.Thunder, (px, py) =>
        {
            // A flash on the ground first, round the grab.
            float y = py - 17, best = time > 0.25f || px * px + y * y * 4 < 700 ? 0 : Flash(px, y * 2.3f, 56 + 110 * time, 3);
            for (int i = 0; i < 9 && time < 0.8f; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * (1.06f + i * 0.11f));
                float far = (60 + i % 3 * 18) * go, tail = far * (0.35f + time * 0.6f);
                best = MathF.Max(best, Glow.Streak(px, y + 2, cos * tail, sin * tail * 0.8f, cos * far, sin * far * 0.8f + 40 * time * time, 4.5f * (1 - time)));
            }
            return best;
        });
        return Glow.Over(Dust(time), light);
    }

    /// <summary>White, with a thin yellow rim that is torn otherwise each time.</summary>
    static float Flash(float x, float y, float r, float torn)
    {
        float off = MathF.Sqrt(x * x + y * y) / (r * (1 + 0.3f * Noise.At(MathF.Atan2(y, x) * 3.2f, torn)));
        return off > 1 ? 0 : off > 0.84f ? 0.5f : off > 0.7f ? 0.7f : 1;
    }

    /// <summary>The dust of something that lands, twice as large as under a hero's feet.</summary>
    static SKBitmap Dust(float time)
    {
        using var wreath = Blasts.Wreath(time, soot);
        var large = new SKBitmap(220, 134, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        using var canvas = new SKCanvas(large);
        canvas.DrawBitmap(wreath, SKRect.Create(0, 34, 220, 86));
        return large;
    }

    /// <summary>Shutters, bolts and panes, thrown off when the lamp wakes further.</summary>
    static SKBitmap Shed(float time)
    {
        const int size = 220;
        float go = MathF.Sqrt(time);
        var s = new Sketch(size, size, originX: 110, originY: 100).Flat(0.1f);
        for (int i = 0; i < 14; i++)
        {
            float a = i * 2.4f, far = 18 + (60 + i % 4 * 11) * go, x = MathF.Cos(a) * far, y = MathF.Sin(a) * far * 0.8f + 62 * time * time,
                r = (13 - i % 3 * 3) * (1 - time * 0.55f);
            s.Turn(i * 47 + time * 300, x, y).Layer();
            if (i % 3 == 0) s.Shape(Copper, x - r, y - 4, x + r, y - 4, x + r, y + 4, x - r, y + 4);
            else if (i % 3 == 1) s.Blade(Effects.Air, x - r * 0.6f, y, x + r * 0.7f, y, 4);
            else s.Ball(Gold, x, y, r * 0.4f, r * 0.4f);
            s.ResetTransform();
        }
        var flash = Glow.Heat(size, size, Effects.Thunder, (x, y) => time > 0.25f ? 0 : Flash(x, y + 10, 50 + 170 * time, 7));
        return Glow.Over(flash, s.Finish());
    }

    /// <summary>What can be seen of it in the shaft: a gleam, then a glance.</summary>
    static SKBitmap Glint(int more)
    {
        var s = new Sketch(120, 60, originX: 60, originY: 30).Flat(0.3f);
        Ramp dim = Eye.Toward("#1c1024", more == 0 ? 0.35 : 0.3);
        if (more == 0) return s.Patch(dim, 1, -26, 0, 0, -5, 26, 0, 0, 6).Patch(dim, 2, -16, 0, 0, -2, 16, 0, 0, 3).Finish(false);
        return s.Patch(dim, 0, -42, 0, 0, -21, 42, 0, 0, 21).Patch(dim, 2, -36, 0, 0, -16, 36, 0, 0, 16).Patch(dim, 3, -16, 0, 0, -14, 16, 0, 0, 14)
            .Patch(Deep, 0, -4, 0, 0, -13, 4, 0, 0, 13).Finish(false);
    }
}
