/*
 * Decides how a blow moves an enemy. receiveHit calls guard while it is guarding, enterDamageState
 * when its durability is used up, and applyKnockback otherwise. A broken guard staggers too, while
 * one that holds still lets the push through.
 */
namespace app;

/// <summary>How blows push it, break its guard and throw it over.</summary>
public abstract partial class Enemy
{
    /// <summary>How much of its footing blows cost it.</summary>
    public float durabilityDamageRate { get; set; } = 1;

    public bool noKnockback { get; set; }

    void guard(int value, HitInfo hit, GameModel attacker, Vector3 point)
    {
        // The guard pays with the full damage value in place of life: 30 points and a blow of 12
        // leave 18, and below 1 it breaks.
        setGuardPoint(guardPoint - value);
        if (guardPoint < 1)
        {
            breakGuard();
            shakeFor(attacker.topOwner as Player);
            enterDamageState(hit.directionAngle);
            SEManager.Instance?.RequestSE(SE.guardBroken);
            return;
        }
        SEManager.Instance?.RequestSE(SE.guard);
        applyKnockback(hit, attacker);
        hit.addResult(HitResult.Guarded);
        playHitSpark(point, attacker.currentWeapon, AttackElement.None);
    }

    /// <summary>Staggers: whatever it was about to do is cancelled.</summary>
    protected void enterDamageState(float angle)
    {
        knockBackVec = VectorMath.unit(angle) * SceneObjectUtil.CellSize;
        // Leaving an attack state this way restarts the attack timer in onStateFinalized, unless a
        // think table sets the pace.
        setState(damageStateId);
        endAttack();
        resetDurability();
        thinkTable?.abort();
    }

    void applyKnockback(HitInfo hit, GameModel attacker)
    {
        if (hit.data is not { Knockback: > 0 } data || noKnockback) return;
        float angle = data.KnockBackDir switch
        {
            EffectDirectionMode.TopOwner => MathUtil.angle(cog - attacker.topOwner.cog),
            EffectDirectionMode.MoveDirection => attacker.moveDirection,
            _ => hit.directionAngle,
        };
        pushBack(data.Knockback * Parameter.KnockBackRate, angle);
    }
}
