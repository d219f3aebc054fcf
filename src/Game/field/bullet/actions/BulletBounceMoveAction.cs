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

    /// <summary>Away from the wall. At a corner it turns away from the nearer side or, if it does that already, from the other.</summary>
    void bounce(Vector3 normal)
    {
        bool isBeside = GameModel.getDirection(MathUtil.angle(normal)) is Direction4.Left or Direction4.Right;
        bool meetsX = velocity.X * normal.X < 0, meetsY = velocity.Y * normal.Y < 0;
        if (meetsX && (isBeside || !meetsY)) velocity.X = -velocity.X;
        else if (meetsY) velocity.Y = -velocity.Y;
        bullet.moveDirection = MathUtil.angle(velocity);
    }
}
