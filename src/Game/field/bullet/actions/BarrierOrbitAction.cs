namespace app;

/// <summary>Winds out from the middle of its top owner and circles it, a little behind when the owner runs, while its state lasts.</summary>
public sealed class BarrierOrbitAction : BulletAction
{
    const float FollowFrames = 6;

    readonly float speed, angularSpeed, maxDistance;
    float angle, distance;
    Vector3 center, followVelocity;

    public BarrierOrbitAction(float speed, float angularSpeed, float maxDistance)
    {
        (this.speed, this.angularSpeed, this.maxDistance) = (speed, angularSpeed, maxDistance);
        isBackground = true;
    }

    public override void start()
    {
        base.start();
        (angle, distance, followVelocity) = (bullet.moveDirection, 0, default);
        center = bullet.position = bullet.topOwner.cog;
    }

    public override void update()
    {
        float delta = getDeltaTime();
        angle += angularSpeed * delta;
        distance = Math.Min(distance + speed * delta, maxDistance);
        center = SmoothDamp.dampToward(center, bullet.topOwner.cog with { Z = 0 }, ref followVelocity, FollowFrames, delta);
        bullet.position = center + VectorMath.unit(angle) * distance;
    }
}
