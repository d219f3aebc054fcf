/*
 * Builds portals and the short effect of passing through one. The public factories differ only in
 * type, look, light, name and handler, and all portals come out of the one long make. That gives
 * each portal every animation and every spray, whatever its type; PortalLook picks from them by
 * number, so the order of both lists is a contract with it. The sprays start inactive and are for
 * WorldPortal to switch on.
 */
namespace app;

public static class Portals
{
    const float ShadowWidth = 60, ClockHeight = 72;
    static readonly Vector3 blue = new(0.05f, 0.13f, 0.22f), warm = new(0.24f, 0.144f, 0.072f), pale = new(0.16f, 0.15f, 0.1f);

    static readonly ParticleSettings rising = new()
    {
        Loops = true, Rate = 0.12f, Life = (40, 70), Most = 16, Reach = new(20, 0, 0), Velocity = new(0, 0.5f, 0), Scatter = new(0.1f, 0.1f, 0),
        Size = (0.5f, 1), Sizes = [0, 1, 0], Sprites = EffectSprites.twinkles, Shines = true,
    };

    /// <summary>
    /// All four set their own Colors, since rising has none. The embers also empty the list of
    /// twinkles and rise from a narrower strip, 8 instead of 20. They are copies, so rising must
    /// stay above them.
    /// </summary>
    static readonly ParticleSettings
        glow = rising with { Colors = [new(0.5f, 0.8f, 1, 1)] },
        drops = rising with { Rate = 0.08f, Colors = [new(0.7f, 0.95f, 1, 0.8f)] },
        embers = rising with { Rate = 0.15f, Reach = new(8, 0, 0), Sprites = [], Size = 1.6f, Colors = [new(1, 0.6f, 0.2f, 1)], Velocity = new(0, 0.8f, 0) },
        grace = rising with { Rate = 0.2f, Colors = [new(1, 0.95f, 0.7f, 1)] };

    /// <summary>Where one hides the hero.</summary>
    public static readonly (float From, float To) behind = (0, 64);

    /// <summary>
    /// Only keeps the type; the portal is built when the template is called, a new one each time.
    /// </summary>
    public static Template of(PortalType type) => () => make(type);

    /// <summary>Where somebody goes or comes through one.</summary>
    public static SceneObject warp()
    {
        var effect = new SceneObject("VfxWarp");
        effect.Add(new SpriteRenderer { Layer = SortingLayer.Effect });
        var work = SpriteWork.of(EffectSprites.warp);
        // Does not go through loop, so the animation is not set to repeat as those of the portals
        // are.
        effect.Add(new SpriteAnimation { CustomWork = [new(work.Sprites, work.Duration)], workIndex = 0, AutoPlay = true });
        return effect;
    }

    /// <summary>One of the village's, which all have a colour of their own. Until it is open there is only its ring.</summary>
    public static SceneObject home(string name, PortalType type, ClipId look, Vector3 light, Action? use = null)
    {
        // The name can only be given afterwards, because make calls every portal "Portal".
        var portal = make(type, look, light);
        portal.Name = name;
        portal.Get<WorldPortal>()!.interactHandler = use;
        return portal;
    }

    /// <summary>Comes when somebody shows it.</summary>
    public static SceneObject awaited(ClipId look, Vector3 light) => make(PortalType.Hidden, look, light, true);

    /// <summary>Back to the world map. From a camp it counts as reached.</summary>
    public static Template wayOut(bool isCamp) => () =>
        home("WorldMap", isCamp ? PortalType.ForceStageClear : PortalType.Worldmap, ThingSprites.portal, blue);

    static SceneObject make(PortalType type) => make(type, ThingSprites.portal, blue);

    static SceneObject make(PortalType type, ClipId look, Vector3 light, bool isManual = false)
    {
        var portal = new SceneObject("Portal");
        // Only a slime portal has a picture from the start; the renderer of the others is empty
        // until something gives it a sprite.
        portal.Add(new SpriteRenderer { Sprite = type == PortalType.Slime ? Assets.Get(ThingSprites.portals[0]) : null });
        // The numbers in PortalLook count along this list: 0 is the look passed in, 1 the
        // fountain, 2 the summoning, 3 the bonfire, 4 the altar. Add new ones at the end.
        var animation = portal.Add(new SpriteAnimation
        {
            CustomWork =
            [
                loop(SpriteWork.of(look)), loop(SpriteWork.of(ThingSprites.fountain)), loop(SpriteWork.of(ThingSprites.summon)),
                loop(SpriteWork.of(ThingSprites.bonfire)), loop(new([Assets.Get(ThingSprites.altar)])),
            ],
        });
        StandingThings.addShadow(portal, ShadowWidth);
        portal.Add(new SpriteTransparency { Behind = behind });
        // Particles are numbered by PortalLook as well: a bonfire asks for animation 3 and
        // particles 2, the embers. The light passed in colours only the glow's lamp and the
        // Lighting; drops, embers and grace keep fixed colours.
        portal.Add(new WorldPortal
        {
            Type = type, IsManualShow = isManual, Animation = animation, Lighting = shine(portal, light),
            Time = type == PortalType.Mine ? TimeSprites.make(portal, ClockHeight) : null,
            Particles =
            [
                spray("Glow", glow, light, SE.portal), spray("Drops", drops, blue, SE.water), spray("Embers", embers, warm, SE.fire),
                spray("Grace", grace, pale, SE.portal),
            ],
        });
        return portal;

        SceneObject spray(string name, ParticleSettings settings, Vector3 color, SoundId sound)
        {
            // Particles and lamp share this object, so switching its Active turns both on or off
            // together.
            var place = new SceneObject(name, portal) { LocalPosition = new(0, 30, 0), Active = false };
            var particles = place.Add(new ParticleSystem { Settings = settings, Layer = SortingLayer.Effect });
            place.Add(new Lamp { Radius = 110, Color = color, Flickers = true });
            return StandingThings.withSound(place, sound, particles);
        }
    }

    static SpriteAnimationWork loop(SpriteWork work) => new(work.Sprites, work.Duration) { Looping = true, AutoDeactivate = false };

    /// <summary>
    /// Doubles the light and lifts it by 0.1, so that dark colours still show: blue (0.05, 0.13,
    /// 0.22) becomes (0.2, 0.36, 0.54), at an alpha of 0.24.
    /// </summary>
    static SpriteRenderer shine(SceneObject portal, Vector3 light) => new SceneObject("Lighting", portal) { LocalPosition = new(0, 34, 0) }
        .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.glow), Color = new(light * 2 + new Vector3(0.1f), 0.24f), Shines = true });
}
