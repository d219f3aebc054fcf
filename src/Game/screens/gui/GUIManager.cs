/*
 * Sets up the number pool and the screens on creation, fades in on start, and then works out on
 * each update what the field's display shows and which keys it hears. An update settles visibility
 * first; then, with a game running and no game over shown, come the map, the canvas's
 * interactability, and last either the end of the run or one key.
 */
using app.gui;

namespace app.manager;

/// <summary>The one way from the field to the screen.</summary>
[Runs(Phase.Managers)]
public sealed partial class GUIManager : GameView
{
    const int MostNumbers = 6;
    const float Jitter = 4;
    ObjectPool? numberPool;

    public static new GUIManager? Instance => GameView.Instance as GUIManager;

    public Template? NumberPrefab { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        numberPool = new ObjectPool(NumberPrefab, Object);
        numberPool.prepare<NumberControl>(MostNumbers);
        addScreens();
    }

    protected override void OnStart()
    {
        reqFade(true);
        showAreaName();
        reqUpdateBattleLog();
    }

    protected override void OnUpdate()
    {
        prepareScreens();
        showIcons();
        mainCanvas.Alpha = GUIScreen.isGameCovered ? 0 : 1;
        bool isTalk = Message.Object.Active || MessageMini.Object.Active; // and no other key is heard
        battleLog.Object.Active = !isTalk;
        bagKey.Active = pauseHandler == null && !isTalk;
        pad.Object.Active = battleLog.Object.Active && GUIScreen.top == null; // where its keys are told, those of a window are
        stick.Object.Active = stick.isDragging || !Message.Object.Active; // a fixed one would look out from behind the window
        // Without a game, or once the game over is shown, everything below keeps its last state.
        if (gameOverShown || GameManager.Instance is not { } game) return;
        bool isFight = game.isBattle || game.isBossBattle;
        mapButton.Active = game.Dungeon != null;
        if (mapButton.Active) floor = SystemManager.current.layer;
        mapKey.Active = !isFight && !isTalk; // it opens nothing then
        // Must be set before the keys are read below. They also need masterCanvas, which is off
        // from onAreaChange until onAreaChangeFinished.
        mainCanvas.Interactable = isCanvasOn && !game.restrictInput && !game.isPause && !game.isPreGameover;
        if (game.isGameOver) endRun(game);
        else if (mainCanvas.Interactable && masterCanvas.Interactable && AppInput.Instance is { } input)
        {
            // If both keys come in one frame, pause wins and the map stays as it is.
            if (input.isPause) (pauseHandler ?? openInventory)();
            else if (input.isMap && !isFight && mapButton.Active) toggleFullMap();
        }
    }

    public override void requestNumber(Vector3 position, int value, Vector4 color, float scale = 1, bool isSteady = false, int mark = 0)
    {
        var jitter = new Vector3(RandomUtil.range(RandomUtil.looks, -Jitter, Jitter), RandomUtil.range(RandomUtil.looks, -Jitter, Jitter), 0);
        // Without a pool, or when it yields nothing, the number is dropped silently.
        numberPool?.get<NumberControl>(MostNumbers)?.set(value, color, scale * SystemManager.getDamageSize(), position + jitter, mark, isSteady);
    }
}
