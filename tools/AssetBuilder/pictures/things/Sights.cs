using static Materials;

/// <summary>One large thing for each region, seen from afar: whoever has passed it knows the place again. They stand on walls, about 150 wide and
/// high.</summary>
public static class Sights
{
    static readonly Ramp Warm = Ramp.Of("#ffd070", 0.7), Ice = Ramp.Of("#9ccaf0", 0.9);

    public static SKBitmap Of(Region region) => region.Name switch
    {
        "grassland" => OldTree(region.Leaf),
        "snow" => IceCrown(region.Stone),
        "cave" => GiantMushrooms(),
        "volcano" => Vent(region.Stone),
        "wasteland" => Ribs(),
        "mystic forest" => MoonGate(region.Stone, region.Leaf),
        "fort" => Keep(region.Stone),
        "battlefield" => Catapult(),
        "gem mine" => Geode(region.Stone),
        "ruin" => Arch(region.Stone, region.Leaf),
        "resting place" => Windmill(region.Stone),
        _ => throw region.Missing(),
    };

    static Sketch Lantern(Sketch s, float x, float from, float y) => s.Layer(true).Limb(Leather, x, from, 0.5f, x, y - 4, 0.5f)
        .Layer().Ball(Warm, x, y, 4, 4.6f).Stamp(Warm, (int)x - 2, (int)y - 2, ".44\n444\n44.").Layer(true)
        .Facet(Leather, 2, x - 3, y - 6, x + 3, y - 6, x + 3, y - 4, x - 3, y - 4);

    /// <summary>Somebody lives in it, and hangs out lanterns.</summary>
    static SKBitmap OldTree(Ramp leaf)
    {
        var s = new Sketch(156, 172).Flat(0.15f);
        s.Strand(Wood, 9, 1.5f, 62, 160, 44, 164, 22, 166).Strand(Wood, 9, 1.5f, 94, 160, 112, 164, 136, 166);
        s.Strand(Wood, 9, 4, 86, 112, 108, 90, 122, 72).Strand(Wood, 9, 4, 68, 112, 48, 94, 34, 78).Strand(Wood, 26, 15, 78, 158, 76, 132, 79, 92);
        foreach (float x in new[] { 58f, 64, 90, 97 }) s.Stroke(-1, x, 160, x + 3, 138, 78 + (x - 78) * 0.5f, 112);
        s.Stroke(1, 55, 156, 59, 136, 65, 114).Layer().Blob(Stone, 65, 167, 65, 146, 70, 138, 78, 135, 86, 138, 91, 146, 91, 167);
        s.Layer().Blob(Leather, 69, 167, 69, 147, 78, 139, 87, 147, 87, 167).Inside().Stroke(-1, 75, 142, 75, 166).Stroke(-1, 81, 142, 81, 166)
            .Stamp(Gold, 83, 154, "34\n23");
        s.Layer().Ball(Leather, 80, 122, 7, 7.5f).Inside().Ball(Warm, 80, 122, 5, 5.5f).Stamp(Leather, 80, 116, "2\n2\n2\n2\n2\n2\n2\n2\n2\n2\n2")
            .Stamp(Leather, 75, 122, "22222222222");
        s.Flat(0).Layer().LightAsOne(72, 56, 78, 62, 0.62f);
        foreach (var (x, y, r) in new[] { (28f, 82f, 19f), (128f, 80f, 20f), (54f, 92f, 18f), (104f, 92f, 18f), (20f, 58f, 18f), (136f, 56f, 18f), (78f, 84f, 22f),
            (44f, 58f, 24f), (112f, 56f, 24f), (34f, 34f, 20f), (122f, 34f, 20f), (78f, 52f, 26f), (58f, 26f, 22f), (98f, 26f, 22f), (78f, 18f, 17f) })
            s.Layer(true).Tuft(leaf, x, y, r, r * 0.9f, (int)(r * 0.7f), 0.2f, x).Stamp(leaf, (int)(x - r * 0.45f), (int)(y - r * 0.4f), "..+..\n.+++.\n+...+")
                .Stamp(leaf, (int)(x + r * 0.2f), (int)(y + r * 0.2f), ".-.\n---").Stamp(leaf, (int)(x - r * 0.5f), (int)(y + r * 0.35f), ".--.\n-..-");
        s.Flat(0.2f).LightAsOne(0, 0, 1, 1, 0);
        foreach (var (x, y) in new[] { (30f, 116f), (50f, 124f), (110f, 122f), (130f, 112f) }) Lantern(s, x, y - 22, y);
        return s.Finish();
    }

    /// <summary>Spires of ice, with a light in them that nobody lit.</summary>
    static SKBitmap IceCrown(Ramp stone)
    {
        var s = new Sketch(150, 172).Flat(0.1f);
        void Spire(float x, float y, float tx, float ty, float w) => s.Layer().Blade(Ice, x, y, tx, ty, w, 3)
            .Stroke(1, x - w * 0.5f, y - 10, tx - w * 0.45f, ty + w * 3)
            .Stroke(-1, x + w * 0.4f, y - 6, tx + w * 0.4f, ty + w * 4);
        Spire(48, 156, 22, 64, 10);
        Spire(102, 156, 128, 58, 10);
        Spire(56, 158, 46, 30, 12);
        Spire(94, 158, 106, 24, 12);
        Spire(30, 160, 8, 108, 7);
        Spire(120, 160, 143, 104, 7);
        Spire(75, 162, 76, 3, 17);
        s.Inside().Ball(Ice.Toward("#fff0c0", 0.4), 74, 108, 9, 20).Ball(Warm, 74, 112, 5, 11).Stamp(Warm, 72, 104, ".4\n44\n44\n44\n4");
        foreach (var (x, r) in new[] { (20f, 12f), (130f, 13f), (42f, 14f), (108f, 14f), (75f, 17f) })
            s.Layer().Ball(stone, x, 164, r, r * 0.5f).Layer(true).Flat(0.3f).Tuft(Snow, x, 160, r * 1.1f, r * 0.45f, 4, 0.1f, x).Flat(0.1f);
        return s.Finish();
    }

    /// <summary>Mushrooms as high as houses; their spots shine.</summary>
    static SKBitmap GiantMushrooms()
    {
        var s = new Sketch(156, 166).Flat(0.1f);
        Ramp blue = Ramp.Of("#4c9cc8"), violet = Ramp.Of("#8c6cc0"), spot = Ramp.Of("#c8fff4", 0.4);
        void One(Ramp cap, float x, float foot, float top, float half, float lean)
        {
            float rim = top + half * 0.72f;
            s.Layer().Strand(Linen.Toward("#7c88a8", 0.35), half * 0.2f, half * 0.13f, x, foot, x + lean * 0.4f, (foot + rim) / 2, x + lean, rim - 2);
            s.Stroke(-1, x + 2, foot - 4, x + lean * 0.4f + 3, (foot + rim) / 2, x + lean + 2, rim + 4);
            s.Layer().Patch(cap, 0, x + lean - half * 0.9f, rim - 1, x + lean, rim - 6, x + lean + half * 0.9f, rim - 1, x + lean, rim + half * 0.18f);
            s.Layer().Blob(cap, x + lean - half, rim, x + lean - half * 0.78f, top + half * 0.22f, x + lean, top, x + lean + half * 0.78f, top + half * 0.22f,
                x + lean + half, rim, x + lean, rim - half * 0.12f).Inside();
            foreach (var (u, v, w) in new[] { (-0.62f, 0.5f, 0.1f), (-0.25f, 0.26f, 0.13f), (0.2f, 0.46f, 0.16f), (0.52f, 0.24f, 0.09f), (0.72f, 0.56f, 0.09f),
                (-0.2f, 0.58f, 0.07f) })
                s.Patch(spot, 3, x + lean + (u - w) * half, top + v * half, x + lean + u * half, top + (v - w * 0.8f) * half, x + lean + (u + w) * half,
                    top + v * half, x + lean + u * half, top + (v + w * 0.8f) * half);
        }
        One(violet, 118, 160, 66, 33, 6);
        One(violet, 30, 160, 88, 25, -4);
        One(blue, 72, 162, 6, 60, 4);
        One(blue, 98, 163, 122, 15, 3);
        One(violet, 50, 163, 134, 11, -2);
        return s.Finish();
    }

    /// <summary>A chimney of the mountain, never quite asleep.</summary>
    static SKBitmap Vent(Ramp stone)
    {
        var s = new Sketch(156, 170).Flat(0.15f);
        Ramp smoke = Ramp.Of("#6c5864", 0.6), rock = stone.Toward("#3c2c38", 0.3);
        foreach (var (x, y, r) in new[] { (98f, 12f, 10f), (84f, 20f, 14f), (96f, 32f, 13f), (78f, 40f, 15f) }) s.Layer(true)
            .Tuft(smoke, x, y, r, r * 0.85f, 6, 0.16f, x);
        s.Layer().Shape(rock, 6, 166, 18, 140, 30, 132, 38, 104, 50, 88, 56, 58, 70, 52, 92, 52, 102, 60, 108, 90, 120, 106, 126, 134, 140, 144, 150, 166);
        s.Stroke(-1, 40, 108, 52, 120, 50, 146, 60, 164).Stroke(-1, 110, 96, 102, 118, 112, 140, 106, 164).Stroke(1, 56, 64, 50, 92, 36, 112)
            .Stroke(-2, 94, 62, 98, 84, 92, 104);
        s.Inside().Facet(rock, 1, 92, 50, 104, 60, 110, 90, 122, 106, 128, 134, 152, 166, 116, 166, 108, 130, 98, 100);
        s.Layer(true).Ball(rock, 78, 56, 23, 7).Inside().Ball(Effects.Flame, 78, 56, 18, 4.6f);
        s.Layer(true).Strand(Effects.Flame, 5, 3, 70, 57, 66, 78, 72, 96, 64, 118, 68, 142, 58, 166).Strand(Effects.Flame, 3, 2, 71, 96, 82, 112, 80, 132, 90, 150)
            .Strand(Effects.Flame, 3, 2, 88, 58, 90, 72, 86, 86);
        foreach (var (x, r) in new[] { (16f, 10f), (38f, 9f), (138f, 11f), (112f, 9f) }) s.Layer().Ball(rock, x, 162, r, r * 0.7f);
        return s.Finish();
    }

    /// <summary>A tower with somebody on watch.</summary>
    static SKBitmap Keep(Ramp stone)
    {
        var s = new Sketch(124, 176).Flat(0.1f);
        s.Layer().Shape(stone, 26, 170, 30, 66, 94, 66, 98, 170).Inside();
        for (int row = 0; row < 13; row++)
            for (int x = 20 + row % 2 * 7; x < 104; x += 14)
            {
                int y = 66 + row * 8, tone = (x * 7 + row * 5) % 11 == 0 ? -1 : (x + row * 3) % 7 == 0 ? 1 : 0;
                s.Stroke(-1, x, y, x, y + 7).Stroke(-1, x, y + 7, x + 13, y + 7);
                if (tone != 0) s.Stroke(tone, x + 2, y + 2, x + 11, y + 2).Stroke(tone, x + 2, y + 4, x + 11, y + 4);
            }
        foreach (var (x, y) in new[] { (50f, 86f), (72f, 112f), (46f, 136f) })
            s.Layer().Blob(stone, x - 6, y + 16, x - 6, y + 3, x, y - 4, x + 6, y + 3, x + 6, y + 16).Inside().Lighten(-3)
                .Blob(stone, x - 4, y + 14, x - 4, y + 3, x, y - 2, x + 4, y + 3, x + 4, y + 14)
                .Lighten(0).Blob(Warm, x - 3, y + 13, x - 3, y + 4, x, y, x + 3, y + 4, x + 3, y + 13);
        s.Layer().Shape(stone, 22, 68, 18, 54, 106, 54, 102, 68).Inside().Facet(stone, 1, 20, 63, 104, 63, 102, 68, 22, 68);
        for (int i = 0; i < 5; i++) s.Layer().Shape(stone, 18 + i * 18.5f, 55, 18 + i * 18.5f, 42, 32 + i * 18.5f, 42, 32 + i * 18.5f, 55).Inside()
            .Facet(stone, 4, 18 + i * 18.5f, 42, 32 + i * 18.5f, 42, 32 + i * 18.5f, 44, 18 + i * 18.5f, 44);
        s.Layer().Facet(Wood, 2, 60, 4, 63, 4, 63, 44, 60, 44).Layer().Shape(Crimson, 63, 7, 100, 11, 90, 19, 101, 28, 63, 28).Stroke(-1, 74, 8, 74, 27)
            .Stroke(-1, 86, 10, 85, 27)
            .Stamp(Gold, 66, 14, ".3.\n343\n.3.").Layer().Ball(Gold, 61.5f, 4, 3, 3);
        s.Layer().Shape(Crimson, 66, 70, 86, 70, 86, 104, 76, 97, 66, 104).Stroke(-1, 72, 71, 72, 98).Stamp(Gold, 72, 78, "..3..\n.343.\n34443\n.343.\n..3..");
        return s.Finish();
    }

    /// <summary>What is left of something that was larger than a village.</summary>
    static SKBitmap Ribs()
    {
        var s = new Sketch(160, 130).Flat(0.1f);
        var bone = Ramp.Of("#e4cca4", 0.9);
        for (int i = 0; i < 5; i++)
        {
            float x = 60 + i * 21, high = 22 + i * i * 3.2f;
            s.Layer().Strand(bone, 4.6f - i * 0.4f, 1.2f, x + 8, 124, x + 17, 92 + i * 3, x + 8, high + 18, x - 12, high + 8);
            s.Layer().Strand(bone, 5 - i * 0.4f, 1.4f, x - 14, 126, x - 20, 90 + i * 3, x - 10, high + 14, x + 10, high + 4);
        }
        s.Layer().Blob(bone, 4, 106, 10, 84, 30, 74, 50, 82, 56, 100, 46, 112, 34, 114, 30, 124, 12, 124).Inside().Lighten(-3).Ball(bone, 34, 94, 7, 7.5f)
            .Ball(bone, 14, 103, 3, 4).Lighten(0);
        s.Layer().Strand(bone, 5, 1, 42, 80, 54, 62, 50, 44);
        for (int i = 0; i < 5; i++) s.Stroke(-2, 14 + i * 4, 115, 14 + i * 4, 123);
        return s.Finish();
    }

    /// <summary>A ring of old stones that the moon has forgotten to leave.</summary>
    static SKBitmap MoonGate(Ramp stone, Ramp leaf)
    {
        var s = new Sketch(150, 160).Flat(0.15f);
        var moon = Ramp.Of("#a8ecff", 0.5);
        s.Ball(moon.Toward("#3c3c88", 0.35), 75, 76, 48, 50).Inside().Ball(moon.Toward("#3c3c88", 0.1), 71, 70, 36, 37).Ball(moon, 67, 64, 22, 22);
        for (int i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            s.Layer().Turn(i * 22.5f, 75 + cos * 58, 78 + sin * 60)
                .Shape(stone, 65 + cos * 58, 67 + sin * 60, 85 + cos * 58, 67 + sin * 60, 87 + cos * 58, 89 + sin * 60, 63 + cos * 58, 89 + sin * 60)
                .ResetTransform();
            if (i % 4 == 2) s.Stamp(moon, (int)(72 + cos * 58), (int)(75 + sin * 60), ".3.3.\n34443\n.343.\n..3..");
        }
        foreach (var (x, y, r) in new[] { (22f, 138f, 14f), (126f, 140f, 15f), (40f, 148f, 12f), (108f, 149f, 12f), (16f, 70f, 8f), (20f, 56f, 6f), (116f, 26f, 8f) })
            s.Layer(true).Tuft(leaf, x, y, r, r * 0.8f, 8, 0.2f, x);
        return s.Finish();
    }

    /// <summary>An engine that has thrown its last stone.</summary>
    static SKBitmap Catapult()
    {
        var s = new Sketch(160, 150).Flat(0.15f);
        var wood = Wood.Toward("#4c3c40", 0.35);
        s.Limb(wood, 92, 112, 5, 132, 14, 3.4f).Layer().Ball(Leather, 134, 14, 10, 7).Layer();
        s.Limb(wood, 62, 132, 4, 84, 58, 4).Limb(wood, 106, 132, 4, 84, 58, 4).Layer().Limb(wood, 58, 96, 3, 112, 96, 3);
        s.Layer().Limb(wood, 14, 126, 6, 140, 120, 6).Layer().Limb(wood, 24, 140, 5, 148, 134, 5);
        foreach (var (x, y, r) in new[] { (36f, 126f, 20f), (124f, 124f, 20f) })
        {
            s.Layer().Ball(wood, x, y, r, r).Inside().Lighten(-2).Ball(wood, x, y, r - 5, r - 5).Lighten(0);
            for (int i = 0; i < 4; i++) s.Layer(true).Turn(i * 45 + x, x, y).Limb(wood, x - r + 3, y, 1.6f, x + r - 3, y, 1.6f).ResetTransform();
            s.Layer().Ball(Steel, x, y, 4, 4);
        }
        s.Layer().Shape(Crimson, 84, 58, 112, 66, 106, 76, 114, 90, 98, 84, 90, 96, 84, 84).Stroke(-1, 92, 62, 92, 86);
        foreach (var (x, y, tx, ty) in new[] { (70f, 146f, 60f, 110f), (80f, 146f, 92f, 116f) }) s.Layer().Limb(Wood, x, y, 1, tx, ty, 1).Layer(true)
            .Blade(Steel, tx, ty, tx + (tx - x) * 0.3f, ty - 10, 3);
        return s.Finish();
    }

    /// <summary>A stone that has burst, and what was in it.</summary>
    static SKBitmap Geode(Ramp stone)
    {
        var s = new Sketch(156, 160).Flat(0.1f);
        s.Blob(stone, 8, 120, 14, 60, 44, 20, 84, 10, 124, 30, 146, 74, 148, 124, 124, 154, 34, 154);
        s.Layer().Blob(Gems.Of(3).Toward("#241c48", 0.5), 24, 118, 30, 68, 54, 36, 86, 28, 118, 46, 132, 82, 130, 122, 112, 142, 44, 142);
        foreach (var (x, y, tx, ty, w, gem) in new[] { (44f, 138f, 34f, 74f, 8f, 3), (112f, 138f, 122f, 70f, 8f, 1), (60f, 142f, 56f, 48f, 9f, 1),
            (98f, 142f, 102f, 52f, 9f, 3),
            (34f, 140f, 26f, 108f, 6f, 4), (122f, 140f, 130f, 106f, 6f, 4), (79f, 146f, 79f, 34f, 13f, 4) })
            s.Layer().Blade(Gems.Of(gem), x, y, tx, ty, w, 3).Stroke(1, x - w * 0.5f, y - 8, tx - w * 0.5f, ty + w * 3);
        foreach (var (x, r) in new[] { (24f, 15f), (52f, 12f), (80f, 13f), (106f, 12f), (134f, 15f) }) s.Layer().Ball(stone, x, 150, r, r * 0.55f);
        return s.Finish();
    }

    /// <summary>The last arch of a hall.</summary>
    static SKBitmap Arch(Ramp stone, Ramp leaf)
    {
        var s = new Sketch(156, 164).Flat(0.2f);
        foreach (float x in new[] { 20f, 108f })
            for (int row = 0; row < 6; row++) s.Layer(true).Shape(stone, x, 142 - row * 16, x + 28, 142 - row * 16, x + 28, 157 - row * 16, x, 157 - row * 16);
        for (int i = 0; i < 9; i++)
        {
            if (i == 6) continue; // it lies below
            var (sin, cos) = MathF.SinCos(MathF.PI + (i + 0.5f) * MathF.PI / 9);
            float x = 78 + cos * 45, y = 62 + sin * 45;
            s.Layer().Turn((i - 4) * 20, x, y).Shape(stone, x - 9, y - 14, x + 9, y - 14, x + 7, y + 13, x - 7, y + 13).ResetTransform();
        }
        s.Layer().Turn(24, 84, 150).Shape(stone, 74, 138, 94, 138, 92, 160, 76, 160).ResetTransform();
        foreach (float x in new[] { 14f, 102f }) s.Layer().Shape(stone, x, 152, x + 40, 152, x + 43, 161, x - 3, 161);
        foreach (var (x, y, r) in new[] { (26f, 60f, 9f), (20f, 76f, 7f), (40f, 34f, 10f), (30f, 46f, 8f), (134f, 88f, 8f), (132f, 104f, 7f), (64f, 18f, 8f),
            (126f, 154f, 9f), (18f, 152f, 8f) })
            s.Layer(true).Tuft(leaf, x, y, r, r * 0.9f, 7, 0.22f, x);
        return s.Finish();
    }

    /// <summary>It grinds the flour for everybody's second helping.</summary>
    static SKBitmap Windmill(Ramp stone)
    {
        var s = new Sketch(160, 178).Flat(0.15f);
        Ramp plaster = Ramp.Of("#ecd8b4", 0.7), roof = Ramp.Of("#c8543c");
        s.Shape(plaster, 50, 172, 58, 70, 102, 70, 110, 172).Inside().Facet(plaster, 1, 90, 70, 102, 70, 110, 172, 94, 172);
        s.Layer().Shape(stone, 47, 156, 113, 156, 116, 174, 44, 174).Stroke(-1, 48, 165, 112, 165);
        s.Layer().Blob(Wood, 69, 174, 69, 150, 80, 140, 91, 150, 91, 174).Inside().Stroke(-1, 76, 144, 76, 173).Stroke(-1, 84, 144, 84, 173)
            .Stamp(Gold, 86, 158, "34\n23");
        s.Layer().Ball(Wood, 80, 116, 8, 9).Inside().Ball(Warm, 80, 116, 6, 7).Stamp(Wood, 80, 108, "2\n2\n2\n2\n2\n2\n2\n2\n2\n2\n2\n2\n2\n2\n2")
            .Stamp(Wood, 73, 116, "222222222222222");
        s.Layer().Shape(roof, 50, 74, 62, 46, 80, 34, 98, 46, 110, 74).Stroke(-1, 56, 64, 104, 64).Stroke(-1, 60, 54, 100, 54);
        for (int i = 0; i < 4; i++)
            s.Layer().Turn(i * 90 + 24, 80, 64).Facet(Linen, 2, 82, 6, 96, 6, 96, 50, 82, 54).Facet(Linen, 3, 82, 6, 96, 6, 96, 9, 82, 9)
                .Stroke(-1, 82, 20, 96, 20).Stroke(-1, 82, 34, 96, 34)
                .Layer().Facet(Wood, 2, 78, 4, 82, 4, 82, 64, 78, 64).ResetTransform();
        return s.Layer().Ball(Gold, 80, 64, 6, 6).Finish();
    }
}
