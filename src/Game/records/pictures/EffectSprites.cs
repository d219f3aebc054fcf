namespace app;

/// <summary>Light, smoke and dust, mostly as short clips. White ones are tinted where they are played.</summary>
public static class EffectSprites
{
    static readonly SheetId effects = new("effects");

    /// <summary>
    /// Swings of a weapon by kind, white: a crescent, a punch, a round swing that is never turned, a thrust, the heavy crescent of an axe. All
    /// point right.
    /// </summary>
    public static readonly ClipId[] slashes = [clip("slash0"), clip("slash1"), clip("slash2"), clip("slash3"), clip("slash4")];

    /// <summary>Where a blade hit, by element; the first is white.</summary>
    public static readonly ClipId[] hits = elements("hit");
    /// <summary>Blows and magic that hit, by element.</summary>
    public static readonly ClipId[] blows = elements("blow");

    /// <summary>
    /// Dodged in the last instant; a blow answered; and the few frames in which a bow shoots best, shown at the arrow's head.
    /// </summary>
    public static readonly ClipId justDodge = clip("just"), counter = clip("counter"), gleam = clip("gleam");

    /// <summary>An ultimate skill that begins, by <see cref="PlayerClass"/>.</summary>
    public static readonly ClipId[] ultimates = [clip("ultimateFighter"), clip("ultimateWarrior"), clip("ultimateWizard"), clip("ultimateTraveller")];

    /// <summary>What stays on the hero during his ultimate skill, by <see cref="PlayerClass"/>; the traveller's lies on the floor.</summary>
    public static readonly ClipId[] auras = [clip("auraFighter"), clip("auraWarrior"), clip("auraWizard"), clip("auraTraveller")];

    public static readonly ClipId spark = clip("spark"), hurt = clip("hurt"), explosion = clip("explosion"), guard = clip("guard"), step = clip("step"),
        land = clip("land"), crack = clip("crack"), rubble = clip("rubble"), die = clip("die"), appear = clip("appear"),
        warp = clip("warp"), levelUp = clip("levelUp"),
        rift = clip("rift"), flame = clip("flame"), blueFlame = clip("flameBlue"), darkFlame = clip("flameDark");

    /// <summary>What the elements throw on the ground about them, for a lamp on the ball or the burst; by element, like the hits.</summary>
    public static readonly Vector3[] glows =
        [default, new(0.3f, 0.14f, 0.03f), new(0.06f, 0.16f, 0.28f), new(0.2f, 0.12f, 0.3f), new(0.28f, 0.25f, 0.14f), new(0.1f, 0, 0.18f)];

    /// <summary>Over a hero who has reached a new level.</summary>
    public static readonly SpriteId levelBanner = sprite("levelBanner");

    /// <summary>A lightning bolt that falls on its pivot.</summary>
    public static readonly SpriteId[] bolts = effects.Sprites("bolt", 3);

    /// <summary>Marks on the floor where an attack will land: a disc, a target; then the hero's own.</summary>
    public static readonly SpriteId[] warnings = effects.Sprites("warning", 4);

    /// <summary>White dots from small to large, and stars.</summary>
    public static readonly SpriteId[] dots = [sprite("dot1"), sprite("dot2"), sprite("dot3"), sprite("dot4")],
        twinkles = effects.Sprites("twinkle", 3), leaves = effects.Sprites("leaf", 3),
        birds = effects.Sprites("bird", 3), splinters = effects.Sprites("splinter", 3), pebbles = effects.Sprites("pebble", 2);

    public static readonly SpriteId plus = sprite("plus"), feather = sprite("feather"), smoke = sprite("smoke"), glow = sprite("glow"),
        footprint = sprite("footprint");

    static ClipId clip(string name) => effects.Clip(name);
    static SpriteId sprite(string name) => effects.Sprite(name);
    static ClipId[] elements(string name) => [clip(name), clip(name + "Fire"), clip(name + "Ice"), clip(name + "Thunder"), clip(name + "Light"),
        clip(name + "Dark")];
}
