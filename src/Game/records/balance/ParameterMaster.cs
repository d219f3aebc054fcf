using static app.SystemText;

namespace app;

/// <summary>The game's balance: every table and formula that levels, prices, fights and random items go by.</summary>
public static partial class ParameterMaster
{
    /// <summary>Where the seven pad buttons lay at first. Today's lie where <see cref="gui.GUIButtonLayout"/> has them.</summary>
    public static readonly Vector3[] defaultPadPositions =
    [
        new(-29.1f, -29.3f, 0), new(-80, 41.955429f, 0), new(-42, 79.955429f, 0), new(-118.2f, 79.655434f, 0),
        new(-80, 117.955399f, 0), new(-28.5333f, -101.648903f, 0), new(-201.4f, 41.955429f, 0),
    ];

    /// <summary>By <see cref="PlayerClass"/>.</summary>
    static readonly ClassSkillSet[] classSkillTable =
    [
        new([new(Sturdy, Effect, [3, 6, 9, 12, 15]), new(Backdraft, Reach, [3, 6, 9, 12, 15]), new(StandFirm, Duration, [5, 6, 7, 8, 9])]),
        new([new(Brawn, Effect, [4, 8, 12, 16, 20]), new(Momentum, Duration, [3, 4, 5, 6, 7]), new(Rouse, Duration, [5, 6, 7, 8, 9])]),
        new([new(Lore, Effect, [4, 8, 9, 16, 20]), new(QuickWits, Effect, [4, 8, 12, 16, 20]), new(Clarity, Duration, [5, 6, 7, 8, 9])]),
    ];

    /// <summary>Which place a progress flag looks at, and whether it must be cleared or only visited.</summary>
    public static readonly Dictionary<ProgressFlag, (PlaceId node, bool cleared)> progressFlagNodes = new()
    {
        [ProgressFlag.Default] = (PlaceId.None, false),
        [ProgressFlag.Grassland_Open] = (PlaceId.Grassland, false),
        [ProgressFlag.Snow_Open] = (PlaceId.Snow, false),
        [ProgressFlag.Volcano_Open] = (PlaceId.Volcano, false),
        [ProgressFlag.Wasteland_Open] = (PlaceId.Wasteland, false),
        [ProgressFlag.MysticForest_Open] = (PlaceId.ForestEdge, false),
        [ProgressFlag.Ruin_Open] = (PlaceId.Ruin, false),
        [ProgressFlag.LastBattle_Open] = (PlaceId.Judarl, false),
        [ProgressFlag.Zold_Defeated] = (PlaceId.Glinarz, true),
        [ProgressFlag.Snow_Cleared] = (PlaceId.Snow, true),
        [ProgressFlag.Snow_Defeated] = (PlaceId.Euroza, true),
        [ProgressFlag.VolacanoBoss_Opened] = (PlaceId.Flaymer, false),
        [ProgressFlag.Grassland_Cleared] = (PlaceId.Grassland, true),
        [ProgressFlag.VolcanoBoss_Defeated] = (PlaceId.Flaymer, true),
        [ProgressFlag.WastelandBoss_Defeated] = (PlaceId.Winzald, true),
        [ProgressFlag.MysticforestBoss_Defeated] = (PlaceId.Mashuri, true),
        [ProgressFlag.FortBoss_Defeated] = (PlaceId.Machir, true),
        [ProgressFlag.BattlefieldBoss_Defeated] = (PlaceId.Judarl, true),
        [ProgressFlag.ChallengeOpen] = (PlaceId.WorldEnd, false),
    };

    /// <summary>One that looks at no place always is.</summary>
    public static bool isFlagSet(ProgressFlag flag) => progressFlagNodes[flag].node == PlaceId.None || GameData.current.isProgress(flag);

    /// <summary>A class's skill, or null for a class without any.</summary>
    public static ClassSkillEntry? getClassSkill(int playerClass, int skill) =>
        playerClass < classSkillTable.Length && skill < classSkillTable[playerClass].skills.Length ? classSkillTable[playerClass].skills[skill] : null;

    public static float getClassSkillRate(int playerClass, int level, int skill) => getClassSkillValue(playerClass, level, skill) * 0.01f;

    public static float getClassSkillFrames(int playerClass, int level, int skill) => getClassSkillValue(playerClass, level, skill) * 60;

    /// <summary>The orbs for one level more of a class skill.</summary>
    public static ushort getLessonPrice(int level) => (ushort)(level + 2);

    static float getClassSkillValue(int playerClass, int level, int skill) =>
        level == 0 ? 0 : getClassSkill(playerClass, skill)?.values[Math.Min(level, 4)] ?? 0;
}
