/*
 * Builds the boss's attack states as sets of timed actions, which play when a state is entered.
 * Actions added to a state run side by side, those in a sequence one after the other, so the first
 * wait of a sequence counts from the start of the attack. Each state hands over to gotoWait when
 * it finishes.
 */
namespace app;

/// <summary>Lunges, quakes, punches and thrown pieces of the meadow.</summary>
public sealed partial class EnemyGolemBoss
{
    const float LungeLength = 192;

    static readonly float[] quakes = [20, 140, 260], hardQuakes = [20, 140, 240, 340];

    /// <summary>Over which the right hand is lifted; the left one mirrors it.</summary>
    static readonly Vector3[] punchPoints = [new(192, 192, 0), new(128, 192, 0), new(64, 192, 0)];

    void createAttacks()
    {
        createTackle();
        createEarthQuakeState(GolemBossState.AttackEarthQuake, quakes);
        createEarthQuakeState(GolemBossState.AttackEarthQuake_1, hardQuakes);
        createPunchState(GolemBossState.AttackHand, 20);
        createPunchState(GolemBossState.AttackHand_1, 10);
        // The plain throws add a return and 90 frames of waiting to the shared state; the _Combo
        // ones leave both out.
        createRockState(GolemBossState.AttackRockR, 0).addAction(createReturn()).addWait(90);
        createRockState(GolemBossState.AttackRockL, 1).addAction(createReturn()).addWait(90);
        createRockState(GolemBossState.AttackRockR_Combo, 0);
        createRockState(GolemBossState.AttackRockL_Combo, 1);
    }

    /// <summary>
    /// The long sequence takes 120 + 30 + 120 + 60 = 330 frames, so the wait of 360 keeps the state
    /// open until the boss is back at BasePosition. Keep it the longer of the two.
    /// </summary>
    void createTackle() => createAttack(GolemBossState.AttackTackle)
        .addAction(new AnimationAction(AnimatorHashes.toHash("AttackTackle"), 10) { isBackground = true, noFlip = true })
        .addAction(createReturn())
        .addAction(new GolemHandsSpinAction())
        .addAction(createSequence()
            .addWait(120)
            .addCall(faceTarget)
            .addAction(new ApproachAction(30) { distance = LungeLength, easeMode = EaseMode.EaseIn })
            .addWait(120)
            .addAction(new GolemBossMoveAction(60, BasePosition)))
        .addAction(new ParticleAction(Whirl, true))
        .addAction(new ParticleAction(Dust, true))
        .addAction(createSequence().addWait(60).addAction(new ColliderAction(Tackle) { isBackground = true }))
        .addWait(360)
        .addFinishedEvent(gotoWait);

    void createEarthQuakeState(GolemBossState id, float[] starts)
    {
        var state = createAttack(id)
            .addAction(createStand())
            .addAction(createReturn())
            .addAction(new GolemHandsReturnAction())
            .addFinishedEvent(gotoWait);
        foreach (float start in starts)
        {
            var wave = createSequence().addWait(start).addAction(new GolemBossHandAction());
            // Only the last wave carries the 60 frames of rest, which hold the state open after
            // it.
            state.addAction(start == starts[^1] ? wave.addWait(60) : wave);
        }
    }

    /// <summary>
    /// The left hand starts 30 frames after the right, on mirrored copies of the points: (192, 192)
    /// becomes (-192, 192).
    /// </summary>
    void createPunchState(GolemBossState id, float moveFrames) => createAttack(id)
        .addAction(createStand())
        .addAction(createReturn())
        .addAction(new GolemHandPunchAction(0, punchPoints, moveFrames))
        .addAction(createSequence().addWait(30).addAction(new GolemHandPunchAction(1, [.. punchPoints.Select(point => point with { X = -point.X })],
            moveFrames)))
        .addFinishedEvent(gotoWait);

    /// <summary>
    /// The hand gets the boss's target on entering, but its throwing state only after the return
    /// action has ended.
    /// </summary>
    ModelState createRockState(GolemBossState id, int hand) => createAttack(id)
        .addAction(createStand())
        .addEnterEvent(() => hands[hand].targetModel = targetModel)
        .addAction(createSequence().addAction(new GolemHandsReturnAction()).addCall(() => setHandState(hand, GolemHandState.AttackRock)))
        .addFinishedEvent(gotoWait);
}
