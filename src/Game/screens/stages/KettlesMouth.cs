using static app.StandingThings;

namespace app;

/// <summary>
/// A stoker lived in this crater until he climbed into his stove: the bed is made, the supper is cold, and the kettle on the vent has whistled ever
/// since. The fight has the ground between the gate and the railing to itself; there is fire all round.
/// </summary>
public static class KettlesMouth
{
    static readonly string[] map =
    [
        .. Enumerable.Repeat("##############################################", 5),
        "#######===================================####",
        "####========================....==========####",
        "####========...============......=========####",
        "####=====..........======........=========####",
        "####===.....xB..xS........CxW..........===####",
        "####====..RRRRRRRRRRRRRRRRRRRRRRRRRR.=====####",
        "####====.O...........P,,,,..........O.====####",
        "####====.O........,,,,,,,,,,........O.====####",
        "####====.O......,,,,,,,,,,,,,,...xKxO.====####",
        "####====.O..g.,,,,,,,,,,,,,,,,,,....O.====####",
        "####====.O...,,,,,,,,,,,,,,,,,,,,...O.====####",
        "####====.O...,,,,,,,,,,,,,,,,,,,,...O.====####",
        "####====.O...,,,,,,,,,,,,,,,,,,,,g..O.====####",
        "####====.O...,,,,,,,,,,,,,,,,,,,,...O.====####",
        "####====.O...,,,,,,,,,,,,,,,,,,,,...O.====####",
        "####====.O.g..,,,,,,,,,,,,,,,,,,....O.====####",
        "####====.O.....,,,,,,p,,c,,,,,,.....O.====####",
        "####====.O.......,,,,,,,,,,,,..g....O.====####",
        "####====.O........L,,,,@,,,L........O.====####",
        "#####################xRRx#####################",
        .. Enumerable.Repeat("#####################.,,.#####################", 5),
        .. Enumerable.Repeat("##############################################", 7),
    ];

    /// <summary>Held so that he, his charge and both ends of it are in one picture.</summary>
    static GameCamera eye() => KeeperStages.eye(1.7f, -70, 70, 88, 112);

    static readonly Vector3 start = new(0, 96, 0), hook = KeeperStages.hook(-62, 240);

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("VolcanoBoss", BiomeId.Volcano, map, things, eye: eye());
        var field = scene.Find("Field")!;
        var boss = KeeperStages.stand(field, Flaymer.stoker(), start).Get<EnemyVolcanoBoss>()!;
        boss.onLetGo = () => FreedLantern.release(field, 2, boss.position + GameConstants.upright * 74, hook);
        boss.onEnded = () => StandingThings.put(FlaymerLooks.asleep(), field, boss.position);
        return scene;
    }

    static readonly Dictionary<char, Template> things = new()
    {
        ['R'] = thing(StokerSprites.railing, 30), ['C'] = thing(StokerSprites.coals, 84), ['B'] = thing(StokerSprites.bed, 80),
        ['S'] = thing(StokerSprites.supper, 70), ['W'] = thing(StokerSprites.barrow, 60), ['P'] = thing(ScenerySprites.lanternMast, 46),
        ['O'] = thing(RegionSprites.breakable(RegionSprites.volcano, 0), 36), ['K'] = kettle,
    };

    static SceneObject kettle()
    {
        var kettle = moving("Kettle", StokerSprites.kettle, 170);
        kettle.Add(new SpriteTransparency { Across = (-60, 60), Behind = (0, 100) });
        kettle.Add(new Lamp { Radius = 130, Color = new(0.2f, 0.1f, 0.04f), Flickers = true });
        return kettle;
    }
}
