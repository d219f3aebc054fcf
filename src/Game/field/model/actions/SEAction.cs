namespace app;

/// <summary>A sound of the game's common tables.</summary>
public sealed class SEAction(SoundId sound) : RepeatedAction
{
    /// <summary>Softer the further away the hero is.</summary>
    public bool attenuation { get; init; }

    public override void start()
    {
        base.start();
        timer = 0;
    }

    protected override void request() => SEManager.Instance?.RequestSE(sound, attenuation ? GameModel.calcVolume(model.position) : SEManager.OwnVolume);
}
