/// <summary>
/// Where something was hit. Each element has a shape and a way of its own to go, so that it is known without its colour: an edge runs through, a
/// fist bursts into a star, fire licks, ice splinters, thunder forks, light opens, darkness closes. Time runs from 0 to 1, right is the way of the
/// blow, and the first picture is the largest mass of white.
/// </summary>
public static class Hits
{
    /// <summary>A blade went through: a long gash, open at once, and sparks that fly on with it.</summary>
    public static SKBitmap Edge(float time, int size) => Glow.Over(Glow.Heat(size, size, Effects.Air, (x, y) =>
    {
        float u = x * 2 / size, half = size * 0.1f * MathF.Pow(1 - time, 1.6f) * (1 - MathF.Abs(u)), slant = y + x * 0.18f,
            off = MathF.Abs(slant) / MathF.Max(0.6f, half);
        float heat = off < 1 && u > 2.4f * time * time - 1 ? off < 0.5f ? 1 : off < 0.8f ? 0.7f : 0.4f : 0;
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 3) * 0.36f - 0.18f);
            float far = size * (0.14f + (0.24f + i * 3 % 4 * 0.06f) * MathF.Sqrt(time)), tail = far - size * 0.2f * (1 - time);
            heat = MathF.Max(heat, Glow.Streak(x, y, cos * tail, sin * tail, cos * far, sin * far, 2.2f * (1 - time) + 0.4f));
        }
        return heat;
    }), Burst(time * 1.5f, Effects.Air, size / 2));

    /// <summary>The hero is hurt, or something glances off: a white heart with rays of unequal length. It opens from within and flies apart in sparks.</summary>
    public static SKBitmap Burst(float time, Ramp ramp, int size) => Glow.Heat(size, size, ramp, (x, y) =>
    {
        const int rays = 9;
        if (time >= 1) return 0;
        float m = size / 2f, go = 1 - (1 - time) * (1 - time), r = MathF.Sqrt(x * x + y * y) / m, turn = (MathF.Atan2(y, x) / MathF.Tau + 1.03f) * rays,
            off = MathF.Abs(turn % 1 - 0.5f) * 2, reach = 0.34f + (int)turn % rays * 7 % 4 * 0.11f,
            rim = (0.3f + reach * MathF.Pow(1 - off, 1.5f)) * (0.82f + 0.3f * go) * (1 - time * time), hole = rim * MathF.Max(0, time * 2.2f - 0.2f);
        float heat = r > rim || r < hole ? 0 : r > rim - 0.08f ? 0.45f : r > rim - 0.18f ? 0.65f : 1;
        for (int i = 0; i < 7 && time > 0.1f; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f + 0.3f);
            float far = m * (0.5f + (0.3f + i * 3 % 4 * 0.05f) * go), tail = far - m * 0.3f * (1 - time);
            heat = MathF.Max(heat, Glow.Streak(x, y, cos * tail, sin * tail, cos * far, sin * far, 2.2f * (1 - time) + 0.3f));
        }
        return heat;
    });

    /// <summary>Something blunt: a star of unequal points that bursts from its middle, and a short ring of struck air.</summary>
    public static SKBitmap Blunt(float time, int size)
    {
        var s = new Sketch(size, size);
        float m = size / 2f, go = 1 - (1 - time) * (1 - time);
        for (int tone = 2; tone <= 4; tone += 2)
            for (int i = 0; i < 11; i++)
            {
                float a = i * MathF.Tau / 11 + i % 3 * 0.12f, far = m * (0.58f + i * 7 % 4 * 0.09f) * (0.75f + 0.35f * go) * (tone == 2 ? 1 : 0.78f);
                float near = far * MathF.Max(0, time * 1.2f - 0.1f), half = m * 0.24f * (1 - time) * (tone == 2 ? 1 : 0.7f),
                    foot = near + m * 0.2f * (1 - time);
                var (sin, cos) = MathF.SinCos(a);
                if (far > near) s.Facet(Effects.Air, tone, m + cos * near, m + sin * near, m + cos * foot - sin * half, m + sin * foot + cos * half,
                    m + cos * far, m + sin * far, m + cos * foot + sin * half, m + sin * foot - cos * half);
            }
        return Glow.Over(Glow.Heat(size, size, Effects.Air, (x, y) => time is > 0.05f and < 0.7f
            ? 0.7f * Glow.RingHeat(x, y, m * (0.55f + 0.42f * go), m * 0.14f * (0.75f - time)) : 0),
            s.Finish(false));
    }

    /// <summary>Fire catches: tongues leap forward and up, come off, and go out as embers.</summary>
    public static SKBitmap Fire(float time, int size) => Glow.Heat(size, size, Effects.Flame, (x, y) =>
    {
        float u = x * 2 / size, v = y * 2 / size + 0.22f * time, r = MathF.Sqrt(u * u + v * v), a = MathF.Atan2(v, u),
            go = 1 - (1 - time) * (1 - time);
        float lick = Noise.At(MathF.Cos(a) * 2.4f + 7, MathF.Sin(a) * 2.4f + r * 1.4f - time * 2.2f),
            rim = (0.5f + 0.42f * go) * (0.78f + 0.5f * lick + 0.14f * MathF.Cos(a + 0.7f));
        // Worn through from within, until single tongues are left.
        float worn = Noise.At(u * 3.2f + 3, v * 3.2f + time * 4) * 0.5f + 0.5f + r / rim * 0.35f;
        if (r < rim && worn > time * 1.75f - 0.3f) return MathF.Max(0.05f, 1.2f - r / rim * 0.7f - time * 0.55f);
        float heat = 0;
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.05f + 0.3f);
            float far = 0.4f + 0.5f * go * (1 - i % 3 * 0.15f), ember = 0.055f * (1 - time * 0.7f);
            if (time > 0.1f && MathF.Abs(u - far * cos) < ember && MathF.Abs(v - far * sin + 0.2f * time) < ember) heat = 0.75f - time * 0.4f;
        }
        return heat;
    });

    /// <summary>Ice: six splinters of a star that burst from it, each with a light and a dark side, and a breath of frost.</summary>
    public static SKBitmap Ice(float time, int size)
    {
        var s = new Sketch(size, size);
        float m = size / 2f, go = 1 - (1 - time) * (1 - time), shrink = 1 - time * time;
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 12 + 0.26f);
            bool large = i % 2 == 0;
            float near = m * (large ? 0.06f + 0.44f * go : 0.2f + 0.66f * go), far = near + m * (large ? 0.62f : 0.24f) * shrink,
                half = m * (large ? 0.15f : 0.09f) * shrink + 0.3f;
            float mid = near + (far - near) * 0.62f;
            if (far > m - 1) far = m - 1;
            s.Facet(Effects.Frost, large ? 4 : 3, m + cos * near, m + sin * near, m + cos * mid + sin * half, m + sin * mid - cos * half, m + cos * far, m + sin * far)
                .Facet(Effects.Frost, large ? 2 : 1, m + cos * near, m + sin * near, m + cos * far, m + sin * far, m + cos * mid - sin * half,
                    m + sin * mid + cos * half);
        }
        return Glow.Over(Glow.Heat(size, size, Effects.Frost, (x, y) =>
        {
            float r = MathF.Sqrt(x * x + y * y) / m, cloud = 0.3f + 0.3f * go + 0.14f * Noise.At(x / 4, y / 4);
            return r < cloud && r > cloud * (time * 1.8f - 0.1f) ? 1.1f - r / cloud * 0.4f - time * 0.6f : 0;
        }), s.Finish(false));
    }

    /// <summary>Thunder: bolts that run right through, elsewhere in every picture; pale and thin in a violet glow.</summary>
    public static SKBitmap Thunder(float time, int size)
    {
        var random = new Random((int)(time * 24) + 11);
        float m = size / 2f;
        var bolts = new List<(Vector2 From, Vector2 To, float Half)>();
        for (int i = 0; i < 3; i++)
        {
            // From rim to rim, past the middle; later the way in between is missing.
            float a = i * 1.15f + random.NextSingle() * 0.7f + time * 2;
            Vector2 way = new(MathF.Cos(a), MathF.Sin(a)), side = new(-way.Y, way.X), last = default;
            for (int k = 0; k <= 7; k++)
            {
                float along = k / 3.5f - 1 + (random.NextSingle() - 0.5f) * 0.16f,
                    off = (random.NextSingle() - 0.5f) * 0.62f * (1 - 0.6f * MathF.Abs(along));
                var next = (way * along * 0.86f + side * off) * m;
                float half = (i == 0 ? 1.7f : 1.1f) * (1 - time * 0.5f) * (1.2f - MathF.Abs(along));
                if (k > 0 && MathF.Abs(along - 0.14f) > time * time * 0.9f) bolts.Add((last, next, half));
                if (k is 2 or 5) bolts.Add((next, next + (side * (random.NextSingle() - 0.5f) * 1.1f + way * MathF.Sign(along) * 0.25f) * m * 0.6f, half * 0.5f));
                last = next;
            }
        }
        return Glow.Heat(size, size, Effects.Thunder, (x, y) =>
        {
            var p = new Vector2(x, y);
            float r = p.Length() / m, core = 0.3f * (1 - time * 2.2f), heat = r < core ? 1 : r < core + 0.1f ? 0.5f : r < core + 0.2f ? 0.25f : 0;
            if (r > 0.95f) return 0;
            foreach (var (from, to, half) in bolts)
            {
                var way = to - from;
                float off = Vector2.Distance(p - from, way * Math.Clamp(Vector2.Dot(p - from, way) / way.LengthSquared(), 0, 1)) - half;
                heat = MathF.Max(heat, off < -0.4f ? 1 : off < 0.3f ? 0.6f : off < 1.2f ? 0.3f : off < 2.2f ? 0.1f : 0);
            }
            return heat;
        });
    }

    /// <summary>Light: it opens without haste like a flower, round and even, and leaves a halo.</summary>
    public static SKBitmap Light(float time, int size) => Glow.Heat(size, size, Effects.Holy, (x, y) =>
    {
        float r = MathF.Sqrt(x * x + y * y) * 2 / size, a = MathF.Atan2(y, x), go = MathF.Sqrt(time);
        float ray = MathF.Pow(MathF.Abs(MathF.Cos(a * 2)), 26 + 60 * time) * 0.98f, petal = 0.3f + 0.3f * go + 0.14f * MathF.Abs(MathF.Cos(a * 4)),
            hole = petal * MathF.Max(0, time * 1.7f - 0.3f);
        float flower = r < petal && r > hole ? r > petal - 0.09f ? 0.3f : r > petal - 0.2f ? 0.6f : 1 : 0;
        float halo = 0.56f + 0.4f * go - r, beam = r < ray * (1 - time * 0.5f) ? 1 - r * 0.5f : 0;
        return MathF.Max(MathF.Max(flower, beam), time > 0.1f && halo > 0 && halo < 0.1f * (1 - time) + 0.02f ? 0.6f : 0);
    });

    /// <summary>Darkness: the only one that goes inwards. Claws close round a hole, and the hole shuts.</summary>
    public static SKBitmap Dark(float time, int size) => Glow.Paint(size, size, (x, y) =>
    {
        float r = MathF.Sqrt(x * x + y * y) * 2 / size, a = MathF.Atan2(y, x), shut = 1 - time * time, heart = 0.42f * shut;
        if (r < heart) return Effects.Shade.Tones[r < heart - 0.12f ? 4 : 0];
        if (r < heart + 0.07f) return Effects.Shade.Tones[3];
        // Each claw is broad at the hole and bends as it reaches out.
        float claw = ((a + r * 2.4f + time * 2.2f) * 5 / MathF.Tau + 20) % 1, reach = 0.96f - 0.52f * time,
            slim = (1 - (r - heart) / MathF.Max(0.05f, reach - heart)) * 0.62f;
        return r > reach || claw > slim ? default : Effects.Shade.Tones[claw < slim * 0.3f ? 3 : claw < slim * 0.65f ? 2 : 1];
    });
}
