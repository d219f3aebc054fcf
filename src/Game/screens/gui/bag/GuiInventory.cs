namespace app.gui;

/// <summary>The bag: what the hero wears and carries, his foods and materials, and who he is.</summary>
public sealed class GuiInventory : TabScreen
{
    const float WayStep = 116;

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
        if (isAtHome || SystemManager.current is { isTutorial: true, isTutorialLoadFromTitle: true }) return;
        addWay(0, SystemText.GoHome, InterfaceSprites.home, goHome);
        if (GUIManager.canQuitDungeon) addWay(1, SystemText.WorldMap, InterfaceSprites.map, goToMap);

        void addWay(int column, SystemText name, SpriteId sign, Func<Task> go) =>
            Widgets.button(stage, TextTable.getSystem(name), Grid.bottomLeft(12 + column * WayStep, 2, WayStep - 4, 21), sign, Inks.Small, 17).onClicked = () => Run(go);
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
        int ways = isAtHome ? 0 : GUIManager.canQuitDungeon ? 2 : 1;
        var button = Widgets.button(stage, TextTable.getSystem(SystemText.Letter), Grid.bottomLeft(12 + ways * WayStep, 2, 100, 21), size: Inks.Small);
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

    public Task goHome() => leave(ScenarioMessageId.Go_Home, InterfaceSprites.home, SystemManager.current.loadSanctuaryWithAd);
    Task goToMap() => leave(ScenarioMessageId.Go_Map, InterfaceSprites.map, GUIManager.Instance!.quitDungeon);

    /// <summary>Whoever has won the place would lose that if he only left it.</summary>
    async Task leave(ScenarioMessageId words, SpriteId sign, Action go)
    {
        if (GameManager.Instance is { isWon: true } or { Dungeon.isWon: true })
        {
            close();
            GUIManager.Instance!.stageCleared();
            return;
        }
        if (!await question.confirm(TextTable.getMessage(words), Assets.Get(sign), Lifetime)) return;
        GameManager.Instance?.takeLoot();
        go();
        close();
    }
}
