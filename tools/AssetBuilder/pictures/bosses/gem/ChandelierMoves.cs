using static Tracks;

/// <summary>
/// How the chandelier searches, gathers and strikes. It swings from its crown as if it still hung from something. Before it shoots, its candles are lit one
/// by one; before it lets glass fall, it draws itself up and looks down.
/// </summary>
public static class ChandelierMoves
{
    /// <summary>The crown's height above the floor, about which all swings, and the hoop's.</summary>
    public const int CrownHigh = 170, HoopHigh = -Chandelier.HoopY;

    public static void AddTo(SheetMaker sheet)
    {
        for (int wear = 0; wear < 3; wear++)
        {
            var lamp = new Chandelier(wear);
            foreach (var (name, picture) in new[] { ("core", lamp.Core()), ("eyes", lamp.Eyes()), ("pupils", lamp.Pupils()), ("lids", lamp.Lids()),
                ("chain", lamp.Chain()) })
                sheet.Add(name + wear, picture, Chandelier.X, Chandelier.Y - CrownHigh);
            foreach (var (name, picture) in new[] { ("beard", lamp.Beard()), ("hoopFar", lamp.Hoop(false)), ("hoopNear", lamp.Hoop(true)) })
                sheet.Add(name + wear, picture, Chandelier.X, Chandelier.Y - HoopHigh);
            sheet.Add($"candle{wear}", lamp.Candle(), 16, 40);
            sheet.Add(Body(wear)).Add(Ring(wear));
        }
        sheet.Add("eyesGlad", new Chandelier(1).Eyes(true), Chandelier.X, Chandelier.Y - CrownHigh)
            .Add("sheet", new Chandelier(0).Sheet(), Chandelier.X, Chandelier.Y - CrownHigh)
            .Add("chainHung", Chandelier.Hung(), 10, 410);

        // It looks for the ceiling, left, right, and once more.
        sheet.Add(new Clip("Wait", 160, true,
        [
            Part("All", (0, 0, 0, -3), (80, 0, 5, 3), (160, 0, 0, -3)), Part("Chain", (0, 0, 0, 9), (50, 0, 0, -14), (110, 0, 0, 12), (160, 0, 0, 9)),
            Part("Beard", (0, 0, 0, 3), (14, 0, 0, 4), (94, 0, 0, -4), (160, 0, 0, 3)),
            Part("Pupils", (0, -3, 4, 0), (44, -3, 4, 0), (52, 3, 4, 0), (104, 3, 4, 0), (112, 0, 5, 0), (150, 0, 5, 0), (160, -3, 4, 0)), Shown("Lids", 108, 114),
        ]));

        // It follows the flame from candle to candle, and rises with each: 20, 40, 60, 80, 100.
        sheet.Add(new Clip("Kindle", 120, false,
        [
            Part("All", (0, 0, 0, 0), (20, 0, 3, 3), (40, 0, 5, -3), (60, 0, 8, 3), (80, 0, 10, -3), (100, 0, 13, 0), (120, 0, 14, 0)),
            Part("Chain", (0, 0, 0, 0), (30, 0, 0, 4), (100, 0, 4, 0)), Part("Beard", (0, 0, 0, 0), (100, 0, 3, 0)),
            Part("Pupils", (0, 0, 4, 0), (18, 3, -4, 0), (38, -3, -4, 0), (58, -4, 0, 0), (78, 0, 4, 0), (98, 4, 0, 0), (112, 0, -3, 0)),
            new("Lids", [new(0) { Hidden = true }]),
        ]));

        // A small recoil for each flame that leaves: 1, 12, 23, 34, 45.
        sheet.Add(new Clip("AttackA", 60, false,
        [
            Part("All", (0, 0, 14, 0), (3, 0, 5, 6), (11, 0, 12, 0), (14, 0, 3, -6), (22, 0, 10, 0), (25, 0, 1, 6), (33, 0, 8, 0), (36, 0, -1, -6),
                (44, 0, 6, 0), (47, 0, -3, 6), (60, 0, 0, 0)),
            Part("Beard", (0, 0, 0, 0), (5, 0, 0, -7), (16, 0, 0, 7), (27, 0, 0, -7), (38, 0, 0, 7), (49, 0, 0, -8), (60, 0, 0, 0)),
            Part("Pupils", (0, 0, -4, 0), (50, 0, -4, 0), (60, 0, 4, 0)), new("Lids", [new(0) { Hidden = true }]),
        ]));

        // Stretched and dark it looks down, lets go at 36 and drops with its glass; that is on the floor at 48.
        sheet.Add(new Clip("AttackB", 180, false,
        [
            new("All", [Pulled(0, 0, 1, 1), Pulled(14, 24, 0.93f, 1.09f), Pulled(34, 30, 0.91f, 1.12f) with { Ease = Ease.In },
                Pulled(46, -12, 1.08f, 0.9f), Pulled(58, 2, 0.98f, 1.03f), Pulled(70, 0, 1, 1)]),
            Part("Chain", (0, 0, 0, 0), (14, 0, 4, 0), (36, 0, 4, 0), (48, 0, 0, 22), (64, 0, 0, -14), (84, 0, 0, 8), (110, 0, 0, 0)),
            new("Beard", [Pulled(0, 0, 1, 1), Pulled(16, 14, 0.8f, 0.6f), Pulled(34, 16, 0.76f, 0.5f), Pulled(46, -4, 1.1f, 1.3f),
            Pulled(60, 0, 1, 0.94f), Pulled(74, 0, 1, 1)]),
            Part("Pupils", (0, 0, 4, 0), (10, 0, -5, 0), (96, 0, -5, 0), (110, 0, 4, 0)), Shown("Lids", 46, 54),
        ]));

        // A pendulum: wide, then less and less.
        sheet.Add(new Clip("Damage", 120, false,
        [
            Part("All", (0, 0, 0, 0), (5, 0, 6, 24), (22, 0, -4, -20), (40, 0, -6, 16), (58, 0, -6, -12), (76, 0, -6, 8), (94, 0, -4, -5),
                (108, 0, 0, 2), (120, 0, 0, 0)),
            Part("Chain", (0, 0, 0, 0), (8, 0, -4, -50), (26, 0, -6, 40), (46, 0, -6, -60), (96, 0, -4, -60), (114, 0, 0, 0)),
            Part("Beard", (0, 0, 0, 0), (8, 0, 0, -16), (26, 0, 0, 18), (44, 0, 0, -14), (62, 0, 0, 10), (80, 0, 0, -6), (110, 0, 0, 0)), Shown("Lids", 2, 106),
        ]));

        // It gives up, and sinks.
        sheet.Add(new Clip("Die", 140, false,
        [
            Part("All", (0, 0, 0, 0), (6, 0, 10, 20), (30, 0, 0, -14), (58, 0, -8, 9), (90, 0, -14, -5), (120, 0, -18, 2), (140, 0, -18, 0)),
            Part("Chain", (0, 0, 0, 0), (12, 0, 0, -40), (50, 0, -4, -100), (140, 0, -6, -112)),
            Part("Beard", (0, 0, 0, 0), (10, 0, 0, -14), (36, 0, 0, 12), (70, 0, 0, -6), (120, 0, 0, 0)),
            Shown("Lids", 44, 140),
        ]));

        // Somebody has found it a hook.
        sheet.Add(new Clip("Hang", 240, true,
        [
            Part("All", (0, 0, 0, -1.5f), (120, 0, 0, 1.5f), (240, 0, 0, -1.5f)), new("Chain", [new(0) { Sprite = "chainHung" }]),
                new("Eyes", [new(0) { Sprite = "eyesGlad" }]),
            Part("Beard", (0, 0, 0, 2), (130, 0, 0, -2), (240, 0, 0, 2)), new("Lids", [new(0)]),
        ]));
    }

    /// <summary>Hangs on the crown.</summary>
    static Rig Body(int wear) => new($"chandelier{wear}",
    [
        new("All", "", 0, 0),
        new("Chain", "All", 0, 0, -2, $"chain{wear}"),
        new("Beard", "All", 0, HoopHigh - CrownHigh, 2, $"beard{wear}"),
        new("Core", "All", 0, 0, 3, $"core{wear}"),
        new("Eyes", "Core", 0, 0, 4, $"eyes{wear}"),
        new("Pupils", "Eyes", 0, 0, 5, $"pupils{wear}"),
        new("Lids", "Eyes", 0, 0, 6, $"lids{wear}"),
        new("Sheet", "Core", 0, 0, 7, wear == 0 ? "sheet" : null),
    ]);

    /// <summary>Lies round the body, half behind it; the candles come between.</summary>
    static Rig Ring(int wear) => new($"ring{wear}",
        [new("Far", "", 0, HoopHigh - CrownHigh, -1, $"hoopFar{wear}"), new("Near", "", 0, HoopHigh - CrownHigh, 9, $"hoopNear{wear}")]);

    static Key Pulled(int frame, float y, float wide, float high) => new(frame) { Y = y, ScaleX = wide, ScaleY = high };
}
