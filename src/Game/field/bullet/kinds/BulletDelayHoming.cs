/*
 * Steers, spins and hits in Loop, and leaves it for the fading Finish state through finish, which
 * is called both when Loop has run its course of 90 frames and when the bullet hits.
 */
namespace app.bullet;

public enum DelayHomingState { Loop, Finish }

/// <summary>Follows its target from rest, ever faster, and is gone with its first hit.</summary>
public sealed class BulletDelayHoming : Bullet
{
    const float LoopFrames = 90, Spin = 0.5f;

    public required CollisionData Shape { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<DelayHomingState>();
        createState(DelayHomingState.Loop)
            .addAction(new BulletHomingAction(0.1f, 0.0008f, 10, 0.1f))
            .addWait(LoopFrames)
            .addAction(new BulletSpinAction(Spin))
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addFinishedEvent(finish);
        createFadingState(DelayHomingState.Finish);
    }

    void finish() => setState(DelayHomingState.Finish);

    protected override void onAttackHit(HitInfo hit, CollisionData data, GameModel? victim)
    {
        base.onAttackHit(hit, data, victim);
        // The collider is a background action and doesn't end Loop, so the hit has to.
        finish();
    }
}
