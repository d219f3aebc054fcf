using static Materials;

/// <summary>What is left of a home when the hill it was built into has got up and gone.</summary>
public static class Homestead
{
    static readonly Ramp turf = Ramp.Of("#5ca848"), paint = Ramp.Of("#3c84a8"), roof = Ramp.Of("#c0603c");

    /// <summary>A front door in its frame, with nothing behind it.</summary>
    public static SKBitmap Door()
    {
        var s = new Sketch(84, 104).Flat(0.35f);
        // roots and torn turf where the frame sat in the hill
        foreach (var (x, y, tx, ty) in new[] { (14f, 40f, 3f, 52f), (13f, 58f, 2f, 66f), (70f, 36f, 81f, 46f), (71f, 60f, 82f, 72f) })
            s.Layer().Strand(Wood, 2, 0.5f, x, y, (x + tx) / 2, y + 2, tx, ty);
        foreach (int x in new[] { 12, 62 })
            for (int i = 0, y = 30; i < 5; i++, y += 13)
                s.Layer(true).Facet(Stone, (i + x) % 3 == 0 ? 1 : 2, x, y, x + 10, y, x + 10, y + 12, x, y + 12)
                    .Facet(Stone, 3, x, y, x + 10, y, x + 10, y + 1, x, y + 1);
        s.Layer().Facet(Wood, 1, 22, 28, 62, 28, 62, 95, 22, 95).Layer().Facet(paint, 2, 25, 32, 59, 32, 59, 94, 25, 94);
        foreach (int x in new[] { 25, 34, 42, 51 }) s.Facet(paint, 3, x, 32, x + 1, 32, x + 1, 94, x, 94)
            .Facet(paint, 1, x + 7, 32, x + 8, 32, x + 8, 94, x + 7, 94);
        s.Layer().Facet(Effects.Holy, 1, 34, 40, 50, 40, 50, 52, 34, 52).Facet(Effects.Holy, 2, 34, 40, 46, 40, 34, 50)
            .Facet(paint, 1, 41, 40, 43, 40, 43, 52, 41, 52).Layer().Ball(Gold, 54, 66, 2.6f, 2.6f).Layer().Facet(Gold, 2, 36, 72, 48, 72, 48, 76, 36, 76);
        s.Layer().Facet(Stone, 3, 14, 94, 70, 94, 74, 101, 10, 101).Facet(Stone, 2, 11, 98, 73, 98, 74, 101, 10, 101);
        // a little roof, and on it what the hill forgot to take along
        s.Layer().Shape(roof, 8, 31, 14, 19, 70, 19, 76, 31).Stroke(-1, 11, 25, 73, 25).Stroke(-1, 24, 20, 22, 30).Stroke(-1, 42, 20, 42, 30)
            .Stroke(-1, 60, 20, 62, 30);
        s.LightAsOne(42, 14, 36, 14, 0.4f);
        foreach (var (x, y, r) in new[] { (14f, 18f, 7f), (26f, 14f, 9f), (40f, 12f, 9f), (54f, 14f, 9f), (68f, 18f, 7f) })
            s.Layer(true).Tuft(turf, x, y, r, r * 0.8f, 7, 0.2f, x);
        foreach (var (x, petal) in new[] { (24, "#ffb4c4"), (50, "#fff6d8") }) s.Stamp(Gold, x, 8, ".p.\npcp\n.p.", ('p', petal), ('c', "#f0a030"));
        return s.Finish();
    }

    /// <summary>A man of straw on a post, to be struck: a sack for a head, a painted target, and an arm that has seen better days.</summary>
    public static SKBitmap Dummy()
    {
        Ramp straw = Ramp.Of("#e0b44c"), sack = Ramp.Of("#c89c6c");
        var s = new Sketch(56, 66).Flat(0.15f);
        s.Layer().Limb(Wood, 28, 40, 3, 28, 62, 3.4f).Layer(true).Strand(Wood, 2.2f, 1.4f, 18, 63, 28, 59, 38, 63);
        s.Layer().Limb(Wood, 6, 30, 2.2f, 50, 28, 2.2f);
        foreach (var (x, y, tx, ty) in new[] { (7f, 30f, 1f, 27f), (7f, 30f, 1f, 33f), (7f, 30f, 2f, 37f), (49f, 28f, 55f, 24f), (49f, 28f, 55f, 31f) })
            s.Layer(true).Strand(straw, 1.6f, 0.5f, x, y, (x + tx) / 2, (y + ty) / 2, tx, ty);
        s.Layer().Blob(sack, 17, 27, 28, 23, 39, 26, 40, 38, 36, 47, 28, 49, 20, 47, 16, 38);
        foreach (int x in new[] { 20, 25, 31, 36 }) s.Layer(true).Strand(straw, 1.8f, 0.6f, x, 46, x + (x - 28) * 0.2f, 51, x + (x - 28) * 0.3f, 55);
        s.Layer().Ball(Crimson, 28, 36, 8.5f, 8.5f).Inside().Ball(Linen, 28, 36, 5.6f, 5.6f).Ball(Crimson, 28, 36, 2.6f, 2.6f);
        s.Layer().Limb(Leather, 22, 24, 1.5f, 34, 24, 1.5f);
        s.Layer().Ball(sack, 28, 14, 10.5f, 10).Stroke(-2, 22, 12, 25, 15).Stroke(-2, 25, 12, 22, 15).Stroke(-2, 31, 12, 34, 15).Stroke(-2, 34, 12, 31, 15)
            .Stroke(-2, 24, 19, 28, 18, 32, 20);
        foreach (var (x, y) in new[] { (23f, 1f), (28f, -1f), (34f, 2f) }) s.Layer(true).Strand(straw, 1.8f, 0.5f, 28, 6, (28 + x) / 2, 4, x, y);
        return s.Finish();
    }

    /// <summary>The post that a lantern of the sky hung from: a wheel, an empty hook, and a rope that ends in the air.</summary>
    public static SKBitmap Mast()
    {
        var s = new Sketch(120, 214).Flat(0.2f);
        s.Layer().Limb(Linen, 102, 44, 1.4f, 100, 92, 1.2f).Layer(true).Strand(Linen, 1.2f, 0.4f, 100, 90, 96, 100, 97, 108)
            .Strand(Linen, 1.2f, 0.4f, 100, 90, 104, 99, 102, 106);
        s.Layer().Limb(Wood, 18, 40, 4, 106, 30, 3).Stroke(-1, 24, 41, 100, 32);
        s.Layer().Limb(Wood, 44, 92, 2.4f, 78, 36, 2.4f).Layer().Strand(Steel, 1.6f, 1.2f, 22, 42, 22, 54, 27, 60, 32, 55);
        s.Layer().Strand(Wood, 8, 5, 40, 204, 44, 120, 47, 12).Stroke(-1, 42, 30, 40, 110, 38, 200).Stroke(-1, 49, 60, 46, 140)
            .Stroke(1, 44, 20, 40, 90, 36, 180);
        foreach (int y in new[] { 60, 128, 170 }) s.Inside().Facet(Steel, 1, 20, y, 70, y - 2, 70, y + 4, 20, y + 6)
            .Facet(Steel, 2, 20, y, 44, y - 1, 44, y + 1, 20, y + 2);
        s.Layer().Ball(Wood, 103, 33, 11, 11).Inside().Lighten(-2).Ball(Wood, 103, 33, 7.5f, 7.5f).Lighten(0).Layer().Ball(Steel, 103, 33, 3, 3);
        s.Layer().Shape(Crimson, 47, 8, 70, 12, 62, 17, 70, 23, 47, 20).Stroke(-1, 54, 10, 54, 20).Layer().Ball(Gold, 47, 8, 4, 4);
        foreach (var (x, y, r) in new[] { (26f, 200f, 9f), (56f, 201f, 10f), (41f, 206f, 10f) })
            s.Layer().Blob(Stone, x - r, y, x, y - r * 0.7f, x + r, y, x, y + r * 0.6f);
        return s.Finish();
    }

    /// <summary>An arch of roses over a garden path. It is as wide as two paces, and the gate stands open.</summary>
    public static SKBitmap Arch()
    {
        var s = new Sketch(108, 96).Flat(0.25f);
        foreach (int x in new[] { 12, 90 }) s.Layer().Facet(Wood, 2, x, 26, x + 6, 26, x + 6, 92, x, 92)
            .Facet(Wood, 3, x, 26, x + 2, 26, x + 2, 92, x, 92);
        s.Layer().Strand(Wood, 2.6f, 2.6f, 15, 30, 24, 14, 54, 8, 84, 14, 93, 30);
        for (int x = 19, y = 58; x < 31; x += 4, y += 2) s.Layer().Facet(Wood, 3 - x / 4 % 2, x, y, x + 3, y, x + 3, y + 30, x, y + 30);
        s.Layer().Facet(Wood, 2, 18, 66, 31, 70, 31, 73, 18, 69).LightAsOne(54, 24, 50, 30, 0.4f);
        foreach (var (x, y, r) in new[] { (15f, 62f, 6f), (13f, 48f, 7f), (16f, 34f, 8f), (93f, 54f, 7f), (92f, 38f, 8f), (26f, 20f, 9f), (82f, 20f, 9f),
            (40f, 12f, 9f), (68f, 12f, 9f), (54f, 10f, 9f) })
            s.Layer(true).Tuft(turf, x, y, r, r * 0.85f, 7, 0.2f, x);
        foreach (var (x, y) in new[] { (12, 44), (18, 30), (30, 14), (46, 7), (60, 12), (76, 14), (90, 32), (92, 50) })
            s.Stamp(Crimson, x, y, ".43.\n4332\n3322\n.21.");
        return s.Finish();
    }

    /// <summary>A barrier that has been up for twelve years, and the box in which one still may leave a coin.</summary>
    public static SKBitmap TollGate()
    {
        var s = new Sketch(92, 100).Flat(0.2f);
        s.Layer().Limb(Linen, 22, 62, 3.6f, 84, 12, 2.6f);
        for (int i = 0; i < 5; i++) s.Inside().Facet(Crimson, 2, 28 + i * 12, 50 - i * 10, 35 + i * 12, 44 - i * 10, 39 + i * 12, 52 - i * 10, 32 + i * 12, 58 - i * 10);
        s.Layer().Strand(Linen, 1, 1, 84, 13, 86, 26, 82, 36).Layer().Ball(Stone, 12, 70, 8, 7);
        s.Layer().Facet(Wood, 2, 17, 54, 26, 54, 26, 95, 17, 95).Facet(Wood, 3, 17, 54, 19, 54, 19, 95, 17, 95).Layer().Ball(Steel, 21, 62, 3, 3);
        s.Layer().Facet(Wood, 2, 36, 74, 60, 74, 60, 94, 36, 94).Facet(Wood, 3, 36, 74, 60, 74, 60, 78, 36, 78)
            .Layer().Facet(Steel, 2, 45, 80, 51, 80, 51, 87, 45, 87).Facet(Wood, 0, 43, 75, 53, 75, 53, 77, 43, 77);
        s.Layer().Ball(Gold, 64, 92, 3, 2).Layer().Ball(Gold, 68, 94, 3, 2);
        return s.Finish();
    }
}
