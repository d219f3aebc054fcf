/*
 * Shows a list of things, sorted and filtered, and passes a clicked one to the callback given by
 * its owner. It works on the owner's own list, not on a copy, so refresh has to be called after
 * things or the filter change. The cells and find both look things up by their row in shown.
 */
namespace app.gui;

/// <summary>One of the two lists between which things are moved.</summary>
sealed class StorageSide
{
    const float Top = 40, Height = 200;

    readonly List<ItemData> shown = [];
    readonly Action<ItemData> onClicked;
    readonly int limit;
    readonly LongList list;
    readonly Figures capacity;

    public List<ItemData> things { get; }
    public BagOrder order { get; }
    /// <summary>
    /// Fullness counts all things, emptiness only those that pass the filter: a side can be full
    /// and empty at once.
    /// </summary>
    public bool isFull => things.Count >= limit;
    public bool isEmpty => shown.Count == 0;

    public StorageSide(SceneObject window, SystemText name, List<ItemData> things, int limit, float x, int columns, Action<ItemData> onClicked)
    {
        (this.things, this.limit, this.onClicked, order) = (things, limit, onClicked, new BagOrder(things));
        // Four columns make 4 * 42 + 18 = 186.
        float width = columns * 42 + 18;
        list = Widgets.longList(window, Grid.topLeft(x, Top, width, Height), Widgets.gearCell, fill, new(42), columns);
        Widgets.label(window, TextTable.getSystem(name), Grid.topLeft(x + 4, Top + Height + 4, 120, 13), Inks.Small).Color = Inks.quiet;
        capacity = Widgets.figures(window, "", Grid.topLeft(x, Top + Height + 5, width, 11), TextAlign.Right);
        // This sorts only; the list has no rows until the first refresh.
        order.applySort();
    }

    /// <summary>What came in since the last sorting stands last.</summary>
    public void refresh(ItemSlot filter)
    {
        order.follow();
        shown.Clear();
        shown.AddRange(order.items.Where(item => filter == ItemSlot.None || item.slot == filter));
        // By now shown must be filled anew, because fill reads it by index.
        list.show(shown.Count);
        capacity.Write(things.Count, limit);
    }

    /// <summary>The first cell, after scrolling to it.</summary>
    public Control? revealFirst() => list.reveal(0)?.Get<Control>();

    /// <summary>
    /// Null for an element that is no row of this list, so a caller can ask both sides in turn.
    /// </summary>
    public ItemData? find(SceneObject element) => list.indexOf(element) is >= 0 and var row ? shown[row] : null;

    /// <summary>There is no room for another one.</summary>
    public void refuse() => Widgets.refuse(capacity);

    void fill(PooledObject row, int index) => ((GuiItem)row).initialize(shown[index], cell => onClicked(cell.data!));
}
