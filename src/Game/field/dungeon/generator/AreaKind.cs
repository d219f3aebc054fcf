namespace app;

public enum AreaKind
{
    None, Start, Goal, Enemy, Boss, Treasure, Wall, LastGoal, Rest, LastBattle, Shop, BonFire, ChallengeElite, ChallengeHorde, Empty, Potion, Setup,
    SetupBoss, Blessing,
}
