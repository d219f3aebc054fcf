/*
 * Gives the beast two attack chains and picks one by the distance of its target. Near, it goes
 * from AttackB through AttackCStart to AttackC, a leap and one roar; far, from AttackAStart to
 * AttackC_Combo, a volley of three. Both end with gotoWait, and addRoar supplies the roars of
 * both.
 */
namespace app;

public enum BeastState { Wait, Damage, Die, Run, AttackAStart, AttackB, AttackCStart, AttackC, AttackC_Combo }

/// <summary>Leaps at those who are near and roars after them; those who keep away it roars at three times.</summary>
public sealed class EnemyBeast : Enemy
{
    /// <summary>
    /// The leap lasts from frame 28 to 38 and the paw strikes at 34, so the blow lands while it is
    /// still moving.
    /// </summary>
    const float FarCells = 4, LeapFrame = 28, LeapCells = 2, LeapFrames = 10, PawFrame = 34, BreathFrames = 40;
    const int Volley = 3, Rubble = 0;
    static readonly Vector3 mouth = new(0, 24, 0);

    public required CollisionData Paw { get; init; }
    public required Template Roar { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<BeastState>();
        createWaitState();
        createChaseState();
        createDamageState();
        createDieState(Rubble);

        createBreathThreat(BeastState.AttackAStart)
            .addAnimation(AnimatorHashes.AttackAStart)
            .addFinishedEvent(() => setState(BeastState.AttackC_Combo));

        createThreat(BeastState.AttackB)
            .addAnimation(AnimatorHashes.AttackB)
            .addAction(createStrike(Paw, PawFrame))
            .addAction(createSequence().addWait(LeapFrame).addAction(new MoveAction(SceneObjectUtil.toPixel(LeapCells), LeapFrames)))
            .addFinishedEvent(() => setState(BeastState.AttackCStart));

        // The breath is the warning before the roar and lasts at least 40 frames, even if the clip
        // is shorter.
        createBreathThreat(BeastState.AttackCStart)
            .addAnimation(AnimatorHashes.AttackCStart)
            .addWait(BreathFrames)
            .addFinishedEvent(() => setState(BeastState.AttackC));

        createAttack(BeastState.AttackC)
            .addEnterEvent(faceTarget)
            .addEveryFrame(setNoticeAttack)
            .addAction(addRoar(createSequence()))
            .addFinishedEvent(gotoWait);

        // addRoar appends to the sequence it is given, so its result can be dropped here. Each
        // roar begins with faceTarget and joins its clip to the shot; the next one starts after
        // that clip and is aimed anew.
        var volley = createSequence();
        for (int i = 0; i < Volley; i++) addRoar(volley);
        createAttack(BeastState.AttackC_Combo)
            .addEveryFrame(setNoticeAttack)
            .addAction(volley)
            .addFinishedEvent(gotoWait);
    }

    /// <summary>At where its target is by now.</summary>
    ActionSequence addRoar(ActionSequence sequence) => sequence
        .addCall(faceTarget)
        .addAction(new BulletSpawnAction(Roar) { offset = mouth, distance = 24 }, true)
        .addAction(new SEAction(SE.roar), true)
        .addAction(new AnimationAction(AnimatorHashes.AttackC, 0), true);

    /// <summary>
    /// A target at exactly 4 cells counts as far.
    /// </summary>
    protected override void selectAttack() =>
        setState(targetDistance >= SceneObjectUtil.toPixel(FarCells) ? BeastState.AttackAStart : BeastState.AttackB);
}
