namespace app;

/// <summary>What an ogre does. Only the master of a place rouses himself.</summary>
public enum OgreState { Wait, Damage, Die, Run, AttackStart, AttackA_00, AttackA_01, Dash, AttackC, Rouse }

/// <summary>
/// Storms at its target and then swings twice, or slams the ground, which breaks open in four rings, one wider than the other. They go on also when
/// the ogre staggers.
/// </summary>
public class EnemyOgre : Enemy
{
    const float Reach = 5, Centre = 32, FallenFrames = 120, SwingShake = 4, ShakeFrames = 12, StepFrames = 40;
    const int Rings = 4, RingBullets = 12;
    const float FirstRing = 2, RingPause = 30, RingStep = MathF.Tau / (RingBullets - 1); // the last one closes the ring over the first
    static readonly Vector4 magenta = new(1, 0, 1, 1);
    static readonly Vector3 ringCentre = new(0, 16, 0); // in the middle of the ground that he covers

    BulletPattern pattern = null!;
    float stepTimer;

    public required CollisionData Bone { get; init; }
    public required Template Eruption { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        (chaseRange, COGOffset) = (SceneObjectUtil.toPixel(Reach), Centre);
        pattern = new BulletPattern(this, Eruption);
        for (int ring = 0; ring < Rings; ring++)
            for (int i = 0; i < RingBullets; i++)
            {
                var place = VectorMath.unit(i * RingStep) * SceneObjectUtil.toPixel(FirstRing + ring);
                pattern.add(ring * RingPause, place.X, place.Y);
            }

        createStateList<OgreState>();
        createWaitState();
        createChaseState().addEveryFrame(stomp);
        createState(OgreState.Damage).addAnimation(AnimatorHashes.Damage).addWait(FallenFrames).addFinishedEvent(resetDurabilityAndWait);
        createState(OgreState.Die).addAnimation(AnimatorHashes.Damage).addFinishedEvent(finishDeath);

        createState(OgreState.Dash)
            .addEnterEvent(faceTarget)
            .addAction(new AnimationAction(AnimatorHashes.toHash("Dash")) { isBackground = true })
            .addAction(new MoveAction(SceneObjectUtil.toPixel(2), 20) { easeMode = EaseMode.EaseInOut })
            .addAction(new CameraShakeAction(SwingShake, ShakeFrames) { isBackground = true, interval = 10 })
            .addAction(new SEAction(SE.heavyStep) { isBackground = true, interval = 20 })
            .addFinishedEvent(onDashEnd);

        createThreat(OgreState.AttackStart)
            .addAnimation(AnimatorHashes.toHash("AttackA_S"))
            .addFinishedEvent(() => setState(OgreState.AttackA_00));
        createSwing(OgreState.AttackA_00).addFinishedEvent(() => setState(OgreState.AttackA_01));
        createSwing(OgreState.AttackA_01).addFinishedEvent(gotoWait);
        createSlam();
    }

    ModelState createSwing(OgreState id) => createAttack(id)
        .addEnterEvent(faceTarget)
        .addAnimation(AnimatorHashes.toHash(id.ToString()))
        .addAction(createSequence()
            .addSlash(1)
            .addAction(new MoveAction(SceneObjectUtil.toPixel(1), 10), true)
            .addAction(new SEAction(SE.heavySwing), true)
            .addAction(new CameraShakeAction(SwingShake, ShakeFrames), true)
            .addAction(new ColliderAction(kind.rate(Bone)), true));

    /// <summary>Keeps the way of the dash.</summary>
    void createSlam() => createAttack(OgreState.AttackC)
        .addCall(warn)
        .addEveryFrame(setNoticeAttack)
        .addAnimation(AnimatorHashes.toHash("AttackC_S"))
        .addAction(createSequence()
            .addWait(30)
            .addAction(new CameraShakeAction(SwingShake, ShakeFrames))
            .addWait(36)
            .addAction(new CameraShakeAction(SwingShake, ShakeFrames))
            .addAction(new SEAction(SE.impact), true)
            .addCall(startPattern, true)
            .addAction(new SlashAction(magenta, 1, 0, 2), true)
            .addAction(new ColliderAction(kind.rate(Bone)), true))
        .addAction(createSequence()
            .addWait(30)
            .addAction(new MoveAction(SceneObjectUtil.toPixel(1), 35) { easeMode = EaseMode.EaseInOut }))
        .addFinishedEvent(gotoWait);

    void onDashEnd() => setState(RandomUtil.chance(RandomUtil.shared, 0.5f) ? OgreState.AttackStart : OgreState.AttackC);

    void startPattern() => pattern.start(position + ringCentre);

    protected override void selectAttack() => setState(OgreState.Dash);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        pattern.update(deltaTime);
        if (stepTimer > 0) stepTimer -= deltaTime;
    }

    /// <summary>His steps keep their time also at the edge of his reach, where he runs and stands by turns.</summary>
    void stomp()
    {
        if (stepTimer > 0) return;
        stepTimer = StepFrames;
        SEManager.Instance?.RequestSE(SE.heavyStep);
    }

    /// <summary>No further ring breaks open.</summary>
    protected void calmGround() => pattern.stop();

    public override void A_AnimationTrigger() => GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12);
}
