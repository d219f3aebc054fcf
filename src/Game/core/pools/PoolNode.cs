namespace app;

/// <summary>One object of a pool with its place in the pool's lists.</summary>
public sealed class PoolNode(ObjectPool pool, PooledObject made) : PoolHandle
{
    public PooledObject Object { get; } = made;

    /// <summary>Toward the older live objects, or the next free one.</summary>
    public PoolNode? next { get; internal set; }
    internal PoolNode? prev;

    public bool isDisposed { get; internal set; } = true;

    public void returnToPool()
    {
        if (!isDisposed) pool.release(this);
    }
}
