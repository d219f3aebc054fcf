/// <summary>How the regions dye what is rare: with which hue, how strong and how light. Gold, linen and lines stay.</summary>
static class Dyes
{
    const double Faint = 0.045, Dark = 0.3, Violet = 290, Spread = 0.25; // of the undyed, and what is left of the other colours beside it

    static readonly (double Hue, double Strength, double Light)[] all =
    [
        (235, 0.85, 0.05), // frost
        (18, 1.05, -0.02), // embers
        (72, 0.75, 0.04), // sand
        (150, 0.8, -0.03), // moss
        (290, 0.25, -0.08), // iron
    ];

    public static int Count => all.Length;

    public static SKBitmap Of(int dye, SKBitmap plain)
    {
        var (hue, strength, light) = all[dye];
        var dyed = plain.Copy();
        dyed.Pixels = Array.ConvertAll(plain.Pixels, pixel =>
        {
            if (pixel.Alpha == 0) return pixel;
            var (l, c, h) = Ramp.Lch(pixel);
            bool isGold = h is > 45 and < 105;
            double aside = ((h - Violet) % 360 + 540) % 360 - 180;
            return c < Faint || l < Dark || isGold ? pixel
                : Ramp.FromLch(Math.Clamp(l + light, 0, 1), c * strength, hue + aside * Spread).WithAlpha(pixel.Alpha);
        });
        return dyed;
    }
}
