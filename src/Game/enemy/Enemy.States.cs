/*
 * Builds the waiting, chasing, pain and death states, each as a chain of events and actions on a
 * numbered state. A kind calls these builders when it is created, and passes another number or
 * clip where the defaults don't fit.
 */
namespace app;

/// <summary>The states that enemies share. A kind may add to them.</summary>
public abstract partial class Enemy
{
    const float DeathLeap = 160;

    protected ModelState createWaitState(int id = 0, string animation = "Wait") => createState(id)
        .addUpdateEvent(updateWait)
        .addAction(new AnimationAction(AnimatorHashes.toHash(animation), 10))
        .addEmpty();

    protected ModelState createChaseState(int id = 3, string animation = "Run") => createState(id)
        .addUpdateEvent(updateChase)
        .addAction(new ChaseAction(AnimatorHashes.toHash(animation)) { isBackground = true })
        .addEmpty();

    /// <summary>
    /// Its end goes through gotoWait, which a boss overrides to enter a phase that has become due.
    /// </summary>
    protected ModelState createDamageState(int id = 1, string animation = "Damage") => createDamage(id)
        .addAnimation(AnimatorHashes.toHash(animation))
        .addAction(new BodyHopAction())
        .addAction(new BounceAction { flat = true })
        .addFinishedEvent(gotoWait);

    /// <summary>Is thrown through the air and bursts.</summary>
    protected ModelState createJumpDieState(int id = 2, string animation = "Die") => createState(id)
        .addEnterEvent(() => isNoTerrainHit = true)
        .addExitEvent(() => isNoTerrainHit = false)
        .addCall(aimDeathLeap)
        .addAction(new AnimationAction(AnimatorHashes.toHash(animation)) { isBackground = true })
        .addAction(new JumpToAction(30, 64))
        .addAction(new DashEffectAction())
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addFinishedEvent(finishDeath);

    /// <summary>
    /// Overwrites targetPosition with a spot 160 away along the last blow. It stands before the
    /// jump in the chain, so the goal is set first.
    /// </summary>
    void aimDeathLeap() => targetPosition = position + VectorMath.unit(moveDirection) * DeathLeap;
}
