namespace app.gui;

/// <summary>The row of keys over lists of gear: in which order they stand, and what they show. An arrow below each key in use points at the list.</summary>
public sealed class GUISortButtons
{
    public enum SortButtonKind { Power, New, FilterWeapon, FilterArmor, FilterHelm, FilterBoots, FilterRing, Rarity }

    static readonly Dictionary<SortButtonKind, (InventorySortKey Key, SystemText Name)> orders = new()
    {
        [SortButtonKind.Power] = (InventorySortKey.Power, SystemText.Strongest), [SortButtonKind.New] = (InventorySortKey.Newest, SystemText.Newest),
        [SortButtonKind.Rarity] = (InventorySortKey.Rarity, SystemText.Rarest),
    };

    readonly BagOrder[] lists;
    readonly Action onChanged;
    readonly List<(Image Mark, Func<bool> IsInUse)> marks = [];
    int newest;

    /// <summary>None shows everything.</summary>
    public ItemSlot slotFilter { get; private set; } = ItemSlot.None;

    /// <param name="onChanged">Shows the lists anew, from the top.</param>
    public GUISortButtons(Action onChanged, params BagOrder[] lists) => (this.onChanged, this.lists) = (onChanged, lists);

    public void add(SceneObject parent, SortButtonKind kind, Rect place)
    {
        if (kind == SortButtonKind.New) newest = marks.Count;
        if (orders.TryGetValue(kind, out var order))
        {
            add(parent, order.Name, place, () => Array.ForEach(lists, list => list.sortBy(order.Key)), () => lists[0].sortKey == order.Key);
            return;
        }
        var slot = ItemSlot.Weapon + (kind - SortButtonKind.FilterWeapon);
        add(parent, SystemText.Weapon + (int)slot, place, () => slotFilter = slotFilter == slot ? ItemSlot.None : slot, () => slotFilter == slot);
    }

    /// <summary>The button in use, or else the one that hides nothing: for whoever presses once too often.</summary>
    public Control quietOne => marks[marks.FindIndex(static mark => mark.IsInUse()) is >= 0 and var used ? used : newest].Mark.Object.Parent!.Get<Control>()!;

    public void refresh()
    {
        foreach (var (mark, isInUse) in marks) mark.Enabled = isInUse();
    }

    void add(SceneObject parent, SystemText name, Rect place, Action change, Func<bool> isInUse)
    {
        var button = Widgets.button(parent, TextTable.getSystem(name), place, size: Inks.Small);
        var mark = Widgets.picture(button.Object, InterfaceSprites.arrows[1], Grid.bottom(0, -5, 10, 8));
        mark.CatchesPointer = false;
        marks.Add((mark, isInUse));
        button.onClicked = () =>
        {
            change();
            onChanged();
        };
    }
}
