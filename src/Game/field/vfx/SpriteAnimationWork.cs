namespace app.vfx;

/// <summary>A whole animation: what is shown, and what happens behind its last sprite. A loop never fades.</summary>
public sealed record SpriteAnimationWork(Sprite[] Sprites, float Duration = 4) : SpriteWork(Sprites, Duration)
{
    public float FadeFrame { get; init; }
    public bool Looping { get; init; }

    /// <summary>At its end the object goes back to its pool, or out of the scene.</summary>
    public bool AutoDeactivate { get; init; } = true;
}
