namespace app;

/// <summary>Waits for the progress and opens the first screen. What can't be read has asked for its own.</summary>
public sealed class InitializeGame : Component
{
    protected override void OnUpdate()
    {
        if (SystemManager.Instance is not { isLoadCompleted: true, state: not GameDataLoadResult.Error } system) return;
        Log.Info("Scene", $">>Initilize{system.state}");
        if (system.state == GameDataLoadResult.Success && AdvertisementManager.Instance is { } adverts) adverts.Enabled = true;
        World.Load(system.scenes!.find(system.state == GameDataLoadResult.Success ? "Title" : "Setup")!);
    }
}
