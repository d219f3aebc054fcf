namespace app;

/// <summary>The scenes by name. A scene is a template: it builds everything that stands in it at the start.</summary>
public static class Scenes
{
    const int FirstPlace = 2;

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

    /// <summary>Where the game begins: a walk through the first meadow.</summary>
    public static SceneObject first()
    {
        DungeonScene.enter(ResourceLoader.worldmapDictionary[FirstPlace], 1);
        return DungeonScene.build();
    }

    public static IEnumerable<string> names => scenes.Keys;

    public static Template? find(string name) => scenes.GetValueOrDefault(name);
}
