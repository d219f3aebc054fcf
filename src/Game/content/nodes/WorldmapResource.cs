namespace app;

/// <summary>The world map.</summary>
public static class WorldmapResource
{
    public static readonly WMData[] Data =
    [
        new() { ID = 0, Condition0 = -1 },
        new() { ID = 4, Biome = BiomeId.Snow, Depth = 4 },
    ];
}
