/*
 * Runs a harpy's attack in two states: AttackStart plays the climb and hands over to Attack, which
 * does the swoop and then goes back to waiting. The probe set in OnCreate looks only for walls, so
 * a pit doesn't count as being in her way.
 */
namespace app;

public enum HarpyState { Wait, Damage, Die, Run, AttackStart, Attack }

/// <summary>Climbs, and then falls on her target claws first, along a line that she doesn't leave again.</summary>
public sealed class EnemyHarpy : Enemy
{
    /// <summary>
    /// The swoop lasts from frame 10 to 30, the claws hit from 10 to 24; on the last 6 frames she
    /// glides on harmlessly.
    /// </summary>
    const float SwoopFrame = 10, SwoopCells = 4, SwoopFrames = 20, ClawFrames = 14, Breast = 36;
    const int Feathers = 0;

    public required CollisionData Claws { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        targetProbe = new MoveCheckRequest(this, ColliderType.Wall);
        createStateList<HarpyState>();
        createWaitState();
        createDamageState();
        createDieState(Feathers, height: Breast);
        createChaseState();

        createThreat(HarpyState.AttackStart)
            .addAction(new AnimationAction(AnimatorHashes.AttackStart, 10))
            .addFinishedEvent(() => setState(HarpyState.Attack));

        // She turns to her target once, before the swoop, which fixes her line. The collider runs
        // in the background, so the wait of ClawFrames beside it is what limits how long it hits.
        createAttack(HarpyState.Attack)
            .addCall(faceTarget)
            .addEveryFrame(setNoticeAttack)
            .addAnimation(AnimatorHashes.Attack)
            .addAction(createSequence()
                .addWait(SwoopFrame)
                .addAction(new SEAction(SE.dash))
                .addAction(new MoveAction(SceneObjectUtil.toPixel(SwoopCells), SwoopFrames) { easeMode = EaseMode.EaseOut }, true))
            .addAction(createSequence()
                .addWait(SwoopFrame)
                .addAction(new ColliderAction(kind.rate(Claws)) { isBackground = true })
                .addWait(ClawFrames, true)
                .addWait(1))
            .addFinishedEvent(gotoWait);
    }

    protected override void selectAttack() => setState(HarpyState.AttackStart);
}
