namespace app;

/// <summary>What the model shoots, and how hard it hits.</summary>
public abstract partial class GameModel
{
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

    /// <summary>Shoots a bullet, named by its template: <c>requestBullet(Slimes.spit, position, moveDirection)</c>. Null outside of a play scene.</summary>
    public Bullet? requestBullet(Template kind, Vector3 position, float angle)
    {
        if (GameManager.Instance?.take<Bullet>(kind) is not { } bullet) return null;
        bullet.setupBullet(position, angle, level, this);
        bullet.setAttack(getAttack());
        onCreateBullet(bullet);
        return bullet;
    }

    protected virtual void onCreateBullet(Bullet bullet) { }
}
