/// <summary>
/// What the kite does. Its body is drawn anew in each pose; how high it flies is a movement of the whole figure, so that tail and lights come along.
/// The tail lies behind it and comes up only before it strikes; its iron is hot then.
/// </summary>
public static class KiteMoves
{
    const int Joints = 11;

    static readonly KitePose
        rest = new(X: 0),
        risen = rest with { Left = -20, Right = -20, Top = 88, Low = 120 },
        sunk = rest with { Left = 8, Right = 8, Wing = 122, Top = 81, Low = 127 },
        // back before the dash, then a dart
        coiled = new(X: -14, Y: -140, Turn: -30, Wing: 104, Left: 34, Right: -44, Top: 78, Low: 112, Nose: -10, Lit: true),
        dart = new(X: 0, Y: -84, Turn: 76, Wing: 60, Left: 34, Right: 34, Top: 124, Low: 96, Roars: true, Lit: true),
        // folded on the ground, wings up, and off
        crouched = new(Y: -122, Wing: 112, Left: 46, Right: 46, Top: 70, Low: 98),
        wingsUp = new(Y: -126, Wing: 96, Left: -72, Right: -72, Top: 66, Low: 104, Lit: true),
        leaping = new(Y: -150, Wing: 84, Left: 66, Right: 66, Top: 112, Low: 136, Lit: true, Roars: true),
        pouncing = new(Y: -120, Wing: 128, Left: -52, Right: -52, Top: 58, Low: 84, Lit: true, Roars: true),
        flat = new(Y: -6, Wing: 160, Left: 2, Right: 2, Top: 48, Low: 34, Roars: true),
        peeling = new(Y: -70, Wing: 126, Left: 34, Right: 34, Top: 66, Low: 70),
        // the tail's blow
        turned = new(X: -8, Y: -146, Turn: -18, Wing: 102, Left: 30, Right: -40, Top: 82, Low: 118, Nose: 8, Lit: true),
        swung = new(X: 12, Y: -142, Turn: 20, Wing: 122, Left: -40, Right: 34, Top: 84, Low: 116, Nose: -8, Roars: true, Lit: true),
        // full of air, and empty
        cupped = new(X: -6, Turn: -8, Wing: 90, Left: -40, Right: -40, Top: 98, Low: 128, Lit: true),
        blowing = new(X: 8, Turn: 12, Wing: 130, Left: 26, Right: 26, Top: 78, Low: 118, Roars: true, Lit: true),
        struck = new(X: -10, Y: -146, Turn: -26, Wing: 92, Left: 48, Right: -10, Top: 74, Low: 104, Nose: 12, Shut: true),
        limp = new(Y: -104, Turn: -6, Wing: 88, Left: 58, Right: 52, Top: 64, Low: 82, Nose: -8, Shut: true),
        limper = limp with { Turn = 8, Left = 50, Right = 60, Nose = 8 },
        balled = new(Y: -104, Wing: 56, Left: 22, Right: 22, Top: 54, Low: 68, Shut: true),
        burst = new(Y: -160, Wing: 138, Left: -34, Right: -34, Top: 100, Low: 130, Roars: true, Lit: true),
        leafLeft = new(Y: -110, Turn: -32, Wing: 92, Left: 30, Right: 12, Top: 60, Low: 74, Shut: true),
        leafRight = leafLeft with { Turn = 30, Y = -84, Left = 12, Right = 30 },
        down = new(Y: -6, Wing: 112, Left: 4, Right: 2, Top: 26, Low: 22, Shut: true);

    public static void AddTo(SheetMaker sheet)
    {
        Kite[] kites = [new(0), new(1), new(2)];
        var book = new PhaseBook<KitePose>(sheet, Kite.FootX, Kite.FootY, (pose, torn) => kites[torn].Draw(pose),
            ("Tail", p => At(p.End)), ("LightL", p => At(p.LeftWing)), ("LightR", p => At(p.RightWing)),
                ("Heart", p => At(Vector2.Lerp(p.Middle, p.End, 0.5f))));
        for (int i = 0; i < 3; i++) sheet.Add($"tail{i}", Kite.Tail(i), 24, 6);
        sheet.Add("iron", Kite.Iron(false), 35, 6).Add("ironHot", Kite.Iron(true), 35, 6).Add("light", Kite.Light(), 14, 4);
        sheet.Add(Figure());

        // It can't hold still: one beat of the wings in two seconds, and the tail plays with its letters.
        book.Add("Wait", true, [Height((0, 0), (30, 7), (60, 0), (90, 7), (120, 0)), .. Waving(120, 1, 11)],
            [.. Enumerable.Range(0, 12).Select(i => (i * 10, Beating(i / 12f))), (120, rest)]);

        book.Add("AttackAStart", false, Tail(30, (0, Behind, false), (8, Taut, true), (30, Taut, true)), (0, rest.Toward(coiled, 0.5f)), (4, coiled),
            (10, coiled with { Turn = -36, X = -18 }), (16, coiled), (22, coiled with { Turn = -36, X = -18 }), (30, coiled));
        book.Add("AttackA", false, [.. Waving(30, 3, 7, true)], (0, dart), (5, dart with { Left = 42, Right = 26 }), (10, dart),
            (15, dart with { Left = 26, Right = 42 }), (20, dart), (24, dart.Toward(rest, 0.4f)), (27, dart.Toward(rest, 0.8f)), (30, dart.Toward(rest, 0.8f)));

        // Off the ground at 64, out of reach, and down on 154. Until then its tail hangs over the spot that it means.
        book.Add("AttackB", false,
            [Height((0, 0), (12, -8), (40, -8), (62, -14), (64, 0), (82, 400), (112, 410), (142, 404), (154, 0), (184, 0), (200, 0)),
                .. Tail(200, (0, Behind, false), (62, Behind, false), (80, Hanging, true), (110, HangingBack, true), (140, Hanging, true),
                    (154, Strewn, false), (176, Strewn, false), (200, Behind, false))],
            (0, rest.Toward(crouched, 0.5f)), (5, crouched), (24, crouched.Toward(wingsUp, 0.5f)), (30, wingsUp),
            (40, wingsUp with { Left = -62, Right = -62 }), (45, wingsUp), (50, wingsUp with { Left = -62, Right = -62 }), (55, wingsUp),
            (61, leaping), (84, risen with { Lit = true }), (100, sunk with { Lit = true }), (116, risen with { Lit = true }), (138, pouncing),
            (154, flat), (158, flat with { Wing = 150, Top = 42 }), (174, flat.Toward(peeling, 0.5f)), (180, peeling),
            (188, peeling.Toward(rest, 0.6f)), (200, rest));

        // The iron comes over its head from behind, while it lunges from frame 34 to 66.
        book.Add("AttackC", false,
            Tail(84, (0, Behind, false), (14, Raised, true), (29, Raised, true), (33, Over, true), (38, Down, true), (55, Down, false), (62, Down, false),
                (84, BehindAgain, false)),
            (0, rest.Toward(turned, 0.5f)), (5, turned), (14, turned with { Turn = -24, X = -12 }), (22, turned),
            (28, turned with { Turn = -26, X = -14 }), (34, turned.Toward(swung, 0.6f)), (37, swung), (58, swung.Toward(rest, 0.4f)), (68, sunk),
            (76, rest), (84, rest));

        // It fills itself with wind, and blows on frames 1, 32, 63, 94, 125 and 156.
        book.Add("AttackEStart", false, Tail(60, (0, Behind, false), (40, Taut, false), (60, Taut, false)), (0, rest.Toward(cupped, 0.3f)),
            (10, rest.Toward(cupped, 0.6f)), (24, cupped), (34, cupped with { Wing = 84, Top = 102 }), (44, cupped),
            (52, cupped with { Wing = 84, Top = 102 }), (60, cupped));
        book.Add("AttackE", false, [.. Waving(186, 6, 10)],
            [.. Enumerable.Range(0, 6).SelectMany(i => Blast(i * 31)), (186, cupped)]);
        book.Add("AttackEEnd", false, Tail(30, (0, Taut, false), (30, Behind, false)), (0, cupped.Toward(rest, 0.5f)), (8, sunk), (20, rest), (30, rest));

        (int, KitePose)[] hanging = [(24, limp), (42, limp.Toward(limper, 0.5f)), (48, limper), (66, limp.Toward(limper, 0.5f)), (72, limp), (90, limper),
            (104, crouched), (110, risen), (120, rest)];
        book.Add("Damage", false,
            [Height((0, 0), (5, 12), (24, 0), (104, 0), (112, 14), (120, 0)),
                .. Tail(120, (0, Thrown, false), (10, Thrown, false), (30, Strewn, false), (104, Strewn, false), (120, Behind, false))],
            [(0, struck), (8, struck with { Turn = -34, Left = 58 }), (16, struck.Toward(limp, 0.6f)), .. hanging]);

        // The same from the ground, where it lies after its fall: the blow only tears it up as far as it hangs then.
        book.Add("DamageLow", false,
            [Height((0, 0), (104, 0), (112, 14), (120, 0)), .. Tail(120, (0, Strewn, false), (104, Strewn, false), (120, Behind, false))],
            [.. Torn(limp), .. hanging]);

        // Crumples, and bursts open on frame 24, when the game shows the next phase.
        book.Add("Wake", false,
            [Height((0, 0), (20, -10), (28, 16), (56, 10), (70, 0)),
                .. Tail(70, (0, Behind, false), (20, Strewn, false), (30, Raised, true), (52, Raised, true), (70, Behind, false))],
            (0, rest.Toward(balled, 0.5f)), (4, balled), (10, balled with { Wing = 50, Turn = 6 }), (15, balled with { Wing = 50, Turn = -6 }),
            (20, balled), (24, burst), (29, burst with { Wing = 132, Left = -24, Right = -24 }), (34, burst),
            (39, burst with { Wing = 132, Left = -24, Right = -24 }), (44, burst), (50, burst.Toward(rest, 0.5f)), (58, sunk), (70, rest));

        // It comes down like a leaf, also from the ground: the last blow whirls it up once more.
        (int, KitePose)[] falling = [(30, leafLeft.Toward(leafRight, 0.5f) with { Y = -124 }),
            (38, leafRight with { Y = -112 }), (58, leafLeft.Toward(leafRight, 0.5f)), (66, leafLeft with { Y = -84 }),
            (84, leafLeft.Toward(down, 0.5f)), (94, down), (98, down with { Top = 30, Wing = 108 }), (104, down), (140, down)];
        book.AddEnd("Die",
            [Height((0, 0), (8, 30), (40, 16), (76, 4), (104, 0), (140, 0)),
                .. Tail(140, (0, Thrown, false), (20, Hanging, false), (60, Strewn, false), (140, Strewn, false))],
            [(0, struck), (10, leafLeft with { Y = -140 }), .. falling]);
        book.AddEnd("DieLow",
            [Height((0, 0), (20, 16), (40, 16), (76, 4), (104, 0), (140, 0)),
                .. Tail(140, (0, Strewn, false), (20, Hanging, false), (60, Strewn, false), (140, Strewn, false))],
            [.. Torn(leafLeft with { Y = -124 }), (20, leafLeft with { Y = -124 }), .. falling]);

        sheet.FlipBook("Sleep", 10, true, Enumerable.Range(0, 12).Select(i => Kite.Tied(i / 12f)), 60, 206);
    }

    /// <summary>Up from the ground in some five pictures.</summary>
    static IEnumerable<(int, KitePose)> Torn(KitePose to) =>
        Enumerable.Range(0, 5).Select(i => (i * 3, flat.Toward(to, MathF.Round(MathF.Sin((i + 0.5f) / 5 * MathF.PI / 2), 2))));

    /// <summary>One beat of the wings; time runs from 0 to 1.</summary>
    static KitePose Beating(float time)
    {
        float up = MathF.Round(MathF.Sin(time * MathF.Tau), 1);
        return rest.Toward(up > 0 ? risen : sunk, MathF.Abs(up));
    }

    static IEnumerable<(int, KitePose)> Blast(int from) =>
    [
        (from, blowing), (from + 4, blowing with { Turn = 16, X = 12 }), (from + 10, blowing), (from + 15, blowing.Toward(cupped, 0.5f)),
        (from + 19, cupped), (from + 26, cupped with { Wing = 84, Top = 102 }),
    ];

    static Rig Figure()
    {
        List<RigPart> parts = [.. Enumerable.Range(0, 3).Select(i => new RigPart(PhaseBook<KitePose>.Part(i), "", 0, 0, i, $"Wait0_{i}")),
            new("Tail", "", 0, 0), new("Heart", "", 0, 0), new("LightL", "", 0, 0, 4, "light"), new("LightR", "", 0, 0, 4, "light")];
        for (int i = 0; i < Joints; i++)
            parts.Add(new($"Tail{i}", i == 0 ? "Tail" : $"Tail{i - 1}", 0, i == 0 ? 0 : -Kite.TailLength, -1, $"tail{i % 3}"));
        parts.Add(new("Iron", $"Tail{Joints - 1}", 0, -Kite.TailLength, -1, "iron"));
        return new("kite", [.. parts]);
    }

    // Which way each length of the tail points, in counter-clockwise degrees from hanging down: -90 is behind, 180 up, 90 ahead.
    static float Behind(int i) => i switch { 0 => -50, 1 => -72, 2 => -86, _ => -90 - (i - 3) * 2 };
    static float BehindAgain(int i) => Behind(i) - 360;
    static float Taut(int i) => i < 2 ? -62 - i * 12 : -84 - i * 3;
    static float Raised(int i) => -70 - i * 10.5f;
    static float Over(int i) => -190 - i * 3;
    static float Down(int i) => -270 - i * 0.8f;
    static float Hanging(int i) => -8 + i * 1.6f;
    static float HangingBack(int i) => 8 - i * 1.6f;
    static float Strewn(int i) => i == 0 ? -70 : -88 + MathF.Sin(i * 1.3f) * 14;
    static float Thrown(int i) => -60 - i * 16;

    /// <summary>The tail from shape to shape. What is further from the body arrives later, as in a whip.</summary>
    static Track[] Tail(int length, params (int Frame, Func<int, float> Shape, bool Hot)[] beats)
    {
        const float late = 0.5f;
        Key At(int i, int beat) => new(beat == 0 ? 0 : Math.Min(length - beats.Length + beat + 1, beats[beat].Frame + (int)(i * late)))
        {
            Turn = beats[beat].Shape(i) - (i == 0 ? 0 : beats[beat].Shape(i - 1)),
        };
        var tracks = Enumerable.Range(0, Joints).Select(i => new Track($"Tail{i}", [.. Enumerable.Range(0, beats.Length).Select(beat => At(i, beat))]));
        return [.. tracks, new Track("Iron", [.. beats.Select(b => new Key(b.Frame) { Sprite = b.Hot ? "ironHot" : "iron" })])];
    }

    /// <summary>So many waves run down the tail while the clip lasts.</summary>
    static Track[] Waving(int length, int waves, float wide, bool streams = false)
    {
        int keys = waves * 8;
        float Angle(int i, int key) => (streams ? -90 : Behind(i)) + wide * MathF.Min(1, (i + 1) / 5f) * MathF.Sin(MathF.Tau * key / 8 - i * 0.75f);
        Key At(int i, int key) => new(length * key / keys) { Turn = Angle(i, key) - (i == 0 ? 0 : Angle(i - 1, key)), Ease = Ease.Linear };
        var tracks = Enumerable.Range(0, Joints).Select(i => new Track($"Tail{i}", [.. Enumerable.Range(0, keys + 1).Select(key => At(i, key))]));
        return [.. tracks, new Track("Iron", [new(0) { Sprite = streams ? "ironHot" : "iron" }])];
    }

    /// <summary>How high above its place the whole kite is. It rises ever slower and falls ever faster.</summary>
    static Track Height(params (int Frame, float Up)[] keys) => new("", [.. keys.Select((k, i) => new Key(k.Frame)
    {
        Y = k.Up, Ease = (i + 1 < keys.Length ? keys[i + 1].Up - k.Up : 0) switch { > 100 => Ease.Out, < -100 => Ease.In, _ => Ease.Smooth },
    })]);

    static Key At(Vector2 place) => new(0) { X = place.X, Y = -place.Y };
}
