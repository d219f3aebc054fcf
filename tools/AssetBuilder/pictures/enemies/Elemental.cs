/// <summary>
/// How a spirit hovers: a moment of its flicker, leaning, its two hands lifted, the near one reaching forward, its glow swelling, and that hand
/// grown.
/// </summary>
public readonly record struct SpiritPose(float Time, float Lean = 0, float NearHand = 0, float FarHand = 0, float Reach = 0, float X = 0, float Air = 6,
    float Swell = 0, Mood Mood = Mood.Calm, float Fist = 0);

/// <summary>A body of fire. When it strikes, all of it runs into one hand.</summary>
public sealed record Elemental(Ramp Glow, Ramp Core)
{
    const int width = 128, height = 116, feetX = 62, feetY = 100;

    SKBitmap Draw(SpiritPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        float a = p.Time * MathF.Tau, grow = 1 + p.Swell * 0.18f;
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(p.Lean, 0, -8, grow, grow).Layer();

        Hand(Whole().Turn(p.FarHand, 8, -28), 17, -24, 1);
        // The flame runs out downwards and licks up behind the head.
        Whole();
        float w1 = MathF.Sin(a) * 3, w2 = MathF.Sin(a + 2) * 3, w3 = MathF.Sin(a + 4) * 3;
        s.Strand(Glow, 6, 0.5f, -7, -34, -12 + w1 * 0.5f, -42, -11 + w1, -52).Strand(Glow, 7, 0.5f, 1, -36, -1 + w2 * 0.6f, -47, 2 + w2, -60)
            .Strand(Glow, 5.4f, 0.5f, 8, -34, 12 + w3 * 0.5f, -41, 10 + w3, -50)
            .Blob(Glow, 0, -44, 12, -37, 15, -26, 10, -14, 4, -6, w1, 1, -4, -6, -10, -13, -15, -26, -12, -37);
        s.Inside().Lighten(1).Blob(Glow, 0, -40, 9, -34, 11, -25, 6, -14, 1, -7, -4, -12, -11, -25, -9, -34).Lighten(0);
        s.Layer(true).Blob(Core, 1, -38, 8, -34, 9.5f, -27, 5, -20, 1, -17, -4, -20, -8, -27, -6, -34);
        if (p.Swell > -2) s.Stamp(Glow, -3, -33, p.Mood switch
        {
            Mood.Hurt => "##......##\n..##..##..\n##......##\n..........\n...####...\n...#..#...\n...####...",
            Mood.Angry => "##......##\n###....###\n.###..###.\n..##..##..\n..........\n.##.##.##.\n..######..",
            _ => "..........\n.##....##.\n.##....##.\n.##....##.\n..........\n.#.#..#.#.\n..#.##.#..",
        });
        var (sin, cos) = MathF.SinCos(p.NearHand * MathF.PI / 180);
        float far = p.Reach - 9;
        Hand(Whole(), -9 + far * cos - 6 * sin, -28 + far * sin + 6 * cos, 1 + p.Fist);
        return s.Finish();
    }

    void Hand(Sketch s, float x, float y, float size)
    {
        s.Turn(0, x, y, size, size).Ball(Glow, x, y, 5, 5).Blade(Core, x + 1, y - 2, x + 9, y - 5, 1.7f, 4)
            .Blade(Core, x + 2, y, x + 10.5f, y + 1, 1.7f, 4).Blade(Core, x + 1, y + 2, x + 8, y + 6, 1.7f, 4);
        if (size > 1) s.Strand(Glow, 4.6f, 0.5f, x - 1, y - 2, x - 4, y - 8, x - 3, y - 13).Strand(Glow, 3.6f, 0.5f, x + 2, y - 3, x + 2, y - 8, x + 4, y - 11)
            .Layer(true).Ball(Core, x, y, 3, 3);
    }

    public void AddTo(SheetMaker sheet)
    {
        SpiritPose raised = new(0.2f, -16, 62, -30, -12, -3, 9, -0.4f, Mood.Angry, 0.4f), struck = new(0.6f, 26, 0, -70, 46, 8, 4, 0.4f, Mood.Angry, 0.7f);
        new FlipBook<SpiritPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, [.. Enumerable.Range(0, 6).Select(i =>
            (new SpiritPose(i / 6f, 0, 4 * MathF.Round(MathF.Sin(i * 1.047f), 1), 0, 0, 0, 6 + MathF.Round(1.6f * MathF.Sin(i * 1.047f), 1)), 7))])
            .Add("Run", true, [.. Enumerable.Range(0, 6).Select(i => (new SpiritPose(i / 6f, 18, 24, 16, -3, 2, 6 + i % 2), 4))])
            .Add("Damage", false, (new(0.1f, -20, 30, -50, -4, -3, 7, -0.6f, Mood.Hurt), 8),
                (new(0.5f, -24, 40, -44, -4, -4, 8, -0.5f, Mood.Hurt), 12), (new(0.8f, -8, Mood: Mood.Hurt), 8))
            .Add("Die", false, (new(0.1f, -20, 30, -50, -4, -3, 7, 0, Mood.Hurt), 8), (new(0.4f, -10, 60, -80, 0, 0, 9, -1.4f, Mood.Hurt), 10),
                (new(0.7f, 0, 80, -90, 4, 0, 10, -2.6f, Mood.Hurt), 12), (new(0.9f, 0, 90, -90, 8, 0, 12, -3.8f, Mood.Hurt), 30))
            // Strikes on frame 34.
            .Add("Attack", false, (new(0, -6, 40, Reach: -6, Fist: 0.2f), 6), (raised, 8),
                (raised with { Time = 0.5f, Air = 11, Swell = -0.8f, Reach = -15, Fist = 0.6f }, 10),
                (raised with { Time = 0.8f, Lean = -24, Air = 12, Swell = -1.2f, Reach = -18, Fist = 0.9f, X = -5 }, 8),
                (raised with { Lean = 4, NearHand = 120, Reach = -16, Fist = 0.9f, X = 2 }, 2), (struck, 5),
                (struck with { Time = 0.8f, Lean = 32, NearHand = 8, Fist = 0.5f }, 12), (new(0.2f, 8, Reach: 20), 6), (new(0.5f), 5));
    }
}
