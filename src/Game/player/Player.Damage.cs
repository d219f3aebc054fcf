namespace app;

/// <summary>What hurts him, and his death.</summary>
public partial class Player
{
    const int BodyCollider = 0;
    const float SafeFrames = 60, FlashFrames = 10;
    static readonly Vector4 red = new(1, 0, 0, 1);
    static readonly Vector3 aboveHead = new(0, 52, 0);

    float noDamageTimer;

    /// <summary>Nothing hurts him for at least so many frames.</summary>
    public void setNoDamage(float frames) => noDamageTimer = Math.Max(noDamageTimer, frames);

    public override void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        if (noDamageTimer > 0 || isDead || hit.data is not { } data) return;
        base.receiveHit(hit, attacker, parts);
        var armor = characterData.getEquipment(EquipSlot.Armor);
        float defence = armor == null ? 0 : ParameterMaster.getDefenceValue(armor, 0);
        int damage = Math.Max((int)ParameterMaster.getLevelDamageScale(data.BaseDamage, defence, level, attacker.level), 1);

        SEManager.Instance?.RequestSE(SE.hurt);
        GUIManager.Instance?.requestNumber(position + aboveHead, damage, red, isSteady: true);
        addHP(-damage);
        setColor(red, FlashFrames);
        if (data.Knockback > 0) pushBack(data.Knockback, hit.directionAngle);
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12);
        setNoDamage(SafeFrames);
        if (isDead) die(null);
    }

    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        setState(PlayerStateId.Die);
        lockedState = (int)PlayerStateId.DieEnd;
    }

    /// <summary>He blinks while nothing can hurt him; else his body can be hit in this frame.</summary>
    void updateNoDamage()
    {
        bool isSafe = noDamageTimer > 0;
        if (isSafe) noDamageTimer -= deltaTime;
        else if (!isDead && !isTempStatus(CharacterStatus.Damage)) requestCollider(BodyCollider);
        if (BodyTransform != null) BodyTransform.Active = !isSafe || !BodyTransform.Active;
    }
}
