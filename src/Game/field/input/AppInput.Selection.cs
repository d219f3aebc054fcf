namespace app.manager;

/// <summary>The one element of the interface that answers the keys.</summary>
public sealed partial class AppInput
{
    const float Held = 0.5f; // of the stick's way: less of it in that direction, and it has been let go

    SceneObject? pendingSelection;
    bool isSelectionPending;
    Vector2 spentMove;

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

    /// <summary>A direction that is held as a screen opens moves nothing in it before it has been let go: he may only have run.</summary>
    public void awaitNewDirection() => spentMove = World.Devices.Move;

    /// <summary>In play the keys are the hero's: no button hears them, not even the one that was clicked last.</summary>
    InterfaceKeys interfaceKeys()
    {
        var move = World.Devices.Move;
        if (Vector2.Dot(move, spentMove) < Held * spentMove.Length()) spentMove = default;
        bool isMenu = World.Interface.IsKept || GameManager.Instance is null or { restrictInput: true };
        return isMenu ? new(isUIMoveInput && spentMove == default ? move : default, isSubmit, isCancel) : default;
    }
}
