namespace app;

/// <summary>
/// Whatever the cave has ever swallowed was carried down here and eaten. The fire is lit, the table is laid for one, and nobody has been invited. The
/// fight has the floor between the pillars to itself.
/// </summary>
public static class EchoLarder
{
    static readonly string[] map =
    [
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "########.JJK..g............K.KJ...M..#########",
        "#######.K....xS...xxF.....g....J......########",
        "#######.g.........,,,,.............J..########",
        "######..........,,,,,,,,,......g.......#######",
        "######....#...,,,,,,,,,,,,,,....#......#######",
        "######..g....,,,,,,,,,,,,,,,,..........#######",
        "######......,,,,,,,,,,,,,,,,,,.........#######",
        "######......,,,,,,,,,,,,,,,,,,......g..#######",
        "######......,,,,,,,,,,,,,,,,,,.........#######",
        "######.......,,,,,,,,,,,,,,,,..........#######",
        "######.g..#...,,,,,,,,,,,,,,....#......#######",
        "#######.........,,,,,p,,c,.........g..########",
        "#######...........,,,,,,..............########",
        "########..........L,,,,@,,,L........##########",
        "#####################xxxx#####################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
        "##############################################",
    ];

    static readonly Vector3 start = new(0, 80, 0);

    static GameCamera eye()
    {
        Vector3 offset = new(0, -300, -525);
        return new() { Offset = offset, IsFixed = true, Xmin = -110, Xmax = 110, Ymin = offset.Y + 20, Ymax = offset.Y + 80 };
    }

    public static SceneObject build()
    {
        var scene = PlayScenes.handMade("CaveBoss", GameMode.Boss, BiomeId.Cave, map, things, eye: eye(), music: [Music.boss, Music.victory]);
        var glutton = Ogres.master();
        glutton.SetParent(scene.Find("Field")!, false);
        glutton.Get<EnemyOgre>()!.warp(start);
        glutton.Active = true;
        return scene;
    }

    static readonly Dictionary<char, Template> things = new()
    {
        ['J'] = thing(ScenerySprites.jar, 26), ['K'] = thing(ScenerySprites.barrel, 30), ['S'] = thing(StokerSprites.supper, 70),
        ['F'] = StandingThings.bonfire, ['p'] = Portals.of(PortalType.Hidden), ['c'] = Chests.hidden,
    };

    static Template thing(SpriteId sprite, float shadow) => () => StandingThings.stand(sprite.Name, sprite, shadow);
}
