namespace app.vfx;

/// <summary>Makes a tall thing see-through while the hero stands behind it. Its pivot is its foot.</summary>
[Runs(Phase.Effects)]
public sealed class SpriteTransparency : Component
{
    const float Zone = 64, FadeFrames = 30, SeeThrough = 0.35f;

    SpriteRenderer sprite = null!;
    Vector3 origin;
    bool isInside, isPlaced;
    float fadeTimer;

    protected override void OnCreate() => sprite = Object.Get<SpriteRenderer>()!;

    protected override void OnShow() => (isInside, isPlaced, fadeTimer) = (false, false, 0);

    protected override void OnUpdate()
    {
        if (!isPlaced) (isPlaced, origin, sprite.Color) = (true, Object.Position, Vector4.One);
        if (GameManager.Instance?.primaryPlayer is not { } player) return;
        var way = player.position - origin;
        if (isInside != (way.Y is >= 0 and <= Zone && way.X is >= -Zone / 2 and <= Zone / 2)) (isInside, fadeTimer) = (!isInside, FadeFrames);
        if (fadeTimer <= 0) return;
        fadeTimer = Math.Max(fadeTimer - DeltaTimeController.global, 0);
        sprite.Alpha = float.Lerp(isInside ? SeeThrough : 1, sprite.Alpha, fadeTimer / FadeFrames);
    }
}
