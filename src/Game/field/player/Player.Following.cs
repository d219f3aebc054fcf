namespace app;

/// <summary>How a companion keeps up: around walls, over pits, through doors, and when he is out of sight by magic.</summary>
public partial class Player
{
    const float TurnFrames = 6;

    readonly List<(Vector3 position, PathCellKind kind)> way = new(AStarSearch.UsualWay);
    float turnTimer;

    void runToTarget()
    {
        var feet = new Vector3(0, terrainProbeHeight, 0);
        var (from, next, kind) = (position + feet, targetModel!.position + feet, PathCellKind.None);
        next = GameManager.Instance?.Dungeon?.getWaypoint(from, next) ?? next;
        if (findWay(from, next, PathCellKind.Obstacle) || findWay(from, next, PathCellKind.Wall)) (next, kind) = way[0];
        moveDirection = MathUtil.angle(next - from);
        if (kind == PathCellKind.Fall && terrainHit) // from its very edge
        {
            setState(PlayerStateId.Dodge);
            return;
        }
        isOnHisWay = true;
        float factor = isCharge ? 0.7f : 1;
        var velocity = VectorMath.unit(moveDirection) * (moveSpeed * factor);
        moveDelta(velocity.X, velocity.Y);
        faceWay();
        stepFootstep(factor);
    }

    /// <summary>His way goes from cell to cell, with single steps aside: he turns only when he has gone to that side for a while, which steep ways hardly do.</summary>
    void faceWay()
    {
        bool isLeft = getDirection2() == Direction2.Left;
        turnTimer = isLeft == isFlip ? 0 : turnTimer + deltaTime * MathF.Abs(MathF.Cos(moveDirection));
        if (turnTimer >= TurnFrames) flipScale(isLeft);
    }

    bool findWay(Vector3 from, Vector3 to, PathCellKind around) => stage?.search(from, to, way, around) == true;

    /// <summary>Where he can stand again after a fall: a companion beside the hero.</summary>
    Vector3 safePlace => !isNPC || leader is not { } hero ? lastSafePosition
        : hero.isState(PlayerStateId.Dodge) || hero.isState(PlayerStateId.Fall) ? hero.lastSafePosition : hero.position;

    void catchUp()
    {
        if (isNPC && GameManager.Instance is { isBattle: false, isBossBattle: false } && leader is { } hero && SetModel.isOutOfCamera(hero.position, position)) warp(safePlace);
    }
}
