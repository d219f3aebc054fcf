using static Materials;

/// <summary>The seven foods, 32 x 32, in the order of their kinds.</summary>
public static class Food
{
    static readonly Ramp Berry = Ramp.Of("#d8404c"), Plum = Ramp.Of("#4870d8"), Honey = Ramp.Of("#f0a030"), Green = Ramp.Of("#58b050"),
        Nut = Ramp.Of("#a87848"),
        Glass = new("#1e2050", "#5c74a8", "#8cb0d4", "#bcdcec", "#e4f8fc", "#ffffff"), Meat = new("#3c1428", "#7c2c34", "#b04c38", "#d8784a", "#f0a468", "#ffd8a0");

    public static SKBitmap Of(int kind) => kind switch
    {
        0 => Seed(Berry, false),
        1 => Seed(Berry, true),
        2 => Seed(Plum, true),
        3 => Nectar(),
        4 => Walnut(),
        5 => Clover(),
        _ => Roast(),
    };

    /// <summary>A shining fruit with its leaves; the great one hangs with two more.</summary>
    static SKBitmap Seed(Ramp fruit, bool great)
    {
        var s = new Sketch(32, 32);
        if (!great) s.Turn(0, 16, 18, 0.8f, 0.8f);
        if (great) s.Layer().Ball(fruit, 7.5f, 20, 5.6f, 6.2f).Stamp(fruit, 4, 17, ".4\n4").Layer().Ball(fruit, 24.5f, 20, 5.6f, 6.2f)
            .Stamp(fruit, 21, 17, ".4\n4");
        float half = great ? 7 : 10;
        s.Layer().Strand(Wood, 1, 0.9f, 16, 13, 17, 7, 20, 3);
        s.Layer().Blob(fruit, 16, 10, 16 + half * 0.9f, 12, 16 + half, 21, 16, 30, 16 - half, 21, 16 - half * 0.9f, 12)
            .Stamp(fruit, great ? 12 : 10, 14, ".44\n44\n4");
        s.Layer().Strand(Green, 3f, 0.5f, 17, 9, 23, 6, 29, 8).Stroke(-1, 18, 9, 27, 8).Layer().Strand(Green, 2.6f, 0.5f, 15, 9, 10, 5, 4, 7)
            .Stroke(-1, 14, 8, 6, 7);
        return s.Finish();
    }

    static SKBitmap Nectar()
    {
        var s = new Sketch(32, 32);
        s.Blob(Glass, 11, 10, 5, 17, 7, 27, 16, 30, 25, 27, 27, 17, 21, 10).Inside().Patch(Honey, 2, 5, 16, 16, 17, 27, 16, 26, 27, 16, 29, 6, 27)
            .Patch(Honey, 3, 5, 16, 14, 17, 18, 22, 14, 28, 7, 27)
            .Stamp(Honey, 18, 21, "44\n44").Stamp(Glass, 9, 14, ".44\n4\n4");
        return s.Layer().Facet(Glass, 4, 10, 7, 22, 7, 22, 10, 10, 10).Layer().Shape(Linen, 10, 2, 22, 2, 23, 8, 9, 8).Stroke(-1, 13, 3, 13, 8)
            .Stroke(-1, 18, 3, 18, 8)
            .Layer().Facet(Crimson, 3, 9, 7, 23, 7, 23, 9, 9, 9).Finish();
    }

    /// <summary>So hard that it lends its hardness.</summary>
    static SKBitmap Walnut() => new Sketch(32, 32).Blob(Nut, 16, 3, 25, 7, 29, 16, 25, 26, 16, 29.5f, 7, 26, 3, 16, 7, 7).Stroke(-2, 16, 4, 17, 16, 16, 29)
        .Stroke(1, 15, 4, 16, 16, 15, 29)
        .Stroke(-1, 9, 9, 11, 15, 8, 21).Stroke(-1, 23, 9, 21, 14, 24, 20).Stroke(-1, 12, 21, 13, 26).Stroke(-1, 20, 20, 19, 26).Stamp(Nut, 8, 8, ".44\n44")
        .Finish();

    /// <summary>A four-leaved sprig that goes on healing.</summary>
    static SKBitmap Clover()
    {
        var s = new Sketch(32, 32).Strand(Green, 1.4f, 1f, 16, 16, 18, 24, 23, 30);
        foreach (var (x, y) in new[] { (10f, 9f), (22f, 9f), (9f, 19f), (22f, 19f) })
        {
            float u = x < 16 ? -1 : 1, v = y < 14 ? -1 : 1;
            s.Layer().Blob(Green, 16, 14, x - u * 2, y + v * 5, x + u * 3, y + v * 4.5f, x + u * 3.2f, y, x + u * 5, y - v * 4, x, y - v * 5)
                .Stroke(1, 16 + u * 2, 14 + v * 1.5f, x, y);
        }
        return s.Stamp(Gems.Of(4), 14, 12, ".4.\n444\n.4.").Finish();
    }

    static SKBitmap Roast() => new Sketch(32, 32)
        .Limb(Linen, 20, 20, 2, 26, 26, 2).Ball(Linen, 27.5f, 25, 2.4f, 2.4f).Ball(Linen, 25, 27.5f, 2.4f, 2.4f)
        .Layer().Blob(Meat, 9, 4, 17, 4, 22, 10, 23, 17, 21, 21, 16, 22, 8, 20, 4, 14, 4, 8)
        .Stroke(1, 8, 8, 12, 6, 16, 7).Stroke(-1, 11, 19, 17, 17, 20, 12)
        .Finish();
}
