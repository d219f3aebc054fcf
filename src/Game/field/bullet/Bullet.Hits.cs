namespace app;

/// <summary>What a bullet meets on its way.</summary>
public abstract partial class Bullet
{
    /// <summary>Its shadow's place: what flies meets a wall where it would stand.</summary>
    const float ProbeDepth = 8;
    const float FoeProbe = 4, HeroProbe = 0.01f, SlowMotion = 0.1f;
    const int MostPenetrated = 3;

    BulletStatus status;

    /// <summary>Looks for walls in every frame.</summary>
    public bool checkWallHit { get; set; }

    /// <summary>How many targets it has passed through, and how many walls have thrown it back.</summary>
    public int penetrateCount { get; protected set; }
    public int ricochetCount { get; protected set; }

    public int maxPenetrate => currentWeapon?.hasEffect(WeaponEffect.Penetrate) == true ? MostPenetrated : 0;
    public int maxRicochet => currentWeapon is { } weapon ? (int)ParameterMaster.getEffectValue(weapon, WeaponEffect.Ricochet) : 0;
    public bool canPenetrate => penetrateCount < maxPenetrate;
    public bool canRicochet => ricochetCount < maxRicochet;

    public bool isBulletStatus(BulletStatus mask) => (status & mask) != 0;
    public void addBulletStatus(BulletStatus mask) => status |= mask;
    public void subBulletStatus(BulletStatus mask) => status &= ~mask;

    /// <summary>Puts it back to where it met a wall; its kind decides what comes of it.</summary>
    void updateWallHit()
    {
        var depth = new Vector3(0, ProbeDepth, 0);
        if (GameManager.Instance?.stage is { } stage && stage.isWall(position - depth)) status |= BulletStatus.WallHit;
        if (TerrainManager.Instance is not { initialized: true } terrain) return;
        float radius = category == ModelCategory.Player ? HeroProbe : FoeProbe;
        if (!terrain.closest(oldPosition - depth, position - depth, radius, ColliderType.Wall, out var contact)) return;
        status |= BulletStatus.WallHit;
        position = (contact.point + depth) with { Z = position.Z };
    }

    /// <summary>One of its shapes has found a victim, which has not taken the hit yet.</summary>
    protected virtual void onAttackHit(HitInfo hit, CollisionData data, GameModel? victim)
    {
        if (data.HitStop <= 0 || victim == null) return;
        victim.setDelta(SlowMotion, data.HitStop, 0);
        setDelta(SlowMotion, data.HitStop, 0);
    }

    /// <summary>Something has hit the bullet itself.</summary>
    protected virtual void receiveHit(HitInfo hit, GameModel attacker, int partsId) { }
}
