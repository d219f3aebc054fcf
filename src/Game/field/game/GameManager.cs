namespace app.manager;

/// <summary>Runs one scene: knows its mode, its stage and its party, and hands out whatever is pooled.</summary>
[Runs(Phase.Managers)]
public sealed partial class GameManager : Singleton<GameManager>
{
    public GameMode GameMode { get; init; }

    /// <summary>What is made in play hangs below it, and pauses with it.</summary>
    public required SceneObject ObjectParent { get; init; }
    public SceneObject temp => Dungeon?.objectParent ?? ObjectParent;

    /// <summary>The hero, then his companions.</summary>
    public Player?[] players { get; } = new Player?[3];
    public Player? primaryPlayer => players[0];

    /// <summary>A heart would be wasted: all are at full life, or beaten, and those only a potion or a meal helps up.</summary>
    public bool isPLFullHP => Array.TrueForAll(players, static player => !player.Exists() || player.isDead || player.isMaxHp);

    /// <summary>Set by the camera itself.</summary>
    public GameCamera? gameCamera { get; set; }

    /// <summary>The light of the stage; none leaves the light as it is.</summary>
    public ColorDef? currentColor { get; set; }

    /// <summary>Carries characters and bullets along, in units a frame.</summary>
    public Vector3 windVector { get; set; }

    public bool isShop { get; set; }

    /// <summary>The floor is one to rest on.</summary>
    public bool isSetupArea => Dungeon is { isSetupArea: true };
    public bool isClockTime => primaryPlayer is { isClockTime: true };

    /// <summary>Opens the ways where walls were broken: the centres of their cells.</summary>
    public void eraseBreakable(List<Vector3> cells)
    {
        if (cells.Count > 0) Dungeon?.setAstar(cells);
    }

    /// <summary>Lets the enemies attack in turn.</summary>
    public EnemyAttackCoordinator permission { get; } = new();

    protected override void OnCreate()
    {
        base.OnCreate();
        PooledObjects.createPools(ObjectParent);
        prepareEffects();
    }

    protected override void OnUpdate()
    {
        if (isHeld) return;
        recordOutcome();
        updateHitTimers();
        Meal.updateMeal(DeltaTimeController.enemy);
        updateFinishMove();
        updateBattleLog();
        updateStageDark();
        permission.update(DeltaTimeController.getDeltaTime(DeltaChannel.Game));
    }

    protected override void OnLateUpdate()
    {
        if (SystemManager.current.isAwaitAreaChange) return; // a floor that was asked for waits its turn
        if (isPause || isGameOver)
        {
            floorChanged = false;
            return;
        }
        permission.grantSlots();
        if (floorChanged) SystemManager.current.nextFloor(onFloorFaded);
    }
}
