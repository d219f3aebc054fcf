namespace Balance;

/// <summary>An enemy in a fight.</summary>
public sealed record Foe(EnemyId Kind, EnemyKind Rates, int Level, bool IsBoss = false)
{
    public int HP => Math.Max((int)(Rates.HP * ParameterMaster.getEnemyPower(Level)), 1);
}

/// <summary>Whom a room sends, dealt out as the floors do it.</summary>
public static class Encounter
{
    const int Budget = 6, EliteBudget = 10, HordeBudget = 2, HordeSize = 10, TroopBudget = 100, EliteLevels = 3;

    public static List<Foe> Of(Room room, WMData place, int level, SeededRandom random, int wave = 0)
    {
        bool isElite = room.Kind == AreaKind.ChallengeElite, isHorde = room.Kind == AreaKind.ChallengeHorde, isTroop = room.Kind == AreaKind.Boss;
        var tier = room.Layer + 1 < place.Depth / 2 ? EnemyLayer.Sharrow : EnemyLayer.Deep;
        int spent = 0, used = 0;
        var foes = new List<Foe>();
        for (int i = 0; i < (isHorde ? HordeSize : room.Foes.Length); i++)
        {
            int budget = isTroop ? TroopBudget : isHorde ? HordeBudget : (isElite ? EliteBudget : Budget) + room.Layer + (wave > 0 ? wave : -spent);
            var wish = room.Foes[i % room.Foes.Length];
            if (isTroop || wave > 0) wish &= CharacterFlags.Fixed;
            var fitting = EnemyContainer.collectCandidates(place.Works, wish, budget, used, tier);
            int kind = fitting[random.Next(0, fitting.Count)];
            int bonus = room.Layer / 2 + (room.Layer % 2 == 1 && !RandomUtil.chance(random, 0.5f) ? 1 : 0);
            var foe = new Foe(place.Works[kind].Enemy, EnemyKind.of(place.Works[kind].Enemy), level + bonus + (isElite ? EliteLevels : 0));
            foes.Add(foe);
            spent += foe.Rates.Ratio;
            if (foe.Rates.Flags.HasFlag(CharacterFlags.Single)) used |= 1 << kind;
        }
        return foes;
    }
}
