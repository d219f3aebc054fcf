/*
 * Compares the running game with the stored one and lets the player put the stored one in its
 * place. Showing the screen starts the loading; when it ends, state takes the result and the
 * window is built again from it. The button for restoring can be clicked only after a Success.
 * Hiding clears the service, and the next showing loads again.
 */
namespace app.gui;

/// <summary>The game on this machine beside the stored one, which can take its place.</summary>
public sealed class GUICloud : GUIScreen
{
    const float CardWidth = 200, CardHeight = 150;

    CloudSaveStatus state;

    enum CloudSaveStatus { Idle, Success, Fail }

    static CloudSaveService service => SystemManager.current.service;

    protected override bool pausesGame => false;

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var window = Widgets.window(Widgets.stage(layout), Grid.middle(0, 0, 440, 236), TextTable.getSystem(SystemText.RestoreGame));
        var stored = service.downloadedData;
        // Just one card gets the corners: with equal playing time the stored one, with nothing
        // stored this one.
        addCard(window, 14, SystemText.ThisGame, GameData.current, stored == null || stored.playTime < GameData.current.playTime);
        addCard(window, 226, SystemText.StoredGame, stored, stored != null && stored.playTime >= GameData.current.playTime);
        var load = Widgets.button(window, TextTable.getSystem(SystemText.RestoreGame), Grid.bottom(-72, 14, 130, 28), InterfaceSprites.restore, signSize: 18);
        load.clickable = state == CloudSaveStatus.Success;
        load.onClicked = () => Run(restoreAsync);
        var exit = Widgets.button(window, TextTable.getSystem(SystemText.Close), Grid.bottom(72, 14, 130, 28));
        exit.onClicked = close;
        focus.setDefault(exit);
    }

    protected override void OnShow()
    {
        // Idle comes before everything else, so that an empty card says it is loading and does not
        // show how the last visit ended.
        state = CloudSaveStatus.Idle;
        base.OnShow();
        Run(showSummaryAsync);
    }

    protected override void OnHide()
    {
        base.OnHide();
        service.clear();
    }

    async Task showSummaryAsync()
    {
        // Signs in only if that has not been done, and loads only when signed in. A No at either
        // step becomes Fail.
        bool isThere = (service.isAuthenticated || await service.signInAsync()) && await service.loadAsync(0);
        // The player may have closed the window during the wait, and then there is nothing left to
        // draw.
        if (!isOpen) return;
        state = isThere ? CloudSaveStatus.Success : CloudSaveStatus.Fail;
        rebuild();
    }

    /// <summary>The one that was played longer has gold corners.</summary>
    void addCard(SceneObject window, float x, SystemText name, GameData? game, bool isNewer)
    {
        var card = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(x, 26, CardWidth, CardHeight)).Object;
        Widgets.label(card, TextTable.getSystem(name), Grid.top(0, 6, CardWidth - 12, 14), Inks.Small, TextAlign.Center).Color = Inks.quiet;
        if (game == null)
        {
            // An empty card means loading while the state is Idle, and a failure or an empty store
            // afterwards.
            string text = state == CloudSaveStatus.Idle ? "Loading..." : TextTable.getMessage(ScenarioMessageId.CloudData_Failed);
            Widgets.label(card, text, Grid.middle(0, 0, CardWidth - 24, 30), Inks.Small, TextAlign.Center);
            return;
        }
        var hero = game.inventory.hero;
        Widgets.portrait(card, hero, Grid.top(0, 24, 50, 50));
        var written = Widgets.label(card, hero.name, Grid.top(0, 80, CardWidth - 12, 16), Inks.Title, TextAlign.Center);
        (written.IsPlain, written.Color, written.Wraps) = (true, Inks.gold, false);
        Widgets.shrinkToFit(written, (CardWidth - 16) * Grid.Pixel, Inks.Title);
        Widgets.label(card, $"Lv.{hero.level}", Grid.top(0, 102, CardWidth - 12, 14), Inks.Body, TextAlign.Center);
        Widgets.label(card, game.playTimeText, Grid.top(0, 122, CardWidth - 12, 14), Inks.Body, TextAlign.Center);
        if (isNewer) Widgets.corners(card);
    }

    async Task restoreAsync()
    {
        if (!await question.confirm(TextTable.getMessage(ScenarioMessageId.CloudData_Confirm), null, Lifetime)) return;
        // Both are looked up before finish is called, so without a download the saves stay as they
        // are.
        if (service.downloadedBytes is not { } bytes || SystemManager.current.saves is not { } saves) return;
        saves.finish();
        bool isBack = saves.gameDataSave.saveLocked<GameData>(bytes);
        if (saves.gameDataSave.failed) return;
        if (isBack) SystemManager.current.loadTitle();
        else await question.tell(TextTable.getMessage(ScenarioMessageId.RestoreFail), null, Lifetime);
    }
}
