using static app.StandingThings;

namespace app;

/// <summary>
/// Somebody lived in this hill until it got up: the garden, the fence that it stepped through, the front door, and the post of the lantern that it
/// caught are still there. The fight has the ground between the arch and the fence to itself; the hill stands in the gap.
/// </summary>
public static class ZoldHill
{
    static readonly string[] map =
    [
        "..........Tg...g.....g.............................g............",
        "..........Tg.g.............g............................g.......",
        ".......................................g.......g........g.......",
        "...........g...........g....T...................................",
        "............................T.........T...................g.....",
        ".......................T..................T..............TTg....",
        "....................T.........................T...........T.....",
        ".........T....T..........,,,,,,,,,,,,,,........................T",
        "......................,,,,,,,,,,,,,,,,,,,,.........T............",
        "...........T........,,,,,,,,oooooooo,,,,,,,,....g.....g....g....",
        "....................,,,,,,,oooooooooo,,,,,,,.............T......",
        ".............T......,,,,,oooooooooooooo,,,,,......T.............",
        "......TT........g....,,,,oooooooooooooo,,,,....g...........T....",
        ".........FFFFFFFFFFFFFFFFFFoooooooooo:FFFFFFFFFFFFFFFFF.........",
        ".........##...................,,,,...................##....g..g.",
        ".........###...J.xDx.K.....,,,,,,,,,,.......M.......###......g..",
        ".T.......###T......,,,,,,,,,,,,,,,,,,,....g.......T.###...T.....",
        ".....g....###............,,,,,,,,,,,,,,............###T.........",
        "..........###.......g....,,,,,,,,,,,,,,.....g......###..........",
        ".........T.###.PQ........,,,,,,,,,,,,,,.........Wx###......T..T.",
        "...........###g...........,,,,,,,,,,,,............###....T......",
        "............###.PQ.....g....,,,p,c,,.............###..........g.",
        "..T....T....###......g.........,,..........g.....###............",
        "..T..........###.T.............,,.............T.###.............",
        ".............#####.......g..L..,@..L...g......#####.............",
        "..........gg..################x,ax################............g.",
        "..g........g...g###############,,###############................",
        ".....................g...g..##FFFF##............................",
        ".....g..................g....#.,,.#....................g..g.....",
        "..g......................g.....,,................g..............",
        "...............................,,...............................",
        ".............g..g..............,,...............................",
        ".......................g.......,,.......g.......................",
        "............T.....g............,,............g.................g",
        ".............T...g.T...........,,...............................",
        "...........g....g..............,,.g.....g.......................",
        "....T.g.....................T..,,...........g.................g.",
        "................g..........g...,,............................Tg.",
        "....T.......T.g....g........g..,,...............................",
        ".g.................g...........,,..................g............",
        "......T.....g....g.......g.....,,...............................",
        "...T...........................,,.......................T.......",
        "............gg.................,,..........g.....g...g..........",
    ];

    /// <summary>In cells.</summary>
    const float HalfHill = 6;

    static readonly CustomTile earth = new() { Floor = FloorKind.Way }, underHill = new() { Attribute = TileAttribute.Wall, Floor = FloorKind.Way };

    static readonly Vector3 hook = KeeperStages.hook(386, 208);

    /// <summary>From further away than elsewhere, and held so that the whole hill and the ground before it stay in the picture.</summary>
    static GameCamera eye() => KeeperStages.eye(1.7f, -150, 150, 150, 172);

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("GlasslandBoss", BiomeId.Forest, map, things, eye: eye());
        var field = scene.Find("Field")!;
        closeFence(field, 176);
        var hill = Glinarz.hill();
        hill.SetParent(field, false);
        var golem = hill.Get<EnemyGolemBoss>()!;
        golem.onLetGo = () =>
        {
            fillHollow();
            closeFence(field, -144, -112, 112, 144); // up to the sleeping hill
            FreedLantern.release(field, 0, golem.position + GameConstants.upright * 54, hook);
        };
        golem.onEnded = () => put(GlinarzLooks.asleep(), field, golem.Bed);
        hill.Active = true;
        return scene;
    }

    /// <summary>Where the hollow reaches the fence, no sign of the map can: it would lie on the hollow's ground.</summary>
    static void closeFence(SceneObject field, params ReadOnlySpan<float> places)
    {
        const float row = 272;
        foreach (float place in places) put(things['F'](), field, new(place, row, 0));
    }

    /// <summary>The hill sinks back into the hollow that it got up from, while dust hides the ground, and nobody can fall there any more.</summary>
    static void fillHollow()
    {
        if (GameManager.Instance is not { CustomStage: { } stage } game) return;
        foreach (var player in game.players)
            if (player.Exists() && player.isOverPit) player.setState(PlayerStateId.Fall); // he was rolling, and the hill would shut him in
        var (left, bottom, right, top) = stage.tile.cellBounds;
        for (int x = left; x < right; x++)
            for (int y = bottom; y < top; y++)
                if (stage.tile.getAttribute(x, y) == TileAttribute.Fall) stage.change(x, y, Math.Abs(x + 0.5f) < HalfHill ? underHill : earth);
    }

    static readonly Dictionary<char, Template> things = new()
    {
        ['D'] = static () => StandingThings.tall("Door", ScenerySprites.frontDoor, 76),
        ['M'] = thing(ScenerySprites.lanternMast, 46), ['a'] = static () => StandingThings.tall("Arch", ScenerySprites.roseArch, 0),
        ['F'] = thing(ScenerySprites.fieldFence, 30), ['P'] = thing(ScenerySprites.planter, 40), ['Q'] = thing(ScenerySprites.sproutingPlanter, 40),
        ['W'] = static () => StandingThings.tall("Well", ScenerySprites.well, 56), ['K'] = thing(ScenerySprites.barrel, 30), ['J'] = thing(ScenerySprites.jar, 26),
    };
}
