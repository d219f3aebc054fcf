using static Tracks;

/// <summary>
/// How the hill stands, suffers and lies down again. It is a figure of large loose pieces, since its blows are its hands' business: it breathes, and
/// everything on it follows a little later, the lighter the later.
/// </summary>
public static class HillGolemMoves
{
    public static void AddTo(SheetMaker sheet)
    {
        for (int phase = 0; phase < 3; phase++)
        {
            new HillGolem(phase).AddTo(sheet);
            sheet.Add(Figure($"golem{phase}", phase));
        }
        sheet.Add(Figure("golemAsleep", 0, "chestAsleep"));

        sheet.Add(new Clip("Wait", 120, true,
        [
            Part("Back", (0, 0, 0, 0), (54, 0, 1.5f, 0), (120, 0, 0, 0)),
            Part("Chest", (0, 0, 0, 0), (60, 0, 2.5f, 0), (120, 0, 0, 0)),
            Part("ShoulderL", (0, 0, 0, 0), (68, -1, 3, 0), (120, 0, 0, 0)),
            Part("ShoulderR", (0, 0, 0, 0), (64, 1, 3, 0), (120, 0, 0, 0)),
            Part("Head", (0, 0, 0, 0), (70, 0, 2, 0), (120, 0, 0, 0)),
            Part("Jaw", (0, 0, 0, 0), (40, 0, -1.5f, 0), (80, 0, 0, 0), (120, 0, 0, 0)),
            Part("Tree", (0, 0, 0, 0), (40, 0, 0, 2), (95, 0, 0, -2), (120, 0, 0, 0)),
            Shown("Lids", 100, 107),
        ]));

        // Thrown back, then dazed for as long as the hands lie open.
        sheet.Add(new Clip("Damage", 120, false,
        [
            Part("Body", (0, 0, 0, 0), (4, 0, 7, 0), (14, 0, 0, 0)),
            Part("Back", (0, 0, 0, 0), (5, 0, 4, 0), (30, 0, -5, 0), (104, 0, -5, 0), (120, 0, 0, 0)),
            Part("Chest", (0, 0, 0, 0), (5, 0, 3, 0), (28, 0, -6, 0), (104, 0, -6, 0), (120, 0, 0, 0)),
            Part("ShoulderL", (0, 0, 0, 0), (5, -6, 10, 0), (30, 4, -14, 0), (104, 4, -14, 0), (120, 0, 0, 0)),
            Part("ShoulderR", (0, 0, 0, 0), (5, 6, 10, 0), (34, -4, -14, 0), (106, -4, -14, 0), (120, 0, 0, 0)),
            Part("Head", (0, 0, 0, 0), (5, 0, 10, -8), (14, 0, 7, -6), (32, 4, -12, 5), (54, -4, -13, -5), (76, 4, -13, 5), (98, -2, -12, -3),
                (108, 0, 5, 0), (120, 0, 0, 0)),
            Part("Jaw", (0, 0, 0, 0), (4, 0, -9, 0), (20, 0, -4, 0), (104, 0, -5, 0), (110, 0, 0, 0)),
            Part("Tree", (0, 0, 0, 0), (6, 0, 0, 13), (16, 0, 0, -12), (28, 0, 0, 8), (42, 0, 0, -4), (56, 0, 0, 0)),
            Shown("Lids", 2, 106),
        ]));

        // Between two phases: it ducks with its eyes shut, and tears them open at frame 24, when the game changes its pictures.
        sheet.Add(new Clip("Wake", 70, false,
        [
            new("Body", [new(0), new(20) { ScaleX = 1.05f, ScaleY = 0.88f, Ease = Ease.Out }, new(28) { Y = 8, ScaleX = 0.98f, ScaleY = 1.07f }, new(44), new(70)]),
            Part("ShoulderL", (0, 0, 0, 0), (20, 12, -10, 0), (28, -12, 16, 0), (56, -10, 12, 0), (70, 0, 0, 0)),
            Part("ShoulderR", (0, 0, 0, 0), (20, -12, -10, 0), (28, 12, 16, 0), (56, 10, 12, 0), (70, 0, 0, 0)),
            Part("Head", (0, 0, 0, 0), (20, 0, -14, 0), (28, 0, 12, 0), (36, 2, 11, 2), (44, -2, 12, -2), (52, 2, 10, 1), (70, 0, 0, 0)),
            Part("Jaw", (0, 0, 0, 0), (22, 0, 0, 0), (28, 0, -12, 0), (54, 0, -11, 0), (62, 0, 0, 0)),
            Part("Tree", (0, 0, 0, 0), (20, 0, 0, -6), (30, 0, 0, 14), (42, 0, 0, -11), (56, 0, 0, 5), (70, 0, 0, 0)),
            new("Lids", [new(0), new(24) { Hidden = true }]),
        ]));

        // While the hands whirl round it, it ducks lower and lower, leans back at frame 100, and lunges from 120 to 150. It is back at 330.
        sheet.Add(new Clip("AttackTackle", 360, false,
        [
            new("Body", [new(0), new(90) { ScaleX = 1.05f, ScaleY = 0.9f }, new(104) { ScaleX = 1.07f, ScaleY = 0.87f },
                new(120) { Y = 10, ScaleY = 1.05f, Ease = Ease.In }, new(150) { ScaleX = 1.04f, ScaleY = 0.94f, Ease = Ease.Out }, new(162), new(360)]),
            Part("ShoulderL", (0, 0, 0, 0), (100, 8, -8, 0), (120, -6, 14, 0), (150, 8, -14, 0), (270, 4, -8, 0), (330, 0, 0, 0)),
            Part("ShoulderR", (0, 0, 0, 0), (100, -8, -8, 0), (120, 6, 14, 0), (150, -8, -14, 0), (270, -4, -8, 0), (330, 0, 0, 0)),
            Part("Head", (0, 0, 0, 0), (100, 0, -8, 0), (120, 0, 12, 0), (150, 0, -14, 0), (270, 0, -8, 0), (330, 0, 0, 0)),
            Part("Jaw", (0, 0, 0, 0), (104, 0, 0, 0), (120, 0, -8, 0), (156, 0, -9, 0), (180, 0, 0, 0)),
            Part("Tree", (0, 0, 0, 0), (60, 0, 0, 3), (120, 0, 0, -8), (150, 0, 0, 14), (166, 0, 0, -10), (184, 0, 0, 5), (200, 0, 0, 0)),
            new("Lids", [new(0) { Hidden = true }]),
        ]));

        // Everything settles, the head last. By the end it is a hill again, and in "Sleep" it snores.
        sheet.Add(new Clip("Die", 140, false,
        [
            new("Body", [new(0) { Ease = Ease.Out }, new(6) { Y = 8 }, new(20), new(44) { ScaleX = 1.02f, ScaleY = 0.94f },
                new(100) { ScaleX = 1.13f, ScaleY = 0.7f }, new(120) { ScaleX = 1.12f, ScaleY = 0.72f }, new(140) { ScaleX = 1.13f, ScaleY = 0.7f }]),
            Part("ShoulderL", (0, 0, 0, 0), (6, -8, 12, 0), (40, 0, -16, 0), (100, -6, -46, 0)),
            Part("ShoulderR", (0, 0, 0, 0), (6, 8, 12, 0), (48, 0, -16, 0), (106, 6, -46, 0)),
            Part("Head", (0, 0, 0, 0), (6, 0, 12, -7), (30, 0, 0, 4), (60, 0, -16, -4), (108, 0, -42, 0)),
            Part("Jaw", (0, 0, 0, 0), (6, 0, -9, 0), (30, 0, -3, 0), (108, 0, 0, 0), (124, 0, -4, 0), (140, 0, 0, 0)),
            Part("Tree", (0, 0, 0, 0), (8, 0, 0, 13), (20, 0, 0, -12), (40, 0, 0, 7), (70, 0, 0, -3), (100, 0, 0, 0)),
            Shown("Lids", 40, 140),
        ]));

        sheet.Add(new Clip("Sleep", 180, true,
        [
            new("Body", [new(0) { ScaleX = 1.13f, ScaleY = 0.7f }, new(90) { ScaleX = 1.11f, ScaleY = 0.73f }, new(180) { ScaleX = 1.13f, ScaleY = 0.7f }]),
            Part("ShoulderL", (0, -6, -46, 0)),
            Part("ShoulderR", (0, 6, -46, 0)),
            Part("Head", (0, 0, -42, 0), (96, 0, -40, 0), (180, 0, -42, 0)),
            Part("Jaw", (0, 0, 0, 0), (90, 0, 0, 0), (104, 0, -5, 0), (150, 0, -4, 0), (180, 0, 0, 0)),
            new("Lids", [new(0)]),
        ]));
    }

    /// <summary>
    /// The same figure in each phase, "golem0" to "golem2", and at last without its light. The game puts on the pictures of the next one.
    /// </summary>
    static Rig Figure(string name, int phase, string? chest = null) => new(name,
    [
        new("Body", "", 0, 0),
        new("FootL", "Body", -46, 0, 2, $"footL{phase}"),
        new("FootR", "Body", 46, 0, 2, $"footR{phase}"),
        new("Back", "Body", 0, 50, 0, $"back{phase}"),
        new("Tree", "Back", -76, 116, 1, $"tree{phase}"),
        new("Bench", "Back", 46, 134, 1, phase == 0 ? "bench" : null),
        new("Chest", "Body", 0, 30, 3, chest ?? $"chest{phase}"),
        new("ShoulderL", "Chest", -98, 98, 4, $"shoulderL{phase}"),
        new("ShoulderR", "Chest", 98, 98, 4, $"shoulderR{phase}"),
        new("Head", "Chest", 0, 80, 6, $"head{phase}"),
        new("Eyes", "Head", 0, 20, 7, $"eyes{phase}"),
        new("Lids", "Head", 0, 20, 8, $"lids{phase}"),
        new("Brow", "Head", 0, 38, 9, $"brow{phase}"),
        new("Jaw", "Head", 0, -12, 10, $"jaw{phase}"),
    ]);
}
