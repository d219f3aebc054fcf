namespace app;

/// <summary>The hero's first steps. There are none to be taken yet, so the way leads on to the sanctuary.</summary>
public static class TutorialScene
{
    public static SceneObject build()
    {
        var scene = new SceneObject("Tutorial");
        scene.Add<Passage>();
        return scene;
    }

    sealed class Passage : Component
    {
        protected override void OnStart() => SystemManager.current.loadSanctuary();
    }
}
