namespace app.bullet;

public enum DarkImpulseState { Loop, Erase }

/// <summary>Glides on and strikes again and again about itself; each time its effects tell of the blow that comes.</summary>
public sealed class BulletDarkImpulse : Bullet
{
    public required CollisionData Shape { get; init; }

    /// <summary>The frames from the sign to the blow, and how often it strikes.</summary>
    public float Delay { get; init; } = 90;
    public int Count { get; init; } = 6;

    /// <summary>How far it glides, in cells, and the frames that this takes.</summary>
    public float Distance { get; init; } = 8;
    public float Duration { get; init; } = 300;

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<DarkImpulseState>();
        var waves = createSequence();
        for (int i = 0; i < Count; i++)
            waves.addWait(Delay)
                .addAction(new ParticleAction(0), true)
                .addAction(new ParticleAction(1), true)
                .addAction(new CameraShakeAction(2, 6), true)
                .addAction(new SEAction(SE.impulse))
                .addAction(new ColliderAction(Shape), true);
        createState(DarkImpulseState.Loop)
            .addAction(waves)
            .addAction(new MoveAction(SceneObjectUtil.toPixel(Distance), Duration))
            .addFinishedEvent(erase);
        createEraseState(DarkImpulseState.Erase);
    }
}
