using static app.BiomeId;
using static app.MaterialId;

namespace app;

/// <summary>
/// Every place of the world map, in the order in which the story reaches them. Levels follow the hero's own: "tools/Balance" tells at which one
/// he arrives. Saved games and the story know places by their numbers.
/// </summary>
public static class WorldmapResource
{
    /// <summary>Places whose boss is at home. Where the others will be, the way is still free, and the story goes on.</summary>
    static readonly BiomeId[] guarded = [GlasslandBoss, SnowBoss, VolcanoBoss, CaveBoss, WastelandBoss, MysticForestBoss, FortBoss, BattleFieldBoss, MineBoss, FortBoss2];

    /// <summary>Boxes hold the base material everywhere, so few places need it. Only weapons of their own element take light and dark.</summary>
    static readonly MaterialId[]
        path = [Base, Muscle], meadow = [Base, Muscle, Vitality], cold = [Ice, Defence, Intelligence], deep = [Base, Muscle, Defence, Energy],
        hot = [Fire, Muscle, Vitality], stormy = [Thunder, Energy, Intelligence], mossy = [Intelligence, Vitality, Energy],
        bright = [Light, Intelligence, Defence], old = [Base, Muscle, Defence, Vitality], lost = [Base, MaterialId.Dark, Muscle, Energy],
        last = [Base, Muscle, Intelligence, Energy], rich = [Muscle, Intelligence, Energy, Defence, Vitality];

    public static readonly WMData[] Data =
    [
        dungeon(0, Forest, 1, 3, Rosters.firstSteps, path, after: -1),
        camp(1, UniqueStageId.Forest, 1, after: 0),
        dungeon(2, Forest, 3, 5, Rosters.grassland, meadow, after: 0),
        boss(3, GlasslandBoss, UniqueStageId.ForestBoss_Setup, 5, EnemyId.Glinarz, after: 2),

        dungeon(4, Snow, 6, 6, Rosters.snow, cold, after: 3),
        camp(5, UniqueStageId.Snow, 6, after: 4),
        boss(6, SnowBoss, UniqueStageId.SnowBoss_Setup, 7, EnemyId.Euroza, after: 4),
        dungeon(14, Cave, 8, 5, Rosters.cave, deep, after: 6),

        dungeon(7, Volcano, 9, 6, Rosters.volcano, hot, after: 6),
        camp(8, UniqueStageId.Volcano, 9, after: 7),
        boss(9, VolcanoBoss, UniqueStageId.VolcanoBoss_Setup, 10, EnemyId.Flamer, after: 7),
        dungeon(15, Cave, 11, 6, Rosters.deepCave, deep, after: 14) with
        {
            Condition1 = 9, Battle = CaveBoss, BossID = (int)EnemyId.Glutton, SetupNPCID = (int)NPCId.Lita, SetupNPC_NO = Lines.cave,
        },
        camp(13, UniqueStageId.Forest2, 11, after: 9),

        dungeon(10, Wasteland, 12, 6, Rosters.wasteland, stormy, after: 9),
        camp(11, UniqueStageId.Wasteland, 12, after: 10),
        boss(12, WastelandBoss, UniqueStageId.WastelandBoss_Setup, 13, EnemyId.Winzald, after: 10),

        dungeon(17, DeepForest, 14, 6, Rosters.forestEdge, mossy, after: 12),
        camp(16, UniqueStageId.MysticForest, 14, after: 17),
        dungeon(18, DeepForest, 15, 7, Rosters.mysticForest, bright, after: 17) with { IsDungeon = true },
        boss(19, MysticForestBoss, UniqueStageId.MysticForestBoss_Setup, 16, EnemyId.Mashuri, after: 18),

        dungeon(21, Fort, 18, 6, Rosters.ruin, old, after: 19) with { VariationID = 1, SetupNPCID = (int)NPCId.Goriath, SetupNPC_NO = Lines.ruin },
        camp(20, UniqueStageId.Fort, 18, after: 21),
        dungeon(23, Fort, 19, 7, Rosters.fort, old, after: 21) with { IsDungeon = true },
        boss(22, FortBoss, UniqueStageId.FortBoss_Setup, 20, EnemyId.Machir, after: 23),

        dungeon(24, BattleField, 21, 7, Rosters.battlefield, lost, after: 22),
        camp(28, UniqueStageId.BattleField, 21, after: 24),
        dungeon(29, BattleField, 22, 7, Rosters.lastField, last, after: 24),
        boss(25, BattleFieldBoss, UniqueStageId.BattleFieldBoss_Setup, 23, EnemyId.Judarl, after: 29),
        camp(26, UniqueStageId.Ending, 1, after: 25),

        // The mine lies behind a portal of the village, and keeps up with the player.
        dungeon(27, BiomeId.Gem, -1, 4, Rosters.gemMine, rich, after: -1) with { IsHidden = true, Battle = MineBoss, BossID = (int)EnemyId.Lustrel },

        // The dark guesses the Keepers, too, and puts its best guard before the last gate.
        camp(50, UniqueStageId.Challenge, 22, after: 25) with { Biome = WorldEnd },
        challenge(52, Forest, 23, 6, Rosters.blankMeadow, meadow, GlasslandBoss, EnemyId.Glinarz, after: 50),
        challenge(53, Snow, 25, 6, Rosters.blankSnow, cold, SnowBoss, EnemyId.Euroza, after: 52),
        challenge(54, Volcano, 26, 6, Rosters.blankVolcano, hot, VolcanoBoss, EnemyId.Flamer, after: 53),
        challenge(55, Wasteland, 28, 6, Rosters.blankWaste, stormy, WastelandBoss, EnemyId.Winzald, after: 54),
        challenge(56, DeepForest, 29, 6, Rosters.blankForest, bright, MysticForestBoss, EnemyId.Mashuri, after: 55),
        challenge(57, BattleField, 30, 6, Rosters.blankField, last, BattleFieldBoss, EnemyId.Judarl, after: 56),
        boss(51, FortBoss2, UniqueStageId.FortBoss2_Setup, 40, EnemyId.Dolu, after: 57),
    ];

    public static bool isGuarded(BiomeId arena) => guarded.Contains(arena);

    static WMData dungeon(int id, BiomeId region, int level, int depth, EnemyWork[] works, MaterialId[] materials, int after) =>
        new() { ID = id, Biome = region, Level = level, Depth = depth, Works = works, materials = materials, Condition0 = after };

    static WMData camp(int id, UniqueStageId stage, int level, int after) =>
        new() { ID = id, Biome = RestingPlace, Uniq = stage, Level = level, Depth = 2, Condition0 = after };

    static WMData boss(int id, BiomeId place, UniqueStageId entrance, int level, EnemyId guard, int after) => new()
    {
        ID = id, Biome = place, Uniq = entrance, Level = level, Depth = 2, BossID = (int)guard, Condition0 = after,
        Difficulty = level < 12 ? StageDifficulty.Easy : StageDifficulty.Normal,
    };

    /// <summary>Normal is the hardest for bosses: they never begin gently.</summary>
    static WMData challenge(int id, BiomeId region, int level, int depth, EnemyWork[] works, MaterialId[] materials, BiomeId arena, EnemyId guard, int after) =>
        dungeon(id, region, level, depth, works, materials, after) with { Difficulty = StageDifficulty.Normal, Battle = arena, BossID = (int)guard };
}
