using static HeroMoves;
using static HeroRig;

/// <summary>
/// The rods. A spell leaves on the first frame of its clip, so that one begins with the strike itself: fading into it is all the wind-up there is.
/// Each element has a bearing of its own; afterwards the staff is planted.
/// </summary>
public static class CastMoves
{
    static readonly Pose
        // The staff comes to rest on the side where it was, so that it never passes before the face.
        ahead = Stand with { ArmF = -80, ElbowF = 0, Weapon = 24, ArmB = 24, ElbowB = -30, LegF = 12, LegB = -12, Twist = 0.9f },
        beside = Stand with { ArmF = 52, ElbowF = -44, Weapon = -8, ArmB = 12, ElbowB = -30, LegF = 10, LegB = -10 },
        // Thrown from the shoulder like a stone.
        fire = new(Lean: 20, Head: 0, ArmF: -82, ElbowF: 0, Weapon: 66, ArmB: 80, ElbowB: -20, LegF: 48, LegB: -32, X: 6, Y: 4, Hair: -6)
        { Twist = 1, ReachF = 2 },
        // Swept across, cool and upright.
        ice = new(Lean: -4, Head: -4, ArmF: -74, ElbowF: 0, Weapon: 96, ArmB: 100, ElbowB: 0, LegF: 24, LegB: -24, X: 4, Y: 1, Hair: -5)
        { Twist = 1, ReachF = 2 },
        // A stab, and back at once.
        thunder = new(Lean: 26, Head: -6, ArmF: -90, ElbowF: 0, Weapon: 86, ArmB: 110, ElbowB: 0, LegF: 60, LegB: -40, X: 10, Y: 5, Hair: -9)
        { Twist = 1.2f, ReachF = 4 },
        // Lifted to the sky, the other hand open.
        light = new(Lean: -12, Head: -12, ArmF: 158, ElbowF: 0, Weapon: -4, ArmB: -128, ElbowB: 0, LegF: 10, LegB: -12, X: 0, Y: -3, Hair: -4)
        { Tall = 1.05f },
        // Crouched over it; the free hand pushes something away.
        dark = new(Lean: 30, Head: 16, ArmF: 76, ElbowF: 0, Weapon: -30, ArmB: -92, ElbowB: 0, LegF: 40, LegB: -40, X: 3, Y: 8, Hair: 4)
        { Twist = -1, ReachB = 4, Tall = 0.92f };

    public static readonly Clip[] All =
    [
        Cast("AttackMagic", fire, fire with { Weapon = 104, ArmF = -50, Lean = 26, X = 8, ReachF = 0, Hair = 3 }, 34, ahead),
        Cast("AttackMagicIce", ice, ice with { Weapon = 116, ArmF = -96, Lean = -8, X = 5, ReachF = 0, Hair = 2 }, 40, ahead),
        Cast("AttackMagicThunder", thunder, thunder with { Weapon = 70, Lean = -10, X = -2, ArmF = -60, ElbowF = -50, ReachF = 0, LegF = 20, Hair = 5 }, 24, ahead),
        Cast("AttackMagicLight", light, light with { Y = -1, Lean = -8, Tall = 1 }, 36, beside),
        Cast("AttackMagicDark", dark, dark with { X = -2, ArmB = -70, ReachB = 0, Lean = 22, Hair = -3 }, 40, beside),

        // The staff holds the thunder, and the thunder shakes him.
        Loop("AttackChant", 24, t => light with
        {
            ArmF = 150 + 3 * Sin(2 * t), Weapon = 2 + 5 * Sin(t), ArmB = -96 + 6 * Sin(t + 0.3f), LegF = 30, LegB = -30, Lean = -10 + 2 * Sin(t),
            X = 0.8f * Sin(3 * t), Y = 3, Hair = -6 + 5 * Sin(2 * t), Tall = 0.98f,
        }),
    ];

    static Clip Cast(string name, Pose strike, Pose after, int length, Pose rest) => Move(name,
        new(0, strike), // the shot
        new(9, strike, Ease.Out),
        new(14, after),
        new(length * 2 / 3, after),
        new(length, rest));
}
