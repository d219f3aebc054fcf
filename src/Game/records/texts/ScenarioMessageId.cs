namespace app;

/// <summary>The rows of the table "Message". Saved games keep one bit for each row that was read, so the numbers never change.</summary>
public enum ScenarioMessageId
{
    None = 0,

    // Opening
    Opening_00 = 1, Opening_01 = 46, Opening_02 = 70,

    // First steps
    Tutorial_00 = 116, Tutorial_01 = 117, Tutorial_02 = 118, Tutorial_03 = 119, Tutorial_04 = 120, Tutorial_05 = 121, Tutorial_06 = 122,
    Tutorial_07 = 123, Tutorial_08 = 124, Tutorial_09 = 125, Tutorial_10 = 126, Tutorial_11 = 127, Tutorial_12 = 128, Tutorial_13 = 132,
    Tutorial_14 = 133, Tutorial_15 = 134, Tutorial_16 = 135, Tutorial_17 = 136,

    // The Sanctuary
    Earthia_Luna_04 = 38, Mystic_Luna_01 = 74, Earthia_Luna_05 = 39, Earthia_Luna_06 = 21, Duda_Goliath_04 = 50, Castle_Goriath_01 = 44,
    Snow_Crey_01 = 107, Common_Labos_00 = 48, Fort_Labos_02 = 85, Mystic_Iona_01 = 49, Lita_Challenge = 115, Earthia_Weapon_00 = 35,
    Weapon_Shop_00 = 32, Shop_Ittetu_1 = 52, Shop_Ittetu_2 = 53, Ring_Shop_00 = 31, Earthia_Ring_00 = 36, Earthia_Skin_00 = 41, Skin_Shop_00 = 33,
    Earthia_Repair_00 = 40, Food_Describe = 159, SystemMessage_Alter = 14, System_Base_Announce = 110,

    // What they say there of the last Keeper who has let go, and of the hero's secret
    Hill_Hanne = 220, Hill_Marga = 221, Town_Corvin = 222, Stoker_Marga = 223, Stoker_Ittetu = 224, Kite_Corvin = 225,
    Kite_Maren = 226, Guess_Hanne = 227, Guess_Marga = 228, Town_Material = 233,

    // ... of the lanterns that hang again, and of those who came back through the last gate
    Gate_Goriath = 209, Gate_Lita = 210, News_Gate = 211, Sky_Material = 214,

    // The Frontier, the orchard, Duda
    Frontier_Luna_00 = 2, Frontier_Luna_01 = 3, Frontier_Rita_00 = 71, Frontier_Rita_01 = 72, Frontier_Goliath_00 = 4, Frontier_Goliath_01 = 5,
    Frontier_NPC_00 = 73, Frontier_NPC_01 = 57, Luna_Forest2 = 37, Forest_RIngshop_00 = 77, Forest_RIngshop_01 = 156, Forest_NPC_02 = 111,
    Forest_Iona_00 = 12, Duda_Goliath_00 = 6, Duda_Goliath_01 = 7, Duda_NPC_00 = 8,

    // Snow, Mount Kettle, Kite Wastes
    Luna_Snow_01 = 112, Snow_Material_00 = 10, Snow_Material_01 = 157, Snow_Material_02 = 158, Snow_NPC_00 = 11, Snow_Crey_00 = 75,
    Volcano_NPC_00 = 89, Volcano_Rita_00 = 20, Volcano_Luna_00 = 113, Volcano_Luna_01 = 138, Wasteland_Luna_00 = 42, WasteLand_Labos_00 = 78,
    Wasteland_NPC_00 = 56, WastelandBoss_Iona_00 = 108, WastelandBoss_Iona_01 = 109, WasterlandBoss_Goliath_00 = 9, WasterlandBoss_Goliath_01 = 58,

    // Mothlight Forest, Fort Password
    Mystic_Luna_00 = 16, Mystic_Repair_00 = 79, Mystic_NPC_00 = 80, Mystic_Iona_00 = 81, Fort_Luna_01 = 114, Fort_Labos_00 = 82, Fort_Labos_01 = 83,
    Fort_NPC_00 = 47, Fort_NPC_01 = 129,

    // Cutline Field, the castle, the end
    BattleField_NPC_00 = 59, BattleField_NPC_01 = 60, Castle_Luna_00 = 130, Castle_Luna_01 = 131, Castle_Labos_00 = 84, Castle_Labos_01 = 86,
    Castle_Iona_00 = 87, Castle_Goriath_00 = 43, Ending_Iona_00 = 61, Ending_Labos_00 = 29, Ending_Pay = 213, Ending_Goriath_00 = 90, Ending_Lita_00 = 91,
    Labos_Call = 236,

    // What they say once a Keeper, a guard or an army has been relieved
    Town_Luna = 237, Kite_Sanna = 238, Fort_Luna_02 = 239, Ending_Labos_01 = 240, Gate_Maren = 241, Volcano_Luna_02 = 242,
    Castle_Luna_02 = 243, Castle_Labos_02 = 244, Castle_Iona_01 = 245, Blank_Lita = 246,

    // Friends at dungeon entrances
    Cave_Rita = 231, Ruin_Goliath = 232,

    // Strays at dungeon entrances
    CommonNPC_A = 54, CommonNPC_B = 55, CommonNPC_C = 22, CommonNPC_D = 23, CommonNPC_E = 24, CommonNPC_F = 25, CommonNPC_G = 26, CommonNPC_H = 27,
    CommonNPC_I = 28, CommonNPC_07 = 45,

    // Shops and crafting
    General_Shop_00 = 30, EquipmentShop = 155, Shop_Common = 18, Shop_Gem_Shortage = 34, Shop_Material_Shortage = 66,
    Shop_GemAndMaterial_Shortage = 68, Shop_Max_Forge = 67, Shop_Inventory_Full = 62, Shop_Buy_Confirm = 63, Shop_Sell_Confirm = 64,
    Shop_SellAll_Confirm = 65, Shop_Build_Confirm = 98, Ring_Shop_Gem_Shortage = 100, Ring_Shop_Material_Shortage = 101,
    Ring_Shop_Gem_Material_Shortage = 102, Ring_Shop_Confirm = 103, Ring_Shop_Append = 105, Ring_Shop_MaxLevel = 104, Material_Disposer = 96,
    Material_Disposer_Confirm = 97, Orb_Shop_Message = 99, System_Class_Powerup = 93, System_Unlock_Class = 19, ClassReinforcement = 171,
    Consume_Orb = 173, Skin_Shop = 15, Planter = 106, Food_Menu = 151,

    // Questions and notices during play
    Summon_Portal = 69, Cursed_TreasureBox = 92, Stage_Clear = 161, Go_Home = 137, Go_Map = 234, Leave_Mine = 235, AD_Continue = 153, Defeated = 154, RewardConfirm = 139,
    EXP_UP = 179, SlimeSlayer = 182, ScoreSuccess = 183, ScoreFailed = 184, AddPotion = 163, Blessing = 186, Sealed = 160,
    Mine_Confirm = 200, News_Fell = 201, News_Won = 202, News_First = 203, News_Keeper = 204, News_Slimes = 205,
    News_Away = 206, News_Next = 207, Fallen = 208, Riz_Call = 212, News_Orbs = 229, Shop_SellAll_Better = 230,
    Inventory_NotAvailable = 51, Discard_Item = 152, RestartTutorial = 164,

    // Title, settings, letters, stored games
    Resume_Labyrinth = 177, ReleaseNote = 185, Review = 178, SEND_MSG = 180, MESSAGE_SENDED = 181, CloudData_Restore = 174, CloudData_Confirm = 176,
    CloudData_Failed = 175, RestoreFile = 165, RestoreFail = 166, RestoreSuccess = 167, FetchFile = 168, FetchSuccess = 169, FetchFail = 170,
    System_Privacy_Policy = 94, Privacy_Policy = 95, Tracking = 162, Staff_Credit = 140,

    // When something is wrong
    Fatal_NotWritten = 187, Fatal_NotRead = 188, Fatal_FileMissing = 189, Save_OldBackup = 190, Game_Running = 191, Folder_Closed = 192,
    MESSAGE_FAILED = 193, No_Graphics = 194, Game_Stopped = 195, Save_OnlyCopy = 196,

    // Free rows
    Unused_13 = 13, Unused_17 = 17, Unused_76 = 76, Unused_77 = 88,
}
