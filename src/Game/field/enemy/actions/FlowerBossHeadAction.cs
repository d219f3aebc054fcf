namespace app;

/// <summary>Throws a head out toward the target position and pulls it back. A wall on the way out turns it round at once.</summary>
public sealed class FlowerBossHeadAction(SceneObject head) : BossAction
{
    const float Reach = 4 * SceneObjectUtil.CellSize, Duration = 45;

    Vector3 origin, reachPoint;
    float timer;

    public override void start()
    {
        base.start();
        (timer, origin) = (0, model.cog);
        reachPoint = origin + VectorMath.toward(origin, model.targetPosition) * Reach;
    }

    public override void update()
    {
        timer += getDeltaTime();
        float share = timer / Duration;
        isFinished = share >= 1;
        var place = isFinished ? origin : Vector3.Lerp(origin, reachPoint, MathF.Sin(share * MathF.PI));
        if (share <= 0.5f && GameManager.Instance?.stage?.isWall(place) == true) timer = Duration - timer;
        else head.Position = place;
    }
}
