namespace app;

/// <summary>
/// Holds the shapes with which a model hits and can be hit. States request them frame by frame with <see cref="requestCollider"/>; hits
/// are told to the handlers, which may clear shapes, move models and send them back to their pools.
/// </summary>
[Runs(Phase.Collision, Late.Collision)]
public sealed partial class CollisionContoller : Component
{
    readonly List<CollisionData> attacks = new(4), damages = new(4);
    readonly List<(float time, CollisionData record, CollisionAttackWork? work)> timerWorks = [];
    int clearings;

    /// <summary>The list from which shapes are requested by number. Setting another one drops the shapes of the last.</summary>
    public CollisionResource? Resource
    {
        get;
        set
        {
            field = value;
            clearWorks();
        }
    }

    /// <summary>1 is tested before all others.</summary>
    public int Priority { get; set; }

    /// <summary>Stretches the ends of attack shapes before they are turned.</summary>
    public Vector2 scale { get; set; } = Vector2.One;

    /// <summary>Places the shapes; the model on the same object unless <see cref="BaseModel"/> says otherwise.</summary>
    public GameModel? model { get; private set; }
    public GameModel? BaseModel { get; set; }

    /// <summary>Places the shapes instead of the model, without turning them.</summary>
    public SceneObject? BaseTransform { get; set; }

    /// <summary>Decides the side when it is set: a bullet's shooter.</summary>
    public GameModel? Owner { get; set; }

    public ModelCategory category
    {
        get
        {
            if ((Owner ?? model) is { } decides) return decides.category;
            Log.Error("Collision", "オーナーが存在せずGameModelコンポーネントも使用されていません"); // there is neither an owner nor a model to decide the side
            return ModelCategory.Enemy;
        }
    }

    /// <summary>The attack that is being tested.</summary>
    public CollisionData? requestedAttackCollision { get; private set; }

    /// <summary>All attacks of this frame.</summary>
    public IReadOnlyList<CollisionData> requestedAttacks => attacks;

    public int getDamageCount() => damages.Count;
    public bool isDamageRegistered => damages.Count > 0;
    public bool hasDamageCapsure(int i) => (uint)i < (uint)damages.Count;

    /// <summary>Asks for a shape: for this frame, or for as long as it lasts by its own data.</summary>
    public void requestCollider(CollisionData record)
    {
        if (record.Shapes.Length == 0) return;
        if (record.Duration > 0) timerWorks.Add((record.Duration, record, CollisionSystem.Instance?.getAttackWork()));
        else add(record);
    }

    public void requestCollider(int index)
    {
        if (Resource?.find(index) is { } record) requestCollider(record);
    }

    /// <summary>Drops all shapes, as for a new life.</summary>
    public void clearWorks()
    {
        releaseFrameWorks();
        foreach (var (_, _, work) in timerWorks) release(work);
        timerWorks.Clear();
        clearings++;
    }

    /// <summary>What it has begun to strike with hits no longer, though its time isn't up.</summary>
    public void dropLastingAttacks()
    {
        for (int i = timerWorks.Count - 1; i >= 0; i--)
        {
            if (timerWorks[i].record.Category == CollisionCategory.Damage) continue;
            release(timerWorks[i].work);
            timerWorks.RemoveAt(i);
        }
    }

    /// <summary>Nothing finds it any more in this frame.</summary>
    public void clearDamage() => damages.Clear();

    /// <summary>Drops the shapes of this frame alone.</summary>
    public void releaseFrameWorks()
    {
        attacks.Clear();
        clearDamage();
    }

    void add(CollisionData record) => (record.Category == CollisionCategory.Damage ? damages : attacks).Add(record);

    protected override void OnCreate() => model = Object.Get<GameModel>();

    protected override void OnStart()
    {
        CollisionSystem.Instance?.addContoller(this);
        if (BaseModel != null) model = BaseModel;
    }

    protected override void OnUpdate()
    {
        if (noHitTimer > 0) noHitTimer -= DeltaTimeController.global;
        history.update(DeltaTimeController.getDeltaTime(DeltaChannel.Game));
        releaseFrameWorks();
    }

    protected override void OnLateUpdate()
    {
        if (timerWorks.Count > 0) addTimedWorks();
        testAttacks();
    }

    protected override void OnDestroy()
    {
        clearWorks();
        CollisionSystem.Instance?.removeController(this);
    }

    static void release(CollisionAttackWork? work)
    {
        if (work != null) CollisionSystem.Instance?.releaseAttackWork(work);
    }

    void addTimedWorks()
    {
        int kept = 0;
        for (int i = 0; i < timerWorks.Count; i++)
        {
            var (time, record, work) = timerWorks[i];
            time -= DeltaTimeController.global;
            add(record);
            if (record.Category == CollisionCategory.Damage) CollisionSystem.Instance?.markBodiesChanged();
            if (time > 0) timerWorks[kept++] = (time, record, work);
            else release(work);
        }
        timerWorks.RemoveRange(kept, timerWorks.Count - kept);
    }
}
