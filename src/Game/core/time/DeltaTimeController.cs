namespace app.manager;

/// <summary>
/// How fast time runs for each channel, in frames of a sixtieth of a second: hit-stop and slow motion slow only some of the world. Also drives the
/// tweens, whose durations are frames of the Global channel. Scenes without one run at full speed.
/// </summary>
[Runs(Phase.Time)]
public sealed class DeltaTimeController : Singleton<DeltaTimeController>
{
    readonly TimeChannel[] channels = [new(), new(), new(), new()];

    public static float global => getDeltaTime(DeltaChannel.Global);
    public static float player => getDeltaTime(DeltaChannel.Player);
    public static float enemy => getDeltaTime(DeltaChannel.Enemy);

    public static float getDeltaTime(DeltaChannel channel) =>
        Instance is { } time ? time.channels[(int)channel].delta : World.Current.DeltaFrames;

    public static float getDeltaRate(DeltaChannel channel) => Instance?.channels[(int)channel].rate ?? 1;

    /// <summary>The rate at which a channel's animations and effects play: like its time, never above the world's.</summary>
    public static float getPlayRate(DeltaChannel channel) =>
        channel < DeltaChannel.Player ? getDeltaRate(channel) : Math.Min(getDeltaRate(channel), getDeltaRate(DeltaChannel.Game));

    /// <summary>Sets a rate for so many real frames; the last call counts.</summary>
    public static void setDeltaTime(DeltaChannel channel, float rate, float duration)
    {
        if (Instance is { } time) (time.channels[(int)channel].rate, time.channels[(int)channel].remaining) = (rate, duration);
    }

    protected override void OnUpdate()
    {
        if (Instance != this) return;
        World.Tweens.Scale = channels[(int)DeltaChannel.Global].rate * World.FramesASecond;
        float frames = World.DeltaFrames;
        foreach (var channel in channels)
        {
            if (channel.remaining > 0) channel.remaining -= frames;
            else channel.rate = 1;
            channel.delta = frames * channel.rate;
        }
        float game = channels[(int)DeltaChannel.Game].delta;
        limit(DeltaChannel.Player);
        limit(DeltaChannel.Enemy);

        void limit(DeltaChannel channel) => channels[(int)channel].delta = Math.Min(channels[(int)channel].delta, game);
    }

    protected override void OnDestroy()
    {
        if (Instance == null) World.Tweens.Scale = World.FramesASecond;
        base.OnDestroy();
    }
}
