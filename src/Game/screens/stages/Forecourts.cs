using static app.StandingThings;

namespace app;

/// <summary>Grounds before a boss that look like nowhere else: how they are drawn, with the signs of <see cref="Camps"/>, and in which light.</summary>
public sealed record Forecourt(string[] Map, Dictionary<char, Template> Things, ColorDef? Light = null);

/// <summary>
/// Where the road ends before each Keeper. In the inner court there is everything that a watch of three needs, and one who still waters the flower; behind the
/// last lit window nobody is at home; and in the end a table is laid, and nobody sits there.
/// </summary>
public static class Forecourts
{
    static readonly Dictionary<UniqueStageId, Forecourt> all = new()
    {
        [UniqueStageId.ForestBoss_Setup] = new(TollBridge.map, TollBridge.things),
        [UniqueStageId.SnowBoss_Setup] = new(GroundMaps.frozenMill, []),
        [UniqueStageId.VolcanoBoss_Setup] = new(GroundMaps.craterStair, new()
        {
            ['R'] = thing(StokerSprites.railing, 30), ['K'] = thing(StokerSprites.coals, 84), ['W'] = thing(StokerSprites.barrow, 60),
        }),
        [UniqueStageId.WastelandBoss_Setup] = new(GroundMaps.looseStrings, new()
        {
            ['W'] = static () => tall("Reel", KiteSprites.reel, 130), ['l'] = static () => tall("Line", KiteSprites.line, 0),
            ['B'] = thing(KiteSprites.basket, 50),
        }),
        [UniqueStageId.BattleFieldBoss_Setup] = new(GroundMaps.castleYard, []),
        [UniqueStageId.FortBoss_Setup] = new(GroundMaps.innerCourt, new()
        {
            ['R'] = thing(KeeperSprites.rack, 60), ['W'] = thing(KeeperSprites.watchTable, 90),
            ['f'] = thing(KeeperSprites.freshFlower, 22),
        }),
        [UniqueStageId.MysticForestBoss_Setup] = new(GroundMaps.lastWindow, new() { ['W'] = litHouse, ['S'] = MothsBower.silkLamp }),
        [UniqueStageId.FortBoss2_Setup] = new(GroundMaps.laidTable, new()
        {
            ['R'] = WrongGate.mirrored(ScenerySprites.redHouse), ['B'] = WrongGate.mirrored(ScenerySprites.blueHouse),
            ['U'] = static () => tall("Table", KeeperSprites.laidTable, 130),
        }, WrongGate.guessedLight),
    };

    public static Forecourt? of(UniqueStageId place) => all.GetValueOrDefault(place);

    static SceneObject litHouse()
    {
        var house = tall("LastWindow", ScenerySprites.blueHouse, 120);
        new SceneObject("Window", house) { LocalPosition = new(0, 30, -6) }.Add(new Lamp { Radius = 150, Color = new(0.34f, 0.2f, 0.07f), Flickers = true });
        Keepers.pool(house, 240, new(0.4f, 0.26f, 0.12f, 1));
        return house;
    }
}
