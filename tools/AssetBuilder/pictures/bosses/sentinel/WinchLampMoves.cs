/// <summary>The lamp's movements. It hangs from its ring; which way it looks is the game's business.</summary>
public static class WinchLampMoves
{
    public static void AddTo(SheetMaker sheet)
    {
        for (int phase = 0; phase < 3; phase++)
        {
            new WinchLamp(phase).AddTo(sheet);
            sheet.Add(Figure(phase));
        }

        // It mutters.
        sheet.Add(new Clip("Wait", 200, true,
        [
            Part("Swing", (0, 0, 0), (50, 0, 1.5f), (150, 0, -1.5f), (200, 0, 0)),
            Part("Jaw", (0, 0, 0), (40, 0, 0), (48, -6, 0), (56, -1, 0), (64, -7, 0), (72, 0, 0), (84, -4, 0), (92, 0, 0), (200, 0, 0)),
        ]));

        // The jaw drops before the beam, and stays down for as long as it burns.
        sheet.Add(new Clip("Beam", 210, false,
        [
            Part("Swing", (0, 0, 0), (12, -6, 0), (22, 5, 0), (180, 3, 0), (210, 0, 0)),
            Part("Jaw", (0, 0, 0), (12, 0, 0), (24, -19, 0), (180, -18, 0), (200, 0, 0)),
        ]));
        sheet.Add(new Clip("Damage", 180, false,
        [
            Part("Swing", (0, 0, 0), (5, 7, -12), (20, -6, 10), (40, -6, -8), (62, -6, 6), (86, -6, -4), (112, -6, 2), (150, -6, 0), (180, 0, 0)),
            Part("Jaw", (0, 0, 0), (6, -16, 0), (40, -9, 0), (150, -12, 0), (170, 0, 0)),
        ]));

        // The ring breaks, and it falls into the shaft.
        sheet.Add(new Clip("Die", 120, false,
        [
            new("Swing", [new(0), new(6) { Y = 6, Turn = 9 }, new(18) { Turn = -12 }, new(30) { Turn = 10 }, new(42) { Y = -6, Turn = 4, Ease = Ease.In },
                new(66) { Y = -112, Turn = -14, ScaleX = 0.9f, ScaleY = 0.9f }, new(96) { Y = -150, Turn = -60, ScaleX = 0.1f, ScaleY = 0.1f },
                new(97) { Hidden = true }]),
            Part("Jaw", (0, 0, 0), (6, -20, 0), (60, -24, 0)),
        ]));
    }

    static Track Part(string name, params (int Frame, float Y, float Turn)[] keys) =>
        new(name, [.. keys.Select(k => new Key(k.Frame) { Y = k.Y, Turn = k.Turn, Ease = Ease.Smooth })]);

    /// <summary>The same figure in each phase, "head0" to "head2". It hangs before the tower's own pieces.</summary>
    static Rig Figure(int phase) => new($"head{phase}",
    [
        new("Swing", "", 0, 0),
        new("Throat", "Swing", 0, 0, 10, $"throat{phase}"),
        new("Jaw", "Swing", 0, 0, 11, $"jaw{phase}"),
        new("Face", "Swing", 0, 0, 12, $"face{phase}"),
    ]);
}
