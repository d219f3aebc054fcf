namespace app;

/// <summary>The regions as floors are made of them.</summary>
public static class Regions
{
    static readonly CustomTile field = new() { Attribute = TileAttribute.Grass, Floor = FloorKind.Field }, paving = new() { Attribute = TileAttribute.Brick, Floor = FloorKind.Way },
        wall = new() { Attribute = TileAttribute.Wall, Floor = FloorKind.Wall }, pit = new() { Attribute = TileAttribute.Fall, Floor = FloorKind.Pit },
        water = new() { Attribute = TileAttribute.Fall, Floor = FloorKind.Water }, rim = new() { Attribute = TileAttribute.Fall }, spikes = new() { Attribute = TileAttribute.Spike, Floor = FloorKind.Spikes },
        ice = new() { Attribute = TileAttribute.Slip, Floor = FloorKind.Slip }, rubble = new() { Attribute = TileAttribute.Breakable, Floor = FloorKind.Field };

    static readonly Dictionary<BiomeId, TilemapResource> regions = new()
    {
        [BiomeId.Forest] = make(RegionSprites.grassland, Music.grassland),
        [BiomeId.Snow] = make(RegionSprites.snow, Music.snow),
        [BiomeId.RestingPlace] = make(RegionSprites.restingPlace, Music.resting),
        [BiomeId.Cave] = make(RegionSprites.cave, Music.cave),
        [BiomeId.Volcano] = make(RegionSprites.volcano, Music.volcano),
        [BiomeId.Wasteland] = make(RegionSprites.wasteland, Music.wasteland, TilemapAttribute.Wind | TilemapAttribute.NoNoise),
        [BiomeId.DeepForest] = make(RegionSprites.mysticForest, Music.forest),
        [BiomeId.Fort] = make(RegionSprites.fort, Music.fort),
        [BiomeId.BattleField] = make(RegionSprites.battlefield, Music.fort),
        [BiomeId.Gem] = make(RegionSprites.gemMine, Music.cave),
    };

    /// <summary>What has become of the fort outside of its walls: its second variation.</summary>
    static readonly TilemapResource ruin = make(RegionSprites.ruin, Music.fort);

    public static TilemapResource of(WMData node) => node is { Biome: BiomeId.Fort, VariationID: 1 } ? ruin : of(node.Biome);
    public static TilemapResource of(BiomeId biome) => regions[biome];

    static TilemapResource make(SheetId sheet, MusicId music, TilemapAttribute attribute = TilemapAttribute.NoNoise)
    {
        var region = Assets.Get(sheet);
        return new()
        {
            region = sheet, BGM = music, Attribute = attribute,
            GroundTiles = [field], PavementTiles = [paving], WallTiles = [wall], FallCenter = [pit], PondTiles = [water], Fall = [.. Enumerable.Repeat(rim, 10)],
            Spike = spikes, Slip = ice, Breakable = rubble,
            Grasses = RegionSprites.grasses(region), Trees = RegionSprites.trees(region),
            Rubble = [.. Enumerable.Range(0, 2).Select<int, Template>(kind => () => StandingThings.stand("Rubble", RegionSprites.breakable(sheet, kind), 36))],
            Lighting = StandingThings.torch,
        };
    }
}
