namespace app;

/// <summary>Stands fast in a stage: nothing passes its cell, not even when it is far away or has gone. Paths are the stage's own affair.</summary>
public sealed class Obstacle : Component, IActivateTarget
{
    public Vector3 position => Object.Position;
    public bool isHidden => false;

    protected override void OnStart()
    {
        EnemyManager.Instance?.register(this);
        TerrainManager.Instance?.blockade(position);
    }

    protected override void OnDestroy() => EnemyManager.Instance?.unregister(this);
}
