namespace app;

/// <summary>
/// Everything that has hit points. How a hit turns into damage is decided by its kinds, in <see cref="receiveHit"/>; what damage does to a
/// character is here.
/// </summary>
public abstract partial class Character : GameModel, IAnimationEvents
{
    /// <summary>The numbers of its kind.</summary>
    public abstract CharacterParameterResource characterParameter { get; }

    public bool isBoss => characterParameter.IsBoss;

    /// <summary>Faster and sturdier than its kind.</summary>
    public bool isElite { get; set; }

    /// <summary>The hero's attacks don't aim at it, and whirlwinds don't pull it.</summary>
    public bool isTrap { get; set; }

    PoolRef<GameModel> heldAim;

    /// <summary>Whom it is dealing with; null once that one's life is over.</summary>
    public GameModel? target { get => heldAim.value; set => heldAim = value; }

    /// <summary>How high the life bar floats.</summary>
    public float lifebarOffset { get; set; } = 48;

    public NoticeType noticeType { get; private set; }
    public bool hasKey { get; set; }

    /// <summary>Fixes what it drops; 0 leaves it to chance.</summary>
    public int seed { get; set; }

    /// <summary>The rectangle that holds it, such as its room.</summary>
    public (Vector2 corner, Vector2 size)? restricter { get; private set; }
    public bool hasRestricter => restricter != null;
    public void setResricter(Vector2 corner, Vector2 size) => restricter = (corner, size);
    public void leaveRestricter() => restricter = null;

    /// <summary>The nearest place that it may reach.</summary>
    protected Vector3 restrict(Vector3 place) =>
        restricter is var (corner, size) ? new(Vector2.Clamp(place.AsVector2(), corner, corner + size), place.Z) : place;

    public virtual void applyStageLevel() => level = GameManager.Instance?.stageLevel_Layer ?? level;

    /// <summary>Parts that are characters of their own, such as hands, but aren't counted among the enemies.</summary>
    public virtual ReadOnlySpan<Character> looseParts => default;

    public virtual string detail => "";
    public virtual bool isFind => false;
    public virtual string getCharacterName() => "None";

    protected override void OnCreate()
    {
        base.OnCreate();
        COGOffset = 16;
    }

    protected override void OnStart()
    {
        base.OnStart();
        listenToHits();
        createPressBody();
        if (isBoss) applyStageLevel();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (pressBody != null) pressBody.isRemoved = true;
    }

    /// <summary>Clears the states in which the last life ended.</summary>
    public override void initialize()
    {
        base.initialize();
        resetStatus();
        resetBadStatus();
    }

    public override bool dispose()
    {
        endBadStatusEffect();
        return base.dispose();
    }

    protected override void forget()
    {
        base.forget();
        (knockBackTimer, chaseFailedTimer, jointShakeTimer, isNoTerrainHit, owWeight) = (0, 0, 0, false, 0);
        (isGuarding, isElite, chunk, target, restricter) = (false, false, null, null, null);
        useOwnStates();
        if (BodyTransform != null) (BodyTransform.LocalPosition, BodyTransform.LocalEuler) = (default, default);
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        castShadow();
        resetDurability();
    }

    protected override void OnUpdate()
    {
        rollStatus();
        stage ??= GameManager.Instance?.stage;
        base.OnUpdate();
        moveWithWind();
        updateWeight();
        decayGauges();
        recoverDurability();
        updateBadStatus();
        updateChaseFailed();
        Light?.update();
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        updatePushBack();
        if (!isNoTerrainHit) moveOnTerrain();
        if (hasRestricter) position = restrict(position);
        shakeBody();
    }

    public void setNoticeAttack() => noticeType = NoticeType.Attack;
    public void setNoticeMagic() => noticeType = NoticeType.Magic;

    /// <summary>Clips call by name.</summary>
    public virtual void OnAnimationEvent(string name)
    {
        if (name == nameof(A_AnimationTrigger)) A_AnimationTrigger();
    }

    public virtual void A_AnimationTrigger() { }

    /// <summary>What it leaves behind where it walks.</summary>
    public virtual void requestFootStep() { }

    /// <summary>Reacts to the tile underfoot.</summary>
    public virtual void checkTile() { }
}
