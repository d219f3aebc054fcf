namespace app;

/// <summary>
/// Comes to rest. Whoever has just run keeps his pace for a moment: at the edge of his reach he runs and stands by turns, and would flicker.
/// </summary>
public sealed class StandAction(int animationHash) : BossAction
{
    const float PaceFrames = 6;
    readonly AnimationAction rest = new(animationHash, 10) { isBackground = true };
    float timer;

    public override void start()
    {
        base.start();
        rest.model = model;
        timer = enemy is { hasRun: true } ? PaceFrames : 0;
        if (timer == 0) rest.start();
    }

    public override void update()
    {
        if (timer > 0 && (timer -= getDeltaTime()) <= 0) rest.start();
    }
}
