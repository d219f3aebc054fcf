/*
 * Sets up an enemy with two attacks as states that OnCreate builds. selectAttack picks one of the
 * two by chance. Each ends in gotoWait, so the next choice is made afresh and doesn't depend on
 * the last.
 */
namespace app;

public enum UndeadState { Wait, Damage, Die, Run, AttackA, AttackB }

/// <summary>Runs straight through whoever stands there, or breathes fire once. One has to see which.</summary>
public sealed class EnemyUndead : Enemy
{
    const float LungeFrame = 10, LungeCells = 3, LungeFrames = 40, BladeFrame = 20, BreathFrame = 40;
    static readonly Vector3 mouth = new(0, 20, 0);

    /// <summary>
    /// Handed in unrated: OnCreate passes it through kind.rate, and a shape rated beforehand would
    /// be rated twice.
    /// </summary>
    public required CollisionData Blade { get; init; }
    public required Template Breath { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        targetProbe = new MoveCheckRequest(this, ColliderType.Wall);
        createStateList<UndeadState>();
        createWaitState();
        createDamageState();
        createJumpDieState(animation: "Damage");
        createChaseState();

        // With both sequences counted from the same start, the lunge runs from frame 10 to 50 and
        // the blade comes out at 20, so the body already moves for ten frames before it can cut.
        createThreat(UndeadState.AttackA)
            .addAnimation(AnimatorHashes.AttackA)
            .addAction(createSequence()
                .addWait(BladeFrame)
                .addAction(new SEAction(SE.swing))
                .addAction(new ColliderAction(kind.rate(Blade)) { isBackground = true }, true))
            .addAction(createSequence()
                .addWait(LungeFrame)
                .addAction(new MoveAction(SceneObjectUtil.toPixel(LungeCells), LungeFrames)))
            .addFinishedEvent(gotoWait);

        createBreathThreat(UndeadState.AttackB)
            .addAnimation(AnimatorHashes.AttackB)
            .addAction(createSequence()
                .addWait(BreathFrame)
                .addAction(new SEAction(SE.spell))
                .addAction(new BulletSpawnAction(Breath) { offset = mouth, distance = 12 }, true))
            .addFinishedEvent(gotoWait);
    }

    protected override void selectAttack() => setState(RandomUtil.chance(RandomUtil.shared, 0.5f) ? UndeadState.AttackB : UndeadState.AttackA);
}
