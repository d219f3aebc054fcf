namespace Engine;

/// <summary>What the world shows. The window draws it after the steps; without a window nobody asks.</summary>
public sealed partial class World
{
    public Screen Screen { get; } = new();
    public Lighting Lighting { get; } = new();
    public RenderList Renderers { get; } = new();

    /// <summary>The one whose view is drawn; null shows nothing but the interface.</summary>
    public Camera? Camera { get; internal set; }

    internal List<Overlay> Overlays { get; } = [];

    public void DrawOverlays(Batch batch)
    {
        foreach (var overlay in Overlays)
        {
            overlay.DrawSafely(batch);
            batch.SetClip(null);
        }
    }
}
