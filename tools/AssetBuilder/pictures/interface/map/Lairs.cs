using static Materials;

/// <summary>The gates behind which the keepers of the lanterns wait, 56 x 52 like all places of the world map. Over each hangs what its keeper is known by.</summary>
public static class Lairs
{
    static readonly Ramp black = Ramp.Of("#2c2438", 0.6), moss = Ramp.Of("#5ca848"), ice = Ramp.Of("#9cd0f0"), wing = Ramp.Of("#b088d8"), roof = Ramp.Of("#4c9c84");

    /// <summary>By the name of its number: the ground, the rock, the light inside, and the sign, which stands on 28, 20.</summary>
    static readonly (string Boss, Ramp Ground, Ramp Rock, Ramp Light, Action<Sketch> Sign)[] all =
    [
        ("GlasslandBoss", Ramp.Of("#80ba50", 0.5), Stone, Gold, Hill),
        ("SnowBoss", Ramp.Of("#c0d0e8", 0.5), Ramp.Of("#7c90b8"), ice, Wheel),
        ("VolcanoBoss", Ramp.Of("#74585c", 0.5), Ramp.Of("#54444c"), Effects.Flame, Kettle),
        ("WastelandBoss", Ramp.Of("#d0a468", 0.5), Ramp.Of("#b07850"), Gold, Kite),
        ("FortBoss", Ramp.Of("#a09480", 0.5), Ramp.Of("#8c8490"), Blue, Helmet),
        ("BattleFieldBoss", Ramp.Of("#9c8458", 0.5), Ramp.Of("#6c5c68"), Gold, Lantern),
        ("MysticForestBoss", Ramp.Of("#4c9890", 0.5), Ramp.Of("#5c64a0"), wing, Moth),
        ("FortBoss2", Ramp.Of("#8cac7c", 0.5), Ramp.Of("#a89c98"), Crimson, Door),
    ];

    public static void AddTo(SheetMaker sheet)
    {
        foreach (var (boss, ground, rock, light, sign) in all)
        {
            var s = new Sketch(56, 52).Flat(0.4f).Ball(ground, 28, 43, 26, 7.5f).Flat(0);
            s.Layer().Shape(rock, 7, 46, 10, 18, 18, 12, 38, 12, 46, 18, 49, 46).Stroke(-1, 12, 24, 15, 44).Stroke(-1, 44, 24, 41, 44);
            s.Layer().Blob(black, 16, 47, 16, 30, 28, 23, 40, 30, 40, 47).Inside().Patch(light, 0, 19, 48, 21, 37, 28, 31, 35, 37, 37, 48)
                .Patch(light, 2, 22, 48, 24, 40, 28, 36, 32, 40, 34, 48).Patch(light, 3, 25, 48, 26, 43, 28, 41, 30, 43, 31, 48);
            sign(s);
            sheet.Add($"lair{boss}", s.Finish(), 28, 43);
        }
    }

    static void Hill(Sketch s) => s.Layer().Blob(Stone, 17, 21, 17, 11, 28, 7, 39, 11, 39, 21, 28, 24).Stamp(Gold, 22, 14, "34......34\n23......23")
        .Layer().Tuft(moss, 28, 7.5f, 11, 4.6f, 8);

    static void Wheel(Sketch s)
    {
        s.Layer().Ball(Linen, 28, 13, 11, 11).Inside().Lighten(-1).Ball(ice, 28, 13, 8, 8).Lighten(0);
        s.Facet(Steel, 1, 27, 5, 29, 5, 29, 21, 27, 21).Facet(Steel, 1, 20, 12, 36, 12, 36, 14, 20, 14).Ball(Steel, 28, 13, 2.4f, 2.4f);
        foreach (int x in new[] { 20, 28, 36 }) s.Layer().Strand(ice, 1.8f, 0.4f, x, 22, x, 29 - x % 3 * 2);
    }

    static void Kettle(Sketch s) => s.Layer().Strand(Steel, 1.3f, 1.3f, 20, 12, 22, 4, 28, 2, 34, 4, 36, 12).Layer().Strand(Crimson, 2.6f, 1.6f, 20, 18, 14, 13, 12, 9)
        .Layer().Blob(Crimson, 18, 20, 18, 12, 28, 8, 38, 12, 38, 20, 28, 23).Layer().Ball(Gold, 28, 8, 2, 1.8f);

    static void Kite(Sketch s) => s.Layer().Strand(Linen, 0.8f, 0.6f, 28, 22, 34, 26, 40, 24, 45, 28).Layer().Shape(Crimson, 28, 1, 39, 10, 28, 24, 17, 10).Inside()
        .Facet(Blue, 3, 28, 1, 17, 10, 28, 10).Facet(Gold, 3, 28, 10, 39, 10, 28, 24).Stamp(black, 24, 9, "1...1\n1...1");

    static void Helmet(Sketch s) => s.Layer().Strand(Linen, 2.6f, 1, 28, 6, 36, 1, 43, 7, 43, 14).Layer().Blob(Blue, 19, 22, 18, 12, 28, 4, 38, 12, 37, 22)
        .Layer(true).Facet(black, 0, 21, 13, 36, 13, 36, 16, 21, 16).Facet(Gold, 3, 27, 5, 30, 5, 30, 22, 27, 22);

    static void Lantern(Sketch s) => s.Layer().Blob(Effects.Holy, 20, 11, 36, 11, 35, 22, 21, 22).Stamp(black, 23, 14, "11...11\n11...11").Layer()
        .Shape(roof, 28, 3, 40, 12, 16, 12).Layer().Facet(roof, 2, 19, 21, 37, 21, 35, 25, 21, 25).Layer().Ball(Gold, 28, 3, 2, 1.8f);

    static void Moth(Sketch s)
    {
        foreach (int side in new[] { -1, 1 }) s.Layer().Blob(wing, 28, 12, 28 + side * 8, 4, 28 + side * 19, 3, 28 + side * 18, 13, 28 + side * 9, 21, 28, 18)
            .Layer(true).Ball(Gold, 28 + side * 12, 9, 2.6f, 2.6f);
        s.Layer().Blob(Linen, 25, 8, 28, 6, 31, 8, 31, 20, 28, 24, 25, 20).Stamp(black, 26, 10, "1.1").Layer().Strand(Gold, 0.8f, 0.5f, 27, 7, 24, 3, 22, 1)
            .Strand(Gold, 0.8f, 0.5f, 29, 7, 32, 3, 34, 1);
    }

    static void Door(Sketch s) => s.Layer().Shape(Crimson, 20, 24, 20, 6, 24, 2, 32, 2, 36, 6, 36, 24).Stroke(-1, 25, 3, 25, 24).Stroke(-1, 31, 3, 31, 24).Inside()
        .Facet(Steel, 3, 20, 8, 36, 8, 36, 9.5f, 20, 9.5f).Facet(Steel, 3, 20, 18, 36, 18, 36, 19.5f, 20, 19.5f).Layer().Ball(Gold, 33, 14, 1.6f, 1.6f);
}
