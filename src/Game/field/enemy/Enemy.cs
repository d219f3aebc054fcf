namespace app;

/// <summary>
/// The base of every enemy. A kind builds its states when it is created, with the builders for waiting, chasing, pain and death and its own
/// attacks, and enters one of those in <see cref="selectAttack"/>.
/// </summary>
public abstract partial class Enemy : Character
{
    public required EnemyId EnemyID { get; init; }

    /// <summary>The numbers of its own; those of its row in the table are added when it is created.</summary>
    public required CharacterParameterResource Parameter { get; set; }
    public override CharacterParameterResource characterParameter => Parameter;

    /// <summary>Where it can be hit.</summary>
    public required CollisionData Body { get; init; }

    /// <summary>The place that it came out of. Its battle goes on while somebody stands for it.</summary>
    public EnemyWait? awaiter { get; set; }

    public override string getCharacterName() => TextTable.getEnemyName((int)EnemyID);

    /// <summary>The kind on an object of its own, with the picture and clips of its sheet and with its effects.</summary>
    public static SceneObject build(Enemy enemy, params ParticleSettings[] effects) => build(enemy, null, effects);

    /// <summary>One with loose parts, such as a shield.</summary>
    public static SceneObject build(Enemy enemy, string? rig, params ParticleSettings[] effects)
    {
        var sheet = Assets.Get(EnemySprites.of(enemy.EnemyID));
        var made = new SceneObject(enemy.EnemyID.ToString());
        var figure = new SceneObject("body", made);
        figure.Add(new SpriteRenderer());
        figure.Add(new SortingGroup { Ground = () => enemy.groundPosition });
        if (rig != null) figure.Build(sheet, rig);
        figure.GetAllBelow(enemy.LinkedSprites);
        enemy.BodyTransform = figure;
        enemy.ParticleObject = Array.ConvertAll(effects, settings => effect(made, settings, new(0, -2, -1))); // before its body, yet behind whoever stands before it
        made.Add(new Animator { Clips = sheet.Clips, Figure = figure });
        made.Add(new CollisionContoller());
        made.Add(enemy);
        return made;
    }

    /// <summary>Waits on a body, among the figures, until a state plays it.</summary>
    public static ParticleSystem effect(SceneObject on, ParticleSettings settings, Vector3 place = default, SortingLayer layer = SortingLayer.Character) =>
        new SceneObject("effect", on) { LocalPosition = place }.Add(new ParticleSystem { Settings = settings, StartsByItself = false, Layer = layer });

    /// <summary>What its row in the roster adds, such as a shield. Before its first frame.</summary>
    public virtual void exSetup(EnemyWorkFlags flags) { }

    /// <summary>Its row in the table.</summary>
    protected EnemyKind kind { get; private set; } = null!;

    protected override void OnCreate()
    {
        kind = Parameter.IsBoss ? EnemyKind.ofBoss(EnemyID) : EnemyKind.of(EnemyID);
        Parameter = kind.rate(Parameter);
        base.OnCreate();
        chaseRange = SceneObjectUtil.toPixel(Parameter.ChaseRange);
        if (isFlyer) traceFilter = PathCellKind.Wall;
    }

    protected override void OnStart()
    {
        base.OnStart();
        checkStates();
        lastTPos = position;
        if (!isPooled) initialize();
        if (pressBody != null) pressBody.priority = RandomUtil.range(RandomUtil.shared, 0, 100000);
    }

    public override void initialize()
    {
        base.initialize();
        setState(waitStateId);
        initializeHPScaled(1);
        EnemyManager.Instance?.register(this);
        Object.SetWorldEuler(GameConstants.facingCamera);
    }

    public override bool dispose()
    {
        EnemyManager.Instance?.unregister(this);
        return base.dispose();
    }

    protected override void forget()
    {
        base.forget();
        Array.Clear(aggro);
        (searchState, lostTimer, tileDamageTimer, targetModel, awaiter, hasRun) = (SearchState.Search, 0, 0, null, null, false);
        (attackTimer, timerSetting, hasAttackPermission, durabilityDamageRate, noKnockback) = (FirstPause, 0, false, 1, false);
    }

    public void initializeHPScaled(float multiplier) => initializeHP(Math.Max(1, (int)(Parameter.HPRate * ParameterMaster.getEnemyPower(level) * multiplier)));

    /// <summary>No hero feels it: what a blow does to him comes from its shape and from both levels, see <see cref="Player.receiveHit"/>.</summary>
    public override AttackWork getAttack() => attackWork.set(ParameterMaster.getAttackForLevel(level) * (isBadStatus(BadStatus.Light) ? 0.9f : 1));

    protected override void OnUpdate()
    {
        base.OnUpdate();
        hasAttackPermission = false;
        requestWayCheck();
        if (getCurrentStateID() != damageStateId && lift == 0) checkTile();
        updateSearch();
        thinkTable?.update(deltaTime);
        if (!isDead && !isTempStatus(CharacterStatus.NoDamage)) requestCollider(Body);
        if (tileDamageTimer > 0) tileDamageTimer -= deltaTime;
        if (isFlyer) pendingTerrainMask = ColliderType.Wall;
    }

    protected override void OnLateUpdate()
    {
        stayInRoom();
        base.OnLateUpdate();
    }
}
