namespace app;

/// <summary>Distances and angles on the floor: z never counts.</summary>
public static class VectorMath
{
    public static float distanceSQ(Vector3 a, Vector3 b) => MathUtil.lengthSQ(a, b);
    public static float distanceSQ2D(Vector3 a, Vector2 b) => (a.X - b.X) * (a.X - b.X) + (a.Y - b.Y) * (a.Y - b.Y);
    public static float distance2D(Vector3 a, Vector3 b) => MathF.Sqrt(distanceSQ(a, b));
    public static float angle(Vector3 v) => MathUtil.angle(v);

    /// <summary>One unit in a direction.</summary>
    public static Vector3 unit(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new(cos, sin, 0);
    }

    /// <summary>One unit on the straight way, also through the depth; nothing between two that stand in one place.</summary>
    public static Vector3 toward(Vector3 from, Vector3 to)
    {
        var way = to - from;
        float length = way.Length();
        return length > 0.00001f ? way / length : default;
    }

    public static Vector3 rotate(Vector3 v, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new(v.X * cos - v.Y * sin, v.X * sin + v.Y * cos, 0);
    }
}
