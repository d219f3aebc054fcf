namespace app;

/// <summary>Ends a change of scenes: behind the black it frees what was left and gets ready what comes.</summary>
public sealed class LoadingManager : Component
{
    protected override void OnStart()
    {
        var system = SystemManager.current;
        system.onAreaChange();
        system.changeStageAssets();
        if (system is { loadMode: SceneLoadMode.Initialize, saves: not null }) system.loadGameData();
        else if (system.loadMode == SceneLoadMode.Tutorial) system.setGameData4Tutorial();
        GC.Collect(); // in the dark nobody sees how long that takes; in a fight somebody would
        if (system.scenes is not { } scenes) return;
        if (scenes.find(system.nextScene) is { } scene) World.Load(scene);
        else
        {
            Log.Error("Scene", $"There is no scene '{system.nextScene}'.");
            World.Load(scenes.find("Sanctuary")!);
        }
    }
}
