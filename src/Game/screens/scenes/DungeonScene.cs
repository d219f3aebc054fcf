namespace app;

/// <summary>Every generated floor is played in this scene; the place on the world map and the floor are the system's.</summary>
public static class DungeonScene
{
    /// <summary>Gets a place of the world map ready to be played on one of its floors.</summary>
    public static void enter(WMData place, int floor)
    {
        var system = SystemManager.current;
        system.resetPlayersHP();
        GameData.current.currentNodeId = place.ID;
        (system.stageData, system.layer, system.tilemap) = (place, floor, Regions.make(place));
        system.dungeon.prepare();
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
