/*
 * Slides the hill in a straight line from where start finds it to the goal, and sets it exactly
 * there once duration is reached, so no overshoot or rounding remains.
 */
namespace app;

/// <summary>Slides the body to a place where it rests.</summary>
public sealed class GolemBossMoveAction(float duration, Vector3 goal) : GolemAction
{
    float timer;
    Vector3 startPosition;

    public override void start()
    {
        base.start();
        (timer, startPosition) = (0, golemBoss.position);
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= duration;
        golemBoss.position = isFinished ? goal : Vector3.Lerp(startPosition, goal, timer / duration);
    }
}
