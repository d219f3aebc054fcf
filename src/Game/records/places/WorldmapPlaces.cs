namespace app;

/// <summary>How the places of the world map lie in the land.</summary>
public static class WorldmapPlaces
{
    /// <summary>From one column or row to the next.</summary>
    public const float Road = 160;

    public static IEnumerable<WMData> shown => WorldmapResource.Data.Where(static place => !place.IsHidden);

    /// <summary>The name of a region's pictures; null for camps and lairs, which lie in the land of the place that opens them.</summary>
    public static string? landOf(BiomeId region) => region switch
    {
        BiomeId.Forest => "grassland",
        BiomeId.Snow => "snow",
        BiomeId.Cave => "cave",
        BiomeId.Volcano => "volcano",
        BiomeId.Wasteland => "wasteland",
        BiomeId.DeepForest => "mystic forest",
        BiomeId.Fort => "fort",
        BiomeId.BattleField => "battlefield",
        _ => null,
    };

    /// <summary>On the map's plane, which lies in x and z.</summary>
    public static Vector3 of(WMData place) => new(place.Spot.Column * Road, 0, place.Spot.Row * Road);
}
