using app.gui;

namespace app;

public static class TitleScene
{
    public static SceneObject build()
    {
        var (scene, _) = MenuScenes.make<GUITitle>("Title", Music.title);
        MenuScenes.addTown(scene);
        return scene;
    }
}
