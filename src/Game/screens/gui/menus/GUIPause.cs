namespace app.gui;

/// <summary>The pause in a fight: back into it, or home.</summary>
public sealed class GUIPause : GUIScreen
{
    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var window = Widgets.window(layout, Grid.middle(0, 0, 220, 124), TextTable.getSystem(SystemText.Paused));
        var exit = Widgets.button(window, TextTable.getSystem(SystemText.Continue), Grid.top(0, 26, 184, 34), IconSprites.passives[6], 11, 22);
        var home = Widgets.button(window, TextTable.getSystem(SystemText.GoHome), Grid.top(0, 70, 184, 34), InterfaceSprites.home, 11, 22);
        Widgets.hints(layout, 16, 12, ("AttackA", TextTable.getSystem(SystemText.OK)), ("Pause", TextTable.getSystem(SystemText.Continue)));
        exit.onClicked = close;
        home.onClicked = () => Run(goHome);
        focus.setDefault(exit);
    }

    protected override void update()
    {
        if (AppInput.Instance is { isPause: true }) close();
    }

    /// <summary>After a Yes the question stays: nobody goes back into the fight while it gets dark.</summary>
    async Task goHome()
    {
        question.text = TextTable.getMessage(ScenarioMessageId.Go_Home);
        if (await question.showYesNo(Lifetime) == MessageBoxResult.Yes) SystemManager.current.loadSanctuary();
        else await question.closeAsync(Lifetime);
    }
}
