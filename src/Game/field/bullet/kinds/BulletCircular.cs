namespace app.bullet;

public enum CircularBulletState { Loop, Finish }

/// <summary>One of a ring that turns about the middle of the world and widens. Its shooter's angle is its place in the ring.</summary>
public sealed class BulletCircular : Bullet
{
    const float LoopFrames = 210, Spin = 0.5f;

    public required CollisionData Shape { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<CircularBulletState>();
        createState(CircularBulletState.Loop)
            .addAction(new BulletCircleAction(0.5f, 0.05f, 96))
            .addWait(LoopFrames)
            .addAction(new BulletSpinAction(Spin))
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addFinishedEvent(() => setState(CircularBulletState.Finish));
        createFadingState(CircularBulletState.Finish);
    }
}
