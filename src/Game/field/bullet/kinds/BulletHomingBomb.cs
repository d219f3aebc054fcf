/*
 * Runs a bomb through three states: flight, fuse and blast. The flight ends through stop in three
 * ways: after 150 frames, when there is no target, or with a hit of Touch. The fuse then burns 60
 * frames while the mark shows the reach of Blast.
 */
namespace app.bullet;

public enum HomingBombState { Loop, Wait, Explode }

/// <summary>A bomb that flies after its target. It stops at the first thing that it touches, and goes off a second later.</summary>
public sealed class BulletHomingBomb : Bullet
{
    const float FlightFrames = 150, FuseFrames = 60, Speed = 2, Turn = 0.2f;

    public required CollisionData Touch { get; init; }
    public required CollisionData Blast { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<HomingBombState>();
        createState(HomingBombState.Loop)
            .addWait(FlightFrames)
            .addEveryFrame(updateHoming)
            .addAction(new ColliderAction(Touch) { isBackground = true })
            .addFinishedEvent(stop);
        createState(HomingBombState.Wait)
            .addWait(FuseFrames)
            .addAction(new WarningMarkerAction(Blast) { frames = WarningMarkerAction.Brief })
            .addFinishedEvent(() => setState(HomingBombState.Explode));
        createExplosion(HomingBombState.Explode, Blast);
    }

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        castShadow(true);
    }

    void updateHoming()
    {
        // Moves first and turns afterwards, so a new direction counts from the next frame. At 2
        // units a frame, 150 frames carry it about 300 units.
        position += VectorMath.unit(moveDirection) * (Speed * deltaTime);
        if (targetModel is { } target) moveDirection = MathUtil.rotateToward(moveDirection, MathUtil.angle(target.position - position), Turn * deltaTime);
        else stop();
    }

    void stop() => setState(HomingBombState.Wait);

    protected override void onAttackHit(HitInfo hit, CollisionData data, GameModel? victim)
    {
        base.onAttackHit(hit, data, victim);
        // Only a hit in flight lights the fuse; without the check, a hit during Explode would put
        // the bomb back into Wait.
        if (isState(HomingBombState.Loop)) stop();
    }
}
