namespace app;

/// <summary>The places of the world map, in the order of the story. Bosses' places are named after them. Saved games know a place by its number.</summary>
public enum PlaceId
{
    None = -1,
    FirstSteps = 0, ForestCamp = 1, Grassland = 2, Glinarz = 3,
    Snow = 4, SnowCamp = 5, Euroza = 6, Cave = 14,
    Volcano = 7, VolcanoCamp = 8, Flaymer = 9, DeepCave = 15, Orchard = 13,
    Wasteland = 10, WastelandCamp = 11, Winzald = 12,
    ForestEdge = 17, MysticCamp = 16, MysticForest = 18, Mashuri = 19,
    Ruin = 21, FortCamp = 20, Fort = 23, Machir = 22,
    Battlefield = 24, BattlefieldCamp = 28, LastField = 29, Judarl = 25, Ending = 26,
    GemMine = 27,
    WorldEnd = 50, BlankMeadow = 52, BlankSnow = 53, BlankVolcano = 54, BlankWaste = 55, BlankForest = 56, BlankField = 57, Dolu = 51,
}
