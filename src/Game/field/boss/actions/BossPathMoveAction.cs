namespace app;

/// <summary>
/// Comes nearer step by step on the way that was found: each step takes as long as its animation, and between two of them it stands still and turns.
/// It ends so many units from its target; below 0 never.
/// </summary>
public sealed class BossPathMoveAction(DirectionalHash restAnimations, DirectionalHash stepAnimations, float stopDistance) : BossAction
{
    const float RestFrames = 6, PathFrames = 60;

    float restTimer, pathTimer;
    bool stepping;
    Direction4 direction;

    public override void start()
    {
        base.start();
        enemy!.updatePathDestination();
        turn();
    }

    public override void update()
    {
        pathTimer += getDeltaTime();
        if (pathTimer >= PathFrames)
        {
            pathTimer -= PathFrames;
            enemy!.updatePathDestination();
        }
        if (stepping) walk();
        else if ((restTimer += getDeltaTime()) >= RestFrames)
        {
            (restTimer, stepping) = (0, true);
            animator?.Play(stepAnimations.of(direction));
        }
        isFinished = stopDistance >= 0 && VectorMath.distanceSQ(enemy!.targetCOG, enemy.position) <= stopDistance * stopDistance;
    }

    void walk()
    {
        enemy!.moveDeltaDirection(enemy.moveDirection);
        enemy.updatePath();
        if (!isAnimationEnd) return;
        enemy.updatePathDirection();
        stepping = false;
        turn();
    }

    void turn()
    {
        direction = enemy!.getDirection();
        animator?.Play(restAnimations.of(direction));
    }
}
