namespace app;

/// <summary>The attacks and bodies of a kind, by index.</summary>
public sealed class CollisionResource(params CollisionData?[] list)
{
    readonly HashSet<int> missed = [];

    public IReadOnlyList<CollisionData?> CollisionList { get; } = list;

    /// <summary>An index beyond the list is one line in the log.</summary>
    public CollisionData? find(int index)
    {
        if ((uint)index < (uint)CollisionList.Count) return CollisionList[index];
        if (missed.Add(index)) Log.Error("Collision", $"There is no collider {index} among {CollisionList.Count}.");
        return null;
    }
}
