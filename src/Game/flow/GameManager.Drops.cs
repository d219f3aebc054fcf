namespace app.manager;

/// <summary>What falls to the ground, and who comes to fight.</summary>
public sealed partial class GameManager
{
    /// <summary>For the caller to fill.</summary>
    public CommonDropItem? requestCommonDrop(Vector3 position) => placeDrop(PooledObjects.get<CommonDropItem>(PoolKind.DropItem), position);

    /// <summary>An amount falls as a handful of gems.</summary>
    public void requestGem(Vector3 position, int amount, bool direct = false) { }
    public void requestOrb(Vector3 position, bool direct = false) { }

    /// <summary>A place where an enemy will appear.</summary>
    public EnemyWait? requestEnemyWait() => PooledObjects.get<EnemyWait>(PoolKind.EnemyAwaiter);

    /// <summary>One that knows its target from the start.</summary>
    public Enemy generateEnemy(Vector3 position, int level, Template template)
    {
        var enemy = World.Spawn(template, position, new(GameConstants.viewTiltDegrees, 0, 0), temp).Get<Enemy>()!;
        enemy.forceFind();
        enemy.level = level;
        return enemy;
    }

    static T? placeDrop<T>(T? drop, Vector3 position) where T : DropItem
    {
        if (drop != null) drop.Object.Position = position;
        return drop;
    }
}
