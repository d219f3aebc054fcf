namespace app.debug;

/// <summary>What a player has learned from a boss: in which frames of each of its states one has to roll, and how far the blow reaches.</summary>
sealed class RunMemory(Player hero, RunAttention attention)
{
    const float Close = 130, Far = 240;

    /// <summary>He stops striking before he has to roll, and rolls only while it helps. After a cut he waits for the next one.</summary>
    const int Ready = 32, Late = 6;

    static readonly Dictionary<(Type, string), (float reach, int[] frames)> rolls = new()
    {
        [(typeof(EnemyDarkKnight), "AttackA")] = (Close, [29]), [(typeof(EnemyDarkKnight), "AttackSlashStart")] = (Close, [26]),
        [(typeof(EnemyDarkKnight), "AttackSlash")] = (Close, [0, 30]), [(typeof(EnemyDarkKnight), "AttackSlashB")] = (Close, [17]),
        [(typeof(EnemyDarkKnight), "AttackStraightStart")] = (Far, [28]), [(typeof(EnemyDarkKnight), "AttackQuake")] = (Close, [45]),
        [(typeof(EnemyDarkKnightB), "AttackA")] = (Far, [31]), [(typeof(EnemyDarkKnightB), "AttackB")] = (Far, [15]),
        [(typeof(EnemyDarkKnightB), "AttackE")] = (Far, [11]), [(typeof(EnemyDarkKnightB), "AttackD")] = (Close, [43]),
        [(typeof(EnemyDarkKnightB), "AttackC")] = (Close, [46]), [(typeof(EnemyDarkKnightB), "AttackC_B")] = (Close, [46, 112]),
        [(typeof(EnemyMasterOgre), "AttackStart")] = (Close, [34]), [(typeof(EnemyMasterOgre), "AttackA_00")] = (Close, [28]),
        [(typeof(EnemyMasterOgre), "AttackC")] = (Close, [62]),
        [(typeof(EnemyVolcanoBoss), "AttackSmash")] = (Close, [40]), [(typeof(EnemyWindBoss), "AttackTail")] = (Far, [33]),
        [(typeof(EnemyWindBoss), "AttackFall")] = (Close, [150]),
        [(typeof(EnemyDeepForestBoss), "AttackSlashStart")] = (Far, [30]), [(typeof(EnemyDeepForestBoss), "AttackStingerLoop")] = (Far, [4]),
    };

    readonly Dictionary<Character, (int entry, int frame)> ages = [];

    /// <summary>Who is about to strike him, and whether this is the moment to roll.</summary>
    public (Character enemy, bool isNow)? findStriker()
    {
        (Character, bool isNow)? striker = null;
        foreach (var enemy in EnemyManager.Instance!.enemyWorks)
        {
            if (!enemy.Exists() || enemy.isDead || !enemy.isBoss || enemy.currentState is not { } act) continue;
            var (entry, frame) = ages.GetValueOrDefault(enemy);
            int now = HashCode.Combine(act.id, act.entries);
            ages[enemy] = (now, frame = entry == now ? frame + 1 : 0);
            if (!rolls.TryGetValue((enemy.GetType(), act.name), out var blow) || VectorMath.distance2D(enemy.cog, hero.cog) > blow.reach || !attention.sees(enemy)) continue;
            foreach (int roll in blow.frames)
                if (frame >= roll - Ready && frame <= roll + Late && striker is not { isNow: true }) striker = (enemy, frame >= roll);
        }
        return striker;
    }
}
