/*
 * Slides both hands in a straight line from wherever start finds them to their resting places
 * within 10 frames, then sets them exactly there.
 */
namespace app;

/// <summary>Brings both hands to where they rest.</summary>
public sealed class GolemHandsReturnAction : GolemAction
{
    const float Frames = 10;
    readonly Vector3[] startPositions = new Vector3[2];
    float timer;

    public override void start()
    {
        base.start();
        timer = 0;
        for (int i = 0; i < startPositions.Length; i++)
        {
            startPositions[i] = golemBoss.hands[i].position;
            // Ends only a punch or a whirl. A hand that is throwing or hurt keeps its state and is
            // merely moved.
            golemBoss.hands[i].unclench();
        }
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= Frames;
        for (int i = 0; i < startPositions.Length; i++)
            golemBoss.hands[i].position = isFinished ? golemBoss.DefaultHandsPosition[i]
                : Vector3.Lerp(startPositions[i], golemBoss.DefaultHandsPosition[i], timer / Frames);
    }
}
