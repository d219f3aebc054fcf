/// <summary>
/// What the stoker does. He works: every blow is a movement of stoking. Before each one the furnace door stands open or the blade glows, and the
/// shovel is where it is in no other attack: at his ear, in his belly, on the ground.
/// </summary>
public static class StokerMoves
{
    static readonly StokerPose
        rest = new(X: 0),
        breath = rest with { Drop = 3, Beard = 1, HandY = -61, Head = 2 },
        wiping = breath with { HandX = -14, HandY = -166, Head = -6, Shut = true },
        // at his ear, like a club
        shouldered = new StokerPose(X: -6, Drop: 4, Lean: -12, Head: 10, GripX: -34, GripY: -104, Shovel: -16, Door: 1, NearFoot: -10, FarFoot: 10, Beard: -4)
            .Both(-32),
        hefted = shouldered with { Hot = true, Drop = 0, Roars = true },
        stepping = hefted with { NearFoot = 10, NearUp = 5, FarFoot = 4, Drop = 4 },
        overhead = new StokerPose(X: 6, Drop: -6, Lean: 8, Head: -4, GripX: 66, GripY: -156, Shovel: 14, Door: 1, NearFoot: -6, FarFoot: 16, FarUp: 6,
            Beard: 10, Hot: true, Roars: true).Both(58),
        smashed = new StokerPose(X: 12, Drop: 14, Lean: 20, Head: -6, GripX: 48, GripY: -84, Shovel: 150, Door: 1, NearFoot: -16, FarFoot: 18, Beard: 16, Roars: true).Both(30),
        pulling = smashed with { Drop = 9, Lean = 10, Beard = -2, Roars = false, Shut = true },
        // in his belly
        dipping = new(Lean: 4, Head: 12, GripX: 100, GripY: -92, Shovel: -100, HandX: -34, HandY: -78, Door: 1, Drop: 3, Beard: -12),
        loaded = dipping with { GripX = 122, GripY = -54, Shovel = -28, Hot = true, Lean = 8, Drop = 8, Head = 4, Beard = -8 },
        tossing = new(Lean: -8, Head: -10, GripX: 78, GripY: -134, Shovel: 10, HandX: -62, HandY: -96, Door: 1, Drop: -4, Beard: 6, Roars: true),
        watching = tossing with { GripY = -112, Drop = 0, Lean = -4, Roars = false, Beard = 2 },
        // on the ground, like a plough
        braced = new StokerPose(X: -10, Drop: 12, Lean: -8, Head: 12, GripX: 46, GripY: -58, Shovel: 112, Door: 1, NearFoot: -20, FarFoot: 14, Beard: 4)
            .Both(36),
        scraping = braced with { NearFoot = -34, NearUp = 3, Hot = true, Roars = true, Drop = 14, Lean = -12, Beard = 8 },
        charging = new StokerPose(X: 12, Drop: 8, Lean: 20, Head: -12, GripX: 66, GripY: -58, Shovel: 114, Door: 1, Beard: -18, Hot: true, Roars: true).Both(36),
        struck = new(X: -12, Drop: 2, Lean: -20, Head: -14, GripX: 70, GripY: -104, Shovel: 34, HandX: -76, HandY: -128, NearFoot: -12, FarFoot: 22,
            FarUp: 10, Beard: 14, Shut: true),
        dazed = new(Drop: 17, Lean: 6, Head: 12, GripX: 76, GripY: -70, Shovel: 14, HandX: -30, HandY: -146, NearFoot: -16, FarFoot: 16, Beard: 4, Shut: true),
        swaying = dazed with { Lean = -3, Head = -8, Beard = -5, HandX = -40 },
        ducked = new StokerPose(Drop: 18, Lean: 10, Head: 16, GripX: 64, GripY: -70, Shovel: 6, NearFoot: -12, FarFoot: 12, Beard: 6, Shut: true).Both(26),
        roaring = new(Drop: -6, Lean: -8, Head: -12, GripX: 92, GripY: -142, Shovel: 12, HandX: -96, HandY: -136, NearFoot: -14, FarFoot: 14, Door: 1, Beard: 10, Roars: true),
        sinking = dazed with
        {
            Drop = 24,
            Lean = 12,
            Head = 20,
            GripX = 96,
            GripY = -34,
            Shovel = 62,
            HandX = -52,
            HandY = -44,
            NearFoot = -26,
            FarFoot = 24
        },
        sunk = sinking with { Drop = 30, GripX = 104, GripY = -16, Shovel = 84, Lean = 6, HandY = -30, Beard = 8 };

    public static void AddTo(SheetMaker sheet)
    {
        Stoker[] heats = [new(0), new(1), new(2)];
        var book = new PhaseBook<StokerPose>(sheet, Stoker.FootX, Stoker.FootY, (pose, heat) => heats[heat].Draw(pose), ("Pipe", PipeTop));
        sheet.Add(new Rig("stoker", [.. Enumerable.Range(0, 3).Select(i => new RigPart(PhaseBook<StokerPose>.Part(i), "", 0, 0, i, $"Wait0_{i}")),
            new("Pipe", "", 0, 0)]));

        // He breathes, and now and then he wipes his brow.
        var half = rest.Toward(breath, 0.5f);
        book.Add("Wait", true, (0, rest), (22, half), (30, breath), (56, half), (64, rest), (76, half), (82, rest.Toward(wiping, 0.6f)), (88, wiping),
            (96, wiping with { HandX = -4, Head = -2 }), (104, wiping), (112, half), (120, rest));
        book.Add("Run", true, [.. Steps(rest with { Lean = 6, GripY = -98 }, 14, 2, 14), (28, rest)]);

        // He glides along with the shovel at his ear from frame 12 to 46, and brings it down on 48.
        book.Add("AttackD", false, (0, rest.Toward(shouldered, 0.4f)), (4, shouldered), (12, hefted), (20, stepping), (28, hefted), (36, stepping),
            (42, overhead), (46, overhead.Toward(smashed, 0.6f)), (48, smashed), (52, smashed with { Drop = 11 }), (68, pulling),
            (78, pulling.Toward(rest, 0.6f)), (86, rest));

        // Shovelfuls out of his own fire, one more for a full ring of coals. Each leaves the blade on frame 30 of its 32.
        foreach (var (clip, count) in new[] { ("AttackE", 4), ("AttackE_1", 5) })
            book.Add(clip, false, [.. Enumerable.Range(0, count).SelectMany(i => Shovelful(i * 32)), (count * 32, watching)]);

        book.Add("AttackCStart", false, (0, rest.Toward(braced, 0.5f)), (5, braced), (14, scraping), (20, braced with { Hot = true }), (26, scraping),
            (32, braced with { Hot = true }), (38, scraping), (44, scraping with { X = -16, Lean = -18, Drop = 16 }), (52, scraping));
        book.Add("AttackC", false, [.. Enumerable.Range(0, 5).SelectMany(i => Steps(charging, 3, 4, 24, i * 12)), (60, charging)]);
        book.Add("AttackAEnd", false, (0, pulling), (8, pulling.Toward(rest, 0.6f)), (18, rest));

        book.Add("Damage", false, (0, struck), (6, struck with { X = -16, FarUp = 14 }), (12, struck.Toward(dazed, 0.6f)), (18, dazed),
            (34, dazed.Toward(swaying, 0.5f)), (40, swaying), (58, dazed.Toward(swaying, 0.5f)), (64, dazed), (82, dazed.Toward(swaying, 0.5f)),
            (88, swaying), (104, ducked), (112, rest), (120, rest));

        // Ducks, and tears everything open at frame 24, when the game shows the next phase.
        book.Add("Wake", false, (0, rest.Toward(ducked, 0.5f)), (4, ducked), (18, ducked with { Drop = 21 }), (24, roaring),
            (30, roaring with { Beard = 16, Drop = -8 }), (36, roaring), (42, roaring with { Beard = 16, Drop = -8 }), (48, roaring),
            (56, roaring.Toward(rest, 0.6f)), (62, rest), (70, rest));

        var sleeper = new Stoker(0);
        sheet.FlipBook("Sleep", 30, true, new[] { 0, 0.5f, 1, 1, 0.5f, 0 }.Select(sleeper.Asleep), Stoker.FootX, Stoker.FootY);

        // The shovel slips out of his hand, and he sits down at last.
        book.AddEnd("Die", [], (0, struck), (10, struck with { X = -16, FarUp = 14 }), (20, struck.Toward(dazed, 0.6f)), (28, dazed), (50, swaying),
            (70, dazed), (84, sinking), (92, sunk), (112, sunk with { Drop = 32, Head = 24 }), (140, sunk));
    }

    static IEnumerable<(int, StokerPose)> Shovelful(int from) =>
    [
        (from, dipping.Toward(rest, 0.4f)), (from + 5, dipping), (from + 14, loaded), (from + 20, loaded with { GripY = -46, Drop = 11 }),
        (from + 26, loaded.Toward(tossing, 0.6f)), (from + 29, tossing),
    ];

    /// <summary>One step with either foot, in so many drawings.</summary>
    static IEnumerable<(int, StokerPose)> Steps(StokerPose pose, int each, int drawings, float stride, int from = 0)
    {
        for (int i = 0; i < drawings; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + 0.5f) / drawings);
            yield return (from + i * each, pose with
            {
                NearFoot = stride * cos,
                FarFoot = -stride * cos,
                NearUp = MathF.Max(0, -sin * stride * 0.6f),
                FarUp = MathF.Max(0, sin * stride * 0.6f),
                Drop = pose.Drop + (i % 2 == 0 ? 2 : -2),
            });
        }
    }

    /// <summary>The upper end of his hat, which goes with his head.</summary>
    static Key PipeTop(StokerPose p)
    {
        Vector2 neck = new(10, -130), top = Vector2.Transform(new(0, -74), Matrix3x2.CreateRotation(p.Head * MathF.PI / 180)) + neck,
            at = p.At(top.X, top.Y);
        return new(0) { X = at.X, Y = -at.Y };
    }
}
