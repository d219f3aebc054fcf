namespace Balance;

/// <summary>How often each kind is met, for whoever writes a roster.</summary>
public static class Census
{
    const int Walks = 40;

    public static void Print(FloorBook floors)
    {
        var random = new SeededRandom(1);
        foreach (var place in WorldmapResource.Data.Where(place => place.Works.Length > 0))
        {
            var rooms = (from walk in Enumerable.Range(0, Walks)
                         from floor in Enumerable.Range(1, place.Depth - 2)
                         from room in floors.Get(place.Biome, floor, random)
                         where room.Kind == AreaKind.Enemy && room.Foes.Length > 0
                         select Encounter.Of(room, place, 1, random)).ToList();
            var all = rooms.SelectMany(foes => foes).ToList();
            var kinds = all.CountBy(foe => foe.Kind).OrderByDescending(kind => kind.Value).Select(kind => $"{kind.Key} {100 * kind.Value / all.Count} %");
            double mixed = rooms.Average(foes => foes.DistinctBy(foe => foe.Kind).Count()), worth = all.Sum(foe => foe.Rates.Ratio) / 2.0 / rooms.Count;
            Console.WriteLine($"{place.ID}: {(double)all.Count / rooms.Count:0.0} a room, of {mixed:0.0} kinds, worth {worth:0.0}: "
                + string.Join(", ", kinds));
        }
    }
}
