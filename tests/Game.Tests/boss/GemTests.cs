/// <summary>
/// Drives an EnemyGemBoss, spawned as a lamp, frame by frame through a play scene and checks how it
/// circles, shoots, takes its level and ends. The constructor sets the hero's level to 12 before
/// the lamp is spawned and then waits for GemBossState.Wait, so a test starts with a lamp at rest.
/// From there it either lets the lamp choose its states and follows with await, or forces one with
/// setState, and reads positions, shots and candles between calls of scene.steps.
/// </summary>
public class GemTests : BossFight
{
    readonly EnemyGemBoss lamp;

    public GemTests() : base(40, -60, 30)
    {
        GameData.current.inventory.hero.level = 12;
        lamp = scene.world.Spawn(Lustrel.lamp).Get<EnemyGemBoss>()!;
        await(GemBossState.Wait);
    }

    /// <summary>
    /// Steps up to 400 frames until the lamp is in the state, and not at all if it already is. The
    /// assertion turns a state that doesn't come into a failure instead of an endless loop.
    /// </summary>
    void await(GemBossState state)
    {
        for (int i = 0; i < 400 && !lamp.isState(state); i++) scene.steps();
        Assert.True(lamp.isState(state));
    }

    [Fact]
    public void Its_ring_hangs_round_it_from_its_first_frame_on()
    {
        var other = scene.world.Spawn(Lustrel.lamp).Get<EnemyGemBoss>()!;
        scene.steps();
        Assert.InRange(Vector3.Distance(other.Chandelier.Position, other.Ring.Position), 0, 10);
    }

    /// <summary>
    /// The speed is an angle in radians per frame on a circle of radius 320: 0.01 makes 3.2 units a
    /// frame at full life, 0.015 makes 4.8 at half.
    /// </summary>
    [Theory, InlineData(1, 0.01f), InlineData(0.5f, 0.015f)]
    public void It_goes_round_the_faster_the_less_life_it_has(float life, float speed)
    {
        lamp.setHP((int)(lamp.maxHP * life));
        scene.steps();
        var before = lamp.position;
        scene.steps();
        Assert.Equal(320, lamp.position.Length(), 0.01);
        Assert.Equal(speed * 320, Vector3.Distance(before, lamp.position), 0.02);
        lamp.setState(GemBossState.Damage, true);
        scene.steps(2);
        before = lamp.position;
        scene.steps(20);
        Assert.Equal(before, lamp.position);
    }

    [Fact]
    public void Glass_falls_on_the_hero_and_then_five_flames_rise_and_fly_at_him_each_time()
    {
        // Object and life together tell shots apart, so a flame object that returns with another
        // life in a later round counts as new.
        var seen = new HashSet<(Bullet, int)>();
        for (int round = 0; round < 3; round++)
        {
            await(GemBossState.AttackB);
            scene.steps();
            Assert.Equal((hero.position, 0f), (shots<BulletInstallation>().Single().position, shots<BulletInstallation>().Single().rotationZ));
            scene.steps(50);
            Assert.Equal(5, shots<BulletInstallation>().Count());
            await(GemBossState.Wait);
            await(GemBossState.AttackA);

            var starts = new List<int>();
            var first = shots<BulletStraight>().Single(flame => !seen.Contains((flame, flame.life)));
            var ways = new List<float>();
            for (int frame = 1; frame < 60; frame++)
            {
                foreach (var flame in shots<BulletStraight>()) if (seen.Add((flame, flame.life))) starts.Add(frame);
                if (first.isState(StraightBulletState.Idle)) ways.Add(first.position.Y - first.startPosition.Y);
                scene.steps();
            }
            // Five flames, 11 frames apart: the last one comes at 1 + 4 * 11 = 45.
            Assert.Equal([1, 12, 23, 34, 45], starts);
            Assert.Contains(ways, way => MathF.Abs(way - 67.9f) < 0.1f);
            Assert.Equal((32, 96f), (ways.Count(way => way > 0), MathF.Round(ways[^1], 1)));
            Assert.Equal(0, MathUtil.wrapAngle(MathUtil.angle(hero.cog - first.position) - first.moveDirection), 0.05);
        }
    }

    [Fact]
    public void No_candle_burns_before_its_glass_falls_also_if_it_was_kept_from_shooting()
    {
        var candles = lamp.Ring.Get<CandleRing>()!;
        await(GemBossState.AttackB);
        await(GemBossState.AttackA);
        scene.steps(20);
        Assert.InRange(candles.lit, 1, 4);
        // Breaks the attack off while candles are still lit; they must be out by the time the lamp
        // waits again.
        lamp.setState(GemBossState.Damage);
        await(GemBossState.Wait);
        Assert.Equal(0, candles.lit);
        await(GemBossState.AttackB);
    }

    /// <summary>
    /// The lower level wins: the hero has 12, so a place of 30 gives 12, while a place of 5 gives
    /// 5.
    /// </summary>
    [Theory, InlineData(30, 12), InlineData(5, 5)]
    public void Its_level_is_limited_by_the_heros(int place, int level)
    {
        SystemManager.current.stageData = new() { Level = place };
        lamp.applyStageLevel();
        Assert.Equal(level, lamp.level);
        SystemManager.current.stageData = null;
    }

    [Fact]
    public void It_leaves_nothing_that_hurts()
    {
        await(GemBossState.AttackB);
        scene.steps(10);
        Assert.InRange(defeat(lamp, lamp.position), 182, 190);
    }

    [Fact]
    public void Its_fight_allocates_nothing()
    {
        Garbage.expectNone(6, () => scene.steps(480));
    }
}
