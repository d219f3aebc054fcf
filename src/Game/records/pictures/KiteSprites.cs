namespace app;

/// <summary>
/// Winzald, the kite. Its sheet is named like its kind, and its clips like the animator states; the parts "Phase0" to "Phase2" stand in one place,
/// and one of them is seen. The tail belongs to the figure and follows the clips. It flies to the right.
/// </summary>
public static class KiteSprites
{
    public static readonly SheetId kite = EnemySprites.of(EnemyId.Winzald);
    static readonly SheetId effects = new("winzald_effects"), place = new("winzald_place");

    public static readonly RigId figure = kite.Rig("kite");

    /// <summary>What it is after the fight: on its string again.</summary>
    public static readonly ClipId tied = kite.Clip("Sleep");

    /// <summary>Lies on the floor below it, whatever its height.</summary>
    public static readonly SpriteId shadow = effects.Sprite("shadow");

    /// <summary>The way of the tail, from the kite's lower end on; and behind the dash.</summary>
    public static readonly ClipId sweep = effects.Clip("sweep"), rush = effects.Clip("rush");

    /// <summary>It leaves the ground and hits it. Letters come off whenever it hurts itself.</summary>
    public static readonly ClipId takeOff = effects.Clip("takeoff"), slam = effects.Clip("slam"), letters = effects.Clip("letters");

    /// <summary>Round it all the time; and from its mouth with each volley, for as long as all six take.</summary>
    public static readonly ClipId breeze = effects.Clip("breeze"), gale = effects.Clip("gale");

    /// <summary>What blows across the picture while it fights with the wind: air, and letters.</summary>
    public static readonly SpriteId[] gusts = effects.Sprites("gust", 4);

    /// <summary>A letter on the wind, whose seal burns from frame 90 on and is used up at 150; and its end.</summary>
    public static readonly ClipId mail = effects.Clip("mail"), mailHit = effects.Clip("mailHit");

    /// <summary>A yard on washing day. The reel is a landmark of four cells, the line takes six.</summary>
    public static readonly SpriteId reel = place.Sprite("reel"), line = place.Sprite("line"), basket = place.Sprite("basket"),
        sewing = place.Sprite("sewing"),
        stakes = place.Sprite("stakes");
    public static readonly SpriteId[] strings = place.Sprites("string", 2);
}
