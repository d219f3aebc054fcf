using static Materials;

/// <summary>
/// How the dead stand: clockwise degrees for legs, body, head, arms and the sword (0 points up), a shift, the fire in their ribs, and how far it blazes
/// out.
/// </summary>
public readonly record struct AshPose(float Step = 0, float Lean = 0, float Head = 0, float Arm = 0, float Weapon = -36, float FarArm = 0, float X = 0,
    float Y = 0, bool Lit = false, Mood Mood = Mood.Calm, float Blaze = 0);

/// <summary>Bones that an old fire holds together, with a notched sword.</summary>
public static class AshWarrior
{
    static readonly Ramp bone = Ramp.Of("#d8c8b0"), ash = Ramp.Of("#6c6070"), rust = Ramp.Of("#a47c68"), ember = Effects.Flame;

    const int width = 136, height = 120, feetX = 66, feetY = 104;

    static SKBitmap Draw(AshPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        Sketch Whole() => s.ResetTransform().Move(p.X, p.Y).Layer();
        Sketch Upper() => Whole().Turn(p.Lean, 0, -15);

        Upper().Blob(ash, -5, -31, 5, -31, 3, -18, -4, -9, -9 - p.Lean * 0.2f, -4, -13 - p.Lean * 0.3f, -8, -12, -18)
            .Stroke(-1, -5, -26, -9 - p.Lean * 0.2f, -8).Stroke(-1, -8, -26, -12, -11);
        Upper().Turn(p.FarArm, 7, -29).Limb(bone, 7, -29, 1.9f, 12, -22, 1.6f).Layer(true).Limb(bone, 12, -21.5f, 1.7f, 13, -14, 1.5f)
            .Ball(bone, 13, -12.5f, 2.6f, 2.6f);
        if (p.Blaze > 0) // out of the collar, past the skull
            foreach (var (x, way, size) in new[] { (-6f, -10f, 0.8f), (7f, 9f, 0.8f), (-2f, -4f, 1.1f) })
                Upper().Layer(true).Strand(ember, 6 * size, 0.6f, x, -29, x + way * 0.7f, -38 - p.Blaze * 6 * size,
                    x + way * 0.4f, -44 - p.Blaze * 11 * size, x + way, -48 - p.Blaze * 17 * size);
        Leg(Whole().Turn(-p.Step, 3, -15), 3);
        Leg(Whole().Turn(p.Step, -3, -15), -4);
        // Hip, spine, and the ribs around the fire.
        Upper().Ball(bone, -0.5f, -15, 5, 2.8f).Limb(bone, 0, -15, 1.6f, 0.5f, -30, 1.6f);
        float fire = p.Lit ? 7 : 5.4f;
        Upper().Patch(ember, 2, 0, -32, fire, -26, 0, -18, -fire, -26).Patch(ember, 3, 0, -30, fire - 1.6f, -25.5f, 0, -19, 1.6f - fire, -25.5f)
            .Patch(ember, 4, 0, -28, fire - 3.4f, -25, 0, -20, 3.4f - fire, -25);
        for (int i = 0; i < 3; i++) s.Layer(true).Strand(bone, 1.1f, 0.6f, 0, -30.5f + i * 4.4f, 7.5f - i, -29.5f + i * 4, 7 - i, -26.5f + i * 3.6f)
            .Strand(bone, 1.1f, 0.6f, 0, -30.5f + i * 4.4f, -7.5f + i, -29.5f + i * 4, -7 + i, -26.5f + i * 3.6f);
        Upper().Limb(rust, -8, -31, 2, 8, -31.5f, 2);

        Sketch Head() => Upper().Turn(p.Head, 1, -32);
        Head().Strand(ash, 3.6f, 0.5f, 3, -52, -6, -57, -15, -53, -19, -45).Stroke(1, 0, -54, -10, -55);
        Head().Flat(0.3f).Blob(bone, 1, -53, 10, -50, 12.5f, -43, 10, -37, 7, -35, 7, -32.5f, -2, -32.5f, -3, -36, -9, -39, -10, -46, -6, -51).Flat(0);
        s.Stamp(bone, -1, -44, p.Mood == Mood.Calm ? """
            .###..###.
            .#ee##ee#.
            .#ee##ee#.
            ..##..##..
            ....#.....
            .#.#.#.#..
            """ : """
            ###....###
            .#ee##ee#.
            .#ee##ee#.
            ..##..##..
            .########.
            .#3#3#3##.
            .########.
            """, ('e', p.Lit || p.Mood == Mood.Angry ? "#ffe066" : "#ff9a2c"));
        Head().Blob(rust, 1, -55, 10, -52, 13.5f, -45.5f, 2, -46, -10, -43, -11.5f, -48, -6, -53).Stroke(1, 0, -54, 2, -47).Layer()
            .Strand(bone, 2, 0.4f, 10, -51, 15, -54, 15, -60).Strand(bone, 2, 0.4f, -9, -49, -15, -51, -16, -57);

        Sketch Near() => Upper().Turn(p.Arm, -7, -29);
        Near().Turn(p.Weapon - p.Arm - p.Lean, -12, -14);
        s.Facet(rust, 3, -14.6f, -17, -15, -34, -13.5f, -36, -15, -39, -12, -47, -12, -17)
            .Facet(rust, 2, -12, -17, -12, -47, -9, -40, -9.4f, -30, -10.8f, -28.5f, -9.4f, -27, -9.4f, -17);
        s.Layer().Limb(ash, -17, -17, 1.5f, -7, -17, 1.5f).Limb(Leather, -12, -15, 1.3f, -12, -9, 1.3f);
        Near().Limb(bone, -7, -29, 2.1f, -11, -22, 1.8f).Layer(true).Limb(bone, -11, -21.5f, 1.8f, -12, -16, 1.6f).Ball(bone, -12, -14, 2.8f, 2.8f);
        Upper().Ball(rust, -8, -30, 4.6f, 3.6f, -20);
        return s.Finish();
    }

    static void Leg(Sketch s, float x) => s.Limb(bone, x, -15, 2, x + 0.5f, -9, 1.7f).Layer(true).Limb(bone, x + 0.5f, -8, 1.9f, x, -2.4f, 1.5f)
        .Limb(bone, x, -1.8f, 1.6f, x + 4.5f, -1.6f, 1.3f);

    public static void AddTo(SheetMaker sheet)
    {
        AshPose high = new(16, -14, 4, 116, -64, -30, -2, 1, true, Mood.Angry), struck = new(30, 20, -6, -88, 96, 34, 7, 2, true, Mood.Angry);
        new FlipBook<AshPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, (new(0, 4), 16), (new(0, 5, 2, 3, Y: 0.6f), 10), (new(0, 6, 4, 5, FarArm: -4, Y: 1, Lit: true), 16), (new(0, 5, 2, 3, Y: 0.6f), 10))
            .Add("Run", true, [.. Enumerable.Range(0, 6).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                return (new AshPose(MathF.Round(30 * sin), 14, -6, MathF.Round(12 * sin), -46, MathF.Round(26 * sin), Y: -MathF.Round(2 * cos * cos, 1)), 5);
            })])
            .Add("Damage", false, (new(-14, -18, -12, 30, -70, -60, -3, Mood: Mood.Hurt), 6),
                (new(-18, -28, -22, 50, -100, -90, -4, Mood: Mood.Hurt), 18), (new(0, -4, 0, Mood: Mood.Hurt), 8))
            // Rushes forward, cutting all the way. Strikes on frame 20.
            .Add("AttackA", false, (high with { Lean = -6, Arm = 70 }, 6), (high, 10), (high with { Step = -26, Lean = 4 }, 4), (struck, 8),
                (struck with { Step = -28, Weapon = 128, Lean = 24 }, 8), (struck with { Step = 24, Lean = 12, Arm = -106, Weapon = 64 }, 8),
                (struck with { Step = -24, Weapon = 112 }, 8), (new(10, 8, -4, -30, 130, 10, 3), 8))
            // Breathes in and spits the fire out of his ribs. Strikes on frame 40.
            .Add("AttackB", false, (new(8, 14, 10, 10, -160, 10, 0, 2, true), 10),
                (new(12, -14, -12, 60, -150, -70, -2, 1, true, Mood.Angry, 0.3f), 10),
                (new(12, -18, -16, 72, -140, -84, -3, 1, true, Mood.Angry, 0.8f), 12),
                (new(12, -22, -18, 78, -136, -90, -4, 1, true, Mood.Angry, 1.2f), 8), (new(22, 24, 4, 50, -100, 40, 5, 2, false, Mood.Angry), 16),
                (new(6, 10), 8), (new(0, 4), 6));
    }
}
