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

    /// <summary>Enough for her, and still before the trees behind the bed.</summary>
    const float Further = 12;

    static readonly Vector3 home = new(0, 70, 0), hook = KeeperStages.hook(-446, 144);

    static readonly Dictionary<char, Template> things = new()
    {
        ['E'] = bed, ['Y'] = thing(ScenerySprites.lanternMast, 46), ['S'] = silkLamp,
    };

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("MysticForestBoss", BiomeId.DeepForest, map, things);
        var field = scene.Find("Field")!;
        darken(field, scene.Get<GameManager>()!);
        new SceneObject("Night", field).Add(new Night { Ground = scene.GetBelow<DefaultStage>(true)!.picture.renderer });
        var moth = KeeperStages.stand(field, Mashuri.moth(), home).Get<EnemyDeepForestBoss>()!;
        moth.onLetGo = () => FreedLantern.release(field, 4, moth.cog, hook);
        moth.onEnded = () => KeeperStages.placeAtEase(field, Keepers.mashuriAtEase, moth);
        return scene;
    }

    /// <summary>When the bower grows dark, nothing is left to see but what shines.</summary>
    static void darken(SceneObject thing, GameManager game)
    {
        if (thing.Name == "SilkLamp" || thing.Get<InteractableBase>() != null) return; // lamps shine, and what is hidden stays so
        if (thing.Get<Renderer>() is { } picture) game.addStageSprite(new ColorController(picture));
        foreach (var child in thing.Children) darken(child, game);
    }

    /// <summary>What is left when she has put out the rest: a little blue from above, and what shines from the hero himself.</summary>
    sealed class Night : Component
    {
        static readonly Vector3 glow = new(0.1f, 0.08f, 0.05f);

        SpriteRenderer sky = null!, pool = null!;
        Lamp wick = null!;

        public required Renderer Ground { get; init; }

        protected override void OnCreate()
        {
            sky = Keepers.pool(new SceneObject("Sky", Object) { LocalPosition = new(0, 160, 0) }, 3600, new(0.035f, 0.055f, 0.14f, 1));
            var own = new SceneObject("Wick", Object);
            (wick, pool) = (own.Add(new Lamp { Radius = 80 }), Keepers.pool(own, 130, new(0.16f, 0.12f, 0.12f, 1)));
        }

        protected override void OnLateUpdate()
        {
            if (GameManager.Instance?.primaryPlayer is { } hero) wick.Object.Position = hero.position;
            sky.Alpha = pool.Alpha = 1 - Ground.Color.X;
            wick.Color = glow * pool.Alpha;
        }
    }

    /// <summary>
    /// She is drawn as if she stood further away than she does, and so is the bed: beside a hero who stands next to it she would vanish behind it.
    /// </summary>
    static SceneObject bed()
    {
        var bed = new SceneObject("Bed");
        StandingThings.addShadow(bed, 120);
        var row = new SceneObject("row", bed) { LocalPosition = new(0, 0, Further) };
        row.Add<SortingGroup>();
        new SceneObject("picture", row) { LocalPosition = new(0, 0, -Further) }.Add(new SpriteRenderer { Sprite = Assets.Get(KeeperSprites.bed) });
        return bed;
    }

    public static SceneObject silkLamp()
    {
        var lamp = StandingThings.stand("SilkLamp", KeeperSprites.silkLamp, 30);
        new SceneObject("Light", lamp) { LocalPosition = new(0, 44, -4) }.Add(new Lamp { Radius = 80, Color = new(0.14f, 0.1f, 0.12f) });
        Keepers.pool(lamp, 210, new(0.15f, 0.18f, 0.24f, 1));
        return lamp;
    }
}
