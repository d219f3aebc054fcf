/*
 * Turns a hit on an enemy into lost life, lost footing, a push, numbers and sound. receiveHit is
 * the way in: it deals with slowing hits at once, has weigh roll the damage, and then sends the
 * blow to guard or on to the life itself. weigh also lowers durability, which receiveHit reads
 * right afterwards to choose between the damage state and a mere push, so the two must stay in
 * that order.
 */
namespace app;

/// <summary>What hits do to it, and its end.</summary>
public abstract partial class Enemy
{
    const float CriticalChance = 0.05f, CriticalRate = 1.3f, DamageScale = 2.5f, HatePerHit = 5, FlashFrames = 10;

    /// <summary>How much of its footing blows cost it.</summary>
    public float durabilityDamageRate { get; set; } = 1;
    /// <summary>
    /// Holds off only applyKnockback. enterDamageState sets its throw without asking.
    /// </summary>
    public bool noKnockback { get; set; }

    public override void receiveHit(HitInfo hit, GameModel attacker, int parts)
    {
        if (isDead || hit.data is not { } data) return;
        // A slowing hit does nothing else: it returns before damage, hate and knockback. Bosses
        // stay slow for half as long.
        if (data.hasAttr(CollisionAttr.Slow))
        {
            setDelta(0.1f, isBoss ? 30 : 60, 1);
            setColor(new(0, 0, 1, 1), isBoss ? 3 : 6);
            return;
        }
        bool isCritical = RandomUtil.chance(RandomUtil.shared, CriticalChance);
        int damage = weigh(data, attacker, isCritical);
        if (isGuarding)
        {
            guard(damage, hit, attacker);
            return;
        }
        if (durability <= 0) enterDamageState(hit.directionAngle);
        else applyKnockback(hit, attacker);
        // This check comes after weigh and the push, so a harmless hit from a player still costs
        // footing, adds hate and can stagger.
        if (data.hasAttr(CollisionAttr.NoDamage)) return;

        if (hit.badStatus != BadStatus.None) addBadStatus(hit.badStatus, 30 * data.BaseDamage);
        addHP(-damage);
        showDamage(hit, data, damage, isCritical);
        showHit(hit, data, attacker.isFlip);
        if (isDead)
        {
            // Set before die, so that the death state finds the way of the blow when aimDeathLeap
            // reads it.
            moveDirection = hit.directionAngle;
            die(attacker.topOwner as Player, attacker.getAttack().weaponItem);
        }
        base.receiveHit(hit, attacker, parts);
        if (searchState != SearchState.Find) notice();
    }

    /// <summary>What the blow does to its life. A player's blow also costs it its footing, and is remembered.</summary>
    int weigh(CollisionData data, GameModel attacker, bool isCritical)
    {
        var attack = attacker.getAttack();
        float damage = attack.powerRate;
        if (attacker.topOwner is Player player)
        {
            float scale = ParameterMaster.getPlayerDamageScale(damage, player.level, level);
            // With every rate and the scale at 1, a powerRate of 10 stays 10, or 13 if critical.
            // DamageScale makes 10 into 25, and the last roll gives 22 to 27.
            damage = Math.Max(damage * attack.rate2 * data.BaseDamage * scale, 1) * attack.rate3 * (isCritical ? CriticalRate : 1);
            addAggro(player.playerIndex, HatePerHit);
            if (!isGuarding && !isTempStatusOld(CharacterStatus.NoDurabilityCalc | CharacterStatus.Damage))
                durability -= data.DurabilityDamage * durabilityDamageRate * attack.rate3;
        }
        // Other attackers come here with their bare powerRate. The cast cuts off the fraction, and
        // the outer Max keeps each hit at 1 or more.
        return Math.Max((int)(damage * DamageScale * RandomUtil.range(RandomUtil.shared, 0.9f, 1.1f)), 1);
    }

    void showDamage(HitInfo hit, CollisionData data, int damage, bool isCritical)
    {
        var color = ColorResource.ElementColors.of(hit.badStatus);
        setColor(color, FlashFrames);
        GUIManager.Instance?.requestNumber(hit.hitPosition, damage, color, isCritical ? 1.15f : 1.1f);
        SEManager.Instance?.RequestSE(isCritical ? SE.critical : data.Effect is HitEffectKind.Energy or HitEffectKind.Blow ? SE.energyHit : SE.hit);
    }

    /// <summary>Elements have hits of their own.</summary>
    void showHit(HitInfo hit, CollisionData data, bool isFlipped)
    {
        if (GameManager.Instance is not { } game || data.Effect == HitEffectKind.None) return;
        if (data.Effect != HitEffectKind.Slash)
        {
            game.requestBlow(hit.hitPosition, hit.element);
            return;
        }
        float angle = hit.effectAngle + (isFlipped ? MathF.PI : 0);
        if (hit.badStatus != BadStatus.None) game.requestHitEffect(hit.hitPosition, angle, HitSprite.Element, (int)hit.badStatus - 1);
        else game.requestHitEffect(hit.hitPosition, angle, HitSprite.Plain);
    }

    /// <summary>
    /// Takes the damage off guardPoint and leaves the life alone. With 30 points, a blow of 29
    /// leaves 1 and is marked as guarded; one of 30 breaks the guard and staggers.
    /// </summary>
    void guard(int value, HitInfo hit, GameModel attacker)
    {
        setGuardPoint(guardPoint - value);
        if (guardPoint < 1)
        {
            breakGuard();
            enterDamageState(hit.directionAngle);
            return;
        }
        applyKnockback(hit, attacker);
        hit.addResult(HitResult.Guarded);
    }

    /// <summary>
    /// The throw is one cell long. Footing is refilled here, or the next blow would stagger it
    /// again at once, and the running plan of attack is dropped.
    /// </summary>
    void enterDamageState(float angle)
    {
        knockBackVec = VectorMath.unit(angle) * SceneObjectUtil.CellSize;
        setState(damageStateId);
        resetDurability();
        thinkTable?.abort();
    }

    void applyKnockback(HitInfo hit, GameModel attacker)
    {
        if (hit.data is not { Knockback: > 0 } data || noKnockback) return;
        // TopOwner pushes away from whoever stands behind the attack, such as the shooter of a
        // bullet, and not from the bullet.
        float angle = data.KnockBackDir switch
        {
            EffectDirectionMode.TopOwner => MathUtil.angle(cog - attacker.topOwner.cog),
            EffectDirectionMode.MoveDirection => attacker.moveDirection,
            _ => hit.directionAngle,
        };
        pushBack(data.Knockback * Parameter.KnockBackRate, angle);
    }

    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        setState(dieStateId);
        setDelta(0.3f, 12, 0);
    }

    /// <summary>When the leap of its death is over.</summary>
    protected virtual void finishDeath()
    {
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12);
        GameManager.Instance?.requestDieEffect(this);
        kill();
    }
}
