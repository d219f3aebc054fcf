namespace app;

/// <summary>Shrinks the model to nothing, in one direction or in both. A direction that is left out gets its usual size.</summary>
public sealed class ScaleAction(float frames, bool scaleX, bool scaleY) : TimedAction(frames)
{
    Vector3 startScale;

    public override void start()
    {
        base.start();
        startScale = model.cachedTransform.LocalScale;
    }

    protected override void apply(float left)
    {
        float usual = model.attackRange;
        model.cachedTransform.LocalScale = new(scaleX ? startScale.X * left : usual, scaleY ? startScale.Y * left : usual, 1);
    }
}
