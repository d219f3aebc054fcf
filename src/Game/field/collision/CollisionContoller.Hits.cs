namespace app;

/// <summary>Who hits whom. Handlers are called in the order in which they stand here.</summary>
public sealed partial class CollisionContoller
{
    static readonly List<Vector3> broken = [];

    readonly HitInfo hitInfo = new();
    readonly HitHistory history = new();

    /// <summary>The target only tells of attacks: these handlers take the place of everything else.</summary>
    public Action<HitInfo, GameModel, int>? onDamageNotify;

    /// <summary>An attack that only looks has found something with this shape.</summary>
    public Action<CollisionData>? onAttackNofity;

    /// <summary>To the attacker, who may still refuse by <see cref="HitResult.NoHit"/>; the last value is the victim.</summary>
    public Action<HitInfo, CollisionData, GameModel?>? onAttackHit;

    /// <summary>To the victim: the hit, the attacker, and the part that was hit.</summary>
    public Action<HitInfo, GameModel, int>? onDamageHit;

    /// <summary>To the attacker, after the hit.</summary>
    public Action? onGuard, onNoGuard;

    /// <summary>Takes part in every hit on this one: the body of which it is a part.</summary>
    public CollisionContoller? DamageListener { get; set; }
    public bool IgnoreListenerHistory { get; set; }
    public int PartsID { get; set; }

    /// <summary>Frames in which nothing can hit this one.</summary>
    public float noHitTimer { get; set; }
    public bool isNoHit => noHitTimer > 0;

    /// <summary>That attacker can't hit this one for so many frames.</summary>
    public void addHistory(GameModel model, float time) => history.add(model, time);
    public bool isInHistory(GameModel model) => history.contains(model);

    void testAttacks()
    {
        requestedAttackCollision = null;
        int before = clearings;
        for (int i = 0; i < attacks.Count && clearings == before; i++) testAttack(attacks[i]);
    }

    void testAttack(CollisionData record)
    {
        if (CollisionSystem.Instance is not { } system) return;
        requestedAttackCollision = record;
        var shape = getAttackCapsule(record);
        if (record.hasAttr(CollisionAttr.Explosion)) reaping(shape);

        int before = clearings;
        for (int at = system.nextTouched(shape, -1); at >= 0 && clearings == before; at = system.nextTouched(shape, at))
            testTarget(record, system.controllers[at], shape);
    }

    internal bool canHit(CollisionContoller target, CollisionData record)
    {
        if (!target.IsShown || target.isNoHit) return false;
        bool sparesItsSide = !record.hasAttr(CollisionAttr.FriendlyFire) || model is Trap;
        if (sparesItsSide && (target.Owner ?? target.model)?.category == category) return false;
        if (target.history.contains(model)) return false;
        return target.IgnoreListenerHistory || target.DamageListener?.history.contains(model) != true;
    }

    void testTarget(CollisionData record, CollisionContoller target, in Capsule2D shape)
    {
        if (!canHit(target, record)) return;
        int before = clearings;
        for (int i = 0; i < target.damages.Count && target.IsShown && clearings == before; i++)
        {
            var body = target.getDamageCapsule(i);
            if (shape.intersects(body) && model != null && !hit(model, record, target, body.radius)) return;
        }
    }

    /// <summary>False when this target is done with.</summary>
    bool hit(GameModel attacker, CollisionData record, CollisionContoller target, float radius)
    {
        CollisionSystem.Instance!.markBodiesChanged();
        describe(attacker, record, target, radius);
        if (target.onDamageNotify != null)
        {
            target.onDamageNotify(hitInfo, attacker, 0);
            return true;
        }
        if (record.hasAttr(CollisionAttr.NotifyOnly))
        {
            onAttackNofity?.Invoke(record);
            return true;
        }
        onAttackHit?.Invoke(hitInfo, record, target.model);
        if (hitInfo.hasResult(HitResult.NoHit)) return true;
        target.damageHit(hitInfo, record, attacker, -1);
        if (hitInfo.hasResult(HitResult.Evaded))
        {
            hitInfo.result &= ~HitResult.Evaded;
            return true;
        }
        (hitInfo.hasResult(HitResult.Guarded) ? onGuard : onNoGuard)?.Invoke();
        return !hitInfo.hasResult(HitResult.Once);
    }

    void describe(GameModel attacker, CollisionData record, CollisionContoller target, float radius)
    {
        var place = target.model?.cog ?? target.centre;
        var way = place - attacker.cog;
        float length = way.Length(), turn = MathUtil.toRadians(record.EffectDirection), direction = MathUtil.angle(way), effect = direction + turn;
        if (record.hasAttr(CollisionAttr.VfxMoveDir)) direction = effect = attacker.moveDirection;
        else if (record.hasAttr(CollisionAttr.VfxFixedDir)) effect = turn;

        (hitInfo.victim, hitInfo.attacker, hitInfo.data, hitInfo.result) = (target.model, attacker, record, HitResult.None);
        (hitInfo.directionAngle, hitInfo.effectAngle) = (direction, effect + RandomUtil.range(RandomUtil.looks, -0.1f, 0.1f));
        hitInfo.hitPosition = length > 0.00001f ? place - way * (radius / length) : place;
    }

    /// <summary>Takes a hit. Of a volley only one can hit: all of it is remembered.</summary>
    public void damageHit(HitInfo hitInfo, CollisionData data, GameModel attacker, int partsId)
    {
        addToHistories(attacker, data.NoHitTimer);
        if (attacker.hitLink is { } volley) foreach (var other in volley) if (other.value is { } sibling) addToHistories(sibling, data.NoHitTimer);
        if (partsId == -1) partsId = PartsID;
        onDamageHit?.Invoke(hitInfo, attacker, partsId);
        DamageListener?.damageHit(hitInfo, data, attacker, partsId);
    }

    void addToHistories(GameModel attacker, float time)
    {
        addHistory(attacker, time);
        DamageListener?.addHistory(attacker, time);
    }

    /// <summary>Breaks the walls under an explosion.</summary>
    void reaping(in Capsule2D shape)
    {
        if (!shape.isSphere || TerrainManager.Instance is not { } terrain) return;
        broken.Clear();
        terrain.breakWall(new(shape.p0, 0), shape.radius, broken);
        if (broken.Count > 0) GameManager.Instance?.eraseBreakable(broken);
    }
}
