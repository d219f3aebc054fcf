namespace app.bullet;

public enum AxeBulletState { Loop }

/// <summary>An axe thrown high: it turns over and over, cuts through whatever it meets, and falls out of sight.</summary>
public sealed class BulletAxe : Bullet
{
    const float LoopFrames = 180;

    public required CollisionData Shape { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<AxeBulletState>();
        createState(AxeBulletState.Loop)
            .addAction(new AxeArcAction(10, 2, -0.3f))
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addWait(LoopFrames)
            .addFinishedEvent(kill);
    }
}
