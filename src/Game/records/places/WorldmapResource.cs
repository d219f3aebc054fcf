using static app.BiomeId;
using static app.MaterialId;

namespace app;

/// <summary>
/// Every place of the world map, in the order in which the story reaches them. Levels follow the hero's own: "tools/Balance" tells at which one
/// he arrives. Behind its name stands where the map shows it: columns to the right and rows away from the viewer, beside the place that opens it.
/// </summary>
public static class WorldmapResource
{
    /// <summary>What somebody says whom the story has sent to the entrance of a dungeon.</summary>
    public const int AtCave = 100, AtRuin = 101;

    /// <summary>Boxes hold the base material everywhere, so few places need it. Only weapons of their own element take light and dark.</summary>
    static readonly MaterialId[]
        path = [Base, Muscle], meadow = [Base, Muscle, Vitality], cold = [Ice, Defence, Intelligence], deep = [Base, Muscle, Defence, Energy],
        hot = [Fire, Muscle, Vitality], stormy = [Thunder, Energy, Intelligence], mossy = [Intelligence, Vitality, Energy],
        bright = [Light, Intelligence, Defence], old = [Base, Muscle, Defence, Vitality], lost = [Base, MaterialId.Dark, Muscle, Energy],
        last = [Base, Muscle, Intelligence, Energy], rich = [Muscle, Intelligence, Energy, Defence, Vitality];

    public static readonly WMData[] Data =
    [
        dungeon(PlaceId.FirstSteps, (0, 0), Forest, 1, 3, Rosters.firstSteps, path, after: PlaceId.None),
        camp(PlaceId.ForestCamp, (-1, 0), UniqueStageId.Forest, 1, after: PlaceId.FirstSteps),
        dungeon(PlaceId.Grassland, (1, 0), Forest, 3, 5, Rosters.grassland, meadow, after: PlaceId.FirstSteps),
        boss(PlaceId.Glinarz, (2, 0), GlasslandBoss, UniqueStageId.ForestBoss_Setup, 5, EnemyId.Glinarz, after: PlaceId.Grassland),

        dungeon(PlaceId.Snow, (2, 1), Snow, 6, 6, Rosters.snow, cold, after: PlaceId.Glinarz),
        camp(PlaceId.SnowCamp, (3, 1), UniqueStageId.Snow, 6, after: PlaceId.Snow),
        boss(PlaceId.Euroza, (2, 2), SnowBoss, UniqueStageId.SnowBoss_Setup, 7, EnemyId.Euroza, after: PlaceId.Snow),
        dungeon(PlaceId.Cave, (3, 2), Cave, 8, 5, Rosters.cave, deep, after: PlaceId.Euroza),

        dungeon(PlaceId.Volcano, (1, 2), Volcano, 9, 6, Rosters.volcano, hot, after: PlaceId.Euroza),
        camp(PlaceId.VolcanoCamp, (1, 1), UniqueStageId.Volcano, 9, after: PlaceId.Volcano),
        boss(PlaceId.Flaymer, (0, 2), VolcanoBoss, UniqueStageId.VolcanoBoss_Setup, 10, EnemyId.Flamer, after: PlaceId.Volcano),
        dungeon(PlaceId.DeepCave, (4, 2), Cave, 11, 6, Rosters.deepCave, deep, after: PlaceId.Cave)
            with
            {
                Condition1 = PlaceId.Flaymer, Battle = CaveBoss, BossID = (int)EnemyId.Glutton, SetupNPCID = (int)NPCId.Lita, SetupNPC_NO = AtCave,
            },
        camp(PlaceId.Orchard, (0, 1), UniqueStageId.Forest2, 11, after: PlaceId.Flaymer),

        dungeon(PlaceId.Wasteland, (-1, 2), Wasteland, 12, 6, Rosters.wasteland, stormy, after: PlaceId.Flaymer),
        camp(PlaceId.WastelandCamp, (-1, 1), UniqueStageId.Wasteland, 12, after: PlaceId.Wasteland),
        boss(PlaceId.Winzald, (-2, 2), WastelandBoss, UniqueStageId.WastelandBoss_Setup, 13, EnemyId.Winzald, after: PlaceId.Wasteland),

        dungeon(PlaceId.ForestEdge, (-2, 3), DeepForest, 14, 6, Rosters.forestEdge, mossy, after: PlaceId.Winzald),
        camp(PlaceId.MysticCamp, (-3, 3), UniqueStageId.MysticForest, 14, after: PlaceId.ForestEdge),
        dungeon(PlaceId.MysticForest, (-1, 3), DeepForest, 15, 7, Rosters.mysticForest, bright, after: PlaceId.ForestEdge) with { IsDungeon = true },
        boss(PlaceId.Mashuri, (0, 3), MysticForestBoss, UniqueStageId.MysticForestBoss_Setup, 16, EnemyId.Mashuri, after: PlaceId.MysticForest),

        dungeon(PlaceId.Ruin, (1, 3), Fort, 17, 6, Rosters.ruin, old, after: PlaceId.Mashuri)
            with { VariationID = 1, SetupNPCID = (int)NPCId.Goriath, SetupNPC_NO = AtRuin },
        camp(PlaceId.FortCamp, (1, 4), UniqueStageId.Fort, 17, after: PlaceId.Ruin),
        dungeon(PlaceId.Fort, (2, 3), Fort, 18, 7, Rosters.fort, old, after: PlaceId.Ruin) with { IsDungeon = true },
        boss(PlaceId.Machir, (3, 3), FortBoss, UniqueStageId.FortBoss_Setup, 19, EnemyId.Machir, after: PlaceId.Fort),

        dungeon(PlaceId.Battlefield, (3, 4), BattleField, 19, 7, Rosters.battlefield, lost, after: PlaceId.Machir),
        camp(PlaceId.BattlefieldCamp, (2, 4), UniqueStageId.BattleField, 19, after: PlaceId.Battlefield),
        dungeon(PlaceId.LastField, (4, 4), BattleField, 20, 7, Rosters.lastField, last, after: PlaceId.Battlefield),
        boss(PlaceId.Judarl, (4, 5), BattleFieldBoss, UniqueStageId.BattleFieldBoss_Setup, 21, EnemyId.Judarl, after: PlaceId.LastField),
        camp(PlaceId.Ending, (4, 6), UniqueStageId.Ending, 21, after: PlaceId.Judarl),

        // The mine lies behind a portal of the village, and keeps up with the player.
        dungeon(PlaceId.GemMine, default, BiomeId.Gem, -1, 4, Rosters.gemMine, rich, after: PlaceId.None)
            with { IsHidden = true, Battle = MineBoss, BossID = (int)EnemyId.Lustrel },

        // The dark guesses the Keepers, too, and puts its best guard before the last gate.
        camp(PlaceId.WorldEnd, (3, 5), UniqueStageId.Challenge, 21, after: PlaceId.Judarl) with { Biome = WorldEnd },
        challenge(PlaceId.BlankMeadow, (2, 5), Forest, 21, 6, Rosters.blankMeadow, meadow, GlasslandBoss, EnemyId.Glinarz, after: PlaceId.WorldEnd),
        challenge(PlaceId.BlankSnow, (1, 5), Snow, 22, 6, Rosters.blankSnow, cold, SnowBoss, EnemyId.Euroza, after: PlaceId.BlankMeadow),
        challenge(PlaceId.BlankVolcano, (0, 5), Volcano, 24, 6, Rosters.blankVolcano, hot, VolcanoBoss, EnemyId.Flamer, after: PlaceId.BlankSnow),
        challenge(PlaceId.BlankWaste, (-1, 5), Wasteland, 25, 6, Rosters.blankWaste, stormy, WastelandBoss, EnemyId.Winzald, after: PlaceId.BlankVolcano),
        challenge(PlaceId.BlankForest, (-2, 5), DeepForest, 26, 6, Rosters.blankForest, bright, MysticForestBoss, EnemyId.Mashuri, after: PlaceId.BlankWaste),
        challenge(PlaceId.BlankField, (-3, 5), BattleField, 27, 6, Rosters.blankField, last, BattleFieldBoss, EnemyId.Judarl, after: PlaceId.BlankForest),
        boss(PlaceId.Dolu, (-3, 6), FortBoss2, UniqueStageId.FortBoss2_Setup, 40, EnemyId.Dolu, after: PlaceId.BlankField),
    ];

    static WMData dungeon(PlaceId id, (int, int) spot, BiomeId region, int level, int depth, EnemyWork[] works, MaterialId[] materials, PlaceId after) =>
        new() { ID = id, Spot = spot, Biome = region, Level = level, Depth = depth, Works = works, materials = materials, Condition0 = after };

    static WMData camp(PlaceId id, (int, int) spot, UniqueStageId stage, int level, PlaceId after) =>
        new() { ID = id, Spot = spot, Biome = RestingPlace, Uniq = stage, Level = level, Depth = 1, Condition0 = after };

    static WMData boss(PlaceId id, (int, int) spot, BiomeId place, UniqueStageId entrance, int level, EnemyId guard, PlaceId after) => new()
    {
        ID = id, Spot = spot, Biome = place, Uniq = entrance, Level = level, Depth = 2, BossID = (int)guard, Condition0 = after,
        Difficulty = level < 20 ? StageDifficulty.Easy : StageDifficulty.Normal,
    };

    /// <summary>Normal is the hardest for bosses: they never begin gently.</summary>
    static WMData challenge(PlaceId id, (int, int) spot, BiomeId region, int level, int depth, EnemyWork[] works, MaterialId[] materials, BiomeId arena,
        EnemyId guard, PlaceId after) =>
        dungeon(id, spot, region, level, depth, works, materials, after) with { Difficulty = StageDifficulty.Normal, Battle = arena, BossID = (int)guard };
}
