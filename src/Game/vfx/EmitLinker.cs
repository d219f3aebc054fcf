namespace app.vfx;

/// <summary>Keeps one visual in step with a condition: a trail or particles by switching them, a picture by fading it. Its owner updates it.</summary>
public sealed class EmitLinker
{
    const float FadeStep = 0.01f;

    Func<bool>? condition;
    Vector4 color;
    float alpha;

    // Of several the first one counts, in this order.
    public TrailRenderer? Trail { get; init; }
    public ParticleSystem? Particle { get; init; }
    public SpriteRenderer? Sprite { get; init; }

    /// <summary>Shows the present state at once.</summary>
    public void bind(Func<bool> condition)
    {
        this.condition = condition;
        alpha = condition() ? 1 : 0;
        if (Sprite != null) color = Sprite.Color;
        update(0);
        if (Trail == null && Particle == null && Sprite != null) Sprite.Alpha = alpha * color.W;
    }

    public void update(float delta)
    {
        if (condition == null) return;
        bool isOn = condition();
        if (Trail != null) Trail.IsEmitting = isOn;
        else if (Particle != null)
        {
            if (isOn && !Particle.IsPlaying) Particle.Play();
            else if (!isOn && Particle.IsEmitting) Particle.Stop();
        }
        else if (Sprite != null && alpha != (isOn ? 1 : 0))
        {
            alpha = Math.Clamp(alpha + (isOn ? delta : -delta) * FadeStep, 0, 1);
            Sprite.Color = color with { W = alpha * color.W };
        }
    }
}
