using app.gui;

namespace app;

public static class SetupScene
{
    public static SceneObject build()
    {
        var (scene, _) = MenuScenes.make<GUISetup>("Setup", Music.title);
        MenuScenes.addTown(scene);
        return scene;
    }
}
