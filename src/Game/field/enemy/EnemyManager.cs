namespace app.manager;

/// <summary>All enemies of the scene, and the things that are only active near the camera.</summary>
[Runs(Phase.Managers)]
public sealed class EnemyManager : Singleton<EnemyManager>
{
    /// <summary>So far a tree reaches into the picture from outside.</summary>
    const float TreeReach = 80;

    bool hasRegistered;

    /// <summary>Things that are switched off while they are far from the camera.</summary>
    public List<IActivateTarget> activateTargets { get; } = [];

    /// <summary>The list itself, so that walking it in play allocates nothing.</summary>
    public List<Character> enemyWorks { get; } = [];

    /// <summary>Those alive at the beginning of this frame.</summary>
    public int enemyCount { get; private set; }

    /// <summary>What draws the enemies away from the party.</summary>
    public List<CharactorDecoy> decoys { get; } = [];
    public void register(CharactorDecoy decoy) => decoys.Add(decoy);
    public void unregistor(CharactorDecoy decoy) => decoys.Remove(decoy);

    /// <summary>Things that are worth a blow, such as barrels of powder.</summary>
    public List<GameModel> targetWorks { get; } = [];
    public void registerTarget(GameModel thing) => targetWorks.Add(thing);
    public void unregisterTarget(GameModel thing) => targetWorks.Remove(thing);

    /// <summary>Those who stand about and don't fight.</summary>
    public List<PlayerNPC> people { get; } = [];

    /// <summary>What the map of the floor marks.</summary>
    public List<InteractableBase> interactables { get; } = [];
    public void register(InteractableBase thing) => interactables.Add(thing);
    public void unregister(InteractableBase thing) => interactables.Remove(thing);

    /// <summary>Told of every enemy that the hero has hit.</summary>
    public Action<Character>? onDamageHitHandler { get; set; }
    public void onDamageHit(Character enemy) => onDamageHitHandler?.Invoke(enemy);

    public static bool isAlive(Character enemy) => enemy.Exists() && !enemy.isDead;

    /// <summary>The nearest living enemy within so many units, or none. Some can't be aimed at for a while.</summary>
    public Character? findNearest(Vector3 point, float maxDistance)
    {
        Character? nearest = null;
        float least = maxDistance * maxDistance;
        foreach (var enemy in enemyWorks)
        {
            if (!isAlive(enemy) || enemy.isTempStatusOld(CharacterStatus.NoLockon) || VectorMath.distanceSQ(enemy.cog, point) is var distance && distance >= least) continue;
            (nearest, least) = (enemy, distance);
        }
        return nearest;
    }

    public void register(Character enemy)
    {
        enemyWorks.Add(enemy);
        hasRegistered = true;
        if (!enemy.isBoss) GameView.Instance?.requestNotice(enemy);
    }

    public void unregister(Character enemy) => enemyWorks.Remove(enemy);

    /// <summary>Nobody of the last floor counts on the next one.</summary>
    public void reset()
    {
        enemyWorks.Clear();
        targetWorks.Clear();
    }

    public void register(IActivateTarget target) => activateTargets.Add(target);

    public void unregister(IActivateTarget? target)
    {
        if (target != null) activateTargets.Remove(target);
    }

    /// <summary>False before the first enemy has come, and while one has <see cref="Character.holdsFight"/>.</summary>
    public bool isAllEnemyDead() => isNobodyAlive() && !enemyWorks.Exists(static enemy => enemy.Exists() && enemy.holdsFight);

    /// <summary>All are beaten, though the last one's death may not be over yet.</summary>
    public bool isNobodyAlive() => hasRegistered && !enemyWorks.Exists(isAlive);

    /// <summary>All are beaten, and none has another form to come.</summary>
    public bool isWon() => isNobodyAlive() && !enemyWorks.Exists(static enemy => enemy.Exists() && enemy.comesBack);

    /// <summary>While <see cref="sendAway"/> puts a place as a victory left it: nobody has to watch again how that came about.</summary>
    public bool isRestoring { get; private set; }

    /// <summary>Removes the enemies of a fight that was won before the game was closed.</summary>
    public void sendAway()
    {
        isRestoring = true;
        foreach (var enemy in enemyWorks.ToArray())
        {
            (enemy as Boss)?.restoreVictory();
            if (enemy.Exists()) enemy.kill();
        }
        isRestoring = false;
    }

    protected override void OnUpdate()
    {
        enemyCount = 0;
        foreach (var enemy in enemyWorks) if (isAlive(enemy)) enemyCount++;
        if (GameManager.Instance is { isPause: false, primaryPlayer: { } player }) showNear(player.position);
    }

    /// <summary>What surrounds the hero, and what else the picture shows: in a very wide window, or while it looks at somebody else.</summary>
    void showNear(Vector3 centre)
    {
        var view = Camera.Main?.View;
        foreach (var target in activateTargets)
        {
            if (!target.Object.Exists()) continue;
            target.Object.Active = !target.isHidden
                && (!SetModel.isOutOfCamera(centre, target.position) || view?.Sees(target.position, TreeReach) == true);
        }
    }
}
