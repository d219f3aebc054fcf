/*
 * Grows for 70 frames in Start, which has no collider and so can't hit, then hits and bounces in
 * Loop. Loop has no finished event, so its end must come from elsewhere.
 */
namespace app.bullet;

public enum ReflectionBulletState { Start, Loop }

/// <summary>Grows where it was put, then flies slantwise and is thrown back by every wall, until somebody takes it away.</summary>
public sealed class BulletReflection : Bullet
{
    const float GrowthFrames = 70, Spin = 0.2f;

    public required CollisionData Shape { get; init; }

    /// <summary>Units a frame.</summary>
    public required float Speed { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<ReflectionBulletState>();
        // The spin is added to both states, as each state runs only its own actions.
        createState(ReflectionBulletState.Start)
            .addAction(new BulletSpinAction(Spin))
            .addAction(new ScaleToAction(GrowthFrames, true, true, 1))
            .addFinishedEvent(() => setState(ReflectionBulletState.Loop));
        createState(ReflectionBulletState.Loop)
            .addAction(new BulletSpinAction(Spin))
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addAction(new BulletBounceMoveAction(Speed));
    }

    public override void initialize()
    {
        base.initialize();
        // Growth starts from nothing, so a bullet that is used again must be shrunk first.
        Object.LocalScale = new(0, 0, 1);
    }

    protected override void onFirstUpdate()
    {
        // Set before the base runs, so that the base already finds the slanting direction.
        moveDirection = MathF.PI / 4;
        base.onFirstUpdate();
    }
}
