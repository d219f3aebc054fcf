namespace app;

/// <summary>The table that an <see cref="gui.AppText"/> reads.</summary>
public enum TextMode
{
    Message, System, NPC,
}
