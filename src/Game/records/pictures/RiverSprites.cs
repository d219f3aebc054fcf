namespace app;

/// <summary>Euroza, a river that froze in mid-leap: six wheels, what they throw, and the mill that they rolled away from.</summary>
public static class RiverSprites
{
    public const int wheels = 6;

    public static readonly SheetId river = EnemySprites.of(EnemyId.Euroza);
    static readonly SheetId effects = new("euroza_effects"), place = new("euroza_place");

    /// <summary>One wheel in one of three states of thawing; wheel 0 has the face.</summary>
    public static RigId figure(int wheel, int thaw) => river.Rig($"river{wheel}_{thaw}");

    /// <summary>The wheel alone, drawn on its hub, when all is over.</summary>
    public static SpriteId millWheel(int wheel) => river.Sprite($"wheel{wheel}_3");

    /// <summary>The shot flies to the right until it is turned. What splashes stands on its pivot.</summary>
    public static readonly ClipId trout = effects.Clip("trout"), shatter = effects.Clip("shatter"), splash = effects.Clip("splash"),
        thaw = effects.Clip("thaw");

    /// <summary>A trestle holds a wheel's hub 44 above the ground.</summary>
    public static readonly SpriteId mill = place.Sprite("mill"), trestle = place.Sprite("axle"), basket = place.Sprite("basket");
    public static readonly SpriteId[] washing = place.Sprites("washing", 2);
}
