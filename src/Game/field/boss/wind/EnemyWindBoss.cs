/*
 * Runs the kite boss as a set of states: OnCreate builds them, and the think table says which
 * chains of attacks belong to each phase. Attacks and Damage end in gotoWait, Rouse shows a new
 * phase and pauses before the next attack, and Die plays the end and closes with finishDeath.
 * Table and states meet only through the ids of WindBossState, so an id used in the table needs a
 * state built for it. Wind, breeze and light are driven by OnUpdate, beside the states.
 */
using static app.WindBossState;

namespace app;

/// <summary>What the kite does.</summary>
public enum WindBossState
{
    Wait, Damage, Die, Run, AttackAStart_LR_A, AttackAStart_LR_B, AttackAStart_LR_C, AttackA_Rev, AttackA, AttackAEnd, AttackFall, AttackTail, AttackBullet,
    AttackBulletEnd, AttackE, AttackF, Rouse,
}

/// <summary>
/// The kite of a whole street. It darts from one end of the place to the other, brings the iron on its tail down before it, comes down on people from
/// out of sight, and blows letters at them. Its wind then carries everybody to where the ground ends.
/// </summary>
public sealed partial class EnemyWindBoss : Boss
{
    /// <summary>
    /// RoarFrame counts from the start of Rouse, the others from the start of Die. The fade takes
    /// 140 - 118 = 22 frames, so it is done just as the state ends.
    /// </summary>
    const float RoarFrame = 24, LetGoFrame = 66, LeaveFrame = 118, EndFrames = 140;
    /// <summary>
    /// Places in the ParticleObject list that Winzald.kite fills, so both must keep the same order.
    /// Breeze to LastBreeze spans three effects: 6, 7 and 8.
    /// </summary>
    const int Sweep = 0, TakeOff = 1, Slam = 2, Rush = 3, Letters = 4, Leaving = 5, Breeze = 6, LastBreeze = 8, Gale = 9;

    public required CollisionData SlamHit { get; init; }
    public required CollisionData TailHit { get; init; }
    /// <summary>
    /// Its first shape also measures the warning lane, so it needs at least one.
    /// </summary>
    public required CollisionData DashHit { get; init; }

    /// <summary>Where its darts begin.</summary>
    public required Vector3 MovePositionA { get; init; }
    public required Vector3 MovePositionB { get; init; }
    public required Vector3 MovePositionC { get; init; }

    protected override int rouseStateId => ConvertUtil.toInt(Rouse);
    protected override AchievementId achievement => AchievementId.Wainzard;

    protected override void OnCreate()
    {
        base.OnCreate();
        Light = AlphaLinker.ofGround(this);
        isNoTerrainHit = noKnockback = true;
        // Comes before the first state is created, since the states go into this list.
        createStateList<WindBossState>();

        createWaitState().addAction(new FollowTargetAction(60));
        createState(Rouse)
            .addAnimation(AnimatorHashes.toHash("Wake"))
            .addAction(createSequence().addWait(RoarFrame).addCall(beginPhase))
            .addFinishedEvent(pauseBeforeAttack);
        // A blow can break off a start state before AttackA has removed the lane's mark, so it is
        // removed here, too.
        createState(Damage).addEnterEvent(unmarkLane).addAction(new TornAction("Damage")).addWait(120).addEveryFrame(calmAir).addFinishedEvent(gotoWait);
        createEnd();
        createAttacks();
        thinkTable = createThinkTable();
    }

    /// <summary>What a blow does to it. Each of these movements has a twin that begins on the ground, where it lies for a while after its fall.</summary>
    sealed class TornAction(string clip) : AnimationAction(AnimatorHashes.toHash(clip))
    {
        /// <summary>
        /// The part of the fall's clip in which the kite lies flat; the first bound counts as
        /// inside, the second as outside.
        /// </summary>
        const float FlatFrom = 0.77f, FlatUntil = 0.94f;
        static readonly int fall = AnimatorHashes.toHash("AttackB");
        /// <summary>
        /// "Damage" thus needs a clip "DamageLow", and "Die" a "DieLow".
        /// </summary>
        readonly int twin = AnimatorHashes.toHash(clip + "Low");

        public override void start()
        {
            // Read before the base starts the new clip, which would replace the one looked at
            // here. Hit at 0.80 of "AttackB" it fades to the twin; at 0.95 it is up again and
            // keeps the usual clip.
            bool isFlat = model.cachedAnimator is { NormalizedTime: >= FlatFrom and < FlatUntil } body && body.CurrentHash == fall;
            base.start();
            if (isFlat) fadeTo(twin);
        }
    }

    /// <summary>
    /// Each row is a chain of states, played in order, for one phase. AttackA stands right behind a
    /// start state throughout, because that one gives it direction and lane.
    /// </summary>
    ThinkTable createThinkTable()
    {
        const PhaseLevel whole = PhaseLevel.Level1, torn = PhaseLevel.Level2, ragged = PhaseLevel.Level3;
        var table = new ThinkTable();
        foreach (var start in new[] { AttackAStart_LR_A, AttackAStart_LR_B, AttackAStart_LR_C }) table.add(whole, ThinkGroup.Group0, start, AttackA);
        table.add(whole, ThinkGroup.Group1, AttackTail);
        table.add(whole, ThinkGroup.Group2, AttackFall);

        foreach (var start in new[] { AttackAStart_LR_A, AttackAStart_LR_B, AttackAStart_LR_C }) table.add(torn, ThinkGroup.Group0, start, AttackA);
        table.add(torn, ThinkGroup.Group1, AttackTail, AttackTail);
        table.add(torn, ThinkGroup.Group2, AttackFall);
        table.add(torn, ThinkGroup.Group2, AttackBullet, AttackBulletEnd);

        // Out and back: the first AttackA ends at x = 320, AttackA_Rev moves the kite to 240 and
        // turns it round, and the second AttackA ends at -400.
        foreach (var start in new[] { AttackAStart_LR_A, AttackAStart_LR_B, AttackAStart_LR_C })
            table.add(ragged, ThinkGroup.Group0, start, AttackA, AttackA_Rev, AttackA);
        table.add(ragged, ThinkGroup.Group1, AttackTail, AttackTail, AttackTail);
        table.add(ragged, ThinkGroup.Group2, AttackBullet, AttackFall);
        return table;
    }

    /// <summary>
    /// The sequences run side by side from the first frame, and the wait of 140 frames keeps the
    /// state open until the last of them is done. The mark goes first, as the kite may die while it
    /// lines up.
    /// </summary>
    void createEnd() => createState(Die)
        .addEnterEvent(unmarkLane)
        .addEveryFrame(calmAir)
        .addCall(slowDownGame)
        .addAction(new TornAction("Die"))
        .addAction(new ParticleAction(Letters))
        .addAction(createCrackle())
        .addAction(createSequence().addWait(LetGoFrame).addCall(() => onLetGo?.Invoke()))
        .addAction(createSequence()
            .addWait(LeaveFrame)
            .addAction(new ParticleAction(Leaving))
            .addAction(new SEAction(SE.gust), true)
            .addAction(new FadeAction(EndFrames - LeaveFrame), true))
        .addWait(EndFrames)
        .addFinishedEvent(finishDeath);

    void beginPhase()
    {
        showPhase();
        requestEffect(Letters);
        GameManager.Instance?.gameCamera?.RequestCameraShake(4, 24, CameraShakeKind.Vertical);
        SEManager.Instance?.RequestSE(SE.roar);
    }

    /// <summary>
    /// Switches on the one picture whose number equals the phase, so only 0, 1 and 2 show anything.
    /// </summary>
    protected override void changeLooks() => WinzaldLooks.showPhase(Object, phase);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        blow();
        playBreeze();
        castLight();
    }
}
