namespace Balance;

/// <summary>What became of many journeys, on the average.</summary>
public static class Report
{
    /// <summary>Further apart a place is boring, or a wall.</summary>
    const int MostLevels = 2;

    public static void Print(string name, List<Journey> journeys)
    {
        Console.WriteLine($"\n{name}: {journeys.Average(one => one.Hours):0.0} hours, {journeys.Average(one => one.Kills):0} enemies, "
            + $"{journeys.Average(one => one.Orbs):0} orbs, {journeys.Average(one => one.Mined):0} times in the mine");
        Console.WriteLine("place             level  hero  weapon  bears  defeats  minutes  hour    gems  earned  materials");
        foreach (var stop in journeys.SelectMany(one => one.Arrivals).GroupBy(arrival => arrival.Place).OrderBy(stop => stop.Average(one => one.Hour)))
        {
            double Mean(Func<Arrival, double> of) => stop.Average(of);
            double level = Mean(one => one.Level);
            Console.WriteLine($"{stop.Key.ID,-19}{stop.Key.Level,4}{level,6:0.0}{Mean(one => one.Weapon),8:0.0}"
                + $"{Mean(one => one.Endurance),7:0.0}{Mean(one => one.Defeats),9:0.0}{Mean(one => one.Minutes),9:0}{Mean(one => one.Hour),6:0.0}"
                + $"{Mean(one => one.Gems),8:0}{Mean(one => one.Earned),8:0}{Mean(one => one.Materials),11:0}"
                + (Math.Abs(level - stop.Key.Level) > MostLevels ? "  !" : ""));
        }
        var bought = journeys.SelectMany(one => one.Bought).GroupBy(one => one.Key, one => one.Value).OrderBy(hours => hours.Average())
            .Select(hours => $"{hours.Key} {hours.Average():0.0}" + (hours.Count() < journeys.Count ? $" ({100 * hours.Count() / journeys.Count} %)" : ""));
        Console.WriteLine($"bought, and at which hour: {string.Join(", ", bought)}");
        var left = Enumerable.Range(0, (int)MaterialId.End).Select(id => (MaterialId)id)
            .Select(id => $"{NameOf(id)} {journeys.Average(one => one.CountOf(id)):0}");
        Console.WriteLine($"materials left: {string.Join(", ", left.Where(text => !text.EndsWith(" 0")))}");
    }

    /// <summary>The first of each class shares its number with the class.</summary>
    static string NameOf(MaterialId id) => id switch
    {
        MaterialId.Base => nameof(MaterialId.Base),
        MaterialId.BaseM => nameof(MaterialId.BaseM),
        MaterialId.BaseH => nameof(MaterialId.BaseH),
        _ => $"{id}",
    };
}
