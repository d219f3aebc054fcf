namespace Balance;

/// <summary>One way through a place, from its first floor to its end or the hero's.</summary>
public sealed class Run(Habits habits, FloorBook floors, Hero hero, Loot loot, Clock clock, SeededRandom random)
{
    const float ChestSeconds = 6, Campfire = 0.3f;

    public int Kills { get; private set; }

    /// <summary>Whether the hero reaches the end.</summary>
    public bool Try(WMData place, int level, bool isFirst)
    {
        hero.Refill();
        if (place.isBoss) return FightBoss(place, level, isFirst);
        for (int floor = 1; floor < place.Depth - 1; floor++) if (!Explore(place, level, floor)) return false;
        hero.Heal(Campfire);
        return place.isBattle ? FightBoss(place, level + place.Depth / 2, isFirst) : Finish(place, level);
    }

    bool Explore(WMData place, int level, int floor)
    {
        foreach (var room in ChooseWay(floors.Get(place.Biome, floor, random)))
        {
            clock.Pass(habits.Pace);
            bool isCursed = room.Kind is AreaKind.ChallengeElite or AreaKind.ChallengeHorde;
            if (isCursed && (habits.Curiosity == 0 || hero.IsWeak)) continue;
            if ((isCursed || room.Kind == AreaKind.Enemy) && !Fight(Encounter.Of(room, place, level, random), place, floor)) return false;
            for (int i = 0; i < room.Chests; i++) Open(place, level + room.Layer / 2, isCursed ? ChestRarity.challenge : ChestRarity.ofRoom(room.Layer), !isCursed);
            for (int i = 0; i < room.Boxes; i++) loot.OfBox(place, level, room.Layer);
            if (room.Kind == AreaKind.Potion) hero.AddPotion();
            if (room.Kind == AreaKind.Rest) hero.Heal(Campfire);
        }
        return true;
    }

    /// <summary>Two waves guard the last goal and its two chests, or one strong troop.</summary>
    bool Finish(WMData place, int level)
    {
        var room = floors.LastBattle(place);
        for (int wave = 0; wave < (place.IsDungeon ? 1 : 2); wave++) if (!Fight(Encounter.Of(room, place, level, random, wave), place, place.Depth)) return false;
        for (int i = 0; i < 2; i++) Open(place, level + room.Layer / 2, Loot.LastChest(room.Layer), true);
        return true;
    }

    bool FightBoss(WMData place, int level, bool isFirst)
    {
        var rates = EnemyKind.ofBoss((EnemyId)place.BossID);
        int strength = place.isGuess ? place.Level : level;
        if (place.isGuess) rates = rates with { HP = Math.Min(rates.HP, Boss.GuessedLife), Ratio = ParameterMaster.getLevelKills(strength) };
        if (place.BossID == (int)EnemyId.Judarl) rates = rates with { HP = rates.HP * 2 }; // he rises again
        var boss = new Foe((EnemyId)place.BossID, rates, strength, true);
        if (!Fight(place.ID == PlaceId.Dolu ? [boss, boss] : [boss], place, 0)) return false; // Dolu has a friend
        loot.OfBoss(place, level, isFirst);
        return true;
    }

    bool Fight(List<Foe> foes, WMData place, int floor)
    {
        hero.Fight(foes);
        if (hero.HP <= 0) return false;
        foreach (var foe in foes) loot.OfFoe(foe, place, floor);
        Kills += foes.Count;
        return true;
    }

    void Open(WMData place, int level, int chances, bool isSealed)
    {
        clock.Pass(ChestSeconds);
        loot.OfChest(place, level, chances, isSealed);
    }

    /// <summary>The shortest way and as many rooms beside it as curiosity wants. The goal comes last.</summary>
    List<Room> ChooseWay(Room[] rooms)
    {
        var from = new Dictionary<Room, Room?> { [rooms[0]] = null };
        var open = new Queue<Room>([rooms[0]]);
        while (open.TryDequeue(out var room)) foreach (var next in room.Doors) if (from.TryAdd(next, room)) open.Enqueue(next);

        var way = new List<Room>();
        for (var room = rooms.First(room => room.Kind == AreaKind.Goal); room != null; room = from[room]) way.Insert(0, room);
        while (way.Count < (int)(rooms.Length * habits.Curiosity))
        {
            var beside = way.SelectMany(room => room.Doors).Except(way).ToList();
            way.Insert(way.Count - 1, beside[random.Next(0, beside.Count)]);
        }
        return way;
    }
}
