using System.Globalization;

namespace Sounds;

/// <summary>A value that moves: points of equal distance in time, "800>2600>500"; tones may be names, "c5>g5".</summary>
public sealed class Curve(string text)
{
    readonly double[] points = Array.ConvertAll(text.Split('>'), Number);

    public double At(double u)
    {
        if (points.Length == 1) return points[0];
        double x = u * (points.Length - 1);
        int i = Math.Min((int)x, points.Length - 2);
        double a = points[i], b = points[i + 1];
        return a > 0 && b > 0 ? a * Math.Pow(b / a, x - i) : a + (b - a) * (x - i);
    }

    public static double Number(string text) =>
        char.IsLetter(text[0]) ? Tone.Hz(Tone.Parse(text, 4)) : double.Parse(text, CultureInfo.InvariantCulture);
}
