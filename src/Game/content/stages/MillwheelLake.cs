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
        "##............g.............g...............##",
        "##==========================================##",
        "##==========================================##",
        "##..======================================..##",
        "##..g.......A...A...A....A...A...A.......g..##",
        "##............,,,,,,,,,,,,,,,,,,............##",
        "##...........,,,,,,,,,,,,,,,,,,,,...........##",
        "##..........,,,,,,,,,,,,,,,,,,,,,,...x.V.x..##",
        "##...xxHxx.,,,,,,,,,,,,,,,,,,,,,,,,.........##",
        "##.........,,,,,,,,,,,,,,,,,,,,,,,,..B......##",
        "##.........,,,,,,,,,,,,,,,,,,,,,,,,.........##",
        "##...g.....,,,,,,,,,,,,,,,,,,,,,,,,..x.U.x..##",
        "##.........,,,,,,,,,,,,,,,,,,,,,,,,.........##",
        "##.T.......,,,,,,,,,,,,,,,,,,,,,,,,.....K...##",
        "##......g..,,,,,,,,,,,,,,,,,,,,,,,,........T##",
        "##.........,,,,,,,,,,,,,,,,,,,,,,,,.........##",
        "##.......S.,,,,,,,,,,,,,,,,,,,,,,,,...g..g..##",
        "####..N....,,,,,,,,,,,,,,,,,,,,,,,,.......####",
        "#####.......,,,,,,,,,,,,,,,,,,,,,,.......#####",
        "######T#.....,,,,,,,,,,,,,,,,,,,,.....##T#####",
        "##########....,,,,,,,,,@,,,,,,,,....##########",
        "#############.g....L..,,..L....g.#############",
        "###############.......,,.......###############",
        "####################..,,..####################",
        "####################..,,..####################",
        "####################..,,..####################",
        "####################..,,..####################",
        "####################..,,..####################",
        "####################..,,..####################",
        "####################..,,..####################",
        "######################,,######################",
    ];

    /// <summary>What the first wheel visits in turn, where the wheels hang before they fall, and from where they shoot.</summary>
    public static readonly Vector3[]
        tour = [new(-210, 130, 0), new(-60, -60, 0), new(190, 20, 0), new(120, 170, 0), new(-80, 160, 0)],
        hooks = [new(-250, 190, 0), new(-150, 190, 0), new(-50, 190, 0), new(50, 190, 0), new(150, 190, 0), new(250, 190, 0)],
        stands = [new(0, 60, 0), new(-260, 150, 0), new(-270, -40, 0), new(0, 215, 0), new(270, -40, 0), new(260, 150, 0)];

    /// <summary>Held so far away that a wheel which hangs overhead is seen together with the place where it will land.</summary>
    static GameCamera eye()
    {
        Vector3 offset = new(0, -368, -644);
        return new() { Offset = offset, IsFixed = true, Xmin = -60, Xmax = 60, Ymin = offset.Y + 6, Ymax = offset.Y + 40 };
    }

    public static SceneObject build()
    {
        var scene = PlayScenes.handMade("SnowBoss", GameMode.Boss, BiomeId.Snow, map, new()
        {
            ['H'] = thing(RiverSprites.mill, 190), ['A'] = thing(RiverSprites.trestle, 80), ['V'] = thing(RiverSprites.washing[0], 0),
            ['U'] = thing(RiverSprites.washing[1], 0), ['B'] = thing(RiverSprites.basket, 40), ['K'] = thing(ScenerySprites.snowyLog, 50),
            ['F'] = thing(ScenerySprites.snowyFence, 30), ['N'] = thing(ScenerySprites.snowyStump, 40), ['S'] = thing(ScenerySprites.snowman, 40),
        }, light, eye());
        show(scene.GetBelow<DefaultStage>(true), FloorKind.Slip);
        return scene;
    }

    /// <summary>The same place, where the river shows its movements.</summary>
    public static SceneObject rehearsal()
    {
        var scene = build();
        new SceneObject("Rehearsal", scene).Add<debug.RiverRehearsal>();
        return scene;
    }

    /// <summary>The ice of the race melts. It does so when the river is itself again.</summary>
    public static void run() => show(GameManager.Instance?.CustomStage, FloorKind.Water);

    /// <summary>Where a wheel belongs.</summary>
    public static Vector3 hub(int wheel) => new(trestles[wheel] * 32 + 16, 8 * 32 + 18 + hubHeight, 0);

    static void show(DefaultStage? stage, FloorKind kind)
    {
        for (int x = raceLeft; x < raceRight; x++)
            for (int y = raceBottom; y < raceTop; y++) stage?.picture?.change(x, y, kind);
    }

    static Template thing(SpriteId sprite, float shadow) => () => StandingThings.stand(sprite.Name, sprite, shadow);
}
