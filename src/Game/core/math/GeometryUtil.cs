namespace app;

public static class GeometryUtil
{
    public static float pointSegmentDistanceSQ(Vector2 p, Vector2 a, Vector2 b)
    {
        var ab = b - a;
        if (Vector2.Dot(ab, p - a) < float.Epsilon) return Vector2.DistanceSquared(p, a);
        if (Vector2.Dot(ab, b - p) < float.Epsilon) return Vector2.DistanceSquared(p, b);
        float across = (a.X - p.X) * ab.Y - (a.Y - p.Y) * ab.X;
        return across * across / ab.LengthSquared();
    }
}
