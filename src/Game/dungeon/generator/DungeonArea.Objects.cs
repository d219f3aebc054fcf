namespace app;

/// <summary>What stands in the room: plants, lights, boxes and traps.</summary>
public sealed partial class DungeonArea
{
    const float Jitter = 8;

    void placeObject(int x, int y, EditTileKind code)
    {
        switch (code)
        {
            case EditTileKind.Lighting when resource.Lighting is { } light: spawn(light, toWorld(x, y)); break;
            case EditTileKind.Item:
                set(x, y, draw(resource.GroundTiles), PathCellKind.None);
                if (ResourceLoader.prefabs.Woodbox is { } box) spawn(box, toWorld(x, y));
                break;
        }
    }

    /// <summary>On one cell of forty stands a tree, on two grows grass.</summary>
    void growPlant(int x, int y, int chance)
    {
        if (chance > 2) return;
        bool isTree = chance == 0;
        var kinds = isTree ? resource.Trees : resource.Grasses;
        if (kinds.Length == 0) return;
        var sprite = draw(kinds);
        if (ResourceLoader.prefabs.plant(sprite.Name, isTree) is not { } template) return;
        var jitter = new Vector3(RandomUtil.range(RandomUtil.shared, -Jitter, Jitter), RandomUtil.range(RandomUtil.shared, -Jitter, Jitter), 0);
        var picture = spawn(template, toWorld(x, y) + jitter).Get<SpriteRenderer>()!;
        picture.Sprite = Assets.Get(sprite);
        floor.plants.Add((areaX * Size + x, areaY * Size + y));
        if (!isTree) picture.FlipX = RandomUtil.chance(random, 0.5f);
    }

    void placeTrap(int x, int y, EditTileKind code)
    {
        if (resource.SubObjects.Length == 0 || spawn(resource.SubObjects[0], toWorld(x, y)).Get<Trap>() is not { } trap) return;
        (trap.level, trap.StartDirection) = (level, shape.directionOf(code));
    }

    SceneObject spawn(Template template, Vector3 place) => floor.World.Spawn(template, place, new(GameConstants.viewTiltDegrees, 0, 0), floor.objectParent);
}
