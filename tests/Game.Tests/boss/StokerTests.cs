/// <summary>
/// Checks a boss that throws coals, glides in for a smash, charges and sends out a wheel. The
/// constructor spawns him and steps until he waits, for at most 100 updates. A test usually warps
/// him to the origin and the hero to a chosen place, then forces an attack with begin, since that
/// attack's aim depends on where both stand. Tests with walls initialize the terrain first and
/// block cells 32 units apart before the attack starts.
/// </summary>
public class StokerTests : BossFight
{
    readonly EnemyVolcanoBoss stoker;

    public StokerTests() : base(600, 0, 1)
    {
        stoker = scene.world.Spawn(Flaymer.stoker).Get<EnemyVolcanoBoss>()!;
        for (int i = 0; i < 100 && !stoker.isState(VolcanoBossState.Wait); i++) scene.steps();
    }

    void begin(VolcanoBossState state) => stoker.setState(state, true);

    [Fact]
    public void Coals_appear_in_a_ring_grow_and_fly_to_where_the_target_is_by_then()
    {
        for (int life = 0; life < 2; life++) // the second ones come out of the pool
        {
            hero.warp(new(600, 0, 0));
            stoker.warp(default);
            GameManager.Instance!.eraseBullets(stoker); // of what he has begun by himself
            begin(VolcanoBossState.AttackHomingBulletLv1);
            var seen = new List<(int frame, Vector3 place)>();
            for (int frame = 1; frame <= 70; frame++)
            {
                scene.steps();
                // The list is taken anew after each update, and a longer one means a new coal.
                // Coals grow from the moment they appear, so the smallest is the newest and its
                // place is where it was born.
                if (shots<BulletStraight>().ToList() is var all && all.Count > seen.Count) seen.Add((frame, all.MinBy(coal => coal.Object.LocalScale.X)!.position));
            }
            Assert.Equal([2, 33, 65], seen.Select(one => one.frame));
            // The ring has its centre at (0, 64) and a radius of 64, with a coal every 120
            // degrees: 64 * cos 120° = -32, and 64 ± 64 * sin 120° gives 119.4 and 8.6.
            foreach (var place in new Vector3[] { new(64, 64, 0), new(-32, 119.4f, 0), new(-32, 8.6f, 0) })
                Assert.Contains(seen, one => Vector3.Distance(one.place, place) < 0.1f);
            var first = shots<BulletStraight>().MinBy(coal => Vector3.Distance(coal.position, new(64, 64, 0)))!;
            Assert.InRange(first.Object.LocalScale.X, 0.9f, 1);

            // Moved straight below the first coal before it flies, so it must head down, at -π/2.
            // Had it aimed when it appeared, it would fly to (600, 0) instead.
            hero.warp(new(64, -400, 0));
            scene.steps(10);
            Assert.Equal(-MathF.PI / 2, first.moveDirection, 0.1);
            Assert.True(first.position.Y < 60);
            // Waits until the coals are gone, since the next round counts from an empty list and
            // needs them back in the pool.
            stoker.setState(VolcanoBossState.Damage);
            for (int i = 0; i < 400 && shots<BulletStraight>().Any(); i++) scene.steps();
        }
    }

    [Fact]
    public void Also_right_under_a_wall_all_his_coals_fly()
    {
        var terrain = TerrainManager.Instance!;
        terrain.initialize(60, 30);
        // A row of 20 blocks from x = -304 to 304 at y = 80, which runs right through the ring of
        // coals.
        for (int x = -10; x < 10; x++) terrain.blockade(new(x * 32 + 16, 80, 0));
        hero.warp(new(0, -500, 0));
        stoker.warp(default);
        begin(VolcanoBossState.AttackHomingBulletLv1);
        scene.steps(150);
        Assert.Equal(3, shots<BulletStraight>().Count(coal => coal.isState(StraightBulletState.Loop)));
    }

    [Fact]
    public void He_glides_to_his_target_and_strikes_before_him()
    {
        var hits = new List<int>();
        int frame = 0;
        // The lambda reads frame when the hit happens, so the list holds the update of each hit
        // and would show a second one.
        hero.cachedCollisionController!.onDamageHit += (_, _, _) => hits.Add(frame);
        stoker.warp(default);
        begin(VolcanoBossState.AttackSmash);
        hero.warp(new(160, 0, 0));
        for (; frame < 60; frame++)
        {
            scene.steps();
            // He stops 64 short of the hero: 160 - 64 = 96.
            if (frame == 46) Assert.Equal(96, stoker.position.X, 0.01);
        }
        Assert.Equal([48], hits);
        int life = stoker.hp;
        hero.strike();
        scene.steps(2);
        Assert.Equal(life, stoker.hp); // the steam keeps everybody off until he stands again
    }

    [Fact]
    public void Where_a_wall_stops_him_his_mark_lies_nearer()
    {
        TerrainManager.Instance!.initialize(60, 30);
        for (int y = -3; y < 3; y++) TerrainManager.Instance.blockade(new(80, y * 32 + 16, 0));
        stoker.warp(default);
        begin(VolcanoBossState.AttackSmash);
        // Read before he has moved, so it proves that the wall was already considered when the
        // mark was laid down. The last assert compares it with the place where the smash's first
        // shape really lies.
        float mark = stoker.targetPosition.X;
        scene.steps(48);
        Assert.InRange(stoker.position.X, 20, 60);
        Assert.Equal(stoker.position.X + stoker.Smash.Shapes[0].p0.X, mark, 1f);
    }

    [Theory, InlineData(1, 2), InlineData(1, -2), InlineData(-1, 2), InlineData(-1, -2)]
    public void Whoever_stands_outside_his_mark_is_safe(float side, float away)
    {
        begin(VolcanoBossState.AttackSmash);
        expectSafeOutside(stoker.Smash, 50, side, away);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void What_one_sees_of_him_flashes_in_every_phase(int phase)
    {
        FlaymerLooks.showPhase(stoker.Object, phase);
        Assert.Contains(stoker.LinkedSprites, picture => picture.IsShown && picture.Object.Name == $"Phase{phase}");
    }

    [Fact]
    public void Each_charge_aims_anew()
    {
        stoker.warp(default);
        begin(VolcanoBossState.AttackDashStart);
        for (int i = 0; i < 80 && !stoker.isState(VolcanoBossState.AttackDash); i++) scene.steps();
        scene.steps(61);
        // A charge covers 288 units, 4.8 in each of 60 updates, and does not run on to the hero at
        // 600.
        Assert.Equal(288, stoker.position.X, 0.1);
        var turn = stoker.position;
        // The hero now stands exactly above him, so the whole 288 must go into Y if he aims again.
        hero.warp(turn with { Y = 600 });
        begin(VolcanoBossState.AttackDash);
        scene.steps(60);
        Assert.Equal(288, stoker.position.Y - turn.Y, 0.01);
    }

    /// <summary>
    /// Without a wall the first charge would end at y = 288 * 280 / 488 = 165, but it is stopped at
    /// 95, where x is about 136 and the blocks around 176 are near. The second ends at 288 * 400 /
    /// 424 = 272 with x only about 95, so the wall does not cost him his way.
    /// </summary>
    [Theory, InlineData(400, 280, 95), InlineData(140, 400, 271)]
    public void A_wall_ends_his_charge_unless_he_only_grazes_it(float x, float y, float end)
    {
        TerrainManager.Instance!.initialize(40, 20);
        for (int row = -20; row < 20; row++) TerrainManager.Instance.blockade(new(176, row * 32 + 16, 0));
        stoker.warp(default);
        hero.warp(new(x, y, 0));
        begin(VolcanoBossState.AttackDash);
        scene.steps(60);
        Assert.Equal(end, stoker.position.Y, 4f);
    }

    [Fact]
    public void He_takes_his_wheel_with_him_and_leaves_nothing_that_hurts()
    {
        begin(VolcanoBossState.AttackReflectBullet);
        scene.steps(140);
        Assert.Single(shots<BulletReflection>());
        // Begun while the wheel is out, so that he falls with both wheel and coals in play.
        begin(VolcanoBossState.AttackHomingBulletLv2);
        scene.steps(40);
        Assert.InRange(defeat(stoker, stoker.position), 182, 192);
        Assert.Equal(["LanternfallDeeds05"], scene.achievements.told);
    }

    [Fact]
    public void His_fight_allocates_nothing()
    {
        // The wheel is sent out before the measuring starts, so the attacks that follow are
        // measured with it in the scene.
        begin(VolcanoBossState.AttackReflectBullet);
        scene.steps(140);
        expectNoGarbage(stoker, 180, VolcanoBossState.AttackSmash, VolcanoBossState.AttackDash, VolcanoBossState.AttackHomingBulletLv2);
    }
}
