using app.gui;

namespace app;

/// <summary>
/// Where the road rests: the camps of the regions and the grounds before their bosses. Whoever has something to say at a place stands round its
/// fire.
/// </summary>
public static class Waystations
{
    const string Seats = "123456";

    static readonly string[] map =
    [
        "#####################################",
        "#######:::::::g:::::::::::T:::#######",
        "####::T::::::::::::M::::::::::::T####",
        "###::::::g:::#.........#:::::::::::##",
        "##:::T:::::##...g...g...##:::::T:::##",
        "##::::::###...............###::g:::##",
        "##::g::##...g.....P.....g...##:::::##",
        "##:::::#..T......,,,......T..#:::::##",
        "##::T:##........,,,,,........##:::T##",
        "##::::#..g..L...,,,,,...L..g..#::::##",
        "##::::#.......1.,,,,,.2.......#::::##",
        "##::g:#.....,,,,,,C,,,,,,.....#:g::##",
        "##::::#...3....,,,,,,,....4...#::::##",
        "##::T:##.......,,,,,,,.......##::T:##",
        "##:::::#..T..5..,,,,,..6..T..#:::::##",
        "##:::::##....B..,,@,,..s.g..##:::::##",
        "##::g:::###.....,,,,,.....###:::g::##",
        "##:::::T:::###############:::::::::##",
        "###:::::::::::::g::::::::::::T::::###",
        "#####################################",
    ];

    public static IEnumerable<UniqueStageId> all =>
        Enum.GetValues<UniqueStageId>().Where(static id => id is not (UniqueStageId.None or UniqueStageId.Forest));

    public static Template of(UniqueStageId id) => () => build(id);

    static SceneObject build(UniqueStageId id)
    {
        if (CampMaps.all.ContainsKey(id)) return Camps.build(id, regionOf(id));
        var things = new Dictionary<char, Template>
        {
            ['C'] = static () => StandingThings.used(StandingThings.bonfire(), static () => GUIManager.Instance?.dispFood()),
            ['B'] = Portals.of(PortalType.Worldmap), ['P'] = wayOn(id), ['s'] = sign,
        };
        NPCId[] guests = [.. People.all.npcList.Where(one => one.message.Any(line => line.npcID == (int)id)).Select(one => one.id)];
        for (int i = 0; i < Seats.Length; i++)
            things[Seats[i]] = i < guests.Length ? Residents.of(guests[i], i % 2 == 1, (int)id) : () => new SceneObject("Nobody");
        var own = Forecourts.of(id);
        foreach (var (sign, thing) in own?.Things ?? []) things[sign] = thing;
        return PlayScenes.handMade($"UQ_{id}", GameMode.Default, regionOf(id), own?.Map ?? map, things, own?.Light);
    }

    /// <summary>To the boss, or past him where there is none yet.</summary>
    static Template wayOn(UniqueStageId id)
    {
        if (Array.Find(WorldmapResource.Data, node => node.Uniq == id) is not { isBoss: true } place) return altar;
        return Portals.of(WorldmapResource.isGuarded(place.Biome) ? PortalType.Warp : PortalType.ForceStageClear);
    }

    /// <summary>Where a camp rests, eats and goes home from.</summary>
    public static SceneObject altar() =>
        StandingThings.used(StandingThings.stand("Altar", ScenerySprites.altar, 56), static () => GUIManager.Instance?.dispPortal(null, CommonMenuKind.VillageCenter));

    /// <summary>The same words stand in every camp.</summary>
    static SceneObject sign()
    {
        const float readable = 80;
        var sign = StandingThings.stand("Sign", ScenerySprites.sign, 28);
        return StandingThings.used(sign, () => GUIManager.Instance?.showMessageMini(TextTable.getMessage(ScenarioMessageId.System_Base_Announce), static _ => { },
            () => GameManager.Instance?.primaryPlayer is { } reader && VectorMath.distance2D(reader.position, sign.Position) > readable));
    }

    static BiomeId regionOf(UniqueStageId id) => id switch
    {
        UniqueStageId.ForestBoss_Setup or UniqueStageId.Forest2 => BiomeId.Forest,
        UniqueStageId.Snow or UniqueStageId.SnowBoss_Setup => BiomeId.Snow,
        UniqueStageId.Volcano or UniqueStageId.VolcanoBoss_Setup => BiomeId.Volcano,
        UniqueStageId.Wasteland or UniqueStageId.WastelandBoss_Setup => BiomeId.Wasteland,
        UniqueStageId.MysticForest or UniqueStageId.MysticForestBoss_Setup => BiomeId.DeepForest,
        UniqueStageId.Fort or UniqueStageId.FortBoss_Setup => BiomeId.Fort,
        UniqueStageId.BattleField or UniqueStageId.BattleFieldBoss_Setup => BiomeId.BattleField,
        _ => BiomeId.RestingPlace,
    };
}
