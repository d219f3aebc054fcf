namespace app;

/// <summary>
/// A generated floor of a region that uses all that a region may have, for those who make one: another light and another air for its second variation, rocks
/// in its ponds, and something that is there once on each floor.
/// </summary>
public static class RegionScene
{
    static readonly ColorDef day = new(new(0.6f, 0.6f, 0.62f), new(0.3f, 0.28f, 0.2f)), night = new(new(0.2f, 0.24f, 0.42f), new(0.03f, 0.04f, 0.08f));

    public static SceneObject build()
    {
        var place = ResourceLoader.getWorldmapData(PlaceId.Grassland) with { VariationID = 1 };
        DungeonScene.enter(place, 1);
        SystemManager.current.tilemap = Regions.make(place) with
        {
            Attribute = TilemapFlags.None,
            SubObjects = [lantern],
            SubDataList = [new([], [() => Air.of(Air.pollen, false)], day), new([], [() => Air.of(Air.fireflies, false)], night)],
        };
        return DungeonScene.build();
    }

    /// <summary>Goes with the hero.</summary>
    static SceneObject lantern()
    {
        var light = new SceneObject("Lantern");
        light.Add(new Lamp { Radius = 150, Color = Hearths.fireGlow, Flickers = true });
        light.Add(new DelayTrace { ChasePlayer = true });
        return light;
    }
}
