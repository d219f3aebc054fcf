namespace app.manager;

/// <summary>Everything in flight, and whatever else is named by its template.</summary>
public sealed partial class GameManager
{
    readonly Dictionary<Template, ObjectPool> pools = [];

    /// <summary>A kind has one pool for all who use it: a shot outlives its shooter, and the next one finds it warm.</summary>
    public T take<T>(Template kind) where T : PooledObject
    {
        if (!pools.TryGetValue(kind, out var pool)) pools.Add(kind, pool = new ObjectPool(kind, temp));
        return pool.get<T>()!;
    }
}
