namespace app;

/// <summary>Fades the model's pictures out or in.</summary>
public sealed class FadeAction(float frames, bool fadeIn = false, bool restoreAlpha = false) : TimedAction(frames)
{
    protected override void apply(float left) => model.setAlpha(fadeIn ? 1 - left : left);

    public override void exit()
    {
        if (restoreAlpha) model.setAlpha(1);
    }
}
