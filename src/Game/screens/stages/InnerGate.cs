using static app.StandingThings;

namespace app;

/// <summary>Three once kept watch here; one ran, one left, and one has worn a groove into the floor.</summary>
public static class InnerGate
{
    static readonly string[] map =
    [
        .. Enumerable.Repeat("########################################", 7),
        "##############xxxxxxGxxxxx##############",
        "#########....L.f,,,,,,,,..L..Y.#########",
        "#######..T.......,,,,,,.......T..#######",
        "######...R.......,,,,,,......x....######",
        "#####..........,,,,,,,,,,...xWx....#####",
        "#####.........,,,,,,,,,,,,.........#####",
        "####T........,,,,,,,,,,,,,,........T####",
        "####.........,,,,,,,,,,,,,,.........####",
        "#####..........,,,,,,,,,,..........#####",
        "######..T........,p,,c,........T..######",
        "########........g.,,,,...g......########",
        "##########.......L,@,.L.......##########",
        .. Enumerable.Repeat("#################.,,,,.#################", 5),
        "########################################",
    ];

    static readonly Vector3 post = new(0, 100, 0), hook = KeeperStages.hook(290, 144);

    static readonly Dictionary<char, Template> things = new()
    {
        ['G'] = thing(KeeperSprites.gate, 0), ['R'] = thing(KeeperSprites.rack, 60),
        ['W'] = thing(KeeperSprites.watchTable, 90), ['f'] = thing(KeeperSprites.freshFlower, 22),
        ['Y'] = thing(ScenerySprites.lanternMast, 46),
    };

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("FortBoss", BiomeId.Fort, map, things);
        var field = scene.Find("Field")!;
        var groove = new SceneObject("Groove", scene) { LocalPosition = new(0, 40, 0) };
        var worn = groove.Add(new SpriteRenderer { Sprite = Assets.Get(KeeperSprites.groove), Layer = SortingLayer.Shadow });
        scene.Get<GameManager>()!.addStageSprite(new ColorController(worn)); // or its rims would shine when the floor grows dark
        var machir = KeeperStages.stand(field, Machir.alone(), post).Get<EnemyDarkKnight>()!;
        machir.onLetGo = () => FreedLantern.release(field, 5, machir.position + GameConstants.upright * 62, hook);
        machir.onEnded = () => KeeperStages.placeAtEase(field, Keepers.machirAtEase, machir);
        return scene;
    }
}
