namespace app;

/// <summary>The gallery's room as it stands: its light, its floor and the things on it.</summary>
static class GalleryFurniture
{
    static readonly Vector3 crystal = new(0.072f, 0.138f, 0.2f);

    static readonly ParticleSettings pollen = new()
    {
        Loops = true, Rate = 0.2f, Life = 200, Most = 64, Reach = new(300, 170, 0), Velocity = new(0.2f, -0.1f, 0.05f), Size = (0.8f, 1.7f),
        Colors = [new(0.5f, 0.48f, 0.3f, 0), new(0.5f, 0.48f, 0.3f, 1), new(0.5f, 0.48f, 0.3f, 0)], Shines = true,
    };

    /// <summary>Gives back where things stand in the way.</summary>
    public static List<Vector3> place(SceneObject scene)
    {
        var solid = new List<Vector3>();
        var region = Assets.Get(RegionSprites.grassland);
        var paintings = new RegionPaintings(region);
        scene.Add(new Daylight { region = paintings });
        var floor = new SceneObject("Floor", scene);
        floor.Add(new BakedFloor
        {
            Painter = new AreaPainter(new FloorBaker(paintings, GalleryRoom.kindAt)), Areas = (-1, -1, 3, 3), Below = region.Find("below"),
        });
        WallCrests.lay(floor, region, GalleryRoom.kindAt, (0, 0, GalleryRoom.width, GalleryRoom.height));
        new SceneObject("Pollen", scene) { LocalPosition = GalleryRoom.at(12.8f, 8) + new Vector3(0, 0, -30) }
            .Add(new ParticleSystem { Settings = pollen, Layer = SortingLayer.Effect });

        SpriteId[] trees = RegionSprites.trees(region), grasses = RegionSprites.grasses(region);
        foreach (var (x, row, kind) in new[] { (8.1f, 5.7f, 0), (18.6f, 5.4f, 1) }) stand(StandingThings.plant(trees[kind], true), x, row);
        foreach (var (x, row, kind) in new[] { (10.4f, 5.6f, 0), (9.6f, 8.5f, 1), (15.6f, 6.6f, 2), (17.2f, 7.9f, 0), (10.9f, 4.6f, 1), (11.6f, 12.6f, 0),
            (7.3f, 13.7f, 2), (18.1f, 13f, 1), (15.3f, 4.7f, 0), (10.5f, 10.3f, 2), (19.9f, 6.6f, 0), (13.2f, 13.9f, 1), (9.3f, 14.6f, 0) })
            stand(StandingThings.plant(grasses[kind], false), x, row);
        block(StandingThings.stand("Chest", ThingSprites.chests[1], 40), 16.6f, 5.2f);
        foreach (var (x, row) in new[] { (19.3f, 11.1f), (18.3f, 11.5f) }) block(StandingThings.stand("Box", ThingSprites.box, 34), x, row);
        var ore = StandingThings.stand("Ore", RegionSprites.ore(RegionSprites.grassland, 2), 38);
        ore.Add(new Lamp { Radius = 50, Color = crystal });
        block(ore, 6, 9.7f);
        foreach (float x in new[] { 11.4f, 14.6f }) block(StandingThings.torch(RegionSprites.grassland), x, 4.6f);
        return solid;

        void block(SceneObject thing, float x, float row)
        {
            solid.Add(GalleryRoom.at(x, row));
            stand(thing, x, row);
        }

        void stand(SceneObject thing, float x, float row)
        {
            thing.SetParent(scene, false);
            (thing.LocalPosition, thing.LocalEuler, thing.Active) = (GalleryRoom.at(x, row), new(Camera.FieldTilt, 0, 0), true);
        }
    }
}
