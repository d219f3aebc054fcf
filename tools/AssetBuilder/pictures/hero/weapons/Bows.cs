using static Materials;

/// <summary>Bows shoot to the right of the grip; arrows fly to the right.</summary>
public static class Bows
{
    /// <summary>Where the string is tied, behind and above the grip, and how far the arrow's notch lies behind its middle.</summary>
    public const float Back = -6, High = 17, Notch = 10;

    /// <summary>A bow whose string is drawn by the hand: in play it is two halves that meet there.</summary>
    public static Sketch String(int side) => new Sketch(5, (int)High + 4, originX: 2, originY: side > 0 ? 1 : High + 2)
        .Facet(Linen, 3, 0, 0, 1, 0, 1, side * High, 0, side * High);

    /// <summary>As it lies in the bag, and in a hand that doesn't shoot.</summary>
    public static void Strung(Sketch s, int rarity)
    {
        s.Facet(Linen, 4, Back - 0.5f, -High, Back + 0.5f, -High, Back + 0.5f, High, Back - 0.5f, High).Layer();
        Bow(s, rarity);
    }

    public static void Bow(Sketch s, int rarity)
    {
        Ramp wood = rarity switch { 0 => Wood, 1 => Ramp.Of("#9c4c3c"), 2 => Arms.Metal[2], _ => Gold }, trim = Arms.Trim[rarity];
        const float high = High, back = Back;
        for (int side = -1; side <= 1; side += 2)
        {
            switch (rarity)
            {
                case 0: s.Strand(wood, 1.7f, 0.9f, 0, 0, 0, side * 8, back, side * high); break;
                case 1: s.Strand(wood, 2f, 0.8f, 0, 0, 1, side * 8, -5, side * 14, back, side * high, -2, side * (high + 3)); break; // its ends bend forward
                case 2: // blades for limbs
                    s.Strand(wood, 2.2f, 0.8f, 0, 0, 2, side * 9, -4, side * 16, back, side * high);
                    s.Facet(wood, side < 0 ? 4 : 2, 2, side * 4, 8, side * 9, 1, side * 14)
                        .Facet(wood, side < 0 ? 3 : 1, -2, side * 13, 2, side * 20, -5, side * 18);
                    break;
                default: // wings for limbs
                    s.Strand(wood, 2.6f, 0.9f, 0, 0, 3, side * 9, -3, side * 17, back, side * high);
                    for (int i = 0; i < 3; i++)
                        s.Layer(true).Strand(Linen, 2, 0.5f, 1, side * (5 + i * 4), 6 - i, side * (8 + i * 4.5f), 9 - i * 3, side * (14 + i * 4.5f));
                    s.Layer(true).Strand(wood, 1.6f, 0.8f, 0, side * 2, 2, side * 9, -3, side * 17, back, side * high);
                    break;
            }
        }
        s.Layer().Limb(Leather, 0, -2.5f, 1.9f, 0, 2.5f, 1.9f);
        if (rarity > 0) s.Layer().Ball(trim, 0, -4.5f, 2, 1.6f).Ball(trim, 0, 4.5f, 2, 1.6f);
        if (rarity > 2) s.Stamp(Blue, -1, -6, "43\n32").Stamp(Blue, -1, 4, "43\n32");
    }

    public static void Arrow(Sketch s, int rarity)
    {
        Ramp metal = Arms.Metal[rarity], feather = rarity switch { 0 => Linen, 1 => Rarities[1], 2 => Rarities[2], _ => Crimson };
        s.Limb(rarity > 1 ? metal : Wood, -9, 0, 0.7f, 9, 0, 0.7f);
        s.Facet(feather, 3, -12, -2.6f - rarity * 0.4f, -8, -2.6f - rarity * 0.4f, -5, 0, -10, 0)
            .Facet(feather, 2, -12, 2.6f + rarity * 0.4f, -8, 2.6f + rarity * 0.4f, -5, 0, -10, 0).Layer();
        switch (rarity)
        {
            case 0: s.Facet(Stone, 2, 14, 0, 8, -2.6f, 8, 2.6f); break;
            case 1: s.Facet(metal, 4, 15, 0, 7, -3.6f, 9, 0).Facet(metal, 2, 15, 0, 7, 3.6f, 9, 0); break;
            case 2: s.Facet(metal, 4, 16, 0, 8, -3, 3, -5.5f, 7, 0).Facet(metal, 2, 16, 0, 8, 3, 3, 5.5f, 7, 0); break;
            default:
                s.Facet(metal, 4, 17, 0, 10, -3, 8, -6.5f, 4, -3, 6, 0).Facet(metal, 3, 17, 0, 10, 3, 8, 6.5f, 4, 3, 6, 0)
                .Stamp(Crimson, 8, -1, "43\n32"); break;
        }
    }
}
