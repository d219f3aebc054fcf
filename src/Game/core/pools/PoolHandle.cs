namespace app;

/// <summary>The way back into the pool that made an object.</summary>
public interface PoolHandle
{
    bool isDisposed { get; }
    void returnToPool();
}
