/*
 * Runs the slimes, whose attack has two states: a warning, then a lunge or a spit. OnCreate
 * chooses between the two once, by whether Spit is given, and both end in gotoWait. selectAttack
 * enters only the warning, which leads on to the attack by itself.
 */
namespace app;

public enum SlimeState { Wait, Damage, Die, Run, AttackStart, Attack }

/// <summary>Gathers itself for a second, then lunges with its whole body, or spits.</summary>
public sealed class EnemySlime : Enemy
{
    const float SpitCells = 5;
    static readonly Vector3 mouth = new(0, 17, 0); // lower, its spit would burst at a corner that it sees past

    public required CollisionData Lunge { get; init; }

    /// <summary>Those who have one stay where they are.</summary>
    public Template? Spit { get; init; }

    /// <summary>Frames, and cells.</summary>
    public float AttackNoticeDuration { get; init; } = 60;
    /// <summary>
    /// Cells, turned into pixels for the move. The frames don't shrink with it: 1.5 cells in 20
    /// frames by default, but a slime given 1 cell takes the same 20 and so is slower, too.
    /// </summary>
    public float AttackDistance { get; init; } = 1.5f;
    public float AttackDuration { get; init; } = 20;

    /// <summary>Aims anew when the lunge begins.</summary>
    public bool isHoming { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<SlimeState>();
        createWaitState();
        createDamageState();
        createJumpDieState();
        createChaseState();

        createThreat(SlimeState.AttackStart)
            .addWait(AttackNoticeDuration)
            .addAnimation(AnimatorHashes.AttackStart)
            .addFinishedEvent(() => setState(SlimeState.Attack));

        // Spit has to be set when the object is made, since the choice is built into the states
        // here. A spitter gets a probe for walls and aims when the attack begins, not during the
        // warning.
        if (Spit != null)
        {
            targetProbe = new MoveCheckRequest(this, ColliderType.Wall);
            createAttack(SlimeState.Attack)
                .addCall(() => aimTargetPosition(SceneObjectUtil.toPixel(SpitCells)))
                .addAnimation(AnimatorHashes.Attack)
                .addAction(new BulletSpawnAction(Spit, bullet => bullet.rotationZ = 0) { offset = mouth })
                .addAction(new SEAction(SE.spit))
                .addFinishedEvent(gotoWait);
        }
        else
            createAttack(SlimeState.Attack)
                .addEnterEvent(() => { if (isHoming) faceTarget(); })
                .addAction(new ColliderAction(kind.rate(Lunge)) { isBackground = true })
                .addAction(new MoveAction(SceneObjectUtil.toPixel(AttackDistance), AttackDuration))
                .addAnimation(AnimatorHashes.Attack)
                .addFinishedEvent(gotoWait);
    }

    protected override void selectAttack() => setState(SlimeState.AttackStart);

    /// <summary>
    /// The animation's event is matched by the method's name, so renaming A_TriggerSE also changes
    /// which event sounds the hop. Other names go on to the base class.
    /// </summary>
    public override void OnAnimationEvent(string name)
    {
        if (name == nameof(A_TriggerSE)) A_TriggerSE();
        else base.OnAnimationEvent(name);
    }

    void A_TriggerSE() => SEManager.Instance?.RequestSE(SE.slimeHop, calcVolume(position));
}
