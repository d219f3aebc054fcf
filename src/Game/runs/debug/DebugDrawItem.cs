namespace app.debug;

/// <summary>A shape that stays over the picture for so many seconds; 0 is one picture.</summary>
public abstract record DebugDrawItem(float time, Vector4 color)
{
    protected const float Turn = MathF.Tau;
    const int Corners = 16;

    /// <summary>In lines, which is all that there is to draw with.</summary>
    public abstract void draw(Action<Vector3, Vector3> line);

    protected static void drawArc(Action<Vector3, Vector3> line, Vector2 middle, float radius, float from = 0, float angle = Turn)
    {
        var last = at(0);
        for (int i = 1; i <= Corners; i++)
        {
            var next = at(i);
            line(last, next);
            last = next;
        }

        Vector3 at(int corner) => new(middle + VectorMath.unit(from + angle * corner / Corners).AsVector2() * radius, 0);
    }
}
