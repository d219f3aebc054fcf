using static Tracks;

/// <summary>
/// How the river shows what its wheels are about to do. The wheels spin by themselves; what stands behind them grows into another shape for each
/// attack, and the face on the first wheel calls. The clips are as long as what the wheels do, so one is enough for each order.
/// </summary>
public static class RiverMoves
{
    /// <summary>Of the wheels, the one with the face first.</summary>
    static readonly float[] radii = [46, 38, 36, 34, 32, 30];

    public static void AddTo(SheetMaker sheet)
    {
        for (int thaw = 0; thaw < 4; thaw++)
            for (int i = 0; i < radii.Length; i++)
            {
                var (wheel, half) = (new RiverWheel(thaw), RiverWheel.Half(radii[i]));
                sheet.Add($"wheel{i}_{thaw}", wheel.Draw(radii[i], i), half, half);
                if (thaw < 3) sheet.Add($"whirl{i}_{thaw}", wheel.Whirl(radii[i], i), half, half);
            }
        for (int thaw = 0; thaw < 3; thaw++)
        {
            var wave = new RiverWave(thaw);
            Add($"mane{thaw}", wave.Crest(0.94f));
            Add($"crest{thaw}", wave.Crest(0.5f));
            Add($"face{thaw}", wave.Face());
            Add($"lids{thaw}", wave.Lids());
            Add($"call{thaw}", wave.Call());
            for (int i = 0; i < radii.Length; i++) sheet.Add(Figure(i, thaw));
        }
        foreach (var (name, picture) in new[] { ("fangs", RiverArms.Fangs()), ("boomerang", RiverArms.Boomerang()), ("saw", RiverArms.Saw()),
            ("boomerangWhirl", RiverArms.Whirl()), ("sawWhirl", RiverArms.Whirl(20)), ("star", RiverArms.Star()), ("eye", RiverArms.Eye()) })
            sheet.Add(name, picture, RiverArms.X, RiverArms.Y);
        sheet.Add("sprayHead", RiverArms.Spray(48), 80, 80).Add("spray", RiverArms.Spray(37), 80, 80);
        Play(sheet);

        void Add(string name, SKBitmap painted) => sheet.Add(name, painted, RiverWave.X, RiverWave.Y);
    }

    static void Play(SheetMaker sheet)
    {
        Add("Idle", 96, true, null, Part("Crest", (0, 0, 0, 0), (48, 0, 3, 3), (96, 0, 0, 0)), Part("Face", (0, 0, 0, 0), (52, 0, 2, 0), (96, 0, 0, 0)),
            Shown("Lids", 80, 86));

        // There in 20 frames, then it hangs and grows teeth downwards. It falls from 70 to 90.
        Key[] hang = [Gone(0), Grown(22, 0.2f, 1), Grown(46, 1.1f, 1), Grown(54, 1, 1), Grown(70, 1, 1.1f), Grown(90, 1, 1.2f)];
        Add("Fall", 91, false, Weapon("fangs", hang),
            Part("Crest", (0, 0, 0, 0), (20, 0, 0, 16), (66, 0, 6, 26), (72, 0, 14, 8), (90, 0, 16, 0)), Shown("Call", 40, 91));

        // The same, then it rests for 50 frames, turns its teeth up, and climbs again from 141 to 175.
        Add("FallReverse", 176, false, Weapon("fangs", [.. hang, Gone(97),
            Grown(112, 0.2f, 1) with { Turn = 180 }, Grown(134, 1.1f, 1) with { Turn = 180 }, Grown(175, 1, 1) with { Turn = 180 }]),
            Part("Crest", (0, 0, 0, 0), (20, 0, 0, 16), (66, 0, 6, 26), (72, 0, 14, 8), (90, 0, 16, 0), (104, 0, 0, 0), (138, 0, -8, -12), (175, 0, -12, 0)),
            Shown("Call", 40, 91));

        // Gathers until 30, leans back against the throw, and flies from 75 to 105. It is home at 155.
        Add("Boomerang", 156, false,
            Weapon("boomerang", Gone(0), Grown(8, 0.1f, 0.1f), Grown(30, 1, 1) with { Turn = 20 },
                Grown(68, 1, 1) with { Turn = 130, Ease = Ease.In }, Whirled(76, 0.8f, 70), Whirled(84, 1, -80), Whirled(146, 1, -1220),
                Whirled(155, 0.4f, -1360)),
            new("Crest", [new(0), Grown(24, 0.7f, 0.45f), Grown(130, 0.7f, 0.45f), new(155)]), Shown("Call", 30, 80));

        // The waves duck and teeth grow for 30 frames; from then on they hurt.
        Add("Attack", 360, false,
            Weapon("saw", Gone(0), Grown(4, 0.3f, 0.3f), Grown(26, 1.08f, 1.08f) with { Turn = 60 },
                Whirled(32, 1, 90), Whirled(360, 1, 3600)),
            new("Crest", [new(0), Grown(24, 0.7f, 0.45f), Grown(360, 0.7f, 0.45f)]), Shown("Call", 6, 60));

        // Takes aim for 60 frames before each shot: 90, 150, 210. The lances shrink into the eye as it fires.
        var aim = new List<Key> { Gone(0), Grown(12, 0.2f, 0.2f) };
        var eye = new List<Key> { new(0) { Hidden = true } };
        foreach (int shot in new[] { 90, 150, 210 })
        {
            aim.AddRange([Grown(shot - 36, 0.95f, 0.95f), Grown(shot - 8, 1.08f, 1.08f) with { Turn = 45 }, Grown(shot, 0.62f, 0.62f) with { Turn = 45 },
                new(shot + 1) { ScaleX = 0.62f, ScaleY = 0.62f }]);
            eye.AddRange([Grown(shot - 36, 0.2f, 0.2f), Grown(shot - 8, 1, 1), Grown(shot, 1.5f, 1.5f), new(shot + 6) { Hidden = true }]);
        }
        Add("Shoot", 240, false, Weapon("star", [.. aim]), new Track("Eye", [.. eye]), Part("Crest", (0, 0, 0, 0), (30, 0, -4, 8), (240, 0, -4, 8)));

        // The face hunts alone: the wave bends over it like a hand.
        Add("Trace", 240, false, Weapon("saw", Gone(0), Grown(6, 0.2f, 0.2f), Whirled(28, 1.15f, 60),
            Whirled(240, 1.15f, 2400)),
            Part("Crest", (0, 0, 0, 0), (26, -6, 6, 14), (34, 8, -4, -16), (240, 8, -4, -16)), Shown("Call", 10, 240));

        Add("Damage", 120, false, null, Part("Crest", (0, 0, 0, 0), (4, 0, 8, 18), (14, 0, -10, -14), (30, 0, -12, -4), (104, 0, -12, -4), (120, 0, 0, 0)),
            Part("Face", (0, 0, 0, 0), (4, 0, 5, 14), (16, 0, -4, -12), (40, 0, -5, 8), (70, 0, -5, -6), (104, 0, -4, 0), (120, 0, 0, 0)),
            Shown("Lids", 2, 106));

        // Ice becomes water, and water runs off.
        Add("Die", 60, false, null,
            new("Crest", [new(0) { Ease = Ease.Out }, Grown(8, 0.94f, 1.14f), Grown(40, 1.3f, 0.2f) with { Y = -22, Alpha = 0.6f },
                Grown(60, 1.4f, 0.06f) with { Y = -26, Alpha = 0 }]),
            Part("Face", (0, 0, 0, 0), (10, 0, 6, 0), (60, 0, -8, 0)), Shown("Lids", 14, 60));

        void Add(string name, int length, bool loops, Track? weapon, params Track[] tracks)
        {
            Track[] unseen = [.. new[] { "Eye", "Lids", "Call" }.Where(part => tracks.All(t => t.Part != part)).Select(part => new Track(part, [new(0) { Hidden = true }]))];
            weapon ??= new("Weapon", [Grown(0, 0, 0)]); // not hidden: that of an attack shrinks while its pose blends out
            sheet.Add(new Clip(name, length, loops, [.. tracks, weapon, .. unseen]));
        }
    }

    /// <summary>Everything hangs on the hub. The game turns wheel and spray, and keeps the rest upright.</summary>
    static Rig Figure(int wheel, int thaw)
    {
        bool leads = wheel == 0;
        var parts = new List<RigPart>
        {
            new("Crest", "", 0, 0, 0, (leads ? "mane" : "crest") + thaw), new("Weapon", "", 0, 0, 1, "fangs"),
            new("Spray", "", 0, 0, 2, leads ? "sprayHead" : "spray"), new("Wheel", "", 0, 0, 3, $"wheel{wheel}_{thaw}"),
            new("Whirl", "", 0, 0, 3, $"whirl{wheel}_{thaw}"), new("Eye", "", 0, 0, 6, "eye"),
        };
        if (leads)
            parts.AddRange([new("Face", "", 0, 0, 7, $"face{thaw}"), new("Lids", "Face", 0, 0, 8, $"lids{thaw}"), new("Call", "Face", 0, 0, 8, $"call{thaw}")]);
        return new($"river{wheel}_{thaw}", [.. parts]);
    }

    static Key Grown(int frame, float wide, float high) => new(frame) { ScaleX = wide, ScaleY = high, Ease = Ease.Smooth };

    /// <summary>Without a size, or it would blend out of its full one when the attack is cut off before it has grown.</summary>
    static Key Gone(int frame) => new(frame) { Hidden = true, ScaleX = 0, ScaleY = 0, Ease = Ease.Hold };

    /// <summary>From here on it turns evenly, and so fast that it has another picture.</summary>
    static Key Whirled(int frame, float size, float turn) => new(frame) { ScaleX = size, ScaleY = size, Turn = turn, Sprite = "Whirl", Ease = Ease.Linear };

    static Track Weapon(string sprite, params Key[] keys) => new("Weapon", [.. keys.Select(k => k with { Sprite = sprite + k.Sprite })]);
}
