namespace app.vfx;

/// <summary>Marks the ground where an attack will strike. It blinks faster as the time runs out.</summary>
[Runs(Phase.Effects)]
public sealed class GUIWarning : PooledObject
{
    const float StandardFrames = 120, SpareFrames = 30;
    float time = StandardFrames, displayTime = StandardFrames, spare;

    public required SpriteRenderer Renderer { get; init; }
    public required Sprite[] Images { get; init; }

    public void setImage(int index) => Renderer.Sprite = Images[index];

    /// <summary>Its width in units, and how many frames it stays.</summary>
    public void setSize(float size, float time)
    {
        displayTime = this.time = time;
        if (Renderer.Sprite is { } sprite) Object.LocalScale = new(size / sprite.Width, size / sprite.Height, 1);
        blink();
    }

    /// <summary>What it covers of the ground, in units.</summary>
    public Vector2 area => Renderer.Sprite is { } sprite ? Object.LocalScale.AsVector2() * (Renderer.Size ?? new(sprite.Width, sprite.Height)) : default;

    /// <summary>Makes it longer by so many units, once it has its size, for what strikes all along a way. Its ends stay round.</summary>
    public void stretch(float x, float y)
    {
        if (Renderer.Sprite is { } sprite) Renderer.Size = new Vector2(sprite.Width + x / Object.LocalScale.X, sprite.Height + y / Object.LocalScale.Y);
    }

    /// <summary>
    /// For those who take it away themselves when their blow lands, in so many frames or a little later: whatever hits them meanwhile holds them up.
    /// </summary>
    public void setSizeUntilBlow(float size, float time)
    {
        setSize(size, Math.Max(time, WarningMarkerAction.Brief));
        spare = SpareFrames;
    }

    public override void initialize()
    {
        base.initialize();
        (displayTime, time, spare, Renderer.Size) = (StandardFrames, StandardFrames, 0, null);
    }

    protected override void OnUpdate()
    {
        time -= DeltaTimeController.enemy;
        blink();
        if (time <= -spare && !dispose()) Object.Destroy();
    }

    void blink()
    {
        float pace = time < 0 ? 0.5f : 0.5f - 0.4f * Math.Min(time / displayTime, 1);
        Renderer.Alpha = (MathF.Sin(time * pace) + 1) * 0.25f;
    }
}
