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
            startPositions[i] = golem.hands[i].position;
            golem.hands[i].unclench();
        }
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= Frames;
        for (int i = 0; i < startPositions.Length; i++)
            golem.hands[i].position = isFinished ? golem.DefaultHandsPosition[i] : Vector3.Lerp(startPositions[i], golem.DefaultHandsPosition[i], timer / Frames);
    }
}
