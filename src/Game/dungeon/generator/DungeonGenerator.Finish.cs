namespace app;

/// <summary>What makes a painted floor a place: its picture, its ground for those who walk, and its scenery.</summary>
public sealed partial class DungeonGenerator
{
    readonly Dictionary<(int x, int y), SceneObject> rubble = [];

    void finish()
    {
        (picture ??= new FloorPicture(BaseMap.Object)).show(BaseMap, tilemap, width, height);
        layRims();
        if (TerrainManager.Instance is { } terrain)
        {
            terrain.initialize(Math.Max(width, height) * AREA_SIZE, 0);
            terrain.register(BaseMap);
        }
        pileRubble();
        if (!SystemManager.config.isFlag(ConfigFlag.LiteMode)) decorate();
    }

    void decorate()
    {
        int variation = stageData.VariationID;
        foreach (var template in tilemap.getBackgrounds(variation)) World.Spawn(template, parent: objectParent);
        if (GameManager.Instance?.gameCamera is { } camera)
            foreach (var template in tilemap.getSubParticles(variation)) spawnedObjects.Add(World.Spawn(template, camera.Object.Position, parent: camera.Object));
        foreach (var template in tilemap.SubObjects) World.Spawn(template, parent: objectParent);
    }

    /// <summary>Walls that break stand upright, each for itself.</summary>
    void pileRubble()
    {
        rubble.Clear();
        if (tilemap.Rubble.Length == 0) return;
        var (left, bottom, right, top) = BaseMap.cellBounds;
        for (int y = bottom; y < top; y++)
            for (int x = left; x < right; x++)
            {
                if (BaseMap.getAttribute(x, y) != TileAttribute.Breakable) continue;
                var template = tilemap.Rubble[(x * 7 + y * 3) % tilemap.Rubble.Length];
                rubble[(x, y)] = World.Spawn(template, BaseMap.toWorld(x, y), new(GameConstants.viewTiltDegrees, 0, 0), objectParent);
            }
    }

    /// <summary>Makes open ground of these places, where walls have been broken.</summary>
    public void setAstar(List<Vector3> places)
    {
        foreach (var place in places)
        {
            var (x, y) = BaseMap.toCell(place);
            BaseMap.setTile(x, y, tilemap.GroundTiles[0]);
            picture?.change(x, y, FloorKind.Field);
            if (rubble.Remove((x, y), out var heap) && heap.Exists()) heap.Destroy();
            if (areaOf(place) is not { } area) continue;
            (x, y) = area.toCell(place);
            area.paths.setCell(x, y, PathCellKind.None);
        }
    }
}
