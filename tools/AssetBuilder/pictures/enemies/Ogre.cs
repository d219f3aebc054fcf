using static Materials;

/// <summary>How the ogre stands: clockwise degrees of legs, body, head, both arms and the club (0 points up), squashed, shifted, his mouth open.</summary>
public readonly record struct OgrePose(float Step = 0, float Lean = 0, float Head = 0, float Arm = 0, float Weapon = -30, float FarArm = 0, float Squash = 0,
    float X = 0, float Air = 0, Mood Mood = Mood.Calm);

/// <summary>A glutton as high as two men, with a bone for a club and a napkin round his neck.</summary>
public static class Ogre
{
    static readonly Ramp skin = Ramp.Of("#a4b484"), dark = Ramp.Of("#5c2c34"), cloth = Ramp.Of("#8c5c48"), bone = Linen;

    const int width = 232, height = 176, feetX = 104, feetY = 156;

    static SKBitmap Draw(OgrePose p)
    {
        var s = new Sketch(width, height, originX: feetX, originY: feetY);
        Sketch Whole() => s.ResetTransform().Move(p.X, -p.Air).Turn(0, 0, 0, 1 + p.Squash * 0.06f, 1 - p.Squash * 0.1f).Layer();
        Sketch Upper() => Whole().Turn(p.Lean, 0, -18);

        Upper().Turn(p.FarArm, 22, -56).Limb(skin, 22, -56, 8, 33, -42, 7).Limb(skin, 33, -42, 6.5f, 36, -29, 7).Layer().Ball(skin, 36.5f, -26, 8, 7.4f)
            .Stroke(-1, 34, -22, 35, -27).Stroke(-1, 39, -21, 39, -26);
        Leg(Whole().Turn(-p.Step, 11, -20), 11);
        Leg(Whole().Turn(p.Step, -11, -20), -12);

        // A belly that spills over the loincloth.
        Upper().Blob(cloth, -24, -26, 0, -20, 25, -26, 22, -13, 12, -9, 4, -13, -4, -8, -14, -12, -23, -11).Stroke(-1, -10, -22, -12, -11)
            .Stroke(-1, 9, -21, 11, -11);
        Upper().Blob(skin, 0, -66, 18, -62, 27, -48, 29, -32, 17, -20, 0, -17, -18, -20, -29, -33, -27, -49, -18, -62).Stroke(-2, 2, -28, 3, -25)
            .Stroke(-1, -20, -30, -8, -22, 8, -21, 20, -27);
        s.Inside().Patch(skin, 4, -16, -50, -6, -56, 4, -52, 0, -42, -10, -40);
        Upper().Blob(bone, -12, -62, 4, -58, 19, -62, 16, -48, 8, -38, 2, -40, -6, -46).Inside();
        for (int i = 0; i < 4; i++) s.Facet(Crimson, 3, -8 + i * 7, -64, -5 + i * 7, -64, -4 + i * 6, -37, -7 + i * 6, -37);
        s.Stroke(-1, 2, -57, 6, -41);

        Sketch Head() => Upper().Turn(p.Head - p.Lean * 0.5f, 3, -62);
        Head().Strand(skin, 5, 1.2f, -12, -74, -19, -78, -23, -86).Layer().Strand(skin, 4.4f, 1, 18, -76, 25, -80, 27, -88);
        Head().Flat(0.35f).Blob(skin, 4, -96, 15, -91, 21, -79, 22, -66, 13, -57, 0, -57, -11, -63, -13, -78, -7, -91).Flat(0);
        Face(s, p.Mood);
        Head().Strand(dark, 3.2f, 0.6f, 3, -94, -2, -101, -9, -101, -13, -94).Stroke(1, 1, -97, -6, -100).Layer().Ball(Gold, 2.5f, -96, 3, 2.4f);

        Sketch Near() => Upper().Turn(p.Arm, -23, -56);
        Near().Turn(p.Weapon - p.Arm - p.Lean, -35, -24).Limb(bone, -35, -18, 3, -35, -52, 4.4f).Ball(bone, -40, -56, 6, 5.4f)
            .Ball(bone, -30, -56.5f, 6, 5.4f)
            .Stroke(-1, -33, -22, -33, -48);
        for (int i = 0; i < 3; i++) s.Layer().Limb(Leather, -38.5f, -27 - i * 3.4f, 1.3f, -31.5f, -29 - i * 3.4f, 1.3f);
        Near().Limb(skin, -23, -56, 8.6f, -33, -40, 7.4f).Limb(skin, -33, -40, 7, -35, -28, 7).Layer().Ball(skin, -35, -24, 8.4f, 7.8f)
            .Stroke(-1, -38, -20, -38, -25).Stroke(-1, -33, -19, -33, -24);
        Upper().Turn(p.Arm * 0.4f, -23, -56).Ball(Leather, -24, -58, 10, 7.6f, -24).Stamp(Steel, -30, -60, "4....4....4\n2....2....2");
        return s.Finish();
    }

    static void Leg(Sketch s, float x) => s.Limb(skin, x, -20, 8, x, -9, 7).Limb(skin, x, -5, 5.4f, x + 7, -4.4f, 4.6f)
        .Stamp(bone, (int)x + 8, -4, "4.4.4");

    static void Face(Sketch s, Mood mood)
    {
        bool open = mood != Mood.Calm && mood != Mood.Blink;
        float gape = open ? 8 : 2.5f;
        s.Inside().Patch(dark, 0, -4, -70, 7, -71, 19, -70, 17, -65 + gape * 0.5f, 7, -66 + gape, -2, -65 + gape * 0.5f);
        if (open) s.Patch(Crimson, 3, 1, -65 + gape * 0.6f, 7, -67 + gape * 0.5f, 14, -65 + gape * 0.6f, 7, -66 + gape * 0.9f);
        s.Facet(bone, 4, -2, -65 + gape * 0.3f, 0, -75, 3, -66 + gape * 0.4f).Facet(bone, 4, 12, -66 + gape * 0.4f, 15, -75, 17, -65 + gape * 0.3f)
            .Facet(bone, 4, 4, -71, 6, -68, 8, -71);
        s.Stamp(skin, -3, -84, mood switch
        {
            Mood.Hurt => "##............##\n..##........##..\n##............##",
            Mood.Angry => "###..........###\n.####......####.\n.#yy##....##yy#.\n.#yk#......ky##.\n..##........##..",
            _ => "####........####\n.##yy#....#yy##.\n..#yk#....#yk#..\n...##......##...",
        }, ('y', "#ffe070"), ('k', "#3a1028"));
        s.Layer(true).Ball(skin, 9, -75.5f, 4.6f, 3.4f).Stamp(skin, 7, -75, "0...0");
    }

    public static void AddTo(SheetMaker sheet)
    {
        // The ground shakes under his feet.
        var step = new ClipEvent(0, "A_AnimationTrigger");
        OgrePose stand = new(0), high = new(12, -14, 6, 122, -50, -30, -0.2f, -3, Mood: Mood.Angry),
            hit = new(22, 22, -4, -84, 104, 30, 0.6f, 8, Mood: Mood.Angry),
            back = new(14, -8, 4, 40, -60, 40, 0.2f, 2, Mood: Mood.Angry), both = new(10, -20, 8, 136, -30, -150, -0.5f, -4, Mood: Mood.Angry);
        OgrePose chew = new(Arm: -52, Weapon: 36, Head: 6, Squash: 0.2f), bite = chew with { Arm = -60, Head = 12, Mood = Mood.Mouth };
        new FlipBook<OgrePose>(sheet, feetX, feetY, Draw)
            // He can't leave the bone alone: two bites, a swallow, and a pat for the belly.
            .Add("Wait", true, (stand, 20), (new(Arm: 2, FarArm: -2, Squash: 0.3f), 14), (new(Arm: 4, FarArm: -4, Squash: 0.6f, Head: 2), 16),
                (new(Arm: -40, Weapon: 10, FarArm: 2, Head: 4), 7), (bite, 8), (chew, 7), (bite with { Head = 9 }, 8), (chew, 7),
                (chew with { Head = 3, Squash = 0.4f }, 7), (chew, 7), (new(Arm: -30, Weapon: 0, Head: -5, Squash: -0.4f, Mood: Mood.Blink), 12),
                (new(Arm: 0, FarArm: 30, Squash: 0.2f), 7), (new(Arm: 2, FarArm: 44, Squash: 0.8f, Head: 4), 6),
                (new(Arm: 2, FarArm: 32, Squash: 0.1f, Head: 2), 6), (new(Arm: 2, FarArm: 44, Squash: 0.8f, Head: 4), 6), (new(FarArm: 16, Squash: 0.2f), 8))
            .Add("Run", true, [step with { Frame = 10 }, step with { Frame = 30 }], [.. Enumerable.Range(0, 8).Select(i =>
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
                // The belly leads, the head follows, the bone swings.
                return (new OgrePose(MathF.Round(28 * sin), 5 + MathF.Round(7 * sin), MathF.Round(-5 * cos), MathF.Round(26 * sin), -34 + MathF.Round(16 * cos),
                    MathF.Round(34 * sin), 1.1f * MathF.Round(MathF.Abs(sin), 1) - 0.3f, MathF.Round(2 * sin), MathF.Round(4 * cos * cos, 1)), 5);
            })])
            // He gets up only when he waits again: he stays down for longer than this, or for good.
            .Add("Damage", false, [step with { Frame = 28 }], (new(-8, -14, -6, 24, -60, -40, 0, -4, Mood: Mood.Hurt), 8),
                (new(-10, -20, -10, 40, -90, -60, 0.3f, -6, Mood: Mood.Hurt), 20), (new(6, 16, 10, -20, -30, 20, 1.4f, 0, Mood: Mood.Hurt), 38))
            // His stomach is heard before he is.
            .Add("Growl", false, [.. Enumerable.Range(0, 9).Select(i => (new OgrePose(10, -8, -14 + i % 2 * 5, 30, -70, 40, i % 2 * 0.9f, Mood: Mood.Angry), 6)),
                (stand, 10)])
            // He staggers, sits down on the floor and has had enough.
            .Add("Die", false, (new(-8, -16, -8, 30, -60, -40, 0, -4, Mood: Mood.Hurt), 10), (new(10, 14, 8, -10, -40, 20, 0.6f, 0, Mood: Mood.Hurt), 12),
                (new(-10, -12, -10, 50, -70, -60, -0.4f, -4, 4, Mood.Hurt), 12), (new(64, 4, 10, -8, -60, 10, 2.2f, 0, -14, Mood.Hurt), 8),
                (new(64, -4, -4, 4, -60, 20, 1, 0, -14, Mood.Hurt), 24), (new(64, 4, 8, -2, -60, 30, 1.5f, 0, -14, Mood.Blink), 90))
            .Add("AttackA_S", false, (new(6, -6, 2, 50, -40, -16), 8), (high, 22), (high with { Lean = -17, Weapon = -62 }, 8))
            .Add("AttackA_00", false, (hit, 6), (hit with { Weapon = 124, Lean = 26 }, 12), (back, 14))
            .Add("AttackA_01", false, (new(-24, 20, -8, 50, -70, -104, 0.4f, 14, Mood: Mood.Angry), 6),
                (new(-26, 24, -10, 56, -80, -98, 0.7f, 16, Mood: Mood.Angry), 16), (new(-8, 8, 0, 20, -40, -30, 0.4f, 6), 8), (stand, 6))
            .Add("Dash", false, (new(30, 24, -14, 60, -110, 50, 0.3f, 4, 3, Mood.Angry), 5),
                (new(-30, 26, -14, 66, -116, 30, 0.3f, 5, 0, Mood.Angry), 5), (new(30, 24, -14, 60, -110, 50, 0.3f, 4, 3, Mood.Angry), 5),
                (new(-26, 20, -10, 50, -90, 20, 0.3f, 4, 0, Mood.Angry), 7))
            // Strikes on frame 66.
            .Add("AttackC_S", false, (high with { Arm = 70, Lean = -6 }, 12), (both with { FarArm = -90 }, 16), (both, 20),
                (both with { Lean = -24, Air = 8, Squash = -0.8f }, 14), (both with { Lean = -10, Air = 12, Squash = -0.8f }, 4),
                (hit with { Lean = 30, FarArm = -66, Squash = 1.8f, Weapon = 118 }, 8),
                (hit with { Lean = 32, FarArm = -62, Squash = 2, Weapon = 122 }, 22), (new(8, 8, 0, -20, -20, 10, 0.6f, 3), 10));
    }
}
