using static Materials;

/// <summary>What people left behind or built: columns, banners, fences, signs, logs.</summary>
public static class Ruins
{
    /// <summary>A fluted column; broken ones end in a ragged edge, with ivy if leaves are given.</summary>
    public static SKBitmap Column(Ramp stone, bool broken, Ramp? ivy = null)
    {
        var s = new Sketch(40, 82).Flat(0.25f);
        int top = broken ? 34 : 12;
        s.Shape(stone, 5, 72, 35, 72, 37, 79, 3, 79).Layer(true).Shape(stone, 8, 66, 32, 66, 33, 72, 7, 72);
        s.Layer(true);
        if (broken) s.Shape(stone, 10, 41, 14, 36, 18, 40, 23, 34, 27, 39, 30, 37, 30, 67, 10, 67);
        else s.Shape(stone, 10, top, 30, top, 30, 67, 10, 67);
        foreach (int x in new[] { 14, 18, 22, 26 }) s.Stroke(-1, x, top + 8, x, 66);
        s.Stroke(-2, 10, 52, 20, 53, 30, 52).Stroke(-2, 24, 44, 21, 49, 25, 55);
        if (!broken) s.Layer(true).Shape(stone, 7, 7, 33, 7, 31, 13, 9, 13).Layer(true).Shape(stone, 5, 2, 35, 2, 35, 7, 5, 7);
        if (ivy != null)
        {
            foreach (var (x, y, r) in new[] { (11f, 62f, 4.5f), (14f, 54f, 4f), (10f, 47f, 3.5f), (30f, 70f, 4.5f), (25f, 74f, 4f) })
                s.Layer(true).Tuft(ivy, x, y, r, r * 0.9f, 5, 0.24f, x);
        }
        return s.Finish();
    }

    /// <summary>A pole with a cloth that has seen better days.</summary>
    public static SKBitmap Banner(Ramp cloth, bool torn)
    {
        var s = new Sketch(36, 80).Flat(0.25f);
        s.Facet(Wood, 2, 7, 6, 10, 6, 10, 77, 7, 77).Facet(Wood, 3, 7, 6, 8, 6, 8, 77, 7, 77).Layer().Facet(Wood, 2, 5, 9, 33, 9, 33, 12, 5, 12);
        s.Layer();
        if (torn) s.Shape(cloth, 11, 12, 31, 12, 30, 34, 27, 31, 25, 42, 21, 36, 18, 50, 15, 41, 12, 46);
        else s.Shape(cloth, 11, 12, 31, 12, 31, 48, 21, 42, 11, 48);
        s.Stroke(-1, 16, 13, 15, 38).Stroke(-1, 25, 13, 26, 34).Stroke(1, 13, 13, 13, 36);
        s.Stamp(Gold, 18, 20, "..3..\n.343.\n34443\n.333.\n..2..");
        return s.Layer().Ball(Gold, 8.5f, 5, 2.6f, 2.6f).Layer().Blob(Stone, 2, 75, 8, 72, 16, 75, 16, 78, 2, 78).Finish();
    }

    /// <summary>Three spears that lean together, and a shield before them.</summary>
    public static SKBitmap Spears(Ramp cloth)
    {
        var s = new Sketch(44, 66);
        foreach (var (foot, head) in new[] { (9f, 27f), (35f, 15f), (22f, 21f) })
        {
            float lean = (head - foot) / 42;
            s.Layer().Limb(Wood, foot, 61, 1.3f, head, 19, 1.3f)
                .Layer().Facet(Steel, 4, head, 19, head - 3, 15, head + lean * 15, 4).Facet(Steel, 2, head, 19, head + lean * 15, 4, head + 3, 15);
        }
        s.Layer().Limb(Leather, 17, 27, 1.6f, 26, 27, 1.6f);
        return s.Layer().Ball(Gold, 27, 52, 10.5f, 11).Layer(true).Ball(cloth, 27, 52, 8, 8.5f).Layer(true).Ball(Gold, 27, 52, 2.8f, 2.8f).Finish();
    }

    /// <summary>Round stones, ready to be thrown down.</summary>
    public static SKBitmap Balls(Ramp stone)
    {
        var s = new Sketch(46, 36).Flat(0.1f);
        foreach (var (x, y) in new[] { (14f, 20f), (30f, 20f), (22f, 11f), (9f, 27f), (23f, 28f), (37f, 27f) }) s.Layer().Ball(stone, x, y, 7, 6.6f);
        return s.Finish();
    }

    /// <summary>A piece of fence, 32 wide, that continues on both sides.</summary>
    public static SKBitmap Fence() => Fence(Wood);

    public static SKBitmap Fence(Ramp wood)
    {
        var s = new Sketch(34, 26);
        foreach (int y in new[] { 9, 16 }) s.Layer(true).Facet(wood, 2, 1, y, 33, y, 33, y + 3, 1, y + 3).Facet(wood, 3, 1, y, 33, y, 33, y + 1, 1, y + 1);
        foreach (int x in new[] { 5, 21 })
            s.Layer().Facet(wood, 2, x, 6, x + 3, 3, x + 6, 6, x + 6, 24, x, 24).Facet(wood, 3, x, 6, x + 3, 3, x + 3, 24, x, 24)
                .Stroke(-1, x + 3, 12, x + 3, 17);
        return s.Finish();
    }

    /// <summary>Posts with a rope or a chain between them; as wide as a piece of fence.</summary>
    public static SKBitmap RopeFence(Ramp post, Ramp rope)
    {
        var s = new Sketch(34, 28).Flat(0.2f);
        foreach (int y in new[] { 9, 16 }) s.Layer().Strand(rope, 1.2f, 1.2f, 1, y + 4, 9, y + 3, 17, y, 25, y + 3, 33, y + 4);
        s.Layer().Shape(post, 13, 7, 15, 3, 19, 3, 21, 7, 21, 26, 13, 26).Stroke(-1, 18, 8, 18, 25);
        foreach (int y in new[] { 9, 16 }) s.Layer(true).Limb(rope, 13, y, 1.2f, 21, y, 1.2f);
        return s.Finish();
    }

    /// <summary>Logs side by side, sharpened; as wide as a piece of fence.</summary>
    public static SKBitmap Palisade(Ramp wood)
    {
        var s = new Sketch(34, 32).Flat(0.2f);
        for (int i = 0; i < 4; i++)
        {
            int x = 1 + i * 8, top = 4 + i * 5 % 3;
            s.Layer().Shape(wood, x, top + 6, x + 4, top, x + 8, top + 6, x + 8, 30, x, 30).Stroke(-1, x + 5, top + 8, x + 5, 28);
        }
        return s.Layer(true).Facet(Leather, 2, 1, 16, 33, 16, 33, 19, 1, 19).Finish();
    }

    public static SKBitmap Sign()
    {
        var s = new Sketch(32, 36);
        s.Facet(Wood, 1, 14, 14, 18, 14, 18, 34, 14, 34).Facet(Wood, 2, 14, 14, 16, 14, 16, 34, 14, 34);
        s.Layer().Shape(Wood, 3, 5, 24, 4, 29, 11, 24, 18, 3, 18).Stroke(-1, 6, 8, 22, 8).Stroke(-1, 6, 11, 19, 11).Stroke(-1, 6, 14, 21, 14).Stroke(1, 4, 6, 23, 5);
        return s.Finish();
    }

    public static SKBitmap Log()
    {
        var s = new Sketch(46, 26).Flat(0.1f);
        s.Limb(Wood, 12, 15, 7.5f, 36, 15, 7.5f).Stroke(-1, 16, 11, 28, 10, 38, 11).Stroke(-1, 20, 16, 34, 17).Stroke(-1, 16, 20, 30, 21);
        s.Layer().Ball(Linen, 10, 15, 6, 7.5f).Stroke(-1, 10, 10, 13, 14, 10, 19, 7, 15, 9, 12).Stroke(-1, 10, 14, 11, 16);
        return s.Layer(true).Tuft(Ramp.Of("#6cac48"), 30, 9, 6, 3, 6).Finish();
    }

    public static SKBitmap Stump()
    {
        var s = new Sketch(34, 26).Flat(0.15f);
        s.Strand(Wood, 3, 0.6f, 9, 20, 5, 22, 2, 22).Strand(Wood, 3, 0.6f, 25, 20, 29, 22, 32, 22).Shape(Wood, 7, 9, 27, 9, 28, 22, 6, 22)
            .Stroke(-1, 12, 13, 11, 21).Stroke(-1, 20, 13, 21, 22);
        return s.Layer(true).Ball(Linen, 17, 9, 10, 5).Stroke(-1, 11, 9, 17, 6, 23, 9, 17, 12, 12, 10).Stroke(-1, 15, 9, 19, 9).Finish();
    }

    /// <summary>An old skull, small enough to lie about.</summary>
    public static SKBitmap Skull() => new Sketch(16, 14).Flat(0.15f).Blob(Linen, 3, 6, 6, 2, 11, 3, 13, 7, 11, 12, 5, 12)
        .Stamp(Linen, 4, 6, "##.##\n##.##\n.....\n.#.#.").Finish();

    public static SKBitmap Bone() => new Sketch(20, 12).Limb(Linen, 5, 7.5f, 1.2f, 14, 4.5f, 1.2f).Ball(Linen, 4, 6, 1.8f, 1.8f)
        .Ball(Linen, 4.8f, 9, 1.8f, 1.8f).Ball(Linen, 15, 3.5f, 1.8f, 1.8f).Ball(Linen, 16, 6, 1.8f, 1.8f).Finish();

    /// <summary>What is left of a sword.</summary>
    public static SKBitmap Shard() => new Sketch(20, 14).Facet(Steel, 3, 8, 7, 15, 2, 17, 5, 10, 9).Facet(Steel, 1, 9, 8, 16, 3.5f, 17, 5, 10, 9).Layer()
        .Limb(Gold, 6, 5, 1, 10, 10, 1).Limb(Leather, 3, 11, 1, 7, 8, 1).Finish();

    /// <summary>A chip of something precious.</summary>
    public static SKBitmap Chip(Ramp gem) => new Sketch(12, 10).Facet(gem, 3, 2, 6, 5, 2, 10, 4, 9, 8, 4, 8).Facet(gem, 4, 2, 6, 5, 2, 6, 5)
        .Facet(gem, 1, 6, 5, 10, 4, 9, 8, 6, 8).Finish();
}
