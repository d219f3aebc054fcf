namespace app;

/// <summary>
/// Everything that the hero uses by walking up to it: the nearest one gets his Submit. A derived class says where and how near, whether
/// it can be used, and what happens then. It adds itself to the registry, with an icon, before its first update.
/// </summary>
[Runs(Phase.Effects)]
public abstract class InteractableBase : PooledObject
{
    public Vector3 iconOffset { get; set; } = new(0, 32, 0);

    /// <summary>What it shows while nothing locks it.</summary>
    public IconKind iconType { get; set; }
    public bool hideIcon { get; set; }

    /// <summary>Its mark on the map of the floor.</summary>
    public MapMarkerKind spriteID { get; set; }

    /// <summary>The room that it stands in; the map shows it once the hero has been there.</summary>
    public DungeonArea? parentChunk { get; set; }
    public bool isFound => parentChunk is null or { isDiscovered: true };

    public virtual Vector3 position => Object.Position;

    /// <summary>To where the hero has to come.</summary>
    public virtual Vector3 front => position;

    /// <summary>How near the hero must come, in units.</summary>
    public virtual float range => 32;

    /// <summary>Something that isn't is never chosen and shows no icon.</summary>
    public virtual bool isActive => true;

    /// <summary>The registry wishes its icon to be shown.</summary>
    public bool isDisp { get; set; }

    public virtual InteractLockType lockType => InteractLockType.None;

    /// <summary>What it is good for, or why not now.</summary>
    public IconKind shownIcon => lockType switch
    {
        InteractLockType.Locked => IconKind.Locked,
        InteractLockType.InventoryFull => IconKind.InventoryFull,
        InteractLockType.Time => IconKind.Timer,
        InteractLockType.NoConnection => IconKind.NoConnection,
        InteractLockType.PotionFull => IconKind.PotionNG,
        _ => iconType,
    };

    /// <summary>The hero uses it.</summary>
    public abstract void onInteract();

    /// <summary>The story has moved on.</summary>
    public virtual void reflesh() { }

    public override void initialize()
    {
        base.initialize();
        (parentChunk, iconType) = (null, IconKind.Interact);
    }

    /// <summary>For what comes only when all enemies are beaten.</summary>
    protected void afterVictory(Action then) => Run(async () =>
    {
        await Until(static () => EnemyManager.Instance is { } enemies && enemies.isAllEnemyDead());
        then();
    });

    protected override void OnCreate() => EnemyManager.Instance?.register(this);

    protected override void OnStart() => InteractableManager.Instance?.register(this, iconOffset);

    protected override void OnDestroy()
    {
        InteractableManager.Instance?.unregister(this);
        EnemyManager.Instance?.unregister(this);
    }
}
