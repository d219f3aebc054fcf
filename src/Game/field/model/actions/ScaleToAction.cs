namespace app;

/// <summary>Grows the model from nothing to a size, in one direction or in both. A direction that is left out gets its usual size.</summary>
public sealed class ScaleToAction(float frames, bool scaleX, bool scaleY, float target) : TimedAction(frames)
{
    protected override void apply(float left)
    {
        float usual = model.attackRange, size = usual * target * (1 - left);
        model.cachedTransform.LocalScale = new(scaleX ? size : usual, scaleY ? size : usual, 1);
    }
}
