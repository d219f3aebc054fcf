using app.gui;

namespace app;

/// <summary>Where the road rests: the camps of the regions and the grounds before their bosses.</summary>
public static class Waystations
{
    static readonly Vector3 warning = new(0.22f, 0.1f, 0.03f);

    public static IEnumerable<UniqueStageId> all =>
        Enum.GetValues<UniqueStageId>().Where(static id => id is not (UniqueStageId.None or UniqueStageId.Forest));

    public static Template of(UniqueStageId id) => () => Camps.build(id, regionOf(id), wayOn(id));

    /// <summary>To the boss, or where a camp has its altar.</summary>
    static Template wayOn(UniqueStageId id) => Array.Exists(WorldmapResource.Data, place => place.Uniq == id && place.isBoss)
        ? static () => Portals.home("Boss", PortalType.Warp, ScenerySprites.lessonPortal, warning)
        : altar;

    /// <summary>Where a camp rests, eats and goes home from.</summary>
    static SceneObject altar() =>
        StandingThings.usable(StandingThings.stand("Altar", ScenerySprites.altar, 56), static () => GUIManager.Instance?.dispPortal(null, CommonMenuKind.VillageCenter));

    /// <summary>The same words stand in every camp.</summary>
    public static Template sign(SpriteId look) => () =>
    {
        const float readable = 80;
        var sign = StandingThings.stand("Sign", look, 28);
        return StandingThings.usable(sign, () => GUIManager.Instance?.showMessageMini(TextTable.getMessage(ScenarioMessageId.System_Base_Announce),
            closeCondition: () => GameManager.Instance?.primaryPlayer is { } reader && VectorMath.distance2D(reader.position, sign.Position) > readable));
    };

    static BiomeId regionOf(UniqueStageId id) => id switch
    {
        UniqueStageId.ForestBoss_Setup or UniqueStageId.Forest2 => BiomeId.Forest,
        UniqueStageId.Snow or UniqueStageId.SnowBoss_Setup => BiomeId.Snow,
        UniqueStageId.Volcano or UniqueStageId.VolcanoBoss_Setup => BiomeId.Volcano,
        UniqueStageId.Wasteland or UniqueStageId.WastelandBoss_Setup => BiomeId.Wasteland,
        UniqueStageId.MysticForest or UniqueStageId.MysticForestBoss_Setup => BiomeId.DeepForest,
        UniqueStageId.Fort or UniqueStageId.FortBoss_Setup => BiomeId.Fort,
        UniqueStageId.BattleField or UniqueStageId.BattleFieldBoss_Setup => BiomeId.BattleField,
        _ => BiomeId.RestingPlace,
    };
}
