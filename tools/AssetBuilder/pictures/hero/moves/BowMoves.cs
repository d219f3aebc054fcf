using static HeroMoves;
using static HeroRig;

/// <summary>
/// The bow: all stillness above the hip. The clip of a shot begins when the arrow has just left, since the game looses it on the first frame.
/// </summary>
public static class BowMoves
{
    const float Full = 11;
    const int DrawFrames = 38, WalkFrames = 28; // as long as the game lets him draw

    static readonly Pose
        aimed = new(Lean: -4, Head: -2, Weapon: 2, ArmB: -74, ElbowB: 0, LegF: 26, LegB: -26, Y: 3, InBackHand: true) { Twist = -0.5f, ReachB = 1 },
        // The hand has let go and flies on.
        loosed = aimed with { ArmF = 100, ElbowF = -40, Loosed = true, Lean = -14, X = -3, Weapon = 12, Hair = 4 };

    public static readonly Clip[] All =
    [
        // The string comes back with his shoulder: fast at first, the last inch with all his strength.
        Move("DrawBow", drawing((_, pull) => aimed with { Lean = aimed.Lean * pull, Y = aimed.Y * pull })),
        Move("DrawRunBow", drawing((frame, _) => walking((float)frame / WalkFrames))),

        // Legs alone walk; the drawn string trembles a little.
        Loop("RunBow", WalkFrames, t => walking(t).Draw(Full + 0.5f * Sin(3 * t))),

        // He breathes with the string at his cheek.
        Loop("WaitBow", 40, t => (aimed with { Lean = aimed.Lean + Sin(t), Weapon = aimed.Weapon + 0.7f * Sin(t - 0.2f), Y = aimed.Y + 0.5f * Sin(t) })
            .Draw(Full + 0.5f * Sin(3 * t))),

        Move("AttackBow",
            new(0, loosed with { Pull = -2.5f, Loosed = false }, Ease.Linear), // the shot; what flies is only seen from the next picture on
            new(2, loosed with { Pull = 2, ArmF = 116, ElbowF = -30 }, Ease.Linear),
            new(4, loosed with { Pull = -1.5f, ArmF = 122, ElbowF = -26, X = -4 }, Ease.Linear),
            new(6, loosed with { Pull = 1, ArmF = 122, ElbowF = -26 }, Ease.Linear),
            new(9, sinking(0), Ease.Linear),
            new(11, sinking(0.16f), Ease.Linear),
            new(13, sinking(0.5f), Ease.Linear),
            new(15, sinking(0.84f), Ease.Linear),
            new(17, sinking(1)),
            new(30, Stand with { ArmB = -50, Weapon = 30, InBackHand = true, Loosed = true })),
    ];

    /// <summary>The hand of the string comes down. The bow hangs on it, and would leave the other hand if it went all the way in one go.</summary>
    static Pose sinking(float way) =>
        loosed with { ArmF = 116 - 56 * way, ElbowF = -30 - 30 * way, Lean = -10 + 6 * way, X = -2 + 2 * way, Weapon = 22 + 4 * way, Hair = 0 };

    static Pose walking(float t) => Step(t, 36, 2, 1) with
    {
        Lean = aimed.Lean + Sin(2 * t),
        Head = aimed.Head,
        Weapon = aimed.Weapon + Sin(t),
        ArmB = aimed.ArmB,
        InBackHand = true,
        Twist = aimed.Twist,
        ReachB = 1,
    };

    /// <summary>From a string that has just been taken up to a drawn one. His arm is short: he reaches for it with his shoulder and his fist.</summary>
    static Beat[] drawing(Func<int, float, Pose> pose) => [.. Enumerable.Range(0, DrawFrames / 2 + 1).Select(i =>
    {
        float pull = 0.1f + 0.9f * MathF.Sin(i * 2f / DrawFrames * MathF.PI / 2);
        var at = pose(i * 2, pull);
        return new Beat(i * 2, (at with { Twist = at.Twist + 0.55f * (1 - pull), ReachF = 3 * (1 - pull) }).Draw(Full * pull), Ease.Linear);
    })];
}
