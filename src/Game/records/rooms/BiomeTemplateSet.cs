namespace app;

/// <summary>The rooms of one region. The first three are sorted by the doors that a room has; see <see cref="DoorShape"/>. A missing list is null.</summary>
public sealed class BiomeTemplateSet
{
    public const int DoorClasses = 5;

    public List<AreaTemplate>?[] plainLists { get; } = new List<AreaTemplate>?[DoorClasses];
    public List<AreaTemplate>?[] enemyLists { get; } = new List<AreaTemplate>?[DoorClasses];
    public List<AreaTemplate>?[] treasureLists { get; } = new List<AreaTemplate>?[DoorClasses];
    public List<AreaTemplate>? specialList { get; init; }
    public List<AreaTemplate>? lastBattleList { get; init; }
    public List<AreaTemplate>? bossList { get; init; }
    public List<AreaTemplate>? eliteList { get; init; }
    public List<AreaTemplate>? hordeList { get; init; }
}
