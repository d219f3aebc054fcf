namespace app;

/// <summary>Draws the model to a point on the ground, slower as it nears, and ends when it is there.</summary>
public sealed class FollowTargetAction(float smoothTime) : ModelAction
{
    const float Arrived = 0.001f; // units along one axis, square units along both
    Vector3 velocity;

    public Vector2 destination { get; set; }

    /// <summary>Goes to where its target stands at the start.</summary>
    public bool aimAtTarget { get; init; }

    public bool followsX { get; init; } = true;
    public bool followsY { get; init; } = true;

    public override void start()
    {
        base.start();
        if (aimAtTarget) destination = model.targetCOG.AsVector2();
    }

    public override void update()
    {
        var place = model.position;
        var goal = new Vector3(followsX ? destination.X : place.X, followsY ? destination.Y : place.Y, place.Z);
        model.position = SmoothDamp.dampToward(place, goal, ref velocity, smoothTime, getDeltaTime());
        float left = Vector3.Distance(model.position, goal);
        isFinished = followsX && followsY ? left * left < Arrived : (followsX || followsY) && left < Arrived;
    }
}
