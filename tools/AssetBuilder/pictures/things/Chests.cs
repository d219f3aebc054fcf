using static Materials;

/// <summary>Treasure chests. Each rarity has a build of its own, so that it is known by its outline.</summary>
public static class Chests
{
    static readonly Ramp Lacquer = Ramp.Of("#5c48a8"), Ivory = Ramp.Of("#c03c50");

    /// <summary>Rarity 0 to 3: iron-bound, brass-bound, lacquered with a gem, golden with a crest.</summary>
    public static SKBitmap Chest(int rarity, bool open)
    {
        var (body, band, gem) = rarity switch
        {
            0 => (Wood, Steel, Steel),
            1 => (Wood, Gold, Gold),
            2 => (Lacquer, Gold, Gems.Of(1)),
            _ => (Ivory, Gold, Gems.Of(4)),
        };
        const int x = 5, top = 12; // the chest of the first rarity stands 34 x 31 in a canvas with room for horns and crests
        var s = new Sketch(48, 48).Flat(0.3f);
        if (rarity == 3)
            foreach (int side in new[] { -1, 1 })
                s.Layer().Strand(Gold, 2.6f, 0.6f, 24 + side * 14, 30, 24 + side * 21, 24, 24 + side * 20, 14).Layer(true)
                    .Strand(Gold, 2f, 0.5f, 24 + side * 14, 34, 24 + side * 21, 32, 24 + side * 22, 24);
        if (open)
        {
            s.Layer().Blob(body, x + 6, top + 15, x + 6, top + 6, x + 11, top + 2, x + 27, top + 2, x + 32, top + 6, x + 32, top + 15)
                .Inside().Facet(body, 0, x + 8, top + 6, x + 30, top + 6, x + 30, top + 15, x + 8, top + 15)
                .Facet(band, 2, x + 6, top + 2, x + 9, top + 2, x + 9, top + 15, x + 6, top + 15)
                .Facet(band, 2, x + 29, top + 2, x + 32, top + 2, x + 32, top + 15, x + 29, top + 15);
            s.Layer().Facet(Gold, 4, x + 7, top + 14, x + 31, top + 14, x + 31, top + 19, x + 7, top + 19)
                .Stamp(Gold, x + 10, top + 12, "..33...343..333..\n.3443.34443.3443.\n34444334444344444");
            if (rarity > 1) s.Stamp(gem, x + 13, top + 11, ".4.\n343\n232").Stamp(Gems.Of(2), x + 22, top + 10, ".4.\n343\n232\n.2.");
        }
        s.Layer().Facet(body, 2, x + 4, top + 18, x + 34, top + 18, x + 33, top + 33, x + 5, top + 33).Inside()
            .Facet(body, 1, x + 4, top + 24, x + 34, top + 24, x + 34, top + 25, x + 4, top + 25)
            .Facet(body, 1, x + 4, top + 29, x + 34, top + 29, x + 34, top + 30, x + 4, top + 30)
            .Facet(body, 3, x + 4, top + 18, x + 34, top + 18, x + 34, top + 20, x + 4, top + 20)
            .Facet(body, 1, x + 25, top + 18, x + 34, top + 18, x + 33, top + 33, x + 27, top + 33);
        if (!open)
            s.Layer().Blob(body, x + 4, top + 18, x + 3.5f, top + 11, x + 7, top + 5.5f, x + 13, top + 4, x + 25, top + 4, x + 31, top + 5.5f, x + 34.5f,
                top + 11, x + 34, top + 18, x + 19, top + 18.5f)
                .Stroke(-1, x + 4, top + 13, x + 19, top + 12.5f, x + 34, top + 13).Stroke(1, x + 8, top + 7, x + 19, top + 6, x + 28, top + 7);
        int from = open ? 18 : 5;
        int[] bands = rarity == 3 ? [6, 17, 28] : [7, 28];
        foreach (int b in bands)
            s.Layer().Facet(band, 2, x + b, top + from, x + b + 4, top + from, x + b + 4, top + 33, x + b, top + 33)
                .Facet(band, 3, x + b, top + from, x + b + 2, top + from, x + b + 2, top + 33, x + b, top + 33);
        if (rarity > 1)
            foreach (int side in new[] { 0, 1 })
                s.Layer().Shape(band, x + 3 + side * 25, top + 27, x + 10 + side * 25, top + 27, x + 10 + side * 25, top + 34, x + 3 + side * 25, top + 34);
        s.Layer().Facet(band, 2, x + 4, top + 17, x + 34, top + 17, x + 34, top + 20, x + 4, top + 20)
            .Facet(band, 3, x + 4, top + 17, x + 34, top + 17, x + 34, top + 18, x + 4, top + 18);
        s.Layer().Blob(band, x + 19, top + 14, x + 22.5f, top + 15, x + 22.5f, top + 22, x + 19, top + 25, x + 15.5f, top + 22, x + 15.5f, top + 15);
        if (rarity < 2) s.Stamp(band, x + 18, top + 18, "##\n##\n.#");
        else s.Layer().Shape(gem, x + 19, top + 14, x + 23, top + 19, x + 19, top + 25, x + 15, top + 19)
            .Facet(gem, 4, x + 19, top + 14, x + 19, top + 19, x + 15, top + 19);
        if (rarity == 3 && !open) s.Layer().Shape(Gold, x + 10, top - 3, x + 14, top + 1, x + 19, top - 6, x + 24, top + 1, x + 28, top - 3, x + 26, top + 6,
            x + 12, top + 6).Stamp(Gems.Of(1), x + 18, top + 1, "34\n23");
        return s.Finish();
    }

    /// <summary>The great chest of the village, wrapped with a bow.</summary>
    public static SKBitmap Gift(bool open)
    {
        var s = new Sketch(52, 50).Flat(0.3f);
        if (open) s.Layer().Facet(Wood, 0, 9, 20, 43, 20, 43, 28, 9, 28).Layer().Ball(Gold, 26, 26, 15, 6)
            .Stamp(Gold, 16, 20, "..33...343..333.....\n.3443.34443.344333..\n34444334444344444443");
        s.Layer().Facet(Blue, 2, 6, 26, 46, 26, 45, 47, 7, 47).Inside().Facet(Blue, 3, 6, 26, 46, 26, 46, 28, 6, 28)
            .Facet(Blue, 1, 36, 26, 46, 26, 45, 47, 38, 47);
        foreach (var (x, y) in new[] { (11, 32), (16, 40), (34, 33), (40, 41) }) s.Stamp(Gold, x, y, ".4.\n444\n.4.");
        s.Layer().Facet(Crimson, 2, 22, 26, 30, 26, 30, 47, 22, 47).Facet(Crimson, 3, 22, 26, 25, 26, 25, 47, 22, 47);
        if (open) return s.Finish();
        s.Layer().Shape(Blue, 4, 16, 48, 16, 48, 26, 4, 26).Inside().Facet(Blue, 4, 4, 16, 48, 16, 48, 17, 4, 17)
            .Facet(Crimson, 2, 22, 16, 30, 16, 30, 27, 22, 27).Facet(Crimson, 3, 22, 16, 25, 16, 25, 27, 22, 27);
        s.Layer().Blob(Crimson, 26, 15, 18, 4, 9, 5, 10, 13, 17, 16).Stroke(-1, 13, 9, 20, 13).Layer().Blob(Crimson, 26, 15, 34, 4, 43, 5, 42, 13, 35, 16)
            .Stroke(-1, 39, 9, 32, 13);
        return s.Layer().Ball(Crimson, 26, 14.5f, 4, 3.6f).Finish();
    }
}
