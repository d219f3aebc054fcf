namespace app;

/// <summary>Following a way that the stage has found.</summary>
public abstract partial class Character
{
    const float WayPointReach = SceneObjectUtil.CellSize;

    public IStage? stage { get; private set; }

    /// <summary>The part of the dungeon to which it belongs.</summary>
    public DungeonArea? chunk { get; set; }

    /// <summary>What its paths avoid.</summary>
    public PathCellKind traceFilter { get; set; } = PathCellKind.Obstacle;

    public List<Vector3> pathPoints { get; } = [];
    public int pathIndex { get; private set; }
    public Vector3 pathDestination { get; private set; }

    /// <summary>Begins a new path, or goes straight for the target without one.</summary>
    public void updatePathDestination()
    {
        pathIndex = 0;
        pathDestination = pathPoints.Count > 0 ? pathPoints[0] : targetCOG;
        updatePath();
        updatePathDirection();
    }

    /// <summary>Heads for the next point when this one is reached.</summary>
    public void updatePath()
    {
        if (pathPoints.Count < 2 || pathIndex >= pathPoints.Count - 1) return;
        if (VectorMath.distanceSQ(pathPoints[pathIndex], position) <= WayPointReach * WayPointReach) pathIndex++;
        pathDestination = pathPoints[pathIndex];
    }

    public void updatePathDirection() => moveDirection = MathUtil.angle(pathDestination - position);
}
