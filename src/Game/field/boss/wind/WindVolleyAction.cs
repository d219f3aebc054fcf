namespace app;

/// <summary>Blows letters across the whole place, in turn from three points and from the two between them.</summary>
public sealed class WindVolleyAction : CallbackLoopAction<EnemyWindBoss>
{
    const float Edge = -192;

    static readonly Vector3[] three = [new(Edge, 128, 0), new(Edge, 0, 0), new(Edge, -128, 0)], two = [new(Edge, 64, 0), new(Edge, -64, 0)];

    readonly Action fireThree, fireTwo;
    float timer;
    int pairsDone;

    /// <summary>So many times both, with a pause after each.</summary>
    public WindVolleyAction(int pairCount, float interval)
    {
        fireThree = () => fireVolley(three, fireTwo!);
        fireTwo = () =>
        {
            fireVolley(two, fireThree);
            isFinished = ++pairsDone == pairCount;
        };

        void fireVolley(Vector3[] places, Action next)
        {
            foreach (var place in places) owner.requestBullet(Winzald.letter, place, 0);
            timer = interval;
            setCallback(next);
        }
    }

    public override void start()
    {
        base.start();
        (owner.moveDirection, timer, pairsDone) = (0, 0, 0);
        setCallback(fireThree);
    }

    public override void update()
    {
        if (timer > 0) timer -= getDeltaTime();
        else base.update();
    }
}
