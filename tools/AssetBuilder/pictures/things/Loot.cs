using static Materials;

/// <summary>Small bright things that are picked up.</summary>
public static class Loot
{
    /// <summary>A gem of one of five values, 0 to 4: larger, richer in cut, and of its own colour.</summary>
    public static SKBitmap Gem(int value)
    {
        var gem = Gems.Of(value);
        switch (value)
        {
            case 0:
                return new Sketch(12, 14).Shape(gem, 6, 2, 10, 6, 6, 12, 2, 6).Facet(gem, 4, 6, 2, 6, 6, 2, 6).Facet(gem, 1, 6, 7, 10, 6, 6, 12).Finish();
            case 1:
                return new Sketch(16, 16).Facet(gem, 2, 5, 2, 11, 2, 14, 6, 14, 10, 8, 14, 2, 10, 2, 6).Facet(gem, 4, 5, 2, 11, 2, 9, 5, 6, 5)
                    .Facet(gem, 3, 2, 6, 6, 5, 6, 10, 2, 10)
                    .Facet(gem, 1, 10, 9, 14, 8, 14, 10, 8, 14, 8, 11).Finish();
            case 2:
                return new Sketch(20, 20).Facet(gem, 2, 6, 2, 14, 2, 18, 7, 18, 13, 14, 18, 6, 18, 2, 13, 2, 7)
                    .Facet(gem, 3, 6, 2, 2, 7, 2, 13, 6, 13, 6, 7, 14, 7, 14, 2)
                    .Facet(gem, 4, 6, 2, 14, 2, 13, 6, 7, 6).Facet(gem, 1, 14, 14, 18, 12, 18, 13, 14, 18, 6, 18, 6, 15).Stamp(gem, 8, 8, "44\n4").Finish();
            case 3:
                return new Sketch(24, 24).Facet(gem, 2, 6, 3, 18, 3, 22, 9, 12, 22, 2, 9).Facet(gem, 4, 6, 3, 18, 3, 16, 8, 8, 8)
                    .Facet(gem, 3, 2, 9, 8, 9, 12, 22).Facet(gem, 3, 6, 3, 8, 8, 2, 9)
                    .Facet(gem, 1, 16, 9, 22, 9, 12, 22).Stamp(gem, 7, 11, "4\n4\n.4").Finish();
            default:
                return new Sketch(30, 30).Facet(gem, 2, 9, 4, 21, 4, 27, 11, 15, 28, 3, 11).Facet(gem, 4, 9, 4, 21, 4, 19, 10, 11, 10)
                    .Facet(gem, 3, 3, 11, 11, 11, 15, 28).Facet(gem, 4, 9, 4, 11, 10, 3, 11)
                    .Facet(gem, 1, 19, 11, 27, 11, 15, 28).Facet(gem, 3, 11, 11, 19, 11, 15, 27).Stamp(gem, 12, 12, "44\n4.\n4.\n.4")
                    .Stamp(gem, 22, 1, "..4..\n..4..\n44444\n..4..\n..4..").Finish();
        }
    }

    /// <summary>A skill orb: a star that floats in blue glass.</summary>
    public static SKBitmap Orb()
    {
        Ramp glass = Ramp.Of("#4c70e8");
        return new Sketch(28, 28).Ball(glass, 14, 14, 11.5f, 11.5f).Inside().Patch(glass, 1, 6, 16, 14, 12, 22, 15, 20, 22, 14, 25, 8, 22)
            .Facet(Effects.Holy, 3, 14, 6, 16, 12, 22, 14, 16, 16, 14, 22, 12, 16, 6, 14, 12, 12)
            .Facet(Effects.Holy, 4, 14, 9, 15, 13, 19, 14, 15, 15, 14, 19, 13, 15, 9, 14, 13, 13)
            .Stamp(glass, 6, 6, "..44\n.4\n4").Stamp(glass, 19, 20, ".3\n3").Finish();
    }

    /// <summary>Heals at once when it is picked up.</summary>
    public static SKBitmap Heart() => new Sketch(22, 20).Blob(Crimson, 11, 18, 3, 10, 3, 5, 7, 2.5f, 11, 5.5f, 15, 2.5f, 19, 5, 19, 10)
        .Stamp(Crimson, 5, 5, ".44\n44\n4").Finish();

    /// <summary>Fills the skill gauge at once when it is picked up.</summary>
    public static SKBitmap Spark()
    {
        Ramp blue = Gems.Of(1);
        return new Sketch(22, 24).Facet(blue, 2, 13, 2, 4, 13, 10, 13, 8, 22, 18, 10, 12, 10, 15, 2).Facet(blue, 4, 13, 2, 6, 12, 11, 12, 13, 6).Finish();
    }
}
