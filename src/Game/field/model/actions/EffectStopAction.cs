namespace app;

/// <summary>Stops one of the model's effects, and waits if asked until it makes no more particles.</summary>
public sealed class EffectStopAction(int effectIndex, bool wait = false) : ModelAction
{
    public override void start()
    {
        base.start();
        model.stopEffect(effectIndex);
        if (!wait) isFinished = true;
    }

    public override void update()
    {
        if (wait) isFinished = model.isEffectFinished(effectIndex);
    }
}
