using static app.Hearths;
using static app.StandingThings;

namespace app;

/// <summary>Breather's Green: a few carts and houses round a fire, a pond, and somebody who offers second helpings.</summary>
public static class BreathersGreen
{
    static readonly string[] map =
    [
        "########################################",
        "############........####################",
        "#########..xxx..T.......xxx..###########",
        "#######....xRx....,,....xBx....#########",
        "######..T....,,...,,...,,...T...########",
        "#####.g......,,,,,,,,,,,,.......g.######",
        "#####..........,,,,,,,,........xFx.#####",
        "####..EE.EE....,,,,,,,,..........,..####",
        "####..PQ.PP...,,,,,,,,,,..L..,,,,,..####",
        "####..PP.QP..,,,,N..N,,,,,,O,,,,....####",
        "####..EE.EE..,,,,....,,,,,,,,,..xAx.####",
        "###..........,,,,..C..Y,,,,,.....,..####",
        "###..=====..,,,,,....,,,,,,,,,,,,,...###",
        "###.=======.,,,,,N..N,,,,,,,,........###",
        "###====w====,,,,,,,,,,,,,,...W...g...###",
        "###=========.U,,,,,,,,,,.........KK..###",
        "###==========..L,,,,,,L.....T....KJ..###",
        "####========..N..,,,,...........xxx..###",
        "####..=====......,,,,......,,,,,xGx.####",
        "#####.......T...,,,,,,,,,,,,,..,,..#####",
        "#####..Z...g....,,,,,,,,,..........#####",
        "######.....N...V.,,.s........T..########",
        "########.........,,...N..Z....##########",
        "###########..T...,,I.T...g..############",
        "##############.H.,,...##################",
        "################.,@.####################",
        "##############...,,...##################",
    ];

    public static SceneObject build() => PlayScenes.handMade("UQ_Forest", GameMode.Default, BiomeId.RestingPlace, map, new()
    {
        ['R'] = static () => house(ScenerySprites.redHouse), ['B'] = static () => house(ScenerySprites.blueHouse),
        ['G'] = static () => house(ScenerySprites.greenHouse),
        ['F'] = static () => tall("FoodStall", ScenerySprites.foodStall, 80), ['A'] = static () => tall("ArmsStall", ScenerySprites.armsStall, 80),
        ['W'] = static () => tall("Well", ScenerySprites.well, 56),
        ['K'] = thing(ScenerySprites.barrel, 30), ['J'] = thing(ScenerySprites.jar, 26), ['N'] = thing(ScenerySprites.bench, 44),
        ['Y'] = resident(NPCId.Riz), ['I'] = resident(NPCId.Lita), ['O'] = resident(NPCId.Goriath),
        ['U'] = resident(NPCId.CommonNPC_A),
        ['Z'] = static () => tall("Tent", ScenerySprites.tent, 76), ['E'] = thing(ScenerySprites.fence, 30), ['P'] = thing(ScenerySprites.planter, 40),
        ['Q'] = thing(ScenerySprites.sproutingPlanter, 40), ['V'] = VillageTreasure.build, ['s'] = Waystations.sign(ScenerySprites.sign), ['H'] = Portals.wayOut(true),
        ['C'] = static () => StandingThings.usable(StandingThings.bonfire(), static () => GUIManager.Instance?.dispFood()),
    }, evening);

    static Template resident(NPCId who) => Residents.of(who, true, (int)UniqueStageId.Forest);
}
