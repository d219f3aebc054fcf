using static Materials;

/// <summary>How an imp hangs in the air: wings up (1) or down (-1), clockwise degrees, a shift (right) and the height over the ground.</summary>
public readonly record struct ImpPose(float Flap, float Air = 6, float Lean = 0, float Arm = 0, float Weapon = -24, float Tail = 0, float X = 0, Mood Mood = Mood.Calm);

/// <summary>A small devil with a fork. It looks to the right; the ground is at (0, 0).</summary>
public static class Imp
{
    static readonly Ramp skin = Ramp.Of("#b45cd8"), wing = Ramp.Of("#d84860"), steel = Steel;

    const int width = 116, height = 108, feetX = 56, feetY = 88;

    static SKBitmap Draw(ImpPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(p.Lean, 0, -18).Layer();

        Wing(Whole(), 5, 1, p.Flap);
        Whole().Turn(p.Tail, -4, -10).Strand(skin, 1.7f, 0.9f, -4, -10, -13, -3, -21, -7, -20, -12).Facet(skin, 2, -24, -10, -20, -17.5f, -16, -10);
        Whole().Limb(skin, 3, -8, 2.1f, 5 - p.Lean * 0.1f, -2, 1.7f).Limb(skin, -2, -7, 2.1f, -3 - p.Lean * 0.1f, -1, 1.7f);
        Whole().Limb(skin, 4, -15, 1.9f, 9, -11, 1.8f).Ball(skin, 9.5f, -10.5f, 2.2f, 2.2f);
        Wing(Whole(), -5, -1, p.Flap);
        Whole().Ball(skin, 0, -12, 6.5f, 7).Inside().Patch(skin, 4, 1, -15, 4.5f, -13, 3.5f, -7, -1, -7);

        Whole().Strand(Linen, 2.6f, 0.4f, -7, -33, -12, -39, -9, -46).Stroke(-1, -10, -36, -11, -41).Layer()
            .Strand(Linen, 2.6f, 0.4f, 7, -34, 13, -39, 11, -46);
        Whole().Strand(skin, 2.6f, 0.4f, -10, -26, -15, -28, -18, -33).Strand(skin, 2.2f, 0.4f, 11, -27, 15, -29, 17, -33);
        Whole().Flat(0.4f).Blob(skin, 0, -38, 9, -34, 11.5f, -25, 6, -17.5f, -1, -16.5f, -8, -19.5f, -11.5f, -27, -8, -35);
        s.Stamp(skin, -3, -30, p.Mood switch
        {
            Mood.Hurt => "##......##\n..##..##..\n##......##\n..........\n..........\n..#####...\n..#rrr#...\n..#####...",
            Mood.Angry => "##......##\n###....###\n#wk#..#kw#\n.ww....ww.\n..........\n.########.\n.#w#ww#w#.\n..######..",
            _ => "##......##\n#w##..##w#\n.wk#..#kw.\n.ww....ww.\n..........\n#........#\n.########.\n..w....w..",
        }, ('w', "#fff6a0"), ('k', "#5a1030"), ('r', "#ff8a94"));
        s.Flat(0);

        Sketch Near() => Whole().Turn(p.Arm, -5, -15);
        Near().Turn(p.Weapon + 24 - p.Arm - p.Lean, -10, -10);
        s.Limb(Wood, -7, -2, 1.1f, -19, -28, 1.1f).Layer().Strand(steel, 1.4f, 0.5f, -18, -26, -23, -26, -25, -35)
            .Strand(steel, 1.4f, 0.5f, -18, -26, -14, -29, -17, -38).Blade(steel, -18.5f, -27, -22.5f, -39, 1.5f);
        Near().Limb(skin, -5, -15, 2.1f, -9.5f, -11, 1.9f).Ball(skin, -10, -10, 2.5f, 2.5f);
        return s.Finish();
    }

    // Skin between three fingers; the lower edge is scalloped.
    static void Wing(Sketch s, float x, float side, float flap) => s.Turn(-side * flap * 30, x, -20)
        .Facet(wing, 2, x, -18, x + side * 6, -33, x + side * 24, -41, x + side * 21, -32, x + side * 26, -26, x + side * 18, -25, x + side * 16, -18,
        x + side * 9, -21)
        .Facet(wing, 3, x, -18, x + side * 6, -33, x + side * 24, -41, x + side * 9, -31)
        .Facet(wing, 1, x, -18, x + side * 9, -21, x + side * 16, -18, x + side * 11, -24)
        .Stroke(2, x + side * 2, -22, x + side * 26, -27).Stroke(2, x + side * 2, -21, x + side * 16, -19);

    public static void AddTo(SheetMaker sheet)
    {
        ImpPose still = new(0), raised = new(1.3f, 10, -20, 96, -84, 34, -5, Mood.Angry), struck = new(-0.9f, 3, 34, -112, 94, -34, 9, Mood.Angry);
        new FlipBook<ImpPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, (new(1, 5, Tail: -6), 7), (new(0.2f, 6.5f), 6), (new(-0.8f, 8, Tail: 8), 7), (new(-0.2f, 7, Tail: 4), 6))
            .Add("Run", true, (new(1, 5, 16, 10, Tail: 10), 5), (new(0, 7, 18, 14, Tail: 16), 4), (new(-1, 9, 20, 10, Tail: 20), 5),
                (new(-0.2f, 7, 18, 6, Tail: 14), 4))
            .Add("Damage", false, (new(1, 8, -22, 40, -80, -20, -2, Mood.Hurt), 6), (new(0.7f, 7, -34, 60, -110, -30, -3, Mood.Hurt), 14),
                (new(-0.4f, 6, -8, Mood: Mood.Hurt), 6))
            .Add("Die", false, (new(1, 8, -34, 60, -110, -30, -3, Mood.Hurt), 8), (new(0.9f, 8, -70, 80, -150, -40, -4, Mood.Hurt), 24))
            // Strikes on frame 34.
            .Add("Attack", false, (still with { Air = 8, Lean = -8, Arm = 40, Weapon = -50 }, 6), (raised, 9),
                (raised with { Flap = 0.5f, Air = 13 }, 9), (raised with { Flap = 1.5f, Air = 15, Lean = -27, Weapon = -92, X = -7 }, 8),
                (raised with { Lean = 0, Arm = 170, Weapon = 10, Air = 10, X = 2 }, 2), (struck, 5),
                (struck with { Flap = 0.3f, Lean = 40, Weapon = 112, X = 10 }, 12), (new(-0.6f, 5, 10, -40, 100, 0, 4), 6), (still, 5));
    }
}
