namespace app;

/// <summary>Asks for a hit shape: once, or in every frame of its state when it runs in the background.</summary>
public sealed class ColliderAction(int colliderId) : ModelAction
{
    /// <summary>Carries the shape in place of the model.</summary>
    public GameModel? requester { get; init; }

    public override void update()
    {
        (requester.Exists() ? requester : model).requestCollider(colliderId);
        isFinished = true;
    }
}
