namespace app;

/// <summary>How the wheels follow each other, and how they live and die with the river.</summary>
public sealed partial class EnemyFrostBoss
{
    const float LooseFollow = 100, TightFollow = 4, PatrolFollow = 60, CenterFollow = 14;
    const float PatrolTurn = 0.05f, CenterTurn = 0.2f, Arrived = 16;

    readonly Vector3[] bodyVelocities = new Vector3[RiverSprites.wheels];
    float chainSmoothTime = LooseFollow;
    int patrolIndex;

    /// <summary>Each wheel hangs so many cells behind the one before it.</summary>
    void traceHead(float spacing)
    {
        chainSmoothTime = MathF.Max(chainSmoothTime - deltaTime, TightFollow);
        var behind = VectorMath.unit(moveDirection) * SceneObjectUtil.toPixel(spacing);
        for (int i = 1; i < Children.Length; i++) follow(i, Children[i - 1].position - behind, chainSmoothTime);
    }

    void follow(int wheel, Vector3 goal, float smoothTime) =>
        Children[wheel].position = SmoothDamp.dampToward(Children[wheel].position, goal, ref bodyVelocities[wheel], smoothTime, deltaTime);

    void patrolHead()
    {
        var goal = IdlePositions[patrolIndex];
        follow(0, goal, PatrolFollow);
        var way = goal - head.position;
        if (MathUtil.length(way) <= Arrived) patrolIndex = (patrolIndex + 1) % IdlePositions.Length;
        else moveDirection = MathUtil.rotateToward(moveDirection, MathUtil.angle(way), PatrolTurn * deltaTime);
    }

    /// <summary>The others will hang above it.</summary>
    void centerHead()
    {
        follow(0, default, CenterFollow);
        moveDirection = MathUtil.rotateToward(moveDirection, -MathF.PI / 2, CenterTurn * deltaTime);
    }

    void resetChain()
    {
        chainSmoothTime = LooseFollow;
        Array.Clear(bodyVelocities);
    }

    /// <summary>The wheels come with each life of the river, and go with it.</summary>
    public override void initialize()
    {
        for (int i = 0; i < Children.Length; i++)
        {
            if (Children[i].Exists()) continue;
            int wheel = i;
            Children[i] = World.Spawn(() => makeWheel(wheel), Bed[i], parent: Object.Parent).Get<EnemyFrostBossBody>()!;
            Children[i].owner = this;
            Children[i].cachedCollisionController!.DamageListener = cachedCollisionController;
        }
        warp(Bed[0]);
        base.initialize();
    }

    public override bool dispose()
    {
        foreach (var wheel in Children) if (wheel.Exists()) wheel.kill();
        return base.dispose();
    }

    /// <summary>Whoever looks for somebody to aim at finds the wheels.</summary>
    protected override void OnUpdate()
    {
        addTempStatus(CharacterStatus.NoDamage);
        base.OnUpdate();
        slowParts(Children);
    }

    protected override void OnLateUpdate()
    {
        if (head.Exists()) position = head.position;
        base.OnLateUpdate();
    }
}
