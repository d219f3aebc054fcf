using Steps = System.Collections.Generic.IEnumerable<int>;

namespace app.debug;

/// <summary>Puts things onto the stage by name, and lets the hero fight by himself.</summary>
public static class FightRun
{
    static readonly Dictionary<string, Action<Vector3>> things = new(StringComparer.Ordinal);

    /// <summary>Something that <c>place</c> can put down.</summary>
    public static void offer(string name, Action<Vector3> place) => things[name] = place;

    public static void register()
    {
        RunState.offer("enemyLife", () => EnemyManager.Instance?.enemyWorks.Where(enemy => enemy.Exists()).Sum(enemy => enemy.hp) ?? 0);
        foreach (var id in EnemyKind.ids)
            if (EnemyKind.of(id).Make is { } make) offer(id.ToString(), position => placeEnemy(make, position));
        RunState.offer("score", () => World.Current.Scene?.GetBelow<SlimeFeverController>()?.score);
        RunState.offer("attacks", () => EnemyManager.Instance?.enemyWorks.Count(enemy => enemy.Exists() && enemy.isAttack) ?? 0);
        RunState.offer("act", () => nearest()?.currentState?.name);
        RunCommands.add("place", place);
        RunCommands.add("shapes", _ => run =>
        {
            DebugManager.take().showsShapes = true;
            return RunCommands.waitSteps(0);
        });
        RunCommands.add("debug", static line => _ =>
        {
            if (!DebugManager.take().set(line.word(1), line.whole(2, 1))) throw line.fault($"there is no switch '{line.word(1)}'");
            return RunCommands.waitSteps(0);
        });
        RunCommands.add("wave", wave);
        RunCommands.add("act", act);
        RunCommands.add("wound", wound);
        RunCommands.add("fight", line => { int most = line.frames(1); return _ => fight(line, most); });
    }

    static RunCommands.Flow place(RunLine line)
    {
        var (kind, place) = (line.word(1), line.place(2));
        return _ =>
        {
            if (!things.TryGetValue(kind, out var put)) throw line.fault($"nothing is named '{kind}' that could be placed");
            if (GameManager.Instance == null) throw line.fault("there is no place here to put it");
            put(place());
            return RunCommands.waitSteps(1);
        };
    }

    static RunCommands.Flow wave(RunLine line)
    {
        if (!Enum.TryParse(line.word(1), out EnemyId id) || !EnemyKind.ids.Contains(id) || EnemyKind.of(id).Make is not { } make)
            throw line.fault($"no enemy is named '{line.word(1)}'");
        var (place, count, level) = (line.place(2), line.whole(4), line.whole(5, 1));
        return _ =>
        {
            new SceneObject("Wave") { Position = place(), Active = true }.Add(new DebugGenerator { Template = make, MaxCount = count, Level = level });
            return RunCommands.waitSteps(1);
        };
    }

    /// <summary>A boss rather than one of its parts.</summary>
    static Character? nearest() => GameManager.Instance?.primaryPlayer is not { } hero ? null
        : EnemyManager.Instance?.enemyWorks.Where(enemy => enemy.Exists() && !enemy.isDead && enemy.owner == null)
            .MinBy(enemy => VectorMath.distanceSQ(enemy.position, hero.cog));

    /// <summary>Makes the nearest enemy begin a state by its name: for pictures of a blow that would else have to be waited for.</summary>
    static RunCommands.Flow act(RunLine line)
    {
        string name = line.word(1);
        return _ =>
        {
            if (nearest() is not { } enemy) throw line.fault("nobody is here to act");
            if (enemy.findState(name) is var id && id < 0) throw line.fault($"{enemy.Object.Name} has no state '{name}'");
            enemy.setState(id, true);
            return RunCommands.waitSteps(1);
        };
    }

    /// <summary>Leaves the nearest enemy so many hundredths of its life: for what a boss only does when it has suffered.</summary>
    static RunCommands.Flow wound(RunLine line)
    {
        int share = line.whole(1);
        return _ =>
        {
            if (nearest() is not { } enemy) throw line.fault("nobody is here to be wounded");
            enemy.setHP(Math.Max(enemy.maxHP * share / 100, 1));
            return RunCommands.waitSteps(1);
        };
    }

    static void placeEnemy(Template make, Vector3 position)
    {
        if (GameManager.Instance is not { } game) return;
        game.generateEnemy(position, game.stageLevel_Layer, make).chunk = game.Dungeon?.getChunk(position);
    }

    static Steps fight(RunLine line, int most)
    {
        if (GameManager.Instance?.primaryPlayer is not { } hero || EnemyManager.Instance is not { } enemies) throw line.fault("nobody is here to fight");
        var (fighter, diary) = (new RunFighter(hero), new RunDiary());
        for (int i = 0; GameManager.Instance is { isBattle: true } or { isBossBattle: true } || enemies.enemyWorks.Exists(enemy => enemy.Exists() && !enemy.isDead); i++)
        {
            if (hero.isDead) throw line.fault($"the hero died after {i} frames");
            if (i >= most) throw line.fault($"{enemies.enemyCount} enemies are left after {most} frames, and the hero has {hero.hp} hit points");
            diary.write(hero);
            fighter.act();
            yield return i;
        }
        Log.Info("Run", $"Won: {diary.tell()}");
    }
}
