namespace Balance;

/// <summary>Something on sale at home that would help the hero now.</summary>
/// <param name="Worth">How much it helps for its price. Nobody looks forward to what is below 1.</param>
/// <param name="Share">The most of his purse that he gives for it.</param>
public sealed record Offer(string Name, long Price, Action Take, float Worth = 1, float Share = 1)
{
    public double Rank => Price / Worth;
    public long Needs => (long)Math.Ceiling(Price / Share);
}
