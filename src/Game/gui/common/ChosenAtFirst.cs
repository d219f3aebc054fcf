namespace app.gui;

/// <summary>The control that is chosen when its screen opens.</summary>
public sealed class ChosenAtFirst : Component
{
    protected override void OnStart() => World.Interface.Select(Object);
}
