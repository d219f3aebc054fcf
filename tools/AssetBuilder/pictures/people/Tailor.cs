/// <summary>Cloths, cuts and hats that clothes are made from.</summary>
public static class Tailor
{
    public static readonly Ramp
        moonlight = Ramp.Of("#f0e2c4"), night = Ramp.Of("#40509c"), olive = Ramp.Of("#7c9050"), dusk = Ramp.Of("#7c94a8"), moss = Ramp.Of("#587848"),
        slate = Ramp.Of("#40586c"), straw = Ramp.Of("#dcb468"), wine = Ramp.Of("#a83c48"), mustard = Ramp.Of("#cc9438"), fur = Ramp.Of("#e4d4c0"),
        soot = Ramp.Of("#4c4454"),
        indigo = Ramp.Of("#3c5478"), hide = Ramp.Of("#8c5c3c"), plum = Ramp.Of("#98487c"), ink = Ramp.Of("#50386c"), denim = Ramp.Of("#5888b4"),
        brick = Ramp.Of("#c85c48"), clay = Ramp.Of("#c07848"), ochre = Ramp.Of("#d09850"),
        oilskin = Ramp.Of("#ecc040"), cream = Ramp.Of("#f0e4c8"), toll = Ramp.Of("#2c6c70"), heather = Ramp.Of("#8c7ca8"), poppy = Ramp.Of("#f07840"),
        pine = Ramp.Of("#3c6c54"), bell = Ramp.Of("#c83c54"), post = Ramp.Of("#4878c0"), sky = Ramp.Of("#58a0c0");

    // Torsos by their cut. The belt lies at y 13, the hem of what is long at 22.
    public static Sketch Shirt(Sketch s, Ramp cloth, float wide = 0) => s.Blob(cloth, 12, 4, 16 + wide / 2, 5, 17 + wide, 10, 17.5f + wide, 17, 12, 18.5f,
        6.5f - wide, 17, 7 - wide, 10, 8 - wide / 2, 5);

    public static Sketch Gown(Sketch s, Ramp cloth, float wide, float waist = 0) => s
        .Blob(cloth, 12, 4, 16, 5, 17.5f + waist, 12, 12 + wide, 21.5f, 12, 22.5f, 12 - wide, 21.5f, 6.5f - waist, 12, 8, 5)
        .Stroke(-1, 8, 14, 6, 21).Stroke(-1, 16, 14, 18, 21);

    public static Sketch Coat(Sketch s, Ramp cloth, float wide = 0) => s
        .Blob(cloth, 12, 4, 17, 5, 18 + wide, 11, 20.5f + wide, 21.5f, 15, 21.5f, 13.5f, 18, 10, 22, 4.5f - wide, 21, 6 - wide, 11, 7, 5)
        .Stroke(-1, 8, 14, 6, 21);

    public static Sketch Apron(Sketch s, Ramp cloth, float wide = 0) => s.Layer(true)
        .Blob(cloth, 9.5f, 7.5f, 16, 7.5f, 17 + wide, 12, 18.5f + wide, 20, 13, 21.5f, 8 - wide, 20, 9 - wide, 12).Inside()
        .Facet(cloth, 1, -4, 12, 28, 12, 28, 13, -4, 13);

    public static Sketch Belt(Sketch s, Ramp leather, float y = 13) => s.Inside().Facet(leather, 2, -6, y, 30, y, 30, y + 2, -6, y + 2);

    public static Sketch Scarf(Sketch s, Ramp wool) => s.Layer().Blob(wool, 6, 5, 12, 7, 18, 5, 18.5f, 8, 13, 10.5f, 6, 8.5f);

    /// <summary>A broad brim across the brow, and what sits on it.</summary>
    public static Sketch Brim(Sketch s, Ramp felt, float out1 = 0) => s.Layer()
        .Blob(felt, -out1, 16.5f, 8, 12, 19, 10.5f, 30, 8.5f, 39 + out1, 10.5f, 32, 13.5f, 18, 15, 7, 18.5f).Stroke(1, 4, 15.5f, 18, 12.5f, 33, 11);

    public static Sketch Crown(Sketch s, Ramp felt, float high = 0) => s
        .Blob(felt, 17, 0.5f - high, 27, 3 - high, 32, 10, 18, 13, 4, 16, 4, 8 - high / 2, 8, 2.5f - high);

    /// <summary>A stiff cap with a peak over the eyes and a badge.</summary>
    public static Sketch PeakedCap(Sketch s, Ramp cloth, Ramp badge) => s
        .Blob(cloth, 4, 6, 10, 0, 20, -2, 31, 0, 33, 5, 32, 10, 18, 12.5f, 5, 16).Stroke(-1, 6, 7, 18, 3, 32, 5)
        .Inside().Facet(badge, 2, 0, 13.5f, 18, 9, 40, 7, 40, 9, 18, 11, 0, 15.5f)
        .Layer().Blob(Ramp.Of("#3c3850"), 15, 12, 24, 9.8f, 33, 8.6f, 37, 11.5f, 30, 13.5f, 20, 14.5f).Stroke(1, 20, 11.5f, 33, 10)
        .Layer().Ball(badge, 21, 4.5f, 2.6f, 2.6f).Stamp(badge, 20, 3, "43\n32");

    /// <summary>A kerchief tied behind the head.</summary>
    public static Sketch Kerchief(Sketch s, Ramp cloth, string dots) => s
        .Strand(cloth, 2.4f, 0.5f, 8, 18, 2, 20, -1, 25).Layer().Blob(cloth, 18, 1.5f, 28, 4, 32.5f, 12, 20, 12.5f, 12, 17, 7, 22, 3, 15, 6, 5)
        .Stroke(-1, 18, 5, 11, 10, 8, 18).Stamp(cloth, 11, 6, "d....d....d\n...........\n..d....d...", ('d', dots));
}
