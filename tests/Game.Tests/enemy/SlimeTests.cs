/// <summary>
/// Plays the fight between one slime at the origin and a hero 40 to its right. The tests wait for
/// one state after another and compare the updates at which they were entered. Hits on the hero are
/// logged in the same count of world steps, so they can be placed between two states.
/// </summary>
public class SlimeTests
{
    readonly PlayScene scene = new();
    readonly Hero hero;
    readonly EnemySlime slime;
    readonly List<long> hurt = [];

    public SlimeTests()
    {
        scene.add(new EnemyManager());
        hero = scene.addHero(40, 0, new() { DurabilityDamage = 100, Shapes = [new(default, default, 100, true)] });
        hero.cachedCollisionController!.onDamageHit += (_, _, _) => hurt.Add(scene.world.Steps);
        slime = scene.world.Spawn(Slimes.slime).Get<EnemySlime>()!;
    }

    /// <summary>The frame in which the slime is first in this state.</summary>
    long enters(SlimeState state)
    {
        // A slime that is already in the state returns the present step at once, so the states
        // must be asked for in the order in which they come.
        for (int i = 0; i < 300 && !slime.isState(state); i++) scene.steps();
        Assert.True(slime.isState(state), $"It never came to {state} but is in {(SlimeState)slime.getCurrentStateID()}.");
        return scene.world.Steps;
    }

    [Fact]
    public void It_gathers_itself_for_a_second_lunges_at_the_hero_and_hits_him_once()
    {
        long warning = enters(SlimeState.AttackStart), lunge = enters(SlimeState.Attack), end = enters(SlimeState.Wait);
        Assert.InRange(lunge - warning, 60, 62);
        int clip = Assets.Get(EnemySprites.slime).Clips.Find("Attack")!.Length;
        Assert.InRange(end - lunge, clip, clip + 2);
        Assert.Equal(48, slime.position.X, 0.01);
        Assert.InRange(Assert.Single(hurt), lunge, end);
    }

    [Fact]
    public void It_runs_after_a_hero_who_is_far()
    {
        hero.warp(new(150, 0, 0));
        enters(SlimeState.Run);
        enters(SlimeState.AttackStart);
        Assert.InRange(slime.position.X, 80, 110);
    }

    [Fact]
    public void A_hard_blow_throws_it_back_and_death_through_the_air()
    {
        hero.strike();
        enters(SlimeState.Damage);
        Assert.InRange(slime.hp, 1, slime.maxHP - 1);
        // This is the step count since the world began and not the length of the state, so it
        // includes the time before the blow.
        Assert.InRange(enters(SlimeState.Wait), 80, 90);
        Assert.Equal(-32, slime.position.X, 0.01);

        slime.setHP(1);
        hero.strike();
        enters(SlimeState.Die);
        scene.steps(60);
        Assert.False(slime.Exists());
        Assert.True(EnemyManager.Instance!.isAllEnemyDead());
    }
}
