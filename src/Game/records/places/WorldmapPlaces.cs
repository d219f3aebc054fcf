namespace app;

/// <summary>
/// Where the places of the world map stand: columns to the right and rows away from the viewer, one road apart. Each stands beside the place
/// that opens it.
/// </summary>
public static class WorldmapPlaces
{
    public const float Road = 160;

    static readonly Dictionary<int, (int Column, int Row)> places = new()
    {
        [1] = (-1, 0), [0] = (0, 0), [2] = (1, 0), [3] = (2, 0),
        [4] = (2, 1), [5] = (3, 1), [6] = (2, 2), [14] = (3, 2), [15] = (4, 2),
        [7] = (1, 2), [8] = (1, 1), [9] = (0, 2), [13] = (0, 1),
        [10] = (-1, 2), [11] = (-1, 1), [12] = (-2, 2),
        [17] = (-2, 3), [16] = (-3, 3), [18] = (-1, 3), [19] = (0, 3),
        [21] = (1, 3), [20] = (1, 4), [23] = (2, 3), [22] = (3, 3),
        [24] = (3, 4), [28] = (2, 4), [29] = (4, 4), [25] = (4, 5), [26] = (4, 6),
        [50] = (3, 5), [52] = (2, 5), [53] = (1, 5), [54] = (0, 5), [55] = (-1, 5), [56] = (-2, 5), [57] = (-3, 5), [51] = (-3, 6),
    };

    public static IEnumerable<int> ids => places.Keys;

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
    public static Vector3 of(int id) => new(places[id].Column * Road, 0, places[id].Row * Road);
}
