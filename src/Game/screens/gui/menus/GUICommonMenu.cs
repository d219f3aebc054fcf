namespace app.gui;

/// <summary>
/// The small menu of beds, altars and fires. Whatever is chosen is told of; a click on something else only chooses it, the next one or the button
/// below does it. Keys need no second press. The game is saved when it opens and when it closes.
/// </summary>
public sealed class GUICommonMenu : GUIScreen
{
    const float Width = 252, First = 26, Step = 38, Below = 76;

    static readonly (SpriteId Sign, SystemText Name, SystemText Tells)[] buttons =
    [
        (ThingSprites.instantItems[0], SystemText.Rest, SystemText.TellsRest), (ThingSprites.foods[1], SystemText.Meal, SystemText.TellsMeal),
        (ThingSprites.portals[3], SystemText.ToNextArea, SystemText.TellsNextArea), (InterfaceSprites.home, SystemText.ToSanctuary, SystemText.TellsSanctuary),
        (InterfaceSprites.map, SystemText.WorldMap, SystemText.TellsWorldMap), (InterfaceSprites.hammer, SystemText.Hammer, SystemText.TellsHammer),
    ];

    /// <summary>By <see cref="CommonMenuKind"/>; the first one is the most likely wish.</summary>
    static readonly (SystemText Name, CommonMenuButton[] Offers)[] places =
    [
        (SystemText.WarpAltar, [CommonMenuButton.Food, CommonMenuButton.Warp]),
        (SystemText.SmallAltar, [CommonMenuButton.Rest, CommonMenuButton.Food]),
        (SystemText.SacredAltar, [CommonMenuButton.Rest, CommonMenuButton.Food, CommonMenuButton.Descend]),
        (SystemText.SacredAltar, [CommonMenuButton.Rest, CommonMenuButton.Food, CommonMenuButton.Sanctuary]),
        (SystemText.WarpAltar, [CommonMenuButton.Warp]),
        (SystemText.SoftBed, [CommonMenuButton.Rest]),
        (SystemText.ShabbyBed, [CommonMenuButton.Rest, CommonMenuButton.Hammer]),
        (SystemText.Bonfire, [CommonMenuButton.Food]),
    ];

    CommonMenuButton selected;
    bool isJustChosen; // by the click that is still going on
    Label message = null!;

    public CommonMenuKind menuType { get; private set; }

    /// <summary>Leads on from here.</summary>
    public Action? onAreaJump { get; set; }

    public void setup(CommonMenuKind kind) => menuType = kind;

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var (name, offers) = places[(int)menuType];
        var window = Widgets.window(layout, Grid.middle(0, 0, Width, First + offers.Length * Step + Below), TextTable.getSystem(name));
        message = Widgets.label(window, "", Grid.bottom(0, 42, 0, 0), Inks.Small, TextAlign.Center);
        var made = new ButtonControl[buttons.Length];
        foreach (var (i, offer) in offers.Index())
        {
            var (sign, text, _) = buttons[(int)offer];
            var button = made[(int)offer] = Widgets.button(window, TextTable.getSystem(text), Grid.top(0, First + i * Step, Width - 36, 34), sign, 11, 22);
            button.IsChosenByPointing = false; // the way to the button below would choose others
            button.SelectionChanged += isLit => { if (isLit && selected != offer) select(offer); };
            button.onClicked = () => click(button);
        }
        select(offers[0]);
        isJustChosen = false;
        var submit = Widgets.button(window, TextTable.getSystem(SystemText.OK), Grid.bottom(0, 12, 120, 26));
        (submit.CanBeSelected, submit.onClicked) = (false, () => execute(made[(int)selected]));
        var keys = KeyRow.add(layout, static () => GUIManager.Instance?.closeCommonMenu());
        keys.add("AttackA", SystemText.OK);
    }

    protected override void OnShow()
    {
        base.OnShow();
        SystemManager.current.requestSaveAtRest();
    }

    public override void close()
    {
        if (!isOpen) return;
        base.close();
        SystemManager.current.requestSaveAtRest();
    }

    void select(CommonMenuButton offer)
    {
        (selected, isJustChosen) = (offer, !AppInput.isByKeys);
        message.Text = TextTable.getSystem(buttons[(int)offer].Tells);
        message.Rect.SizeDelta = new((Width - 36) * Grid.Pixel, 30 * Grid.Pixel); // the last text has narrowed it
        Widgets.balanceLines(message);
    }

    /// <summary>A press that was let go elsewhere is no click, and the next one counts.</summary>
    protected override void update() => isJustChosen &= AppInput.currentSelected?.Get<ButtonControl>() is { State: ControlState.Pressed };

    void click(ButtonControl button)
    {
        if (AppInput.isByKeys || !isJustChosen) execute(button);
        isJustChosen = false;
    }

    void execute(ButtonControl button)
    {
        if (selected == CommonMenuButton.Food) GUIManager.Instance?.dispFood();
        else if (selected == CommonMenuButton.Sanctuary) SystemManager.current.loadSanctuary();
        else if (selected == CommonMenuButton.Rest) Run(restInBed);
        else if (selected == CommonMenuButton.Hammer) repairBed(button);
        else onAreaJump?.Invoke();
    }

    /// <summary>Some beds are beyond help.</summary>
    static void repairBed(ButtonControl button)
    {
        (button.text, button.SE_ID) = (TextTable.getSystem(SystemText.StillCreaks), SE.hammer);
    }

    /// <summary>A blink, and everybody is as good as new.</summary>
    async Task restInBed()
    {
        if (GUIManager.Instance is not { } screen) return;
        MainCanvas.Interactable = false;
        await screen.reqFadeAsync(false, Lifetime);
        foreach (var player in GameManager.Instance?.players ?? [])
        {
            if (!player.Exists() || player.isDead) continue;
            player.recovery(100);
            player.recoverySkill();
        }
        close();
        screen.reqFade(true);
    }
}
