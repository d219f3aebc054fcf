namespace app;

/// <summary>Switches the model's pictures off or on.</summary>
public sealed class VisibilityAction(bool hidden) : ModelAction
{
    public override void update()
    {
        if (model.cachedSprite is { } own) own.Enabled = !hidden;
        foreach (var sprite in model.LinkedSprites) sprite.Enabled = !hidden;
        isFinished = true;
    }
}
