namespace Engine;

/// <summary>One finger, or the mouse, which is always in slot 0. Places are window pixels from the lower left corner; the last one stays.</summary>
public struct TouchSlot
{
    public Vector2 Position;
    internal Switch Press;

    public readonly bool IsPressed => Press.Held;

    /// <summary>Went down in this step.</summary>
    public readonly bool Began => Press.Typed;
}
