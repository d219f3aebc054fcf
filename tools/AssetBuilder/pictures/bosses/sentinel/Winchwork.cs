using static Materials;

/// <summary>What the winch tower is built from: lattice booms, pulleys, ropes, and a light that changes as it wakes.</summary>
public static class Winchwork
{
    public static readonly Ramp Rope = Ramp.Of("#d4ac7c"), Deep = Ramp.Of("#3c3058", 0.6), Paint = Ramp.Of("#cc5c48"), Iron = Ramp.Of("#6c7ca8"),
        Copper = Ramp.Of("#4ca890"), Eye = new("#3c0c48", "#86189c", "#d438cc", "#ff74e4", "#ffc8f6", "#ffffff");

    /// <summary>
    /// A lattice boom from one joint to the next, so many degrees above the horizon. Whatever its slant, the side that looks up is light.
    /// </summary>
    public static Sketch Boom(this Sketch s, Ramp paint, float x, float y, float degrees, float length, float from, float to, bool isOpen = true)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        int up = 0.5f * sin + 0.68f * cos >= 0 ? 1 : -1;
        s.Turn(-degrees, x, y).Layer().Facet(paint, 2, x, y - from, x + length, y - to, x + length, y + to, x, y + from).Inside();
        float Half(float at) => float.Lerp(from, to, at / length);
        if (isOpen)
        {
            // Triangles between the bars, by turns upright and upside down.
            float wide = to * 0.85f, step = wide + 4;
            int count = (int)((length - 2 * wide - 10) / step), side = 1;
            float first = (length - (count - 1) * step) / 2;
            for (int i = 0; i < count; i++, side = -side)
            {
                float at = first + i * step, high = (Half(at) - 4) * side;
                s.Facet(Deep, 1, x + at - wide, y + high, x + at + wide, y + high, x + at, y - high);
            }
        }
        Edge(up, 3);
        Edge(-up, 1);
        return s.Turn(degrees, x, y);

        void Edge(int side, int tone) => s.Facet(paint, tone, x, y - side * from, x + length, y - side * to, x + length, y - side * (to - 2.5f),
            x, y - side * (from - 2.5f));
    }

    /// <summary>A wheel that hides a joint.</summary>
    public static Sketch Pulley(this Sketch s, Ramp rim, float x, float y, float r) =>
        s.Layer().Ball(rim, x, y, r, r).Inside().Ball(Deep, x, y, r * 0.66f, r * 0.66f).Layer(true).Ball(Gold, x, y, r * 0.42f, r * 0.42f);

    /// <summary>A rope with its twist, through points.</summary>
    public static Sketch Cable(this Sketch s, float half, params float[] points)
    {
        s.Layer().Strand(Rope, half, half, points).Inside();
        for (int i = 2; i < points.Length; i += 2)
        {
            Vector2 from = new(points[i - 2], points[i - 1]), to = new(points[i], points[i + 1]), way = Vector2.Normalize(to - from),
                across = new Vector2(-way.Y, way.X) * half;
            for (float at = half; at < Vector2.Distance(from, to); at += half * 2)
            {
                Vector2 a = from + way * (at - half * 0.5f) + across, b = from + way * (at + half * 0.5f) - across;
                s.Stroke(-1, a.X, a.Y, b.X, b.Y);
            }
        }
        return s;
    }
}
