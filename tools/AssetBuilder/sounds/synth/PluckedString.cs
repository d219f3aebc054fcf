namespace Sounds;

/// <summary>A plucked string: noise on a ring as long as one wave, which loses a little of its highs each time it comes round.</summary>
public sealed class PluckedString
{
    const double Lasting = 0.16; // seconds in which what lies at 2000 Hz falls to a third

    readonly double[] ring;
    readonly double soft, tune;
    double mellow, before, tuned;
    int at;

    /// <summary>Place is where the finger plucks, as a share of the string: near 0 thin and bright, at 0.5 round and hollow.</summary>
    public PluckedString(double hz, double place, Dice dice)
    {
        double loss = 29.2 / (hz * Lasting);
        soft = (Math.Sqrt(1 + 4 * loss) - 1) / (2 * loss);
        // Softening makes the way round longer. What is left of a sample is the tuning's part.
        double way = Clip.Rate / hz - (1 - soft) / soft;
        ring = new double[(int)(way - 0.2)];
        double rest = way - ring.Length;
        tune = (1 - rest) / (1 + rest);
        // The finger draws the string to a corner, and its skin adds a rustle.
        double corner = Math.Max(1, ring.Length * place);
        for (int i = 0; i < ring.Length; i++) ring[i] = Math.Min(i / corner, (ring.Length - i) / (ring.Length - corner)) + 0.5 * dice.Swing();
        double middle = ring.Average();
        for (int i = 0; i < ring.Length; i++) ring[i] = (ring[i] - middle) * 1.6;
    }

    public double Next()
    {
        double heard = ring[at];
        mellow += (heard - mellow) * soft;
        tuned = tune * (mellow - tuned) + before;
        before = mellow;
        ring[at] = tuned;
        if (++at == ring.Length) at = 0;
        return heard;
    }
}
