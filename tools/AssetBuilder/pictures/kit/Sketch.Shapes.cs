/// <summary>The shapes, and how their forms catch the light.</summary>
public sealed partial class Sketch
{
    static readonly Vector3 Light = Vector3.Normalize(new(-0.50f, -0.68f, 0.62f));
    static readonly float[] Steps = [-0.20f, 0.28f, 0.74f, 0.965f];

    public Sketch Ball(Ramp ramp, float x, float y, float rx, float ry, float turn = 0)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return Fill(x - rx - ry, y - rx - ry, x + rx + ry, y + rx + ry, ramp, (px, py) =>
        {
            float dx = px - x, dy = py - y;
            float u = (dx * cos + dy * sin) / rx, v = (-dx * sin + dy * cos) / ry, d = u * u + v * v;
            if (d > 1) return null;
            return new Vector3(u * cos - v * sin, u * sin + v * cos, MathF.Sqrt(1 - d));
        });
    }

    /// <summary>A ball with a scalloped rim: foliage, clouds, smoke, wool.</summary>
    public Sketch Tuft(Ramp ramp, float x, float y, float rx, float ry, int scallops, float depth = 0.16f, float turn = 0) =>
        Fill(x - rx, y - ry, x + rx, y + ry, ramp, (px, py) =>
        {
            float u = (px - x) / rx, v = (py - y) / ry, d = MathF.Sqrt(u * u + v * v);
            float rim = 1 - depth * (1 - MathF.Abs(MathF.Sin((MathF.Atan2(v, u) + turn) * scallops / 2)));
            return d > rim ? null : Egg(u, v);
        });

    /// <summary>A tapered tube with round ends.</summary>
    public Sketch Limb(Ramp ramp, float x0, float y0, float r0, float x1, float y1, float r1)
    {
        float r = MathF.Max(r0, r1);
        Vector2 a = new(x0, y0), ab = new Vector2(x1, y1) - a;
        return Fill(MathF.Min(x0, x1) - r, MathF.Min(y0, y1) - r, MathF.Max(x0, x1) + r, MathF.Max(y0, y1) + r, ramp, (px, py) =>
        {
            var p = new Vector2(px, py);
            float t = Math.Clamp(Vector2.Dot(p - a, ab) / MathF.Max(ab.LengthSquared(), 0.001f), 0, 1);
            var off = (p - a - ab * t) / (r0 + (r1 - r0) * t);
            float d = off.LengthSquared();
            return d > 1 ? null : new Vector3(off, MathF.Sqrt(1 - d));
        });
    }

    /// <summary>A smooth curve whose half-width runs from r0 to r1: locks of hair, horns, tails, blades of grass, flames.</summary>
    public Sketch Strand(Ramp ramp, float r0, float r1, params float[] points)
    {
        var line = Smooth(points, false);
        float r = MathF.Max(r0, r1);
        return Fill(line.Min(p => p.X) - r, line.Min(p => p.Y) - r, line.Max(p => p.X) + r, line.Max(p => p.Y) + r, ramp, (px, py) =>
        {
            var best = new Vector2(9);
            for (int i = 1; i < line.Length; i++)
            {
                Vector2 a = line[i - 1], ab = line[i] - a, p = new(px, py);
                float t = Math.Clamp(Vector2.Dot(p - a, ab) / MathF.Max(ab.LengthSquared(), 0.001f), 0, 1);
                var off = (p - a - ab * t) / MathF.Max(0.4f, r0 + (r1 - r0) * (i - 1 + t) / (line.Length - 1));
                if (off.LengthSquared() < best.LengthSquared()) best = off;
            }
            float d = best.LengthSquared();
            return d > 1 ? null : new Vector3(best, MathF.Sqrt(1 - d));
        });
    }

    /// <summary>A closed smooth curve through points (x, y, x, y ...), lit like an egg that fills it.</summary>
    public Sketch Blob(Ramp ramp, params float[] points) => Outline(ramp, Smooth(points, true), null);

    /// <summary>A polygon lit like an egg that fills it.</summary>
    public Sketch Shape(Ramp ramp, params float[] points) => Outline(ramp, Pairs(points), null);

    /// <summary>A flat facet of one tone.</summary>
    public Sketch Facet(Ramp ramp, int tone, params float[] points) => Outline(ramp, Pairs(points), tone);

    /// <summary>A flat smooth patch of one tone.</summary>
    public Sketch Patch(Ramp ramp, int tone, params float[] points) => Outline(ramp, Smooth(points, true), tone);

    /// <summary>A blade with a ridge: a light and a dark facet that meet in a point at (x1, y1).</summary>
    public Sketch Blade(Ramp ramp, float x0, float y0, float x1, float y1, float half, int tone = 3)
    {
        Vector2 a = new(x0, y0), b = new(x1, y1), along = Vector2.Normalize(b - a), side = new Vector2(along.Y, -along.X) * half;
        var seen = Vector2.TransformNormal(side, pose);
        if (seen.X + seen.Y > 0) side = -side;
        var neck = b - along * half * 2;
        Vector2 l0 = a + side, l1 = neck + side, d0 = a - side, d1 = neck - side;
        return Facet(ramp, tone, l0.X, l0.Y, l1.X, l1.Y, b.X, b.Y, d1.X, d1.Y, d0.X, d0.Y)
            .Facet(ramp, tone - 1, a.X, a.Y, b.X, b.Y, d1.X, d1.Y, d0.X, d0.Y);
    }

    /// <summary>Cuts an oval out of everything.</summary>
    public Sketch Hole(float x, float y, float rx, float ry)
    {
        Matrix3x2.Invert(pose, out var back);
        for (int i = 0; i < cells.Length; i++)
        {
            var off = (Vector2.Transform(new(i % width + 0.5f, i / width + 0.5f), back) - new Vector2(x, y)) / new Vector2(rx, ry);
            if (off.LengthSquared() <= 1) cells[i] = default;
        }
        return this;
    }

    Sketch Outline(Ramp ramp, Vector2[] line, int? tone)
    {
        Vector2 min = new(1e9f), max = new(-1e9f);
        foreach (var p in line) { min = Vector2.Min(min, p); max = Vector2.Max(max, p); }
        Vector2 middle = (min + max) / 2, half = (max - min) / 2 * 1.12f + new Vector2(0.01f);
        return Fill(min.X, min.Y, max.X, max.Y, ramp, (px, py) =>
        {
            bool hit = false;
            for (int i = 0, j = line.Length - 1; i < line.Length; j = i++)
                if (line[i].Y > py != line[j].Y > py && px < (line[j].X - line[i].X) * (py - line[i].Y) / (line[j].Y - line[i].Y) + line[i].X)
                    hit = !hit;
            if (!hit) return null;
            return Egg((px - middle.X) / half.X, (py - middle.Y) / half.Y);
        }, tone);
    }

    static Vector3 Egg(float x, float y)
    {
        float d = x * x + y * y, r = MathF.Sqrt(d);
        return d > 0.98f ? new Vector3(x / r * 0.99f, y / r * 0.99f, 0.14f) : new Vector3(x, y, MathF.Sqrt(1 - d));
    }

    Sketch Fill(float x0, float y0, float x1, float y1, Ramp ramp, Func<float, float, Vector3?> normal, int? tone = null)
    {
        Vector2 min = new(1e9f), max = new(-1e9f);
        foreach (var corner in new Vector2[] { new(x0, y0), new(x1, y0), new(x0, y1), new(x1, y1) })
        {
            var p = Vector2.Transform(corner, pose);
            min = Vector2.Min(min, p); max = Vector2.Max(max, p);
        }
        int left = (int)MathF.Floor(min.X), top = (int)MathF.Floor(min.Y), right = (int)MathF.Ceiling(max.X), bottom = (int)MathF.Ceiling(max.Y);
        if (!tile) (left, top, right, bottom) = (Math.Max(left, 1), Math.Max(top, 1), Math.Min(right, width - 1), Math.Min(bottom, height - 1));
        Matrix3x2.Invert(pose, out var back);
        for (int y = top; y < bottom; y++)
            for (int x = left; x < right; x++)
            {
                ref var cell = ref cells[(y + height * 4) % height * width + (x + width * 4) % width];
                if (inside && cell.Layer != layer) continue;
                var at = Vector2.Transform(new Vector2(x + 0.5f, y + 0.5f), back);
                if (normal(at.X, at.Y) is not { } n) continue;
                n = new(Vector2.TransformNormal(new(n.X, n.Y), pose), n.Z);
                if (form is { } f) n = Vector3.Lerp(n, Egg((x + 0.5f - f.X) / f.Rx, (y + 0.5f - f.Y) / f.Ry), f.Share);
                n = Vector3.Normalize(Vector3.Lerp(n, new(-0.16f, -0.22f, 0.96f), flat));
                int lit = tone ?? Tone(Vector3.Dot(n, Light));
                cell = new Cell { Ramp = ramp, Tone = Math.Clamp(lit + lift, 0, 4), Layer = layer, Soft = soft };
            }
        return this;
    }

    static int Tone(float light)
    {
        int tone = 0;
        while (tone < Steps.Length && light > Steps[tone]) tone++;
        return tone;
    }

    static Vector2[] Pairs(float[] points)
    {
        var pairs = new Vector2[points.Length / 2];
        for (int i = 0; i < pairs.Length; i++) pairs[i] = new(points[2 * i], points[2 * i + 1]);
        return pairs;
    }

    static Vector2[] Smooth(float[] points, bool closed)
    {
        var p = Pairs(points);
        int n = p.Length;
        Vector2 At(int i) => closed ? p[(i + n) % n] : p[Math.Clamp(i, 0, n - 1)];
        var line = new List<Vector2>();
        for (int i = 0; i < (closed ? n : n - 1); i++)
            for (int k = 0; k < 8; k++)
            {
                float t = k / 8f, t2 = t * t, t3 = t2 * t;
                line.Add(0.5f * (2 * At(i) + (At(i + 1) - At(i - 1)) * t + (2 * At(i - 1) - 5 * At(i) + 4 * At(i + 1) - At(i + 2)) * t2
                    + (3 * At(i) - At(i - 1) - 3 * At(i + 1) + At(i + 2)) * t3));
            }
        if (!closed) line.Add(p[^1]);
        return [.. line];
    }
}
