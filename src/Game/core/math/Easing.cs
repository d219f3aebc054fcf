using static System.MathF;

namespace app;

/// <summary>
/// The game's own curves: the value at time t of a move that starts at b, changes by c and lasts d. Times beyond the end go on along the formula.
/// </summary>
public static class Easing
{
    const float Swing = 1.70158f, WideSwing = Swing * 1.525f;

    public static float ease(EaseCurve curve, EaseMode mode, float t, float b, float c, float d) => curve switch
    {
        EaseCurve.Quad => b + c * power(2, mode, t, d),
        EaseCurve.Cubic => b + c * power(3, mode, t, d),
        EaseCurve.Quint => b + c * power(5, mode, t, d),
        EaseCurve.Expo => b + c * expo(mode, t, d),
        EaseCurve.Circ => b + c * circ(mode, t / d),
        EaseCurve.Back => b + c * back(mode, t / d),
        EaseCurve.Elastic => b + c * elastic(mode, t / d, d),
        EaseCurve.Bounce => b + c * bounce(mode, t / d),
        _ => b + c * sine(mode, t / d),
    };

    static float sine(EaseMode mode, float u) => mode switch
    {
        EaseMode.EaseInOut => (1 - wave(u * Math.PI)) / 2,
        EaseMode.EaseOut => (float)Math.Sin(u * Math.PI / 2),
        _ => 1 - wave(u * Math.PI / 2),
    };

    static float wave(double angle) => (float)Math.Cos(angle);

    static float power(int power, EaseMode mode, float t, float d)
    {
        float u = t / d, v = u * 2;
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => raise(v, power) / 2,
            EaseMode.EaseInOut => mirrored(v - 2, power) / 2 + 0.5f,
            EaseMode.EaseOut => mirrored(u - 1, power),
            _ => raise(u, power),
        };
    }

    static float raise(float x, int power) => power switch { 2 => x * x, 3 => x * x * x, _ => x * x * x * x * x };

    static float mirrored(float w, int power) => power == 2 ? 1 - w * w : 1 + raise(w, power);

    static float expo(EaseMode mode, float t, float d)
    {
        float u = t / d, v = u * 2;
        if (mode != EaseMode.EaseOut && t == 0) return 0;
        if (mode is EaseMode.EaseOut or EaseMode.EaseInOut && t == d) return 1;
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => powerOfTwo(10 * (v - 1)) / 2,
            EaseMode.EaseInOut => 1 - powerOfTwo(-10 * (v - 1)) / 2,
            EaseMode.EaseOut => 1 - powerOfTwo(-10 * u),
            _ => powerOfTwo(10 * (u - 1)),
        };
    }

    static float powerOfTwo(float power) => (float)Math.Pow(2, power);

    static float circ(EaseMode mode, float u)
    {
        float v = u * 2;
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => (1 - Sqrt(1 - v * v)) / 2,
            EaseMode.EaseInOut => (1 + Sqrt(1 - (v - 2) * (v - 2))) / 2,
            EaseMode.EaseOut => Sqrt(1 - (u - 1) * (u - 1)),
            _ => 1 - Sqrt(1 - u * u),
        };
    }

    static float back(EaseMode mode, float u)
    {
        float v = u * 2;
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => overshoot(v, -WideSwing) / 2,
            EaseMode.EaseInOut => 1 + overshoot(v - 2, WideSwing) / 2,
            EaseMode.EaseOut => 1 + overshoot(u - 1, Swing),
            _ => overshoot(u, -Swing),
        };
    }

    static float overshoot(float x, float swing) => x * x * ((Abs(swing) + 1) * x + swing);

    static float elastic(EaseMode mode, float u, float d)
    {
        float v = u * 2;
        if (u == 0) return 0;
        if (u == 1) return 1;
        float period = (mode == EaseMode.EaseInOut ? 0.45000002f : 0.3f) * d;
        float ring(float at) => (float)Math.Sin((at * d - period / 4) * Math.Tau / period);
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => -powerOfTwo(10 * (v - 1)) * ring(v - 1) / 2,
            EaseMode.EaseInOut => 1 + powerOfTwo(-10 * (v - 1)) * ring(v - 1) / 2,
            EaseMode.EaseOut => 1 + powerOfTwo(-10 * u) * ring(u),
            _ => -powerOfTwo(10 * (u - 1)) * ring(u - 1),
        };
    }

    static float bounce(EaseMode mode, float u) => mode switch
    {
        EaseMode.EaseInOut when u < 0.5f => (1 - Curves.Bounce(1 - 2 * u)) / 2,
        EaseMode.EaseInOut => (1 + Curves.Bounce(2 * u - 1)) / 2,
        EaseMode.EaseOut => Curves.Bounce(u),
        _ => 1 - Curves.Bounce(1 - u),
    };
}
