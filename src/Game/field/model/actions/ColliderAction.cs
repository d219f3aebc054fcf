namespace app;

/// <summary>
/// Asks for a hit shape: once, or in every frame of its state when it runs in the background. Without a shape it is the first of the model's own.
/// </summary>
public sealed class ColliderAction : ModelAction
{
    readonly CollisionData? shape;
    readonly int colliderId;

    public ColliderAction(CollisionData? shape) => this.shape = shape;
    public ColliderAction(int colliderId) => this.colliderId = colliderId;

    /// <summary>Carries the shape in place of the model.</summary>
    public GameModel? requester { get; init; }

    public override void update()
    {
        var carrier = requester.Exists() ? requester : model;
        if (shape != null) carrier.requestCollider(shape);
        else carrier.requestCollider(colliderId);
        isFinished = true;
    }
}
