namespace app.vfx;

/// <summary>Lines up objects around a model and turns them with it.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class ObjectAlignment : Component
{
    public required GameModel Owner { get; init; }

    /// <summary>One place for each object.</summary>
    public required Vector3[] Positions { get; init; }
    public required SceneObject[] Transforms { get; init; }

    protected override void OnLateUpdate()
    {
        for (int i = 0; i < Transforms.Length; i++) Transforms[i].Position = Owner.position + VectorMath.rotate(Positions[i], Owner.moveDirection);
    }
}
