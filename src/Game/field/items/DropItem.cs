namespace app;

/// <summary>
/// The base of everything that falls out of something. It hops up, comes to rest, flies to the hero or waits for him, and vanishes over his head.
/// A derived class says what it holds and when it may be taken.
/// </summary>
[Runs(Phase.Effects)]
public abstract partial class DropItem : PooledObject
{
    enum Stage { Bounce, Rest, Rise, Fade, Gone }

    const float UsualFade = 30, ShadowAlpha = 0.5f;

    Stage stage;
    float timer;
    bool isStarted;

    public required SpriteRenderer Renderer { get; init; }

    /// <summary>Carries the picture and spins with it; the shadow stays on the ground.</summary>
    public required SceneObject Body { get; init; }
    public required SpriteRenderer Shadow { get; init; }

    /// <summary>Glitters as long as it moves.</summary>
    public ParticleSystem? Particle { get; init; }

    /// <summary>Its contents were credited when it fell: it only shows them.</summary>
    public bool isDummy { get; set; }

    /// <summary>It can still be picked up.</summary>
    public bool isLying => stage <= Stage.Rest;

    /// <summary>What can't be used or carried now stays in play and is tried again.</summary>
    public virtual bool isRefused => false;

    /// <summary>Comes to the hero, who takes it only when it has reached him. Others wait for him, and he takes them in passing.</summary>
    protected bool isAttracted { get; set; }

    /// <summary>Vanishes when nobody comes for it.</summary>
    protected bool isExpiring { get; set; } = true;
    protected bool isSpinning { get; set; }
    protected float fadeDuration { get; set; } = UsualFade;

    /// <summary>Credits the contents now; what falls is for show.</summary>
    public void directPickup()
    {
        isDummy = true;
        applyPickup();
    }

    public void setSortingLayer(SortingLayer layer) => Renderer.Layer = layer;

    /// <summary>The hero has taken it, or it was used up with the floor.</summary>
    public virtual void onPickup() { }

    /// <summary>Credits the contents.</summary>
    protected virtual void applyPickup() { }

    /// <summary>Near enough, and nothing speaks against it.</summary>
    protected virtual bool canPickup() => playerDistanceSQ < (isAttracted ? TouchSQ : PassSQ);

    /// <summary>By now it has been filled by the code that asked for it.</summary>
    protected virtual void onFirstUpdate()
    {
        launch();
        Particle?.Play();
        (stage, timer) = (Stage.Bounce, 0);
        Renderer.Order = 0;
        setAlpha(1);
    }

    protected virtual void onAlpha(float alpha) { }

    /// <summary>It hops before whom it fell before. What he takes rises behind his head.</summary>
    protected override void OnCreate() => Body.Add(new SortingGroup { Ground = () => isLying ? Shadow.Object.Position : Object.Position });

    public override void initialize()
    {
        base.initialize();
        (isSpinning, isDummy, isAttracted, isStarted, isExpiring) = (false, false, false, false, true);
        (spinAngle, fadeDuration, stage) = (0, UsualFade, Stage.Bounce);
        Renderer.Layer = GameConstants.characterSortingLayer;
        Renderer.Alpha = Shadow.Alpha = 0; // its first update shows it, with the right picture
    }

    protected override void OnUpdate()
    {
        if (!isStarted)
        {
            onFirstUpdate();
            isStarted = true;
        }
        switch (stage)
        {
            case Stage.Bounce: bounce(DeltaTimeController.player); break;
            case Stage.Rest: lieStill(DeltaTimeController.player); break;
            case Stage.Rise: rise(DeltaTimeController.player); break;
            case Stage.Fade: fade(DeltaTimeController.player); break;
        }
    }

    void lieStill(float frames)
    {
        if (tryCollect() || !isExpiring || follow(frames)) return;
        timer += frames;
        if (timer >= RestFrames) vanish();
    }

    bool tryCollect()
    {
        if (!canPickup()) return false;
        onPickup();
        (stage, timer, collectPosition) = (Stage.Rise, 0, Object.Position);
        return true;
    }

    void fade(float frames)
    {
        timer += frames;
        if (timer >= fadeDuration) vanish();
        else setAlpha(1 - Easing.ease(EaseCurve.Sine, EaseMode.EaseIn, timer / fadeDuration, 0, 1, 1));
    }

    void setAlpha(float alpha)
    {
        Renderer.Alpha = alpha;
        Shadow.Alpha = alpha * ShadowAlpha;
        onAlpha(alpha);
    }

    void vanish()
    {
        stage = Stage.Gone;
        if (!dispose()) Object.Destroy();
    }
}
