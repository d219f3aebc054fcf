using System.Diagnostics;
using app;
using app.manager;
using Desktop;

/// <summary>How long things take, in milliseconds.</summary>
static class Watch
{
    public static double Time(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The same, with the bytes that it leaves to be cleared away.</summary>
    public static (double Time, long Bytes) Measure(Action work)
    {
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        double time = Time(work);
        return (time, GC.GetAllocatedBytesForCurrentThread() - bytes);
    }

    /// <summary>A step of the game and its picture. The game has a sixtieth of a second for both.</summary>
    public static double Picture(World world, GameWindow window)
    {
        long start = Stopwatch.GetTimestamp();
        world.Step();
        window.Draw();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static void Steps(World world, int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }

    /// <summary>For benches that go from scene to scene, as the game does.</summary>
    public static void EnableSceneChanges() => new SceneObject("system") { IsPersistent = true, Active = true }.Add(new SystemManager { scenes = new Scenes() });
}
