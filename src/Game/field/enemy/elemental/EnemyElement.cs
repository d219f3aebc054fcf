/*
 * Runs an elemental that cuts and, if it is a healer, mends those around it. tryAttack looks for
 * somebody wounded first and falls back to the base, which leads to the cut. While the healing
 * state lasts, updateHeal gathers frame time in healTimer, which is set to zero on entry. Choosing
 * to heal and healing share isInReach, so both go by the same circle.
 */
namespace app;

public enum ElementState { Wait, Damage, Die, Run, Attack, AttackB, Dodge }

/// <summary>
/// Floats up and cuts with a blade of its own element. The light one mends everybody around it first; as long as it does, hardly anything keeps it on
/// its feet.
/// </summary>
public sealed class EnemyElement : Enemy
{
    const float CutFrame = 34, HealFrames = 180, HealEvery = 20, HealPercent = 3, HealReach = 4 * SceneObjectUtil.CellSize, Wounded = 0.75f, TooNear = 2;
    const float Unsteady = 5, Heart = 32;
    const int Sparks = 0, Grace = 1, Mending = 0;

    float healTimer;

    public required CollisionData Blade { get; init; }
    public bool IsHealer { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<ElementState>();
        createWaitState();
        createDamageState();
        createDieState(Sparks, height: Heart);
        createChaseState();

        createThreat(ElementState.Attack)
            .addAnimation(AnimatorHashes.Attack)
            .addAction(createStrike(Blade, CutFrame))
            .addFinishedEvent(gotoWait);

        // Built for healers alone, which is why tryAttack tests IsHealer before it enters this
        // state.
        if (IsHealer)
            createAttack(ElementState.AttackB)
                .addEnterEvent(() => healTimer = 0)
                .addEveryFrame(setNoticeMagic)
                .addAction(new ParticleAction(Grace, true))
                .addAction(new ModelSEAction(0, Mending))
                .addAction(new ElementBossAction(Unsteady))
                .addAnimation(AnimatorHashes.AttackB)
                .addWait(HealFrames)
                .addEveryFrame(updateHeal)
                .addFinishedEvent(gotoWait);
    }

    protected override void selectAttack() => setState(ElementState.Attack);

    protected override void tryAttack()
    {
        if (IsHealer && isAttackReady && targetDistance >= TooNear && needsHeal()) setState(ElementState.AttackB);
        else base.tryAttack();
    }

    void updateHeal()
    {
        healTimer += deltaTime;
        if (healTimer < HealEvery) return;
        // Subtracted, not zeroed, so that the remainder counts: 19 plus a step of 2 gives 21,
        // heals and leaves 1. Over 180 frames that makes about nine rounds.
        healTimer -= HealEvery;
        foreach (var friend in EnemyManager.Instance!.enemyWorks) if (isInReach(friend)) friend.healHP(HealPercent);
    }

    /// <summary>
    /// One friend at three quarters of its health or less is enough; updateHeal then mends
    /// everybody in reach, wounded or not.
    /// </summary>
    bool needsHeal()
    {
        foreach (var friend in EnemyManager.Instance!.enemyWorks) if (isInReach(friend) && friend.hpRate <= Wounded) return true;
        return false;
    }

    bool isInReach(Character friend) => friend.Exists() && !friend.isDead && VectorMath.distance2D(friend.cog, cog) <= HealReach;
}
