namespace app.bullet;

public enum InstallationBulletState { Setup, Loop, Finalize }

/// <summary>A marked place on the ground from which one blow comes.</summary>
public sealed class BulletInstallation : Bullet
{
    public required CollisionData Shape { get; init; }

    /// <summary>The frames of the warning, and of the blow's effects.</summary>
    public float WaitFrame { get; init; } = 60;
    public float Duration { get; init; } = 60;

    /// <summary>The mark's width in cells.</summary>
    public float WarningSize { get; init; } = 2;

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<InstallationBulletState>();
        createState(InstallationBulletState.Setup)
            .addWait(WaitFrame)
            .addAction(new WarningMarkerAction(WarningSize) { frames = Math.Max(WaitFrame, WarningMarkerAction.Brief) })
            .addFinishedEvent(() => setState(InstallationBulletState.Loop));
        createState(InstallationBulletState.Loop)
            .addAction(new EffectAction())
            .addAction(new ColliderAction(Shape))
            .addWait(Duration)
            .addAction(new CameraShakeAction(2, 18))
            .addFinishedEvent(() => setState(InstallationBulletState.Finalize));
        createState(InstallationBulletState.Finalize)
            .addAction(new EffectWaitAction(true))
            .addFinishedEvent(kill);
    }
}
