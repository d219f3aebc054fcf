namespace app;

/// <summary>Moves within a second to where its target stood at the beginning, ever faster.</summary>
public sealed class BossApproachAction : BossAction
{
    const float Duration = 60;

    float timer;
    Vector3 startPosition, destination;

    public override void start()
    {
        base.start();
        (timer, startPosition, destination) = (0, enemy!.position, enemy.targetCOG);
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= Duration;
        enemy!.position = isFinished ? destination : Vector3.Lerp(startPosition, destination, MathUtil.ease(timer / Duration, EaseMode.EaseIn));
    }
}
