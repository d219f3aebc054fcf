namespace app;

/// <summary>The scenes by name. A scene is a template: it builds everything that stands in it at the start.</summary>
public static class Scenes
{
    static readonly SortedDictionary<string, Template> scenes = new(StringComparer.Ordinal)
    {
        ["Controls"] = ControlsScene.build,
        ["Duel"] = DuelScene.build,
        ["DungeonTest"] = DungeonScene.build,
        ["Empty"] = () => new SceneObject("Empty"),
        ["FatalError"] = FatalErrorScene.build,
        ["Gallery"] = GalleryScene.build,
        ["GlasslandBoss"] = ZoldHill.build,
        ["UQ_Forest"] = BreathersGreen.build,
    };

    public static IEnumerable<string> names => scenes.Keys;

    public static Template? find(string name) => scenes.GetValueOrDefault(name);
}
