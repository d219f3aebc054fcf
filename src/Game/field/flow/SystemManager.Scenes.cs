namespace app.manager;

/// <summary>The ways from one scene to another. Each is refused while another one is under way.</summary>
public sealed partial class SystemManager
{
    StageAssets? stage, leftStage;
    bool resetPartyOnArrival;
    Action? pendingAreaAction;

    /// <summary>The scene behind the loading scene.</summary>
    public string nextScene { get; private set; } = "Sanctuary";
    public SceneLoadMode loadMode { get; private set; }

    public void loadTitle() => leaveStage("Title", SceneLoadMode.Initialize);
    public void loadOpening() => leaveStage("Opening", SceneLoadMode.Discard);

    public void loadTutorial()
    {
        if (isAwaitAreaChange) return;
        (resetPartyOnArrival, loadMode) = (true, SceneLoadMode.Tutorial);
        requestSave();
        changeScene("Tutorial");
    }

    /// <summary>What was sealed until the hero came home.</summary>
    public ItemData[] broughtHome { get; private set; } = [];

    public void loadSanctuary()
    {
        if (isAwaitAreaChange) return;
        broughtHome = GameData.current.unsealBagItems();
        endRun("Sanctuary");
    }

    public void loadSlime() => endRun("SlimeGenerator");
    public void loadWorldmap() => endRun("Worldmap");

    /// <summary>A run that begins anew resets the party; going deeper keeps it.</summary>
    public void loadDungeon(WMData node, bool reset)
    {
        bool stays = tilemap != null && stageData?.Biome == node.Biome && stageData.VariationID == node.VariationID;
        loadTargetScene("DungeonTest", node, reset, stays ? SceneLoadMode.Stay : SceneLoadMode.Load);
    }

    public void loadBoss(WMData node, bool reset) => loadTargetScene($"{node.Biome}", node, reset);
    public void loadUniq(WMData node, bool reset) => loadTargetScene($"UQ_{node.Uniq}", node, reset);
    public void loadBossDungeon(WMData node, bool reset) => loadTargetScene($"{node.Battle}", node, reset);

    /// <summary>The same place once more, from its beginning. A boss waits where he is until he is beaten.</summary>
    public void retryStage(bool isCleared)
    {
        GameData.current.run = null;
        if (!ResourceLoader.worldmapDictionary.TryGetValue(GameData.current.currentNodeId, out var node))
        {
            loadSanctuary();
            return;
        }
        if (node.isBoss && !isCleared)
        {
            loadBoss(node, true);
            return;
        }
        GameData.current.inventory.clearCompanions();
        if (node.isUniq) loadUniq(node, true);
        else loadDungeon(node, true);
    }

    public void loadSanctuaryWithAd() => showInterstitialThen(loadSanctuary);
    public void loadSlimeWithAd() => showInterstitialThen(loadSlime);
    public void loadWorldmapWithAd() => showInterstitialThen(loadWorldmap);
    public void retryWithAd(bool isCleared) => showInterstitialThen(() => retryStage(isCleared));

    /// <summary>Whatever comes of the showing, the way goes on.</summary>
    public void showInterstitialThen(Action action) => World.Current.Tasks.Run(async () =>
    {
        if (AdvertisementManager.Instance is { } adverts) await adverts.showInterstitial();
        action();
    });

    /// <summary>Fades out, runs the action, and fades in on the next floor of the same scene.</summary>
    public void nextFloor(Action action)
    {
        if (isAwaitAreaChange)
        {
            Log.Warn("Scene", "エリアの切り替えイベントが二重でリクエストされました"); // a change of floor was asked for twice
            return;
        }
        pendingAreaAction = action;
        fadeOut(finishFloor);
    }

    /// <summary>The loading scene is there: the change is over, and records that waited for it are made ready.</summary>
    public void onAreaChange()
    {
        isAwaitAreaChange = false;
        endTutorial();
        if (resetPartyOnArrival) resetPlayersHP();
        resetPartyOnArrival = false;
    }

    /// <summary>The game is being closed: ends a change of floor or scene that is under way, so that the save holds what it leads to.</summary>
    void finishAtOnce()
    {
        GameManager.Instance?.recordOutcome();
        if (World.Scene?.Name != "Setup") scenes?.closeAll(); // a hero who wasn't agreed to is made anew at the next start
        if (pendingAreaAction != null) finishFloor();
        else if (isAwaitAreaChange) endTutorial(); // he was on his way home
        saves?.finish();
    }

    /// <summary>The old stage has gone, and the new one's region is there; false if that can't be read.</summary>
    public bool loadStageAssets()
    {
        leftStage?.releaseStageAssets();
        leftStage = null;
        try
        {
            if (loadMode != SceneLoadMode.Stay) tilemap = stage?.region;
            if (tilemap != null) dungeon.prepare();
            return true;
        }
        catch (Exception fault)
        {
            DebugLog.logError($"レベルデータ読み込み中に例外が発生しました >> {fault}", DebugLogCategory.Tilemap);
            return false;
        }
    }

    void finishFloor()
    {
        isAwaitAreaChange = false;
        var action = pendingAreaAction;
        pendingAreaAction = null;
        GameView.Instance?.onAreaChangeFinished();
        action?.Invoke();
    }

    void leaveStage(string scene, SceneLoadMode mode)
    {
        if (isAwaitAreaChange) return;
        (stageData, resetPartyOnArrival, loadMode) = (null, true, mode);
        changeScene(scene);
    }

    void endRun(string scene)
    {
        if (isAwaitAreaChange) return;
        clearStage();
        finishRun();
        changeScene(scene);
    }

    void clearStage()
    {
        (stageData, resetPartyOnArrival, loadMode) = (null, true, SceneLoadMode.Discard);
        (leftStage, stage) = (stage, null);
        GameData.current.inventory.clearCompanions();
    }

    void loadTargetScene(string scene, WMData node, bool reset, SceneLoadMode mode = SceneLoadMode.Discard)
    {
        if (isAwaitAreaChange) return;
        GameData.current.setVisited(node.ID);
        GameData.current.currentNodeId = node.ID;
        (stageData, resetPartyOnArrival, loadMode) = (node, reset, mode);
        (leftStage, stage) = (stage, new StageAssets(node, mode != SceneLoadMode.Discard));
        if (!reset) GameManager.Instance?.recordRun(); // the floor behind him is won
        requestSave();
        changeScene(scene);
    }

    void changeScene(string scene)
    {
        nextScene = scene;
        fadeOut(() =>
        {
            if (scenes?.find("Loading") is { } loading) World.Current.Load(loading);
        });
    }

    void fadeOut(Action onBlack)
    {
        isAwaitAreaChange = true;
        if (GameView.Instance is { } gui)
        {
            gui.onAreaChange();
            gui.reqFade(false, onBlack);
        }
        else onBlack();
        GameManager.Instance?.onAreaChange();
    }
}
