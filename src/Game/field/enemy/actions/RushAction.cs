namespace app;

/// <summary>Makes for the target in a straight line for so many frames, and stays on it once it is there.</summary>
public sealed class RushAction(float speed, float duration) : ModelAction
{
    float timer;

    public override void start()
    {
        base.start();
        timer = 0;
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= duration;
        if (isFinished || model.targetModel is not { } target) return;
        var way = target.position - model.position;
        float step = speed * getDeltaTime();
        model.position += MathUtil.lengthSQ(way) <= step * step ? way : way * (step / way.Length());
    }
}
