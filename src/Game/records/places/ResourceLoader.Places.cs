namespace app;

/// <summary>The places of the world map by their names.</summary>
public static partial class ResourceLoader
{
    public static IReadOnlyDictionary<PlaceId, WMData> worldmapDictionary { get; } = WorldmapResource.Data.ToDictionary(node => node.ID);

    public static WMData getWorldmapData(PlaceId id) => worldmapDictionary[id];
}
