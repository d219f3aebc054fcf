/// <summary>
/// Plays the companion who follows the hero by himself, and checks how he keeps his distance,
/// fights, rolls, dies and comes back. The constructor clears the practice enemies, so he has
/// somebody to fight only where a test calls place, and reads him from players[1] after addNPC.
/// Keys pressed through the scene go to the hero; the companion is steered only by where things
/// stand. Most tests warp people into position, then let watch step the scene and compare the
/// states he enters. EnemyManager and GameManager are reached through their static instances, so
/// Dispose must end the scene after each test.
/// </summary>
public sealed class CompanionTests : IDisposable
{
    readonly HeroScene scene = new();
    readonly Player companion;

    Player hero => scene.hero;

    public CompanionTests()
    {
        EnemyManager.Instance!.enemyWorks.Clear(); // the dummies to practise on
        var game = GameManager.Instance!;
        game.addNPC(Companion.make(), hero.position, 1);
        companion = game.players[1]!;
        scene.steps(2);
    }

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// Puts an enemy beside the companion, away to his right. Its one state is empty, so it neither
    /// moves nor strikes; attacks only marks that state as an attack, which is what he reacts to.
    /// It has its life and its state before it is registered as a target.
    /// </summary>
    Fighter place(float away, bool attacks = false)
    {
        var enemy = new Fighter { category = ModelCategory.Enemy };
        enemy.initializeHP(100);
        scene.world.Spawn(() => { var made = new SceneObject("enemy"); made.Add(enemy); return made; }, companion.position + new Vector3(away, 0, 0));
        enemy.createStateList<DecoyState>();
        enemy.createState(default(DecoyState), attacks ? StateAttribute.Attack : default).addEmpty();
        enemy.setState(default(DecoyState));
        EnemyManager.Instance!.register(enemy);
        return enemy;
    }

    /// <summary>The states that he enters, in their order.</summary>
    List<PlayerStateId> watch(int frames)
    {
        // Steps before it looks, and writes a state down only when it differs from the one before.
        // The same state can appear again later in the list, so entries can be counted.
        var seen = new List<PlayerStateId>();
        for (int i = 0; i < frames; i++)
        {
            scene.steps(1);
            var state = (PlayerStateId)companion.getCurrentStateID();
            if (seen.Count == 0 || seen[^1] != state) seen.Add(state);
        }
        return seen;
    }

    [Fact]
    public void He_stays_near_the_hero_and_heeds_no_keys()
    {
        scene.push(1, 0, 60);
        scene.press("AttackA", 60);
        // Leans on the order of PlayerStateId: whatever comes after RunBow counts here as fighting
        // or rolling.
        Assert.DoesNotContain(watch(60), state => state > PlayerStateId.RunBow);
        scene.steps(60);
        Assert.True(companion.isState(PlayerStateId.Wait));
        Assert.InRange(VectorMath.distance2D(companion.position, hero.position), 0, 64);
    }

    /// <summary>Whoever begins to run anew at every step glides over the ground.</summary>
    [Fact]
    public void Behind_a_hero_who_walks_with_a_drawn_bow_he_runs_on_at_his_usual_distance()
    {
        hero.weaponA = scene.make(WeaponKind.Bow);
        scene.push(-1, 0, 200);
        scene.press("AttackA", 200);
        // Run may appear only once. Had he caught up and stopped in between, Wait would follow it
        // in the list.
        Assert.Equal([PlayerStateId.Wait, PlayerStateId.Run], watch(200));
        Assert.Equal(2 * SceneObjectUtil.CellSize, VectorMath.distance2D(companion.position, hero.position), 3f);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(200, 0)] // to the wall on his left
    [InlineData(400, 1)] // into the corner above
    public void Brought_to_the_very_place_where_the_hero_stands_he_steps_aside(int run, int up)
    {
        scene.push(-1, up, run);
        // One frame more than the stick is held, so the hero stands still when his place is noted.
        scene.steps(run + 1);
        var place = hero.position;
        // Puts both of them on exactly the same spot, which leaves no direction between them to
        // step aside in.
        GameManager.Instance!.warpPlayers(place);
        for (int i = 0; i < 90; i++)
        {
            var before = companion.position;
            scene.steps(1);
            // He may change his place only while he runs; moving in any other state would look
            // like sliding.
            Assert.True(companion.position == before || companion.isState(PlayerStateId.Run), "He glides.");
        }
        Assert.Equal(place, hero.position);
        Assert.InRange(VectorMath.distance2D(companion.position, place), 20, 64);
    }

    [Fact]
    public void At_the_edge_of_a_closed_room_he_does_not_run_on_the_spot()
    {
        companion.setResricter(hero.position.AsVector2() - new Vector2(20, 100), new(200));
        GameManager.Instance!.warpPlayers(hero.position);
        scene.steps(90);
        // The bounds can keep him from reaching his usual distance, and he must then give up and
        // stand rather than run against them.
        Assert.True(companion.isState(PlayerStateId.Wait));
    }

    [Fact]
    public void With_a_bow_he_keeps_away_and_draws_it_fully()
    {
        companion.weaponA = null;
        companion.weaponB = scene.make(WeaponKind.Bow);
        place(150);
        var seen = watch(200);
        // What he does before he first draws the bow is skipped; from there he must draw, shoot
        // and draw again.
        Assert.Equal([PlayerStateId.RunBow, PlayerStateId.Attack_Bow, PlayerStateId.RunBow], seen.SkipWhile(state => state != PlayerStateId.RunBow).Take(3));
        Assert.DoesNotContain(PlayerStateId.Attack_Bow_Just, seen);
        Assert.DoesNotContain(PlayerStateId.Run, seen);
    }

    /// <summary>His bow reaches seven cells, and eight from the hero only an attacker matters to him.</summary>
    [Theory]
    [InlineData(215, 60)]
    [InlineData(150, 250)]
    public void Once_he_draws_his_bow_he_shoots_although_enemy_and_hero_step_back(float toEnemy, float toHero)
    {
        companion.weaponA = null;
        companion.weaponB = scene.make(WeaponKind.Bow);
        companion.warp(hero.position + new Vector3(0, toHero, 0));
        var enemy = place(toEnemy);
        // The draw must have begun before anybody steps back, since this is about finishing a
        // shot, not about starting one.
        for (int i = 0; i < 200 && !companion.isState(PlayerStateId.RunBow); i++) scene.steps(1);
        // In cells of 32 the limits are 224 and 256. The first row passes the reach of the bow,
        // 215 + 12 = 227, and the second passes the distance to the hero, 250 + 12 = 262.
        enemy.warp(enemy.position + new Vector3(12, 0, 0));
        hero.warp(hero.position - new Vector3(0, 12, 0));
        Assert.Equal([PlayerStateId.RunBow, PlayerStateId.Attack_Bow], watch(45));
    }

    [Fact]
    public void He_walks_on_his_feet_also_with_a_drawn_bow()
    {
        companion.weaponA = null;
        companion.weaponB = scene.make(WeaponKind.Bow);
        var enemy = place(150);
        for (int i = 0; i < 200 && !companion.isState(PlayerStateId.RunBow); i++) scene.steps(1);
        // Now 300 away and out of reach, so he has to walk after it with the bow drawn.
        enemy.warp(enemy.position + new Vector3(150, 0, 0));
        var before = companion.position;
        scene.steps(2);
        Assert.NotEqual(before, companion.position);
        Assert.Equal(AnimatorHashes.RunBow, companion.cachedAnimator!.CurrentHash);
        Assert.Contains(companion.FootSteps, static steps => steps.IsEmitting);
    }

    /// <summary>The next cell on his way lies to his left, the enemy to his right.</summary>
    [Fact]
    public void After_an_enemy_who_backs_away_he_walks_without_turning_round_at_every_step()
    {
        companion.weaponA = null;
        companion.weaponB = scene.make(WeaponKind.Bow);
        companion.warp(hero.position + new Vector3(8, -5 * SceneObjectUtil.CellSize, 0));
        var enemy = place(4);
        // Almost straight above him and only 4 to the right, so small steps aside are enough to
        // change the side on which it lies.
        enemy.warp(enemy.position + new Vector3(0, 215, 0));
        var sides = new List<bool>();
        for (int i = 0; i < 120; i++)
        {
            enemy.warp(enemy.position + new Vector3(0, 0.3f, 0));
            scene.steps(1);
            if (sides.Count == 0 || sides[^1] != companion.isFlip) sides.Add(companion.isFlip);
        }
        // Each entry after the first is a turn: at most two in 120 frames.
        Assert.InRange(sides.Count, 1, 3);
    }

    [Fact]
    public void Behind_a_hero_who_runs_up_at_a_slant_he_looks_the_same_way_all_along()
    {
        // Forty cells wide and walled in, with the @ in the last free row beside the left wall,
        // which leaves a long way up and to the right.
        string wall = new('#', 40), free = $"#{new string('.', 38)}#";
        scene.enter(() => PlayScenes.handMade("Meadow", GameMode.Default, BiomeId.Forest,
            [wall, .. Enumerable.Repeat(free, 30), $"#@{new string('.', 37)}#", wall], []));
        GameManager.Instance!.addNPC(Companion.make(), hero.position, 1);
        var follower = GameManager.Instance.players[1]!;
        scene.push(0.63f, 0.77f, 400);
        // Lets him fall in behind the hero first; the 340 frames that follow use up the rest of
        // the 400 for which the stick is pushed.
        scene.steps(60);
        for (int i = 0; i < 340; i++)
        {
            scene.steps(1);
            Assert.False(follower.isFlip);
        }
    }

    [Fact]
    public void He_rolls_away_from_an_attack_also_while_he_draws_his_bow()
    {
        companion.weaponA = null;
        companion.weaponB = scene.make(WeaponKind.Bow);
        place(150, attacks: true);
        // Only the last two states count: the roll must come straight out of the drawn bow.
        Assert.Equal([PlayerStateId.RunBow, PlayerStateId.Dodge], watch(125)[^2..]);
    }

    [Fact]
    public void He_rolls_away_from_an_attack_but_not_from_every_one()
    {
        place(60, attacks: true);
        // The enemy's attack never ends, so rolling at every chance would give far more than two
        // rolls in 200 frames.
        Assert.Equal(2, watch(200).Count(state => state == PlayerStateId.Dodge));
    }

    [Fact]
    public void Beaten_he_follows_as_a_shadow_that_neither_fights_nor_is_attacked()
    {
        place(40);
        companion.setHP(0);
        companion.die(null);
        Assert.True(GameManager.Instance!.isPLFullHP); // a heart would be wasted
        scene.push(1, 0, 60);
        // Sorted and without repeats, so only the set of states matters: an enemy 40 away draws no
        // blow from him.
        Assert.Equal([PlayerStateId.Wait, PlayerStateId.Run], watch(60).Distinct().Order());
        Assert.Equal(0.5f, companion.alpha);
        companion.gateJump();
        scene.steps(15);
        Assert.Equal(0, companion.alpha);
        companion.revive();
        // The enemy placed at the start is still there, and he fights it as soon as he is revived.
        Assert.Contains(watch(200), state => state > PlayerStateId.RunBow);
    }

    [Fact]
    public void Beaten_in_a_roll_over_a_pit_he_falls_instead_of_standing_in_the_air()
    {
        companion.warp(hero.position + new Vector3(0, -4, 0) * SceneObjectUtil.CellSize);
        companion.moveDirection = MathF.PI;
        companion.setState(PlayerStateId.Dodge);
        // Brings him to the middle of the roll, when there is no ground under him.
        scene.steps(20);
        companion.setHP(0);
        companion.die(null);
        Assert.Equal([PlayerStateId.Fall, PlayerStateId.Wait], watch(45));
        // After the fall he is set down beside nobody but on the hero's own place.
        Assert.Equal(hero.position, companion.position);
    }

    /// <summary>Where a fight begins he is called to the hero, wherever he is.</summary>
    [Fact]
    public void Called_to_the_hero_in_a_roll_over_a_pit_he_does_not_sink_into_firm_ground()
    {
        companion.warp(hero.position + new Vector3(-7, -4, 0) * SceneObjectUtil.CellSize);
        companion.moveDirection = MathF.PI;
        companion.setState(PlayerStateId.Dodge);
        scene.steps(12);
        // skipPrimary leaves the hero where he is and moves only the companion, who is still
        // rolling.
        GameManager.Instance!.warpPlayers(hero.position, skipPrimary: true);
        // The roll is played to its end and Fall must not appear, because there is ground under
        // him now.
        Assert.Equal([PlayerStateId.Dodge, PlayerStateId.Wait], watch(45));
    }

    [Fact]
    public void The_hero_shines_through_him_but_needs_not_through_his_shadow()
    {
        var through = hero.Object.Get<HeroThrough>()!;
        companion.warp(hero.position + new Vector3(0, -6, 0));
        Assert.InRange(through.covered, 3, 5);
        companion.setHP(0);
        companion.die(null);
        // No frame is stepped in this test, so covered has to follow a warp and a death at once.
        Assert.Equal(0, through.covered);
    }

    [Fact]
    public void A_meal_helps_him_up_although_nobody_else_needs_one()
    {
        GameData.current.inventory.addFood(FoodKind.Meat);
        // The hero lacks nothing and the companion is on his feet, so the meal would be wasted.
        Assert.False(Meal.isOfUse(FoodKind.Meat));
        companion.setHP(0);
        companion.die(null);
        Assert.True(Meal.isOfUse(FoodKind.Meat));
        Meal.eat(FoodKind.Meat);
        place(40);
        Assert.Contains(watch(200), static state => state > PlayerStateId.RunBow);
    }

    [Fact]
    public void Called_again_in_a_later_run_he_has_all_his_life_but_empty_gauges()
    {
        // Filled gauges and a life of 1 are what must not be carried over to the one called later.
        companion.recoverySkill();
        companion.setHP(1);
        // Must come before the next scene is entered: a companion who is still in the inventory
        // would come along as he was.
        GameData.current.inventory.clearCompanions();
        scene.enter(PracticeScene.build);
        GameManager.Instance!.addNPC(Companion.make(), hero.position, 1);
        var again = GameManager.Instance.players[1]!;
        Assert.Equal((true, 0, 0, 0), (again.isMaxHp, again.data.special, again.skillChargeA.value, again.skillChargeB.value));
    }

    [Fact]
    public void Another_floor_does_not_help_him_up_but_a_potion_does()
    {
        companion.setHP(0);
        companion.die(null);
        scene.enter(PracticeScene.build);
        // Nobody is added here: he has come along to the new floor by himself, still beaten.
        var again = GameManager.Instance!.players[1]!;
        Assert.True(again.isDead);
        hero.data.setPotions(1);
        scene.press("Potion");
        scene.steps(2);
        // The hero's own life is full, so it is the beaten companion for whom the potion is used.
        Assert.Equal((false, 0), (again.isDead, hero.potion));
    }

    [Fact]
    public void Where_only_a_narrow_pit_leads_to_the_hero_he_rolls_over_it()
    {
        var entrance = hero.position;
        Vector3 at(int column, int row) => entrance + new Vector3(column, row, 0) * SceneObjectUtil.CellSize;
        // Closes a whole column for the search of ways, except for one pit cell in row -4, level
        // with both of them. Only the path cells change, so the roll has to come from the way he
        // finds.
        for (int row = -12; row <= 12; row++) GameManager.Instance!.stage!.setAstarStatus(at(-8, row), row == -4 ? PathCellKind.Fall : PathCellKind.Wall);
        hero.warp(at(-11, -4));
        companion.warp(at(-5, -4));
        Assert.Equal([PlayerStateId.Run, PlayerStateId.Dodge, PlayerStateId.Wait], watch(150));
        // Past the column, so he has landed on the hero's side.
        Assert.True(companion.position.X < at(-8, 0).X);
    }
}
