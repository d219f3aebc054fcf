using app.gui;

namespace app;

public static class FatalErrorScene
{
    public static SceneObject build()
    {
        var scene = new SceneObject("FatalError");
        var canvas = Widgets.canvas("Window");
        canvas.SetParent(scene, false);
        canvas.Active = true;
        Widgets.picture(canvas, TitleSprites.town, Grid.bottom(0, 0, 1280, 480)).Color = new(0.35f, 0.35f, 0.5f, 1);
        var window = Widgets.window(Widgets.stage(canvas), Grid.middle(0, 0, 460, 188));
        var details = Widgets.label(window, "", Grid.top(0, 116, 420, 58), Inks.Small);
        (details.Color, details.IsPlain) = (Inks.quiet, true);
        Widgets.picture(window, InterfaceSprites.divider, Grid.top(0, 106, 150, 5));
        scene.Add(new GUIFatalError { Advice = Widgets.label(window, "", Grid.top(0, 18, 420, 86)), FatalError = details });
        GUIFade.add(scene, AutoFadeMode.FadeIn);
        return scene;
    }
}
