/// <summary>
/// What the eye does with its six shutters. Each attack has an outline of its own: a star that points where the shots will go, a needle, a pair of
/// wings.
/// </summary>
public sealed class WinchEyeMoves
{
    const int Frames = 3;

    static readonly EyePose
        rest = new(30, -30, 78, 72, 72), bud = new(34, -34, 60, 58, 58, 0.45f), star = new(30, -30, 104, 104, 104, 0, true),
        needle = new(62, -62, 96, 108, 108, 0.62f), wings = new(22, -10, 106, 54, 58), limp = new(-12, -50, 70, 54, 84, 1),
        lantern = new(62, -66, 58, 62, 58, 0, Warm: true);

    readonly SheetMaker sheet;
    readonly Dictionary<EyePose, string> drawn = [];
    readonly Dictionary<float, string> lids = [];

    WinchEyeMoves(SheetMaker sheet) => this.sheet = sheet;

    public static void AddTo(SheetMaker sheet)
    {
        sheet.Add("eye", WinchEye.Ball(false), 40, 40).Add("flame", WinchEye.Ball(true), 40, 40);
        for (int i = 0; i < WinchEye.Strands; i++)
            sheet.Add($"tail{i}", WinchEye.Tail(i), 25, 25).Add($"ropes{i}", WinchEye.Ropes(i / (float)WinchEye.Strands), WinchEye.X, WinchEye.Y);
        new WinchEyeMoves(sheet).All();
        sheet.Add(new Rig("eye",
        [
            new("Hang", "", 0, 0),
            new("Ropes", "Hang", 0, 0, 0, "ropes0"),
            new("Shutters", "Hang", 0, 0, 2, "shutters0"),
            new("Eyeball", "Hang", 0, WinchEye.High, 3), // the game moves it, the clips only what it shows
            new("Ball", "Eyeball", 0, 0, 3, "eye"),
            new("Burner", "Hang", 0, 0, 4, "burner0"),
        ]));
    }

    void All()
    {
        EyePose breath = rest with { Reach = 84, Top = 78, Bottom = 78 };
        Add("Wait", true, (0, rest), (48, breath), (84, rest), (88, rest with { Shut = 1 }), (92, rest), (96, rest));

        // Three times: a bud, then a star. The six shots leave on frames 61 to 66, 127 to 132 and 193 to 198, each from the tip of a shutter.
        Add("AttackA", false, (0, rest), (18, bud), (42, bud), (51, star), (69, star), (84, bud), (108, bud), (117, star), (135, star), (150, bud),
            (174, bud), (183, star), (201, star), (216, rest));

        // A needle's eye. The lasers begin on frames 61, 113 and 165, and go out 40 later.
        EyePose hot = needle with { Lit = true };
        Add("AttackB", false, (0, rest), (24, needle), (45, needle), (48, hot), (78, hot), (93, needle), (102, hot), (129, hot), (144, needle),
            (153, hot), (183, hot), (198, needle), (204, needle), (216, rest));

        // Wings that beat once for each bomb, on frames 61, 102 and 143.
        EyePose raised = wings with { Upper = 52, Lower = 22 }, beat = wings with { Upper = -2, Lower = -34, Lit = true };
        Add("AttackC", false, (0, rest), (18, wings), (48, raised), (57, raised with { Lit = true }), (63, beat), (84, wings), (96, raised), (102, beat),
            (126, wings), (138, raised), (144, beat), (165, wings), (180, rest));

        // The game lets the eyeball sink whenever the eye is hurt, further than its burner is deep. What it shows stays where it was.
        Key[] steady = [new(0), new(4) { Y = 7 }, new(8) { Y = 17 }, new(12) { Y = 22 }, new(16) { Y = 25 }, new(24) { Y = 28 }];
        Add("Damage", false, [new("Ball", steady)], (0, rest), (6, star with { Lit = false }), (18, limp), (66, limp with { Lower = -46 }), (132, limp), (150, rest));

        // Out of the depth: asleep for 120 frames, then it comes up, and opens.
        Add("Setup", false, [new("Hang", [new(0) { ScaleX = 0.25f, ScaleY = 0.25f }, new(120) { ScaleX = 0.25f, ScaleY = 0.25f, Ease = Ease.Out },
            new(360)]),
            new("Ball", [new(0) { Hidden = true }, new(330)])],
            (0, bud with { Shut = 1 }), (330, bud with { Shut = 1 }), (348, bud), (366, bud), (381, star with { Lit = false }),
            (396, star with { Lit = false }), (420, rest));

        // The shutters fold into a hood and a bowl. What hangs there is a lantern.
        Add("Die", false, [new("Ball", [.. steady, new(96) { Sprite = "flame", Y = 28 }])], (0, star),
            (15, star with { Lit = false }), (30, limp), (72, limp), (96, lantern with { Shut = 1 }), (111, lantern), (180, lantern));
    }

    void Add(string clip, bool loops, params (int Frame, EyePose Pose)[] beats) => Add(clip, loops, [], beats);

    /// <summary>Each beat's pose is reached on its frame.</summary>
    void Add(string clip, bool loops, Track[] more, params (int Frame, EyePose Pose)[] beats)
    {
        List<Key> shutters = [], burner = [], ropes = [];
        for (int frame = 0; frame < beats[^1].Frame; frame += Frames)
        {
            int next = Math.Max(1, Array.FindIndex(beats, b => b.Frame >= frame));
            var (from, to) = (beats[next - 1], beats[next]);
            float share = (frame - from.Frame) / (float)(to.Frame - from.Frame);
            var pose = from.Pose.Toward(to.Pose, MathF.Round(share * share * (3 - 2 * share) * 6) / 6);
            // Deep in the shaft it is dark.
            float alpha = clip == "Setup" ? Math.Clamp((frame - 100) / 100f, 0, 1) : 1;
            Put(shutters, frame, alpha, Shutters(pose));
            Put(burner, frame, alpha, Burner(pose));
            Put(ropes, frame, alpha, $"ropes{frame / 12 % WinchEye.Strands}");
        }
        sheet.Add(new Clip(clip, beats[^1].Frame, loops, [new("Shutters", [.. shutters]), new("Burner", [.. burner]), new("Ropes", [.. ropes]), .. more]));

        static void Put(List<Key> keys, int frame, float alpha, string sprite)
        {
            if (keys.Count == 0 || keys[^1].Sprite != sprite || keys[^1].Alpha != alpha) keys.Add(new(frame) { Sprite = sprite, Alpha = alpha });
        }
    }

    string Shutters(EyePose pose)
    {
        pose = pose with { Shut = 0, Warm = false }; // that is the burner's business
        if (drawn.TryGetValue(pose, out string? known)) return known;
        string name = $"shutters{drawn.Count}";
        sheet.Add(name, WinchEye.Shutters(pose), WinchEye.X, WinchEye.Y);
        return drawn[pose] = name;
    }

    string Burner(EyePose pose)
    {
        float shut = MathF.Round(pose.Shut * 6) / 6;
        if (lids.TryGetValue(shut, out string? known)) return known;
        string name = $"burner{lids.Count}";
        sheet.Add(name, WinchEye.Burner(pose with { Shut = shut }), WinchEye.X, WinchEye.Y);
        return lids[shut] = name;
    }
}
