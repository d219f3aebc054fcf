namespace app;

/// <summary>A front of ice that glides forward and widens to both sides.</summary>
public sealed class BulletIceBeam : Bullet
{
    const float START_LENGTH = 4, MAX_LENGTH = 128, Growth = 1.5f, GlideCells = 3.5f, GlideFrames = 90, StandFrames = 30;
    float length;

    /// <summary>As it is at first; it is stretched with the beam.</summary>
    public required CollisionData Shape { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        createStateList<IceBeamState>();
        createState(IceBeamState.Loop)
            .addAction(new ColliderAction(Shape) { isBackground = true })
            .addAction(createSequence()
                .addAction(new MoveAction(SceneObjectUtil.toPixel(GlideCells), GlideFrames) { easeMode = EaseMode.EaseOut })
                .addWait(StandFrames))
            .addEveryFrame(() => stretch(Math.Min(length + Growth * deltaTime, MAX_LENGTH)))
            .addFinishedEvent(() => setState(IceBeamState.Erase));
        createState(IceBeamState.Erase).addWait(StandFrames).addFinishedEvent(kill);
    }

    public override void initialize()
    {
        base.initialize();
        stretch(START_LENGTH);
    }

    void stretch(float length)
    {
        this.length = length;
        if (cachedSprite != null) cachedSprite.Size = new(cachedSprite.Size?.X ?? 32, length);
        if (cachedCollisionController is { } shapes) shapes.scale = shapes.scale with { Y = length / START_LENGTH };
    }
}
