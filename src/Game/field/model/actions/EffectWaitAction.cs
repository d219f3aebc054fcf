namespace app;

/// <summary>Stops all effects of the model, and waits if asked until none makes more particles.</summary>
public sealed class EffectWaitAction(bool wait = false) : ModelAction
{
    public override void start()
    {
        base.start();
        for (int i = 0; i < model.getEffectCount(); i++) model.stopEffect(i);
        if (!wait) isFinished = true;
    }

    public override void update()
    {
        if (!wait) return;
        isFinished = true;
        for (int i = 0; i < model.getEffectCount(); i++) isFinished &= model.isEffectFinished(i);
    }
}
