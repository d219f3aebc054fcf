namespace app;

/// <summary>A thing that does one thing when the hero uses it, such as a bed or a trunk.</summary>
public sealed class Interactable : InteractableBase
{
    const float Near = 64;

    public required Action Use { get; init; }

    public override float range => Near;
    public override void onInteract() => Use();
}
