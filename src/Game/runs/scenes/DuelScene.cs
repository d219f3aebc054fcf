namespace app;

/// <summary>The gallery's room with the hero and two slimes in it: the smallest scene that can be played.</summary>
public static class DuelScene
{
    public static SceneObject build()
    {
        var scene = PlayScenes.handMade("Duel", GameMode.Default, BiomeId.Forest, GalleryRoom.map, GalleryRoom.things);
        foreach (var (column, row) in new[] { (16.5f, 8f), (9f, 13.5f) })
        {
            var slime = Slimes.slime();
            slime.SetParent(scene.Find("Field"));
            (slime.LocalPosition, slime.Active) = (GalleryRoom.at(column, row), true);
        }
        return scene;
    }
}
