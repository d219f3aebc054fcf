namespace app;

/// <summary>What the chandelier does. It goes round all the while.</summary>
public enum GemBossState { Wait, Damage, Die, Run, AttackA, AttackB, Rouse }

/// <summary>
/// The chandelier that looks for its ceiling. It goes round the middle of the hall, the faster the more it is hurt, and drops its glass and shoots its
/// flames in turn. The candles tell which comes next.
/// </summary>
public sealed class EnemyGemBoss : Boss
{
    const float Radius = 10 * SceneObjectUtil.CellSize, SlowTurn = 0.01f, FastTurn = 0.02f, Lean = 0.25f, RingFollow = 3; // radians a frame
    const float WaitFrames = 120, KindleFrames = 20, Rise = 96, RiseFrames = 32, Up = MathF.PI / 2;
    const int Burst = 0;

    bool nextAttackA;
    float orbitAngle, kindled;
    Vector3 ringPosition, ringVelocity;
    CandleRing candles = null!;

    /// <summary>It leans, and the ring trails it.</summary>
    public required SceneObject Chandelier { get; init; }
    public required SceneObject Ring { get; init; }

    protected override int rouseStateId => ConvertUtil.toInt(GemBossState.Rouse);

    protected override void OnCreate()
    {
        base.OnCreate();
        Light = AlphaLinker.ofGround(this);
        noKnockback = isNoTerrainHit = true;
        candles = Ring.Get<CandleRing>()!;
        createStateList<GemBossState>();

        createAttack(GemBossState.Wait)
            .addCall(wait)
            .addEveryFrame(lightCandles)
            .addWait(WaitFrames)
            .addFinishedEvent(chooseNextAttack);
        createState(GemBossState.Rouse)
            .addCall(() => play("Damage"))
            .addAction(createSequence().addWait(20).addCall(beginPhase))
            .addWait(64)
            .addFinishedEvent(gotoWait);
        createDamage(GemBossState.Damage)
            .addCall(() => play("Damage"))
            .addWait(120)
            .addFinishedEvent(gotoWait);
        createState(GemBossState.Die)
            .addCall(slowDownGame)
            .addCall(() => play("Die"))
            .addCall(() => candles.lit = 0)
            .addAction(new ParticleAction(Burst))
            .addAction(new FadeAction(120) { isBackground = true })
            .addAction(createCrackle())
            .addWait(140)
            .addFinishedEvent(finishDeath);

        var volley = createSequence().addAction(new BulletSpawnAction(Lustrel.flame, onAttackABullet));
        for (int i = 1; i < LustrelLooks.shots; i++) volley.addWait(10).addAction(new BulletSpawnAction(Lustrel.flame, onAttackABullet));
        createState(GemBossState.AttackA)
            .addCall(() => play("AttackA"))
            .addAction(volley)
            .addFinishedEvent(gotoWait);
        createState(GemBossState.AttackB)
            .addEnterEvent(aimAttackB)
            .addCall(() => play("AttackB"))
            .addAction(new BulletSpawnAction(Lustrel.glass, static glass => glass.rotationZ = glass.moveDirection = 0) { fromTarget = true })
            .addAction(new SEAction(SE.spell))
            .addWait(180)
            .addFinishedEvent(gotoWait);
    }

    void play(string clip) => cachedAnimator?.CrossFade(Animator.Hash(clip), 6);

    /// <summary>A flame hums if flames come next.</summary>
    void wait()
    {
        play(nextAttackA ? "Kindle" : "Wait");
        kindled = candles.lit = 0; // some still burn if it was kept from shooting
        if (nextAttackA) SEManager.Instance?.RequestSE(SE.spiritMends);
    }

    /// <summary>One candle after the other, while it waits for its flames.</summary>
    void lightCandles()
    {
        if (!nextAttackA) return;
        kindled += deltaTime;
        candles.lit = Math.Min((int)(kindled / KindleFrames), LustrelLooks.shots);
    }

    void chooseNextAttack()
    {
        var next = nextAttackA ? GemBossState.AttackA : GemBossState.AttackB;
        nextAttackA = !nextAttackA;
        setState(next);
    }

    /// <summary>Where he stands, not where his heart is.</summary>
    void aimAttackB()
    {
        if (targetModel is { } target) targetPosition = target.position;
    }

    /// <summary>A flame leaves its candle.</summary>
    void onAttackABullet(Bullet flame)
    {
        if (candles.lit > 0) flame.warp(GameConstants.onFloor(candles.flameOf(--candles.lit)));
        SEManager.Instance?.RequestSE(SE.magicShot);
        flame.overwrite(rise);
    }

    /// <summary>It rises and turns to its target before it flies.</summary>
    static void rise(Bullet flame) => flame.createState(StraightBulletState.Idle)
        .addCall(() => LustrelLooks.showPhase(flame, Math.Max(((Boss)flame.owner!).phase, 0)))
        .addAction(new EasedMoveAction(Up, Rise, RiseFrames) { easeMode = EaseMode.EaseOut })
        .addEveryFrame(() => flame.rotationZ = flame.moveDirection = flame.targetDirection)
        .addFinishedEvent(((BulletStraight)flame).launch);

    /// <summary>It bursts like any glass.</summary>
    protected override void finishDeath()
    {
        GameManager.Instance?.gameCamera?.RequestCameraShake(3, 12);
        GameManager.Instance?.requestDieEffect(this);
        base.finishDeath();
    }

    void beginPhase()
    {
        showPhase();
        requestEffect(Burst);
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, 20);
        SEManager.Instance?.RequestSE(SE.guardBroken);
    }

    protected override void changeLooks()
    {
        LustrelLooks.showPhase(Object, phase);
        candles.speed = 0.01f + phase * 0.012f;
    }

    /// <summary>It is never harder than the hero.</summary>
    public override void applyStageLevel()
    {
        int hero = GameData.current.inventory.hero.level;
        level = Math.Min(GameManager.Instance?.stageLevel ?? hero, hero);
    }

    /// <summary>It is on its round from the first picture on, with its ring.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        position = VectorMath.unit(orbitAngle) * Radius;
        ringPosition = Chandelier.Position;
    }

    bool isStill => isDead || isTempStatusOld(CharacterStatus.Damage);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (isStill) return;
        orbitAngle = MathUtil.wrapAngle(orbitAngle + deltaTime * (FastTurn - (FastTurn - SlowTurn) * Math.Clamp(hpRate, 0, 1)));
        position = VectorMath.unit(orbitAngle) * Radius;
    }

    /// <summary>It leans outwards at both ends of its round, and the ring comes a little later.</summary>
    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        ringPosition = SmoothDamp.dampToward(ringPosition, Chandelier.Position, ref ringVelocity, RingFollow, deltaTime);
        Ring.Position = ringPosition;
        float side = MathF.Abs(orbitAngle) <= Up ? Up - MathF.Abs(orbitAngle) : MathF.Abs(MathUtil.wrapAngle(orbitAngle - MathF.PI)) - Up;
        Chandelier.SetWorldEuler(new(GameConstants.viewTiltDegrees, 0, isStill ? 0 : MathUtil.toDegrees(side * Lean)));
    }
}
