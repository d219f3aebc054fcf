using app.gui;

namespace app;

/// <summary>Black, and mostly gone before anybody sees it. Where a machine is slow, its one picture stays: so it says why.</summary>
public static class LoadingScene
{
    public static SceneObject build()
    {
        var scene = Widgets.canvas("Loading");
        var label = Widgets.label(scene, "", Grid.bottomRight(16, 6, 80, 14), Inks.Small);
        (label.Wraps, label.Color) = (false, Inks.quiet);
        scene.Add(new LoadingManager { Loading = label });
        return scene;
    }
}
