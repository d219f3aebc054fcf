namespace app.debug;

/// <summary>Shows a picture by its number as soon as its sheet has been read, and lets go of the one before.</summary>
public sealed class SpriteLoadTest : Component
{
    SpriteSheetHandle? handle;
    uint pendingId;
    bool isWaiting;

    public required SpriteRenderer Renderer { get; init; }

    public void load(uint id)
    {
        var next = ResourceLoader.loadSprite(id);
        handle?.Dispose();
        (handle, pendingId, Renderer.Sprite) = (next, id, next?.getSprite(id));
        isWaiting = next != null && Renderer.Sprite == null;
    }

    protected override void OnUpdate()
    {
        if (!isWaiting || handle is not { isSucceeded: true }) return;
        (isWaiting, Renderer.Sprite) = (false, handle.getSprite(pendingId));
    }

    protected override void OnDestroy()
    {
        handle?.Dispose();
        handle = null;
    }
}
