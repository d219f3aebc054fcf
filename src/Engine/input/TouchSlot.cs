namespace Engine;

/// <summary>One finger, or the mouse, which is always in slot 0. Places are window pixels from the lower left corner; the last one stays.</summary>
public struct TouchSlot
{
    public Vector2 Position;
    public bool IsPressed;

    /// <summary>Went down in this step.</summary>
    public bool Began;

    internal bool Down, Tapped;
}
