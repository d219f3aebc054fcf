namespace Engine;

/// <summary>What puts an object into the picture. Pictures sort by layer, then order, then from far to near.</summary>
public abstract class Renderer : Component
{
    public SortingLayer Layer { get; set; } = SortingLayer.Character;
    public int Order { get; set; }

    /// <summary>Red, green, blue and alpha multiply the picture's own.</summary>
    public Vector4 Color { get; set; } = Vector4.One;

    public float Alpha { get => Color.W; set => Color = Color with { W = value }; }
}
