/*
 * Draws the heavy outfit in four rarities, one override per part of the body, for the base class
 * Cut. The rarity picks a metal, a trim and a cloth from three tables, and the switches add the
 * shapes that set one rarity apart from the next. Cloth is mostly drawn first, then metal, then
 * trim, so the order of the calls decides what lies on top. Helm shares Visor between the two
 * closed helmets, and CoversFace has to agree with that choice.
 */
using static Materials;

/// <summary>For those who stand their ground: mail, plate, black plate with spikes, winged gold. The upper two close the visor.</summary>
public sealed class Plates() : Cut("heavy", isDyed: true)
{
    /// <summary>
    /// Three tables read with the same index, so entry n of each belongs to rarity n: rarity 1 is
    /// Steel with Blue trim over "#3c68b8" cloth. A further rarity needs an entry in all three, or
    /// the lookups throw before the default branches are reached.
    /// </summary>
    static readonly Ramp[]
        metal = [Ramp.Of("#9a8c84"), Steel, Ramp.Of("#5c5890"), Gold],
        trim = [Leather, Blue, Ramp.Of("#c060e0"), Linen],
        cloth = [Ramp.Of("#7c6450"), Ramp.Of("#3c68b8"), Ramp.Of("#7a3c9c"), Crimson];

    /// <summary>
    /// True for rarities 2 and 3, the same two whose branch in Helm calls Visor. Change both
    /// together, or the answer no longer matches the drawn helmet.
    /// </summary>
    protected override bool CoversFace(int rarity) => rarity > 1;

    protected override void Body(Sketch s, int rarity)
    {
        Ramp main = metal[rarity], edge = trim[rarity], below = cloth[rarity];
        // The cloak comes before the rest of the body because the skirt and breastplate have to
        // lie over it.
        if (rarity == 3) s.Flat(0.25f).Blob(below, 6, 6, 2, 12, -3, 23, 3, 25.5f, 9, 24, 11, 12).Stroke(-1, 5, 12, 1, 24).Stroke(-1, 8, 13, 6, 24).Layer();
        s.Flat(0.25f).Blob(below, 12, 13, 18, 14, 20, 20, 12, 21, 4, 20, 6, 14).Stroke(-2, 12, 14, 12, 21).Stroke(-1, 8, 15, 7, 20).Stroke(-1, 16, 15, 17, 20);
        // Side is -1, then 1, which mirrors the plate about x = 12. It grows with rarity: the
        // outer corner lies 7 + 0.6 * rarity from the middle, so 7.6 for rarity 1 and 8.8 for
        // rarity 3, and the lowest point moves from y = 20 to 22.
        if (rarity > 0) // plates over the thighs
            for (int side = -1; side <= 1; side += 2)
                s.Layer().Blob(main, 12 + side * 3, 14, 12 + side * 7, 14.5f, 12 + side * (7 + rarity * 0.6f), 18 + rarity * 0.8f, 12 + side * 4, 19 + rarity);
        s.Layer().Flat(0.15f).Blob(main, 12, 3.5f, 18, 5, 19, 10, 17, 14.5f, 12, 15.5f, 7, 14.5f, 5, 10, 6, 5);
        switch (rarity)
        {
            case 0: // mail under a broad strap
                s.Stamp(main, 8, 7, "-.-.-.-.-\n.-.-.-.-.\n-.-.-.-.-\n.-.-.-.-.\n-.-.-.-.-\n.-.-.-.-.\n-.-.-.-.-").Inside()
                    .Facet(edge, 2, 4, 4, 7, 3, 19, 13, 17, 15);
                break;
            case 1: s.Stroke(1, 13, 4, 14, 14).Stroke(-1, 14, 4, 15, 14).Stroke(-1, 7, 11, 17, 11); break;
            case 2: // a ridge that ends in a point, and a stone
                s.Stroke(1, 13, 5, 13, 14).Stroke(-1, 14, 5, 14, 14).Inside().Facet(edge, 2, 5, 12, 13.5f, 15, 19, 12, 19, 13.5f, 13.5f, 17, 5, 13.5f)
                    .Stamp(edge, 12, 7, ".3.\n343\n.2.");
                break;
            default: // a sun on the breast
                s.Inside().Facet(edge, 2, 0, 11.5f, 24, 11.5f, 24, 13, 0, 13).Layer(true).Ball(edge, 13.5f, 8.5f, 3, 3).Stamp(edge, 12, 7, ".4.\n444\n.4.")
                    .Stamp(below, 13, 8, "4");
                break;
        }
        // The belt is given from x = 0 to 24, wider than the breastplate's 5 to 19, and leaves it
        // to Inside to trim the ends. Rarity 0 names Leather outright, so a change to trim[0]
        // would recolour the strap but not this belt.
        s.Inside().Facet(rarity == 0 ? Leather : edge, rarity == 0 ? 2 : 3, 0, 13.5f, 24, 13.5f, 24, 16, 0, 16);
    }

    protected override void Helm(Sketch s, int rarity)
    {
        Ramp main = metal[rarity], edge = trim[rarity], below = cloth[rarity];
        s.Flat(0.1f);
        switch (rarity)
        {
            case 0: // an iron cap with a nose guard
                s.Blob(main, 18, 1.5f, 28, 4, 32.5f, 13, 19, 14.5f, 4, 17.5f, 3.5f, 9, 9, 3).Stroke(1, 17, 4, 12, 11).Inside()
                    .Facet(edge, 2, 0, 15, 18, 11.5f, 40, 10, 40, 18, 0, 20).Stamp(main, 10, 14, "4...4...4...4...4");
                s.Layer().Shape(main, 19.5f, 12, 22, 12, 21.7f, 21, 20, 21);
                break;
            case 1: // open over the face, with cheek plates and a short plume
                s.Strand(edge, 3, 0.6f, 21, 3, 12, -2, 3, 2, -1, 10).Layer()
                    .Blob(main, 18, 2, 28, 4.5f, 33, 13, 31.5f, 15.5f, 26, 13.5f, 18, 14.5f, 14, 18, 14, 25, 15, 30, 8, 28, 3.5f, 20, 4, 9, 10, 3.5f)
                    .Stroke(1, 16, 4.5f, 9, 12, 9, 22).Stroke(-1, 20, 4, 18, 14);
                s.Layer(true).Strand(edge, 1.2f, 1, 14, 27, 13.5f, 18, 18, 14.5f, 26, 13.5f, 31, 15).Layer().Ball(edge, 11, 17, 2, 2);
                break;
            // The horns are drawn before Visor so that their roots vanish behind the helmet. The
            // eyes have to come after it, as they sit at (18, 18), on the patch that Visor paints.
            case 2: // closed, with two horns
                s.Strand(Linen, 3.6f, 0.5f, 9, 10, 1, 7, 0, -3).Stroke(-1, 5, 9, 1, 4).Strand(Linen, 3.2f, 0.5f, 28, 9, 36, 5, 36, -4).Layer();
                Visor(s, main);
                s.Stamp(edge, 18, 18, "ccc...ccc\n.cc...cc.", ('c', "#f0a0ff")).Stroke(1, 15, 5, 9, 14).Stroke(-1, 20, 5, 21, 15);
                s.Layer(true).Shape(edge, 17, 14, 20, 4, 23, 14, 20.5f, 19).Stamp(edge, 19, 10, "43\n43");
                break;
            default: // closed, with wings and a flowing plume
                s.Strand(below, 3.6f, 0.5f, 20, 4, 11, -1, 2, 3, -3, 13, -2, 22).Stroke(1, 18, 3, 11, 0, 4, 3).Layer();
                Visor(s, main);
                s.Stamp(edge, 18, 18, "www...www\n.ww...ww.", ('w', "#9ce8ff")).Stroke(1, 15, 5, 9, 14);
                s.Layer(true).Strand(edge, 1.6f, 1.2f, 19, 3, 24, 8, 25, 15).Layer(true).Strand(edge, 1.2f, 1, 6, 21, 16, 16, 25, 14.5f, 32, 15);
                // Three feathers, each set higher and reaching further up than the last: the root
                // climbs from y = 15 to 12, the tip from (4, 2) to (3, -4.8). Each gets a layer of
                // its own, so the later ones overlap the earlier.
                for (int i = 0; i < 3; i++) s.Layer(true).Strand(Linen, 2.6f, 0.5f, 11, 15 - i * 1.5f, 5 - i, 9 - i * 3, 4 - i * 0.5f, 2 - i * 3.4f);
                s.Layer().Ball(edge, 11.5f, 15.5f, 2.6f, 2.6f);
                break;
        }
    }

    /// <summary>
    /// The closed shell shared by rarities 2 and 3: first the outline, then the face patch held
    /// inside it, then two grooves. It takes only the metal, so callers draw what belongs behind it
    /// beforehand and add eyes and trim afterwards.
    /// </summary>
    static void Visor(Sketch s, Ramp main) => s
        .Blob(main, 19, 3, 28, 6, 32, 14, 31, 23, 26, 29, 18, 30, 10, 28, 6, 20, 7, 10, 12, 5)
        .Inside().Patch(main, 0, 15, 17, 24, 15.5f, 33, 16, 32, 20.5f, 25, 20.5f, 25, 28, 23, 28, 22.5f, 21, 16, 21)
        .Stroke(-1, 27, 23, 27, 27).Stroke(-1, 20, 23, 20, 27);

    protected override void Leg(Sketch s, int rarity)
    {
        // Rarity 0 wears leather boots and shows its metal only as a band on the shin; from rarity
        // 1 on, boot and knee share the metal.
        Ramp main = metal[rarity], edge = trim[rarity], boot = rarity == 0 ? Leather : main;
        s.Flat(0.2f).Limb(cloth[rarity], 7, 5, 3, 7, 10, 3);
        s.Layer().Limb(boot, 7, 11, 3.2f, 7, 14, 3).Limb(boot, 7, 14.5f, 2.8f, 10, 15, 2.4f);
        switch (rarity)
        {
            case 0: s.Inside().Facet(main, 3, 2, 9, 12, 9, 12, 13, 2, 13); break;
            case 1: s.Layer().Ball(main, 7.5f, 10, 3.2f, 2.4f); break;
            case 2: s.Limb(boot, 9, 14.5f, 1.6f, 13.5f, 13, 0.5f).Layer().Shape(main, 4, 11, 7, 8, 9, 5, 11, 10, 8, 13).Stamp(edge, 7, 9, "3\n2"); break;
            default:
                s.Layer().Ball(main, 7.5f, 10, 3.4f, 2.8f).Inside().Facet(edge, 3, 0, 10, 14, 10, 14, 14, 0, 14);
                s.Layer().Strand(Linen, 1.9f, 0.4f, 5, 13, 1, 11, -1.5f, 7).Strand(Linen, 1.6f, 0.4f, 5, 14, 0, 13.5f, -2, 11);
                break;
        }
    }

    /// <summary>
    /// The sleeve goes down first and the shoulder piece over it, widening with rarity through
    /// radii 3.9, 4.4, 4.8 and 5.6. From rarity 1 on, the trim band runs on to y = 12, past the end
    /// of the metal, so that Inside leaves only a rim: for rarity 1 the ball ends at 5 + 3.8 = 8.8,
    /// and the band from 7.2 colours its lowest 1.6.
    /// </summary>
    protected override void UpperArm(Sketch s, int rarity)
    {
        Ramp main = metal[rarity], edge = trim[rarity];
        s.Flat(0.2f).Limb(cloth[rarity], 7, 5, 3.2f, 7, 9, 3).Layer();
        switch (rarity)
        {
            case 0: s.Ball(edge, 7, 5, 3.9f, 3.2f).Stamp(main, 5, 4, "4.4"); break;
            case 1: s.Ball(main, 7, 5, 4.4f, 3.8f).Inside().Facet(edge, 3, 0, 7.2f, 14, 7.2f, 14, 12, 0, 12); break;
            case 2:
                s.Strand(Linen, 1.7f, 0.4f, 4, 4, 0, 3, -3, 0).Layer().Ball(main, 7, 5, 4.8f, 4).Inside()
                .Facet(edge, 2, 0, 7.4f, 14, 7.4f, 14, 12, 0, 12); break;
            default:
                s.Ball(main, 7, 7.5f, 4.2f, 3.2f).Layer().Ball(main, 7, 4.5f, 5.6f, 4).Inside().Facet(edge, 3, 0, 6.6f, 14, 6.6f, 14, 12, 0, 12)
                    .Stamp(edge, 6, 3, "43\n32");
                break;
        }
    }

    protected override void LowerArm(Sketch s, int rarity)
    {
        Ramp main = metal[rarity], glove = rarity == 0 ? Leather : main;
        s.Flat(0.2f).Limb(cloth[rarity], 7, 4, 2.4f, 7, 7, 2.3f).Layer().Ball(glove, 7, 8.5f, 3, 3);
        // The cuff spans y = 3.5 to 7.2 and the band 3 to 4.6, so the trim shows on its upper 1.1
        // only. Without a cuff, rarity 0 gets a plain leather edge on the glove instead.
        if (rarity > 0) s.Layer().Shape(main, 2.6f, 3.5f, 11.4f, 3.5f, 10, 7.2f, 4, 7.2f).Inside().Facet(trim[rarity], 3, 0, 3, 14, 3, 14, 4.6f, 0, 4.6f);
        else s.Facet(glove, 3, 4, 6, 10, 6, 10, 7, 4, 7);
    }
}
