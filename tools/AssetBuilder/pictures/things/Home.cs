using static Materials;

/// <summary>What stands only in the sanctuary: the lamp that everybody comes back to, and what the people have put up round it.</summary>
public static class Home
{
    const float Jewels = 88; // how far they lie from the mosaic's middle

    static readonly Ramp
        copper = Ramp.Of("#d0784c"), slate = Ramp.Of("#6c6c88"),
        brick = Ramp.Of("#b06c54"), paper = Ramp.Of("#ecdcb4"), rope = Ramp.Of("#c8a468"), soot = Ramp.Of("#4c4454"), ink = Ramp.Of("#50386c"),
        wine = Ramp.Of("#a83c48"), mustard = Ramp.Of("#cc9438"), dusk = Ramp.Of("#7c94a8"), cream = Ramp.Of("#f0e4c8"), teal = Ramp.Of("#2c6c70"),
        curtain = Ramp.Of("#8cb0b4", 0.6);

    /// <summary>The patches are cut from old clothes, so these are colours that the people wear: see Tailor.</summary>
    static readonly Ramp[] quilt = [wine, mustard, Ramp.Of("#7c9050"), dusk, Ramp.Of("#98487c"), cream, teal, Ramp.Of("#c85c48")];

    /// <summary>The lights that the keepers held, in the order in which they come home.</summary>
    static readonly Ramp[] flames =
        [Ramp.Of("#a8d858"), Ramp.Of("#78c8f8"), Ramp.Of("#ff8838"), Ramp.Of("#f8d868"), Ramp.Of("#c890f8"), Ramp.Of("#f87078"), Ramp.Of("#fff0c0")];

    public static void AddTo(SheetMaker sheet)
    {
        sheet.Add("greatLamp", GreatLamp(), 36, 172).Add("mosaic", Mosaic(), 120, 120);
        sheet.Add("stove", Stove()).Add("forge", Forge()).Add("barber", Barber()).Add("workbench", Workbench()).Add("bed", Bed()).Add("trunk", Trunk())
            .Add("hatch", Hatch())
            .Add("table", Table()).Add("mapTable", MapTable()).Add("mast", Mast()).Add("stallOres", Village.Stall(Ramp.Of("#58a878"), Ores));
        sheet.Add("rope", Rope(), 66, 8).Add("ropeEnd", RopeEnd(), 3, 4);
        for (int i = 0; i < flames.Length; i++) sheet.Add($"lantern{i}", Lantern(flames[i]), 13, 3)
            .Add($"jewel{i}", new Sketch(18, 18).Flat(0.2f).Ball(flames[i], 9, 9, 7, 7).Lighten(1).Ball(flames[i], 8, 8, 4, 4).Finish(), 9, 9);
        sheet.FlipBook("cat", 45, true, [Cat(0), Cat(1)]);
        foreach (var (name, light) in new[] { ("slime", Jade), ("mine", Ramp.Of("#58c8e8")), ("lesson", Ramp.Of("#f8c850")) })
            sheet.FlipBook($"{name}Portal", 4, true, Enumerable.Range(0, 12).Select(i => Places.Portal(light, Stone, i / 12f)));
    }

    /// <summary>A bent mast over the way out. The lamp hangs 58 to the right of its foot; names hang wherever there was room.</summary>
    static SKBitmap GreatLamp()
    {
        var s = new Sketch(140, 180).Flat(0.2f);
        s.Ball(Stone, 36, 167, 26, 8.5f).Layer().Lighten(0).Ball(Stone, 36, 161, 19, 7).Stroke(-1, 24, 163, 26, 168).Stroke(-1, 44, 163, 46, 168);
        s.Layer().Strand(Wood, 7, 4.4f, 36, 160, 33, 118, 30, 78, 34, 42, 52, 17, 76, 10, 96, 16).Stroke(-1, 38, 150, 35, 110, 32, 78, 36, 46)
            .Stroke(1, 32, 140, 29, 100, 28, 74).Stroke(-1, 54, 20, 76, 13);
        s.Layer().Strand(Wood, 2.6f, 2.2f, 31, 84, 48, 62, 66, 16).Stroke(-1, 44, 70, 60, 34);
        foreach (float y in new[] { 146f, 112f, 62f })
        {
            float x = y > 130 ? 35.5f : y > 100 ? 32.6f : 31.4f;
            s.Layer().Limb(copper, x - 6, y, 2.2f, x + 6, y, 2.2f).Stroke(1, x - 6, y - 1, x + 2, y - 1);
        }
        // The hook and the lamp: a roof, a glass belly with ribs, a foot with a ring.
        s.Layer().Strand(Steel, 1.6f, 1.6f, 94, 16, 94, 22, 94, 27);
        s.Layer().Shape(copper, 94, 24, 104, 32, 114, 40, 74, 40, 84, 32).Stroke(1, 90, 28, 80, 38).Layer().Facet(Gold, 3, 73, 40, 115, 40, 115, 44, 73, 44);
        s.Layer().Blob(Lamps.Glass, 77, 44, 111, 44, 117, 58, 113, 74, 103, 83, 85, 83, 75, 74, 71, 58).Inside()
            .Patch(Lamps.Glass, 3, 82, 50, 94, 46, 106, 50, 110, 62, 104, 76, 94, 80, 84, 76, 78, 62)
            .Patch(Lamps.Glass, 4, 94, 50, 101, 60, 101, 70, 94, 76, 87, 70, 87, 60)
            .Patch(Effects.Flame, 3, 94, 54, 98, 64, 97, 71, 94, 74, 91, 71, 90, 64).Patch(Effects.Flame, 4, 94, 61, 96, 67, 94, 73, 92, 67);
        s.Layer(true).Strand(copper, 1.1f, 1.1f, 84, 44, 79, 60, 87, 83).Strand(copper, 1.1f, 1.1f, 104, 44, 109, 60, 101, 83);
        s.Layer().Shape(copper, 83, 82, 105, 82, 101, 89, 87, 89).Layer().Ball(Gold, 94, 91, 3, 2.8f);
        foreach (var (x, from, to, tone) in new[] { (46f, 30f, 47f, 3), (57f, 18f, 41f, 4), (66f, 14f, 29f, 3), (74f, 44f, 62f, 4), (80f, 86f, 100f, 3),
            (89f, 90f, 108f, 4), (99f, 90f, 102f, 3),
            (108f, 84f, 97f, 4), (114f, 44f, 58f, 3), (40f, 44f, 66f, 4) })
            s.Layer().Strand(rope, 0.6f, 0.6f, x, from, x, to).Layer().Shape(paper, x, to - 1, x + 3.4f, to + 2, x + 3.4f, to + 10, x - 3.4f, to + 10, x - 3.4f, to + 2)
                .Stroke(-1, x - 2, to + 5, x + 2, to + 5).Stroke(-1, x - 2, to + 7.4f, x + 1, to + 7.4f);
        return s.Finish();
    }

    /// <summary>Lies flat under the way out: a ring for the rope that the lights hung on, and a setting for each of them.</summary>
    static SKBitmap Mosaic()
    {
        Ramp pale = Ramp.Of("#d8c4a0", 0.4), dark = Ramp.Of("#b0907c", 0.45), band = Ramp.Of("#8c84a0", 0.5);
        var s = new Sketch(240, 240).Flat(0.7f).Ball(dark, 120, 120, 116, 116).Inside();
        for (int ring = 0; ring < 5; ring++)
        {
            int stones = 34 - ring * 6;
            float outer = 114 - ring * 18, inner = outer - 16;
            for (int i = 0; i < stones; i++)
            {
                float a = (i + ring * 0.4f) * MathF.Tau / stones, b = a + MathF.Tau / stones * 0.9f;
                var ramp = ring == 1 ? band : pale;
                s.Facet(ramp, (i * 7 + ring * 3) % 5 == 0 ? 1 : (i * 5 + ring) % 4 == 0 ? 3 : 2, X(a, outer), Y(a, outer), X(b, outer), Y(b, outer),
                    X(b, inner), Y(b, inner), X(a, inner), Y(a, inner));
            }
        }
        s.Ball(band, 120, 120, 22, 22).Ball(pale, 120, 120, 18, 18);
        for (int i = 0; i < 7; i++)
        {
            float a = (i - 3) * 0.45f + MathF.PI / 2;
            s.Layer(true).Ball(band, X(a, Jewels), Y(a, Jewels), 8, 8).Lighten(-2).Ball(band, X(a, Jewels), Y(a, Jewels), 5.4f, 5.4f);
        }
        return s.Finish(false);

        static float X(float angle, float far) => 120 + MathF.Cos(angle) * far;
        static float Y(float angle, float far) => 120 + MathF.Sin(angle) * far;
    }

    /// <summary>Goriath's cart: an iron stove on wheels, and the pot that has never been empty.</summary>
    static SKBitmap Stove()
    {
        var s = new Sketch(112, 104).Flat(0.25f);
        s.Limb(slate, 84, 60, 4, 84, 14, 4).Layer().Shape(slate, 77, 14, 91, 14, 94, 8, 74, 8).Layer();
        s.Limb(Wood, 4, 84, 2.4f, 40, 76, 2.4f).Layer(); // the shaft
        s.Shape(slate, 22, 50, 98, 50, 96, 84, 24, 84).Stroke(-1, 24, 56, 96, 56).Stamp(slate, 27, 60, "3").Stamp(slate, 91, 60, "3")
            .Stamp(slate, 27, 78, "3").Stamp(slate, 91, 78, "3");
        s.Layer().Shape(Steel, 44, 59, 72, 59, 72, 79, 44, 79).Inside().Facet(Effects.Flame, 1, 47, 62, 69, 62, 69, 76, 47, 76)
            .Patch(Effects.Flame, 2, 48, 77, 52, 66, 56, 72, 60, 64, 64, 71, 68, 67, 69, 77).Patch(Effects.Flame, 3, 52, 77, 56, 72, 60, 69, 65, 77);
        foreach (float x in new[] { 50f, 55f, 60f, 65f }) s.Facet(slate, 0, x, 61, x + 1.4f, 61, x + 1.4f, 77, x, 77);
        s.Layer().Shape(Wood, 16, 82, 102, 82, 102, 89, 16, 89).Stroke(1, 17, 83, 100, 83);
        foreach (int x in new[] { 32, 86 })
        {
            s.Layer().Ball(Wood, x, 90, 11.5f, 11.5f).Layer(true).Ball(Leather, x, 90, 8.4f, 8.4f).Layer(true);
            for (int i = 0; i < 3; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 3 + 0.3f);
                s.Limb(Wood, x - cos * 8, 90 - sin * 8, 1.2f, x + cos * 8, 90 + sin * 8, 1.2f);
            }
            s.Ball(Steel, x, 90, 2.8f, 2.8f);
        }
        // The pot, its soup, and a stack of bowls.
        s.Layer().Blob(copper, 28, 28, 25, 40, 32, 52, 50, 54, 66, 52, 73, 40, 70, 28).Stroke(1, 31, 34, 31, 44).Layer().Ball(copper, 49, 28, 23, 7)
            .Inside().Lighten(1)
            .Ball(Ramp.Of("#e89840"), 49, 29, 19, 5).Stamp(Jade, 42, 28, "3..\n.2.").Stamp(Crimson, 54, 27, "33").Stamp(Ramp.Of("#f8e0a0"), 47, 30, "34");
        s.Layer().Strand(Steel, 1.3f, 1.3f, 25, 34, 20, 38, 23, 43).Strand(Steel, 1.3f, 1.3f, 73, 34, 78, 38, 75, 43);
        for (int i = 0; i < 3; i++) s.Layer().Ball(Linen, 92, 48 - i * 3.4f, 6.4f, 2.6f);
        return s.Finish();
    }

    static SKBitmap Forge()
    {
        var s = new Sketch(96, 116).Flat(0.2f);
        s.Shape(brick, 36, 4, 58, 4, 60, 48, 34, 48);
        for (int row = 0; row < 7; row++) for (int i = 0; i < 3; i++) s.Stroke(-1, 38 + i * 8 + row % 2 * 4, 8 + row * 6, 38 + i * 8 + row % 2 * 4, 13 + row * 6);
        for (int row = 0; row < 7; row++) s.Stroke(-1, 36, 8 + row * 6, 58, 8 + row * 6);
        s.Layer().Shape(Stone, 33, 2, 61, 2, 61, 8, 33, 8);
        s.Layer().Shape(slate, 30, 44, 64, 44, 82, 66, 12, 66).Stroke(1, 32, 47, 18, 64).Stroke(-1, 46, 45, 46, 65).Layer()
            .Facet(Steel, 2, 10, 65, 84, 65, 84, 69, 10, 69);
        s.Layer().Shape(Stone, 12, 69, 82, 69, 84, 112, 10, 112);
        for (int row = 0; row < 4; row++)
        {
            s.Stroke(-1, 11, 79 + row * 9, 83, 79 + row * 9);
            for (int i = 0; i < 6; i++) s.Stroke(-1, 18 + i * 12 + row % 2 * 6, 71 + row * 9, 18 + i * 12 + row % 2 * 6, 78 + row * 9);
        }
        s.Layer().Blob(Stone, 24, 102, 24, 82, 34, 74, 47, 72, 60, 74, 70, 82, 70, 102).Inside()
            .Patch(slate, 0, 29, 102, 29, 84, 37, 78, 47, 76, 57, 78, 65, 84, 65, 102);
        s.Patch(Effects.Flame, 1, 30, 102, 33, 88, 40, 93, 46, 80, 53, 92, 60, 86, 64, 102)
            .Patch(Effects.Flame, 2, 34, 102, 38, 93, 43, 97, 47, 86, 53, 97, 58, 92, 61, 102)
            .Patch(Effects.Flame, 3, 39, 102, 44, 97, 48, 92, 53, 99, 56, 102).Patch(Effects.Flame, 4, 44, 102, 48, 97, 51, 102);
        s.Layer().Facet(Stone, 3, 20, 101, 74, 101, 74, 106, 20, 106).Facet(Stone, 4, 20, 101, 74, 101, 74, 102, 20, 102);
        foreach (int x in new[] { 27, 36, 45, 54, 63 }) s.Layer(true).Ball(slate, x, 100, 4, 3).Stamp(Effects.Flame, x - 1, 98, "23");
        return s.Finish();
    }

    /// <summary>A chair, a mirror, and a pole that can be seen from everywhere.</summary>
    static SKBitmap Barber()
    {
        var s = new Sketch(100, 92).Flat(0.25f);
        s.Limb(Wood, 90, 86, 1.8f, 90, 26, 1.8f).Layer().Limb(Linen, 90, 62, 4.2f, 90, 34, 4.2f).Inside();
        for (int i = 0; i < 5; i++) s.Facet(i % 2 == 0 ? Crimson : Blue, 3, 84, 36 + i * 7, 96, 30 + i * 7, 96, 33 + i * 7, 84, 39 + i * 7);
        s.Layer().Ball(Gold, 90, 27, 4, 4).Layer().Ball(Gold, 90, 67, 4, 3);
        foreach (int x in new[] { 8, 70 }) s.Layer().Limb(Wood, x, 88, 2, x, 20, 2);
        s.Layer().Facet(curtain, 2, 10, 22, 68, 22, 68, 66, 10, 66); // bright enough to see the chair and the mirror before it
        for (int x = 12; x < 68; x += 8) s.Facet(curtain, 1, x, 22, x + 2, 22, x + 2, 66, x, 66).Facet(curtain, 3, x + 4, 22, x + 5, 22, x + 5, 66, x + 4, 66);
        s.Layer().Ball(Gold, 26, 42, 12, 15).Inside().Ball(Ramp.Of("#b8e0f0"), 26, 42, 9.6f, 12.6f).Facet(Linen, 4, 20, 50, 30, 30, 33, 32, 23, 53);
        s.Layer().Shape(Leather, 46, 46, 62, 46, 62, 68, 46, 68).Stroke(1, 48, 48, 48, 66).Layer().Shape(Crimson, 42, 66, 66, 66, 67, 74, 41, 74).Layer()
            .Limb(Steel, 54, 76, 2.4f, 54, 84, 2.4f).Layer().Ball(Steel, 54, 86, 9, 3).Layer().Limb(Wood, 40, 62, 1.8f, 40, 70, 1.8f)
            .Limb(Wood, 67, 62, 1.8f, 67, 70, 1.8f);
        s.Layer().Shape(Wood, 16, 64, 36, 64, 36, 68, 16, 68).Layer().Limb(Wood, 19, 69, 1.5f, 18, 86, 1.5f).Limb(Wood, 33, 69, 1.5f, 34, 86, 1.5f)
            .Layer().Shape(Ramp.Of("#58a0c0"), 19, 58, 23, 58, 23, 64, 19, 64).Shape(Jade, 26, 56, 29, 56, 29, 64, 26, 64);
        for (int i = 0; i < 8; i++)
        {
            var cloth = i % 2 == 0 ? ink : Linen;
            float x = 4 + i * 9;
            s.Layer(true).Blob(cloth, x + 0.4f, 22, x + 4.5f, 29, x + 8.6f, 22, x + 8, 18, x + 1, 18)
                .Facet(cloth, 3, x + 3 - i * 0.7f, 6, x + 12 - i * 1.6f, 6, x + 9, 21, x, 21);
        }
        return s.Layer().Limb(Wood, 7, 6, 1.8f, 73, 6, 1.8f).Finish();
    }

    static SKBitmap Workbench()
    {
        var s = new Sketch(96, 66).Flat(0.25f);
        s.Layer().Limb(Ramp.Of("#e0b070"), 78, 60, 2, 88, 8, 2).Limb(Ramp.Of("#d8a060"), 84, 60, 2, 92, 16, 2); // planks against its end
        foreach (int x in new[] { 10, 70 }) s.Layer().Facet(Wood, 1, x, 36, x + 7, 36, x + 7, 62, x, 62).Facet(Wood, 2, x, 36, x + 3, 36, x + 3, 62, x, 62);
        s.Layer().Facet(Wood, 1, 10, 50, 76, 50, 76, 54, 10, 54).Layer().Ball(paper, 30, 48, 5, 3).Ball(Ramp.Of("#e0b070"), 42, 48, 4, 2.6f);
        s.Layer().Shape(Wood, 4, 26, 80, 26, 84, 38, 2, 38).Inside().Facet(Wood, 3, 4, 26, 82, 26, 82, 33, 3, 33).Stroke(-1, 5, 29, 80, 29);
        s.Layer().Facet(Ramp.Of("#e8c080"), 3, 20, 20, 66, 18, 66, 23, 20, 25).Stroke(-1, 22, 22, 64, 20);
        s.Layer().Shape(Steel, 58, 18, 44, 12, 30, 16, 31, 20, 58, 24).Layer().Ball(Crimson, 61, 20, 4.4f, 4).Hole(61, 20, 1.4f, 1.3f); // a saw
        s.Layer().Shape(slate, 6, 20, 15, 20, 15, 30, 6, 30).Layer().Limb(Steel, 2, 26, 1.2f, 12, 26, 1.2f);
        s.Stamp(paper, 24, 30, "33.\n..3").Stamp(paper, 50, 31, ".33\n3..").Stamp(Gold, 38, 30, "3333333").Stamp(paper, 20, 60, "3.33..3")
            .Stamp(paper, 48, 61, "33..3");
        return s.Finish();
    }

    /// <summary>The shabby bed: three legs, two bricks, and a quilt from everybody's old clothes.</summary>
    static SKBitmap Bed()
    {
        var s = new Sketch(80, 84).Flat(0.3f);
        foreach (int x in new[] { 10, 70 }) s.Layer().Limb(Wood, x, 46, 2.4f, x, 12, 2.4f).Layer().Ball(Gold, x, 9, 3.4f, 3.4f);
        s.Layer().Blob(Wood, 12, 40, 12, 18, 24, 11, 40, 8, 56, 11, 68, 18, 68, 40).Stroke(1, 16, 18, 40, 10, 62, 17).Stroke(-1, 26, 14, 26, 34)
            .Stroke(-1, 40, 12, 40, 34).Stroke(-1, 54, 14, 54, 34).Stamp(Gold, 37, 14, "..3..\n.343.\n.343.\n..3..");
        s.Layer().Shape(Linen, 11, 32, 69, 32, 71, 60, 9, 60);
        foreach (int x in new[] { 26, 54 }) s.Layer().Blob(Linen, x - 13, 28, x, 24.5f, x + 13, 28, x + 13, 36, x, 39, x - 13, 36).Stroke(-1, x - 7, 34, x + 2, 36);
        s.Layer().Blob(dusk, 7, 42, 40, 40, 73, 42, 76, 74, 60, 77, 40, 75, 22, 78, 4, 74).Inside();
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 8; i++) s.Facet(quilt[(i * 3 + row * 5) % quilt.Length], (i + row) % 3 == 0 ? 3 : 2, 3 + i * 9.4f, 40 + row * 8, 11.6f + i * 9.4f,
                40 + row * 8, 11.6f + i * 9.4f, 47.2f + row * 8, 3 + i * 9.4f, 47.2f + row * 8);
        s.Stroke(-1, 20, 60, 18, 77).Stroke(-1, 42, 58, 42, 75).Stroke(-1, 62, 60, 64, 77);
        s.Layer(true).Blob(cream, 7, 41, 40, 39, 73, 41, 74, 46, 40, 47.5f, 6, 46);
        s.Layer().Limb(Wood, 10, 77, 2, 10, 81, 2).Layer()
            .Facet(brick, 2, 62, 76, 74, 76, 74, 79, 62, 79).Facet(brick, 3, 63, 79, 73, 79, 73, 82, 63, 82);
        return s.Finish();
    }

    static SKBitmap Trunk()
    {
        var s = new Sketch(50, 44).Flat(0.2f);
        s.Shape(Leather, 4, 20, 46, 20, 45, 41, 5, 41).Layer().Blob(Leather, 4, 21, 4, 11, 10, 5, 25, 4, 40, 5, 46, 11, 46, 21).Stroke(1, 8, 9, 24, 6);
        foreach (int x in new[] { 11, 36 }) s.Layer(true).Facet(Gold, 2, x, 4, x + 3, 4, x + 3, 42, x, 42).Facet(Gold, 3, x, 4, x + 1, 4, x + 1, 42, x, 42);
        s.Layer().Facet(Wood, 3, 3, 19, 47, 19, 47, 22, 3, 22).Layer().Shape(Gold, 21, 17, 29, 17, 29, 27, 25, 29, 21, 27).Stamp(soot, 24, 21, "1\n1");
        return s.Layer().Facet(paper, 3, 16, 30, 22, 30, 22, 36, 16, 36).Stroke(-1, 17, 32, 21, 32).Finish(); // a label with a name on it
    }

    /// <summary>The way down to the cellar, for those who like less sky.</summary>
    static SKBitmap Hatch()
    {
        var s = new Sketch(64, 46).Flat(0.2f);
        s.Shape(Stone, 8, 16, 56, 16, 60, 42, 4, 42).Layer(true).Facet(slate, 0, 13, 19, 51, 19, 54, 38, 10, 38).Inside();
        for (int i = 0; i < 4; i++)
            s.Facet(Wood, 3 - i / 2, 18 + i * 1.5f, 35 - i * 4, 46 - i * 1.5f, 35 - i * 4, 45 - i * 1.5f, 32.5f - i * 4, 19 + i * 1.5f, 32.5f - i * 4);
        s.Patch(Effects.Flame, 2, 28, 21, 32, 19, 36, 21, 32, 24);
        s.Layer().Shape(Wood, 8, 18, 1, 6, 14, 3, 16, 16).Stroke(-1, 6, 6, 12, 16).Layer().Shape(Wood, 56, 18, 63, 6, 50, 3, 48, 16).Stroke(-1, 58, 6, 52, 16);
        return s.Finish();
    }

    /// <summary>Laid for one more than there are.</summary>
    static SKBitmap Table()
    {
        var s = new Sketch(124, 54).Flat(0.3f);
        foreach (int x in new[] { 12, 106 }) s.Layer().Facet(Wood, 1, x, 30, x + 6, 30, x + 6, 51, x, 51).Facet(Wood, 2, x, 30, x + 3, 30, x + 3, 51, x, 51);
        s.Layer().Shape(Wood, 6, 14, 118, 14, 122, 30, 2, 30).Inside().Facet(Wood, 3, 6, 14, 118, 14, 121, 26, 3, 26).Stroke(-1, 6, 18, 119, 18)
            .Stroke(-1, 4, 22, 121, 22);
        s.Layer(true).Facet(Crimson, 2, 44, 14, 80, 14, 82, 36, 42, 36).Inside().Facet(Linen, 3, 42, 31, 84, 31, 84, 33, 42, 33)
            .Facet(Crimson, 3, 44, 14, 80, 14, 81, 25, 43, 25);
        foreach (var (x, y) in new[] { (18f, 19f), (36f, 22f), (90f, 22f), (107f, 18f), (70f, 19f) })
            s.Layer().Ball(Linen, x, y, 6, 3.2f).Inside().Lighten(-1).Ball(Ramp.Of("#e8a048"), x, y - 0.4f, 4.2f, 1.9f);
        s.Layer().Blob(Ramp.Of("#d88c3c"), 48, 19, 52, 14, 60, 14, 63, 19, 60, 22, 50, 22).Stroke(1, 52, 16, 54, 20).Stroke(1, 57, 15, 59, 20);
        s.Layer().Limb(Linen, 82, 16, 1.6f, 82, 9, 1.6f).Stamp(Effects.Flame, 81, 3, ".2.\n.3.\n343\n.4.");
        return s.Finish();
    }

    /// <summary>A map with pins, corrected until nothing of the first one is left.</summary>
    static SKBitmap MapTable()
    {
        var s = new Sketch(66, 52).Flat(0.3f);
        s.Limb(Wood, 14, 32, 1.8f, 22, 50, 1.8f).Limb(Wood, 52, 32, 1.8f, 44, 50, 1.8f).Layer().Limb(Wood, 22, 32, 1.8f, 12, 50, 1.8f)
            .Limb(Wood, 44, 32, 1.8f, 54, 50, 1.8f);
        s.Layer().Shape(Wood, 8, 14, 58, 14, 63, 33, 3, 33).Layer().Shape(paper, 11, 11, 54, 12, 60, 29, 7, 30).Inside()
            .Patch(Jade, 2, 14, 16, 24, 14, 28, 20, 18, 24)
            .Patch(Ramp.Of("#58a0c0"), 2, 36, 14, 48, 15, 46, 20, 38, 19).Patch(mustard, 2, 40, 23, 52, 22, 54, 27, 42, 28)
            .Stroke(-2, 20, 20, 30, 24, 42, 17, 50, 25);
        s.Stamp(Crimson, 20, 15, "4\n3").Stamp(Crimson, 42, 14, "4\n3").Stamp(Gold, 49, 22, "4\n3").Stamp(Linen, 30, 24, "4444\n4444\n4444");
        return s.Layer().Limb(Gold, 30, 10, 1, 38, 13, 1).Layer().Shape(soot, 54, 11, 60, 11, 60, 18, 54, 18).Layer()
            .Strand(Linen, 1.4f, 0.4f, 57, 11, 59, 4, 64, 2).Finish();
    }

    /// <summary>Carries the Line; ropes meet 84 above its foot.</summary>
    static SKBitmap Mast() => new Sketch(30, 100).Flat(0.2f)
        .Ball(Stone, 15, 94, 8, 4).Layer().Limb(Wood, 15, 92, 2.6f, 15, 10, 2.2f).Stroke(-1, 16, 16, 16, 90)
        .Layer().Limb(Wood, 8, 16, 1.6f, 22, 16, 1.6f).Layer().Ball(Steel, 15, 13, 3.4f, 3.4f).Layer().Ball(Gold, 15, 7, 2.6f, 2.6f)
        .Layer().Limb(copper, 12, 66, 1.4f, 18, 66, 1.4f).Limb(copper, 12, 40, 1.4f, 18, 40, 1.4f).Finish();

    /// <summary>From mast to mast, four cells apart; it sags by ten.</summary>
    static SKBitmap Rope() => new Sketch(132, 24).Strand(rope, 1.3f, 1.3f, 2, 7, 34, 14.5f, 66, 17, 98, 14.5f, 130, 7).Finish();

    /// <summary>Where it was cut, it still hangs.</summary>
    static SKBitmap RopeEnd() => new Sketch(16, 40).Strand(rope, 1.3f, 1.1f, 3, 4, 6, 12, 7, 22, 6, 30).Stamp(rope, 4, 30, "3.3.3\n2.3.2\n..2..").Finish();

    static SKBitmap Lantern(Ramp flame) => new Sketch(26, 42).Flat(0.2f)
        .Strand(Steel, 1, 1, 13, 3, 13, 9).Layer().Shape(copper, 13, 8, 20, 14, 22, 17, 4, 17, 6, 14)
        .Layer().Blob(flame, 6, 17, 20, 17, 23, 24, 20, 32, 6, 32, 3, 24).Inside().Patch(flame, 3, 9, 19, 17, 19, 19, 25, 16, 30, 10, 30, 7, 25)
        .Patch(flame, 4, 13, 20, 16, 25, 13, 30, 10, 25)
        .Layer(true).Strand(copper, 0.7f, 0.7f, 9, 17, 7.6f, 24, 9.6f, 32).Strand(copper, 0.7f, 0.7f, 17, 17, 18.4f, 24, 16.4f, 32)
        .Layer().Shape(copper, 7, 32, 19, 32, 17, 36, 9, 36).Layer().Ball(Gold, 13, 37.5f, 1.6f, 1.6f).Finish();

    static void Ores(Sketch s)
    {
        foreach (var (x, color) in new[] { (16f, "#58c8e8"), (34f, "#f0a040"), (52f, "#c878f0"), (67f, "#70d878") })
            s.Layer().Blade(Ramp.Of(color), x - 3, 47, x - 5, 38, 2.4f).Layer().Blade(Ramp.Of(color), x + 1, 47, x + 2, 34, 3.2f).Layer()
                .Ball(Stone, x, 47, 6, 2.6f);
    }

    /// <summary>Asleep where it is warmest. The tip of the tail isn't.</summary>
    static SKBitmap Cat(int tail) => new Sketch(34, 22)
        .Strand(Ramp.Of("#d88c48"), 2, 1.3f, 26, 17, 31, 16, tail == 0 ? 31 : 32, tail == 0 ? 11 : 8).Layer()
        .Blob(Ramp.Of("#e09850"), 6, 18, 7, 11, 15, 7, 24, 9, 28, 15, 26, 19, 14, 20).Stroke(-1, 16, 8, 15, 12).Stroke(-1, 20, 8, 20, 12)
        .Stroke(-1, 24, 10, 23, 13)
        .Layer().Shape(Ramp.Of("#e09850"), 3, 6, 6, 9, 9, 5, 12, 10, 12, 15, 8, 18, 3, 16, 2, 11).Stamp(soot, 4, 13, "11.11").Stamp(Crimson, 6, 15, "4").Finish();
}
