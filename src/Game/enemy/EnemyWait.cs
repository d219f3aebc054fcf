namespace app;

/// <summary>A place where an enemy will appear: it is decided early, shown in time, and filled when the battle reaches it.</summary>
public sealed class EnemyWait : PooledObject
{
    /// <summary>Whoever came out of it, while he lives.</summary>
    public Enemy? enemy { get; private set; }
    public bool isGenerated { get; private set; }

    public void show() { }
    public void hide() { }
    public void activate() { }
    public bool isAvailable() => !isGenerated;
    public bool isDestroyed() => isGenerated && !enemy.Exists();
}
