namespace app;

/// <summary>What waits in the rooms of a floor.</summary>
public sealed partial class DungeonGenerator
{
    /// <summary>From the far end of the walk back to the start: fights before the goal, then fights, treasure and rest by turns.</summary>
    void chooseKinds(List<AreaCell> cells, int left, int bottom)
    {
        int enemyMax = floor + 3, treasureMax = floor / 2 + (RandomUtil.chance(random, 0.25f) ? 2 : 1), enemies = 0, treasures = 0;
        bool alternate = true;
        for (int i = cells.Count - 1; i > 0; i--)
        {
            var cell = cells[i];
            int x = cell.x - left, y = cell.y - bottom;
            if (areaAt(x, y)!.kind != AreaKind.None) continue;
            createArea(x, y, choose(cell), cell);
        }

        AreaKind choose(AreaCell cell)
        {
            bool isDeadEnd = cell.linkCount == 1;
            if (!isDeadEnd && isNearGoal(cell, left, bottom)) return fight(AreaKind.Enemy);
            if (!isDeadEnd && enemies < enemyMax && alternate)
                return fight(treasures < treasureMax && RandomUtil.chance(random, 0.5f) ? takeChallenge() : AreaKind.Enemy);
            if (treasures < treasureMax && !alternate)
            {
                treasures++;
                alternate = true;
                return AreaKind.Treasure;
            }
            alternate = !alternate;
            return takeRest();
        }

        AreaKind fight(AreaKind kind)
        {
            if (kind == AreaKind.Enemy) enemies++;
            else treasures++;
            alternate = false;
            return kind;
        }
    }

    bool isNearGoal(AreaCell cell, int left, int bottom)
    {
        foreach (var next in cell.links) if (next != null && areaAt(next.x - left, next.y - bottom)!.kind == AreaKind.Goal) return true;
        return false;
    }

    AreaKind takeChallenge() => specials.take(floor, SpecialAreaKind.Elite, SpecialAreaKind.Horde) switch
    {
        SpecialAreaKind.Elite => AreaKind.ChallengeElite,
        SpecialAreaKind.Horde => AreaKind.ChallengeHorde,
        _ => AreaKind.Enemy,
    };

    AreaKind takeRest()
    {
        const SpecialAreaKind any = SpecialAreaKind.Rest | SpecialAreaKind.Shop | SpecialAreaKind.Potion | SpecialAreaKind.Blessing;
        if (!specials.has(floor, any) || !RandomUtil.chance(random, 0.5f)) return AreaKind.None;
        return specials.take(floor, SpecialAreaKind.Rest, SpecialAreaKind.Shop, SpecialAreaKind.Potion, SpecialAreaKind.Blessing) switch
        {
            SpecialAreaKind.Rest => AreaKind.Rest,
            SpecialAreaKind.Shop => AreaKind.Shop,
            SpecialAreaKind.Potion => AreaKind.Potion,
            _ => AreaKind.Blessing,
        };
    }

    /// <summary>Deals items to empty rooms. Nothing comes of them, but the draws belong to the floor.</summary>
    void dealItems()
    {
        float p = Math.Min((floor - 1) * 0.35f, 0.9f);
        int items = 0;
        for (; RandomUtil.chance(random, p); p -= 0.1f) items++;
        int empty = chunkList.Count(area => area?.kind == AreaKind.None);
        if (empty == 0) return;
        for (int i = 0; i < items; i++) random.Next(0, empty);
    }
}
