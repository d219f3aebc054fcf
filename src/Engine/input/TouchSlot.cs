namespace Engine;

/// <summary>One finger, or the mouse, which is always in slot 0. Places are window pixels from the lower left corner; the last one stays.</summary>
public struct TouchSlot
{
    public Vector2 Position;
    internal Switch Press;

    public readonly bool IsPressed => Press.Held;

    /// <summary>Went down in this step.</summary>
    public readonly bool Began => Press.Typed;

    /// <summary>Nobody has let it go, and no step has seen yet that it is over: until then it stays nowhere, for where it lay it would be a click.</summary>
    internal readonly bool IsLost => Press is { Held: true, Down: false } && Position == -Vector2.One;
}
