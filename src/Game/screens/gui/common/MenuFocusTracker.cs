namespace app.gui;

/// <summary>
/// The selection of one screen: never lost, always in view. What was chosen and has gone gives way to the last one that is still there, or to
/// the default.
/// </summary>
public sealed class MenuFocusTracker
{
    const float TapVolume = 0.6f;

    SceneObject? current, saved, defaultSelection, lastValid;

    public Action<SceneObject>? onSelected { get; set; }
    public Action? onDeselected { get; set; }

    public void setDefault(Control control) => defaultSelection = control.Object;

    /// <summary>Called in every frame while its screen is open.</summary>
    public void update()
    {
        if (AppInput.currentSelected == null && (ifUsable(lastValid) ?? ifUsable(defaultSelection)) is { } kept) AppInput.select(kept, true);
        var selected = AppInput.currentSelected;
        if (current == selected) return;
        if (current != null && selected != null) SEManager.Instance?.RequestSE(SE.tap, TapVolume);
        onSelectionChanged(selected);
    }

    /// <summary>Now, or when the next frame begins.</summary>
    public void select(SceneObject? element, bool immediately = false)
    {
        AppInput.select(element, immediately);
        if (immediately) onSelectionChanged(element);
    }

    /// <summary>After turning to another page.</summary>
    public void selectDefault() => select(defaultSelection, true);

    /// <summary>A button that has nothing more to do gives way to something else.</summary>
    public void leave(ButtonControl button, Func<SceneObject?> next)
    {
        if (!button.clickable && AppInput.currentSelected == button.Object && next() is { } other) select(other, true);
    }

    /// <summary>Around a question that takes the selection for itself.</summary>
    public void saveSelection() => saved = AppInput.currentSelected;

    public void restoreSelection(bool immediately = false)
    {
        AppInput.select(saved.Exists() ? saved : null, immediately);
        saved = null;
    }

    public void clear()
    {
        (current, defaultSelection, lastValid) = (null, null, null);
        (onSelected, onDeselected) = (null, null);
    }

    /// <summary>Chooses the default, or the first one that can be used, or else the one that closes the screen.</summary>
    internal void begin(List<Control> controls, KeyRow? keys)
    {
        defaultSelection ??= (controls.Find(static control => control is { IsUsable: true, CanBeSelected: true }) ?? keys?.chooseExit())?.Object;
        select(defaultSelection, true);
    }

    void onSelectionChanged(SceneObject? selected)
    {
        current = selected;
        if (selected == null)
        {
            onDeselected?.Invoke();
            return;
        }
        lastValid = selected;
        if (AppInput.isByKeys) selected.GetAbove<ScrollView>()?.Reveal(selected);
        onSelected?.Invoke(selected);
    }

    static SceneObject? ifUsable(SceneObject? element) => element.Exists() && element.Get<Control>() is { IsUsable: true } ? element : null;
}
