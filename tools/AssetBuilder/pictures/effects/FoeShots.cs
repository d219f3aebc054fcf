using static Materials;

/// <summary>
/// What enemies throw and spit. The hero's magic is light without a line around a white heart; theirs has a dark heart, a bright rim that blinks, and
/// a hard line, so that nobody takes one for the other in a crowd. Everything points right; time loops from 0 to 1.
/// </summary>
public static class FoeShots
{
    public const int Width = 56, Height = 40, X = 38, Y = 20, SurgeRadius = 42;

    static readonly Ramp heart = new("#160c28", "#241438", "#34183c", "#4c2048", "#743458", "#b05c78");

    static Sketch New() => new(Width, Height, originX: X, originY: Y);

    // The rim jumps between two tones.
    static Sketch Core(Sketch s, Ramp ramp, float r, float time) => s.Layer().Lighten((int)(time * 4) % 2 + 1).Ball(ramp, 0, 0, r, r).Layer(true)
        .Ball(heart, 0.6f, 0.4f, r * 0.62f, r * 0.62f);

    /// <summary>A coal that drags three rags of fire.</summary>
    public static SKBitmap Fire(float time)
    {
        var s = New();
        for (int i = -1; i <= 1; i++)
        {
            float wave = MathF.Sin(time * MathF.Tau + i * 2) * 3;
            s.Layer(true).Strand(Effects.Flame, 4.6f, 0.5f, -3, i * 4, -13, i * 6 + wave, -26 + MathF.Abs(i) * 6, i * 8 - wave);
        }
        return Core(s, Effects.Flame, 8, time).Finish();
    }

    /// <summary>A wheel of splinters.</summary>
    public static SKBitmap Ice(float time)
    {
        var s = New();
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos((i + time) * MathF.Tau / 5);
            s.Layer().Blade(Effects.Frost, cos * 3, sin * 3, cos * 15, sin * 15, 3.4f, 4);
        }
        return Core(s, Effects.Frost, 6, time).Finish();
    }

    /// <summary>Two sickles of wind round nothing.</summary>
    public static SKBitmap Wind(float time)
    {
        var s = New();
        var leaf = Ramp.Of("#7cd0a0");
        for (int i = 0; i < 2; i++)
            s.ResetTransform().Layer().Turn(time * 180 + i * 180, 0, 0).Strand(leaf, 1, 4, 3, -2, 10, -7, 11, -14).Strand(leaf, 4, 0.4f, 11, -14, 4, -17, -6, -13);
        return Core(s.ResetTransform(), leaf, 4.6f, time).Finish();
    }

    /// <summary>An eye that has left its owner.</summary>
    public static SKBitmap Dark(float time)
    {
        var s = New();
        for (int i = 0; i < 3; i++) s.Layer(true).Strand(Effects.Shade, 3.4f, 0.5f, -5, i * 4 - 4, -13, i * 5 - 5 + MathF.Sin(time * MathF.Tau + i) * 4, -23, i * 6 - 6);
        s.Layer().Lighten((int)(time * 4) % 2).Ball(Effects.Shade, 0, 0, 9, 9).Layer(true).Ball(Linen, 1.6f, 0, 5.4f, 4.4f - (time > 0.8f ? 3 : 0));
        return s.Layer(true).Ball(heart, 3, 0, 2, 3.4f).Finish();
    }

    /// <summary>A blob that wobbles on its way and has bubbles inside. Only one that is turned to where it flies may leave drops behind.</summary>
    public static SKBitmap Spit(float time, Ramp juice, bool drips)
    {
        float wide = 1 + 0.16f * MathF.Sin(time * MathF.Tau);
        var s = New();
        if (drips) s.Ball(juice, -13, 1, 3, 2.6f).Ball(juice, -19, -2 + 2 * wide, 1.8f, 1.8f).Layer();
        return s.Ball(juice, 0, 0, 8.6f * wide, 7.6f / wide)
            .Layer(true).Ball(heart, 2, 1, 4.4f * wide, 3.6f / wide)
            .Stamp(juice, -5, -5, ".44\n44.\n4..").Finish();
    }

    /// <summary>Iron, still glowing behind.</summary>
    public static SKBitmap Iron(float time)
    {
        var s = New();
        for (int i = 0; i < 3; i++) s.Layer(true).Ball(Effects.Dust, -12 - i * 6 - time * 4, MathF.Sin(i * 2.2f + time * MathF.Tau) * 2, 5 - i * 1.3f, 4.4f - i * 1.2f);
        return s.Layer().Lighten((int)(time * 4) % 2).Ball(Effects.Flame, -1.6f, 0, 9, 9).Lighten(0).Layer(true).Ball(Ramp.Of("#4c4a68"), 1, 0, 8.6f, 8.6f)
            .Stamp(Steel, -4, -5, ".34\n34.\n3..").Finish();
    }

    /// <summary>A bomb with its maker's grin on it; it turns over as it flies.</summary>
    public static SKBitmap Bomb(float time)
    {
        var s = New().Turn(time * 360, 0, 0).Strand(Linen, 1, 1, 0, -9, 3, -13, 7, -13).Layer().Ball(Effects.Flame, 8, -13, 2.6f, 2.6f).Layer();
        return s.Ball(Ramp.Of("#8c3c4c"), 0, 0, 9.6f, 9.6f).Layer(true).Ball(heart, 0, 0, 6.8f, 6.8f).Facet(Linen, 4, -5, 0, 5, 0, 3, 4, -3, 4)
            .Facet(Linen, 4, -4, -4, -1, -2, -4, -1).Facet(Linen, 4, 4, -4, 1, -2, 4, -1).Finish();
    }

    /// <summary>A lump of rock that is about to melt.</summary>
    public static SKBitmap Magma(float time)
    {
        var s = New().Strand(Effects.Flame, 5, 0.5f, -3, 0, -13, MathF.Sin(time * MathF.Tau) * 3, -24, -1).Layer().Turn(time * 90, 0, 0);
        return s.Shape(Ramp.Of("#6c5c68"), -8, -5, -2, -9, 6, -8, 9, -1, 6, 7, -2, 9, -9, 4).Strand(Effects.Flame, 1.2f, 1, -7, 1, -1, -1, 2, -7)
            .Strand(Effects.Flame, 1.2f, 1, -1, -1, 3, 3, 7, 2).Finish();
    }

    /// <summary>A splinter of gem with a shadow in it.</summary>
    public static SKBitmap Gem(float time)
    {
        var rose = Ramp.Of("#f07cc0");
        return New().Lighten((int)(time * 4) % 2).Facet(rose, 3, -11, 0, 0, -7, 14, 0).Facet(rose, 1, -11, 0, 14, 0, 0, 7).Lighten(0)
            .Facet(heart, 1, -4, 0, 1, -3.4f, 7, 0, 1, 3.4f).Finish();
    }

    /// <summary>The circle in which a roar will break, red like any warning: it fills up until then. It lies on the floor.</summary>
    public static SKBitmap Surge(float time) => Glow.Paint(2 * SurgeRadius + 4, 2 * SurgeRadius + 4, (x, y) =>
    {
        float far = MathF.Sqrt(x * x + y * y);
        if (far > SurgeRadius) return default;
        if (far > SurgeRadius - 3) return SKColor.Parse("#ff7050");
        return SKColor.Parse("#f02c38").WithAlpha((byte)(far < SurgeRadius * time ? 70 + 70 * time : 40));
    });

    /// <summary>A roar in three rings.</summary>
    public static SKBitmap Roar(float time)
    {
        var s = New();
        for (int i = 2; i >= 0; i--)
        {
            float x = 4 - i * 9 + time * 3, high = 13 - i * 3.4f;
            s.Layer().Strand(i == 0 ? Effects.Holy : Jade, 0.6f, 3 - i * 0.5f, x - 5, -high, x + 3, -high * 0.6f, x + 6, 0)
                .Strand(i == 0 ? Effects.Holy : Jade, 3 - i * 0.5f, 0.6f, x + 6, 0, x + 3, high * 0.6f, x - 5, high);
        }
        return s.Finish();
    }
}
