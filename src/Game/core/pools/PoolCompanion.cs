namespace app;

/// <summary>The place in the pool of a further part of an object: when it ends by itself, as a flip-book does, the object lives on.</summary>
sealed class PoolCompanion(PoolNode node) : PoolHandle
{
    public bool isDisposed => node.isDisposed;
    public void returnToPool() { }
}
