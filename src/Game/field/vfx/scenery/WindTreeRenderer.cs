namespace app.vfx;

/// <summary>Lets a tree sway. The swing is a share of its height, as is the part that stands still.</summary>
public sealed class WindTreeRenderer : Component
{
    public required SpriteRenderer Renderer { get; init; }
    public float Cycle { get; init; } = 1.2f;
    public float Amp { get; init; } = 0.02f;
    public float Offset { get; init; }
    public float Limit { get; init; }

    protected override void OnStart()
    {
        Renderer.Sway = Amp * (Renderer.Sprite?.Height ?? 0);
        (Renderer.SwayCycle, Renderer.SwayOffset, Renderer.SwayLimit) = (Cycle, Offset, Limit);
    }
}
