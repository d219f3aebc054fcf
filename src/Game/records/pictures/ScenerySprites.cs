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
        planter = village.Sprite("planter"), sproutingPlanter = village.Sprite("planterSprouting"),
        beans = village.Sprite("beans");

    /// <summary>What stands only in the sanctuary. The lamp hangs 58 units to the right of its foot and 112 above it.</summary>
    public static readonly SpriteId
        greatLamp = village.Sprite("greatLamp"), mosaic = village.Sprite("mosaic"), stove = village.Sprite("stove"), forge = village.Sprite("forge"),
        barber = village.Sprite("barber"), workbench = village.Sprite("workbench"), bed = village.Sprite("bed"), trunk = village.Sprite("trunk"),
        hatch = village.Sprite("hatch"), table = village.Sprite("table"), mapTable = village.Sprite("mapTable"), oreStall = village.Sprite("stallOres"),
        mast = village.Sprite("mast"), rope = village.Sprite("rope"), ropeEnd = village.Sprite("ropeEnd");
    /// <summary>The keepers' lights in the order in which they come home: as they hang on the Line, and set in the mosaic.</summary>
    public static readonly SpriteId[] lanterns = village.Sprites("lantern", 7), jewels = village.Sprites("jewel", 7);
    public static readonly ClipId cat = village.Clip("cat"), slimePortal = village.Clip("slimePortal"), minePortal = village.Clip("minePortal"),
        lessonPortal = village.Clip("lessonPortal");

    public static readonly SpriteId fieldFence = grassland.Sprite("fence"),
        fieldSign = grassland.Sprite("sign");

    /// <summary>
    /// What is left of a home: a door without a house, the post of a fallen lantern, and an arch over a path of two cells, to be set on the right one.
    /// </summary>
    public static readonly SpriteId frontDoor = grassland.Sprite("door"), lanternMast = grassland.Sprite("mast"), roseArch = grassland.Sprite("arch");

    /// <summary>What is left of meals.</summary>
    public static readonly SpriteId skull = RegionSprites.wasteland.Sprite("decoration6"), bone = RegionSprites.wasteland.Sprite("decoration7");

    /// <summary>A barrier that is up, and a box for coins.</summary>
    public static readonly SpriteId tollGate = grassland.Sprite("tollGate");

    public static readonly SpriteId snowman = snow.Sprite("snowman"), snowyLog = snow.Sprite("log"), snowyStump = snow.Sprite("stump"),
        snowyFence = snow.Sprite("fence");
}
