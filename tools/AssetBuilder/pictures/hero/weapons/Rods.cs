using static Materials;

/// <summary>Rods: a crooked branch, a ring, a crescent, wings; and what glows in them tells the element.</summary>
public static class Rods
{
    public static void Draw(Sketch s, int rarity, Action<Sketch, float, float, float> element)
    {
        Ramp trim = rarity == 3 ? Gold : Arms.Trim[rarity];
        switch (rarity)
        {
            case 0: // a branch that holds it in a fork
                s.Strand(Wood, 1.6f, 1.3f, 0, 9, 0.8f, 0, -0.6f, -9, 0, -16).Strand(Wood, 1.4f, 0.5f, 0, -14, -5, -18, -4, -24)
                    .Strand(Wood, 1.4f, 0.5f, 0, -14, 5, -17, 5, -22)
                    .Strand(Wood, 1, 0.4f, 0, -4, 3, -7, 4, -9);
                element(s.Layer(), 0, -21, 3.4f);
                break;
            case 1: // a straight staff with a ring
                s.Limb(Wood, 0, 9, 1.3f, 0, -16, 1.3f).Layer();
                for (int i = 0; i < 12; i++) s.Ball(trim, 6.6f * MathF.Cos(i * 0.524f), -23 + 6.6f * MathF.Sin(i * 0.524f), 1.7f, 1.7f);
                s.Layer().Limb(trim, 0, -16.5f, 1.9f, 0, -14.5f, 1.9f);
                element(s.Layer(), 0, -23, 4);
                break;
            case 2: // a crescent on a shaft of metal
                s.Limb(Arms.Metal[2], 0, 10, 1.3f, 0, -17, 1.4f).Layer().Strand(trim, 2.6f, 0.5f, 0, -17, -8, -20, -9, -29, -3, -35)
                    .Strand(trim, 2.6f, 0.5f, 0, -17, 8, -20, 9, -28, 6, -32);
                s.Layer().Ball(trim, 0, -16, 2.4f, 2.4f).Ball(trim, 0, 10, 1.8f, 1.8f);
                element(s.Layer(), 0, -26, 5);
                break;
            default: // wings spread under a crown of rays
                s.Limb(Linen, 0, 11, 1.4f, 0, -18, 1.5f).Layer();
                for (int side = -1; side <= 1; side += 2)
                    for (int i = 0; i < 3; i++) s.Layer(true).Strand(Linen, 2.4f, 0.5f, 0, -17, side * (7 + i * 0.5f), -17 - i * 4, side * (13 - i * 2.5f), -23 - i * 6);
                s.Layer().Strand(trim, 2, 0.5f, 0, -18, -6, -22, -5, -30).Strand(trim, 2, 0.5f, 0, -18, 6, -22, 5, -30).Layer().Ball(trim, 0, -17, 3, 2.6f)
                    .Ball(trim, 0, 11, 2, 2)
                    .Stamp(Crimson, -1, -18, "43\n32");
                element(s.Layer(), 0, -28, 6);
                break;
        }
    }

    public static void Flame(Sketch s, float x, float y, float r)
    {
        for (int i = 0; i < 3; i++)
        {
            float k = r * (1.15f - i * 0.36f), low = y + r * 0.9f - i * 0.6f;
            s.Patch(Effects.Flame, 2 + i, x, low, x - k, low - k * 0.9f, x - k * 0.5f, low - k * 1.7f, x + k * 0.1f, low - k * 2.6f, x + k * 0.55f,
                low - k * 1.6f, x + k, low - k * 0.9f);
        }
    }

    public static void Shard(Sketch s, float x, float y, float r) => s
        .Facet(Effects.Frost, 3, x, y - r * 1.5f, x - r * 0.9f, y - r * 0.2f, x - r * 0.4f, y + r * 1.1f, x, y + r * 1.2f)
        .Facet(Effects.Frost, 2, x, y - r * 1.5f, x + r * 0.9f, y - r * 0.3f, x + r * 0.4f, y + r * 1.1f, x, y + r * 1.2f)
        .Facet(Effects.Frost, 4, x, y - r * 1.3f, x - r * 0.6f, y - r * 0.2f, x, y + r * 0.2f);

    public static void Bolt(Sketch s, float x, float y, float r) => s
        .Ball(Ramp.Of("#7c50d8"), x, y, r * 1.05f, r * 1.05f).Inside()
        .Facet(Effects.Thunder, 3, x + r * 0.3f, y - r * 1.1f, x - r * 0.7f, y + r * 0.15f, x - r * 0.05f, y + r * 0.15f, x - r * 0.4f, y + r * 1.1f,
        x + r * 0.8f, y - r * 0.25f, x + r * 0.1f, y - r * 0.25f);

    public static void Star(Sketch s, float x, float y, float r)
    {
        float[] points = new float[32];
        for (int i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 8);
            float far = r * (i % 4 == 0 ? 1.6f : i % 2 == 0 ? 1.2f : 0.75f);
            (points[2 * i], points[2 * i + 1]) = (x + far * sin, y - far * cos);
        }
        s.Facet(Effects.Holy, 2, points).Ball(Effects.Holy, x, y, r * 0.75f, r * 0.75f);
    }

    public static void Eye(Sketch s, float x, float y, float r) => s
        .Ball(Ramp.Of("#7c34b8"), x, y, r * 1.1f, r * 1.1f).Inside().Patch(Effects.Shade, 3, x - r, y, x, y - r * 0.65f, x + r, y, x, y + r * 0.65f)
        .Facet(Effects.Shade, 0, x, y - r * 0.75f, x + r * 0.32f, y, x, y + r * 0.75f, x - r * 0.32f, y);
}
