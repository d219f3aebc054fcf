namespace app;

/// <summary>Black, and mostly gone before anybody sees it.</summary>
public static class LoadingScene
{
    public static SceneObject build()
    {
        var scene = new SceneObject("Loading");
        scene.Add<LoadingManager>();
        return scene;
    }
}
