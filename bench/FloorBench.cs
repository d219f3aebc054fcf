/*
 * Times three uses of a generated floor: making it, drawing it under a moving camera, and
 * searching ways in one area. Run generates floors from rising seeds until twenty large ones have
 * been timed. The last of these stays in the generator, and FlyOver and FindWays then work on it,
 * so they have to come after that loop.
 */
using System.Diagnostics;
using app;
using app.manager;
using app.vfx;

/// <summary>What a large floor costs: to make it, to paint its pictures, and to find a way across one of its areas.</summary>
public static class FloorBench
{
    const int Areas = 100, Deepest = 10, Searches = 100_000;

    public static void Run()
    {
        var world = new World();
        var rooms = new LevelDataReader();
        rooms.load(File.OpenRead(Assets.PathOf(LevelDataReader.File)));
        var scene = new SceneObject("scene") { Active = true };
        scene.Add<TerrainManager>();
        var floor = scene.Add(new DungeonGenerator { BaseMap = new SceneObject("map", scene).Add<Tilemap>(), rooms = rooms });
        var place = new WMData { Depth = Deepest + 2 };
        var region = Regions.make(place);

        var times = new List<double>();
        // The seed rises with every try but only accepted floors are counted, so the loop ends
        // right after a large one.
        for (int seed = 0; times.Count < 20; seed++)
        {
            double time = Watch.Time(() => floor.generate(region, place, Deepest, 1, seed));
            // Ten by ten areas are the 100 of the message. Seed 0 is left out whatever its size,
            // because its time includes compiling the generator.
            if (floor.width >= 10 && floor.height >= 10 && seed > 0) times.Add(time);
            world.Step();
        }
        times.Sort();
        Console.WriteLine($"floors: one of {Areas} areas and more, with tiles, terrain, ways and plants, takes {times[times.Count / 2]:0.0} ms, "
            + $"at worst {times[^1]:0.0} ms");

        FlyOver(floor);
        FindWays(floor);
        world.Close();
    }

    /// <summary>The camera flies over the floor, faster than anybody runs, while the areas ahead of it are painted on other threads.</summary>
    static void FlyOver(DungeonGenerator floor)
    {
        // In units of the world for each frame; the number of frames follows from it, so that the
        // camera crosses the whole width once.
        const float speed = 8;
        var picture = (BakedFloor)floor.picture!.renderer;
        var camera = new SceneObject("camera", floor.Object) { LocalEuler = new(Camera.FieldTilt, 0, 0) }.Add<Camera>();
        var batch = new Batch();
        int frames = (int)(floor.width * BakedFloor.Area / speed), bare = 0;
        double longest = 0;
        // The frames are held to real time from here on. Painting goes on in other threads, and
        // without the wait the camera would outrun them only because this loop has nothing else to
        // do.
        long begin = Stopwatch.GetTimestamp();
        // For the first 60 rounds the camera stands at the left edge and draws without being
        // counted, which gives the painters a second's start.
        for (int i = -60; i < frames; i++)
        {
            while (Stopwatch.GetElapsedTime(begin).TotalSeconds < (i + 60) * World.Frame) Thread.SpinWait(100);
            camera.Object.Position = new Vector3(Math.Max(i, 0) * speed, floor.height * BakedFloor.Area / 2, 0) + GameCamera.usualOffset;
            long start = Stopwatch.GetTimestamp();
            batch.Begin();
            picture.DrawSolid(batch, camera.View);
            picture.Draw(batch);
            if (i < 0) continue;
            longest = Math.Max(longest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            // Asked after drawing, so a frame counts as bare if the picture wasn't ready when it
            // was drawn.
            if (!picture.IsReady) bare++;
        }
        Console.WriteLine($"floors: painted ahead of a camera that flies over them, they take {longest:0.00} ms of a frame at worst; "
            + $"{bare} of {frames} frames saw a gap");
    }

    static void FindWays(DungeonGenerator floor)
    {
        var way = new List<(Vector3, PathCellKind)>(256);
        var area = floor.chunkList.First(area => area.kind == AreaKind.Enemy);
        // Only free cells can be ends of a way, so no search starts or stops inside an obstacle.
        Vector3[] ends = [.. from x in Enumerable.Range(0, area.paths.width) from y in Enumerable.Range(0, area.paths.height)
                             where area.paths.getCell(x, y) == PathCellKind.None select area.toWorld(x, y)];
        Search(1000); // until it is compiled well
        int steps = 0;
        var (time, bytes) = Watch.Measure(() => steps = Search(Searches));
        // Milliseconds times 1000 are microseconds: 200 ms for 100,000 searches make 2 µs each.
        // Failed searches add no steps but count in the division.
        Console.WriteLine($"floors: a way of {(double)steps / Searches:0} steps across an area takes {time * 1000 / Searches:0.0} µs and {bytes / Searches} bytes");

        int Search(int count)
        {
            int found = 0;
            // The start moves on by one cell and the goal by 31, both wrapping round, so the pairs
            // are mixed but the same in every run: search 2 goes from cell 2 to cell 62 if there
            // are that many. All searches share one list.
            for (int i = 0; i < count; i++)
                if (floor.search(ends[i % ends.Length], ends[i * 31 % ends.Length], way, PathCellKind.Obstacle)) found += way.Count;
            return found;
        }
    }
}
