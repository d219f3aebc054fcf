namespace app.manager;

/// <summary>Runs one scene: knows its mode, its stage and its party, and hands out whatever is pooled.</summary>
[Runs(Phase.Managers)]
public sealed partial class GameManager : Singleton<GameManager>
{
    public GameMode GameMode { get; init; }

    /// <summary>What is made in play hangs below it, and pauses with it.</summary>
    public required SceneObject ObjectParent { get; init; }
    public SceneObject temp => ObjectParent;

    /// <summary>The hero, then his companions.</summary>
    public Player?[] players { get; } = new Player?[3];
    public Player? primaryPlayer => players[0];

    /// <summary>The camera tells by itself which one it is.</summary>
    public GameCamera? gameCamera { get; set; }

    public IStage? stage { get; set; }

    /// <summary>The light of the stage; none leaves the light as it is.</summary>
    public ColorDef? currentColor { get; set; }
    public int stageLevel { get; set; } = 1;
    public int stageLevel_Layer => stageLevel + (SystemManager.Instance?.levelOffset ?? 0) / 2;

    /// <summary>Carries characters and bullets along, in units a frame.</summary>
    public Vector3 windVector { get; set; }

    public bool isShop { get; set; }
    public bool isLastBattle { get; set; }

    /// <summary>The floor is one to rest on.</summary>
    public bool isSetupArea { get; set; }
    public bool isClockTime => primaryPlayer is { isClockTime: true };

    /// <summary>Opens the ways where walls were broken: the centres of their cells.</summary>
    public void eraseBreakable(List<Vector3> cells)
    {
        foreach (var cell in cells) stage?.setAstarStatus(cell, PathCellKind.None);
    }

    /// <summary>Lets the enemies attack in turn.</summary>
    public EnemyAttackCoordinator permission { get; } = new();

    protected override void OnCreate()
    {
        base.OnCreate();
        PooledObjects.createPools(ObjectParent);
    }

    protected override void OnUpdate()
    {
        if (isPause) return;
        updateFinishMove();
        updateStageDark();
        permission.update(DeltaTimeController.getDeltaTime(DeltaChannel.Game));
    }

    protected override void OnLateUpdate()
    {
        if (!isPause) permission.grantSlots();
    }
}
