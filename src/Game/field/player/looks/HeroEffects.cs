/*
 * Builds the particle systems that hang on the hero as child objects, and names their places in
 * the list that attach returns. Most begin as the settings of an effect clip, which a small
 * function may change before the system is made; embers, grass and snow are written out here in
 * full. None starts by itself, so whoever holds the list picks one by its constant and starts it.
 */
namespace app;

/// <summary>The effects that hang on the hero, by their places in his list.</summary>
public static class HeroEffects
{
    /// <summary>
    /// These numbers must follow the order of the list in attach. Flare, Aura and Embers are the
    /// first of four places each, so the aura of the class with value 2 is at 13 + 2 = 15. One
    /// flare more or less would shift the auras and embers away from their numbers.
    /// </summary>
    public const int Dust = 0, Impact = 1, ImpactDust = 2, Evade = 3, LevelUp = 4, Crack = 5, Rubble = 6, Stance = 7, Counter = 8,
        /// <summary>One for each <see cref="PlayerClass"/>, as are the next.</summary>
        Flare = 9, Aura = 13, Embers = 17;

    /// <summary>It is seen as much larger as a larger weapon hits.</summary>
    public static bool isOfBlow(int effect) => effect is Impact or ImpactDust or Crack or Rubble or Counter;

    /// <summary>
    /// Offsets from the hero's origin: Breast is a height, also used once as a distance ahead,
    /// Reach lies ahead of him, and Behind is a slight lift given to everything on the Character
    /// layer.
    /// </summary>
    const float Breast = 24, Reach = 30, Behind = 2;

    /// <summary>What he leaves behind for a moment: what his feet stir up is the first list.</summary>
    public const int Stirred = 0, Landing = 0;

    /// <summary>
    /// Landing is the place of this clip within its list, so another clip would have to go after
    /// it.
    /// </summary>
    public static SpriteAnimationResource left() => new([SpriteWork.of(EffectSprites.land)]);

    /// <summary>
    /// The crack clip serves twice, with its Size set to 0.6 for Impact and unchanged for Crack.
    /// Auras from Wizard on lie on the Shadow layer, those before it on the Effect layer.
    /// </summary>
    public static List<ParticleSystem> attach(SceneObject hero) =>
    [
        attach(hero, EffectSprites.step, new(0, Behind, 0), trails, SortingLayer.Character),
        attach(hero, EffectSprites.crack, new(Reach, 0, 0), settings => settings with { Size = 0.6f }, SortingLayer.Shadow),
        attach(hero, EffectSprites.land, new(Reach, 0, 0), layer: SortingLayer.Shadow),
        attach(hero, EffectSprites.justDodge, new(0, Breast, 0), staysWithHim),
        attach(hero, EffectSprites.levelUp, new(0, Behind, 0), staysWithHim, SortingLayer.Character),
        attach(hero, EffectSprites.crack, new(Reach, 0, 0), layer: SortingLayer.Shadow),
        attach(hero, EffectSprites.rubble, new(Reach, 0, 0)),
        attach(hero, EffectSprites.guard, new(Breast, Breast, 0), staysWithHim),
        attach(hero, EffectSprites.counter, new(Reach, Breast, 0), staysWithHim),
        .. EffectSprites.ultimates.Select(flare => attach(hero, flare, new(0, Behind, 0), staysWithHim, SortingLayer.Character)),
        .. EffectSprites.auras.Select((aura, i) => attach(hero, aura, default, looped, i >= (int)PlayerClass.Wizard ? SortingLayer.Shadow : SortingLayer.Effect)),
        .. UltimateLight.colors.Select(color => attach(hero, "embers", embers(color), new(0, Behind, 0), SortingLayer.Character)),
    ];

    /// <summary>What his feet leave on grass, on the ground, and in snow.</summary>
    public static ParticleSystem[] attachFootSteps(SceneObject hero) =>
    [
        attach(hero, "grass", new()
        {
            Loops = true, Rate = 0.12f, Life = 18, Radius = 5, Velocity = new(0, 0.7f, 0), Scatter = new(0.6f, 0.2f, 0), Gravity = 0.08f, Spin = (-8, 8),
            Size = (0.5f, 0.8f), Sprites = EffectSprites.leaves,
        }, new(0, Behind, 0), SortingLayer.Character),
        attach(hero, EffectSprites.step, new(0, Behind, 0), settings => settings with { Loops = true, Duration = 10, Most = 4 }, SortingLayer.Character),
        attach(hero, "snow", new()
        {
            Loops = true, Rate = 0.1f, Life = 150, Lies = true, Colors = [new(1, 1, 1, 0.4f), new(1, 1, 1, 0.4f), new(1, 1, 1, 0)],
                Sprites = [EffectSprites.footprint],
        }, default, SortingLayer.Floor),
    ];

    /// <summary>
    /// Turns the single puff of a step into a running trail; what isn't named here stays as the
    /// clip has it. The with expression makes a copy, so the footsteps can change the same clip in
    /// their own way.
    /// </summary>
    static ParticleSettings trails(ParticleSettings settings) => settings with
    {
        Loops = true,
        Duration = 4,
        Most = 8,
        Scatter = new(0.3f, 0.1f, 0),
        Size = (1, 1.6f)
    };

    /// <summary>What still rises from the ground where an ultimate skill struck.</summary>
    static ParticleSettings embers(Vector3 color) => new()
    {
        Duration = 50, Bursts = [(0, 14)], Rate = 0.4f, Most = 40, Life = (40, 90), Radius = 62, Velocity = new(0, 0.5f, 0), Scatter = new(0.15f, 0.3f, 0),
        Size = (0.6f, 1.3f), Sizes = [1, 1, 0], Colors = [Vector4.One, new(Vector3.Min(Vector3.One, color * 3.2f + new Vector3(0.15f)), 1)],
        Sprites = [EffectSprites.dots[1], EffectSprites.dots[2], EffectSprites.twinkles[0]], Shines = true,
    };

    static ParticleSettings staysWithHim(ParticleSettings settings) => settings with { StaysBehind = false };
    /// <summary>
    /// One round lasts as long as the longest life of a particle: a Life of (40, 90) would give a
    /// Duration of 90.
    /// </summary>
    static ParticleSettings looped(ParticleSettings settings) => settings with { StaysBehind = false, Loops = true, Duration = settings.Life.High };

    /// <summary>
    /// Takes the settings from the clip and names the child after it; without changes they are used
    /// as they are.
    /// </summary>
    static ParticleSystem attach(SceneObject hero, ClipId clip, Vector3 place, Func<ParticleSettings, ParticleSettings>? changes = null,
        SortingLayer layer = SortingLayer.Effect)
    {
        var settings = PooledTemplates.once(clip);
        return attach(hero, clip.Name, changes?.Invoke(settings) ?? settings, place, layer);
    }

    /// <summary>
    /// All the effects here end in this overload. The child takes part in the hero's mirroring, so
    /// a place ahead of him stays ahead when he turns.
    /// </summary>
    static ParticleSystem attach(SceneObject hero, string name, ParticleSettings settings, Vector3 place, SortingLayer layer) =>
        new SceneObject(name, hero) { LocalPosition = place }.Add(new ParticleSystem { Settings = settings, Layer = layer, StartsByItself = false });
}
