using static app.gui.GUISortButtons;

namespace app.gui;

/// <summary>The bag at the left, the box in the middle: whatever is clicked goes to the other side.</summary>
public sealed class GUIStorage : GUIScreen
{
    const float ButtonStep = 59, BeforeSorting = 7;

    StorageSide bag = null!, box = null!;
    GUISortButtons sortButtons = null!;
    GUIItemParameters panel = null!;
    KeyButton moveKey = null!, lockKey = null!, discardKey = null!;
    bool isChanged;
    ItemData? lit;

    static GameData game => GameData.current;

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(SystemText.Storage));
        bag = new StorageSide(window, SystemText.Bag, game.inventory.bag, game.bagCapacity, 14, 4, move);
        box = new StorageSide(window, SystemText.Storage, game.storage.items, game.storageCapacity, 206, 5, move);
        sortButtons = new GUISortButtons(refresh, bag.order, box.order);
        for (var kind = SortButtonKind.FilterWeapon; kind <= SortButtonKind.FilterRing; kind++) addButton(window, kind - SortButtonKind.FilterWeapon, kind);
        addButton(window, 5, SortButtonKind.Power);
        addButton(window, 6, SortButtonKind.New);
        panel = Widgets.itemParameters(window, Grid.topLeft(442, 14, 162, 242));
        var keys = KeyRow.add(stage, close);
        discardKey = keys.add("SkillB", SystemText.Discard, () => Run(discard));
        lockKey = keys.add("SkillA", SystemText.Lock, toggleLock);
        moveKey = keys.add("AttackA", SystemText.ToStorage);
        (isChanged, lit) = (false, null);
        refresh();
        focus.onSelected = onSelected;
        if ((bag.first ?? box.first) is { } first) focus.setDefault(first);
    }

    protected override void OnShow()
    {
        base.OnShow();
        SEManager.Instance?.RequestSE(SE.chest);
    }

    public override void close()
    {
        if (isOpen && isChanged) SystemManager.current.requestSave();
        base.close();
    }

    /// <summary>Those that sort stand apart from those that choose.</summary>
    void addButton(SceneObject window, int i, SortButtonKind kind) =>
        sortButtons.add(window, kind, Grid.topLeft(14 + i * ButtonStep + (i < 5 ? 0 : BeforeSorting), 14, ButtonStep - 3, 20));

    void refresh()
    {
        bag.refresh(sortButtons.filter);
        box.refresh(sortButtons.filter);
        sortButtons.refresh();
        if (!isInPanel) lit = AppInput.currentSelected is { } selected ? find(selected) : null;
        show();
    }

    /// <summary>Whoever reads about an effect goes on from the thing that has it.</summary>
    bool isInPanel => AppInput.currentSelected?.IsInside(panel.Object) == true;

    ItemData? find(SceneObject element) => bag.find(element) ?? box.find(element);

    void onSelected(SceneObject element)
    {
        if (isInPanel)
        {
            moveKey.Caption.Text = TextTable.getSystem(SystemText.OK);
            return;
        }
        focus.setDefault(element.Get<Control>()!);
        lit = find(element);
        show();
    }

    void show()
    {
        panel.setParameter(lit, lit == null ? null : GearChange.wear(game.inventory.hero, lit));
        moveKey.Caption.Text = TextTable.getSystem(lit == null ? SystemText.OK : bag.things.Contains(lit) ? SystemText.ToStorage : SystemText.ToBag);
        lockKey.clickable = lit != null;
        discardKey.clickable = lit is { isLocked: false };
    }

    /// <summary>The light stays where it is, so that one thing after another can be put away.</summary>
    void move(ItemData item)
    {
        var (from, to) = bag.things.Contains(item) ? (bag, box) : (box, bag);
        if (to.isFull)
        {
            to.refuse();
            return;
        }
        from.things.Remove(item);
        to.things.Add(item);
        changed();
    }

    void toggleLock()
    {
        lit!.setLocked(!lit.isLocked);
        changed();
    }

    async Task discard()
    {
        var item = lit!;
        bool isAgreed = await question.confirm($"{item.makeName()}\n{TextTable.getMessage(ScenarioMessageId.Discard_Item)}", item.getSprite(), Lifetime);
        if (!isAgreed || item.isLocked || !(bag.things.Remove(item) || box.things.Remove(item))) return;
        lit = null;
        changed();
    }

    void changed()
    {
        isChanged = true;
        refresh();
        if (lit == null && AppInput.isByKeys && (bag.first ?? box.first) is { } first) focus.select(first.Object, true);
    }
}
