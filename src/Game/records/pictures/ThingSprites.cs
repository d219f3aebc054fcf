namespace app;

/// <summary>What stands or lies about in any region, and what can be picked up.</summary>
public static class ThingSprites
{
    static readonly SheetId things = new("things"), items = new("items");

    /// <summary>By rarity.</summary>
    public static readonly SpriteId[] chests = things.Sprites("chest", 4), openChests = things.Sprites("chestOpen", 4);
    /// <summary>The great chest of the village.</summary>
    public static readonly SpriteId gift = things.Sprite("gift"), openGift = things.Sprite("giftOpen");

    /// <summary>The still look of each place that is used: unlit portal, fountain, summoning ring, lit portal, bonfire.</summary>
    public static readonly SpriteId[] portals =
        [things.Sprite("ring"), things.Sprite("fountain_0"), things.Sprite("summon_0"), things.Sprite("portal_0"), things.Sprite("bonfire_0")];
    public static readonly ClipId portal = things.Clip("portal"), summon = things.Clip("summon"), fountain = things.Clip("fountain"),
        bonfire = things.Clip("bonfire");
    public static readonly SpriteId lamp = things.Sprite("lamp"), box = things.Sprite("box"), altar = things.Sprite("altar"),
        dummy = things.Sprite("dummy");

    /// <summary>A barrel that must not be hit.</summary>
    public static readonly SpriteId powder = things.Sprite("powder");
    /// <summary>Boards that tell of the way on, a fire, a shop, a drink and a blessing.</summary>
    public static readonly SpriteId[] signposts = things.Sprites("signpost", 5);
    /// <summary>What stands in the doorways of a closed room.</summary>
    public static readonly SpriteId[] wards = things.Sprites("ward", 2);
    /// <summary>Traps that look to the right, away, to the left and at the viewer.</summary>
    public static readonly SpriteId[] launchers = things.Sprites("launcher", 4), vents = things.Sprites("vent", 4),
        turrets = things.Sprites("turret", 4);

    /// <summary>Soft discs, 128 across: a shadow lies flat and half as high as wide; a glow is white, to be tinted.</summary>
    public static readonly SpriteId shadow = things.Sprite("shadow"), glow = things.Sprite("glow");

    /// <summary>By tier of value.</summary>
    public static readonly SpriteId[] gems = items.Sprites("gem", 5);
    public static readonly SpriteId orb = items.Sprite("orb");
    /// <summary>What heals life, and what fills the gauges of skills.</summary>
    public static readonly SpriteId[] instantItems = [items.Sprite("heart"), items.Sprite("spark")];
    /// <summary>By <see cref="FoodKind"/>.</summary>
    public static readonly SpriteId[] foods = items.Sprites("food", 7);
    /// <summary>By <see cref="MaterialId"/>: eleven kinds in three grades.</summary>
    public static readonly SpriteId[] materials = items.Sprites("material", 33);
}
