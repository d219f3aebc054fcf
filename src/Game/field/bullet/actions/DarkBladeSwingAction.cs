namespace app;

/// <summary>Hangs beside the place where it was made, then sweeps half a circle round it.</summary>
public sealed class DarkBladeSwingAction(float swingFrames, float holdFrames) : BulletAction
{
    const float Radius = 64;

    float timer, startAngle;
    Vector3 centre;

    public override void start()
    {
        base.start();
        (timer, startAngle, centre) = (0, bullet.moveDirection, bullet.cog);
    }

    public override void update()
    {
        timer += getDeltaTime();
        float share = Math.Clamp((timer - holdFrames) / swingFrames, 0, 1);
        bullet.rotationZ = bullet.moveDirection = startAngle + share * MathF.PI;
        bullet.position = centre + VectorMath.unit(bullet.moveDirection) * Radius;
        isFinished = share >= 1;
    }
}
