namespace app;

/// <summary>Turns the picture while its state runs, by so many radians a frame.</summary>
public sealed class BulletSpinAction : BulletAction
{
    readonly float speed;

    public BulletSpinAction(float speed)
    {
        this.speed = speed;
        isBackground = true;
    }

    /// <summary>Turns the other way when it flies to the left.</summary>
    public bool followFacing { get; init; }

    public override void update() =>
        bullet.rotationZ += followFacing && bullet.getDirection2() == Direction2.Left ? -speed * getDeltaTime() : speed * getDeltaTime();
}
