using static Materials;

/// <summary>How a harpy flies: wings up (1) or down (-1), folded back (1), her body tilted, her claws stretched forward, a shift and the height.</summary>
public readonly record struct HarpyPose(float Flap, float Fold = 0, float Lean = 0, float Claws = 0, float X = 0, float Air = 16, Mood Mood = Mood.Calm);

/// <summary>Half bird, half woman. She looks to the right and is always in the air.</summary>
public static class Harpy
{
    static readonly Ramp plume = Ramp.Of("#3c9cb0"), tip = Ramp.Of("#e8b84c"), down = Ramp.Of("#e8dcd0"), hair = Ramp.Of("#c85c78"),
        horn = Ramp.Of("#e0a040");

    const int width = 148, height = 132, feetX = 74, feetY = 112;

    static SKBitmap Draw(HarpyPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(p.Lean, 0, -16).Layer();

        Wing(Whole(), 6, 1, p);
        Whole().Strand(plume, 4, 0.6f, -2, -11, -10, -5, -20, -3).Layer(true).Strand(plume, 4, 0.6f, -1, -9, -7, -1, -15, 4).Layer(true)
            .Strand(tip, 3, 0.6f, 0, -8, -3, 1, -8, 8);
        Leg(Whole().Turn(-p.Claws * 0.9f, 4, -9), 4);
        Leg(Whole().Turn(-p.Claws, -3, -8), -3);
        Whole().Blob(down, 1, -28, 7, -24, 8, -15, 4, -7, -3, -6, -8, -13, -7, -23).Stroke(-1, -4, -18, 0, -15, 4, -18)
            .Stroke(-1, -4, -13, 0, -10, 4, -13);
        Whole().Blob(plume, -6, -27, 1, -25, 8, -27, 8, -21, 2, -18, -6, -21).Layer().Ball(tip, 2, -23, 2, 2);

        Sketch Head() => Whole().Turn(-p.Lean * 0.6f, 1, -27);
        Head().Strand(hair, 5, 0.6f, -6, -42, -14 - p.Fold * 4, -38, -19 - p.Fold * 6, -30).Layer(true)
            .Strand(hair, 4, 0.6f, -6, -36, -13 - p.Fold * 4, -30, -15 - p.Fold * 6, -22);
        Head().Flat(0.5f).Blob(Skin, 1, -48, 9, -45, 11.5f, -37, 8, -29, 1, -26.5f, -6, -29, -9.5f, -37, -7, -45).Flat(0);
        s.Stamp(plume, 0, -39, p.Mood switch
        {
            Mood.Hurt => "##....##\n..#..#..\n##....##\n........\n..mmm...\n..mmm...",
            Mood.Angry => "##....##\n###..###\n#w#..w#.\n........\n.mmmmm..\n..m.m...",
            _ => "###..###\n#w#..w#.\n.##..##.\n........\n...mm...",
        }, ('w', "#fff0a0"), ('m', "#a83048"));
        Head().Blob(hair, 0, -52, 9, -49, 13, -41, 10, -40, 3, -42, -3, -40, -6, -33, -10, -33, -11, -43, -7, -50).Stroke(-1, 0, -51, -4, -42)
            .Stroke(1, -2, -50, -7, -45);
        s.Layer().Strand(tip, 2.2f, 0.5f, 1, -50, -3, -56, -10, -59).Layer(true).Strand(plume, 2.2f, 0.5f, 4, -50, 3, -57, -2, -62);
        Wing(Whole(), -6, -1, p);
        return s.Finish();
    }

    // Three rows of feathers on an arm; folded wings lie along the back.
    static void Wing(Sketch s, float x, float side, HarpyPose p)
    {
        s.Turn(-side * p.Flap * 34 + (side > 0 ? 1 : -0.6f) * p.Fold * -50, x, -24);
        for (int i = 5; i >= 0; i--)
        {
            float from = 4 + i * 4.6f, far = 13 + i * 5.4f, drop = 17 - i * 2.6f;
            s.Layer(true).Strand(i % 2 == 0 ? plume : tip, 3.4f, 0.7f, x + side * from, -26 - i * 1.6f, x + side * far, -24 - i * 2 + drop * 0.5f,
                x + side * (far + 3), -24 - i * 2.2f + drop);
        }
        s.Layer(true).Strand(plume, 4.4f, 1.2f, x, -24, x + side * 14, -33, x + side * 32, -36)
            .Stroke(1, x + side * 3, -27, x + side * 14, -35, x + side * 28, -37);
    }

    static void Leg(Sketch s, float x) => s.Limb(plume, x, -9, 3.4f, x, -4, 2.6f).Layer().Limb(horn, x, -3, 1.3f, x, 4, 1.2f)
        .Strand(horn, 1.3f, 0.4f, x, 4, x + 5, 4.5f, x + 6, 8).Strand(horn, 1.3f, 0.4f, x, 4, x + 1, 7, x, 10)
        .Strand(horn, 1.2f, 0.4f, x, 4, x - 4, 5, x - 4, 8);

    static (HarpyPose, int)[] Beat() => [(new(1, Air: 14), 7), (new(0.3f, Air: 16), 5), (new(-0.7f, Air: 19), 7), (new(-0.2f, Air: 18), 6)];

    public static void AddTo(SheetMaker sheet)
    {
        HarpyPose swoop = new(1.35f, 0, -12, 58, 8, 7, Mood.Angry);
        new FlipBook<HarpyPose>(sheet, feetX, feetY, Draw)
            // Two beats, then she hangs on the air, looks down and tries her claws.
            .Add("Wait", true, [.. Beat(), .. Beat(), (new(0.3f, 0, 6, 8, 2, 19), 8), (new(0.1f, 0.1f, 12, 20, 4, 18), 14),
                (new(0.05f, 0.15f, 15, 46, 5, 17), 7), (new(0.1f, 0.15f, 15, 8, 5, 16), 6), (new(0.05f, 0.15f, 15, 46, 5, 15), 8),
                (new(0.5f, 0, 2, 12, 2, 14), 6)])
            .Add("Run", true, (new(1, 0.1f, 16, -10, 0, 15), 5), (new(0.2f, 0.1f, 18, -14, 0, 17), 4), (new(-0.8f, 0.1f, 20, -18, 0, 19), 5),
                (new(-0.1f, 0.1f, 18, -14, 0, 18), 4), (new(1.1f, 0.1f, 18, -16, 0, 17), 5), (new(-0.9f, 0.1f, 24, -24, 2, 21), 5),
                (new(0, 0.35f, 32, -36, 4, 21), 8), (new(0.05f, 0.45f, 35, -40, 4, 19), 10), (new(0.4f, 0.2f, 24, -24, 2, 16), 5))
            .Add("Damage", false, (new(1, 0, -22, 20, -3, 17, Mood.Hurt), 6), (new(0.6f, 0, -32, 30, -4, 16, Mood.Hurt), 14), (new(-0.5f, 0, -8, Mood: Mood.Hurt), 8))
            .Add("Die", false, (new(1, 0, -22, 20, -3, 17, Mood.Hurt), 8), (new(1.2f, 0, -50, 40, -4, 13, Mood.Hurt), 12),
                (new(1.3f, 0.2f, -84, 50, -4, 8, Mood.Hurt), 40))
            .Add("AttackStart", false, (new(0.6f, 0, -8, 10, -2, 20), 10), (new(-0.6f, 0, -14, 16, -3, 25, Mood.Angry), 10),
                (new(1, 0, -20, 24, -4, 29, Mood.Angry), 10), (new(1.2f, 0, -24, 30, -5, 30, Mood.Angry), 14))
            // Hurts from frame 10 to 24.
            .Add("Attack", false, (new(1.3f, 0.5f, 52, 10, 0, 26, Mood.Angry), 5), (new(1.1f, 0.6f, 48, 16, 3, 17, Mood.Angry), 5), (swoop, 8),
                (swoop with { Air = 6, Claws = 68, Flap = 0.9f }, 6), (new(-0.6f, 0, -4, 40, 5, 10, Mood.Angry), 6),
                (new(-0.8f, 0, -6, 10, 2, 17), 8), (new(0.3f), 6));
    }
}
