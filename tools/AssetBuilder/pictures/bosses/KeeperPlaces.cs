using static Materials;

/// <summary>What stands in the places of the guards and of the moth: a gate that is kept, one that was only guessed, and what somebody left there.</summary>
public static class KeeperPlaces
{
    static readonly Ramp stone = Ramp.Of("#9c8c84"), plaster = Ramp.Of("#c8b4a4", 0.9), quilt = Ramp.Of("#5c74c0"), silk = Ramp.Of("#c8c0e0", 0.8),
        paint = Ramp.Of("#b84c3c");

    public static void AddTo(SheetMaker sheet) => sheet
        .Add("gate", Gate(false), 166, 190).Add("wrongGate", Gate(true), 166, 190).Add("watchTable", WatchTable()).Add("rack", Rack())
        .Add("freshFlower", FreshFlower())
        .Add("laidTable", LaidTable()).Add("bed", Bed()).Add("silkLamp", SilkLamp())
        .Add("groove", Groove(), 190, 72);

    /// <summary>Twelve years of up and down, seen from above: a worn track with a lit rim.</summary>
    static SKBitmap Groove() => Glow.Paint(380, 144, (x, y) =>
    {
        float away = MathF.Max(0, MathF.Abs(x) - 116), r = MathF.Sqrt(away * away + y * y), off = r - 58 + Noise.At(x / 17, y / 17) * 3;
        if (MathF.Abs(off) > 11) return default;
        bool isStep = MathF.Abs(off) < 6 && MathF.Abs(MathF.IEEERemainder(x + (off > 0 ? 9 : 0), 22)) < 6;
        return MathF.Abs(off) > 9 ? SKColor.Parse("#f0dcb8").WithAlpha((byte)(y * off > 0 ? 70 : 30)) : SKColor.Parse("#241c44")
            .WithAlpha((byte)(isStep ? 92 : 58));
    });

    /// <summary>Two towers and an arch. The guess of it has its doors hung the wrong way round, and a window where no floor can be.</summary>
    static SKBitmap Gate(bool isGuess)
    {
        var wall = isGuess ? plaster : stone;
        var s = new Sketch(300, 196).Flat(0.16f);
        s.Layer().Facet(wall, 2, 52, 48, 248, 48, 248, 186, 52, 186);
        Bricks(52, 248, 48, 186);
        // The opening, in the shadow of its arch.
        float[] arch = [94, 188, 94, 110, 104, 86, 126, 70, 150, 65, 174, 70, 196, 86, 206, 110, 206, 188];
        s.Layer().Shape(wall, 84, 188, 84, 108, 96, 78, 120, 60, 150, 54, 180, 60, 204, 78, 216, 108, 216, 188).Inside();
        for (int i = 0; i < 15; i++)
        {
            var (sin, cos) = MathF.SinCos((i - 7) * 0.22f);
            s.Stroke(-2, 150 + sin * 54, 110 - cos * 44, 150 + sin * 68, 110 - cos * 58);
        }
        s.Layer().Facet(Ramp.Of("#241c3c", 0.4), 1, arch);
        if (isGuess) Doors(); else Bars();
        foreach (int x in new[] { 8, 232 }) Tower(x, isGuess && x > 100 ? 34 : 14);
        // Over the arch, what the gate is about.
        s.Layer().Shape(Crimson, 132, 20, 168, 20, 168, 58, 150, 50, 132, 58).Stroke(-1, 140, 21, 140, 52).Stroke(-1, 160, 21, 160, 52)
            .Stroke(1, 134, 22, 134, 54);
        s.Stamp(Gold, 146, isGuess ? 34 : 26, isGuess ? "..2..\n.333.\n34443\n.343.\n..3.." : "..3..\n.343.\n34443\n.333.\n..2..");
        s.Layer().Facet(Wood, 2, 126, 17, 174, 17, 174, 21, 126, 21);
        return s.Finish();

        void Bricks(float left, float right, float top, float foot)
        {
            s.Inside();
            for (int row = 0; top + row * 9 < foot; row++)
                for (float x = left - row % 2 * 9; x < right; x += 18)
                {
                    float y = top + row * 9;
                    int tone = ((int)x * 7 + row * 5) % 11 == 0 ? -1 : ((int)x + row * 3) % 7 == 0 ? 1 : 0;
                    s.Stroke(-1, x, y, x, y + 8).Stroke(-1, x, y + 8, x + 17, y + 8);
                    if (tone != 0) s.Stroke(tone, x + 3, y + 3, x + 14, y + 3).Stroke(tone, x + 3, y + 5, x + 14, y + 5);
                }
        }

        void Tower(float x, float top)
        {
            s.Layer().Shape(wall, x + 4, 190, x + 7, top + 24, x + 53, top + 24, x + 56, 190);
            Bricks(x, x + 60, top + 26, 190);
            s.Inside().Facet(wall, 1, x + 42, top + 24, x + 58, top + 24, x + 58, 192, x + 46, 192);
            s.Layer().Shape(wall, x + 4, top + 28, x, top + 14, x + 60, top + 14, x + 56, top + 28).Inside()
                .Facet(wall, 1, x, top + 24, x + 60, top + 24, x + 60, top + 30, x, top + 30);
            for (int i = 0; i < 4; i++)
                s.Layer().Facet(wall, 2, x + i * 16.4f, top + 2, x + 11 + i * 16.4f, top + 2, x + 11 + i * 16.4f, top + 15, x + i * 16.4f, top + 15)
                    .Facet(wall, 4, x + i * 16.4f, top + 2, x + 11 + i * 16.4f, top + 2, x + 11 + i * 16.4f, top + 4, x + i * 16.4f, top + 4);
            s.Layer().Blob(wall, x + 21, top + 76, x + 21, top + 58, x + 30, top + 48, x + 39, top + 58, x + 39, top + 76).Inside().Lighten(0)
                .Blob(isGuess ? Effects.Holy : Effects.Flame, x + 25, top + 73, x + 25, top + 60, x + 30, top + 53, x + 35, top + 60, x + 35, top + 73);
        }

        void Bars()
        {
            s.Inside();
            foreach (int x in new[] { 104, 119, 134, 149, 164, 179, 194 }) s.Facet(Steel, 1, x, 62, x + 4, 62, x + 4, 184, x, 184)
                .Facet(Steel, 2, x, 62, x + 1.5f, 62, x + 1.5f, 184, x, 184);
            foreach (int y in new[] { 92, 116, 140, 164 }) s.Facet(Steel, 1, 92, y, 208, y, 208, y + 4, 92, y + 4)
                .Facet(Steel, 2, 92, y, 208, y, 208, y + 1.5f, 92, y + 1.5f);
            foreach (int x in new[] { 104, 119, 134, 149, 164, 179, 194 })
                foreach (int y in new[] { 92, 116, 140, 164 }) s.Stamp(Steel, x, y, ".33.\n3432\n3221\n.21.");
        }

        void Doors()
        {
            s.Inside();
            for (int x = 92; x < 208; x += 12) s.Facet(paint, 2, x, 62, x + 12, 62, x + 12, 190, x, 190)
                .Facet(paint, 3, x, 62, x + 1.5f, 62, x + 1.5f, 190, x, 190)
                .Facet(paint, 1, x + 10.5f, 62, x + 12, 62, x + 12, 190, x + 10.5f, 190);
            s.Facet(Effects.Holy, 1, 148.5f, 62, 151.5f, 62, 151.5f, 190, 148.5f, 190);
            // Hinged in the middle, where they should open.
            foreach (int y in new[] { 98, 158 }) s.Facet(Steel, 1, 118, y, 182, y, 182, y + 6, 118, y + 6)
                .Facet(Steel, 3, 118, y, 182, y, 182, y + 2, 118, y + 2);
            foreach (int x in new[] { 101, 199 }) s.Ball(Gold, x, 134, 4.4f, 4.4f);
            s.Facet(Effects.Holy, 1, 108, 112, 130, 112, 130, 128, 108, 128).Facet(Wood, 2, 118, 112, 120, 112, 120, 128, 118, 128)
                .Facet(Wood, 2, 108, 119, 130, 119, 130, 121, 108, 121);
        }
    }

    /// <summary>A board on a barrel, a game that nobody has touched since, and three cups.</summary>
    static SKBitmap WatchTable()
    {
        var s = new Sketch(96, 60).Flat(0.15f);
        foreach (var (x, y) in new[] { (12f, 34f), (84f, 36f) }) s.Layer().Shape(Wood, x - 8, y + 4, x + 8, y + 4, x + 6, y + 18, x - 6, y + 18).Layer()
            .Ball(Wood, x, y + 3, 10, 4.4f);
        s.Layer().Limb(Wood, 66, 52, 5, 78, 54, 5).Layer().Ball(Linen, 64, 52, 3.6f, 5); // the third stool lies where he jumped up
        s.Layer().Shape(Wood, 30, 26, 64, 26, 66, 50, 60, 55, 34, 55, 28, 50).Stroke(-1, 40, 28, 39, 54).Stroke(-1, 54, 28, 55, 54).Inside()
            .Facet(Steel, 1, 26, 36, 68, 36, 68, 39, 26, 39);
        s.Layer().Shape(Wood, 18, 12, 76, 12, 82, 26, 12, 26).Inside().Facet(Wood, 4, 18, 12, 76, 12, 77, 14, 17, 14)
            .Facet(Wood, 1, 12, 24, 82, 24, 82, 28, 12, 28);
        for (int i = 0; i < 12; i++) s.Facet(i % 4 % 2 == i / 4 % 2 ? Linen : Leather, 2, 34 + i % 4 * 7, 14 + i / 4 * 3, 41 + i % 4 * 7, 14 + i / 4 * 3,
            41 + i % 4 * 7, 17 + i / 4 * 3, 34 + i % 4 * 7, 17 + i / 4 * 3);
        foreach (var (x, y) in new[] { (24, 9), (68, 9), (70, 17) }) s.Layer().Stamp(Steel, x, y, "3442\n3221\n3221\n.21.");
        foreach (var (x, y, ramp) in new[] { (38, 8, Crimson), (46, 10, Crimson), (54, 9, Blue) }) s.Layer().Stamp(ramp, x, y, ".4.\n.3.\n333\n222");
        return s.Finish();
    }

    /// <summary>Three hooks, three helms' worth of dust, and one spear: hers.</summary>
    static SKBitmap Rack()
    {
        var s = new Sketch(64, 92).Flat(0.2f);
        foreach (int x in new[] { 6, 54 }) s.Layer().Facet(Wood, 2, x, 34, x + 5, 34, x + 5, 88, x, 88)
            .Facet(Wood, 3, x, 34, x + 1.5f, 34, x + 1.5f, 88, x, 88);
        foreach (int y in new[] { 40, 74 }) s.Layer().Facet(Wood, 2, 3, y, 62, y, 62, y + 5, 3, y + 5).Facet(Wood, 4, 3, y, 62, y, 62, y + 1.5f, 3, y + 1.5f);
        s.Layer().Limb(Leather, 22, 84, 1.5f, 19, 16, 1.5f).Layer().Blade(Steel, 19, 18, 18, 2, 3.6f);
        foreach (int x in new[] { 33, 46 }) s.Layer().Strand(Steel, 1.3f, 1, x, 42, x, 48, x + 4, 50, x + 5, 46);
        return s.Layer().Shape(Crimson, 24, 20, 40, 24, 30, 29, 38, 36, 23, 33).Finish();
    }

    /// <summary>It is changed every day, and nobody has ever seen by whom.</summary>
    static SKBitmap FreshFlower()
    {
        var s = new Sketch(30, 46);
        s.Strand(Jade, 1.2f, 1, 15, 32, 14, 22, 16, 12).Layer(true).Ball(Jade, 10, 24, 4.4f, 2, 24).Ball(Jade, 20, 20, 4.4f, 2, -24);
        s.Layer().Blob(plaster, 8, 30, 22, 30, 24, 37, 20, 44, 10, 44, 6, 37).Inside().Facet(Blue, 2, 4, 35, 26, 35, 26, 38, 4, 38);
        foreach (var (x, y) in new[] { (16f, 5f), (21f, 9f), (19f, 14f), (13f, 14f), (11f, 9f) }) s.Layer(true).Ball(Ramp.Of("#ffe4ec"), x, y, 3.6f, 3.4f);
        return s.Layer(true).Ball(Gold, 16, 10, 2.8f, 2.8f).Finish();
    }

    /// <summary>Laid for four, with five chairs, and a loaf with corners.</summary>
    static SKBitmap LaidTable()
    {
        var s = new Sketch(132, 74).Flat(0.15f);
        void Chair(float x, float y) => s.Layer().Facet(Wood, 1, x - 8, y, x + 8, y, x + 8, y + 22, x - 8, y + 22)
            .Facet(Wood, 3, x - 8, y, x + 8, y, x + 8, y + 3, x - 8, y + 3)
            .Facet(Wood, 2, x - 5, y + 5, x - 2, y + 5, x - 2, y + 20, x - 5, y + 20)
            .Facet(Wood, 2, x + 2, y + 5, x + 5, y + 5, x + 5, y + 20, x + 2, y + 20);
        foreach (float x in new[] { 32f, 66f, 100f }) Chair(x, 6);
        s.Layer().Facet(Wood, 1, 18, 40, 24, 40, 24, 68, 18, 68).Facet(Wood, 1, 108, 40, 114, 40, 114, 68, 108, 68);
        s.Layer().Shape(Linen, 16, 20, 116, 20, 124, 42, 122, 52, 108, 48, 90, 53, 70, 48, 48, 53, 28, 48, 10, 52, 8, 42).Inside()
            .Facet(Linen, 3, 16, 20, 116, 20, 123, 41, 9, 41);
        foreach (int x in new[] { 14, 34, 54, 74, 94, 112 }) s.Facet(Crimson, 3, x, 42, x + 5, 42, x + 5, 54, x, 54);
        foreach (var (x, y) in new[] { (32f, 25f), (100f, 25f), (30f, 36f), (100f, 36f) }) s.Layer(true).Ball(Blue, x, y, 8, 3.6f)
            .Ball(plaster, x, y - 0.4f, 5.4f, 2.2f);
        s.Layer().Facet(Leather, 2, 56, 22, 78, 22, 78, 36, 56, 36).Facet(Leather, 4, 56, 22, 78, 22, 78, 27, 56, 27).Stroke(-1, 61, 23, 61, 26)
            .Stroke(-1, 67, 23, 67, 26).Stroke(-1, 73, 23, 73, 26);
        foreach (float x in new[] { 46f, 86f }) Chair(x, 48);
        return s.Finish();
    }

    /// <summary>A bed in the wood. Whoever slept there wanted the light left on.</summary>
    static SKBitmap Bed()
    {
        var s = new Sketch(120, 92).Flat(0.15f);
        s.Layer().Shape(Wood, 16, 8, 98, 8, 104, 14, 104, 44, 10, 44, 10, 14).Inside().Facet(Wood, 4, 10, 8, 104, 8, 104, 11, 10, 11).Lighten(-1)
            .Shape(Wood, 22, 16, 92, 16, 92, 34, 22, 34);
        s.Layer().Ball(Gold, 10, 10, 4.4f, 4.4f).Layer().Ball(Gold, 104, 10, 4.4f, 4.4f);
        s.Layer().Blob(Linen, 16, 32, 57, 28, 98, 32, 99, 42, 57, 45, 15, 42).Layer().Blob(Linen, 22, 27, 54, 25, 56, 36, 38, 39, 20, 36)
            .Stroke(-1, 30, 33, 46, 32);
        s.Layer().Shape(quilt, 9, 44, 30, 39, 58, 42, 84, 38, 106, 43, 109, 78, 100, 82, 84, 78, 60, 83, 36, 78, 18, 82, 6, 78).Inside();
        Ramp[] patches = [Crimson, Gold, Jade, Linen, quilt];
        for (int i = 0; i < 18; i++)
        {
            float x = 8 + i % 6 * 17, y = 44 + i / 6 * 13;
            if (i * 7 % 3 > 0) s.Facet(patches[i * 7 % 5], i * 5 % 2 + 2, x, y, x + 16, y, x + 16, y + 12, x, y + 12);
            s.Stroke(-1, x, y, x + 16, y).Stroke(-1, x, y, x, y + 12);
        }
        s.Layer().Facet(Wood, 2, 7, 80, 12, 80, 12, 90, 7, 90).Facet(Wood, 2, 103, 80, 108, 80, 108, 90, 103, 90);
        return s.Finish();
    }

    /// <summary>A lamp that is spun in, so that no one else may see it.</summary>
    static SKBitmap SilkLamp()
    {
        var s = new Sketch(46, 74).Flat(0.1f);
        s.Shape(Ramp.Of("#7880a8"), 14, 66, 32, 66, 35, 72, 11, 72).Layer().Limb(Ramp.Of("#7880a8"), 23, 66, 3, 23, 48, 3);
        s.Layer().Blob(silk, 23, 6, 32, 12, 37, 26, 34, 42, 27, 54, 20, 54, 12, 42, 9, 26, 14, 12).Inside()
            .Patch(Effects.Flame, 3, 23, 18, 29, 26, 28, 38, 23, 43, 17, 38, 17, 26)
            .Patch(Effects.Holy, 2, 23, 23, 26, 28, 25, 36, 21, 36, 20, 28);
        foreach (int y in new[] { 14, 22, 30, 38, 46 }) s.Stroke(1, 8, y, 23, y + 5, 38, y - 1).Stroke(-1, 8, y + 3, 23, y + 7, 38, y + 3);
        foreach (var (x, y) in new[] { (10f, 60f), (36f, 62f), (6f, 52f) }) s.Layer(true).Strand(silk, 0.9f, 0.5f, 22, 46, (x + 22) / 2 + 2, y - 4, x, y + 6);
        return s.Finish();
    }
}
