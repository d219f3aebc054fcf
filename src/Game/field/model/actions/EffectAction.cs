namespace app;

/// <summary>Starts all effects of the model.</summary>
public sealed class EffectAction : ModelAction
{
    public override void start()
    {
        base.start();
        for (int i = 0; i < model.getEffectCount(); i++) model.requestEffect(i);
        isFinished = true;
    }
}
