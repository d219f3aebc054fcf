/// <summary>
/// An ultimate skill begins, for each class in one great shape behind him. A quarter of the time the light runs in to his feet; then it strikes, holds and tears.
/// </summary>
public static class Ultimates
{
    public const float X = 96, Y = 136;

    const int Width = 192, Height = 184;
    const float Foot = 44, Gathers = 0.25f;

    /// <summary>The fighter: one huge flame stands up.</summary>
    public static SKBitmap Blaze(float time) => Draw(time, Skills.Blood, (x, up, strike) =>
    {
        float high = 108 * MathF.Min(1, 0.75f + strike * 2), wear = MathF.Max(0, strike * 1.6f - 0.6f), share = up / high;
        if (share is < -0.08f or > 1) return 0;
        float lean = 9 * MathF.Sin(share * 5 - strike * 11) * share, lick = Noise.At(x * 0.09f + 7, share * 5 - strike * 7),
            half = 46 * MathF.Pow(1 - MathF.Max(0, share), 0.8f) * (0.62f + 0.9f * MathF.Max(0, share)) * (1 - wear * 0.75f) + 9 * lick * share;
        float off = MathF.Abs(x - lean) / MathF.Max(0.5f, half);
        return off > 1 || lick < wear * 2.2f - 1.2f ? 0 : 1.1f - off * 0.55f - share * 0.3f - wear * 0.35f;
    });

    /// <summary>The warrior: a sword as high as a house comes down and stands in the ground.</summary>
    public static SKBitmap Sword(float time)
    {
        float falls = time < Gathers ? 1 - time / Gathers : 0;
        return Draw(time, Effects.Holy, (x, up, strike) =>
        {
            up -= falls * falls * 110;
            float wear = MathF.Max(0, strike * 2 - 1), side = MathF.Abs(x) * (1 + wear * 2);
            if (up < -4 || wear > 0 && Noise.At(x * 0.2f, up * 0.12f) < wear * 2 - 1) return 0;
            if (up < 72) return side > MathF.Min(12, 5 + up * 0.35f) ? 0 : side < 2 ? 0.5f : x < 0 ? 1 : 0.7f;
            if (up < 80) return side > 32 - MathF.Abs(up - 76) ? 0 : up > 77 ? 0.75f : 0.35f;
            if (up < 98) return side > 4 ? 0 : (int)(up / 4) % 2 == 0 ? 0.6f : 0.3f;
            return MathF.Sqrt(x * x + (up - 102) * (up - 102)) < 7 - wear * 7 ? 0.8f : 0;
        }, alwaysShown: true);
    }

    /// <summary>The wizard: eight pillars of light rise from the points of his star.</summary>
    public static SKBitmap Pillars(float time) => Draw(time, Skills.Violet, (x, up, strike) =>
    {
        float heat = 0, wear = MathF.Max(0, strike * 1.7f - 0.7f);
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 8);
            float foot = -sin * 26, high = (sin < 0 ? 92 : 34) * MathF.Min(1, 0.6f + strike * 3) * (1 - 0.25f * MathF.Abs(cos)), above = up - foot - wear * high,
                half = (sin < 0 ? 8 : 5) * (1 - wear) * MathF.Min(1, (high - up + foot) / 26), off = MathF.Abs(x - cos * 66);
            if (above > 0 && off < half) heat = MathF.Max(heat, (off < half * 0.5f ? 1 : 0.66f) - (sin < 0 ? 0 : 0.15f));
        }
        float v = up * 2.2f, r = MathF.Sqrt(x * x + v * v);
        return MathF.Max(heat, MathF.Abs(r - 70) < 3 * (1 - wear) ? 0.75f : 0);
    });

    /// <summary>The traveller: a clock stands behind him, its hands fly round and stop.</summary>
    public static SKBitmap Clock(float time) => Draw(time, Effects.Frost, (x, up, strike) =>
    {
        float y = up - 52, r = MathF.Sqrt(x * x + y * y) / (50 * MathF.Min(1, 0.85f + strike * 2)), turn = MathF.Atan2(x, y) / MathF.Tau + 1,
            wear = MathF.Max(0, strike * 2 - 1), spin = MathF.Pow(MathF.Max(0, 1 - strike * 2.6f), 2), tick = MathF.Abs(turn * 12 % 1 - 0.5f);
        if (r > 1 || (turn + 0.02f) % 1 < wear) return 0;
        if (r > 0.91f) return 1;
        if (r is > 0.7f and < 0.85f && tick > 0.42f) return 0.85f;
        if (r < 0.09f || Hand(1 - spin * 2, 0.045f, 0.66f)) return 1;
        return Hand(0.84f - spin * 0.4f, 0.075f, 0.44f) ? 0.85f : r is > 0.86f and < 0.89f ? 0.35f : 0;

        bool Hand(float at, float half, float length) => r < length && MathF.Abs((turn - at + 3.5f) % 1 - 0.5f) * MathF.Tau * r < half;
    });

    static SKBitmap Draw(float time, Ramp ramp, Func<float, float, float, float> shape, bool alwaysShown = false) => Glow.Heat(Width, Height, ramp, (x, y) =>
    {
        float foot = y - Foot, v = foot * 2.3f, gather = time / Gathers, strike = (time - Gathers) / (1 - Gathers), heat = 0;
        if (strike >= 0 || alwaysShown) heat = shape(x, -foot, MathF.Max(0, strike));
        if (strike < 0) return MathF.Max(heat, Gather(x, v, gather));
        float go = 1 - MathF.Pow(1 - strike, 3);
        heat = MathF.Max(heat, strike < 0.6f ? Glow.RingHeat(x, v, 24 + 68 * go, 26 * (1 - strike * 1.6f)) : 0);
        for (int i = 0; i < 14 && strike < 0.5f; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14 + 0.2f);
            float far = 40 + 54 * go, tail = far - 26 * (1 - strike * 2);
            heat = MathF.Max(heat, Glow.Streak(x, foot + 12 * go, cos * tail, sin * tail * 0.44f, cos * far, sin * far * 0.44f, 3.4f * (1 - strike * 2)));
        }
        return heat;
    });

    static float Gather(float x, float v, float gather)
    {
        float far = 88 - 66 * gather, heat = Glow.RingHeat(x, v, far, 3 + 7 * gather);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + gather * 0.5f);
            float near = far - 4 - i % 3 * 4, tail = MathF.Min(92, near + 26);
            heat = MathF.Max(heat, Glow.Streak(x, v, cos * tail, sin * tail, cos * near, sin * near, 2 + 2 * gather));
        }
        return heat;
    }
}
