/*
 * Offers the way back into the fight or home to the sanctuary. The continue button and the pause
 * key both end in close(); the home button runs goHome, which asks first. While it asks, both
 * buttons are unclickable, and update() takes that as the sign to ignore the pause key.
 */
namespace app.gui;

/// <summary>The pause in a fight: back into it, or home.</summary>
public sealed class GUIPause : GUIScreen
{
    ButtonControl exitButton = null!, homeButton = null!;

    /// <summary>
    /// Made at its first use, beside this screen under the same parent.
    /// </summary>
    GUIMessageBox messageBox => field ??= add<GUIMessageBox>(Object.Parent!);

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var window = Widgets.window(layout, Grid.middle(0, 0, 220, 124), TextTable.getSystem(SystemText.Paused));
        exitButton = Widgets.button(window, TextTable.getSystem(SystemText.Continue), Grid.top(0, 26, 184, 34), IconSprites.passives[6], 11, 22);
        homeButton = Widgets.button(window, TextTable.getSystem(SystemText.GoHome), Grid.top(0, 70, 184, 34), InterfaceSprites.home, 11, 22);
        Widgets.hints(layout, 16, 12, ("AttackA", TextTable.getSystem(SystemText.OK)), ("Pause", TextTable.getSystem(SystemText.Continue)));
        exitButton.onClicked = close;
        homeButton.onClicked = () => Run(goHome);
        focus.setDefault(exitButton);
    }

    protected override void update()
    {
        if (exitButton.clickable && AppInput.Instance is { isPause: true }) close();
    }

    async Task goHome()
    {
        exitButton.clickable = homeButton.clickable = false;
        messageBox.text = TextTable.getMessage(ScenarioMessageId.Go_Home);
        if (await messageBox.showYesNo(Lifetime) == MessageBoxResult.Yes)
        {
            // The buttons stay unclickable from here on, so neither can be pressed again while the
            // sanctuary loads.
            SystemManager.current.loadSanctuary();
            return;
        }
        await messageBox.closeAsync(Lifetime);
        exitButton.clickable = homeButton.clickable = true;
    }
}
