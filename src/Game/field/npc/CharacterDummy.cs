namespace app;

/// <summary>
/// A body without a will of its own, such as the place where a large enemy can be struck. It counts as an enemy as long as it exists; its owner
/// drives it.
/// </summary>
public sealed class CharacterDummy : Character
{
    public required CharacterParameterResource Parameter { get; init; }
    public override CharacterParameterResource characterParameter => Parameter;

    protected override void OnCreate()
    {
        base.OnCreate();
        isNoTerrainHit = true;
    }

    protected override void OnStart()
    {
        base.OnStart();
        EnemyManager.Instance?.register(this);
    }

    protected override void OnDestroy()
    {
        EnemyManager.Instance?.unregister(this);
        base.OnDestroy();
    }
}
