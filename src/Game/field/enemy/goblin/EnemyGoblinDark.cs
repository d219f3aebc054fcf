/*
 * Adds the dashing attack to what EnemyGoblin gives each goblin. The attack state runs three
 * timelines side by side, the cut, the dash and the protection, and goes back to waiting when it
 * has finished.
 */
namespace app;

/// <summary>Coils, dashes at his target while nothing can touch him, and cuts as he rises.</summary>
public sealed class EnemyGoblinDark : EnemyGoblin
{
    /// <summary>
    /// Counted from the start of the attack: the dash runs from frame 8 to 32, the protection from
    /// 8 to 24, and the cut comes at 36, when he has stopped.
    /// </summary>
    const float DashFrame = 8, DashCells = 2, DashTime = 24, Untouchable = 16, CutFrame = 36;

    public required CollisionData Blades { get; init; }

    protected override void createAttackState() =>
        createThreat(GoblinState.Attack)
            .addAnimation(AnimatorHashes.AttackB)
            .addAction(createStrike(Blades, CutFrame))
            .addAction(createSequence()
                .addWait(DashFrame)
                .addAction(new AnimationAction(AnimatorHashes.Dodge))
                .addAction(new SEAction(SE.dash), true)
                .addAction(new MoveAction(SceneObjectUtil.toPixel(DashCells), DashTime) { easeMode = EaseMode.EaseInOut }, true))
            .addAction(createSequence()
                .addWait(DashFrame)
                .addAction(new TempStatusAction(CharacterStatus.NoDamage))
                .addWait(Untouchable, true))
            .addFinishedEvent(gotoWait);
}
