namespace app.bullet;

public enum BarrierState { Loop, Finish }

/// <summary>Circles whoever has made it. Its shooter's angle is the place where it begins.</summary>
public sealed class BulletBarrier : Bullet
{
    const float LoopFrames = 300;

    public required CollisionData Shape { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<BarrierState>();
        createState(BarrierState.Loop)
            .addAction(new BarrierOrbitAction(2, 0.15f, 64))
            .addWait(LoopFrames)
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addFinishedEvent(() => setState(BarrierState.Finish));
        createFadingState(BarrierState.Finish);
    }
}
