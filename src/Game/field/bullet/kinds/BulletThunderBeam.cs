namespace app.bullet;

public enum ThunderBeamState { Loop, Erase }

/// <summary>Lightning the way its owner faces, as far as the next wall. It lasts until its owner erases it.</summary>
public sealed class BulletThunderBeam : Bullet
{
    /// <summary>So far from its owner's middle it begins.</summary>
    public const float Start = 32;

    const float Longest = 192, ShapeLength = 16;
    const float Radius = 5; // so little that the wall under which he stands doesn't end it at once

    /// <summary>16 long; it is stretched with the beam.</summary>
    public required CollisionData Shape { get; init; }

    /// <summary>Stays at the far end.</summary>
    public SceneObject? ChildExplosion { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<ThunderBeamState>();
        createState(ThunderBeamState.Loop)
            .addEveryFrame(stretch)
            .addAction(new SEAction(SE.lightning))
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addAction(new CameraShakeAction(2, 12) { isBackground = true, interval = 12 })
            .addEmpty();
        createEraseState(ThunderBeamState.Erase);
    }

    void stretch()
    {
        var origin = owner?.cog ?? default;
        rotationZ = moveDirection = owner?.moveDirection ?? 0;
        riseBehind(true);
        var way = VectorMath.unit(moveDirection);
        float length = Longest;
        if (TerrainManager.Instance is { initialized: true } terrain
            && terrain.closest(origin, origin + way * (Longest + Start), Radius, ColliderType.Wall, out var contact))
            length = Math.Clamp(VectorMath.distance2D(contact.point, cog), Start, Longest);

        if (ChildExplosion != null) ChildExplosion.Position = origin + way * (length + Start);
        if (cachedCollisionController != null) cachedCollisionController.scale = new(length / ShapeLength, 1);
        cachedSprite?.Size = new(length / Object.LocalScale.X, cachedSprite.Size?.Y ?? 32); // a giant weapon's is thicker, not longer
    }
}
