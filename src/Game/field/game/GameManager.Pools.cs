namespace app.manager;

/// <summary>Everything in flight, and whatever else is named by its template.</summary>
public sealed partial class GameManager
{
    readonly Dictionary<Template, ObjectPool> pools = [];

    /// <summary>A kind has one pool for all who use it: a shot outlives its shooter, and the next one finds it warm.</summary>
    public T take<T>(Template kind) where T : PooledObject => getPool(kind).get<T>()!;

    /// <summary>Makes the first one now, so that nobody waits for it in a fight.</summary>
    public void prepare<T>(Template kind) where T : PooledObject
    {
        if (!pools.ContainsKey(kind)) getPool(kind).prepare<T>(1);
    }

    ObjectPool getPool(Template kind)
    {
        if (!pools.TryGetValue(kind, out var pool)) pools.Add(kind, pool = new ObjectPool(kind, temp));
        return pool;
    }

    /// <summary>All that are in the air or on the ground.</summary>
    public IEnumerable<Bullet> shots
    {
        get
        {
            foreach (var pool in pools.Values.Append(PooledObjects.getPool(PoolKind.Explosion)))
                for (var node = pool.firstActive; node != null;)
                {
                    var next = node.next; // whoever asks may end it
                    if (node.Object is Bullet bullet) yield return bullet;
                    node = next;
                }
        }
    }

    /// <summary>Whoever is defeated hurts nobody any more.</summary>
    public void eraseBullets(GameModel shooter)
    {
        foreach (var shot in shots) if (shot.topOwner == shooter) shot.kill();
    }
}
