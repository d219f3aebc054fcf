namespace app;

/// <summary>What makes a painted floor a place: its picture, its ground for those who walk, and its scenery.</summary>
public sealed partial class DungeonGenerator
{
    readonly Dictionary<(int x, int y), SceneObject> rubble = [];

    /// <summary>The cells on which something grows.</summary>
    internal HashSet<(int x, int y)> plants { get; } = [];

    void finish()
    {
        (picture ??= new FloorPicture(BaseMap.Object)).show(BaseMap, tilemap, look);
        layRims();
        if (TerrainManager.Instance is { } terrain)
        {
            int side = Math.Max(width, height) * AREA_SIZE;
            if (terrain.gridSize != side) terrain.initialize(side, 0);
            terrain.register(BaseMap);
        }
        pileRubble();
        if (!SystemManager.config.isFlag(ConfigFlag.LiteMode)) decorate();
    }

    /// <summary>Many feet have passed through the doors. Where there is none, the room's path ends before the wall.</summary>
    FloorKind look(int x, int y, FloorKind kind)
    {
        var area = chunkList[x / AREA_SIZE + y / AREA_SIZE * width];
        (x, y) = (x % AREA_SIZE, y % AREA_SIZE);
        bool isDoorway = x is 0 or AREA_SIZE - 1 || y is 0 or AREA_SIZE - 1;
        if (isDoorway) return kind == FloorKind.Field ? FloorKind.Way : kind;
        if (kind == FloorKind.Way && area.isBlindPath(x, y)) return FloorKind.Field;
        return kind == FloorKind.Field && isTrodden(x + area.areaX * AREA_SIZE, y + area.areaY * AREA_SIZE) ? FloorKind.Way : kind;
    }

    /// <summary>Paths are no straight bands: here and there somebody has walked beside them. No single patch of grass is left in the midst.</summary>
    bool isTrodden(int x, int y) => isWorn(x, y)
        || !plants.Contains((x, y)) && isBare(x - 1, y) && isBare(x + 1, y) && isBare(x, y - 1) && isBare(x, y + 1);

    bool isBare(int x, int y) => isPath(x, y) || isWorn(x, y);

    bool isWorn(int x, int y) => CellWindow.chance(x >> 1, y >> 1) % 2 == 0 && !plants.Contains((x, y)) && BaseMap.getTile(x, y)?.Floor == FloorKind.Field
        && (isPath(x - 1, y) || isPath(x + 1, y) || isPath(x, y - 1) || isPath(x, y + 1));

    bool isPath(int x, int y) =>
        BaseMap.getTile(x, y)?.Floor == FloorKind.Way && !areaAt(x / AREA_SIZE, y / AREA_SIZE)!.isBlindPath(x % AREA_SIZE, y % AREA_SIZE);

    void decorate()
    {
        crownWalls();
        int variation = stageData.VariationID;
        foreach (var template in tilemap.getBackgrounds(variation)) copy(template, objectParent);
        if (GameManager.Instance?.gameCamera is { } camera)
            foreach (var template in tilemap.getSubParticles(variation))
            {
                var air = copy(template, camera.Object);
                air.GetAllBelow(camera.AdditionalEffects);
                spawnedObjects.Add(air);
            }
        foreach (var template in tilemap.SubObjects) copy(template, objectParent);
    }

    /// <summary>Where the template has it, seen from its parent.</summary>
    static SceneObject copy(Template template, SceneObject parent)
    {
        var made = template();
        made.SetParent(parent, false);
        made.Active = true;
        return made;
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
                rubble[(x, y)] = World.Spawn(template, BaseMap.toWorld(x, y), GameConstants.facingCamera, objectParent);
            }
    }

    /// <summary>Makes open ground of these places, where walls have been broken. Its picture lay under the rubble.</summary>
    public void setAstar(List<Vector3> places)
    {
        foreach (var place in places)
        {
            var (x, y) = BaseMap.toCell(place);
            BaseMap.setTile(x, y, tilemap.GroundTiles[0]);
            if (rubble.Remove((x, y), out var heap) && heap.Exists()) heap.Destroy();
            if (areaOf(place) is not { } area) continue;
            (x, y) = area.toCell(place);
            area.paths.setCell(x, y, PathCellKind.None);
        }
    }
}
