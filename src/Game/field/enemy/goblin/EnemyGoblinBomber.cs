namespace app;

/// <summary>Balances a bomb over his head and lobs it to where his target stands. The ground tells where it will burst.</summary>
public sealed class EnemyGoblinBomber : EnemyGoblin
{
    const float ThrowFrame = 34, FarthestCells = 6;

    public required Template Bomb { get; init; }

    protected override void createAttackState() =>
        createThreat(GoblinState.Attack)
            .addAnimation(AnimatorHashes.Attack)
            .addAction(createSequence()
                .addWait(ThrowFrame)
                .addCall(() => aimTargetPosition(SceneObjectUtil.toPixel(FarthestCells)))
                .addAction(new SEAction(SE.swing), true)
                .addAction(new BulletSpawnAction(Bomb) { offset = new(0, 24, 0) }, true))
            .addFinishedEvent(gotoWait);
}
