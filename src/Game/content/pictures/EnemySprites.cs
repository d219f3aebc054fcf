namespace app;

/// <summary>
/// The sheets of the enemies, one for each kind and named like it. Their clips are named like the animator states. Goblins that may carry a shield
/// have a figure "goblin" with the part "Shield", which the clips move along.
/// </summary>
public static class EnemySprites
{
    public static readonly SheetId
        slime = of(EnemyId.Slime), slimeGreen = of(EnemyId.Slime_Green), slimePoisonous = of(EnemyId.Slime_Poisonous), slimeGem = of(EnemyId.Slime_Gem), glutton = of(EnemyId.Glutton),
        goblin = of(EnemyId.Goblin), goblinCaptain = of(EnemyId.Goblin_Captain), goblinIceShield = of(EnemyId.Goblin_IceShield), goblinCannon = of(EnemyId.Goblin_Cannon),
        goblinDark = of(EnemyId.Goblin_Dark), goblinPickaxe = of(EnemyId.Goblin_Pickaxe), goblinBomber = of(EnemyId.Goblin_Bomber), slasher = of(EnemyId.Slasher),
        goblinFireWizard = of(EnemyId.Goblin_FireWizard), goblinIceWizard = of(EnemyId.Goblin_IceWizard), goblinWindWizard = of(EnemyId.Goblin_WindWizard),
        goblinDarkWizard = of(EnemyId.Goblin_DarkWizard);

    public static SheetId of(EnemyId kind) => new(kind.ToString().ToLowerInvariant());
}
