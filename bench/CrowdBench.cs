/*
 * Builds a walled room by hand, without a scene of the game, and times whole steps of its world
 * for four sizes of crowd. Run takes a fresh world from Build for each size, lets it run in,
 * measures it and closes it before the next is made. ShotBench gets its rooms from the same Build.
 */
using app;
using app.debug;
using app.manager;

/// <summary>What a step of a fight costs: slimes crowd around a hero in a walled room while 300 shots fly about and hit them.</summary>
public static class CrowdBench
{
    const int Shots = 300, Steps = 600, RoomCells = 30;

    public static void Run()
    {
        foreach (int characters in new[] { 50, 100, 200, 400 })
        {
            var world = Build(characters, Shots);
            Watch.Steps(world, Steps * 2); // lists grow to their size
            var (time, bytes) = Watch.Measure(() => Watch.Steps(world, Steps));
            time /= Steps;
            // A sixtieth of a second has 16.7 ms, so time * 6 is the share of a frame in percent:
            // 0.5 ms make 3 %.
            Console.WriteLine($"play: {characters,3} characters and {Shots} shots take {time:0.00} ms a step ({time * 6:0} % of a frame), "
                + $"{bytes / Steps} bytes allocated");
            world.Close();
        }
    }

    public static World Build(int characters, int shots)
    {
        var world = new World();
        var chance = new SeededRandom(1);
        var field = new SceneObject("field") { Active = true };
        var managers = new SceneObject("managers") { Active = true };
        managers.Add<DeltaTimeController>();
        managers.Add<CollisionSystem>();
        managers.Add<EnemyManager>();
        managers.Add<TerrainManager>().initialize(RoomCells + 2, RoomCells / 2 + 1);
        var game = managers.Add(new GameManager { ObjectParent = field });
        for (int i = 0; i < RoomCells + 2; i++)
        {
            // along runs from -496 to 496 in steps of 32 and wall is 496, so the four rows meet in
            // the corners and close the room round all that Anywhere places within 400 of the
            // middle.
            float along = (i - RoomCells / 2) * 32 - 16, wall = RoomCells * 16 + 16;
            foreach (var place in new Vector3[] { new(along, wall, 0), new(along, -wall, 0), new(wall, along, 0), new(-wall, along, 0) })
                TerrainManager.Instance!.blockade(place);
        }

        var hero = game.players[0] = world.Spawn(Heroes.hero, parent: field).Get<Player>()!;
        hero.initializeHP(int.MaxValue);
        for (int i = 0; i < characters; i++) world.Spawn(Slimes.slime, Anywhere(), parent: field).Get<EnemySlime>()!.level = 1000;
        for (int i = 0; i < shots; i++) hero.requestBullet(SampleShots.reflection, Anywhere(), 0);
        return world;

        Vector3 Anywhere() => new(chance.Next(-400, 400), chance.Next(-400, 400), 0);
    }
}
