namespace app;

/// <summary>The gallery's room with the hero and two slimes in it: the smallest scene that can be played.</summary>
public static class DuelScene
{
    public static SceneObject build()
    {
        var scene = new SceneObject("Duel");
        var field = new SceneObject("Field", scene);
        var camera = new SceneObject("Camera", scene) { LocalEuler = new(Camera.FieldTilt, 0, 0) };
        var hero = Heroes.hero();

        scene.Add<DeltaTimeController>();
        scene.Add<AppInput>();
        scene.Add<SEManager>();
        scene.Add<BgmManager>();
        scene.Add<CollisionSystem>();
        scene.Add<TerrainManager>();
        scene.Add<EnemyManager>();
        scene.Add(new GUIManager { NumberPrefab = PooledTemplates.number });
        var game = scene.Add(new GameManager
        {
            ObjectParent = field,
            PooledObjects = new() { templates = PooledTemplates.all() },
            SpriteAnimations = PooledTemplates.hits(),
        });
        scene.Add(new RoomGround { solid = GalleryFurniture.place(scene) });
        scene.Add<Start>();

        camera.Add<Camera>();
        game.gameCamera = camera.Add<GameCamera>();
        game.players[0] = hero.Get<Player>();

        place(hero, 13, 9);
        place(Slimes.slime(), 16.5f, 8);
        place(Slimes.slime(), 9, 13.5f);
        return scene;

        void place(SceneObject thing, float column, float row)
        {
            thing.SetParent(field);
            thing.LocalPosition = GalleryRoom.at(column, row);
            thing.Active = true;
        }
    }

    sealed class Start : Component
    {
        protected override void OnStart()
        {
            var game = GameManager.Instance!;
            game.primaryPlayer!.initializeHP(ParameterMaster.getHPForLevel(1));
            game.gameCamera!.reset(game.primaryPlayer);
        }
    }
}
