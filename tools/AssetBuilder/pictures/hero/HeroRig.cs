/// <summary>The hero's joints and the order of his parts, and how a pose moves them.</summary>
public static class HeroRig
{
    static readonly Vector2 shoulderF = new(-5.5f, 8), shoulderB = new(5, 8.5f);

    /// <summary>
    /// The back arm and the shield lie behind the body, the weapon between the two halves of the front arm. The game itself puts the front leg
    /// behind clothes that cover it. Worn things start out empty. Clips never move weapon and arrow themselves: their size belongs to the game.
    /// </summary>
    public static readonly Rig Rig = new("hero",
    [
        new("Middle", "", 0, 20),
        new("Hip", "Middle", 0, -8),
        new("Body", "Hip", 0, 0, 0, "undressed body"),
        new("Neck", "Body", 0.5f, 9),
        new("LegF", "Hip", -3, 0, 1, "undressed leg"),
        new("LegB", "Hip", 3, 0.5f, -2, "undressed leg"),
        new("Head", "Neck", 0, 0, 2, "head0"),
        new("Eye", "Neck", 0, 0, 3, "eye0"),
        new("Hair", "Neck", 0, 0, 4, "hair0"),
        new("Helm", "Neck", 0, 0, 5, Empty),
        new("ArmFU", "Body", shoulderF.X, shoulderF.Y, 6, "undressed upper arm"),
        new("ArmFD", "ArmFU", 0, -5, 9, "undressed lower arm"),
        new("Grip", "ArmFD", 0, -4.5f),
        new("Weapon", "Grip", 0, 0, 7, Empty),
        new("Nock", "Grip", 0, 0),
        new("Arrow", "Nock", 0, 0, 8, Empty),
        new("ArmBU", "Body", shoulderB.X, shoulderB.Y, -6, "undressed upper arm"),
        new("ArmBD", "ArmBU", 0, -5, -5, "undressed lower arm"),
        new("Guard", "ArmBD", 1, -3),
        new("Shield", "Guard", 0, 0, -3, Empty),
    ]);

    public const string Empty = "empty";

    static readonly (string Part, Func<Pose, Key> Place)[] joints =
    [
        ("Middle", p => new(0) { X = p.X, Y = -p.Y, Turn = -p.Spin, ScaleX = p.Size, ScaleY = p.Size }),
        ("Body", p => new(0) { Turn = -p.Lean }),
        ("Neck", p => new(0) { Turn = p.Lean - p.Head }),
        ("Hair", p => new(0) { Turn = -p.Hair }),
        ("LegF", p => new(0) { Turn = -p.LegF }),
        ("LegB", p => new(0) { Turn = -p.LegB }),
        ("ArmFU", p => new(0) { Turn = p.Lean - p.ArmF }),
        ("ArmFD", p => new(0) { Turn = -p.ElbowF }),
        ("Grip", Grip),
        ("Nock", p => new(0) { Turn = p.InBackHand ? p.Weapon : 0, Hidden = p.Loosed }),
        ("ArmBU", p => new(0) { Turn = p.Lean - p.ArmB }),
        ("ArmBD", p => new(0) { Turn = -p.ElbowB }),
        ("Guard", p => new(0) { Turn = p.HandB }),
    ];

    /// <summary>A movement through poses. The way from one to the next is gone as the first of them says.</summary>
    public static Clip Move(string name, params Beat[] beats) => Make(name, false, beats);

    /// <summary>An endless movement; time runs from 0 to 1.</summary>
    public static Clip Loop(string name, int length, Func<float, Pose> pose)
    {
        const int steps = 12;
        return Make(name, true, [.. Enumerable.Range(0, steps + 1).Select(i => new Beat(length * i / steps, pose((float)i / steps), Ease.Linear))]);
    }

    static Clip Make(string name, bool loops, Beat[] beats)
    {
        var tracks = joints.Select(joint => new Track(joint.Part, Array.ConvertAll(beats, k =>
            Round(joint.Place(k.Pose)) with { Frame = k.Frame, Ease = k.Ease })));
        // What stays at rest needs no track, what stays in one place only one key.
        return new(name, beats[^1].Frame, loops, [.. tracks.Where(t => !t.Keys.All(k => Same(k, new(0))))
            .Select(t => t.Keys.All(k => Same(k, t.Keys[0])) ? t with { Keys = [t.Keys[0]] } : t)]);
    }

    static bool Same(Key a, Key b) => a with { Frame = 0, Ease = default } == b with { Frame = 0, Ease = default };

    static Key Round(Key key)
    {
        static float R(float value) => MathF.Round(value, 2) + 0f; // + 0 turns -0 into 0
        return key with { X = R(key.X), Y = R(key.Y), Turn = R(key.Turn) };
    }

    static Key Grip(Pose p)
    {
        var shift = new Vector2(p.WeaponX, -p.WeaponY);
        if (p.InBackHand) shift += Hand(shoulderB, p.Lean, p.ArmB, p.HandB) - Hand(shoulderF, p.Lean, p.ArmF, p.HandF);
        shift = Turned(shift, p.HandF);
        return new(0) { X = shift.X, Y = shift.Y, Turn = p.HandF - p.Weapon };
    }

    static Vector2 Hand(Vector2 shoulder, float lean, float arm, float hand) =>
        Turned(shoulder, -lean) + Turned(new(0, -5), -arm) + Turned(new(0, -4.5f), -hand);

    static Vector2 Turned(Vector2 v, float degrees) => Vector2.Transform(v, Matrix3x2.CreateRotation(degrees * MathF.PI / 180));
}
