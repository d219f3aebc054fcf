using static System.MathF;

namespace app;

/// <summary>The game's own curves: the value at time t of a move that starts at b, changes by c and lasts d. Times beyond the end go on along the formula.</summary>
public static class Easing
{
    const float Swing = 1.70158f, WideSwing = Swing * 1.525f;

    public static float ease(EaseCurve curve, EaseMode mode, float t, float b, float c, float d) => curve switch
    {
        EaseCurve.Quad => b + c * Power(2, mode, t, d),
        EaseCurve.Cubic => b + c * Power(3, mode, t, d),
        EaseCurve.Quint => b + c * Power(5, mode, t, d),
        EaseCurve.Expo => b + c * Expo(mode, t, d),
        EaseCurve.Circ => b + c * Circ(mode, t / d),
        EaseCurve.Back => b + c * Back(mode, t / d),
        EaseCurve.Elastic => b + c * Elastic(mode, t / d, d),
        EaseCurve.Bounce => b + c * Bounce(mode, t / d),
        _ => b + c * Sine(mode, t / d),
    };

    static float Sine(EaseMode mode, float u) => mode switch
    {
        EaseMode.EaseInOut => (1 - Wave(u * Math.PI)) / 2,
        EaseMode.EaseOut => (float)Math.Sin(u * Math.PI / 2),
        _ => 1 - Wave(u * Math.PI / 2),
    };

    static float Wave(double angle) => (float)Math.Cos(angle);

    static float Power(int power, EaseMode mode, float t, float d)
    {
        float u = t / d, v = u * 2;
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => Raise(v, power) / 2,
            EaseMode.EaseInOut => Mirrored(v - 2, power) / 2 + 0.5f,
            EaseMode.EaseOut => Mirrored(u - 1, power),
            _ => Raise(u, power),
        };
    }

    static float Raise(float x, int power) => power switch { 2 => x * x, 3 => x * x * x, _ => x * x * x * x * x };

    static float Mirrored(float w, int power) => power == 2 ? 1 - w * w : 1 + Raise(w, power);

    static float Expo(EaseMode mode, float t, float d)
    {
        float u = t / d, v = u * 2;
        if (mode != EaseMode.EaseOut && t == 0) return 0;
        if (mode is EaseMode.EaseOut or EaseMode.EaseInOut && t == d) return 1;
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => Two(10 * (v - 1)) / 2,
            EaseMode.EaseInOut => 1 - Two(-10 * (v - 1)) / 2,
            EaseMode.EaseOut => 1 - Two(-10 * u),
            _ => Two(10 * (u - 1)),
        };
    }

    static float Two(float power) => (float)Math.Pow(2, power);

    static float Circ(EaseMode mode, float u)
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

    static float Back(EaseMode mode, float u)
    {
        float v = u * 2;
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => Overshoot(v, -WideSwing) / 2,
            EaseMode.EaseInOut => 1 + Overshoot(v - 2, WideSwing) / 2,
            EaseMode.EaseOut => 1 + Overshoot(u - 1, Swing),
            _ => Overshoot(u, -Swing),
        };
    }

    static float Overshoot(float x, float swing) => x * x * ((Abs(swing) + 1) * x + swing);

    static float Elastic(EaseMode mode, float u, float d)
    {
        float v = u * 2;
        if (u == 0) return 0;
        if (u == 1) return 1;
        float period = (mode == EaseMode.EaseInOut ? 0.45000002f : 0.3f) * d;
        float Ring(float at) => (float)Math.Sin((at * d - period / 4) * Math.Tau / period);
        return mode switch
        {
            EaseMode.EaseInOut when v < 1 => -Two(10 * (v - 1)) * Ring(v - 1) / 2,
            EaseMode.EaseInOut => 1 + Two(-10 * (v - 1)) * Ring(v - 1) / 2,
            EaseMode.EaseOut => 1 + Two(-10 * u) * Ring(u),
            _ => -Two(10 * (u - 1)) * Ring(u - 1),
        };
    }

    static float Bounce(EaseMode mode, float u) => mode switch
    {
        EaseMode.EaseInOut when u < 0.5f => (1 - Fall(1 - 2 * u)) / 2,
        EaseMode.EaseInOut => (1 + Fall(2 * u - 1)) / 2,
        EaseMode.EaseOut => Fall(u),
        _ => 1 - Fall(1 - u),
    };

    static float Fall(float u) => u switch
    {
        < 4 / 11f => 7.5625f * u * u,
        < 8 / 11f => 7.5625f * (u - 6 / 11f) * (u - 6 / 11f) + 0.75f,
        < 10 / 11f => 7.5625f * (u - 9 / 11f) * (u - 9 / 11f) + 0.9375f,
        _ => 7.5625f * (u - 21 / 22f) * (u - 21 / 22f) + 0.984375f,
    };
}
