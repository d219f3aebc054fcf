using static app.StandingThings;

namespace app;

/// <summary>
/// A mill on a frozen race. Its wheels have rolled away, so the trestles along the ice are empty, the door stands open, and the washing has frozen in the
/// wind. The drying floor is as large as the wheels reach.
/// </summary>
public static class MillwheelLake
{
    const int raceLeft = -21, raceRight = 21, raceBottom = 9, raceTop = 12, hubHeight = 44;

    /// <summary>Warmer than the land around, or ice and boss would be one blue.</summary>
    static readonly ColorDef light = new(new(0.4f, 0.4f, 0.47f), new(0.17f, 0.13f, 0.06f));

    static readonly int[] trestles = [2, -3, 6, -7, 10, -11];

    static readonly string[] map =
    [
        "##############################################",
        "##############################################",
        "##..........................................##",
        "##..........................................##",
        "##..........................................##",
        "##..FFF..FFFF....FFF.....FF...FFFF..g..FFF..##",
        "##............g.......M.....g...............##",
        "##==========================================##",
        "##==========================================##",
        "##==========================================##",
        "##..g.......A...A...A....A...A...A.......g..##",
        "##............,,,,,,,,,,,,,,,,,,............##",
        "##...........,,,,,,,,,,,,,,,,,,,,...........##",
        "##..........,,,,,,,,,,,,,,,,,,,,,,...x.v.x..##",
        "##...xxHxx.,,,,,,,,,,,,,,,,,,,,,,,,.........##",
        "##.........,,,,,,,,,,,,,,,,,,,,,,,,..B......##",
        "##.........,,,,,,,,,,,,,,,,,,,,,,,,.........##",
        "##...g.....,,,,,,,,,,,,,,,,,,,,,,,,..x.u.x..##",
        "##.........,,,,,,,,,,,,,,,,,,,,,,,,.........##",
        "##.T.......,,,,,,,,,,,,,,,,,,,,,,,,.....K...##",
        "##......g..,,,,,,,,,,,,,,,,,,,,,,,,........T##",
        "##.........,,,,,,,,,,,,,,,,,,,,,,,,.........##",
        "##.......S.,,,,,,,,,,,,,,,,,,,,,,,,...g..g..##",
        "####..N....,,,,,,,,,,,,,,,,,,,,,,,,.......####",
        "#####.......,,,,,,,,,,,,,,,,,,,,,,.......#####",
        "######T#.....,,,,,,,,,,,,,,,,,,,,.....##T#####",
        "##########....,,,,,,,p,@,c,,,,,,....##########",
        "#############.g....L..,,..L....g.#############",
        "###############.......,,.......###############",
        .. Enumerable.Repeat("####################..,,..####################", 7),
        "######################,,######################",
    ];

    /// <summary>At the end of the mast's arm.</summary>
    static readonly Vector3 hook = KeeperStages.hook(-30, 400);

    /// <summary>Held so far away that a wheel which hangs overhead is seen together with the place where it will land.</summary>
    static GameCamera eye() => KeeperStages.eye(1.84f, -200, 200, 6, 40);

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("SnowBoss", BiomeId.Snow, map, things, light, eye());
        var field = scene.Find("Field")!;
        show(scene.GetBelow<DefaultStage>(true), FloorKind.Slip);
        var made = Euroza.river();
        made.SetParent(field, false);
        var river = made.Get<EnemyFrostBoss>()!;
        river.onLetGo = () => freeWheels(field, river);
        river.onEnded = () =>
        {
            show(GameManager.Instance?.CustomStage, FloorKind.Water);
            FreedLantern.release(field, 1, river.position, hook);
        };
        made.Active = true;
        return scene;
    }

    static readonly Dictionary<char, Template> things = new()
    {
        ['H'] = static () => tall("Mill", RiverSprites.mill, 190), ['A'] = thing(RiverSprites.trestle, 80), ['v'] = static () => tall("Washing", RiverSprites.washing[0], 0),
        ['u'] = static () => tall("Washing", RiverSprites.washing[1], 0), ['B'] = thing(RiverSprites.basket, 40), ['K'] = thing(ScenerySprites.snowyLog, 50),
        ['F'] = thing(ScenerySprites.snowyFence, 30), ['N'] = thing(ScenerySprites.snowyStump, 40), ['S'] = thing(ScenerySprites.snowman, 40),
        ['M'] = thing(ScenerySprites.lanternMast, 46),
    };

    /// <summary>The wheels come out from under their ice, and go home when the river has gone.</summary>
    static void freeWheels(SceneObject field, EnemyFrostBoss river)
    {
        for (int i = 0; i < river.Children.Length; i++)
        {
            var wheel = StandingThings.stand("Mill wheel", RiverSprites.millWheel(i), 0);
            wheel.SetParent(field, false);
            wheel.Add(new FreedWheel { hub = hub(i), order = i });
            (wheel.Position, wheel.Active) = (river.Children[i].position, true);
        }
    }

    /// <summary>Where a wheel belongs.</summary>
    static Vector3 hub(int wheel) => (new Vector3(trestles[wheel] + 0.5f, 8, 0) * SceneObjectUtil.CellSize) + new Vector3(0, 18 + hubHeight, 0);

    static void show(DefaultStage? stage, FloorKind kind)
    {
        for (int x = raceLeft; x < raceRight; x++)
            for (int y = raceBottom; y < raceTop; y++) stage?.picture?.change(x, y, kind);
    }
}
