namespace app;

/// <summary>
/// The base of actions that ask for something once, in their first update. In the background and with an interval they ask again whenever so
/// many frames have passed, until the state is left.
/// </summary>
public abstract class RepeatedAction : ModelAction
{
    protected float timer;

    public float interval { get; init; }

    protected virtual bool repeats => interval > 0;

    public override void update()
    {
        isFinished = true;
        if (repeats)
        {
            timer -= getDeltaTime();
            if (timer > 0) return;
            timer += interval;
        }
        request();
    }

    protected abstract void request();
}
