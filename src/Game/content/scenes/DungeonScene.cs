namespace app;

/// <summary>Every generated floor is played in this scene; the place on the world map and the floor are the system's.</summary>
public static class DungeonScene
{
    /// <summary>Gets a place of the world map ready to be played on one of its floors.</summary>
    public static void enter(WMData place, int floor)
    {
        var system = SystemManager.current;
        system.resetPlayersHP();
        (system.stageData, system.layer) = (place, floor);
        prepare(place);
    }

    /// <summary>Has the region of a place and the drawn rooms at hand.</summary>
    public static void prepare(WMData place)
    {
        var system = SystemManager.current;
        system.tilemapResource = Regions.make(place);
        if (system.dungeon.sets[0] == null) system.dungeon.load(File.OpenRead(Assets.PathOf(LevelDataReader.File)));
    }

    public static SceneObject build()
    {
        var scene = new SceneObject("DungeonTest");
        var field = new SceneObject("Field", scene);
        var place = new SceneObject("Dungeon", field);
        var map = new SceneObject("BaseMap", place).Add<Tilemap>();
        var dungeon = place.Add(new DungeonGenerator { BaseMap = map, rooms = SystemManager.current.dungeon });
        PlayScenes.addManagers(scene, new GameManager
        {
            GameMode = GameMode.Dungeon,
            ObjectParent = field,
            PlayerPrefab = Heroes.hero,
            Dungeon = dungeon,
        });
        PlayScenes.addCamera(scene);
        return scene;
    }
}
