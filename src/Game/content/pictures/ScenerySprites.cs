namespace app;

/// <summary>What stands only in some regions, for scenes that are laid out by hand.</summary>
public static class ScenerySprites
{
    static readonly SheetId village = RegionSprites.restingPlace, grassland = RegionSprites.grassland, snow = RegionSprites.snow;

    public static readonly SpriteId
        redHouse = village.Sprite("houseRed"), blueHouse = village.Sprite("houseBlue"), greenHouse = village.Sprite("houseGreen"),
        foodStall = village.Sprite("stallFood"), armsStall = village.Sprite("stallArms"), ringStall = village.Sprite("stallRings"),
        tent = village.Sprite("tent"), well = village.Sprite("well"), bench = village.Sprite("bench"), barrel = village.Sprite("barrel"),
        jar = village.Sprite("jar"), anvil = village.Sprite("anvil"), altar = village.Sprite("altar"), column = village.Sprite("column"),
        fence = village.Sprite("fence"), sign = village.Sprite("sign"),
        planter = village.Sprite("planter"), sproutingPlanter = village.Sprite("planterSprouting");

    public static readonly SpriteId log = grassland.Sprite("log"), stump = grassland.Sprite("stump"), fieldFence = grassland.Sprite("fence"),
        fieldSign = grassland.Sprite("sign");

    public static readonly SpriteId snowman = snow.Sprite("snowman"), snowyLog = snow.Sprite("log"), snowyStump = snow.Sprite("stump"),
        snowyFence = snow.Sprite("fence"), snowySign = snow.Sprite("sign");
}
