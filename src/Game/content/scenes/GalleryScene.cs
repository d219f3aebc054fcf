namespace app;

/// <summary>One room with everything that a picture is made of, for those who work on it.</summary>
public static class GalleryScene
{
    static readonly string[] map =
    [
        "############,,############",
        "############,,############",
        "############,,############",
        "############,,############",
        "######......,,.....#######",
        "######......,,......######",
        "#####.......,,,......#####",
        "#####..##...,,,...##.#####",
        "#####......,,,,......#####",
        "#####......,,,,......#####",
        "#####.ooooo.,,,,,....#####",
        "#####.=====..,,,,...######",
        "######.oooo...,,,...######",
        "######.........,,..#######",
        "#######.....#..,,.########",
        "###############,,#########",
        "###############,,#########",
        "###############,,#########",
    ];

    public static SceneObject build()
    {
        var scene = new SceneObject("Gallery");
        var region = new RegionPaintings(Assets.Get(RegionSprites.grassland));
        new SceneObject("Floor", scene).Add(new BakedFloor { Painter = new AreaPainter(new FloorBaker(region, kindAt)), Areas = (0, 0, 2, 2) });
        scene.Add(new Daylight { region = region });
        new SceneObject("Camera", scene) { LocalPosition = new(408, 295 - 200, -350), LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();

        figure(HeroSprites.sheet, 403, 291, "Attack", HeroSprites.rig.Name);
        figure(EnemySprites.slime, 301, 269, "Wait", null);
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

    static FloorKind kindAt(int x, int y)
    {
        int row = map.Length - 1 - y;
        return row < 0 || row >= map.Length || x < 0 || x >= map[row].Length ? FloorKind.Wall : map[row][x] switch
        {
            '#' => FloorKind.Wall, ',' => FloorKind.Way, 'o' => FloorKind.Pit, '=' => FloorKind.Bridge, _ => FloorKind.Field,
        };
    }

    /// <summary>Gives the scene its region's light.</summary>
    sealed class Daylight : Component
    {
        public required RegionPaintings region;

        protected override void OnCreate() => (World.Lighting.Ambient, World.Lighting.Sun) = (colour(region.ambient), colour(region.sun));

        static Vector3 colour(uint rgba) => new Vector3(rgba & 255, rgba >> 8 & 255, rgba >> 16 & 255) / 255;
    }
}
