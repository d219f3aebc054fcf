namespace app;

/// <summary>What every scene needs in which the hero walks.</summary>
public static class PlayScenes
{
    public static void addManagers(SceneObject scene, GameManager game, MusicId[]? music = null)
    {
        scene.Add<DeltaTimeController>();
        scene.Add<TouchEventHandler>();
        scene.Add<AppInput>();
        scene.Add<SEManager>();
        scene.Add(music == null ? new BgmManager() : new BgmManager { Audio = music, IsHushed = true });
        scene.Add<CollisionSystem>();
        scene.Add<TerrainManager>();
        scene.Add<EnemyManager>();
        scene.Add<InteractableManager>();
        scene.Add(new GUIManager { NumberPrefab = PooledTemplates.number });
        scene.Add(game);
    }

    /// <summary>
    /// A stage that is drawn by hand, in its region's light or one of its own. The camera stays where there is something to see; an arena brings
    /// the one that frames it.
    /// </summary>
    public static SceneObject handMade(string name, GameMode mode, BiomeId biome, string[] map, Dictionary<char, Template> things,
        ColorDef? light = null, GameCamera? eye = null, MusicId[]? music = null)
    {
        var scene = new SceneObject(name);
        var field = new SceneObject("Field", scene);
        var region = Regions.make(new WMData { Biome = biome });
        var stage = new StageMap(field, region, map, things);
        if (mode == GameMode.Boss) KeeperStages.closeBehind(stage.stage.tile, stage.entrance);
        var game = new GameManager
        {
            GameMode = mode,
            ObjectParent = field,
            PlayerPrefab = Heroes.hero,
            StartPosition = stage.entrance,
            StageSprites = [new ColorController(stage.stage.picture.renderer)],
            currentColor = Regions.wrongHourOf(GameManager.stageData) ?? light ?? region.LightingDef,
        };
        game.setCustomStage(stage.stage);
        addManagers(scene, game, music);
        if (mode != GameMode.Boss) scene.Get<BgmManager>()!.setBGM(region.BGM);
        var camera = addCamera(scene, eye);
        if (eye == null) limitCamera(camera, stage.sight.from, stage.sight.to);
        return scene;
    }

    public static GameCamera addCamera(SceneObject scene, GameCamera? eye = null)
    {
        var camera = new SceneObject("Camera", scene) { LocalEuler = new(Camera.FieldTilt, 0, 0) };
        camera.Add<Camera>();
        eye = camera.Add(eye ?? new GameCamera());
        eye.VfxClocktime = Air.heldTime(camera);
        camera.Add<Filter>();
        return eye;
    }

    /// <summary>Keeps the edges of the picture within a place; one that is smaller than the picture lies in its middle.</summary>
    static void limitCamera(GameCamera camera, Vector3 from, Vector3 to)
    {
        camera.IsFixed = true;
        (camera.Xmin, camera.Xmax) = within(from.X + GameCamera.Beside, to.X - GameCamera.Beside);
        float lowest = from.Y - SceneObjectUtil.CellSize / 2; // whoever stands on the last row is seen with his feet
        (camera.Ymin, camera.Ymax) = within(lowest + GameCamera.Below + camera.Offset.Y, to.Y - GameCamera.Above + camera.Offset.Y);

        static (float, float) within(float least, float most) => least <= most ? (least, most) : ((least + most) / 2, (least + most) / 2);
    }
}
