namespace app.bullet;

public enum ParaboraBulletState { Loop, Kill, Erase }

/// <summary>Is lobbed at a place, which is marked on the ground, and strikes there.</summary>
public sealed class BulletParabora : Bullet
{
    const float Height = 96, FlightFrames = 60, LandedFrames = 30;

    public required CollisionData Shape { get; init; }

    /// <summary>What is heard where it lands: a common sound, or one of its own by list and entry.</summary>
    public SoundId SE_ID { get; init; } = SE.blast;
    public bool CommonSE { get; init; } = true;

    /// <summary>The effect with which it lands.</summary>
    public int EffectID { get; init; }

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
            .addEveryFrame(lookAhead)
            .addAction(new WarningMarkerAction(Shape) { atTarget = true, frames = WarningMarkerAction.Brief })
            .addFinishedEvent(() => setState(ParaboraBulletState.Kill));
        createState(ParaboraBulletState.Kill)
            .addCall(() => stopEffect(StopEffectID))
            .addHide()
            .addAction(new CameraShakeAction(2, 12))
            .addAction(new ParticleAction(EffectID))
            .addWait(LandedFrames)
            .addAction(CommonSE ? new SEAction(SE_ID) : new ModelSEAction(SE_ID.Table, SE_ID.Entry))
            .addAction(createBlow())
            .addFinishedEvent(erase);
        createEraseState(ParaboraBulletState.Erase);
    }

    /// <summary>Up and down, too, or its flame would go before it.</summary>
    void lookAhead()
    {
        var way = position - oldPosition;
        if (way != default) rotationZ = MathUtil.angle(way);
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
