using static Materials;

/// <summary>Heads, mouths and eyes. They look to the right and share the neck as pivot.</summary>
public static class Faces
{
    public static readonly Ramp[] Skins = [Skin, Ramp.Of("#e8a878", 0.8), Ramp.Of("#a86c4c", 0.8), Ramp.Of("#f0d0c0", 0.8)];

    /// <summary>A piece of the head on a canvas with room around it, in the coordinates of the head's own 40 x 40.</summary>
    public static Sketch Canvas() => new(80, 88, originX: 22, originY: 28);

    public static Piece OnNeck(Sketch s, bool line = true) => new(s.Finish(line), 22 + 18, 28 + 29);

    /// <summary>The mouth is closed, or open to speak.</summary>
    public static Piece Head(Ramp skin, bool open) => OnNeck(Mouth(Plain(skin), skin, open));

    /// <summary>A head to draw on.</summary>
    public static Sketch Plain(Ramp skin) => Canvas().Flat(0.5f)
        .Blob(skin, 18.5f, 6.3f, 25.5f, 8.5f, 29.5f, 18, 28.5f, 25, 24, 29.5f, 18, 29.5f, 12, 26, 9, 17.5f, 11.5f, 8.7f)
        .Stamp(skin, 15, 23, "bb........bb", ('b', Blush(skin)));

    public static Sketch Mouth(Sketch s, Ramp skin, bool open) =>
        s.Stamp(skin, 21, 25, open ? "####\n#rr#\n.##." : "...0\n000.", ('r', "#e86a70"));

    static string Blush(Ramp skin) => Ramp.Mix(skin.Tones[2], SKColor.Parse("#f0606c"), 0.32).ToString();

    /// <summary>
    /// Eyes sit low on the face and far apart from the brow; a dark heart, one light above, colour below. They are drawn in the hair's red,
    /// which the game turns to any colour. The third set is closed: it is also every eye's blink.
    /// </summary>
    public static readonly string[] Eyes =
    [
        """
        .###..###.
        #0w0..0w0.
        .m00..m00.
        .mm0..mm0.
        ..l....l..
        """,
        """
        .###..###.
        #w00..w00#
        .w0w..w0w.
        .0mm..0mm.
        .0ll..0ll.
        """,
        """
        ..........
        ..........
        #..#..#..#
        .##....##.
        """,
        """
        ##.....###
        .###..##..
        .w00..w00.
        .0m0..0m0.
        """,
        """
        .###..###.
        #0w0..0w0.
        .0w0..0w0.
        .000..000.
        .0m0..0m0.
        .ll....ll.
        """,
        """
        ..........
        ####..####
        .000..000.
        .mm0..mm0.
        ..l....l..
        """,
        """
        ..........
        .##....##.
        #..#..#..#
        ..........
        """,
        """
        ..........
        ####..####
        .00w..00w.
        .0mm..0mm.
        .ll....ll.
        """,
    ];

    /// <summary>Something hurts: eyes pressed together, and a cry where the smile was.</summary>
    public static Piece Wince() => OnNeck(Canvas().Stamp(Hair, 16, 19, "##......##\n..##..##..\n##......##").Stamp(Hair, 21, 25, "####\n####\n.##."), false);

    public static Piece Eye(int kind) =>
        OnNeck(Canvas().Stamp(Hair, 16, 18, Eyes[kind], ('w', "#ffffff"), ('m', "#c8404a"), ('l', "#f9a094")), false);
}
