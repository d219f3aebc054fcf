/*
 * Marks a place by a circle of radius 1.
 */
namespace app.debug;

public sealed record DebugDrawPoint(float time, Vector3 place, Vector4 color) : DebugDrawItem(time, color)
{
    public override void draw(Action<Vector3, Vector3> line) => drawArc(line, place.AsVector2(), 1);
}
