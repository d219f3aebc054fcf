namespace app;

/// <summary>
/// Numbers, and angles in radians counter-clockwise from +x. Unlike the library's, min and max give the second value when the first is not a number.
/// </summary>
public static class MathUtil
{
    public static float clamp(float x, float min, float max) => x < min ? min : x > max ? max : x;
    public static float min(float a, float b) => a < b ? a : b;
    public static float max(float a, float b) => a > b ? a : b;
    public static float square(float x) => x * x;
    public static float abs(float x) => MathF.Abs(x);
    public static float sqrt(float x) => MathF.Sqrt(x);
    public static float sin(float x) => MathF.Sin(x);
    public static float cos(float x) => MathF.Cos(x);
    public static float sign(float x) => x == 0 ? 0 : x > 0 ? 1 : -1;

    public static float toDegrees(float x) => x * 57.29578f;
    public static float toRadians(float x) => x * 0.017453292f;
    public static float timesPI(float x) => x * MathF.PI;
    public static float round1(float x) => (float)Math.Round((double)x, 1, MidpointRounding.AwayFromZero);

    public static float dot(Vector3 a, Vector3 b) => Vector3.Dot(a, b);
    public static float dot(float ax, float ay, float bx, float by) => ax * bx + ay * by;

    // Lengths lie on the floor: z never counts.
    public static float length(Vector3 v) => MathF.Sqrt(lengthSQ(v));
    public static float lengthSQ(Vector3 v) => v.X * v.X + v.Y * v.Y;
    public static float lengthSQ(Vector3 a, Vector3 b) => (a.X - b.X) * (a.X - b.X) + (a.Y - b.Y) * (a.Y - b.Y);

    public static float angle(Vector3 v) => angle(v.X, v.Y);

    /// <summary>By way of double: MathF.Atan2 ends in other digits from one C library to the next, and the same seed in another fight.</summary>
    public static float angle(float x, float y) => (float)Math.Atan2(y, x);

    /// <summary>The same direction from -pi to pi, both included.</summary>
    public static float wrapAngle(float a)
    {
        if (MathF.Abs(a) > 8 * MathF.Tau) a = float.IsFinite(a) ? MathF.IEEERemainder(a, MathF.Tau) : 0;
        while (a > MathF.PI) a -= MathF.Tau;
        while (a < -MathF.PI) a += MathF.Tau;
        return a;
    }

    /// <summary>The shorter turn from one angle to the other.</summary>
    public static float angleDelta(float from, float to) => wrapAngle(wrapAngle(to) - wrapAngle(from));

    /// <summary>One step towards an angle; within reach it is the angle itself, as it was given.</summary>
    public static float rotateToward(float from, float to, float step)
    {
        float delta = angleDelta(from, to);
        if (step >= MathF.Abs(delta)) return to;
        return wrapAngle(delta < 0 ? from - step : from + step);
    }

    public static float ease(float t, EaseMode mode, EaseCurve curve = EaseCurve.Sine) => Easing.ease(curve, mode, t, 0, 1, 1);
}
