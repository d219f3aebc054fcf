namespace app;

/// <summary>One room with everything that a picture is made of, for those who work on it.</summary>
public static class GalleryScene
{
    static readonly ParticleSettings sparks = new()
    {
        Duration = 90, Loops = true, Bursts = [(0, 14)], Life = (18, 30), Most = 32, Velocity = new(0, 0, -1.4f), Scatter = new(0, 0.6f, 1),
        Outward = (0.4f, 2), Gravity = 0.16f, Bounce = 0.4f, Size = 2, Sizes = [1, 1, 0.4f], Colors = [new(1, 0.8f, 0.4f, 1)], Shines = true,
    };

    public static SceneObject build()
    {
        var scene = new SceneObject("Gallery");
        GalleryFurniture.place(scene);
        var eye = GalleryRoom.at(12.9f, 8.8f) + new Vector3(0, -200, -350);
        new SceneObject("Camera", scene) { LocalPosition = eye, LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();

        figure(HeroSprites.sheet, 12.6f, 8.9f, "Attack", HeroSprites.rig.Name);
        figure(EnemySprites.slime, 9.4f, 9.6f, "Wait", null);
        var sparkling = new SceneObject("Sparks", scene) { LocalPosition = GalleryRoom.at(15.7f, 9) + new Vector3(0, 0, -20) };
        sparkling.Add(new ParticleSystem { Settings = sparks, Layer = SortingLayer.Effect });
        new SceneObject("Comet", scene).Add<Circling>().Object
            .Add(new TrailRenderer { Color = new(0.4f, 0.8f, 1, 1), Shines = true, Life = 30, Width = 8, Layer = SortingLayer.Effect });
        return scene;

        void figure(SheetId id, float x, float row, string clip, string? rig)
        {
            var sheet = Assets.Get(id);
            var figure = new SceneObject(id.Name, scene) { LocalPosition = GalleryRoom.at(x, row), LocalEuler = new(Camera.FieldTilt, 0, 0) };
            figure.Add<SortingGroup>();
            StandingThings.shade(figure, 32);
            if (rig != null) figure.Build(sheet, rig);
            else figure.Add<SpriteRenderer>();
            figure.Add(new Animator { Clips = sheet.Clips }).Play(clip);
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
