namespace app;

/// <summary>Is thrown in an arc and lands where it was aimed, after so many frames. Its shadow keeps to the ground.</summary>
public sealed class BulletParabolaAction(float height, float time) : BulletAction
{
    float timer;

    /// <summary>How high it begins above the ground, as in a hand that is held up.</summary>
    public float startHeight { get; init; }

    Vector3 startPosition, endPosition;

    public override void start()
    {
        base.start();
        (timer, startPosition, endPosition) = (0, bullet.position - new Vector3(0, startHeight, 0), bullet.targetPosition);
    }

    public override void update()
    {
        timer += getDeltaTime();
        isFinished = timer >= time;
        float share = isFinished ? 1 : timer / time, rise = isFinished ? 0 : MathF.Sin(MathF.PI * share);
        var ground = Vector3.Lerp(startPosition, endPosition, share);
        bullet.position = ground + new Vector3(0, rise * height + startHeight * (1 - share), 0);
        if (bullet.shadow is not { } shadow) return;
        shadow.Object.Position = ground;
        shadow.setSize(1 - rise / 2);
    }
}
