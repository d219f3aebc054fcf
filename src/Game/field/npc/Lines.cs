using static app.ProgressFlag;
using static app.ScenarioMessageId;

namespace app;

/// <summary>
/// What the people say, where, and from when on. The last line that qualifies is said, so everybody's lines stand in the order of the story, and each
/// place begins with one that always holds.
/// </summary>
static class Lines
{
    // Where somebody stands: a camp calls those who have a line with its number.
    public const int home = 0, frontier = (int)UniqueStageId.Forest, bridge = (int)UniqueStageId.ForestBoss_Setup, snow = (int)UniqueStageId.Snow,
        kettle = (int)UniqueStageId.Volcano, crater = (int)UniqueStageId.VolcanoBoss_Setup, orchard = (int)UniqueStageId.Forest2,
        kites = (int)UniqueStageId.Wasteland, strings = (int)UniqueStageId.WastelandBoss_Setup, moths = (int)UniqueStageId.MysticForest,
        fort = (int)UniqueStageId.Fort, court = (int)UniqueStageId.FortBoss_Setup, battlefield = (int)UniqueStageId.BattleField,
        castle = (int)UniqueStageId.BattleFieldBoss_Setup, end = (int)UniqueStageId.Ending;

    /// <summary>At the entrance of a dungeon, where the story has sent somebody.</summary>
    public const int cave = WorldmapResource.AtCave, ruin = WorldmapResource.AtRuin;

    static readonly Dictionary<NPCId, NPCDefine.Message[]> lines = new()
    {
        [NPCId.Riz] =
        [
            say(Earthia_Luna_04, home),
            say(Mystic_Luna_01, home, after: Mystic_Iona_01),
            say(Earthia_Luna_05, home, after: Mystic_Luna_01),
            say(Earthia_Luna_06, home, from: BattlefieldBoss_Defeated),
            say(Frontier_Luna_00, frontier),
            say(Frontier_Luna_01, frontier, from: Grassland_Open),
            say(Luna_Forest2, orchard),
            say(Luna_Snow_01, snow),
            say(Town_Luna, snow, from: Snow_Defeated),
            say(Volcano_Luna_00, kettle),
            say(Volcano_Luna_01, crater),
            say(Volcano_Luna_02, crater, from: VolcanoBoss_Defeated),
            say(Wasteland_Luna_00, kites),
            say(Mystic_Luna_00, moths),
            say(Fort_Luna_01, fort),
            say(Fort_Luna_02, fort, from: FortBoss_Defeated),
            say(Castle_Luna_00, castle),
            say(Castle_Luna_01, castle, after: Castle_Luna_00),
            say(Castle_Luna_02, castle, after: Castle_Luna_00, from: BattlefieldBoss_Defeated),
        ],
        [NPCId.Goriath] =
        [
            say(Duda_Goliath_04, home),
            say(Castle_Goriath_01, home, from: BattlefieldBoss_Defeated),
            say(Gate_Goriath, home, after: News_Gate),
            say(Frontier_Goliath_00, frontier),
            say(Frontier_Goliath_01, frontier, from: Grassland_Open),
            say(Duda_Goliath_00, bridge),
            say(Duda_Goliath_01, bridge, from: Zold_Defeated),
            say(WasterlandBoss_Goliath_00, strings),
            say(WasterlandBoss_Goliath_01, strings, from: WastelandBoss_Defeated),
            say(Ruin_Goliath, ruin),
            say(Castle_Goriath_00, castle),
            say(Ending_Goriath_00, end),
        ],
        [NPCId.Lita] =
        [
            say(Lita_Challenge, home),
            say(Blank_Lita, home, from: ChallengeOpen),
            say(Gate_Lita, home, after: News_Gate),
            say(Frontier_Rita_00, frontier),
            say(Frontier_Rita_01, frontier, from: Grassland_Cleared),
            say(Volcano_Rita_00, kettle),
            say(Cave_Rita, cave),
            say(Ending_Lita_00, end),
        ],
        [NPCId.Iona] =
        [
            say(Mystic_Iona_01, home),
            say(Castle_Iona_01, home, after: Mystic_Iona_01, from: BattlefieldBoss_Defeated),
            say(Forest_Iona_00, orchard),
            say(Castle_Iona_01, orchard, from: BattlefieldBoss_Defeated),
            say(WastelandBoss_Iona_00, strings),
            say(WastelandBoss_Iona_01, strings, from: WastelandBoss_Defeated),
            say(Mystic_Iona_00, moths),
            say(Castle_Iona_00, castle),
            say(Castle_Iona_01, castle, from: BattlefieldBoss_Defeated),
            say(Ending_Iona_00, end),
        ],
        [NPCId.Labos] =
        [
            say(Common_Labos_00, home),
            say(Fort_Labos_02, home, from: FortBoss_Defeated),
            say(WasteLand_Labos_00, kites),
            say(Fort_Labos_00, fort),
            say(Fort_Labos_02, fort, from: FortBoss_Defeated),
            say(Fort_Labos_01, court),
            say(Fort_Labos_02, court, from: FortBoss_Defeated),
            say(Castle_Labos_00, castle),
            say(Castle_Labos_01, castle, after: Castle_Labos_00),
            say(Castle_Labos_02, castle, from: BattlefieldBoss_Defeated),
            say(Ending_Labos_00, end),
            say(Ending_Labos_01, end, after: Ending_Pay),
        ],
        [NPCId.Relic] =
        [
            say(Snow_Crey_00, home),
            say(Snow_Crey_01, home, after: Snow_Crey_00),
            say(Snow_Crey_00, snow),
        ],
        [NPCId.WeaponShop] =
        [
            say(Earthia_Weapon_00, home),
            say(Weapon_Shop_00, home, after: Earthia_Weapon_00, from: Grassland_Open),
            say(Shop_Ittetu_1, home, after: Earthia_Weapon_00, from: Snow_Open),
            say(Stoker_Ittetu, home, after: Shop_Ittetu_1, from: VolcanoBoss_Defeated),
            say(Shop_Ittetu_2, home, after: Earthia_Weapon_00, from: FortBoss_Defeated),
        ],
        [NPCId.RingShop] =
        [
            say(Ring_Shop_00, home),
            say(Kite_Maren, home, after: Ring_Shop_00, from: WastelandBoss_Defeated),
            say(Earthia_Ring_00, home, from: ChallengeOpen),
            say(Gate_Maren, home, after: News_Gate),
            say(Forest_RIngshop_00, orchard),
            say(Forest_RIngshop_01, orchard, after: Forest_RIngshop_00, from: Zold_Defeated),
            say(Earthia_Ring_00, orchard, from: ChallengeOpen),
            say(Gate_Maren, orchard, after: News_Gate),
        ],
        [NPCId.SkinShop] =
        [
            say(Earthia_Skin_00, home),
            say(Skin_Shop_00, home, after: Earthia_Skin_00, from: Grassland_Open),
            say(Town_Corvin, home, after: Earthia_Skin_00, from: Snow_Defeated),
            say(Kite_Corvin, home, after: Earthia_Skin_00, from: WastelandBoss_Defeated),
        ],
        [NPCId.GeneralStore] =
        [
            say(Earthia_Repair_00, home),
            say(Hill_Hanne, home, after: Earthia_Repair_00, from: Zold_Defeated),
            say(Guess_Hanne, home, after: Mystic_Iona_01),
            say(Mystic_Repair_00, moths),
        ],
        [NPCId.WeaponShopDungeon] =
        [
            say(EquipmentShop, home),
        ],
        [NPCId.Oreshop] =
        [
            say(Snow_Material_00, snow),
            say(Snow_Material_01, snow, after: Snow_Material_00, from: Snow_Cleared),
            say(Snow_Material_00, snow, after: Town_Material),
            say(Town_Material, home),
            say(Sky_Material, home, from: BattlefieldBoss_Defeated),
        ],
        [NPCId.FoodShop] =
        [
            say(Food_Describe, home),
            say(Hill_Marga, home, after: Food_Describe, from: Zold_Defeated),
            say(Stoker_Marga, home, after: Food_Describe, from: VolcanoBoss_Defeated),
            say(Guess_Marga, home, after: Mystic_Iona_01),
        ],
        [NPCId.CommonNPC_A] = stray(CommonNPC_A, say(Frontier_NPC_00, frontier), say(Frontier_NPC_01, frontier, from: Zold_Defeated)),
        [NPCId.CommonNPC_B] = stray(CommonNPC_B, say(Forest_NPC_02, orchard)),
        [NPCId.CommonNPC_C] = stray(CommonNPC_C, say(Duda_NPC_00, bridge)),
        [NPCId.CommonNPC_D] = stray(CommonNPC_D, say(Snow_NPC_00, snow)),
        [NPCId.CommonNPC_E] = stray(CommonNPC_E, say(Volcano_NPC_00, kettle)),
        [NPCId.CommonNPC_F] = stray(CommonNPC_F, say(Wasteland_NPC_00, kites), say(Kite_Sanna, kites, from: WastelandBoss_Defeated)),
        [NPCId.CommonNPC_G] = stray(CommonNPC_G, say(Mystic_NPC_00, moths)),
        [NPCId.CommonNPC_H] = stray(CommonNPC_H, say(Fort_NPC_00, fort), say(Fort_NPC_01, fort, from: FortBoss_Defeated)),
        [NPCId.CommonNPC_I] = stray(CommonNPC_I, say(BattleField_NPC_00, battlefield), say(BattleField_NPC_01, battlefield, from: BattlefieldBoss_Defeated)),
    };

    public static NPCDefine.Message[] of(NPCId who) => lines.GetValueOrDefault(who, []);

    /// <summary>What somebody calls over to the hero who comes, while he has this line yet to say; most people wait.</summary>
    public static ScenarioMessageId call(NPCId who, ScenarioMessageId line) => (who, line) switch
    {
        (NPCId.Riz, _) => Riz_Call,
        (_, Ending_Labos_00) => Labos_Call,
        _ => None,
    };

    /// <summary>What somebody says at home, what he said where he was found, and what all of them say in the end.</summary>
    static NPCDefine.Message[] stray(ScenarioMessageId atHome, params NPCDefine.Message[] found) =>
        [say(atHome, home), .. found, say(CommonNPC_07, home, from: BattlefieldBoss_Defeated)];

    static NPCDefine.Message say(ScenarioMessageId line, int at, ScenarioMessageId after = ScenarioMessageId.None, ProgressFlag from = ProgressFlag.Default) =>
        new(line, after, from, at);
}
