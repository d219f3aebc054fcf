namespace app.gui;

/// <summary>The bag: what the hero wears and carries, his foods and materials, and who he is.</summary>
public sealed class GuiInventory : TabScreen
{
    /// <summary>It stays sorted from one opening to the next.</summary>
    readonly BagOrder order = new();

    ItemData? openSkillWeaponA, openSkillWeaponB;
    ButtonControl? letterButton;

    GUIMessageSender letter => field ??= add<GUIMessageSender>(Object.Parent!);

    /// <summary>The page with the gear, while it is the one in sight.</summary>
    internal GearPage? gear => page as GearPage;

    static Player? hero => GameManager.Instance?.primaryPlayer;
    static bool isAtHome => GameManager.Instance is { GameMode: GameMode.Sanctuary };

    protected override (SpriteId Sign, SystemText Name)[] tabs =>
    [
        (InterfaceSprites.bag, SystemText.Gear), (ThingSprites.foods[1], SystemText.Foods), (ThingSprites.materials[3], SystemText.Materials),
        (IconSprites.classes[GameData.current.inventory.hero.classId], SystemText.Status),
    ];

    protected override ScreenPage makePage(int index, ScreenPage.Place place) => index switch
    {
        0 => new GearPage(place, order),
        1 => new FoodPage(place),
        2 => new MaterialPage(place),
        _ => new StatusPage(place),
    };

    protected override void addBeside(SceneObject stage, SceneObject purse)
    {
        ExperienceSign.add(purse, () => Run(explainExperience));
        letterButton = addLetter(stage);
        if (isAtHome) return;
        var home = Widgets.button(stage, TextTable.getSystem(SystemText.GoHome), Grid.bottomLeft(12, 2, 130, 21), InterfaceSprites.home, Inks.Small, 17);
        home.onClicked = () => Run(goHome);
    }

    protected override void OnShow()
    {
        (openSkillWeaponA, openSkillWeaponB) = (hero?.skillWeaponA, hero?.skillWeaponB);
        base.OnShow();
    }

    /// <summary>To the makers, if they have told where they can be reached.</summary>
    ButtonControl? addLetter(SceneObject stage)
    {
        if (World.Services.Settings.ReportHook == null || SystemManager.current.isTutorial) return null;
        var button = Widgets.button(stage, TextTable.getSystem(SystemText.Letter), Grid.bottomLeft(isAtHome ? 12 : 148, 2, 110, 21), size: Inks.Small);
        button.onClicked = letter.open;
        return button;
    }

    protected override void update()
    {
        letterButton?.clickable = GUIMessageSender.isAvailable;
        if (AppInput.Instance is { isPause: true }) close();
    }

    public override void close()
    {
        if (!isOpen) return;
        base.close();
        GameManager.Instance?.onBagSeen();
        if (hero?.skillWeaponA != openSkillWeaponA) hero!.skillChargeA.clear();
        if (hero?.skillWeaponB != openSkillWeaponB) hero!.skillChargeB.clear();
        SystemManager.current.requestSaveAtRest();
    }

    Task explainExperience() => question.tell(TextTable.getMessage(ScenarioMessageId.EXP_UP), Assets.Get(IconSprites.experience[1]), Lifetime);

    /// <summary>Whoever has won the place would lose that if he only left it.</summary>
    public async Task goHome()
    {
        if (GameManager.Instance is { isWon: true } or { Dungeon.isWon: true })
        {
            close();
            GUIManager.Instance!.stageCleared();
            return;
        }
        if (!await question.confirm(TextTable.getMessage(ScenarioMessageId.Go_Home), Assets.Get(InterfaceSprites.home), Lifetime)) return;
        GameManager.Instance?.takeLoot();
        SystemManager.current.loadSanctuaryWithAd();
        close();
    }
}
