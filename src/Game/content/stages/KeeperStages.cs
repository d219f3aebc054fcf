namespace app;

/// <summary>
/// Where the guards and the moth wait. Inner Gate: three once kept watch here; one ran, one left, and one has worn a groove into the floor. The Wrong Gate:
/// what the dark remembers of a home. Moth's Bower: somebody's bed in the wood, with the light left on.
/// </summary>
public static class KeeperStages
{
    static readonly string[]
        innerGate =
        [
            "########################################",
            "########################################",
            "########################################",
            "########################################",
            "########################################",
            "########################################",
            "########################################",
            "###########...xxxxxxGxxxxx...###########",
            "#########....L.f,,,,,,,,..L....#########",
            "#######..T.......,,,,,,.......T..#######",
            "######...R.......,,,,,,......x....######",
            "#####..........,,,,,,,,,,....W.....#####",
            "#####.........,,,,,,,,,,,,.........#####",
            "####.T.......,,,,,,,,,,,,,,.......T.####",
            "####.........,,,,,,,,,,,,,,.........####",
            "#####..........,,,,,,,,,,..........#####",
            "######..T........,,,,,,........T..######",
            "########........g.,,,,...g......########",
            "##########.......L,@,.L.......##########",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "########################################",
        ],
        wrongGate =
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
            "######..T.........,,,,...........#######",
            "########........g.,,,,...g......########",
            "##########.......L,@,.L.......##########",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "########################################",
        ],
        bower =
        [
            "########################################",
            "########################################",
            "########################################",
            "########################################",
            "########T####T########T####T############",
            "######...T......T..T......T...T.########",
            "#####..T...........xEx......T....#######",
            "####.....S......,,,,,,,,....S....T.#####",
            "####..Y.......,,,,,,,,,,,,.......g..####",
            "###..........,,,,,,,,,,,,,,.........####",
            "###.T.......,,,,,,,,,,,,,,,,.........###",
            "###......S..,,,,,,,,,,,,,,,,..S...g..###",
            "####..g......,,,,,,,,,,,,,,.......T.####",
            "####.T........,,,,,,,,,,,,..........####",
            "#####...........,,,,,,,,.....g.....#####",
            "######..T....S....,,,,....S.....T.######",
            "########........g.,,,,...g......########",
            "##########..T.....,@,....T....##########",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "#################.,,,,.#################",
            "########################################",
            "########################################",
        ];

    /// <summary>The dark has heard that daylight is warm, and overdoes it.</summary>
    static readonly ColorDef guessedLight = new(new(0.4f, 0.36f, 0.46f), new(0.23f, 0.15f, 0.07f));

    public static SceneObject buildInnerGate()
    {
        var scene = PlayScenes.handMade("FortBoss", GameMode.Boss, BiomeId.Fort, innerGate, new()
        {
            ['G'] = thing(KeeperSprites.gate, 0), ['R'] = thing(KeeperSprites.rack, 60), ['W'] = thing(KeeperSprites.watchTable, 90),
            ['f'] = thing(KeeperSprites.freshFlower, 22),
        }, eye: eye(1.45f));
        var groove = new SceneObject("Groove", scene) { LocalPosition = new(0, 40, 0) };
        groove.Add(new SpriteRenderer { Sprite = Assets.Get(KeeperSprites.groove), Layer = SortingLayer.Shadow });
        return scene;
    }

    public static SceneObject buildWrongGate() => PlayScenes.handMade("FortBoss2", GameMode.Boss, BiomeId.RestingPlace, wrongGate, new()
    {
        ['G'] = thing(KeeperSprites.wrongGate, 0), ['D'] = thing(KeeperSprites.laidTable, 130), ['P'] = thing(ScenerySprites.planter, 40),
        ['Q'] = thing(ScenerySprites.sproutingPlanter, 40), ['B'] = mirrored(ScenerySprites.blueHouse), ['H'] = mirrored(ScenerySprites.redHouse),
    }, guessedLight, eye(1.45f));

    public static SceneObject buildBower()
    {
        var scene = PlayScenes.handMade("MysticForestBoss", GameMode.Boss, BiomeId.DeepForest, bower, new()
        {
            ['E'] = thing(KeeperSprites.bed, 120), ['Y'] = thing(ScenerySprites.lanternMast, 46), ['S'] = silkLamp,
        }, eye: eye(1.45f));
        darken(scene.Find("Field")!, scene.Get<GameManager>()!);
        return scene;
    }

    /// <summary>When the bower grows dark, nothing is left to see but what shines.</summary>
    static void darken(SceneObject thing, GameManager game)
    {
        if (thing.Name == "SilkLamp") return;
        if (thing.Get<Renderer>() is { } picture) game.addStageSprite(new ColorController(picture));
        foreach (var child in thing.Children) darken(child, game);
    }

    /// <summary>The same places, where those who live there show their movements.</summary>
    public static SceneObject rehearseInnerGate() => with(buildInnerGate(), new debug.GuardRehearsal());
    public static SceneObject rehearseWrongGate() => with(buildWrongGate(), new debug.GuardRehearsal { isPair = true });
    public static SceneObject rehearseBower() => with(buildBower(), new debug.MothRehearsal());

    static SceneObject with(SceneObject scene, Component rehearsal)
    {
        new SceneObject("Rehearsal", scene).Add(rehearsal);
        return scene;
    }

    /// <summary>From so much further away than elsewhere, and held over the middle.</summary>
    static GameCamera eye(float far)
    {
        var offset = new Vector3(0, -200, -350) * far;
        return new() { Offset = offset, IsFixed = true, Xmin = -70, Xmax = 70, Ymin = offset.Y + 22, Ymax = offset.Y + 56 };
    }

    static SceneObject silkLamp()
    {
        var lamp = StandingThings.stand("SilkLamp", KeeperSprites.silkLamp, 30);
        new SceneObject("Light", lamp) { LocalPosition = new(0, 44, -4) }.Add(new Lamp { Radius = 80, Color = new(0.14f, 0.1f, 0.12f) });
        Keepers.pool(lamp, 210, new(0.15f, 0.18f, 0.24f, 1));
        return lamp;
    }

    /// <summary>The dark got the houses right, but for the sides.</summary>
    static Template mirrored(SpriteId house) => () =>
    {
        var home = StandingThings.stand(house.Name, house, 120);
        home.Get<SpriteRenderer>()!.FlipX = true;
        return home;
    };

    static Template thing(SpriteId sprite, float shadow) => () => StandingThings.stand(sprite.Name, sprite, shadow);
}
