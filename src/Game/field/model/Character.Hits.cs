namespace app;

/// <summary>Hits, as the collision controller tells of them.</summary>
public abstract partial class Character
{
    // A boss fills much of the picture and is hit without a pause: his face and his pose must stay readable.
    const float Whiteness = 0.8f, BossWhiteness = 0.35f;

    /// <summary>The last hit that it took.</summary>
    public HitInfo damageInfo { get; } = new();

    /// <summary>It was hit. Its kinds make damage of that; the next frame sees <see cref="CharacterStatus.DamageHit"/> among the old status bits.</summary>
    public virtual void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        damageInfo.copyFrom(hit);
        addTempStatus(CharacterStatus.DamageHit);
        jointShakeTimer = ShakeFrames;
        flashWhite(isBoss ? BossWhiteness : Whiteness);
    }

    /// <summary>It has hit somebody.</summary>
    public virtual void onAttackHit(HitInfo hit, CollisionData data, GameModel? target) => addTempStatus(CharacterStatus.AttackHit);

    void listenToHits()
    {
        if (cachedCollisionController == null) return;
        cachedCollisionController.onDamageHit += receiveHit;
        cachedCollisionController.onAttackHit += onAttackHit;
    }
}
