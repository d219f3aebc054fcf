namespace app.vfx;

/// <summary>Shows its targets in its first frame, if the game's data are there by then. Later it shows nothing.</summary>
public sealed class DelayActivator : Component
{
    public List<SceneObject> Target { get; init; } = [];

    protected override void OnUpdate()
    {
        if (SystemManager.Instance is { isLoadCompleted: true }) foreach (var target in Target) target.Active = true;
        Object.Active = false;
    }
}
