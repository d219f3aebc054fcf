using static Materials;

/// <summary>A lion of stone with curls of jade that once guarded a gate. It looks to the right.</summary>
public static class Guardian
{
    static readonly Ramp stone = Ramp.Of("#b4a898"), jade = Ramp.Of("#48a890"), claw = Linen;

    const int width = 156, height = 112, feetX = 74, feetY = 96;

    static SKBitmap Draw(BeastPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        Sketch Whole() => s.Still().Move(p.X, -p.Air).Layer();
        Sketch Upper() => Whole().Move(0, p.Crouch * 4).Turn(p.Lean, -12, -14);

        Leg(Whole().Turn(-p.Step, -12, -18), -11, p.Crouch);
        Leg(Upper().Turn(p.Step * 0.9f, 17, -20), 18, p.Crouch * 0.4f);
        // A tail like a flame.
        Upper().Turn(p.Tail, -24, -26);
        foreach (var (x, y, r) in new[] { (-36f, -52f, 4.4f), (-42f, -42f, 4.4f), (-34f, -40f, 5f) }) s.Layer(true)
            .Lock(jade, r, 0.5f, -24, -26, -32, -32, x, y);
        Upper().Blob(stone, -18, -33, -4, -34, 12, -36, 24, -30, 24, -17, 12, -12, -6, -13, -20, -11, -28, -18, -27, -28).Stroke(-1, -8, -32, -10, -14)
            .Stroke(1, -20, -30, -6, -32);
        s.Stamp(jade, -20, -28, ".33.\n3..3\n3.33\n3...\n.333").Stamp(jade, -4, -27, ".33.\n3..3\n33.3\n...3\n333.");
        Leg(Whole().Turn(p.Step, -18, -18), -20, p.Crouch);

        Sketch Head() => Upper().Turn(p.Head, 16, -32);
        // Rows of curls, then the face.
        Head();
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(2.7f + i * 0.44f);
            s.Layer(true).Ball(jade, 20 + 15 * cos, -39 + 15 * sin, 5.2f, 5);
            s.Stamp(jade, (int)(20 + 15 * cos) - 1, (int)(-39 + 15 * sin) - 1, "4.\n.0");
        }
        Head().Lock(stone, 3.4f, 0.8f, 11, -50, 8, -56, 9, -61).Lock(stone, 3.2f, 0.8f, 29, -51, 33, -56, 33, -61);
        Head().Flat(0.2f).Blob(stone, 20, -53, 31, -49, 34, -41, 41, -37, 41, -31, 33, -27, 20, -26, 10, -32, 8, -42, 12, -50).Flat(0);
        Face(Head(), p);
        Head().Ball(jade, 21, -51, 3.4f, 3).Stamp(jade, 20, -53, "44\n43");

        var near = Upper().Turn(-p.Step * 0.9f - p.Paw, 11, -21);
        Leg(near, 11, p.Crouch * 0.4f);
        return s.Finish();
    }

    static void Leg(Sketch s, float x, float crouch) => s.Limb(stone, x, -19 + crouch * 3, 5.6f, x, -8, 4.4f).Limb(stone, x, -4, 4.2f, x + 5, -3.4f, 3.6f)
        .Stamp(claw, (int)x + 4, -3, "4.4.4\n3.3.3")
        .Layer(true).Lock(jade, 2, 0.5f, x - 2, -8, x - 6, -10, x - 7, -14);

    static void Face(Sketch s, BeastPose p)
    {
        bool open = p.Mood != Mood.Calm;
        var dark = Ramp.Of("#5c2c40");
        if (open) s.Patch(dark, 1, 25, -36, 41, -37, 40, -28, 33, -21, 24, -25).Facet(p.Lit ? Effects.Holy : Crimson, 3, 29, -29, 36, -30, 34, -25, 28, -26);
        if (open) s.Layer(true).Blob(stone, 22, -26, 33, -23, 38, -25, 36, -19, 26, -18, 20, -22);
        s.Facet(claw, 4, 29, -36, 32, -36, 30.5f, open ? -29 : -32).Facet(claw, 4, 36, -36, 39, -36, 37.5f, open ? -30 : -33);
        if (!open) s.Stamp(stone, 25, -36, "..........#####\n##########.....");
        if (open) s.Facet(claw, 4, 26, -24, 29, -24, 27.5f, -29).Facet(claw, 4, 33, -22, 36, -23, 35, -28);
        s.Layer(true).Ball(stone, 39, -39, 3.4f, 2.8f).Stamp(stone, 39, -39, "00");
        s.Stamp(stone, 20, -46, p.Mood == Mood.Hurt ? "##....##\n..#..#..\n##....##" : "###..###\n.ee##ee.\n.##..##.", ('e', p.Lit ? "#fff0a0" : "#58e0c0"));
    }

    public static void AddTo(SheetMaker sheet)
    {
        BeastPose reared = new(0, -26, 14, 50, 0, -3, 0, -10, false, Mood.Angry), clawed = new(24, 14, -4, -14, 0.6f, 8, 0, 14, false, Mood.Angry),
            charged = new(0, -8, -10, 0, 0.8f, -2, 0, -8, true, Mood.Angry);
        new FlipBook<BeastPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, (new(0), 18), (new(Head: 2, Crouch: 0.2f, Tail: 4), 12), (new(Head: 4, Crouch: 0.4f, Tail: 8), 18),
            (new(Head: 2, Crouch: 0.2f, Tail: 4), 12))
            .Add("Run", true, (new(30, -6, 4, Air: 1, Tail: 6), 5), (new(14, -10, 6, Air: 5, Tail: 14), 4), (new(-14, 2, 0, Air: 5, Tail: 10), 4),
            (new(-30, 8, -6, Air: 1, Tail: -4), 5), (new(-8, 4, -2, Crouch: 0.5f), 4))
            .Add("Damage", false, (new(-10, -10, -16, X: -3, Tail: -20, Mood: Mood.Hurt), 8), (new(-14, -14, -24, X: -5, Tail: -30, Mood: Mood.Hurt), 14),
            (new(0, 0, 6, Crouch: 0.5f, Mood: Mood.Hurt), 8))
            .Add("Die", false, (new(-10, -12, -18, X: -3, Tail: -20, Mood: Mood.Hurt), 10), (new(10, 4, 20, Crouch: 1.6f, Tail: 30, Mood: Mood.Hurt), 14),
            (new(26, 6, 30, Crouch: 2.4f, Tail: 50, Mood: Mood.Hurt), 60))
            .Add("AttackAStart", false, (charged with { Lit = false, Crouch = 0.4f }, 10), (charged, 14), (charged with { Head = -16, Crouch = 1 }, 14),
            (charged with { Head = -20, Crouch = 1.1f }, 8))
            // Strikes on frame 34.
            .Add("AttackB", false, (new(0, -8, 6, 16, 0.4f, -1, Mood: Mood.Angry), 8), (reared, 14), (reared with { Lean = -30, Paw = 64 }, 6),
            (reared with { Lean = -10, Paw = 40, Air = 4, X = 2 }, 6),
            (clawed, 6), (clawed with { Lean = 18, Head = -8 }, 12), (new(4, 4), 6))
            .Add("AttackCStart", false, (charged with { Lit = false, Crouch = 0.4f }, 10), (charged, 16), (charged with { Head = -18, Crouch = 1.1f }, 14))
            .Add("AttackC", false, (new(6, 6, 12, 0, 0.2f, 5, 0, 16, true, Mood.Angry), 6), (new(6, 4, 8, 0, 0.2f, 2, 0, 10, true, Mood.Angry), 8),
            (charged with { Head = -6 }, 8));
    }
}
