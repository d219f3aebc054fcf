/*
 * Runs an enemy whose one attack is a step forward with a cut at its end. OnCreate sets up the
 * states, selectAttack enters the attack, and gotoWait follows when it finishes.
 */
namespace app;

public enum GoblinMState { Wait, Damage, Die, Run, Attack }

/// <summary>Takes one long step and cuts at its end, whether anybody is still there or not.</summary>
public sealed class EnemyGoblinM : Enemy
{
    /// <summary>
    /// The step begins at frame 10 and takes 20, so it ends at 30, just when the cut falls. Change
    /// one of these and CutFrame must follow, or he cuts while still moving or after a halt.
    /// </summary>
    const float StepFrame = 10, StepCells = 2, StepFrames = 20, CutFrame = 30;
    static readonly Vector4 red = new(1, 0, 0, 1);

    public required CollisionData Sabres { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        targetProbe = new MoveCheckRequest(this, ColliderType.Obstacle); // its step ends at a pit, too
        createStateList<GoblinMState>();
        createWaitState();
        createDamageState();
        createJumpDieState();
        createChaseState();

        // Cut and step are two sequences side by side, each counting its own wait from the start
        // of the state.
        createThreat(GoblinMState.Attack)
            .addAnimation(AnimatorHashes.Attack)
            .addAction(createSequence()
                .addWait(CutFrame)
                .addAction(new SlashAction(red, 0.4f, 0, 2))
                .addAction(new SEAction(SE.swing), true)
                .addAction(new ColliderAction(kind.rate(Sabres)), true))
            .addAction(createSequence()
                .addWait(StepFrame)
                .addAction(new MoveAction(SceneObjectUtil.toPixel(StepCells), StepFrames)))
            .addFinishedEvent(gotoWait);
    }

    protected override void selectAttack() => setState(GoblinMState.Attack);
}
