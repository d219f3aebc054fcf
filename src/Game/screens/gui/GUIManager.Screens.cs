using app.gui;

namespace app.manager;

/// <summary>What opens over the game, and what the game asks the player.</summary>
public sealed partial class GUIManager
{
    const float FadeFrames = 30;

    static bool isPrepared;

    SceneObject screens = null!;
    CanvasGroup masterCanvas = null!;
    GUIFade fade = null!;

    public GuiInventory Inventory { get; private set; } = null!;
    public GUIItemShop Shop { get; private set; } = null!;
    public GUIFoodMenu FoodMenu { get; private set; } = null!;
    public GUICommonMenu CommonMenu { get; private set; } = null!;
    public GUISummonPortal SummonPortal { get; private set; } = null!;
    public GUIPause Pause { get; private set; } = null!;
    public GUIMessage Message { get; private set; } = null!;
    public GUIMessage MessageMini { get; private set; } = null!;

    public GUIFloorMap WorldmapFull { get; private set; } = null!;

    /// <summary>The box for everybody's questions.</summary>
    public GUIMessageBox? commonMB { get; private set; }

    /// <summary>For the screens that have no property here, such as most shops.</summary>
    public T getScreen<T>() where T : GUIScreen => screens.GetBelow<T>(alsoInactive: true)!;
    public void open<T>() where T : GUIScreen => getScreen<T>().open();

    public override void reqFade(bool isFadeIn, Action? onComplete = null) => fade.reqFade(isFadeIn, FadeFrames, onComplete);
    public Task reqFadeAsync(bool isFadeIn, CancellationToken cancel) => fade.reqFadeAsync(isFadeIn, FadeFrames, cancel);

    public override void onAreaChange() => masterCanvas.Interactable = false;

    public override void onAreaChangeFinished()
    {
        masterCanvas.Interactable = true;
        reqFade(true);
    }

    public override void showMessage(string text, string title, Action<bool>? onClosed = null, Func<bool>? closeCondition = null) =>
        Message.setup(text, title, onClosed, closeCondition);

    public override void showMessageMini(string text, Action<bool>? onClosed = null, Func<bool>? closeCondition = null) =>
        MessageMini.setup(text, "", onClosed, closeCondition);

    void addScreens()
    {
        screens = new SceneObject("Screens", Object);
        masterCanvas = screens.Add<CanvasGroup>();
        addHud();
        Inventory = GUIScreen.add<GuiInventory>(screens);
        Shop = GUIScreen.add<GUIItemShop>(screens);
        CommonMenu = GUIScreen.add<GUICommonMenu>(screens);
        FoodMenu = GUIScreen.add<GUIFoodMenu>(screens);
        GUIScreen.add<GUIGeneralShop>(screens);
        GUIScreen.add<GUIOrbShop>(screens);
        GUIScreen.add<GUIPlayerShop>(screens);
        GUIScreen.add<GUIRingShop>(screens);
        GUIScreen.add<GUISkillReinforcement>(screens);
        GUIScreen.add<GUIStorage>(screens);
        GUIScreen.add<GUIShop>(screens);
        GUIScreen.add<GUIOreShop>(screens);
        GUIScreen.add<GUIPlanter>(screens);
        GUIScreen.add<GUIAlchemy>(screens);
        SummonPortal = GUISummonPortal.add(screens);
        GUIScreen.add<GUISlimeResult>(screens);
        Pause = GUIScreen.add<GUIPause>(screens);
        commonMB = GUIScreen.add<GUIMessageBox>(screens);
        WorldmapFull = GUIScreen.add<GUIFloorMap>(screens);
        Result = GUIScreen.add<GUIResult>(screens);
        Message = GUIMessage.add(screens);
        MessageMini = GUIMessage.addMini(screens);
        fade = GUIFade.add(screens);
    }

    /// <summary>While the first scene is still dark, so that the bag is there at once when somebody asks for it.</summary>
    void prepareScreens()
    {
        if (isPrepared || !GameManager.Instance.Exists() || !GameManager.Instance.primaryPlayer.Exists()) return;
        isPrepared = true;
        Run(Inventory.prepare);
    }

    /// <summary>Takes the place of the bag.</summary>
    public Action? pauseHandler { get; set; }

    /// <summary>In a fight there is only the pause, and where no hero is. It is over as soon as a boss has fallen: the bag leads home by the result.</summary>
    public void openInventory()
    {
        if (GameManager.Instance is { isBattle: true } or { isBossBattle: true, isWon: false } or { primaryPlayer: null }) Pause.open();
        else Inventory.open();
        SEManager.Instance?.RequestSE(SE.inventory);
    }

    public void toggleFullMap()
    {
        if (WorldmapFull.isOpen) WorldmapFull.close();
        else WorldmapFull.open();
        SEManager.Instance?.RequestSE(SE.inventory);
    }

    public override void dispFood() => FoodMenu.open();
    public override void dispShop() => Shop.open();

    /// <summary>Rest, a meal, and the ways on from here.</summary>
    public void dispPortal(Action? onAreaJump, CommonMenuKind kind)
    {
        CommonMenu.setup(kind);
        CommonMenu.onAreaJump = onAreaJump;
        CommonMenu.open();
    }

    public void closeCommonMenu() => CommonMenu.close();

    public override void dispSummonPortal(Vector3 position, Action onSummoned)
    {
        SummonPortal.open();
        (SummonPortal.onSummoned, SummonPortal.position) = (onSummoned, position);
    }
}
