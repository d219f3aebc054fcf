using static HeroMoves;
using static HeroRig;

/// <summary>Blows with bare or armed fists.</summary>
public static class FistMoves
{
    static readonly Pose
        guard = new(Lean: 6, Head: 3, ArmF: 26, ElbowF: -104, ArmB: -40, ElbowB: -54, LegF: 18, LegB: -20, Y: 2),
        front = new(Lean: 14, Head: -6, ArmF: -46, ElbowF: -8, ArmB: 20, ElbowB: -100, LegF: 34, LegB: -32, X: 9, Y: 4, Hair: -4),
        back = new(Lean: 14, Head: 4, ArmF: 60, ElbowF: -120, ArmB: -86, ElbowB: 0, LegF: -22, LegB: 30, X: 6, Y: 3, Hair: -4),
        drawn = new(Lean: -10, Head: -2, ArmF: 84, ElbowF: -130, ArmB: -70, ElbowB: -50, LegF: 14, LegB: -22, X: -3, Y: 2, Hair: 2),
        kick = new(Lean: -30, Head: -8, ArmF: 56, ElbowF: -50, ArmB: 50, ElbowB: -40, LegF: -98, LegB: 34, X: 7, Y: -9, Hair: -4),
        // Low, one palm forward, the other fist at the hip.
        still = new(Lean: -4, Head: 4, ArmF: 44, ElbowF: -112, ArmB: -96, ElbowB: -14, LegF: 34, LegB: -36, X: -2, Y: 5);

    public static readonly Clip[] All =
    [
        Move("AttackFistA",
            new(0, drawn),
            new(5, drawn with { Lean = -14, ArmF = 92 }, Ease.In),
            new(8, front, Ease.Out), // the blow
            new(11, front with { X = 10 }),
            new(18, front),
            new(28, guard)),

        Move("AttackFistB",
            new(0, guard with { Lean = -8, ArmB = 40, ElbowB = -130 }),
            new(5, guard with { Lean = -12, ArmB = 50, ElbowB = -130, X = -2 }, Ease.In),
            new(8, back, Ease.Out), // the blow
            new(11, back with { X = 7 }),
            new(18, back),
            new(28, guard)),

        // A flying kick.
        Move("AttackFistC",
            new(0, guard with { Lean = 16, Y = 6 }),
            new(4, guard with { Lean = 22, Y = 8, X = -2 }, Ease.In),
            new(8, kick, Ease.Out), // the blow
            new(18, kick with { Lean = -34, Y = -12, X = 9 }, Ease.In),
            new(26, guard with { Lean = 18, X = 6, Y = 6 }, Ease.Out),
            new(38, guard)),

        // Springs back, gathers, and comes with both fists.
        Move("AttackFistE",
            new(0, guard with { Lean = -16, Y = -4, LegF = -20, LegB = -40 }, Ease.Out),
            new(8, drawn with { Y = 5, Lean = 10 }),
            new(22, drawn with { Y = 7, Lean = 14, X = -5, ArmB = 70, ElbowB = -130 }, Ease.In),
            new(28, front with { Lean = 24, ArmB = -76, ElbowB = 0, LegF = 54, LegB = -10, X = 8 }, Ease.Out),
            new(32, front with { Lean = 26, ArmB = -78, ElbowB = 0, LegF = 56, LegB = -12, X = 9 }), // the blow
            new(42, front with { Lean = 20, ArmB = -76, ElbowB = 0 }),
            new(52, guard)),

        // Waits for the blow of another.
        Move("AttackFistF",
            new(0, guard, Ease.Out),
            new(4, still),
            new(25, still with { Y = 6 }),
            new(46, still),
            new(58, Stand)),

        Move("AttackFistF_Counter",
            new(0, drawn, Ease.In),
            new(3, front with { Lean = 24, X = 9, LegF = 50 }, Ease.Out),
            new(8, front with { Lean = 26, X = 10, LegF = 52 }),
            new(20, front with { Lean = 20 }),
            new(30, guard)),
    ];
}
