namespace app;

/// <summary>A sound of the game's common tables.</summary>
public sealed class SEAction(SoundId sound) : RepeatedAction
{
    public override void start()
    {
        base.start();
        timer = 0;
    }

    protected override void request() => SEManager.Instance?.RequestSE(sound);
}
