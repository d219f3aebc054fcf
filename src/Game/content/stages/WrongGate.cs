namespace app;

/// <summary>What the dark remembers of a home. Its two guards stand on either side of whoever comes.</summary>
public static class WrongGate
{
    static readonly string[] map =
    [
        "########################################",
        "########################################",
        "########################################",
        "########################################",
        "########################################",
        "########################################",
        "########################################",
        "#######....T..xxxxxxGxxxxx..T....#######",
        "######.......L..,,,,,,,,..L.......######",
        "#####.....xBx....,,,,,,....xHx.....#####",
        "####......,,,,,,,,,,,,,,,,,,,......g####",
        "####.PQ.......,,,,,,,,,,,,.......PQ.####",
        "###.........,,,,,,,,,,,,,,,,.........###",
        "###.........,,,,,,,,,,,,,,,,.........###",
        "####....g.....,,,,,,,,,,,,..........####",
        "#####...........,,,,,,,,..xxDx.....#####",
        "######..T.........p,,c...........#######",
        "########........g.,,,,...g......########",
        "##########.......L,@,.L.......##########",
        "#################.,,,,.#################",
        "#################.,,,,.#################",
        "#################.,,,,.#################",
        "#################.,,,,.#################",
        "#################.,,,,.#################",
        "########################################",
    ];

    static readonly Vector3 left = new(-130, 70, 0), right = new(130, 70, 0);

    /// <summary>The dark has heard that daylight is warm, and overdoes it.</summary>
    static readonly ColorDef guessedLight = new(new(0.4f, 0.36f, 0.46f), new(0.23f, 0.15f, 0.07f));

    static readonly Dictionary<char, Template> things = new()
    {
        ['G'] = KeeperStages.thing(KeeperSprites.wrongGate, 0), ['D'] = KeeperStages.thing(KeeperSprites.laidTable, 130),
        ['P'] = KeeperStages.thing(ScenerySprites.planter, 40), ['Q'] = KeeperStages.thing(ScenerySprites.sproutingPlanter, 40),
        ['B'] = mirrored(ScenerySprites.blueHouse), ['H'] = mirrored(ScenerySprites.redHouse),
        ['p'] = Portals.of(PortalType.Hidden), ['c'] = Chests.hidden,
    };

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("FortBoss2", BiomeId.RestingPlace, map, things, guessedLight);
        var field = scene.Find("Field")!;
        var dolu = KeeperStages.stand(field, Dolu.guard(), left).Get<EnemyDarkKnightB>()!;
        var machir = KeeperStages.stand(field, Machir.partner(), right, false).Get<EnemyDarkKnight>()!;
        (dolu.Buddy, machir.Buddy) = (machir, dolu);
        return scene;
    }

    /// <summary>The dark got the houses right, but for the sides.</summary>
    static Template mirrored(SpriteId house) => () =>
    {
        var home = StandingThings.stand(house.Name, house, 120);
        home.Get<SpriteRenderer>()!.FlipX = true;
        return home;
    };
}
