namespace app;

public enum FlowerState { Wait, Damage, Die, Run, AttackStart, Attack, AttackB }

/// <summary>
/// Rooted, and hungry: sways, shows its teeth, and snaps at where its target stood. The poisonous one spits at those whom its neck can't reach. Others
/// have to go round it.
/// </summary>
public sealed partial class EnemyFlower : Enemy
{
    const float WarningFrames = 60, BiteFrames = 20, DazedFrames = 60, BiteCells = 3, SpitCells = 6, PopFrames = 10;
    const float SinkHeight = 20, SinkFrames = 30, HoldFrames = 20, RiseHeight = 64, RiseFrames = 20, VenomFall = 1.2f;

    /// <summary>Where the venom leaves its head. From the middle it would burst in a wall that stands one cell behind the flower.</summary>
    static readonly Vector3 jaws = new(0, -10, 0);

    float headAttackTimer;

    public required CollisionData Skull { get; init; }
    public required CollisionData Teeth { get; init; }

    /// <summary>Carries the shapes of the head.</summary>
    public required CollisionContoller HeadCollider { get; init; }

    /// <summary>What is left of a piece when it pops off.</summary>
    public required Template Scraps { get; init; }
    public Template? Spit { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        (noKnockback, lifebarOffset) = (true, 32);
        var teeth = kind.rate(Teeth);
        createStateList<FlowerState>();

        createState(FlowerState.Wait)
            .addUpdateEvent(updateWait)
            .addEveryFrame(() => swayBodies(0.1f, 2))
            .addEmpty();
        createDamage(FlowerState.Damage)
            .addWait(DazedFrames)
            .addEveryFrame(() => swayBodies(0.05f, 1))
            .addFinishedEvent(gotoWait);
        createDeath();

        createThreat(FlowerState.AttackStart)
            .addCall(() => aimTargetPosition(SceneObjectUtil.toPixel(BiteCells)))
            .addWait(WarningFrames)
            .addEveryFrame(() => swayBodies(0.2f, 2))
            .addFinishedEvent(() => setState(FlowerState.Attack));
        createAttack(FlowerState.Attack)
            .addEnterEvent(() => headAttackTimer = 0)
            .addEveryFrame(() => updateHeadAttack(teeth))
            .addAction(new SEAction(SE.flowerSnap))
            .addAction(new FlowerBossHeadAction(head))
            .addEveryFrame(followHead)
            .addFinishedEvent(gotoWait);
        if (Spit != null) createSpit(Spit);
    }

    void createDeath()
    {
        var pops = createSequence();
        foreach (var piece in Bodies.Reverse()) pops.addCall(() => detachBody(piece)).addWait(PopFrames);
        createState(FlowerState.Die)
            .addEnterEvent(setNoTerrainHit)
            .addAction(pops)
            .addAction(new SEAction(SE.crackle) { interval = 20, isBackground = true })
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addFinishedEvent(finishDeath);
    }

    /// <summary>Its head sinks, swells and shoots up.</summary>
    void createSpit(Template spit)
    {
        targetProbe = new MoveCheckRequest(this, ColliderType.Wall);
        createBreathThreat(FlowerState.AttackB)
            .addCall(aimSpit)
            .addEveryFrame(followHead)
            .addAction(createSequence()
                .addTween(raiseHead(SinkHeight, SinkFrames))
                .addWait(HoldFrames)
                .addTween(raiseHead(RiseHeight, RiseFrames))
                .addCall(aimSpit)
                .addAction(new SEAction(SE.spell) { attenuation = true }) // at whoever is in its room, however far
                .addAction(new BulletSpawnAction(spit, placeBulletAtHead), true))
            .addFinishedEvent(gotoWait);
    }

    /// <summary>When it begins, so that its head looks there, and again when it spits.</summary>
    void aimSpit() => aimTargetPosition(SceneObjectUtil.toPixel(SpitCells));

    void placeBulletAtHead(Bullet bullet)
    {
        var mouth = head.Position + jaws;
        bullet.warp(mouth);
        bullet.rotationZ = bullet.moveDirection = MathUtil.angle(targetPosition - mouth);
        bullet.overwrite(venom => venom.getState(0)!.addEveryFrame(() => sink(venom)));
    }

    /// <summary>From the height of the mouth to where it hits, before it reaches anybody: it would be seen half a cell above.</summary>
    static void sink(Bullet venom) => venom.position = venom.position with { Z = MathF.Min(venom.position.Z + VenomFall * venom.deltaTime, 0) };

    Tween raiseHead(float height, float frames) => head.TweenLocalPosition(new(0, height, 0), frames);

    protected override void OnStart()
    {
        base.OnStart();
        GameManager.Instance?.stage?.setAstarStatus(position, PathCellKind.Wall);
        pressBody?.isFixed = true;
        placeBodies();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (isDead) return;
        HeadCollider.requestCollider(Skull);
        showHead(targetPosition.X > position.X);
        Figure.Enabled = HeadPicture.Object.Position.Y >= position.Y;
    }

    /// <summary>Only on the way out.</summary>
    void updateHeadAttack(CollisionData teeth)
    {
        headAttackTimer += deltaTime;
        if (headAttackTimer <= BiteFrames) HeadCollider.requestCollider(teeth);
    }

    /// <summary>Only its head turns.</summary>
    protected override void lookAtTarget() => targetPosition = targetModel?.cog ?? targetPosition;

    /// <summary>Needs no turn, and can't run after anybody.</summary>
    protected override void tryAttack()
    {
        if (isAttackReady) selectAttack();
    }

    protected override void selectAttack() => setState(
        Spit == null || targetDistance <= SceneObjectUtil.toPixel(BiteCells) && !isTargetWall ? FlowerState.AttackStart : FlowerState.AttackB);

    protected override void onDefeated(GameModel? killer, ItemData? weapon)
    {
        GameManager.Instance?.stage?.setAstarStatus(position, PathCellKind.None);
        base.onDefeated(killer, weapon);
    }
}
