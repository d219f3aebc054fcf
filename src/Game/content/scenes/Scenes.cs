namespace app;

/// <summary>The scenes by name. A scene is a template: it builds everything that stands in it at the start.</summary>
public static class Scenes
{
    static readonly SortedDictionary<string, Template> scenes = new(StringComparer.Ordinal)
    {
        ["BattleFieldBoss"] = TheWinch.build,
        ["CaveBoss"] = EchoLarder.build,
        ["Controls"] = ControlsScene.build,
        ["Duel"] = DuelScene.build,
        ["DungeonTest"] = DungeonScene.build,
        ["Empty"] = () => new SceneObject("Empty"),
        ["FatalError"] = FatalErrorScene.build,
        ["FortBoss"] = InnerGate.build,
        ["FortBoss2"] = WrongGate.build,
        ["FullBag"] = FullBag.build,
        ["Gallery"] = GalleryScene.build,
        ["Loading"] = LoadingScene.build,
        ["GlasslandBoss"] = ZoldHill.build,
        ["MineBoss"] = ChandelierHall.build,
        ["SnowBoss"] = MillwheelLake.build,
        ["LookFaces"] = FacesLook.build,
        ["Loginsignin"] = AccountScenes.buildLogin, ["LogOut"] = AccountScenes.buildLogOut,
        ["Worldmap"] = WorldmapScene.build,
        ["Setup"] = SetupScene.build,
        ["Signs"] = SignsScene.build,
        ["Scenery"] = SceneryScene.build,
        ["SlimeGenerator"] = SlimeMeadow.build,
        ["Title"] = TitleScene.build,
        ["MysticForestBoss"] = MothsBower.build,
        ["Opening"] = OpeningScene.build,
        ["People"] = PeopleScene.build,
        ["Practice"] = PracticeScene.build,
        ["Sanctuary"] = Sanctuary.build,
        ["SanctuaryLate"] = Sanctuary.buildLate,
        ["Tutorial"] = TutorialScene.build,
        ["UQ_Forest"] = BreathersGreen.build,
        ["VolcanoBoss"] = KettlesMouth.build,
        ["WastelandBoss"] = LooseStringPlain.build,
    };

    static Scenes()
    {
        foreach (var place in Waystations.all) scenes.Add($"UQ_{place}", Waystations.of(place));
    }

    public static IEnumerable<string> names => scenes.Keys;

    public static Template? find(string name) => scenes.GetValueOrDefault(name);
}
