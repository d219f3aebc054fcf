namespace app;

/// <summary>The ball of a flail. Its chain spans the way to the fist in every frame. Whoever swings it chooses between the swing and the spin.</summary>
public sealed class BulletFlail : Bullet
{
    const float ChainWidth = 7;
    static readonly Vector3 fist = new(0, 32, 0);

    public required CollisionData Swing { get; init; }
    public required CollisionData Spin { get; init; }

    SpriteRenderer chain = null!;

    /// <summary>The middle of the swing.</summary>
    public Vector3 target => (owner ?? this).position + fist;

    public bool isSpinning { set => defaultStateID = ConvertUtil.toInt(value ? FlailState.LoopB : FlailState.LoopA); }

    protected override void OnCreate()
    {
        base.OnCreate();
        chain = new SceneObject("chain", Object).Add(new SpriteRenderer { Sprite = Assets.Get(ShotSprites.chain), Tiles = true, Layer = SortingLayer.Effect, Order = -1 });
        createStateList<FlailState>();
        createState(FlailState.LoopA)
            .addAction(new FlailSwingAction(48, 1.2f, 2))
            .addAction(new ParticleAction(0))
            .addAction(new ColliderAction(Swing) { isBackground = true })
            .addFinishedEvent(erase);
        createState(FlailState.LoopB)
            .addAction(new FlailSwingAction(180, 3.6f, 6))
            .addAction(new ParticleAction(0))
            .addAction(new ColliderAction(Spin) { isBackground = true })
            .addFinishedEvent(erase);
        createEraseState(FlailState.Erase).addCall(() => chain.Object.Active = false);
    }

    protected override void OnShow()
    {
        base.OnShow();
        chain.Object.Active = true;
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        var way = target - position;
        chain.Object.SetWorldEuler(new(0, 0, MathUtil.toDegrees(MathUtil.angle(way))));
        chain.Size = new(MathUtil.length(way) / Object.LocalScale.X, ChainWidth); // a large ball has no longer chain
    }
}
