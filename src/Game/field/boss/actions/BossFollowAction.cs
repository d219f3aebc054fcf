namespace app;

/// <summary>Glides for a second toward where its target stood at the beginning, without quite getting there.</summary>
public sealed class BossFollowAction : BossAction
{
    const float Duration = 60;

    float timer;
    Vector3 destination, velocity;

    public override void start()
    {
        base.start();
        (timer, destination, velocity) = (0, enemy!.targetCOG, default);
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= Duration;
        if (!isFinished) enemy!.position = SmoothDamp.dampToward(enemy.position, destination, ref velocity, Duration, getDeltaTime());
    }
}
