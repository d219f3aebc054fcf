namespace Engine;

/// <summary>
/// Draws over the finished picture at the window's own resolution, in pixels from the window's upper left corner: see
/// <see cref="Place.OnWindow"/>. The interface is made of these.
/// </summary>
public abstract class Overlay : Component
{
    /// <summary>Higher ones lie on top.</summary>
    public int Order { get; set; }

    public abstract void Draw(Batch batch, Screen screen);

    protected override void OnShow() => World.Overlays.Add(this);
    protected override void OnHide() => World.Overlays.Remove(this);
}
