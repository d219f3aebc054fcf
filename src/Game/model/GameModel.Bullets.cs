namespace app;

/// <summary>What the model shoots, and how hard it hits.</summary>
public abstract partial class GameModel
{
    ObjectPool[] bulletPools = [];

    /// <summary>The bullets that it can shoot, by index.</summary>
    public IReadOnlyList<Template> Bullets { get; set; } = [];

    /// <summary>The weapon whose skills count for its hits.</summary>
    public ItemData? currentWeapon { get; set; }

    protected AttackWork attackWork { get; } = new();

    /// <summary>The strength that it hands to its bullets and hits.</summary>
    public virtual AttackWork getAttack()
    {
        attackWork.reset();
        return attackWork;
    }

    public virtual int getWeaponSubType() => 0;
    public virtual Vector3 getWeaponScale() => Vector3.One;

    /// <summary>Null for an index that it doesn't have.</summary>
    public Bullet? requestBullet(int index, Vector3 position, float angle)
    {
        if ((uint)index >= (uint)bulletPools.Length)
        {
            Log.Warn("Model", $"{Object.Name} has no bullet {index}.");
            return null;
        }
        var bullet = bulletPools[index].get<Bullet>()!;
        bullet.setupBullet(position, angle, level, this);
        bullet.setAttack(getAttack());
        onCreateBullet(index, bullet);
        return bullet;
    }

    protected virtual void onCreateBullet(int index, Bullet bullet) { }

    void createBulletPools() => bulletPools = [.. Bullets.Select(template => new ObjectPool(template, GameManager.Instance?.temp))];
}
