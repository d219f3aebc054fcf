namespace app;

/// <summary>
/// The base of the two who guard gates. They never stand and wait: between two attacks they run at their target, and whoever is near is attacked
/// again. One of a pair counts on the other, and fights like two when she or he has gone.
/// </summary>
public abstract class GateGuard : Boss
{
    const float Near = 64, BreakFrame = 24, RouseFrames = 60;

    /// <summary>The partner, who may not have come yet.</summary>
    public Enemy? Buddy { get; set; }

    /// <summary>What flies up when their armour breaks open; the first of their effects is a farewell.</summary>
    protected abstract int dust { get; }

    protected bool isBuddyGone => !Buddy.Exists() || Buddy.isDead;
    protected bool isNear => targetDistance <= Near;
    protected static CameraShakeAction shake => new(4, 12);

    protected override void OnCreate()
    {
        base.OnCreate();
        Light = AlphaLinker.ofGround(this);
    }

    /// <summary>Two who share one row in the table of bosses share its reward as well.</summary>
    protected void joinPair()
    {
        var pair = EnemyKind.ofBoss(EnemyId.Dolu);
        Parameter = Parameter with { HPRate = pair.HP, Ratio = pair.Ratio / 2 };
    }

    protected void createRun<TEnum>(TEnum id, string animation, float speed = 0, StateAttribute attribute = StateAttribute.None)
        where TEnum : struct, Enum => createState(id, attribute)
        .addEnterEvent(faceTarget)
        .addUpdateEvent(checkNearTarget)
        .addAction(new ChaseAction(AnimatorHashes.toHash(animation)) { speed = speed, isBackground = true })
        .addWait(180)
        .addFinishedEvent(gotoWait);

    protected void createStagger<TEnum>(TEnum id) where TEnum : struct, Enum => createDamage(id)
        .addAnimation(AnimatorHashes.Damage)
        .addWait(120)
        .addFinishedEvent(gotoWait);

    /// <summary>Armour breaks under a cloud of dust, in the middle of a movement that has no blow in it.</summary>
    protected void createRouse(int animation) => createState(rouseStateId)
        .addEnterEvent(faceTarget)
        .addAction(new AnimationAction(animation) { isBackground = true })
        .addAction(createSequence()
            .addWait(BreakFrame)
            .addCall(showPhase)
            .addAction(new ParticleAction(dust), true)
            .addAction(new SEAction(SE.impact), true)
            .addAction(new CameraShakeAction(4, 24, CameraShakeKind.Vertical), true))
        .addWait(RouseFrames)
        .addFinishedEvent(gotoWait);

    /// <summary>Fades to a crackle, while the fight may go on.</summary>
    protected void createPairDie<TEnum>(TEnum id, int farewell) where TEnum : struct, Enum => createState(id)
        .addEnterEvent(setNoTerrainHit)
        .addAnimation(AnimatorHashes.Die)
        .addAction(new TempStatusAction(CharacterStatus.PressOff))
        .addAction(new ParticleAction(farewell))
        .addAction(new FadeAction(120) { isBackground = true })
        .addAction(createCrackle())
        .addWait(140)
        .addFinishedEvent(finishDeath);

    /// <summary>What strikes all around is shown on the ground until it comes.</summary>
    protected ActionSequence createBurst(CollisionData shape, float frame) => addMark(createSequence(), shape, frame);

    /// <summary>Shows where a blow will fall from where the guard stands now, and waits for it.</summary>
    protected ActionSequence addMark(ActionSequence sequence, CollisionData blow, float frames) => sequence
        .addCall(() => targetPosition = position + VectorMath.unit(moveDirection) * blow.Shapes[0].p0.X)
        .addAction(new WarningMarkerAction(blow) { atTarget = true, frames = WarningMarkerAction.Brief }, true)
        .addWait(frames, true);

    void checkNearTarget()
    {
        if (isNear) gotoWait();
    }
}
