namespace app;

public enum KnightState { Wait, Damage, Die, Run, AttackStart, Attack, AttackEnd, Dodge }

/// <summary>Patient until he leaps: to where his target stood when he crouched, over walls and pits, and nothing can touch him on the way.</summary>
public sealed class EnemyKnight : Enemy
{
    const float LeapFrames = 30, LeapHeight = 64, ShakePower = 4, ShakeFrames = 12;

    const int Dust = 0, Scraps = 1;
    static readonly Vector3 feet = new(0, 8, 0);

    public required CollisionData Landing { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<KnightState>();
        createWaitState();
        createDamageState();
        createDieState(Scraps);
        createChaseState();

        createThreat(KnightState.AttackStart)
            .addEnterEvent(lockJumpTarget)
            .addAction(new WarningMarkerAction(Landing) { atTarget = true, frames = WarningMarkerAction.Brief })
            .addAnimation(AnimatorHashes.AttackStart)
            .addFinishedEvent(() => setState(KnightState.Attack));

        createAttack(KnightState.Attack)
            .addEveryFrame(setNoticeAttack)
            .addAction(new WarningMarkerAction(Landing) { atTarget = true, frames = WarningMarkerAction.Brief })
            .addAction(new ParticleAction(Dust))
            .addAction(new CameraShakeAction(ShakePower, ShakeFrames))
            .addAction(new JumpToAction(LeapFrames, LeapHeight))
            .addAction(new WarpAction())
            .addAction(new TempStatusAction(CharacterStatus.NoDamage | CharacterStatus.PressOff))
            .addAnimation(AnimatorHashes.Attack)
            .addFinishedEvent(() => setState(KnightState.AttackEnd));

        createAttack(KnightState.AttackEnd)
            .addAction(new ParticleAction(Dust))
            .addAction(new SEAction(SE.impact))
            .addAction(new ColliderAction(kind.rate(Landing)))
            .addAction(new CameraShakeAction(ShakePower, ShakeFrames))
            .addAnimation(AnimatorHashes.AttackEnd)
            .addFinishedEvent(gotoWait);
    }

    /// <summary>He lands there, whoever has gone meanwhile.</summary>
    void lockJumpTarget() => targetPosition = targetModel?.position ?? position;

    /// <summary>Over a pit, where he lands if the hero has rolled across it, he can't run to anybody: he leaps on, however far.</summary>
    protected override void tryAttack()
    {
        if (stage?.getTile(position) is not { isWalkable: false }) base.tryAttack();
        else if (acquireAttackSlot()) selectAttack();
    }

    /// <summary>Not at somebody who stands in a wall.</summary>
    protected override void selectAttack()
    {
        if (targetModel is Player hero && GameManager.Instance?.stage?.isWall(hero.position + feet) == true) return;
        setState(KnightState.AttackStart);
    }
}
