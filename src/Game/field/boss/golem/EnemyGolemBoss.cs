namespace app;

/// <summary>What the hill does. The later ones of a kind are the harder ones, and after a combo throw it goes on at once.</summary>
public enum GolemBossState
{
    Wait, Damage, Die, Run, AttackEarthQuake, AttackEarthQuake_1, AttackHand, AttackHand_1, AttackRockR, AttackRockL, AttackRockR_Combo, AttackRockL_Combo,
    AttackTackle, Rouse,
}

/// <summary>
/// The hill that got up. Its body stands where it stood and only lunges once in a while; its two hands punch the ground, throw pieces of the meadow,
/// and shake it until it breaks open.
/// </summary>
public sealed partial class EnemyGolemBoss : Boss
{
    const float LetGoFrame = 44, EndFrames = 140, Glow = 0.32f;
    const int Whirl = 0, Dust = 1, Burst = 2;

    public required CollisionData Tackle { get; init; }
    public required Func<bool, SceneObject> makeHand { get; init; }

    /// <summary>Where the body and its hands rest in the fight, and where the hill has lain.</summary>
    public Vector3 BasePosition { get; init; }
    public Vector3 Bed { get; init; }
    public required Vector3[] DefaultHandsPosition { get; init; }

    /// <summary>The right one and the left one.</summary>
    public EnemyGolemBossHand[] hands { get; } = new EnemyGolemBossHand[2];
    public override ReadOnlySpan<Character> looseParts => hands;

    protected override int rouseStateId => ConvertUtil.toInt(GolemBossState.Rouse);
    protected override AchievementId achievement => AchievementId.Glinarz;

    protected override void OnCreate()
    {
        base.OnCreate();
        COGOffset = SceneObjectUtil.toPixel(2);
        noKnockback = isNoTerrainHit = true;
        createStateList<GolemBossState>();

        createState(GolemBossState.Wait)
            .addUpdateEvent(updateWait)
            .addAction(createReturn())
            .addAction(new GolemHandsReturnAction())
            .addAction(createStand())
            .addEmpty();
        createState(GolemBossState.Rouse)
            .addAction(createReturn())
            .addAction(new GolemHandsReturnAction())
            .addAction(new AnimationAction(AnimatorHashes.toHash("Wake")))
            .addAction(createSequence().addWait(24).addCall(beginPhase))
            .addFinishedEvent(gotoWait);
        createDamage(GolemBossState.Damage)
            .addEnterEvent(fall)
            .addAnimation(AnimatorHashes.Damage)
            .addCall(() => setHandStates(GolemHandState.Damage))
            .addExitEvent(() => GlinarzLooks.setGlow(Object, phase))
            .addWait(120)
            .addFinishedEvent(gotoWait);
        createState(GolemBossState.Die)
            .addCall(slowDownGame)
            .addCall(() => setHandStates(GolemHandState.Die))
            .addAnimation(AnimatorHashes.Die)
            .addAction(new TempStatusAction(CharacterStatus.PressOff))
            .addAction(new ParticleAction(Burst))
            .addAction(createCrackle())
            .addAction(createSequence().addWait(LetGoFrame).addCall(letGo).addAction(new GolemBossMoveAction(60, Bed)))
            .addWait(EndFrames)
            .addFinishedEvent(finishDeath);

        createAttacks();
        thinkTable = buildThinkTable();
    }

    static ThinkTable buildThinkTable()
    {
        const PhaseLevel calm = PhaseLevel.Level1, angry = PhaseLevel.Level2, desperate = PhaseLevel.Level3;
        var table = new ThinkTable();
        table.add(calm, ThinkGroup.Group0, GolemBossState.AttackRockR);
        table.add(calm, ThinkGroup.Group0, GolemBossState.AttackRockL);
        table.add(calm, ThinkGroup.Group1, GolemBossState.AttackTackle);
        table.add(calm, ThinkGroup.Group2, GolemBossState.AttackHand);

        addThrows(table.add<GolemBossState>(angry, ThinkGroup.Group0), 50);
        table.add(angry, ThinkGroup.Group1, GolemBossState.AttackTackle);
        table.add(angry, ThinkGroup.Group2, GolemBossState.AttackHand);
        table.add(angry, ThinkGroup.Group3, GolemBossState.AttackEarthQuake);

        addThrows(table.addEntry(desperate, ThinkGroup.Group0, 1), 40).addWait(40).addState(GolemBossState.AttackTackle);
        table.add(desperate, ThinkGroup.Group1, GolemBossState.AttackHand_1);
        table.add(desperate, ThinkGroup.Group2, GolemBossState.AttackEarthQuake_1);
        return table;
    }

    static ThinkTableEntry addThrows(ThinkTableEntry entry, float pause) => entry
        .addState(GolemBossState.AttackRockL_Combo).addWait(pause).addState(GolemBossState.AttackRockR_Combo).addWait(pause)
        .addState(GolemBossState.AttackRockL_Combo).addWait(pause).addState(GolemBossState.AttackRockR_Combo);

    /// <summary>To where it stands, as a blow can have stopped it in the middle of a lunge.</summary>
    GolemBossMoveAction createReturn() => new(30, BasePosition);

    static AnimationAction createStand() => new(AnimatorHashes.Wait, 10) { isBackground = true, noFlip = true };

    /// <summary>Its light breaks out of the earth while it lies.</summary>
    void fall()
    {
        GlinarzLooks.setGlow(Object, phase, Glow);
        requestEffect(Burst);
        GameManager.Instance?.gameCamera?.RequestCameraShake(5, 30);
        SEManager.Instance?.RequestSE(SE.guardBroken);
    }

    /// <summary>Also anew.</summary>
    public void setHandState(int hand, GolemHandState state) => hands[hand].setState(state, true);

    void setHandStates(GolemHandState state)
    {
        foreach (var hand in hands) hand.setState(state);
    }

    void beginPhase()
    {
        showPhase();
        requestEffect(Burst);
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, 24, CameraShakeKind.Vertical);
        SEManager.Instance?.RequestSE(SE.impact);
    }

    /// <summary>Without the light it is a hill again.</summary>
    void letGo()
    {
        GlinarzLooks.putToSleep(Object);
        requestEffect(Burst);
        SEManager.Instance?.RequestSE(SE.impact);
        onLetGo?.Invoke();
    }

    protected override void changeLooks()
    {
        GlinarzLooks.showPhase(Object, phase);
        foreach (var hand in hands) GlinarzLooks.showPhase(hand, phase);
    }

    /// <summary>The hands come with each life of the hill, and go with it.</summary>
    public override void initialize()
    {
        warp(BasePosition);
        for (int i = 0; i < hands.Length; i++)
        {
            if (hands[i].Exists()) continue;
            bool isRight = i == 0;
            hands[i] = World.Spawn(() => makeHand(isRight), DefaultHandsPosition[i], GameConstants.facingCamera, Object.Parent).Get<EnemyGolemBossHand>()!;
            hands[i].owner = this;
            hands[i].cachedCollisionController!.DamageListener = cachedCollisionController;
        }
        base.initialize();
    }

    protected override void OnStart()
    {
        base.OnStart();
        pressBody?.isFixed = true;
    }

    public override bool dispose()
    {
        foreach (var hand in hands) if (hand.Exists()) hand.kill();
        return base.dispose();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        slowParts(hands);
    }
}
