namespace app;

/// <summary>
/// Comes to rest. Whoever has just run keeps his pace for a moment: at the edge of his reach he runs and stands by turns, and would flicker.
/// </summary>
public sealed class StandAction(int animationHash) : BossAction
{
    const float PaceFrames = 6;
    readonly AnimationAction rest = new(animationHash, 10) { isBackground = true, noFlip = true };
    float timer;

    public override void start()
    {
        base.start();
        rest.model = model;
        timer = enemy is { hasRun: true } ? PaceFrames : 0;
        if (timer > 0) return; // he looks the right way already, and may have turned to his target before he rests
        model.flipScale(model.getDirection2() == Direction2.Left);
        rest.start();
    }

    public override void update()
    {
        if (timer > 0 && (timer -= getDeltaTime()) <= 0) rest.start();
    }
}
