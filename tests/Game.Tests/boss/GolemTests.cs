/// <summary>
/// Checks the EnemyGolemBoss, a hill with two hands that have states of their own, by forcing one
/// attack at a time and comparing places, shots and hits at exact frames. The constructor waits for
/// the golem to be ready, forces Damage and lets 100 frames pass, so that nothing it began by
/// itself disturbs the counts. A test then calls begin, steps the scene and reads the golem, its
/// hands or the shots. Frame numbers count from begin, so an extra step in between shifts what
/// follows.
/// </summary>
public class GolemTests : BossFight
{
    readonly EnemyGolemBoss golem;

    public GolemTests() : base(600, 0, 30)
    {
        golem = scene.world.Spawn(Glinarz.hill).Get<EnemyGolemBoss>()!;
        for (int i = 0; i < 200 && !golem.isState(GolemBossState.Wait); i++) scene.steps();
        golem.setState(GolemBossState.Damage, true); // whatever it had begun by itself is over, and what it threw has landed
        scene.steps(100);
    }

    EnemyGolemBossHand right => golem.hands[0];
    EnemyGolemBossHand left => golem.hands[1];

    void begin(GolemBossState state) => golem.setState(state, true);

    [Theory, InlineData(GolemBossState.AttackHand, 74), InlineData(GolemBossState.AttackHand_1, 54)]
    public void A_hand_is_lifted_falls_and_rests_three_times_and_the_other_one_follows(GolemBossState attack, int framesEach)
    {
        // A round is the way up, 32 frames, and as long again as the way up. With 74 frames that
        // is 21 + 32 + 21, so the fist lands at frame 53; with 54 it is 11 + 32 + 11 and frame 43.
        int way = (framesEach - 32) / 2, land = way + 32;
        var hits = new List<int>();
        hero.initializeHP(10000);
        hero.cachedCollisionController!.onDamageHit += (_, _, _) => hits.Add(0);

        begin(attack);
        scene.steps(way);
        Assert.Equal(new(192, 192, 0), right.position);
        hero.warp(new(256, -40, 0)); // where only the fist reaches him, at the end of its way
        // Stops two frames before the landing: the hero already stands under the fist and must not
        // be hurt yet.
        scene.steps(land - way - 2);
        Assert.Empty(hits);
        scene.steps(2);
        Assert.Equal(new(256, 0, 0), right.position);
        Assert.Single(hits);

        hero.warp(new(600, 0, 0));
        // The left hand runs 30 frames behind the right one, so it lands now.
        scene.steps(30);
        Assert.Equal(new(-256, 0, 0), left.position);
        // Fills up to three full rounds since begin: for 74 frames, 53 + 30 + 139 = 222. The right
        // hand is done then, but the attack goes on for the left one, which needs its 30 frames
        // more.
        scene.steps(3 * framesEach - land - 30);
        Assert.True(right.isState(GolemHandState.Wait));
        Assert.Equal(new(128, 0, 0), right.position);
        Assert.True(golem.isState(attack));
        scene.steps(30);
        Assert.Equal(new(-128, 0, 0), left.position);
    }

    [Theory, InlineData(GolemBossState.AttackHand), InlineData(GolemBossState.AttackHand_1)]
    public void The_ground_is_marked_for_all_to_see_until_the_fist_lands_though_blows_hold_it_up(GolemBossState attack)
    {
        begin(attack);
        // Taken before the first step, so the mark has to be there as soon as the attack begins.
        var mark = (GUIWarning)scene.game.PooledObjects.getPool(PoolKind.Warning).firstActive!.Object;
        int frame = 0, dark = 0;
        for (; !mark.isDisposed; frame++)
        {
            // Changes the golem's pace every 15 frames, as blows would. The mark must follow the
            // fist's real progress: a mark on a fixed count of frames would be gone before the
            // hand is at its goal.
            if (frame % 15 == 0) golem.setDelta(0.3f, 6, 0);
            scene.steps();
            if (mark.Renderer.Alpha < 0.1f) dark++;
        }
        Assert.Equal(new(256, 0, 0), right.position);
        // The mark may blink, but be nearly invisible for a quarter of its frames at most: 20 of
        // 80, for example.
        Assert.InRange(dark, 0, frame / 4);
    }

    [Fact]
    public void Hands_that_wait_wake_with_the_hill()
    {
        golem.setHP(golem.maxHP / 2);
        while (golem.phase < 1) scene.steps();
        scene.steps();
        Assert.Contains(right.BodyTransform!.Get<SpriteRenderer>()!.Sprite!, Assets.Get(BossSprites.rightHands[1]).Sprites);
        Assert.Contains(left.BodyTransform!.Get<SpriteRenderer>()!.Sprite!, Assets.Get(BossSprites.leftHands[1]).Sprites);
    }

    /// <summary>
    /// Each wave brings 84 shots, so three make 252 and four make 336. Rows come 20 frames apart
    /// from frame 61 on.
    /// </summary>
    [Theory, InlineData(GolemBossState.AttackEarthQuake, 3), InlineData(GolemBossState.AttackEarthQuake_1, 4)]
    public void The_ground_breaks_open_in_rows(GolemBossState attack, int waves)
    {
        var rows = new Dictionary<int, HashSet<BulletStay>>();
        begin(attack);
        int frame = 0;
        var seen = new HashSet<(BulletStay, int)>();
        for (; golem.isState(attack) && frame < 700; frame++)
        {
            scene.steps();
            foreach (var bullet in shots<BulletStay>())
                if (seen.Add((bullet, bullet.life))) (rows.TryGetValue(frame + 1, out var row) ? row : rows[frame + 1] = []).Add(bullet);
        }
        Assert.Equal(84 * waves, seen.Count);
        Assert.Equal([61, 81, 101, 121, 141], rows.Keys.Order().Take(5));
        Assert.Equal(12, rows[61].Count);
    }

    [Fact]
    public void A_rock_flies_at_whoever_is_there_and_a_blow_makes_the_hand_drop_it()
    {
        begin(GolemBossState.AttackRockR);
        scene.steps(60);
        Assert.Single(shots<BulletStraightGolemRock>());
        golem.setState(GolemBossState.Damage);
        scene.steps(60);
        Assert.Empty(shots<BulletStraightGolemRock>());

        begin(GolemBossState.AttackRockL);
        // Straight below the left hand, which rests at x = -128, so the rock has to fly at -π/2.
        hero.warp(new(-128, -100, 0));
        scene.steps(91);
        Assert.Equal(-MathF.PI / 2, shots<BulletStraightGolemRock>().Single().moveDirection, 0.1);
    }

    [Fact]
    public void The_last_rock_of_a_volley_flies_though_the_hill_has_begun_to_whirl()
    {
        begin(GolemBossState.AttackRockR_Combo);
        scene.steps(51);
        // The whirl begins 51 frames into the volley, before the last rock is thrown. That rock
        // must still be flying 38 frames later, and only after that do both hands have to whirl.
        begin(GolemBossState.AttackTackle);
        scene.steps(38);
        Assert.True(shots<BulletStraightGolemRock>().Single().isState(StraightBulletState.Loop));
        scene.steps(30);
        Assert.True(right.isState(GolemHandState.Whirl) && left.isState(GolemHandState.Whirl));
    }

    [Theory, InlineData(GolemBossState.AttackTackle), InlineData(GolemBossState.AttackEarthQuake), InlineData(GolemBossState.AttackHand)]
    public void Stopped_in_the_middle_of_a_lunge_it_attacks_from_its_place_again(GolemBossState next)
    {
        begin(GolemBossState.AttackTackle);
        scene.steps(200);
        begin(GolemBossState.Damage);
        // Makes sure that the lunge had really carried it away; otherwise the check at the end
        // would prove nothing.
        Assert.NotEqual(golem.BasePosition, golem.position);
        begin(next);
        scene.steps(31);
        Assert.Equal(golem.BasePosition, golem.position);
    }

    [Fact]
    public void One_swing_over_hand_and_hill_is_one_wound()
    {
        // A place from which one swing reaches both the hand and the hill. The hill alone loses
        // hp, and once; the hand's own hp stays at 1.
        hero.warp(new(90, 170, 0));
        int before = golem.hp, wounds = 0;
        golem.cachedCollisionController!.onDamageHit += (_, _, _) => wounds++;
        hero.strike();
        scene.steps(3);
        int once = before - golem.hp;
        Assert.Equal((1, true), (wounds, once > 0));
        Assert.Equal(1, right.hp);
        // A second blow three frames after the first takes nothing; after 30 frames more a blow
        // counts again.
        hero.strike();
        scene.steps(3);
        Assert.Equal(before - once, golem.hp);
        scene.steps(30);
        hero.strike();
        scene.steps(3);
        Assert.True(golem.hp < before - once);
        Assert.True(stopsWhenHit(right));
    }

    [Fact]
    public void It_lies_down_in_slow_motion_and_leaves_nothing_that_hurts()
    {
        begin(GolemBossState.AttackEarthQuake);
        // By frame 90 the rows of frames 61 and 81 have broken out, so the golem falls in the
        // middle of its attack.
        scene.steps(90);
        Assert.InRange(defeat(golem, new(0, 140, 0)), 182, 190);
        Assert.False(right.Exists() || left.Exists());
        Assert.Equal(["LanternfallDeeds03"], scene.achievements.told);
    }

    [Fact]
    public void Its_fight_allocates_nothing()
    {
        hero.warp(new(0, 120, 0));
        expectNoGarbage(golem, 240, GolemBossState.AttackHand, GolemBossState.AttackRockR, GolemBossState.AttackEarthQuake_1,
            GolemBossState.AttackTackle);
    }
}
