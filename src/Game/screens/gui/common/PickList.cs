namespace app.gui;

/// <summary>
/// Picks one thing of a list, the same way on all screens: what is lit is told of; a click holds it, so that the way to a button changes nothing.
/// The key that agrees needs no such way: it uses the screen's main button for it at once, as its sign says.
/// </summary>
public sealed class PickList<T>(LongList list, MenuFocusTracker focus, ButtonControl? action = null) where T : class
{
    T? lit;
    int chosenRow; // the keys come back to it

    public List<T> items { get; } = [];
    public T? held { get; private set; }

    /// <summary>What the button would use.</summary>
    public T? chosen => held ?? lit;

    /// <summary>Tells of the chosen thing and says whether the button can be used for it.</summary>
    public required Action<T?> onChosen { get; init; }

    /// <summary>The sign of the key for the button. Both are dim when there is nothing to be done.</summary>
    public KeyButton? key { get; set; }

    /// <summary>Its key for Cancel lets go what is held before it closes the screen.</summary>
    public KeyRow? keyRow
    {
        get;
        set
        {
            field = value;
            value?.mainButton = action;
        }
    }

    /// <summary>Somebody has clicked a thing that the button can't be used for: tells him why.</summary>
    public Action? onRefused { get; init; }

    public Control? firstButton => list.find(0)?.Object.Get<Control>();

    /// <summary>The button of a row, after scrolling to it.</summary>
    public Control? reveal(int row) => list.reveal(row)?.Get<Control>();

    /// <summary>The thing of a row that is being filled. The row also learns whether pointing at it chooses it.</summary>
    public T itemFor(PooledObject row, int index)
    {
        var item = items[index];
        row.Object.Get<Plate>()!.IsChosenByPointing = held == null || held == item;
        return item;
    }

    /// <summary>Shows the list anew. If what was chosen has left it, the keys go on with what stands in its place.</summary>
    public void refresh()
    {
        var before = held;
        held = items.Find(item => item.Equals(before)); // the list may have been made anew
        bool isGone = before != null && held == null;
        list.show(items.Count);
        if (isGone) returnToList();
        if (list.indexOf(AppInput.currentSelected) is >= 0 and var row) lit = items[row];
        else if (lit != null && !items.Contains(lit)) lit = null;
        notifyChosen();
        if (action is { clickable: false } && AppInput.currentSelected == action.Object && !back()) returnToList();
    }

    public void onSelected(SceneObject element)
    {
        if (list.indexOf(element) is not (>= 0 and var row)) return;
        (lit, chosenRow) = (items[row], row);
        if (AppInput.isByKeys && held != null) letGo();
        notifyChosen();
    }

    public void hold(T item)
    {
        (held, lit, chosenRow) = (item, item, items.IndexOf(item));
        refresh();
    }

    public void onClicked(T item)
    {
        if (!AppInput.isByKeys) hold(item);
        else if (held != null) letGo(); // by a click before
        if (action is { clickable: false }) onRefused?.Invoke();
        else if (AppInput.isByKeys) action?.Submit();
    }

    public bool back()
    {
        if (held == null) return false;
        letGo();
        returnToList();
        return true;
    }

    void notifyChosen()
    {
        onChosen(chosen);
        key?.clickable = action is { clickable: true };
        keyRow?.back = held != null && AppInput.isByKeys ? () => back() : null;
    }

    void letGo()
    {
        held = null;
        refresh();
    }

    void returnToList()
    {
        if (AppInput.isByKeys && list.count > 0) focus.select(list.reveal(Math.Min(chosenRow, list.count - 1)), true);
    }
}
