namespace app;

/// <summary>The kinds of enemies. Stage data and the table of names refer to the numbers; those that no kind has yet wait for one.</summary>
public enum EnemyId
{
    Dummy = 0, Glinarz = 1, Euroza = 2, Flamer = 3, Winzald = 4, Mashuri = 5, Machir = 6, Judarl = 7, Dolu = 8, Lustrel = 9, Unused_2 = 10,
    Unused_3 = 11, Unused_4 = 12, Unused_5 = 13, Unused_6 = 14, Unused_7 = 15, Unused_8 = 16, Unused_9 = 17, Unused_10 = 18, Unused_11 = 19,
    Unused_12 = 20, Unused_13 = 21, Unused_14 = 22, Unused_15 = 23, Unused_16 = 24, Unused_17 = 25, Unused_18 = 26, Unused_19 = 27, Unused_20 = 28,
    Unused_21 = 29, Goblin = 30, Goblin_Rocket = 31, Goblin_FireWizard = 32, Golem_Ice = 33, Elemental_Fire = 34, Rock_Lava = 35, Imp = 36, Flower = 37,
    Goblin_Captain = 38, HellWarrior = 39, Unused_40 = 40, Slime = 41, Elemental_Light = 42, Goblin_IceWizard = 43, Goblin_IceShield = 44,
    Goblin_Cannon = 45, Goblin_Dark = 46, Slime_Poisonous = 47, Slime_Green = 48, Goblin_Pickaxe = 49, Golem_Gem = 50, Flower_Gem = 51,
    Slime_Gem = 52, Harpy = 53, Goblin_WindWizard = 54, Slasher = 55, Gardian = 56, Flower_Poisonous = 57, Goblin_DarkWizard = 58, Warrior_Heavy = 59,
    Knight_Wandering = 60, Knight_Dark = 61, Goblin_Bomber = 62, Glutton = 63,
}
