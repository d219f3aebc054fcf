/*
 * Draws the outline of a capsule, or a full circle where its two ends fall together and give no
 * direction.
 */
namespace app.debug;

/// <summary>Two half circles and what joins them.</summary>
public sealed record DebugDrawCapsule(float time, Vector4 color, Capsule2D shape) : DebugDrawItem(time, color)
{
    public override void draw(Action<Vector3, Vector3> line)
    {
        if (shape.isSphere || shape.p0 == shape.p1)
        {
            drawArc(line, shape.p0, shape.radius);
            return;
        }
        float along = MathF.Atan2(shape.p1.Y - shape.p0.Y, shape.p1.X - shape.p0.X);
        // Each arc bulges away from the other end: lying along x, p0 is drawn from 90 to 270
        // degrees, p1 from -90 to 90.
        drawArc(line, shape.p0, shape.radius, along + Turn / 4, Turn / 2);
        drawArc(line, shape.p1, shape.radius, along - Turn / 4, Turn / 2);
        var side = new Vector2(-MathF.Sin(along), MathF.Cos(along)) * shape.radius;
        line(new(shape.p0 + side, 0), new(shape.p1 + side, 0));
        line(new(shape.p0 - side, 0), new(shape.p1 - side, 0));
    }
}
