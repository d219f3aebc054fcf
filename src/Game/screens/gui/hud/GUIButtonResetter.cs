namespace app.gui;

/// <summary>A finger that has gone lets go of all buttons of play, also of those that another one holds.</summary>
public sealed class GUIButtonResetter : Component
{
    public required List<GUICustomButton> Buttons { get; init; }

    protected override void OnCreate()
    {
        foreach (var button in Buttons) button.onButtonUp = releaseOthers;
    }

    void releaseOthers() => Buttons.ForEach(static button => button.release());
}
