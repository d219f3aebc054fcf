/// <summary>The clips of knights on foot, who leap, and of ghost knights, whose hand fights on its own.</summary>
public static class KnightMoves
{
    static readonly KnightPose
        stand = new(0), breathed = new(Squash: 0.3f, Arm: 4, Weapon: -32, FarArm: -3),
        hurt = new(-16, -18, 40, -70, -50, X: -3, Wind: 6),
        high = new(16, -16, 128, -66, -30, 0.2f, -2, Wind: -2),
        struck = new(28, 20, -96, 100, 40, 0.2f, 7, Wind: 12), through = new(30, 26, -80, 130, 46, 0.4f, 8, Wind: 8);

    /// <summary>He has all day: shifts his feet, lifts the hammer off his shoulder, lets it fall back and feels that it is still heavy.</summary>
    static readonly (KnightPose, int)[] patient =
    [
        (stand, 22), (stand with { Squash = 0.2f, Arm = 3, Wind = 1 }, 12), (breathed, 22), (stand with { Squash = 0.15f, Arm = 2, Wind = -1 }, 12),
        (new(6, -3, 16, -22, -8, 0.3f, -1), 8), (new(8, -6, 38, -8, -14, 0.1f, -1, Wind: -2), 9), (new(8, -7, 42, -4, -16, 0, -1, Wind: -1), 12),
        (new(6, 2, 6, -38, -2, 1, 0, Wind: 3), 5), (new(4, 4, -2, -44, 2, 1.3f, 0, Wind: 1), 9), (new(2, 1, 2, -32, 0, 0.5f), 9),
    ];

    /// <summary>The ground has to bear each of his steps; the hammer comes down a little after him.</summary>
    static readonly (KnightPose, int)[] tread =
    [
        (new(30, 15, -6, -52, 22, 1.3f, 1, Wind: 10), 6), (new(20, 12, -10, -58, 14, 0.7f, 1, Wind: 7), 5), (new(0, 5, 8, -34, 0, -0.2f, 0, 2, 4), 6),
        (new(-20, 7, 14, -26, -14, -0.1f, 0, 2.5f, 6), 5), (new(-30, 15, 2, -46, -22, 1.3f, 1, Wind: 11), 6), (new(-20, 12, -2, -56, -14, 0.7f, 1, Wind: 7), 5),
        (new(0, 5, 4, -36, 0, -0.2f, 0, 2, 4), 6), (new(20, 7, -2, -32, 14, -0.1f, 0, 2.5f, 6), 5),
    ];

    static FlipBook<KnightPose> Common(SheetMaker sheet, Knight knight, params (string, Func<KnightPose, Key>)[] parts)
    {
        float air = knight.Ghost ? 5 : 0;
        KnightPose Up(KnightPose p, float more = 0) => p with { Air = air + more };
        return new FlipBook<KnightPose>(sheet, Knight.FeetX, Knight.FeetY, knight.Draw, parts)
            .Add("Wait", true, !knight.Ghost ? patient : [(Up(stand), 18), (Up(stand with { Squash = 0.15f, Arm = 2, Wind = 1 }, 0.5f), 12),
                (Up(breathed, 1), 18), (Up(stand with { Squash = 0.15f, Arm = 2, Wind = -1 }, 0.5f), 12)])
            .Add("Run", true, !knight.Ghost ? tread : [.. Enumerable.Range(0, 6).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
                return (Up(new(MathF.Round(30 * sin), 10, MathF.Round(10 * sin), -40, MathF.Round(20 * sin), Wind: 8 + MathF.Round(3 * cos)),
                    MathF.Round(2 * cos * cos, 1)), 6);
            })])
            .Add("Damage", false, (Up(hurt), 6), (Up(hurt with { Lean = -26, Arm = 56, Weapon = -90, FarArm = -70, X = -5 }), 14), (Up(stand with { Lean = -6 }), 8))
            .Add("Die", false, (Up(hurt), 8), (Up(hurt with { Lean = -26, Squash = 1, Weapon = -110 }), 12),
                (new(-20, 34, 20, -114, 30, 2.4f, 2, Wind: 2), 40));
    }

    /// <summary>Crouches, leaps, and comes down weapon first.</summary>
    public static void AddHeavy(SheetMaker sheet, Knight knight) => Common(sheet, knight)
        .Add("AttackStart", false, (new(8, 6, 30, -50, Squash: 0.8f), 8), (new(14, 14, 60, -80, -20, 1.8f, -1, Wind: 2), 16),
            (new(14, 16, 64, -84, -20, 2, -2, Wind: 1), 10), (new(14, 14, 60, -80, -20, 1.7f, -1, Wind: 2), 6))
        .Add("Attack", false, (new(-20, -6, 120, -30, -40, -1, Wind: -8), 8), (new(-34, -10, 140, -50, -60, -0.6f, Wind: -2), 12),
            (new(-30, 8, 130, -20, -40, -0.4f, Wind: 14), 10))
        .Add("AttackEnd", false, (new(34, 30, -84, 112, 40, 1.6f, 6, Wind: 16), 8), (new(34, 32, -80, 122, 44, 2, 6, Wind: 8), 22),
            (new(16, 14, -40, 90, 20, 0.8f, 3, Wind: 3), 8), (stand, 6));

    /// <summary>Sends the hand out with its sword; it sweeps before him and comes back. The dark knight also strikes himself.</summary>
    public static void AddGhost(SheetMaker sheet, Knight knight, bool strikes)
    {
        sheet.Add("hand", knight.Gauntlet(), 30, 28).Add(new Rig("knight", [new("Hand", "", 0, 0, 1, "hand")]));
        KnightPose call = new(0, -8, 100, -20, -30, Air: 7, Wind: -3, Bare: true), send = new(0, 14, -96, 40, 30, X: 4, Air: 6, Wind: 10, Bare: true);
        var book = Common(sheet, knight, ("Hand", _ => new(0) { Alpha = 0, Ease = Ease.Linear })); // it comes home when its flight is cut off
        // Hurts from frame 36 to 102.
        book.Add("Attack", false, [HandTrack()], [], (call with { Arm = 50 }, 8), (call, 14), (call with { Arm = 108, Air = 9 }, 14), (send, 30),
            (send with { Lean = 10, Wind = 6 }, 30), (call with { Arm = 40, Lean = 0 }, 12), (new(0, Air: 5), 4));
        if (strikes)
            // Strikes on frame 38.
            book.Add("AttackC", false, (high with { Air = 5, Arm = 60, Lean = -6 }, 10), (high with { Air = 6 }, 22),
                (high with { Air = 6, Lean = -20, Weapon = -76 }, 6),
                (struck with { Air = 4 }, 5), (through with { Air = 4 }, 16), (stand with { Air = 5, Lean = 4 }, 8));
    }

    // Out to four tiles, down and up in a wide sweep, and home.
    static Track HandTrack() => new("Hand",
    [
        new(0) { X = -14, Y = 20, Alpha = 0, ScaleX = 0.4f, ScaleY = 0.4f }, new(20) { X = -10, Y = 40, Turn = 40, Ease = Ease.In },
        new(36) { X = 40, Y = 24, Turn = 10, Ease = Ease.Out },
        new(48) { X = 128, Y = 44, Turn = 50, Ease = Ease.In }, new(62) { X = 140, Y = -8, Turn = -60, Ease = Ease.Smooth },
        new(76) { X = 120, Y = 50, Turn = 60, Ease = Ease.In },
        new(90) { X = 96, Y = 10, Turn = -30, Ease = Ease.Smooth }, new(104) { X = 0, Y = 24, Alpha = 0, ScaleX = 0.4f, ScaleY = 0.4f }, new(112) { Alpha = 0 },
    ]);
}
