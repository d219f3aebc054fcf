/*
 * Draws four wrapped bundles, "sealed0" to "sealed3", each on a 32 by 32 sketch of its own. Draw
 * makes either the armour or the weapon bundle, then lays the same ribbons and wax seal over both,
 * with colours and emblem set by rarity.
 */
using static Materials;

/// <summary>
/// Finds whose make is not known yet, wound in cloth under a seal: rare weapon, rare armour, precious weapon, precious armour.
/// </summary>
public static class Seals
{
    public static void AddTo(SheetMaker sheet)
    {
        // Odd numbers are armour and the upper two have rarity 3, so 0 to 3 give weapon 2, armour
        // 2, weapon 3, armour 3.
        for (int i = 0; i < 4; i++) sheet.Add($"sealed{i}", Draw(i % 2 == 1, i > 1 ? 3 : 2), 16, 16);
    }

    static SKBitmap Draw(bool armour, int rarity)
    {
        Ramp wax = Rarities[rarity], cloth = Ramp.Of(rarity == 3 ? "#b89070" : "#9088a8");
        var s = new Sketch(32, 32).Flat(0.2f);
        if (armour)
            s.Blob(cloth, 16, 5, 20, 7, 26, 3, 30, 9, 26, 14, 24.5f, 20, 25, 28, 16, 30, 7, 28, 7.5f, 20, 6, 14, 2, 9, 6, 3, 12, 7)
                .Stroke(-1, 3, 11, 14, 12, 29, 7).Stroke(-1, 7, 17, 17, 19, 25, 15).Stroke(-1, 8, 24, 17, 26, 25, 22).Stroke(1, 6, 15, 15, 16.5f);
        else
        {
            // The weapon is drawn upright under a turn. ResetTransform has to come before the
            // ribbons and seal, whose coordinates are meant for the unturned sketch.
            s.Turn(45, 7, 25).Shape(cloth, 3.4f, 24, 3, 4, 7, -2, 11, 4, 10.6f, 24).Limb(cloth, 1, 21, 2.2f, 13, 21, 2.2f).Limb(cloth, 7, 22, 2, 7, 29, 2);
            for (int y = 2; y < 22; y += 4) s.Stroke(-1, 3, y, 11, y + 2.5f);
            s.ResetTransform();
        }
        s.Layer().Lighten(-1).Strand(wax, 2, 1.4f, 15, 19, 12, 24, 13, 28).Strand(wax, 2, 1.4f, 18, 19, 21, 23, 20.5f, 27);
        s.Layer().Tuft(wax, 16.5f, 16.5f, 6, 6, 8, 0.2f).Layer(true).Ball(wax, 16.5f, 16.5f, 3.8f, 3.8f)
            .Stamp(wax, 14, 14, rarity == 3 ? "..4..\n.444.\n44444\n.444.\n..4.." : "4...4\n.4.4.\n..4..\n.4.4.\n4...4");
        return s.Finish();
    }
}
