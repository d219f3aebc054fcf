namespace app;

/// <summary>The shape of every attack and body: a radius around a segment, or around its first point alone.</summary>
public struct Capsule2D(Vector2 p0, Vector2 p1, float radius, bool isSphere)
{
    public Vector2 p0 = p0, p1 = p1;
    public float radius = radius;
    public bool isSphere = isSphere;

    public void rotate(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        p0 = new(p0.X * cos - p0.Y * sin, p0.X * sin + p0.Y * cos);
        p1 = new(p1.X * cos - p1.Y * sin, p1.X * sin + p1.Y * cos);
    }

    public void flipX() => (p0.X, p1.X) = (-p0.X, -p1.X);

    /// <summary>The other one counts as the circle around its first point. Touching is enough.</summary>
    public readonly bool intersects(in Capsule2D other) => touches(other.p0, other.radius);

    public readonly bool intersectsCircle(Vector3 point, float r) => touches(new(point.X, point.Y), r);

    readonly bool touches(Vector2 point, float r)
    {
        float distance = isSphere ? Vector2.DistanceSquared(point, p0) : GeometryUtil.pointSegmentDistanceSQ(point, p0, p1);
        return distance <= (radius + r) * (radius + r);
    }
}
