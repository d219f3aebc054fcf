/*
 * Draws the light outfit in four rarities, one override per part of the body, for the base class
 * Cut. The rarity indexes three tables for the main cloth, the trim and the second cloth, and also
 * feeds some measurements directly, so that hems and sleeves widen as it rises. Broad bands of
 * trim are drawn larger than needed and held to the garment by Inside, which therefore has to
 * follow the shape it limits. Unlike the heavy outfit, this one leaves CoversFace as the base
 * class has it.
 */
using static Materials;

/// <summary>For those who cast: novice's frock, wizard's robe, sorcerer's robe with mantle, archmage's vestments.</summary>
public sealed class Robes() : Cut("light", isDyed: true)
{
    /// <summary>
    /// The tables share one index, the rarity, and must keep the same length; a rarity outside 0 to
    /// 3 throws on the first lookup.
    /// </summary>
    static readonly Ramp[]
        cloth = [Ramp.Of("#a08c78"), Ramp.Of("#4878c8"), Ramp.Of("#7c48b0"), Ramp.Of("#ece4dc")],
        trim = [Linen, Gold, Ramp.Of("#58d0c8"), Gold],
        inner = [Ramp.Of("#786454"), Ramp.Of("#88b0e4"), Ramp.Of("#3c2c64"), Ramp.Of("#4c70c8")];

    protected override void Body(Sketch s, int rarity)
    {
        Ramp main = cloth[rarity], edge = trim[rarity], under = inner[rarity];
        s.Flat(0.25f);
        // Half the width at the hem grows by one per rarity: rarity 0 spans x = 4 to 20, rarity 3
        // spans 1 to 23.
        float hem = rarity == 0 ? 21 : 22.5f, wide = 8 + rarity;
        if (rarity == 3) // ribbons that trail behind
            s.Strand(under, 2.6f, 0.6f, 8, 13, 1, 17, -4, 25).Layer();
        s.Blob(main, 12, 4, 16, 5, 17.5f, 12, 12 + wide, hem - 1, 12, hem, 12 - wide, hem - 1, 6.5f, 12, 8, 5).Stroke(-1, 8, 13, 6, 21)
            .Stroke(-1, 16, 14, 18, 21);
        s.Inside();
        // Both pieces hang on the hem, so they move with it. With a hem of 22.5 the border starts
        // at 19.5 and the front panel, drawn over it, ends at 20.1, which leaves no gap between
        // them. The border runs on to y = 28 and needs the Inside above to cut it off.
        if (rarity > 0) s.Facet(edge, 3, -4, hem - 3, 28, hem - 3, 28, 28, -4, 28).Facet(under, 3, 11.5f, 3, 17, 3, 15.5f, hem - 2.4f, 12.5f, hem - 2.4f);
        s.Facet(edge, 2, 0, 12, 24, 12, 24, 13.8f, 0, 13.8f);
        switch (rarity)
        {
            case 0: s.Layer().Strand(edge, 1, 0.7f, 13, 13, 14, 17, 13, 20); break; // a cord
            case 1: s.Layer(true).Blob(main, 6, 5, 12, 7.5f, 18, 5, 18, 9, 13, 11.5f, 6, 9.5f); break;
            case 2: // a mantle in points
                s.Layer().Shape(main, 5, 4, 19, 4, 21.5f, 10, 18, 9.5f, 16, 13, 13, 10, 10, 13, 7.5f, 9.5f, 3, 11).Stroke(1, 6, 6, 5, 9)
                    .Stamp(edge, 12, 7, ".3.\n343\n.2.");
                break;
            default: // a high collar and a golden stole
                // The stole reaches y = 24, below the hem at 22.5, so it has to be drawn while
                // Inside still refers to the robe, before the next Layer starts the collar.
                s.Facet(edge, 3, 9, 12, 11, 12, 10, 24, 7.5f, 24).Facet(edge, 2, 17, 12, 18.5f, 12, 20, 24, 18, 24);
                s.Layer().Blob(main, 3.5f, 2, 8, 6, 12, 8.5f, 17, 6, 21, 2, 20, 9, 13, 12, 5, 10).Stroke(1, 5, 4, 8, 8).Layer().Ball(edge, 13, 10, 2.4f, 2.4f)
                    .Stamp(under, 12, 9, "43\n32");
                break;
        }
    }

    protected override void Helm(Sketch s, int rarity)
    {
        Ramp main = cloth[rarity], edge = trim[rarity], under = inner[rarity];
        s.Flat(0.1f);
        switch (rarity)
        {
            case 0: // a hood
                s.Blob(main, 16, 2, 25, 4, 31.5f, 11, 31, 15.5f, 27, 14, 19, 14, 14, 17, 13.5f, 25, 15, 30, 8, 29, 4, 21, 4, 11, 9, 4)
                    .Strand(main, 3, 0.6f, 9, 7, 4, 5, -1, 8).Stroke(-1, 15, 4, 9, 11, 9, 24).Stroke(-1, 21, 4, 16, 9, 12, 17).Stroke(1, 12, 5, 7, 11);
                break;
            // The brim is drawn on a later layer than the crown and its trim, so that it covers
            // their lower edge.
            case 1: // a pointed hat that has lost its stiffness
                s.Blob(main, 18, 1, 26, 4, 32.5f, 11, 18, 13, 4, 16, 4, 9, 9, 2).Strand(main, 8.5f, 0.6f, 17, 5, 16, -4, 11, -10, 2, -10, -1, -6)
                    .Stroke(-1, 22, 1, 14, -3).Stroke(-1, 19, -6, 12, -7).Inside().Facet(edge, 3, 0, 12, 20, 8, 40, 6, 40, 9.5f, 20, 11.5f, 0, 16).Layer()
                    .Blob(main, 1, 16, 9, 11.5f, 19, 10, 30, 8.5f, 38.5f, 10, 32, 13, 18, 15, 8, 18).Stroke(1, 4, 15, 12, 12, 22, 10.5f);
                break;
            case 2: // a tall hat wound like a snail, with a star
                s.Blob(main, 18, 0, 27, 3, 33, 10, 18, 13, 4, 16, 4, 9, 9, 2).Strand(main, 10f, 2.2f, 18, 6, 18, -6, 11, -15, 1, -13, 0, -6, 5, -6)
                    .Stroke(-1, 26, -1, 12, -3).Stroke(-1, 23, -8, 11, -9).Layer()
                    .Blob(main, -2, 17, 8, 12, 19, 10, 31, 8, 41, 8.5f, 33, 13.5f, 18, 15.5f, 7, 19).Stroke(1, 2, 15.5f, 12, 12, 24, 10);
                s.Layer().Shape(edge, 21, 0, 22.4f, 3.2f, 26, 3.4f, 23.2f, 5.6f, 24.2f, 9, 21, 7, 17.8f, 9, 18.8f, 5.6f, 16, 3.4f, 19.6f, 3.2f);
                break;
            default: // a mitre before a golden ring
                // The first hole is 2.5 smaller than the ball both ways, which leaves a ring of
                // that thickness. The second, centred at (18, 26) with a height of 16, removes all
                // below y = 10 at the middle, so only an arch stands behind the mitre.
                s.Ball(edge, 18, -1, 19, 17).Hole(18, -1, 16.5f, 14.5f).Hole(18, 26, 30, 16).Layer();
                s.Blob(main, 4, 16, 5, 5, 11, -5, 18, -14, 25, -6, 31, 3, 32.5f, 12, 18, 13.5f).Stroke(1, 16, -7, 10, 1, 8, 12).Stroke(-1, 25, -4, 28, 5)
                    .Inside().Facet(edge, 3, 0, 15, 18, 10.5f, 40, 9, 40, 20, 0, 20).Facet(under, 3, 17, -18, 21.5f, -18, 22.5f, 11, 17.5f, 11.5f);
                s.Layer().Ball(edge, 20, 6.5f, 3.4f, 3.4f).Stamp(under, 19, 5, ".4.\n443\n.3.");
                break;
        }
    }

    protected override void Leg(Sketch s, int rarity)
    {
        var boot = rarity switch { 0 => Leather, 1 => inner[1], 2 => inner[2], _ => cloth[3] };
        s.Flat(0.2f).Limb(inner[rarity], 7, 5, 2.8f, 7, 10, 2.8f).Layer().Limb(boot, 7, 12, 3f, 7, 14, 2.9f).Limb(boot, 7, 14.5f, 2.8f, 10, 15, 2.3f);
        // These steps add up: rarity 1 gets the toes, rarity 2 also the trim, rarity 3 also a ball
        // at (13, 12), right by the tip of the toe.
        if (rarity > 0) s.Limb(boot, 9, 14.5f, 2, 12.5f, 12.5f, 0.6f); // curled toes
        if (rarity > 1) s.Inside().Facet(trim[rarity], 3, 0, 10, 14, 10, 14, 11.8f, 0, 11.8f);
        if (rarity > 2) s.Layer().Ball(trim[3], 13, 12, 1.4f, 1.4f);
    }

    protected override void UpperArm(Sketch s, int rarity)
    {
        s.Flat(0.2f).Limb(cloth[rarity], 7, 5, 3.2f, 7, 9, 3.2f + rarity * 0.15f);
        if (rarity > 1) s.Layer().Shape(cloth[rarity], 2, 3, 7, 0.5f, 12, 3, 12.5f, 7.5f, 9, 6.5f, 7, 9.5f, 5, 6.5f, 1.5f, 7.5f).Inside()
            .Facet(trim[rarity], 3, 0, 6, 14, 6, 14, 12, 0, 12);
    }

    protected override void LowerArm(Sketch s, int rarity)
    {
        // Sleeves that widen towards the hand.
        float wide = 3.2f + rarity * 0.5f;
        // The hand goes first so that the sleeve covers its top. It reaches y = 11.6 while the
        // sleeve ends at 8, so it stays visible. At rarity 3 wide is 4.7 and the opening spans x =
        // 2.3 to 11.7.
        s.Flat(0.2f).Ball(rarity == 0 ? Leather : Linen, 7, 9, 2.6f, 2.6f).Layer().Shape(cloth[rarity], 4.4f, 2, 9.6f, 2, 7 + wide, 8, 7 - wide, 8);
        if (rarity > 0) s.Inside().Facet(trim[rarity], 3, 0, 6.6f, 14, 6.6f, 14, 10, 0, 10);
    }
}
