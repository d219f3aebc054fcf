/// <summary>
/// Drives one moth boss through its states and checks where it stands, how visible it is and when
/// its drops fall. The constructor spawns the boss and steps the scene until its Rouse state is
/// over, so a test starts with a boss that already acts. The tests then force a state with setState
/// and advance the scene themselves, which makes the numbers in the asserts counts of updates.
/// </summary>
public class MothTests : BossFight
{
    readonly EnemyDeepForestBoss moth;

    public MothTests() : base(40, -80, rest: 1)
    {
        moth = scene.world.Spawn(Mashuri.moth).Get<EnemyDeepForestBoss>()!;
        while (moth.phase < 0 || moth.isState(DeepForestBossState.Rouse)) scene.steps();
    }

    /// <summary>
    /// Returns only once the state has been left, so the asserts that follow read what the state
    /// leaves behind.
    /// </summary>
    void perform(DeepForestBossState state)
    {
        moth.setState(state, true);
        while (moth.isState(state)) scene.steps();
    }

    [Fact]
    public void She_comes_from_the_right_then_from_the_left_at_his_height()
    {
        perform(DeepForestBossState.Warp);
        Assert.Equal(new(120, hero.cog.Y - 64, 0), moth.position);
        Assert.True(moth.isFlip && moth.moveDirection > 3);
        perform(DeepForestBossState.Warp);
        Assert.Equal(-120, moth.position.X);
        Assert.True(!moth.isFlip && moth.moveDirection == 0);
        Assert.Equal(1, moth.alpha);

        // Either side of the hero will do, hence the absolute distance.
        perform(DeepForestBossState.WarpPlayer);
        Assert.Equal(48, MathF.Abs(moth.position.X - hero.position.X));
        perform(DeepForestBossState.WarpCenter);
        Assert.Equal(default, moth.position);
    }

    [Fact]
    public void Her_shadow_and_her_light_go_and_come_with_her()
    {
        var shadow = moth.Object.Find("shadow")!.Get<SpriteRenderer>()!;
        var light = moth.Object.Find("Light")!.Get<Lamp>()!;
        perform(DeepForestBossState.WarpCenter);
        // Taken while she is wholly visible, because the shadow's full alpha need not be 1 as the
        // lamp's is.
        float full = shadow.Alpha;
        moth.setState(DeepForestBossState.Warp, true);
        while (moth.alpha > 0) scene.steps();
        Assert.Equal((0f, 0f), (shadow.Alpha, light.Alpha));
        while (moth.alpha < 1) scene.steps();
        Assert.Equal((full, 1f), (shadow.Alpha, light.Alpha));
    }

    [Fact]
    public void Wax_falls_from_its_places_straight_down_one_after_another()
    {
        moth.setState(DeepForestBossState.AttackBulletA, true);
        var seen = new Dictionary<BulletStraight, int>();
        for (int frame = 1; frame <= 120; frame++)
        {
            scene.steps();
            foreach (var drop in shots<BulletStraight>())
            {
                // TryAdd fails for a drop already noted, so the checks below run once per drop and
                // seen.Count - 1 is its index: the third new drop is held against
                // BulletPositions[2].
                if (!seen.TryAdd(drop, frame)) continue;
                Assert.Equal(moth.BulletPositions[seen.Count - 1].X, drop.position.X);
                Assert.Equal(-MathF.PI / 2, drop.moveDirection);
            }
        }
        // Eight drops, 12 updates apart: 31 + 7 * 12 = 115.
        Assert.Equal([31, 43, 55, 67, 79, 91, 103, 115], seen.Values);
    }

    [Fact]
    public void A_stagger_ends_what_she_was_doing_and_she_goes_on_at_once()
    {
        while (!moth.isState(DeepForestBossState.Warp) && !moth.isState(DeepForestBossState.WarpPlayer)) scene.steps(); // more always follows these
        moth.setState(DeepForestBossState.Damage, true);
        int frames = 0;
        for (; moth.isState(DeepForestBossState.Damage); frames++) scene.steps();
        Assert.InRange(frames, 120, 124);
        Assert.False(moth.isState(DeepForestBossState.Wait));
    }

    [Fact]
    public void Her_fight_allocates_nothing() => Garbage.expectNone(12, () => scene.steps(600));
}
