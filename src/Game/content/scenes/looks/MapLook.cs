using app.gui;

namespace app;

/// <summary>
/// How the world map looks: the land lies tilted under the night, and only where the lanterns are back it is warm and bright. The chosen place
/// is told about at the left.
/// </summary>
static class MapLook
{
    const float Height = 500, Back = 256, Lens = 49; // shows 512 units from the lower to the upper edge
    const int Chosen = 17;

    static readonly HashSet<int> cleared = [.. Enumerable.Range(0, 16)], open = [Chosen];
    static readonly Vector3 facing = new(MathF.Atan2(Height, Back) * 180 / MathF.PI, 0, 0), flat = new(90, 0, 0);

    public static SceneObject build()
    {
        var scene = new SceneObject("Worldmap");
        scene.Add<AppInput>();
        scene.Add<Dusk>();
        picture(scene, "Ground", WorldMapSprites.ground, WorldMapSprites.groundCorner, flat, SortingLayer.Floor);
        foreach (int id in cleared.Concat(open)) addPlace(scene, id);
        var at = WorldmapPlaces.of(Chosen);
        addMarker(scene, at);
        var eye = at + new Vector3(0, Height, -Back);
        new SceneObject("Camera", scene) { LocalPosition = eye, LocalEuler = facing }.Add(new Camera { FieldOfView = Lens, Rise = Vector3.UnitY,
            Background = Inks.of(0x1c3a6c) });
        var canvas = Widgets.canvas("World");
        canvas.SetParent(scene, false);
        addPanel(canvas, ResourceLoader.getWorldmapData(Chosen));
        canvas.Active = true;
        return scene;
    }

    static SpriteRenderer picture(SceneObject parent, string name, SpriteId sprite, Vector3 at, Vector3 turn, SortingLayer layer) =>
        new SceneObject(name, parent) { LocalPosition = at, LocalEuler = turn }.Add(new SpriteRenderer { Sprite = Assets.Get(sprite), Layer = layer });

    static void addPlace(SceneObject scene, int id)
    {
        var place = ResourceLoader.getWorldmapData(id);
        var at = WorldmapPlaces.of(id);
        var sign = place.isBoss ? WorldMapSprites.lair : place.Biome == BiomeId.RestingPlace ? WorldMapSprites.regions[10]
            : WorldMapSprites.regions[region(place.Biome)];
        var picture = MapLook.picture(scene, place.name, sign, at, facing, SortingLayer.Character);
        if (id == Chosen) picture.Object.LocalScale = new(1.25f, 1.25f, 1);
        if (cleared.Contains(id))
        {
            picture.Object.Add(new Lamp { Radius = 150, Color = new(0.34f, 0.26f, 0.13f), Flickers = true });
            MapLook.picture(scene, "Star", InterfaceSprites.star, at + new Vector3(24, 1, -10), facing, SortingLayer.Effect);
        }
        else
        {
            picture.Object.Add(new Lamp { Radius = 95, Color = new(0.24f, 0.2f, 0.14f) });
            for (int i = 0; i < InterfaceSprites.newLetters.Length; i++)
                MapLook.picture(scene, "New", InterfaceSprites.newLetters[i], at + new Vector3(i * 9 - 9, 30, 38), facing, SortingLayer.Effect);
        }
        if (place.Condition0 >= 0) addRoad(scene, WorldmapPlaces.of(place.Condition0), at);
    }

    static int region(BiomeId biome) => biome switch
    {
        BiomeId.Snow => 1, BiomeId.Cave => 2, BiomeId.Volcano => 3, BiomeId.Wasteland => 4, BiomeId.DeepForest => 5,
        BiomeId.Fort => 6, BiomeId.BattleField => 7, _ => 0,
    };

    static void addRoad(SceneObject scene, Vector3 from, Vector3 to)
    {
        const float free = 34, wide = 12, length = WorldmapPlaces.Road - 2 * free;
        bool isAcross = MathF.Abs(to.X - from.X) > MathF.Abs(to.Z - from.Z);
        var low = Vector3.Min(from, to);
        var at = isAcross ? low + new Vector3(free, 0.5f, wide / 2) : low + new Vector3(-wide / 2, 0.5f, free);
        picture(scene, "Road", WorldMapSprites.road, at, isAcross ? flat : new(90, 0, 90), SortingLayer.Wall).Size = new(length, wide);
        scene.Children[^1].Get<SpriteRenderer>()!.Tiles = true;
    }

    /// <summary>The hero stands on the ring of the chosen place.</summary>
    static void addMarker(SceneObject scene, Vector3 at)
    {
        var ring = picture(scene, "Ring", WorldMapSprites.halo, at + new Vector3(0, 1, -2), facing, SortingLayer.Shadow);
        (ring.Color, ring.Object.LocalScale) = (new(1, 0.85f, 0.4f, 1), new(1.15f, 1.15f, 1));
        ring.Object.Add(new Lamp { Radius = 130, Color = new(0.2f, 0.15f, 0.08f) });
        var figure = new SceneObject("Marker", scene) { LocalPosition = at + new Vector3(-46, 2, -30), LocalEuler = facing };
        figure.Add<SortingGroup>();
        var sheet = Assets.Get(HeroSprites.sheet);
        figure.Build(sheet, HeroSprites.rig.Name);
        var parts = new List<SpriteRenderer>();
        figure.GetAllBelow(parts, true);
        HeroClothes.dress(parts, Samples.hero);
        figure.Add(new Animator { Clips = sheet.Clips }).Play("Wait");
    }

    static void addPanel(SceneObject canvas, WMData place)
    {
        var window = Widgets.window(Widgets.stage(canvas), Grid.topLeft(16, 18, 196, 282), place.name);
        fact(0, SystemText.Level, $"{place.Level}");
        fact(1, SystemText.Floors, $"{place.Depth}");
        Widgets.label(window, TextTable.getSystem(SystemText.FirstReward), Grid.topLeft(16, 72, 100, 14), Inks.Small).Color = Inks.quiet;
        Widgets.picture(window, InterfaceSprites.orb, Grid.topRight(46, 68, 20, 20));
        Widgets.picture(window, ThingSprites.chests[1], Grid.topRight(14, 67, 26, 23));
        Widgets.picture(window, InterfaceSprites.divider, Grid.top(0, 96, 150, 5));
        Widgets.label(window, TextTable.getSystem(SystemText.FoundHere), Grid.topLeft(16, 104, 160, 14), Inks.Small).Color = Inks.quiet;
        var materials = place.materials ?? [];
        for (int i = 0; i < materials.Length; i++)
        {
            Widgets.picture(window, ThingSprites.materials[(int)materials[i]], Grid.topLeft(18, 122 + i * 20, 17, 17));
            Widgets.label(window, TextTable.getMaterialName(materials[i]), Grid.topLeft(42, 123 + i * 20, 140, 15), Inks.Small).Wraps = false;
        }
        Widgets.button(window, TextTable.getSystem(SystemText.Depart), Grid.bottom(0, 46, 168, 34), InterfaceSprites.dodge, 11.5f, 24)
            .Object.Add<ChosenAtFirst>();
        Widgets.button(window, TextTable.getSystem(SystemText.ToSanctuary), Grid.bottom(0, 14, 168, 24), InterfaceSprites.home, Inks.Small, 16);
        Widgets.selectionLight(canvas);

        void fact(int row, SystemText name, string value)
        {
            var well = Widgets.picture(window, InterfaceSprites.well, Grid.topLeft(14 + row * 86, 24, 82, 38)).Object;
            Widgets.label(well, TextTable.getSystem(name), Grid.top(0, 4, 78, 12), Inks.Small, TextAlign.Center).Color = Inks.quiet;
            Widgets.figures(well, value, Grid.bottom(0, 6, 70, 13), TextAlign.Center, InterfaceSprites.largeDigits);
        }
    }

    /// <summary>Where no lantern burns yet it is night.</summary>
    sealed class Dusk : Component
    {
        protected override void OnCreate()
        {
            (World.Lighting.Ambient, World.Lighting.Sun, World.Lighting.Beams) = (new(0.2f, 0.22f, 0.38f), new(0.03f, 0.03f, 0.03f), 0);
        }
    }
}
