namespace app;

/// <summary>What a crane does. It falls once with each form of the tower, and only gets up from the first fall.</summary>
public enum SentinelArmState { Loop, AttackSmash, AttackSphere, AttackBeamStart, AttackBeamLoop, AttackBeamEnd, Wakeup, Damage, Die, Die2 }

/// <summary>
/// One of the tower's two cranes. It does what it is told, hangs still again by itself, and bears no wounds of its own: whoever hits it hurts the tower.
/// The one hit point that it has says whether it still takes part.
/// </summary>
public sealed partial class BulletSentinelBossArm : Character
{
    const float DamageFrames = 120, WakeFrames = 180, ShadeStep = 0.08f, Fade = 14;

    /// <summary>Where it can be hit by now: not at all while the grab is up in the sky.</summary>
    CollisionData? exposedBody;
    float shade = 1;

    public required CharacterParameterResource Parameter { get; init; }
    public override CharacterParameterResource characterParameter => Parameter;

    public required bool IsRight { get; init; }

    /// <summary>Its grab where it hangs, where a beam grows out of it, where it has fallen, and the blow with which it falls.</summary>
    public required CollisionData Body { get; init; }
    public required CollisionData Pouring { get; init; }
    public required CollisionData Fallen { get; init; }
    public required CollisionData Smash { get; init; }

    /// <summary>Of the grab where it usually hangs. When it goes up to fall somewhere else, its mark is all that it casts.</summary>
    public required SpriteRenderer GrabShadow { get; init; }

    /// <summary>As strong as the tower.</summary>
    public override int level { get => owner is Character tower ? tower.level : base.level; set => base.level = value; }

    protected override void OnCreate()
    {
        base.OnCreate();
        isNoTerrainHit = true;
        exposedBody = Body;
        createStateList<SentinelArmState>();

        createState(SentinelArmState.Loop).addAction(play("Wait", true)).addEmpty();
        createState(SentinelArmState.Wakeup)
            .addCall(() => setHP(1))
            .addAction(play("Wakeup", true))
            .addWait(WakeFrames)
            .addFinishedEvent(returnToLoop);
        createState(SentinelArmState.Damage).addAction(new BeginAction("Damage", true)).addWait(DamageFrames).addFinishedEvent(returnToLoop);
        createState(SentinelArmState.Die).addCall(forceDie).addAction(new BeginAction("Die", true)).addEmpty();
        createState(SentinelArmState.Die2).addCall(forceDie).addAction(new BeginAction("Die2", true)).addEmpty();
        createSmash();
        createSphere();
        createBeam();
    }

    static AnimationAction play(string clip, bool isBackground = false, float fade = Fade) =>
        new(AnimatorHashes.toHash(clip), fade) { noFlip = true, isBackground = isBackground };

    /// <summary>What can cut off another movement. Each of these has twins that take the grab from the sky, from where it hangs hurt, or from the ground.</summary>
    sealed class BeginAction : AnimationAction
    {
        const float High = 173, Usual = 41, Low = -40; // halfway between the heights at which they begin
        readonly int fromSky, fromLimp, fromGround;

        public BeginAction(string clip, bool isBackground = false) : base(AnimatorHashes.toHash(clip), Fade)
        {
            (noFlip, this.isBackground) = (true, isBackground);
            (fromSky, fromLimp, fromGround) = (AnimatorHashes.toHash(clip + "High"), AnimatorHashes.toHash(clip + "Limp"), AnimatorHashes.toHash(clip + "Low"));
        }

        public override void start()
        {
            base.start();
            float height = model.Object.Find("body/Hand")!.LocalPosition.Y;
            if (height > High) fadeTo(fromSky);
            else if (height < Low) fadeTo(fromGround);
            else if (height < Usual) fadeTo(fromLimp);
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        pressBody?.isFixed = true;
        setState(SentinelArmState.Loop);
        EnemyManager.Instance?.register(this);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        shade = Math.Clamp(shade + (exposedBody == Body ? ShadeStep : -ShadeStep) * deltaTime, 0, 1);
        GrabShadow.Alpha *= shade; // which has just been set to the arm's own
    }

    protected override void OnDestroy()
    {
        EnemyManager.Instance?.unregister(this);
        base.OnDestroy();
    }

    void returnToLoop() => setState(SentinelArmState.Loop);

    /// <summary>The tower asks for it as long as it can be hurt here.</summary>
    public void offerBody()
    {
        bool isPouring = isState(SentinelArmState.AttackBeamStart) || isState(SentinelArmState.AttackBeamLoop);
        if (exposedBody != null) requestCollider(isPouring ? Pouring : exposedBody);
    }
}
