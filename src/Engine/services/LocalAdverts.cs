namespace Engine;

/// <summary>Without adverts there is a short break instead: the game shows its own screen and the reward is given all the same.</summary>
public sealed class LocalAdverts : IAdverts
{
    /// <summary>The screen to show for a placement; without one the break is over at once.</summary>
    public Func<string, Task<AdvertResult>>? Break { get; set; }

    public bool IsInitialized { get; private set; }
    public bool IsReachable => true;
    public Task<bool> Initialize(string gameId) => Task.FromResult(IsInitialized = true);
    public Task<bool> Load(string placement) => Task.FromResult(IsInitialized);
    public Task<AdvertResult> Show(string placement) => Break?.Invoke(placement) ?? Task.FromResult(AdvertResult.Completed);
}
