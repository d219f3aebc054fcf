namespace app;

/// <summary>
/// The base of everything that behaves: heroes, enemies, bullets, traps. Derive from it like this:
/// <list type="bullet">
/// <item>Build the states in <see cref="Component.OnCreate"/>, after the base; they are kept for all lives.</item>
/// <item>Enter the first state in <see cref="onFirstUpdate"/>: it comes once in each life, when the maker has set the model up.</item>
/// <item>Change states only through setState, and count time in <see cref="deltaTime"/>.</item>
/// </list>
/// </summary>
public abstract partial class GameModel : PooledObject
{
    /// <summary>The first frame of this life is still to come.</summary>
    protected bool isFirstUpdate { get; private set; } = true;

    public SceneObject cachedTransform => Object;
    public SpriteRenderer? cachedSprite { get; private set; }
    public Animator? cachedAnimator { get; private set; }

    /// <summary>What is shaken by blows and carries effects.</summary>
    public SceneObject? BodyTransform { get; set; }

    PoolRef<SpriteShadow> heldShadow;

    /// <summary>The shadow that follows the model; gone with its life.</summary>
    public SpriteShadow? shadow { get => heldShadow.value; set => heldShadow = value; }

    /// <summary>A factor on the speed of the animations alone.</summary>
    public float motionSpeed { get; set; } = 1;

    public virtual int level { get; set; } = 1;

    protected override void OnCreate() => cacheComponents();

    protected virtual void cacheComponents()
    {
        cachedSprite = Object.Get<SpriteRenderer>();
        cachedAnimator = Object.Get<Animator>();
        cachedCollisionController = Object.Get<CollisionContoller>();
    }

    protected override void OnStart() => takePlace();

    public override void initialize()
    {
        base.initialize();
        (isFirstUpdate, lockedState) = (true, 0);
        if (isPooled) show();
        resetTime();
        resetColor();
        resetStates();
        hitLink?.Clear();
        cachedCollisionController?.clearWorks(); // else it could be hit before its first frame, by the body of its last life
    }

    public override bool dispose()
    {
        leaveState();
        forget();
        return base.dispose();
    }

    /// <summary>What the next life must know nothing of. It comes at the end of this one, as makers set up the next before it begins.</summary>
    protected virtual void forget() => (lift, pendingTerrainMask, hasPlace) = (0, ColliderType.None, false);

    protected void show(bool flag = true)
    {
        cachedSprite?.Enabled = flag;
        foreach (var sprite in LinkedSprites) sprite.Enabled = flag;
    }

    protected override void OnUpdate()
    {
        if (isFirstUpdate)
        {
            takePlace();
            onFirstUpdate();
            isFirstUpdate = false;
        }
        if (pressBody != null) pressBody.isPushed = false;
        preUpdate();
        currentState?.invokeFrameEvent();
        updateState();
        if (cachedAnimator != null) cachedAnimator.Speed = motionSpeed * DeltaTimeController.getPlayRate(timeChannel) * localTimeScale;
        updateFlash();
    }

    protected override void OnLateUpdate()
    {
        lateUpdateState();
        updateTimeScale();
    }

    /// <summary>Before the first frame of each life.</summary>
    protected virtual void onFirstUpdate() => timeChannel = category == ModelCategory.Player ? DeltaChannel.Player : DeltaChannel.Enemy;

    /// <summary>In every frame, before the state.</summary>
    protected virtual void preUpdate() { }
}
