namespace Engine;

/// <summary>Sound that can be played: stereo samples, left and right in turn.</summary>
public sealed class AudioClip(short[] samples)
{
    public int Length => samples.Length / 2;
    public double Seconds => (double)Length / Mixer.Rate;
    internal ReadOnlySpan<short> Samples => samples;
}
