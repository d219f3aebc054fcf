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
        Watch.EnableSceneChanges();
        using var window = new GameWindow(world, "bench", false);
        window.WarmUp();
        foreach (var place in ResourceLoader.worldmapDictionary.Values.Where(static place => place.isBoss || place.isBattle).DistinctBy(Arena))
        {
            var last = GameManager.Instance;
            if (place.isBoss) SystemManager.current.loadBoss(place, true);
            else SystemManager.current.loadBossDungeon(place, true);
            while (GameManager.Instance == last || GameManager.Instance?.primaryPlayer == null) Picture();
            GameManager.Instance.primaryPlayer.initializeHP(int.MaxValue);
            for (int i = 0; i < Rousing; i++) Picture();
            var times = Enumerable.Range(0, Frames).Select(_ => Picture()).Order().ToArray();
            Console.WriteLine($"bosses: at {Arena(place)} a picture takes {times[Frames / 2]:0.0} ms, the slowest hundredth {times[Frames * 99 / 100]:0.0}, "
                + $"the slowest {times[^1]:0.0}; {times.Count(static time => time > 1000 / 60.0)} of {Frames} are late");
        }
        world.Close();

        double Picture() => Watch.Picture(world, window);
    }

    /// <summary>Some bosses have a place of their own, others wait behind the last floor of one.</summary>
    static BiomeId Arena(WMData place) => place.isBoss ? place.Biome : place.Battle;
}
