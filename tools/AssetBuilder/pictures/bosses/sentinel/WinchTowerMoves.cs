/// <summary>How the tower stands, shakes itself awake, breaks, and folds in. Its wheel never quite stops.</summary>
public static class WinchTowerMoves
{
    public static void AddTo(SheetMaker sheet)
    {
        for (int phase = 0; phase < 3; phase++)
        {
            new WinchTower(phase).AddTo(sheet);
            sheet.Add(Figure(phase));
        }
        sheet.Add("lamp", WinchLamp.Small(), 20, 4);

        sheet.Add(new Clip("Wait", 240, true,
        [
            Part("Wheel", (0, 0, 0), (240, 0, 45)), Part("Top", (0, 0, 0), (60, 1.5f, 0), (120, 0, 0), (180, 1.5f, 0), (240, 0, 0)),
            Part("Hut", (0, 0, 0), (70, 1, 0), (130, 0, 0), (190, 1, 0), (240, 0, 0)), Unlit,
        ]));

        // Between two phases: it ducks, and on frame 24, when the game changes its pictures, the wheel tears round.
        sheet.Add(new Clip("Wake", 80, false,
        [
            Part("Top", (0, 0, 0), (20, -14, 0), (27, 12, 0), (34, 0, 0), (80, 0, 0)),
            Part("Storey1", (0, 0, 0), (20, -6, 0), (27, 4, 0), (34, 0, 0), (80, 0, 0)),
            Part("Hut", (0, 0, 0), (22, 0, 0), (30, 12, 0), (40, 0, 0), (45, 3, 0), (50, 0, 0)), Part("Wheel", (0, 0, 0), (20, 0, -20), (80, 0, 180)),
            Unlit,
        ]));

        // The wheel runs back, the hut rattles.
        sheet.Add(new Clip("Damage", 180, false,
        [
            Part("Top", (0, 0, 0), (5, 8, 0), (16, -10, 0), (22, -7, 0), (28, -10, 0), (150, -10, 0), (180, 0, 0)),
            Part("Storey1", (0, 0, 0), (5, 3, 0), (16, -4, 0), (150, -4, 0), (180, 0, 0)),
            Part("Hut", (0, 0, 0), (8, 9, 0), (18, 0, 0), (24, 4, 0), (30, 0, 0)),
            Part("Wheel", (0, 0, 0), (40, 0, -135), (70, 0, -110), (100, 0, -128), (130, 0, -118), (180, 0, -90)), Unlit,
        ]));

        // The end of the first form: the upper storeys give way and stay so.
        sheet.Add(new Clip("Die", 120, false,
        [
            Part("Top", (0, 0, 0), (6, 9, 0), (20, 0, 0), (32, -20, 0), (38, -15, 0), (44, -20, 0), (70, -20, 0), (78, -30, 0), (84, -26, 0), (90, -30, 0)),
            Part("Storey1", (0, 0, 0), (32, 0, 0), (44, -4, 0), (70, -4, 0), (80, -14, 0)),
            Part("Hut", (0, 0, 0), (10, 10, 0), (22, 0, 0), (36, 7, 0), (46, 0, 0), (82, 5, 0), (92, 0, 0)),
            Part("Wheel", (0, 0, 0), (20, 0, 30), (90, 0, -100), (120, 0, -90)), Gone("Line", 20), Unlit,
        ]));
        sheet.Add(new Clip("Broken", 160, true,
        [
            Part("Top", (0, -30, 0), (80, -29, 0), (160, -30, 0)), Part("Storey1", (0, -14, 0)),
            Part("Wheel", (0, 0, 0), (40, 0, 7), (120, 0, -7), (160, 0, 0)), Gone("Line", 0), Unlit,
        ]));

        // Each storey sinks behind the one below it. In "Sleep" it is a winch again, with a lamp that anybody could reach.
        const float top = -WinchTower.Folds, half = top / 2;
        sheet.Add(new Clip("Die2", 360, false,
        [
            Part("Top", (0, -30, 0), (8, -22, 0), (30, -34, 0), (60, -34, 0), (140, -70, 0), (160, -70, 0), (240, top, 0), (248, top + 4, 0),
            (256, top, 0)),
            Part("Storey1", (0, -14, 0), (60, -16, 0), (140, -36, 0), (160, -36, 0), (240, half, 0)), Part("Wheel", (0, 0, 0), (60, 0, -10), (360, 0, 90)),
            Part("Hut", (0, 0, 0), (10, 8, 0), (20, 0, 0), (240, 0, 0), (250, 5, 0), (258, 0, 0)), Gone("Line", 0), Unlit,
        ]));
        sheet.Add(new Clip("Sleep", 360, true,
        [
            Part("Top", (0, top, 0)), Part("Storey1", (0, half, 0)), Part("Wheel", (0, 0, 0), (360, 0, 45)), Gone("Line", 0),
            Part("Lamp", (0, 0, 4), (90, 0, -4), (180, 0, 4), (270, 0, -4), (360, 0, 4)),
        ]));
    }

    static readonly Track Unlit = Gone("Lamp", 0);

    /// <summary>Hidden from a frame on.</summary>
    static Track Gone(string part, int from) => new(part, from == 0 ? [new(0) { Hidden = true }] : [new(0), new(from) { Hidden = true }]);

    static Track Part(string name, params (int Frame, float Y, float Turn)[] keys) =>
        new(name, [.. keys.Select(k => new Key(k.Frame) { Y = k.Y, Turn = k.Turn, Ease = name == "Wheel" ? Ease.Linear : Ease.Smooth })]);

    /// <summary>The same figure in each phase, "tower0" to "tower2".</summary>
    static Rig Figure(int phase) => new($"tower{phase}",
    [
        new("Body", "", 0, 0),
        new("Top", "Body", 0, 0),
        new("Wheel", "Top", 0, WinchTower.Hub, 0, $"wheel{phase}"),
        new("Line", "Body", 0, 0, 1, "line"),
        new("Storey2", "Top", 0, 0, 2, $"storey2{phase}"),
        new("Storey1", "Body", 0, 0, 3, $"storey1{phase}"),
        new("Storey0", "Body", 0, 0, 4, $"storey0{phase}"),
        new("Hut", "Top", 0, WinchTower.Crown, 5, $"hut{phase}"),
        new("Lamp", "Body", 0, 50, 6, "lamp"),
    ]);
}
