using static HeroMoves;
using static HeroRig;

/// <summary>Bow, rods, bombs and flail.</summary>
public static class RangeMoves
{
    static readonly Pose
        aimed = new(Lean: -6, Head: -3, ArmF: 64, ElbowF: -142, Weapon: 14, ArmB: -82, ElbowB: 0, LegF: 18, LegB: -22, Y: 2, WeaponX: 2, InBackHand: true),
        cast = new(Lean: 8, Head: -4, ArmF: -56, ElbowF: -6, Weapon: 52, ArmB: 40, ElbowB: -30, LegF: 22, LegB: -26, X: 3, Y: 2, Hair: -3),
        // Something heavy over the head, in both hands.
        lifted = new(Lean: -4, Head: -4, ArmF: -192, ElbowF: 4, ArmB: 180, ElbowB: -6, LegF: 12, LegB: -14, Y: 1, WeaponX: 9, WeaponY: -19),
        thrown = new(Lean: 24, Head: 10, ArmF: -84, ElbowF: 8, ArmB: -76, ElbowB: 6, LegF: 32, LegB: -34, X: 5, Y: 4, WeaponX: 8, WeaponY: -2, Hair: -4),
        whirling = new(Lean: -2, Head: -2, ArmF: -166, ElbowF: 0, ArmB: -40, ElbowB: -50, LegF: 14, LegB: -16, Y: 1);

    public static readonly Clip[] All =
    [
        Loop("RunBow", 28, t => Step(t, 28, 2) with
        {
            Lean = aimed.Lean, Head = aimed.Head, ArmF = aimed.ArmF, ElbowF = aimed.ElbowF, ArmB = aimed.ArmB, ElbowB = aimed.ElbowB, InBackHand = true,
                WeaponX = 2, Weapon = aimed.Weapon + 2 * Sin(t),
        }),
        Move("AttackBow",
            new(0, aimed with { Loosed = true }, Ease.Out), // the shot
            new(3, aimed with { ArmF = 100, ElbowF = -120, Lean = -10, X = -2, Weapon = 4, Loosed = true, Hair = 2 }),
            new(16, aimed with { ArmF = 90, ElbowF = -130, Loosed = true }),
            new(30, Stand with { ArmB = -60, Weapon = 44, InBackHand = true, Loosed = true })),

        Move("AttackMagic",
            new(0, cast with { Lean = -8, ArmF = -186, Weapon = 4, X = -1 }, Ease.In), // the shot
            new(6, cast, Ease.Out),
            new(9, cast with { X = 4, Weapon = 58 }),
            new(22, cast with { Weapon = 56 }),
            new(36, Stand with { Weapon = Stand.Weapon + 360 })),
        Loop("AttackChant", 24, t => new(Lean: -6, Head: -4, ArmF: -190 + 3 * Sin(t), ElbowF: 0, Weapon: 2 + 3 * Sin(t), ArmB: -96 + 5 * Sin(t + 0.3f),
            ElbowB: 0, LegF: 20, LegB: -24,
            X: 0.6f * Sin(2 * t), Y: 2, Hair: 3 * Sin(t + 0.2f))),

        Loop("WaitBomb", 40, t => lifted with { Y = 1 + 0.8f * Sin(t), Lean = -4 + 2 * Sin(t), WeaponY = -19 + 0.5f * Sin(t + 0.25f) }),
        Move("AttackBomb",
            new(0, lifted),
            new(11, lifted with { Lean = -20, Head = -10, X = -3, Y = 3, ArmF = -206, ArmB = 156, Hair = 3 }, Ease.In),
            new(16, thrown, Ease.Out), // the shot
            new(20, thrown with { ArmF = -50, ArmB = -44, Lean = 28 }),
            new(26, thrown with { ArmF = -50, ArmB = -44 }),
            new(36, Stand)),
        Move("AttackBombEx",
            new(0, lifted with { WeaponY = -28, Y = 4 }),
            new(8, lifted with { WeaponY = -29, Y = 6, Lean = -10 }),
            new(12, lifted with { WeaponY = -28, Lean = -24, X = -4, Y = 3, ArmF = -206, ArmB = 156 }, Ease.In),
            new(16, thrown with { Y = 6, WeaponX = 14, WeaponY = -6 }, Ease.Out), // the shot
            new(21, thrown with { ArmF = -40, ArmB = -34, Lean = 36, Y = 7 }),
            new(28, thrown with { ArmF = -40, ArmB = -34, Lean = 32 }),
            new(40, Stand)),

        Loop("WaitFlail", 40, t => Whirl(whirling, t)),
        Loop("WalkFlail", 40, t => Whirl(Step(t, 22, 2) with { ArmF = whirling.ArmF, ArmB = whirling.ArmB, ElbowB = whirling.ElbowB }, t)),
        Move("AttackFlail",
            new(0, whirling with { Lean = -12, ArmF = -200, X = -2 }, Ease.In),
            new(7, whirling with { Lean = 10, ArmF = -120, X = 3, Y = 3 }, Ease.Linear),
            new(13, whirling with { Lean = 20, Head = 8, ArmF = -60, X = 5, Y = 4, LegF = 30, LegB = -32, Hair = -4 }, Ease.Out),
            new(20, whirling with { Lean = 12, ArmF = 10, ArmB = -20, X = 3, Y = 3 }),
            new(31, Stand)),
    ];

    // The hand draws a small circle over the head.
    static Pose Whirl(Pose at, float time) => at with { ArmF = at.ArmF + 16 * Sin(time), ElbowF = 14 * Sin(time + 0.25f), Lean = at.Lean + 3 * Sin(time),
        X = at.X + 0.8f * Sin(time + 0.25f) };
}
