namespace app;

/// <summary>What hits do to him.</summary>
public partial class Player
{
    const float SafeFrames = 60, CounterFrames = 20, FlashFrames = 10, DyingRate = 0.3f;
    static readonly Vector4 red = new(1, 0, 0, 1);
    static readonly Vector3 aboveHead = new(0, 52, 0);

    float noDamageTimer;

    /// <summary>Bursts out of him with every blow.</summary>
    public SpriteAnimation? VfxDamage { get; init; }

    public bool isDying => hpRate <= DyingRate;

    /// <summary>A hit lately, or somebody's help, keeps all others off.</summary>
    public bool isSafe => noDamageTimer > 0;

    /// <summary>Nothing hurts him for at least so many frames.</summary>
    public void setNoDamage(float frames) => noDamageTimer = Math.Max(noDamageTimer, frames);

    public override void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        if (noDamageTimer > 0 || isDead || hit.data is not { } data) return;
        if (isTempStatus(CharacterStatus.Counter) || isTempStatusOld(CharacterStatus.Counter))
        {
            setNoDamage(solidTimer = CounterFrames);
            setState(PlayerStateId.Skill2_FistCounter);
            return;
        }
        if (data is { BaseDamage: 0, Elem: AttackElement.Poison })
        {
            addPoison(MistPoison * deltaTime);
            return;
        }
        if (isNPC && (isWaitOrRun || isState(PlayerStateId.RunBow)) && allyEvades(attacker))
        {
            setState(PlayerStateId.Dodge);
            hit.addResult(HitResult.Evaded);
            if (attacker.topOwner is Trap) return;
        }
        if (isDodged(hit) || justDodgeTimer > 0) return;
        if (hit.element == AttackElement.Poison) addPoison(HitPoison);
        base.receiveHit(hit, attacker, parts);
        bool wasDying = isDying;
        if (data.Knockback > 0 && !isState(PlayerStateId.Dodge)) pushBack(data.Knockback, hit.directionAngle);
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12);
        VfxDamage?.Object.Active = true;
        VfxDamage?.play();
        hurt(calculateDamage(data, attacker), SystemManager.current.isTutorial);
        if (isDying && !wasDying) SEManager.Instance?.RequestSE(SE.lowLife);
        if (!isNPC) GameManager.Instance?.resetNoDamageTimer();
    }

    float calculateDamage(CollisionData data, GameModel attacker)
    {
        float damage = ParameterMaster.getLevelDamageScale(data.BaseDamage, defence, level, attacker.level) * (1 - Meal.guard);
        if (accessoryB is { } charm)
        {
            damage *= 1 - charm.getPassiveEffectRate(PassiveKind.Damage);
            if (attacker.topOwner is Trap) damage *= 1 - charm.getPassiveEffectRate(PassiveKind.Trap);
        }
        return isUlt && isClass(PlayerClass.Fighter) ? damage * (1 - getClassRate(SkillKind.Ult)) : damage;
    }

    /// <summary>A blow or a spike is seen and heard, and gives him time to get away.</summary>
    public void hurt(float amount, bool isSpared = false)
    {
        SEManager.Instance?.RequestSE(SE.hurt);
        setSignalColor(red, FlashFrames); // it is seen on a poisoned one, too
        wince();
        setNoDamage(SafeFrames);
        solidTimer = SolidFrames;
        loseHP(amount, red, isSpared);
    }

    /// <summary>At least one point; the last one only where he may die.</summary>
    void loseHP(float amount, Vector4 color, bool isSpared = false)
    {
        int points = Math.Max((int)amount, 1);
        GameView.Instance?.requestNumber(position + aboveHead, points, color, isSteady: true);
        addHP(-points);
        if (isSpared || isProtected) setHP(Math.Max(hp, 1));
        if (isDead) die();
    }

    /// <summary>At home and from a boss's fall on nothing kills him.</summary>
    static bool isProtected => GameManager.Instance?.GameMode switch
    {
        GameMode.Sanctuary => true,
        GameMode.Boss => EnemyManager.Instance?.isNobodyAlive() == true,
        _ => false,
    };
}
