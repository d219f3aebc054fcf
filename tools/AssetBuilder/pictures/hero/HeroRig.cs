/// <summary>The hero's joints and the order of his parts, and how a pose moves them.</summary>
public static class HeroRig
{
    /// <summary>
    /// The back arm and the shield lie behind the body, the weapon between the two halves of the front arm. The game itself puts the front leg
    /// behind clothes that cover it. Worn things start out empty.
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
        new("ArmFU", "Body", -5.5f, 8, 6, "undressed upper arm"),
        new("ArmFD", "ArmFU", 0, -5, 8, "undressed lower arm"),
        new("Weapon", "ArmFD", 0, -4.5f, 7, Empty),
        new("Arrow", "Weapon", 0, 0, 7, Empty),
        new("ArmBU", "Body", 5, 8.5f, -6, "undressed upper arm"),
        new("ArmBD", "ArmBU", 0, -5, -5, "undressed lower arm"),
        new("Shield", "ArmBD", 1, -3, -3, Empty),
    ]);

    public const string Empty = "empty";

    // Every clip moves every joint, so that none keeps what the clip before it did.
    static readonly (string Part, Func<Pose, (float X, float Y, float Turn)> Place)[] joints =
    [
        ("Middle", p => (p.X, -p.Y, -p.Spin)),
        ("Body", p => (0, 0, -p.Lean)),
        ("Neck", p => (0, 0, p.Lean - p.Head)),
        ("Hair", p => (0, 0, -p.Hair)),
        ("LegF", p => (0, 0, -p.LegF)),
        ("LegB", p => (0, 0, -p.LegB)),
        ("ArmFU", p => (0, 0, p.Lean - p.ArmF)),
        ("ArmFD", p => (0, 0, -p.ElbowF)),
        ("Weapon", p => (p.WeaponX, -p.WeaponY, p.HandF - p.Weapon)),
        ("ArmBU", p => (0, 0, p.Lean - p.ArmB)),
        ("ArmBD", p => (0, 0, -p.ElbowB)),
        ("Shield", p => (0, 0, p.HandB)),
    ];

    /// <summary>A movement through poses. The way from one to the next is gone as the first of them says.</summary>
    public static Clip Move(string name, params (int Frame, Pose Pose, Ease Ease)[] keys) => Make(name, false, keys);

    /// <summary>An endless movement; time runs from 0 to 1.</summary>
    public static Clip Loop(string name, int length, Func<float, Pose> pose)
    {
        const int steps = 12;
        return Make(name, true, [.. Enumerable.Range(0, steps + 1).Select(i => (length * i / steps, pose((float)i / steps), Ease.Linear))]);
    }

    static Clip Make(string name, bool loops, (int Frame, Pose Pose, Ease Ease)[] keys) =>
        new(name, keys[^1].Frame, loops, Array.ConvertAll(joints, joint =>
        {
            var track = Array.ConvertAll(keys, k =>
            {
                var (x, y, turn) = joint.Place(k.Pose);
                return new Key(k.Frame) { X = Round(x), Y = Round(y), Turn = Round(turn), Ease = k.Ease };
            });
            return new Track(joint.Part, track.All(k => (k.X, k.Y, k.Turn) == (track[0].X, track[0].Y, track[0].Turn)) ? [track[0]] : track);
        }));

    static float Round(float value) => MathF.Round(value, 2) + 0f; // + 0 turns -0 into 0
}
