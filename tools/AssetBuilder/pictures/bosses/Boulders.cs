using static Materials;

/// <summary>What giants of the grassland are piled up from: cut stones, turf that hangs over them, and light in their cracks.</summary>
public static class Boulders
{
    /// <summary>A cut stone: one outline, a light face towards the upper left and a dark one under its lower right edge.</summary>
    public static Sketch Boulder(this Sketch s, Ramp stone, float x, float y, float rx, float ry, float turn = 0, bool isWorn = true)
    {
        float[] At(params float[] share)
        {
            for (int i = 0; i < share.Length; i += 2) (share[i], share[i + 1]) = (x + rx * share[i], y + ry * share[i + 1]);
            return share;
        }
        return s.Turn(turn, x, y)
            .Shape(stone, At(-0.98f, -0.22f, -0.66f, -0.82f, -0.1f, -1, 0.55f, -0.9f, 0.96f, -0.36f, 1, 0.3f, 0.66f, 0.82f, 0.05f, 1, -0.62f, 0.88f, -1, 0.36f))
            .Inside().Lighten(1).Shape(stone, At(-0.82f, -0.22f, -0.54f, -0.76f, -0.08f, -0.9f, 0.42f, -0.8f, 0.2f, -0.3f, -0.42f, -0.06f))
            .Lighten(-1).Shape(stone, At(0.3f, 0.36f, 0.94f, -0.1f, 1, 0.34f, 0.66f, 0.84f, 0.06f, 1, -0.3f, 0.9f))
            .Lighten(0).Worn(x, y, isWorn ? rx : 0, ry).Turn(-turn, x, y);
    }

    /// <summary>A crack with a lit edge and a few chips, other ones on each stone. Small stones stay plain.</summary>
    static Sketch Worn(this Sketch s, float x, float y, float rx, float ry)
    {
        if (rx < 17) return s;
        float side = MathF.Sin(x * 1.7f + y) > 0 ? 1 : -1, at = MathF.Sin(x + y * 2.3f) * 0.3f;
        float X(float share) => x + rx * (side * share + at);
        float Y(float share) => y + ry * share;
        s.Stroke(-2, X(0.1f), Y(-0.95f), X(0.2f), Y(-0.5f), X(0.05f), Y(-0.25f), X(0.22f), Y(0.1f))
            .Stroke(1, X(0.1f) + 1.5f, Y(-0.9f), X(0.2f) + 1.5f, Y(-0.5f), X(0.05f) + 1.5f, Y(-0.25f));
        if (rx > 26) s.Stroke(-2, X(0.05f), Y(-0.25f), X(-0.25f), Y(-0.05f), X(-0.3f), Y(0.15f))
            .Stroke(-1, X(-0.5f), Y(0.5f), X(-0.2f), Y(0.62f), X(0.1f), Y(0.55f));
        return s;
    }

    /// <summary>Turf along a line, in clumps that hang over its edge. The line runs from left to right; the clumps are so large.</summary>
    public static Sketch Turf(this Sketch s, Ramp grass, float size, params float[] line)
    {
        int clumps = 0;
        for (int row = 1; row >= 0; row--)
            for (int i = 2; i < line.Length; i += 2)
            {
                Vector2 from = new(line[i - 2], line[i - 1]), to = new(line[i], line[i + 1]);
                int steps = Math.Max(1, (int)(Vector2.Distance(from, to) / (size * 0.95f)));
                for (int k = 0; k < steps; k++)
                {
                    var at = Vector2.Lerp(from, to, (k + row * 0.5f) / steps);
                    float r = size * (0.86f + 0.2f * MathF.Sin(++clumps * 2.3f));
                    s.Layer(true).Tuft(grass, at.X, at.Y + row * size * 0.55f, r, r * 0.82f, 7, 0.22f, clumps)
                        .Stamp(grass, (int)(at.X - r * 0.4f), (int)(at.Y + row * size * 0.55f - r * 0.4f), ".+.\n+.+");
                }
            }
        return s;
    }

    /// <summary>Light that breaks out of a jagged crack, widest at its beginning.</summary>
    public static Sketch Crack(this Sketch s, Ramp light, float wide, params float[] line)
    {
        s.Layer(true);
        foreach (var (lift, half) in new[] { (-2, wide + 1), (1, wide * 0.55f) })
            for (int i = 0; i + 3 < line.Length; i += 2)
                s.Lighten(lift).Limb(light, line[i], line[i + 1], float.Lerp(half, 0.6f, i / (line.Length - 2f)), line[i + 2], line[i + 3],
                    float.Lerp(half, 0.6f, (i + 2) / (line.Length - 2f)));
        return s.Lighten(0);
    }

    /// <summary>Small flowers, each at a point.</summary>
    public static Sketch Flowers(this Sketch s, string petal, params int[] at)
    {
        for (int i = 0; i < at.Length; i += 2) s.Stamp(Gold, at[i], at[i + 1], ".p.\npcp\n.p.", ('p', petal), ('c', "#f0a030"));
        return s;
    }
}
