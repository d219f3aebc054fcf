namespace app.gui;

/// <summary>A screen that comes out of the black and goes into it.</summary>
public interface IFades
{
    GUIFade Fade { get; set; }
}
