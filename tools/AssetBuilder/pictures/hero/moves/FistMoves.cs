using static HeroMoves;
using static HeroRig;

/// <summary>
/// Fists: the hands stay small, so the chest throws them. One shoulder comes forward, the other goes back, and the feet change with them.
/// </summary>
public static class FistMoves
{
    static readonly Pose
        guard = new(Lean: 8, Head: 3, ArmF: 10, ElbowF: -120, ArmB: -44, ElbowB: -74, LegF: 22, LegB: -22, Y: 2) { Twist = 0.1f },
        drawn = new(Lean: -8, Head: 0, ArmF: 96, ElbowF: -140, ArmB: -66, ElbowB: -40, LegF: 20, LegB: -22, X: -4, Y: 3, Hair: 4)
        { Twist = -0.8f, Tall = 0.95f },
        front = new(Lean: 20, Head: -4, ArmF: -84, ElbowF: 0, ArmB: 70, ElbowB: -130, LegF: 50, LegB: -34, X: 10, Y: 4, Hair: -7)
        { Twist = 1.3f, ReachF = 4 },
        back = new(Lean: 22, Head: 2, ArmF: 70, ElbowF: -130, ArmB: -88, ElbowB: 0, LegF: -34, LegB: 46, X: 9, Y: 4, Hair: -7)
        { Twist = -0.45f, ReachB = 3, Stride = 0.6f },
        kick = new(Lean: -34, Head: -6, ArmF: 72, ElbowF: -20, ArmB: 84, ElbowB: -20, LegF: -104, LegB: 42, X: 7, Y: -12, Hair: -8)
        { Twist = -0.5f, Stride = 1, KneeF = 1 },
        palms = new(Lean: 20, Head: -8, ArmF: -70, ElbowF: 0, ArmB: -76, ElbowB: 0, LegF: 58, LegB: -40, X: 12, Y: 5, Hair: -9)
        { Twist = 0.8f, ReachF = 4, ReachB = 4 },
        // Low, one palm forward, the other fist at the hip: he waits.
        still = new(Lean: -8, Head: 2, ArmF: 66, ElbowF: -150, ArmB: -100, ElbowB: -30, LegF: 44, LegB: -40, X: -4, Y: 6)
        { Twist = -0.6f, Tall = 0.94f };

    public static readonly Clip[] All =
    [
        Move("AttackFistA", new(0, guard, Ease.Out), new(5, drawn, Ease.In),
            new(8, front, Ease.Out), // the blow
            new(11, front with { X = 11, ReachF = 2, Hair = -2 }),
            new(17, front with { ReachF = 1, Hair = 0 }),
            new(28, guard)),

        // The other fist, one step on.
        Move("AttackFistB",
            new(0, front with { ReachF = 0, X = 6 }, Ease.Out),
            new(5, guard with { Lean = -4, ArmB = 60, ElbowB = -140, Twist = 0.9f, X = 0, Y = 4, Hair = 4 }, Ease.In),
            new(8, back, Ease.Out), // the blow
            new(11, back with { X = 10, ReachB = 2, Hair = -2 }),
            new(17, back with { ReachB = 1, Hair = 0 }),
            new(28, guard)),

        // A kick that spins him once about himself.
        Move("AttackFistC",
            new(0, back with { ReachB = 0, X = 4 }, Ease.Out),
            new(4, guard with { Lean = 26, Y = 9, X = -2, Tall = 0.86f }, Ease.In),
            new(8, kick, Ease.Out), // the blow
            new(13, kick with { Lean = -40, Y = -16, X = 9, Hair = -3 }),
            new(19, kick with { Lean = -24, Y = -12, X = 10, LegF = -70, Hair = 2 }, Ease.In),
            new(25, guard with { Lean = 24, X = 8, Y = 8, Tall = 0.86f, Hair = 7 }, Ease.Out),
            new(38, guard)),

        // Springs back, gathers, and comes with both hands.
        Move("AttackFistE",
            new(0, guard with { Lean = -22, Y = -7, LegF = -34, LegB = -52, Hair = -5 }, Ease.Out),
            new(8, drawn with { Y = 7, Lean = 12, Tall = 0.88f }),
            new(22, drawn with { Y = 8, Lean = 16, X = -7, ArmB = 84, ElbowB = -140, Twist = -0.2f, Tall = 0.86f }, Ease.In),
            new(27, palms with { Y = -3, LegF = 70 }, Ease.Out),
            new(32, palms), // the blow
            new(36, palms with { X = 13, Y = 6 }),
            new(43, palms with { X = 9, Lean = 18, ReachF = 1, ReachB = 1 }),
            new(52, guard)),

        // Waits for the blow of another, and breathes out when none comes.
        Move("AttackFistF", new(0, guard, Ease.Out), new(3, still),
            new(10, still with { Y = 7 }),
            new(25, still with { Y = 6, Lean = -6 }),
            new(44, still with { Y = 4, Tall = 1 }),
            new(58, Stand)),

        // Through the other's blow: under it, then all at once.
        Move("AttackFistF_Counter",
            new(0, still with { X = -2, Y = 8, Tall = 0.84f }, Ease.In),
            new(3, front with { Lean = 32, X = 14, LegF = 66, LegB = -46, Y = 6, Hair = -12, Twist = 1.4f }, Ease.Out),
            new(9, front with { Lean = 34, X = 16, LegF = 68, LegB = -48, Y = 6, Hair = -8 }),
            new(20, front with { Lean = 26, X = 12, LegF = 60, ReachF = 1 }),
            new(30, guard)),
    ];
}
