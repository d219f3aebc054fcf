using static Materials;

/// <summary>Gear, tools, and signs for talking and finding the way.</summary>
public static partial class Glyphs
{
    public static void Boot(Sketch s) => s.Layer().Blob(Boots, 11, 3, 21, 4, 20, 15, 28, 20, 29, 26, 9, 27, 8, 18).Stroke(-1, 11, 17, 19, 17).Layer(true)
        .Facet(Leather, 1, 8, 25, 29.5f, 25, 29.5f, 28.5f, 8, 28.5f).Layer(true).Facet(Gold, 3, 10, 4, 21.5f, 4, 21.5f, 7, 10, 7);

    /// <summary>A boot with the wind behind it.</summary>
    public static void Dash(Sketch s)
    {
        foreach (var (y, x) in new[] { (10f, 4f), (17f, 2f), (24f, 4f) }) s.Layer().Strand(Wind, 0.5f, 1.6f, x, y, x + 5, y - 0.5f, x + 10, y);
        s.Turn(0, 22, 16, 0.85f, 0.95f);
        Boot(s);
    }

    public static void Wing(Sketch s)
    {
        Boot(s);
        for (int i = 0; i < 3; i++) s.Layer(i > 0).Strand(Linen, 2.4f, 0.6f, 13, 15 - i, 8, 12 - i * 3, 3 + i * 1.5f, 10 - i * 3.6f);
    }

    public static void Hourglass(Sketch s) => s.Layer().Shape(Glass, 8, 5, 24, 5, 18, 16, 24, 27, 8, 27, 14, 16).Inside()
        .Facet(Gold, 3, 10, 10, 22, 10, 16, 17).Facet(Gold, 3, 16, 20, 23, 27, 9, 27).Facet(Gold, 4, 15.5f, 15, 16.5f, 15, 16.5f, 23, 15.5f, 23)
        .Layer().Facet(Wood, 3, 6, 2, 26, 2, 26, 6, 6, 6).Layer().Facet(Wood, 2, 6, 26, 26, 26, 26, 30, 6, 30);

    public static void Arrows(Sketch s)
    {
        foreach (int x in new[] { 3, 16 }) s.Layer().Facet(Wind, 3, x, 5, x + 5, 5, x + 13, 16, x + 5, 27, x, 27, x + 7, 16)
            .Facet(Wind, 4, x, 5, x + 5, 5, x + 13, 16, x + 10, 16);
    }

    public static void Spikes(Sketch s)
    {
        s.Layer().Blob(Stone, 3, 23, 16, 20, 29, 23, 28, 29, 4, 29);
        foreach (var (x, y) in new[] { (9f, 24f), (23f, 24f), (16f, 27f) }) s.Layer().Facet(Steel, 4, x - 4, y, x, y - (x == 16 ? 23 : 18), x, y + 1.5f)
            .Facet(Steel, 1, x, y + 1.5f, x, y - (x == 16 ? 23 : 18), x + 4, y);
    }

    public static void Meat(Sketch s) => s.Layer().Limb(Bone, 20, 20, 2, 26, 26, 2).Ball(Bone, 27.5f, 25, 2.4f, 2.4f).Ball(Bone, 25, 27.5f, 2.4f, 2.4f)
        .Layer().Blob(Ramp.Of("#d8784a"), 9, 4, 17, 4, 22, 10, 23, 17, 21, 21, 16, 22, 8, 20, 4, 14, 4, 8).Stroke(1, 8, 8, 12, 6, 16, 7);

    public static void Chest(Sketch s) => s.Layer().Shape(Wood, 4, 15, 28, 15, 27, 28, 5, 28).Stroke(-1, 5, 21, 27, 21).Layer()
        .Blob(Wood, 4, 15, 4, 8, 9, 4, 23, 4, 28, 8, 28, 15).Layer().Facet(Gold, 3, 3, 13.5f, 29, 13.5f, 29, 16.5f, 3, 16.5f)
        .Layer().Blob(Gold, 16, 11, 20, 13, 19.5f, 19, 16, 21, 12.5f, 19, 12, 13);

    public static void Bag(Sketch s) => s.Layer().Blob(Leather, 11, 10, 21, 10, 28, 20, 25, 28, 16, 30, 7, 28, 4, 20).Stroke(-1, 10, 13, 8, 22)
        .Stroke(-1, 21, 13, 23, 20).Layer().Blob(Leather, 10, 8, 8, 2, 13, 4, 16, 1.5f, 19, 4, 24, 2, 22, 8)
        .Layer(true).Facet(Gold, 3, 9, 8, 23, 8, 23, 11, 9, 11).Layer().Ball(Gold, 16, 20, 4, 4);

    public static void Jar(Sketch s) => s.Layer().Blob(Boots, 10, 8, 4, 16, 6, 27, 16, 30, 26, 27, 28, 16, 22, 8)
        .Stroke(-2, 5, 17, 10, 19, 14, 16, 19, 19, 24, 16, 27, 17).Layer().Facet(Boots, 3, 9, 3, 23, 3, 22, 8.5f, 10, 8.5f);

    public static void Hammer(Sketch s) => s.Layer().Limb(Wood, 5, 27, 1.9f, 19, 13, 1.8f).Layer().Facet(Steel, 3, 10, 8, 17, 1.5f, 30, 14.5f, 23, 21)
        .Facet(Steel, 4, 10, 8, 17, 1.5f, 19, 3.5f, 12, 10).Facet(Steel, 1, 21, 19, 28, 12.5f, 30, 14.5f, 23, 21);

    public static void Pickaxe(Sketch s) => s.Layer().Limb(Wood, 5, 28, 1.8f, 20, 12, 1.7f).Layer().Strand(Steel, 1, 3, 6, 6, 14, 5, 20, 8)
        .Strand(Steel, 3, 1, 20, 8, 26, 14, 27, 24).Stroke(1, 9, 5, 17, 6);

    public static void Sprout(Sketch s) => s.Layer().Blob(Ramp.Of("#7c5038"), 4, 27, 9, 22, 23, 22, 28, 27, 24, 30, 8, 30).Layer()
        .Strand(Jade, 1.3f, 1.1f, 16, 25, 16, 14).Layer().Blob(Jade, 16, 16, 6, 15, 3, 7, 12, 7, 16, 13).Stroke(-1, 6, 9, 14, 14)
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
        for (int i = 0; i < 10; i += 2)
            s.Facet(Gold, i is 0 or 8 ? 4 : i is 2 or 4 ? 2 : 3, star[2 * i], star[2 * i + 1], star[(2 * i + 2) % 20], star[(2 * i + 3) % 20], 16, 17);
    }

    public static void Key(Sketch s) => s.Layer().Limb(Gold, 13, 19, 1.7f, 28, 4, 1.7f).Limb(Gold, 22, 10, 1.4f, 26, 14, 1.4f)
        .Limb(Gold, 26, 6, 1.4f, 29.5f, 9.5f, 1.4f).Layer().Ball(Gold, 9.5f, 22.5f, 7.2f, 7.2f).Hole(9.5f, 22.5f, 3, 3);

    public static void Lock(Sketch s) => s.Layer().Strand(Steel, 1.9f, 1.9f, 9.5f, 17, 9.5f, 9, 16, 4, 22.5f, 9, 22.5f, 17).Layer()
        .Shape(Gold, 5, 14, 27, 14, 27, 29, 5, 29).Inside().Facet(BlackIron, 0, 14.5f, 18, 17.5f, 18, 18, 25, 14, 25).Ball(BlackIron, 16, 19, 2.6f, 2.6f);

    public static void Unlock(Sketch s) => s.Layer().Strand(Steel, 1.9f, 1.9f, 22.5f, 17, 22.5f, 8, 27, 3, 30, 9).Layer()
        .Shape(Gold, 5, 14, 27, 14, 27, 29, 5, 29).Inside().Facet(BlackIron, 0, 14.5f, 18, 17.5f, 18, 18, 25, 14, 25).Ball(BlackIron, 16, 19, 2.6f, 2.6f);

    public static void CloudOff(Sketch s) => s.Layer().Tuft(Cloud, 16, 17, 14, 9, 6, 0.12f, 0.4f).Layer().Limb(Crimson, 6, 27, 1.8f, 26, 6, 1.8f);

    public static void Curse(Sketch s) => s.Layer().Blob(Violet, 16, 2, 22, 11, 27, 19, 24, 27, 16, 30, 8, 27, 5, 19, 10, 11).Inside().Lighten(-3)
        .Ball(Violet, 12, 18, 2.6f, 3).Ball(Violet, 20.5f, 18, 2.6f, 3).Facet(Violet, 0, 12, 24, 21, 24, 21, 25.5f, 12, 25.5f);

    /// <summary>Head of armour, empty, for slots.</summary>
    public static void Helm(Sketch s) => s.Layer().Blob(Steel, 16, 3, 26, 8, 28, 18, 26, 28, 19, 28, 16, 20, 13, 28, 6, 28, 4, 18, 6, 8).Inside()
        .Facet(BlackIron, 0, 8, 15, 24, 15, 24, 18, 8, 18).Layer(true).Facet(Gold, 3, 14.5f, 3, 17.5f, 3, 17.5f, 14, 14.5f, 14);

    public static void Armor(Sketch s) => s.Layer().Blob(Steel, 9, 4, 14, 8, 18, 8, 23, 4, 30, 10, 26, 15, 25, 28, 16, 29.5f, 7, 28, 6, 15, 2, 10)
        .Stroke(-1, 16, 10, 16, 28).Stroke(-1, 8, 20, 16, 22, 24, 20).Layer(true).Facet(Gold, 3, 7, 24, 25, 24, 25, 26.5f, 7, 26.5f);

    public static void Ring(Sketch s) => s.Layer().Ball(Gold, 16, 20, 10, 9.5f).Inside().Patch(Gold, 1, 9, 18, 16, 12.5f, 23, 18, 21, 25, 16, 26.5f, 11, 25)
        .Hole(16, 20.5f, 6, 5.6f)
        .Layer().Shape(Jade, 12, 3, 20, 3, 24, 8, 16, 15, 8, 8).Facet(Jade, 4, 12, 3, 20, 3, 18, 7, 13, 7).Facet(Jade, 1, 19, 8, 24, 8, 16, 15)
        .Facet(Jade, 3, 8, 8, 13, 8, 16, 15);

    public static void Amulet(Sketch s) => s.Layer().Strand(Gold, 1, 1, 4, 3, 8, 14, 16, 18, 24, 14, 28, 3).Layer().Ball(Gold, 16, 21, 8, 8).Layer(true)
        .Ball(Crimson, 16, 21, 5, 5).Facet(Crimson, 4, 13, 18, 15, 18, 13, 20);

    public static void Rod(Sketch s) => s.Layer().Limb(Wood, 5, 28, 1.7f, 20, 12, 1.6f).Layer().Strand(Gold, 1.7f, 0.8f, 18, 14, 16, 7, 21, 2)
        .Strand(Gold, 1.7f, 0.8f, 19, 14, 26, 15, 30, 10).Layer().Ball(Violet, 23.5f, 8.5f, 4.6f, 4.6f).Facet(Violet, 4, 21, 6, 23, 5, 21, 8);

    public static void Crown(Sketch s) => s.Layer().Shape(Gold, 4, 9, 10, 16, 16, 5, 22, 16, 28, 9, 26, 26, 6, 26).Layer(true)
        .Facet(Crimson, 3, 6, 22, 26, 22, 26, 25, 6, 25).Layer().Ball(Gold, 4, 8, 2.2f, 2.2f).Ball(Gold, 16, 4.5f, 2.4f, 2.4f).Ball(Gold, 28, 8, 2.2f, 2.2f);

    public static void Hand(Sketch s)
    {
        s.Layer().Blob(Skin, 9, 14, 14, 12, 24, 13, 26, 22, 22, 29, 12, 29, 7, 21).Layer(true).Limb(Skin, 13, 16, 2.4f, 12, 4.5f, 2.2f).Layer(true)
            .Limb(Skin, 17, 14, 2.2f, 17, 12, 2.2f).Limb(Skin, 21.5f, 15, 2.2f, 21.5f, 13.5f, 2.2f);
        s.Layer().Facet(Blue, 2, 10, 27, 24, 27, 24, 31, 10, 31);
    }

    public static void Speech(Sketch s) => s.Layer().Blob(Linen, 4, 6, 16, 3, 28, 6, 29, 15, 25, 22, 15, 22.5f, 8, 29, 9, 21.5f, 3.5f, 16).Inside().Lighten(-4)
        .Ball(Linen, 10, 13, 1.7f, 1.7f).Ball(Linen, 16, 13, 1.7f, 1.7f).Ball(Linen, 22, 13, 1.7f, 1.7f);

    public static void Call(Sketch s) => s.Layer().Shape(Gold, 12, 2, 20, 2, 18.5f, 20, 13.5f, 20).Layer().Ball(Gold, 16, 26, 3.6f, 3.6f);

    public static void Map(Sketch s) => s.Layer().Shape(Paper, 3, 7, 11, 4, 21, 8, 29, 5, 29, 25, 21, 28, 11, 24, 3, 27).Stroke(-1, 11, 5, 11, 24)
        .Stroke(-1, 21, 8, 21, 27).Stroke(-2, 6, 20, 10, 17, 15, 19, 19, 14).Layer(true).Limb(Crimson, 22, 10, 1, 27, 15, 1)
        .Limb(Crimson, 27, 10, 1, 22, 15, 1);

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
