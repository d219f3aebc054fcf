/*
 * Drives a golem through one of two attack chains, chosen by IsCharging when the states are
 * created. Both begin in AttackStart. The charger goes on to Attack, and from there to Fall if a
 * wall stops it; the other strikes in AttackA and again in AttackB. Each chain ends with gotoWait.
 */
namespace app;

public enum IceGolemState { Wait, Damage, Die, Run, AttackStart, Attack, Fall, AttackStart_EX, AttackA, AttackB }

/// <summary>
/// A walking mountain that makes up its mind slowly. The one of ice then charges straight on, and falls over where a wall is in its way; others strike
/// twice.
/// </summary>
public sealed class EnemyIceGolem : Enemy
{
    const float WindUp = 60, ChargeCells = 6, ChargeFrames = 60, FallenFrames = 120, LungeCells = 2, LungeFrames = 30;
    /// <summary>
    /// Up to a distance of 48 isTargetWall is false even if a wall is between: at 40 it still
    /// strikes, at 60 the base decides.
    /// </summary>
    const float ShakePower = 4, ShakeFrames = 12, Touch = 48;
    const int Dust = 0, Shards = 1;

    public required CollisionData Fists { get; init; }
    public bool IsCharging { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        targetProbe = new MoveCheckRequest(this, ColliderType.Obstacle); // its way ends at a pit, too
        createStateList<IceGolemState>();
        createWaitState();
        createDamageState();
        createDieState(Shards);
        createChaseState();
        // Only the charger holds its pose for at least 60 frames; for the other the wait is 0 and
        // the clip sets the pace.
        createThreat(IceGolemState.AttackStart)
            .addAnimation(AnimatorHashes.AttackStart)
            .addWait(IsCharging ? WindUp : 0)
            .addFinishedEvent(() => setState(IsCharging ? IceGolemState.Attack : IceGolemState.AttackA));
        // Only the states of its own chain are created, so nothing may send a golem into one of
        // the other chain.
        if (IsCharging) createCharge();
        else
        {
            createBlow(IceGolemState.AttackA, "Attack").addFinishedEvent(() => setState(IceGolemState.AttackB));
            createBlow(IceGolemState.AttackB, "AttackB").addFinishedEvent(gotoWait);
        }
    }

    void createCharge()
    {
        // Sound and collider run in the background, so they last as long as the charge without
        // prolonging it. It faces its target once, on entering, and then keeps its line for 6
        // cells in 60 frames.
        createAttack(IceGolemState.Attack)
            .addEnterEvent(faceTarget)
            .addEveryFrame(setNoticeAttack)
            .addAction(new ParticleAction(Dust, true))
            .addAction(new SEAction(SE.heavyStep) { isBackground = true, interval = 20 })
            .addAnimation(AnimatorHashes.Attack)
            .addAction(new MoveAction(SceneObjectUtil.toPixel(ChargeCells), ChargeFrames))
            .addAction(new ColliderAction(kind.rate(Fists)) { isBackground = true })
            .addEveryFrame(checkWallCrash)
            .addFinishedEvent(gotoWait);

        createState(IceGolemState.Fall)
            .addAction(new SEAction(SE.heavyStep))
            .addAnimation(AnimatorHashes.Fall)
            .addWait(FallenFrames)
            .addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// The fists hit only after the lunge of 30 frames; dust, sound and the second shake follow
    /// them. The first shake comes at once. Returns the state so that the caller can add what comes
    /// next.
    /// </summary>
    ModelState createBlow(IceGolemState id, string animation) => createAttack(id)
        .addEnterEvent(faceTarget)
        .addEveryFrame(setNoticeAttack)
        .addAction(new CameraShakeAction(ShakePower, ShakeFrames))
        .addAction(createSequence()
            .addAction(new MoveAction(SceneObjectUtil.toPixel(LungeCells), LungeFrames))
            .addAction(new ColliderAction(kind.rate(Fists)))
            .addAction(new ParticleAction(Dust))
            .addAction(new SEAction(SE.impact))
            .addAction(new CameraShakeAction(ShakePower, ShakeFrames), true))
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addAnimation(AnimatorHashes.toHash(animation));

    void checkWallCrash()
    {
        // Both must hold: it ran into something, and the sides include Wall. Stopped by a pit
        // alone, it doesn't fall over.
        if (!terrainHit || (terrainHitSides & ColliderType.Wall) == 0) return;
        // Without a game manager or camera only the shake is left out; the fall still comes.
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, ShakeFrames);
        setState(IceGolemState.Fall);
    }

    /// <summary>Into a nook it is too wide to follow, and strikes whom it touches round the corner.</summary>
    public override bool isTargetWall => base.isTargetWall && targetDistance > Touch;

    /// <summary>While it rests it does nothing at all.</summary>
    protected override void tryAttack()
    {
        if (isAttackReady) base.tryAttack();
    }

    protected override void selectAttack() => setState(IceGolemState.AttackStart);
}
