namespace app.vfx;

/// <summary>Floats over something that can be used and says what it is good for, or why not now. It goes when its target has gone.</summary>
[Runs(Phase.Effects, Late.Follow)]
public sealed class Icon : PooledObject
{
    const float FadeFrames = 10;

    Tween? fade;
    bool isHidden;

    public required SpriteRenderer Renderer { get; init; }

    /// <summary>One for each <see cref="IconKind"/>.</summary>
    public required Sprite[] IconData { get; init; }

    public InteractableBase? target { get; set; }
    public Vector3 offset { get; set; }

    public override void initialize()
    {
        base.initialize();
        killFade();
        isHidden = false;
        (Renderer.Enabled, Renderer.Color) = (true, Vector4.One);
    }

    public override bool dispose()
    {
        killFade();
        return base.dispose();
    }

    public void setHidden(bool hidden)
    {
        if (hidden == isHidden) return;
        isHidden = hidden;
        killFade();
        fade = Object.Tween(() => Renderer.Alpha, alpha => Renderer.Alpha = alpha, hidden ? 0 : 1, FadeFrames, float.Lerp);
    }

    void killFade()
    {
        fade?.Kill();
        fade = null;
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
        setHidden(target.hideIcon);
        Renderer.Sprite = IconData[(int)target.shownIcon];
    }
}
