namespace app;

/// <summary>Circles the middle of the world, ever wider, while its state runs. Speeds are units and radians a frame.</summary>
public sealed class BulletCircleAction : BulletAction
{
    readonly float speed, angularSpeed, initialDistance;
    float angle, distance;

    public BulletCircleAction(float speed, float angularSpeed, float initialDistance)
    {
        (this.speed, this.angularSpeed, this.initialDistance) = (speed, angularSpeed, initialDistance);
        isBackground = true;
    }

    public override void start()
    {
        base.start();
        (angle, distance) = (bullet.moveDirection, initialDistance);
    }

    public override void update()
    {
        angle += angularSpeed * getDeltaTime();
        distance += speed * getDeltaTime();
        bullet.position = VectorMath.unit(angle) * distance;
    }
}
