namespace app;

/// <summary>Shows what the picture is made of, for those who work on it.</summary>
public static class GalleryScene
{
    public static SceneObject build()
    {
        var scene = new SceneObject("Gallery");
        new SceneObject("Camera", scene) { LocalPosition = new(0, -200, -350), LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();
        for (int i = 0; i < 3; i++) figure(HeroSprites.sheet, i * 60 - 60, 0, i switch { 0 => "Wait", 1 => "Run", _ => "Attack" }, HeroSprites.rig.Name);
        figure(EnemySprites.slime, 20, -50, "Wait", null);
        return scene;

        void figure(SheetId id, float x, float y, string clip, string? rig)
        {
            var sheet = Assets.Get(id);
            var figure = new SceneObject(id.Name, scene) { LocalPosition = new(x, y, 0), LocalEuler = new(Camera.FieldTilt, 0, 0) };
            figure.Add<SortingGroup>();
            if (rig != null) figure.Build(sheet, rig);
            else figure.Add<SpriteRenderer>();
            figure.Add(new Animator { Clips = sheet.Clips }).Play(clip);
        }
    }
}
