/*
 * Builds the states in which the boss attacks: darts along a lane, a sweep of the tail, a leap
 * that comes down on its target, and volleys of letters. createAttacks sets them up once, and the
 * think table chains them by their ids. A dart takes two states: a start state sets moveDirection
 * and targetPosition and marks the lane, then AttackA runs along it and removes the mark. The mark
 * is held in lane between the two, so whatever breaks off a start state has to call unmarkLane as
 * well.
 */
using static app.WindBossState;

namespace app;

/// <summary>Darts along a lane, a fall out of the sky, and letters.</summary>
public sealed partial class EnemyWindBoss
{
    /// <summary>
    /// From x = -320 a dart ends at 320; the way back starts at 240 and ends at -400.
    /// </summary>
    const float DashLength = 640, ReturnX = 240;
    /// <summary>
    /// Counted from the start of the fall, whose sequences run side by side: the rush lasts from 80
    /// to 120, which leaves 34 frames for the warning before the blow at 154.
    /// </summary>
    const float TakeOffFrame = 64, RushFrame = 80, RushFrames = 40, LandingFrame = 154;

    /// <summary>How often it blows letters, and how long it draws breath between two volleys.</summary>
    public const int VolleyPairs = 3, VolleyPause = 30;

    /// <summary>
    /// Has the same x as the edge from which WindVolleyAction sends the letters.
    /// </summary>
    static readonly Vector3 blowingPlace = new(-192, 0, 0);

    /// <summary>
    /// Set by markLane, released by unmarkLane; an empty value means that there is nothing to
    /// remove.
    /// </summary>
    PoolRef<GUIWarning> lane;

    void createAttacks()
    {
        createDashStartState(AttackAStart_LR_A, MovePositionA);
        createDashStartState(AttackAStart_LR_B, MovePositionB);
        createDashStartState(AttackAStart_LR_C, MovePositionC);
        createReverseDashStartState();
        createDash();
        createTail();
        createSlam();
        createVolleys();
    }

    /// <summary>It lines up at the edge, and everybody sees the lane that it means.</summary>
    void createDashStartState(WindBossState id, Vector3 start) => createThreat(id)
        .addCall(() =>
        {
            (moveDirection, targetPosition) = (0, start);
            // 36 frames of approach and 10 of waiting make 46, so the mark runs out as the dart
            // begins. It comes after the assignment, because markLane reads both values.
            markLane(46);
        })
        .addAnimation(AnimatorHashes.toHash("AttackAStart"))
        .addAction(createSequence().addAction(new ApproachAction(36) { useTargetPosition = true }).addWait(10))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// The way back, between two darts of the last phase. Its lane lies at the height that the
    /// target has on entry and is not corrected later, so one can step out of it.
    /// </summary>
    void createReverseDashStartState() => createThreat(AttackA_Rev)
        .addCall(() =>
        {
            (moveDirection, targetPosition) = (MathF.PI, new(ReturnX, targetCOG.Y, 0));
            markLane(52);
        })
        .addAction(createSequence()
            .addAction(new AnimationAction(AnimatorHashes.toHash("AttackAStart")))
            .addAction(new ApproachAction(10) { useTargetPosition = true }, true)
            .addWait(20))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// Relies on the direction left by the start state before it, so it has to follow one. It
    /// covers 640 units in 30 frames, about 21 in each.
    /// </summary>
    void createDash() => createAttack(AttackA)
        .addEnterEvent(unmarkLane)
        .addAction(new SEAction(SE.kiteRush))
        .addAction(new ParticleAction(Rush, true))
        .addAction(new ColliderAction(DashHit) { isBackground = true })
        .addAction(new MoveAction(DashLength, 30))
        .addAction(new AnimationAction(AnimatorHashes.toHash("AttackA")) { isBackground = true })
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// After 34 frames of warning it slides 160 units in 32 frames, and the hit, the sweep and the
    /// sound start together with the slide.
    /// </summary>
    void createTail() => createThreat(AttackTail)
        .addAnimation(AnimatorHashes.toHash("AttackC"))
        .addAction(createSequence()
            .addWait(34)
            .addAction(new MoveAction(160, 32) { easeMode = EaseMode.EaseOut })
            .addAction(new ColliderAction(TailHit), true)
            .addAction(new ParticleAction(Sweep), true)
            .addAction(new SEAction(SE.heavySwing), true))
        .addFinishedEvent(gotoWait);

    /// <summary>Up, after its target, and down where that one was a moment ago.</summary>
    void createSlam() => createThreat(AttackFall)
        .addAnimation(AnimatorHashes.toHash("AttackB"))
        .addAction(createSequence()
            .addWait(TakeOffFrame)
            .addAction(new SEAction(SE.kiteRush))
            .addAction(new CameraShakeAction(4, 12, CameraShakeKind.Vertical), true)
            .addAction(new ParticleAction(TakeOff), true))
        .addAction(createSequence().addWait(TakeOffFrame).addAction(new TempStatusAction(CharacterStatus.NoDamage)).addWait(LandingFrame - TakeOffFrame, true))
        .addAction(createSequence()
            .addWait(RushFrame)
            .addAction(new RushAction(3, RushFrames))
            .addAction(new WarningMarkerAction(SlamHit) { frames = WarningMarkerAction.Brief })
            .addWait(LandingFrame - RushFrame - RushFrames, true))
        .addAction(createSequence()
            .addWait(LandingFrame)
            .addAction(new ColliderAction(SlamHit))
            .addAction(new ParticleAction(Slam), true)
            .addAction(new ParticleAction(Letters), true)
            .addAction(new CameraShakeAction(8, 32, CameraShakeKind.Vertical), true)
            .addAction(new SEAction(SE.kiteLands), true))
        .addAction(createSequence().addWait(LandingFrame).addWait(30).addEveryFrame(calmAir, true))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// The closing animation is a state of its own, so that a chain can leave it out: the second
    /// phase plays it after the volleys, the last goes straight on to the fall.
    /// </summary>
    void createVolleys()
    {
        // The volleys decide how long this lasts. Three pairs are six volleys of three and two
        // letters in turn, 15 in all. At full speed they lie 31 frames apart, so the sixth comes
        // 155 frames after the first. The wind is requested again in each frame of the state.
        createAttack(AttackBullet)
            .addCall(warn)
            .addAction(createSequence()
                .addCall(() => (moveDirection, targetPosition) = (0, blowingPlace))
                .addAction(new AnimationAction(AnimatorHashes.toHash("AttackEStart")), true)
                .addAction(new ApproachAction(60) { useTargetPosition = true }, true)
                .addAction(new AnimationAction(AnimatorHashes.toHash("AttackE")))
                .addAction(new ParticleAction(Gale, true), true)
                .addAction(new SEAction(SE.kiteVolley), true)
                .addAction(new WindVolleyAction(VolleyPairs, VolleyPause), true))
            .addEveryFrame(() => windRequested = true)
            .addFinishedEvent(gotoWait);
        createAttack(AttackBulletEnd).addAnimation(AnimatorHashes.toHash("AttackEEnd")).addFinishedEvent(gotoWait);
    }

    void markLane(float frames)
    {
        // Without a game or a mark to be had, the dart still happens, only unannounced.
        if (GameManager.Instance?.requestWarning() is not { } mark) return;
        lane = mark;
        mark.setImage(0);
        // The strip covers all that the hit passes over, from its tail at the start to its nose at
        // the end. With -20 and 40 it is 640 + 40 + 20 = 700 long, and its middle lies (640 + 40 -
        // 20) / 2 = 330 from the start: a dart from x = -320 is marked from -340 to 360.
        var (tail, nose) = (DashHit.Shapes[0].p0.X, DashHit.Shapes[0].p1.X);
        mark.setSizeUntilBlow(WarningMarkerAction.widthOf(DashHit), frames);
        mark.stretch(DashLength + nose - tail, 0);
        mark.Object.Position = targetPosition + VectorMath.unit(moveDirection) * ((DashLength + nose + tail) / 2);
    }

    /// <summary>It darts, or was kept from it.</summary>
    void unmarkLane() => lane.value?.dispose();
}
