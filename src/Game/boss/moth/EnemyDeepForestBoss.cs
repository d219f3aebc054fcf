/*
 * Drives a boss who warps about the stage and strikes from where she appears. OnCreate registers
 * her states and fills a think table that strings them together for each phase level. A warp fades
 * her out, moves and turns her while she is unseen, and fades her in; the slash and the sting then
 * go in the direction that the warp has set. Wax falls from fixed places and dust spreads in a
 * ring, both as bullets set up by callbacks when they spawn. While she lives, OnUpdate darkens the
 * stage at the third level.
 */
using static app.DeepForestBossState;

namespace app;

/// <summary>
/// The moth who hides the light that she loves. She falls apart into small moths and is somewhere else: beside you with one wing raised, at the side with
/// her sting ahead, in the middle to shake out her dust. Her wax falls where it always falls. In the end only what shines can be seen.
/// </summary>
public sealed class EnemyDeepForestBoss : Boss
{
    /// <summary>
    /// SideX is a place on the stage, whatever the target's X is, while BesideX is a distance from
    /// the target.
    /// </summary>
    const float GroupRest = 240, SideX = 120, BesideX = 48, Below = 64, LetGoFrame = 80;

    /// <summary>So far above the floor is what can be hit, and what hits.</summary>
    const float Hover = 64;

    /// <summary>
    /// Dawn and Moths pick an effect; Clouds is a count and belongs to the angle step in
    /// createDust.
    /// </summary>
    const int Dawn = 0, Moths = 1, Clouds = 6;

    static readonly Vector4 night = new(0, 0, 0, 1);

    /// <summary>
    /// False at first, so the first warp to the side goes right, and the sides alternate from then
    /// on.
    /// </summary>
    bool nextWarpLeft;

    /// <summary>Where wax falls from, in the order in which it falls.</summary>
    public required Vector3[] BulletPositions { get; init; }
    public required Vector3[] BulletPositionsB { get; init; }

    public required CollisionData Wing { get; init; }
    public required CollisionData Sting { get; init; }
    public required Template Drop { get; init; }
    public required Template Cloud { get; init; }

    protected override int rouseStateId => ConvertUtil.toInt(Rouse);
    protected override AchievementId achievement => AchievementId.Mashly;
    /// <summary>
    /// Each read makes a new action, so no two states share one.
    /// </summary>
    static CameraShakeAction shake => new(4, 12);

    protected override void OnCreate()
    {
        base.OnCreate();
        COGOffset = Hover;
        createStateList<DeepForestBossState>();
        createWaitState();
        createState(DeepForestBossState.Damage)
            .addCall(comeBack)
            .addAnimation(AnimatorHashes.Damage)
            .addWait(120)
            .addFinishedEvent(gotoWait);
        createState(Rouse)
            .addAnimation(AnimatorHashes.AttackBStart)
            .addAction(createSequence().addWait(20).addCall(showPhase).addAction(new ParticleAction(Moths), true).addAction(new SEAction(SE.roar), true))
            .addFinishedEvent(gotoWait);

        // The move has to stand between the two fades, or she would be seen to jump. This warp
        // fades for 60 frames in all, those of createWarpState for 14, which leaves far less time
        // to react.
        createState(Warp).addAction(createSequence()
            .addAction(new FadeAction(30))
            .addCall(vanish, true)
            .addCall(warpToSide)
            .addAction(new AnimationAction(AnimatorHashes.Wait) { isBackground = true })
            .addAction(new FadeAction(30, fadeIn: true)))
            .addExitEvent(comeBack)
            .addFinishedEvent(gotoWait);
        createWarpState(WarpPlayer, warpBesideTarget);
        createWarpState(WarpCenter, warpToCenter);

        createDust();
        createBulletState(AttackBulletA, BulletPositions);
        createBulletState(AttackBulletB, BulletPositionsB);
        createSlash();
        createStinger();
        createDie();
        createThinkTable();
    }

    /// <summary>No wall protects whoever stands beside it.</summary>
    public override void initialize()
    {
        base.initialize();
        // Set after the base has run, so that nothing done there can overwrite it.
        isNoTerrainHit = true;
    }

    /// <summary>
    /// callback places her and runs while she is invisible. The exit event brings her back to full
    /// alpha even if the state is left in the middle of a fade.
    /// </summary>
    void createWarpState(DeepForestBossState id, Action callback) => createState(id).addAction(createSequence()
        .addAction(new FadeAction(10))
        .addCall(vanish, true)
        .addCall(callback)
        .addAction(new AnimationAction(AnimatorHashes.Wait, 0) { isBackground = true })
        .addAction(new FadeAction(4, fadeIn: true)))
        .addExitEvent(comeBack)
        .addFinishedEvent(gotoWait);

    /// <summary>Whatever tears her out of it, she can be seen.</summary>
    void comeBack() => setAlpha(1);

    void vanish()
    {
        // Without a sound manager she vanishes silently, but the moths still fly.
        SEManager.Instance?.RequestSE(SE.warp);
        requestEffect(Moths);
    }

    void warpToSide()
    {
        bool isLeft = nextWarpLeft;
        nextWarpLeft = !isLeft;
        var centre = targetCOG;
        // The first call gives X = 120 and has her face left. Below equals Hover, both 64, so
        // standing that much lower brings what hits on her level with the target's centre.
        appear(centre with { X = isLeft ? -SideX : SideX, Y = centre.Y - Below }, isLeft);
    }

    void warpBesideTarget()
    {
        // Either side is as likely as the other, unlike the warp to the side, which can be
        // foreseen.
        bool isLeft = RandomUtil.chance(RandomUtil.shared, 0.5f);
        var centre = targetCOG;
        appear(centre + new Vector3(isLeft ? -BesideX : BesideX, -Below, 0), isLeft);
    }

    /// <summary>Facing the right from the left, and the other way round.</summary>
    void appear(Vector3 place, bool isLeft)
    {
        warp(place);
        flipScale(!isLeft);
        // The slash and the sting don't turn her themselves, so this direction is the one they
        // move in.
        moveDirection = isLeft ? 0 : MathF.PI;
    }

    void warpToCenter()
    {
        faceTarget();
        // The middle is the origin, as default is the zero vector.
        warp(default);
    }

    /// <summary>A row of drops. Each falls from a place of its own, straight down the picture.</summary>
    void createBulletState(DeepForestBossState id, Vector3[] positions)
    {
        // Nothing falls for the first 30 frames, then the drops follow 10 apart: three places give
        // about 30, 40 and 50. An empty array leaves only the wait.
        var row = createSequence().addWait(30);
        for (int i = 0; i < positions.Length; i++)
        {
            // A copy for each round, which the callback keeps. Had it captured i, every drop would
            // look up the index after the last one, as the callbacks run long after the loop.
            var place = positions[i];
            row.addAction(new BulletSpawnAction(Drop, shot => fall(shot, place))).addAction(new SEAction(SE.magicShot));
            if (i < positions.Length - 1) row.addWait(10);
        }
        createAttack(id).addCall(warnMagic).addAnimation(AnimatorHashes.AttackD).addAction(row).addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// Puts the drop at its place on the stage, wherever she hovers, and turns both its picture and
    /// its flight to -PI/2, straight down.
    /// </summary>
    static void fall(Bullet shot, Vector3 place)
    {
        shot.warp(place);
        shot.defaultRotationX = 0;
        shot.rotationZ = shot.moveDirection = -MathF.PI / 2;
    }

    void createDust()
    {
        createAttack(AttackPoisonCloudStart)
            .addCall(warnMagic)
            .addAnimation(AnimatorHashes.AttackBStart)
            .addFinishedEvent(() => setState(AttackPoisonCloud));

        var burst = createSequence().addWait(15).addAction(shake);
        for (int i = 0; i < Clouds; i++)
        {
            // Six steps of PI/3 close the circle: 0, 60, 120, 180, 240 and 300 degrees. Change
            // Clouds and the step together, or the ring gets a gap or doubles up. Declared inside
            // the loop, the angle stays each callback's own.
            float angle = i * MathF.PI / 3;
            burst.addAction(new BulletSpawnAction(Cloud, shot => shot.moveDirection = angle), true);
        }
        createAttack(AttackPoisonCloud)
            .addAnimation(AnimatorHashes.AttackB)
            .addAction(new SEAction(SE.poison))
            .addAction(burst)
            .addFinishedEvent(gotoWait);
    }

    void createSlash()
    {
        createAttack(AttackSlashStart)
            .addCall(warn)
            .addAnimation(AnimatorHashes.AttackAStart)
            .addFinishedEvent(() => setState(AttackSlash));
        createAttack(AttackSlash)
            .addAction(createSequence()
                .addWait(4)
                .addAction(new ColliderAction(Wing))
                .addSlash(1.1f)
                .addAction(new SEAction(SE.heavySwing), true)
                .addAction(shake, true)
                .addAction(new MoveAction(96, 10), true))
            .addAnimation(AnimatorHashes.AttackA)
            .addFinishedEvent(gotoWait);
        // No state here leads on to this one; the table lists it where a row of slashes is to end.
        createAttack(AttackSlashEnd).addAnimation(AnimatorHashes.AttackAEnd).addFinishedEvent(gotoWait);
    }

    void createStinger()
    {
        createAttack(AttackStingerStart)
            .addCall(warn)
            .addAnimation(AnimatorHashes.AttackCStart)
            .addFinishedEvent(() => setState(AttackStingerLoop));
        // The sting starts to hit at 10, halfway through the move of 20, so the first half of the
        // rush does no harm by it.
        createAttack(AttackStingerLoop)
            .addAnimation(AnimatorHashes.AttackC)
            .addAction(shake)
            .addAction(new SEAction(SE.heavySwing))
            .addAction(new MoveAction(128, 20))
            .addAction(createSequence().addWait(10).addAction(new ColliderAction(Sting) { isBackground = true }))
            .addFinishedEvent(gotoWait);
        createAttack(AttackStingerEnd).addAnimation(AnimatorHashes.AttackCEnd).addFinishedEvent(gotoWait);
    }

    /// <summary>
    /// Keep a warp ahead of each AttackSlashStart and AttackStingerStart, as every entry does: it
    /// is what puts her in reach and turns her the right way.
    /// </summary>
    void createThinkTable()
    {
        const PhaseLevel shut = PhaseLevel.Level1, open = PhaseLevel.Level2, dark = PhaseLevel.Level3;
        var table = thinkTable = new ThinkTable();
        add(shut, ThinkGroup.Group0, AttackBulletA);
        add(shut, ThinkGroup.Group1, Warp, AttackStingerStart, AttackStingerEnd);
        add(shut, ThinkGroup.Group2, WarpPlayer, AttackSlashStart, AttackSlashEnd);

        add(open, ThinkGroup.Group0, AttackBulletA, AttackBulletB);
        // The first slash has no AttackSlashEnd, so she warps again without recovering; only the
        // last one leaves her open.
        add(open, ThinkGroup.Group1, WarpPlayer, AttackSlashStart, WarpPlayer, AttackSlashStart, AttackSlashEnd);
        // The ring of dust spreads from where she is, so she goes to the middle first.
        add(open, ThinkGroup.Group2, WarpCenter, AttackPoisonCloudStart);
        add(open, ThinkGroup.Group3, Warp, AttackStingerStart, Warp, AttackStingerStart, AttackStingerEnd);

        add(dark, ThinkGroup.Group0, AttackBulletB, AttackBulletA, AttackBulletB);
        add(dark, ThinkGroup.Group1, AttackBulletA, Warp, AttackStingerStart, WarpPlayer, AttackSlashStart, AttackSlashEnd);
        add(dark, ThinkGroup.Group2, WarpPlayer, AttackSlashStart, WarpPlayer, AttackSlashStart, Warp, AttackStingerStart, AttackStingerEnd);
        add(dark, ThinkGroup.Group3, WarpCenter, AttackPoisonCloudStart);
        add(dark, ThinkGroup.Group4, WarpPlayer, AttackSlashStart, Warp, AttackStingerStart, WarpPlayer, AttackSlashStart, AttackSlashEnd);

        // Steps are played in the order given, and every entry gets the same GroupRest.
        void add(PhaseLevel phase, ThinkGroup group, params ReadOnlySpan<DeepForestBossState> steps)
        {
            var entry = table.addEntry(phase, group, GroupRest);
            foreach (var step in steps) entry.addState(step);
        }
    }

    /// <summary>
    /// She may die in the middle of a warp, so she is made visible before she fades for good. The
    /// wait of 140 outlasts that fade of 120 and letGo at 80, and only then does finishDeath run.
    /// </summary>
    void createDie() => createState(Die)
        .addCall(comeBack)
        .addCall(slowDown)
        .addAnimation(AnimatorHashes.Die)
        .addAction(new ParticleAction(Dawn))
        .addAction(new FadeAction(120) { isBackground = true })
        .addAction(createCrackle())
        .addAction(createSequence().addWait(LetGoFrame).addCall(letGo))
        .addWait(140)
        .addFinishedEvent(finishDeath);

    void letGo()
    {
        Keepers.putOut(Object);
        onLetGo?.Invoke();
    }

    /// <summary>The dark is hers, and goes with her.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Asked for again with each update for as long as she lives at the third level; once she
        // is dead the requests stop.
        if (!isDead && getPhaseLevel() == PhaseLevel.Level3) GameManager.Instance?.setStageDark(night, 2);
    }

    protected override void changeLooks() => Keepers.wake(Object, KeeperSprites.mashuri, phase);
}
