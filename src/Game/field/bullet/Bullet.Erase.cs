namespace app;

/// <summary>How a bullet ends.</summary>
public abstract partial class Bullet
{
    /// <summary>What outlives the picture, such as a trail, has so long to run out.</summary>
    const float AfterLife = 60, FadingFrames = 30;

    /// <summary>The state in which it disappears; below 0 it ends in its own way.</summary>
    protected int eraseStateID { get; set; } = -1;

    /// <summary>What happens when the bullet begins and disappears.</summary>
    public List<EventExecuter> Executor { get; init; } = [];

    public EraseMode Erase { get; init; }

    /// <summary>The frames in which it fades or shrinks.</summary>
    public float EraseTimer { get; init; } = 30;

    /// <summary>Makes the state in which it disappears.</summary>
    protected ModelState createEraseState(int id)
    {
        eraseStateID = id;
        var state = createState(id);
        if (Erase == EraseMode.Immediate && !hasEraseEvent()) return state.addCall(kill);
        return state.addAction(createEraseAction()).addCall(fireEraseEvents).addWait(AfterLife).addFinishedEvent(kill);
    }

    protected ModelState createEraseState<TEnum>(TEnum id) where TEnum : struct, Enum => createEraseState(ConvertUtil.toInt(id));

    /// <summary>It hits no more and is hidden at once; what trails behind it runs out.</summary>
    protected ModelState createFadingState<TEnum>(TEnum id, float frames = FadingFrames) where TEnum : struct, Enum => createState(id)
        .addWait(frames)
        .addAction(new EffectStopAction(0))
        .addHide()
        .addFinishedEvent(kill);

    /// <summary>It goes off: its first effect, and one blow.</summary>
    protected ModelState createExplosion<TEnum>(TEnum id, CollisionData blast) where TEnum : struct, Enum => createState(id)
        .addHide()
        .addCall(burst)
        .addAction(new SEAction(SE.impact))
        .addAction(new ColliderAction(blast))
        .addAction(new CameraShakeAction(4, 12))
        .addWait(AfterLife)
        .addFinishedEvent(kill);

    /// <summary>Round the middle of those whom it hits, not round their feet.</summary>
    void burst() => requestEffect(0)?.Object.Position = cog;

    ModelAction createEraseAction() => Erase switch
    {
        EraseMode.Fadeout => new FadeAction(EraseTimer) { isBackground = true },
        EraseMode.Scale => new ScaleAction(EraseTimer, true, true),
        EraseMode.ScaleX => new ScaleAction(EraseTimer, true, false),
        EraseMode.ScaleY => new ScaleAction(EraseTimer, false, true),
        _ => new VisibilityAction(true),
    };

    /// <summary>None for one that ends in its own way.</summary>
    public ModelState? getEraseState() => eraseStateID < 0 ? null : getState(eraseStateID);

    /// <summary>Something happens when it disappears.</summary>
    public bool hasEraseEvent() => Executor.Exists(static executer => executer.EType == ExecuterEvent.Erase);

    /// <summary>Begins to disappear. One that nobody has seen yet is gone at once, or its first update would begin its life after all.</summary>
    public void erase()
    {
        if (getEraseState() == null) return;
        if (isFirstUpdate) kill();
        else setState(eraseStateID);
    }

    /// <summary>Is gone at once.</summary>
    public virtual void kill()
    {
        foreach (var executer in Executor) executer.stop();
        if (!dispose()) Object.Destroy();
    }

    protected void fireSetupEvents() => fireEvent(ExecuterEvent.Setup);
    protected void fireEraseEvents() => fireEvent(ExecuterEvent.Erase);

    void fireEvent(ExecuterEvent kind)
    {
        foreach (var executer in Executor) if (executer.EType == kind) executer.fire(this);
    }
}
