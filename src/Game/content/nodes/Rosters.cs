using static app.EnemyId;
using static app.EnemyLayer;

namespace app;

/// <summary>Who is met in each region, the weak ones first. Some keep to the upper floors, others to the lower ones.</summary>
static class Rosters
{
    static readonly EnemyWork captain = new(Goblin_Captain, Deep), shielded = new(Goblin, Deep, EnemyWorkFlags.HasShield);

    public static readonly EnemyWork[]
        firstSteps = [new(Slime), new(Goblin)],
        grassland = [new(Slime, Sharrow), new(Goblin), new(Flower), shielded, captain],
        snow = [new(Slime, Sharrow), new(Goblin_IceShield, None, EnemyWorkFlags.HasShield), new(Goblin_IceWizard), new(Golem_Ice, Deep), captain],
        cave = [new(Goblin_Pickaxe), new(Slime_Poisonous), new(Goblin_Bomber), new(Goblin_Captain, Sharrow)],
        deepCave = [new(Goblin_Pickaxe, Sharrow), new(Slime_Poisonous), new(Goblin_Bomber), new(Goblin_Cannon, Deep), new(Glutton, Deep)],
        volcano = [new(Imp), new(Goblin_FireWizard), new(Rock_Lava), new(Elemental_Fire, Deep), captain],
        wasteland = [new(Harpy), new(Goblin_WindWizard), new(Slasher), new(Goblin_Cannon), captain],
        mysticForest = [new(Slime_Green), new(Flower_Poisonous), new(Elemental_Light), new(Goblin_Dark, Sharrow), new(Gardian, Deep)],
        ruin = [new(Goblin_Dark), new(Knight_Wandering), new(Slasher, Sharrow), new(Harpy, Sharrow), new(Warrior_Heavy, Deep)],
        fort = [new(Goblin_Dark), new(Knight_Wandering), new(Goblin_Cannon), new(Warrior_Heavy), new(Goblin_DarkWizard, Deep)],
        battlefield = [new(HellWarrior), new(Goblin_DarkWizard), new(Goblin_Dark, Sharrow), new(Knight_Dark, Deep), new(Warrior_Heavy, Deep)],
        gemMine = [new(Slime_Gem), new(Flower_Gem), new(Golem_Gem)],
        blank =
        [
            new(Slasher), new(Harpy), new(Elemental_Fire), new(Elemental_Light), new(Golem_Ice), new(Gardian), new(Knight_Dark), new(HellWarrior),
            new(Goblin_DarkWizard),
        ];
}
