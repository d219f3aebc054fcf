namespace app;

/// <summary>What every scene needs in which the hero walks.</summary>
public static class PlayScenes
{
    public static void addManagers(SceneObject scene, GameManager game)
    {
        scene.Add<DeltaTimeController>();
        scene.Add<AppInput>();
        scene.Add<SEManager>();
        scene.Add<BgmManager>();
        scene.Add<CollisionSystem>();
        scene.Add<TerrainManager>();
        scene.Add<EnemyManager>();
        scene.Add(new GUIManager { NumberPrefab = PooledTemplates.number });
        scene.Add(game);
    }

    /// <summary>A stage that is drawn by hand.</summary>
    public static SceneObject handMade(string name, GameMode mode, BiomeId biome, string[] map, Dictionary<char, Template> things)
    {
        var scene = new SceneObject(name);
        var field = new SceneObject("Field", scene);
        var region = Regions.make(new WMData { Biome = biome });
        var stage = new StageMap(field, region, map, things);
        addManagers(scene, new GameManager
        {
            GameMode = mode,
            ObjectParent = field,
            PlayerPrefab = Heroes.hero,
            StartPosition = stage.entrance,
            CustomStage = stage.stage,
            StageSprites = [new ColorController(stage.stage.picture.renderer)],
            currentColor = region.LightingDef,
        });
        addCamera(scene);
        return scene;
    }

    public static void addCamera(SceneObject scene)
    {
        var camera = new SceneObject("Camera", scene) { LocalEuler = new(Camera.FieldTilt, 0, 0) };
        camera.Add<Camera>();
        camera.Add<GameCamera>();
        camera.Add<Filter>();
    }
}
