namespace Engine;

/// <summary>
/// Plays one clip at a time into the mixer. Everything may be changed while it plays and is heard from the next block on.
/// Stopping or starting anew lets the old sound glide out, so that it never clicks.
/// </summary>
public sealed class Voice(Mixer mixer, AudioGroup group)
{
    Playback playing, fading;
    int fadeBlocks;
    long start;

    /// <summary>What the next start plays.</summary>
    public AudioClip? Clip { get; set; }
    public float Volume { get; set => field = value > 0 ? value : 0; } = 1;
    public float Pitch { get; set => field = value > 0 ? Math.Min(value, 8) : 0; } = 1;
    public bool Loop { get; set; }
    /// <summary>Smaller is more important. The mixer plays every voice; callers with few voices choose by this which one to take over.</summary>
    public int Priority { get; set; } = 128;

    /// <summary>From the start, also a scheduled one, until the clip has ended.</summary>
    public bool IsPlaying => playing.Clip != null;

    public void Play() => mixer.Start(this, null);

    /// <summary>
    /// Starts at a moment of the mixer's clock. Once that has passed, what would have been heard by now is left out: two voices that were
    /// given their moments together stay together. Choose moments a little ahead, and nothing is lost.
    /// </summary>
    public void PlayAt(double time) => mixer.Start(this, (long)Math.Round(time * Mixer.Rate));

    public void Stop(double fadeSeconds = 0) => mixer.Stop(this, fadeSeconds);

    internal void Begin(long at)
    {
        End(0);
        if (Clip is { Length: > 0 }) playing = new Playback(Clip);
        start = at;
    }

    internal void End(double fadeSeconds)
    {
        if (playing.IsHeard) (fading, fadeBlocks) = (playing, 1 + (int)(fadeSeconds * Mixer.Rate / Mixer.Block));
        playing = default;
    }

    /// <summary>Adds the block that begins at a moment of the clock; false when nothing is left to be heard.</summary>
    internal bool AddTo(Span<float> block, long clock)
    {
        if (fading.Clip != null && (!fading.Fade(block, Pitch, Loop, fadeBlocks) || --fadeBlocks == 0)) fading = default;
        if (IsPlaying && start < clock + Mixer.Block)
        {
            if (!playing.IsHeard && start < clock) playing.Skip((clock - start) * (double)Pitch, Loop);
            var rest = block[(2 * (int)Math.Max(0, start - clock))..];
            if (!playing.AddTo(rest, Pitch, Loop, Volume * group.Gain)) playing = default;
        }
        return IsPlaying || fading.Clip != null;
    }
}
