namespace app.gui;

/// <summary>
/// Where the effects of gear are raised: whose work it is, the gear, all that the chosen piece could become, and what that takes.
/// </summary>
public abstract class EffectShop : GUIScreen
{
    const float Step = 34, RowWidth = 142, AroundName = 54;

    PickList<ItemData> gear = null!;
    PickList<EffectStep> steps = null!;
    LongList gearList = null!, stepList = null!;
    EffectDetail detail = null!;
    Label storeMessage = null!;
    ButtonControl executeButton = null!;
    Figures price = null!;
    EffectStep? currentSkill;

    protected static InventoryData inventory => GameData.current.inventory;
    protected static CharacterData hero => inventory.hero;

    /// <summary>For a screen below it that shows the same gear; once.</summary>
    public Action? onClose { get; set; }

    protected override bool isLarge => true;

    protected abstract SystemText title { get; }
    protected abstract (NPCId Who, NPCName Name) keeper { get; }

    /// <summary>What can be worked on, worn or not.</summary>
    protected abstract IEnumerable<ItemData> goods { get; }

    protected abstract IEnumerable<EffectStep> stepsOf(ItemData item);

    /// <summary>Gear for which something is missing.</summary>
    protected virtual Vector4 tooDear => Inks.worse;

    /// <summary>What he says to somebody who has nothing to work on.</summary>
    protected virtual SystemText noGoods => SystemText.NoGoods;

    /// <summary>Without a step: his greeting.</summary>
    protected abstract ScenarioMessageId answer(EffectStep? step);
    protected virtual string greeting => TextTable.getMessage(answer(null));

    /// <summary>The room that is kept free below the gear, and what stands there for the chosen piece.</summary>
    protected virtual float foot => 0;
    protected virtual void buildFoot(SceneObject window, Rect rect) { }
    protected virtual void showFoot(ItemData? item) { }

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(title));
        GUIGem.addPurse(stage);
        storeMessage = ShopKeeper.add(window, keeper.Who, keeper.Name);
        detail = new EffectDetail(window, Grid.topLeft(418, 14, 186, 202));
        executeButton = Widgets.button(window, TextTable.getSystem(SystemText.UpgradeEffect), Grid.topLeft(418, 222, 186, 34), InterfaceSprites.gem, 11);
        executeButton.onClicked = () => Run(confirm);
        price = Widgets.figures(executeButton.Object, "", Grid.fill(12), TextAlign.Right);
        buildFoot(window, Grid.topLeft(152, 260 - foot, 98, foot - 4));
        gearList = Widgets.longList(window, Grid.topLeft(152, 14, 98, 242 - foot), Widgets.gearCell, fill, new(42), 2, 4);
        stepList = Widgets.longList(window, Grid.topLeft(256, 14, 156, 242), static () => Widgets.listRow(RowWidth, Step - 2), fillStep, new(0, Step),
            margin: 3, empty: null);
        steps = new PickList<EffectStep>(stepList, focus, executeButton) { onChosen = showSkillInfo, onRefused = () => Widgets.refuse(storeMessage) };
        gear = new PickList<ItemData>(gearList, focus) { onChosen = open };
        var keys = KeyRow.add(stage, close);
        focus.onSelected = element =>
        {
            gear.onSelected(element);
            steps.onSelected(element);
            bool isLitByKeys = AppInput.isByKeys && World.Interface.IsMouseAtRest; // a mouse lights them before its first click, too
            keys.back = isLitByKeys && (element == executeButton.Object || stepList.indexOf(element) >= 0) ? stepBack : null;
        };
        keys.add("AttackA", SystemText.OK);
        keys.mainButton = executeButton;
        currentSkill = null;
        refresh();
        if ((gear.reveal(gear.items.FindIndex(hero.isEquipped)) ?? gear.firstButton) is { } first) focus.setDefault(first);
        else showNothing();
    }

    /// <summary>One wide list that says so, in place of three empty wells.</summary>
    void showNothing()
    {
        detail.well.Active = executeButton.Object.Active = stepList.Object.Parent!.Active = false;
        gearList.Object.Parent!.Get<Rect>()!.SizeDelta = new Vector2(452, 242) * Grid.Pixel;
    }

    protected override void OnShow()
    {
        base.OnShow();
        SEManager.Instance?.RequestSE(SE.boxOpens);
    }

    protected override SoundId leavingSound => SE.shopCloses;

    public override void close()
    {
        if (!isOpen) return;
        base.close();
        SystemManager.current.requestSave();
        SEManager.Instance?.RequestSE(SE.shopCloses);
        var then = onClose;
        onClose = null;
        then?.Invoke();
    }

    /// <summary>By keys from the button to the steps, and from there to the gear.</summary>
    void stepBack() => focus.select(AppInput.currentSelected == executeButton.Object
        ? stepList.reveal(steps.items.IndexOf(currentSkill!)) : gearList.reveal(gear.items.IndexOf(gear.chosen!)), true);

    void refresh()
    {
        gear.items.Clear();
        gear.items.AddRange(goods);
        gear.refresh();
    }

    void fill(PooledObject row, int index)
    {
        var cell = (GuiItem)row;
        var item = gear.itemFor(row, index);
        cell.initialize(item, clicked => onGearClicked(clicked.data!));
        cell.setEquip(hero.isEquipped(item));
        cell.setCursor(item == gear.chosen);
        var next = stepsOf(item).ToArray();
        cell.color = next.Any(static step => step.enablebuild) ? Vector4.One
            : next.All(static step => step.level == 0 || step.error == BuildError.MaxLevel) ? GuiItem.gray : tooDear;
    }

    void fillStep(PooledObject row, int index)
    {
        var step = steps.itemFor(row, index);
        var line = (ListRow)row;
        string level = step.level > 0 ? $"{step.level}/{step.topLevel}" : "+";
        line.initialize(step.icon, step.name, level, () => steps.onClicked(step),
            color: step.enablebuild ? Vector4.One : step.error == BuildError.MaxLevel ? Inks.off : Inks.worse);
        Widgets.shrinkToFit(line.Button.Labels[0], (RowWidth - AroundName) * Grid.Pixel - line.Count.Width, Inks.Body);
    }

    void onGearClicked(ItemData item)
    {
        gear.onClicked(item);
        if (AppInput.isByKeys) focus.select(stepList.reveal(0), true);
    }

    /// <summary>The piece keeps its corners while he is at its steps: another one may look just like it.</summary>
    void open(ItemData? item)
    {
        for (int i = 0; i < gear.items.Count; i++) (gearList.find(i) as GuiItem)?.setCursor(gear.items[i] == item);
        steps.items.Clear();
        if (item != null) steps.items.AddRange(stepsOf(item));
        stepList.Object.Get<Region>()!.About = gearList.find(gear.items.IndexOf(item!))?.Object;
        steps.refresh();
        showFoot(item);
    }

    /// <summary>Until one is chosen, the first of the gear, or what the last one has led to.</summary>
    void showSkillInfo(EffectStep? step)
    {
        currentSkill = step ?? steps.items.Find(next => next.item == currentSkill?.item && next.skillID == currentSkill.skillID) ?? steps.items.FirstOrDefault();
        detail.show(currentSkill);
        executeButton.clickable = currentSkill is { enablebuild: true };
        executeButton.text = TextTable.getSystem(currentSkill is { level: 0 } ? SystemText.AppendEffect : SystemText.UpgradeEffect);
        price.Text = currentSkill == null ? "" : currentSkill.error == BuildError.MaxLevel ? "---" : $"{currentSkill.price}";
        price.Color = currentSkill != null && currentSkill.error.HasFlag(BuildError.Gem) ? Inks.worse : Vector4.One;
        ShopKeeper.say(storeMessage, gear.items.Count == 0 ? TextTable.getSystem(noGoods) : step == null ? greeting : TextTable.getMessage(answer(step)));
    }

    async Task confirm()
    {
        var step = currentSkill!;
        question.text = $"{step.name}\n{step.text}\n{TextTable.getMessage(ScenarioMessageId.Shop_Build_Confirm)}";
        question.picture = Assets.Get(step.icon);
        question.setPrice(executeButton.text, $"{step.price}", InterfaceSprites.gem);
        foreach (var (id, count) in step.materials) question.addMaterial(id, count);
        bool isBuilt = await question.showYesNo(Lifetime) == MessageBoxResult.Yes && step.build();
        if (isBuilt)
        {
            if (hero.isEquipped(step.item)) GameManager.Instance?.primaryPlayer?.onEquipmentChanged();
            SystemManager.current.requestSave();
        }
        await question.closeAsync(Lifetime);
        refresh();
        var row = stepList.reveal(steps.items.FindIndex(next => next.skillID == step.skillID));
        if (AppInput.isByKeys) focus.select(row, true);
        if (isBuilt) celebrate(row);
    }

    /// <summary>The step is done; its row tells what comes next.</summary>
    protected virtual void celebrate(SceneObject? row) => SEManager.Instance?.RequestSE(SE.hammer);
}
