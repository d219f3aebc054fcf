using static Materials;

/// <summary>
/// A street's back yard on washing day, without the washing: the line, the pegs, the basket, somebody's sewing, and the reel that held the string.
/// </summary>
public static class KitePlace
{
    static readonly Ramp rope = Ramp.Of("#d8b888"), wicker = Ramp.Of("#c89858");

    public static void AddTo(SheetMaker sheet)
    {
        sheet.Add("reel", Reel()).Add("line", Line()).Add("basket", Basket()).Add("sewing", Sewing()).Add("stakes", Stakes());
        for (int i = 0; i < 2; i++) sheet.Add($"string{i}", String(i));
    }

    /// <summary>As high as three men: it let out a whole street. The string goes up a little, and ends.</summary>
    static SKBitmap Reel()
    {
        var s = new Sketch(170, 196).Flat(0.15f);
        s.Layer().Strand(rope, 1.5f, 0.6f, 98, 82, 112, 50, 108, 24, 120, 6).Layer(true).Strand(rope, 1, 0.4f, 118, 10, 126, 8, 130, 14);
        foreach (int x in new[] { 30, 138 }) s.Layer().Limb(Wood, x, 96, 5, x - 12, 188, 5).Limb(Wood, x, 96, 5, x + 12, 188, 5).Layer()
            .Limb(Wood, x - 8, 160, 3, x + 8, 160, 3);
        s.Layer().Limb(Wood, 14, 98, 4, 154, 98, 4).Layer().Strand(Steel, 3.4f, 3, 154, 98, 160, 98, 160, 114)
            .Limb(Wood, 156, 116, 3.4f, 166, 116, 3.4f);
        s.Layer().Ball(Wood, 52, 98, 16, 44).Layer().Shape(rope, 54, 64, 116, 64, 122, 98, 116, 132, 54, 132).Inside();
        for (int i = 0; i < 9; i++) s.Stroke(-2, 58 + i * 7, 64, 61 + i * 7, 98, 58 + i * 7, 132)
            .Stroke(1, 60 + i * 7, 64, 63 + i * 7, 98, 60 + i * 7, 132);
        s.Layer().Ball(Wood, 118, 98, 17, 44).Inside().Lighten(-1).Ball(Wood, 118, 98, 11, 32).Lighten(0).Layer().Ball(Steel, 118, 98, 5, 7);
        return s.Layer().Shape(Crimson, 34, 94, 14, 108, 18, 116, 12, 122, 34, 112).Finish();
    }

    /// <summary>The pegs are still on it, and one sock.</summary>
    static SKBitmap Line()
    {
        var s = new Sketch(196, 92).Flat(0.2f);
        foreach (int x in new[] { 10, 184 }) s.Layer().Limb(Wood, x, 12, 3.4f, x, 88, 3.6f).Layer().Limb(Wood, x - 8, 16, 2.4f, x + 8, 16, 2.4f);
        s.Layer().Strand(rope, 1.1f, 1.1f, 10, 17, 60, 28, 98, 31, 140, 28, 184, 17);
        s.Layer().Blob(Kite.Teal, 120, 33, 129, 33, 130, 48, 140, 54, 136, 60, 122, 55).Stroke(2, 121, 38, 129, 38);
        foreach (int x in new[] { 34, 48, 72, 90, 124, 152 })
        {
            float y = 31 - (x - 97) * (x - 97) / 620f;
            s.Layer().Limb(Wood, x - 1, y - 4, 1.7f, x - 2, y + 6, 1.4f).Limb(Wood, x + 2, y - 4, 1.7f, x + 3, y + 6, 1.4f);
        }
        return s.Finish();
    }

    static SKBitmap Basket()
    {
        var s = new Sketch(60, 48).Flat(0.2f);
        s.Layer().Blob(Linen, 10, 18, 18, 9, 30, 12, 40, 7, 50, 18, 30, 24).Stroke(-1, 20, 14, 24, 19).Stroke(-1, 38, 12, 36, 18);
        s.Layer().Shape(wicker, 5, 18, 55, 18, 49, 44, 11, 44).Inside();
        for (int row = 0; row < 4; row++)
            for (int i = 0; i < 8; i++) if ((i + row) % 2 == 0) s.Facet(wicker, 1, 6 + i * 6, 22 + row * 6, 12 + i * 6, 22 + row * 6, 12 + i * 6,
                26 + row * 6, 6 + i * 6, 26 + row * 6);
        return s.Layer().Limb(wicker, 5, 18, 2.6f, 55, 18, 2.6f).Finish();
    }

    /// <summary>Scissors, thread, and what was left over of the sheets.</summary>
    static SKBitmap Sewing()
    {
        var s = new Sketch(92, 62).Flat(0.25f);
        foreach (int x in new[] { 12, 80 }) s.Layer().Limb(Wood, x, 28, 2.8f, x, 58, 2.6f);
        s.Layer().Shape(Wood, 3, 20, 89, 20, 91, 30, 1, 30).Stroke(-1, 6, 25, 86, 25);
        s.Layer().Shape(Kite.Red, 8, 14, 34, 12, 38, 24, 30, 44, 22, 36, 14, 42)
            .Stamp(Linen, 14, 18, "4....4....4\n...........\n...........\n..4....4...\n...........\n4....4");
        s.Layer().Facet(Steel, 3, 46, 21, 62, 14, 63, 16, 48, 23).Facet(Steel, 2, 46, 15, 62, 21, 61, 23, 45, 17).Layer()
            .Ball(Crimson, 43, 15, 3.4f, 3).Layer().Ball(Crimson, 44, 22, 3.4f, 3);
        s.Layer().Facet(Wood, 3, 70, 9, 82, 9, 82, 11, 70, 11).Facet(Wood, 3, 70, 20, 82, 20, 82, 22, 70, 22).Layer()
            .Facet(Kite.Teal, 2, 72, 11, 80, 11, 80, 20, 72, 20).Stroke(1, 72, 13, 80, 13).Stroke(1, 72, 16, 80, 16);
        return s.Finish();
    }

    /// <summary>One cell of stakes with a rope, so that nobody walks off the plain while looking up.</summary>
    static SKBitmap Stakes()
    {
        var s = new Sketch(36, 38).Flat(0.2f);
        s.Layer().Strand(rope, 1.2f, 1.2f, 1, 14, 9, 18, 18, 12).Strand(rope, 1.2f, 1.2f, 18, 12, 27, 18, 35, 14);
        return s.Layer().Limb(Wood, 18, 6, 3, 18, 34, 3.2f).Layer().Limb(rope, 15, 12, 1.4f, 21, 12, 1.4f).Finish();
    }

    /// <summary>A string that goes up, and no kite.</summary>
    static SKBitmap String(int kind)
    {
        int high = 190 + kind * 50;
        var s = new Sketch(60, high).Flat(0.2f);
        s.Layer().Strand(rope, 1.1f, 0.5f, 16, high - 14, 18 + kind * 4, high * 0.6f, 30, high * 0.3f, 44 - kind * 10, 6);
        s.Layer().Limb(Wood, 16, high - 18, 2.6f, 16, high - 5, 3).Layer().Limb(rope, 13, high - 14, 1.4f, 19, high - 15, 1.4f);
        if (kind == 1) s.Layer().Shape(Linen, 24, 92, 18, 86, 18, 97).Shape(Linen, 24, 92, 31, 87, 31, 97);
        return s.Finish();
    }
}
