/// <summary>
/// Puts the boss of wheels through its attacks one frame at a time and measures turns, shots,
/// wounds and beams. The constructor waits until the boss is ready, then forces it into Damage to
/// end whatever it began by itself, so each test starts from rest. Tests choose an attack with
/// begin and step until its state ends; the wheels are the boss's children and have states of their
/// own. The hero stands far off at 900 until a test moves him, and BossFight supplies his blow, the
/// defeat and the check for garbage.
/// </summary>
public class FrostTests : BossFight
{
    readonly EnemyFrostBoss river;

    public FrostTests() : base(900, 0, 30)
    {
        river = scene.world.Spawn(Euroza.river).Get<EnemyFrostBoss>()!;
        for (int i = 0; i < 200 && !river.isState(FrostBossState.Wait); i++) scene.steps();
        begin(FrostBossState.Damage); // whatever it had begun by itself is over
        scene.steps(20);
    }

    void begin(FrostBossState state) => river.setState(state, true);
    EnemyFrostBossBody wheel(int index) => river.Children[index];

    [Theory]
    [InlineData(FrostBossState.AttackRotateLV1, 158, 0.99)]
    [InlineData(FrostBossState.AttackRotateLV2, 239, 2.21)]
    [InlineData(FrostBossState.AttackRotateLV3, 299, 3.17)]
    public void The_wheels_turn_round_their_head_faster_and_slower(FrostBossState attack, int frames, double turns)
    {
        begin(attack);
        while (!wheel(0).isState(FrostBossBodyState.Attack)) scene.steps();
        // Counting starts only once the first wheel attacks, so the way into formation is in
        // neither the frames nor the turns.
        float turned = 0, before = river.moveDirection;
        int count = 0;
        for (; river.isState(attack); count++)
        {
            // The steps add up to the whole way because the direction runs on past a full circle:
            // 2.21 turns are about 13.9 radians.
            turned += river.moveDirection - before;
            before = river.moveDirection;
            scene.steps();
        }
        Assert.InRange(count, frames, frames + 2);
        Assert.Equal(turns, turned / MathF.Tau, 0.01);
        Assert.Empty(shots<BulletFrostBossBeam>());
    }

    [Theory, InlineData(FrostBossState.AttackShootLv1, 2), InlineData(FrostBossState.AttackShootLv2, 3)]
    public void Five_wheels_shoot_together(FrostBossState attack, int volleys)
    {
        begin(attack);
        var starts = new List<int>();
        // A shot is known by its object together with its life, so an object used again for a
        // later shot counts as a new one.
        var seen = new HashSet<(Bullet, int)>();
        for (int frame = 1; river.isState(attack); frame++)
        {
            scene.steps();
            foreach (var trout in shots<BulletStraight>()) if (seen.Add((trout, trout.life))) starts.Add(frame);
        }
        // The whole-number division puts five shots into each volley: the first five at 90, the
        // next at 150, then 210. Real frames are rounded down to tens, so 97 counts as 90.
        Assert.Equal(Enumerable.Range(0, volleys * 5).Select(i => 90 + i / 5 * 60), starts.Select(frame => frame - frame % 10));
    }

    [Fact]
    public void Their_lances_shrink_behind_the_last_shot()
    {
        begin(FrostBossState.AttackShootLv1);
        while (river.isState(FrostBossState.AttackShootLv1)) scene.steps();
        var lances = wheel(1).Object.Find("order/body/figure/Weapon")!;
        scene.steps(2);
        Assert.True(lances.Active);
        // Two frames after the attack they must be on their way, neither full nor gone; after
        // eight they are at zero.
        Assert.InRange(lances.LocalScale.X, 0.2f, 0.8f);
        scene.steps(6);
        Assert.Equal(0, lances.LocalScale.X);
    }

    [Theory, InlineData(FrostBossState.AttackFallA, 20, -130), InlineData(FrostBossState.AttackFallReverseA, 54, 190)]
    public void A_wheel_hurts_only_while_it_falls_or_climbs_and_all_wait_for_the_last(FrostBossState attack, int hurting, float end)
    {
        begin(attack);
        int hurts = 0;
        while (river.isState(attack))
        {
            float before = wheel(0).position.Y;
            // Height and attack are read before the step, because the step itself may end the
            // fall.
            bool falls = wheel(0).isAttack;
            scene.steps();
            // Frames without a requested attack are left out, so the count holds just those in
            // which the wheel can hurt.
            if (wheel(0).cachedCollisionController!.requestedAttacks.Count == 0) continue;
            hurts++;
            Assert.True(falls && MathF.Abs(wheel(0).position.Y - before) > 5);
        }
        Assert.InRange(hurts, hurting, hurting + 1);
        Assert.Equal(end, wheel(0).position.Y, 1.0);
        // When the boss's state ends, the wheels 0 and 5 are both at the end height, so the state
        // has waited for the later one.
        Assert.Equal(end, wheel(5).position.Y, 1.0);
    }

    [Theory, InlineData(0), InlineData(3)]
    public void Blades_hurt_whom_they_push_before_them(int index)
    {
        // A second hero is the target, 100 below the wheel, and the angle of -PI / 2 sends the
        // wheel down at him.
        var pushed = scene.place(new Hero { data = new() }, 0, -200, new CollisionContoller());
        pushed.initializeHP(100);
        wheel(index).warp(new(0, -100, 0));
        (wheel(index).targetModel, wheel(index).moveDirection) = (pushed, -MathF.PI / 2);
        wheel(index).setState(FrostBossBodyState.Trace, true);
        scene.steps(100);
        Assert.True(pushed.position.Y < -205);
        Assert.False(pushed.isMaxHp);
    }

    [Fact]
    public void Between_its_attacks_it_goes_now_to_one_side_now_to_the_other()
    {
        var sides = new HashSet<int>();
        for (int i = 0; i < 3600; i++)
        {
            // Remembers the state before the step, so that the side is noted once, in the frame in
            // which it leaves Wait.
            bool waited = river.isState(FrostBossState.Wait);
            scene.steps();
            if (waited && !river.isState(FrostBossState.Wait)) sides.Add(MathF.Sign(wheel(0).position.X));
        }
        Assert.Equal([-1, 1], sides.Order());
    }

    [Fact]
    public void One_swing_over_two_wheels_is_one_wound()
    {
        hero.warp((wheel(3).position + wheel(4).position) / 2); // they hang close together
        int before = river.hp, wounds = 0;
        // Counts at the boss's own controller, where the hits on two wheels must arrive as one.
        river.cachedCollisionController!.onDamageHit += (_, _, _) => wounds++;
        hero.strike();
        scene.steps(3);
        int once = before - river.hp;
        Assert.Equal((1, true), (wounds, once > 0));
        hero.strike();
        scene.steps(3);
        // The second blow falls three frames after the first, within the 30 frames of rest given
        // in the constructor, so it takes nothing.
        Assert.Equal(before - once, river.hp);
        // The wheel keeps its own single point: the life that is lost is the boss's.
        Assert.Equal(1, wheel(3).hp);
        Assert.True(stopsWhenHit(wheel(3)));
    }

    [Fact]
    public void It_melts_in_slow_motion_and_leaves_nothing_that_hurts()
    {
        begin(FrostBossState.AttackRotateLV3);
        scene.steps(120);
        // A beam has to be there before the defeat, or the check that no shots are left would have
        // nothing to clear.
        Assert.Single(shots<BulletFrostBossBeam>());
        Assert.InRange(defeat(river, wheel(0).position), 102, 110);
        Assert.DoesNotContain(river.Children, body => body.Exists());
        Assert.Equal(["LanternfallDeeds04"], scene.achievements.told);
    }

    [Fact]
    public void A_jet_ends_in_the_middle_of_the_world_or_at_the_first_wall_and_follows_its_place()
    {
        TerrainManager.Instance!.initialize(40, 20);
        var jet = (BulletFrostBossBeam)river.requestBullet(Euroza.beam, new(100, 0, 0), 1)!;
        scene.steps();
        // Without walls the jet from 100 ends at 0, the middle, and so is 100 long.
        check(100, 0, -1);
        // Two cells, one on each side of the height 0, close the line on which the jet runs. They
        // reach from 0 to 32, so it ends at 32 and is 68 long.
        TerrainManager.Instance.blockade(new(16, 16, 0));
        TerrainManager.Instance.blockade(new(16, -16, 0));
        scene.steps();
        check(68, 32, -1);
        // From the left it turns round and meets the other face of the same wall at 0, after 64.
        jet.position = new(-64, 0, 0);
        scene.steps();
        check(64, 0, 1);
        jet.kill();
        Assert.Empty(shots<BulletFrostBossBeam>());

        void check(float length, float end, float way)
        {
            // The picture and the collision must have the same length, or the jet would hurt where
            // it isn't seen.
            Assert.Equal(length, jet.cachedSprite!.Size!.Value.X, 0.2);
            Assert.Equal(length, jet.cachedCollisionController!.scale.X, 0.2);
            Assert.Equal(end, jet.Impact.Position.X, 0.2);
            Assert.Equal(way, MathF.Cos(jet.moveDirection), 0.01);
        }
    }

    [Fact]
    public void Its_fight_allocates_nothing()
    {
        hero.warp(new(0, -100, 0));
        expectNoGarbage(river, 240, FrostBossState.AttackFallReverseB, FrostBossState.AttackBoomerang, FrostBossState.AttackShootLv3,
            FrostBossState.AttackRotateLV3);
    }
}
