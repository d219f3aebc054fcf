/// <summary>The exact moments and ways of the kinds, each against a hero who stands still.</summary>
public class EarlyEnemyTests
{
    readonly PlayScene scene = new();
    readonly Hero hero;
    /// <summary>
    /// Steps of the world at which the hero was hit, in order. Tests read both the moments and the
    /// count from it.
    /// </summary>
    readonly List<long> hurt = [];

    /// <summary>
    /// xUnit builds the class anew for each test case, so scene, hero and hit list start fresh. The
    /// hero's life is as large as an int allows, so that blows are recorded without felling him;
    /// tests that need him dead set his life to 0 themselves.
    /// </summary>
    public EarlyEnemyTests()
    {
        scene.add(new EnemyManager());
        hero = scene.addHero(0, 0, new() { DurabilityDamage = 1000, Shapes = [new(default, default, 200, true)] });
        hero.initializeHP(int.MaxValue);
        hero.cachedCollisionController!.onDamageHit += (_, _, _) => hurt.Add(scene.world.Steps);
    }

    Enemy add(EnemyId kind, float x, float y = 0) => scene.world.Spawn(EnemyKind.of(kind).Make!, new(x, y, 0)).Get<Enemy>()!;

    /// <summary>
    /// Steps the scene until the condition holds and fails after that many steps in vain. The
    /// condition is asked before the first step, so one that already holds costs no time, and once
    /// between steps, so it may also gather values on the way.
    /// </summary>
    void until(Func<bool> condition, int most = 900)
    {
        for (int i = 0; !condition(); i++)
        {
            Assert.True(i < most, "It never came to that.");
            scene.steps();
        }
    }

    /// <summary>Counted in updates of the attack; the first one comes in the frame in which it is entered.</summary>
    [Theory]
    [InlineData(EnemyId.Goblin, 1, 35)]
    [InlineData(EnemyId.Goblin, 0.5f, 69)]
    [InlineData(EnemyId.Goblin_Captain, 1, 39)]
    [InlineData(EnemyId.Goblin_Dark, 1, 37)]
    [InlineData(EnemyId.Goblin_Pickaxe, 1, 31)]
    [InlineData(EnemyId.Imp, 1, 35)]
    [InlineData(EnemyId.Slasher, 1, 31)]
    public void A_blow_lands_once_and_on_its_frame(EnemyId kind, float pace, int update)
    {
        var foe = add(kind, 48);
        scene.steps();
        foe.setDelta(pace, 1000, 9);
        until(() => foe.isAttack);
        long start = scene.world.Steps;
        until(() => !foe.isAttack);
        // Assert.Single demands exactly one hit. The frame of entry counts as update 1, hence the
        // + 1: an attack entered at step 100 that hits at step 134 lands on update 35. At half
        // pace the 34 updates after the first take 68 frames, which gives the 69 above.
        Assert.Equal(update, Assert.Single(hurt) - start + 1);
    }

    [Theory]
    [InlineData(EnemyId.Goblin_Bomber, 1, 2), InlineData(EnemyId.Goblin_Bomber, 1, -2), InlineData(EnemyId.Goblin_Bomber, -1, 2), InlineData(EnemyId.Goblin_Bomber, -1, -2)]
    [InlineData(EnemyId.Rock_Lava, 1, 2), InlineData(EnemyId.Rock_Lava, 1, -2), InlineData(EnemyId.Rock_Lava, -1, 2), InlineData(EnemyId.Rock_Lava, -1, -2)]
    public void What_is_thrown_reaches_as_far_above_its_mark_as_below(EnemyId thrower, float side, float away)
    {
        add(thrower, 120);
        // The warning mark is taken from its pool, because it shows where the blow will land
        // before the blow exists.
        var marks = scene.game.PooledObjects.getPool(PoolKind.Warning);
        until(() => marks.firstActive != null);
        var mark = marks.firstActive!.Object;
        // The two throwers use different shots, and each keeps the shape of its blow elsewhere.
        // Single() also makes sure that only one shot is in the air, so mark and shape belong
        // together.
        var blow = scene.game.shots.Single() switch { BulletBomb bomb => bomb.Blast, var magma => ((BulletParabora)magma).Shape };
        // Half the mark's width leads to its edge; from there the hero stands 2 units outside or,
        // with a negative value, 2 inside. The side chooses above or below.
        hero.warp(mark.Object.Position + new Vector3(0, side * (WarningMarkerAction.widthOf(blow) / 2 + away), 0));
        until(() => mark.isDisposed);
        // The blow comes when the mark goes, so a few more steps give it time to hit.
        scene.steps(5);
        Assert.Equal(away > 0, hurt.Count == 0);
    }

    [Theory, InlineData(1), InlineData(0.3f)]
    public void Magma_burns_as_long_as_its_flame_is_seen_also_in_slow_time(float rate)
    {
        add(EnemyId.Rock_Lava, 120);
        // Slows only the channel of the enemies, so a flame and a burn that ran on different
        // clocks would end at different times.
        DeltaTimeController.setDeltaTime(DeltaChannel.Enemy, rate, 9000);
        until(() => scene.game.shots.Any());
        var magma = scene.game.shots.First();
        bool burns() => magma.cachedCollisionController!.requestedAttacks.Count > 0;
        until(burns);
        // Waits for whichever ends first, the burning or the flame. The other then has two steps
        // to follow, and after these both must be over.
        until(() => !burns() || !magma.ParticleObject[0].IsAlive);
        scene.steps(2);
        Assert.Equal((false, false), (burns(), magma.ParticleObject[0].IsAlive));
    }

    [Fact]
    public void What_breaks_out_of_the_ground_reaches_as_far_above_its_place_as_below()
    {
        // The owner only lends its name to the shots; it stands far off, while the shots are
        // requested at the origin where the hero is tested.
        var owner = add(EnemyId.Goblin, 900);
        foreach (var kind in (Template[])[Glinarz.eruptions[0], Judarl.scorch])
            foreach (var (side, away) in ((int, int)[])[(1, 2), (1, -2), (-1, 2), (-1, -2)])
            {
                var shot = (BulletStay)owner.requestBullet(kind, default, 0)!;
                hero.warp(new(0, side * (WarningMarkerAction.widthOf(shot.Shape!) / 2 + away), 0));
                // One list serves all eight rounds, so hits of the round before must not count in
                // this one.
                hurt.Clear();
                scene.steps(40);
                Assert.Equal(away > 0, hurt.Count == 0);
                // A shot that is still in its loop would go on hurting in the next round.
                if (shot.isState(StayBulletState.Loop)) shot.kill();
            }
    }

    /// <summary>All but the flower whose splinters fly past on both sides.</summary>
    public static TheoryData<EnemyId> strikers => [.. EnemyKind.ids.Except([EnemyId.Dummy, EnemyId.Flower_Gem])];

    [Theory, MemberData(nameof(strikers))]
    public void Nobody_strikes_past_a_hero_who_stands_still(EnemyId kind)
    {
        var world = new World();
        string wall = new('#', 24), floor = $"#{new string('.', 22)}#", middle = $"#{new string('.', 10)}@{new string('.', 11)}#";
        world.Load(() => PlayScenes.handMade("Room", GameMode.Default, BiomeId.Forest, [wall, floor, floor, floor, middle, floor, floor, wall], []));
        // The room is loaded by the world, so the manager and the player are looked up only after
        // it has stepped.
        for (int i = 0; i < 2; i++) world.Step();
        var game = GameManager.Instance!;
        var target = game.primaryPlayer!;
        var place = target.position;
        target.initializeHP(int.MaxValue);
        int hits = 0, attacks = 0;
        target.cachedCollisionController!.onDamageHit += (_, _, _) => hits++;
        var foe = game.generateEnemy(place + new Vector3(90, 0, 0), 1, EnemyKind.of(kind).Make!);
        for (int i = 0; i < 900; i++)
        {
            bool wasAttack = foe.isAttack;
            // Puts the hero back before each step, so that neither blows nor bodies push him out
            // of the way of the next attack.
            target.warp(place);
            world.Step();
            // Counts only the frame in which an attack begins, not those in which it goes on.
            if (foe.isAttack && !wasAttack) attacks++;
        }
        // More than half of the attacks must hit, by whole numbers: 5 attacks need at least 3
        // hits. An enemy that attacks fewer than three times in 900 steps fails too, since its
        // hits would prove little.
        Assert.True(attacks > 2 && hits > attacks / 2, $"{hits} hits in {attacks} attacks.");
        world.Close();
    }

    [Fact]
    public void Who_strikes_on_when_the_hero_has_fallen_keeps_his_way()
    {
        hero.warp(new(500, 300, 0));
        var rock = add(EnemyId.Rock_Lava, 400, 300);
        scene.steps(3);
        // The attack is set by hand while the hero still lives, so that it takes its aim from him;
        // he falls one step later, in the middle of it.
        rock.setState(RockState.AttackB);
        scene.steps();
        hero.setHP(0);
        until(() => !rock.isAttack);
        // The hero stood to the right, which is direction 0. The aim must stay 192 units to that
        // side of the rock to the end of the attack, and not swing round or drop to nothing for
        // want of a target.
        Assert.Equal(0, rock.moveDirection, 0.01f);
        Assert.Equal(0, Vector3.Distance(rock.cog + new Vector3(192, 0, 0), rock.targetPosition), 1f);
    }

    [Fact]
    public void Who_stands_for_a_moment_between_two_runs_looks_as_if_he_ran_on()
    {
        var goblin = add(EnemyId.Goblin, 150);
        until(() => goblin.isState(GoblinState.Run));
        scene.steps(10);
        float played = goblin.cachedAnimator!.NormalizedTime;
        for (int i = 0; i < 5; i++)
        {
            // Five short stops of two steps each. The run clip must go on through them: the check
            // below wants a later time than before, which a restarted clip would not reach.
            goblin.gotoWait();
            scene.steps(2);
        }
        Assert.Equal(AnimatorHashes.Run, goblin.cachedAnimator.CurrentHash);
        Assert.True(goblin.cachedAnimator.NormalizedTime > played);
        // With nobody left to run after, the stop is a real one, and now the waiting clip has to
        // show.
        hero.setHP(0);
        scene.steps(10);
        Assert.Equal(AnimatorHashes.Wait, goblin.cachedAnimator.CurrentHash);
    }

    [Fact]
    public void Whoever_is_passed_by_his_prey_turns_round_once()
    {
        var goblin = add(EnemyId.Goblin, 48);
        until(() => goblin.isAttack);
        until(() => !goblin.isAttack);
        // Draws the goblin to the left at a run, so that it has to turn when the hero appears
        // behind it.
        hero.warp(new(-150, 0, 0));
        until(() => goblin.isState(GoblinState.Run));
        scene.steps(20);
        hero.warp(goblin.position + new Vector3(40, 0, 0));
        // Two steps are granted for the turn; in the twenty after them it must not turn back once.
        scene.steps(2);
        for (int i = 0; i < 20; i++, scene.steps()) Assert.False(goblin.isFlip);
    }

    /// <summary>His way round the pit leads to the right, the hero stands to his left.</summary>
    [Fact]
    public void At_the_edge_of_his_reach_nobody_turns_to_and_fro()
    {
        var world = new World();
        string wall = new('#', 24), free = $"#{new string('.', 22)}#";
        // The hero stands above the pit near its right end and the enemy below it, so the short
        // way round leads right, away from the hero.
        string[] map = [wall, free, $"#{new string('.', 10)}@{new string('.', 11)}#", "#....ooooooooo.........#", free, free, wall];
        world.Load(() => PlayScenes.handMade("Pit", GameMode.Default, BiomeId.Forest, map, []));
        for (int i = 0; i < 2; i++) world.Step();
        var target = GameManager.Instance!.primaryPlayer!;
        var place = target.position;
        target.initializeHP(int.MaxValue);
        var foe = GameManager.Instance.generateEnemy(place + new Vector3(64, -64, 0), 1, EnemyKind.of(EnemyId.HellWarrior).Make!);
        int turns = 0;
        for (int i = 0; i < 60; i++)
        {
            bool wasFlip = foe.isFlip;
            foe.warp(place + new Vector3(64, -64, 0));
            // For 2 of every 8 steps the hero stands 12 units further left, which moves him in and
            // out of reach. Both are put in place before each step, so the distance depends on
            // this line alone. The hero swings out 8 times in 60 steps; an enemy that followed
            // each swing would turn far more than twice.
            target.warp(place + new Vector3(i % 8 < 2 ? -12 : 0, 0, 0));
            world.Step();
            if (foe.isFlip != wasFlip) turns++;
        }
        Assert.InRange(turns, 0, 2);
        world.Close();
    }

    [Fact]
    public void The_second_lunge_is_as_long_as_the_first_also_when_its_clip_is_shorter()
    {
        var tackle = new CollisionData { Name = "tackle", Shapes = [new(default, default, 5, true)] };
        // An enemy made by hand, with a lunge but without clips of its own, so the length of the
        // lunge can't be borrowed from a kind in the table.
        var foe = scene.world.Spawn(() => Enemy.build(new EnemyGoblinF
        {
            EnemyID = EnemyId.Slime, Parameter = new() { PressRadius = 0, ChaseRange = 20 }, Body = new(), Lunge = tackle,
        }), new(400, 0, 0)).Get<Enemy>()!;
        // The hero is 400 units away, so the enemy is told of him instead of having to notice him.
        foe.forceFind();
        for (int i = 0; i < 2; i++)
        {
            until(() => foe.isAttack);
            float from = foe.position.X;
            until(() => !foe.isAttack);
            // The hero is to the left, so X falls during the lunge. Both rounds must cover the
            // same 80 units, to a hundredth.
            Assert.Equal(80, from - foe.position.X, 0.01);
        }
    }

    [Theory, InlineData(60, 0), InlineData(-60, 0), InlineData(0, 60), InlineData(0, -60), InlineData(40, -40)]
    public void A_firework_flies_where_its_tip_points(float x, float y)
    {
        var foe = add(EnemyId.Goblin_Rocket, x, y);
        until(() => foe.isAttack);
        // By now the rocket is in flight; the way of one single step then shows its direction.
        scene.steps(42);
        var before = foe.position;
        scene.steps();
        // The tip is the X axis of the body's own space, turned into the world. TransformNormal
        // leaves the position out, so only turning, scale and mirroring count.
        var (way, tip) = (foe.position - before, Vector3.TransformNormal(Vector3.UnitX, foe.BodyTransform!.ToWorld));
        // Both vectors have length 1, so the product is the cosine of the angle between them: more
        // than 0.8 means less than about 37 degrees apart.
        Assert.True(Vector3.Dot(Vector3.Normalize(way), Vector3.Normalize(tip)) > 0.8f, $"It flies {way} and points {tip}.");
    }

    [Fact]
    public void Those_who_fight_from_near_take_turns_and_one_who_casts_joins_in()
    {
        Enemy[] goblins = [add(EnemyId.Goblin, 40), add(EnemyId.Goblin, -40), add(EnemyId.Goblin, 0, 40)];
        var wizard = add(EnemyId.Goblin_FireWizard, 120);
        // Lies so far back that the first attack needs no pause before it.
        long ended = -1000;
        int attacks = 0;
        bool wasAttack = false, hasJoined = false;
        for (int i = 0; i < 1500; i++)
        {
            scene.steps();
            int now = goblins.Count(goblin => goblin.isAttack);
            Assert.InRange(now, 0, 1);
            if (now == 1 && !wasAttack)
            {
                // From the end of one goblin's attack to the start of the next, whoever makes it,
                // at least 80 steps must pass.
                Assert.True(scene.world.Steps - ended >= 80, "Nobody takes breath.");
                attacks++;
            }
            if (now == 0 && wasAttack) ended = scene.world.Steps;
            wasAttack = now == 1;
            // The wizard is left out of the count above: he has to attack at least once while a
            // goblin does, which shows that he does not wait for a turn.
            hasJoined |= wasAttack && wizard.isAttack;
        }
        Assert.True(attacks > 4 && hasJoined);
    }

    [Fact]
    public void A_shield_takes_the_blows_until_it_breaks_and_throws_its_bearer_over()
    {
        var slot = scene.game.requestEnemyWait()!;
        slot.initializeDirect(new(60, 0, 0), Goblins.goblin, new(Flags: EnemyWorkFlags.HasShield));
        slot.activate();
        until(() => slot.isGenerated, 100);
        var bearer = (EnemyGoblinFighter)slot.enemy!;
        scene.steps();
        bearer.initializeHP(41);
        // Whole-number division gives the shield 20 points against a life of 41.
        bearer.setGuardPoint(41 / 2);
        Assert.True(bearer.isState(GoblinState.WaitShield) || bearer.isState(GoblinState.RunShield));
        for (int i = 0; i < 60 && bearer.isGuarding; i++)
        {
            // Asked before each blow, and once more after the loop, so the blow that breaks the
            // shield may not cost life either.
            Assert.Equal(41, bearer.hp);
            hero.strike();
            scene.steps(5);
        }
        Assert.Equal(41, bearer.hp);
        Assert.True(bearer.isState(GoblinState.Damage));
        float lowest = float.MaxValue;
        until(() =>
        {
            // Follows a point 45 units up in the body's own space, about the head, and keeps its
            // lowest height above the feet. It is measured between steps until he stands again,
            // since he may sink for a few frames only.
            lowest = Math.Min(lowest, Vector3.Transform(new(0, 45, 0), bearer.BodyTransform!.ToWorld).Y - bearer.position.Y);
            return bearer.isState(GoblinState.Wait);
        }, 100);
        Assert.True(lowest > 0, "His head sinks into the ground while he turns over.");
    }

    [Fact]
    public void The_ground_breaks_open_in_four_rings_whatever_becomes_of_the_ogre()
    {
        var ogre = scene.world.Spawn(Ogres.glutton, new(300, 0, 0)).Get<EnemyOgre>()!;
        scene.steps();
        ogre.setState(OgreState.AttackC);
        until(() => ring(64) > 0);
        long first = scene.world.Steps;
        Assert.Equal(12, ring(64));
        scene.steps(10);
        // Interrupts the ogre 10 steps after the first ring; the other three must still come on
        // time.
        ogre.setState(OgreState.Damage);
        foreach (var (frame, radius) in new[] { (29, 96), (59, 128), (89, 160) })
        {
            // Goes to the step just before the ring is due. For the second ring that is 18 steps,
            // from 10 to 28 after the first: there it must be missing, and one step later complete
            // with 12 teeth.
            scene.steps((int)(first + frame - 1 - scene.world.Steps));
            Assert.Equal(0, ring(radius));
            scene.steps();
            Assert.Equal(12, ring(radius));
        }

        // Counts the active teeth whose distance from the ogre is within 1 unit of the radius. The
        // rings lie 32 units apart, so no tooth counts for two of them.
        int ring(float radius) => scene.game.temp.Children.Count(thing =>
            thing.Active && thing.Get<BulletStay>() is { } tooth && MathF.Abs(VectorMath.distance2D(tooth.cog, ogre.cog) - radius) < 1);
    }

    [Fact]
    public void No_ground_breaks_open_over_a_pit_or_in_a_wall()
    {
        string[] map = ["############", "#...ooo....#", "#.@........#", "#...ooo....#", "############"];
        var world = new World();
        world.Load(() => PlayScenes.handMade("Pit", GameMode.Default, BiomeId.Cave, map, []));
        for (int i = 0; i < 2; i++) world.Step();
        var game = GameManager.Instance!;
        var ogre = (EnemyOgre)game.generateEnemy(game.primaryPlayer!.position + new Vector3(64, 0, 0), 1, Ogres.glutton);
        world.Step();
        ogre.setState(OgreState.AttackC, true);
        HashSet<Vector3> teeth = [];
        for (int i = 0; i < 200; i++)
        {
            world.Step();
            // Teeth come and go, so their places are gathered at each step; the set keeps each
            // place once.
            foreach (var shot in game.temp.Children) if (shot is { Active: true } && shot.Get<BulletStay>() is { } tooth) teeth.Add(tooth.position);
        }
        // Without this the next check would also pass if no tooth came at all.
        Assert.NotEmpty(teeth);
        Assert.DoesNotContain(teeth, place => game.stage!.getTile(place) is { isWalkable: false });
        world.Close();
    }

    [Fact]
    public void An_ogre_keeps_step_also_where_he_runs_and_stands_by_turns()
    {
        var sounds = scene.add(new SEManager());
        hero.warp(new(161, 0, 0));
        var ogre = add(EnemyId.Glutton, 0);
        ogre.forceFind();
        // The hero walks off at 0.4 units a step, from 161 to 209, so the ogre keeps falling out
        // of reach and has to start after him again.
        for (int i = 0; i < 120; i++, scene.steps()) hero.warp(hero.position + new Vector3(0.4f, 0, 0));
        // Starting the walk afresh with each short run would sound a step each time. The lower
        // bound makes sure that he is heard at all.
        Assert.InRange(sounds.sources.Count(static voice => voice.Clip == Assets.Get(SE.heavyStep)), 1, 4);
    }

    [Theory]
    [InlineData(EnemyId.Goblin_Rocket, '#'), InlineData(EnemyId.Slime_Green, '#'), InlineData(EnemyId.Harpy, '#'), InlineData(EnemyId.HellWarrior, '#')]
    [InlineData(EnemyId.Golem_Gem, '#'), InlineData(EnemyId.Golem_Gem, 'o')]
    public void Whoever_would_only_get_to_the_hedge_or_the_pit_before_the_hero_goes_round_it(EnemyId kind, char between)
    {
        // The obstacle is three tiles high and stands right beside the hero, with open rows above
        // and below it. The straight way ends at it, and whoever goes round still reaches him.
        string hedge = $"#....{between}.......#", open = "#............#", wall = new('#', 14);
        expectHit(kind, default, new(128, 0, 0), wall, open, hedge, $"#...@{between}.......#", hedge, open, open, wall);
    }

    /// <summary>The hero walks as far as he can, and somebody appears that far away from him.</summary>
    static void expectHit(EnemyId kind, Vector2 walk, Vector3 away, params string[] map)
    {
        var world = new World();
        world.Load(() => PlayScenes.handMade("Room", GameMode.Default, BiomeId.Forest, map, []));
        // The walk lasts 40 steps and the loop below 50, so the hero has come to rest before the
        // enemy is placed by his position.
        world.Devices.PlayMove(walk, 40);
        for (int i = 0; i < 50; i++) world.Step();
        var target = GameManager.Instance!.primaryPlayer!;
        int hits = 0;
        target.cachedCollisionController!.onDamageHit += (_, _, _) => hits++;
        GameManager.Instance.generateEnemy(target.position + away, 1, EnemyKind.of(kind).Make!);
        // Stops at the first hit, so the 1 below means that he was hit at all within 900 steps.
        for (int i = 0; i < 900 && hits == 0; i++) world.Step();
        Assert.Equal(1, hits);
        world.Close();
    }

    [Theory, InlineData(EnemyId.Goblin), InlineData(EnemyId.Imp)]
    public void Nobody_shoves_a_barrel_along_that_he_can_go_round(EnemyId kind)
    {
        string open = "#..........#", wall = new('#', 12);
        var world = new World();
        world.Load(() => PlayScenes.handMade("Store", GameMode.Default, BiomeId.Cave, [wall, open, "#.@........#", open, wall], []));
        for (int i = 0; i < 2; i++) world.Step();
        var (game, target) = (GameManager.Instance!, GameManager.Instance!.primaryPlayer!);
        // Hero, barrel and enemy stand in one line, 96 and then 64 units apart, with free rows on
        // both sides: the straight way leads through the barrel.
        var place = target.position + new Vector3(96, 0, 0);
        var barrel = world.Spawn(Hazards.barrel, place, parent: game.temp);
        var foe = game.generateEnemy(place + new Vector3(64, 0, 0), 1, EnemyKind.of(kind).Make!);
        for (int i = 0; i < 300 && !foe.isAttack; i++) world.Step();
        Assert.True(foe.isAttack);
        Assert.Equal(place.X, barrel.Position.X, 1f);
        world.Close();
    }

    [Theory]
    [InlineData(EnemyId.Goblin_Cannon)]
    [InlineData(EnemyId.Slime_Green)]
    [InlineData(EnemyId.Slasher)]
    [InlineData(EnemyId.Slasher, 'o')]
    [InlineData(EnemyId.Imp)]
    public void Whoever_comes_round_a_hedge_or_a_pit_hits_the_one_behind_it_and_not_the_hedge(EnemyId kind, char between = '#')
    {
        string open = "#..........#", wall = new('#', 12), hedge = $"#..{new string(between, 6)}..#";
        // The hero walks down against the hedge or pit, and the enemy appears 80 units below him
        // on its far side. Two free columns at either end let it come round.
        expectHit(kind, new(0, -1), new(0, -80, 0), wall, open, "#.....@....#", hedge, open, open, wall);
    }

    [Theory, InlineData(EnemyId.Golem_Ice), InlineData(EnemyId.Golem_Gem)]
    public void A_golem_strikes_also_into_a_nook_that_is_too_narrow_for_it(EnemyId kind)
    {
        string open = "#.........#", wall = new('#', 11);
        // The hero walks up into a dead end one tile wide, so the golem has to strike in from
        // outside. It comes from below on the left.
        expectHit(kind, new(0, 1), new(-128, -128, 0), wall, "#...###...#", "#...#.#...#", "#....@....#", open, open, open, wall);
    }

    [Theory]
    [InlineData(EnemyId.Imp, true)]
    [InlineData(EnemyId.Goblin, false)]
    public void Some_come_over_a_pit_and_others_walk_round_it(EnemyId kind, bool crosses)
    {
        string[] map =
        [
            "############",
            "#...ooo....#",
            "#.@.ooo....#",
            "#...ooo....#",
            "#...ooo....#",
            "#..........#",
            "############",
        ];
        var world = new World();
        world.Load(() => PlayScenes.handMade("Pit", GameMode.Default, BiomeId.Forest, map, []));
        for (int i = 0; i < 2; i++) world.Step();
        var game = GameManager.Instance!;
        var target = game.primaryPlayer!;
        var foe = game.generateEnemy(target.position + new Vector3(200, 0, 0), 1, EnemyKind.of(kind).Make!);
        bool wasOver = false;
        for (int i = 0; i < 600 && !foe.isAttack; i++)
        {
            world.Step();
            // Looks at the ground under the enemy's probe point, not under its bare position, and
            // remembers whether that was ever a pit.
            wasOver |= game.stage!.getTileAttribute(foe.position + new Vector3(0, foe.terrainProbeHeight, 0)) == TileAttribute.Fall;
        }
        // The attack is asked for in both cases, so a goblin that just stops at the edge does not
        // pass as one that walks round.
        Assert.Equal((true, crosses), (foe.isAttack, wasOver));
        world.Close();
    }
}
