/*
 * Outlines a rectangle from its middle and full size.
 */
namespace app.debug;

public sealed record DebugDrawRect(float time, Vector4 color, Vector2 middle, Vector2 size) : DebugDrawItem(time, color)
{
    public override void draw(Action<Vector3, Vector3> line)
    {
        Vector2 low = middle - size / 2, high = middle + size / 2;
        Vector3[] corners = [new(low, 0), new(low.X, high.Y, 0), new(high, 0), new(high.X, low.Y, 0)];
        // The remainder closes the outline: after corner 3 comes 4 % 4 = 0.
        for (int i = 0; i < corners.Length; i++) line(corners[i], corners[(i + 1) % corners.Length]);
    }
}
