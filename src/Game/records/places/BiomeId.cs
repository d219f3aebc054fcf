namespace app;

/// <summary>The regions, and behind them the places of bosses. Scenes are found by these names, and the numbers stand in floor data.</summary>
public enum BiomeId
{
    Default, Forest, Snow, RestingPlace, Cave, Volcano, Wasteland, DeepForest, Fort, BattleField, Gem,
    MaxBiome = 100, Boss = 100,
    GlasslandBoss, SnowBoss, VolcanoBoss, WastelandBoss, FortBoss, BattleFieldBoss, MysticForestBoss, CaveBoss, MineBoss, FortBoss2,
    Uniq = 200, WorldEnd, Crossroad,
    Max = 255,
}
