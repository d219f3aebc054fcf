namespace app.vfx;

/// <summary>Lets grass sway, each tuft at a pace of its own.</summary>
public sealed class ShaderParameterSetter : Component
{
    public float Amp { get; init; } = 0.1f;
    public float Limit { get; init; }

    protected override void OnStart()
    {
        if (Object.Get<SpriteRenderer>() is not { } sprite) return;
        sprite.Sway = Amp * (sprite.Sprite?.Height ?? 0);
        (sprite.SwayCycle, sprite.SwayLimit) = (RandomUtil.range(RandomUtil.looks, 1, 1.5f), Limit);
    }
}
