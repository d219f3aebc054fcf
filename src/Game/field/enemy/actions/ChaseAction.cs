namespace app;

/// <summary>
/// Walks toward the target on a way that the stage finds anew in every frame. Without one it gives up for a while; near the goal it stands.
/// </summary>
public sealed class ChaseAction(int animationHash) : CharacterAction
{
    const float Reach = 16, TurnFrames = 15;
    readonly List<(Vector3 position, PathCellKind kind)> path = new(AStarSearch.UsualWay);
    bool facingRight;
    float turnTimer;

    /// <summary>Walks to the model's target position instead.</summary>
    public bool useTargetPosition { get; init; }

    /// <summary>0 for the character's own.</summary>
    public float speed { get; init; }

    public override void start()
    {
        base.start();
        turnTimer = TurnFrames;
        if (animator?.CurrentHash != animationHash) animator?.CrossFade(animationHash, 4); // a running clip goes on
    }

    public override void update()
    {
        if (character is not { } walker) return;
        var goal = useTargetPosition ? walker.targetPosition : walker.targetCOG;
        if (walker.stage is { } stage && !stage.search(walker.position, goal, path, walker.traceFilter))
        {
            isFinished = true;
            walker.setChaseFailed();
            return;
        }
        walker.moveDirection = MathUtil.angle(nextPoint(walker, goal) - walker.position);
        face(walker);
        if (VectorMath.distanceSQ(walker.cog, goal) <= Reach * Reach) isFinished = true;
        else walker.moveCurrentDirection(speed > 0 ? walker.calcMoveSpeed(speed) : walker.moveSpeed);
    }

    Vector3 nextPoint(Character walker, Vector3 goal)
    {
        if (walker.stage != null)
            foreach (var (point, _) in path) if (VectorMath.distanceSQ(point, walker.position) >= Reach * Reach) return point;
        return goal;
    }

    /// <summary>The body turns only when it has wanted to for a while.</summary>
    void face(Character walker)
    {
        bool right = walker.getDirection2() == Direction2.Right;
        if (right == facingRight)
        {
            turnTimer = 0;
            walker.flipScale(!right);
        }
        else if ((turnTimer += getDeltaTime()) >= TurnFrames) facingRight = right;
    }
}
