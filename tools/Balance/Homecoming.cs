namespace Balance;

/// <summary>What a player finds at home after a run: what he buys there, and what he will be able to buy next.</summary>
/// <param name="After">Where he comes from; none before the first run.</param>
/// <param name="Earned">All gems so far.</param>
public sealed record Homecoming(WMData? After, double Earned, double Keeps, string[] Bought, Offer? Next)
{
    /// <summary>The runs until he can pay for it, if he spends nothing before. Endless if there is nothing to want.</summary>
    public double Runs { get; private set; } = double.PositiveInfinity;

    /// <summary>He fell and has paid for a companion: that is what he wanted.</summary>
    public bool HasHelp { get; set; }

    /// <summary>Nobody knows at home what the next runs will bring, but by now it is known. The last ones go on as they were.</summary>
    public static void CountWaits(List<Homecoming> all)
    {
        double usual = Math.Max(all[^1].Earned - all[all.Count / 2].Earned, 1) / (all.Count - 1 - all.Count / 2);
        for (int i = 0; i < all.Count; i++)
        {
            if (all[i].Next is not { } wish) continue;
            double needed = all[i].Earned + wish.Needs - all[i].Keeps;
            int paid = all.FindIndex(i, home => home.Earned >= needed);
            all[i].Runs = (paid >= 0 ? paid : all.Count - 1 + Math.Ceiling((needed - all[^1].Earned) / usual)) - i;
        }
    }
}
