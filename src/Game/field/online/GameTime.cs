using System.Globalization;

namespace app.manager;

/// <summary>
/// The clock for whatever waits for real hours. It asks a host for the time, or this machine where none is set up, goes on by itself, and asks again
/// after every rest.
/// </summary>
public sealed class GameTime : Singleton<GameTime>
{
    const float RetrySeconds = 15;

    // Of the year 9999. What grows is ripe some time later, and that must not wrap around.
    const long LastSecond = 253402300799;

    float retryTimer;
    double syncedAt;
    long syncedServerTime;

    /// <summary>Seconds since 1970.</summary>
    public long currentTime { get; private set; }

    /// <summary>The time is known.</summary>
    public bool bGetTime { get; private set; }

    /// <summary>The clock, once it can tell the time.</summary>
    public static GameTime? known => Instance is { bGetTime: true } clock ? clock : null;

    protected override void OnCreate()
    {
        base.OnCreate();
        World.Resumed += askAgain;
        request();
    }

    protected override void OnUpdate()
    {
        if (bGetTime) currentTime = GameData.current.timeAt(syncedServerTime + (long)(World.Time - syncedAt));
        else if ((retryTimer -= World.Delta) <= 0) request();
    }

    protected override void OnDestroy()
    {
        World.Resumed -= askAgain;
        base.OnDestroy();
    }

    void askAgain() => (bGetTime, retryTimer) = (false, 0);

    void request()
    {
        retryTimer = RetrySeconds;
        Run(async () =>
        {
            if (await GetTimestamp() is not { } now) return;
            (bGetTime, syncedAt, syncedServerTime) = (true, World.Time, now);
            currentTime = GameData.current.timeAt(now);
        });
    }

    /// <summary>The host's time when its answer arrives, half a round trip after it was sent.</summary>
    async Task<long?> GetTimestamp()
    {
        long start = TimeProvider.System.GetTimestamp();
        var answer = await World.Services.ReadClock();
        long trip = (long)TimeProvider.System.GetElapsedTime(start).TotalSeconds;
        return answer.IsGood && read(answer.Text) is { } time ? time + trip / 2 : null;
    }

    /// <summary>Null if it isn't a time that a clock can show.</summary>
    public static long? read(string? answer) =>
        long.TryParse(answer, NumberStyles.AllowLeadingSign | NumberStyles.AllowTrailingWhite, CultureInfo.InvariantCulture, out long time)
            && time is >= 0 and <= LastSecond ? time : null;
}
