namespace app;

public sealed class WaitAction(float frames) : ModelAction
{
    float elapsed;

    public override void start()
    {
        base.start();
        elapsed = 0;
    }

    public override void update()
    {
        elapsed += getDeltaTime();
        if (frames <= elapsed) isFinished = true;
    }
}
