using static app.EnemyId;
using static app.EnemyLayer;

namespace app;

/// <summary>
/// Who is met where. Every place has somebody new. Two kinds of most rosters are weak, so that a room can be filled with more than one, and the
/// first of them comes where nobody else fits in any more. Some keep to the upper floors, others to the lower ones.
/// </summary>
static class Rosters
{
    static readonly EnemyWork
        captain = new(Goblin_Captain, Deep), shielded = new(Goblin, None, EnemyWorkFlags.HasShield),
        iceShield = new(Goblin_IceShield, None, EnemyWorkFlags.HasShield);

    public static readonly EnemyWork[]
        firstSteps = [new(Slime), new(Goblin)],
        grassland = [new(Slime), new(Goblin, Sharrow), shielded, new(Flower), captain],
        snow = [new(Slime, Sharrow), iceShield, new(Goblin_IceWizard), new(Golem_Ice, Deep)],
        cave = [new(Slime_Poisonous), new(Goblin_Pickaxe), new(Goblin_Rocket), new(Goblin_Bomber), captain],
        deepCave = [new(Goblin_Pickaxe), new(Slime_Poisonous), new(Goblin_Bomber), new(Goblin_Cannon), new(Glutton, Deep)],
        volcano = [new(Imp), new(Goblin_FireWizard), new(Rock_Lava), new(Elemental_Fire), captain],
        wasteland = [new(Harpy), new(Goblin_WindWizard), new(Slasher), new(Goblin_Cannon), new(Glutton, Deep)],
        forestEdge = [new(Slime_Green), new(Goblin_Dark), new(Flower_Poisonous), new(Slasher, Sharrow), new(Elemental_Light, Deep)],
        mysticForest = [new(Slime_Green), new(Goblin_Dark, Sharrow), new(Flower_Poisonous), new(Elemental_Light), new(Gardian)],
        ruin = [new(Goblin_Dark), new(Harpy), new(Slasher), new(Knight_Wandering), new(Warrior_Heavy, Deep)],
        fort = [new(Goblin_Dark), new(Goblin_DarkWizard), new(Goblin_Cannon), new(Knight_Wandering), new(Warrior_Heavy, Deep)],
        battlefield = [new(HellWarrior), new(Goblin_Dark), new(Goblin_DarkWizard), new(Slasher), new(Warrior_Heavy, Deep)],
        lastField = [new(HellWarrior), new(Goblin_DarkWizard), new(Harpy), new(Knight_Wandering), new(Knight_Dark)],
        gemMine = [new(Slime_Gem), new(Flower_Gem), new(Golem_Gem)],

        // The dark doing its best: each region with guests from others.
        blankMeadow = [new(Goblin_Dark), new(Harpy), new(Flower_Poisonous), new(Slasher), new(Gardian)],
        blankSnow = [iceShield, new(Goblin_IceWizard), new(HellWarrior), new(Elemental_Light), new(Golem_Ice)],
        blankVolcano = [new(Imp), new(Goblin_FireWizard), new(Rock_Lava), new(Elemental_Fire), new(Warrior_Heavy)],
        blankWaste = [new(Harpy), new(Goblin_WindWizard), new(Slasher), new(Goblin_Cannon), new(Glutton), new(Knight_Wandering)],
        blankForest = [new(Slime_Green), new(Goblin_Dark), new(Flower_Poisonous), new(Elemental_Light), new(Gardian), new(Knight_Dark)],
        blankField = [new(HellWarrior), new(Goblin_DarkWizard), new(Elemental_Fire), new(Knight_Wandering), new(Warrior_Heavy), new(Knight_Dark)];
}
