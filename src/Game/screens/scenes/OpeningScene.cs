using app.gui;

namespace app;

/// <summary>Nothing but words and pictures in the dark, and the tune of a light that falls.</summary>
public static class OpeningScene
{
    public static SceneObject build() => MenuScenes.make<GUIOpening>("Opening", Music.defeat).Scene;
}
