namespace app;

/// <summary>A bomb that is thrown at a place, which is marked on the ground.</summary>
public sealed class BulletBomb : Bullet
{
    const float Height = 96, FlightFrames = 60, Spin = -0.1f, MarkCells = 4.5f;

    public required CollisionData Blast { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<BombState>();
        createState(BombState.Loop)
            .addAction(new BulletParabolaAction(Height, FlightFrames))
            .addAction(new WarningMarkerAction(MarkCells) { atTarget = true, image = 1 })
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
