namespace app.gui;

/// <summary>Keeps the selection of a screen: never lost, always in view.</summary>
public sealed class MenuFocusTracker
{
    /// <summary>Asked for in every frame while its screen is open.</summary>
    public void update() { }

    public void select(SceneObject? element, bool immediately = false) => AppInput.select(element, immediately);
}
