namespace Engine;

/// <summary>A part of the interface that can be seen. Parents are drawn before their children, children in their order.</summary>
public abstract class Graphic : Component
{
    public Vector4 Color { get; set; } = Vector4.One;
    public float Alpha { get => Color.W; set => Color = Color with { W = value }; }

    /// <summary>Whether a pointer stops here.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>What the control that it belongs to makes of the colour.</summary>
    internal Vector4 StateColor = Vector4.One;

    public Rect Rect => Object.Get<Rect>() ?? throw new InvalidOperationException($"{Object} has no rectangle.");

    public abstract void Draw(Painter painter);
}
