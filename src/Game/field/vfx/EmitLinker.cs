namespace app.vfx;

/// <summary>Keeps one visual in step with a condition: a trail or particles by switching them, a picture by fading it. Its owner updates it.</summary>
public sealed class EmitLinker
{
    const float FadeStep = 0.01f;

    // Of several the first one counts, in this order.
    public TrailRenderer? Trail { get; init; }
    public ParticleSystem? Particle { get; init; }
    public SpriteRenderer? Sprite { get; init; }

    public bool isTrail => Trail != null;
    public bool isParticle => Particle != null;
    public bool isSprite => Sprite != null;

    public Func<bool>? condition { get; set; }

    /// <summary>The picture's own colour, and how much of it is there: 0 to 1.</summary>
    public Vector4 color { get; set; }
    public float alpha { get; set; }

    /// <summary>Shows the present state at once.</summary>
    public void bind(Func<bool> condition)
    {
        this.condition = condition;
        if (Sprite != null) color = Sprite.Color;
        bool isOn = condition();
        alpha = isOn ? 1 : 0;
        if (isTrail || isParticle) turn(isOn);
        else paint();
    }

    public void update(float delta)
    {
        if (condition == null) return;
        bool isOn = condition();
        if (isTrail || isParticle) turn(isOn);
        else if (alpha != (isOn ? 1 : 0))
        {
            alpha = Math.Clamp(alpha + (isOn ? delta : -delta) * FadeStep, 0, 1);
            paint();
        }
    }

    void turn(bool isOn)
    {
        if (Trail != null) Trail.IsEmitting = isOn;
        else if (isOn && !Particle!.IsEmitting) Particle.Play();
        else if (!isOn && Particle!.IsEmitting) Particle.Stop();
    }

    void paint()
    {
        if (Sprite != null) Sprite.Color = color with { W = alpha * color.W };
    }
}
