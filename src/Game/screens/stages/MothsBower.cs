using static app.StandingThings;

namespace app;

/// <summary>Somebody's bed in the wood, with the light left on.</summary>
public static class MothsBower
{
    static readonly string[] map =
    [
        "########################################",
        "########################################",
        "########################################",
        "########################################",
        "########T####T########T####T############",
        "#########T######T##T######T###T#########",
        "#####..T...........xEx......T....#######",
        "####.....S......,,,,,,,,....S....T.#####",
        "####..Y.......,,,,,,,,,,,,.......g..####",
        "###..........,,,,,,,,,,,,,,.........####",
        "###.T.......,,,,,,,,,,,,,,,,.........###",
        "###......S..,,,,,,,,,,,,,,,,..S...g..###",
        "####..g......,,,,,,,,,,,,,,.......T.####",
        "####.T........,,,,,,,,,,,,..........####",
        "#####...........,,,,,,,,.....g.....#####",
        "######..T....S....p,,c....S.....T.######",
        "########........g.,,,,...g......########",
        "##########..T.....,@,.........##########",
        .. Enumerable.Repeat("#################.,,,,.#################", 5),
        "########################################",
        "########################################",
    ];

    static readonly Vector3 home = new(0, 70, 0), hook = KeeperStages.hook(-446, 144);

    static readonly Dictionary<char, Template> things = new()
    {
        ['E'] = thing(KeeperSprites.bed, 120), ['Y'] = thing(ScenerySprites.lanternMast, 46), ['S'] = silkLamp,
    };

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("MysticForestBoss", BiomeId.DeepForest, map, things);
        var field = scene.Find("Field")!;
        darken(field, scene.Get<GameManager>()!);
        var moth = KeeperStages.stand(field, Mashuri.moth(), home).Get<EnemyDeepForestBoss>()!;
        moth.onLetGo = () => FreedLantern.release(field, 4, moth.cog, hook);
        moth.onEnded = () => KeeperStages.rest(field, Keepers.mashuriAtEase, moth);
        return scene;
    }

    /// <summary>When the bower grows dark, nothing is left to see but what shines.</summary>
    static void darken(SceneObject thing, GameManager game)
    {
        if (thing.Name == "SilkLamp" || thing.Get<InteractableBase>() != null) return; // lamps shine, and what is hidden stays so
        if (thing.Get<Renderer>() is { } picture) game.addStageSprite(new ColorController(picture));
        foreach (var child in thing.Children) darken(child, game);
    }

    public static SceneObject silkLamp()
    {
        var lamp = StandingThings.stand("SilkLamp", KeeperSprites.silkLamp, 30);
        new SceneObject("Light", lamp) { LocalPosition = new(0, 44, -4) }.Add(new Lamp { Radius = 80, Color = new(0.14f, 0.1f, 0.12f) });
        Keepers.pool(lamp, 210, new(0.15f, 0.18f, 0.24f, 1));
        return lamp;
    }
}
