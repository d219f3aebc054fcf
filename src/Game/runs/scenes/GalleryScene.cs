namespace app;

/// <summary>One room with everything that a picture is made of, for those who work on it.</summary>
public static class GalleryScene
{
    static readonly ParticleSettings sparks = new()
    {
        Duration = 90, Loops = true, Bursts = [(0, 14)], Life = (18, 30), Most = 32, Velocity = new(0, 0, -1.4f), Scatter = new(0, 0.6f, 1),
        Outward = (0.4f, 2), Gravity = 0.16f, Bounce = 0.4f, Size = 2, Sizes = [1, 1, 0.4f], Colors = [new(1, 0.8f, 0.4f, 1)], Shines = true,
    };

    static readonly ParticleSettings pollen = new()
    {
        Loops = true, Rate = 0.2f, Life = 200, Most = 64, Reach = new(300, 170, 0), Velocity = new(0.2f, -0.1f, 0.05f), Size = (0.8f, 1.7f),
        Colors = [new(0.5f, 0.48f, 0.3f, 0), new(0.5f, 0.48f, 0.3f, 1), new(0.5f, 0.48f, 0.3f, 0)], Shines = true,
    };

    public static SceneObject build()
    {
        var scene = new SceneObject("Gallery");
        var region = Regions.make(new WMData { Biome = BiomeId.Forest });
        scene.Add(new Daylight { region = region.paintings });
        _ = new StageMap(new SceneObject("Field", scene), region, GalleryRoom.map, GalleryRoom.things);
        new SceneObject("Pollen", scene) { LocalPosition = GalleryRoom.at(12.8f, 8) + new Vector3(0, 0, -30) }
            .Add(new ParticleSystem { Settings = pollen, Layer = SortingLayer.Effect });
        var eye = GalleryRoom.at(12.9f, 8.8f) + GameCamera.usualOffset;
        new SceneObject("Camera", scene) { LocalPosition = eye, LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();

        figure(HeroSprites.sheet, 12.6f, 8.9f, "Run", HeroSprites.rig.Name);
        figure(EnemySprites.slime, 14.2f, 8.9f, "Wait", null);
        var sparkling = new SceneObject("Sparks", scene) { LocalPosition = GalleryRoom.at(15.7f, 9) + new Vector3(0, 0, -20) };
        sparkling.Add(new ParticleSystem { Settings = sparks, Layer = SortingLayer.Effect });
        new SceneObject("Comet", scene).Add<Circling>().Object
            .Add(new TrailRenderer { Color = new(0.4f, 0.8f, 1, 1), Shines = true, Life = 30, Width = 8, Layer = SortingLayer.Effect });

        // Dyed, struck, and under a beam of tiles.
        foreach (var part in figure(HeroSprites.sheet, 16.9f, 8.2f, "Wait", HeroSprites.rig.Name))
            if (part.Object.Name is "Hair" or "Eye") part.Hue = 0.6f;
        foreach (var part in figure(HeroSprites.sheet, 18.2f, 9.5f, "Run", HeroSprites.rig.Name))
            if (part.Layer == SortingLayer.Character) part.Flash = new(1, 1, 1, 0.7f);
        var beam = new SceneObject("Beam", scene) { LocalPosition = GalleryRoom.at(15.4f, 10.6f), LocalEuler = new(Camera.FieldTilt, 0, 8) };
        beam.Add(new SpriteRenderer { Sprite = Assets.Get(ShotSprites.thunderBeam[0]), Size = new(120, 32), Tiles = true, Layer = SortingLayer.Effect });
        return scene;

        List<SpriteRenderer> figure(SheetId id, float x, float row, string clip, string? rig)
        {
            var sheet = Assets.Get(id);
            var figure = new SceneObject(id.Name, scene) { LocalPosition = GalleryRoom.at(x, row), LocalEuler = new(Camera.FieldTilt, 0, 0) };
            figure.Add<SortingGroup>();
            StandingThings.addShadow(figure, 32);
            if (rig != null) figure.Build(sheet, rig);
            else figure.Add<SpriteRenderer>();
            figure.Add(new Animator { Clips = sheet.Clips }).Play(clip);
            var parts = new List<SpriteRenderer>();
            figure.GetAllBelow(parts, true);
            return parts;
        }
    }

    sealed class Circling : Component
    {
        protected override void OnUpdate()
        {
            var (sin, cos) = MathF.SinCos(World.Steps * 0.06f);
            Object.Position = GalleryRoom.at(14.5f, 12) + new Vector3(cos * 60, sin * 30, -20);
        }
    }
}
