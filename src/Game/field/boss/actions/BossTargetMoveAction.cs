namespace app;

/// <summary>Runs at its target, and is slow to turn. It ends so many units from it; below 0 never.</summary>
public sealed class BossTargetMoveAction(float stopDistance) : BossAction
{
    const float turnRate = 0.1f; // radians a frame

    Direction4 direction;

    /// <summary>One who looks the same from all sides has one clip for all ways.</summary>
    public DirectionalHash walk { get; init; } = DirectionalAnimatorHashes.Run;

    public override void start()
    {
        base.start();
        playDirectionAnimation(enemy!.getDirection());
    }

    public override void update()
    {
        if (enemy!.getDirection() is var seen && seen != direction) playDirectionAnimation(seen);
        enemy.moveDirection = MathUtil.wrapAngle(MathUtil.rotateToward(enemy.moveDirection, enemy.targetDirection, turnRate * getDeltaTime()));
        enemy.moveDeltaDirection(enemy.moveDirection);
        isFinished = stopDistance >= 0 && VectorMath.distanceSQ(enemy.targetCOG, enemy.position) <= stopDistance * stopDistance;
    }

    void playDirectionAnimation(Direction4 seen)
    {
        direction = seen;
        animator?.Play(walk.of(seen));
    }
}
