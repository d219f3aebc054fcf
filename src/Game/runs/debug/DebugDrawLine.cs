/*
 * Draws a single line between two places, ends unchanged.
 */
namespace app.debug;

public sealed record DebugDrawLine(float time, Vector3 from, Vector3 to, Vector4 color) : DebugDrawItem(time, color)
{
    public override void draw(Action<Vector3, Vector3> line) => line(from, to);
}
