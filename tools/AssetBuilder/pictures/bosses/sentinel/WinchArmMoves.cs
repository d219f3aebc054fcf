/// <summary>
/// What the cranes do. Their joints turn in small steps, like a ratchet, and each slant is painted, so that no pixel is ever turned. The origin is
/// the ground below the hand, 200 in front of the middle and 150 beside it; the shoulder is up on the tower.
/// </summary>
public sealed class WinchArmMoves
{
    const int Step = 3, Link = 14, Frames = 2;
    const int ShoulderX = -86, ShoulderY = 158, StruckX = 8, StruckY = -84;

    /// <summary>How both booms slant, in degrees above the horizon, outwards; how high the hand hangs; how far the tower has folded in.</summary>
    readonly record struct Pose(float Shoulder, float Elbow, float High, GrabPose Hand, float Sunk = 0);

    static readonly GrabPose
        rest = new(31, 27, 20, 55), open = new(37, 20, 40, 50), fist = new(27, 24, 5, 40), struck = new(30, 18, 8, 33),
        cup = new(40, 14, 46, 42, OnBack: true), spout = new(42, 12, 50, 32), limp = new(44, 8, 60, 17, OnBack: true);

    static readonly Pose
        waiting = new(66, -42, 78, rest), up = new(87, 15, 255, fist), lifted = new(90, 21, 268, fist with { Lit = true }),
        down = new(60, -63, -84, struck), offering = new(57, -45, -4, cup), pouring = new(84, -36, 34, spout), wreck = new(12, -84, 4, limp),
        hurt = new(45, -57, 4, limp), jolt = new(78, -21, 110, open), folded = new(66, -36, 74, fist, WinchTower.Folds / 2);

    readonly SheetMaker sheet;
    readonly WinchArm arm;
    readonly int side;
    readonly HashSet<string> painted = [];
    readonly Dictionary<GrabPose, string> grabs = [];

    WinchArmMoves(SheetMaker sheet, bool isRight) => (this.sheet, arm, side) = (sheet, new(isRight), isRight ? 1 : -1);

    public static void AddTo(SheetMaker sheet, bool isRight)
    {
        var moves = new WinchArmMoves(sheet, isRight);
        sheet.Add("mark", WinchArm.Mark(), 60, 32).Add("lamp", WinchLamp.Small(), 20, 4);
        moves.All();
        for (int phase = 0; phase < 3; phase++) moves.Figure(phase);
    }

    /// <summary>The same figure in each phase, "arm0" to "arm2". Spikes grow on its joints.</summary>
    void Figure(int phase)
    {
        string Joint(string name, float r)
        {
            sheet.Add(name + phase, WinchArm.Joint(r, phase), 45, 45);
            return name + phase;
        }
        sheet.Add(new Rig($"arm{phase}",
        [
            new("Mark", "", side * StruckX, StruckY, -1, "mark"),
            new("Chain", "", 0, 0, 0, Chain(Link)),
            new("Upper", "", side * ShoulderX, ShoulderY, 1, "upper66"),
            new("Cog", "", side * ShoulderX, ShoulderY, 2, Joint("cog", 17)),
            new("Lower", "", 0, 0, 3, "lower-42"),
            new("Elbow", "", 0, 0, 4, Joint("wheel", 11)),
            new("Tip", "", 0, 0, 5, Joint("pulley", 8)),
            new("Lamp", "", 0, 0, 6, "lamp"),
            new("Hand", "", 0, 0, 7, "grab0"),
        ]));
    }

    void All()
    {
        Add("Wait", true, (0, waiting), (50, waiting with { High = 86, Elbow = -39 }), (100, waiting));

        // The fist goes up to the sky, glows there, and falls on frame 56, 96 in front of the hand's usual place.
        Pose strike = down with { Hand = struck with { Lit = true } };
        AddFromAnywhere("AttackA", (0, waiting), (14, up with { Shoulder = 78, High = 215 }), (26, up), (32, lifted), (46, lifted),
            (50, lifted with { Elbow = -6, High = 235 }), (56, strike), (58, down with { High = -79 }), (60, down), (90, down),
            (106, waiting with { High = 100 }), (112, waiting));

        // An open hand on the ground, in which the sphere grows; thrown on frame 45.
        AddFromAnywhere("AttackB", (0, waiting), (8, offering), (40, offering with { High = -8 }), (45, offering with { Shoulder = 72, High = 40 }),
            (50, offering with { Shoulder = 75, High = 52, Hand = open }), (84, waiting));

        // A shower head, from which the beam hangs down; it lets go of it on frame 14 of the second clip.
        Pose glowing = pouring with { Hand = spout with { Lit = true } };
        AddFromAnywhere("AttackCStart", (0, waiting), (16, pouring with { High = 70 }), (20, glowing with { High = 70 }), (40, glowing), (49, glowing));
        Add("AttackC", false, (0, glowing), (12, glowing with { High = 28 }), (16, glowing with { High = 66 }), (26, pouring with { High = 58 }), (44, pouring));
        Add("AttackCEnd", false, (0, pouring), (30, waiting));

        AddFromAnywhere("Damage", (0, waiting), (5, jolt), (18, hurt), (22, hurt with { High = 10 }), (26, hurt), (62, hurt), (66, hurt with { High = 12 }),
            (70, hurt), (100, hurt), (120, waiting));
        AddFromAnywhere("Die", (0, jolt), (10, jolt with { Shoulder = 90 }), (24, hurt), (40, hurt with { Shoulder = 51 }), (60, wreck),
            (64, wreck with { Shoulder = 18 }), (68, wreck), (120, wreck));

        // It gets up in three jerks.
        Add("Wakeup", false, (0, wreck), (30, wreck), (40, hurt with { Shoulder = 33 }), (48, wreck with { Shoulder = 18 }),
            (76, wreck with { Shoulder = 18 }), (88, hurt), (96, hurt with { Shoulder = 39 }), (124, hurt with { Shoulder = 39 }), (140, jolt),
            (146, jolt with { Hand = open with { Lit = true } }), (164, jolt with { Hand = open with { Lit = true } }), (180, waiting));

        // In the end it holds a lamp for whoever comes.
        AddFromAnywhere("Die2", (0, jolt), (10, jolt with { Shoulder = 90 }), (30, hurt), (60, hurt), (130, hurt with { Sunk = 20 }), (240, folded), (360, folded));
        Add("Sleep", true, (0, folded), (60, folded));
    }

    /// <summary>From where the hand usually hangs, and from where else it may be when the movement begins: in the sky, hurt, or on the ground after its fall.</summary>
    void AddFromAnywhere(string clip, params (int Frame, Pose Pose)[] beats)
    {
        Add(clip, false, beats);
        foreach (var (name, from) in new[] { ("High", lifted), ("Limp", hurt), ("Low", down) }) Add(clip + name, false, [(0, from), .. beats[1..]]);
    }

    /// <summary>Each beat's pose is reached on its frame.</summary>
    void Add(string clip, bool loops, params (int Frame, Pose Pose)[] beats)
    {
        var tracks = new Dictionary<string, List<Key>>();
        for (int frame = 0; frame <= beats[^1].Frame; frame += Frames)
        {
            int next = Math.Max(1, Array.FindIndex(beats, b => b.Frame >= frame));
            var (from, to) = (beats[next - 1], beats[next]);
            float share = Math.Clamp((frame - from.Frame) / (float)(to.Frame - from.Frame), 0, 1);
            // What falls gets faster, all else starts and stops softly.
            share = to.Pose.High < from.Pose.High - 100 ? share * share : share * share * (3 - 2 * share);
            Show(frame, from.Pose, to.Pose, share);
        }
        sheet.Add(new Clip(clip, beats[^1].Frame, loops, [.. tracks.Select(t => new Track(t.Key, [.. t.Value]))]));

        void Show(int frame, Pose from, Pose to, float share)
        {
            int shoulder = Slant(from.Shoulder, to.Shoulder), elbow = Slant(from.Elbow, to.Elbow);
            float sunk = MathF.Round(float.Lerp(from.Sunk, to.Sunk, share));
            Vector2 joint = new Vector2(ShoulderX, ShoulderY - sunk) + Along(shoulder, WinchArm.Upper), tip = joint + Along(elbow, WinchArm.Lower);
            float high = float.Lerp(from.High, to.High, share);
            int chain = Math.Max(0, (int)((tip.Y - high) / Link)) * Link;
            Put("Upper", Boom(true, shoulder), new(0, -sunk));
            Put("Cog", null, new(0, -sunk));
            Put("Lower", Boom(false, elbow), joint);
            Put("Elbow", null, joint);
            Put("Tip", null, tip);
            Put("Chain", chain > 0 ? Chain(chain) : null, tip, chain == 0);
            float near = clip.StartsWith("AttackA", StringComparison.Ordinal) ? Math.Clamp((frame - 14) / 42f, 0, 1) : 0;
            Put("Mark", null, default, near == 0 || frame > 58, 0.3f + 0.7f * near);
            Put("Lamp", null, new(tip.X, tip.Y - chain - 40), clip != "Sleep" && (!clip.StartsWith("Die2", StringComparison.Ordinal) || frame < 250));
            Put("Hand", Grab(from.Hand.Toward(to.Hand, MathF.Round(share * 3) / 3)), tip with { Y = tip.Y - chain });

            int Slant(float a, float b) => (int)MathF.Round(float.Lerp(a, b, share) / Step) * Step;

            void Put(string part, string? sprite, Vector2 at, bool isHidden = false, float size = 1)
            {
                var key = new Key(frame) { Sprite = sprite, X = side * at.X, Y = at.Y, Hidden = isHidden, ScaleX = size, ScaleY = size, Ease = Ease.Hold };
                if (!tracks.TryGetValue(part, out var keys)) tracks[part] = keys = [];
                if (keys.Count == 0 || keys[^1] with { Frame = frame } != key) keys.Add(key);
            }
        }
    }

    static Vector2 Along(int degrees, float length)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(MathF.Round(cos * length), MathF.Round(sin * length));
    }

    string Chain(int length) => Once($"chain{length}", () => WinchArm.Chain(length), 8, 2);

    string Boom(bool isUpper, int degrees) => Once((isUpper ? "upper" : "lower") + degrees, () => arm.Boom(isUpper, degrees), WinchArm.Middle, WinchArm.Middle);

    string Grab(GrabPose pose) => grabs.TryGetValue(pose, out string? known) ? known
        : grabs[pose] = Once($"grab{grabs.Count}", () => arm.Grab(pose), WinchArm.GrabX, WinchArm.GrabY);

    string Once(string sprite, Func<SKBitmap> draw, float x, float y)
    {
        if (painted.Add(sprite)) sheet.Add(sprite, draw(), x, y);
        return sprite;
    }
}
