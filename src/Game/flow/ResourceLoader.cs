using app.gui;

namespace app;

/// <summary>The authored tables that every scene may need.</summary>
public static partial class ResourceLoader
{
    /// <summary>By <see cref="WMData.ID"/>.</summary>
    public static IReadOnlyDictionary<int, WMData> worldmapDictionary { get; } = WorldmapResource.Data.ToDictionary(node => node.ID);

    public static CommonPrefabs prefabs { get; } = FieldThings.prefabs;

    /// <summary>The pictures that screens share.</summary>
    public static GUIResource gui => field ??= new();

    public static WMData getWorldmapData(int id) => worldmapDictionary[id];
}
