namespace Balance;

/// <summary>One player's way through the world, place by place.</summary>
public sealed class Journey
{
    const int MostTries = 30;
    const float CampSeconds = 180;

    readonly Habits habits;
    readonly FloorBook floors;
    readonly SeededRandom random;
    readonly GameData game = GameData.current = new();
    readonly HashSet<PlaceId> needed, passedBy = [];
    readonly Hero hero;
    readonly Village village;
    readonly Loot loot;
    readonly Clock clock = new();
    float nextMine = 90;
    WMData? lastPlace;

    public List<Arrival> Arrivals { get; } = [];
    public float Hours => clock.Hours;
    public int Mined { get; private set; }
    public int Kills { get; private set; }
    public int Orbs => game.orbs;
    public Dictionary<string, float> Bought => village.Bought;
    public List<Homecoming> Homecomings => village.Homecomings;
    public List<Offer> Left => village.Left;
    public int CountOf(MaterialId id) => game.inventory.getMaterial(id);

    public Journey(Habits habits, FloorBook floors, PlaceId last, int seed)
    {
        (this.habits, this.floors, random, needed) = (habits, floors, new SeededRandom(seed), WayTo(last));
        hero = new Hero(habits, clock, random);
        village = new Village(hero, clock, random);
        loot = new Loot(hero, village, random);
        hero.Dress();
        while (!game.isCleared(last)) Conquer(Next());
        VisitVillage();
        Homecoming.CountWaits(Homecomings);
    }

    /// <summary>The easiest place that can be seen.</summary>
    WMData Next() => WorldmapResource.Data
        .Where(place => place.unlock().isVisible && !game.isCleared(place.ID) && !passedBy.Contains(place.ID)).MinBy(place => place.Level)!;

    void Conquer(WMData place)
    {
        bool isCamp = place.Works.Length == 0 && !place.isBoss;
        if (!needed.Contains(place.ID) && !isCamp && random.NextDouble() >= habits.Extras)
        {
            passedBy.Add(place.ID);
            return;
        }
        game.setVisited(place.ID);
        if (isCamp)
        {
            clock.Pass(CampSeconds);
            game.setCleared(place.ID, true);
            return;
        }
        VisitVillage();
        if (clock.Minutes > nextMine && random.NextDouble() < habits.Extras) Dig();
        var arrival = Arrive(place);
        int defeats = 0;
        while (!Try(place, place.Level, !game.isCleared(place.ID)) && ++defeats < MostTries)
        {
            game.inventory.bag.RemoveAll(item => item.hasFlag(ItemFlag.Sealed));
            VisitVillage();
            hero.HasHelp = Homecomings[^1].HasHelp = village.Hire(place.Level);
        }
        hero.HasHelp = false;
        game.setCleared(place.ID, false);
        Arrivals.Add(arrival with { Defeats = defeats, Minutes = clock.Minutes - arrival.Hour * 60 });
    }

    /// <summary>The mine opens once an hour.</summary>
    void Dig()
    {
        nextMine = clock.Minutes + 60;
        var mine = WorldmapResource.Data.First(place => place.ID == PlaceId.GemMine);
        Try(mine, GameManager.getWorldLevel(), false);
        Mined++;
        VisitVillage();
    }

    void VisitVillage()
    {
        clock.Pass(habits.Rest * 60);
        village.Visit(GameManager.getWorldLevel(), lastPlace);
        if (random.NextDouble() < habits.Breaks) village.OpenChest(GameManager.getWorldLevel());
    }

    bool Try(WMData place, int level, bool isFirst)
    {
        var run = new Run(habits, floors, hero, loot, clock, random);
        bool won = run.Try(place, level, isFirst);
        clock.TakeBreak(); // the way home is one
        lastPlace = place;
        Kills += run.Kills;
        return won;
    }

    Arrival Arrive(WMData place) => new(place, clock.Hours, hero.Level, hero.Weapon.level, hero.Endurance(place.Level), game.money, village.Earned,
        Enumerable.Range(0, (int)MaterialId.End).Sum(id => CountOf((MaterialId)id)));

    static HashSet<PlaceId> WayTo(PlaceId last)
    {
        var way = new HashSet<PlaceId>();
        var open = new Queue<PlaceId>([last]);
        while (open.TryDequeue(out var id))
        {
            if (id == PlaceId.None || !way.Add(id)) continue;
            var place = WorldmapResource.Data.First(place => place.ID == id);
            foreach (var before in new[] { place.Condition0, place.Condition1, place.Condition2 }) open.Enqueue(before);
        }
        return way;
    }
}
