using static app.BiomeId;
using static app.MaterialId;

namespace app;

/// <summary>
/// Every place of the world map, in the order in which the story reaches them. A place is never much stronger than the end of what opens it.
/// Saved games and the story know places by their numbers.
/// </summary>
public static class WorldmapResource
{
    /// <summary>She waits at the bottom of the mine, and has a name but no kind of her own.</summary>
    const int Lustrel = 9;

    static readonly MaterialId[]
        green = [Base, Vitality, Muscle], cold = [Base, Ice, Defence], dark = [Base, Muscle, Defence, MaterialId.Dark], hot = [Base, Fire, Muscle],
        stormy = [Base, Thunder, Energy], bright = [Base, Light, Intelligence], old = [Base, Defence, Vitality, Light],
        lost = [Base, MaterialId.Dark, Energy, Thunder],
        rich = [Base, Muscle, Intelligence, Energy, Defence, Vitality];

    public static readonly WMData[] Data =
    [
        dungeon(0, Forest, 1, 3, Rosters.firstSteps, green, after: -1),
        camp(1, UniqueStageId.Forest, 1, after: 0),
        dungeon(2, Forest, 2, 4, Rosters.grassland, green, after: 0),
        boss(3, GlasslandBoss, UniqueStageId.ForestBoss_Setup, 4, EnemyId.Glinarz, after: 2),

        dungeon(4, Snow, 5, 4, Rosters.snow, cold, after: 3),
        camp(5, UniqueStageId.Snow, 5, after: 4),
        boss(6, SnowBoss, UniqueStageId.SnowBoss_Setup, 7, EnemyId.Euroza, after: 4),
        dungeon(14, Cave, 7, 5, Rosters.cave, dark, after: 6),

        dungeon(7, Volcano, 8, 5, Rosters.volcano, hot, after: 6),
        camp(8, UniqueStageId.Volcano, 8, after: 7),
        boss(9, VolcanoBoss, UniqueStageId.VolcanoBoss_Setup, 11, EnemyId.Flamer, after: 7),
        dungeon(15, Cave, 11, 6, Rosters.deepCave, dark, after: 14) with
        {
            Condition1 = 9, Battle = CaveBoss, BossID = (int)EnemyId.Glutton, Difficulty = StageDifficulty.Normal,
        },
        camp(13, UniqueStageId.Forest2, 11, after: 9),

        dungeon(10, Wasteland, 12, 5, Rosters.wasteland, stormy, after: 9),
        camp(11, UniqueStageId.Wasteland, 12, after: 10),
        boss(12, WastelandBoss, UniqueStageId.WastelandBoss_Setup, 15, EnemyId.Winzald, after: 10),

        dungeon(17, DeepForest, 16, 6, Rosters.mysticForest, bright, after: 12),
        camp(16, UniqueStageId.MysticForest, 16, after: 17),
        dungeon(18, DeepForest, 18, 7, Rosters.mysticForest, bright, after: 17) with { IsDungeon = true },
        boss(19, MysticForestBoss, UniqueStageId.MysticForestBoss_Setup, 21, EnemyId.Mashuri, after: 18),

        dungeon(21, Fort, 22, 6, Rosters.ruin, old, after: 19) with { VariationID = 1 },
        camp(20, UniqueStageId.Fort, 22, after: 21),
        dungeon(23, Fort, 24, 7, Rosters.fort, old, after: 21) with { IsDungeon = true },
        boss(22, FortBoss, UniqueStageId.FortBoss_Setup, 28, EnemyId.Machir, after: 23),

        dungeon(24, BattleField, 29, 8, Rosters.battlefield, lost, after: 22),
        camp(28, UniqueStageId.BattleField, 29, after: 24),
        boss(25, BattleFieldBoss, UniqueStageId.BattleFieldBoss_Setup, 33, EnemyId.Judarl, after: 24),
        camp(26, UniqueStageId.Ending, 1, after: 25) with { IsHidden = true },

        // The mine lies behind a portal of the village, and keeps up with the player.
        dungeon(27, Gem, -1, 5, Rosters.gemMine, rich, after: -1) with { IsHidden = true, Battle = MineBoss, BossID = Lustrel },

        camp(50, UniqueStageId.Challenge, 34, after: 25) with { Biome = WorldEnd },
        boss(51, FortBoss2, UniqueStageId.FortBoss2_Setup, 36, EnemyId.Dolu, after: 50),
        challenge(52, Forest, 36, 8, green, after: 50),
        challenge(53, Snow, 38, 9, cold, after: 52),
        challenge(54, Volcano, 40, 10, hot, after: 53),
        challenge(55, Wasteland, 42, 10, stormy, after: 54),
        challenge(56, DeepForest, 44, 11, bright, after: 55),
        challenge(57, BattleField, 46, 12, lost, after: 56),
    ];

    static WMData dungeon(int id, BiomeId region, int level, int depth, EnemyWork[] works, MaterialId[] materials, int after) =>
        new() { ID = id, Biome = region, Level = level, Depth = depth, Works = works, materials = materials, Condition0 = after };

    static WMData camp(int id, UniqueStageId stage, int level, int after) =>
        new() { ID = id, Biome = RestingPlace, Uniq = stage, Level = level, Depth = 2, Condition0 = after };

    static WMData boss(int id, BiomeId place, UniqueStageId entrance, int level, EnemyId guard, int after) => new()
    {
        ID = id, Biome = place, Uniq = entrance, Level = level, Depth = 2, BossID = (int)guard, Condition0 = after,
        Difficulty = level < 15 ? StageDifficulty.Easy : StageDifficulty.Normal,
    };

    static WMData challenge(int id, BiomeId region, int level, int depth, MaterialId[] materials, int after) =>
        dungeon(id, region, level, depth, Rosters.blank, materials, after) with { Difficulty = StageDifficulty.Hard, IsDungeon = true };
}
