using static Materials;

/// <summary>
/// The signs that icons are made of, each drawn in a square of 32. A sign is one thing, on the diagonal where it has a length.
/// Sketches that are scaled draw them smaller with clean pixels.
/// </summary>
public static class Glyphs
{
    static readonly Ramp Glass = new("#1e2050", "#5c74a8", "#8cb0d4", "#bcdcec", "#e4f8fc", "#ffffff"), Potion = new("#4a0c34", "#8c1844", "#c82c50", "#f05060", "#ff8c80", "#ffd0c0"),
        Iron = new("#121028", "#24244c", "#383c70", "#545c9c", "#8c98d0", "#f0f4ff"), Paper = Ramp.Of("#f0dcb0", 0.7), Boots = Ramp.Of("#b8683c"), Violet = Ramp.Of("#9458d8"), Wind = Ramp.Of("#a0e4f4", 0.8),
        Bone = Ramp.Of("#ece4d0", 0.8), Cloud = Ramp.Of("#c4d4ec", 0.8), Skull = Ramp.Of("#dcd4c8", 0.9);

    public static void Sword(Sketch s) => s.Layer().Blade(Steel, 9, 23, 29, 3, 3, 4).Layer().Limb(Gold, 5.5f, 19.5f, 1.5f, 12.5f, 26.5f, 1.5f).Limb(Leather, 4, 28, 1.5f, 8, 24, 1.4f).Ball(Gold, 3.6f, 28.4f, 2, 2);

    public static void Swords(Sketch s)
    {
        s.Layer().Blade(Steel, 23, 23, 4, 4, 2.6f, 3).Layer().Limb(Gold, 19.5f, 25.5f, 1.4f, 25.5f, 19.5f, 1.4f).Limb(Leather, 24, 24, 1.2f, 28, 28, 1.3f);
        s.Layer().Blade(Steel, 9, 23, 28, 4, 2.6f, 4).Layer().Limb(Gold, 6.5f, 19.5f, 1.4f, 12.5f, 25.5f, 1.4f).Limb(Leather, 4, 28, 1.3f, 8, 24, 1.2f);
    }

    public static void Shield(Sketch s) => s.Layer().Shape(Steel, 5, 5, 16, 2, 27, 5, 27, 17, 23, 25, 16, 30, 9, 25, 5, 17)
        .Layer().Shape(Blue, 8, 8, 16, 5.5f, 24, 8, 24, 17, 20.5f, 23.5f, 16, 27, 11.5f, 23.5f, 8, 17).Layer(true).Facet(Gold, 3, 14.5f, 9, 17.5f, 9, 17.5f, 23, 14.5f, 23).Facet(Gold, 3, 10, 13, 22, 13, 22, 16, 10, 16);

    /// <summary>A fist seen from its knuckles.</summary>
    public static void Fist(Sketch s)
    {
        s.Layer().Shape(Skin, 9, 18, 24, 18, 23, 27, 10, 27);
        for (int i = 0; i < 4; i++) s.Layer().Blob(Skin, 5 + i * 6, 6 - i % 3 * 0.8f, 8 + i * 6, 4 - i % 3 * 0.8f, 11 + i * 6, 6, 11 + i * 6, 16, 8 + i * 6, 18, 5 + i * 6, 16);
        s.Layer().Blob(Skin, 5, 14, 9, 13, 19, 16, 21, 19.5f, 18, 22, 10, 22, 5, 19).Layer().Shape(Crimson, 7, 24, 26, 24, 27, 30, 6, 30).Stroke(-1, 7, 27, 26, 27);
    }

    public static void Book(Sketch s) => s.Layer().Shape(Blue, 3, 8, 16, 10, 29, 8, 29, 27, 16, 29, 3, 27).Layer().Shape(Paper, 5, 6, 10, 5, 16, 8, 16, 26, 10, 23.5f, 5, 24.5f).Stroke(-1, 7, 10, 13, 10.5f).Stroke(-1, 7, 14, 13, 14.5f).Stroke(-1, 7, 18, 12, 18.5f)
        .Layer().Shape(Paper, 27, 6, 22, 5, 16, 8, 16, 26, 22, 23.5f, 27, 24.5f).Facet(Gold, 3, 21.5f, 9, 23, 13, 26, 14.5f, 23, 16, 21.5f, 20, 20, 16, 17, 14.5f, 20, 13);

    public static void Heart(Sketch s) => s.Layer().Blob(Crimson, 16, 29, 4, 17, 3, 9, 9, 4, 16, 8.5f, 23, 4, 29, 9, 28, 17).Facet(Crimson, 4, 7, 10, 10, 7, 11, 8, 8, 12);

    /// <summary>A heart that holds more.</summary>
    public static void GreatHeart(Sketch s)
    {
        Heart(s);
        s.Layer().Facet(Jade, 3, 23, 14, 30, 22, 26, 22, 26, 30, 20, 30, 20, 22, 16, 22).Facet(Jade, 4, 23, 14, 23, 30, 20, 30, 20, 22, 16, 22);
    }

    public static void Flask(Sketch s) => s.Layer().Facet(Glass, 3, 13, 7, 19, 7, 19, 14, 13, 14).Ball(Glass, 16, 20, 9, 8.5f)
        .Inside().Patch(Potion, 2, 8, 18, 12, 19, 16, 18, 20, 17, 24, 18, 24, 23, 20, 28, 16, 28.5f, 12, 28, 8, 23).Patch(Potion, 3, 8, 18, 12, 19, 16, 18, 19, 18, 18, 23, 13, 26, 9, 23)
        .Layer().Facet(Glass, 4, 11, 6, 21, 6, 21, 8.5f, 11, 8.5f).Layer().Facet(Leather, 3, 13, 2, 19, 2, 18, 6, 14, 6);

    public static void Bomb(Sketch s) => s.Layer().Lock(Linen, 1, 0.8f, 20, 10, 22, 5, 27, 6).Layer().Ball(Iron, 14, 19, 10.5f, 10.5f).Facet(Iron, 4, 8, 15, 12, 11, 13, 12, 10, 17)
        .Layer().Facet(Steel, 3, 17, 7, 24, 11, 21, 15, 15, 11).Layer().Facet(Effects.Flame, 3, 27, 1, 28.3f, 4.5f, 31, 6, 28.3f, 7.5f, 27, 11, 25.7f, 7.5f, 23, 6, 25.7f, 4.5f);

    public static void Claws(Sketch s)
    {
        foreach (int i in new[] { -1, 0, 1 }) s.Layer().Lock(Crimson, 0.6f, 0.4f, 26 + i * 5 - 3, 3 + i, 23 + i * 5 - 3, 8).Blob(Crimson, 25 + i * 7.5f - 3, 4, 20 + i * 7, 14, 12 + i * 6.5f, 24, 6 + i * 6 + 1, 29, 9 + i * 6, 21, 16 + i * 7, 11);
    }

    /// <summary>Arrows that burst out of the middle: something becomes greater.</summary>
    public static void Grow(Sketch s)
    {
        s.Layer().Ball(Gold, 16, 16, 5, 5);
        foreach (var (u, v) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
            s.Layer().Facet(Gold, v < 0 ? 4 : 3, 16 + u * 13.5f, 16 + v * 13.5f, 16 + u * 5.5f, 16 + v * 13, 16 + u * 8, 16 + v * 10, 16 + u * 5, 16 + v * 7, 16 + u * 7, 16 + v * 5, 16 + u * 10, 16 + v * 8, 16 + u * 13, 16 + v * 5.5f);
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
        s.Layer().Facet(Effects.Flame, 2, star).Facet(Effects.Flame, 3, [.. star.Select(v => 16 + (v - 16) * 0.7f)]).Facet(Effects.Flame, 4, [.. star.Select(v => 16 + (v - 16) * 0.38f)]);
    }

    public static void Gem(Sketch s) => s.Layer().Facet(Jade, 2, 9, 4, 23, 4, 29, 12, 16, 29, 3, 12).Facet(Jade, 4, 9, 4, 23, 4, 21, 10, 11, 10).Facet(Jade, 3, 3, 12, 11, 11, 16, 29).Facet(Jade, 1, 21, 11, 29, 12, 16, 29);

    public static void Pierce(Sketch s)
    {
        s.Layer().Ball(Steel, 20, 12, 8, 8).Inside().Lift(-2).Ball(Steel, 20, 12, 5, 5);
        s.Layer().Limb(Wood, 5, 27, 1.3f, 23, 9, 1.3f).Layer().Facet(Steel, 4, 30, 2, 27.5f, 11, 21, 4.5f).Facet(Steel, 2, 30, 2, 27.5f, 11, 24, 8).Layer().Facet(Crimson, 3, 3, 25, 8, 22, 10, 24, 7, 29);
    }

    public static void Bounce(Sketch s) => s.Layer().Facet(Stone, 2, 25, 3, 30, 3, 30, 29, 25, 29).Facet(Stone, 3, 25, 3, 27, 3, 27, 29, 25, 29)
        .Layer().Limb(Gold, 4, 6, 1.5f, 22, 15, 1.5f).Limb(Gold, 22, 15, 1.5f, 9, 25, 1.5f).Layer().Facet(Gold, 4, 3, 29, 6, 19, 13, 27);

    public static void Target(Sketch s) => s.Layer().Ball(Crimson, 16, 16, 13.5f, 13.5f).Layer(true).Ball(Linen, 16, 16, 10, 10).Layer(true).Ball(Crimson, 16, 16, 6.5f, 6.5f).Layer(true).Ball(Linen, 16, 16, 2.8f, 2.8f);

    public static void Scroll(Sketch s) => s.Layer().Shape(Paper, 7, 6, 25, 6, 25, 26, 7, 26).Stroke(-1, 10, 12, 21, 12).Stroke(-1, 10, 16, 19, 16).Layer().Limb(Paper, 6, 6, 3, 26, 6, 3).Layer().Limb(Paper, 6, 26, 3, 26, 26, 3)
        .Layer().Ball(Crimson, 21, 22, 3.6f, 3.6f);

    public static void Spiral(Sketch s) => s.Layer().Lock(Effects.Thunder, 1.2f, 3.2f, 16, 16, 19, 13, 22, 17, 18, 22, 11, 20, 9, 13, 15, 6, 24, 8, 28, 17).Lift(0);

    /// <summary>Open wings of light.</summary>
    public static void Blessing(Sketch s)
    {
        foreach (int u in new[] { -1, 1 })
            for (int i = 0; i < 3; i++) s.Layer(i > 0).Lock(Linen, 2.8f, 0.6f, 16 + u * 3, 16 + i * 3.5f, 16 + u * (9 + i), 13 - i * 1f + i * 5, 16 + u * (14.5f - i * 2), 5 + i * 7);
        s.Layer().Ball(Gold, 16, 7, 6, 2.6f).Hole(16, 7, 3.6f, 1.2f).Layer().Ball(Effects.Holy, 16, 20, 4, 5.5f);
    }

    public static void Eye(Sketch s) => s.Layer().Blob(Linen, 2, 16, 9, 8, 16, 6.5f, 23, 8, 30, 16, 23, 24, 16, 25.5f, 9, 24).Layer(true).Ball(Violet, 16, 16, 7, 7).Layer(true).Ball(Iron, 16, 16, 3.2f, 3.8f).Facet(Linen, 4, 12, 11, 15, 11, 15, 14, 12, 14);

    public static void Bones(Sketch s) => s.Layer().Blob(Skull, 16, 3, 26, 7, 28, 16, 23, 22, 22, 28, 10, 28, 9, 22, 4, 16, 6, 7).Inside().Lift(-4).Ball(Skull, 11, 15, 3.4f, 4).Ball(Skull, 21, 15, 3.4f, 4).Facet(Skull, 0, 16, 18.5f, 18, 22, 14, 22)
        .Facet(Skull, 0, 13, 24, 14, 24, 14, 29, 13, 29).Facet(Skull, 0, 18, 24, 19, 24, 19, 29, 18, 29);

    public static void Boot(Sketch s) => s.Layer().Blob(Boots, 11, 3, 21, 4, 20, 15, 28, 20, 29, 26, 9, 27, 8, 18).Stroke(-1, 11, 17, 19, 17).Layer(true).Facet(Leather, 1, 8, 25, 29.5f, 25, 29.5f, 28.5f, 8, 28.5f).Layer(true).Facet(Gold, 3, 10, 4, 21.5f, 4, 21.5f, 7, 10, 7);

    /// <summary>A boot with the wind behind it.</summary>
    public static void Dash(Sketch s)
    {
        foreach (var (y, x) in new[] { (10f, 4f), (17f, 2f), (24f, 4f) }) s.Layer().Lock(Wind, 0.5f, 1.6f, x, y, x + 5, y - 0.5f, x + 10, y);
        s.Turn(0, 22, 16, 0.85f, 0.95f);
        Boot(s);
    }

    public static void Wing(Sketch s)
    {
        Boot(s);
        for (int i = 0; i < 3; i++) s.Layer(i > 0).Lock(Linen, 2.4f, 0.6f, 13, 15 - i, 8, 12 - i * 3, 3 + i * 1.5f, 10 - i * 3.6f);
    }

    public static void Hourglass(Sketch s) => s.Layer().Shape(Glass, 8, 5, 24, 5, 18, 16, 24, 27, 8, 27, 14, 16).Inside().Facet(Gold, 3, 10, 10, 22, 10, 16, 17).Facet(Gold, 3, 16, 20, 23, 27, 9, 27).Facet(Gold, 4, 15.5f, 15, 16.5f, 15, 16.5f, 23, 15.5f, 23)
        .Layer().Facet(Wood, 3, 6, 2, 26, 2, 26, 6, 6, 6).Layer().Facet(Wood, 2, 6, 26, 26, 26, 26, 30, 6, 30);

    public static void Arrows(Sketch s)
    {
        foreach (int x in new[] { 3, 16 }) s.Layer().Facet(Wind, 3, x, 5, x + 5, 5, x + 13, 16, x + 5, 27, x, 27, x + 7, 16).Facet(Wind, 4, x, 5, x + 5, 5, x + 13, 16, x + 10, 16);
    }

    public static void Spikes(Sketch s)
    {
        s.Layer().Blob(Stone, 3, 23, 16, 20, 29, 23, 28, 29, 4, 29);
        foreach (var (x, y) in new[] { (9f, 24f), (23f, 24f), (16f, 27f) }) s.Layer().Facet(Steel, 4, x - 4, y, x, y - (x == 16 ? 23 : 18), x, y + 1.5f).Facet(Steel, 1, x, y + 1.5f, x, y - (x == 16 ? 23 : 18), x + 4, y);
    }

    public static void Meat(Sketch s) => s.Layer().Limb(Bone, 20, 20, 2, 26, 26, 2).Ball(Bone, 27.5f, 25, 2.4f, 2.4f).Ball(Bone, 25, 27.5f, 2.4f, 2.4f)
        .Layer().Blob(Ramp.Of("#d8784a"), 9, 4, 17, 4, 22, 10, 23, 17, 21, 21, 16, 22, 8, 20, 4, 14, 4, 8).Stroke(1, 8, 8, 12, 6, 16, 7);

    public static void Chest(Sketch s) => s.Layer().Shape(Wood, 4, 15, 28, 15, 27, 28, 5, 28).Stroke(-1, 5, 21, 27, 21).Layer().Blob(Wood, 4, 15, 4, 8, 9, 4, 23, 4, 28, 8, 28, 15).Layer().Facet(Gold, 3, 3, 13.5f, 29, 13.5f, 29, 16.5f, 3, 16.5f)
        .Layer().Blob(Gold, 16, 11, 20, 13, 19.5f, 19, 16, 21, 12.5f, 19, 12, 13);

    public static void Bag(Sketch s) => s.Layer().Blob(Leather, 11, 10, 21, 10, 28, 20, 25, 28, 16, 30, 7, 28, 4, 20).Stroke(-1, 10, 13, 8, 22).Stroke(-1, 21, 13, 23, 20).Layer().Blob(Leather, 10, 8, 8, 2, 13, 4, 16, 1.5f, 19, 4, 24, 2, 22, 8)
        .Layer(true).Facet(Gold, 3, 9, 8, 23, 8, 23, 11, 9, 11).Layer().Ball(Gold, 16, 20, 4, 4);

    public static void Jar(Sketch s) => s.Layer().Blob(Boots, 10, 8, 4, 16, 6, 27, 16, 30, 26, 27, 28, 16, 22, 8).Stroke(-2, 5, 17, 10, 19, 14, 16, 19, 19, 24, 16, 27, 17).Layer().Facet(Boots, 3, 9, 3, 23, 3, 22, 8.5f, 10, 8.5f);

    public static void Hammer(Sketch s) => s.Layer().Limb(Wood, 5, 27, 1.9f, 19, 13, 1.8f).Layer().Facet(Steel, 3, 10, 8, 17, 1.5f, 30, 14.5f, 23, 21).Facet(Steel, 4, 10, 8, 17, 1.5f, 19, 3.5f, 12, 10).Facet(Steel, 1, 21, 19, 28, 12.5f, 30, 14.5f, 23, 21);

    public static void Pickaxe(Sketch s) => s.Layer().Limb(Wood, 5, 28, 1.8f, 20, 12, 1.7f).Layer().Lock(Steel, 1, 3, 6, 6, 14, 5, 20, 8).Lock(Steel, 3, 1, 20, 8, 26, 14, 27, 24).Stroke(1, 9, 5, 17, 6);

    public static void Sprout(Sketch s) => s.Layer().Blob(Ramp.Of("#7c5038"), 4, 27, 9, 22, 23, 22, 28, 27, 24, 30, 8, 30).Layer().Lock(Jade, 1.3f, 1.1f, 16, 25, 16, 14).Layer().Blob(Jade, 16, 16, 6, 15, 3, 7, 12, 7, 16, 13).Stroke(-1, 6, 9, 14, 14)
        .Layer().Blob(Jade, 16, 14, 18, 5, 28, 2, 28, 10, 22, 15).Stroke(-1, 26, 5, 18, 12);

    public static void Star(Sketch s)
    {
        var star = new float[20];
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos((i * 36 - 90) * MathF.PI / 180);
            (star[2 * i], star[2 * i + 1]) = (16 + cos * (i % 2 == 0 ? 14 : 6.4f), 17 + sin * (i % 2 == 0 ? 14 : 6.4f));
        }
        s.Layer().Facet(Gold, 3, star);
        for (int i = 0; i < 10; i += 2) s.Facet(Gold, i is 0 or 8 ? 4 : i is 2 or 4 ? 2 : 3, star[2 * i], star[2 * i + 1], star[(2 * i + 2) % 20], star[(2 * i + 3) % 20], 16, 17);
    }

    public static void Key(Sketch s) => s.Layer().Limb(Gold, 13, 19, 1.7f, 28, 4, 1.7f).Limb(Gold, 22, 10, 1.4f, 26, 14, 1.4f).Limb(Gold, 26, 6, 1.4f, 29.5f, 9.5f, 1.4f).Layer().Ball(Gold, 9.5f, 22.5f, 7.2f, 7.2f).Hole(9.5f, 22.5f, 3, 3);

    public static void Lock(Sketch s) => s.Layer().Lock(Steel, 1.9f, 1.9f, 9.5f, 17, 9.5f, 9, 16, 4, 22.5f, 9, 22.5f, 17).Layer().Shape(Gold, 5, 14, 27, 14, 27, 29, 5, 29).Inside().Facet(Iron, 0, 14.5f, 18, 17.5f, 18, 18, 25, 14, 25).Ball(Iron, 16, 19, 2.6f, 2.6f);

    public static void Unlock(Sketch s) => s.Layer().Lock(Steel, 1.9f, 1.9f, 22.5f, 17, 22.5f, 8, 27, 3, 30, 9).Layer().Shape(Gold, 5, 14, 27, 14, 27, 29, 5, 29).Inside().Facet(Iron, 0, 14.5f, 18, 17.5f, 18, 18, 25, 14, 25).Ball(Iron, 16, 19, 2.6f, 2.6f);

    public static void CloudOff(Sketch s) => s.Layer().Tuft(Cloud, 16, 17, 14, 9, 6, 0.12f, 0.4f).Layer().Limb(Crimson, 6, 27, 1.8f, 26, 6, 1.8f);

    public static void Curse(Sketch s) => s.Layer().Blob(Violet, 16, 2, 22, 11, 27, 19, 24, 27, 16, 30, 8, 27, 5, 19, 10, 11).Inside().Lift(-3).Ball(Violet, 12, 18, 2.6f, 3).Ball(Violet, 20.5f, 18, 2.6f, 3).Facet(Violet, 0, 12, 24, 21, 24, 21, 25.5f, 12, 25.5f);

    /// <summary>Head of armour, empty, for slots.</summary>
    public static void Helm(Sketch s) => s.Layer().Blob(Steel, 16, 3, 26, 8, 28, 18, 26, 28, 19, 28, 16, 20, 13, 28, 6, 28, 4, 18, 6, 8).Inside().Facet(Iron, 0, 8, 15, 24, 15, 24, 18, 8, 18).Layer(true).Facet(Gold, 3, 14.5f, 3, 17.5f, 3, 17.5f, 14, 14.5f, 14);

    public static void Armor(Sketch s) => s.Layer().Blob(Steel, 9, 4, 14, 8, 18, 8, 23, 4, 30, 10, 26, 15, 25, 28, 16, 29.5f, 7, 28, 6, 15, 2, 10).Stroke(-1, 16, 10, 16, 28).Stroke(-1, 8, 20, 16, 22, 24, 20).Layer(true).Facet(Gold, 3, 7, 24, 25, 24, 25, 26.5f, 7, 26.5f);

    public static void Ring(Sketch s) => s.Layer().Ball(Gold, 16, 20, 10, 9.5f).Inside().Patch(Gold, 1, 9, 18, 16, 12.5f, 23, 18, 21, 25, 16, 26.5f, 11, 25).Hole(16, 20.5f, 6, 5.6f)
        .Layer().Shape(Jade, 12, 3, 20, 3, 24, 8, 16, 15, 8, 8).Facet(Jade, 4, 12, 3, 20, 3, 18, 7, 13, 7).Facet(Jade, 1, 19, 8, 24, 8, 16, 15).Facet(Jade, 3, 8, 8, 13, 8, 16, 15);

    public static void Amulet(Sketch s) => s.Layer().Lock(Gold, 1, 1, 4, 3, 8, 14, 16, 18, 24, 14, 28, 3).Layer().Ball(Gold, 16, 21, 8, 8).Layer(true).Ball(Crimson, 16, 21, 5, 5).Facet(Crimson, 4, 13, 18, 15, 18, 13, 20);

    public static void Rod(Sketch s) => s.Layer().Limb(Wood, 5, 28, 1.7f, 20, 12, 1.6f).Layer().Lock(Gold, 1.7f, 0.8f, 18, 14, 16, 7, 21, 2).Lock(Gold, 1.7f, 0.8f, 19, 14, 26, 15, 30, 10).Layer().Ball(Violet, 23.5f, 8.5f, 4.6f, 4.6f).Facet(Violet, 4, 21, 6, 23, 5, 21, 8);

    public static void Crown(Sketch s) => s.Layer().Shape(Gold, 4, 9, 10, 16, 16, 5, 22, 16, 28, 9, 26, 26, 6, 26).Layer(true).Facet(Crimson, 3, 6, 22, 26, 22, 26, 25, 6, 25).Layer().Ball(Gold, 4, 8, 2.2f, 2.2f).Ball(Gold, 16, 4.5f, 2.4f, 2.4f).Ball(Gold, 28, 8, 2.2f, 2.2f);

    public static void Hand(Sketch s)
    {
        s.Layer().Blob(Skin, 9, 14, 14, 12, 24, 13, 26, 22, 22, 29, 12, 29, 7, 21).Layer(true).Limb(Skin, 13, 16, 2.4f, 12, 4.5f, 2.2f).Layer(true).Limb(Skin, 17, 14, 2.2f, 17, 12, 2.2f).Limb(Skin, 21.5f, 15, 2.2f, 21.5f, 13.5f, 2.2f);
        s.Layer().Facet(Blue, 2, 10, 27, 24, 27, 24, 31, 10, 31);
    }

    public static void Speech(Sketch s) => s.Layer().Blob(Linen, 4, 6, 16, 3, 28, 6, 29, 15, 25, 22, 15, 22.5f, 8, 29, 9, 21.5f, 3.5f, 16).Inside().Lift(-4).Ball(Linen, 10, 13, 1.7f, 1.7f).Ball(Linen, 16, 13, 1.7f, 1.7f).Ball(Linen, 22, 13, 1.7f, 1.7f);

    public static void Call(Sketch s) => s.Layer().Shape(Gold, 12, 2, 20, 2, 18.5f, 20, 13.5f, 20).Layer().Ball(Gold, 16, 26, 3.6f, 3.6f);

    public static void Pause(Sketch s) => s.Layer().Facet(Linen, 3, 7, 5, 13, 5, 13, 27, 7, 27).Layer().Facet(Linen, 3, 19, 5, 25, 5, 25, 27, 19, 27);

    public static void Map(Sketch s) => s.Layer().Shape(Paper, 3, 7, 11, 4, 21, 8, 29, 5, 29, 25, 21, 28, 11, 24, 3, 27).Stroke(-1, 11, 5, 11, 24).Stroke(-1, 21, 8, 21, 27).Stroke(-2, 6, 20, 10, 17, 15, 19, 19, 14).Layer(true).Limb(Crimson, 22, 10, 1, 27, 15, 1).Limb(Crimson, 27, 10, 1, 22, 15, 1);

    public static void Gear(Sketch s)
    {
        s.Layer();
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
            s.Limb(Steel, 16, 16, 3.2f, 16 + cos * 11.5f, 16 + sin * 11.5f, 2.6f);
        }
        s.Ball(Steel, 16, 16, 10, 10).Hole(16, 16, 4, 4);
    }
}
