/*
 * Runs the fight by giving orders to six wheels. OnCreate builds the states of the river and fills
 * a ThinkTable, which picks attacks by phase. An attack writes targets into the wheels and
 * switches their states; then it waits until they are Idle again or runs for a set time, and goes
 * back to Wait. While the river waits, rotates or fires its first two volleys, patrolHead,
 * centerHead and traceHead move wheels from here. All of this works on Children, which initialize
 * must have filled.
 */
namespace app;

/// <summary>What the river does. The later ones of a kind are the harder ones; after the reverse falls the wheels climb up again.</summary>
public enum FrostBossState
{
    Wait, Damage, Die, Run, AttackFallA, AttackFallReverseA, AttackFallB, AttackFallReverseB, AttackBoomerang, AttackShootLv1, AttackShootLv2, AttackShootLv3,
    AttackRotateLV1, AttackRotateLV2, AttackRotateLV3, Rouse,
}

/// <summary>
/// The river that froze in mid-leap. What one sees are six wheels, of which the first one leads; the river itself is the will that moves them, and has
/// the life that they share.
/// </summary>
public sealed partial class EnemyFrostBoss : Boss
{
    /// <summary>
    /// DieFrames matches the 60 frames over which a dying wheel fades, so keep the two equal.
    /// CrackFrames has to lie within RouseFrames: the ice breaks at 24, which leaves 60 of the 84
    /// frames before Wait.
    /// </summary>
    const float DieFrames = 60, CrackFrames = 24, RouseFrames = 84, AimFrames = 60;

    /// <summary>Over which hook each wheel hangs before it falls, the head first.</summary>
    static readonly int[] orderA = [2, 3, 0, 5, 4, 1], orderB = [1, 5, 2, 3, 4, 0];

    /// <summary>
    /// All six wheels are sent to this one point; the 20 frames between their departures space them
    /// out.
    /// </summary>
    static readonly Vector3 gatherPoint = new(0, 160, 0);

    /// <summary>
    /// Takes the index of the wheel, 0 for the head. The method initialize calls it for each wheel
    /// that does not exist, so every call has to build a new object.
    /// </summary>
    public required Func<int, SceneObject> makeWheel { get; init; }

    /// <summary>What the head visits in turn while it waits, from where each wheel shoots, and where they hang before they fall.</summary>
    public required Vector3[] IdlePositions { get; init; }
    /// <summary>
    /// Read by wheel index in setShootTargets, so an array with fewer entries than wheels throws.
    /// </summary>
    public required Vector3[] ShootPositions { get; init; }
    /// <summary>
    /// The falls read this through orderA and orderB, whose values run from 0 to 5, so it needs six
    /// entries. AttackBoomerang uses gatherPoint instead.
    /// </summary>
    public required Vector3[] BoomerangPositions { get; init; }

    /// <summary>Where the chain lies before the fight, the head first.</summary>
    public required Vector3[] Bed { get; init; }

    /// <summary>The head is the first one.</summary>
    public EnemyFrostBossBody[] Children { get; } = new EnemyFrostBossBody[RiverSprites.wheels];
    /// <summary>
    /// Null until initialize has spawned the wheels.
    /// </summary>
    EnemyFrostBossBody head => Children[0];

    protected override int rouseStateId => ConvertUtil.toInt(FrostBossState.Rouse);
    protected override AchievementId achievement => AchievementId.Euroza;

    /// <summary>
    /// The lambdas given to the states look up Children when they run, not here. So the states can
    /// be built before there are wheels, and still work after initialize has replaced dead ones.
    /// </summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        // OnLateUpdate puts the river where its head is, so a push or a wall acting on the river
        // itself would be overwritten in the same frame.
        noKnockback = isNoTerrainHit = true;
        createStateList<FrostBossState>();

        // An attack can leave the wheels far apart, so resetChain sets the smooth time back to
        // 100. From there traceHead takes off a frame's time in each frame down to 4, and the
        // chain closes gently over 96 frames.
        createState(FrostBossState.Wait)
            .addUpdateEvent(updateWait)
            .addCall(resetChain)
            .addCall(() => setBodiesState(FrostBossBodyState.Idle))
            .addEveryFrame(patrolHead)
            .addEveryFrame(() => traceHead(1))
            .addEmpty();
        createState(FrostBossState.Rouse)
            .addCall(() => setBodiesState(FrostBossBodyState.Damage))
            .addAction(createSequence().addWait(CrackFrames).addCall(beginPhase))
            .addWait(RouseFrames)
            .addFinishedEvent(gotoWait);
        createDamage(FrostBossState.Damage)
            .addCall(() => setBodiesState(FrostBossBodyState.Damage))
            .addWait(120)
            .addFinishedEvent(gotoWait);
        createState(FrostBossState.Die)
            .addCall(slowDownGame)
            .addCall(() => setBodiesState(FrostBossBodyState.Die))
            .addCall(() => onLetGo?.Invoke())
            .addAction(new CameraShakeAction(4, 60))
            .addAction(createSequence().addAction(new SEAction(SE.crackle) { interval = 18, isBackground = true }))
            .addWait(DieFrames)
            .addFinishedEvent(finishDeath);

        createFallState(FrostBossState.AttackFallA, orderA, FrostBossBodyState.Fall);
        createFallState(FrostBossState.AttackFallReverseA, orderA, FrostBossBodyState.FallReverse);
        createFallState(FrostBossState.AttackFallB, orderB, FrostBossBodyState.Fall);
        createFallState(FrostBossState.AttackFallReverseB, orderB, FrostBossBodyState.FallReverse);
        createOrders(FrostBossState.AttackBoomerang, FrostBossBodyState.Boomerang, _ => gatherPoint);
        createRotateState(FrostBossState.AttackRotateLV1, 80);
        createRotateState(FrostBossState.AttackRotateLV2, 140);
        // The state is handed back by createRotateState, so that the hardest form can add its beam
        // to it.
        createRotateState(FrostBossState.AttackRotateLV3, 200).addAction(new FrostBossBeamAction());
        // The shooting order leaves out the head, so each of these three must give it a state:
        // Manual, in which centerHead moves it, or Trace, which brings its own action.
        createShootState(FrostBossState.AttackShootLv1, 180).addCall(() => head.setState(FrostBossBodyState.Manual)).addEveryFrame(centerHead);
        createShootState(FrostBossState.AttackShootLv2, 240).addCall(() => head.setState(FrostBossBodyState.Manual)).addEveryFrame(centerHead);
        createShootState(FrostBossState.AttackShootLv3, 240).addCall(() => head.setState(FrostBossBodyState.Trace));
        thinkTable = buildThinkTable();
    }

    /// <summary>
    /// Each entry is a single state, and entries of one group share a rest of 240 frames. With all
    /// groups rested, the first phase has four candidates, two of them falls, so a fall comes up
    /// half the time; after it, neither fall can be picked until Group1 has rested.
    /// </summary>
    static ThinkTable buildThinkTable()
    {
        const PhaseLevel frozen = PhaseLevel.Level1, adrift = PhaseLevel.Level2, rushing = PhaseLevel.Level3;
        var table = new ThinkTable();
        table.add(frozen, ThinkGroup.Group0, FrostBossState.AttackShootLv1);
        table.add(frozen, ThinkGroup.Group1, FrostBossState.AttackFallA);
        table.add(frozen, ThinkGroup.Group1, FrostBossState.AttackFallB);
        table.add(frozen, ThinkGroup.Group2, FrostBossState.AttackRotateLV1);

        // Rests belong to the group and outlast a change of phase: after AttackShootLv1,
        // AttackShootLv2 has to wait for Group0 as well.
        table.add(adrift, ThinkGroup.Group0, FrostBossState.AttackShootLv2);
        table.add(adrift, ThinkGroup.Group1, FrostBossState.AttackFallA);
        table.add(adrift, ThinkGroup.Group1, FrostBossState.AttackFallB);
        table.add(adrift, ThinkGroup.Group2, FrostBossState.AttackRotateLV2);
        table.add(adrift, ThinkGroup.Group3, FrostBossState.AttackBoomerang);

        table.add(rushing, ThinkGroup.Group0, FrostBossState.AttackShootLv3);
        table.add(rushing, ThinkGroup.Group1, FrostBossState.AttackFallReverseA);
        table.add(rushing, ThinkGroup.Group1, FrostBossState.AttackFallReverseB);
        table.add(rushing, ThinkGroup.Group2, FrostBossState.AttackRotateLV3);
        table.add(rushing, ThinkGroup.Group3, FrostBossState.AttackBoomerang);
        return table;
    }

    /// <summary>
    /// Wheel i hangs at the hook order[i]. With orderA the head takes hook 2, which lies at x = 124
    /// * 2 - 310 = -62.
    /// </summary>
    void createFallState(FrostBossState id, int[] order, FrostBossBodyState state) => createOrders(id, state, i => BoomerangPositions[order[i]]);

    /// <summary>Sends the wheels off one after the other, and waits until all have come to rest.</summary>
    void createOrders(FrostBossState id, FrostBossBodyState state, Func<int, Vector3> place)
    {
        var orders = createSequence();
        for (int i = 0; i < Children.Length; i++)
        {
            // Each lambda needs its own copy: the loop variable is shared, and would be 6, past
            // the end of Children, by the time they run.
            int wheel = i;
            orders.addCall(() => sendWheel(Children[wheel], place(wheel), state)).addWait(20);
        }
        // The wheels go back to Idle by themselves when their attack is over. Wheel i leaves after
        // i * 20 frames, the last at 100, while a plain fall takes about 90, so the first may be
        // back before the last has left.
        createAttack(id).addAction(orders).addWaitUntil(areAllBodiesIdle).addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// Place and target come before the state, as its first steps already use them: markGround lays
    /// the warning by targetPosition.
    /// </summary>
    void sendWheel(EnemyFrostBossBody wheel, Vector3 place, FrostBossBodyState state)
    {
        (wheel.targetPosition, wheel.targetModel) = (place, targetModel);
        wheel.setState(state, true);
    }

    /// <summary>
    /// The head has 30 frames to reach the middle before the wheels go to Attack, and their contact
    /// starts 30 frames later still, so touching them does not hurt until about frame 60.
    /// </summary>
    ModelState createRotateState(FrostBossState id, float frames) => createAttack(id)
        .addAction(createSequence()
            .addEveryFrame(centerHead).addWait(30, true)
            .addCall(() => setBodiesState(FrostBossBodyState.Attack)).addAction(new FrostBossAction(frames), true))
        .addAction(createSequence().addWait(30).addAction(new SEAction(SE.ringCharge)))
        .addEveryFrame(() => traceHead(1.5f))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// Shoot has no end of its own in a wheel, so the wait here sets the length, and Wait then puts
    /// the wheels back to Idle. Targets are set first, because the wheels fly to them at once.
    /// </summary>
    ModelState createShootState(FrostBossState id, float frames) => createAttack(id)
        .addCall(setShootTargets)
        .addCall(() => setBodiesState(FrostBossBodyState.Shoot, true))
        .addWait(frames)
        .addAction(createSequence().addWait(AimFrames).addAction(new SEAction(SE.chant) { interval = 60, isBackground = true }))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// Aims at the primary player, not at the river's own target as sendWheel does; without a
    /// GameManager the target is null.
    /// </summary>
    void setShootTargets()
    {
        for (int i = 0; i < Children.Length; i++)
            (Children[i].targetPosition, Children[i].targetModel) = (ShootPositions[i], GameManager.Instance?.primaryPlayer);
    }

    /// <summary>
    /// Manual does not count as Idle, though both play the same clip.
    /// </summary>
    bool areAllBodiesIdle()
    {
        foreach (var wheel in Children) if (!wheel.isState(FrostBossBodyState.Idle)) return false;
        return true;
    }

    void setBodiesState(FrostBossBodyState state, bool exceptHead = false)
    {
        foreach (var wheel in Children) if (!exceptHead || wheel != head) wheel.setState(state);
    }

    /// <summary>
    /// The wheels crack in any case; shake and sound drop out if there is no camera or sound
    /// manager.
    /// </summary>
    void beginPhase()
    {
        showPhase();
        foreach (var wheel in Children) wheel.crack();
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, 24);
        SEManager.Instance?.RequestSE(SE.guardBroken);
    }

    protected override void changeLooks()
    {
        for (int i = 0; i < Children.Length; i++) EurozaLooks.showPhase(Children[i].Object, i, phase);
    }
}
