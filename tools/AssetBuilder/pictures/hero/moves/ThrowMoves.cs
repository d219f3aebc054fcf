using static HeroMoves;
using static HeroRig;

/// <summary>Bombs and the flail: things that have a will of their own. He balances the one and leans against the pull of the other.</summary>
public static class ThrowMoves
{
    const int SwingFrames = 48, SpinFrames = 50;

    static readonly Pose
        // Something heavy on the head, a hand on either side.
        lifted = new(Lean: -2, Head: 0, ArmF: -202, ElbowF: 20, ArmB: -158, ElbowB: -20, LegF: 16, LegB: -16, Y: 2) { Tall = 0.97f },
        back = lifted with { Lean = -24, Head = -12, X = -5, Y = 5, ArmF = -220, ArmB = -190, LegF = 30, LegB = -14, Hair = 5, Tall = 0.92f },
        thrown = new(Lean: 30, Head: 10, ArmF: -104, ElbowF: 0, ArmB: -92, ElbowB: 0, LegF: 56, LegB: -36, X: 8, Y: 3, Hair: -8)
        { Twist = 0.6f, ReachF = 3, ReachB = 3 },
        // A fist held high beside the head; the chain comes from behind it.
        whirling = new(Head: -2, ArmF: -208, ElbowF: 10, ArmB: -30, ElbowB: -60, LegF: 20, LegB: -20, Y: 2) { Twist = -0.1f };

    public static readonly Clip[] All =
    [
        // It will not lie still, and he follows it with his feet.
        Loop("WaitBomb", 40, t => (lifted with
        {
            X = 1.5f * Sin(t), Lean = -2 + 4 * Sin(t), Head = 3 * Sin(t), KneeF = 1.5f * MathF.Max(0, Sin(t)), KneeB = 1.5f * MathF.Max(0, -Sin(t)),
        }).Hold(0.5f + 3 * Sin(t - 0.12f), 56)),

        Move("AttackBomb",
            new(0, lifted.Hold(0.5f, 56), Ease.Out),
            new(10, back.Hold(-10, 50), Ease.In),
            new(16, thrown.Hold(17, 38), Ease.Out), // the shot
            new(20, thrown with { ArmF = -60, ArmB = -50, Lean = 40, X = 10, Y = 5, ReachF = 0, ReachB = 0, Hair = 4 }),
            new(27, thrown with { ArmF = -56, ArmB = -46, Lean = 34, X = 9, ReachF = 0, ReachB = 0, Hair = 0 }),
            new(36, Stand)),

        // Twice as large: his knees give, and it takes him along.
        Move("AttackBombEx",
            new(0, (lifted with { Y = 6, Tall = 0.86f }).Hold(0.5f, 58), Ease.Smooth),
            new(6, (lifted with { Y = 4, Tall = 0.92f, X = -2 }).Hold(-2, 61), Ease.Out),
            new(11, (back with { Lean = -32, X = -8, Tall = 0.86f }).Hold(-13, 54), Ease.In),
            new(16, (thrown with { Lean = 40, X = 11, Y = 0 }).Hold(20, 40), Ease.Out), // the shot
            new(21, thrown with { ArmF = -70, ArmB = -60, Lean = 56, Head = 30, X = 15, Y = 8, LegF = 80, Hair = 6 }),
            new(29, thrown with { ArmF = -40, ArmB = -30, Lean = 44, Head = 20, X = 14, Y = 8, LegF = 60, ReachF = 0, ReachB = 0 }),
            new(40, Stand)),

        Loop("WaitFlail", SpinFrames, t => Against(whirling, -t)),
        Loop("WalkFlail", SpinFrames, t => Against(Step(t, 26, 2, 1) with
        {
            ArmF = whirling.ArmF, ArmB = whirling.ArmB, ElbowB = whirling.ElbowB, Twist = whirling.Twist,
        }, -t)),

        // The ball goes round once and a little more while he holds against it; the rest of its way is its own.
        Move("AttackFlail",
        [
            new(0, whirling with { Lean = 16, ArmF = -78, ElbowF = 0, Twist = 0.8f, X = 5, Y = 4, LegF = 46, LegB = -30, Hair = -6, ReachF = 3 },
                Ease.Out), // the throw
            .. Enumerable.Range(2, 5).Select(i => new Beat(i * 4, Against(whirling, 0.06f - 1.2f * i * 4 / SwingFrames), Ease.Linear)),
            new(31, Against(whirling, 0.06f - 1.2f * 31 / SwingFrames)), // his arm stays up until the ball is home
        ]),
    ];

    /// <summary>He leans away from the ball, which is so many turns round him, counter-clockwise from the right.</summary>
    static Pose Against(Pose at, float turns)
    {
        var (sin, cos) = MathF.SinCos(turns * MathF.Tau);
        return at with
        {
            Lean = at.Lean - 18 * cos,
            Head = at.Head + 4 * cos,
            X = at.X - 4.5f * cos,
            Y = at.Y + 1 - sin,
            ArmF = at.ArmF + 12 * cos,
            Hair = 5 * cos
        };
    }
}
