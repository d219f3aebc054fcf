using static app.gui.GUISortButtons;

namespace app.gui;

/// <summary>The bag at the left, the box in the middle: whatever is clicked goes to the other side.</summary>
public sealed class GUIStorage : GUIScreen
{
    const float ButtonStep = 59, BeforeSorting = 7;
    const int OpeningFrames = 18;

    StorageSide bagSide = null!, storageSide = null!;
    GUISortButtons sortButtons = null!;
    GUIItemParameters parameters = null!;
    KeyButton moveKey = null!, trashBox = null!;
    LockKey lockButton = null!;
    bool isChanged;
    long openedAt; // in steps
    ItemData? lit;

    static GameData game => GameData.current;

    protected override bool isLarge => true;

    protected override void build(SceneObject layout)
    {
        var (stage, window) = Widgets.largeWindow(layout, TextTable.getSystem(SystemText.Storage));
        bagSide = new StorageSide(window, SystemText.Bag, game.inventory.bag, game.bagCapacity, 14, 4, move);
        storageSide = new StorageSide(window, SystemText.Storage, game.storage.items, game.storageCapacity, 206, 5, move);
        sortButtons = new GUISortButtons(showSorted, bagSide.order, storageSide.order);
        var row = Widgets.region(window, Grid.topLeft(14, 14, 420, 20)).Object;
        for (var kind = SortButtonKind.FilterWeapon; kind <= SortButtonKind.FilterRing; kind++) addButton(row, kind - SortButtonKind.FilterWeapon, kind);
        addButton(row, 5, SortButtonKind.Power);
        addButton(row, 6, SortButtonKind.New);
        parameters = Widgets.itemParameters(window, Grid.topLeft(442, 14, 162, 242));
        var keys = KeyRow.add(stage, close);
        trashBox = keys.add("SkillB", SystemText.Discard, () => Run(discard));
        lockButton = new LockKey(keys, onLock);
        moveKey = keys.add("AttackA", SystemText.ToStorage);
        (isChanged, lit) = (false, null);
        refresh();
        focus.onSelected = onSelected;
        focus.setDefault(bagSide.revealFirst() ?? storageSide.revealFirst() ?? keys.chooseExit());
    }

    protected override void OnShow()
    {
        base.OnShow();
        openedAt = World.Steps;
        SEManager.Instance?.RequestSE(SE.chest);
    }

    public override void close()
    {
        if (isOpen && isChanged) SystemManager.current.requestSave();
        base.close();
    }

    /// <summary>Those that sort stand apart from those that choose.</summary>
    void addButton(SceneObject row, int i, SortButtonKind kind) =>
        sortButtons.add(row, kind, Grid.topLeft(i * ButtonStep + (i < 5 ? 0 : BeforeSorting), 0, ButtonStep - 3, 20));

    void refresh()
    {
        bagSide.refresh(sortButtons.slotFilter);
        storageSide.refresh(sortButtons.slotFilter);
        sortButtons.refresh();
        if (!isInPanel) lit = AppInput.currentSelected is { } selected ? find(selected) : null;
        show();
    }

    void showSorted()
    {
        refresh();
        bagSide.revealFirst();
        storageSide.revealFirst();
    }

    /// <summary>Whoever reads about an effect goes on from the thing that has it.</summary>
    bool isInPanel => AppInput.currentSelected?.IsInside(parameters.Object) == true;

    ItemData? find(SceneObject element) => bagSide.find(element) ?? storageSide.find(element);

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
        moveKey.Caption.Text = TextTable.getSystem(lit == null || isInPanel ? SystemText.OK : bagSide.things.Contains(lit) ? SystemText.ToStorage : SystemText.ToBag);
        parameters.setParameter(lit, lit == null ? null : GearChange.whenWorn(game.inventory.hero, lit)); // its lines are written anew, also the lit one
        lockButton.show(lit);
        trashBox.clickable = lit is { isLocked: false };
    }

    /// <summary>The light stays where it is, so that one thing after another can be put away.</summary>
    void move(ItemData item)
    {
        if (World.Steps - openedAt < OpeningFrames) return; // whoever has pressed twice to get here hasn't chosen anything yet
        var (from, to) = bagSide.things.Contains(item) ? (bagSide, storageSide) : (storageSide, bagSide);
        if (to.isFull)
        {
            to.refuse();
            return;
        }
        from.things.Remove(item);
        to.things.Add(item);
        changed();
        if (from.isEmpty && AppInput.isByKeys) focus.select(sortButtons.quietOne.Object, true); // the next press would bring it back
    }

    void onLock()
    {
        lit!.setLocked(!lit.isLocked);
        changed();
    }

    async Task discard()
    {
        var item = lit!;
        bool isAgreed = await Discarding.confirm(question, item, Lifetime);
        if (!isAgreed || item.isLocked || !(bagSide.things.Remove(item) || storageSide.things.Remove(item))) return;
        if (isInPanel) focus.selectDefault(); // he had read about one of its effects
        lit = null;
        changed();
        if (lit == null && AppInput.isByKeys) focus.select(sortButtons.quietOne.Object, true); // as after the last one is put away
    }

    void changed()
    {
        isChanged = true;
        refresh();
    }
}
