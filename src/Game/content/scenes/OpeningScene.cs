using app.gui;

namespace app;

/// <summary>Nothing but words in the dark.</summary>
public static class OpeningScene
{
    public static SceneObject build() => MenuScenes.make<GUIOpening>("Opening", null).Scene;
}
