/*
 * Finds a scene's template by name, among those listed here and those of `Scenes`.
 */
namespace app;

/// <summary>The scenes of the game, and those that only serve whoever works on it.</summary>
public static class TrialScenes
{
    /// <summary>
    /// Holds delegates, so nothing is built until one is called. Ordinal keys make case count:
    /// "duel" doesn't find "Duel".
    /// </summary>
    static readonly SortedDictionary<string, Template> scenes = new(StringComparer.Ordinal)
    {
        ["Altars"] = AltarsScene.build,
        ["Controls"] = ControlsScene.build,
        ["Duel"] = DuelScene.build,
        ["Empty"] = () => new SceneObject("Empty"),
        ["FullBag"] = FullBag.build,
        ["Gallery"] = GalleryScene.build,
        ["LookFaces"] = FacesLook.build,
        ["Moves"] = MovesScene.build,
        ["People"] = PeopleScene.build,
        ["Practice"] = PracticeScene.build,
        ["Region"] = RegionScene.build,
        ["Signs"] = SignsScene.build,
        ["Scenery"] = SceneryScene.build,
        ["Ways"] = WaysScene.build,
        ["Workshop"] = WorkshopScene.build,
        ["SanctuaryLate"] = Sanctuary.buildLate,
    };

    /// <summary>
    /// Doubles aren't removed: a name in both lists would appear twice.
    /// </summary>
    public static IEnumerable<string> names => Scenes.names.Concat(scenes.Keys).Order(StringComparer.Ordinal);

    /// <summary>
    /// The table here wins over `Scenes` when both know a name.
    /// </summary>
    public static Template? find(string name) => scenes.GetValueOrDefault(name) ?? Scenes.find(name);
}
