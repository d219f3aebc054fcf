namespace app.bullet;

public enum BombState { Loop, Explode }

/// <summary>A bomb that is thrown at a place, which is marked on the ground.</summary>
public sealed class BulletBomb : Bullet
{
    const float Spin = -0.1f;

    /// <summary>How high it flies, and how long.</summary>
    public float Height { get; init; } = 96;
    public float FlightFrames { get; init; } = 60;
    public float StartHeight { get; init; }

    public required CollisionData Blast { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<BombState>();
        createState(BombState.Loop)
            .addAction(new BulletParabolaAction(Height, FlightFrames) { startHeight = StartHeight })
            .addAction(new WarningMarkerAction(Blast) { atTarget = true, image = 1, frames = WarningMarkerAction.Brief })
            .addAction(new BulletSpinAction(Spin) { followFacing = true })
            .addFinishedEvent(() => setState(BombState.Explode));
        createExplosion(BombState.Explode, Blast);
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        castShadow();
    }
}
