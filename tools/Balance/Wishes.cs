namespace Balance;

/// <summary>What there is to buy and to want at each homecoming, for whoever sets prices and rewards.</summary>
public static class Wishes
{
    /// <summary>How many runs one waits for the next thing, after the place where that is longest.</summary>
    public static double LongestWait(List<Journey> journeys) => ByPlace(journeys).Max(Wait);

    static IEnumerable<IGrouping<WMData, Homecoming>> ByPlace(List<Journey> journeys) =>
        journeys.SelectMany(one => one.Homecomings).Where(home => home.After != null).GroupBy(home => home.After!);

    static double Wait(IEnumerable<Homecoming> homes) => homes.Where(home => !home.HasHelp).Select(home => home.Runs).DefaultIfEmpty().Average();

    public static void Print(string name, List<Journey> journeys)
    {
        Console.WriteLine($"\n{name}: waits {LongestWait(journeys):0.0} runs for something at the most");
        Console.WriteLine("home from             keeps  buys                              next in sight                      costs  runs");
        foreach (var homes in ByPlace(journeys).OrderBy(homes => homes.Average(home => home.Earned)))
        {
            double Mean(Func<Homecoming, double> of) => homes.Average(of);
            string bought = $"{Mean(home => home.Bought.Length):0.0}: {Most(homes.SelectMany(home => home.Bought))}";
            Console.WriteLine($"{homes.Key.ID,-19}{Mean(home => home.Keeps),8:0}  {bought,-34}{Most(homes.Select(home => home.Next?.Name ?? "nothing")),-30}"
                + $"{Mean(home => home.Next?.Price ?? 0),10:0}{Wait(homes),6:0.0}");
        }
        var left = journeys.SelectMany(one => one.Left).GroupBy(offer => offer.Name, offer => offer.Price).Where(prices => 2 * prices.Count() > journeys.Count)
            .OrderBy(prices => prices.Average()).Select(prices => $"{prices.Key} {prices.Average():0}");
        Console.WriteLine($"left to want in the end: {string.Join(", ", left)}");
    }

    static string Most(IEnumerable<string> names) =>
        string.Join(", ", names.CountBy(name => name).OrderByDescending(name => name.Value).Take(2).Select(name => name.Key));
}
