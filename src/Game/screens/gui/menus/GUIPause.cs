namespace app.gui;

/// <summary>The pause in a fight: back into it, home, or on to another place.</summary>
public sealed class GUIPause : GUIScreen
{
    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        bool isRun = GUIManager.canQuitDungeon;
        var window = Widgets.window(layout, Grid.middle(0, 0, 220, isRun ? 168 : 124), TextTable.getSystem(SystemText.Paused));
        var exit = Widgets.button(window, TextTable.getSystem(SystemText.Continue), Grid.top(0, 26, 184, 34), IconSprites.passives[6], 11, 22);
        var home = Widgets.button(window, TextTable.getSystem(SystemText.GoHome), Grid.top(0, 70, 184, 34), InterfaceSprites.home, 11, 22);
        Widgets.hints(layout, 16, 12, ("AttackA", TextTable.getSystem(SystemText.OK)), ("Pause", TextTable.getSystem(SystemText.Continue)));
        exit.onClicked = close;
        home.onClicked = () => Run(() => leave(ScenarioMessageId.Go_Home, SystemManager.current.loadSanctuaryWithAd));
        if (isRun)
            Widgets.button(window, TextTable.getSystem(SystemText.WorldMap), Grid.top(0, 114, 184, 34), InterfaceSprites.map, 11, 22).onClicked =
                () => Run(() => leave(ScenarioMessageId.Go_Map, GUIManager.Instance!.quitDungeon));
        focus.setDefault(exit);
    }

    protected override void update()
    {
        if (AppInput.Instance is { isPause: true }) close();
    }

    /// <summary>Nobody who only wanted a look leaves the gem mine unwarned, and nothing that is found in the first steps comes along.</summary>
    public static string ask(ScenarioMessageId leave) => SystemManager.current.isTutorial ? TextTable.getSystem(SystemText.LeaveFirstSteps)
        : TextTable.getMessage(GameManager.Instance is { isGemMine: true } ? ScenarioMessageId.Leave_Mine : leave);

    /// <summary>After a Yes the question stays: nobody goes back into the fight while it gets dark.</summary>
    async Task leave(ScenarioMessageId words, Action go)
    {
        question.text = ask(words);
        if (await question.showYesNo(Lifetime) == MessageBoxResult.Yes)
        {
            GameManager.Instance?.takeLoot();
            go();
        }
        else await question.closeAsync(Lifetime);
    }
}
