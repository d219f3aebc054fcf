using static HeroMoves;
using static HeroRig;

/// <summary>Blows with swords and axes: gather, strike, hold, settle. The comments name the frame on which the game strikes.</summary>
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
        Move("Attack", (0, raised, Ease.Smooth), (5, raised with { Weapon = -62, Lean = -18 }, Ease.In), (8, struck, Ease.Out), // 8
            (12, through, Ease.Smooth), (20, through with { Weapon = 138 }, Ease.Smooth), (30, lowered, Ease.Smooth)),

        Move("AttackSwordB", (0, low, Ease.Smooth), (5, low with { Weapon = 234, Lean = 22 }, Ease.In), (8, risen, Ease.Out), // 8
            (12, over, Ease.Smooth), (22, over with { Weapon = 50 }, Ease.Smooth), (34, lowered, Ease.Smooth)),

        Move("AttackSwordC", (0, low with { Y = 5 }, Ease.Smooth), (6, raised with { Y = 6, Weapon = -80 }, Ease.Out),
            (13, both with { Y = -15, LegF = -30, LegB = -60 }, Ease.In), (18, crushed, Ease.Out), // 18
            (22, crushed with { Weapon = 130, Y = 7 }, Ease.Smooth), (32, crushed with { Weapon = 130, Y = 6 }, Ease.Smooth), (44, lowered, Ease.Smooth)),

        // Down with both hands, then a wide sweep back up.
        Move("SwordSkill", (0, raised, Ease.Smooth), (10, both with { Weapon = -64, Y = -3 }, Ease.In), (16, crushed, Ease.Hold), (19, low with { X = 4 }, Ease.In), // 16, 18
            (24, risen with { X = 8 }, Ease.Out), (28, over with { X = 8 }, Ease.Smooth), (38, over with { X = 7 }, Ease.Smooth), (48, lowered, Ease.Smooth)), // 24

        // Rushes with the point first and tears it up at the end.
        Move("SwordSkill2", (0, low, Ease.Smooth), (8, low with { ArmF = 64, Weapon = 100, Y = 6, X = -4 }, Ease.In), // 8
            (12, new(Lean: 40, Head: 18, ArmF: -56, ElbowF: 0, Weapon: 92, ArmB: 74, ElbowB: -10, LegF: 50, LegB: -20, X: 8, Y: 5, Hair: -6), Ease.Linear),
            (28, new(Lean: 42, Head: 20, ArmF: -58, ElbowF: 0, Weapon: 90, ArmB: 80, ElbowB: -10, LegF: 54, LegB: -16, X: 9, Y: 4, Hair: -5), Ease.Smooth),
            (31, low with { X = 8, Weapon = 170, ArmF = 10 }, Ease.In), (34, risen with { X = 9 }, Ease.Out), (38, over with { X = 8 }, Ease.Smooth), (50, lowered, Ease.Smooth)), // 34

        // Heaved up, let down with all weight.
        Move("AttackAxeB", (0, low, Ease.Smooth), (8, low with { Weapon = 240, Y = 6 }, Ease.Smooth), (19, both with { Y = -1, Weapon = -70 }, Ease.In), (24, crushed, Ease.Out), // 24
            (28, crushed with { Weapon = 128, Y = 7 }, Ease.Smooth), (36, crushed with { Weapon = 128 }, Ease.Smooth), (47, lowered, Ease.Smooth)),

        // A leap, head over heels, that ends in the ground.
        Move("AxeSkill", (0, low, Ease.Smooth), (12, low with { Y = 9, Weapon = 236, Lean = 26 }, Ease.Out), (22, both with { Y = -24, LegF = -40, LegB = -60, Spin = 40 }, Ease.Linear),
            (34, both with { Y = -26, LegF = -50, LegB = -70, Spin = 360, Weapon = -50 }, Ease.In), (40, crushed with { Y = 8, Spin = 360 }, Ease.Out), // 40
            (45, crushed with { Y = 7, Weapon = 128, Spin = 360 }, Ease.Smooth), (56, crushed with { Weapon = 128, Spin = 360 }, Ease.Smooth), (70, lowered with { Spin = 360 }, Ease.Smooth)),
    ];
}
