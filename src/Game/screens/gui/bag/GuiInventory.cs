/*
 * Builds the bag's window with four tabs and a row of buttons beside them, and settles at closing
 * what was tried on meanwhile. OnShow notes the hero's skill weapons and hp; close holds the hero
 * against these notes, then asks for a save. The ways home and to the map both run through leave,
 * which asks first and then shuts the window itself.
 */
namespace app.gui;

/// <summary>The bag: what the hero wears and carries, his foods and materials, and who he is.</summary>
public sealed class GuiInventory : TabScreen
{
    /// <summary>It stays sorted from one opening to the next.</summary>
    readonly BagOrder order = new();

    ItemData? openSkillWeaponA, openSkillWeaponB;
    int openLife;
    ButtonControl? sendMessageButton;
    int shownLanguage;

    GUISetting settings => field ??= add<GUISetting>(Object.Parent!);
    GUIMessageSender MessageSender => field ??= add<GUIMessageSender>(Object.Parent!);

    /// <summary>The page with the gear, while it is the one in sight.</summary>
    internal GearPage? gear => page as GearPage;

    static Player? hero => GameManager.Instance?.primaryPlayer;
    static bool isAtHome => GameManager.Instance is { GameMode: GameMode.Sanctuary };

    protected override (SpriteId Sign, SystemText Name)[] tabs =>
    [
        (InterfaceSprites.bag, SystemText.Gear), (ThingSprites.foods[1], SystemText.Foods), (ThingSprites.materials[3], SystemText.Materials),
        (IconSprites.classes[GameData.current.inventory.hero.classId], SystemText.Status),
    ];

    /// <summary>
    /// The index follows the order of tabs, so both must change together; the last arm also takes
    /// any other number.
    /// </summary>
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
        shownLanguage = TextTable.language;
        var row = Widgets.region(stage, Grid.bottomLeft(12, 2, Widgets.LeftOfPanel, 21));
        float left = 0;
        // Away from home, only both tutorial flags together take these ways off the row; with just
        // the first one they are still offered, but the row ends before the settings.
        if (!isAtHome && SystemManager.current is not { isTutorial: true, isTutorialLoadFromTitle: true })
        {
            addWay(TextTable.getSystem(SystemText.GoHome), 88, InterfaceSprites.home, () => Run(goHome));
            if (GUIManager.canQuitDungeon) addWay(TextTable.getSystem(SystemText.WorldMap), 112, InterfaceSprites.map, () => Run(goToMap));
        }
        if (SystemManager.current.isTutorial) return;
        addWay("", 26, InterfaceSprites.settings, settings.open);
        sendMessageButton = World.Services.Settings.ReportHook == null ? null // to the makers, if they have told where they can be reached
            : addWay(TextTable.getSystem(SystemText.Letter), 76, null, MessageSender.open);

        // Each button moves left on by its width and 4 more: with both ways shown, the settings
        // stand at 88 + 4 + 112 + 4 = 208 and the letter at 238. The first button made becomes the
        // row's Entry.
        ButtonControl addWay(string name, float width, SpriteId? sign, Action go)
        {
            var button = Widgets.button(row.Object, name, Grid.bottomLeft(left, 0, width, 21), sign, Inks.Small, 17);
            button.onClicked = go;
            row.Entry ??= button.Object;
            left += width + 4;
            return button;
        }
    }

    /// <summary>
    /// Without a hero the notes are null, null and 0; close then sets no hp, and null against null
    /// leaves the charges alone.
    /// </summary>
    protected override void OnShow()
    {
        (openSkillWeaponA, openSkillWeaponB, openLife) = (hero?.skillWeaponA, hero?.skillWeaponB, hero?.hp ?? 0);
        base.OnShow();
    }

    protected override void update()
    {
        sendMessageButton?.clickable = GUIMessageSender.isAvailable;
        if (shownLanguage != TextTable.language) rebuild();
        if (AppInput.Instance is { isPause: true, isCancel: false }) close(); // Escape is both, and may only let go what is held
    }

    public override void close()
    {
        if (!isOpen) return;
        base.close();
        GameManager.Instance?.onBagSeen();
        // Opened with 80 hp and shut with a maxHP of 60, he gets 60; with a maxHP of 100 he gets
        // 80 again.
        hero?.setHP(Math.Min(openLife, hero.maxHP)); // armour that he only tried on has cost him nothing
        // A weapon that was taken off and put back before closing keeps its charge; another one in
        // its slot, or none, clears it.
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
        // A no ends it here, with the loot not taken and the bag still open.
        if (!await question.confirm(GUIPause.ask(words), Assets.Get(sign), Lifetime)) return;
        GameManager.Instance?.takeLoot();
        go();
        close();
    }
}
