public class AllocationTests
{
    readonly PlayScene scene = new();

    [Fact]
    public void A_fight_in_which_nobody_dies_allocates_nothing()
    {
        scene.add(new EnemyManager());
        scene.add(new SEManager());
        scene.add(new GUIManager { NumberPrefab = PooledTemplates.number });
        TerrainManager.Instance!.initialize(40, 20);
        var hero = scene.addHero(0, 0, new() { DurabilityDamage = 20, Knockback = 0.5f, Shapes = [new(default, default, 40, true)] });
        hero.initializeHP(int.MaxValue);
        int hits = 0, blows = 0;
        hero.cachedCollisionController!.onDamageHit += (_, _, _) => hits++;
        hero.cachedCollisionController.onAttackHit += (_, _, _) => blows++;
        for (int i = 0; i < 3; i++) scene.world.Spawn(Slimes.slime, new(i * 60 - 60, 40, 0)).Get<EnemySlime>()!.level = 1000;

        for (int i = 0; i < 6; i++) GUIManager.Instance!.requestNumber(default, i, Vector4.One); // as many as are ever seen at once
        fight(1200);
        (hits, blows) = (0, 0);
        Garbage.expectNone(6, () => fight(600));
        Assert.True(hits > 0 && blows > 0, $"{hits} hits and {blows} blows are no fight.");

        void fight(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                if (i % 90 == 0) hero.strike();
                scene.steps();
            }
        }
    }
}
