using app.gui;

namespace app.manager;

/// <summary>How a run ends: the fall, the offer to rise again, the way out, and what follows.</summary>
public sealed partial class GUIManager
{
    const int FallenFrames = 45; // whoever still strikes agrees to nothing

    bool gameOverShown;

    /// <summary>Takes the place of what usually follows a fall.</summary>
    public Action? gameoverHandler { get; set; }

    public GUIResult Result { get; private set; } = null!;

    /// <summary>Once, when the hero lies still.</summary>
    void endRun(GameManager game)
    {
        gameOverShown = true;
        game.requestPause();
        Message.forceClose();
        MessageMini.forceClose();
        if (gameoverHandler != null) gameoverHandler();
        else if (SystemManager.current.isContinued || AdvertisementManager.Instance is not { isRewardedReady: true }) onGameOver();
        else Run(continueWithAdAsync);
    }

    async Task continueWithAdAsync()
    {
        var box = commonMB!;
        (box.text, box.FirstChoice) = (TextTable.getMessage(ScenarioMessageId.AD_Continue), MessageBoxResult.Yes);
        box.buttonYes.text = TextTable.getSystem(SystemText.GetUp);
        (box.deafFrames, box.CancelAnswer) = (FallenFrames, MessageBoxResult.Ok); // it has no OK: only who chooses No gives up
        bool wants = await box.showYesNo(Lifetime) == MessageBoxResult.Yes;
        await box.closeAsync(Lifetime);
        if (wants && await isOfferSeen()) await continueAsync(box);
        else onGameOver();
    }

    /// <summary>A service that fails is no reason to lose the result.</summary>
    async Task<bool> isOfferSeen()
    {
        World.Ending += getUpAtOnce;
        try { return await AdvertisementManager.Instance!.showRewarded() == AdResult.Done; }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            Log.Error("Service", "The offer to go on has failed.", fault);
            return false;
        }
        finally { World.Ending -= getUpAtOnce; }
    }

    /// <summary>Whoever closes the game in the break has got up, as if he had skipped the rest of it.</summary>
    void getUpAtOnce()
    {
        applyContinue(GameManager.Instance!);
        SystemManager.current.saves?.finish();
    }

    async Task continueAsync(GUIMessageBox box)
    {
        var game = GameManager.Instance!;
        applyContinue(game); // before he reads it: whoever closes the game over these words has got up, too
        box.text = TextTable.getSystem(SystemText.Revived);
        await box.showOK(Lifetime);
        await box.closeAsync(Lifetime);
        game.resume();
    }

    void applyContinue(GameManager game)
    {
        SEManager.Instance?.RequestSE(SE.tap);
        SystemManager.current.isContinued = true;
        game.revive();
        game.primaryPlayer?.addPotion();
        SystemManager.current.undoDefeat();
        gameOverShown = false;
    }

    public void onGameOver()
    {
        SystemManager.applyDefeat(GameData.current);
        if (GameManager.Instance is { } game) game.Run(game.leaveSoul);
        BgmManager.Instance?.setBGM(Music.defeat);
        Result.open(false, false);
    }

    public override void stageCleared()
    {
        commonMB!.FirstChoice = isChestLeft() ? MessageBoxResult.No : MessageBoxResult.Yes; // whoever has come this far wants out
        Run(() => requestCommonMessageBox(onStageClearYes, null, TextTable.getMessage(ScenarioMessageId.Stage_Clear)));
    }

    /// <summary>The place is won, and something in it is still shut; a Keeper's chest may stand far off in the arena.</summary>
    static bool isChestLeft() => EnemyManager.Instance!.interactables.Exists(static thing => thing is TreasureBox { spriteID: not MapMarkerKind.None });

    void onStageClearYes()
    {
        var bag = GameData.current.inventory.bag;
        int carried = bag.Count;
        GameManager.Instance?.takeLoot();
        ItemData[] loot = [.. bag.Skip(carried).Where(static item => item is { isSealed: false, rarity: >= ItemRarity.Rare })];
        var finds = GameData.current.unsealBagItems();
        Result.open(true, GameManager.stageData is { } place && GameData.current.setCleared(place.ID, false), finds, loot);
        SystemManager.current.finishRun();
    }

    /// <summary>Whether there is a run that can be left for another place.</summary>
    public static bool canQuitDungeon => GameManager.stageData is { IsHidden: false };

    /// <summary>From a run straight to the world map.</summary>
    public void quitDungeon() => SystemManager.current.loadWorldmapWithAd();

    public override async Task requestCommonMessageBox(Action? onYes, Action? onNo, string message, SpriteId? picture = null)
    {
        var (box, game) = (commonMB!, GameManager.Instance);
        game?.requestPause();
        setCanvas(false);
        (box.text, box.picture) = (message, picture is { } about ? Assets.Get(about) : null);
        bool isYes = await box.showYesNo(Lifetime) == MessageBoxResult.Yes;
        (isYes ? onYes : onNo)?.Invoke();
        await box.closeAsync(Lifetime);
        setCanvas(true);
        if (GUIScreen.top != null) await Until(static () => GUIScreen.top == null);
        game?.resume();
    }
}
