namespace app;

/// <summary>
/// A place where an enemy will appear: a rift that stands there from the beginning, or grows out of the ground when it is his turn. Who comes is decided
/// early; when the battle reaches it, it narrows to a column and leaves him there.
/// </summary>
public sealed class EnemyWait : PooledObject
{
    const float StandardFrames = 60;
    static readonly Vector3 hiddenScale = new(1, 0, 1), spawnEndScale = new(0, 2, 1);

    Template? enemyTemplate;
    EnemyWork? row;
    DungeonArea? area;
    int level;
    bool spawning;
    float countdown;

    /// <summary>Frames for growing, and as many for narrowing. Short ones are silent.</summary>
    public float activateFrame { get; set; } = StandardFrames;

    /// <summary>The enemy that came out of it, or its successor.</summary>
    public Enemy? enemy { get; set; }
    public bool isGenerated { get; private set; }

    /// <summary>Until it is shown for the first time.</summary>
    public bool isUnused { get; private set; } = true;
    public bool isEmpty => enemyTemplate == null;

    /// <summary>Fixes what he drops.</summary>
    public int seed { get; set; }

    /// <summary>Chooses who will come out of the roster: his row in it, and his kind. Nobody where it is empty.</summary>
    public (int index, EnemyKind? kind) initialize(int level, Vector3 position, CharacterFlags wish, int maxRatio, SeededRandom random, DungeonArea? area,
        int excludeMask, EnemyLayer layer)
    {
        place(position, area, level);
        (int index, row) = GameManager.getEnemyPrefab(maxRatio, random, excludeMask, layer, wish);
        var kind = row == null ? null : EnemyKind.of(row.Enemy);
        enemyTemplate = kind?.Make;
        return (index, kind);
    }

    /// <summary>The same at its own place, whoever comes.</summary>
    public (int index, EnemyKind? kind) initialize(int level, int maxRatio, SeededRandom random, DungeonArea? area, int excludeMask, EnemyLayer layer) =>
        initialize(level, Object.Position, CharacterFlags.None, maxRatio, random, area, excludeMask, layer);

    /// <summary>A row may give him more, such as a shield.</summary>
    public void initializeDirect(Vector3 position, Template enemyTemplate, EnemyWork? work = null)
    {
        place(position, null, 1);
        (this.enemyTemplate, row) = (enemyTemplate, work);
    }

    public void place(Vector3 position, DungeonArea? area, int level)
    {
        (this.area, this.level, isGenerated) = (area, level, false);
        Object.LocalScale = Vector3.One;
        Object.Position = position;
    }

    public override void initialize()
    {
        base.initialize();
        (enemy, countdown, isUnused, isGenerated, activateFrame) = (null, 0, true, false, StandardFrames);
    }

    /// <summary>Grows first, then narrows.</summary>
    public void show()
    {
        isUnused = false;
        begin(false, hiddenScale);
    }

    public void hide() => Object.LocalScale = hiddenScale;

    /// <summary>Narrows at once. If nobody will come, it only counts as done.</summary>
    public void activate()
    {
        if (isEmpty) isGenerated = true;
        else
        {
            begin(true, Vector3.One);
            GameManager.Instance?.requestAppear(Object.Position);
        }
    }

    /// <summary>Nobody is on his way, and nobody who came still stands.</summary>
    public bool isAvailable() => !(isGenerated && enemy.Exists()) && countdown <= 0;

    public bool isDestroyed() => isGenerated && (!enemy.Exists() || enemy.isDead);

    void begin(bool spawning, Vector3 scale)
    {
        (this.spawning, isGenerated, countdown) = (spawning, false, activateFrame);
        Object.LocalScale = scale;
        if (activateFrame >= StandardFrames) SEManager.Instance?.RequestSE(SE.lurking);
    }

    protected override void OnUpdate()
    {
        if (countdown <= 0) return;
        countdown -= DeltaTimeController.getDeltaTime(DeltaChannel.Game);
        float left = Math.Clamp(countdown / activateFrame, 0, 1);
        Object.LocalScale = spawning ? Vector3.Lerp(spawnEndScale, Vector3.One, left) : Vector3.Lerp(Vector3.One, hiddenScale, left);
        if (countdown > 0) return;
        if (spawning) complete();
        else activate();
    }

    void complete()
    {
        isGenerated = true;
        if (GameManager.Instance is not { } game || enemyTemplate == null) return;
        enemy = game.generateEnemy(Object.Position, level, enemyTemplate);
        (enemy.seed, enemy.chunk, enemy.awaiter, enemy.isElite) = (seed, area, this, area is { kind: AreaKind.ChallengeElite });
        if (area is { isChallenge: true })
        {
            enemy.hasKey = true; // the chest opens when the last of them has fallen
            GameView.Instance?.requestLifeBar(enemy);
        }
        if (seed != 0) seed = new SeededRandom(seed).Next(); // whoever comes next from here leaves something else
        if (row is { Flags: not EnemyWorkFlags.None and var flags }) enemy.exSetup(flags);
    }
}
