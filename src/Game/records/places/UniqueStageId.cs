namespace app;

/// <summary>The hand-made stages that nodes lead to. Their scenes are named "UQ_" and this.</summary>
public enum UniqueStageId
{
    None, Forest, ForestBoss_Setup, Snow, SnowBoss_Setup, Volcano, VolcanoBoss_Setup, Forest2, Wasteland, WastelandBoss_Setup, MysticForest,
    MysticForestBoss_Setup, Fort, FortBoss_Setup, BattleField, BattleFieldBoss_Setup, Ending, Challenge, FortBoss2_Setup,
}
