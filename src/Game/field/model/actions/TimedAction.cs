namespace app;

/// <summary>The base of actions that change something evenly over so many frames.</summary>
public abstract class TimedAction(float frames) : ModelAction
{
    float timer;

    public override void start()
    {
        base.start();
        timer = frames;
    }

    public override void update()
    {
        timer -= getDeltaTime();
        apply(timer > 0 ? timer / frames : 0);
        if (timer <= 0) isFinished = true;
    }

    /// <summary>How much of the time is left: from 1 down to exactly 0.</summary>
    protected abstract void apply(float left);
}
