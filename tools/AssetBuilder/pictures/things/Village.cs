using static Materials;

/// <summary>Where people live and trade.</summary>
public static class Village
{
    static readonly Ramp Plaster = Ramp.Of("#ecd8b4", 0.7), Glow = Ramp.Of("#ffd870", 0.7), Soil = Ramp.Of("#6c4838", 0.8);

    /// <summary>A cottage with its door in the middle; the roof tells whose it is.</summary>
    public static SKBitmap House(Ramp roof, bool chimney)
    {
        var s = new Sketch(126, 124).Flat(0.5f);
        // walls on a plinth, framed with beams
        s.Layer().Facet(Plaster, 2, 14, 62, 112, 62, 112, 116, 14, 116).Facet(Plaster, 3, 14, 62, 60, 62, 46, 116, 14, 116)
            .Facet(Plaster, 1, 14, 62, 112, 62, 112, 70, 14, 70);
        for (int x = 14; x < 112; x += 14) s.Layer(true).Facet(Stone, x / 14 % 3 == 0 ? 1 : 2, x, 112, x + 13, 112, x + 13, 121, x, 121)
            .Facet(Stone, 3, x, 112, x + 13, 112, x + 13, 113, x, 113);
        foreach (int x in new[] { 12, 44, 77, 109 }) s.Layer().Facet(Wood, 2, x, 60, x + 5, 60, x + 5, 121, x, 121)
            .Facet(Wood, 3, x, 60, x + 2, 60, x + 2, 121, x, 121);
        // door
        s.Layer().Blob(Wood, 51, 121, 51, 92, 56, 85, 63, 83, 70, 85, 75, 92, 75, 121, 63, 122).Inside().Facet(Wood, 1, 51, 80, 75, 80, 75, 122, 51, 122);
        foreach (int x in new[] { 53, 59, 65, 71 }) s.Facet(Wood, 2, x, 80, x + 4, 80, x + 4, 122, x, 122);
        s.Facet(Steel, 1, 51, 94, 75, 94, 75, 96, 51, 96).Facet(Steel, 1, 51, 112, 75, 112, 75, 114, 51, 114).Stamp(Gold, 70, 103, "34\n23");
        foreach (int x in new[] { 23, 88 })
        {
            s.Layer().Facet(Wood, 2, x, 82, x + 16, 82, x + 16, 101, x, 101).Inside().Facet(Glow, 2, x + 2, 84, x + 14, 84, x + 14, 99, x + 2, 99)
                .Facet(Glow, 3, x + 2, 84, x + 14, 84, x + 2, 97)
                .Facet(Wood, 1, x + 7, 84, x + 9, 84, x + 9, 99, x + 7, 99).Facet(Wood, 1, x + 2, 90, x + 14, 90, x + 14, 92, x + 2, 92);
            s.Layer().Facet(Wood, 3, x - 2, 101, x + 18, 101, x + 18, 104, x - 2, 104).Layer(true);
            foreach (int i in new[] { 0, 5, 10, 15 }) s.Stamp(Jade, x + i - 1, 98, ".p.\nppp\n343", ('p', i % 10 == 0 ? "#f47c8c" : "#ffe080"));
        }
        // shingles, row by row from the eaves up
        for (int row = 0; row < 8; row++)
        {
            float y = 70 - row * 8, slope = (7 - row) * 2.6f;
            s.Layer(true);
            for (int i = -1; i < 11; i++)
            {
                float x = 6 + i * 12 + row % 2 * 6, left = Math.Max(x, 24 - slope), right = Math.Min(x + 12, 102 + slope);
                if (right - left < 2) continue;
                int tone = (i * 7 + row * 5) % 6 == 0 ? 3 : (i * 3 + row) % 5 == 0 ? 1 : 2;
                s.Facet(roof, tone, left, y - 9, right - 1, y - 9, right - 1, y - 1, right - 3, y + 1, left + 2, y + 1, left, y - 1)
                    .Facet(roof, tone - 1, right - 1, y - 9, right, y - 9, right, y, right - 1, y);
            }
        }
        s.Layer().Facet(roof, 3, 22, 2, 104, 2, 105, 8, 21, 8).Facet(roof, 4, 22, 2, 104, 2, 104, 4, 22, 4);
        if (chimney) s.Layer().Facet(Stone, 2, 88, 6, 102, 6, 102, 40, 88, 40).Facet(Stone, 1, 97, 6, 102, 6, 102, 40, 97, 40).Stroke(-1, 88, 16, 102, 16)
            .Stroke(-1, 88, 26, 102, 26)
            .Layer().Facet(Stone, 3, 86, 4, 104, 4, 104, 9, 86, 9);
        return s.Finish();
    }

    /// <summary>A market stall under a striped awning; its goods stand on y 47, from x 8 to 72.</summary>
    public static SKBitmap Stall(Ramp cloth, Action<Sketch> goods)
    {
        var s = new Sketch(80, 76).Flat(0.3f);
        foreach (int x in new[] { 8, 68 }) s.Layer().Facet(Wood, 2, x, 20, x + 4, 20, x + 4, 73, x, 73).Facet(Wood, 3, x, 20, x + 2, 20, x + 2, 73, x, 73);
        s.Layer().Facet(Wood, 0, 12, 26, 68, 26, 68, 50, 12, 50);
        s.Layer().Facet(Wood, 2, 5, 52, 75, 52, 75, 73, 5, 73);
        for (int x = 5; x < 75; x += 10) s.Facet(Wood, x / 10 % 3 == 0 ? 1 : 2, x, 54, x + 9, 54, x + 9, 73, x, 73)
            .Facet(Wood, 3, x, 54, x + 1, 54, x + 1, 73, x, 73);
        s.Layer().Facet(Wood, 3, 3, 47, 77, 47, 77, 53, 3, 53).Facet(Wood, 4, 3, 47, 77, 47, 77, 48, 3, 48);
        goods(s);
        s.Layer().Facet(Linen, 1, 11, 4, 69, 4, 74, 24, 6, 24);
        for (int i = 0; i < 7; i++)
        {
            float x = 5 + i * 10;
            var ramp = i % 2 == 0 ? cloth : Linen;
            s.Layer(true).Blob(ramp, x + 0.5f, 24, x + 5, 31, x + 9.5f, 24, x + 9, 20, x + 1, 20)
                .Facet(ramp, 3, x + 4 - i * 0.5f + 1.5f, 4, x + 14 - i * 1.5f + 0.5f, 4, x + 10, 24, x, 24);
            s.Facet(ramp, 2, x, 20, x + 10, 20, x + 10, 25, x, 25);
        }
        return s.Layer().Facet(Wood, 3, 7, 2, 73, 2, 73, 6, 7, 6).Finish();
    }

    public static void Fruit(Sketch s)
    {
        foreach (var (x, color) in new[] { (14f, "#e85040"), (31f, "#f0b040"), (49f, "#80b848"), (66f, "#e87838") })
            s.Layer().Ball(Ramp.Of(color), x, 43, 5, 4.6f).Stamp(Jade, (int)x, 37, ".3\n2");
    }

    public static void Arms(Sketch s)
    {
        s.Layer().Blob(Blue, 9, 33, 23, 33, 22, 42, 16, 48, 10, 42).Inside().Facet(Gold, 3, 15, 32, 17, 32, 17, 49, 15, 49).Facet(Gold, 3, 8, 37, 24, 37, 24, 39, 8, 39);
        foreach (int x in new[] { 33, 43 }) s.Layer().Blade(Steel, x, 46, x, 32, 2.4f, 4).Layer().Limb(Gold, x - 4, 45, 1.2f, x + 4, 45, 1.2f);
        s.Layer().Blob(Steel, 54, 47, 53, 38, 58, 33, 65, 33, 70, 38, 69, 47).Layer(true).Facet(Steel, 0, 59, 40, 69, 40, 69, 42, 59, 42);
    }

    public static void Jewels(Sketch s)
    {
        foreach (var (x, color) in new[] { (15f, "#58c8e8"), (50f, "#70d090") })
            s.Layer().Strand(Gold, 1.3f, 1.3f, x, 38, x + 4, 40, x + 4, 45, x, 47, x - 4, 45, x - 4, 40, x, 38).Layer().Ball(Ramp.Of(color), x, 36.5f, 2.8f, 2.6f);
        foreach (var (x, color) in new[] { (32f, "#e878a8"), (66f, "#f0c848") })
            s.Layer().Facet(Ramp.Of(color), 3, x - 6, 38, x - 3, 34, x + 3, 34, x + 6, 38, x, 47).Facet(Ramp.Of(color), 4, x - 6, 38, x - 3, 34, x + 1, 34, x - 1, 38)
                .Facet(Ramp.Of(color), 1, x + 2, 38, x + 6, 38, x, 47);
    }

    /// <summary>An open case on a draped table, with a ring for a sign: nobody takes it for a fruit stall.</summary>
    public static SKBitmap JewelCase(Ramp cloth, Ramp lining)
    {
        var s = new Sketch(88, 92).Flat(0.3f);
        s.Layer().Blob(Wood, 12, 58, 11, 32, 22, 18, 44, 13, 66, 18, 77, 32, 76, 58).Stroke(1, 16, 32, 26, 21, 44, 16);
        s.Layer(true).Blob(lining, 17, 58, 16, 35, 25, 23, 44, 19, 63, 23, 72, 35, 71, 58);
        foreach (int x in new[] { 30, 44, 58 }) s.Stroke(-1, x, 22, x + (x - 44) / 4, 46);
        // The ring is as large as a plate, and its stone as a fist.
        s.Layer().Ball(Gold, 44, 35, 11, 11).Inside().Lighten(-1).Ball(lining, 44, 35, 7.4f, 7.4f).Lighten(0);
        s.Layer().Facet(Effects.Frost, 2, 36, 19, 40, 14, 48, 14, 52, 19, 44, 28).Facet(Effects.Frost, 4, 36, 19, 40, 14, 46, 14, 42, 19, 44, 28)
            .Facet(Effects.Frost, 1, 47, 19, 52, 19, 44, 28);
        s.Layer().Shape(cloth, 5, 55, 83, 55, 86, 88, 2, 88);
        for (int x = 10; x < 84; x += 11) s.Stroke(-1, x, 66, x + (x - 44) / 12, 87).Stroke(1, x + 4, 66, x + 4 + (x - 44) / 12, 86);
        s.Inside().Facet(Gold, 2, 0, 82, 88, 82, 88, 85, 0, 85).Facet(Gold, 3, 0, 82, 50, 82, 50, 83, 0, 83);
        s.Layer().Shape(lining, 8, 50, 80, 50, 84, 64, 4, 64).Inside().Facet(lining, 3, 8, 50, 80, 50, 81, 56, 7, 56);
        foreach (var (x, color) in new[] { (15f, "#58c8e8"), (73f, "#70d090") })
            s.Layer().Ball(Gold, x, 58, 5, 4.4f).Inside().Lighten(-1).Ball(lining, x, 58.5f, 2.6f, 2.2f).Lighten(0).Layer().Ball(Ramp.Of(color), x, 53, 3, 2.7f);
        foreach (var (x, color) in new[] { (30f, "#e878a8"), (44f, "#f0c848"), (58f, "#8c78e8") })
            s.Layer().Facet(Ramp.Of(color), 3, x - 6, 53, x - 3, 49, x + 3, 49, x + 6, 53, x, 62).Facet(Ramp.Of(color), 4, x - 6, 53, x - 3, 49, x + 1, 49, x - 1, 53)
                .Facet(Ramp.Of(color), 1, x + 2, 53, x + 6, 53, x, 62);
        return s.Finish();
    }

    public static SKBitmap Well()
    {
        var s = new Sketch(56, 66).Flat(0.3f);
        s.Layer().Ball(Stone, 28, 42, 21, 9).Inside().Lighten(-3).Ball(Blue, 28, 43, 16, 6);
        s.Layer().Shape(Stone, 7, 43, 12, 49, 28, 52, 44, 49, 49, 43, 48, 59, 40, 63, 16, 63, 8, 59);
        for (int row = 0; row < 2; row++) for (int i = 0; i < 5; i++) s.Stroke(-1, 10 + i * 9 + row * 4, 50 + row * 6, 10 + i * 9 + row * 4, 55 + row * 6);
        s.Stroke(-1, 8, 55, 28, 58, 48, 55);
        foreach (int x in new[] { 9, 43 }) s.Layer().Facet(Wood, 2, x, 14, x + 4, 14, x + 4, 46, x, 46).Facet(Wood, 3, x, 14, x + 2, 14, x + 2, 46, x, 46);
        s.Layer().Limb(Wood, 12, 25, 1.8f, 44, 25, 1.8f).Layer().Facet(Linen, 2, 27, 26, 29, 26, 29, 34, 27, 34).Layer()
            .Shape(Wood, 23, 33, 33, 33, 32, 41, 24, 41).Stroke(-1, 23, 36, 33, 36);
        s.Layer().Shape(Crimson, 28, 2, 54, 17, 51, 20, 5, 20, 2, 17).Stroke(-1, 10, 15, 46, 15).Stroke(-1, 17, 10, 39, 10);
        return s.Finish();
    }

    public static SKBitmap Bench() => new Sketch(44, 26)
        .Facet(Wood, 1, 6, 16, 10, 16, 10, 24, 6, 24).Facet(Wood, 1, 34, 16, 38, 16, 38, 24, 34, 24)
        .Layer().Facet(Wood, 2, 4, 4, 40, 4, 40, 10, 4, 10).Facet(Wood, 3, 4, 4, 40, 4, 40, 6, 4, 6)
        .Layer().Facet(Wood, 3, 2, 13, 42, 13, 42, 17, 2, 17).Facet(Wood, 4, 2, 13, 42, 13, 42, 14, 2, 14).Facet(Wood, 1, 2, 17, 42, 17, 42, 19, 2, 19)
        .Finish();

    public static SKBitmap Barrel()
    {
        var s = new Sketch(28, 34).Blob(Wood, 4, 8, 2.5f, 19, 5, 31, 14, 32, 23, 31, 25.5f, 19, 24, 8, 14, 6);
        foreach (int x in new[] { 9, 14, 19 }) s.Stroke(-1, x, 8, x, 32);
        s.Inside().Facet(Steel, 1, 0, 12, 28, 12, 28, 14, 0, 14).Facet(Steel, 1, 0, 25, 28, 25, 28, 27, 0, 27).Facet(Steel, 2, 4, 12, 10, 12, 10, 14, 4, 14)
            .Facet(Steel, 2, 4, 25, 10, 25, 10, 27, 4, 27);
        return s.Layer().Ball(Wood, 14, 7, 10, 4).Stroke(-1, 7, 7, 21, 7).Finish();
    }

    /// <summary>A clay jar, as tall as wide.</summary>
    public static SKBitmap Jar(Ramp clay) => new Sketch(28, 32)
        .Blob(clay, 8, 9, 3, 17, 6, 28, 14, 30, 22, 28, 25, 17, 20, 9, 14, 8).Stroke(-1, 4, 17, 14, 19, 24, 17).Stroke(1, 5, 14, 14, 16, 22, 14)
        .Layer().Ball(clay, 14, 8, 7, 3.4f).Inside().Lighten(-3).Ball(clay, 14, 8, 4.6f, 1.8f).Finish();

    /// <summary>A plot in which foods grow; the ripe food floats above it.</summary>
    public static SKBitmap Planter(bool sprouting)
    {
        var s = new Sketch(46, 34).Flat(0.3f);
        s.Facet(Wood, 3, 4, 12, 42, 12, 42, 22, 4, 22).Inside().Patch(Soil, 2, 6, 14, 23, 12, 40, 14, 40, 21, 23, 22, 6, 21)
            .Patch(Soil, 1, 10, 17, 23, 15, 36, 17, 23, 19);
        if (sprouting)
            foreach (int x in new[] { 12, 23, 34 }) s.Layer(true).Strand(Jade, 0.9f, 0.7f, x, 18, x, 12).Strand(Jade, 1.8f, 0.4f, x, 12, x - 4, 9)
                .Strand(Jade, 1.8f, 0.4f, x, 12, x + 4, 8);
        s.Layer().Facet(Wood, 2, 3, 21, 43, 21, 43, 31, 3, 31).Facet(Wood, 3, 3, 21, 43, 21, 43, 23, 3, 23).Stroke(-1, 4, 27, 42, 27);
        foreach (int x in new[] { 2, 40 }) s.Layer().Facet(Wood, 3, x, 10, x + 4, 10, x + 4, 32, x, 32)
            .Facet(Wood, 2, x + 2, 10, x + 4, 10, x + 4, 32, x + 2, 32);
        return s.Finish();
    }

    /// <summary>Beans that climb their poles in the bare ground, in line.</summary>
    public static SKBitmap Beans()
    {
        var s = new Sketch(46, 44).Flat(0.3f).Ball(Soil, 23, 38, 21, 4.5f);
        foreach (int x in new[] { 8, 23, 38 })
        {
            s.Layer(true).Limb(Wood, x, 6, 0.8f, x, 37, 1);
            for (int up = 0; up < 4; up++)
                s.Layer(true).Strand(Jade, 2.4f, 0.5f, x, 34 - up * 7, x + (up % 2 == 0 ? 6 : -6), 31 - up * 7);
        }
        return s.Finish();
    }

    public static SKBitmap Anvil()
    {
        var s = new Sketch(36, 34).Flat(0.2f);
        s.Shape(Wood, 9, 20, 27, 20, 28, 32, 8, 32).Stroke(-1, 14, 22, 14, 31).Stroke(-1, 21, 22, 22, 31);
        return s.Layer().Shape(Steel, 12, 14, 24, 14, 26, 20, 10, 20).Layer().Shape(Steel, 2, 7, 10, 5, 31, 5, 33, 7, 33, 11, 27, 14, 11, 14, 6, 11)
            .Stroke(1, 9, 6, 31, 6).Finish();
    }

    /// <summary>A round tent of travellers.</summary>
    public static SKBitmap Tent(Ramp cloth)
    {
        var s = new Sketch(86, 76).Flat(0.25f);
        s.Shape(cloth, 43, 6, 78, 66, 62, 72, 24, 72, 8, 66).Inside();
        foreach (var (a, b) in new[] { (8f, 20f), (32f, 54f), (66f, 78f) }) s.Facet(Linen, 2, 43, 6, a, 74, b, 74);
        s.Layer().Shape(Wood, 43, 30, 54, 73, 32, 73).Inside().Facet(Soil, 0, 43, 26, 58, 74, 28, 74);
        s.Layer(true).Shape(Linen, 43, 28, 38, 60, 27, 73, 36, 72);
        return s.Layer().Facet(Wood, 3, 42, 1, 45, 1, 45, 10, 42, 10).Layer().Shape(Crimson, 45, 1, 56, 4, 45, 8).Finish();
    }

    /// <summary>A stone table with a star over a bowl, where blessings are given.</summary>
    public static SKBitmap Altar(Ramp stone)
    {
        var s = new Sketch(60, 54).Flat(0.25f);
        s.Shape(stone, 4, 42, 56, 42, 58, 51, 2, 51).Layer().Shape(stone, 10, 28, 50, 28, 50, 42, 10, 42).Stroke(-1, 22, 29, 22, 41).Stroke(-1, 38, 29, 38, 41)
            .Stamp(Gold, 27, 31, "..3..\n..4..\n34443\n..3..\n..2..\n..2..");
        s.Layer().Shape(stone, 5, 21, 55, 21, 53, 28, 7, 28).Inside().Facet(stone, 4, 5, 21, 55, 21, 55, 22, 5, 22);
        return s.Layer().Blob(Gold, 21, 16, 30, 18, 39, 16, 35, 22, 25, 22)
            .Layer().Facet(Effects.Holy, 4, 30, 2, 32, 8, 38, 10, 32, 12, 30, 18, 28, 12, 22, 10, 28, 8).Finish();
    }
}
