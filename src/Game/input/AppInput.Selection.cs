namespace app.manager;

/// <summary>The one element of the interface that answers the keys.</summary>
public sealed partial class AppInput
{
    SceneObject? pendingSelection;
    bool isSelectionPending;

    public static SceneObject? currentSelected => World.Current.Interface.Selected;

    /// <summary>Selects an element or none: now, or when the next frame begins, if it still exists then. The last wish counts.</summary>
    public static void select(SceneObject? element, bool immediately = false)
    {
        if (Instance is { } input) (input.pendingSelection, input.isSelectionPending) = (element, !immediately);
        if (immediately || Instance == null) selectNow(element);
    }

    static void selectNow(SceneObject? element)
    {
        World.Current.Interface.Select(null);
        World.Current.Interface.Select(element);
    }

    void selectPending()
    {
        if (isSelectionPending && (pendingSelection == null || pendingSelection.Exists())) selectNow(pendingSelection);
        (pendingSelection, isSelectionPending) = (null, false);
    }

    /// <summary>While the hero walks, the selection stays where it is.</summary>
    InterfaceKeys interfaceKeys()
    {
        bool isMenu = GameManager.Instance is null or { restrictInput: true };
        return new(isMenu && isUIMoveInput ? World.Devices.Move : default, isSubmit, isCancel);
    }
}
