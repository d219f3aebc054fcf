namespace app;

/// <summary>
/// The base of every enemy. A kind builds its states when it is created, with the builders for waiting, chasing, pain and death and its own
/// attacks, and enters one of those in <see cref="selectAttack"/>.
/// </summary>
public abstract partial class Enemy : Character
{
    public required EnemyId EnemyID { get; init; }
    public required CharacterParameterResource Parameter { get; init; }
    public override CharacterParameterResource characterParameter => Parameter;

    /// <summary>Where it can be hit.</summary>
    public required CollisionData Body { get; init; }

    public override string getCharacterName() => TextTable.getEnemyName((int)EnemyID);

    /// <summary>The kind on an object of its own, with its sheet's picture and clips.</summary>
    public static SceneObject build(Enemy enemy)
    {
        var made = new SceneObject(enemy.EnemyID.ToString());
        var figure = new SceneObject("body", made);
        (enemy.BodyTransform, enemy.LinkedSprites) = (figure, [figure.Add(new SpriteRenderer())]);
        made.Add(new Animator { Clips = Assets.Get(EnemySprites.of(enemy.EnemyID)).Clips, Figure = figure });
        made.Add(new CollisionContoller());
        made.Add(enemy);
        return made;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        chaseRange = SceneObjectUtil.toPixel(Parameter.ChaseRange);
    }

    protected override void OnStart()
    {
        base.OnStart();
        checkStates();
        if (!isPooled) initialize();
        if (pressBody != null) pressBody.priority = RandomUtil.range(RandomUtil.shared, 0, 100000);
    }

    public override void initialize()
    {
        base.initialize();
        setState(waitStateId);
        initializeHPScaled(1);
        EnemyManager.Instance?.register(this);
        Object.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, 0));
    }

    public override bool dispose()
    {
        EnemyManager.Instance?.unregister(this);
        return base.dispose();
    }

    public void initializeHPScaled(float rate) => initializeHP(Math.Max(1, (int)(Parameter.HPRate * ParameterMaster.getEnemyPower(level) * rate)));

    /// <summary>Its level alone decides how hard it hits.</summary>
    public override AttackWork getAttack() => attackWork.set((int)(ParameterMaster.getAttackForLevel(level) * (isBadStatus(BadStatus.Light) ? 0.9f : 1)));

    protected override void OnUpdate()
    {
        base.OnUpdate();
        hasAttackPermission = false;
        probeTarget();
        updateSearch();
        thinkTable?.update(deltaTime);
        if (!isDead && !isTempStatus(CharacterStatus.NoDamage)) requestCollider(Body);
    }
}
