namespace app;

/// <summary>Hunts the target from rest. It turns slowly, so it overshoots and curves back. Without a target it goes on to where it was last.</summary>
public sealed class FrostBodyTraceAction : CallbackLoopAction<EnemyFrostBossBody>
{
    const float Acceleration = 0.1f, TurnAcceleration = 0.0008f, MaxSpeed = 2.2f, MaxTurn = 0.025f;

    Vector3 targetPoint;
    float speed, turn;

    public FrostBodyTraceAction() => isBackground = true;

    public override void start()
    {
        base.start();
        (speed, turn) = (0, 0);
    }

    public override void update()
    {
        base.update();
        float frames = getDeltaTime();
        speed = MathF.Min(speed + Acceleration * frames, MaxSpeed);
        turn = MathF.Min(turn + TurnAcceleration * frames, MaxTurn);
        if (owner.targetModel is { } target) targetPoint = target.cog;
        owner.moveDirection = MathUtil.rotateToward(owner.moveDirection, MathUtil.angle(targetPoint - owner.position), turn * frames);
        owner.position += VectorMath.unit(owner.moveDirection) * speed * frames;
    }
}
