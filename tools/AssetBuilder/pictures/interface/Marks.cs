using static Materials;

/// <summary>The smallest signs: floor map, pointers, arrows, and buttons of pads and keys without letters.</summary>
public static class Marks
{
    /// <summary>
    /// A room of the floor map, 16 x 16, by its open sides: all, all but left, right and bottom, top and bottom, bottom, none.
    /// The map turns it, so its edge is equally light all round.
    /// </summary>
    public static SKBitmap Room(int shape)
    {
        var p = Interface.Blank(16, 16).Box(1, 1, 14, 14, 2, Interface.Ink).Box(2, 2, 12, 12, 1, SKColor.Parse("#888ed0")).Box(3, 3, 10, 10, 1, Interface.Light);
        bool left = shape == 0, right = shape < 3, top = shape is 0 or 1 or 3, bottom = shape < 5;
        if (left) p.Fill(0, 6, 3, 4, Interface.Light);
        if (right) p.Fill(13, 6, 3, 4, Interface.Light);
        if (top) p.Fill(6, 0, 4, 3, Interface.Light);
        if (bottom) p.Fill(6, 13, 4, 3, Interface.Light);
        return p;
    }

    static readonly string[] Places =
    [
        "1", "..333..\n.34443.\n342224.\n3424243\n342224.\n.34443.\n..333..", "..333..\n.34443.\n344444.\n3444443\n344444.\n.34443.\n..333..",
        "3333333\n3222223\n3334333\n3224223\n3222223\n3333333",
        ".33333.\n.3...3.\n3333333\n3224223\n3224223\n3333333", "...3...\n..33...\n..343..\n.34433.\n.34443.\n..343..\n2.222.2",
        "..333..\n...3...\n..343..\n.34443.\n.34443.\n.34443.\n..333..",
        "..333..\n.34443.\n3443443\n3434343\n3443443\n.34443.\n..333..", ".333.\n34443\n34443\n.333.\n.343.\n34443\n34443",
        "...4...\n..444..\n.44444.\n4444444\n.44444.\n..444..\n...4...", "..4..\n..4..\n44444\n..4..\n..4..",
    ];

    /// <summary>What lies in a room: 1 portal, 2 summoning, 3 chest, 4 sealed chest, 5 rest, 6 potion, 7 shop, 8 person, 9 the hero, 10 item.</summary>
    public static SKBitmap Place(int kind)
    {
        Ramp[] colors = [Steel, Effects.Frost, Gems.Of(3), Gold, Rarities[2], Effects.Flame, Crimson, Gold, Jade, Gold, Linen];
        return new Sketch(9, 9).Stamp(colors[kind], 1, 1, Places[kind]).Finish();
    }

    /// <summary>Turned by quarters: 0 right, 1 down, 2 left, 3 up.</summary>
    public static SKBitmap Arrow(int quarter) => new Sketch(14, 14).Turn(quarter * 90, 7, 7).Facet(Gold, 3, 4, 2, 11.5f, 7, 4, 12)
        .Facet(Gold, quarter is 0 or 1 ? 4 : 2, 4, 2, 11.5f, 7, 4, 7).Finish();

    static readonly Ramp Unlit = Ramp.Of("#4c4c74", 0.6);

    /// <summary>Where the hero heads, drawn on the ground: light without a line, so that nobody takes it for a thing that lies there.</summary>
    public static SKBitmap Heading() => Glow.Paint(16, 22, (x, y) =>
    {
        float depth = x + MathF.Abs(y) * 0.7f - 7;
        return depth > 0 || depth < -7 || MathF.Abs(y) > 9 ? default : SKColors.White.WithAlpha((byte)(depth > -4.5f ? 225 : 90));
    });

    /// <summary>One of the four face buttons of a gamepad, told by its place: 0 below, 1 right, 2 left, 3 above.</summary>
    public static SKBitmap Face(int button)
    {
        Ramp[] lit = [Jade, Crimson, Blue, Gold];
        var s = new Sketch(26, 26);
        (int X, int Y)[] places = [(13, 20), (20, 13), (6, 13), (13, 6)];
        for (int i = 0; i < 4; i++)
            s.Layer().Ball(i == button ? lit[i] : Unlit, places[i].X, places[i].Y, i == button ? 4.8f : 3.4f, i == button ? 4.8f : 3.4f);
        return s.Finish();
    }

    /// <summary>A shoulder button with its letter, 0 left or 1 right; deep is the trigger behind it, which has a 2 as well.</summary>
    public static SKBitmap Shoulder(int side, bool deep)
    {
        var s = new Sketch(28, 20).Turn(0, 14, 10, side == 0 ? 1 : -1);
        s.Layer().Blob(Unlit, 3, 18, 4, 12, 10, 10, 25, 10, 25, 18).Layer();
        if (deep) s.Blob(Gold, 6, 16, 6, 6, 10, 1.5f, 19, 1.5f, 19, 16);
        else s.Blob(Gold, 3, 14, 5, 7, 11, 4, 24, 4, 24, 14);
        string[] letter = side == 0 ? ["##..", "##..", "##..", "##..", "##..", "####"] : ["###.", "#.##", "#.##", "###.", "#.##", "#.##"];
        string[] two = [".###.", "....#", "....#", "..##.", ".#...", ".####"];
        return s.Stamp(Gold, deep ? 8 : 13, 6, string.Join('\n', deep ? letter.Zip(two, string.Concat) : letter)).Finish();
    }

    /// <summary>One of the two small buttons in the middle of a gamepad: 0 left or 1 right.</summary>
    public static SKBitmap Middle(int side)
    {
        var s = new Sketch(26, 20).Blob(Ramp.Of("#7e7eb0", 0.6), 2, 16, 3, 7, 6, 3, 20, 3, 23, 7, 24, 16, 21, 18, 17, 13.5f, 9, 13.5f, 5, 18);
        for (int i = 0; i < 2; i++) s.Layer().Ball(i == side ? Gold : Unlit, i == 0 ? 9 : 17, 8, i == side ? 3.4f : 2, i == side ? 2.9f : 1.5f);
        return s.Finish();
    }

    public static SKBitmap Stick() =>
        new Sketch(26, 26).Ball(Unlit, 13, 13, 11, 11).Layer().Ball(Linen, 13, 12, 7, 7).Layer(true).Ball(Linen, 13, 12, 4.5f, 4.5f).Finish();

    /// <summary>N, E and W for places that nobody has seen yet.</summary>
    public static SKBitmap Letter(int letter)
    {
        string[] maps = ["44...44\n444..44\n4444.44\n44.4444\n33..333\n33...33\n33...33", "444444\n44....\n44....\n44444.\n33....\n33....\n333333",
            "44...44\n44...44\n44...44\n44.4.44\n3333333\n333.333\n33...33"];
        Ramp[] inks = [Crimson, Gold, Gems.Of(1)];
        return new Sketch(9, 9).Stamp(inks[letter], 1, 1, maps[letter]).Finish();
    }
}
