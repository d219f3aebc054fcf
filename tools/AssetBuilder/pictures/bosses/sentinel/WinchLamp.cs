using static Materials;
using static Winchwork;

/// <summary>
/// The tower's head, a lamp that hangs from a ring: slatted shutters for lids, a drip tray for a jaw. Its face is painted in three phases,
/// 0 to 2: a tired watchman, an angry one, and panes without anybody, behind which something else looks out. It hangs down from the origin.
/// </summary>
public sealed record WinchLamp(int Phase)
{
    const int width = 170, height = 170, ringX = 85, ringY = 10;

    readonly Ramp hood = Phase switch { 0 => Copper, 1 => Ramp.Of("#88906c"), _ => Ramp.Of("#50649c") };
    readonly Ramp brass = Phase == 2 ? Ramp.Of("#9c6ca4") : Gold;
    readonly Ramp light = Phase switch { 0 => Effects.Holy, 1 => Effects.Flame, _ => Eye };

    static Sketch Begin() => new Sketch(width, height, originX: ringX, originY: ringY).Flat(0.15f);

    SKBitmap Face()
    {
        var s = Begin();
        s.Layer().Ball(brass, 0, 3, 9, 9).Hole(0, 3, 4, 4);
        // The case, with a pane for each eye.
        s.Layer().Shape(brass, -50, 42, 50, 42, 43, 106, -43, 106).Inside().Facet(Deep, 0, -44, 44, 44, 44, 38, 102, -38, 102);
        if (Phase == 2) Watcher(s);
        else foreach (int side in new[] { -1, 1 }) Pane(s, side);
        if (Phase < 2) s.Layer().Shape(brass, -6, 42, 6, 42, 8, 84, 0, 92, -8, 84).Stroke(1, -3, 46, -4, 82);
        foreach (int side in new[] { -1, 1 }) s.Layer().Shape(brass, side * 52, 40, side * 44, 40, side * 37, 106, side * 45, 106);
        // The hood, wide like the brim of a hat.
        s.Layer().Shape(hood, -24, 12, 24, 12, 62, 38, 66, 47, -66, 47, -62, 38).Inside().Facet(hood, 3, -22, 13, -2, 13, -14, 38, -58, 38)
            .Facet(hood, 1, 12, 13, 24, 13, 62, 38, 30, 38).Facet(hood, 1, -66, 43, 66, 43, 66, 47, -66, 47)
            .Facet(hood, 4, -60, 37, 10, 37, 10, 39, -62, 39);
        s.Layer().Ball(hood, 0, 12, 22, 8).Layer().Facet(brass, 2, -14, 6, 14, 6, 16, 11, -16, 11).Facet(brass, 3, -14, 6, 4, 6, 4, 8, -14, 8);
        if (Phase > 0) s.Crack(light, 1.4f + Phase * 0.6f, 34, 18, 28, 26, 38, 32, 32, 44);
        if (Phase == 2) s.Crack(light, 2, -40, 24, -34, 32, -46, 38, -42, 46);
        return s.Finish();
    }

    /// <summary>An eye is a flame's round glow, half behind its shutter.</summary>
    void Pane(Sketch s, int side)
    {
        float x = side * 23, r = Phase == 0 ? 13 : 15;
        s.Layer().Ball(light, x, 74, r, r).Inside();
        foreach (var (tone, share) in new[] { (2, 1f), (3, 0.78f), (4, 0.45f) })
            s.Patch(light, tone, x, 74 - r * share, x + r * share, 74, x, 74 + r * share, x - r * share, 74);
        s.Facet(Deep, 0, x - side * 2 - 2.5f, 70, x - side * 2 + 2.5f, 70, x - side * 2 + 2.5f, 79, x - side * 2 - 2.5f, 79);
        // Sad shutters sink outwards; angry ones inwards.
        float inner = Phase == 0 ? 62 : 75, outer = Phase == 0 ? 72 : 58;
        s.Layer().Shape(hood, side * 5, 44, side * 43, 44, side * 41, outer, side * 6, inner);
        for (int i = 1; i < 4; i++) s.Stroke(-2, side * 6, float.Lerp(44, inner, i / 4f), side * 42, float.Lerp(44, outer, i / 4f));
        s.Stroke(1, side * 6, inner - 1, side * 41, outer - 1);
    }

    /// <summary>One eye, too large for the lamp.</summary>
    static void Watcher(Sketch s)
    {
        s.Layer(true).Ball(Eye, 0, 74, 33, 27).Inside().Patch(Eye, 3, -30, 74, 0, 50, 30, 74, 0, 98).Patch(Eye, 4, -24, 74, 0, 55, 24, 74, 0, 93)
            .Patch(Eye, 2, -14, 74, 0, 56, 14, 74, 0, 92).Patch(Eye, 1, -10, 74, 0, 58, 10, 74, 0, 90).Patch(Deep, 0, -5, 74, 0, 56, 5, 74, 0, 92)
            .Stamp(Eye, -11, 62, ".44\n444\n44.");
        // What is left of the panes.
        foreach (int side in new[] { -1, 1 })
            s.Layer().Facet(Effects.Air, 3, side * 43, 46, side * 20, 46, side * 36, 60).Layer()
            .Facet(Effects.Air, 2, side * 38, 102, side * 14, 102, side * 33, 88);
    }

    /// <summary>Behind the jaw, seen while it hangs open.</summary>
    SKBitmap Throat() => Begin().Facet(Deep, 0, -36, 98, 36, 98, 32, 124, -32, 124).Inside().Patch(light, 2, -28, 112, 0, 100, 28, 112, 0, 123)
        .Patch(light, 3, -21, 112, 0, 102, 21, 112, 0, 121).Patch(light, 4, -12, 112, 0, 104, 12, 112, 0, 119).Finish();

    /// <summary>A tray with teeth, which catch the wax.</summary>
    SKBitmap Jaw()
    {
        var s = Begin();
        for (int i = -3; i <= 3; i++) s.Layer().Facet(brass, i % 2 == 0 ? 3 : 2, i * 12 - 4, 110, i * 12, 99, i * 12 + 4, 110);
        s.Layer().Shape(hood, -46, 106, 46, 106, 36, 121, -36, 121).Inside().Facet(hood, 3, -46, 106, 46, 106, 45, 109, -45, 109)
            .Facet(hood, 1, -38, 117, 38, 117, 36, 121, -36, 121);
        if (Phase == 0) s.Layer().Strand(Linen, 3, 2, -22, 116, -22, 124).Layer().Strand(Linen, 3, 2, 14, 116, 14, 128);
        return s.Layer().Ball(brass, 0, 122, 5, 4).Finish();
    }

    /// <summary>What it was: a lamp that one can carry.</summary>
    public static SKBitmap Small()
    {
        var s = new Sketch(40, 50, originX: 20, originY: 4).Flat(0.1f);
        s.Layer().Ball(Gold, 0, 2, 4, 4).Layer().Shape(Copper, -6, 5, 6, 5, 15, 14, -15, 14).Layer().Shape(Gold, -12, 14, 12, 14, 10, 33, -10, 33).Inside()
            .Facet(Effects.Holy, 2, -9, 16, 9, 16, 7, 31, -7, 31).Patch(Effects.Holy, 4, 0, 17, 5, 26, 0, 30, -5, 26);
        return s.Layer().Facet(Copper, 2, -12, 32, 12, 32, 8, 37, -8, 37).Finish();
    }

    public void AddTo(SheetMaker sheet) => sheet.Add($"face{Phase}", Face(), ringX, ringY).Add($"throat{Phase}", Throat(), ringX, ringY)
        .Add($"jaw{Phase}", Jaw(), ringX, ringY);
}
