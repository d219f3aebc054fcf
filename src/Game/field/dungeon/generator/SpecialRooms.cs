namespace app;

/// <summary>Which floors of a run have which rare rooms.</summary>
sealed class SpecialRooms
{
    const int Floors = 10, MostPicks = 6;

    /// <summary>Weights by flag, on floor 2, 3, 4, and from 5 on. The last three flags name no room: drawing one is bad luck.</summary>
    static readonly int[][] weights =
    [
        [10, 30, 10, 10], [0, 10, 20, 30], [0, 10, 20, 30], [10, 30, 10, 10], [5, 10, 20, 20], [10, 10, 10, 10],
        [10, 10, 10, 10], [10, 10, 10, 10], [10, 10, 10, 10],
    ];

    readonly SpecialAreaKind[] budget = new SpecialAreaKind[Floors];

    public SpecialRooms() { }

    public SpecialRooms(int runSeed)
    {
        var random = new SeededRandom(runSeed);
        int used = 0, picks = 0;
        for (int floor = 1; floor < Floors; floor++)
        {
            float p = Math.Min(0.3f * floor + 0.3f, 1);
            while (picks < MostPicks && RandomUtil.chance(random, p))
            {
                p *= 0.7f;
                if (draw(random, Math.Min(floor - 1, 3), used) is not { } flag) break;
                budget[floor] |= (SpecialAreaKind)flag;
                used |= flag;
                picks++;
            }
        }
    }

    /// <summary>The first of these rooms that the floor still has; it is used up with that.</summary>
    public SpecialAreaKind take(int floor, params ReadOnlySpan<SpecialAreaKind> wanted)
    {
        foreach (var kind in wanted)
        {
            if (!has(floor, kind)) continue;
            budget[floor - 1] &= ~kind;
            return kind;
        }
        return SpecialAreaKind.None;
    }

    public bool has(int floor, SpecialAreaKind any) => floor <= Floors && (budget[floor - 1] & any) != 0;

    static int? draw(SeededRandom random, int column, int used)
    {
        int sum = 0, total = 0;
        for (int k = 0; k < weights.Length; k++) if ((used & 1 << k) == 0) total += weights[k][column];
        if (total == 0) return null;
        float drawn = RandomUtil.range(random, 0f, 1f);
        for (int k = 0; k < weights.Length; k++)
        {
            if ((used & 1 << k) != 0 || weights[k][column] == 0) continue;
            sum += weights[k][column];
            if ((float)sum / total >= drawn) return 1 << k;
        }
        return null;
    }
}
