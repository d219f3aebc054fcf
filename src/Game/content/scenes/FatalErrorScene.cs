using app.gui;

namespace app;

public static class FatalErrorScene
{
    public static SceneObject build()
    {
        var scene = Widgets.canvas("FatalError");
        var panel = Widgets.panel(scene, Rect.Fill(40));
        scene.Add(new GUIFatalError { FatalError = Widgets.label(panel, "", Rect.Fill(16)) });
        return scene;
    }
}
