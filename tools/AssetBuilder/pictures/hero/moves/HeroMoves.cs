using static HeroRig;

/// <summary>What everyone with the hero's body does when no weapon is used.</summary>
public static class HeroMoves
{
    public static readonly Pose Stand = new(ArmF: 18, ElbowF: -10, Weapon: -66, ArmB: -25, ElbowB: -30, LegF: 4, LegB: -6);

    static readonly Pose tucked = new(Lean: 34, Head: 50, ArmF: -50, ElbowF: -70, ArmB: -60, ElbowB: -50, LegF: -62, LegB: -78, Y: 7);
    static readonly Pose lying = new(Lean: -4, Head: -6, ArmF: 40, ElbowF: 10, Weapon: -196, ArmB: -60, ElbowB: -20, LegF: 10, LegB: -14, X: -6, Y: 11, Spin: -90);

    public static readonly Clip[] All =
    [
        Loop("Wait", 60, t => Breathe(Stand, t)),
        Loop("Run", 20, t => Step(t, 42, 12, -1) with
        {
            ArmF = 14 + 50 * Sin(t), ElbowF = -64 + 8 * Sin(t), ArmB = -6 - 50 * Sin(t), ElbowB = -74 - 14 * Sin(t), Twist = 0.15f - 0.3f * Sin(t),
                Weapon = -50,
        }),
        Loop("Walk", 36, t => Step(t, 30, 2, 1) with { ArmF = 8 + 20 * Sin(t), ElbowF = -16, ArmB = -10 - 20 * Sin(t), ElbowB = -20, Weapon = -60 }),
        Move("Dodge",
            new(0, tucked with { Spin = 30, X = -2, Tall = 0.94f }, Ease.Linear),
            new(5, tucked with { Spin = 110, Y = 1 }, Ease.Linear),
            new(8, tucked with { Spin = 180, Y = -5 }, Ease.Linear),
            new(12, tucked with { Spin = 250, Y = 8 }, Ease.Linear),
            new(18, tucked with { Spin = 350, Y = 8 }, Ease.Out),
            new(20, Stand with { Lean = 16, Head = 10, LegF = 30, LegB = -34, Y = 4, Spin = 360 }),
            new(34, Stand with { Spin = 360 }, Ease.Hold)),
        Move("Damage",
            new(0, new(Lean: -10, Head: -4, ArmF: 50, ElbowF: -30, Weapon: -40, ArmB: -50, ElbowB: -30, LegF: 8, LegB: -14, X: -1), Ease.Out),
            new(3, new(Lean: -20, Head: -14, ArmF: 70, ElbowF: -30, Weapon: -40, ArmB: -80, ElbowB: -20, LegF: 14, LegB: -24, X: -3, Hair: 4)),
            new(14, Stand)),
        Move("Die",
            new(0, new(Lean: -16, Head: -12, ArmF: 70, ElbowF: -30, Weapon: -70, ArmB: -80, ElbowB: -20, LegF: 12, LegB: -20, X: -1, Y: -2), Ease.Out),
            new(8, new(Lean: -20, Head: -20, ArmF: 100, ElbowF: -20, Weapon: -130, ArmB: -120, ElbowB: -20, LegF: -10, LegB: -34, X: -3, Y: -9, Spin: -30), Ease.In),
            new(20, lying, Ease.Out),
            new(25, lying with { Y = 7, Spin = -84, LegF = -8, LegB = -30 }, Ease.In),
            new(30, lying, Ease.Hold),
            new(50, lying, Ease.Hold)),
        Move("Fall", // he vanishes at his feet, in the middle of a cell
            new(0, new(ArmF: 150, ElbowF: 10, ArmB: -150, ElbowB: -10, LegF: 20, LegB: -24, Y: -4), Ease.In),
            new(20, new(Lean: 10, Head: 20, ArmF: 170, ElbowF: 20, ArmB: -170, ElbowB: -20, LegF: -20, LegB: 24, Y: 14, Spin: 120, Size: 0.2f), Ease.Hold)),

        // How a run ends. The blade stands beside the head, never before the face.
        Loop("Triumph", 60, t => new(Lean: -6, Head: -8, ArmF: 128, ElbowF: 0, Weapon: -40 + 2 * Sin(t), ArmB: -118 + 6 * Sin(t), ElbowB: -30, LegF: 18, LegB: -20,
            Y: -1 + Sin(t), Hair: -4 + 3 * Sin(t + 0.2f)) { ReachF = 3 }),
        Loop("Rest", 120, t => new(Lean: -16 + Sin(t), ArmF: 26, ElbowF: 8, Weapon: 104, ArmB: -26, ElbowB: -34, LegF: -74, LegB: -84,
            Y: 8 + 0.5f * Sin(t), Hair: 2)),

        // A break beside the fire.
        Loop("WaitSit", 90, t => Breathe(new(Lean: 4, Head: 4, ArmF: -20, ElbowF: -50, ArmB: -30, ElbowB: -40, LegF: -78, LegB: -86, Y: 8), t)),
    ];

    public static float Sin(float time) => MathF.Sin(time * MathF.Tau);

    public static Pose Breathe(Pose at, float time)
    {
        float breath = 0.5f - 0.5f * MathF.Cos(time * MathF.Tau);
        return at with
        {
            Y = at.Y + breath,
            Head = at.Head + 2 * breath,
            ArmF = at.ArmF + 4 * breath,
            ArmB = at.ArmB - 4 * breath,
            Weapon = at.Weapon - 3 * breath,
            Hair = breath
        };
    }

    /// <summary>
    /// Two equal steps: the legs swing so far either way, and the one that comes forward bends its knee. A walker rises over the standing
    /// leg (1), a runner sinks into it and flies between the steps (-1).
    /// </summary>
    public static Pose Step(float time, float swing, float lean, float rise)
    {
        float way = Sin(time), over = MathF.Cos(time * MathF.Tau), high = MathF.Min(5, swing / 9);
        return new(Lean: lean, Head: lean * 0.3f, LegF: -swing * way, LegB: swing * way, Y: rise * swing / 26 * (1 - 2 * MathF.Abs(over)),
            Hair: rise * 3 * (MathF.Abs(over) * 2 - 1) - lean * 0.2f)
        {
            Stride = 1, Slide = swing / 10 * way, KneeF = high * MathF.Max(0, over), KneeB = high * MathF.Max(0, -over),
        };
    }
}
