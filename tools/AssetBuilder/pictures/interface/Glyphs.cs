using static Materials;

/// <summary>
/// The signs that icons are made of, each drawn in a square of 32. A sign is one thing, on the diagonal where it has a length.
/// Sketches that are scaled draw them smaller with clean pixels.
/// </summary>
public static partial class Glyphs
{
    static readonly Ramp Glass = new("#1e2050", "#5c74a8", "#8cb0d4", "#bcdcec", "#e4f8fc", "#ffffff"),
        Potion = new("#4a0c34", "#8c1844", "#c82c50", "#f05060", "#ff8c80", "#ffd0c0"),
        Paper = Ramp.Of("#f0dcb0", 0.7), Boots = Ramp.Of("#b8683c"),
        Violet = Ramp.Of("#9458d8"), Wind = Ramp.Of("#a0e4f4", 0.8),
        Bone = Ramp.Of("#ece4d0", 0.8), Cloud = Ramp.Of("#c4d4ec", 0.8), Skull = Ramp.Of("#dcd4c8", 0.9);

    public static void Sword(Sketch s) => s.Layer().Blade(Steel, 9, 23, 29, 3, 3, 4).Layer().Limb(Gold, 5.5f, 19.5f, 1.5f, 12.5f, 26.5f, 1.5f)
        .Limb(Leather, 4, 28, 1.5f, 8, 24, 1.4f).Ball(Gold, 3.6f, 28.4f, 2, 2);

    public static void Swords(Sketch s)
    {
        s.Layer().Blade(Steel, 23, 23, 4, 4, 2.6f, 3).Layer().Limb(Gold, 19.5f, 25.5f, 1.4f, 25.5f, 19.5f, 1.4f).Limb(Leather, 24, 24, 1.2f, 28, 28, 1.3f);
        s.Layer().Blade(Steel, 9, 23, 28, 4, 2.6f, 4).Layer().Limb(Gold, 6.5f, 19.5f, 1.4f, 12.5f, 25.5f, 1.4f).Limb(Leather, 4, 28, 1.3f, 8, 24, 1.2f);
    }

    public static void Shield(Sketch s) => s.Layer().Shape(Steel, 5, 5, 16, 2, 27, 5, 27, 17, 23, 25, 16, 30, 9, 25, 5, 17)
        .Layer().Shape(Blue, 8, 8, 16, 5.5f, 24, 8, 24, 17, 20.5f, 23.5f, 16, 27, 11.5f, 23.5f, 8, 17).Layer(true)
        .Facet(Gold, 3, 14.5f, 9, 17.5f, 9, 17.5f, 23, 14.5f, 23).Facet(Gold, 3, 10, 13, 22, 13, 22, 16, 10, 16);

    /// <summary>A fist seen from its knuckles.</summary>
    public static void Fist(Sketch s)
    {
        s.Layer().Shape(Skin, 9, 18, 24, 18, 23, 27, 10, 27);
        for (int i = 0; i < 4; i++)
            s.Layer().Blob(Skin, 5 + i * 6, 6 - i % 3 * 0.8f, 8 + i * 6, 4 - i % 3 * 0.8f, 11 + i * 6, 6, 11 + i * 6, 16, 8 + i * 6, 18, 5 + i * 6, 16);
        s.Layer().Blob(Skin, 5, 14, 9, 13, 19, 16, 21, 19.5f, 18, 22, 10, 22, 5, 19).Layer().Shape(Crimson, 7, 24, 26, 24, 27, 30, 6, 30)
            .Stroke(-1, 7, 27, 26, 27);
    }

    public static void Book(Sketch s) => s.Layer().Shape(Blue, 3, 8, 16, 10, 29, 8, 29, 27, 16, 29, 3, 27).Layer()
        .Shape(Paper, 5, 6, 10, 5, 16, 8, 16, 26, 10, 23.5f, 5, 24.5f).Stroke(-1, 7, 10, 13, 10.5f).Stroke(-1, 7, 14, 13, 14.5f).Stroke(-1, 7, 18, 12, 18.5f)
        .Layer().Shape(Paper, 27, 6, 22, 5, 16, 8, 16, 26, 22, 23.5f, 27, 24.5f)
        .Facet(Gold, 3, 21.5f, 9, 23, 13, 26, 14.5f, 23, 16, 21.5f, 20, 20, 16, 17, 14.5f, 20, 13);

    public static void Heart(Sketch s) => s.Layer().Blob(Crimson, 16, 29, 4, 17, 3, 9, 9, 4, 16, 8.5f, 23, 4, 29, 9, 28, 17)
        .Facet(Crimson, 4, 7, 10, 10, 7, 11, 8, 8, 12);

    /// <summary>A heart that holds more.</summary>
    public static void GreatHeart(Sketch s)
    {
        Heart(s);
        s.Layer().Facet(Jade, 3, 23, 14, 30, 22, 26, 22, 26, 30, 20, 30, 20, 22, 16, 22).Facet(Jade, 4, 23, 14, 23, 30, 20, 30, 20, 22, 16, 22);
    }

    public static void Flask(Sketch s) => s.Layer().Facet(Glass, 3, 13, 7, 19, 7, 19, 14, 13, 14).Ball(Glass, 16, 20, 9, 8.5f)
        .Inside().Patch(Potion, 2, 8, 18, 12, 19, 16, 18, 20, 17, 24, 18, 24, 23, 20, 28, 16, 28.5f, 12, 28, 8, 23)
        .Patch(Potion, 3, 8, 18, 12, 19, 16, 18, 19, 18, 18, 23, 13, 26, 9, 23)
        .Layer().Facet(Glass, 4, 11, 6, 21, 6, 21, 8.5f, 11, 8.5f).Layer().Facet(Leather, 3, 13, 2, 19, 2, 18, 6, 14, 6);

    public static void Bomb(Sketch s) => s.Layer().Strand(Linen, 1, 0.8f, 20, 10, 22, 5, 27, 6).Layer().Ball(BlackIron, 14, 19, 10.5f, 10.5f)
        .Facet(BlackIron, 4, 8, 15, 12, 11, 13, 12, 10, 17)
        .Layer().Facet(Steel, 3, 17, 7, 24, 11, 21, 15, 15, 11).Layer()
        .Facet(Effects.Flame, 3, 27, 1, 28.3f, 4.5f, 31, 6, 28.3f, 7.5f, 27, 11, 25.7f, 7.5f, 23, 6, 25.7f, 4.5f);

    public static void Claws(Sketch s)
    {
        foreach (int i in new[] { -1, 0, 1 }) s.Layer().Strand(Crimson, 0.6f, 0.4f, 26 + i * 5 - 3, 3 + i, 23 + i * 5 - 3, 8)
            .Blob(Crimson, 25 + i * 7.5f - 3, 4, 20 + i * 7, 14, 12 + i * 6.5f, 24, 6 + i * 6 + 1, 29, 9 + i * 6, 21, 16 + i * 7, 11);
    }

    /// <summary>Arrows that burst out of the middle: something becomes greater.</summary>
    public static void Grow(Sketch s)
    {
        s.Layer().Ball(Gold, 16, 16, 5, 5);
        foreach (var (u, v) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            s.Layer().Facet(Gold, v < 0 ? 4 : 3, 16 + u * 13.5f, 16 + v * 13.5f, 16 + u * 5.5f, 16 + v * 13, 16 + u * 8, 16 + v * 10, 16 + u * 5, 16 + v * 7,
                16 + u * 7, 16 + v * 5, 16 + u * 10, 16 + v * 8, 16 + u * 13, 16 + v * 5.5f);
    }

    public static void Burst(Sketch s)
    {
        var star = new float[32];
        for (int i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 22.5f - 90) * MathF.PI / 180);
            float r = i % 2 == 1 ? 7 : i % 4 == 0 ? 14.5f : 12;
            (star[2 * i], star[2 * i + 1]) = (16 + cos * r, 16 + sin * r);
        }
        s.Layer().Facet(Effects.Flame, 2, star).Facet(Effects.Flame, 3, [.. star.Select(v => 16 + (v - 16) * 0.7f)])
            .Facet(Effects.Flame, 4, [.. star.Select(v => 16 + (v - 16) * 0.38f)]);
    }

    public static void Gem(Sketch s) => s.Layer().Facet(Jade, 2, 9, 4, 23, 4, 29, 12, 16, 29, 3, 12).Facet(Jade, 4, 9, 4, 23, 4, 21, 10, 11, 10)
        .Facet(Jade, 3, 3, 12, 11, 11, 16, 29).Facet(Jade, 1, 21, 11, 29, 12, 16, 29);

    public static void Pierce(Sketch s)
    {
        s.Layer().Ball(Steel, 20, 12, 8, 8).Inside().Lighten(-2).Ball(Steel, 20, 12, 5, 5);
        s.Layer().Limb(Wood, 5, 27, 1.3f, 23, 9, 1.3f).Layer().Facet(Steel, 4, 30, 2, 27.5f, 11, 21, 4.5f).Facet(Steel, 2, 30, 2, 27.5f, 11, 24, 8).Layer()
            .Facet(Crimson, 3, 3, 25, 8, 22, 10, 24, 7, 29);
    }

    public static void Bounce(Sketch s) => s.Layer().Facet(Stone, 2, 25, 3, 30, 3, 30, 29, 25, 29).Facet(Stone, 3, 25, 3, 27, 3, 27, 29, 25, 29)
        .Layer().Limb(Gold, 4, 6, 1.5f, 22, 15, 1.5f).Limb(Gold, 22, 15, 1.5f, 9, 25, 1.5f).Layer().Facet(Gold, 4, 3, 29, 6, 19, 13, 27);

    public static void Target(Sketch s) => s.Layer().Ball(Crimson, 16, 16, 13.5f, 13.5f).Layer(true).Ball(Linen, 16, 16, 10, 10).Layer(true)
        .Ball(Crimson, 16, 16, 6.5f, 6.5f).Layer(true).Ball(Linen, 16, 16, 2.8f, 2.8f);

    public static void Scroll(Sketch s) => s.Layer().Shape(Paper, 7, 6, 25, 6, 25, 26, 7, 26).Stroke(-1, 10, 12, 21, 12).Stroke(-1, 10, 16, 19, 16).Layer()
        .Limb(Paper, 6, 6, 3, 26, 6, 3).Layer().Limb(Paper, 6, 26, 3, 26, 26, 3)
        .Layer().Ball(Crimson, 21, 22, 3.6f, 3.6f);

    public static void Spiral(Sketch s) => s.Layer().Strand(Effects.Thunder, 1.2f, 3.2f, 16, 16, 19, 13, 22, 17, 18, 22, 11, 20, 9, 13, 15, 6, 24, 8, 28, 17).Lighten(0);

    /// <summary>Open wings of light.</summary>
    public static void Blessing(Sketch s)
    {
        foreach (int u in new[] { -1, 1 })
            for (int i = 0; i < 3; i++)
                s.Layer(i > 0).Strand(Linen, 2.8f, 0.6f, 16 + u * 3, 16 + i * 3.5f, 16 + u * (9 + i), 13 - i * 1f + i * 5, 16 + u * (14.5f - i * 2), 5 + i * 7);
        s.Layer().Ball(Gold, 16, 7, 6, 2.6f).Hole(16, 7, 3.6f, 1.2f).Layer().Ball(Effects.Holy, 16, 20, 4, 5.5f);
    }

    public static void Eye(Sketch s) => s.Layer().Blob(Linen, 2, 16, 9, 8, 16, 6.5f, 23, 8, 30, 16, 23, 24, 16, 25.5f, 9, 24).Layer(true)
        .Ball(Violet, 16, 16, 7, 7).Layer(true).Ball(BlackIron, 16, 16, 3.2f, 3.8f).Facet(Linen, 4, 12, 11, 15, 11, 15, 14, 12, 14);

    public static void Bones(Sketch s) => s.Layer().Blob(Skull, 16, 3, 26, 7, 28, 16, 23, 22, 22, 28, 10, 28, 9, 22, 4, 16, 6, 7).Inside().Lighten(-4)
        .Ball(Skull, 11, 15, 3.4f, 4).Ball(Skull, 21, 15, 3.4f, 4).Facet(Skull, 0, 16, 18.5f, 18, 22, 14, 22)
        .Facet(Skull, 0, 13, 24, 14, 24, 14, 29, 13, 29).Facet(Skull, 0, 18, 24, 19, 24, 19, 29, 18, 29);
}
