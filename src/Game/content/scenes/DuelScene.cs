namespace app;

/// <summary>The gallery's room with the hero and two slimes in it: the smallest scene that can be played.</summary>
public static class DuelScene
{
    public static SceneObject build()
    {
        var scene = new SceneObject("Duel");
        var field = new SceneObject("Field", scene);
        PlayScenes.addManagers(scene, new GameManager
        {
            ObjectParent = field,
            PlayerPrefab = Heroes.hero,
            StartPosition = GalleryRoom.at(13, 9),
        });
        scene.Add(new RoomGround { solid = GalleryFurniture.place(scene) });
        PlayScenes.addCamera(scene);
        foreach (var (column, row) in new[] { (16.5f, 8f), (9f, 13.5f) })
        {
            var slime = Slimes.slime();
            slime.SetParent(field);
            (slime.LocalPosition, slime.Active) = (GalleryRoom.at(column, row), true);
        }
        return scene;
    }
}
