namespace app;

/// <summary>What flies, rolls, stands and burns on its own after an attack. All point right; arrows belong to the hero's weapons.</summary>
public static class ShotSprites
{
    static readonly SheetId shots = new("shots");

    /// <summary>Balls of magic by element; the first is white, to be tinted.</summary>
    public static readonly ClipId[] balls =
        [shots.Clip("ball"), shots.Clip("ballFire"), shots.Clip("ballIce"), shots.Clip("ballThunder"), shots.Clip("ballLight"), shots.Clip("ballDark")];

    /// <summary>What enemies throw: a dark heart, a rim that blinks and a hard line tell it from the hero's.</summary>
    public static readonly ClipId foeFire = shots.Clip("foeFire"), foeIce = shots.Clip("foeIce"), foeWind = shots.Clip("foeWind"),
        foeDark = shots.Clip("foeDark"),
        foeSpit = shots.Clip("foeSpit"), foeVenom = shots.Clip("foeVenom"), foeIron = shots.Clip("foeIron"), foeMagma = shots.Clip("foeMagma"),
        foeGem = shots.Clip("foeGem"), foeBomb = shots.Clip("foeBomb"), foeRoar = shots.Clip("foeRoar");

    public static readonly ClipId homingBomb = shots.Clip("homingBomb"), cube = shots.Clip("cube"),
        barrier = shots.Clip("barrier"),
        cyclone = shots.Clip("cyclone"), poison = shots.Clip("poison"), rockThorns = shots.Clip("thornsRock");

    /// <summary>The circle in which a roar breaks after 36 frames: 84 wide, and flat on the floor.</summary>
    public static readonly ClipId surge = shots.Clip("surge");

    /// <summary>Thorns of rock that tremble in the ground for 24 frames first.</summary>
    public static readonly ClipId eruption = shots.Clip("eruption");

    /// <summary>A hole that draws everything in, and a dart of light.</summary>
    public static readonly ClipId hole = shots.Clip("hole"), ray = shots.Clip("ray");

    /// <summary>Single crystals for a row of them.</summary>
    public static readonly SpriteId[] crystals = shots.Sprites("crystal", 3);

    /// <summary>What follows an arrow, and a perfect one; it hangs on the arrow's end.</summary>
    public static readonly ClipId wake = shots.Clip("wake"), justWake = shots.Clip("wakeJust");

    /// <summary>A fire that stands where it was put, and a blade of darkness that mows.</summary>
    public static readonly ClipId fireGlobe = shots.Clip("fireGlobe"), darkBlade = shots.Clip("darkBlade");

    /// <summary>
    /// The way that a flail's ball has come on a circle of 96, drawn for a ball at its right that flies down; turned and mirrored with it.
    /// </summary>
    public static readonly ClipId whirl = shots.Clip("whirl");

    /// <summary>A link, 8 long, to be tiled from the fist to the ball.</summary>
    public static readonly SpriteId chain = shots.Sprite("chain");

    public static readonly SpriteId pillar = shots.Sprite("pillar"), icicle = shots.Sprite("icicle"), axe = shots.Sprite("axe"), boomerang = shots.Sprite("boomerang"),
        mace = shots.Sprite("mace"), trapBall = shots.Sprite("trapBall"), seed = shots.Sprite("seed");

    /// <summary>Pieces of beams, 32 long, to be tiled from their left ends; six pictures that follow each other.</summary>
    public static readonly SpriteId[] thunderBeam = shots.Sprites("beamThunder_", 6), frostBeam = shots.Sprites("beamFrost_", 6);
}
