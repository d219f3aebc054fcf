namespace app.gui;

/// <summary>How a run or a match ends. No way leads back into it, only on.</summary>
public abstract class EndScreen : GUIScreen
{
    const int ClickFrames = 30; // whoever still fights chooses nothing

    protected override bool isLarge => true;

    protected override void back() { }

    /// <summary>A button that leads to another scene, so far from the middle.</summary>
    protected ButtonControl addWay(SceneObject layout, SystemText name, SpriteId sign, float x, Action go)
    {
        var button = Widgets.button(layout, TextTable.getSystem(name), Grid.bottom(x, 24, 154, 34), sign, 11, 24);
        button.ClickFrame = ClickFrames;
        button.onClicked = () =>
        {
            MainCanvas.Interactable = false;
            go();
        };
        return button;
    }
}
