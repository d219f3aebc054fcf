namespace app;

/// <summary>The places of the world map and the way between them.</summary>
public static class WorldMapSprites
{
    public static readonly SheetId map = new("worldmap"), land = new("mapground");

    static readonly SpriteId ruin = map.Sprite("ruin"), restingPlace = map.Sprite("resting place"), hill = map.Sprite("hill");

    static readonly BiomeId[] keepers =
    [
        BiomeId.GlasslandBoss, BiomeId.SnowBoss, BiomeId.VolcanoBoss, BiomeId.WastelandBoss, BiomeId.FortBoss, BiomeId.BattleFieldBoss, BiomeId.MysticForestBoss,
        BiomeId.FortBoss2,
    ];

    /// <summary>Each keeper of a lantern has a gate of his own.</summary>
    static readonly SpriteId[] lairs = [.. keepers.Select(keeper => map.Sprite($"lair{keeper}"))];

    /// <summary>A piece of road that is tiled from side to side, and the white ring around the chosen place.</summary>
    public static readonly SpriteId road = map.Sprite("road"), halo = map.Sprite("halo");

    /// <summary>The whole land, seen from above; its upper left corner lies at <see cref="groundCorner"/>.</summary>
    public static readonly SpriteId ground = land.Sprite("ground");
    public static readonly Vector3 groundCorner = new(-1000, 0, 1420);

    /// <summary>By what a place is known.</summary>
    public static SpriteId of(WMData place) => place switch
    {
        { isBoss: true } => lairs[Array.IndexOf(keepers, place.Biome)],
        { Biome: BiomeId.Fort, VariationID: 1 } => ruin,
        { Uniq: UniqueStageId.Ending } => hill,
        _ => WorldmapPlaces.landOf(place.Biome) is { } land ? map.Sprite(land) : restingPlace,
    };
}
