namespace Engine;

/// <summary>
/// Draws over the finished picture at the window's own resolution, in pixels from the window's upper left corner: see
/// <see cref="Place.OnWindow"/>. The interface is made of these.
/// </summary>
public abstract class Overlay : Component
{
    bool hasFailed;

    /// <summary>Higher ones lie on top, and among equals those shown last. Counts from the moment it is shown.</summary>
    public int Order { get; set; }

    public abstract void Draw(Batch batch, Screen screen);

    /// <summary>One that fails loses only what it had not drawn yet, and says so once.</summary>
    internal void DrawSafely(Batch batch)
    {
        try { Draw(batch, World.Screen); }
        catch (Exception fault)
        {
            if (!hasFailed) Log.Error("Picture", $"{this} can't be drawn.", fault);
            hasFailed = true;
        }
    }

    protected override void OnShow()
    {
        int at = World.Overlays.Count;
        while (at > 0 && World.Overlays[at - 1].Order > Order) at--;
        World.Overlays.Insert(at, this);
    }

    protected override void OnHide() => World.Overlays.Remove(this);
}
