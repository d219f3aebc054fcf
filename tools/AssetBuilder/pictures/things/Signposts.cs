using static Materials;

/// <summary>Boards beside doorways that say what the room is for, in pictures: even goblins can't read.</summary>
public static class Signposts
{
    static readonly Ramp paper = Ramp.Of("#ecdcb4", 0.7);

    /// <summary>The way on, a fire, a purse, a bottle, a star.</summary>
    static readonly (Ramp Ramp, string Map)[] signs =
    [
        (Blue, "..2222...\n.23..32..\n23.22.32.\n2.2..2.2.\n2.2.22.2.\n2.32..32.\n23.3333..\n.23......\n..2222..."),
        (Effects.Flame, "....1....\n...11....\n...121...\n..1221.1.\n.12321.1.\n.1233211.\n.1233321.\n.1234321.\n..12321.."),
        (Gold, "...1.1...\n...111...\n....1....\n...121...\n..12221..\n.1234321.\n.1223221.\n.1222221.\n..11111.."),
        (Crimson, "...111...\n....1....\n....1....\n...1.1...\n..1...1..\n.1.....1.\n.1222221.\n.1232221.\n..11111.."),
        (Gold, "....1....\n....2....\n...131...\n.1123211.\n..12321..\n...131...\n..12.21..\n..1...1..\n........."),
    ];

    public static int Count => signs.Length;

    public static SKBitmap Of(int kind)
    {
        var s = new Sketch(32, 44).Flat(0.3f);
        s.Limb(Wood, 7, 6, 1.9f, 7, 42, 1.9f).Layer().Limb(Wood, 5, 8, 1.5f, 29, 8, 1.5f);
        foreach (int x in new[] { 13, 26 }) s.Layer(true).Limb(Leather, x, 9, 0.6f, x, 13, 0.6f);
        s.Layer().Shape(Wood, 10, 12, 30, 12, 30, 29, 10, 29).Inside().Facet(paper, 3, 12, 14, 28, 14, 28, 27, 12, 27).Facet(paper, 2, 12, 26, 28, 26, 28, 27, 12, 27);
        return s.Stamp(signs[kind].Ramp, 16, 16, signs[kind].Map).Finish();
    }
}
