namespace Engine;

/// <summary>How far a clip has been played, and how loud it last was.</summary>
struct Playback(AudioClip clip)
{
    const float Scale = 1 / 32768f;

    public readonly AudioClip? Clip = clip;
    double at;
    float loud;

    public bool IsHeard { get; private set; }

    public void Skip(double samples, bool loop) => at = loop ? samples % Clip!.Length : samples;

    /// <summary>Adds what comes next on the way to silence, a number of blocks away.</summary>
    public bool Fade(Span<float> block, float pitch, bool loop, int blocks) => AddTo(block, pitch, loop, loud / Scale * (blocks - 1) / blocks);

    /// <summary>Adds what comes next, gliding from the last loudness to the given one; false once the clip has ended.</summary>
    public bool AddTo(Span<float> block, float pitch, bool loop, float volume)
    {
        if (!IsHeard) (loud, IsHeard) = (volume * Scale, true);
        var samples = Clip!.Samples;
        int length = Clip.Length;
        float slope = (volume * Scale - loud) / (block.Length / 2);
        var (now, gain) = (at, loud); // fields would be written back after every sample
        for (int i = 0; i + 1 < block.Length; i += 2, now += pitch, gain += slope)
        {
            if (now >= length)
            {
                if (!loop) break;
                now %= length;
            }
            int whole = (int)now, sample = whole * 2;
            float part = (float)(now - whole);
            if (part == 0)
            {
                block[i] += samples[sample] * gain;
                block[i + 1] += samples[sample + 1] * gain;
            }
            else
            {
                int before = WrapOrClamp(whole - 1, length, loop), next = WrapOrClamp(whole + 1, length, loop), last = WrapOrClamp(whole + 2, length, loop);
                block[i] += Interpolate(samples[before], samples[sample], samples[next], samples[last], part) * gain;
                block[i + 1] += Interpolate(samples[before + 1], samples[sample + 1], samples[next + 1], samples[last + 1], part) * gain;
            }
        }
        (at, loud) = (now, gain);
        return loop || at < length;
    }

    static int WrapOrClamp(int sample, int length, bool loop) =>
        2 * ((uint)sample < (uint)length ? sample : loop ? (sample + length) % length : Math.Clamp(sample, 0, length - 1));

    // The smooth curve through four neighbours, read between the middle two.
    static float Interpolate(float a, float b, float c, float d, float t)
    {
        float slope = (c - a) * 0.5f, end = (d - b) * 0.5f, bend = b - c;
        return ((2 * bend + slope + end) * t - 3 * bend - 2 * slope - end) * t * t + slope * t + b;
    }
}
