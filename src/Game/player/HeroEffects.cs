namespace app;

/// <summary>The effects that hang on the hero, by their places in his list.</summary>
public static class HeroEffects
{
    public const int Dust = 0, Impact = 1, ImpactRing = 2, Evade = 3, Landing = 4, Flare = 5,
        /// <summary>One for each <see cref="PlayerClass"/>.</summary>
        Aura = 6;

    const float Breast = 24;

    public static List<ParticleSystem> hang(SceneObject hero) =>
    [
        hang(hero, EffectSprites.dust, 2, settings => settings with { Loops = true, Duration = 5, Most = 8, Scatter = new(0.3f, 0.15f, 0) }),
        hang(hero, EffectSprites.land, 0),
        hang(hero, EffectSprites.blows[0], Breast),
        hang(hero, EffectSprites.justDodge, Breast, staysWithHim),
        hang(hero, EffectSprites.land, 0),
        hang(hero, EffectSprites.ultimate, 0, staysWithHim),
        .. EffectSprites.auras.Select((aura, i) => hang(hero, aura, 0, holds, i >= (int)PlayerClass.Wizard ? SortingLayer.Shadow : SortingLayer.Effect)),
    ];

    static ParticleSettings staysWithHim(ParticleSettings settings) => settings with { StaysBehind = false };
    static ParticleSettings holds(ParticleSettings settings) => settings with { StaysBehind = false, Loops = true, Duration = settings.Life.High };

    static ParticleSystem hang(SceneObject hero, ClipId clip, float height, Func<ParticleSettings, ParticleSettings>? changes = null,
        SortingLayer layer = SortingLayer.Effect)
    {
        var settings = PooledTemplates.once(clip);
        var effect = new SceneObject(clip.Name, hero) { LocalPosition = new(0, height, 0) };
        return effect.Add(new ParticleSystem { Settings = changes?.Invoke(settings) ?? settings, Layer = layer, StartsByItself = false });
    }
}
