using app.gui;

namespace app;

/// <summary>The land lies tilted under the night, and only where the lanterns are back it is warm and bright.</summary>
public static class WorldmapScene
{
    const float Lens = 49; // shows 512 units from the lower to the upper edge
    const float MusicRises = 120;

    static readonly Vector3 facing = new(MathF.Atan2(GUIWorld.CameraHeight, -GUIWorld.CameraDepthOffset) * 180 / MathF.PI, 0, 0), flat = new(90, 0, 0);

    public static SceneObject build()
    {
        var (scene, world) = MenuScenes.make<GUIWorld>("Worldmap", Music.worldMap, MusicRises);
        scene.Add<Dusk>();
        picture(scene, "Ground", WorldMapSprites.ground, WorldMapSprites.groundCorner, flat, SortingLayer.Floor);
        world.Nodes = [.. WorldmapPlaces.shown.Select(place => addPlace(scene, place))];
        world.Roads = (from, to) => createRoad(scene, from, to);
        world.Marker = addMarker(scene);
        world.Camera = new SceneObject("Camera", scene) { LocalEuler = facing };
        world.Camera.Add(new Camera { FieldOfView = Lens, Rise = Vector3.UnitY, Background = openSea });
        return scene;
    }

    /// <summary>Where the painted land ends, the sea goes on.</summary>
    static Vector4 openSea => Inks.of(Convert.ToUInt32(Assets.Get(WorldMapSprites.land).Values.GetValueOrDefault("sea", "#000000")[1..], 16));

    static SpriteRenderer picture(SceneObject parent, string name, SpriteId sprite, Vector3 at, Vector3 turn, SortingLayer layer) =>
        new SceneObject(name, parent) { LocalPosition = at, LocalEuler = turn }.Add(new SpriteRenderer { Sprite = Assets.Get(sprite), Layer = layer });

    static GUIWorldmapNode addPlace(SceneObject scene, WMData place)
    {
        var made = new SceneObject($"Place{place.ID}", scene) { LocalPosition = WorldmapPlaces.of(place), LocalEuler = facing };
        var sign = picture(made, "Sign", WorldMapSprites.of(place), default, default, SortingLayer.Character);
        sign.Object.LocalScale = new(1.3f, 1.3f, 1);
        var ring = picture(made, "Ring", WorldMapSprites.halo, new(0, 1, 2), default, SortingLayer.Shadow);
        (ring.Color, ring.Object.LocalScale) = (new(1, 0.85f, 0.4f, 0), new(1.15f, 1.15f, 1));
        bool isLit = GameData.current.isCleared(place.ID);
        var light = made.Add(isLit ? new Lamp { Radius = 150, Color = new(0.34f, 0.26f, 0.13f), Flickers = true }
            : new Lamp { Radius = 95, Color = new(0.24f, 0.2f, 0.14f) });
        var letters = new SceneObject("New", made) { LocalPosition = new(0, 50, -4), LocalScale = new(1.5f, 1.5f, 1) };
        for (int i = 0; i < InterfaceSprites.newLetters.Length; i++)
            picture(letters, "Letter", InterfaceSprites.newLetters[i], new(i * 9 - 9, 0, 0), default, SortingLayer.Effect);
        return made.Add(new GUIWorldmapNode
        {
            ID = place.ID, ChildSprites = [ring], Light = light, GONew = letters,
            Star = picture(made, "Star", InterfaceSprites.star, new(26, 2, -4), default, SortingLayer.Effect).Object,
        });
    }

    static void createRoad(SceneObject scene, Vector3 from, Vector3 to)
    {
        const float free = 34, wide = 12, length = WorldmapPlaces.Road - 2 * free;
        bool isAcross = MathF.Abs(to.X - from.X) > MathF.Abs(to.Z - from.Z);
        var low = Vector3.Min(from, to);
        var at = isAcross ? low + new Vector3(free, 0.5f, wide / 2) : low + new Vector3(-wide / 2, 0.5f, free);
        var road = picture(scene, "Road", WorldMapSprites.road, at, isAcross ? flat : new(90, 0, 90), SortingLayer.Wall);
        (road.Size, road.Tiles) = (new(length, wide), true);
    }

    static SceneObject addMarker(SceneObject scene)
    {
        var figure = new SceneObject("Marker", scene) { LocalEuler = facing };
        figure.Add<SortingGroup>();
        var sheet = Assets.Get(HeroSprites.sheet);
        figure.Build(sheet, HeroSprites.rig.Name);
        var parts = new List<SpriteRenderer>();
        figure.GetAllBelow(parts, true);
        HeroClothes.dress(parts, GameData.current.inventory.hero);
        figure.Add(new Animator { Clips = sheet.Clips }).Play("Wait");
        return figure;
    }

    /// <summary>Where no lantern burns yet it is night.</summary>
    sealed class Dusk : Component
    {
        protected override void OnCreate() =>
            (World.Lighting.Ambient, World.Lighting.Sun, World.Lighting.Beams) = (new(0.2f, 0.22f, 0.38f), new(0.03f, 0.03f, 0.03f), 0);
    }
}
