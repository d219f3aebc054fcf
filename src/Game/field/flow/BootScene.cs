namespace app;

/// <summary>Black, for as long as the records are read.</summary>
public static class BootScene
{
    public static SceneObject build()
    {
        var scene = new SceneObject("Boot");
        scene.Add<InitializeGame>();
        return scene;
    }
}
