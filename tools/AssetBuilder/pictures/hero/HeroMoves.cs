/// <summary>The clips of everyone with the hero's body. Blows gather, strike, hold and settle.</summary>
public static class HeroMoves
{
    static readonly Pose stand = new(ArmF: 18, ElbowF: -10, Weapon: -66, ArmB: -25, ElbowB: -30, LegF: 4, LegB: -6);

    public static readonly Clip[] All =
    [
        HeroRig.Loop("Wait", 60, Breathe),
        HeroRig.Loop("Run", 20, Run),
        HeroRig.Move("Damage", (0, stand, Ease.Out), (3, new(-18, -10, 60, -40, -40, -60, -40, 12, -18, -3, 0), Ease.Smooth), (12, stand, Ease.Smooth)),
        HeroRig.Move("Attack",
            (0, stand, Ease.Out),
            (5, new(-12, -6, 140, -30, -60, -60, -50, 16, -24, -2, 1), Ease.In),
            (8, new(12, 4, -56, -18, 84, 30, -40, 28, -30, 5, 2), Ease.Out),
            (11, new(20, 8, -34, -10, 128, 42, -40, 32, -36, 7, 4), Ease.Hold),
            (20, new(20, 8, -34, -10, 128, 42, -40, 32, -36, 7, 4), Ease.Smooth),
            (30, stand, Ease.Smooth)),
    ];

    static Pose Breathe(float time)
    {
        float breath = 0.5f - 0.5f * MathF.Cos(time * MathF.Tau);
        return stand with { Y = breath, Head = 2 * breath, ArmF = stand.ArmF + 4 * breath, ArmB = stand.ArmB - 4 * breath, Weapon = stand.Weapon - 3 * breath };
    }

    static Pose Run(float time)
    {
        float step = MathF.Sin(time * MathF.Tau), lift = MathF.Abs(MathF.Cos(time * MathF.Tau));
        return new(10, 3, 30 + 25 * step, -40, -50 + 12 * step, -20 - 45 * step, -50, -38 * step, 38 * step, 0, -2.5f * lift);
    }
}
