namespace app;

/// <summary>
/// Follows its target from rest, ever faster and ever more sharply, while its state runs. One that has lost its target goes for the place where it
/// was last; one that never had any flies straight. In units and radians a frame.
/// </summary>
public sealed class BulletHomingAction : BulletAction
{
    readonly float acceleration, turnAcceleration, maxSpeed, maxTurnSpeed;
    float speed, turnSpeed;
    Vector3? targetPoint;

    public BulletHomingAction(float acceleration, float turnAcceleration, float maxSpeed, float maxTurnSpeed)
    {
        (this.acceleration, this.turnAcceleration, this.maxSpeed, this.maxTurnSpeed) = (acceleration, turnAcceleration, maxSpeed, maxTurnSpeed);
        isBackground = true;
    }

    public override void start()
    {
        base.start();
        (speed, turnSpeed, targetPoint) = (0, 0, null);
    }

    public override void update()
    {
        float delta = getDeltaTime();
        speed = Math.Min(speed + acceleration * delta, maxSpeed);
        turnSpeed = Math.Min(turnSpeed + turnAcceleration * delta, maxTurnSpeed);
        if (bullet.targetModel is { } target) targetPoint = target.cog;
        if (targetPoint is { } goal)
            bullet.moveDirection = MathUtil.rotateToward(bullet.moveDirection, MathUtil.angle(goal - bullet.position), turnSpeed * delta);
        bullet.position += VectorMath.unit(bullet.moveDirection) * (speed * delta);
    }
}
