namespace Engine;

public static class Curves
{
    /// <summary>The share of the way at a share of the time, both 0 to 1; some curves swing beyond.</summary>
    public static float At(this Curve curve, float time)
    {
        if (curve == Curve.Unset) curve = Curve.OutQuad;
        if (curve == Curve.Linear) return time;
        if (curve >= Curve.Flash) return Flash(curve, time);
        if (time <= 0) return 0;
        if (time >= 1) return 1;
        var family = curve - (curve - Curve.InSine) % 3; // named by the first of its three
        return (curve - family) switch
        {
            0 => In(family, time),
            1 => 1 - In(family, 1 - time),
            _ => time < 0.5f ? In(family, time * 2) / 2 : 1 - In(family, 2 - time * 2) / 2,
        };
    }

    static float In(Curve family, float t) => family switch
    {
        Curve.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Curve.InQuad => t * t,
        Curve.InCubic => t * t * t,
        Curve.InQuart => t * t * t * t,
        Curve.InQuint => t * t * t * t * t,
        Curve.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Curve.InCirc => 1 - MathF.Sqrt(1 - t * t),
        Curve.InElastic => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        Curve.InBack => t * t * (2.70158f * t - 1.70158f),
        _ => 1 - Bounce(1 - t),
    };

    /// <summary>How a ball comes to rest: it falls and hops three times, ever lower.</summary>
    public static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t - 1.5f / 2.75f) * (t - 1.5f / 2.75f) + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t - 2.25f / 2.75f) * (t - 2.25f / 2.75f) + 0.9375f,
        _ => 7.5625f * (t - 2.625f / 2.75f) * (t - 2.625f / 2.75f) + 0.984375f,
    };

    static float Flash(Curve curve, float t)
    {
        float there = 1 - MathF.Abs(2 * t - 1);
        return curve switch
        {
            Curve.InFlash => there * t,
            Curve.OutFlash => there * (1 - t),
            Curve.InOutFlash => there * there,
            _ => there,
        };
    }
}
