using static Materials;

/// <summary>Faces that life has drawn on. They follow the four plain ones, and each has a mouth to speak with.</summary>
public static class FolkFaces
{
    static readonly Ramp ash = Ramp.Of("#d8d4dc", 0.8), iron = Ramp.Of("#8c8894"), bark = Ramp.Of("#6c4434"), coal = Ramp.Of("#4c4058"),
        rust = Ramp.Of("#a8604c");

    static readonly (Ramp Skin, Action<Sketch, Ramp> Life)[] faces =
    [
        (Faces.Skins[1], (s, skin) => Beard(Brows(s, bark), bark, 4)), // Goriath
        (Skin, (s, skin) => Freckles(s, skin)), // Lita
        (Skin, (s, skin) => Whiskers(Brows(Old(s, skin), ash), ash, 5)), // Labos
        (Faces.Skins[1], (s, skin) => Beard(Brows(Old(s, skin), ash), ash, 1.6f)), // Relic
        (Faces.Skins[1], (s, skin) => Stubble(Brows(Old(s, skin), iron), "#9c8c88")), // Ittetu
        (Skin, (s, skin) => Curls(s, coal)), // Corvin
        (Skin, (s, skin) => Old(s, skin)), // Hanne
        (Faces.Skins[1], (s, skin) => Stubble(s, "#a87c60").Stamp(soot, 12, 21, "11.\n.11").Stamp(soot, 26, 16, "1\n1")), // Kobb
        (Skin, (s, skin) => Old(s, skin).Stamp(skin, 14, 22, "pp.........pp\npp.........pp", ('p', "#f4a090"))), // Marga
        (Faces.Skins[1], (s, skin) => Old(s, skin)), // Tilda
        (Skin, (s, skin) => Freckles(s, skin)), // Mirko
        (Skin, (s, skin) => Whiskers(Old(s, skin), rust, 4).Stamp(skin, 24, 21, "nn\nnn", ('n', "#e88878"))), // Bruno
        (Faces.Skins[3], (s, skin) => s.Stamp(coal, 14, 17, "111111.111111\n1....1.1....1\n1....111....1\n1....1.1....1\n1....1.1....1\n.1111...1111.")),
            // Hedda
        (Faces.Skins[2], (s, skin) => s.Stamp(Linen, 13, 21, "33.\n.33").Stamp(Linen, 27, 15, "3\n3")), // Perrin
        (Faces.Skins[2], (s, skin) => Freckles(s, skin)), // Sanna
        (Faces.Skins[1], (s, skin) => Old(s, skin).Stamp(Jade, 13, 22, "22..........2\n.22........22")), // Ylva
        (Skin, (s, skin) => Curls(s, bark).Stamp(bark, 22, 27, "22\n21")), // Ruben
        (Skin, (s, skin) => Brows(Old(s, skin), ash).Blob(ash, 10, 17, 13, 18, 14.5f, 23, 15, 28, 11, 27, 9, 21)), // Ansel
    ];

    static Ramp soot => Ramp.Of("#6c6068");

    public static int Count => faces.Length;

    public static Piece Draw(int kind, bool open)
    {
        var (skin, life) = faces[kind];
        var s = Faces.Plain(skin);
        life(s, skin);
        return Faces.OnNeck(Faces.Mouth(s, skin, open));
    }

    // Lines beside the eyes and the mouth; none below an eye, where it would be a tear.
    static Sketch Old(Sketch s, Ramp skin) => s.Stamp(skin, 12, 19, "1\n.\n1").Stamp(skin, 19, 25, "1\n1").Stamp(skin, 15, 12, "1111..111");

    static Sketch Freckles(Sketch s, Ramp skin) => s.Stamp(skin, 15, 22, "1.1......1.1\n.1........1.");

    static Sketch Stubble(Sketch s, string shade) => s.Stamp(Skin, 14, 24, "s.s..........\n.s.s......s.s\ns.s.s.s.s.s..\n.s.s.s.s.s...\n..s.s.s.s....", ('s', shade));

    static Sketch Brows(Sketch s, Ramp hair) => s.Stamp(hair, 15, 15, ".222...222.\n2221...1222");

    /// <summary>From ear to ear, so long below the chin.</summary>
    static Sketch Beard(Sketch s, Ramp hair, float down) => s.Layer(true)
        .Blob(hair, 10, 18, 12.5f, 20, 15, 23.5f, 19, 22.5f, 24, 23, 27.5f, 22.5f, 29.4f, 20, 29.4f, 26, 26, 29.5f + down, 20, 31 + down, 13, 28 + down / 2, 9.5f, 23)
        .Stroke(-1, 15, 26, 17, 29 + down).Stroke(-1, 24, 27, 23, 29.5f + down).Stroke(1, 13, 23, 14, 27);

    /// <summary>A moustache that hangs down on both sides.</summary>
    static Sketch Whiskers(Sketch s, Ramp hair, float down) => s.Layer(true)
        .Strand(hair, 2.7f, 0.6f, 23.5f, 24, 18, 24.5f, 14, 24 + down).Strand(hair, 2.7f, 0.6f, 23.5f, 24, 28, 24, 31, 22.5f + down).Stroke(1, 22, 23, 18, 23.6f);

    /// <summary>A waxed moustache with its ends up.</summary>
    static Sketch Curls(Sketch s, Ramp hair) => s.Stamp(hair, 17, 21, "2.........2\n2.........2\n22.22.22.22\n.2222.2222.");
}
