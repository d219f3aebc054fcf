namespace Engine;

/// <summary>Shows a message of somebody else's in return for a reward. All answers come on the frame loop.</summary>
public interface IAdverts
{
    bool IsInitialized { get; }

    /// <summary>Could show something now, as far as the machine knows.</summary>
    bool IsReachable { get; }
    Task<bool> Initialize(string gameId);
    Task<bool> Load(string placement);
    Task<AdvertResult> Show(string placement);
}
