using static Materials;

/// <summary>What travellers put up wherever the road rests: a bed for whoever comes, and a stand on wheels. Each region has its own.</summary>
public static class Camp
{
    static readonly Ramp bleached = Ramp.Of("#b89878"), sooty = Ramp.Of("#5c4654"), dusky = Ramp.Of("#6c5478"),
        glow = new("#8a4a2c", "#f0a040", "#ffc860", "#ffe48c", "#fff4c4", "#fffdf0");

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

    public static void Fill(SheetMaker sheet)
    {
        sheet.Add("kite", Kite());
        foreach (var (region, wood, cloth, blanket, goods) in camps)
        {
            SKBitmap bed = Bed(wood, cloth, blanket, region == "DeepForest"), stand = Stand(wood, cloth, goods);
            sheet.Add("bed" + region, region == "Snow" ? Snow.Cap(bed) : bed).Add("stand" + region, region == "Snow" ? Snow.Cap(stand) : stand);
        }
    }

    /// <summary>High up, with its string in the ground.</summary>
    static SKBitmap Kite()
    {
        Ramp sail = Ramp.Of("#e0584c"), tail = Ramp.Of("#58a8e0");
        var s = new Sketch(64, 130);
        s.Lock(Linen, 0.6f, 0.6f, 32, 128, 40, 92, 43, 42).Layer().Shape(sail, 42, 4, 59, 22, 43, 44, 29, 23).Facet(tail, 3, 42, 4, 29, 23, 43, 23)
            .Facet(Gold, 3, 43, 44, 59, 22, 43, 23).Stroke(-1, 42, 4, 43, 44).Stroke(-1, 29, 23, 59, 22);
        return s.Layer().Lock(tail, 1.2f, 0.6f, 44, 44, 50, 51, 46, 58, 53, 66).Stamp(Gold, 47, 50, "3.3\n.3.").Stamp(sail, 46, 59, "3.3\n.3.").Finish();
    }

    /// <summary>A cot under a roof that keeps off whatever falls there; in the forest of moths that is a toadstool.</summary>
    static SKBitmap Bed(Ramp wood, Ramp cloth, Ramp blanket, bool isToadstool)
    {
        var s = new Sketch(72, 82).Flat(0.3f);
        if (isToadstool) s.Layer().Lock(Linen, 6, 4.5f, 36, 48, 34, 34, 36, 14);
        else foreach (int x in new[] { 7, 65 }) s.Layer().Limb(wood, x, 72, 1.9f, x, 20, 1.9f);
        s.Layer().Shape(wood, 13, 32, 59, 32, 59, 48, 13, 48).Stroke(-1, 28, 33, 28, 47).Stroke(-1, 44, 33, 44, 47);
        s.Layer().Shape(Linen, 13, 42, 59, 42, 60, 70, 12, 70);
        s.Layer().Blob(Linen, 21, 40, 36, 37.5f, 51, 40, 53, 46, 36, 49, 19, 46).Stroke(-1, 27, 44, 35, 46);
        // The blanket is turned back for whoever comes next.
        s.Layer().Blob(blanket, 11, 54, 36, 52.5f, 61, 54, 62, 73, 36, 74.5f, 10, 73).Stroke(-1, 24, 58, 22, 73).Stroke(-1, 48, 60, 50, 73)
            .Inside().Facet(cloth, 2, 9, 64, 63, 64, 63, 67, 9, 67).Facet(cloth, 3, 9, 64, 40, 64, 40, 65, 9, 65);
        s.Layer(true).Blob(Linen, 12, 53, 36, 51, 60, 53, 61, 57, 36, 58.5f, 11, 57);
        s.Layer().Facet(wood, 2, 9, 72, 63, 72, 63, 77, 9, 77).Facet(wood, 3, 9, 72, 63, 72, 63, 73.5f, 9, 73.5f);
        foreach (int x in new[] { 12, 60 }) s.Layer().Limb(wood, x, 77, 1.8f, x, 79, 1.8f);
        if (isToadstool)
        {
            s.Layer().Blob(cloth, 2, 24, 8, 11, 24, 3, 48, 3, 64, 11, 70, 24, 54, 28, 18, 28);
            foreach (var (x, y, r) in new[] { (19f, 13f, 3.6f), (38f, 9f, 4.4f), (55f, 16f, 3.2f), (33f, 21f, 2.4f) }) s.Inside().Ball(Linen, x, y, r, r * 0.8f);
            return s.Finish();
        }
        s.Layer().Shape(cloth, 11, 5, 61, 5, 70, 23, 2, 23).Stroke(-1, 25, 6, 20, 22).Stroke(-1, 47, 6, 52, 22).Inside()
            .Facet(Linen, 2, 52, 9, 59, 9, 61, 16, 53, 16);
        s.Layer(true);
        for (int i = 0; i < 7; i++) s.Blob(i % 2 == 0 ? cloth : Linen, 2.5f + i * 9.6f, 22, 7 + i * 9.6f, 28, 11.5f + i * 9.6f, 22);
        return s.Finish();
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
        s.Layer().Lock(Steel, 0.8f, 0.8f, 80, 27, 80, 33).Layer().Limb(wood, 74, 26, 1.6f, 81, 26, 1.6f);
        return s.Layer().Blob(glow, 77, 34, 83, 34, 85, 39, 83, 44, 77, 44, 75, 39).Inside().Patch(glow, 4, 79, 36, 82, 39, 80, 43, 78, 39).Finish();
    }

    /// <summary>Something hot, which is what people buy where it is cold, and strangely also where it isn't.</summary>
    static void Kettles(Sketch s)
    {
        foreach (var (x, ramp) in new[] { (20f, Ramp.Of("#d0784c")), (56f, Steel) })
            s.Layer().Lock(ramp, 1, 1, x - 7, 38, x, 29, x + 7, 38).Layer().Limb(ramp, x + 5, 42, 2.2f, x + 12, 36, 1.2f)
                .Layer().Ball(ramp, x, 41, 8, 6.4f).Layer().Ball(Gold, x, 34, 1.8f, 1.6f);
        s.Layer().Shape(Linen, 35, 40, 43, 40, 42, 47, 36, 47).Inside().Facet(Crimson, 2, 35, 42, 43, 42, 43, 44, 35, 44);
    }
}
