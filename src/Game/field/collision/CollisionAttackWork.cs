namespace app;

/// <summary>An attack that lasts for some frames, by its number.</summary>
public sealed class CollisionAttackWork
{
    /// <summary>-1 while it is free.</summary>
    public int id { get; set; } = -1;
    public bool inUse { get; set; }
}
