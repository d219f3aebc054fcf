namespace app;

/// <summary>Shrinks the model to nothing, in one direction or in both. A direction that is left out gets the size 1.</summary>
public sealed class ScaleAction(float frames, bool scaleX, bool scaleY) : TimedAction(frames)
{
    Vector3 startScale;

    public override void start()
    {
        base.start();
        startScale = model.cachedTransform.LocalScale;
    }

    protected override void apply(float left) =>
        model.cachedTransform.LocalScale = new(scaleX ? startScale.X * left : 1, scaleY ? startScale.Y * left : 1, 1);
}
