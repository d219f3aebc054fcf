using static Materials;
using static Winchwork;

/// <summary>
/// What stands round the winch: two camps that were laid for the same supper, and what is left of the rope that held up the lanterns.
/// </summary>
public static class WinchPlace
{
    public static void AddTo(SheetMaker sheet) => sheet.Add("supperRed", Supper(Crimson, 0)).Add("supperBlue", Supper(Blue, 1)).Add("kettle", Kettle())
        .Add("bollard", Bollard()).Add("lantern", Lantern(), 66, 104).Add("line", Line(), 150, 40);

    /// <summary>A table for six, laid for an evening that didn't come. The bread is still there; so are the chairs.</summary>
    static SKBitmap Supper(Ramp cloth, int kind)
    {
        var s = new Sketch(136, 72).Flat(0.2f);
        foreach (int x in new[] { 22, 60, 98 }) Chair(x, 4);
        foreach (int x in new[] { 14, 114 }) s.Layer().Facet(Wood, 1, x, 40, x + 7, 40, x + 7, 66, x, 66);
        s.Layer().Facet(Linen, 3, 8, 22, 128, 22, 132, 42, 4, 42).Inside().Facet(cloth, 3, 44, 22, 92, 22, 94, 42, 42, 42)
            .Facet(cloth, 2, 44, 22, 47, 22, 45, 42, 42, 42);
        s.Layer(true).Facet(Linen, 2, 4, 42, 132, 42, 131, 53, 118, 50, 100, 54, 80, 50, 60, 54, 40, 50, 20, 54, 5, 51).Inside()
            .Facet(cloth, 2, 42, 42, 94, 42, 94, 55, 42, 55);
        foreach (var (x, y) in new[] { (22f, 36f), (56f, 37f), (112f, 36f), (30f, 27f), (104f, 27f) })
            s.Layer().Ball(Steel, x, y, 8, 4).Inside().Ball(Linen, x, y, 5, 2.2f);
        s.Layer().Ball(Ramp.Of("#d89850"), 74, 32, 10, 6).Stroke(-1, 68, 30, 72, 34).Stroke(-1, 75, 29, 79, 33);
        if (kind == 0) s.Layer().Facet(Linen, 3, 90, 18, 94, 18, 94, 33, 90, 33).Layer().Ball(Gold, 92, 34, 5, 2.4f);
        else s.Layer().Shape(Jade, 88, 20, 91, 20, 91, 25, 95, 29, 95, 38, 84, 38, 84, 29, 88, 25);
        Chair(38, 46);
        if (kind == 0) s.Turn(-80, 96, 60); // somebody got up in a hurry
        Chair(84, 46);
        return s.Finish();

        void Chair(float x, float y) => s.Layer().Facet(Wood, 2, x, y, x + 18, y, x + 18, y + 4, x, y + 4)
            .Facet(Wood, 3, x, y, x + 18, y, x + 18, y + 1, x, y + 1)
            .Facet(Wood, 1, x + 1, y + 4, x + 4, y + 4, x + 4, y + 22, x + 1, y + 22)
            .Facet(Wood, 1, x + 14, y + 4, x + 17, y + 4, x + 17, y + 22, x + 14, y + 22)
            .Facet(Wood, 2, x, y + 11, x + 18, y + 11, x + 18, y + 15, x, y + 15);
    }

    /// <summary>One kettle between the two of them.</summary>
    static SKBitmap Kettle()
    {
        var s = new Sketch(70, 78).Flat(0.2f);
        foreach (var (x, y) in new[] { (24f, 70f), (35f, 73f), (46f, 70f) }) s.Layer().Limb(Ramp.Of("#5c4c50"), x - 7, y, 3, x + 7, y - 2, 3);
        s.Layer().Limb(Wood, 35, 6, 2.4f, 34, 56, 2).Layer().Limb(Iron, 35, 10, 1.4f, 35, 36, 1.4f);
        s.Layer().Ball(Iron, 35, 48, 17, 14).Inside().Facet(Iron, 0, 16, 36, 54, 36, 54, 40, 16, 40).Layer().Ball(Iron, 35, 37, 14, 4).Layer(true)
            .Ball(Gold, 35, 33, 3, 3);
        foreach (int side in new[] { -1, 1 }) s.Layer().Limb(Wood, 35 + side * 2, 5, 2.4f, 35 + side * 28, 73, 2.8f);
        return s.Finish();
    }

    /// <summary>An iron post with a few turns of rope.</summary>
    static SKBitmap Bollard()
    {
        var s = new Sketch(64, 64).Flat(0.2f);
        s.Layer().Blob(Stone, 4, 56, 14, 48, 50, 48, 60, 56, 50, 62, 14, 62).Layer().Shape(Iron, 22, 12, 42, 12, 40, 54, 24, 54);
        for (int y = 46; y > 28; y -= 8) s.Cable(4.6f, 17, y - 2, 32, y + 3, 47, y - 2);
        return s.Cable(4, 46, 44, 54, 50, 58, 58).Layer().Ball(Iron, 32, 12, 15, 7).Finish();
    }

    /// <summary>One that came down that night. It would hold a family.</summary>
    static SKBitmap Lantern()
    {
        var s = new Sketch(132, 118, originX: 66, originY: 104).Flat(0.15f).Turn(-16, 0, -10);
        s.Layer().Ball(Gold, 0, -92, 9, 9).Hole(0, -92, 4.5f, 4.5f);
        s.Layer().Shape(Gold, -38, -62, 38, -62, 31, 4, -31, 4).Inside().Facet(Deep, 0, -31, -60, 31, -60, 26, 0, -26, 0)
            .Facet(Effects.Air, 0, -31, -60, -8, -60, -26, -20)
            .Facet(Effects.Air, 1, 29, -20, 26, 0, 8, 0);
        s.Layer(true).Facet(Gold, 2, -3, -62, 3, -62, 3, 2, -3, 2).Layer(true).Facet(Linen, 2, 10, -20, 17, -20, 17, 0, 10, 0);
        s.Layer().Shape(Copper, -15, -86, 15, -86, 48, -64, 48, -58, -48, -58, -48, -64).Inside().Facet(Copper, 3, -15, -86, 0, -86, -10, -64, -46, -64);
        s.ResetTransform();
        foreach (var (x, r) in new[] { (-40f, 13f), (-14f, 16f), (18f, 15f), (44f, 12f) }) s.Layer()
            .Boulder(Ramp.Of("#80684c"), x, 2, r, r * 0.6f, x, false);
        return s.Finish();
    }

    /// <summary>The end of the great rope, cut with one stroke. It lies flat.</summary>
    static SKBitmap Line()
    {
        var s = new Sketch(300, 84).Flat(0.15f);
        s.Cable(7, 6, 20, 50, 14, 96, 34, 140, 56, 190, 50, 216, 34, 250, 40, 272, 48);
        foreach (var (x, y) in new[] { (290f, 44f), (293f, 52f), (288f, 60f) }) s.Layer().Strand(Rope, 2.6f, 0.7f, 268, 48, 279, (48 + y) / 2, x, y);
        return s.Finish();
    }
}
