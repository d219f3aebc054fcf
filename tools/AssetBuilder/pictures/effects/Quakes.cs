/// <summary>What a blow does to the ground that it lands on. Time runs from 0 to 1.</summary>
public static class Quakes
{
    const int Rays = 9, Joints = 6;
    const float Flat = 0.62f; // lying on the floor, seen from the game's height
    static readonly SKColor gap = SKColor.Parse("#2c2340"), edge = SKColor.Parse("#f2dcb4"), heart = SKColors.White;

    /// <summary>The floor bursts: cracks shoot out from where the blow fell, unequal in length, and close again from their tips.</summary>
    public static SKBitmap Crack(float time)
    {
        float reach = MathF.Min(1, time * 6 + 0.35f), open = MathF.Min(1, (1 - time) * 1.8f);
        var lines = new List<(Vector2 From, Vector2 To, float Half, float HalfEnd)>();
        for (int ray = 0; ray < Rays; ray++)
        {
            float middle = ray * MathF.Tau / Rays + 0.2f * Noise.At(ray * 3.1f, 0), length = (54 + 30 * Noise.At(ray * 7.3f, 4)) * reach * (0.4f + 0.6f * open);
            var at = Vector2.Zero;
            for (int joint = 1; joint <= Joints; joint++)
            {
                float angle = middle + ((joint + ray) % 2 - 0.5f) * (0.9f + 0.6f * Noise.At(ray * 5.7f, joint * 9.1f)); // stone breaks in corners
                var next = at + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * length / Joints;
                lines.Add((at, next, Breadth(joint - 1) * open, Breadth(joint) * open));
                at = next;
            }
        }
        return Glow.Paint(164, 108, (x, y) =>
        {
            if (!Inside(x, y)) return Inside(x, y - 1.2f) && time > 0.1f ? edge : default;
            return time < 0.1f ? heart : gap;
        });

        static float Breadth(int joint) => (joint == 0 ? 5 : 3) * (1 - joint / (Joints + 0.3f));

        bool Inside(float x, float y)
        {
            var p = new Vector2(x, y / Flat);
            foreach (var (from, to, half, halfEnd) in lines)
            {
                var way = to - from;
                float t = Math.Clamp(Vector2.Dot(p - from, way) / MathF.Max(way.LengthSquared(), 0.01f), 0, 1);
                if (Vector2.Distance(p, from + way * t) < float.Lerp(half, halfEnd, t)) return true;
            }
            return false;
        }
    }

    /// <summary>Clods that the blow has thrown up fall back around it.</summary>
    public static SKBitmap Rubble(float time)
    {
        var s = new Sketch(132, 96);
        for (int i = 0; i < 10; i++)
        {
            float side = (i - 4.5f) / 4.5f, far = 10 + 46 * time, high = (34 + 20 * Noise.At(i * 4.3f, 2)) * 4 * time * MathF.Max(0, 1.05f - 1.15f * time);
            float size = (3.4f + 1.6f * Noise.At(i * 2.9f, 8)) * (1 - 0.6f * time);
            if (size > 1) s.Layer().Ball(i % 3 == 0 ? Materials.Stone : Effects.Dust, 66 + side * far, 78 - high - i % 4 * 4, size, size * 0.9f);
        }
        return s.Finish();
    }
}
