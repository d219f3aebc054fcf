namespace app;

/// <summary>The authored tables that every scene may need. Each floor adds what it knows: the field its templates, the screens their pictures.</summary>
public static partial class ResourceLoader
{
    /// <summary>By <see cref="WMData.ID"/>.</summary>
    public static IReadOnlyDictionary<PlaceId, WMData> worldmapDictionary { get; } = WorldmapResource.Data.ToDictionary(node => node.ID);

    public static WMData getWorldmapData(PlaceId id) => worldmapDictionary[id];
}
