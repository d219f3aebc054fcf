namespace Sounds;

/// <summary>Loudness as the ear weighs it, and what brings a clip to its level.</summary>
public static class Loudness
{
    public const double Peak = 0.885; // -1 dB, with a hair of room for what lies between the samples

    /// <summary>Mean squares of the weighted signal in steps of 0.1 s.</summary>
    public static double[] Energy(Clip clip)
    {
        var steps = new double[clip.Length / 4800 + 1];
        foreach (float[] channel in new[] { clip.Left, clip.Right })
        {
            double a1 = 0, a2 = 0, b1 = 0, b2 = 0;
            for (int i = 0; i < channel.Length; i++)
            {
                // The two filters of ITU-R BS.1770 at 48 kHz.
                double a = channel[i] + 1.69065929318241 * a1 - 0.73248077421585 * a2;
                double x = 1.53512485958697 * a - 2.69169618940638 * a1 + 1.19839281085285 * a2;
                (a2, a1) = (a1, a);
                double b = x + 1.99004745483398 * b1 - 0.99007225036621 * b2;
                x = b - 2 * b1 + b2;
                (b2, b1) = (b1, b);
                steps[i / 4800] += x * x / 4800;
            }
        }
        return steps;
    }

    public static double Lufs(double energy) => -0.691 + 10 * Math.Log10(energy + 1e-12);

    /// <summary>Loudness of the whole; silence and near silence don't count.</summary>
    public static double Whole(Clip clip)
    {
        double[] steps = Energy(clip);
        var windows = Enumerable.Range(0, Math.Max(1, steps.Length - 3)).Select(i => steps.AsSpan(i, Math.Min(4, steps.Length)).ToArray().Average());
        double[] blocks = [.. windows.Where(e => Lufs(e) > -70)];
        if (blocks.Length == 0) return -100;
        double gate = blocks.Average() * 0.1;
        return Lufs(blocks.Where(e => e >= gate).Average());
    }

    /// <summary>Loudness of the loudest 0.2 s: what counts for a short sound.</summary>
    public static double Loudest(Clip clip)
    {
        double[] steps = Energy(clip);
        return Lufs(Enumerable.Range(0, steps.Length).Max(i => steps[i] + (i + 1 < steps.Length ? steps[i + 1] : 0)) / 2);
    }

    /// <summary>Power in the octaves around 63, 125 ... 8000 Hz, in dB below the whole.</summary>
    public static string Octaves(Clip clip)
    {
        var filters = new Filter[8];
        var power = new double[8];
        double whole = 1e-12;
        for (int i = 0; i < 8; i++) filters[i].Set(63 << i, 1.4);
        for (int i = 0; i < clip.Length; i++)
        {
            double x = clip.Left[i] + clip.Right[i];
            whole += x * x;
            for (int f = 0; f < 8; f++) { double b = filters[f].Band(x); power[f] += b * b; }
        }
        return string.Join(' ', power.Select(p => $"{10 * Math.Log10(p / whole + 1e-9),4:0}"));
    }

    /// <summary>How much the step from one clip to the next stands out from the steps around it: below 4 nobody hears a click.</summary>
    public static double Seam(Clip before, Clip after)
    {
        var near = before.Cut((before.Length - 500, before.Length)).Left.Concat(after.Cut((0, 500)).Left).ToArray();
        double[] steps = [.. Enumerable.Range(2, near.Length - 2).Select(i => Math.Abs(near[i] - 2 * near[i - 1] + near[i - 2]))];
        return Math.Max(steps[498], steps[499]) / Math.Sqrt(steps.Average(s => s * s));
    }

    /// <summary>Applies a gain in dB, holds peaks below the limit, and cuts rumble and DC.</summary>
    public static void Set(Clip clip, double gain)
    {
        gain = Math.Pow(10, gain / 20);
        double lowLeft = 0, lowRight = 0;
        var hold = new float[clip.Length];
        for (int i = 0; i < clip.Length; i++)
        {
            double left = clip.Left[i] * gain, right = clip.Right[i] * gain;
            lowLeft += (left - lowLeft) * 0.0026; lowRight += (right - lowRight) * 0.0026; // 20 Hz
            clip.Left[i] = (float)(left - lowLeft); clip.Right[i] = (float)(right - lowRight);
            hold[i] = (float)Math.Min(1, Peak / Math.Max(1e-9, Math.Max(Math.Abs(clip.Left[i]), Math.Abs(clip.Right[i]))));
        }
        // The limiter knows the future: it opens slowly after a peak and closes gently before it.
        for (int i = 1; i < hold.Length; i++) hold[i] = Math.Min(hold[i], hold[i - 1] + (1 - hold[i - 1]) * 0.0003f);
        for (int i = hold.Length - 2; i >= 0; i--) hold[i] = Math.Min(hold[i], hold[i + 1] + (1 - hold[i + 1]) * 0.01f);
        for (int i = 0; i < hold.Length; i++) (clip.Left[i], clip.Right[i]) = (clip.Left[i] * hold[i], clip.Right[i] * hold[i]);
    }
}
