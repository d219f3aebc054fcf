/// <summary>Explosions, dust and smoke. Time runs from 0 to 1.</summary>
public static class Blasts
{
    static readonly Ramp Soot = Ramp.Of("#5c4c64", 0.9);

    /// <summary>A flash, balls of fire that swell, then torn smoke.</summary>
    public static SKBitmap Explosion(float time)
    {
        const int size = 120;
        if (time < 0.06f) return Flash(size);
        var random = new Random(8);
        var balls = new List<(float, float, float, float)>();
        float go = 1 - MathF.Pow(1 - time, 3);
        for (int i = 0; i < 13; i++)
        {
            float a = i * 2.4f, far = (8 + random.Next(24)) * (0.35f + 0.65f * go), late = random.NextSingle() * 0.25f,
                t = Math.Clamp((time - late * 0.5f) / (1 - late * 0.5f), 0, 1);
            balls.Add((MathF.Cos(a) * far, MathF.Sin(a) * far * 0.85f - 12 * time * time,
                (11 + random.Next(9)) * (0.6f + 0.5f * MathF.Sqrt(t)) * (1 - MathF.Max(0, t * 2 - 1.1f)), 0.85f - t * 1.75f - late));
        }
        var blast = Glow.Balls(size, Effects.Flame, Soot, Math.Max(0, time * 0.9f - 0.3f), balls, time * 0.7f);
        return time > 0.5f ? blast : Glow.Over(Glow.Paint(size, size, (x, y) => Glow.Ring(Effects.Flame, x, y * 1.3f, 20 + 70 * time, 10 * (1 - time * 2))), blast);
    }

    /// <summary>The first moment: a white-hot heart and rays of unequal length, with a thin rim of fire.</summary>
    static SKBitmap Flash(int size) => Glow.Heat(size, size, Effects.Flame, (x, y) =>
    {
        const int rays = 11;
        float r = MathF.Sqrt(x * x + y * y) * 2 / size, turn = (MathF.Atan2(y, x) / MathF.Tau + 1) * rays, off = MathF.Abs(turn % 1 - 0.5f) * 2;
        float rim = 0.4f + (0.2f + (int)turn % rays * 7 % 4 * 0.11f) * MathF.Pow(1 - off, 1.6f);
        return r > rim ? 0 : r > rim - 0.05f ? 0.45f : r > rim - 0.12f ? 0.65f : 1;
    });

    /// <summary>What a foot kicks up behind it.</summary>
    public static SKBitmap Step(float time, Ramp ramp)
    {
        var s = new Sketch(24, 18).Flat(0.3f);
        for (int i = 0; i < 3; i++)
        {
            float r = (4.2f - i) * (1 - time * time);
            if (r > 0.8f) s.Layer(true).Ball(ramp, 16 - i * 4 - time * 5, 13 - time * 4 - i % 2 * 2, r, r);
        }
        return s.Finish(false);
    }

    /// <summary>Dust pressed out from under something that lands: it runs off to both sides, lit from above, and wears to rags.</summary>
    public static SKBitmap Wreath(float time, Ramp ramp)
    {
        float go = 1 - MathF.Pow(1 - time, 2.5f);
        var clouds = new List<(float X, float Y, float Wide, float High)>();
        for (int i = 0; i < 16; i++)
        {
            // Two banks with a low bridge before the feet. They are thickest near him, and no two heads of cloud are alike.
            float side = i % 2 * 2 - 1, away = i / 2 / 7f, large = (0.7f + 0.6f * go) * (1 - 0.7f * time) * (1 - 0.5f * away);
            clouds.Add((side * (6 + 3 * away + (12 + 34 * away) * go), 14 - i * 5 % 8 * 0.8f * (1 - time), (8 + i * 5 % 6) * large, (6 + i * 7 % 8) * large));
        }
        for (int i = -2; i <= 2; i++) clouds.Add((i * (6 + 7 * go), 18, 9 * (1 - time), 5 * (1 - time)));
        return Glow.Heat(132, 60, ramp, (x, y) =>
        {
            if (!Thick(x, y)) return 0;
            // Clouds that melt into each other have one light: their common upper edge.
            return !Thick(x - 0.7f, y - 2.2f) ? 0.75f : !Thick(x - 1.4f, y - 5.5f) ? 0.55f : !Thick(x + 0.6f, y + 2.6f) ? 0.1f : 0.35f;
        });

        bool Thick(float x, float y)
        {
            float sum = 0;
            foreach (var (cx, cy, wide, high) in clouds)
            {
                float u = (x - cx) / wide, v = (y - cy) / high, near = 1 - u * u - v * v;
                if (near > 0) sum += near * near;
            }
            return sum > 0.14f + (0.1f + 0.5f * time * time) * (1 + Noise.At(x / 4.5f + 20, y / 4 + time * 2));
        }
    }
}
