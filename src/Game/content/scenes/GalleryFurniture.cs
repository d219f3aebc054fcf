namespace app;

/// <summary>The gallery's room as it stands: its light, its floor and the things on it.</summary>
static class GalleryFurniture
{
    static readonly Vector3 fire = new(0.24f, 0.144f, 0.072f), crystal = new(0.072f, 0.138f, 0.2f);

    static readonly ParticleSettings
        pollen = new()
        {
            Loops = true, Rate = 0.2f, Life = 200, Most = 64, Reach = new(300, 170, 0), Velocity = new(0.2f, -0.1f, 0.05f), Size = (0.8f, 1.7f),
            Colors = [new(0.5f, 0.48f, 0.3f, 0), new(0.5f, 0.48f, 0.3f, 1), new(0.5f, 0.48f, 0.3f, 0)], Shines = true,
        },
        embers = new()
        {
            Loops = true, Rate = 0.12f, Life = 50, Most = 16, Reach = new(6, 0, 0), Velocity = new(0, 0, -0.7f), Scatter = new(0.2f, 0, 0), Size = 1.6f,
            Sizes = [1, 1, 0], Colors = [new(1, 0.6f, 0.2f, 1)], Shines = true,
        };

    /// <summary>Gives back where things stand in the way.</summary>
    public static List<Vector3> place(SceneObject scene)
    {
        var solid = new List<Vector3>();
        var region = Assets.Get(RegionSprites.grassland);
        var paintings = new RegionPaintings(region);
        scene.Add(new Daylight { region = paintings });
        new SceneObject("Floor", scene)
            .Add(new BakedFloor { Painter = new AreaPainter(new FloorBaker(paintings, GalleryRoom.kindAt)), Areas = (-1, -1, 3, 3) });
        new SceneObject("Pollen", scene) { LocalPosition = GalleryRoom.at(12.8f, 8) + new Vector3(0, 0, -30) }
            .Add(new ParticleSystem { Settings = pollen, Layer = SortingLayer.Effect });

        foreach (var (x, row, kind) in new[] { (8.1f, 5.7f, 0), (18.6f, 5.4f, 1) })
        {
            var tree = stand(region.Find($"tree{kind}_SW"), x, row, 60);
            tree.Sway = 1.6f;
            tree.Object.Add<SpriteTransparency>();
        }
        foreach (var (x, row, kind) in new[] { (10.4f, 5.6f, 0), (9.6f, 8.5f, 1), (15.6f, 6.6f, 2), (17.2f, 7.9f, 0), (10.9f, 4.6f, 1), (11.6f, 12.6f, 0),
            (7.3f, 13.7f, 2), (18.1f, 13f, 1), (15.3f, 4.7f, 0), (10.5f, 10.3f, 2), (19.9f, 6.6f, 0), (13.2f, 13.9f, 1), (9.3f, 14.6f, 0) })
            stand(region.Find($"grass{kind}_SW"), x, row, 0).Sway = 1.4f;
        block(Assets.Get(ThingSprites.chests[1]), 16.6f, 5.2f, 40);
        block(region.Find("box"), 19.3f, 11.1f, 34);
        block(region.Find("box"), 18.3f, 11.5f, 34);
        block(region.Find("ore2"), 6, 9.7f, 38).Object.Add(new Lamp { Radius = 50, Color = crystal });
        foreach (float x in new[] { 11.4f, 14.6f })
        {
            var torch = block(Assets.Get(ThingSprites.torch), x, 4.6f, 24).Object;
            torch.Add(new Lamp { Radius = 95, Color = fire, Flickers = true });
            var flame = new SceneObject("Flame", torch) { LocalPosition = new(0, 33, 0) };
            flame.Add(new SpriteRenderer());
            flame.Add(new Animator { Clips = Assets.Get(new SheetId(EffectSprites.flame.Sheet)).Clips }).Play(EffectSprites.flame.Name);
            new SceneObject("Embers", torch) { LocalPosition = new(0, 46, 0) }.Add(new ParticleSystem { Settings = embers });
        }
        return solid;

        SpriteRenderer block(Sprite sprite, float x, float row, float shadow)
        {
            solid.Add(GalleryRoom.at(x, row));
            return stand(sprite, x, row, shadow);
        }

        SpriteRenderer stand(Sprite sprite, float x, float row, float shadow)
        {
            var thing = new SceneObject(sprite.Name, scene) { LocalPosition = GalleryRoom.at(x, row), LocalEuler = new(Camera.FieldTilt, 0, 0) };
            if (shadow > 0) shade(thing, shadow);
            return thing.Add(new SpriteRenderer { Sprite = sprite });
        }
    }

    /// <summary>A soft spot on the floor, so wide.</summary>
    public static void shade(SceneObject thing, float width) =>
        new SceneObject("shadow", thing) { LocalEuler = new(-Camera.FieldTilt, 0, 0), LocalScale = new(width / 128, width / 128, 1) }
            .Add(new SpriteRenderer { Sprite = Assets.Get(ThingSprites.shadow), Layer = SortingLayer.Shadow, Color = new(0.086f, 0.07f, 0.235f, 0.6f) });
}
