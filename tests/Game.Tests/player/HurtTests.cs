/*
 * Strikes the hero in a live scene and checks what each blow does to his life, place, look and
 * state. Each test gets its own HeroScene, strikes or poisons him, steps the world and compares
 * exact numbers. At level 1 he has 74 life and a plain blow costs 18, which explains most of the
 * sums below. Blows are ignored for a while after a hit, so the number of steps between strikes is
 * part of what is tested.
 */
using static app.PlayerStateId;

/// <summary>What hurts him, what does not, and what follows.</summary>
public sealed class HurtTests : IDisposable
{
    /// <summary>
    /// The mist does no direct damage and has no timer that keeps the next hit off, so strikes in a
    /// row add up to poison. The push tests the way a blow moves him.
    /// </summary>
    static readonly CollisionData
        mist = new() { BaseDamage = 0, Elem = AttackElement.Poison, NoHitTimer = 0 },
        push = new() { Knockback = 1 };

    readonly HeroScene scene = new();
    Player hero => scene.hero;

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_blow_pushes_him_costs_life_and_keeps_the_next_ones_off_for_a_second()
    {
        var place = hero.position;
        scene.strike(push);
        Assert.Equal(74 - 18, hero.hp);
        // These strikes fall into the time in which he is protected. Only after one more step does
        // a blow count again, and two blows make 74 - 36 = 38.
        for (int i = 0; i < 59; i++) scene.strike();
        Assert.Equal(74 - 18, hero.hp);
        Assert.Equal(32, Vector3.Distance(place, hero.position), 1);
        scene.steps(1);
        scene.strike();
        Assert.Equal(74 - 36, hero.hp);
    }

    [Fact]
    public void He_is_never_out_of_sight_while_he_flickers()
    {
        var body = hero.LinkedSprites[0];
        scene.strike();
        // ToList runs the steps here and now, once. A lazy query would step the world again each
        // time an assertion went through it.
        var seen = Enumerable.Range(0, 70).Select(_ => { scene.steps(1); return body.Color.W; }).ToList();
        Assert.All(seen, alpha => Assert.InRange(alpha, 0.4f, 1));
        Assert.All(seen[..10], alpha => Assert.Equal(1, alpha));
        // Also where only every second picture is drawn.
        Assert.Equal(2, seen[10..50].Where((_, i) => i % 2 == 0).Distinct().Count());
        Assert.Equal(1, seen[^1]);

        // A deadly blow must not make him flicker at all, so his alpha stays 1 in each of the 50
        // frames.
        hero.setHP(1);
        scene.strike();
        Assert.All(Enumerable.Range(0, 50), _ => { scene.steps(1); Assert.Equal(1, body.Color.W); });
    }

    /// <summary>In a veil he would look like a beaten companion.</summary>
    [Fact]
    public void With_little_life_left_he_pulses_red_and_looks_himself_in_between()
    {
        hero.setHP(10);
        var veil = Enumerable.Range(0, 70).Select(_ => { scene.steps(1); return hero.BodySprites[0].Flash.W; }).ToList();
        // The lowest value must come close to 0 and the highest reach 0.2, so a steady red veil
        // fails as surely as none.
        Assert.InRange(veil.Min(), 0, 0.02f);
        Assert.InRange(veil.Max(), 0.2f, 1);
    }

    [Fact]
    public void Poison_builds_up_and_then_eats_his_life_until_he_is_dead_once()
    {
        // Thirty clouds leave him healthy and six more poison him, so the threshold lies between
        // 31 and 36.
        for (int i = 0; i < 30; i++) scene.strike(mist);
        Assert.Equal((74, false), (hero.hp, hero.isPoisoned));
        for (int i = 0; i < 6; i++) scene.strike(mist);
        Assert.True(hero.isPoisoned);
        scene.steps(1);
        Assert.All(hero.BodySprites, static part => Assert.NotEqual(0, part.Flash.W)); // one sees it
        int life = hero.hp;
        scene.steps(60);
        Assert.Equal(life - 2, hero.hp);

        hero.setHP(1);
        // Counts the frames that carry the death trigger. Poison goes on after his life is gone,
        // yet in 200 frames he may die only once.
        int deaths = 0;
        for (int i = 0; i < 200; i++)
        {
            scene.steps(1);
            if (hero.isTempStatusOld(CharacterStatus.DieTriggered)) deaths++;
        }
        Assert.Equal((1, true), (deaths, hero.isDeadEnd));

        hero.revive();
        scene.steps(1);
        Assert.Equal((74, false, Wait), (hero.hp, hero.isPoisoned, (PlayerStateId)hero.getCurrentStateID()));
        // Right after the revival a blow costs nothing, so he is protected as he gets up.
        scene.strike();
        Assert.Equal(74, hero.hp);
    }

    [Fact]
    public void Whoever_gets_up_does_nothing_that_was_pressed_before_he_fell()
    {
        GUIManager.Instance!.gameoverHandler = static () => { };
        scene.press("AttackA");
        scene.steps(5);
        // Dodge and a direction are given while the attack still runs, so they may be waiting when
        // the deadly blow falls. After the revival they must neither change his state nor turn
        // him.
        scene.press("Dodge");
        scene.push(-1, 0, 2);
        scene.steps(2);
        hero.setHP(1);
        scene.strike();
        scene.steps(100);
        float looked = hero.moveDirection;
        hero.revive();
        GameManager.Instance!.resume();
        Assert.Empty(scene.watch(30));
        Assert.Equal(looked, hero.moveDirection);
    }

    [Fact]
    public void Poison_takes_no_victory_from_him_while_the_boss_still_falls()
    {
        scene.enter(MothsBower.build);
        // As many clouds as poison him in the test above.
        for (int i = 0; i < 36; i++) scene.strike(mist);
        var boss = EnemyManager.Instance!.enemyWorks[0];
        boss.setHP(0);
        boss.die(hero);
        hero.setHP(1);
        // Sixty frames of poison cost 2 life elsewhere. Here he keeps his last point because the
        // dying boss still holds the fight.
        scene.steps(60);
        Assert.Equal((1, true, true), (hero.hp, hero.isPoisoned, boss.holdsFight));
    }

    [Fact]
    public void A_stance_answers_the_blow_also_in_the_frame_after_it()
    {
        hero.skillWeaponB = scene.make(WeaponKind.Fist);
        // Each row gives the frames between taking the stance and the blow, the state that follows
        // and the life left. Up to frame 10 the blow is answered at no cost; at 11 he stays in the
        // stance and loses 18. Only the last row hurts him, so each begins with 74.
        foreach (var (frame, answer, life) in new[] { (1, Skill2_FistCounter, 74), (10, Skill2_FistCounter, 74), (11, Skill2_Fist, 74 - 18) })
        {
            hero.currentWeapon = hero.skillWeaponB;
            hero.setState(Skill2_Fist, true);
            scene.steps(frame);
            scene.strike();
            Assert.Equal((answer, life), ((PlayerStateId)hero.getCurrentStateID(), hero.hp));
            scene.steps(200);
        }
    }

    [Fact]
    public void Some_meals_last()
    {
        GameData.current.inventory.foods.AddRange([FoodKind.Defence, FoodKind.HealSeed]);
        Meal.eat(FoodKind.Defence);
        scene.strike();
        // The meal lowers the cost of the blow from 18 to 16.
        Assert.Equal(74 - 16, hero.hp);

        Meal.eat(FoodKind.HealSeed);
        // Nothing is healed up to frame 1790, and 7 life has come back by frame 1810.
        scene.steps(1790);
        Assert.Equal(74 - 16, hero.hp);
        scene.steps(20);
        Assert.Equal(74 - 16 + 7, hero.hp);
        scene.strike();
        Assert.Equal(74 - 16 + 7 - 18, hero.hp); // the leaf has taken the fruit's place
    }

    [Fact]
    public void Nothing_kills_him_where_he_is_at_home()
    {
        scene.enter(Sanctuary.build);
        hero.setHP(1);
        // This blow would cost 18 elsewhere, far more than the single point he has.
        scene.strike();
        Assert.Equal(1, hero.hp);
    }

    [Fact]
    public void Nothing_hits_a_double_of_light_before_its_first_frame()
    {
        CharactorDecoy.spawn(hero);
        scene.steps(2);
        var body = EnemyManager.Instance!.decoys.Single().Object.Get<CollisionContoller>()!;
        Assert.True(body.isDamageRegistered);
        scene.steps(430); // it has faded, and is taken anew
        CharactorDecoy.spawn(hero);
        // Read without a step in between. The body fetched from the first double is shown again,
        // so the object was reused, and its registration must not have outlived the first use.
        Assert.Equal((true, false), (body.IsShown, body.isDamageRegistered));
    }

    [Fact]
    public void His_double_of_light_looks_the_way_he_does()
    {
        hero.flipScale(true);
        CharactorDecoy.spawn(hero);
        scene.steps(2);
        Assert.True(EnemyManager.Instance!.decoys.Single().isFlip);
    }

    [Fact]
    public void Behind_his_double_of_light_he_shines_through_it()
    {
        CharactorDecoy.spawn(hero);
        scene.steps(2);
        hero.warp(hero.position + new Vector3(0, 8, 0));
        // He stands 8 higher in Y than the double, and the covered value must then lie between 3
        // and 5.
        Assert.InRange(hero.Object.Get<HeroThrough>()!.covered, 3, 5);
    }
}
