namespace app.debug;

/// <summary>The circle that it makes on the ground.</summary>
public sealed record DebugDrawSphere(float time, Vector3 place, float radius, Vector4 color) : DebugDrawItem(time, color)
{
    public override void draw(Action<Vector3, Vector3> line) => drawArc(line, place.AsVector2(), radius);
}
