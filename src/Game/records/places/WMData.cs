namespace app;

/// <summary>One place on the world map.</summary>
public sealed record WMData
{
    const int FirstBoss = 100, LastBoss = 199, FirstCampName = 203, FirstGuessName = 300;

    /// <summary>Those with a name of their own, in the order of the table "StageNames".</summary>
    static readonly UniqueStageId[] camps =
    [
        UniqueStageId.Snow, UniqueStageId.Volcano, UniqueStageId.Forest2, UniqueStageId.Wasteland, UniqueStageId.MysticForest, UniqueStageId.Fort,
        UniqueStageId.BattleField, UniqueStageId.Ending,
    ];

    /// <summary>The dark has misheard their names, which stand last in the table, in this order.</summary>
    static readonly BiomeId[] guesses = [BiomeId.Forest, BiomeId.Snow, BiomeId.Volcano, BiomeId.Wasteland, BiomeId.DeepForest, BiomeId.BattleField];

    /// <summary>At most 1023: saved games have no room for more.</summary>
    public PlaceId ID { get; init; }

    /// <summary>Where the world map shows it.</summary>
    public (int Column, int Row) Spot { get; init; }
    public BiomeId Biome { get; init; } = BiomeId.Forest;

    /// <summary>The last floor is held by one strong troop instead of by two waves.</summary>
    public bool IsDungeon { get; init; }

    /// <summary>Of its enemies and finds; -1 follows the player through the world.</summary>
    public int Level { get; init; } = 1;

    /// <summary>The number of the last floor.</summary>
    public int Depth { get; init; } = 3;

    /// <summary>The places to be cleared first. The second one joins the others, or stands in for both.</summary>
    public PlaceId Condition0 { get; init; }
    public PlaceId Condition1 { get; init; } = PlaceId.None;
    public PlaceId Condition2 { get; init; } = PlaceId.None;
    public bool IsOR { get; init; }

    /// <summary>The hand-made stage that it leads to.</summary>
    public UniqueStageId Uniq { get; init; }

    /// <summary>The boss behind the last floor but one.</summary>
    public BiomeId Battle { get; init; }
    public StageDifficulty Difficulty { get; init; }

    /// <summary>The boss's row among the names of enemies.</summary>
    public int BossID { get; init; }
    public int VariationID { get; init; }
    public bool IsHidden { get; init; }

    /// <summary>Who waits on the floor before the first; -1 is anybody.</summary>
    public int SetupNPCID { get; init; } = -1;
    public int SetupNPC_NO { get; init; }

    /// <summary>At most 31 kinds.</summary>
    public EnemyWork[] Works { get; init; } = [];

    /// <summary>The materials that drop here, of the first class.</summary>
    public MaterialId[]? materials { get; init; }

    public bool isUniq => Uniq != UniqueStageId.None;
    public bool isBattle => Battle != BiomeId.Default;

    /// <summary>Its boss is a copy of a Keeper whom the hero has beaten long before.</summary>
    public bool isGuess => isBattle && BossID is >= (int)EnemyId.Glinarz and <= (int)EnemyId.Dolu;

    /// <summary>The story goes on there. No camp is a goal but the one where it ends.</summary>
    public bool isGoal => Biome != BiomeId.RestingPlace || Uniq == UniqueStageId.Ending;

    public bool isBoss => (int)Biome is >= FirstBoss and <= LastBoss;
    public string name => TextTable.getStageName(Array.IndexOf(camps, Uniq) is >= 0 and var camp ? FirstCampName + camp
        : isGuess ? FirstGuessName + Array.IndexOf(guesses, Biome) : (int)Biome);
    public string bossName => TextTable.getEnemyName(BossID);

    /// <summary>What the world map calls it: a Keeper's place by the Keeper, and the second of a name by its number.</summary>
    public string title => isBoss ? bossName : turn > 1 ? $"{name} {turn}" : name;
    int turn => 1 + WorldmapResource.Data.TakeWhile(place => place.ID != ID).Count(place => place.name == name);
    public bool isCleared => GameData.current.isCleared(ID);

    /// <summary>Its level and floors in one text. The world map has a place for each of them, and takes neither from here.</summary>
    public override string ToString() => $"{TextTable.getSystem(SystemText.Level)}▶{Level}\n{TextTable.getSystem(SystemText.Floors)}▶{Depth}";

    /// <summary>Whether the world map shows it, and the places to which roads are drawn from it.</summary>
    public (bool isVisible, PlaceId roadA, PlaceId roadB) unlock()
    {
        if (IsHidden) return (false, PlaceId.None, PlaceId.None);
        bool a = isMet(Condition0) && isMet(Condition2), b = isMet(Condition1);
        bool isOpen = IsOR ? a || b : a && b;
        return (isOpen || isCleared || ID == PlaceId.FirstSteps, a ? Condition0 : PlaceId.None, IsOR && b ? Condition1 : PlaceId.None);
    }

    static bool isMet(PlaceId place) => place == PlaceId.None || GameData.current.isCleared(place);
}
