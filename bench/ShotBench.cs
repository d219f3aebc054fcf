/*
 * Finds the game's kinds of shots by reflection and measures them in two ways. CompareFirst times
 * the first and the hundredth shot of each kind in a nearly empty room; then Run lets fights of
 * four sizes warm up and times their steps. A Fight keeps a fixed number of slots, and its Step
 * refills the empty ones before the world moves, so the number of shots stays level however fast
 * they end.
 */
using System.Diagnostics;
using System.Reflection;
using app;
using app.debug;
using app.manager;
using Desktop;

/// <summary>A fight in which everything flies: the hero, a companion and a hundred enemies shoot whatever the game can shoot, all at once.</summary>
public static class ShotBench
{
    const int Enemies = 100, Warmup = 6000, Steps = 600;

    /// <summary>
    /// Candidates are static methods without parameters that return a SceneObject. Each is called
    /// once by isShot, and those whose object carries a Bullet are kept, so a new kind joins
    /// without being listed here.
    /// </summary>
    static readonly Template[] kinds = [.. GameCode.types
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        .Where(method => method.ReturnType == typeof(SceneObject) && method.GetParameters().Length == 0)
        .Select(method => method.CreateDelegate<Template>()).Where(isShot)];

    static bool isShot(Template template)
    {
        // A delegate lets the exception through as it is, while MethodInfo.Invoke would wrap it
        // and this catch would miss it. Any other exception ends the search.
        try { return template().Get<Bullet>() != null; }
        catch (NullReferenceException) { return false; } // a scene that needs the whole game
    }

    public static void Run()
    {
        // Has to come before the fights, which would have used every kind already and left no
        // first shot to measure.
        CompareFirst();
        foreach (int shots in new[] { 250, 500, 1000, 2000 })
        {
            var fight = new Fight(shots);
            for (int i = 0; i < Warmup; i++) fight.Step();
            var times = new double[Steps];
            var (_, bytes) = Watch.Measure(() =>
            {
                for (int i = 0; i < Steps; i++) times[i] = fight.Step();
            });
            Array.Sort(times);
            double middle = times[Steps / 2];
            // Of 600 sorted times, number 570 is the limit that the slowest 30, a twentieth, reach
            // or pass.
            Console.WriteLine($"shots: {shots,4} of {kinds.Length} kinds among {Enemies} enemies take {middle:0.00} ms a step ({middle * 6:0} % of a frame), "
                + $"{times[Steps * 95 / 100]:0.00} ms in the slowest twentieth; {bytes / Steps} bytes allocated");
            fight.world.Close();
        }
    }

    /// <summary>What the first shot of each kind costs, made and moved, beside the hundredth, when the game has started as it does for a player.</summary>
    static void CompareFirst()
    {
        Precompiler.Run([.. GameCode.floors, typeof(World).Assembly]);
        var world = CrowdBench.Build(1, 0);
        var hero = GameManager.Instance!.primaryPlayer!;
        Watch.Steps(world, 10);
        double worst = 0, sum = 0, late = 0;
        // Preparing all kinds in a loop of its own keeps that cost out of the first shots' times.
        foreach (var kind in kinds) GameManager.Instance.prepare<Bullet>(kind);
        foreach (var kind in kinds)
        {
            double first = 0, hundredth = 0;
            for (int i = 0; i < 100; i++)
            {
                Bullet? shot = null;
                hundredth = Watch.Time(() =>
                {
                    shot = hero.requestBullet(kind, default, 0);
                    world.Step();
                });
                // hundredth is overwritten in each round, so the first time is put aside here and
                // the last one remains after the loop.
                if (i == 0) first = hundredth;
                // A shot may have ended within its own step; one that hasn't is ended here, so
                // that shots don't pile up and slow the later rounds.
                if (!shot!.isDisposed) shot.kill();
            }
            worst = Math.Max(worst, first);
            sum += first;
            late += hundredth;
        }
        Console.WriteLine($"shots: the first of a kind takes {sum / kinds.Length:0.00} ms with its step, {worst:0.00} at worst, the hundredth {late / kinds.Length:0.00}");
        world.Close();
    }

    sealed class Fight
    {
        public readonly World world;
        readonly PoolRef<Bullet>[] shots;
        readonly SeededRandom chance = new(1);
        readonly List<Character> shooters;

        public Fight(int count)
        {
            world = CrowdBench.Build(Enemies, 0);
            var game = GameManager.Instance!;
            var companion = game.players[1] = world.Spawn(Heroes.hero, new(40, 0, 0), parent: game.temp).Get<Player>()!;
            companion.initializeHP(int.MaxValue);
            world.Step();
            // The enemies are copied into the list once, so the shooters and their order stay the
            // same for the whole fight.
            shooters = [game.primaryPlayer!, companion, .. EnemyManager.Instance!.enemyWorks];
            shots = new PoolRef<Bullet>[count];
        }

        /// <summary>What is gone is shot anew; the cost of that is part of the step.</summary>
        public double Step()
        {
            long start = Stopwatch.GetTimestamp();
            for (int i = 0; i < shots.Length; i++)
            {
                // The slot still holds a living shot. In the first step all slots are empty, so
                // that step fires every shot.
                if (shots[i].value != null) continue;
                // Slot i always has the same shooter and the same kind; only direction and target
                // are drawn by chance, from a fixed seed.
                var shooter = shooters[i % shooters.Count];
                var shot = shooter.requestBullet(kinds[i % kinds.Length], shooter.position, (float)chance.NextDouble() * 6)!;
                shot.targetPosition = shooter.position + new Vector3(chance.Next(-90, 90), chance.Next(-90, 90), 0);
                shots[i] = shot;
            }
            world.Step();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
