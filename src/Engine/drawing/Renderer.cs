namespace Engine;

/// <summary>
/// What puts an object into the picture. Pictures sort by layer, then order, then from far to near. Inside a <see cref="SortingGroup"/> only
/// the order counts.
/// </summary>
public abstract class Renderer : Component
{
    public SortingLayer Layer { get; set; } = SortingLayer.Character;
    public int Order { get; set; }

    /// <summary>Red, green, blue and alpha multiply the picture's own.</summary>
    public Vector4 Color { get; set; } = Vector4.One;

    public float Alpha { get => Color.W; set => Color = Color with { W = value }; }

    internal bool Listed;

    /// <summary>Hands its quads over, back to front.</summary>
    public abstract void Draw(Batch batch);

    internal void DrawSafely(Batch batch)
    {
        try { Draw(batch); }
        catch (Exception fault) { SwitchOff(fault); }
    }

    /// <summary>One that fails is drawn no more, and the picture goes on.</summary>
    internal void SwitchOff(Exception fault)
    {
        Enabled = false;
        Log.Error("Picture", $"{this} can't be drawn and is switched off.", fault);
    }

    /// <summary>Saves drawing what would be outside of the picture anyway.</summary>
    protected internal virtual bool IsInView(in View view) => true;

    protected override void OnShow() => World.Renderers.Add(this);
}
