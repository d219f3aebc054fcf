namespace app;

/// <summary>A picture of the stage that darkens with it; its own tint stays.</summary>
public sealed class ColorController(Renderer target)
{
    readonly Vector4 originalColor = target.Color;

    public Vector4 color { set => target.Color = value * originalColor; }
}
