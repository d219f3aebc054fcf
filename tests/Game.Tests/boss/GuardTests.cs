/// <summary>
/// Tests the two guards, EnemyDarkKnightB (Dolu) and EnemyDarkKnight (Machir), alone and as a pair
/// in which she joins once he has lost enough life. A test gets its bosses from pair or alone,
/// which return them awake in phase 0, then forces states or hp and moves on by scene.steps or
/// until. The pair is tied together through Buddy, and the EnemyManager may call the fight won only
/// when both are gone. Some tests put a stage into the shared SystemManager.current and set it back
/// to null at the end.
/// </summary>
public class GuardTests() : BossFight(300, 0, rest: 1, reach: 60)
{
    (EnemyDarkKnightB dolu, EnemyDarkKnight machir) pair()
    {
        // Only Dolu is spawned into the world. Machir is made from her template, put under
        // scene.game.temp and waits there inactive; the two must know each other as Buddy before
        // the first step. Returns when he has finished rousing.
        var dolu = scene.world.Spawn(Dolu.guard).Get<EnemyDarkKnightB>()!;
        var machir = Machir.partner().Get<EnemyDarkKnight>()!;
        machir.Object.SetParent(scene.game.temp, false);
        (dolu.Buddy, machir.Buddy) = (machir, dolu);
        until(() => dolu.phase == 0 && !dolu.isState(DarkKnightBState.Rouse));
        return (dolu, machir);
    }

    EnemyDarkKnight alone()
    {
        var machir = scene.world.Spawn(Machir.alone).Get<EnemyDarkKnight>()!;
        until(() => machir.phase == 0 && !machir.isState(DarkKnightState.Rouse));
        return machir;
    }

    /// <summary>
    /// Checks first and steps after, so it takes no frame if the condition already holds. It fails
    /// when the condition is still false after most steps: with 2 it checks three times and steps
    /// twice.
    /// </summary>
    void until(Func<bool> isSo, int most = 400)
    {
        for (; !isSo(); most--)
        {
            Assert.True(most > 0);
            scene.steps();
        }
    }

    [Fact]
    public void Their_level_is_that_of_the_place_not_of_the_hero()
    {
        (SystemManager.current.stageData, GameData.current.inventory.hero.level) = (new() { Level = 36 }, 20);
        // The place has 36 and the hero 20; here the hero's level doesn't limit the boss.
        Assert.Equal(36, pair().dolu.level);
        SystemManager.current.stageData = null;
    }

    [Fact]
    public void Together_Machir_hits_no_harder_than_Dolu()
    {
        var (alone, partner) = (strengths(Machir.alone), strengths(Machir.partner));
        // As a partner her damage is scaled by the ratio of the two Blow values. If his were 80
        // and hers 100, the share would be 0.8 and a strength of 50 would become 40.
        float share = EnemyKind.ofBoss(EnemyId.Dolu).Blow / EnemyKind.ofBoss(EnemyId.Machir).Blow;
        Assert.All(alone.Zip(partner), blow => Assert.Equal(blow.First * share, blow.Second, 0.001f));

        static float[] strengths(Template guard)
        {
            // The order of the four values matters, since Zip compares them by their place in the
            // array.
            var machir = guard().Get<EnemyDarkKnight>()!;
            return [machir.Blade.BaseDamage, machir.Quake.BaseDamage, machir.Cut().Get<BulletStay>()!.Shape!.BaseDamage,
                machir.HeldBlade().Get<BulletStraight>()!.Shape.BaseDamage];
        }
    }

    [Fact]
    public void She_stays_with_a_hero_who_has_fallen()
    {
        var machir = alone();
        machir.warp(new(200, 0, 0));
        // With the hero at 0 hp her run must not carry her past him: she may end between her start
        // at 200 and x = 300.
        hero.setHP(0);
        machir.setState(DarkKnightState.Run, true);
        scene.steps(60);
        Assert.InRange(machir.position.X, 200, 300);
    }

    [Fact]
    public void Her_lunge_hurts_nobody_to_whom_she_turns_after_it()
    {
        var machir = alone();
        machir.setState(DarkKnightState.AttackC, true);
        // Stops at the first frame outside the attack, so no attack may be left over at the moment
        // she is free to turn.
        until(() => !machir.isState(DarkKnightState.AttackC));
        Assert.Empty(machir.cachedCollisionController!.requestedAttacks);
    }

    [Fact]
    public void Her_cut_is_seen_as_far_ahead_as_it_hits()
    {
        var cut = scene.game.take<BulletStay>(Machir.slash);
        cut.setupBullet(default, 0, 1, hero);
        scene.steps(2);
        var (pictures, batch, reach) = (new List<Renderer>(), new Batch(), cut.Shape!.Shapes[0]);
        cut.Object.GetAllBelow(pictures);
        foreach (var picture in pictures) picture.Draw(batch);
        // The farthest x of the circle round p0 is p0.X plus the radius. The rightmost corner
        // drawn must match it within 10 units, so the picture neither hides nor overstates the
        // reach.
        Assert.Equal(reach.p0.X + reach.radius, batch.Corners.ToArray().Max(static corner => corner.Place.X), 10f);
    }

    /// <summary>
    /// The four cases combine both signs of side with both signs of away.
    /// </summary>
    [Theory, InlineData(1, 2), InlineData(1, -2), InlineData(-1, 2), InlineData(-1, -2)]
    public void Whoever_stands_outside_her_mark_is_safe(float side, float away)
    {
        var machir = alone();
        machir.setState(DarkKnightState.AttackQuake, true);
        expectSafeOutside(machir.Quake, 54, side, away);
    }

    [Fact]
    public void A_copied_boss_has_the_level_of_its_place_and_is_worth_half_a_level()
    {
        // Set before she is spawned: nothing here calls applyStageLevel, so she has to take up the
        // level while she appears and wakes.
        SystemManager.current.stageData = new() { Level = 20, Battle = BiomeId.FortBoss, BossID = (int)EnemyId.Machir };
        GameData.current.inventory.hero.level = 20;
        var guess = alone();
        Assert.Equal((20, ParameterMaster.getLevelKills(20)), (guess.level, guess.Parameter.Ratio));
        SystemManager.current.stageData = null;
    }

    /// <summary>
    /// A ring is six shots on successive frames, 60 degrees apart, and the second ring is turned by
    /// 30. In the second case its third shot comes at 116 + 2 = 118 and flies at 30 + 120 = 150
    /// degrees.
    /// </summary>
    [Theory]
    [InlineData(DarkKnightBState.AttackC, 0, new[] { 49 })]
    [InlineData(DarkKnightBState.AttackC_B, 24, new[] { 50, 116 })]
    public void Rings_leave_one_by_one_wherever_he_looks(DarkKnightBState attack, float height, int[] starts)
    {
        var (dolu, _) = pair();
        // Some direction other than 0; if the rings followed his look, the degrees below would all
        // be shifted.
        dolu.moveDirection = 2;
        dolu.setState(attack, true);
        var seen = new HashSet<Bullet>();
        var left = new List<(int frame, int degrees)>();
        // The second ring's last shot leaves at 116 + 5 = 121, so 125 frames cover both rings.
        for (int frame = 1; frame <= 125; frame++)
        {
            scene.steps();
            foreach (var ring in shots<BulletStraight>())
            {
                if (!seen.Add(ring)) continue;
                left.Add((frame, (int)MathF.Round(MathUtil.toDegrees(ring.moveDirection))));
                Assert.Equal(dolu.position.Y + height, ring.position.Y, 4f);
            }
        }
        Assert.Equal(starts.SelectMany((start, ring) => Enumerable.Range(0, 6).Select(i => (start + i, ring * 30 + i * 60))), left);
    }

    [Fact]
    public void She_comes_once_when_he_has_lost_three_tenths_and_drives_on_when_he_is_gone()
    {
        var (dolu, machir) = pair();
        dolu.initializeHP(1000);
        // The limit is exact: 701 of 1000 keeps her away, 700 brings her.
        dolu.setHP(701);
        scene.steps(2);
        Assert.False(machir.Object.Active);
        dolu.setHP(700);
        scene.steps(2);
        Assert.True(machir.isState(DarkKnightState.Setup));
        // While she is in Setup a blow on her takes nothing.
        hero.warp(machir.position);
        hero.strike();
        scene.steps(2);
        Assert.Equal(machir.maxHP, machir.hp);

        until(() => !machir.isState(DarkKnightState.Setup));
        Assert.Equal(1, machir.phase);
        Assert.Equal(0, machir.EyeLighting.alpha);
        dolu.setHP(1);
        hero.warp(dolu.position);
        hero.strike();
        until(() => dolu.isDead);
        // His death alone moves her from phase 1 to phase 2, and her eyes light up only after
        // that. The fight isn't over, and no achievement has been told.
        until(() => machir.phase == 2, 900);
        until(() => machir.EyeLighting.alpha == 1, 900);
        Assert.False(EnemyManager.Instance!.isAllEnemyDead());
        Assert.Empty(scene.achievements.told);
    }

    [Fact]
    public void One_blow_that_kills_him_still_brings_her_and_only_her_end_is_the_end()
    {
        var (dolu, machir) = pair();
        // A single hp lets him die without passing the limit at which she would have come, so his
        // death itself has to bring her.
        dolu.initializeHP(1);
        hero.warp(dolu.position);
        hero.strike();
        until(() => dolu.isDead);
        while (dolu.Exists())
        {
            // Checked in each frame until he is gone: there must be no gap in which the manager
            // finds nobody left and takes the fight for won.
            Assert.False(EnemyManager.Instance!.isAllEnemyDead() || EnemyManager.Instance.isWon());
            scene.steps();
        }
        Assert.Empty(scene.achievements.told);

        machir.setState(DarkKnightState.AttackQuake, true);
        // Three blades hang in the air when she is struck down; they have to vanish with her.
        scene.steps(60);
        Assert.Equal(3, shots<BulletStraight>().Count());
        machir.setHP(1);
        hero.warp(machir.position);
        hero.strike();
        until(() => machir.isDead);
        Assert.Empty(shots<BulletStraight>());
        until(() => !machir.Exists());
        Assert.True(EnemyManager.Instance!.isAllEnemyDead());
        Assert.Empty(EnemyManager.Instance.enemyWorks);
        Assert.Single(scene.achievements.told);
    }

    /// <summary>The game was closed right behind the last blow. He is there anew and goes; she hasn't come again at all.</summary>
    [Fact]
    public void Whoever_comes_back_to_their_gate_finds_what_their_end_has_left()
    {
        var (dolu, machir) = pair();
        bool isFree = false, isSettled = false;
        var hook = new Vector3(200, 100, -90);
        dolu.onLetGo = () =>
        {
            isFree = true;
            FreedLantern.release(scene.game.temp, 5, dolu.position, hook);
        };
        var atEase = Keepers.doluAtEase();
        dolu.onEnded = () =>
        {
            // Takes over isFree instead of true, so that the last check also proves that onLetGo
            // ran before onEnded.
            isSettled = isFree;
            KeeperStages.placeAtEase(scene.game.temp, atEase, dolu.position, false);
        };
        EnemyManager.Instance!.sendAway();
        // No frame has passed since sendAway: the lantern must be on its hook at once rather than
        // on its way there.
        Assert.Equal(hook, scene.game.temp.Find("FreedLantern")!.Position);
        Assert.Equal(1, atEase.Find("body")!.Get<SpriteRenderer>()!.Alpha);
        scene.steps(60);
        Assert.Equal((true, false, false), (isSettled, dolu.Exists(), machir.Object.Active));
        Assert.Single(scene.achievements.told);
    }

    [Fact]
    public void Blades_hang_for_a_second_and_fly_to_where_he_is_then_whatever_has_become_of_her()
    {
        var machir = alone();
        machir.setState(DarkKnightState.AttackQuake, true);
        scene.steps(51);
        // An array keeps hold of the blade that is killed below, so its state can still be checked
        // at the end.
        var blades = shots<BulletStraight>().ToArray();
        Assert.Equal(3, blades.Length);
        // Neither her stagger nor the loss of one blade may stop the others. The hero moves as
        // well, to show that they take aim when they start and not when they were hung up.
        machir.setState(DarkKnightState.Damage, true);
        blades[0].kill();
        hero.warp(new(0, -200, 0));
        // 51 + 57 = 108 frames after the attack began they still hang; at 110 they fly.
        scene.steps(57);
        Assert.All(blades[1..], blade => Assert.True(blade.isState(StraightBulletState.Idle)));
        scene.steps(2);
        Assert.All(blades[1..], blade =>
        {
            Assert.True(blade.isState(StraightBulletState.Loop));
            Assert.Equal(MathUtil.angle(hero.cog - blade.position), blade.moveDirection, 0.05f);
        });
        Assert.False(blades[0].Object.Active);
    }

    [Theory, InlineData(DarkKnightState.AttackDiveStart, 1), InlineData(DarkKnightState.AttackSlashB, 21)]
    public void Machir_turns_to_whoever_stands_behind_her_before_she_strikes(DarkKnightState attack, int frames)
    {
        var machir = alone();
        machir.warp(new(400, 0, 0));
        // Turns her to the right, with the hero on her left, so isFlip can only become true if the
        // attack turns her.
        machir.moveDirection = 0;
        machir.flipScale(false);
        machir.setState(attack, true);
        scene.steps(frames);
        Assert.True(machir.isFlip);
    }

    [Fact]
    public void Machir_is_seen_falling_when_a_blow_cuts_off_her_dive()
    {
        var machir = alone();
        var body = machir.BodyTransform!;
        machir.setState(DarkKnightState.AttackA, true);
        scene.steps(18);
        float low = body.LocalPosition.Y;
        machir.setState(DarkKnightState.Damage);
        scene.steps();
        // The picture starts 20 to 40 units above its height in the dive and must be back at
        // exactly that height six frames later, so the fall is seen and leaves no offset behind.
        Assert.InRange(body.LocalPosition.Y, low + 20, low + 40);
        scene.steps(6);
        Assert.Equal(low, body.LocalPosition.Y);
    }

    [Fact]
    public void A_phase_that_falls_due_during_a_change_of_phase_still_comes()
    {
        var machir = scene.world.Spawn(Machir.alone).Get<EnemyDarkKnight>()!;
        // Waits for phase 0 only, not for the end of Rouse as alone does, so that the loss of life
        // falls into the change of phase. Phase 2 must follow all the same.
        until(() => machir.phase == 0);
        machir.setHP(machir.maxHP / 10);
        until(() => machir.phase == 2);
        until(() => !machir.isState(DarkKnightState.Rouse));
    }

    [Fact]
    public void Their_fight_allocates_nothing()
    {
        var (dolu, machir) = pair();
        dolu.initializeHP(int.MaxValue);
        // Half his life is below the seven tenths at which she comes. Measuring starts only when
        // both are in phase 1, so her entrance isn't counted.
        dolu.setHP(int.MaxValue / 2);
        until(() => machir.phase == 1 && dolu.phase == 1, 1500);
        hero.warp(new(0, 120, 0));
        Garbage.expectNone(12, () => scene.steps(600));
    }
}
