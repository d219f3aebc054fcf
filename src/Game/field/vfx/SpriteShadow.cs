namespace app.vfx;

/// <summary>The soft shadow under a model: half as high as wide, and gone with its owner.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class SpriteShadow : PooledObject
{
    const float SpriteWidth = 128;

    readonly Action onParentDisposed;
    GameModel? parentModel;
    float baseSize = 32;

    public SpriteShadow() => onParentDisposed = () => dispose();

    public required SpriteRenderer Sprite { get; init; }
    public Vector3 ShadowOffset { get; set; }

    /// <summary>Its own opacity; it fades with its owner besides.</summary>
    public float alpha { get; private set; }

    /// <summary>Stays under its owner. Without it the shadow lies where it was put.</summary>
    public bool trace { get; set; }

    public Vector4 color
    {
        get => Sprite.Color;
        set => (alpha, Sprite.Color) = (value.W, value);
    }

    public void setParent(GameModel model)
    {
        leaveParent();
        parentModel = model;
        model.onDisposed += onParentDisposed;
        Object.Position = model.groundPosition + ShadowOffset;
    }

    public void setBaseSize(float size) => baseSize = size;

    /// <summary>1 for a body on the ground.</summary>
    public void setSize(float factor) => Object.LocalScale = new(baseSize / SpriteWidth * factor, baseSize / SpriteWidth * factor / 2, 1);

    public void setAlpha(float a) => Sprite.Alpha = alpha = a;
    public void hide(bool flag) => Sprite.Enabled = !flag;
    public void setDrawPriority(int order) => Sprite.Order = order;

    public override void initialize()
    {
        base.initialize();
        leaveParent();
        (baseSize, trace) = (32, false);
        setSize(1);
        setDrawPriority(0);
        hide(false);
        if (GameManager.Instance is { } game) color = game.ShadowColor;
    }

    public override bool dispose()
    {
        leaveParent();
        return base.dispose();
    }

    void leaveParent()
    {
        if (parentModel != null) parentModel.onDisposed -= onParentDisposed;
        parentModel = null;
    }

    protected override void OnUpdate()
    {
        if (parentModel is { } gone && !gone.Exists())
        {
            dispose();
            return;
        }
        if (parentModel != null) Sprite.Alpha = parentModel.Object.IsActiveInScene ? alpha * parentModel.alpha : 0;
    }

    protected override void OnLateUpdate()
    {
        if (trace && parentModel.Exists()) Object.Position = parentModel.groundPosition + ShadowOffset;
    }
}
