namespace app.manager;

/// <summary>Everything that comes from the scene's pools.</summary>
public sealed partial class GameManager
{
    public PooledObjectContainer PooledObjects { get; init; } = new();
}
