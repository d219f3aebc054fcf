using static Materials;

/// <summary>How the beast stands: clockwise degrees for steps, body and head, the near paw lifted, crouched, shifted, off the ground.</summary>
public readonly record struct BeastPose(float Step = 0, float Lean = 0, float Head = 0, float Paw = 0, float Crouch = 0, float X = 0, float Air = 0,
    float Tail = 0, bool Lit = false, Mood Mood = Mood.Calm);

/// <summary>A lion of stone with curls of jade that once guarded a gate. It looks to the right.</summary>
public static class Guardian
{
    static readonly Ramp stone = Ramp.Of("#a89c98"), pale = Ramp.Of("#c8bca4"), jade = Ramp.Of("#3ca088"), claw = Linen,
        lit = Ramp.Of("#8cf0b8"), dark = Ramp.Of("#54304c");

    const int width = 176, height = 124, feetX = 80, feetY = 104;

    static SKBitmap Draw(BeastPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Layer();
        // The back legs stay where they are when he rears.
        Sketch Upper() => Whole().Move(0, p.Crouch * 4).Turn(p.Lean, -16, -14);

        Leg(Whole().Turn(-p.Step, -13, -18), -11, p.Crouch);
        Leg(Upper().Turn(p.Step * 0.9f, 17, -22), 19, p.Crouch * 0.4f);
        // A tail like a flame, higher than the back.
        Upper().Turn(p.Tail, -26, -26);
        foreach (var (x, y, r) in new[] { (-45f, -40f, 4.6f), (-30f, -60f, 5f), (-41f, -54f, 5.8f) }) s.Layer(true)
            .Strand(jade, r, 0.5f, -26, -25, -35, -32, x, y);
        // Low behind, high before: all his weight is in the shoulders.
        Upper().Blob(stone, -20, -30, -6, -31, 6, -40, 18, -42, 27, -34, 26, -19, 15, -12, -4, -13, -20, -11, -29, -17, -28, -26)
            .Stroke(-1, -4, -31, -8, -14).Stroke(1, -22, -28, -8, -30);
        Leg(Whole().Turn(p.Step, -20, -18), -21, p.Crouch);
        Whole().Move(0, p.Crouch * 3).Turn(p.Step * 0.4f, -20, -18).Ball(stone, -20, -19, 8.6f, 8).Stamp(jade, -23, -22, ".33.\n3..3\n3.33\n3...\n.333");
        Leg(Upper().Turn(-p.Step * 0.9f - p.Paw, 11, -24), 11, p.Crouch * 0.4f);
        Upper().Turn(-p.Paw * 0.4f, 11, -26).Ball(stone, 11, -25, 8, 8).Stamp(jade, 8, -28, ".33.\n3..3\n33.3\n...3\n333.");

        // Two rows of curls round the whole face. They light up before he roars.
        var mane = p.Lit ? lit : jade;
        Sketch Head() => Upper().Turn(p.Head, 18, -38);
        Head();
        for (int row = 0; row < 2; row++)
            for (int i = 0; i < 10 - row; i++)
            {
                var (sin, cos) = MathF.SinCos(1.35f + row * 0.2f + i * 0.4f);
                float far = 20 - row * 5;
                s.Layer(true).Ball(mane, 20 + far * cos, -45 + far * sin, 5.4f - row * 0.6f, 5.2f - row * 0.6f)
                    .Stamp(mane, (int)(20 + far * cos) - 1, (int)(-45 + far * sin) - 1, "44.\n4.0\n.00");
            }
        Face(Head, p);
        return s.Finish();
    }

    static void Leg(Sketch s, float x, float crouch) => s.Limb(stone, x, -19 + crouch * 3, 6, x, -8, 4.8f).Limb(stone, x, -4, 4.8f, x + 5, -3.6f, 4.2f)
        .Stamp(claw, (int)x + 4, -3, "4.4.4\n3.3.3").Layer(true).Strand(jade, 2.4f, 0.5f, x - 2, -8, x - 7, -10, x - 9, -15);

    // A broad pale muzzle with a dark nose; the lower jaw drops.
    static void Face(Func<Sketch> head, BeastPose p)
    {
        bool open = p.Mood != Mood.Calm;
        float gape = open ? 24 : 0;
        if (open) head().Blob(dark, 21, -38, 39, -39, 40, -30, 33, -20, 22, -24).Inside()
            .Patch(p.Lit ? Effects.Holy : Crimson, 3, 25, -30, 36, -33, 35, -24, 27, -22);
        head().Turn(gape, 20, -34).Blob(stone, 18, -35, 30, -35, 38, -34, 36, -29, 27, -27, 18, -29).Layer()
            .Strand(jade, 3.8f, 0.5f, 27, -29, 28, -23, 23, -18);
        if (open) head().Turn(gape, 20, -34).Facet(claw, 4, 32, -34, 36, -34, 34.5f, -40).Facet(claw, 4, 26, -34, 29, -34, 27.5f, -38);
        head().Flat(0.2f).Ball(stone, 20, -47, 12.6f, 11.4f).Flat(0);
        var s = head().Blob(pale, 21, -44, 28, -48, 36, -47, 39, -41, 38, -33, 30, -31, 21, -32, 17, -38).Stroke(-2, 33, -43, 34, -38, 28, -35, 20, -36)
            .Stroke(-2, 34, -38, 38, -36).Stamp(dark, 24, -40, "0.0\n...\n.0.");
        s.Facet(claw, 4, 34, -34, 38, -34, 36, open ? -26 : -28.5f).Facet(claw, 4, 23, -33, 27, -33, 25, open ? -26 : -28.5f);
        s.Layer().Ball(dark, 35, -46, 4.4f, 3).Stamp(dark, 33, -48, "33");
        s.Stamp(dark, 17, -54, p.Mood == Mood.Hurt ? "###......###\n...##..##...\n###......###"
            : "###......###\n#####..#####\n#eww#..#wwe#\n.#ee#..#ee#.\n..##....##..", ('e', p.Lit ? "#ffd060" : "#40d8b8"), ('w', "#f4fff0"));
        head().Strand(jade, 2.8f, 0.6f, 21, -56, 16, -59, 11, -58).Layer().Strand(jade, 2.8f, 0.6f, 25, -56, 31, -59, 36, -57);
        head().Strand(stone, 3.6f, 1.4f, 9, -53, 4, -60, 7, -66).Layer().Ball(claw, 22, -59, 3, 3);
    }

    public static void AddTo(SheetMaker sheet)
    {
        BeastPose reared = new(0, -32, 18, 62, 0.2f, -4, 0, -14, false, Mood.Angry), clawed = new(24, 12, -6, 26, 0.8f, 9, 0, 18, false, Mood.Angry),
            charged = new(0, -12, -12, 0, 0.8f, -4, 0, 20, true, Mood.Angry);
        new FlipBook<BeastPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, (new(0), 18), (new(Head: 2, Crouch: 0.2f, Tail: 4), 12), (new(Head: 4, Crouch: 0.4f, Tail: 8), 18),
                (new(Head: 2, Crouch: 0.2f, Tail: 4), 12))
            .Add("Run", true, (new(30, -6, 4, Air: 1, Tail: 6), 5), (new(14, -10, 6, Air: 5, Tail: 14), 4), (new(-14, 2, 0, Air: 5, Tail: 10), 4),
                (new(-30, 8, -6, Air: 1, Tail: -4), 5), (new(-8, 4, -2, Crouch: 0.5f), 4))
            .Add("Damage", false, (new(-10, -10, -16, X: -3, Tail: -20, Mood: Mood.Hurt), 8),
                (new(-14, -14, -24, X: -5, Tail: -30, Mood: Mood.Hurt), 14), (new(0, 0, 6, Crouch: 0.5f, Mood: Mood.Hurt), 8))
            .Add("Die", false, (new(-10, -12, -18, X: -3, Tail: -20, Mood: Mood.Hurt), 10),
                (new(10, 4, 20, Crouch: 1.6f, Tail: 30, Mood: Mood.Hurt), 14), (new(26, 6, 30, Crouch: 2.4f, Tail: 50, Mood: Mood.Hurt), 60))
            .Add("AttackAStart", false, (charged with { Lit = false, Crouch = 0.4f }, 10), (charged, 14),
                (charged with { Head = -16, Crouch = 1 }, 14), (charged with { Head = -20, Crouch = 1.1f }, 8))
            // Strikes on frame 34.
            .Add("AttackB", false, (new(0, -8, 6, 16, 0.4f, -1, Mood: Mood.Angry), 8), (reared, 14),
                (reared with { Lean = -38, Paw = 78, Tail = -20 }, 6), (reared with { Lean = -14, Paw = 96, Air = 6, X = 4, Tail = 16 }, 6),
                (clawed, 6), (clawed with { Lean = 18, Head = -8 }, 12), (new(4, 4), 6))
            .Add("AttackCStart", false, (charged with { Lit = false, Crouch = 0.4f }, 10), (charged, 16), (charged with { Head = -18, Crouch = 1.1f }, 14))
            .Add("AttackC", false, (new(6, 6, 12, 0, 0.2f, 5, 0, 16, true, Mood.Angry), 6), (new(6, 4, 8, 0, 0.2f, 2, 0, 10, true, Mood.Angry), 8),
                (charged with { Head = -6 }, 8));
    }
}
