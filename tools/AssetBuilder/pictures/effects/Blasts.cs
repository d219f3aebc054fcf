/// <summary>Explosions, dust and smoke. Time runs from 0 to 1.</summary>
public static class Blasts
{
    static readonly Ramp Soot = Ramp.Of("#5c4c64", 0.9);

    /// <summary>A flash, balls of fire that swell, then torn smoke.</summary>
    public static SKBitmap Explosion(float time)
    {
        const int size = 120;
        if (time < 0.06f) return Hits.Star(0.05f, Effects.Flame, size);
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
        return time > 0.5f ? blast : Glow.Over(Glow.Paint(size, size, (x, y) => Glow.Ring(Effects.Flame, x, y * 1.3f, 20 + 70 * time, 10 * (1 - time * 2))),
            blast);
    }

    /// <summary>A smaller burst in the colours of any element.</summary>
    public static SKBitmap Burst(float time, Ramp ramp, int size, int count)
    {
        var balls = new List<(float, float, float, float)>();
        float go = MathF.Sqrt(time);
        for (int i = 0; i < count; i++)
        {
            float a = i * MathF.Tau / count + i % 2 * 0.3f, far = size * (0.06f + 0.26f * go) * (i % 2 == 0 ? 1 : 0.7f);
            balls.Add((MathF.Cos(a) * far, MathF.Sin(a) * far - size * 0.1f * time, size * 0.21f * (1 - time * time * 0.75f),
                0.62f - time * 0.55f - i % 3 * 0.08f));
        }
        return Glow.Balls(size, ramp, null, Math.Max(0, time * 1.3f - 0.5f), balls, 0.3f);
    }

    /// <summary>A puff that rises, breaks up and is gone.</summary>
    public static SKBitmap Puff(float time, Ramp ramp)
    {
        var s = new Sketch(40, 40).Flat(0.25f);
        var random = new Random(3);
        for (int i = 0; i < 6; i++)
        {
            float a = i * 1.05f, far = 5 + 9 * time, r = (5.5f + random.Next(4)) * (1 - time * time);
            if (r > 1) s.Layer(true).Tuft(ramp, 20 + MathF.Cos(a) * far, 25 - time * 8 + MathF.Sin(a) * far * 0.6f, r, r, 5, 0.1f, i);
        }
        return s.Finish(false);
    }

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

    /// <summary>A wreath of dust along the floor: landings, heavy steps.</summary>
    public static SKBitmap Wreath(float time, Ramp ramp)
    {
        var s = new Sketch(96, 48).Flat(0.3f);
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + 0.2f);
            float far = 16 + 24 * MathF.Sqrt(time), r = (6.5f - i % 3) * (1 - time * time);
            if (r > 0.8f) s.Layer(true).Ball(ramp, 48 + cos * far, 30 + sin * far * 0.42f - time * 5, r, r * 0.9f);
        }
        return s.Finish(false);
    }
}
