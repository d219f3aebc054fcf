/*
 * Builds and feeds what lies over the running game: pad, stick, map, purse, log, banner and the
 * signs over figures. `addHud` has to run first, since it fills the fields that nearly all the
 * other members use without a check. Short-lived signs come from pools and are dropped without a
 * word if a pool yields none. Signs for things are kept in a list instead, and `showIcons` has to
 * be called again and again to bring them up to date.
 */
using app.gui;

namespace app.manager;

/// <summary>What is seen over the running game.</summary>
public sealed partial class GUIManager
{
    const float StickRadius = 36;

    SceneObject hud = null!;
    SceneObject signs = null!; // over things of the field, below the parts of the play screen
    CanvasGroup mainCanvas = null!;
    GUIPad pad = null!;
    Joystick stick = null!;
    GUIBattleLog battleLog = null!;
    SceneObject mapButton = null!, mapKey = null!, pauseButton = null!, bagKey = null!;
    Label floorText = null!;
    (int floor, int language) shownFloor = (-1, 0);
    /// <summary>
    /// Texts and life bars are made under `signs`, so they lie below the controls; mini icons, like
    /// notices, are made under the manager's own object.
    /// </summary>
    ObjectPool commonTextPool = null!, lifeBarPool = null!, miniIconPool = null!;
    readonly List<GUIIcon> iconList = [];
    bool isCanvasOn = true;

    /// <summary>
    /// Passed on to the pad, which keeps the state; `isInteractMode` reads it back from there.
    /// </summary>
    public override bool isInteract { set => pad.isInteract = value; }
    public bool isInteractMode => pad.isInteractMode;

    /// <summary>While somebody learns, only those that he has been told of.</summary>
    public InputButton shownButtons { set => pad.shown = value; }

    /// <summary>What stands on the screen for a button, if it does.</summary>
    public SceneObject? findButton(InputButton button) => button == InputButton.Pause ? pauseButton : pad.find(button);

    public void resetPadLayout() => pad.resetLayout();

    /// <summary>"3F" below the map.</summary>
    public int floor
    {
        set
        {
            // Cheap to set in every frame: the text is made anew when the floor or the language
            // has changed. A change of `areaName` alone doesn't renew it. Floor 3 adds "3F" to the
            // name, 0 or less shows the name alone.
            if ((value, TextTable.language) == shownFloor) return;
            shownFloor = (value, TextTable.language);
            floorText.Text = value > 0 ? $"{areaName}  {value}F" : areaName;
        }
    }

    /// <summary>Where he is, or whom he will meet there.</summary>
    public static string areaName => GameManager.stageData switch
    {
        null => GameManager.Instance?.GameMode switch
        {
            GameMode.Sanctuary => TextTable.getStageName(0),
            GameMode.SlimeFever => TextTable.getSystem(SystemText.SlimeFever),
            _ => "",
        },
        { } place => GameManager.Instance is { GameMode: GameMode.Boss } || place.isBoss ? place.bossName : place.name,
    };

    /// <summary>The marks over those who attack.</summary>
    public ObjectPool noticePool { get; private set; } = null!;

    public override void requestNotice(Character character) => noticePool.get<GUINotice>()?.setTarget(character);

    public override void requestCommonTest(SceneObject target, string text, float offset)
    {
        if (commonTextPool.get<GUITraceTransform>() is not { } label) return;
        (label.target, label.offset, label.Text.Text) = (target, new(0, offset, 0), text);
    }

    public override void requestLifeBar(Character character) => lifeBarPool.get<GUILifeBar>()?.setTarget(character);

    public void requestMiniIcon(GameModel model, MiniIconKind kind) => miniIconPool.get<GUIMiniIcon>()?.setup(model, kind);

    /// <summary>Gives a thing its sign on the screen; <see cref="InteractableBase.hideIcon"/> takes away the one in the field.</summary>
    public void registerIcon(InteractableBase target)
    {
        // Starts hidden; the next `showIcons` decides whether it is seen.
        var icon = World.Spawn(GUIIcon.make, parent: hud).Get<GUIIcon>()!;
        (icon.target, icon.Object.Active) = (target, false);
        iconList.Add(icon);
    }

    void showIcons()
    {
        // Has to come before the loop, which reads `target` without a check. An icon leaves the
        // list when either it or its thing is gone.
        iconList.RemoveAll(static icon => !icon.Exists() || !icon.target.Exists());
        // The thing decides through `isDisp`, so setting an icon's `Active` elsewhere lasts until
        // the next call.
        foreach (var icon in iconList) icon.Object.Active = icon.target!.isDisp;
    }

    /// <summary>Whether the play screen hears keys and pointer. The caller that switches it off has to switch it on again.</summary>
    public void setCanvas(bool isOn) => isCanvasOn = isOn;

    public override void reqUpdateBattleLog()
    {
        if (GameManager.Instance is { } game) battleLog.refresh(game);
    }

    void addHud()
    {
        hud = new SceneObject("Hud", screens);
        hud.Add<Canvas>();
        mainCanvas = hud.Add<CanvasGroup>();
        // Added before the safe area, so that the signs are drawn below the controls in it.
        signs = new SceneObject("Signs", hud);
        signs.Add(Rect.Fill());
        var safeArea = new SceneObject("SafeArea", hud);
        safeArea.Add(new Rect());
        safeArea.Add<CustomCanvasScaler>();
        (noticePool, commonTextPool) = (new(GUINotice.make, Object), new(GUITraceTransform.make, signs));
        (lifeBarPool, miniIconPool) = (new(GUILifeBar.make, signs), new(GUIMiniIcon.make, Object));

        stick = addStick(safeArea);
        // The hero's own status panel serves as the pause button, and `findButton` returns it for
        // `Pause`.
        pauseButton = GUIStatus.addHero(safeArea).Panel;
        bagKey = Widgets.key(pauseButton, "Pause", Grid.topRight(-23, 4, 18, 19)).Object;
        GUIStatus.addCompanion(safeArea);
        var purse = SideBySide.add(safeArea, Grid.topLeft(12, 62, 0, 17), 2);
        GUIGem.add(purse, false, Grid.topLeft(0, 0, 64, 17));
        GUIGem.add(purse, true, Grid.topLeft(0, 0, 40, 17));
        addMap(safeArea);
        battleLog = GUIBattleLog.add(safeArea);
        pad = GUIPad.add(safeArea);
        // The argument is evaluated first, so the portal's information is in the safe area before
        // the enemy's life bar, which is handed it.
        GUIEnemyLifeBar.add(safeArea, GUIPortalInformation.add(safeArea));
        // Needs the finished pad, and hangs on the hud itself rather than in the safe area.
        InteractionKey.add(hud, pad);
    }

    static Joystick addStick(SceneObject hud)
    {
        var rim = Widgets.picture(hud, InterfaceSprites.stickBase, Grid.middle(0, 0, 0, 0));
        var knob = Widgets.picture(rim.Object, InterfaceSprites.stickKnob, Grid.middle(0, 0, 0, 0));
        // Both pictures were placed with a size of 0 by 0 and take that of their sprites here.
        rim.SetNativeSize();
        knob.SetNativeSize();
        (knob.Object.Name, rim.CatchesPointer) = ("Stick", false);
        // The joystick sits on the rim, and the knob is the rim's child, so moving the rim takes
        // the knob along.
        return rim.Object.Add(new Joystick { Radius = StickRadius, StickImg0 = rim, StickImg1 = knob });
    }

    void addMap(SceneObject hud)
    {
        mapButton = Widgets.panel(hud, Grid.topRight(12, 12, 86, 64));
        mapButton.Add(new GUICustomButton { pressAction = () => AppInput.Instance?.setMap(), Repeats = false });
        var view = new SceneObject("View", mapButton);
        view.Add(Grid.fill(3));
        // Cuts off rooms that reach beyond the frame, which is 3 wide on each side.
        view.Add<Clipping>();
        // Lets the pointer through, so that a press on the map reaches the button beneath.
        new SceneObject("Rooms", view).Add(Rect.Fill()).Object.Add(new GUIWorldmap { CatchesPointer = false });
        mapKey = Widgets.key(mapButton, "Select", Grid.topLeft(-21, 1, 18, 19)).Object;
        StepAside.add(mapButton, Grid.fill());
        // Empty until `floor` is first set; `shownFloor` starts at -1 so that a first floor of 0
        // counts as a change.
        floorText = Widgets.label(hud, "", Grid.topRight(14, 79, 200, 14), Inks.Small, TextAlign.Right);
        floorText.Wraps = false;
    }

    void showAreaName()
    {
        bool isBoss = GameManager.Instance is { GameMode: GameMode.Boss }; // his face is where a place's name would stand
        // Hangs under `signs`, so the controls cover it. It starts at alpha 0, and `AreaBanner` is
        // given the label to work on.
        var banner = Widgets.label(signs, areaName, Grid.top(0, isBoss ? 180 : 70, 400, 26), isBoss ? 24 : 20, TextAlign.Center);
        (banner.Alpha, banner.Wraps) = (0, false);
        banner.Object.Add(new AreaBanner { AreaName = banner });
        if (!isBoss) return;
        banner.Color = Inks.gold;
        // Anchored at the middle of the banner and of the same size, so the area in question is
        // just that of the name. A place's name returns above and gets neither this nor the gold.
        StepAside.add(banner.Object, Rect.At(new(0.5f), 0, 0, banner.Layout.Width, banner.Layout.Height), isForHero: true); // he passes behind it
    }
}
