namespace Engine;

/// <summary>One finger, or the mouse, which is always in slot 0. Places are window pixels from the lower left corner; the last one stays.</summary>
public struct TouchSlot
{
    Vector2 last, pressedAt, releasedAt;
    Switch press;

    /// <summary>A step that sees a press or its end sees it where it happened, also if the pointer has moved on since.</summary>
    public Vector2 Position { get; private set; }

    public readonly bool IsPressed => press.Held;

    /// <summary>Went down in this step.</summary>
    public readonly bool Began => press.Typed;

    /// <summary>It was let go nowhere: that neither clicks nor pulls anything.</summary>
    public readonly bool IsLost => Position == -Vector2.One;

    internal void Move(Vector2 pixel) => last = pixel;

    internal void Set(Vector2 pixel, bool isDown)
    {
        last = pixel;
        if (isDown && !press.Down) pressedAt = pixel;
        if (!isDown && press.Down) releasedAt = pixel;
        press.Set(isDown);
    }

    /// <summary>Ends a press nowhere: where it lay that would be a click.</summary>
    internal void LetGo()
    {
        if (press.Down) Set(-Vector2.One, false);
    }

    internal void Read()
    {
        bool wasPressed = IsPressed;
        press.Read();
        Position = IsPressed == wasPressed ? last : IsPressed ? pressedAt : releasedAt;
    }
}
