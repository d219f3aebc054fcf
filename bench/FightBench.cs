/*
 * Measures steps on a generated floor twice, first as it is and then with thirty more enemies
 * round the hero, so that the two lines printed show what the enemies add. Both times a long run
 * comes before the measuring, and each step goes through Step, which heals the hero first.
 */
using app;
using app.manager;

/// <summary>Thirty enemies of ten kinds round a hero who can't die, on a real floor. After the first seconds nothing may be allocated.</summary>
public static class FightBench
{
    const int Enemies = 30, Kinds = 10, WarmUp = 7200, Steps = 1200;

    public static void Run()
    {
        var world = new World();
        DungeonScene.enter(ResourceLoader.worldmapDictionary[PlaceId.Grassland], 1);
        world.Load(DungeonScene.build);
        Watch.Steps(world, WarmUp);
        Measure(world, "fight: the floor alone takes");

        var game = GameManager.Instance!;
        var hero = game.primaryPlayer!;
        // Kinds without a template are dropped by OfType. The loop below indexes with i % Kinds,
        // so ten templates have to be left.
        Template[] kinds = [.. EnemyKind.ids.Where(id => id != EnemyId.Dummy).Select(id => EnemyKind.of(id).Make).OfType<Template>().Take(Kinds)];
        for (int i = 0; i < Enemies; i++)
            game.generateEnemy(hero.position + VectorMath.unit(i * 0.7f) * (60 + i * 3), 1, kinds[i % Kinds]).chunk = game.Dungeon!.getChunk(hero.position);
        for (int i = 0; i < WarmUp; i++) Step(world);
        Measure(world, $"fight: with {Enemies} enemies of {Kinds} kinds a step takes");
        Console.WriteLine($"fight: {EnemyManager.Instance!.enemyCount} are left, {EnemyManager.Instance.enemyWorks.Count(enemy => enemy.isAttack)} of them attack");
        world.Close();
    }

    static void Measure(World world, string what)
    {
        var (time, bytes) = Watch.Measure(() =>
        {
            for (int i = 0; i < Steps; i++) Step(world);
        });
        time /= Steps;
        // The time is for one step, but the bytes are the sum of all 1200, so that even a single
        // allocation shows.
        Console.WriteLine($"{what} {time:0.000} ms ({time * 6:0.0} % of a frame), {bytes} bytes allocated");
    }

    static void Step(World world)
    {
        GameManager.Instance?.primaryPlayer?.fillHP();
        world.Step();
    }
}
