using static Materials;

/// <summary>What travellers put up wherever the road rests: a bed for whoever comes, and a stand on wheels. Each region has its own.</summary>
public static class Camp
{
    static readonly Ramp bleached = Ramp.Of("#b89878"), sooty = Ramp.Of("#5c4654"), dusky = Ramp.Of("#6c5478");

    /// <summary>By the name of the region's number: the wood, the cloth overhead, the blanket, and what is sold.</summary>
    static readonly (string Region, Ramp Wood, Ramp Cloth, Ramp Blanket, Action<Sketch> Goods)[] camps =
    [
        ("Forest", Wood, Ramp.Of("#6ca850"), Ramp.Of("#d88c48"), Village.Fruit),
        ("Snow", Wood, Ramp.Of("#6c9cd8"), Ramp.Of("#a87c5c"), Kettles),
        ("Volcano", sooty, Ramp.Of("#cc5038"), Ramp.Of("#7c5878"), Kettles),
        ("Wasteland", bleached, Ramp.Of("#e8a83c"), Ramp.Of("#4c9090"), Village.Fruit),
        ("DeepForest", dusky, Ramp.Of("#9c6cd8"), Ramp.Of("#58b0a8"), Village.Jewels),
        ("Fort", Wood, Blue, Ramp.Of("#b04048"), Village.Arms),
        ("BattleField", bleached, Ramp.Of("#98685c"), Ramp.Of("#7c8c68"), Village.Arms),
    ];

    const int FireFrames = 12;

    public static void Fill(SheetMaker sheet)
    {
        sheet.Add("kite", Kite());
        foreach (var (region, wood, cloth, blanket, goods) in camps)
        {
            sheet.FlipBook("fire" + region, 5, true, Enumerable.Range(0, FireFrames).Select(i => Fire(region, i / (float)FireFrames)));
            sheet.Add("fence" + region, Fence(region, wood));
            SKBitmap bed = Bed(wood, cloth, blanket, region == "DeepForest"), stand = Stand(wood, cloth, goods);
            sheet.Add("bed" + region, region == "Snow" ? Winter.Cover(bed) : bed).Add("stand" + region, region == "Snow" ? Winter.Cover(stand) : stand);
        }
    }

    /// <summary>Ringed with what lies about there.</summary>
    static SKBitmap Fire(string region, float time) => region switch
    {
        "Snow" => Places.Bonfire(time, Ramp.Of("#8098c8"), true),
        "Volcano" => Places.Bonfire(time, Ramp.Of("#54444c"), false, s => s.Stamp(Effects.Flame, 17, 69, "23.\n.32").Stamp(Effects.Flame, 42, 68, ".32\n23.")
            .Stamp(Effects.Flame, 30, 71, "23.3")),
        "Wasteland" => Places.Bonfire(time, Ramp.Of("#c0805c"), false, s => s.Layer().Strand(Linen, 1.8f, 0.5f, 47, 63, 41, 61, 41, 56)
            .Strand(Linen, 1.8f, 0.5f, 55, 63, 61, 61, 61, 56).Layer().Blob(Linen, 45, 62, 51, 59.5f, 57, 62, 55, 69, 53, 73, 49, 73, 47, 69)
            .Stamp(Linen, 47, 64, "##..##\n##..##")),
        "DeepForest" => Places.Bonfire(time, Ramp.Of("#7478b4"), false, s =>
        {
            foreach (var (x, y, r) in new[] { (9f, 60f, 5f), (54f, 59f, 5.6f), (47f, 65f, 4f) })
                s.Layer().Limb(Linen, x, y + 2, 1.6f, x, y + 6, 1.8f).Layer().Blob(Ramp.Of("#9c6cd8"), x - r, y + 2, x - r * 0.6f, y - 2, x, y - 3.4f, x + r * 0.6f, y - 2,
                    x + r, y + 2).Stamp(Linen, (int)x - 2, (int)y - 1, "4..4");
        }),
        "Fort" => Places.Bonfire(time, Ramp.Of("#9c8c84"), false, s => s.Layer().Strand(Steel, 1.9f, 1.9f, 7, 63, 16, 69, 32, 71.5f, 48, 69, 57, 63)
            .Stroke(1, 10, 64, 32, 70)),
        "BattleField" => Places.Bonfire(time, Ramp.Of("#8c7c74"), false, s => s.Layer().Blob(Steel, 44, 70, 44, 61, 50, 56, 57, 58, 60, 64, 60, 71)
            .Layer(true).Facet(Steel, 0, 50, 64, 60, 64, 60, 66, 50, 66).Layer().Strand(Crimson, 2.2f, 0.7f, 51, 56, 46, 52, 41, 55)),
        _ => Places.Bonfire(time),
    };

    static SKBitmap Fence(string region, Ramp wood) => region switch
    {
        "Snow" => Winter.Cover(Ruins.Fence(), 2),
        "Volcano" => Ruins.RopeFence(sooty, Steel),
        "Wasteland" => Ruins.RopeFence(bleached, Ramp.Of("#d8b070")),
        "Fort" or "BattleField" => Ruins.Palisade(wood),
        _ => Ruins.Fence(wood),
    };

    /// <summary>High up, with its string in the ground.</summary>
    static SKBitmap Kite()
    {
        Ramp sail = Ramp.Of("#e0584c"), tail = Ramp.Of("#58a8e0");
        var s = new Sketch(64, 130);
        s.Strand(Linen, 0.6f, 0.6f, 32, 128, 40, 92, 43, 42).Layer().Shape(sail, 42, 4, 59, 22, 43, 44, 29, 23).Facet(tail, 3, 42, 4, 29, 23, 43, 23)
            .Facet(Gold, 3, 43, 44, 59, 22, 43, 23).Stroke(-1, 42, 4, 43, 44).Stroke(-1, 29, 23, 59, 22);
        return s.Layer().Strand(tail, 1.2f, 0.6f, 44, 44, 50, 51, 46, 58, 53, 66).Stamp(Gold, 47, 50, "3.3\n.3.").Stamp(sail, 46, 59, "3.3\n.3.").Finish();
    }

    /// <summary>A bed in a tent; in the forest of moths it stands under a toadstool.</summary>
    static SKBitmap Bed(Ramp wood, Ramp cloth, Ramp blanket, bool isToadstool)
    {
        if (isToadstool) return Toadstool(wood, cloth, blanket);
        var s = new Sketch(100, 92).Flat(0.3f);
        s.Layer().Limb(wood, 45, 3, 1.8f, 53, 15, 1.8f).Limb(wood, 55, 3, 1.8f, 47, 15, 1.8f);
        s.Layer().Shape(cloth, 50, 8, 66, 34, 97, 80, 80, 84, 20, 84, 3, 80, 34, 34).Stroke(1, 46, 15, 30, 44, 9, 77).Inside()
            .Facet(Linen, 2, 11, 66, 18, 56, 82, 56, 89, 66);
        s.Layer(true).Facet(wood, 0, 50, 14, 82, 84, 18, 84);
        s.Layer().Ball(Gold, 50, 25, 2, 1.6f).Layer().Ball(Lamps.Glass, 50, 31, 4.4f, 5).Inside().Ball(Lamps.Glass, 49, 30, 2.4f, 3);
        Bedding(s, cloth, blanket, 50, 46);
        // The flaps are tied back.
        s.Layer().Strand(cloth, 1.5f, 5, 50, 13, 39, 34, 24, 62).Strand(cloth, 5, 3, 24, 62, 19, 70, 17, 82).Inside().Facet(Gold, 2, 18, 61, 31, 61, 31, 64, 18, 64);
        s.Layer().Strand(cloth, 1.5f, 5, 50, 13, 61, 34, 76, 62).Strand(cloth, 5, 3, 76, 62, 81, 70, 83, 82).Inside().Facet(Gold, 2, 69, 61, 82, 61, 82, 64, 69, 64);
        return s.Finish();
    }

    static SKBitmap Toadstool(Ramp wood, Ramp cloth, Ramp blanket)
    {
        var s = new Sketch(84, 92).Flat(0.3f);
        s.Layer().Strand(Linen, 6, 4.5f, 42, 56, 40, 38, 42, 14);
        s.Layer().Blob(wood, 20, 56, 20, 42, 30, 38, 42, 36.5f, 54, 38, 64, 42, 64, 56).Stroke(1, 24, 42, 42, 38.5f, 58, 41);
        Bedding(s, cloth, blanket, 42, 46);
        s.Layer().Blob(cloth, 4, 28, 11, 13, 28, 4, 56, 4, 73, 13, 80, 28, 62, 33, 22, 33);
        foreach (var (x, y, r) in new[] { (23f, 15f, 4f), (44f, 11f, 5), (63f, 18f, 3.6f), (38f, 25f, 2.8f) }) s.Inside().Ball(Linen, x, y, r, r * 0.8f);
        return s.Finish();
    }

    /// <summary>Pillow, sheet and blanket, 44 wide and 40 high. The blanket is turned back for whoever comes next.</summary>
    static void Bedding(Sketch s, Ramp cloth, Ramp blanket, float x, float y)
    {
        s.Layer().Shape(Linen, x - 18, y + 4, x + 18, y + 4, x + 20, y + 30, x - 20, y + 30);
        s.Layer().Blob(Linen, x - 15, y + 2, x, y - 1, x + 15, y + 2, x + 16, y + 9, x, y + 12, x - 16, y + 9).Stroke(-1, x - 8, y + 7, x + 1, y + 9);
        s.Layer().Blob(blanket, x - 20, y + 16, x, y + 15, x + 20, y + 16, x + 23, y + 38, x, y + 40, x - 23, y + 38).Stroke(-1, x - 10, y + 20, x - 12, y + 38)
            .Stroke(-1, x + 11, y + 22, x + 13, y + 38).Inside().Facet(cloth, 3, x - 24, y + 28, x + 24, y + 28, x + 24, y + 32, x - 24, y + 32);
        s.Layer(true).Blob(Linen, x - 20, y + 15, x, y + 13, x + 20, y + 15, x + 21, y + 19, x, y + 20.5f, x - 21, y + 19);
    }

    /// <summary>A barrow that opens into a shop; its goods stand on y 47.</summary>
    static SKBitmap Stand(Ramp wood, Ramp cloth, Action<Sketch> goods)
    {
        var s = new Sketch(92, 80).Flat(0.3f);
        foreach (int x in new[] { 9, 67 }) s.Layer().Facet(wood, 2, x, 18, x + 4, 18, x + 4, 50, x, 50).Facet(wood, 3, x, 18, x + 2, 18, x + 2, 50, x, 50);
        s.Layer().Facet(wood, 0, 13, 22, 67, 22, 67, 50, 13, 50);
        s.Layer().Limb(wood, 72, 58, 2.2f, 88, 52, 1.8f);
        s.Layer().Shape(wood, 5, 52, 75, 52, 71, 67, 9, 67).Stroke(-1, 7, 59, 73, 59).Stroke(1, 8, 54, 72, 54);
        s.Layer().Facet(wood, 3, 3, 47, 77, 47, 77, 53, 3, 53).Facet(wood, 4, 3, 47, 77, 47, 77, 48, 3, 48);
        goods(s);
        foreach (int x in new[] { 20, 60 })
            s.Layer().Ball(wood, x, 67, 10.5f, 10.5f).Inside().Facet(wood, 0, x - 7, 67, x, 60, x + 7, 67, x, 74)
                .Facet(wood, 3, x - 1, 57, x + 1, 57, x + 1, 77, x - 1, 77).Facet(wood, 3, x - 10, 66, x + 10, 66, x + 10, 68, x - 10, 68)
                .Layer().Ball(Gold, x, 67, 2.4f, 2.4f);
        s.Layer().Blob(cloth, 4, 25, 9, 10, 24, 3, 56, 3, 71, 10, 76, 25, 40, 22).Inside();
        for (int i = 0; i < 3; i++) s.Patch(Linen, 2 + i % 2, 18 + i * 17, 26, 22 + i * 14, 2, 29 + i * 14, 2, 27 + i * 17, 26);
        s.Layer(true);
        for (int i = 0; i < 7; i++) s.Blob(i % 2 == 0 ? cloth : Linen, 4.5f + i * 10.2f, 23, 9.5f + i * 10.2f, 30, 14.5f + i * 10.2f, 23);
        s.Layer().Strand(Steel, 0.8f, 0.8f, 80, 27, 80, 33).Layer().Limb(wood, 74, 26, 1.6f, 81, 26, 1.6f);
        return s.Layer().Blob(Lamps.Glass, 77, 34, 83, 34, 85, 39, 83, 44, 77, 44, 75, 39).Inside().Patch(Lamps.Glass, 4, 79, 36, 82, 39, 80, 43, 78, 39).Finish();
    }

    /// <summary>Something hot, which is what people buy where it is cold, and strangely also where it isn't.</summary>
    static void Kettles(Sketch s)
    {
        foreach (var (x, ramp) in new[] { (20f, Ramp.Of("#d0784c")), (56f, Steel) })
            s.Layer().Strand(ramp, 1, 1, x - 7, 38, x, 29, x + 7, 38).Layer().Limb(ramp, x + 5, 42, 2.2f, x + 12, 36, 1.2f)
                .Layer().Ball(ramp, x, 41, 8, 6.4f).Layer().Ball(Gold, x, 34, 1.8f, 1.6f);
        s.Layer().Shape(Linen, 35, 40, 43, 40, 42, 47, 36, 47).Inside().Facet(Crimson, 2, 35, 42, 43, 42, 43, 44, 35, 44);
    }
}
