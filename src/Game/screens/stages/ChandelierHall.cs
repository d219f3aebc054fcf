using static app.StandingThings;

namespace app;

/// <summary>
/// A ballroom in the mine. People danced here until the light fell: the table is laid, a chair has tipped over, and the piece of ceiling with the hook lies
/// where nobody looks. What goes round here has worn a ring into the floor.
/// </summary>
public static class ChandelierHall
{
    /// <summary>Late in the evening, so that each candle counts.</summary>
    static readonly ColorDef light = new(new(0.33f, 0.31f, 0.43f), new(0.17f, 0.12f, 0.06f), 0);

    static readonly string[] map =
    [
        "##############################################",
        "##############################################",
        "##############################################",
        "###############................###############",
        "##########..........................##########",
        "########..............................########",
        "######............C.xxxAxxx.C...........######",
        "#####.......L..D...............C..L......#####",
        "#####....................................#####",
        "####.................................xUx..####",
        "####...xPx................................####",
        "###........................................###",
        "###........................................###",
        "###........................................###",
        "###...g.................................g..###",
        "###........................................###",
        "###........................................###",
        "###........................................###",
        "###..T.....................................###",
        "###......................................T.###",
        "###........................................###",
        "###........................................###",
        "###........................................###",
        "###........................................###",
        "###........................................###",
        "###.................c.c.c..................###",
        "###.....................................C..###",
        "###..xxRx..................................###",
        "###...................p....................###",
        "####..................................D...####",
        "####...................@..................####",
        "#####...L................................#####",
        "#####................................L...#####",
        "######..................................######",
        "########..............................########",
        "##########............,,............##########",
        "###############.......,,.......###############",
        .. Enumerable.Repeat("#####################.,,.#####################", 6),
        "##############################################",
    ];

    /// <summary>Where a chandelier belongs: over the middle of the floor.</summary>
    static readonly Vector3 hook = new(0, 40, 0);

    /// <summary>The whole ring is in the picture, with the chandelier at its far end.</summary>
    static GameCamera eye() => KeeperStages.eye(2.5f, -40, 40, 78, 110);

    public static SceneObject build()
    {
        var scene = KeeperStages.arena("MineBoss", BiomeId.Gem, map, things, light, eye());
        for (int i = 0; i < 4; i++)
            scene.Get<GameManager>()!.addStageSprite(new ColorController(new SceneObject("Dance floor", scene).Add(new SpriteRenderer
            {
                Sprite = Assets.Get(ChandelierSprites.floorQuarter), Layer = SortingLayer.Floor, Order = 1, FlipX = i % 2 > 0, FlipY = i > 1,
            })));
        var field = scene.Find("Field")!;
        var lamp = Lustrel.lamp();
        lamp.SetParent(field, false);
        var boss = lamp.Get<EnemyGemBoss>()!;
        boss.onEnded = () => HungLamp.release(field, boss.position, hook);
        lamp.Active = true;
        return scene;
    }

    static readonly Dictionary<char, Template> things = new()
    {
        ['A'] = static () => tall("Table", ChandelierSprites.table, 210), ['C'] = thing(ChandelierSprites.chair, 44), ['D'] = thing(ChandelierSprites.fallenChair, 50),
        ['P'] = static () => tall("Piano", ChandelierSprites.piano, 120), ['U'] = static () => tall("Mirror", ChandelierSprites.mirror, 80),
        ['R'] = thing(ChandelierSprites.ceilingRose, 0),
    };
}
