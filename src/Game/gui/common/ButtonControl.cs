namespace app.gui;

/// <summary>A button of a screen: its click counts once, is heard, and is told.</summary>
public sealed class ButtonControl : Component
{
    public Action? onClicked { get; set; }
}
