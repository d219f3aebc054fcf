namespace app;

/// <summary>
/// One thing that a model does in a state or in a sequence. It is built once and started again on every entry, so whatever changes while it
/// runs is reset in <see cref="start"/>, after the base. It ends by setting <see cref="isFinished"/>, there or in <see cref="update"/>.
/// </summary>
public abstract class ModelAction
{
    /// <summary>In a sequence: begins together with the step before it.</summary>
    public bool withPrevious { get; set; }

    /// <summary>Runs as long as the state does and never holds it.</summary>
    public bool isBackground { get; set; }

    /// <summary>Is over as soon as it has started.</summary>
    public bool isInstant { get; set; }

    /// <summary>What it has begun would go on in the world without it, so a sequence that is left in its middle ends it, too.</summary>
    internal virtual bool goesOnAlone => false;

    public bool isFinished { get; protected set; }
    public GameModel model { get; internal set; } = null!;

    protected Animator? animator { get; set; }

    public virtual void start()
    {
        isFinished = isInstant || isBackground;
        animator = model.cachedAnimator;
    }

    public virtual void update() { }
    public virtual void lateUpdate() { }

    /// <summary>Also comes to actions that have finished or have never started.</summary>
    public virtual void exit() { }

    /// <summary>Only to tell them apart in a debugger.</summary>
    public virtual string getName() => "";

    /// <summary>The frames that pass for the model in this step.</summary>
    protected float getDeltaTime() => model.deltaTime;

    /// <summary>The present animation has been played through; never without an animator.</summary>
    protected bool isAnimationEnd => animator is { NormalizedTime: >= 1 };
}
