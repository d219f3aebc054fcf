/*
 * Draws a ring and a charm for rarities 0 to 3 and registers them as bag icons, from "ring0" and
 * "charm0" up to "ring3" and "charm3". AddTo hands BagIcon one drawing callback per icon, and the
 * callback leads to Ring or Charm, which pick a metal and a stone colour by rarity and then draw
 * the shape for it. The class holds no state; what passes between the steps is the sketch, and
 * later shapes go on top of earlier ones.
 */
using static Materials;

/// <summary>Rings and charms in four rarities.</summary>
public static class Jewels
{
    public static void AddTo(SheetMaker sheet)
    {
        for (int i = 0; i < 4; i++)
        {
            // The callbacks must capture this copy. A for loop has one i for its whole run, so a
            // callback run after the loop would see 4 and index past the colours in Stone.
            int rarity = i;
            BagIcon.Add(sheet, $"ring{rarity}", s => Ring(s, rarity));
            BagIcon.Add(sheet, $"charm{rarity}", s => Charm(s, rarity));
        }
    }

    /// <summary>
    /// Rarity must be 0 to 3, or the array access throws; the switches in Ring and Charm would let
    /// other values through to their default branch.
    /// </summary>
    static Ramp Stone(int rarity) => Ramp.Of(new[] { "#78b85c", "#4c9cf0", "#c05ce8", "#f05048" }[rarity]);

    static void Ring(Sketch s, int rarity)
    {
        Ramp band = rarity switch { 0 => Ramp.Of("#b88860"), 1 => Steel, _ => Gold }, stone = Stone(rarity);
        if (rarity == 3) for (int side = -1; side <= 1; side += 2) s.Layer(true).Strand(band, 2, 0.5f, side * 4, -8, side * 9, -10, side * 11, -15).Layer(true)
            .Strand(band, 1.8f, 0.5f, side * 4, -7, side * 10, -6, side * 13, -9);
        s.Layer().Ball(band, 0, 3, 9, 9.5f).Hole(0, 3.5f, 5.6f, 6).Layer();
        switch (rarity)
        {
            case 0: s.Ball(stone, 0, -6, 2.6f, 2.4f); break;
            case 1:
                s.Limb(band, -3, -5.5f, 1.8f, 3, -5.5f, 1.8f).Layer().Facet(stone, 3, 0, -12, -4.5f, -8, 0, -4).Facet(stone, 2, 0, -12, 4.5f, -8, 0, -4)
                .Facet(stone, 4, -2, -9, 0, -11, 1, -8); break;
            case 2:
                s.Ball(stone, -5.5f, -4.5f, 2.6f, 2.6f).Ball(stone, 5.5f, -4.5f, 2.6f, 2.6f).Layer().Facet(stone, 4, 0, -14, -5, -9, -3, -4, 0, -3)
                .Facet(stone, 2, 0, -14, 5, -9, 3, -4, 0, -3); break;
            default: s.Ball(band, 0, -8, 6.6f, 6).Layer().Ball(stone, 0, -8.5f, 4.8f, 4.6f).Stamp(stone, -3, -12, ".44\n44.\n4"); break;
        }
    }

    static void Charm(Sketch s, int rarity)
    {
        Ramp cord = rarity switch { 0 => Leather, 1 => Steel, _ => Gold }, stone = Stone(rarity);
        s.Strand(cord, 1.1f, 1.1f, 0, 2, -9, -4, -8, -13, 0, -15, 8, -13, 9, -4, 0, 2).Layer();
        switch (rarity)
        {
            case 0: s.Blade(Linen, -2, 2, 2, 13, 3); break; // a tooth
            case 1: s.Ball(cord, 0, 7, 5.4f, 5.8f).Layer(true).Ball(stone, 0, 7, 3.2f, 3.6f); break;
            case 2:
                s.Blob(cord, 0, 1, 7, 3, 6, 10, 0, 15, -6, 10, -7, 3).Layer(true).Facet(stone, 4, 0, 3, -4, 7, 0, 12)
                .Facet(stone, 2, 0, 3, 4, 7, 0, 12); break;
            default:
                // Eight rays, 45 degrees apart, run from radius 4 to 9.5 around (0, 8): i = 0 ends
                // at (0, -1.5), i = 2 at (9.5, 8). The ball drawn next has radius 5.6 and so hides
                // their inner ends.
                for (int i = 0; i < 8; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
                    s.Blade(cord, 4 * sin, 8 - 4 * cos, 9.5f * sin, 8 - 9.5f * cos, 2);
                }
                s.Layer().Ball(cord, 0, 8, 5.6f, 5.6f).Layer(true).Ball(stone, 0, 8, 3.8f, 3.8f);
                break;
        }
    }
}
