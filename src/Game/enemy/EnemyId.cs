/*
 * Gives each kind of enemy its number by its place in the list, which also picks its name in
 * TextTable.
 */
namespace app;

/// <summary>The kinds of enemies. The numbers stand in stage data; those of unused kinds are reserved.</summary>
public enum EnemyId
{
    /// <summary>
    /// Counted from 0 without set values: Glinarz is 1 and Goblin 30. Inserting or removing a name
    /// shifts all that follow, so add new ones at the end.
    /// </summary>
    Unused_0, Glinarz, Euroza, Flamer, Winzald, Mashuri, Machir, Judarl, Dolu, Unused_1, Unused_2, Unused_3, Unused_4, Unused_5, Unused_6, Unused_7,
    Unused_8, Unused_9, Unused_10, Unused_11, Unused_12, Unused_13, Unused_14, Unused_15, Unused_16, Unused_17, Unused_18, Unused_19, Unused_20,
    Unused_21, Goblin, Unused_33, Goblin_FireWizard, Golem_Ice, Elemental_Fire, Rock_Lava, Imp, Flower, Goblin_Captain, HellWarrior, Unused_40, Slime,
    Elemental_Light, Goblin_IceWizard, Goblin_IceShield, Goblin_Cannon, Goblin_Dark, Slime_Poisonous, Slime_Green, Goblin_Pickaxe, Golem_Gem,
    Flower_Gem, Slime_Gem, Harpy, Goblin_WindWizard, Slasher, Gardian, Flower_Poisonous, Goblin_DarkWizard, Warrior_Heavy, Knight_Wandering,
    Knight_Dark, Goblin_Bomber, Glutton,
}
