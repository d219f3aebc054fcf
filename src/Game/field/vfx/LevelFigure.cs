namespace app.vfx;

/// <summary>
/// Keeps a figure upright on an object that spins, and mirrors it towards where the object goes. Only the parts named here spin along.
/// </summary>
public sealed class LevelFigure : Component
{
    const float enough = 20; // so far it goes before it turns round

    float farthest;
    bool looksLeft;

    public required SceneObject figure { get; init; }

    /// <summary>Between the object and its figure: what the figure sorts by. It lies so much nearer to the eye than it looks.</summary>
    public required SceneObject order { get; init; }
    public float nearer { get; init; }
    public required SceneObject[] spinning { get; init; }

    protected override void OnStart() => farthest = Object.Position.X;

    protected override void OnLateUpdate()
    {
        float x = Object.Position.X;
        farthest = looksLeft ? MathF.Min(farthest, x) : MathF.Max(farthest, x);
        if (MathF.Abs(x - farthest) > enough) (looksLeft, farthest) = (!looksLeft, x);
        order.SetWorldEuler(default);
        order.Position = Object.Position - new Vector3(0, nearer, 0);
        figure.LocalPosition = new(0, nearer, 0);
        figure.LocalScale = new(looksLeft ? -1 : 1, 1, 1);
        figure.SetWorldEuler(GameConstants.facingCamera);
        foreach (var part in spinning) part.Rotation = Object.Rotation;
    }
}
