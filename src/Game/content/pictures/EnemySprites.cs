namespace app;

/// <summary>
/// The sheets of the enemies, one for each kind and named like it. Their clips are named like the animator states. Goblins that may carry a shield
/// have a figure "goblin" with the part "Shield", which the clips move along; the ghost knights a figure "knight" with the part "Hand", which flies
/// out in "Attack". Snapping flowers are loose: "leaves", "stalk" and "head0" to "head4", more and more open, looking to the left.
/// </summary>
public static class EnemySprites
{
    public static readonly SheetId
        slime = of(EnemyId.Slime), slimeGreen = of(EnemyId.Slime_Green), slimePoisonous = of(EnemyId.Slime_Poisonous),
        slimeGem = of(EnemyId.Slime_Gem),
        goblin = of(EnemyId.Goblin), goblinCaptain = of(EnemyId.Goblin_Captain), goblinIceShield = of(EnemyId.Goblin_IceShield),
        goblinCannon = of(EnemyId.Goblin_Cannon), goblinDark = of(EnemyId.Goblin_Dark), goblinPickaxe = of(EnemyId.Goblin_Pickaxe),
        goblinBomber = of(EnemyId.Goblin_Bomber), slasher = of(EnemyId.Slasher),
        goblinFireWizard = of(EnemyId.Goblin_FireWizard), goblinIceWizard = of(EnemyId.Goblin_IceWizard),
        goblinWindWizard = of(EnemyId.Goblin_WindWizard), goblinDarkWizard = of(EnemyId.Goblin_DarkWizard),
        imp = of(EnemyId.Imp), harpy = of(EnemyId.Harpy), glutton = of(EnemyId.Glutton), hellWarrior = of(EnemyId.HellWarrior),
        gardian = of(EnemyId.Gardian),
        rockLava = of(EnemyId.Rock_Lava), flower = of(EnemyId.Flower), flowerPoisonous = of(EnemyId.Flower_Poisonous),
        flowerGem = of(EnemyId.Flower_Gem),
        elementalFire = of(EnemyId.Elemental_Fire), elementalLight = of(EnemyId.Elemental_Light), golemIce = of(EnemyId.Golem_Ice),
        golemGem = of(EnemyId.Golem_Gem),
        warriorHeavy = of(EnemyId.Warrior_Heavy), knightWandering = of(EnemyId.Knight_Wandering), knightDark = of(EnemyId.Knight_Dark);

    /// <summary>The figures with loose parts in the sheets of those who have them.</summary>
    public const string shieldBearer = "goblin", ghostKnight = "knight";

    /// <summary>A great slime with a crown, which is no kind of its own.</summary>
    public static readonly SheetId slimeKing = new("slime_king");

    public static SheetId of(EnemyId kind) => new(kind.ToString().ToLowerInvariant());
}
