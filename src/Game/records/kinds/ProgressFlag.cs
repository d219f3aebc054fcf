namespace app;

public enum ProgressFlag
{
    Default,
    Grassland_Open, Snow_Open, Volcano_Open, Wasteland_Open, MysticForest_Open, Ruin_Open, LastBattle_Open,
    Zold_Defeated, Snow_Cleared, Snow_Defeated, VolacanoBoss_Opened, Grassland_Cleared, VolcanoBoss_Defeated, WastelandBoss_Defeated,
    MysticforestBoss_Defeated, FortBoss_Defeated, BattlefieldBoss_Defeated, ChallengeOpen,
}
