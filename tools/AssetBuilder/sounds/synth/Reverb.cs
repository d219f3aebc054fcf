namespace Sounds;

/// <summary>A small hall: four short smears, then eight echoes that feed one another and lose their highs.</summary>
public static class Reverb
{
    static readonly int[] Smears = [113, 229, 587, 1031], Echoes = [2137, 2539, 2969, 3433, 3907, 4423, 4951, 5501];

    /// <summary>The hall's answer to a clip. Seconds is the time in which it falls by 60 dB.</summary>
    public static Clip Answer(Clip dry, double seconds)
    {
        var wet = new Clip(dry.Length + (int)(seconds * Clip.Rate));
        var smears = Array.ConvertAll(Smears, n => new double[n]);
        var echoes = Array.ConvertAll(Echoes, n => new double[n]);
        double[] keep = Array.ConvertAll(Echoes, n => Math.Pow(10, -3.0 * n / Clip.Rate / seconds)), dull = new double[8], heard = new double[8];
        double rumble = 0;
        var smeared = new int[Smears.Length]; // places in the rings: a remainder for each would take most of the time
        var echoed = new int[Echoes.Length];
        const int late = 720; // 15 ms, so that the source stays near
        for (int i = late; i < wet.Length; i++)
        {
            double left = i - late < dry.Length ? dry.Left[i - late] : 0, right = i - late < dry.Length ? dry.Right[i - late] : 0;
            double x = (left + right) * 0.5, side = (left - right) * 0.5;
            rumble += (x - rumble) * 0.02; // about 150 Hz: the bass stays dry
            x -= rumble;
            for (int s = 0; s < smears.Length; s++)
            {
                ref double held = ref smears[s][smeared[s]];
                if (++smeared[s] == Smears[s]) smeared[s] = 0;
                double old = held;
                held = x + old * 0.6;
                x = old - held * 0.6;
            }
            double sum = 0;
            for (int e = 0; e < 8; e++)
            {
                dull[e] += (echoes[e][echoed[e]] * keep[e] - dull[e]) * 0.55;
                sum += heard[e] = dull[e];
            }
            for (int e = 0; e < 8; e++)
            {
                echoes[e][echoed[e]] = heard[e] - sum * 0.25 + x + (e % 2 == 0 ? side : -side);
                if (++echoed[e] == Echoes[e]) echoed[e] = 0;
            }
            wet.Left[i] = (float)((heard[0] + heard[2] - heard[4] + heard[6]) * 0.55);
            wet.Right[i] = (float)((heard[1] - heard[3] + heard[5] + heard[7]) * 0.55);
        }
        return wet;
    }
}
