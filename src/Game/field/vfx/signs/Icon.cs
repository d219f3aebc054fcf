namespace app.vfx;

/// <summary>Floats over something that can be used and says what it is good for, or why not now; it grows once a press would use it. It goes when its
/// target has gone.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class Icon : PooledObject
{
    const float FadeFrames = 10, Grown = 1.4f, Growth = 0.08f;

    Tween? fadeTween;
    Vector3 usualScale;
    float size = 1;
    bool iconHidden;

    public required SpriteRenderer Renderer { get; init; }

    /// <summary>One for each <see cref="IconKind"/>.</summary>
    public required Sprite[] IconData { get; init; }

    public InteractableBase? target { get; set; }
    public Vector3 offset { get; set; }

    protected override void OnCreate() => usualScale = Object.LocalScale;

    public override void initialize()
    {
        base.initialize();
        killFade();
        (iconHidden, size) = (false, 1);
        (Renderer.Enabled, Renderer.Color) = (true, Vector4.One);
    }

    public override bool dispose()
    {
        killFade();
        return base.dispose();
    }

    public void setHidden(bool hidden)
    {
        if (hidden == iconHidden) return;
        iconHidden = hidden;
        killFade();
        fadeTween = Object.Tween(() => Renderer.Alpha, alpha => Renderer.Alpha = alpha, hidden ? 0 : 1, FadeFrames, float.Lerp);
    }

    void killFade()
    {
        fadeTween?.Kill();
        fadeTween = null;
    }

    protected override void OnLateUpdate()
    {
        if (!target.Exists())
        {
            if (!dispose()) Object.Destroy();
            return;
        }
        Renderer.Enabled = target.isActive && target.Object.IsActiveInScene;
        if (!Renderer.Enabled) return;
        Object.Position = target.position + offset;
        size = Math.Clamp(size + (InteractableManager.Instance?.offered == target ? Growth : -Growth), 1, Grown);
        Object.LocalScale = usualScale * size;
        setHidden(target.hideIcon);
        Renderer.Sprite = IconData[(int)target.shownIcon];
    }
}
