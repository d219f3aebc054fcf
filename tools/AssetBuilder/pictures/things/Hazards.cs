using static Materials;

/// <summary>What hurts by itself. Facing 0 looks to the right, 1 away, 2 to the left, 3 at the viewer.</summary>
public static class Hazards
{
    static readonly Ramp Iron = Ramp.Of("#5a5878"), Basalt = Ramp.Of("#4c3e50"), Fire = Ramp.Of("#f08038"), Powder = Ramp.Of("#c8483c"), Glass = Ramp.Of("#9058d8");

    /// <summary>A stone head on a post; balls come out of its open mouth.</summary>
    public static SKBitmap Launcher(int facing)
    {
        var s = new Sketch(44, 46).Flat(0.2f);
        s.Shape(Stone, 10, 38, 34, 38, 37, 44, 7, 44).Layer().Shape(Stone, 15, 28, 29, 28, 31, 39, 13, 39).Stroke(-1, 15, 34, 29, 34);
        if (facing == 2) s.Turn(0, 22, 0, -1);
        s.Layer().Blob(Stone, 22, 5, 33, 9, 35, 20, 32, 30, 22, 32, 12, 30, 9, 20, 11, 9);
        if (facing == 1) return s.Stroke(-1, 12, 14, 22, 11, 32, 14).Stroke(-1, 11, 22, 22, 25, 33, 22).Stroke(1, 14, 9, 22, 7, 30, 9).Finish();
        if (facing == 3)
            return s.Layer().Facet(Stone, 3, 11, 13, 20, 16, 20, 19, 11, 16).Facet(Stone, 3, 33, 13, 24, 16, 24, 19, 33, 16)
                .Layer().Ball(Iron, 22, 24, 8, 7).Inside().Lighten(-3).Ball(Iron, 22, 24.5f, 5.6f, 5).Finish();
        return s.Layer().Facet(Stone, 3, 22, 12, 32, 15, 32, 18, 22, 15)
            .Layer().Limb(Iron, 28, 23, 7, 36, 23, 7).Inside().Lighten(-3).Ball(Iron, 38.5f, 23, 3, 5.4f).Finish();
    }

    /// <summary>A helmet of iron on a stump of wall, with one eye and a barrel.</summary>
    public static SKBitmap Turret(int facing)
    {
        var s = new Sketch(48, 52).Flat(0.2f);
        s.Shape(Stone, 8, 36, 38, 36, 41, 49, 5, 49).Stroke(-1, 8, 42, 38, 42).Stroke(-1, 17, 36, 17, 42).Stroke(-1, 29, 36, 29, 42).Stroke(-1, 12, 42, 12, 49)
            .Stroke(-1, 23, 42, 23, 49).Stroke(-1, 34, 42, 34, 49);
        if (facing == 2) s.Turn(0, 23, 0, -1);
        s.Layer().Blob(Iron, 23, 7, 35, 12, 38, 25, 37, 35, 23, 37, 9, 35, 8, 25, 11, 12).Layer().Facet(Gold, 2, 8, 31, 38, 31, 38, 35, 8, 35)
            .Facet(Gold, 3, 8, 31, 38, 31, 38, 32, 8, 32);
        s.Layer().Strand(Crimson, 3, 1, 23, 8, 18, 2, 9, 5);
        if (facing == 1) return s.Stroke(-1, 23, 10, 23, 31).Finish();
        if (facing == 3)
            return s.Layer().Facet(Fire, 3, 13, 17, 33, 17, 31, 20, 15, 20).Layer().Ball(Iron, 23, 27, 7, 7).Inside().Lighten(-3).Ball(Iron, 23, 27.5f, 4.6f, 4.6f).Finish();
        return s.Layer().Facet(Fire, 3, 22, 17, 36, 17, 36, 20, 24, 20).Layer().Limb(Iron, 28, 27, 6, 42, 27, 5).Inside().Lighten(-3).Ball(Iron, 44.5f, 27, 2.4f, 3.8f)
            .Finish();
    }

    /// <summary>A cone of black rock with fire in its throat.</summary>
    public static SKBitmap Vent(int facing)
    {
        var s = new Sketch(44, 36).Flat(0.15f);
        s.Shape(Basalt, 3, 34, 8, 22, 14, 17, 30, 17, 36, 22, 41, 34).Stroke(-1, 12, 20, 9, 33).Stroke(-1, 30, 19, 35, 33).Stroke(1, 18, 20, 17, 32);
        if (facing == 2) s.Turn(0, 22, 0, -1);
        if (facing == 1)
            return s.Layer().Ball(Basalt, 22, 14, 11, 8).Layer().Patch(Fire, 3, 14, 8, 22, 5, 30, 8, 22, 10).Finish();
        if (facing == 3)
            return s.Layer().Ball(Basalt, 22, 20, 13, 11).Inside().Lighten(-3).Ball(Basalt, 22, 21, 9, 7.6f).Lighten(0).Ball(Fire, 22, 22, 6.5f, 5).Finish();
        return s.Layer().Limb(Basalt, 22, 18, 9, 33, 18, 8).Inside().Lighten(-3).Ball(Basalt, 37, 18, 4, 7).Lighten(0).Ball(Fire, 38, 18.5f, 2.6f, 5).Finish();
    }

    /// <summary>Painted red, with a fuse: nobody takes it for one with apples in it.</summary>
    public static SKBitmap Barrel()
    {
        var s = new Sketch(32, 42).Blob(Powder, 6, 15, 4.5f, 26, 7, 38, 16, 39.5f, 25, 38, 27.5f, 26, 26, 15, 16, 13);
        foreach (int x in new[] { 11, 16, 21 }) s.Stroke(-1, x, 15, x, 39);
        s.Inside().Facet(Steel, 1, 0, 19, 32, 19, 32, 21, 0, 21).Facet(Steel, 1, 0, 33, 32, 33, 32, 35, 0, 35).Facet(Steel, 3, 6, 19, 12, 19, 12, 21, 6, 21)
            .Facet(Steel, 3, 6, 33, 12, 33, 12, 35, 6, 35);
        s.Layer(true).Shape(Gold, 16, 22, 21, 27, 16, 32, 11, 27).Stamp(Powder, 15, 24, "##\n##\n##\n..\n##");
        s.Layer().Ball(Wood, 16, 14, 10, 4).Stroke(-1, 9, 14, 23, 14);
        return s.Layer().Strand(Linen, 1.2f, 0.9f, 16, 14, 18, 9, 15, 6, 19, 3).Stamp(Fire, 18, 1, "4.\n34\n3.").Finish();
    }

    /// <summary>Thorns of dark glass that shoot up in the doorways of a closed room; size 0 or 1.</summary>
    public static SKBitmap Ward(int size)
    {
        var s = new Sketch(26, 54).Flat(0.2f);
        float top = size == 0 ? 18 : 6;
        s.Blade(Glass, 7, 51, 3, top + 20, 3.4f, 2).Layer().Blade(Glass, 18, 51, 23, top + 16, 3.6f, 2).Layer().Blade(Glass, 13, 52, 12, top, 5.4f);
        return s.Layer().Shape(Basalt, 2, 50, 9, 47, 17, 48, 24, 50, 21, 53, 5, 53).Finish();
    }
}
