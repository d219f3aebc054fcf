namespace Engine;

/// <summary>
/// Everything on the canvases of a world: what lies under a pointer, the one selected control, and the keys that move the selection. It can
/// be used by mouse alone, by keyboard alone and by gamepad alone.
/// </summary>
public sealed partial class Interface(World world)
{
    /// <summary>From the lowest to the topmost.</summary>
    readonly List<Canvas> canvases = [];
    SceneObject? selected;
    int lowest; // of the canvases that take input

    /// <summary>A canvas keeps all keys and pointers to itself.</summary>
    public bool IsKept { get; private set; }

    /// <summary>Writes into a field for players who have only a gamepad.</summary>
    public Action<TextField>? Board { get; set; }

    /// <summary>The selected element, or none; one that was destroyed or hidden is none.</summary>
    public SceneObject? Selected => selected.Exists() && selected.IsActiveInScene ? selected : null;

    /// <summary>A text field is being edited: letters are text and no actions.</summary>
    public bool IsTyping => Selected?.Get<TextField>() is { IsEditing: true };

    /// <summary>Takes the selection from one control to another and tells both. To tell the same one again, select none first.</summary>
    public void Select(SceneObject? element)
    {
        if (selected == element) return;
        var before = selected;
        selected = element;
        if (element != null) Region.Of(element)?.LastLit = element;
        if (before.Exists()) before.Get<Control>()?.SetSelected(false);
        if (selected == element && element.Exists()) element.Get<Control>()?.SetSelected(true);
    }

    /// <summary>What is hidden isn't selected when it comes back.</summary>
    internal void Deselect(SceneObject hidden)
    {
        if (selected == hidden) Select(null);
    }

    internal void Step()
    {
        TookCancel = false;
        FindCanvases();
        if (canvases.Count == 0) return;
        try
        {
            var touches = world.Devices.Touches;
            for (int slot = 0; slot < touches.Length; slot++) Follow(slot, touches[slot]);
            TurnWheel();
            Steer(Keys?.Invoke() ?? ReadKeys());
        }
        catch (Exception fault)
        {
            Log.Error("Interface", $"{Selected?.Name ?? "An element"} failed to answer", fault);
        }
    }

    void FindCanvases()
    {
        canvases.Clear();
        foreach (var overlay in world.Overlays) if (overlay is Canvas canvas) canvases.Add(canvas);
        lowest = Math.Max(0, canvases.FindLastIndex(static canvas => canvas.KeepsInput));
        IsKept = canvases.Count > 0 && canvases[lowest].KeepsInput;
        foreach (var canvas in canvases) canvas.Fit();
    }
}
