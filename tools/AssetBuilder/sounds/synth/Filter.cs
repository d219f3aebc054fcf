namespace Sounds;

/// <summary>A filter of 12 dB an octave that stays calm while its cutoff moves.</summary>
public struct Filter
{
    double k, a1, a2, a3, one, two;

    public void Set(double hz, double q)
    {
        double g = Math.Tan(Math.PI * Math.Clamp(hz, 10, Clip.Rate * 0.45) / Clip.Rate);
        k = 1 / q; a1 = 1 / (1 + g * (g + k)); a2 = g * a1; a3 = g * a2;
    }

    public double Low(double x) { Run(x, out _, out double low); return low; }
    public double Band(double x) { Run(x, out double band, out _); return band * k; }
    public double High(double x) { Run(x, out double band, out double low); return x - k * band - low; }

    void Run(double x, out double band, out double low)
    {
        double v = x - two;
        band = a1 * one + a2 * v;
        low = two + a2 * one + a3 * v;
        one = 2 * band - one;
        two = 2 * low - two;
    }
}
