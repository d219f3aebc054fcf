using app.gui;
using static app.Hearths;
using static app.StandingThings;

namespace app;

/// <summary>
/// The camps of the regions. Each is drawn for itself: something to look at behind the hedge, a bed, a trade, and whoever has something to say there.
/// </summary>
public static class Camps
{
    const string Seats = "1234";

    /// <summary>It buys the last book of skills: whoever has seen the story's end can fight in new ways.</summary>
    public static int armyPay => ShopUpgrade.table.Last(static one => one is { kind: ShopUpgradeKind.Skill })!.price;

    static readonly Vector4 steam = new(1, 1, 1, 0.35f);

    /// <summary>Nobody has lit this place; it has only seen others do it.</summary>
    static readonly ColorDef guessed = new(new(0.5f, 0.52f, 0.68f), new(0.02f, 0.02f, 0.03f));

    /// <param name="wayOn">To the boss, or where a camp has its altar.</param>
    public static SceneObject build(UniqueStageId id, BiomeId region, Template wayOn)
    {
        var ground = Forecourts.of(id);
        string[] map = ground?.Map ?? CampMaps.all[id];
        var things = new Dictionary<char, Template>
        {
            ['C'] = () => usable(campfire(CampSprites.fire(region)), eat), ['P'] = wayOn, ['s'] = Waystations.sign(ScenerySprites.sign),
            ['H'] = Portals.wayOut(ground == null),
            ['D'] = () => usable(tall("Bed", CampSprites.bed(region), 70), rest),
            ['R'] = static () => house(ScenerySprites.redHouse), ['G'] = static () => house(ScenerySprites.greenHouse),
            ['B'] = static () => house(ScenerySprites.blueHouse),
            ['Z'] = static () => tall("Tent", ScenerySprites.tent, 76), ['U'] = static () => stand("Table", ScenerySprites.table, 120),
            ['J'] = trunk,
            ['N'] = static () => stand("Bench", ScenerySprites.bench, 44),
            ['E'] = () => stand("Fence", CampSprites.fence(region), 0),
            ['I'] = static () => tall("Column", ScenerySprites.column, 36), ['v'] = vent, ['k'] = static () => stand("Kite", CampSprites.kite, 0),
            ['b'] = Chests.small,
            ['Y'] = region == BiomeId.Snow ? static () => stand("Snowman", ScenerySprites.snowman, 36) : static () => tall("Door", ScenerySprites.frontDoor, 70),
        };
        NPCId[] people = [.. People.all.npcList.Where(one => one.message.Any(line => line.npcID == (int)id)).Select(one => one.id)];
        for (int i = 0; i < people.Length; i++)
        {
            var who = people[i];
            things[Seats[i]] = Residents.of(who, isRight(map, Seats[i]), (int)id, tradeOf(id, who));
        }
        foreach (var (mark, thing) in ground?.Things ?? ownThings(id, region)) things[mark] = thing;
        return PlayScenes.handMade($"UQ_{id}", GameMode.Default, region, map, things, ground != null ? ground.Light : id == UniqueStageId.Challenge ? guessed : evening);
    }

    /// <summary>What stands only there, and the trade of the place.</summary>
    static Dictionary<char, Template> ownThings(UniqueStageId id, BiomeId region) => id switch
    {
        UniqueStageId.Snow => new()
        {
            ['S'] = stall(ScenerySprites.oreStall, open<GUIOreShop>), ['O'] = seam,
        },
        UniqueStageId.Volcano => new()
        {
            ['S'] = stall(CampSprites.stand(region), eat), ['F'] = forge, ['Q'] = static () => stand("Maps", ScenerySprites.mapTable, 60),
        },
        UniqueStageId.Forest2 => new() { ['S'] = stall(ScenerySprites.ringStall, open<GUIRingShop>), ['Y'] = hive },
        UniqueStageId.Wasteland => new() { ['S'] = stall(CampSprites.stand(region), eat) },
        UniqueStageId.MysticForest => new() { ['S'] = stall(ScenerySprites.workbench, open<GUIGeneralShop>) },
        UniqueStageId.Fort or UniqueStageId.BattleField => new()
        {
            ['S'] = stall(CampSprites.stand(region), open<GUIItemShop>), ['V'] = Residents.of(NPCId.WeaponShopDungeon, opens: open<GUIItemShop>),
        },
        UniqueStageId.Ending => risenLanterns(),
        _ => [],
    };

    /// <summary>Whoever has been heard opens his stand.</summary>
    static Action? tradeOf(UniqueStageId id, NPCId who) => (id, who) switch
    {
        (UniqueStageId.Snow, NPCId.Oreshop) => SanctuaryManager.reqOres,
        (UniqueStageId.Forest2, NPCId.RingShop) => open<GUIRingShop>,
        (UniqueStageId.MysticForest, NPCId.GeneralStore) => open<GUIGeneralShop>,
        (UniqueStageId.Ending, NPCId.Labos) => giveArmyPay,
        _ => null,
    };

    /// <summary>Once, and into his purse, so that nothing is left lying there.</summary>
    static void giveArmyPay()
    {
        const int paid = (int)ScenarioMessageId.Ending_Pay;
        if (GameData.current.isMessageFlag(paid) || GameManager.Instance is not { } game) return;
        GameData.current.setMessageFlag(paid);
        GameData.current.addMoney((uint)armyPay);
        SystemManager.current.requestSaveAtRest();
        SEManager.Instance?.RequestSE(SE.preciousItem);
        game.pushBattleLog(TextTable.getMessage(paid), sign: Assets.Get(InterfaceSprites.gem));
    }

    static void eat() => GUIManager.Instance?.dispFood();
    static void rest() => GUIManager.Instance?.dispPortal(null, CommonMenuKind.Bed);

    /// <summary>People look to where the hero comes in.</summary>
    static bool isRight(string[] map, char seat) => Array.Find(map, row => row.Contains(seat)) is { } row && row.IndexOf(seat) > row.Length / 2;

    static Template stall(SpriteId picture, Action use) => () => usable(tall("Stand", picture, 90), use);

    /// <summary>Where Kobb digs: whoever gives it light may, too.</summary>
    static SceneObject seam()
    {
        var seam = stand("Seam", RegionSprites.ore, 40);
        seam.Add(new Lamp { Radius = 50, Color = new(0.05f, 0.13f, 0.18f), Flickers = true });
        seam.Add(new Mine());
        return seam;
    }

    static SceneObject vent()
    {
        var vent = new SceneObject("Steam");
        smoke(vent, 0, 4, steam);
        return vent;
    }

    static SceneObject hive()
    {
        var hive = stand("Hive", ScenerySprites.jar, 26);
        new SceneObject("Bees", hive) { LocalPosition = new(0, 20, 0) }
            .Add(new SpriteRenderer { Sprite = Assets.Get(HeroSprites.sheet.Sprite("own bees")), Sway = 2, Order = 1 });
        return hive;
    }

    /// <summary>All seven hang where they belong.</summary>
    static Dictionary<char, Template> risenLanterns()
    {
        int next = 0;
        return new() { ['I'] = static () => stand("Mast", ScenerySprites.mast, 26), ['e'] = () => Sanctuary.span(next++, true) };
    }
}
