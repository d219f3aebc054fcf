using static HeroMoves;
using static HeroRig;

/// <summary>The axe is heavier than he is: he heaves it, it falls, and it drags him along. It comes to rest on his shoulder.</summary>
public static class AxeMoves
{
    static readonly Pose
        shouldered = Stand with { ArmF = 30, ElbowF = -118, Weapon = -74, ArmB = 10, ElbowB = -40, LegF = 12, LegB = -14, Lean = -4, Y = 1 },
        heaved = new(Lean: -24, Head: -8, ArmF: -216, ElbowF: 0, Weapon: -84, ArmB: -190, ElbowB: 0, LegF: 26, LegB: -18, X: -5, Y: 0, Hair: 5)
        { Twist = -0.1f, Tall = 1.05f },
        felled = new(Lean: 34, Head: 16, ArmF: -52, ElbowF: 0, Weapon: 120, ArmB: -26, ElbowB: 0, LegF: 50, LegB: -42, X: 9, Y: 7, Hair: 7)
        { Twist = 0.6f, ReachF = 2, Tall = 0.88f },
        dragged = new(Lean: 38, Head: 14, ArmF: -30, ElbowF: 0, Weapon: 142, ArmB: -4, ElbowB: 0, LegF: 38, LegB: -50, X: 12, Y: 6, Hair: -3)
        { Twist = 0.5f },
        behind = new(Lean: 24, Head: 8, ArmF: 74, ElbowF: 0, Weapon: 250, ArmB: 50, ElbowB: -70, LegF: 34, LegB: -30, X: -3, Y: 6, Hair: 4)
        { Twist = -0.6f, Tall = 0.94f },
        // The whole man turns with it.
        swung = new(Lean: -12, Head: -4, ArmF: -92, ElbowF: 0, Weapon: 76, ArmB: -70, ElbowB: -10, LegF: 44, LegB: -30, X: 9, Y: 2, Hair: -8)
        { Twist = 1, ReachF = 3 };

    public static readonly Clip[] All =
    [
        Move("AttackAxe",
            new(0, heaved with { Weapon = -50, Lean = -12 }, Ease.Out),
            new(6, heaved, Ease.In),
            new(8, felled, Ease.Out), // the blow
            new(12, dragged),
            new(22, dragged with { Weapon = 136, X = 10 }, Ease.Smooth),
            new(31, behind with { Lean = 8, Weapon = 236, X = 3 }, Ease.Smooth), // past his feet, never before his face
            new(40, shouldered with { Weapon = shouldered.Weapon + 360 })),

        // Out of the ground and round, with the back of the blade.
        Move("AttackAxeBack",
            new(0, dragged with { Weapon = 170, X = 6 }, Ease.Out),
            new(6, behind, Ease.In),
            new(8, swung, Ease.Out), // the blow
            new(12, swung with { Weapon = 34, ArmF = -100, Lean = -18, X = 7, LegB = -44, ReachF = 1 }),
            new(22, swung with { Weapon = 26, ArmF = -98, Lean = -16, X = 5, ReachF = 0, Hair = 2 }, Ease.Smooth),
            new(30, new(Lean: -10, Head: -2, ArmF: -176, ElbowF: -6, Weapon: -24, ArmB: -60, ElbowB: -40, LegF: 16, LegB: -18, X: 2), Ease.In), // over his head
            new(40, shouldered)),

        // Heaved up on tiptoe, held, let down with all weight; then it sticks.
        Move("AttackAxeB",
            new(0, behind with { Weapon = 200, X = 4 }, Ease.Smooth),
            new(9, behind with { Y = 8, Lean = 30, Tall = 0.88f }, Ease.Smooth),
            new(18, Round(heaved) with { Y = -4, Tall = 1.08f }, Ease.Smooth),
            new(21, Round(heaved) with { Y = -6, Weapon = 256, Lean = -30, Tall = 1.08f }, Ease.In),
            new(24, Round(felled), Ease.Out), // the blow
            new(27, Round(felled) with { Y = 5, Tall = 0.98f, Hair = -5 }),
            new(34, Round(felled) with { Y = 7, Tall = 0.95f, Lean = 40, ReachF = 0 }, Ease.In),
            new(38, Round(felled) with { Y = 2, X = 4, Tall = 1, Lean = 4, Weapon = 450, ReachF = 0 }, Ease.Out), // torn out
            new(47, Round(shouldered))),

        // A leap, head over heels, that ends in the ground.
        Move("AxeSkill",
            new(0, behind with { Weapon = 220 }, Ease.Out),
            new(12, behind with { Y = 10, Lean = 32, Tall = 0.84f }, Ease.Out),
            new(20, Leap(30, -22), Ease.Linear),
            new(27, Leap(170, -32), Ease.Linear),
            new(34, Leap(330, -30), Ease.In),
            new(40, Round(felled) with { Y = 9, Spin = 360, Tall = 0.8f }, Ease.Out), // the blow
            new(45, Round(felled) with { Y = 4, Spin = 360, Tall = 1, Hair = -6 }),
            new(56, Round(felled) with { Spin = 360, Tall = 0.97f, ReachF = 0 }),
            new(70, Round(shouldered) with { Spin = 360 })),
    ];

    // From behind his back the axe goes on upwards, not back past his feet.
    static Pose Round(Pose at) => at with { Weapon = at.Weapon + 360, ArmF = at.ArmF + 360 };

    static Pose Leap(float spin, float y) => Round(heaved) with
    {
        Spin = spin,
        Y = y,
        Lean = 10,
        Head = 20,
        LegF = -56,
        LegB = -80,
        KneeF = 2,
        KneeB = 2,
        Weapon = 296,
        Tall = 1,
    };
}
