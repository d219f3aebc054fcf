using static Materials;

/// <summary>Swords and axes.</summary>
public static class Blades
{
    public static void Sword(Sketch s, int rarity)
    {
        Ramp metal = Arms.Metal[rarity], trim = Arms.Trim[rarity], gem = Rarities[rarity];
        switch (rarity)
        {
            case 0: // short and notched, with a plain bar
                s.Facet(metal, 3, -2.4f, -3, -2.4f, -20, 0, -23.5f, 0, -3).Facet(metal, 2, 0, -3, 0, -23.5f, 2.4f, -20, 2.4f, -15, 1, -14, 2.4f, -12.5f, 2.4f, -3);
                s.Layer().Limb(trim, -4, -3, 1.4f, 4, -3, 1.4f);
                break;
            case 1: // a knight's sword
                s.Blade(metal, 0, -3, 0, -30, 2.7f).Stroke(-1, -0.5f, -6, -0.5f, -20);
                s.Layer().Limb(trim, -5.5f, -3.5f, 1.5f, 5.5f, -3.5f, 1.5f).Stamp(gem, -1, -5, "43\n32");
                break;
            case 2: // a curved crystal blade with a barb, wings at the guard
                s.Facet(metal, 3, -3, -3, -3.6f, -14, -1.5f, -24, 5, -34, 3.4f, -22, 3, -3)
                    .Facet(metal, 2, 0.6f, -3, 0.4f, -14, 1.5f, -24, 5, -34, 7, -24, 4.5f, -18, 8, -13, 3.6f, -10, 3, -3)
                    .Stroke(1, -2, -6, -2.4f, -15, -0.5f, -23);
                s.Layer().Strand(trim, 2.2f, 0.5f, -1, -4, -6, -4, -9, -9).Strand(trim, 2.2f, 0.5f, 1, -4, 6, -3, 10, 1).Layer().Ball(gem, 0, -4, 2.2f, 2.2f);
                break;
            default: // broad, flared at the point, with golden wings
                s.Facet(metal, 4, -3.6f, -4, -3, -24, -6, -29, 0, -38, 0, -4).Facet(metal, 3, 0, -4, 0, -38, 6, -29, 3, -24, 3.6f, -4)
                    .Inside().Facet(Linen, 4, -1, -6, -1, -29, 0, -31, 1, -29, 1, -6).Facet(Crimson, 3, -0.5f, -12, -0.5f, -26, 0.5f, -26, 0.5f, -12);
                for (int side = -1; side <= 1; side += 2)
                    s.Layer(side > 0).Strand(trim, 2.4f, 0.4f, side, -4, side * 7, -5, side * 12, -13)
                        .Strand(trim, 1.8f, 0.4f, side * 2, -3, side * 8, -2, side * 12, -6);
                s.Layer().Ball(Gold, 0, -4.5f, 3.2f, 3.2f).Stamp(Blue, -1, -6, "43\n32");
                break;
        }
        s.Layer().Limb(Leather, 0, -1, 1.2f, 0, 3, 1.2f).Ball(rarity == 3 ? Gold : trim, 0, 4, 1.7f, 1.7f);
    }

    public static void Axe(Sketch s, int rarity)
    {
        Ramp metal = Arms.Metal[rarity], trim = Arms.Trim[rarity], gem = Rarities[rarity];
        s.Limb(rarity > 1 ? trim : Wood, 0, 6, 1.3f, 0, -24, 1.3f).Layer();
        switch (rarity)
        {
            case 0: // a hatchet
                s.Facet(metal, 2, -1, -23, 5, -24, 8, -20, 7.5f, -14, 3, -16, -1, -17).Facet(metal, 4, 5, -24, 8, -20, 7.5f, -14, 5.6f, -15, 6, -20);
                s.Layer().Limb(trim, 0, -22, 1.8f, 0, -18, 1.8f);
                break;
            case 1: // one great bearded edge
                s.Facet(metal, 2, 0, -23, 7, -27, 10.5f, -19, 9.5f, -11, 6, -7, 0, -15).Facet(metal, 4, 7, -27, 10.5f, -19, 9.5f, -11, 6, -7, 7.5f, -17);
                s.Layer().Limb(trim, 0, -22, 1.8f, 0, -15, 1.8f).Stamp(gem, -1, -19, "43\n32");
                break;
            case 2: // two crescents
                for (int side = -1; side <= 1; side += 2)
                    s.Facet(metal, side < 0 ? 3 : 2, 0, -22, side * 6, -27, side * 12, -28, side * 11, -18, side * 12, -8, side * 6, -10, 0, -15)
                        .Facet(metal, side < 0 ? 4 : 3, side * 12, -28, side * 11, -18, side * 12, -8, side * 8.5f, -12, side * 8, -18, side * 8.5f, -25);
                s.Layer().Blade(metal, 0, -24, 0, -32, 1.8f).Layer().Ball(trim, 0, -18.5f, 3, 4).Stamp(gem, -1, -20, "43\n32");
                break;
            default: // two flaming edges under a spike
                for (int side = -1; side <= 1; side += 2)
                    s.Facet(metal, side < 0 ? 3 : 2, 0, -24, side * 5, -29, side * 13, -35, side * 11, -27, side * 15, -23, side * 12, -18, side * 14, -11,
                        side * 8, -12, side * 5, -6, 0, -15)
                        .Facet(Crimson, side < 0 ? 3 : 2, side * 2, -22, side * 7, -26, side * 6, -19, side * 8, -15, side * 4, -13, side * 2, -16);
                s.Layer().Blade(metal, 0, -25, 0, -39, 2.4f, 4).Layer().Ball(Gold, 0, -19, 3.6f, 4.6f).Stamp(Blue, -1, -21, "443\n432\n321");
                break;
        }
        if (rarity > 0) s.Layer().Ball(rarity == 3 ? Gold : trim, 0, 7, 1.8f, 1.8f);
    }
}
