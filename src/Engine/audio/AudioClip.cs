namespace Engine;

/// <summary>Sound that can be played: stereo samples, left and right in turn. All but the beginning may be read only when that is heard.</summary>
public sealed class AudioClip(short[] samples, Action? readRest = null)
{
    Action? rest = readRest;

    public int Length => samples.Length / 2;
    public double Seconds => (double)Length / Mixer.Rate;

    internal ReadOnlySpan<short> Samples
    {
        get
        {
            if (rest != null) Interlocked.Exchange(ref rest, null)?.Invoke();
            return samples;
        }
    }
}
