/*
 * Takes time from world.Time instead of the machine's clock. CreateTimer only lists a timer;
 * nothing fires until Step goes through the list, calls what is due and then drops what was
 * disposed.
 */
namespace Engine;

/// <summary>Has the timers of streams count the world's own seconds and end inside its step, so that a game played again is the same.</summary>
public sealed class FrameClock(World world) : TimeProvider
{
    static readonly DateTimeOffset start = new(2027, 1, 1, 18, 0, 0, TimeSpan.Zero); // an evening

    readonly List<Timer> timers = [];

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override long GetTimestamp() => Now.Ticks;
    public override DateTimeOffset GetUtcNow() => start + Now;

    TimeSpan Now => TimeSpan.FromSeconds(world.Time);

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, () => callback(state));
        timer.Change(dueTime, period);
        timers.Add(timer);
        return timer;
    }

    internal void Step()
    {
        // The count is taken first, so a timer that a callback creates waits for the next step,
        // even if due at once.
        for (int i = 0, count = timers.Count; i < count; i++) timers[i].Step(Now);
        timers.RemoveAll(static timer => timer.IsOver);
    }

    sealed class Timer(FrameClock clock, Action callback) : ITimer
    {
        TimeSpan? due;
        TimeSpan period;

        public bool IsOver { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            // A negative due time, such as Timeout.InfiniteTimeSpan, leaves the timer asleep until
            // another Change.
            due = dueTime < TimeSpan.Zero ? null : clock.Now + dueTime;
            this.period = period;
            return !IsOver;
        }

        public void Step(TimeSpan now)
        {
            if (IsOver || due == null || now < due) return;
            // Set before the callback, which may call Change itself. Counting from now skips
            // missed periods: with 0.1 s, a step of 0.25 s fires once.
            due = period > TimeSpan.Zero ? now + period : null;
            try { callback(); }
            catch (Exception fault) { Log.Error("Stream", "A timer failed", fault); }
        }

        public void Dispose() => IsOver = true;

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
