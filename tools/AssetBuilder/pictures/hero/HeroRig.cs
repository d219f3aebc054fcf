/// <summary>The hero's joints and the order of his parts, and how a pose moves them.</summary>
public static class HeroRig
{
    const float Middle = 20, HipApart = 3, UpperArm = 5, LowerArm = 4.5f;
    static readonly Vector2 shoulderF = new(-5.5f, 8), shoulderB = new(5, 8.5f);

    /// <summary>
    /// The back arm and the shield lie behind the body, the weapon between the two halves of the front arm. The game itself puts the front leg
    /// behind clothes that cover it. Worn things start out empty. Clips never move weapon and arrow themselves: their size belongs to the game.
    /// </summary>
    public static readonly Rig Rig = new("hero",
    [
        new("Middle", "", 0, Middle),
        new("Hip", "Middle", 0, -8),
        new("Body", "Hip", 0, 0, 0, "undressed body"),
        new("Neck", "Body", 0.5f, 9),
        new("LegF", "Hip", -HipApart, 0, 1, "undressed leg"),
        new("LegB", "Hip", HipApart, 0.5f, -2, "undressed leg"),
        new("Head", "Neck", 0, 0, 2, "head0"),
        new("Eye", "Neck", 0, 0, 3, "eye0"),
        new("Hair", "Neck", 0, 0, 4, "hair0"),
        new("Helm", "Neck", 0, 0, 5, Empty),
        new("ArmFU", "Body", shoulderF.X, shoulderF.Y, 6, "undressed upper arm"),
        new("ArmFD", "ArmFU", 0, -UpperArm, 9, "undressed lower arm"),
        new("Grip", "ArmFD", 0, -LowerArm),
        new("Weapon", "Grip", 0, 0, 7, Empty),
        new("Nock", "Grip", 0, 0),
        new("StringU", "Grip", Bows.Back, Bows.High, 8, Empty),
        new("StringD", "Grip", Bows.Back, -Bows.High, 8, Empty),
        new("Arrow", "Nock", 0, 0, 8, Empty),
        new("ArmBU", "Body", shoulderB.X, shoulderB.Y, -6, "undressed upper arm"),
        new("ArmBD", "ArmBU", 0, -UpperArm, -5, "undressed lower arm"),
        new("Guard", "ArmBD", 1, -3),
        new("Shield", "Guard", 0, 0, -3, Empty),
    ]);

    public const string Empty = "empty";

    static readonly (string Part, Func<Pose, Key> Place)[] joints =
    [
        ("Middle", p => new(0) { X = p.X, Y = -p.Y - Middle * (1 - p.Tall), Turn = -p.Spin, ScaleX = p.Size * (2 - p.Tall), ScaleY = p.Size * p.Tall }),
        ("Body", p => new(0) { Turn = -p.Lean }),
        ("Neck", p => new(0) { Turn = p.Lean - p.Head }),
        ("Hair", p => new(0) { Turn = -p.Hair }),
        ("LegF", p => new(0) { X = HipApart * p.Stride + p.Slide, Y = p.KneeF, Turn = -p.LegF }),
        ("LegB", p => new(0) { X = -HipApart * p.Stride - p.Slide, Y = p.KneeB, Turn = -p.LegB }),
        ("ArmFU", p => new(0) { X = ShoulderF(p).X - shoulderF.X, Turn = p.Lean - p.ArmF }),
        ("ArmFD", p => new(0) { Y = -p.ReachF, Turn = -p.ElbowF }),
        ("Grip", Grip),
        ("Nock", p => new(0) { X = p.InBackHand ? Bows.Back - p.Pull + Bows.Notch : 0, Hidden = p.Loosed }),
        ("StringU", p => String(p, 1)),
        ("StringD", p => String(p, -1)),
        ("ArmBU", p => new(0) { X = ShoulderB(p).X - shoulderB.X, Turn = p.Lean - p.ArmB }),
        ("ArmBD", p => new(0) { Y = -p.ReachB, Turn = -p.ElbowB }),
        ("Guard", p => new(0) { Turn = p.HandB }),
    ];

    /// <summary>A movement through poses. The way from one to the next is gone as the first of them says.</summary>
    public static Clip Move(string name, params Beat[] beats) => Make(name, false, beats);

    /// <summary>An endless movement; time runs from 0 to 1.</summary>
    public static Clip Loop(string name, int length, Func<float, Pose> pose)
    {
        const int steps = 12;
        // Each pose is that of its frame: where a step isn't a number of whole frames, some steps take longer than others.
        return Make(name, true, [.. Enumerable.Range(0, steps + 1).Select(i => length * i / steps)
            .Select(frame => new Beat(frame, pose((float)frame / length), Ease.Linear))]);
    }

    /// <summary>An endless movement through poses; the last one is the first again.</summary>
    public static Clip Round(string name, params Beat[] beats) => Make(name, true, beats);

    static Clip Make(string name, bool loops, Beat[] beats)
    {
        var tracks = joints.Select(joint => new Track(joint.Part, Array.ConvertAll(beats, k =>
            Tidy(joint.Place(k.Pose)) with { Frame = k.Frame, Ease = k.Ease })));
        // What stays at rest needs no track, what stays in one place only one key.
        return new(name, beats[^1].Frame, loops, [.. tracks.Where(t => !t.Keys.All(k => Same(k, new(0))))
            .Select(t => t.Keys.All(k => Same(k, t.Keys[0])) ? t with { Keys = [t.Keys[0]] } : t)]);
    }

    static bool Same(Key a, Key b) => a with { Frame = 0, Ease = default } == b with { Frame = 0, Ease = default };

    static Key Tidy(Key key)
    {
        static float R(float value) => MathF.Round(value, 2) + 0f; // + 0 turns -0 into 0
        return key with { X = R(key.X), Y = R(key.Y), Turn = R(key.Turn), ScaleX = R(key.ScaleX), ScaleY = R(key.ScaleY) };
    }

    /// <summary>Puts the weapon, by its grip, on a point to the right of and above the figure's feet; the hands stay where they are.</summary>
    public static Pose Hold(this Pose p, float right, float up)
    {
        var hand = FrontHand(p);
        return p with { WeaponX = right - hand.X, WeaponY = hand.Y - (up - Middle + Hip) };
    }

    /// <summary>Draws the bow in the back hand: the front one holds the string, with its elbow high behind.</summary>
    public static Pose Draw(this Pose p, float pull)
    {
        p = p with { Pull = pull };
        // From the shoulder to the string, over two bones of fixed length.
        var way = BackHand(p) + Turned(new(Bows.Back - pull, 0), -p.Weapon) - Turned(ShoulderF(p), -p.Lean);
        float far = Math.Clamp(way.Length(), 1, UpperArm + LowerArm - 0.1f);
        float bend = Degrees(MathF.Acos(Math.Clamp((UpperArm * UpperArm + far * far - LowerArm * LowerArm) / (2 * UpperArm * far), -1, 1)));
        float arm = Hanging(way) + bend;
        return p with { ArmF = arm, ElbowF = Hanging(Vector2.Normalize(way) * far - Turned(new(0, -UpperArm), -arm)) - arm };
    }

    const float Hip = 8;

    static Vector2 ShoulderF(Pose p) => shoulderF + new Vector2(8 * p.Twist, 0);
    static Vector2 ShoulderB(Pose p) => shoulderB - new Vector2(7 * p.Twist, 0);
    static Vector2 FrontHand(Pose p) => Hand(ShoulderF(p), p.Lean, p.ArmF, p.HandF, p.ReachF);
    static Vector2 BackHand(Pose p) => Hand(ShoulderB(p), p.Lean, p.ArmB, p.HandB, p.ReachB);

    static Key Grip(Pose p)
    {
        var shift = new Vector2(p.WeaponX, -p.WeaponY);
        if (p.InBackHand) shift += BackHand(p) - FrontHand(p);
        shift = Turned(shift, p.HandF);
        return new(0) { X = shift.X, Y = shift.Y, Turn = p.HandF - p.Weapon };
    }

    /// <summary>Half a bowstring, from the upper or the lower end of the bow to the hand.</summary>
    static Key String(Pose p, int side) =>
        new(0) { Turn = -side * Degrees(MathF.Atan(p.Pull / Bows.High)), ScaleY = MathF.Sqrt(1 + p.Pull * p.Pull / (Bows.High * Bows.High)) };

    static Vector2 Hand(Vector2 shoulder, float lean, float arm, float hand, float reach) =>
        Turned(shoulder, -lean) + Turned(new(0, -UpperArm - reach), -arm) + Turned(new(0, -LowerArm), -hand);

    static Vector2 Turned(Vector2 v, float degrees) => Vector2.Transform(v, Matrix3x2.CreateRotation(degrees * MathF.PI / 180));

    /// <summary>The clockwise turn that brings what hangs into this direction.</summary>
    static float Hanging(Vector2 way) => Degrees(MathF.Atan2(-way.X, -way.Y));

    static float Degrees(float radians) => radians * 180 / MathF.PI;
}
