namespace app.gui;

/// <summary>One page of a screen with tabs. It is made when somebody turns to it and goes when he turns on.</summary>
public abstract class ScreenPage
{
    /// <summary>What a page gets from its screen.</summary>
    public sealed record Place(TabScreen screen, SceneObject sheet, KeyRow keys, MenuFocusTracker focus, GUIMessageBox question);
}
