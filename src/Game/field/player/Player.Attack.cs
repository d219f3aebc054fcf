namespace app;

/// <summary>What his attacks are worth, and whom they go for.</summary>
public partial class Player
{
    const float BareRange = 1.5f, UltimateGrowth = 0.5f, HitStopRate = 0.3f;

    readonly PlayerAimAssist aimAssist = new();

    bool isMagic => currentWeapon?.isWeaponType(DamageType.Magic) == true;

    public override AttackWork getAttack() => currentWeapon is { } weapon
        ? attackWork.set(ParameterMaster.getWeaponPower(weapon, muscle, intelligence), getAttackRate(weapon), weapon, accessoryA)
        : attackWork.set(ParameterMaster.getHalfPower(level));

    float getAttackRate(ItemData weapon)
    {
        float rate = ParameterMaster.getAttackRate(weapon, accessoryA, weapon == skillWeaponA || weapon == skillWeaponB);
        rate += isMagic ? magicBuffRate : physicalBuffRate;
        if (accessoryA is { } ring)
        {
            if (isDying) rate += ring.getAccessoryEffectRate(AccessoryEffect.Dying);
            if (isMaxHp) rate += ring.getAccessoryEffectRate(AccessoryEffect.MaxHP);
            if (isPoisoned) rate += ring.getAccessoryEffectRate(AccessoryEffect.DeBuff);
            if (isUlt) rate += ring.getAccessoryEffectRate(AccessoryEffect.Awakening);
        }
        return isClass(isMagic ? PlayerClass.Wizard : PlayerClass.Warrior) ? rate + getClassRate(SkillKind.Passive) : rate;
    }

    /// <summary>A warrior's weapons grow in his ultimate skill.</summary>
    public override Vector3 getWeaponScale() =>
        currentWeapon is not { } weapon ? Vector3.One : new(1 + weapon.giantRate + (isUlt && isClass(PlayerClass.Warrior) && !isMagic ? UltimateGrowth : 0));

    public override int getWeaponSubType() => currentWeapon?.kind ?? base.getWeaponSubType();

    /// <summary>That of its first element, or white.</summary>
    public Vector4 getCurrentWeaponColor() => ColorResource.ElementColors.of(currentWeapon);

    /// <summary>His shots are as large as his weapon, and its skills count for their hits.</summary>
    protected override void onCreateBullet(Bullet bullet)
    {
        base.onCreateBullet(bullet);
        bullet.currentWeapon = currentWeapon;
        bullet.Object.LocalScale = new(bullet.attackRange = attackRange);
    }

    /// <summary>Both sides stop for a moment when a blow of his lands.</summary>
    public override void onAttackHit(HitInfo hit, CollisionData data, GameModel? target)
    {
        base.onAttackHit(hit, data, target);
        if (data.HitStop <= 0 || target == null) return;
        target.setDelta(HitStopRate, data.HitStop, 0);
        setDelta(HitStopRate, data.HitStop, 0);
    }

    /// <summary>Turns to whom the attack is meant for; the attack begins at an offset from his feet.</summary>
    public void aim(Vector3 offset)
    {
        var wanted = wantedDirection;
        moveDirection = wanted ?? moveDirection;
        if (!isNPC && SystemManager.config.isFlag(ConfigFlag.AimOff))
        {
            targetModel = null;
            return;
        }
        if (isFlip) offset.X = -offset.X;
        float range = currentWeapon?.getWeaponParam ?? BareRange;
        moveDirection = aimAssist.selectTarget(false, wanted != null, SystemManager.config.autoAimType == 0, moveDirection, position, offset, range);
        targetModel = aimAssist.target;
    }
}
