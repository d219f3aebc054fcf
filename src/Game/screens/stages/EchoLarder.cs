using static app.StandingThings;

namespace app;

/// <summary>
/// Whatever the cave has ever swallowed was carried down here and eaten. The fire is lit, the table is laid for one, and nobody has been invited. The
/// fight has the floor between the pillars to itself.
/// </summary>
public static class EchoLarder
{
    static readonly string[] map =
    [
        .. Enumerable.Repeat("##############################################", 10),
        "########.JJK..g..........xxK.KJ...M..#########",
        "#######.K............F...xS.g..J......########",
        "#######.g........,,,,,b....xTx.....J..########",
        "######.........,,,,b,,b,,,.....g.......#######",
        "######....#..b.,,,,,k,,,,,,,,,..#......#######",
        "######..g......,,,,,,,,,,,,,,,,,.......#######",
        "######........,,,,,,,,,,,,,,,,,,,b.....#######",
        "######.........,,,,,,,,,,,,,,,,,,,..g..#######",
        "######...b.....,,,,,,,,,,,,,,,,,,k.....#######",
        "######.........,,,,,,,,,,,,,,,,,.......#######",
        "######.g..#......,,,,,,,,,,,,,..#......#######",
        "#######............,,p,,c,,,....b..g..########",
        "#######.......b......,,,,,............########",
        "########..........L...,@,..L........##########",
        "#####################xxxx#####################",
        .. Enumerable.Repeat("##############################################", 12),
    ];

    static readonly Vector3 start = new(0, 52, 0);

    static GameCamera eye() => KeeperStages.eye(1.26f, -200, 200, 0, 135);

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("CaveBoss", BiomeId.Cave, map, things, eye: eye());
        scene.Get<BgmManager>()!.IsHushed = false; // he doesn't rise first, he is hungry
        KeeperStages.stand(scene.Find("Field")!, Ogres.master(), start);
        return scene;
    }

    static readonly Dictionary<char, Template> things = new()
    {
        ['J'] = thing(ScenerySprites.jar, 26), ['K'] = thing(ScenerySprites.barrel, 30), ['S'] = thing(StokerSprites.supper, 70),
        ['F'] = StandingThings.bonfire, ['T'] = thing(ScenerySprites.table, 120), ['b'] = static () => lying(ScenerySprites.bone), ['k'] = static () => lying(ScenerySprites.skull),
    };
}
