namespace Engine;

/// <summary>What a camera sees: how the world comes onto the picture, and which way is far.</summary>
public readonly record struct View(Matrix4x4 Matrix, Vector3 Eye, Vector3 Forward, Vector3 Up, Vector3 Rise)
{
    public Vector3 Right => Vector3.Cross(Up, Forward);

    /// <summary>How far away something stands. Its height doesn't count, so who jumps keeps his row.</summary>
    public float Distance(Vector3 point)
    {
        var foot = point - Rise * MathF.Max(0, Vector3.Dot(point, Rise));
        return Vector3.Dot(foot - Eye, Forward);
    }

    /// <summary>The line of sight through a point of the picture, counted from -1 to 1, right and up.</summary>
    public (Vector3 Origin, Vector3 Direction) Ray(Vector2 point)
    {
        Matrix4x4.Invert(Matrix, out var back);
        Vector4 near = Vector4.Transform(new Vector3(point, 0), back), far = Vector4.Transform(new Vector3(point, 1), back);
        Vector3 origin = near.AsVector3() / near.W;
        return (origin, Vector3.Normalize(far.AsVector3() / far.W - origin));
    }

    /// <summary>Where that line meets the ground: the play field, or a map that lies in x and z.</summary>
    public Vector3 OnGround(Vector2 point)
    {
        var (origin, direction) = Ray(point);
        return origin - direction * (Vector3.Dot(origin, Rise) / Vector3.Dot(direction, Rise));
    }

    /// <summary>Whether anything within a reach around the point may be in the picture.</summary>
    public bool Sees(Vector3 point, float reach)
    {
        var at = Vector4.Transform(point, Matrix);
        return MathF.Abs(at.X) < at.W + reach * Zoom.X && MathF.Abs(at.Y) < at.W + reach * Zoom.Y;
    }

    Vector2 Zoom { get; } = new(
        new Vector3(Matrix.M11, Matrix.M21, Matrix.M31).Length() + new Vector3(Matrix.M14, Matrix.M24, Matrix.M34).Length(),
        new Vector3(Matrix.M12, Matrix.M22, Matrix.M32).Length() + new Vector3(Matrix.M14, Matrix.M24, Matrix.M34).Length());
}
