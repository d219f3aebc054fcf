namespace app.bullet;

public enum BoomerangState { Loop, Stop }

/// <summary>Flies out, turns and comes back to its thrower, through everything on its way but the first wall.</summary>
public sealed class BulletBoomerang : Bullet
{
    const float Speed = 7, Spin = 1, RestFrames = 60;

    public required CollisionData Shape { get; init; }

    /// <summary>Flies out toward its target.</summary>
    public bool IsHoming { get; init; }

    /// <summary>So many frames after the throw it flies straight home.</summary>
    public float Duration { get; init; } = 60;

    protected override void OnCreate()
    {
        base.OnCreate();
        defaultRotationX = 0;
        createStateList<BoomerangState>();
        createState(BoomerangState.Loop)
            .addEnterEvent(() => rotationZ = 0)
            .addAction(new BulletSpinAction(Spin))
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addAction(IsHoming ? new BoomerangSeekReturnAction(Duration, Speed) : new BoomerangReturnAction(Duration, Speed))
            .addFinishedEvent(() => setState(BoomerangState.Stop));
        createFadingState(BoomerangState.Stop, RestFrames);
    }

    public override void initialize()
    {
        base.initialize();
        checkWallHit = true;
    }
}
