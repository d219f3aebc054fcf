namespace app.gui;

/// <summary>Gear: at the left the hero and what he wears, in the middle what he carries, at the right the thing that is lit or held.</summary>
sealed partial class GearPage : ScreenPage
{
    const int Columns = 4;
    const float Held = 0.4f, SlotStep = 42;

    /// <summary>As they stand beside the hero, three in a row.</summary>
    static readonly EquipSlot[] places =
    [
        EquipSlot.WeaponA, EquipSlot.WeaponB, EquipSlot.Helm, EquipSlot.SkillWeaponA, EquipSlot.SkillWeaponB, EquipSlot.Armor, EquipSlot.AccA, EquipSlot.AccB,
        EquipSlot.Boots,
    ];

    static readonly GUISortButtons.SortButtonKind[] sorts =
        [GUISortButtons.SortButtonKind.New, GUISortButtons.SortButtonKind.Power, GUISortButtons.SortButtonKind.Rarity];

    readonly SceneObject page;
    readonly TabScreen screen;
    readonly MenuFocusTracker focus;
    readonly GUIMessageBox question;
    readonly BagOrder order;
    readonly CharacterData record;
    readonly InventoryData inventory = GameData.current.inventory;
    readonly GearSelection selection;

    readonly GUIPlayerDisp disp;
    readonly GuiItem[] equipment = new GuiItem[(int)EquipSlot.AccC];
    readonly Label[] changes = new Label[(int)EquipSlot.AccC];
    readonly GUIPlayerParam param;
    readonly GUISortButtons sortButtons;
    readonly LongList list;
    readonly Figures capacity;
    readonly GUIItemParameters itemParams;
    readonly KeyButton submitKey, trushBoxButton;
    readonly LockKey lockButton;
    readonly KeyRow keyRow;

    readonly List<Plate> controls = [];

    GuiItem? lit;

    /// <summary>What the panel tells of: this can be locked and discarded.</summary>
    ItemData? shown;

    /// <summary>What comes of wearing that, and where; none if he wears it or can't.</summary>
    GearChange? change;

    /// <summary>What agreeing does with it, unless the light is elsewhere.</summary>
    SystemText whatFollows;

    public GearPage(Place place, BagOrder order)
    {
        (screen, page, var keys, focus, question) = place;
        this.order = order;
        var hero = GameManager.Instance!.primaryPlayer!;
        (record, selection) = (hero.characterData, new GearSelection(hero, inventory));

        addGround();
        disp = addFigure();
        var slots = Widgets.region(page, Grid.topLeft(110, 15, 3 * SlotStep, 3 * SlotStep)).Object;
        for (int i = 0; i < places.Length; i++) addSlot(slots, places[i], i % 3 * SlotStep, i / 3 * SlotStep);
        hideCharm();
        addName();
        param = GUIPlayerParam.add(page, record, 14, 168);
        sortButtons = new GUISortButtons(showSorted, order);
        var row = Widgets.region(page, Grid.topLeft(246, 14, 186, 20)).Object;
        for (int i = 0; i < sorts.Length; i++) sortButtons.add(row, sorts[i], Grid.topLeft(i * 63, 0, 60, 20));
        list = Widgets.longList(page, Grid.topLeft(246, 40, 186, 200), Widgets.gearCell, fill, new(42), Columns);
        capacity = Widgets.figures(page, "", Grid.topLeft(246, 245, 186, 11), TextAlign.Right);
        Widgets.label(page, TextTable.getSystem(SystemText.Bag), Grid.topLeft(250, 244, 120, 13), Inks.Small).Color = Inks.quiet;
        itemParams = Widgets.itemParameters(page, Grid.topLeft(442, 14, 162, 242));
        trushBoxButton = keys.add("SkillB", SystemText.Discard, () => place.screen.Run(discard));
        lockButton = new LockKey(keys, onLockButtonClicked);
        submitKey = keys.add("AttackA", SystemText.OK, onSubmitClicked, true);
        submitKey.EachFrame(() => keys.nameSubmit(submitKey, whatFollows));
        keyRow = keys;

        order.applySort();
        refresh();
        focus.onSelected = onSelected;
        chooseFirst();
    }

    /// <summary>
    /// The latest find that is better than what he wears, or else the first in the list that is no worse. Where there is none, hasty presses mustn't
    /// change anything.
    /// </summary>
    void chooseFirst()
    {
        var best = inventory.bag.FindLast(item => worth(item) > 0) ?? order.items.MaxBy(worth);
        focus.setDefault(best == null || worth(best) < 0 ? sortButtons.quietOne : list.reveal(order.items.IndexOf(best))!.Get<GuiItem>()!.Button);

        int worth(ItemData item) => Math.Sign(GearChange.gainOf(record, item));
    }

    /// <summary>Shows everything as it is now.</summary>
    void refresh()
    {
        order.follow();
        list.show(order.items.Count);
        if (lit is { IsShown: false }) lit = AppInput.currentSelected?.Get<GuiItem>(); // its row has gone, and with it the thing
        for (int i = 0; i < equipment.Length; i++) fill(equipment[i], (EquipSlot)i);
        sortButtons.refresh();
        confineKeys();
        capacity.Text = $"{inventory.bag.Count}/{GameData.current.bagCapacity}";
        showChosen();
    }

    void showSorted()
    {
        if (list.indexOf(lit?.Object) >= 0) lit = null; // another thing comes to its place
        refresh();
        list.reveal(0);
    }

    /// <summary>While something is held, the keys go only to the slots that take it, and to what it can do.</summary>
    void confineKeys()
    {
        bool isConfined = AppInput.isByKeys && selection.mode == InventoryMode.Equip;
        controls.Clear();
        screen.Object.GetAllBelow(controls);
        foreach (var control in controls)
        {
            int slot = Array.FindIndex(equipment, cell => cell.Button == control);
            control.CanBeSelected = !isConfined || slot >= 0 && selection.isTarget((EquipSlot)slot) || control.Object.IsInside(itemParams.Object);
        }
    }

    /// <summary>A row of the list. While something is held, the others don't light up: the panel goes on telling of what is held.</summary>
    void fill(PooledObject row, int index)
    {
        var cell = (GuiItem)row;
        var item = order.items[index];
        cell.initialize(item, onItemClicked);
        cell.setCursor(item == selection.bagItem);
        if (item == selection.bagItem) cell.Icon.Alpha = Held;
        (cell.Button.CanBeSelected, cell.Button.IsChosenByPointing) = (true, selection.bagItem == null || item == selection.bagItem);
    }

    void fill(GuiItem cell, EquipSlot slot)
    {
        cell.initialize(record.getEquipment(slot), onSlotClicked);
        if (!GearSlots.isOpen(slot)) cell.hide(onSlotClicked);
        bool isTarget = selection.isTarget(slot);
        cell.setCursor(isTarget || selection.slot == slot);
        changes[(int)slot].Text = "";
        if (!isTarget || selection.bagItem is not { isNotAccessory: true } held) return;
        Comparison.show(changes[(int)slot], GearChange.whenWorn(record, slot, held).gain);
        cell.ForgeCount.Text = "";
    }

    /// <summary>What is held, and what it would change where the light is; or else what the light is on.</summary>
    void showChosen()
    {
        var slot = lit != null && Array.IndexOf(equipment, lit) is >= 0 and var place ? (EquipSlot)place : (EquipSlot?)null;
        shown = selection.bagItem ?? (slot is { } worn ? record.getEquipment(worn) : lit?.data);
        change = null;
        if (shown == null) itemParams.setText(slot is { } empty ? whatFor(empty) : "");
        else if (shown.hasFlag(ItemFlag.Sealed)) itemParams.setText(TextTable.getMessage(ScenarioMessageId.Sealed));
        else
        {
            if (!record.isEquipped(shown))
                change = slot is { } target && selection.isTarget(target) ? GearChange.whenWorn(record, target, shown) : GearChange.whenWorn(record, shown);
            itemParams.setParameter(shown, change);
        }
        if (change == null) param.setDefault();
        else param.setItem(change);
        lockButton.show(shown);
        trushBoxButton.clickable = !isGuided && shown is { isLocked: false };
        keyRow.back = isHolding ? back : null;
        bool isWorn = record.isEquipped(shown);
        whatFollows = isWorn ? SystemText.TakeOff : change != null ? SystemText.Wear : SystemText.OK;
    }

    /// <summary>A closed slot tells where it is opened, an open one what goes into it.</summary>
    string whatFor(EquipSlot empty) =>
        !GearSlots.isOpen(empty)
            ? $"{TextTable.getCommonItem(ShopUpgradeKind.Skill, TextTable.name)}\n{TextTable.getCommonItem(ShopUpgradeKind.Skill, TextTable.description)}"
        : empty is EquipSlot.SkillWeaponA or EquipSlot.SkillWeaponB ? TextTable.getSystem(SystemText.SkillSlot)
        : empty == EquipSlot.AccA && !inventory.bag.Exists(static item => item.slot == ItemSlot.AccessoryA) ? TextTable.getSystem(SystemText.NoRings)
        : $"{TextTable.getSystem(SystemText.Weapon + (int)GearSlots.kindOf(empty))}\n{TextTable.getSystem(SystemText.EmptyEffect)}";

    void onSelected(SceneObject element)
    {
        if (element.Get<GuiItem>() is { } cell)
        {
            lit = cell;
            focus.setDefault(cell.Button); // whoever reads about an effect comes back to it
            if (AppInput.isByKeys && isHolding && !cell.Cursor.Enabled)
            {
                selection.deselect(); // the keys have gone on to what neither is held nor takes it
                refresh();
            }
            showChosen();
        }
        else if (shown == null) // what an empty slot is for is told only there
        {
            lit = null;
            showChosen();
        }
    }
}
