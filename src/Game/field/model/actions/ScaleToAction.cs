namespace app;

/// <summary>Grows the model from nothing to a size, in one direction or in both. A direction that is left out gets the size 1.</summary>
public sealed class ScaleToAction(float frames, bool scaleX, bool scaleY, float target) : TimedAction(frames)
{
    protected override void apply(float left)
    {
        float size = target * (1 - left);
        model.cachedTransform.LocalScale = new(scaleX ? size : 1, scaleY ? size : 1, 1);
    }
}
