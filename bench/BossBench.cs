using System.Diagnostics;
using app;
using app.manager;
using Desktop;

/// <summary>Twenty seconds of each boss's fight in real pictures, with a hero who takes whatever comes. The game has 16.7 ms for each.</summary>
public static class BossBench
{
    const int Rousing = 400, Frames = 1200;

    public static void Run()
    {
        TextTable.initialize();
        TextTable.setFonts(TextTable.language);
        var world = new World();
        using var window = new GameWindow(world, "bench", false);
        window.Rehearse();
        var guarded = ResourceLoader.worldmapDictionary.Values.Where(static place => WorldmapResource.isGuarded(place.Battle));
        foreach (var place in guarded.DistinctBy(static place => place.Battle))
        {
            var last = GameManager.Instance;
            SystemManager.current.loadBossDungeon(place, true);
            while (GameManager.Instance == last || GameManager.Instance?.primaryPlayer == null) Picture();
            GameManager.Instance.primaryPlayer.initializeHP(int.MaxValue);
            for (int i = 0; i < Rousing; i++) Picture();
            var times = Enumerable.Range(0, Frames).Select(_ => Picture()).Order().ToArray();
            Console.WriteLine($"bosses: at {place.Battle} a picture takes {times[Frames / 2]:0.0} ms, the slowest hundredth {times[Frames * 99 / 100]:0.0}, "
                + $"the slowest {times[^1]:0.0}; {times.Count(static time => time > 1000 / 60.0)} of {Frames} are late");
        }
        world.Close();

        double Picture()
        {
            long start = Stopwatch.GetTimestamp();
            world.Step();
            window.Draw();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
