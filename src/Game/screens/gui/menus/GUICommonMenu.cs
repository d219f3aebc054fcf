namespace app.gui;

/// <summary>The small menu of beds, altars and fires. The game is saved when it opens and when it closes.</summary>
public sealed class GUICommonMenu : GUIScreen
{
    const float Width = 252, First = 26, Step = 38;

    static readonly (SpriteId Sign, SystemText Name)[] buttons =
    [
        (ThingSprites.instantItems[0], SystemText.Rest), (ThingSprites.foods[1], SystemText.Meal), (ThingSprites.portals[3], SystemText.ToNextArea),
        (InterfaceSprites.home, SystemText.ToSanctuary), (InterfaceSprites.map, SystemText.WorldMap),
        (InterfaceSprites.hammer, SystemText.Hammer),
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

    public CommonMenuKind menuType { get; private set; }

    /// <summary>Leads on from here.</summary>
    public Action? onAreaJump { get; set; }

    public void setup(CommonMenuKind kind) => menuType = kind;

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var (name, offers) = places[(int)menuType];
        var window = Widgets.window(layout, Grid.middle(0, 0, Width, First + offers.Length * Step + 10), TextTable.getSystem(name));
        for (int i = 0; i < offers.Length; i++)
        {
            var offer = offers[i];
            var (sign, text) = buttons[(int)offer];
            var button = Widgets.button(window, TextTable.getSystem(text), Grid.top(0, First + i * Step, Width - 36, 34), sign, 11, 22);
            button.onClicked = () => execute(offer, button);
        }
        var keys = KeyRow.add(layout, back);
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

    /// <summary>Nobody walks off while it is dark.</summary>
    protected override void back()
    {
        if (group.Interactable) GUIManager.Instance?.closeCommonMenu();
    }

    void execute(CommonMenuButton chosen, ButtonControl button)
    {
        if (chosen == CommonMenuButton.Food) GUIManager.Instance?.dispFood();
        else if (chosen == CommonMenuButton.Sanctuary) SystemManager.current.loadSanctuary();
        else if (chosen == CommonMenuButton.Rest) Run(rest);
        else if (chosen == CommonMenuButton.Hammer) mend(button);
        else onAreaJump?.Invoke();
    }

    /// <summary>Some beds are beyond help.</summary>
    static void mend(ButtonControl button)
    {
        (button.text, button.sound) = (TextTable.getSystem(SystemText.StillCreaks), SE.hammer);
    }

    /// <summary>A blink, and everybody is as good as new.</summary>
    async Task rest()
    {
        if (GUIManager.Instance is not { } screen) return;
        group.Interactable = false;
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
