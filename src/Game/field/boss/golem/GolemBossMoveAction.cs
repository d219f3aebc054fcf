namespace app;

/// <summary>Slides the body to a place where it rests.</summary>
public sealed class GolemBossMoveAction(float duration, Vector3 goal) : GolemAction
{
    float timer;
    Vector3 startPosition;

    public override void start()
    {
        base.start();
        (timer, startPosition) = (0, golem.position);
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= duration;
        golem.position = isFinished ? goal : Vector3.Lerp(startPosition, goal, timer / duration);
    }
}
