namespace app.manager;

/// <summary>Everything in flight. A kind has one pool for all of its shooters, so a shot outlives them and the next one finds it warm.</summary>
public sealed partial class GameManager
{
    readonly Dictionary<Template, ObjectPool> bullets = [];

    public Bullet takeBullet(Template kind)
    {
        if (!bullets.TryGetValue(kind, out var pool)) bullets.Add(kind, pool = new ObjectPool(kind, temp));
        return pool.get<Bullet>()!;
    }
}
