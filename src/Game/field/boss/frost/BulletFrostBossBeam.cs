namespace app;

public enum FrostBeamState { Loop }

/// <summary>
/// A jet of frost between its place and the middle of the world, or the first wall on the way. It is measured anew in every frame, so whoever moves it
/// sweeps it over the floor. It has no end of its own: its maker kills it.
/// </summary>
public sealed class BulletFrostBossBeam : Bullet
{
    const float Width = 16, ProbeRadius = 0.1f;

    /// <summary>1 long; it is stretched with the beam.</summary>
    public required CollisionData Shape { get; init; }

    Vector3 end;

    /// <summary>Stays at the far end.</summary>
    public required SceneObject Impact { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<FrostBeamState>();
        createState(FrostBeamState.Loop).addEveryFrame(measureBeam).addEmpty();
    }

    void measureBeam()
    {
        var from = position;
        end = default;
        if (TerrainManager.Instance is { initialized: true } terrain && terrain.closest(from, end, ProbeRadius, ColliderType.Wall, out var contact))
            end = contact.point;
        float length = VectorMath.distance2D(from, end);
        cachedSprite!.Size = new(length, Width);
        cachedCollisionController!.scale = new(length, 1);
        moveDirection = MathUtil.angle(from) + MathF.PI;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!isDisposed) requestCollider(Shape);
    }

    /// <summary>It lies flat, as both its ends are points of the floor.</summary>
    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        Object.SetWorldEuler(new(0, 0, MathUtil.toDegrees(moveDirection)));
        Impact.Position = end; // turns with the beam otherwise
    }
}
