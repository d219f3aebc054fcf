using static app.StandingThings;

namespace app;

/// <summary>What the dark remembers of a home. Its two guards stand on either side of whoever comes.</summary>
public static class WrongGate
{
    static readonly string[] map =
    [
        .. Enumerable.Repeat("########################################", 7),
        "##############xxxxxxGxxxxx##############",
        "######...xBxL...,,,,,,,,...LxHx...######",
        "#####............,,,,,,............#####",
        "####......,,,,,,,,,,,,,,,,,,,......g####",
        "####.PQ.......,,,,,,,,,,,,.......PQ.####",
        "###.........,,,,,,,,,,,,,,,,.........###",
        "###.........,,,,,,,,,,,,,,,,.........###",
        "####....g.....,,,,,,,,,,,,..........####",
        "#####...........,,,,,,,,..xxDx.....#####",
        "######..T.........p,,c...........#######",
        "########........g.,,,,...g......########",
        "##########.......L,@,.L.......##########",
        .. Enumerable.Repeat("#################.,,,,.#################", 5),
        "########################################",
    ];

    // On those halves of their tiles from which their way to the hero leads inwards, or they would turn their backs on him first.
    static readonly Vector3 left = new(-126, 70, 0), right = new(126, 70, 0), gate = new(16, 176, 0);

    static readonly Vector4 flame = new(1, 0.7f, 0.3f, 0.6f);

    /// <summary>On either side of the gate.</summary>
    static readonly float[] lamps = [-106, 106];

    /// <summary>The dark has heard that daylight is warm, and overdoes it.</summary>
    public static readonly ColorDef guessedLight = new(new(0.4f, 0.36f, 0.46f), new(0.23f, 0.15f, 0.07f));

    static readonly Dictionary<char, Template> things = new()
    {
        ['G'] = thing(KeeperSprites.wrongGate, 0), ['D'] = static () => tall("Table", KeeperSprites.laidTable, 130),
        ['P'] = thing(ScenerySprites.planter, 40), ['Q'] = thing(ScenerySprites.sproutingPlanter, 40),
        ['B'] = mirrored(ScenerySprites.blueHouse), ['H'] = mirrored(ScenerySprites.redHouse),
    };

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("FortBoss2", BiomeId.RestingPlace, map, things, guessedLight);
        var field = scene.Find("Field")!;
        var dolu = KeeperStages.stand(field, Dolu.guard(), left).Get<EnemyDarkKnightB>()!;
        var machir = KeeperStages.stand(field, Machir.partner(), right, false).Get<EnemyDarkKnight>()!;
        (dolu.Buddy, machir.Buddy) = (machir, dolu);
        dolu.onEnded = machir.onEnded = () =>
        {
            if (!dolu.holdsFight && !machir.holdsFight) restoreHome(field); // or the other one still falls
        };
        return scene;
    }

    /// <summary>Somebody has got past them, and the two stand together. The lamps of the gate burn, and the light is that of home.</summary>
    static void restoreHome(SceneObject field)
    {
        KeeperStages.placeAtEase(field, Keepers.doluAtEase(), left / 2, false);
        KeeperStages.placeAtEase(field, Keepers.machirAtEase(), right / 2, true);
        foreach (float side in lamps)
        {
            var lamp = new SceneObject("GateLamp", field) { LocalPosition = new Vector3(gate.X + side, gate.Y, 0) + GameConstants.upright * 122, Active = true };
            lamp.SetWorldEuler(GameConstants.facingCamera);
            lamp.Add(new Lamp { Radius = 150, Color = new(0.3f, 0.19f, 0.07f), Flickers = true });
            lamp.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Layer = SortingLayer.Effect, Shines = true, Color = flame });
        }
        KeeperStages.dawn(field, Regions.make(new WMData { Biome = BiomeId.RestingPlace }).LightingDef!);
    }

    /// <summary>The dark got the houses right, but for the sides.</summary>
    public static Template mirrored(SpriteId house) => () =>
    {
        var home = StandingThings.stand(house.Name, house, 120);
        home.Get<SpriteRenderer>()!.FlipX = true;
        return home;
    };
}
