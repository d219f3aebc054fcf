using System.Runtime.Intrinsics;

namespace app;

/// <summary>Circles that are asked eight at a time which of them touch another one: so hundreds cost next to nothing, and their order is kept.</summary>
sealed class CircleRow
{
    static readonly int lanes = Vector256<float>.Count;

    float[] x = new float[64], y = new float[64], radii = new float[64];

    public int count { get; private set; }

    public void clear() => count = 0;

    public void add(Vector2 centre, float radius)
    {
        if (count + lanes >= x.Length)
        {
            Array.Resize(ref x, x.Length * 2);
            Array.Resize(ref y, y.Length * 2);
            Array.Resize(ref radii, radii.Length * 2);
        }
        (x[count], y[count], radii[count]) = (centre.X, centre.Y, radius);
        count++;
    }

    public void move(int i, Vector2 centre) => (x[i], y[i]) = (centre.X, centre.Y);

    /// <summary>The first circle from this one on that touches, or -1.</summary>
    public int next(int from, Vector2 centre, float radius)
    {
        Vector256<float> centreX = Vector256.Create(centre.X), centreY = Vector256.Create(centre.Y), reach = Vector256.Create(radius);
        for (int i = from; i < count; i += lanes)
        {
            var dx = Vector256.Create(x, i) - centreX;
            var dy = Vector256.Create(y, i) - centreY;
            var distance = Vector256.Create(radii, i) + reach;
            uint touching = Vector256.LessThanOrEqual(dx * dx + dy * dy, distance * distance).ExtractMostSignificantBits();
            if (touching == 0) continue;
            int found = i + BitOperations.TrailingZeroCount(touching);
            return found < count ? found : -1;
        }
        return -1;
    }
}
