namespace app;

/// <summary>Ends a change of scenes: behind the black it frees what was left and gets ready what comes.</summary>
public sealed class LoadingManager : Component
{
    const float DotFrames = 30;

    /// <summary>The same in every language.</summary>
    static readonly string[] texts = ["Now Loading.", "Now Loading..", "Now Loading..."];

    float dotTimer;
    int dotCount;

    public required Label Loading { get; init; }

    protected override void OnCreate() => Loading.Text = texts[0];

    protected override void OnStart()
    {
        var system = SystemManager.current;
        system.onAreaChange();
        if (!system.loadStageAssets())
        {
            system.loadSanctuary(); // there is always a way home
            return;
        }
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

    /// <summary>The dots move for as long as nothing else comes.</summary>
    protected override void OnUpdate()
    {
        dotTimer += DeltaTimeController.global;
        if (dotTimer < DotFrames) return;
        dotTimer -= DotFrames;
        dotCount = (dotCount + 1) % texts.Length;
        Loading.Text = texts[dotCount];
    }
}
