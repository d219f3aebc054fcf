using static Materials;

/// <summary>For those who rely on their arm: jerkin, ranger's coat, duellist's coat, captain's coat.</summary>
public sealed class Jerkins() : Cut("normal", isDyed: true)
{
    static readonly Ramp[]
        cloth = [Ramp.Of("#5484b8"), Ramp.Of("#5c9a54"), Ramp.Of("#6a58a8"), Ramp.Of("#c83c4c")],
        under = [Linen, Ramp.Of("#d8c8a0"), Ramp.Of("#484468"), Linen],
        trim = [Leather, Leather, Steel, Gold],
        boot = [Leather, Ramp.Of("#7c5840"), Ramp.Of("#4c4464"), Ramp.Of("#54405c")];

    protected override void Body(Sketch s, int rarity)
    {
        Ramp main = cloth[rarity], below = under[rarity], edge = trim[rarity];
        s.Flat(0.25f);
        switch (rarity)
        {
            case 0: // a laced jerkin over a shirt
                s.Blob(below, 12, 12, 17.5f, 15, 18.5f, 20, 12, 20.5f, 5.5f, 20, 6.5f, 15).Stroke(-1, 9, 17, 9, 21).Stroke(-1, 14, 17, 15, 21);
                s.Layer().Blob(main, 12, 4, 16, 5, 17.5f, 11, 17.5f, 17, 12, 18, 6.5f, 17, 6.5f, 11, 8, 5)
                    .Inside().Facet(below, 3, 10, 2, 17, 2, 13.5f, 11).Stamp(edge, 12, 9, "1.1\n.1.\n1.1").Facet(edge, 1, 0, 14.5f, 24, 14.5f, 24, 16, 0, 16);
                break;
            case 1: // a long coat with a hood on the back and a belt with a pouch
                s.Blob(main, 12, 4, 16, 5, 17.5f, 11, 20, 21, 16, 22, 14.5f, 19, 11, 22.5f, 4, 21, 6.5f, 11, 8, 5).Stroke(-1, 9, 16, 7, 21)
                    .Inside().Facet(edge, 2, 0, 13, 24, 13, 24, 15, 0, 15).Facet(Gold, 3, 13, 12.5f, 15.5f, 12.5f, 15.5f, 15.5f, 13, 15.5f);
                s.Layer().Blob(edge, 7, 14, 10.5f, 14, 10.5f, 18, 7, 18).Stamp(edge, 8, 15, "00");
                s.Layer(true).Lighten(-1).Blob(main, 5, 5, 12, 6, 19, 5, 18, 9, 13, 10.5f, 7, 9.5f);
                break;
            case 2: // a coat with a high collar, a baldric and two tails
                s.Strand(main, 4.5f, 0.8f, 8, 14, 4, 19, 1, 24).Layer().Strand(main, 4.5f, 0.8f, 15, 14, 18, 19, 21, 23).Layer();
                s.Blob(main, 12, 4, 17, 5, 18, 11, 17.5f, 17.5f, 12, 19, 6.5f, 17.5f, 6, 11, 7, 5)
                    .Inside().Facet(below, 2, 11, 2, 17, 2, 14.5f, 19, 13, 19).Facet(edge, 2, 0, 13, 24, 13, 24, 15, 0, 15)
                    .Facet(Crimson, 3, 6, 5, 8, 4, 19, 13, 17, 14);
                s.Layer().Blob(main, 5, 3, 8, 6, 12, 8.5f, 16.5f, 6, 19.5f, 3, 18.5f, 9, 13, 11.5f, 6.5f, 9.5f).Stamp(edge, 12, 8, "43\n32");
                break;
            default: // a captain's coat: gold facings, sash, and a cape on the back
                s.Blob(Crimson, 6, 6, 3, 11, -2, 21, 1, 24.5f, 5, 23.5f, 9, 24, 11, 12).Stroke(-1, 5, 11, 2, 23).Inside()
                    .Facet(Gold, 3, -6, 21.5f, 12, 22.5f, 12, 26, -6, 26).Layer();
                s.Blob(main, 12, 4, 17, 5, 18, 11, 20.5f, 21.5f, 15, 21, 13.5f, 18, 10, 22, 5, 20.5f, 6, 11, 7, 5)
                    .Inside().Facet(below, 3, 11.5f, 2, 17, 2, 15, 18, 13, 18).Facet(edge, 3, 10, 4, 12, 4, 13.5f, 22, 11.5f, 22)
                    .Facet(edge, 2, 16, 4, 17.5f, 4, 16.5f, 22, 15, 22)
                    .Facet(Blue, 3, 0, 13, 24, 13, 24, 16, 0, 16);
                s.Layer().Ball(edge, 14, 14.5f, 2.2f, 2.2f).Stamp(Rarities[3], 13, 14, "43\n32");
                break;
        }
    }

    protected override void Helm(Sketch s, int rarity)
    {
        Ramp main = cloth[rarity], edge = trim[rarity];
        s.Flat(0.15f);
        switch (rarity)
        {
            case 0: // a headband with loose ends
                s.Strand(main, 1.8f, 0.6f, 7, 15, 2, 17, -3, 22).Strand(main, 1.8f, 0.6f, 7, 15, 1, 14, -4, 15).Layer()
                    .Blob(main, 5.5f, 13, 18, 10, 32, 9.5f, 32.5f, 13, 18, 14, 6, 17.5f).Stroke(1, 8, 14, 20, 11.5f);
                break;
            case 1: // a peaked hat with a feather
                s.Strand(Linen, 2.6f, 0.4f, 12, 8, 4, -3, -5, -5).Stroke(-1, 11, 6, 3, -2).Layer()
                    .Blob(main, 17, 0.5f, 27, 3.5f, 32.5f, 10, 18, 12, 4, 16, 3.5f, 9, 8, 3).Stroke(-1, 18, 2, 14, 9).Layer()
                    .Blob(main, 0, 16, 8, 12.5f, 18, 10.5f, 31, 8.5f, 41, 11.5f, 31, 13.5f, 18, 14.5f, 7, 18.5f).Stroke(1, 5, 15.5f, 20, 11.5f, 35, 10.5f);
                break;
            case 2: // a wide hat, its brim turned up, with a plume
                s.Blob(main, 16, -1, 26, 1, 32, 9, 18, 12, 4, 16, 3.5f, 8, 7, 2).Inside().Facet(edge, 2, 0, 13, 18, 9, 40, 7, 40, 10, 18, 12, 0, 16).Layer()
                    .Blob(main, 1, 18, 4, 12, 18, 10.5f, 32, 8, 40, 5, 37, 11.5f, 30, 13, 18, 14.5f, 8, 18).Stroke(1, 4, 14, 18, 11.5f, 36, 8);
                s.Layer().Strand(Crimson, 3f, 0.6f, 24, 7, 15, -3, 3, -3, -6, 5).Stroke(1, 21, 3, 13, -3, 4, -2);
                break;
            default: // a captain's hat: three corners, gold rim, a badge and a great plume
                s.Strand(Linen, 3.2f, 0.6f, 12, 8, 5, -2, -5, -2, -9, 5).Stroke(-1, 10, 5, 4, -1, -5, 0).Layer();
                s.Blob(main, 2, 18, -1, 9, 7, 6, 14, -1, 24, -1, 31, 4, 40, 4, 37, 12, 30, 13.5f, 18, 14.5f, 9, 17)
                    .Stroke(-1, 10, 7, 18, 11).Stroke(-1, 30, 5, 24, 10);
                s.Layer(true).Strand(edge, 1.3f, 1.2f, 1, 17, -0.5f, 10, 8, 8, 15, 1, 24, 1, 31, 6, 38.5f, 5.5f).Stroke(1, 8, 8, 15, 1, 23, 1);
                s.Layer().Ball(edge, 20, 8.5f, 3, 3).Stamp(Rarities[3], 19, 8, "43\n32");
                break;
        }
    }

    protected override void Leg(Sketch s, int rarity)
    {
        s.Flat(0.2f).Limb(under[rarity], 7, 5, 3, 7, 10, 3);
        s.Layer().Limb(boot[rarity], 7, 11, 3.2f, 7, 14, 3).Limb(boot[rarity], 7, 14.5f, 2.8f, 10, 15, 2.4f);
        switch (rarity)
        {
            case 0: s.Facet(boot[0], 3, 3, 9, 11, 9, 11, 11, 3, 11); break;
            case 1: s.Layer().Blob(boot[1], 3, 9, 7, 10, 11, 9, 11, 12, 7, 12.5f, 3, 12); break; // turned down
            case 2: s.Inside().Facet(Steel, 2, 2, 12, 12, 12, 12, 13.2f, 2, 13.2f).Facet(Steel, 3, 9, 11.5f, 10.5f, 11.5f, 10.5f, 14, 9, 14); break;
            default: s.Layer().Blob(boot[3], 2, 8, 7, 9, 12, 7, 12, 11, 7, 13, 2, 12).Inside().Facet(Gold, 3, 0, 7, 14, 7, 14, 9.3f, 0, 9.3f); break;
        }
    }

    protected override void UpperArm(Sketch s, int rarity)
    {
        s.Flat(0.2f).Limb(rarity == 0 ? under[0] : cloth[rarity], 7, 5, 3.2f, 7, 9, 3);
        switch (rarity)
        {
            case 0: s.Layer(true).Lighten(0).Blob(cloth[0], 3.5f, 5, 7, 1.5f, 10.5f, 5, 10, 7, 4, 7); break;
            case 1: s.Inside().Facet(under[1], 3, 0, 10, 14, 10, 14, 14, 0, 14); break;
            case 2: s.Layer().Blob(cloth[2], 2, 7, 3, 2, 8, 1, 11, 4, 11, 8, 7, 7).Inside().Facet(Steel, 2, 0, 6, 14, 6, 14, 9, 0, 9); break; // a short cape
            default: // epaulettes with fringes
                s.Layer().Ball(Gold, 7, 4, 4.6f, 3).Stamp(Gold, 2, 6, "3.3.3.3.3\n2.2.2.2.2");
                break;
        }
    }

    protected override void LowerArm(Sketch s, int rarity)
    {
        s.Flat(0.2f).Limb(rarity == 0 ? under[0] : cloth[rarity], 7, 4, 2.4f, 7, 7, 2.3f);
        var glove = rarity == 3 ? Linen : boot[rarity];
        s.Layer().Ball(glove, 7, 8.5f, 3, 3).Facet(glove, 3, 4, 6, 10, 6, 10, 7, 4, 7);
        if (rarity > 1) s.Layer().Blob(trim[rarity], 3, 4, 11, 4, 10, 7, 4, 7);
    }
}
