/// <summary>An enemy in a fight.</summary>
public sealed record Foe(EnemyId Kind, EnemyKind Rates, int Level, bool IsBoss = false)
{
    public int HP => Math.Max((int)(Rates.HP * ParameterMaster.getEnemyPower(Level)), 1);
}

/// <summary>Whom a room sends, dealt out as the floors do it.</summary>
public static class Encounter
{
    const int Budget = 6, EliteBudget = 10, HordeBudget = 2, HordeSize = 10, EliteLevels = 3;

    public static List<Foe> Of(Room room, WMData place, int level, SeededRandom random, int wave = 0)
    {
        bool isElite = room.Kind == AreaKind.ChallengeElite, isHorde = room.Kind == AreaKind.ChallengeHorde;
        var tier = room.Layer + 1 < place.Depth / 2 ? EnemyLayer.Sharrow : EnemyLayer.Deep;
        int spent = 0, used = 0;
        var foes = new List<Foe>();
        for (int i = 0; i < (isHorde ? HordeSize : room.Foes.Length); i++)
        {
            int budget = isHorde ? HordeBudget : (isElite ? EliteBudget : Budget) + room.Layer + (wave > 0 ? wave : -spent);
            int kind = Pick(place.Works, room.Foes[i % room.Foes.Length], budget, used, tier, random);
            int bonus = room.Layer / 2 + (room.Layer % 2 == 1 && !RandomUtil.chance(random, 0.5f) ? 1 : 0);
            var foe = new Foe(place.Works[kind].Enemy, RatesOf(place.Works, kind), level + bonus + (isElite ? EliteLevels : 0));
            foes.Add(foe);
            spent += foe.Rates.Ratio;
            if (foe.Rates.Flags.HasFlag(CharacterFlags.Single)) used |= 1 << kind;
        }
        return foes;
    }

    static EnemyKind RatesOf(EnemyWork[] works, int i) => EnemyKind.of(works[i].Enemy);

    static int Pick(EnemyWork[] works, CharacterFlags wanted, int budget, int used, EnemyLayer tier, SeededRandom random)
    {
        var fitting = Enumerable.Range(0, works.Length).Where(Fits).ToList();
        var wish = wanted & ~CharacterFlags.Fixed;
        var best = wish == 0 ? fitting : [.. fitting.Where(i => (RatesOf(works, i).Flags & wish) != 0)];
        if (best.Count == 0) best = fitting;
        return best.Count > 0 ? best[random.Next(0, best.Count)] : Enumerable.Range(0, works.Length).MinBy(i => RatesOf(works, i).Ratio);

        bool Fits(int i) =>
            !(wanted & RatesOf(works, i).Flags).HasFlag(CharacterFlags.Fixed) && (used >> i & 1) == 0 && RatesOf(works, i).Ratio <= budget
            && (works[i].Layer == EnemyLayer.None || works[i].Layer == tier);
    }
}
