/// <summary>
/// What the two guards of the gate do. Whoever strikes gathers first, and each blow is gathered in an outline of its own. Hers is that of the sword: up,
/// back, forward or down. His is that of the door: before him, beside him, above him.
/// </summary>
public static class GuardMoves
{
    static readonly GuardPose
        post = new(Arm: -42, Bend: 52, Weapon: 180, Held: true, Before: true, NearFoot: -8, FarFoot: 9),
        kneel = post with { Low = 17, NearFoot = -20, FarFoot = 13, Lean = 8, Head = 18, Hurt = true };

    public static void AddWatch(SheetMaker sheet, int phase)
    {
        GuardPose
            salute = new(Arm: -70, Bend: 78, Weapon: 4, NearFoot: -5, FarFoot: 8, Low: 3, Before: true, Wind: 2),
            above = new(10, 13, -18, 16, 188, 6, 8, Held: true, Head: -8, Lit: true, Before: true),
            back = new(-8, 6, -16, 15, 66, 24, -84, -70, 30, Head: 10, Lit: true, Wind: -3),
            level = new(-16, 7, -20, 12, 120, 200, 90, -84, 6, Before: true, Lit: true, Head: 14, Wind: -2),
            plumb = new(-4, 1, -12, 12, 100, -4, 180, -128, 6, Lit: true, Head: -8),
            cut = new(18, 8, -24, 18, -84, 8, 104, 40, 20, X: 7, Wind: 12, Lit: true, Before: true),
            through = cut with { Lean = 22, Arm = -60, Weapon = 132, Wind = 7, Lit = false },
            pierce = new(30, 12, -34, 22, -92, 0, 91, 96, 16, X: 8, Wind: 14, Lit: true, Head: -6, Before: true),
            planted = new(16, 17, -20, 16, -56, 30, 180, Held: true, Before: true, Wind: 4, Lit: true, Head: 8),
            dragged = new(10, 2, Arm: 44, Bend: 12, Weapon: 236, OffArm: -24, OffBend: 60);

        new FlipBook<GuardPose>(sheet, GateGuard.FeetX, GateGuard.FeetY, new LongWatch(phase).Draw, ("Eyes", Eyes))
            .Add("Wait", true, (post, 24), (post with { Low = 0.7f, Wind = 1 }, 12), (post with { Low = 1.4f, Wind = 2, Head = 2 }, 24),
            (post with { Low = 0.7f, Wind = 1 }, 12))
            // Her sword drags behind her: that is what wore the groove into the floor.
            .Add("Run", true, [.. Enumerable.Range(0, 8).Select(i => (Stride(dragged, i / 8f, 15, 8) with { Wind = 6 + i % 4 }, 5))])
            // Down on one knee until frame 96: now hit her.
            .Add("Damage", false, (new(-20, 2, -14, 8, 60, 30, -60, -70, 30, -18, -4, Wind: -6, Hurt: true), 6),
            (new(-26, 6, -18, 6, 84, 30, -80, -90, 30, -22, -8, Wind: -3, Hurt: true), 12), (kneel with { Low = 19 }, 6), (kneel, 26),
            (kneel with { Low = 18.5f, Head = 22 }, 22), (kneel, 24), (post with { Low = 8, NearFoot = -14, Lean = 4 }, 10), (post with { Low = 3 }, 8),
            (post, 6))
            // To attention, then down on one knee, as for an oath. She comes with the same gesture.
            .Add("Die", false, (post with { Low = 2, Hurt = true, Head = -6 }, 10), (salute with { Low = 0, Hurt = true }, 34),
            (post with { Hurt = true }, 14),
            (post with { Low = 8, NearFoot = -14, Lean = 4, Hurt = true }, 8), (kneel, 30), (kneel with { Head = 24, Lean = 10 }, 44))

            // The dive: sword up from the crouch. It lands on frame 34.
            .Add("AttackAStart", false, (new(4, 7, Arm: 120, Bend: 20, Weapon: -30, Held: true), 5), (above, 12), (above with { Low = 15 }, 12),
            (above with { Low = 14, Lean = 12 }, 6))
            .Add("AttackA", false, (new(-4, 0, -18, 4, 190, 4, 2, Air: 14, FarUp: 8, Held: true, Lit: true, Before: true, Wind: -8), 4),
            (new(-10, 0, -16, 10, 190, 0, -16, Air: 36, NearUp: 4, FarUp: 12, Held: true, Lit: true, Before: true, Wind: -5), 8),
            (new(-14, 0, -14, 12, 186, 0, -44, Air: 44, NearUp: 8, FarUp: 14, Held: true, Lit: true, Before: true, Wind: 0), 14),
            (new(2, 0, -18, 10, 190, 6, -10, Air: 38, NearUp: 10, FarUp: 8, Held: true, Lit: true, Before: true, Wind: -8), 5),
            (new(22, 0, -20, 14, -130, 6, 70, Air: 18, Held: true, Lit: true, Before: true, Wind: -12), 3),
            (new(34, 18, -30, 22, -78, 0, 118, X: 8, Held: true, Lit: true, Wind: 14, Before: true), 6),
            (new(36, 19, -30, 22, -74, 0, 122, X: 8, Held: true, Wind: 7, Before: true), 16),
            (new(18, 10, -20, 16, -50, 20, 140, X: 4, Held: true, Wind: 3, Before: true), 8), (post with { Low = 4 }, 6))

            // The slash: sword drawn back. It cuts on frame 4, and again and again.
            .Add("AttackBStart", false, (new(4, 3, Arm: 20, Bend: 30, Weapon: -70), 5), (back, 10), (back with { Lean = -12, Arm = 74, Weapon = -92 }, 13))
            .Add("AttackB", false, (back with { Lean = 4, Arm = 40, Weapon = -50, Wind = -8 }, 4), (cut, 6), (through, 10),
            (back with { Low = 4, Lit = false }, 6))
            // She whirls round: once more back, on frame 22 forward.
            .Add("AttackR", false, (through with { Lean = 10 }, 5), (new(-6, 8, -10, 8, 30, 90, 170, X: -2, Wind: -10), 5), (back, 8),
            (back with { Lean = 4, Arm = 40, Weapon = -50, Wind = -8 }, 4), (cut, 6), (through, 18), (post with { Low = 4 }, 6))
            .Add("AttackBEnd", false, (through, 10), (through with { Lean = 26, Low = 12, Wind = 3, Head = 10 }, 18), (post with { Low = 6, Lean = 6 }, 8),
            (post, 6))

            // The lunge: sword level with her eyes, pointing at whom she means.
            .Add("AttackCStart", false, (new(-4, 3, -14, 10, 60, 90, 60, -60, 10, Before: true), 5), (level, 14), (level with { Lean = -20, X = -3 }, 13))
            .Add("AttackC", false, (pierce with { Low = 8, NearFoot = -30 }, 3), (pierce, 10), (pierce with { Wind = 8, Lit = false }, 13))
            .Add("AttackCEnd", false, (new(-14, 4, -4, 20, -40, 30, 60, -60, 30, FarUp: 10, Air: 8, Wind: -10), 10),
            (new(-8, 0, -12, 14, -30, 40, 50, -50, 30, FarUp: 6, Air: 14, Wind: -8), 10), (new(6, 9, -14, 14, -20, 40, 40, Wind: 2), 10),
                    (post with { Low = 2 }, 6))

            // Saluting she slides, forward or back, from frame 24 to 44.
            .Add("AttackD", false, (salute with { Low = 6 }, 6), (salute with { Low = 10, Lit = true }, 18),
            (salute with { Low = 7, NearFoot = -14, FarFoot = 14, Lean = 4, Wind = 8 }, 20),
            (salute with { Low = 8 }, 6))
            .Add("AttackDEnd", false, (salute with { Low = 8 }, 6), (post, 8))

            // At arm's length the sword hangs like a plumb line, while she asks the ground to rise. It goes in on frame 50.
            .Add("AttackE", false, (post with { Low = 5 }, 6), (plumb with { Low = 4, Arm = 60, Bend = 20, OffArm = -60, Lit = false }, 6), (plumb, 16),
            (plumb with { Lean = -8, Head = -14, Arm = 108, OffArm = -140 }, 18),
            (post with { Low = -1, Arm = -120, Bend = 20, Lit = true, Wind = -10 }, 4), (planted, 8),
                (planted with { Wind = 1, Lit = false }, 22), (post with { Low = 8, Lean = 6 }, 8), (post, 8));
        Finish(sheet, phase >= 2);
        if (phase > 0) return;
        GuardPose ease = new(-2, 1, -10, 9, -20, 52, 180, 14, 20, Before: true);
        new FlipBook<GuardPose>(sheet, GateGuard.FeetX, GateGuard.FeetY, new LongWatch(LongWatch.AtEase).Draw)
            .Add("AtEase", true, (ease, 50), (ease with { Hurt = true }, 5), (ease with { Low = 1.6f, Head = 3, Wind = 1 }, 40),
            (ease with { Head = 6, Wind = 2 }, 30));
    }

    /// <summary>Only in her last state is there light before her eyes; it is a part of its own, so that it can trail behind.</summary>
    static void Finish(SheetMaker sheet, bool shines)
    {
        if (shines) sheet.Add("eyes", GuardEffects.Eyes(), 30, 8);
        sheet.Add(new Rig("guard", [new("Eyes", "", 0, 0, 1, shines ? "eyes" : null)]));
    }

    static Key Eyes(GuardPose p)
    {
        var eyes = GateGuard.Eyes(p);
        return new(0) { X = eyes.X, Y = eyes.Y, Turn = -p.Lean * 0.4f - p.Head, Alpha = p.Hurt ? 0 : 1 };
    }

    /// <summary>One moment of a walk, from 0 to 1.</summary>
    static GuardPose Stride(GuardPose p, float time, float reach, float lift)
    {
        var (sin, cos) = MathF.SinCos(time * MathF.Tau);
        return p with
        {
            NearFoot = MathF.Round(-2 + reach * cos),
            NearUp = MathF.Round(MathF.Max(0, -sin) * lift),
            FarFoot = MathF.Round(3 - reach * cos),
            FarUp = MathF.Round(MathF.Max(0, sin) * lift),
            Low = p.Low + MathF.Round(2 * cos * cos, 1),
            OffArm = p.OffArm + MathF.Round(14 * cos),
        };
    }

    public static void AddDoor(SheetMaker sheet, int phase)
    {
        GuardPose
            stand = new(Arm: 26, Bend: 20, Weapon: -114, NearFoot: -12, FarFoot: 11, OffArm: -34, OffBend: 56),
            high = new(-14, 4, -18, 14, 168, 20, -24, -20, 50, Lit: true, Head: 6),
            chop = new(24, 9, -26, 20, -80, 6, 106, 30, 40, X: 9, Wind: 10, Lit: true, Before: true),
            low = new(16, 9, -22, 16, 40, 10, -120, -20, 40, Lit: true, X: 2),
            swept = new(-4, 2, -20, 18, -140, 10, 40, 20, 40, X: 8, Wind: 8, Lit: true, Before: true),
            ring = new(-4, -1, -12, 12, 142, -24, 0, -20, 20, Bare: true, Head: -12, Lit: true, Ring: true),
            lifted = new(-12, 3, -16, 13, 172, 6, 0, 186, 6, Bare: true, Shield: 84, Head: -14, Lit: true);

        new FlipBook<GuardPose>(sheet, GateGuard.FeetX, GateGuard.FeetY, new DoorKeeper(phase).Draw, ("Eyes", Eyes))
            .Add("Wait", true, (stand, 26), (stand with { Low = 0.8f, Shield = 1 }, 12), (stand with { Low = 1.6f, Shield = 2 }, 26),
            (stand with { Low = 0.8f, Shield = 1 }, 12))
            .Add("Run", true, [.. Enumerable.Range(0, 8).Select(i => (Stride(stand with { Lean = 6 }, i / 8f, 12, 6) with { Wind = 3 + i % 2, OffArm = -34 },
            7))])
            // Behind the door, which he pushes along in front of him.
            .Add("Dash", true, [.. Enumerable.Range(0, 8).Select(i =>
                (Stride(stand with { Lean = 26, Low = 8, OffArm = -84, OffBend = 10, Shield = 14, Arm = 60, Weapon = -100 }, i / 8f, 20,
                8) with { Wind = 10 + i % 2 * 2, OffArm = -84 }, 4))])
            .Add("Damage", false, (stand with { Lean = -20, Head = -18, Hurt = true, Wind = -6, OffArm = -80, Shield = -14 }, 8),
            (stand with { Lean = -26, Head = -20, Hurt = true, OffArm = -100, Shield = -24, X = -5 }, 10),
            (new(30, 17, -22, 18, -20, 20, 150, -30, 30, 14, Hurt: true, Shield: 8), 60),
                    (new(28, 16, -22, 18, -20, 20, 150, -30, 30, 20, Hurt: true, Shield: 8), 22),
                (stand with { Low = 8, Lean = 10 }, 12), (stand, 8))
            .Add("Die", false, (stand with { Lean = -14, Head = -14, Hurt = true }, 10),
            (stand with { Low = 3, Hurt = true, Head = 8, OffArm = -60, OffBend = 20 }, 40),
            (new(10, 18, -20, 16, 10, 20, -98, -60, 20, 14, Hurt: true), 90))
            // Cuts down on frame 36, up again on 20, and once more on 16.
            .Add("AttackA", false, (stand with { Low = 5, Lean = 6, Weapon = -90 }, 6), (high, 14), (high with { Lean = -20, Arm = 176, Weapon = -44 }, 13),
            (high with { Lean = 4, Arm = 200, Weapon = 20, Wind = -6 }, 3), (chop, 8), (chop with { Lean = 28, Wind = 4, Lit = false }, 10))
            .Add("AttackB", false, (low with { Lit = false }, 5), (low, 12), (low with { Lean = 4, Arm = -20, Weapon = 150 }, 3), (swept, 8),
            (swept with { Wind = 3, Lit = false }, 10))
            .Add("AttackE", false, (low with { Low = 12 }, 13), (low with { Lean = 4, Arm = -20, Weapon = 150 }, 3),
            (swept with { Lean = -10, Air = 8, FarUp = 4 }, 8),
            (swept with { Lean = 10, Low = 8, Arm = -70, Weapon = 110, Lit = false }, 14), (stand with { Low = 5 }, 8))
            .Add("AttackAEnd", false, (chop with { Lit = false }, 14), (stand with { Low = 4 }, 10))
            .Add("AttackBEnd", false, (swept with { Lean = 14, Low = 10, Arm = -50, Weapon = 130, Lit = false }, 16),
            (stand with { Low = 9, Lean = 14, Head = 12 }, 18), (stand, 8))
            // He holds up the ring. Light leaves it on frame 48, and on 116 if he still has some.
            .Add("AttackC", false, (ring with { Arm = -40, Bend = 90, Lit = false, Head = 14, Ring = false }, 14), (ring with { Low = 3 }, 20),
            (ring with { Low = 5, Lean = -8 }, 14),
            (ring with { Air = 3, Head = -4 }, 10), (ring with { Low = 1 }, 40), (ring with { Low = 4, Lean = -8 }, 18),
                    (ring with { Air = 3, Head = -4 }, 10),
                (stand with { Low = 3 }, 8))
            // The door over his head, flat: the wall of a house comes down on frame 48.
            .Add("AttackD", false, (stand with { Low = 9, OffArm = -50 }, 8), (lifted with { Low = 8, Lit = false }, 6), (lifted, 14),
            (lifted with { Lean = -16, Air = 1 }, 16),
            (lifted with { Lean = 6, OffArm = 210, Shield = 60, Wind = -8 }, 4), (new(16, 12, -26, 16, -30, 20, 0, -52, 0, Bare: true, X: 4, Wind: 12, Lit: true), 10),
                (new(16, 13, -26, 16, -30, 20, 0, -52, 0, Bare: true, X: 4, Wind: 3), 20), (stand with { Low = 6, Lean = 8 }, 10));
        Finish(sheet, false);
        if (phase > 0) return;
        GuardPose home = new(0, 0, -12, 11, 20, 20, 0, -64, 20, Bare: true);
        new FlipBook<GuardPose>(sheet, GateGuard.FeetX, GateGuard.FeetY, new DoorKeeper(DoorKeeper.AtHome).Draw)
            .Add("AtEase", true, (home, 50), (home with { Hurt = true }, 5), (home with { Low = 1.6f, Head = 3, Wind = 1 }, 40),
            (home with { Head = 6, Wind = 2 }, 30));
    }
}
