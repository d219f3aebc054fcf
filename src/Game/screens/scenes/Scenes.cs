using app.gui;

namespace app;

/// <summary>The scenes by name. A scene is a template: it builds everything that stands in it at the start.</summary>
public sealed class Scenes : IScenes
{
    static readonly SortedDictionary<string, Template> scenes = new(StringComparer.Ordinal)
    {
        ["BattleFieldBoss"] = TheWinch.build,
        ["CaveBoss"] = EchoLarder.build,
        ["DungeonTest"] = DungeonScene.build,
        ["FatalError"] = FatalErrorScene.build,
        ["FortBoss"] = InnerGate.build,
        ["FortBoss2"] = WrongGate.build,
        ["Loading"] = LoadingScene.build,
        ["GlasslandBoss"] = ZoldHill.build,
        ["MineBoss"] = ChandelierHall.build,
        ["SnowBoss"] = MillwheelLake.build,
        ["Loginsignin"] = AccountScenes.buildLogin, ["LogOut"] = AccountScenes.buildLogOut,
        ["Worldmap"] = WorldmapScene.build,
        ["Setup"] = SetupScene.build,
        ["SlimeGenerator"] = SlimeMeadow.build,
        ["Title"] = TitleScene.build,
        ["MysticForestBoss"] = MothsBower.build,
        ["Opening"] = OpeningScene.build,
        ["Sanctuary"] = Sanctuary.build,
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

    Template? IScenes.find(string name) => find(name);
    void IScenes.closeAll() => GUIScreen.closeAll();
}
