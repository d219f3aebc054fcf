namespace app;

/// <summary>Blows letters across the whole place, in turn from three points and from the two between them.</summary>
public sealed class WindVolleyAction(int pairCount, float interval) : BossAction
{
    const float Edge = -192;

    static readonly Vector3[] three = [new(Edge, 128, 0), new(Edge, 0, 0), new(Edge, -128, 0)], two = [new(Edge, 64, 0), new(Edge, -64, 0)];

    float timer;
    int volleys;

    public override void start()
    {
        base.start();
        (enemy!.moveDirection, timer, volleys) = (0, 0, 0);
    }

    public override void update()
    {
        if (timer > 0)
        {
            timer -= getDeltaTime();
            return;
        }
        foreach (var place in volleys % 2 == 0 ? three : two) enemy!.requestBullet(Winzald.letter, place, 0);
        timer = interval;
        isFinished = ++volleys == 2 * pairCount;
    }
}
