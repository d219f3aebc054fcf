namespace app;

/// <summary>The places of the world map and the way between them.</summary>
public static class WorldMapSprites
{
    public static readonly SheetId map = new("worldmap"), land = new("mapground");

    /// <summary>The place of a region, in the order of <see cref="RegionSprites.all"/>.</summary>
    public static readonly SpriteId[] regions =
    [
        map.Sprite("grassland"), map.Sprite("snow"), map.Sprite("cave"), map.Sprite("volcano"), map.Sprite("wasteland"),
        map.Sprite("mystic forest"), map.Sprite("fort"), map.Sprite("battlefield"), map.Sprite("gem mine"), map.Sprite("ruin"), map.Sprite("resting place"),
    ];
    public static readonly SpriteId village = map.Sprite("village"), sanctuary = map.Sprite("sanctuary"), arena = map.Sprite("arena");

    static readonly BiomeId[] keepers =
    [
        BiomeId.GlasslandBoss, BiomeId.SnowBoss, BiomeId.VolcanoBoss, BiomeId.WastelandBoss, BiomeId.FortBoss, BiomeId.BattleFieldBoss, BiomeId.MysticForestBoss,
        BiomeId.FortBoss2,
    ];

    /// <summary>Each keeper of a lantern has a gate of his own.</summary>
    public static readonly SpriteId[] lairs = [.. keepers.Select(keeper => map.Sprite($"lair{keeper}"))];

    /// <summary>A piece of road that is tiled from side to side, and the white ring around the chosen place.</summary>
    public static readonly SpriteId road = map.Sprite("road"), halo = map.Sprite("halo");

    /// <summary>The whole land, seen from above; its upper left corner lies at <see cref="groundCorner"/>.</summary>
    public static readonly SpriteId ground = land.Sprite("ground");
    public static readonly Vector3 groundCorner = new(-1000, 0, 1420);

    /// <summary>By what a place is known.</summary>
    public static SpriteId of(WMData place) => place switch
    {
        { isBoss: true } => lairs[Array.IndexOf(keepers, place.Biome)],
        { Biome: BiomeId.Fort, VariationID: 1 } => regions[9],
        _ => regions[place.Biome switch
        {
            BiomeId.Forest => 0,
            BiomeId.Snow => 1,
            BiomeId.Cave => 2,
            BiomeId.Volcano => 3,
            BiomeId.Wasteland => 4,
            BiomeId.DeepForest => 5,
            BiomeId.Fort => 6,
            BiomeId.BattleField => 7,
            _ => 10,
        }],
    };
}
