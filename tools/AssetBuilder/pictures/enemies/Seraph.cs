using static Materials;

/// <summary>
/// How the light hovers: a moment of its wheel's turn, leaning, where its hands are from the middle of its chest, how long a blade the near one
/// holds and where it points (0 up), the wheel swelling, the gown trailing behind, a shift and the height over the ground.
/// </summary>
public readonly record struct SeraphPose(float Time, float Lean = 0, float HandX = -13, float HandY = 8, float FarHandX = 13, float FarHandY = 8, float Blade = 0,
    float Point = 0, float Swell = 0, float Swing = 0, float X = 0, float Air = 6, Mood Mood = Mood.Calm);

/// <summary>A light behind a mask, in an empty gown before a golden wheel. It looks to the right and never touches the ground.</summary>
public static class Seraph
{
    static readonly Ramp gown = Ramp.Of("#c4ccf0"), collar = Ramp.Of("#2c8c94"), glow = Effects.Holy;

    const int width = 172, height = 140, feetX = 80, feetY = 118;

    static SKBitmap Draw(SeraphPose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(p.Lean, 0, -12).Layer();

        // The wheel turns by one ray in a round of time.
        float r = 17 + p.Swell * 4;
        if (r > 4)
        {
            Whole();
            for (int i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos((i + p.Time) * MathF.Tau / 8);
                float far = r + (i % 2 == 0 ? 10 : 6) + p.Swell * 4;
                s.Layer().Blade(Gold, -3 + cos * (r - 1), -40 + sin * (r - 1), -3 + cos * far, -40 + sin * far, 2.6f, 4);
            }
            s.Layer().Strand(Gold, 2.2f, 2.2f, [.. Enumerable.Range(0, 17)
                .SelectMany(i => new[] { -3 + r * MathF.Cos(i * MathF.Tau / 16), -40 + r * MathF.Sin(i * MathF.Tau / 16) })]);
        }
        Arm(Whole(), 6, -27, p.FarHandX, p.FarHandY - 27);
        float w = p.Swing;
        Whole().Blob(gown, 0, -33, 8, -28, 8, -19, 12 - w * 0.3f, -9, 8 - w * 0.7f, -4, 3 - w, -6, -2 - w * 1.3f, 2, -8 - w, -5, -13 - w * 0.5f, -8, -8, -19, -8, -28)
            .Stroke(-1, -2, -20, -4 - w * 0.6f, -4).Stroke(-1, 4, -20, 6 - w * 0.5f, -7).Inside()
            .Facet(Gold, 3, -19, -20, 19, -20, 19, -17.5f, -19, -17.5f);
        s.Layer().Blade(glow, 0, -24, 0, -30, 2.4f, 4).Blade(glow, 0, -26, 0, -20, 2.4f, 4);

        // A high collar, and over it a mask like the sun at noon.
        Whole().Blob(collar, -15, -49, -10, -36, 0, -32, 10, -36, 16, -49, 13, -33, 6, -27, 0, -25, -6, -27, -13 - w * 0.3f, -32)
            .Stroke(1, -14, -46, -10, -34).Stroke(-1, 13, -42, 8, -31);
        Whole();
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(2.6f + i * 0.52f);
            s.Layer(true).Blade(Gold, 2 + cos * 7, -42 + sin * 8, 2 + cos * 13.5f, -42 + sin * 14.5f, 2.6f, i % 2 == 0 ? 4 : 3);
        }
        Whole().Ball(glow, 2.5f, -42, 8.6f, 9.4f).Stamp(collar, -2, -46, p.Mood switch
        {
            Mood.Hurt => "##.....##\n..#...#..\n##.....##\n.........\n...###...\n...#.#...",
            Mood.Angry => "##.....##\n.###.###.\n..##.##..\n.........\n.........\n...###...",
            _ => ".........\n#..#.#..#\n.##...##.\n.........\n.........\n...##....",
        });

        if (p.Blade > 0)
        {
            Whole().Turn(p.Point - p.Lean, p.HandX, p.HandY - 27);
            s.Blade(glow, p.HandX, p.HandY - 28, p.HandX, p.HandY - 28 - p.Blade, 3.4f, 4);
        }
        Arm(Whole(), -6, -27, p.HandX, p.HandY - 27);
        return s.Finish();
    }

    // Wide sleeves, gloves of gold.
    static void Arm(Sketch s, float x, float y, float toX, float toY)
    {
        s.Strand(gown, 2.6f, 5.2f, x, y, (x + toX) / 2, (y + toY) / 2 + 2, x + (toX - x) * 0.8f, y + (toY - y) * 0.8f);
        s.Layer().Ball(Gold, toX, toY, 3.4f, 3.4f).Limb(Gold, toX, toY, 1.5f, toX + MathF.Sign(toX - x) * 3.4f, toY - 3, 1.1f);
    }

    public static void AddTo(SheetMaker sheet)
    {
        SeraphPose hurt = new(0.2f, -20, -17, -4, 16, -6, Swell: -0.8f, Swing: -4, X: -4, Air: 8, Mood: Mood.Hurt),
            high = new(0, -14, -17, -15, 15, 2, 22, -52, 1, -3, -4, 9, Mood.Angry), struck = new(0.5f, 22, 17, 5, -12, 2, 30, 98, 0.4f, 9, 8, 4,
            Mood.Angry);
        new FlipBook<SeraphPose>(sheet, feetX, feetY, Draw)
            .Add("Wait", true, [.. Enumerable.Range(0, 8).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                return (new SeraphPose(i / 8f, 0, -13, 8 + MathF.Round(sin, 1), 13, 8 + MathF.Round(cos, 1), Swing: MathF.Round(2 * cos, 1),
                    Air: 6 + MathF.Round(1.8f * sin, 1)), 6);
            })])
            .Add("Run", true, [.. Enumerable.Range(0, 4).Select(i => (new SeraphPose(i / 4f, 16, -12, 6, 14, 3, Swing: 8 + i % 2 * 2, Air: 7 + i % 2), 6))])
            .Add("Damage", false, (hurt, 8), (hurt with { Lean = -27, Time = 0.6f, Swell = -1.4f, Swing = 5, X = -6 }, 12),
                (new(0.8f, -6, Swell: -0.5f, Mood: Mood.Hurt), 8))
            .Add("Die", false, (hurt, 8), (hurt with { Lean = -8, HandY = -14, FarHandY = -14, Swell = -2, Air = 10 }, 10),
                (hurt with { Lean = 0, HandX = -9, HandY = -22, FarHandX = 9, FarHandY = -22, Swell = -3.4f, Air = 13 }, 12),
                (hurt with { Lean = 0, HandX = -6, HandY = -26, FarHandX = 6, FarHandY = -26, Swell = -4, Swing = 0, Air = 16 }, 30))
            // A blade grows out of the raised hand. Strikes on frame 34.
            .Add("Attack", false, (new(0, -6, -15, -4, 14, 4, 6, -30, 0.3f, Air: 7), 6), (high with { Blade = 14, Swell = 0.6f }, 8), (high, 10),
                (high with { Time = 0.5f, Lean = -18, Blade = 30, Swell = 1.6f, Air = 11 }, 8),
                (high with { Lean = 4, HandX = 6, HandY = -20, Blade = 32, Point = 20, X = 3 }, 2), (struck, 5),
                (struck with { Lean = 27, HandY = 9, Blade = 24, Point = 122, Swing = 0, Swell = 0 }, 12),
                (new(0.7f, 8, -4, 9, 12, 8, 8, 120, Air: 5), 6), (new(0.9f), 5))
            // Prays for all who stand near.
            .Add("AttackB", false, [(new(0, 0, -8, -2, 9, -2, Swell: 0.4f, Air: 8), 10), .. Enumerable.Range(0, 16)
                .Select(i => (new SeraphPose(i % 4 / 4f, 0, -12, -18, 13, -18,
                Swell: i % 4 == 2 ? 2.2f : 1.4f, Swing: i % 2, Air: 11 + i % 2), 10)), (new(0.5f), 10)]);
    }
}
