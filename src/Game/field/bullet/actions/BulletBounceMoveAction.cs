namespace app;

/// <summary>Flies on for ever, thrown back by every wall.</summary>
public sealed class BulletBounceMoveAction(float speed) : BulletAction
{
    const float Radius = 1;
    Vector3 velocity;

    public override void start()
    {
        base.start();
        velocity = VectorMath.unit(bullet.moveDirection) * speed;
    }

    public override void update()
    {
        var nextPosition = bullet.position + velocity * getDeltaTime();
        if (TerrainManager.Instance is { initialized: true } terrain
            && terrain.adjust(bullet.oldPosition, nextPosition, Radius, ColliderType.Wall, out _, out var contact)) bounce(contact.normal);
        else bullet.position = nextPosition;
    }

    /// <summary>Away from the wall, whichever way it came.</summary>
    void bounce(Vector3 normal)
    {
        switch (GameModel.getDirection(MathUtil.angle(normal)))
        {
            case Direction4.Up: velocity.Y = MathF.Abs(velocity.Y); break;
            case Direction4.Down: velocity.Y = -MathF.Abs(velocity.Y); break;
            case Direction4.Right: velocity.X = MathF.Abs(velocity.X); break;
            default: velocity.X = -MathF.Abs(velocity.X); break;
        }
        bullet.moveDirection = MathUtil.angle(velocity);
    }
}
