namespace app;

/// <summary>Every generated floor is played in this scene; the place on the world map and the floor are the system's.</summary>
public static class DungeonScene
{
    public static SceneObject build()
    {
        var scene = new SceneObject("DungeonTest");
        var field = new SceneObject("Field", scene);
        var map = new SceneObject("BaseMap", field).Add<Tilemap>();
        var dungeon = new DungeonGenerator { BaseMap = map, rooms = SystemManager.current.dungeon };
        PlayScenes.addManagers(scene, new GameManager
        {
            GameMode = GameMode.Dungeon,
            ObjectParent = field,
            PooledObjects = new() { templates = PooledTemplates.all() },
            SpriteAnimations = PooledTemplates.hits(),
            PlayerPrefab = Heroes.hero,
            Dungeon = dungeon,
        });
        scene.Add(dungeon);
        PlayScenes.addCamera(scene);
        return scene;
    }
}
