namespace Engine;

/// <summary>
/// Everything outside of the game. Each service has a stand-in on this machine, so that no feature depends on a distant one. A written run gives the
/// world's own clock: its services answer in the step in which they are asked, so that each playing is the same.
/// </summary>
public sealed class Services(string folder, TimeProvider? steps = null)
{
    public ServiceSettings Settings { get; } = ServiceSettings.Read(folder);
    public IAdverts Adverts { get; init; } = new LocalAdverts();
    public IGameService Game { get; init; } = new LocalGameService(Path.Combine(folder, "service"), steps != null);
    public IBackend Backend { get; init; } = new LocalBackend(Path.Combine(folder, "backend"), steps != null);
    public Web Web { get; } = new();
    public Device Device { get; } = new();

    public TimeProvider Clock { get; init; } = steps ?? TimeProvider.System;

    /// <summary>The time in seconds since 1970 as the text that a time host sends; from this machine where none is set up.</summary>
    public Task<WebAnswer> ReadClock() => Settings.ClockHost is { } host
        ? Web.Get(host.TrimEnd('/') + "/gettime.php")
        : Task.FromResult(new WebAnswer(Clock.GetUtcNow().ToUnixTimeSeconds().ToString(System.Globalization.CultureInfo.InvariantCulture), null));
}
