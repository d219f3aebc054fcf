namespace app.manager;

/// <summary>What falls to the ground, and who comes to fight.</summary>
public sealed partial class GameManager
{
    /// <summary>An empty drop, for the caller to fill.</summary>
    public CommonDropItem? requestCommonDrop(Vector3 position) => placeDrop(PooledObjects.get<CommonDropItem>(PoolKind.DropItem), position);

    /// <summary>An amount falls as a handful of gems, each worth half of what is left. Direct ones are credited at once.</summary>
    public void requestGem(Vector3 position, int amount, bool direct = false)
    {
        const int most = 6;
        int left = Math.Max(amount, 1);
        for (int i = 1; left > 0; i++)
        {
            int worth = i == most || left == 1 ? left : left / 2;
            dropMoney(position, worth, true, direct);
            left -= worth;
        }
    }

    public void requestOrb(Vector3 position, bool direct = false) => dropMoney(position, 1, false, direct);

    void dropMoney(Vector3 position, int worth, bool isGem, bool direct)
    {
        if (placeDrop(PooledObjects.get<Gem>(PoolKind.Gem), position) is not { } gem) return;
        (gem.num, gem.isGem) = (worth, isGem);
        if (direct) gem.directPickup();
    }

    /// <summary>A box, for the caller to place and fill.</summary>
    public SetModel? getSetModel()
    {
        var box = PooledObjects.get<SetModel>(PoolKind.SetModel);
        box?.Type = SetModelType.Woodbox;
        return box;
    }

    /// <summary>A place where an enemy will appear.</summary>
    public EnemyWait? requestEnemyWait() => PooledObjects.get<EnemyWait>(PoolKind.EnemyAwaiter);

    /// <summary>A random enemy of the place's roster that fits, with its index in the roster. Default if the roster is empty.</summary>
    public static (int index, EnemyWork? row) getEnemyPrefab(int maxRatio, SeededRandom random, int excludeMask, EnemyLayer layer, CharacterFlags wish)
    {
        var works = stageData?.Works ?? [];
        var candidates = EnemyContainer.collectCandidates(works, wish, maxRatio, excludeMask, layer);
        if (candidates.Count == 0) return default;
        int index = candidates[RandomUtil.range(random, 0, candidates.Count)];
        return (index, works[index]);
    }

    /// <summary>Spawns an enemy that has already noticed the hero.</summary>
    public Enemy generateEnemy(Vector3 position, int level, Template template)
    {
        var enemy = World.Spawn(template, position, GameConstants.facingCamera, temp).Get<Enemy>()!;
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
