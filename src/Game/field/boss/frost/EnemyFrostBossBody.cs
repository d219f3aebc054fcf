namespace app;

/// <summary>What a wheel of the river does; it is told to. In all but the attacks with a way of their own somebody else moves it.</summary>
public enum FrostBossBodyState { Idle, Fall, FallReverse, Boomerang, Manual, Attack, Shoot, Trace, Damage, Die }

/// <summary>
/// A wheel of the river. It spins faster when it is about to hurt, and bears no wounds of its own: whoever hits it hurts the river.
/// </summary>
public sealed class EnemyFrostBossBody : Character
{
    const float IdleSpin = 0.05f, FastSpin = 0.5f, StunnedSpin = 0.01f, SpinChange = 0.01f, BlurredSpin = 0.3f; // radians a frame
    const float Way = 10 * SceneObjectUtil.CellSize, HoverFrames = 70, DiveFrames = 20, RestFrames = 50, WarnFrames = 14, ClimbFrames = 34, FadeFrames = 60;
    const float Down = -MathF.PI / 2, MarkLow = 16;
    const int Melting = 0, Landing = 1, Cracking = 2;

    static readonly Vector4 threat = new(0.5f, 0.9f, 1, 1);

    PoolRef<GUIWarning> mark;
    float spinAngle, spinSpeed;

    public required CharacterParameterResource Parameter { get; init; }
    public override CharacterParameterResource characterParameter => Parameter;

    public required CollisionData Body { get; init; }
    public required CollisionData Contact { get; init; }

    /// <summary>Grows with the speed of the spin.</summary>
    public required SceneObject SubSprite { get; init; }

    /// <summary>The wheel itself, and what the eye sees of it when it spins fast.</summary>
    public required SceneObject Wheel { get; init; }
    public required SceneObject Whirl { get; init; }

    /// <summary>As strong as the river.</summary>
    public override int level { get => owner is Character river ? river.level : base.level; set => base.level = value; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Light = AlphaLinker.ofGround(this);
        (COGOffset, isNoTerrainHit, Whirl.Active) = (0, true, false);
        createStateList<FrostBossBodyState>();

        create(FrostBossBodyState.Idle, "Idle", IdleSpin).addEmpty();
        create(FrostBossBodyState.Manual, "Idle", IdleSpin).addEmpty();
        create(FrostBossBodyState.Fall, "Fall", FastSpin, StateAttribute.Attack)
            .addCall(warn)
            .addAction(createFallSequence().addWait(1))
            .addExitEvent(unmark)
            .addFinishedEvent(gotoWait);
        create(FrostBossBodyState.FallReverse, "FallReverse", FastSpin, StateAttribute.Attack)
            .addCall(warn)
            .addAction(rush(createFallSequence()
                .addCall(() => markGround(RestFrames + ClimbFrames)).addWait(RestFrames, true)
                .addCall(() => moveDirection = -Down), ClimbFrames).addWait(1))
            .addExitEvent(unmark)
            .addFinishedEvent(gotoWait);
        create(FrostBossBodyState.Boomerang, "Boomerang", FastSpin, StateAttribute.Attack)
            .addCall(warn)
            .addAction(rush(createSequence().addAction(approach(30)).addWait(45).addCall(faceTarget), 30, true)
                .addAction(approach(50)).addAction(createContact(), true)
                .addWait(1))
            .addFinishedEvent(gotoWait);
        create(FrostBossBodyState.Attack, "Attack", FastSpin).addAction(createLateContact()).addEmpty();
        create(FrostBossBodyState.Shoot, "Shoot", FastSpin)
            .addAction(createSequence().addAction(approach(30)).addAction(new FrostBodyShotAction(60)))
            .addEmpty();
        create(FrostBossBodyState.Trace, "Trace", FastSpin).addAction(new FrostBodyTraceAction()).addAction(createLateContact()).addEmpty();
        create(FrostBossBodyState.Damage, "Damage", StunnedSpin).addEmpty();
        create(FrostBossBodyState.Die, "Die", IdleSpin)
            .addCall(forceDie)
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(new ParticleAction(Melting))
            .addAction(new FadeAction(FadeFrames))
            .addFinishedEvent(kill);
        setState(FrostBossBodyState.Manual);
    }

    public override void gotoWait() => setState(FrostBossBodyState.Idle, true);

    ModelState create(FrostBossBodyState id, string clip, float speed, StateAttribute attribute = StateAttribute.None) => createState(id, attribute)
        .addAction(new AnimationAction(AnimatorHashes.toHash(clip), 6) { isBackground = true, noFlip = true })
        .addEveryFrame(() => spin(speed));

    static ApproachAction approach(float frames) => new(frames) { useTargetPosition = true };

    /// <summary>Flies to its point, hangs there for all to see, and falls ten cells straight down the picture.</summary>
    ActionSequence createFallSequence() => rush(createSequence()
        .addCall(() => markGround(HoverFrames + DiveFrames)).addAction(approach(20), true).addWait(HoverFrames, true)
        .addCall(() => moveDirection = Down), DiveFrames)
        .addCall(land);

    /// <summary>Ten cells the way it faces, and it hurts on all of them.</summary>
    ActionSequence rush(ActionSequence steps, float frames, bool withPrevious = false) => steps
        .addAction(new MoveAction(Way, frames), withPrevious).addAction(new SEAction(SE.heavySwing), true).addAction(createContact(), true);

    ActionSequence createLateContact() => createSequence().addWait(30).addAction(createContact());
    ColliderAction createContact() => new(Contact) { isBackground = true };

    protected override void OnStart()
    {
        base.OnStart();
        pressBody?.isFixed = true;
        EnemyManager.Instance?.register(this);
    }

    protected override void OnDestroy()
    {
        unmark();
        EnemyManager.Instance?.unregister(this);
        base.OnDestroy();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isDead) requestCollider(Body);
    }

    void spin(float targetSpeed)
    {
        float change = SpinChange * deltaTime;
        spinSpeed += Math.Clamp(targetSpeed - spinSpeed, -change, change);
        spinAngle += spinSpeed * deltaTime;
        Object.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, MathUtil.toDegrees(spinAngle)));
        float grown = Math.Clamp((spinSpeed - IdleSpin) / (FastSpin - IdleSpin), 0, 1);
        SubSprite.LocalScale = new(grown, grown, 1);
        Wheel.Active = !(Whirl.Active = spinSpeed > BlurredSpin);
    }

    /// <summary>All of the way down, as it hurts wherever it passes. The mark lies under the feet of those whose middle it would meet.</summary>
    void markGround(float frames)
    {
        if (GameManager.Instance?.requestWarning() is not { } taken) return;
        mark = taken;
        taken.setImage(0);
        taken.setSizeUntilBlow(WarningMarkerAction.widthOf(Contact), frames);
        taken.stretch(0, Way);
        taken.Object.Position = targetPosition - new Vector3(0, Way / 2 + MarkLow, 0);
    }

    void unmark() => mark.value?.dispose();

    void warn()
    {
        setSignalColor(threat, WarnFrames);
        SEManager.Instance?.RequestSE(SE.threat);
    }

    /// <summary>Its ice breaks.</summary>
    public void crack() => requestEffect(Cracking);

    void land()
    {
        unmark();
        requestEffect(Landing);
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 16, CameraShakeKind.Vertical);
        SEManager.Instance?.RequestSE(SE.impact);
    }
}
