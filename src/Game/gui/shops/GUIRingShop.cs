/*
 * Lets the player pick a ring, then one of its steps, and pay for it. The choice runs down a
 * chain: refresh() fills rings, whose onChosen is open(); that fills steps, whose onChosen is
 * show(); and that sets shown, the detail, the price, the button and the speech. confirm() builds
 * the step in shown and then calls refresh() again, since a BuildSkill keeps the level it was made
 * with.
 */
namespace app.gui;

/// <summary>Maren raises the effects of rings and charms, worn or not, and adds new ones. All that a ring could become stands in one list.</summary>
public sealed class GUIRingShop : GUIScreen
{
    const float Step = 29;
    static readonly Vector4 gray = new(0.5f, 0.5f, 0.5f, 1);

    PickList<ItemData> rings = null!;
    PickList<BuildSkill> steps = null!;
    LongList ringList = null!, stepList = null!;
    BuildDetail detail = null!;
    Label speech = null!;
    ButtonControl execute = null!;
    Figures price = null!;
    /// <summary>
    /// The step in the detail, and the one that confirm() builds. It outlasts a refill of the lists
    /// so that show() can find what follows it.
    /// </summary>
    BuildSkill? shown;

    static GameData game => SystemManager.gameData;
    static CharacterData hero => game.inventory.hero;

    GUIMessageBox question => field ??= add<GUIMessageBox>(Object.Parent!);

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        Widgets.dusk(layout);
        var stage = Widgets.stage(layout);
        var window = Widgets.window(stage, Grid.topLeft(12, 24, 616, 270), TextTable.getSystem(SystemText.Ring));
        GUIGem.addPurse(stage);
        speech = ShopKeeper.add(window, NPCId.RingShop, NPCName.Maren);
        detail = new BuildDetail(window, Grid.topLeft(418, 14, 186, 202));
        execute = Widgets.button(window, TextTable.getSystem(SystemText.UpgradeEffect), Grid.topLeft(418, 222, 186, 34), InterfaceSprites.gem, 11);
        execute.onClicked = () => Run(confirm);
        price = Widgets.figures(execute.Object, "", Grid.fill(12), TextAlign.Right);
        ringList = Widgets.longList(window, Grid.topLeft(152, 14, 92, 242), static () => Widgets.cell(null, Grid.topLeft(0, 0, 38, 38)).Object, fill, new(42), 2, 5);
        stepList = Widgets.longList(window, Grid.topLeft(250, 14, 162, 242), static () => Widgets.listRow(148, Step - 2), fillStep, new(0, Step), margin: 3);
        steps = new PickList<BuildSkill>(stepList, focus, execute) { onChosen = show, onRefused = () => Widgets.refuse(speech) };
        rings = new PickList<ItemData>(ringList, focus) { onChosen = open };
        focus.onSelected = element =>
        {
            rings.onSelected(element);
            steps.onSelected(element);
        };
        var keys = KeyRow.add(stage);
        keys.add("AttackB", SystemText.Close, back, true);
        keys.add("AttackA", SystemText.OK);
        // Forgotten before refresh(), or show() could look for the step of an earlier visit.
        shown = null;
        refresh();
        if (rings.first is { } first) focus.setDefault(first);
    }

    protected override void OnShow()
    {
        base.OnShow();
        SEManager.Instance?.RequestSE(SE.boxOpens);
    }

    public override void close()
    {
        // Without this a second call would save and sound again.
        if (!isOpen) return;
        base.close();
        SystemManager.current.requestSave();
        SEManager.Instance?.RequestSE(SE.shopCloses);
    }

    /// <summary>From the button to the steps, from there to the rings, and then out.</summary>
    protected override void back()
    {
        if (steps.back()) return;
        // With the keys, the selection goes from a step to the chosen ring first; otherwise this
        // stop is left out.
        if (AppInput.isByKeys && stepList.indexOf(AppInput.currentSelected) >= 0) focus.select(ringList.reveal(rings.items.IndexOf(rings.chosen!)), true);
        else if (!rings.back()) close();
    }

    /// <summary>What lies in the bag, then what the hero wears.</summary>
    void refresh()
    {
        rings.items.Clear();
        rings.items.AddRange(game.inventory.bag.Where(static item => !item.isNotAccessory));
        foreach (var slot in new[] { EquipSlot.AccA, EquipSlot.AccB }) if (hero.getEquipment(slot) is { } worn) rings.items.Add(worn);
        rings.refresh();
    }

    void fill(PooledObject row, int index)
    {
        var cell = (GuiItem)row;
        var item = rings.prepare(row, index);
        cell.initialize(item, clicked => onRingClicked(clicked.data!));
        cell.setEquip(hero.isEquipped(item));
        cell.setCursor(item == rings.held);
        var build = new GUIAccessoryBuild(item);
        // White means that something can be built, gray that each effect it has is at the top, and
        // the last colour that gems or materials are missing for one it has. A ring without
        // effects whose first can't be paid is gray too, as isMaxLevel looks only at effects
        // already there.
        cell.color = build.enablebuild ? Vector4.One : build.isMaxLevel ? gray : Inks.worse;
    }

    void fillStep(PooledObject row, int index)
    {
        var step = steps.prepare(row, index);
        var line = (ListRow)row;
        // An effect at level 2 reads 2/4, one that the ring doesn't have yet a plus.
        string level = step.level > 0 ? $"{step.level}/{BuildSkill.TopLevel}" : "+";
        line.initialize(BuildDetail.iconOf(step), BuildDetail.nameOf(step), level, () => steps.onClicked(step),
            color: step.enablebuild ? Vector4.One : step.error == BuildError.MaxLevel ? Inks.off : Inks.worse);
    }

    void onRingClicked(ItemData item)
    {
        rings.onClicked(item);
        if (AppInput.isByKeys) focus.select(stepList.reveal(0), true);
    }

    void open(ItemData? item)
    {
        steps.items.Clear();
        // With three slots and one effect, the step of that effect comes first, then one for each
        // effect it lacks; the third slot is locked and adds nothing.
        if (item != null) steps.items.AddRange(new GUIAccessoryBuild(item).slots.SelectMany(static slot => slot.skills));
        steps.refresh();
    }

    /// <summary>Until one is chosen, the first of the ring, or what the last one has led to.</summary>
    void show(BuildSkill? step)
    {
        // After a build the list holds a new record with the same item and skillID, one level
        // higher, and that one is taken up. If shown is null, no item matches and the first step
        // is used.
        shown = step ?? steps.items.Find(next => next.item == shown?.item && next.skillID == shown.skillID) ?? steps.items.FirstOrDefault();
        detail.show(shown);
        execute.clickable = shown is { enablebuild: true };
        execute.text = TextTable.getSystem(shown is { level: 0 } ? SystemText.AppendEffect : SystemText.UpgradeEffect);
        price.Text = shown == null ? "" : shown.error == BuildError.MaxLevel ? "---" : $"{shown.price}";
        // A flag test, since gems and materials can be missing together.
        price.Color = shown != null && shown.error.HasFlag(BuildError.Gem) ? Inks.worse : Vector4.One;
        // Goes by step and not by shown: as long as none is chosen, the greeting is said although
        // the detail already shows one.
        ShopKeeper.say(speech, step?.error switch
        {
            null => ScenarioMessageId.Ring_Shop_00,
            BuildError.None => step.level == 0 ? ScenarioMessageId.Ring_Shop_Append : ScenarioMessageId.Ring_Shop_Confirm,
            BuildError.Gem => ScenarioMessageId.Ring_Shop_Gem_Shortage,
            BuildError.Material => ScenarioMessageId.Ring_Shop_Material_Shortage,
            BuildError.GemMat => ScenarioMessageId.Ring_Shop_Gem_Material_Shortage,
            _ => ScenarioMessageId.Ring_Shop_MaxLevel,
        });
    }

    async Task confirm()
    {
        // Held on to, because shown can change with the refresh() below. It isn't null here: the
        // button is clickable only with a step that can be built.
        var step = shown!;
        (question.text, question.picture) = ($"{BuildDetail.nameOf(step)}\n{TextTable.getMessage(ScenarioMessageId.Shop_Build_Confirm)}", BuildDetail.signOf(step));
        question.buttonYes.text = $"{execute.text} {step.price}";
        // build() checks gems, materials and level once more and takes nothing if one doesn't fit,
        // so the save and the sound follow only a real change.
        if (await question.showYesNo(Lifetime) == MessageBoxResult.Yes && step.build())
        {
            SystemManager.current.requestSave();
            SEManager.Instance?.RequestSE(SE.hammer);
        }
        await question.closeAsync(Lifetime);
        refresh();
        // Looked up by skillID and after the refresh: the records are new, and an added effect has
        // moved from the candidates to a slot of its own.
        if (AppInput.isByKeys) focus.select(stepList.reveal(steps.items.FindIndex(next => next.skillID == step.skillID)), true);
    }
}
