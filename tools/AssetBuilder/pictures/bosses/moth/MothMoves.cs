/// <summary>
/// What the moth does. Before she strikes, the eyes on her wings open and look at whom she means: with one wing up she cuts, folded like a bud she shakes out
/// her dust, with her sting before her she shoots forward, and with both wings up and the lantern over her head it rains.
/// </summary>
public static class MothMoves
{
    public static void AddTo(SheetMaker sheet, int phase)
    {
        float open = phase switch { 0 => 4, 1 => 58, _ => 104 };
        int gaze = phase == 0 ? 0 : 1;
        MothPose
            hang = new(open, open, Gaze: gaze),
            bud = new(-4, -4, Air: 10, Fold: 0.82f, Head: 8, Gaze: 1),
            wide = new(112, 112, Air: 22, Gaze: 2, Lit: true),
            scythe = new(158, 24, -14, 20, -4, Gaze: 2, Head: 8),
            cut = new(-80, 134, 18, 14, 10, Gaze: 2, Head: -8),
            aim = new(74, 168, -26, 36, -6, 104, Gaze: 2, Lit: true, Head: 18),
            dart = new(88, 186, 34, 50, 6, 112, Gaze: 2, Lit: true, Fold: 0.75f, Head: -18),
            steeple = new(164, 164, 0, 24, Lantern: 80, Gaze: 2, Head: -10, Fold: 0.9f);

        MothPose Beat(MothPose p, float time, float far, float up)
        {
            float sin = MathF.Sin(time * MathF.Tau);
            return p with
            {
                NearWing = p.NearWing + MathF.Round(far * sin),
                FarWing = p.FarWing + MathF.Round(far * sin),
                Air = p.Air + MathF.Round(up * MathF.Sin(time * MathF.Tau - 0.9f))
            };
        }

        new FlipBook<MothPose>(sheet, LanternMoth.FeetX, LanternMoth.FeetY, new LanternMoth(phase).Draw)
            .Add("Wait", true, [.. Enumerable.Range(0, 8).Select(i => (Beat(hang, i / 8f, phase == 0 ? 4 : 12, 4), phase == 0 ? 9 : 7))])
            // The lantern is nearly dropped, and she sinks to the ground until frame 96: now hit her.
            .Add("Damage", false, (new(70, 90, -24, 20, -6, Hurt: true, Head: -14), 8), (new(40, 60, -16, 8, -6, Hurt: true, Head: -6, Tail: 20), 8),
            (new(24, 40, 12, -6, Hurt: true, Head: 14, Tail: 50), 30), (new(28, 44, 12, -5, Hurt: true, Head: 16, Tail: 50), 24),
                    (new(24, 40, 12, -6, Hurt: true, Head: 14, Tail: 50), 26),
                (new(60, 60, 0, 4), 10), (hang with { Air = 20 }, 14))
            // She opens up, and lets the light out.
            .Add("Die", false, (new(70, 90, -20, 20, -4, Hurt: true, Head: -14), 10), (new(40, 40, 6, 10, Hurt: true, Head: 10), 26),
            (new(80, 80, 0, 14, Hurt: true, Lantern: 16), 20),
            (new(110, 110, 0, 18, Hurt: true, Lantern: 40, Head: -8), 24), (new(124, 124, -4, 20, Hurt: true, Lantern: 84, Head: -14), 60))

            // One wing up like a scythe. It cuts on frame 4.
            .Add("AttackAStart", false, (hang with { Gaze = 1, Lean = 6 }, 5), (scythe with { NearWing = 120, Gaze = 1 }, 5), (scythe, 10),
            (scythe with { NearWing = 164, Lean = -20 }, 12))
            .Add("AttackA", false, (scythe with { NearWing = 110, Lean = 6 }, 4), (cut, 8), (cut with { Lean = 26, NearWing = -66, FarWing = 120, Gaze = 1 }, 14))
            .Add("AttackAEnd", false, (cut with { NearWing = -20, Lean = 16, Gaze = 1 }, 10), (hang with { Lean = 4 }, 14))

            // Shut tight, trembling. It opens on frame 15, and dust flies.
            .Add("AttackBStart", false, [(hang with { NearWing = 6, FarWing = 6 }, 6), .. Enumerable.Range(0, 7)
            .Select(i => (bud with { X = i % 2 * 2 - 1, Fold = 0.82f - i / 2 * 0.03f }, 4))])
            .Add("AttackB", false, (bud with { Fold = 0.7f, Air = 6 }, 8), (bud with { Fold = 0.7f, Air = 4, X = 1 }, 5),
            (wide with { NearWing = 60, FarWing = 60 }, 2), (wide, 10),
            (wide with { NearWing = 120, FarWing = 120, Air = 24 }, 16), (hang, 10))

            // The sting aims over her own head, then flies ahead of her for 20 frames. She rises with it, or it would pass below whom it hits.
            .Add("AttackCStart", false, (hang with { Gaze = 1, Lean = -8 }, 5), (aim with { Tail = 90, Gaze = 1, Lit = false, Air = 26 }, 6), (aim, 12),
            (aim with { Lean = -30, X = -8, Air = 42 }, 11))
            .Add("AttackC", false, (dart, 3), (dart with { NearWing = 96, FarWing = 192 }, 4), (dart, 4), (dart with { NearWing = 96, FarWing = 192 }, 4), (dart, 5),
            (dart with { Lean = 30, Lit = false, Air = 40 }, 8))
            .Add("AttackCEnd", false, (new(110, 80, 10, 28, 4, 60, Gaze: 1), 10), (hang with { Lean = -6 }, 14))

            // Wings and lantern up from frame 16 on. It rains from frame 30 until 126.
            .Add("AttackD", false, [(hang with { Gaze = 1, Air = 10, Head = 10 }, 8), (steeple with { NearWing = 120, FarWing = 120, Lantern = 30 }, 8),
            .. Enumerable.Range(0, 14).Select(i => (Beat(steeple, i / 4f, 7, 2), 8)),
                    (steeple with { NearWing = 110, FarWing = 110, Lantern = 24, Gaze = 1 }, 8), (hang, 8)]);
        if (phase > 0) return;
        MothPose home = new(64, 64, 0, 30);
        new FlipBook<MothPose>(sheet, LanternMoth.FeetX, LanternMoth.FeetY, new LanternMoth(LanternMoth.AtEase).Draw)
            .Add("AtEase", true, (home, 40), (home with { NearWing = 60, FarWing = 60 }, 20), (home with { NearWing = 56, FarWing = 56, Hurt = true }, 50),
            (home with { NearWing = 60, FarWing = 60 }, 20));
    }
}
