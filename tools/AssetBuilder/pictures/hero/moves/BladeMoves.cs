/*
 * Holds the key poses of the sword and the five clips built from them. A clip is a name and a list
 * of beats: a frame, a pose, and the easing used on the way to the next beat, Smooth where none is
 * given. Most beats take a named pose and change a few values, so an edit to a pose such as
 * crushed reaches several clips. The poses and ready must stay above All, because static fields
 * are set in the order they are written and All reads them.
 */
using static HeroMoves;
using static HeroRig;

/// <summary>The sword: light feet, a long arm, and each cut begins where the last one ended. Gather, strike, hold, settle.</summary>
public static class BladeMoves
{
    /// <summary>
    /// The poses form chains. coiled, struck and through carry Weapon up from -62 over 104 to 138;
    /// low, risen and over bring it back down from 236 over 62 to 26; high and crushed belong to
    /// the blow from above. Angles may pass a full turn, and the plain difference between two poses
    /// gives the direction of the swing, so replacing 236 by -124 would send the blade round the
    /// other way.
    /// </summary>
    static readonly Pose
        coiled = new(Lean: -14, Head: -4, ArmF: -212, ElbowF: -16, Weapon: -62, ArmB: -70, ElbowB: -40, LegF: 22, LegB: -20, X: -3, Y: 1, Hair: 4)
        { Twist = -0.5f },
        struck = new(Lean: 20, Head: 4, ArmF: -70, ElbowF: 0, Weapon: 104, ArmB: 62, ElbowB: -20, LegF: 44, LegB: -36, X: 7, Y: 4, Hair: -6)
        { Twist = 1, ReachF = 3 },
        through = new(Lean: 24, Head: 7, ArmF: -42, ElbowF: 0, Weapon: 138, ArmB: 74, ElbowB: -24, LegF: 46, LegB: -36, X: 7, Y: 4, Hair: -2)
        { Twist = 0.9f },

        low = new(Lean: 20, Head: 2, ArmF: 62, ElbowF: -8, Weapon: 236, ArmB: -74, ElbowB: -30, LegF: 28, LegB: -34, X: 0, Y: 5, Hair: 3)
        { Twist = -0.4f, Tall = 0.96f },
        risen = new(Lean: -6, Head: -8, ArmF: -84, ElbowF: 0, Weapon: 62, ArmB: 56, ElbowB: -20, LegF: 30, LegB: -22, X: 6, Y: -1, Hair: -6)
        { Twist = 1, ReachF = 3, Tall = 1.05f },
        over = new(Lean: -12, Head: -10, ArmF: -96, ElbowF: 0, Weapon: 26, ArmB: 66, ElbowB: -24, LegF: 26, LegB: -20, X: 5, Hair: -1) { Twist = 1 },

        high = new(Lean: -18, Head: -6, ArmF: -212, ElbowF: 0, Weapon: -70, ArmB: -196, ElbowB: 10, LegF: -34, LegB: -70, X: 1, Y: -17, Hair: -8)
        { Twist = -0.1f, KneeF = 2, KneeB = 3, Tall = 1.06f },
        crushed = new(Lean: 32, Head: 14, ArmF: -56, ElbowF: 0, Weapon: 116, ArmB: -30, ElbowB: 0, LegF: 48, LegB: -44, X: 9, Y: 7, Hair: 6)
        { Twist = 0.6f, ReachF = 2, Tall = 0.9f };

    /// <summary>The point before him, ready for more: where every cut with the sword comes to rest.</summary>
    static readonly Pose ready = Stand with
    {
        Lean = 4,
        ArmF = -6,
        ElbowF = -24,
        Weapon = 72,
        ArmB = 20,
        ElbowB = -50,
        LegF = 14,
        LegB = -14,
        Y = 1,
        Twist = 0.4f,
    };

    /// <summary>
    /// Frames start at 0 and rise within a clip, and each clip ends in ready. The easing of a beat
    /// shapes the stretch after it: in "Attack" the Ease.In on frame 5 governs the strike up to
    /// frame 8. There Weapon runs -24, -78, 104, 146, 138, 72: drawn back, swung, carried a little
    /// too far, settled. "AttackSwordB" opens close to through and "AttackSwordC" close to over,
    /// the poses held late in the clip before, so a change to one end should be matched at the
    /// other.
    /// </summary>
    public static readonly Clip[] All =
    [
        Move("Attack",
            new(0, coiled with { Weapon = -24, Lean = -6, X = -1 }, Ease.Out),
            new(5, coiled with { Weapon = -78, Lean = -18 }, Ease.In),
            new(8, struck, Ease.Out), // the blow
            new(11, through with { Weapon = 146 }),
            new(20, through),
            new(30, ready)),

        Move("AttackSwordB",
            new(0, through with { Weapon = 160, X = 4 }, Ease.Out),
            new(5, low, Ease.In),
            new(8, risen, Ease.Out), // the blow
            new(11, over with { Weapon = 14, Y = -2, ReachF = 2 }),
            new(22, over),
            new(34, ready)),

        // A leap with all his weight behind it.
        Move("AttackSwordC",
            new(0, over with { Lean = 10, Y = 3, Weapon = 0 }, Ease.Out),
            new(6, coiled with { Lean = 14, Y = 8, Weapon = -60, Tall = 0.88f }, Ease.Out),
            new(12, high, Ease.Smooth),
            new(15, high with { Y = -18, Weapon = -96, Lean = -24 }, Ease.In),
            new(18, crushed, Ease.Out), // the blow
            new(21, crushed with { Weapon = 128, Y = 8, Tall = 0.94f, ReachF = 0, Hair = -4 }),
            new(32, crushed with { Weapon = 126, Y = 6, Tall = 1, ReachF = 0, Hair = 0 }),
            new(44, ready)),

        // Down with both hands, then a wide sweep back up.
        Move("SwordSkill",
            new(0, coiled with { Weapon = -30 }, Ease.Out),
            new(9, high with { Y = -6, LegF = 10, LegB = -34, Weapon = -80 }, Ease.Smooth),
            new(13, high with { Y = -8, LegF = 6, LegB = -38, Weapon = -100, Lean = -24 }, Ease.In),
            new(16, crushed, Ease.Hold), // the blow
            new(18, crushed with { Weapon = 124, Tall = 0.95f }, Ease.Out),
            new(22, low with { X = 5, Lean = 28 }, Ease.In),
            new(24, risen with { X = 10 }, Ease.Out), // the blow
            new(27, over with { X = 10, Weapon = -10, Y = -5 }),
            new(36, over with { X = 8 }),
            new(48, ready)),

        // Runs with the point first and tears it up at the end.
        Move("SwordSkill2",
            new(0, low with { Weapon = 200 }, Ease.Out),
            new(6, low with { ArmF = 84, Weapon = 92, X = -5, Y = 6, Tall = 0.92f, Twist = -0.6f }, Ease.In),
            new(8, Charge(1), Ease.Linear), // the blow
            new(12, Charge(-1), Ease.Linear),
            new(16, Charge(1), Ease.Linear),
            new(20, Charge(-1), Ease.Linear),
            new(24, Charge(1), Ease.Linear),
            new(28, Charge(-1), Ease.Out),
            new(32, low with { X = 8, Lean = 30, Weapon = 200 }, Ease.In),
            new(34, risen with { X = 11, Y = -4 }, Ease.Out), // the blow
            new(37, over with { X = 10, Weapon = -14, Y = -7 }),
            new(50, ready)),
    ];

    /// <summary>
    /// One running stride with the blade held level. Step is 1 or -1 and swaps the legs, -42 and 42
    /// against 42 and -42, while Slide changes between 4 and -4 and Hair between -8 and -10. Arms
    /// and Weapon do not depend on it, so the point stays steady as "SwordSkill2" alternates the
    /// two every four frames from 8 to 28.
    /// </summary>
    static Pose Charge(int step) => new(Lean: 34, Head: 2, ArmF: -86, Weapon: 91, ArmB: 96, ElbowB: -10, LegF: -42 * step, LegB: 42 * step, X: 9, Y: 3, Hair: -9 + step)
    { Twist = 1, ReachF = 3, Stride = 1, Slide = 4 * step };
}
