using static Materials;
using static Winchwork;

/// <summary>
/// How the shutters round the eye are held: the two on each side by their degrees above the horizon, then how far they reach, and how far the
/// uppermost and the lowest one do. Shut tells how far the lids are closed, from 0 to 1; what is lit is about to strike, what is warm is a lamp and
/// nothing else.
/// </summary>
public readonly record struct EyePose(float Upper, float Lower, float Reach, float Top, float Bottom, float Shut = 0, bool Lit = false, bool Warm = false);

/// <summary>
/// What the tower had on its rope: an eye in the burner of the greatest lamp of all, between six shutters that were made to hide its light. The eye's
/// middle is 42 above the origin. Shutters lie behind the eye, burner and lids before it.
/// </summary>
public static class WinchEye
{
    public const int X = 120, Y = 172, High = 42, Strands = 8;
    const int width = 240, height = 300;

    static readonly Ramp shutter = Ramp.Of("#5c70b8");

    static Sketch Begin() => new Sketch(width, height, originX: X, originY: Y - High).Flat(0.15f);

    public static SKBitmap Shutters(EyePose p)
    {
        var s = Begin();
        // The ring by which it hangs.
        s.Layer().Ball(Gold, 0, -56, 9, 9).Hole(0, -56, 4, 4);
        Blade(270, p.Bottom);
        Blade(90, p.Top);
        foreach (int side in new[] { 0, 180 })
        {
            Blade(side == 0 ? p.Lower : 180 - p.Lower, p.Reach);
            Blade(side == 0 ? p.Upper : 180 - p.Upper, p.Reach);
        }
        return s.Layer().Ball(Deep, 0, 0, 42, 42).Finish();

        void Blade(float degrees, float far)
        {
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            bool isLight = 0.5f * sin + 0.68f * cos >= 0;
            s.Turn(-degrees, 0, 0).Layer().Shape(shutter, 24, -12, far - 12, -21, far, -8, far, 8, far - 12, 21, 24, 12).Inside()
                .Facet(shutter, isLight ? 3 : 1, 24, -12, far - 12, -21, far, -8, far, 0, 24, 0)
                .Facet(shutter, isLight ? 1 : 3, 24, 12, far - 12, 21, far, 8, far, 0, 24, 0);
            for (float x = far - 24; x > 44; x -= 9) s.Facet(shutter, 0, x, -22, x + 2, -22, x + 2, 22, x, 22);
            s.Facet(Gold, isLight ? 3 : 2, far - 16, -20, far - 12, -21, far, -8, far, 8, far - 12, 21, far - 16, 20, far - 5, 7, far - 5, -7);
            if (p.Lit) s.Crack(Eye, 3.4f, far - 2, 0, far * 0.8f, 2, far * 0.68f, -2, 40, 0);
            s.Turn(degrees, 0, 0);
        }
    }

    /// <summary>The burner with the lids, open in the middle.</summary>
    public static SKBitmap Burner(EyePose p)
    {
        var s = Begin();
        s.Layer().Ball(Gold, 0, 0, 44, 44).Inside().Ball(Iron, 0, 0, 39, 39);
        for (int i = 0; i < 12; i++) s.Turn(30, 0, 0).Stamp(Gold, 40, -1, "43\n31");
        s.ResetTransform().Hole(0, 0, 34, 34);
        if (p.Shut > 0.02f)
        {
            float upper = float.Lerp(-34, 3, p.Shut), lower = float.Lerp(34, 3, p.Shut);
            s.Layer().Blob(shutter, -36, 0, -25, -26, 0, -36, 25, -26, 36, 0, 18, upper + 5, 0, upper + 8, -18, upper + 5).Inside();
            for (int i = 1; i < 4; i++) s.Stroke(-1, -32, -i * 9 + 4, 0, -i * 9 + 9, 32, -i * 9 + 4);
            s.Layer().Blob(shutter, -36, 2, -18, lower - 2, 0, lower + 1, 18, lower - 2, 36, 2, 25, 26, 0, 36, -25, 26).Inside()
                .Stroke(-1, -28, 20, 0, 25, 28, 20);
        }
        return s.Finish();
    }

    /// <summary>It follows the hero about. In the end it is a flame.</summary>
    public static SKBitmap Ball(bool isWarm)
    {
        var s = new Sketch(80, 80, originX: 40, originY: 40).Flat(0.1f);
        if (isWarm)
        {
            s.Ball(Effects.Holy, 0, 0, 33, 33).Inside();
            foreach (var (tone, r) in new[] { (2, 27), (3, 20) }) s.Patch(Effects.Holy, tone, 0, -r, r, 0, 0, r, -r, 0);
            return s.Patch(Effects.Flame, 3, 0, -20, 10, 4, 0, 14, -10, 4).Patch(Effects.Holy, 4, 0, -9, 5, 6, 0, 11, -5, 6).Finish();
        }
        s.Ball(Ramp.Of("#f0d8f0", 0.8), 0, 0, 33, 33).Inside();
        // Veins, a burning iris, and a slit.
        foreach (int i in new[] { 0, 1, 2, 3, 4, 5, 6 }) s.Turn(51, 0, 0).Stroke(-1, 19, 0, 25, 3, 32, 1);
        s.ResetTransform().Patch(Eye, 1, 0, -20, 20, 0, 0, 20, -20, 0).Patch(Eye, 2, 0, -18, 18, 0, 0, 18, -18, 0).Patch(Eye, 3, 0, -13, 13, 0, 0, 13, -13, 0)
            .Patch(Deep, 0, 0, -17, 5, 0, 0, 17, -5, 0);
        return s.Stamp(Eye, -15, -17, ".444.\n4444.\n444..\n.4...").Stamp(Eye, 8, 8, ".4\n4.").Finish();
    }

    /// <summary>Loose ropes below the burner, each with what it had tied up; time loops from 0 to 1.</summary>
    public static SKBitmap Ropes(float time)
    {
        var s = Begin();
        foreach (var (x, length, late) in new[] { (-34, 92, 0f), (34, 84, 0.35f), (-18, 118, 0.6f), (18, 108, 0.85f) })
        {
            float Sway(float share) => x * (1 + share * 0.6f) + MathF.Sin((time + late - share * 0.4f) * MathF.Tau) * 13 * share;
            float foot = 26 + length, end = Sway(1);
            s.Cable(3.4f, x * 0.8f, 24, Sway(0.35f), 26 + length * 0.35f, Sway(0.7f), 26 + length * 0.7f, end, foot);
            if (x == 34) s.Layer().Shape(Gold, end - 4, foot - 2, end + 4, foot - 2, end + 9, foot + 13, end - 9, foot + 13).Layer()
                .Ball(Gold, end, foot + 15, 3, 3);
            else if (x == -34) s.Layer().Strand(Iron, 3.4f, 2, end, foot, end, foot + 9, end + 6, foot + 16, end + 12, foot + 9, end + 11, foot + 4);
            else s.Layer(true).Ball(Rope, end, foot, 5.5f, 5).Layer().Strand(Rope, 2, 0.6f, end - 2, foot + 3, end - 5, foot + 12)
                .Strand(Rope, 2, 0.6f, end + 2, foot + 3, end + 4, foot + 13);
        }
        return s.Finish();
    }

    /// <summary>One piece of the long tail, from thick to thin: its upper end looks at the piece before. The last one is a plumb.</summary>
    public static SKBitmap Tail(int piece)
    {
        float r = 11 - piece * 0.9f;
        var s = new Sketch(50, 50, originX: 25, originY: 25).Flat(0.1f);
        if (piece == Strands - 1)
            return s.Layer().Shape(Iron, -8, -8, 8, -8, 10, 2, 0, 20, -10, 2).Layer().Facet(Gold, 3, -9, -9, 9, -9, 9, -5, -9, -5).Finish();
        s.Cable(r, 0, -10, 0, 10);
        if (piece % 2 == 0) foreach (int side in new[] { -1, 1 }) s.Layer().Blade(Iron, side * (r - 3), -4, side * (r + 11), 5, 4);
        return s.Layer(true).Facet(Gold, 2, -r - 1, 3, r + 1, 3, r + 1, 8, -r - 1, 8).Facet(Gold, 3, -r - 1, 3, r - 3, 3, r - 3, 5, -r - 1, 5).Finish();
    }
}
