namespace app;

/// <summary>Is thrown up and to the side that it faces, turns over and falls, while its state runs. Speeds are units a frame.</summary>
public sealed class AxeArcAction : BulletAction
{
    const float Spin = 0.5f;

    readonly float launchSpeed, horizontalSpeed, gravity;
    Vector3 speed;

    public AxeArcAction(float launchSpeed, float horizontalSpeed, float gravity)
    {
        (this.launchSpeed, this.horizontalSpeed, this.gravity) = (launchSpeed, horizontalSpeed, gravity);
        isBackground = true;
    }

    public override void start()
    {
        base.start();
        speed = new(bullet.getDirection2() == Direction2.Right ? horizontalSpeed : -horizontalSpeed, launchSpeed, 0);
    }

    public override void update()
    {
        float delta = getDeltaTime();
        speed.Y += gravity * delta;
        bullet.position += speed * delta;
        bullet.rotationZ -= MathF.CopySign(Spin, speed.X) * delta;
    }
}
