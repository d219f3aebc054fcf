using Steps = System.Collections.Generic.IEnumerable<int>;

namespace app.debug;

/// <summary>Plays whole places of the world map as the story leads through them: by the ways, the fights and the portals of the game.</summary>
public static class TourRun
{
    const int Arrival = 600;
    static readonly Vector3 wayOut = new(768, 900, 0), lastGoal = new(784, 1776, 0);

    public static void register() => RunCommands.add("conquer", line =>
    {
        var (id, frames) = (line.whole(1), line.whole(2));
        if (!ResourceLoader.worldmapDictionary.TryGetValue(id, out var place)) throw line.fault($"the world map has no place {id}");
        return run => conquer(run, line, place, frames);
    });

    static SystemManager system => SystemManager.current;

    static Steps conquer(Run run, RunLine line, WMData place, int frames)
    {
        if (place.isUniq) system.loadUniq(place, true);
        else system.loadDungeon(place, true);
        foreach (int step in arrive(run, line, place.isUniq ? $"UQ_{place.Uniq}" : "DungeonTest", 0)) yield return step;
        if (place.isUniq) yield break; // a camp, or the ground before a boss
        for (int floor = 0; floor <= place.Depth; floor++)
        {
            var goal = floor == 0 || floor == place.Depth - 1 ? wayOut : floor == place.Depth ? lastGoal : GameManager.Instance!.Dungeon!.getGoalPosition();
            foreach (int step in StageRun.walk(line, () => goal, frames, isFearless: true))
            {
                GameManager.Instance!.primaryPlayer!.setNoDamage(2); // the places are tried, not the hero
                yield return step;
            }
            if (floor == place.Depth) break;
            run.world.Devices.Play("AttackA", 1);
            if (floor == place.Depth - 1 && WorldmapResource.isGuarded(place.Battle)) break; // the boss behind the last fire is another story
            foreach (int step in arrive(run, line, "DungeonTest", floor + 1)) yield return step;
        }
        SystemManager.gameData.setCleared(place.ID, false);
    }

    static Steps arrive(Run run, RunLine line, string scene, int floor)
    {
        bool isThere() => run.world.Scene?.Name == scene && system is { isAwaitAreaChange: false } && system.layer == floor
            && GameManager.Instance is { primaryPlayer: not null };
        foreach (int step in RunCommands.until(line, isThere, Arrival, () => $"he is on floor {system.layer} of {run.world.Scene?.Name}")) yield return step;
        foreach (int step in RunCommands.last(40)) yield return step;
    }
}
