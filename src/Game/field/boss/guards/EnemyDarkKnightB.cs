/*
 * Runs the guard who starts alone and brings in a second one. His phase doesn't come straight from
 * his wounds but from two facts: whether he has called his buddy, and whether that buddy is gone.
 * OnUpdate makes the call once, when his health has fallen far enough, and from then on
 * getPhaseLevel picks other rows of the think table. OnCreate registers the states which those
 * rows name, so a state has to be created there before a row can use it.
 */
using static app.DarkKnightBState;

namespace app;

/// <summary>What Dolu does: three cuts in a row, one ring of light or two, and the door that falls shut.</summary>
public enum DarkKnightBState { Wait, Damage, Die, Run, AttackA, AttackAEnd, AttackB, AttackBEnd, AttackC, AttackC_B, AttackD, AttackE, Dash, Rouse }

/// <summary>
/// The guard of a home that isn't one. He begins alone; before his third wound he calls for her who came to fetch him, and then they fight as two. He
/// cuts three times in a row, lets light out of a wedding ring, and brings his front door down.
/// </summary>
public sealed class EnemyDarkKnightB : GateGuard
{
    /// <summary>
    /// Six shots, each turned by a third of pi, close the circle: 6 * 60 = 360 degrees. HalfTurn is
    /// half of one gap, 30 degrees.
    /// </summary>
    const float CallRate = 0.7f, DashSpeed = 4, RingTurn = MathF.PI / 3, HalfTurn = MathF.PI / 6;
    /// <summary>
    /// Welcome, Slam and Dust are places in his list of effects and depend on its order; RingShots
    /// is a count.
    /// </summary>
    const int Welcome = 0, Slam = 1, Dust = 2, RingShots = 6;

    public required CollisionData Sword { get; init; }
    public required CollisionData Burst { get; init; }
    public required Template Ring { get; init; }

    public bool isBuddyCalled { get; private set; }

    protected override int dust => Dust;
    protected override int rouseStateId => ConvertUtil.toInt(Rouse);
    protected override AchievementId achievement => AchievementId.Drew;
    /// <summary>
    /// Asking for isBuddyGone alone wouldn't do, as it also holds while there is no buddy yet; the
    /// call has to have been made.
    /// </summary>
    protected override bool isLast => isBuddyCalled && isBuddyGone;

    /// <summary>Not he himself, but whoever he calls with his last breath.</summary>
    public override bool comesBack => isDead && !isBuddyCalled;

    /// <summary>
    /// The call is asked for first, so a buddy who hasn't come yet doesn't count as one who has
    /// gone and push him to Level3.
    /// </summary>
    protected override PhaseLevel getPhaseLevel() => !isBuddyCalled ? PhaseLevel.Level1 : isBuddyGone ? PhaseLevel.Level3 : PhaseLevel.Level2;

    protected override void OnCreate()
    {
        base.OnCreate();
        joinPair();
        createStateList<DarkKnightBState>();
        createWaitState();
        createStagger(DarkKnightBState.Damage);
        createPairDie(Die, Welcome);
        createRun(DarkKnightBState.Run, "Run");
        // A run like the other, but faster and marked as an attack; it too ends as soon as he is
        // near, or after 180 frames, so the next state of a row begins within reach or after a
        // vain chase.
        createRun(Dash, "Dash", DashSpeed, StateAttribute.Attack);
        createRouse(AnimatorHashes.AttackBEnd);
        // The numbers are the frames before each cut lands: 36, then 20, then 16, so the row of
        // three gets quicker.
        createStrike(AttackA, AnimatorHashes.AttackA, 36, false);
        createStrike(AttackB, AnimatorHashes.AttackB, 20, true);
        createStrike(AttackE, AnimatorHashes.AttackE, 16, true);
        createAttack(AttackAEnd).addAnimation(AnimatorHashes.AttackAEnd).addFinishedEvent(gotoWait);
        createAttack(AttackBEnd).addAnimation(AnimatorHashes.AttackBEnd).addFinishedEvent(gotoWait);
        createRings();
        createState(AttackD)
            .addCall(warn)
            .addAction(createBurst(Burst, 48)
                .addAction(new SEAction(SE.impact))
                .addAction(new ParticleAction(Slam), true)
                .addAction(new ParticleAction(Dust), true)
                .addAction(shake, true)
                .addAction(new ColliderAction(Burst), true))
            .addAnimation(AnimatorHashes.AttackD)
            .addFinishedEvent(gotoWait);
        thinkTable = createThinkTable();
        // gotoWait leads to Run from here on, so he chases between attacks instead of standing
        // still.
        waitStateId = ConvertUtil.toInt(DarkKnightBState.Run);
    }

    /// <summary>
    /// Alone he cuts three times and sends out two rings. With a partner he stops after the second
    /// cut, recovers in AttackBEnd and sends out one ring. Once she is gone only the Dash before
    /// his cuts is added.
    /// </summary>
    static ThinkTable createThinkTable()
    {
        const PhaseLevel alone = PhaseLevel.Level1, together = PhaseLevel.Level2, left = PhaseLevel.Level3;
        var table = new ThinkTable { GroupRest = 180 };
        table.add(alone, ThinkGroup.Group0, Dash, AttackA, AttackB, AttackE);
        table.add(alone, ThinkGroup.Group1, AttackC_B);
        table.add(alone, ThinkGroup.Group2, Dash, AttackD);

        table.add(together, ThinkGroup.Group0, AttackA, AttackB, AttackBEnd);
        table.add(together, ThinkGroup.Group1, AttackC);
        table.add(together, ThinkGroup.Group2, Dash, AttackD);

        table.add(left, ThinkGroup.Group0, Dash, AttackA, AttackB, AttackBEnd);
        table.add(left, ThinkGroup.Group1, AttackC);
        table.add(left, ThinkGroup.Group2, Dash, AttackD);
        return table;
    }

    /// <summary>The second and third cut swing the other way.</summary>
    void createStrike(DarkKnightBState id, int animation, float frame, bool isBackhand) => createAttack(id)
        .addEnterEvent(faceTarget)
        .addCall(warn)
        .addAnimation(animation)
        .addAction(createSequence()
            .addWait(frame)
            .addAction(new MoveAction(96, 10))
            .addAction(new SlashAction(Vector4.One, 0.8f, 0, 3) { flipY = isBackhand }, true)
            .addAction(shake, true)
            .addAction(new SEAction(SE.heavySwing), true)
            .addAction(new ColliderAction(Sword), true))
        .addFinishedEvent(gotoWait);

    void createRings()
    {
        createState(AttackC)
            .addCall(warnMagic)
            .addAnimation(AnimatorHashes.AttackC)
            .addAction(addRing(createSequence().addWait(48), 0, default))
            .addFinishedEvent(gotoWait);

        // addRing appends to the sequence it is given and returns it, so this is one long chain:
        // 48 frames, a sound, a ring, 60 frames, and below the second ring. The first goes to 0,
        // 60, 120 degrees and so on, the second to 30, 90, 150, through the gaps of the first.
        var twice = addRing(createSequence().addWait(48).addAction(new SEAction(SE.ringCharge)), 0, Player.AttackHeightOffset).addWait(60);
        createState(AttackC_B)
            .addCall(warnMagic)
            .addAnimation(AnimatorHashes.AttackC)
            .addAction(addRing(twice, HalfTurn, Player.AttackHeightOffset))
            .addFinishedEvent(gotoWait);
    }

    /// <summary>One after another, and the same way wherever he looks.</summary>
    ActionSequence addRing(ActionSequence sequence, float first, Vector3 from)
    {
        for (int i = 0; i < RingShots; i++)
        {
            // A variable of its own for each round, because the callback runs only when the shot
            // is spawned. Had it captured i instead, each shot would read the final 6 and fly the
            // same way.
            float angle = first + i * RingTurn;
            sequence.addAction(new BulletSpawnAction(Ring, shot => (shot.moveDirection, shot.rotationZ) = (angle, 0)) { offset = from });
        }
        return sequence;
    }

    public override void initialize()
    {
        base.initialize();
        // Without this a new fight would start at Level2 or Level3, and he could never call again.
        isBuddyCalled = false;
    }

    /// <summary>Also with his last breath.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        // Exactly 0.7 is already enough: with 70 of 100 left he calls, with 71 he doesn't. The
        // flag in front makes it happen once, even if he is healed afterwards. A single blow that
        // takes him from above 0.7 to nothing still gets here.
        if (isBuddyCalled || hpRate > CallRate) return;
        isBuddyCalled = true;
        // Without a buddy nothing is woken, but the flag is set all the same and he leaves Level1.
        Buddy?.Object.Active = true;
    }

    protected override void changeLooks() => Keepers.showPhase(Object, KeeperSprites.dolu, phase);
}
