/// <summary>
/// The shapes that the river grows round a wheel before it strikes, one for each attack, each with an outline of its own. They are drawn from the hub and
/// stand behind the wheel.
/// </summary>
public static class RiverArms
{
    public const int X = 96, Y = 96;

    public static readonly Ramp Ice = Ramp.Of("#9cd4f8", 1.2);

    static Sketch Begin() => new Sketch(192, 192, originX: X, originY: Y).Flat(0.1f);

    /// <summary>Icicles that hang overhead.</summary>
    public static SKBitmap Fangs()
    {
        var s = Begin();
        foreach (var (x, tip, half) in new[] { (-32f, 58f, 8f), (32f, 54f, 8f), (-17f, 78f, 10f), (18f, 73f, 10f), (0f, 94f, 13f) })
            s.Layer().Facet(Ice, 2, x - half, 0, x + half, 0, x, tip).Facet(Ice, 4, x - half, 0, x - half * 0.1f, 0, x, tip)
            .Facet(Ice, 1, x + half * 0.45f, 0, x + half, 0, x, tip);
        return s.Finish();
    }

    /// <summary>Two arms with the wheel in their elbow: it will come back.</summary>
    public static SKBitmap Boomerang()
    {
        var s = Begin();
        foreach (int side in new[] { -1, 1 })
            s.Layer().Shape(Ice, 0, 52, side * 34, 34, side * 70, -22, side * 88, -66, side * 62, -44, side * 32, -10, 0, -6)
                .Inside().Facet(Ice, 4, side * 34, 34, side * 70, -22, side * 88, -66, side * 60, -14, side * 26, 30)
                .Stroke(-2, side * 12, 18, side * 44, 2, side * 72, -42);
        return s.Finish();
    }

    /// <summary>
    /// Arms or teeth that whirl are too fast for the eye, which sees a disc of dark glass with a bright rim. White ones, each drawn by itself, would flash
    /// over the planks. Arms fly clockwise, teeth turn against it.
    /// </summary>
    public static SKBitmap Whirl(int teeth = 0) => Glow.Paint(192, 192, (x, y) =>
    {
        float far = MathF.Sqrt(x * x + y * y), angle = MathF.Atan2(teeth > 0 ? -y : y, x) / MathF.Tau + 1, late = (angle * 2 - far / 260) % 1,
            rim = teeth > 0 ? 66 + angle * teeth % 1 * 12 : 78;
        bool isTrail = (MathF.Abs(far - 62) < 1.2f && late > 0.35f) || (MathF.Abs(far - 50) < 1.2f && late > 0.6f);
        int tone = far > rim - 3 ? late > 0.6f ? 3 : 2 : isTrail ? 2 : late > 0.85f ? 1 : 0;
        return far > rim ? default : Effects.Frost.Tones[tone].WithAlpha((byte)(tone > 1 ? 230 : 90 + 100 * late));
    });

    /// <summary>Teeth that lean into the turn.</summary>
    public static SKBitmap Saw()
    {
        var s = Begin();
        for (int i = 0; i < 8; i++)
            s.ResetTransform().Turn(i * 45, 0, 0).Layer().Shape(Ice, -16, -30, -10, -50, -26, -76, 6, -62, 17, -44, 16, -28)
                .Inside().Facet(Ice, 4, -10, -50, -26, -76, 6, -62, -2, -54).Stroke(-2, -8, -40, -2, -54, -18, -70);
        return s.Finish();
    }

    /// <summary>Four lances round an eye: it is taking aim.</summary>
    public static SKBitmap Star()
    {
        var s = Begin();
        for (int i = 0; i < 8; i++)
        {
            float tip = i % 2 == 0 ? 90 : 54, half = i % 2 == 0 ? 12 : 8;
            s.ResetTransform().Turn(i * 45, 0, 0).Layer(i % 2 > 0).Facet(Ice, 2, -half, -26, 0, -tip, half, -26).Facet(Ice, 4, -half, -26, 0, -tip, 0, -26);
        }
        return s.Finish();
    }

    /// <summary>The eye itself, on the hub.</summary>
    public static SKBitmap Eye()
    {
        var s = Begin().Layer().Ball(Effects.Frost, 0, 0, 14, 14).Inside();
        foreach (var (tone, r) in new[] { (2, 11f), (3, 8f), (4, 5f) }) s.Patch(Effects.Frost, tone, 0, -r, r, 0, 0, r, -r, 0);
        return s.Finish();
    }

    /// <summary>Water that a spinning wheel throws off. The game lets it grow with the speed.</summary>
    public static SKBitmap Spray(float r) => Glow.Paint(160, 160, (x, y) =>
    {
        float far = MathF.Sqrt(x * x + y * y), angle = MathF.Atan2(y, x) / MathF.Tau * 5 + far / 46;
        float share = angle - MathF.Floor(angle), thick = 13 * (1 - share), off = MathF.Abs(far - r - share * 17);
        return off > thick * 0.5f || share > 0.86f ? default : Glow.Tone(Effects.Frost, 0.6f - off / thick * 0.5f - share * 0.3f);
    });
}
