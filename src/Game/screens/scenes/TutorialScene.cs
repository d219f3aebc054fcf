using app.gui;

namespace app;

/// <summary>Three clearings in the dark, one behind the other: one to wake up in, one with a brook, and one to fight in.</summary>
public static class TutorialScene
{
    static readonly string[] map =
    [
        "####################################################################################",
        "####################################################################################",
        "####################################################################################",
        "###################################################################......###########",
        "#########.....T...#################...oo....####################..T....g...T..######",
        "#######..g........g.#############.....oo..g...################....................##",
        "#####..T.............###########..T....o.....T.##############..g....L..........g..##",
        "#####.....g...........#########..g.....o........############......................##",
        "####.............g....#########........o...g....###########.......................##",
        "####.....L.,,,,,,,,,...########........o.....L..###########......c......e.........##",
        "####......@,,,,,,,,m,..########...a,,,.o.,,,d,..###########...b,,,,,,,,,,.........##",
        "####...,,,,,...,,,,,,..########..,,,,..o..,,,,.,###########..,,,,,,,,,,,,,,p......##",
        "#####..........g......##########.......o.......############...g......,,,e.........##",
        "######..g............############.....oo...g..##############......................##",
        "########.....T...g##################.ooo...##################.g.........g......#####",
        "################################################################...T....T...########",
        "####################################################################################",
        "####################################################################################",
        "####################################################################################",
    ];

    /// <summary>What the lamp says stands on the upper edge of the picture, and the hero mustn't stand behind it.</summary>
    const float HeadRoom = 80;

    /// <summary>The clearings go on to the edge of the picture, which is narrower near its lower end.</summary>
    const float SideRoom = 110;

    /// <summary>Night, but for what burns.</summary>
    static readonly ColorDef light = new(new(0.26f, 0.28f, 0.42f), new(0.04f, 0.05f, 0.08f));
    static readonly Vector3 glow = new(0.24f, 0.15f, 0.05f);

    static readonly ParticleSettings
        rising = new()
        {
            Loops = true, Rate = 0.12f, Life = (40, 70), Most = 16, Reach = new(20, 0, 0), Velocity = new(0, 0.5f, 0), Scatter = new(0.1f, 0.1f, 0),
            Size = (0.5f, 1), Sizes = [0, 1, 0], Sprites = EffectSprites.twinkles, Colors = [new(1, 0.8f, 0.4f, 1)], Shines = true,
        },
        trail = rising with { Rate = 0.2f, Reach = new(2, 0, 0), Velocity = new(0, -0.2f, 0), Sprites = [], Size = 1.6f };

    public static SceneObject build()
    {
        SceneObject moveIn = goal(), moveOut = new("MoveOut"), dodgeIn = goal(), dodgeOut = new("DodgeOut");
        SceneObject chest = Chests.chest(), exit = Portals.of(PortalType.Tutorial)();
        var enemies = new List<SceneObject>();
        var scene = PlayScenes.handMade("Tutorial", GameMode.Default, BiomeId.RestingPlace, map, new()
        {
            ['m'] = () => moveIn, ['a'] = () => moveOut, ['d'] = () => dodgeIn, ['b'] = () => dodgeOut, ['c'] = () => chest, ['p'] = () => exit,
            ['e'] = () =>
            {
                enemies.Add(new SceneObject("Enemy"));
                return enemies[^1];
            },
        }, light);
        var eye = scene.GetBelow<GameCamera>()!;
        (eye.Xmin, eye.Xmax, eye.Ymax) = (eye.Xmin - SideRoom, eye.Xmax + SideRoom, eye.Ymax + HeadRoom);
        new SceneObject("Lessons", scene).Add(new GUITutorial
        {
            MoveIn = moveIn, MoveOut = moveOut, DodgeIn = dodgeIn, DodgeOut = dodgeOut, Enemies = enemies, TutorialEnemy = Goblins.goblin,
            TBox = chest.Get<TreasureBox>()!, Exit = exit.Get<WorldPortal>()!, Chaser = spark(scene.Find("Field")!),
        });
        return scene;
    }

    /// <summary>Light on the ground: here he is to go.</summary>
    static SceneObject goal()
    {
        var goal = new SceneObject("Goal");
        var shine = new SceneObject("Shine", goal) { LocalEuler = -GameConstants.facingCamera, LocalScale = new(0.6f, 0.6f, 1) };
        shine.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Layer = SortingLayer.Shadow, Color = new(1, 0.7f, 0.3f, 0.5f), Shines = true });
        goal.Add(new Lamp { Radius = 90, Color = glow, Flickers = true });
        goal.Add(new ParticleSystem { Settings = rising, Layer = SortingLayer.Effect });
        return goal;
    }

    static TutorialChaser spark(SceneObject field)
    {
        var spark = new SceneObject("Spark", field) { LocalEuler = GameConstants.facingCamera };
        var shine = new SceneObject("Shine", spark) { LocalScale = new(0.4f, 0.4f, 1) };
        shine.Add(new SpriteRenderer
        {
            Sprite = Assets.Get(ThingSprites.glow), Color = new(1, 0.62f, 0.24f, 0.5f), Layer = SortingLayer.Effect, Shines = true,
        });
        spark.Add(new Lamp { Radius = 100, Color = glow * 0.6f, Flickers = true });
        spark.Add(new ParticleSystem { Settings = trail, Layer = SortingLayer.Effect });
        var flame = new SceneObject("Flame", spark) { LocalScale = new(0.5f, 0.5f, 1) };
        flame.Add(new SpriteRenderer { Layer = SortingLayer.Effect, Order = 1 });
        flame.Add(new Animator { Clips = Assets.Get(new SheetId(EffectSprites.flame.Sheet)).Clips }).Play(EffectSprites.flame.Name);
        return spark.Add<TutorialChaser>();
    }
}
