using static Materials;

/// <summary>A body of fire, or of light within rings and wings.</summary>
public sealed record Elemental(Ramp Glow, Ramp Core, bool Holy)
{
    const int width = 128, height = 116, feetX = 62, feetY = 100;

    SKBitmap Draw(SpiritPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        float a = p.Time * MathF.Tau, grow = 1 + p.Swell * 0.18f;
        Sketch Whole() => s.Still().Move(p.X, -p.Air).Turn(p.Lean, 0, -8, grow, grow).Layer();

        if (Holy)
        {
            Whole();
            foreach (int side in new[] { -1, 1 })
                for (int i = 0; i < 3; i++) s.Layer(true).Lock(Linen, 4.4f - i, 0.5f, side * 6, -26 + i * 5, side * (20 - i * 3),
                    -36 + i * 7 + MathF.Sin(a) * 3, side * (32 - i * 5), -34 + i * 9 + MathF.Sin(a) * 6 - p.Swell * 8);
        }
        Hand(Whole().Turn(p.Far, 8, -28), 17, -24);
        // The flame runs out downwards and licks up behind the head.
        Whole();
        float w1 = MathF.Sin(a) * 3, w2 = MathF.Sin(a + 2) * 3, w3 = MathF.Sin(a + 4) * 3;
        if (Holy) s.Blob(Glow, 0, -42, 11, -36, 13, -25, 8, -14, 3, -6, w1 * 0.7f, 0, -3, -7, -8, -14, -13, -25, -11, -36);
        else
        {
            s.Lock(Glow, 6, 0.5f, -7, -34, -12 + w1 * 0.5f, -42, -11 + w1, -52).Lock(Glow, 7, 0.5f, 1, -36, -1 + w2 * 0.6f, -47, 2 + w2, -60)
                .Lock(Glow, 5.4f, 0.5f, 8, -34, 12 + w3 * 0.5f, -41, 10 + w3, -50)
                .Blob(Glow, 0, -44, 12, -37, 15, -26, 10, -14, 4, -6, w1, 1, -4, -6, -10, -13, -15, -26, -12, -37);
            s.Inside().Lift(1).Blob(Glow, 0, -40, 9, -34, 11, -25, 6, -14, 1, -7, -4, -12, -11, -25, -9, -34).Lift(0);
        }
        s.Layer(true).Blob(Core, 1, -38, 8, -34, 9.5f, -27, 5, -20, 1, -17, -4, -20, -8, -27, -6, -34);
        if (p.Swell > -2) s.Stamp(Glow, -3, -33, p.Mood switch
        {
            Mood.Hurt => "##......##\n..##..##..\n##......##\n..........\n...####...\n...#..#...\n...####...",
            Mood.Angry => "##......##\n###....###\n.###..###.\n..##..##..\n..........\n.##.##.##.\n..######..",
            _ when Holy => "..........\n#..#..#..#\n.##....##.\n..........\n..........\n....##....",
            _ => "..........\n.##....##.\n.##....##.\n.##....##.\n..........\n.#.#..#.#.\n..#.##.#..",
        });
        if (Holy)
        {
            s.Layer().Lock(Gold, 1.4f, 1.4f, -10, -49, -5, -52, 2, -53, 9, -51, 11, -48.5f, 6, -46, -1, -45.5f, -8, -46.5f, -10, -49).Layer();
            foreach (var (x, y) in new[] { (-4f, -52f), (2f, -56f), (8f, -51f) }) s.Blade(Gold, x, y + 2, x, y - 5, 1.6f, 4);
        }
        Hand(Whole().Turn(p.Near, -9, -28), -18 + p.Reach, -22);
        return s.Finish();
    }

    void Hand(Sketch s, float x, float y)
    {
        if (Holy) s.Ball(Core, x, y, 4.4f, 4.4f).Lock(Core, 1.7f, 0.6f, x + 1, y, x + 5, y + 1, x + 7, y - 2)
            .Lock(Core, 1.7f, 0.6f, x - 1, y, x - 4, y + 3, x - 4, y + 6);
        else s.Ball(Glow, x, y, 5, 5).Blade(Core, x + 1, y - 2, x + 9, y - 5, 1.7f, 4).Blade(Core, x + 2, y, x + 10.5f, y + 1, 1.7f, 4)
            .Blade(Core, x + 1, y + 2, x + 8, y + 6, 1.7f, 4);
    }

    public void AddTo(SheetMaker sheet)
    {
        SpiritPose raised = new(0.2f, -12, 80, -20, -2, -2, 8, 0.4f, Mood.Angry), struck = new(0.6f, 20, 0, 40, 40, 6, 4, 0.2f, Mood.Angry);
        var book = new FlipBook<SpiritPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, [.. Enumerable.Range(0, 6).Select(i =>
            (new SpiritPose(i / 6f, 0, 4 * MathF.Round(MathF.Sin(i * 1.047f), 1), 0, 0, 0, 6 + MathF.Round(1.6f * MathF.Sin(i * 1.047f), 1)), 7))])
            .Add("Run", true, [.. Enumerable.Range(0, 6).Select(i => (new SpiritPose(i / 6f, 18, 24, 16, -3, 2, 6 + i % 2), 4))])
            .Add("Damage", false, (new(0.1f, -20, 30, -50, -4, -3, 7, -0.6f, Mood.Hurt), 8), (new(0.5f, -24, 40, -44, -4, -4, 8, -0.5f, Mood.Hurt), 12),
            (new(0.8f, -8, Mood: Mood.Hurt), 8))
            .Add("Die", false, (new(0.1f, -20, 30, -50, -4, -3, 7, 0, Mood.Hurt), 8), (new(0.4f, -10, 60, -80, 0, 0, 9, -1.4f, Mood.Hurt), 10),
            (new(0.7f, 0, 80, -90, 4, 0, 10, -2.6f, Mood.Hurt), 12), (new(0.9f, 0, 90, -90, 8, 0, 12, -3.8f, Mood.Hurt), 30))
            // Strikes on frame 34.
            .Add("Attack", false, (new(0, -4, 40), 6), (raised, 10), (raised with { Time = 0.5f, Air = 10 }, 10),
            (raised with { Time = 0.8f, Lean = -16, Near = 92 }, 8),
            (struck, 5), (struck with { Time = 0.8f, Lean = 24, Near = 8 }, 12), (new(0.2f, 8, Reach: 10), 6), (new(0.5f), 5));
        if (!Holy) return;
        SpiritPose bless = new(0, 0, 60, -60, 0, 0, 10, 1);
        book.Add("AttackB", false, [(bless with { Swell = 0.4f, Near = 30, Far = -30 }, 10), .. Enumerable.Range(0, 16)
            .Select(i => (bless with { Time = i % 4 / 4f, Swell = i % 4 == 2 ? 1.4f : 1, Air = 10 + i % 2 }, 10)), (new(0.5f), 10)]);
    }
}
