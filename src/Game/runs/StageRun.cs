/*
 * Tells written runs about the floor and gives them commands to cross it. register offers the
 * values and adds the commands, most of which read their words at once and return a flow that does
 * the work later. walk and explore are such flows: they act once, yield, and look again at the
 * next step, until they arrive or end with a fault. enter and leave prepare or clear a floor for
 * scenes that are started from elsewhere.
 */
using System.Text.Json.Nodes;
using Steps = System.Collections.Generic.IEnumerable<int>;

namespace app.debug;

/// <summary>Goes straight onto a floor, walks there by the game's own path search, and fights wherever a room closes behind him.</summary>
public static class StageRun
{
    const float Reached = 10; // as near as he comes to the middle of a cell below a wall

    static DungeonGenerator? dungeon => GameManager.Instance?.Dungeon;

    public static void register()
    {
        RunState.offer("floor", () => SystemManager.current.layer);
        // Without a game this is null, which RunState writes as "none".
        RunState.offer("seed", () => GameManager.Instance?.dungeonSeed);
        RunState.offer("chance", () => RandomUtil.shared.State);
        RunState.offer("battle", () => GameManager.Instance is { isBattle: true });
        RunState.offer("foundGoal", () => dungeon is { isFoundGoal: true });
        // Also true where there is no picture at all, since then there is nothing to wait for.
        RunState.offer("ready", () => (dungeon?.picture ?? GameManager.Instance?.CustomStage?.picture) is null or { isReady: true });
        RunState.offer("stage", () => dungeon is { } floor ? describe(floor) : null);
        RunState.offerList("around", around);
        // Walls are left out, and without a dungeon the list is empty.
        RunState.offerList("rooms", () => new JsonArray([.. dungeon?.chunkList.Where(area => area.kind != AreaKind.Wall).Select(room) ?? []]));
        RunCommands.add("go", go);
        RunCommands.add("explore", line => { int most = line.frames(1); return _ => explore(line, most); });
        RunCommands.add("leave", _ => _ =>
        {
            GameManager.Instance?.nextFloor();
            return RunCommands.waitSteps(1);
        });
        RunCommands.add("cleared", line =>
        {
            // The ids are converted once, when the line is read; the flow only marks them.
            PlaceId[] places = [.. Enumerable.Range(1, line.count).Select(i => (PlaceId)line.whole(i))];
            return _ =>
            {
                foreach (var place in places)
                {
                    GameData.current.setVisited(place);
                    GameData.current.setCleared(place, true);
                }
                return RunCommands.waitSteps(0);
            };
        });
    }

    /// <summary>
    /// Needs a running game, which holds because the floor that comes in was taken from its
    /// manager.
    /// </summary>
    static StageData describe(DungeonGenerator floor) => new()
    {
        id = (int)floor.stageData.ID, seed = GameManager.Instance!.dungeonSeed, biome = floor.stageData.Biome, kind = StageKind.Dungeon,
        level = floor.level, depth = floor.stageData.Depth, width = floor.width, height = floor.height,
    };

    /// <summary>What rooms lie around the hero, in rows from above.</summary>
    static JsonArray around()
    {
        const int side = DungeonGenerator.MapSide;
        if (dungeon is not { } floor || GameManager.Instance!.primaryPlayer is not { } hero) return [];
        var kinds = new AreaKind[side, side];
        floor.getChunk(hero.position, kinds);
        // Rows count from 1, so the first one reads y = side - 1, the top, and the last reads y =
        // 0.
        return [.. Enumerable.Range(1, side).Select(row => (JsonNode)string.Join(' ', Enumerable.Range(0, side).Select(x => kinds[x, side - row])))];
    }

    static JsonNode room(DungeonArea area)
    {
        var place = findMiddle(area);
        return new JsonObject { ["kind"] = area.kind.ToString(), ["x"] = place.X, ["y"] = place.Y };
    }

    /// <summary>The place nearest to the middle of a room to which a way leads from a door.</summary>
    public static Vector3 findMiddle(DungeonArea area)
    {
        // The last index of a cell along either side, so 0 and last are the border of the area.
        const int last = DungeonGenerator.AREA_SIZE - 1;
        var way = new List<(int, int, PathCellKind)>();
        // Only cells of kind None count as free. A room needs at least one, because cells[0] below
        // is read even when a door is found.
        IntPairRecord[] cells = [.. from x in Enumerable.Range(0, last + 1) from y in Enumerable.Range(0, last + 1)
                                    where area.paths.getCell(x, y) == PathCellKind.None select new IntPairRecord(x, y)];
        // The door is the first free cell on the border, searched by x and then by y. A room
        // without one starts from its first free cell instead.
        var door = cells.FirstOrDefault(cell => cell.x is 0 or last || cell.y is 0 or last, cells[0]);
        // Free cells that the search can't reach from the door drop out before the distance is
        // measured, so a walled-off pocket in the middle is not chosen. The list way is only a
        // work space here; just the answer of the search counts.
        return cells.Where(cell => area.paths.search(way, door.x, door.y, cell.x, cell.y, PathCellKind.Obstacle))
            .Select(cell => area.toWorld(cell.x, cell.y)).MinBy(cell => Vector3.DistanceSquared(cell, area.centre));
    }

    /// <summary>Gets a place of the world map ready to be played on one of its floors.</summary>
    public static Action enter(RunLine line, int node, int floor)
    {
        if (!ResourceLoader.worldmapDictionary.TryGetValue((PlaceId)node, out var place)) throw line.fault($"the world map has no place {node}");
        // Floors run from 0 to Depth, both included.
        if (floor < 0 || floor > place.Depth) throw line.fault($"the place has no floor {floor}, its last one is {place.Depth}");
        // The fourth word is the seed; without it the place is entered with no seeds of our own.
        if (line.count < 4) return () => DungeonScene.enter(place, floor);
        var point = new SuspendData { seed = line.whole(4) };
        point.setFloor(floor);
        // A missing fifth word takes the value of the fourth: with 7 as the only seed, the run
        // seed is 7 as well.
        point.setRunSeed(line.whole(5, point.seed));
        return () =>
        {
            DungeonScene.enter(place, floor);
            SystemManager.current.suspendDataRead = point;
        };
    }

    /// <summary>For scenes that no place of the world map leads to.</summary>
    public static void leave() => (SystemManager.current.stageData, SystemManager.current.layer) = (null, 0);

    static RunCommands.Flow go(RunLine line)
    {
        if (line.word(1) == "goal")
        {
            int most = line.frames(2);
            // The goal is looked up when the walk begins and not when the line is read, as the
            // floor may not exist before.
            return _ => walk(line, () => dungeon?.getGoalPosition() ?? throw line.fault("this place has no goal"), most);
        }
        var place = line.place(1);
        int frames = line.frames(3);
        return _ => walk(line, place, frames);
    }

    /// <summary>
    /// As an iterator it runs nothing until its first step is asked for, so where is called then,
    /// and only once: a goal that moves later is not followed.
    /// </summary>
    static Steps walk(RunLine line, Func<Vector3> where, int most)
    {
        if (GameManager.Instance is not { stage: not null, primaryPlayer: { } hero } game) throw line.fault("nobody is here to walk");
        var (goal, guide, fighter) = (where(), new RunGuide(hero), new RunFighter(hero));
        // Height is ignored. Whoever stands within 10 at the start arrives without a single step.
        for (int i = 0; Vector2.Distance(hero.position.AsVector2(), goal.AsVector2()) > Reached; i++)
        {
            // Comes before the hero is used again, because he belongs to the game in which the
            // walk began.
            if (GameManager.Instance != game) throw line.fault("a portal on the way has led him elsewhere");
            // Arrival is tested first, so with a limit of 600 he may still arrive by the 600th
            // step; only after that does it fail.
            if (i >= most) throw line.fault($"did not arrive in {most} frames but stands at {hero.position.X:0} {hero.position.Y:0} "
                + $"of floor {SystemManager.current.layer} in {(PlayerStateId)hero.getCurrentStateID()}, {hero.hp} of {hero.maxHP}"
                + (game.isBattle ? $" and fights {string.Join(", ", EnemyManager.Instance!.enemyWorks
                    .Select(one => $"{one.Object.Name} at {one.position.X:0} {one.position.Y:0} with {one.hp}"))}" : ""));
            if (hero.isDead) throw line.fault($"the hero died at {hero.position.X:0} {hero.position.Y:0}");
            // A fight takes the whole step, and the way is taken up again once the battle is over.
            if (game.isBattle) fighter.act();
            else if (!guide.walk(goal)) throw line.fault($"no way leads there from {hero.position.X:0} {hero.position.Y:0}");
            yield return i;
        }
    }

    /// <summary>Until he has left the floor, or won the place.</summary>
    static Steps explore(RunLine line, int most)
    {
        if (GameManager.Instance is not { primaryPlayer: { } hero } game) throw line.fault("nobody is here to play");
        var (explorer, seed) = (new RunExplorer(hero), game.dungeonSeed);
        // A new manager or a new dungeon seed means that he has left the floor; an open result
        // means that the place has ended. A missing GUIManager doesn't end the loop.
        for (int i = 0; GameManager.Instance == game && game.dungeonSeed == seed && GUIManager.Instance?.Result.isOpen != true; i++)
        {
            // Put together before act, so each fault tells where he stood and what he wanted
            // before this step.
            string place = $"at {hero.position.X:0} {hero.position.Y:0} on floor {SystemManager.current.layer}, seeds {seed} {game.runSeed}, and wants {explorer.wish}";
            if (hero.isDead) throw line.fault($"the hero died {place}");
            if (i >= most) throw line.fault($"he is still {place}{(game.isBattle ? $" with {EnemyManager.Instance!.enemyCount} enemies" : "")}");
            if (!explorer.act()) throw line.fault($"no way leads on from where he stands, {place}");
            yield return i;
        }
    }
}
