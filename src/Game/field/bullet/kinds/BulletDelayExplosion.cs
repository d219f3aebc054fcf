namespace app.bullet;

public enum DelayExplosionBulletState { Loop, Explode }

/// <summary>Lies where it was put, or drifts with the wind, and goes off when its time is up.</summary>
public sealed class BulletDelayExplosion : Bullet
{
    public required CollisionData Blast { get; init; }

    /// <summary>In frames.</summary>
    public float Delay { get; init; } = 90;
    public bool ApplyWind { get; init; }

    /// <summary>In cells; 0 marks nothing.</summary>
    public float WarningSize { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<DelayExplosionBulletState>();
        var wait = createState(DelayExplosionBulletState.Loop)
            .addWait(Delay)
            .addFinishedEvent(() => setState(DelayExplosionBulletState.Explode));
        if (ApplyWind) wait.addEveryFrame(applyWind);
        if (WarningSize > 0) wait.addAction(new WarningMarkerAction(WarningSize) { image = 1 });
        createExplosion(DelayExplosionBulletState.Explode, Blast);
    }

    protected override void OnLateUpdate()
    {
        if (ApplyWind && !isFirstUpdate) moveOnTerrain();
        base.OnLateUpdate();
    }
}
