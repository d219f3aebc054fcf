namespace app;

/// <summary>Shoots a ball at a steady pace, whether anybody is there or not.</summary>
public sealed class TrapBall : Trap
{
    enum TrapBallState { Wait, Attack }

    const float Ahead = 16;

    float waitTimer;

    public required Template Ball { get; init; }

    /// <summary>Frames between two balls, and how many of them have passed when it begins: so not all of a floor shoot at once.</summary>
    public float Duration { get; init; } = 60;
    public float StartFlame { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<TrapBallState>();
        createState(TrapBallState.Wait).addUpdateEvent(wait).addEmpty();
        createState(TrapBallState.Attack)
            .addAction(new BulletSpawnAction(Ball) { distance = Ahead, offset = muzzle })
            .addCall(() => SEManager.Instance?.RequestSE(SE.spit, calcVolume(position)))
            .addFinishedEvent(() => setState(TrapBallState.Wait));
    }

    protected override void OnStart()
    {
        base.OnStart();
        setMoveDirection((int)StartDirection);
        setState(TrapBallState.Wait);
        waitTimer = StartFlame;
    }

    void wait()
    {
        waitTimer += deltaTime;
        if (waitTimer < Duration) return;
        waitTimer -= Duration;
        setState(TrapBallState.Attack);
    }
}
