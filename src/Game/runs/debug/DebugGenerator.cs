namespace app.debug;

/// <summary>Keeps a wave of somebody alive at its place: when the last one has gone, the next ones come. For trying weapons and behaviour.</summary>
public sealed class DebugGenerator : Component
{
    readonly List<SceneObject> spawned = [];

    public required Template Template { get; init; }
    public int MaxCount { get; init; } = 4;
    public int Level { get; init; } = 1;

    protected override void OnUpdate()
    {
        spawned.RemoveAll(static one => !one.Exists());
        if (spawned.Count > 0 || GameManager.Instance is not { } game) return;
        for (int i = 0; i < MaxCount; i++)
        {
            var one = World.Spawn(Template, Object.Position, GameConstants.facingCamera, game.temp);
            if (one.Get<GameModel>() is { } model) model.level = Level;
            spawned.Add(one);
        }
    }
}
