namespace app;

/// <summary>
/// The sheets of the regions. All hold the same names: what <see cref="RegionPaintings"/> reads, and the things below. Grass and trees are
/// lists of their own length; those that sway have "_SW" in their names.
/// </summary>
public static class RegionSprites
{
    public static readonly SheetId
        grassland = new("region-grassland"), snow = new("region-snow"), cave = new("region-cave"), volcano = new("region-volcano"),
        wasteland = new("region-wasteland"), mysticForest = new("region-mystic-forest"), fort = new("region-fort"),
        battlefield = new("region-battlefield"), gemMine = new("region-gem-mine"), ruin = new("region-ruin"), restingPlace = new("region-resting-place");

    public static readonly SheetId[] all =
        [grassland, snow, cave, volcano, wasteland, mysticForest, fort, battlefield, gemMine, ruin, restingPlace];

    public const string sways = "_SW";

    public static SpriteId[] grasses(Sheet region) => startingWith(region, "grass");
    public static SpriteId[] trees(Sheet region) => startingWith(region, "tree");
    public static SpriteId[] crowns(Sheet region) => startingWith(region, "crown");
    /// <summary>What rises from the edge of a wall and covers the feet of those behind it.</summary>
    public static SpriteId[] crests(Sheet region) => startingWith(region, "crest");

    public static SpriteId box(SheetId region) => region.Sprite("box");
    public static SpriteId lamp(SheetId region) => region.Sprite("lamp");
    public static SpriteId sight(SheetId region) => region.Sprite("sight");
    public static SpriteId clouds(SheetId region) => region.Sprite("clouds");
    /// <summary>A wall that breaks, drawn upright on its cell; kind 0 or 1.</summary>
    public static SpriteId breakable(SheetId region, int kind) => region.Sprite($"breakable{kind}");

    /// <summary>What is dug for in the camp in the snow.</summary>
    public static readonly SpriteId ore = snow.Sprite("ore");

    static SpriteId[] startingWith(Sheet region, string start) =>
        [.. region.Sprites.Select(s => s.Name).Where(n => n.StartsWith(start, StringComparison.Ordinal)).Order(StringComparer.Ordinal)
            .Select(n => new SpriteId(region.Name, n))];
}
