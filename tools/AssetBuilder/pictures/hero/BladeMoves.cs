using static HeroMoves;
using static HeroRig;

/// <summary>Blows with swords and axes: gather, strike, hold, settle.</summary>
public static class BladeMoves
{
    static readonly Pose
        // The weapon comes back to the side by the way below, not past the face.
        lowered = Stand with { Weapon = Stand.Weapon + 360 },
        raised = new(Lean: -14, Head: -6, ArmF: 150, ElbowF: -20, Weapon: -50, ArmB: -60, ElbowB: -50, LegF: 16, LegB: -24, X: -2, Y: 1, Hair: 2),
        struck = new(Lean: 14, Head: 6, ArmF: -50, ElbowF: 0, Weapon: 92, ArmB: 34, ElbowB: -40, LegF: 30, LegB: -32, X: 5, Y: 3, Hair: -4),
        through = new(Lean: 20, Head: 8, ArmF: -30, ElbowF: -4, Weapon: 134, ArmB: 44, ElbowB: -40, LegF: 32, LegB: -36, X: 6, Y: 4),

        low = new(Lean: 18, Head: 4, ArmF: 46, ElbowF: -6, Weapon: 222, ArmB: -70, ElbowB: -40, LegF: 24, LegB: -30, X: 0, Y: 4),
        risen = new(Lean: 0, Head: -2, ArmF: -66, ElbowF: 0, Weapon: 66, ArmB: 40, ElbowB: -30, LegF: 26, LegB: -26, X: 5, Y: 1, Hair: -3),
        over = new(Lean: -8, Head: -6, ArmF: -70, ElbowF: 0, Weapon: 54, ArmB: 50, ElbowB: -30, LegF: 22, LegB: -22, X: 5),

        both = new(Lean: -16, Head: -10, ArmF: 168, ElbowF: 10, Weapon: -40, ArmB: -196, ElbowB: 10, LegF: 20, LegB: -28, X: -2, Y: 2, Hair: 2),
        crushed = new(Lean: 28, Head: 14, ArmF: -46, ElbowF: 4, Weapon: 118, ArmB: -20, ElbowB: 10, LegF: 36, LegB: -40, X: 7, Y: 6, Hair: -4);

    public static readonly Clip[] All =
    [
        Move("Attack",
            new(0, raised),
            new(5, raised with { Weapon = -62, Lean = -18 }, Ease.In),
            new(8, struck, Ease.Out), // the blow
            new(12, through),
            new(20, through with { Weapon = 138 }),
            new(30, lowered)),

        Move("AttackSwordB",
            new(0, low),
            new(5, low with { Weapon = 234, Lean = 22 }, Ease.In),
            new(8, risen, Ease.Out), // the blow
            new(12, over),
            new(22, over with { Weapon = 50 }),
            new(34, lowered)),

        Move("AttackSwordC",
            new(0, low with { Y = 5 }),
            new(6, raised with { Y = 6, Weapon = -80 }, Ease.Out),
            new(13, both with { Y = -15, LegF = -30, LegB = -60 }, Ease.In),
            new(18, crushed, Ease.Out), // the blow
            new(22, crushed with { Weapon = 130, Y = 7 }),
            new(32, crushed with { Weapon = 130, Y = 6 }),
            new(44, lowered)),

        // Down with both hands, then a wide sweep back up.
        Move("SwordSkill",
            new(0, raised),
            new(10, both with { Weapon = -64, Y = -3 }, Ease.In),
            new(16, crushed, Ease.Hold), // the blow
            new(19, low with { X = 4 }, Ease.In),
            new(24, risen with { X = 8 }, Ease.Out), // the blow
            new(28, over with { X = 8 }),
            new(38, over with { X = 7 }),
            new(48, lowered)),

        // Rushes with the point first and tears it up at the end.
        Move("SwordSkill2",
            new(0, low),
            new(8, low with { ArmF = 64, Weapon = 100, Y = 6, X = -4 }, Ease.In), // the blow
            new(12, new(Lean: 24, Head: -6, ArmF: -32, ElbowF: -4, Weapon: 92, ArmB: 74, ElbowB: -10, LegF: 50, LegB: -20, X: 8, Y: 5, Hair: -6), Ease.Linear),
            new(28, new(Lean: 26, Head: -4, ArmF: -34, ElbowF: -4, Weapon: 90, ArmB: 80, ElbowB: -10, LegF: 54, LegB: -16, X: 9, Y: 4, Hair: -5)),
            new(31, low with { X = 8, Weapon = 170, ArmF = 10 }, Ease.In),
            new(34, risen with { X = 9 }, Ease.Out), // the blow
            new(38, over with { X = 8 }),
            new(50, lowered)),

        // Heaved up, let down with all weight.
        Move("AttackAxeB",
            new(0, low),
            new(8, low with { Weapon = 240, Y = 6 }),
            new(19, both with { Y = -1, Weapon = -70 }, Ease.In),
            new(24, crushed, Ease.Out), // the blow
            new(28, crushed with { Weapon = 128, Y = 7 }),
            new(36, crushed with { Weapon = 128 }),
            new(47, lowered)),

        // A leap, head over heels, that ends in the ground.
        Move("AxeSkill",
            new(0, low),
            new(12, low with { Y = 9, Weapon = 236, Lean = 26 }, Ease.Out),
            new(22, both with { Y = -24, LegF = -40, LegB = -60, Spin = 40 }, Ease.Linear),
            new(34, both with { Y = -26, LegF = -50, LegB = -70, Spin = 360, Weapon = -50 }, Ease.In),
            new(40, crushed with { Y = 8, Spin = 360 }, Ease.Out), // the blow
            new(45, crushed with { Y = 7, Weapon = 128, Spin = 360 }),
            new(56, crushed with { Weapon = 128, Spin = 360 }),
            new(70, lowered with { Spin = 360 })),
    ];
}
