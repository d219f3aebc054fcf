using static Materials;

/// <summary>What the people carry. What is held is drawn upright and stands upright while the forearm is level.</summary>
public static class Belongings
{
    const int Room = 144, Middle = Room / 2;

    static readonly Ramp paper = Ramp.Of("#ecdcb4"), sail = Ramp.Of("#e86848"), sky = Tailor.sky;

    static readonly (string Name, bool IsHeld, Action<Sketch> Draw)[] all =
    [
        ("list", true, s => s.Flat(0.2f).Shape(paper, -5, -13, 5, -13, 5, 12, -5, 14).Stroke(-2, -3, -8, 3, -8).Stroke(-2, -3, -5, 1, -5)
            .Stroke(-2, -3, -2, 3, -2).Stroke(-2, -3, 1, 2, 1).Stroke(-2, -3, 4, 3, 4).Stroke(-2, -3, 7, 1, 7).Layer().Limb(paper, -6, -13, 2, 6, -13, 2)
            .Layer().Strand(paper, 2, 1.4f, -4, 14, 2, 16, 5, 13)),
        ("map", true, s => s.Flat(0.2f).Shape(paper, -14, -13, 0, -11, 14, -13, 14, 5, 0, 7, -14, 5).Inside().Facet(paper, 2, 0, -13, 14, -13, 14, 7, 0, 7)
            .Strand(Crimson, 0.7f, 0.7f, -10, -7, -5, -9, -2, -4, 3, -6, 7, -2).Patch(Jade, 2, -11, 0, -6, -2, -2, 1, -7, 4)
            .Patch(sky, 2, 5, 1, 11, 0, 11, 4, 6, 4).Layer().Limb(Wood, -14, -13, 1.4f, -14, 6, 1.4f)
            .Limb(Wood, 14, -13, 1.4f, 14, 6, 1.4f)),
        ("baton", true, s => s.Limb(Crimson, 0, 9, 1.7f, 0, -12, 1.7f).Layer().Ball(Gold, 0, -13, 2.6f, 2.6f).Layer().Ball(Gold, 0, 10, 2.2f, 2)),
        ("mug", true, s => s.Strand(Steel, 1.2f, 1.2f, 4, -4, 8, -3, 7, 2, 4, 2).Layer().Shape(Steel, -5, -6, 5, -6, 4.4f, 4, -4.4f, 4).Layer()
            .Ball(Leather, 0, -6, 4.6f, 1.6f)),
        ("hammer", true, s => s.Limb(Wood, 0, 5, 1.3f, 0, -12, 1.3f).Layer().Shape(Steel, -7, -18, 6, -18, 7, -11, -7, -11).Stroke(1, -6, -17, 5, -17)),
        ("ring", true, s => s.Strand(Gold, 1.2f, 1.2f, 0, -8, 3.4f, -6, 3.4f, -2, 0, 0, -3.4f, -2, -3.4f, -6, 0, -8).Layer()
            .Ball(Ramp.Of("#58c8e8"), 0, -9.5f, 2.4f, 2.2f).Stamp(Linen, -1, -11, "4")),
        ("scissors", true, s => s.Blade(Steel, 0, -2, -3.5f, -16, 1.8f, 4).Layer().Blade(Steel, 0, -2, 3.5f, -16, 1.8f, 3).Layer()
            .Strand(Gold, 1, 1, 0, -1, -4, 2, -3, 5, 0, 2).Strand(Gold, 1, 1, 0, -1, 4, 2, 3, 5, 0, 2)),
        ("mallet", true, s => s.Limb(Wood, 0, 5, 1.3f, 0, -10, 1.3f).Layer().Shape(Ramp.Of("#d8a060"), -6, -18, 6, -18, 6, -9, -6, -9)
            .Stroke(-1, -3, -17, -3, -10).Stroke(-1, 3, -17, 3, -10)),
        ("pack", false, s =>
        {
            foreach (var (x, y) in new[] { (-13f, -27f), (-6f, -31f), (2f, -28f) }) s.Layer().Blade(Steel, x + 2, -6, x, y, 2.2f)
                .Limb(Gold, x - 2, -11, 1.2f, x + 6, -11, 1.2f);
            s.Layer().Ball(Steel, -16, -4, 7, 8).Layer().Blob(Leather, -15, -12, -3, -14, 7, -10, 8, 6, 2, 13, -12, 13, -18, 6).Stroke(-1, -16, -4, 6, -4)
                .Layer().Limb(Crimson, -15, -13, 3, 4, -14, 3).Stroke(-1, -9, -16, -9, -11).Stroke(-1, -1, -16, -1, -11).Stamp(Gold, -6, -3, "33\n22");
        }),
        ("ladle", true, s => s.Limb(Wood, 0, 6, 1.1f, 0, -12, 1.1f).Layer().Ball(Steel, 0, -15, 4.2f, 3.6f).Inside().Ball(Ramp.Of("#e8a048"), 0, -16, 3, 1.8f)),
        ("oar", false, s => s.Limb(Wood, 0, 22, 1.5f, 0, -22, 1.5f).Layer().Blob(Ramp.Of("#d8a060"), 0, -38, 4.5f, -33, 4, -20, 0, -17, -4, -20, -4.5f, -33)
            .Inside().Facet(Crimson, 3, -6, -30, 6, -30, 6, -27, -6, -27)),
        ("bees", false, s => s.Stamp(Gold, -16, -12, "w#\n3#3\n..", ('w', "#e8f4ff")).Stamp(Gold, 14, -18, ".w\n3#3", ('w', "#e8f4ff"))
            .Stamp(Gold, 18, -2, "w.\n#3#", ('w', "#e8f4ff"))),
        ("bell", true, s => s.Limb(Wood, 0, 6, 1.5f, 0, 0, 1.5f).Layer().Shape(Gold, -2.5f, -9, 2.5f, -9, 4, -3, 6, 0, -6, 0, -4, -3).Layer()
            .Ball(Gold, 0, 1, 1.6f, 1.4f)),
        ("book", true, s => s.Shape(Crimson, -9, -9, 0, -7, 9, -9, 9, 4, 0, 6, -9, 4).Layer().Shape(paper, -8, -10, 0, -8, 8, -10, 8, 2, 0, 4, -8, 2)
            .Stroke(-1, 0, -8, 0, 4).Stroke(-1, -6, -7, -2, -6).Stroke(-1, -6, -4, -2, -3).Stroke(-1, 2, -6, 6, -7).Stroke(-1, 2, -3, 6, -4)),
        ("loaf", true, s => s.Blob(Ramp.Of("#d88c3c"), -10, -4, -4, -9, 5, -9, 10, -4, 8, 0, -8, 0).Stroke(1, -5, -7, -3, -3).Stroke(1, 0, -8, 2, -3)
            .Stroke(1, 5, -7, 7, -3)),
        ("kite", true, s =>
        {
            s.Strand(Linen, 0.5f, 0.5f, 0, 0, 8, -14, 11, -34).Layer().Shape(sail, 12, -66, 27, -51, 13, -33, 1, -50).Facet(sky, 3, 12, -66, 1, -50, 13, -50)
                .Facet(Gold, 3, 13, -33, 27, -51, 13, -50).Stroke(-1, 12, -66, 13, -33).Stroke(-1, 1, -50, 27, -51);
            s.Layer().Strand(sky, 1.2f, 0.6f, 14, -33, 20, -27, 16, -20, 22, -13).Stamp(Gold, 17, -28, "3.3\n.3.").Stamp(sail, 16, -20, "3.3\n.3.");
        }),
        ("bugle", true, s => s.Limb(Gold, 0, 6, 1.2f, 0, -10, 1.2f).Strand(Gold, 1, 1, 0, 4, 4, 2, 4, -6, 0, -8).Layer()
            .Shape(Gold, -1.5f, -9, 1.5f, -9, 5.5f, -16, -5.5f, -16).Layer().Ball(Leather, 0, -16, 5, 1.5f)),
        ("letter", true, s => s.Shape(Linen, -8, -10, 8, -10, 8, 1, -8, 1).Stroke(-1, -8, -10, 0, -4, 8, -10).Layer().Ball(Crimson, 0, -4, 2, 2)),
        ("bow", false, s => s.Strand(Linen, 0.5f, 0.5f, -2, -17, -2, 17).Layer().Strand(Wood, 1.4f, 1.8f, -3, -18, 4, -12, 5, 0)
            .Strand(Wood, 1.8f, 1.4f, 5, 0, 4, 12, -3, 18).Limb(Leather, 5, -3, 2, 5, 3, 2)),
        ("pickaxe", false, s => s.Limb(Wood, 0, 12, 1.5f, 0, -34, 1.5f).Layer().Strand(Steel, 2.6f, 0.5f, 0, -35, 8, -34, 15, -27)
            .Strand(Steel, 2.6f, 0.5f, 0, -35, -8, -34, -15, -27).Stroke(1, -9, -34, 9, -34)),
    ];

    public static void AddTo(SheetMaker sheet)
    {
        foreach (var (name, isHeld, draw) in all)
        {
            var s = new Sketch(Room, Room, originX: Middle, originY: Middle);
            if (isHeld) s.Turn(90, 0, 0);
            draw(s);
            sheet.Add($"own {name}", s.Finish(), Middle, Middle);
        }
    }
}
