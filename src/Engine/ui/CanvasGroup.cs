namespace Engine;

/// <summary>One switch and one alpha for everything below it.</summary>
public sealed class CanvasGroup : Component
{
    /// <summary>Controls answer only if all groups above them allow it.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Whether pointers are caught here or go through to what lies behind.</summary>
    public bool CatchesPointer { get; set; } = true;

    public float Alpha { get; set; } = 1;

    internal static bool Allows(SceneObject element)
    {
        for (var at = element; at != null; at = at.Parent) if (at.Get<CanvasGroup>() is { Interactable: false }) return false;
        return true;
    }
}
