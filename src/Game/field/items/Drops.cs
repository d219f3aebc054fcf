/*
 * Builds the two templates for drops, the gem and the common item, as scene objects. Both begin
 * with make, which lays out a root with a shadow and a body that carries the picture; then the
 * fitting component is added and given these pieces. The particle effects hang on the body and
 * wait until the component plays them.
 */
namespace app;

/// <summary>What falls to the ground, by template.</summary>
public static class Drops
{
    // Things turn about their middle, not about their foot.
    const float Middle = 10, ShadowWidth = 22;

    /// <summary>
    /// Sizes runs from 0 to 1 and back to 0, so that each twinkle swells and shrinks instead of
    /// popping in and out.
    /// </summary>
    static readonly ParticleSettings glints = new()
    {
        Loops = true, Rate = 0.12f, Life = (14, 24), Most = 12, Reach = new(8, 10, 0), Sizes = [0, 1, 0], Size = (0.5f, 0.9f), Turn = (0, 90),
        Sprites = EffectSprites.twinkles, Shines = true,
    };

    /// <summary>They cover: light of their colours would be white on a meadow.</summary>
    static readonly ParticleSettings sparkles = glints with
    {
        Rate = 0.2f,
        Life = (24, 40),
        Most = 24,
        Reach = new(14, 16, 0),
        Velocity = new(0, 0.25f, 0),
        Size = (0.7f, 1.2f),
        Shines = false,
    };

    /// <summary>
    /// One burst of 18 that flies outward and is slowed by Drag. Colour handling and life come from
    /// sparkles, whose Shines is false.
    /// </summary>
    static readonly ParticleSettings flash = sparkles with
    {
        Loops = false,
        Duration = 1,
        Rate = 0,
        Bursts = [(0, 18)],
        Outward = (0.8f, 2.2f),
        Drag = 0.06f,
        Reach = new(4, 4, 0),
    };

    /// <summary>
    /// The glints are passed as Particle, so the base class starts them on the first update and
    /// stops them at the last landing.
    /// </summary>
    public static SceneObject gem()
    {
        var (drop, body, picture, shadow) = make("Gem");
        drop.Add(new Gem { Body = body, Renderer = picture, Shadow = shadow, Particle = spray(body, "Glints", glints) });
        return drop;
    }

    /// <summary>
    /// Particle stays null here, because the two effects belong to rare gear only and
    /// CommonDropItem starts them itself.
    /// </summary>
    public static SceneObject common()
    {
        var (drop, body, picture, shadow) = make("DropItem");
        drop.Add(new CommonDropItem
        {
            Body = body, Renderer = picture, Shadow = shadow, VfxKiraKira = spray(body, "Sparkles", sparkles), VfxPikaPika = spray(body, "Flash", flash),
        });
        return drop;
    }

    /// <summary>
    /// The shadow hangs on the root and not on the body, or it would spin with the picture.
    /// </summary>
    static (SceneObject, SceneObject, SpriteRenderer, SpriteRenderer) make(string name)
    {
        var drop = new SceneObject(name);
        // The body is raised by 10 along the tilted picture plane and the picture lowered by 10
        // within it. Unspun, the two cancel and the foot is at the root; spun, the picture turns
        // about a point 10 above its foot.
        var body = new SceneObject("Body", drop) { LocalPosition = Vector3.Transform(new(0, Middle, 0), GameConstants.viewTilt) };
        var picture = new SceneObject("Picture", body) { LocalPosition = new(0, -Middle, 0) }.Add<SpriteRenderer>();
        // Half as high as wide in scale, so that it looks flat on the ground.
        var ground = new SceneObject("Shadow", drop) { LocalScale = new(ShadowWidth / 128, ShadowWidth / 256, 1) };
        // Starts with alpha 0; setAlpha later gives it half the alpha of the picture.
        var shadow = ground.Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.shadow), Layer = SortingLayer.Shadow, Color = new(0.086f, 0.07f, 0.235f, 0) });
        return (drop, body, picture, shadow);
    }

    /// <summary>
    /// Doesn't start by itself, since a drop is still invisible before its first update.
    /// </summary>
    static ParticleSystem spray(SceneObject body, string name, ParticleSettings settings) =>
        new SceneObject(name, body).Add(new ParticleSystem { Settings = settings, StartsByItself = false, Layer = SortingLayer.Effect });
}
