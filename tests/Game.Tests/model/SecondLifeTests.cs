/// <summary>Whatever is used again begins as if it were new.</summary>
public class SecondLifeTests
{
    readonly PlayScene scene = new();

    public SecondLifeTests() => scene.add(new EnemyManager());

    [Fact]
    public void A_slime_that_was_beaten_far_away_stands_where_it_is_put_and_knows_nobody()
    {
        TerrainManager.Instance!.initialize(40, 20);
        // Ten cells one above the other form a wall at x = 144, between the hero at 40 and the
        // place at 280 where the slime is put later.
        for (int y = -5; y < 5; y++) TerrainManager.Instance.blockade(new(144, y * 32 + 16, 0));
        var hero = scene.addHero(40, 16);
        var pool = new ObjectPool(Slimes.slime, scene.game.temp);
        var slime = pool.get<EnemySlime>()!;
        slime.warp(new(40, 16, 0));
        slime.addAggro(0, 50);
        scene.steps(60);
        slime.isGuarding = slime.isNoTerrainHit = true;
        // Locked to a state other than Wait: if the lock outlived the slime, it could not stand in
        // Wait at the end.
        slime.lockedState = (int)SlimeState.Wait + 1;
        slime.kill();
        slime.setState(SlimeState.Attack);
        // Once it is killed, setState has no effect until the pool gives it out again.
        Assert.Null(slime.currentState);

        hero.warp(new(2000, 0, 0));
        Assert.Same(slime, pool.get<EnemySlime>());
        slime.position = new(280, 16, 0); // beyond the wall
        scene.steps(2);
        Assert.Equal((280, false, false, true), (slime.position.X, slime.isGuarding, slime.isFind, slime.isState(SlimeState.Wait)));
    }

    [Fact]
    public void A_pool_is_emptied_also_when_the_end_of_one_is_the_beginning_of_the_next()
    {
        var pool = new ObjectPool(Slimes.slime, scene.game.temp);
        take();
        pool.releaseAll(true);
        Assert.Equal(0, pool.count);

        // Hangs itself on each slime it takes, so every release takes another one while the pool
        // is still being emptied.
        void take() => pool.get<EnemySlime>()!.onDisposed += take;
    }

    [Fact]
    public void A_shadow_stays_on_the_ground_under_whoever_leaps_and_goes_with_him()
    {
        var puppet = scene.place(new Puppet { targetPosition = new(60, 0, 0) }, 0, 0);
        var shadow = puppet.shadow = scene.game.requestShadow()!;
        shadow.setParent(puppet);
        shadow.trace = true;
        puppet.createState(Puppet.State.A).addAction(new JumpToAction(30, 64));
        puppet.setState(Puppet.State.A);
        scene.steps(15);
        // Halfway through a leap of 30 frames he has gone half of the 60 and is at the full height
        // of 64, while his shadow shares only his X.
        Assert.Equal((30, 64), (puppet.position.X, puppet.position.Y));
        Assert.Equal((30, 0), (shadow.Object.Position.X, shadow.Object.Position.Y));
        puppet.Object.Destroy();
        scene.steps(2);
        Assert.True(shadow.isDisposed);
    }

    [Fact]
    public void An_effect_that_still_plays_begins_anew()
    {
        var spray = scene.add(new ParticleSystem { Settings = new() { Duration = 15 }, StartsByItself = false });
        var puppet = scene.add(new Puppet { ParticleObject = [spray] });
        for (int i = 0; i < 2; i++)
        {
            puppet.requestEffect(0);
            scene.steps(10);
        }
        // 20 frames have passed, more than the 15 that one play lasts, so it still emits only
        // because the second request, at frame 10, started it over.
        Assert.True(spray.IsEmitting);
    }
}
