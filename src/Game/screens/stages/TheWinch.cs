using static app.StandingThings;

namespace app;

/// <summary>
/// The tower that pulled up the lanterns, at the edge of the battlefield. Both camps had laid their tables in front of it, and one kettle between
/// them. The fight has the ground between the tables to itself; the tower stands astride its shaft, and behind it there is nothing.
/// </summary>
public static class TheWinch
{
    static readonly CustomTile deep = new() { Attribute = TileAttribute.NoFall, Floor = FloorKind.Pit },
        underFoot = new() { Attribute = TileAttribute.Wall, Floor = FloorKind.Field };

    static readonly string[] map =
    [
        .. Enumerable.Repeat("##############################################", 9),
        "##############xTxPxxxxxxxxxxPxTx##############",
        "###########B....xxxxxoooo.xxxx....R###########",
        "##########....g......oooo...........##########",
        "#########............,,,,............#########",
        "#########..xSx....,,,,,,,,,,....xUx..#########",
        "#########........,,,,,,,,,,,,......g.#########",
        "#########.g.....,,,,,,,,,,,,,,.......#########",
        "#########.......,,,,,,,,,,,,,,....K..#########",
        "#########..xNx..c,,,p,,,,c,,,,.......#########",
        "#########........,,,,,,,,,,,,......g.#########",
        "##########........,,,,,,,,,,....CC..##########",
        "###########..g.......,,@,.....g....###########",
        "####################L.,,.L####################",
        .. Enumerable.Repeat("#####################.,,.#####################", 9),
        .. Enumerable.Repeat("##############################################", 6),
    ];

    /// <summary>From still further away than the other arenas: the wheel stays in the picture.</summary>
    static GameCamera eye() => KeeperStages.eye(2.13f, -70, 70, 240, 262);

    /// <summary>Over the winch that the tower has become.</summary>
    static readonly Vector3 hook = new Vector3(0, 262, 0) + GameConstants.upright * 196;

    public static SceneObject build()
    {
        var region = RegionSprites.battlefield;
        var scene = PlayScenes.handMade("BattleFieldBoss", GameMode.Boss, BiomeId.BattleField, map, new()
        {
            ['S'] = static () => tall("RedTable", JudarlSprites.redSupper, 130), ['U'] = static () => tall("BlueTable", JudarlSprites.blueSupper, 130),
            ['K'] = thing(JudarlSprites.kettle, 60),
            ['N'] = static () => tall("Lantern", JudarlSprites.fallenLantern, 120), ['P'] = thing(JudarlSprites.bollard, 56), ['C'] = thing(RegionSprites.box(region), 34),
            ['R'] = banner(region, 2), ['B'] = banner(region, 3), ['c'] = Chests.awaited,
        }, eye: eye(), music: [Music.boss, Music.ending]);
        // Nobody falls into the shaft in the middle of a fight.
        var tiles = scene.GetBelow<Tilemap>(true)!;
        for (int x = -2; x < 2; x++)
            for (int y = 7; y < 9; y++) tiles.setTile(x, y, deep);
        tiles.setTile(2, 8, underFoot);

        // Whoever cut the line left the end where it fell.
        var line = StandingThings.stand("Line", JudarlSprites.cutLine, 0);
        line.Get<SpriteRenderer>()!.Layer = SortingLayer.Shadow;
        line.SetParent(scene, false);
        (line.Position, line.Active) = (new(-196, 205, 0), true);

        var field = scene.Find("Field")!;
        var tower = Judarl.tower();
        tower.SetParent(field, false);
        var boss = tower.Get<EnemySentinelBoss>()!;
        var chests = new List<TreasureBox>(); // one of each camp
        scene.GetAllBelow(chests, true);
        boss.onLetGo = () =>
        {
            FreedLantern.release(field, 6, boss.HeadCore.cog, hook, 1.8f);
            chests.ForEach(static chest => chest.show());
            if (GameManager.stageData is not { isGuess: true }) KeeperStages.dawn(field, day);
        };
        boss.onEnded = () => KeeperStages.fadeIn(KeeperStages.stand(field, JudarlLooks.asleep(), boss.position), EnemySentinelBoss.PaintFrames);
        tower.Active = true;
        return scene;
    }

    /// <summary>The sky that the greatest lantern brings back.</summary>
    static readonly ColorDef day = new(new(0.66f, 0.72f, 0.8f), new(0.34f, 0.3f, 0.2f));

    static Template banner(SheetId region, int kind) => () => StandingThings.plant(RegionSprites.trees(Assets.Get(region))[kind], true);
}
