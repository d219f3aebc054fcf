namespace app;

/// <summary>A pool for each <see cref="PoolKind"/>.</summary>
public sealed class PooledObjectContainer
{
    readonly List<ObjectPool> pools = [];

    public Template?[] templates { get; init; } = PooledTemplates.all();

    public void createPools(SceneObject? parent)
    {
        foreach (var template in templates) pools.Add(new ObjectPool(template, parent));
    }

    /// <summary>A limit below 1 is none.</summary>
    public T? get<T>(PoolKind kind, int limit = 0) where T : PooledObject =>
        limit < 1 ? getPool(kind).get<T>() : getPool(kind).get<T>(limit);

    public ObjectPool getPool(PoolKind kind) => pools[(int)kind];

    public void releaseAll()
    {
        foreach (var pool in pools) pool.releaseAll(true);
    }
}
