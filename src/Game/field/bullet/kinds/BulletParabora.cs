namespace app.bullet;

public enum ParaboraBulletState { Loop, Kill, Erase }

/// <summary>Is lobbed at a place, which is marked on the ground, and strikes there.</summary>
public sealed class BulletParabora : Bullet
{
    const float Height = 96, FlightFrames = 60, LandedFrames = 30;

    public required CollisionData Shape { get; init; }
    public SoundId SE_ID { get; init; } = SE.blast;

    /// <summary>One of its effects that begins and ends with the flight, such as a trail.</summary>
    public int StopEffectID { get; init; } = -1;

    /// <summary>Hits so many frames long; with 0 once.</summary>
    public float ColliderFrame { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<ParaboraBulletState>();
        createState(ParaboraBulletState.Loop)
            .addAction(new BulletParabolaAction(Height, FlightFrames))
            .addAction(new WarningMarkerAction(Shape) { atTarget = true, frames = WarningMarkerAction.Brief })
            .addFinishedEvent(() => setState(ParaboraBulletState.Kill));
        createState(ParaboraBulletState.Kill)
            .addCall(() => stopEffect(StopEffectID))
            .addHide()
            .addAction(new CameraShakeAction(2, 12))
            .addAction(new ParticleAction(0))
            .addWait(LandedFrames)
            .addAction(new SEAction(SE_ID))
            .addAction(createBlow())
            .addFinishedEvent(erase);
        createEraseState(ParaboraBulletState.Erase);
    }

    ModelAction createBlow() => ColliderFrame <= 0 ? new ColliderAction(Shape) : createSequence()
        .addAction(new ColliderAction(Shape) { isBackground = true })
        .addWait(ColliderFrame, true)
        .addWait(1);

    protected override void onFirstUpdate()
    {
        base.onFirstUpdate();
        castShadow();
        if (StopEffectID >= 0) requestEffect(StopEffectID);
    }
}
