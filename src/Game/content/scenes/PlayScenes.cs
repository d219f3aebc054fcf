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

    public static void addCamera(SceneObject scene)
    {
        var camera = new SceneObject("Camera", scene) { LocalEuler = new(Camera.FieldTilt, 0, 0) };
        camera.Add<Camera>();
        camera.Add<GameCamera>();
        camera.Add<Filter>();
    }
}
