namespace Engine;

/// <summary>Everything outside of the game. Each service has a stand-in on this machine, so that no feature depends on a distant one.</summary>
public sealed class Services(string folder)
{
    public ServiceSettings Settings { get; } = ServiceSettings.Read(folder);
    public IAdverts Adverts { get; init; } = new LocalAdverts();
    public IGameService Game { get; init; } = new LocalGameService(Path.Combine(folder, "service"));
    public IBackend Backend { get; init; } = new LocalBackend(Path.Combine(folder, "backend"));
    public Web Web { get; } = new();
    public Device Device { get; } = new();

    /// <summary>This machine's. A written run has the world's own, so that each playing is the same.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>The time in seconds since 1970 as the text that a time host sends; from this machine where none is set up.</summary>
    public Task<WebAnswer> ReadClock() => Settings.ClockHost is { } host
        ? Web.Get(host.TrimEnd('/') + "/gettime.php")
        : Task.FromResult(new WebAnswer(Clock.GetUtcNow().ToUnixTimeSeconds().ToString(System.Globalization.CultureInfo.InvariantCulture), null));
}
