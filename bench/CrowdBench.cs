using System.Diagnostics;
using app;
using app.manager;

/// <summary>
/// What a full room costs: characters that walk, push each other and slide along walls, and half as many shots again that hit them. The cost
/// must grow with their number, not with its square.
/// </summary>
public static class CrowdBench
{
    const float Room = 800;
    const int Body = 0, Shot = 1;

    static readonly CollisionResource Shapes = new(
        new CollisionData { Category = CollisionCategory.Damage, Shapes = [new(default, default, 14, true)] },
        new CollisionData { Shapes = [new(new(-8, 0), new(8, 0), 6, false)] });

    sealed class Walker : Character
    {
        static readonly CharacterParameterResource Numbers = new();
        public override CharacterParameterResource characterParameter => Numbers;

        protected override void preUpdate()
        {
            requestCollider(Body);
            if (terrainHit) moveDirection += 2;
            moveCurrentDirection(1);
        }
    }

    sealed class Missile : GameModel
    {
        protected override void preUpdate()
        {
            requestCollider(Shot);
            moveCurrentDirection(4);
            if (MathF.Abs(position.X) > Room / 2 || MathF.Abs(position.Y) > Room / 2) moveDirection += 2;
        }
    }

    public static void Run()
    {
        foreach (int characters in (int[])[50, 100, 200, 400])
        {
            int hits = 0;
            var world = Fill(characters, () => hits++);
            Steps(world, 300);
            const int steps = 600;
            hits = 0;
            long bytes = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            Steps(world, steps);
            double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds / steps;
            bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
            Console.WriteLine($"crowd: {characters} characters and {characters * 3 / 2} shots take {time:0.000} ms a step ({time * 6:0.0} % of a frame), {hits / (float)steps:0.0} hits and {bytes / steps} bytes each");
        }
    }

    static void Steps(World world, int count)
    {
        for (int i = 0; i < count; i++) world.Step();
    }

    static World Fill(int characters, Action hit)
    {
        var world = new World();
        var source = new SeededRandom(1);
        world.Spawn(() =>
        {
            var managers = new SceneObject("managers");
            managers.Add<DeltaTimeController>();
            managers.Add<CollisionSystem>();
            managers.Add<TerrainManager>();
            return managers;
        });
        var terrain = TerrainManager.Instance!;
        const int cells = (int)Room / 32 + 3;
        terrain.initialize(cells, cells / 2);
        for (int i = 0; i < cells; i++)
        {
            float edge = (cells / 2) * 32, along = (i - cells / 2) * 32;
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(along, -edge), (along, edge), (-edge, along), (edge, along)]) terrain.blockade(new(x, y, 0));
        }
        for (int i = 0; i < 20; i++) terrain.blockade(Anywhere());

        for (int i = 0; i < characters; i++) Put(new Walker { category = ModelCategory.Enemy });
        for (int i = 0; i < characters * 3 / 2; i++) Put(new Missile { category = ModelCategory.Player }).onAttackHit = (_, _, _) => hit();
        return world;

        Vector3 Anywhere() => new(RandomUtil.range(source, -Room / 2, Room / 2), RandomUtil.range(source, -Room / 2, Room / 2), 0);

        CollisionContoller Put(GameModel model)
        {
            var body = new CollisionContoller { Resource = Shapes };
            model.moveDirection = RandomUtil.range(source, -3f, 3f);
            world.Spawn(() =>
            {
                var made = new SceneObject(model.GetType().Name);
                made.Add(body);
                made.Add(model);
                return made;
            }, Anywhere());
            return body;
        }
    }
}
