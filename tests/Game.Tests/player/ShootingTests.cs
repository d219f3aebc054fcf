/// <summary>The weapons that shoot, in the hero's hands.</summary>
public sealed class ShootingTests : IDisposable
{
    /// <summary>
    /// Input goes in through world.Devices and time passes only when world.Step runs, so a test
    /// decides exactly which frame sees which button.
    /// </summary>
    readonly World world = new();
    readonly Player hero;
    /// <summary>
    /// One buffer for the whole test: flying() clears and refills it and hands out this same list,
    /// so an earlier result changes with the next call.
    /// </summary>
    readonly List<Bullet> found = [];

    public ShootingTests()
    {
        // The upgrades below are bought into this fresh instance, so it has to be set first.
        // GameData.current is static and would outlive the test, which is why Dispose puts another
        // new one in its place.
        GameData.current = new();
        // An empty slot in the table gives null, which is not equal to Skill, and is passed over
        // like the other kinds of upgrade.
        for (int slot = 0; slot < ShopUpgrade.table.Length; slot++)
            if (ShopUpgrade.table[slot]?.kind == ShopUpgradeKind.Skill) GameData.current.purchaseUpgrade(slot);
        world.Load(DuelScene.build);
        steps(2);
        // The enemies that came with the scene are switched off here but stay in enemyWorks. A
        // test in which nobody may be aimed at has to clear that list itself.
        foreach (var enemy in EnemyManager.Instance!.enemyWorks) enemy.Object.Active = false;
        hero = GameManager.Instance!.primaryPlayer!;
    }

    public void Dispose() => GameData.current = new();

    void steps(int count = 1) { for (int i = 0; i < count; i++) world.Step(); }

    /// <summary>
    /// Puts a weapon of the same kind into all three slots, so that AttackA, SkillA and SkillB can
    /// each be tried with it. The slots are filled before onEquipmentChanged is called, and one
    /// frame passes before the test goes on.
    /// </summary>
    void take(WeaponKind kind)
    {
        foreach (var slot in new[] { EquipSlot.WeaponA, EquipSlot.SkillWeaponA, EquipSlot.SkillWeaponB })
            hero.characterData.setEquipment(slot, ParameterMaster.makeWeapon(1, ItemRarity.Common, kind));
        hero.onEquipmentChanged();
        hero.recoverySkill();
        steps();
    }

    /// <summary>Holds a button for so many frames and lets it go.</summary>
    void hold(string action, int frames)
    {
        // The button is played for just as many frames as are stepped, so the input is used up on
        // return. Tests that need it still down afterwards call Play with a larger number and step
        // on their own.
        world.Devices.Play(action, frames);
        steps(frames);
    }

    List<Bullet> flying()
    {
        found.Clear();
        GameManager.Instance!.temp.GetAllBelow(found);
        return found;
    }

    /// <summary>The frames after this one in which another shot is in the air.</summary>
    List<int> shotFrames(int frames)
    {
        // Remembers the shots already met. The result holds frame numbers counted from 1, the
        // first step after the call, and two shots that appear in the same frame give one entry.
        var seen = new HashSet<Bullet>();
        var times = new List<int>();
        for (int i = 1; i <= frames; i++)
        {
            steps();
            // Add is true only for a shot not met before. Count runs through the whole list,
            // whereas Any would stop at the first new shot and leave its companions to be taken
            // for new ones a frame later.
            if (flying().Count(seen.Add) > 0) times.Add(i);
        }
        return times;
    }

    [Fact]
    public void The_bow_stays_in_his_hand_from_one_shot_to_the_next()
    {
        take(WeaponKind.Bow);
        hold("AttackA", 40);
        steps(2);
        Assert.True(hero.isState(PlayerStateId.Attack_Bow));
        // Both inputs last 60 frames, longer than the 40 that the loop may take, so he is still
        // drawing and pushing left when the shot ends.
        world.Devices.Play("AttackA", 60);
        world.Devices.PlayMove(new(-1, 0), 60);
        // Stops in the very frame in which he leaves Attack_Bow, so the check below sees the state
        // that follows directly. Another state in between would fail it.
        for (int i = 0; i < 40 && hero.isState(PlayerStateId.Attack_Bow); i++) steps();
        Assert.Equal((true, true), (hero.isState(PlayerStateId.RunBow), hero.isFlip));
    }

    [Fact]
    public void Out_of_a_roll_he_holds_his_bow_as_one_draws_it()
    {
        take(WeaponKind.Bow);
        hold("Dodge", 1);
        // Pressed while the roll is under way and held beyond it, so that the bow is drawn
        // straight out of the roll. The loop then stops in the first frame of RunBow, and the
        // animation is checked in that frame.
        world.Devices.Play("AttackA", 60);
        for (int i = 0; i < 40 && !hero.isState(PlayerStateId.RunBow); i++) steps();
        Assert.Equal(AnimatorHashes.DrawBow, hero.cachedAnimator!.CurrentHash);
    }

    /// <summary>
    /// The third argument is the state in which the next button is pressed, and the last is how
    /// many frames later still. The fourth row waits until he is in Wait and then 8 frames more;
    /// with Attack_Bow the waiting loop does not step at all.
    /// </summary>
    [Theory]
    [InlineData(WeaponKind.Sword, "SkillA", PlayerStateId.Attack_Bow)]
    [InlineData(WeaponKind.ThunderRod, "SkillB", PlayerStateId.Attack_Bow)]
    [InlineData(WeaponKind.Sword, "SkillA", PlayerStateId.Wait)]
    [InlineData(WeaponKind.ThunderRod, "SkillB", PlayerStateId.Wait, 8)]
    public void What_he_takes_after_a_shot_is_in_his_other_hand_at_once(WeaponKind kind, string button, PlayerStateId from, int later = 0)
    {
        take(kind);
        // Only weaponA becomes a bow. The skill slots keep the kind under test, so the shot and
        // what follows it come from different weapons.
        hero.weaponA = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Bow);
        hold("AttackA", 40);
        steps(16);
        Assert.True(hero.isState(PlayerStateId.Attack_Bow));
        for (int i = 0; i < 40 && !hero.isState(from); i++) steps();
        steps(later);
        world.Devices.Play(button, 30);
        // Without a current weapon the comparison is null != true, which holds, so the loop goes
        // on until a weapon of this kind is really in use.
        for (int i = 0; i < 40 && hero.currentWeapon?.isWeaponKind(kind) != true; i++) steps();
        steps();
        var arm = hero.BodySprites.Find(static part => part.Object.Name == nameof(BodySpriteSlot.ArmFD))!;
        Assert.InRange(Vector3.Distance(arm.Object.Position, hero.hand!.Value), 0, 6);
    }

    [Fact]
    public void His_arrow_is_seen_in_every_picture_from_the_string_to_its_flight()
    {
        take(WeaponKind.Bow);
        var held = hero.BodySprites.Find(part => part.Object.Name == "Arrow")!;
        // 34 frames lie within the 31 to 37 that give Attack_Bow_Just, the state checked at the
        // end.
        hold("AttackA", 34);
        // The check runs before the step, so frame 0 is the picture in which the button has just
        // been let go. One of the two arrows is enough; a single picture with neither would be a
        // flicker.
        for (int i = 0; i < 10; i++, steps()) Assert.True(held.IsShown || flying().Exists(arrow => arrow.isSeen), $"frame {i}");
        Assert.True(hero.isState(PlayerStateId.Attack_Bow_Just));
    }

    /// <summary>
    /// The rows stand on both sides of each limit: 30 frames give no shot, 31 to 37 the best one,
    /// and from 38 it is the ordinary one. A null means that nothing may be in the air.
    /// </summary>
    [Theory]
    [InlineData(30, null)]
    [InlineData(31, PlayerStateId.Attack_Bow_Just)]
    [InlineData(37, PlayerStateId.Attack_Bow_Just)]
    [InlineData(38, PlayerStateId.Attack_Bow)]
    public void A_bow_shoots_best_just_before_it_is_drawn(int held, PlayerStateId? shot)
    {
        take(WeaponKind.Bow);
        hold("AttackA", held);
        steps(2);
        Assert.Equal(shot, flying().Count == 0 ? null : (PlayerStateId)hero.getCurrentStateID());
    }

    [Fact]
    public void Who_goes_on_to_his_other_bow_is_seen_to_draw_that_one()
    {
        take(WeaponKind.Bow);
        // This bow differs from the one in weaponA only in its rarity, and it is by the sprite
        // that the check below tells which of them he holds.
        hero.skillWeaponA = ParameterMaster.makeWeapon(1, ItemRarity.Legendary, WeaponKind.Bow);
        hold("AttackA", 50);
        hold("SkillA", 6);
        var held = hero.BodySprites.Find(static part => part.Object.Name == nameof(BodySpriteSlot.Weapon))!;
        Assert.Equal((hero.skillWeaponA.getSpriteUArm(), AnimatorHashes.DrawBow), (held.Sprite, hero.cachedAnimator!.CurrentHash));
    }

    /// <summary>
    /// Frames are counted from the release. Held for 40, the skill looses four arrows 11 frames
    /// apart (9 + 3 * 11 = 42); held for 34, it looses eight that are 6 apart (9 + 7 * 6 = 51).
    /// Watching for 60 frames also shows that none comes after the last.
    /// </summary>
    [Theory]
    [InlineData(40, new[] { 9, 20, 31, 42 })]
    [InlineData(34, new[] { 9, 15, 21, 27, 33, 39, 45, 51 })]
    public void A_volley_leaves_arrow_by_arrow(int held, int[] frames)
    {
        take(WeaponKind.Bow);
        hold("SkillB", held);
        Assert.Equal(frames, shotFrames(60));
    }

    /// <summary>
    /// Shot upwards, the picture starts on the Character layer and has moved to Effect 20 frames
    /// later. Shot downwards, it is on Effect from the first check on.
    /// </summary>
    [Theory]
    [InlineData(1, SortingLayer.Character)]
    [InlineData(-1, SortingLayer.Effect)]
    public void What_is_shot_away_from_the_viewer_leaves_behind_the_hero(float up, SortingLayer layer)
    {
        EnemyManager.Instance!.enemyWorks.Clear(); // or he would aim at them
        take(WeaponKind.FireRod);
        world.Devices.PlayMove(new(0, up), 4);
        steps(4);
        hold("AttackA", 1);
        steps(12);
        var picture = Assert.Single(flying()).cachedSprite!;
        Assert.Equal(layer, picture.Layer);
        steps(20);
        Assert.Equal(SortingLayer.Effect, picture.Layer);
    }

    [Fact]
    public void Who_has_turned_to_another_enemy_shoots_at_that_one()
    {
        EnemyManager.Instance!.enemyWorks.Clear();
        take(WeaponKind.FireRod);
        // One dummy stands on either side at the same distance, so only the way he has turned can
        // decide between them.
        foreach (int side in new[] { -1, 1 }) GameManager.Instance!.generateEnemy(hero.position + new Vector3(side * 100, 0, 0), 1, TrainingDummy.build);
        foreach (int side in new[] { -1, 1 })
        {
            world.Devices.PlayMove(new(side, 0), 4);
            steps(8);
            hold("AttackA", 1);
            // The cosine is 1 for a direction of 0 and -1 for pi, so it can be compared with side
            // itself. A tolerance of 0.1 lets the aim be off by about 0.45 radians.
            Assert.Equal(side, MathF.Cos(hero.moveDirection), 0.1f);
            steps(60);
        }
    }

    [Fact]
    public void Who_steps_back_from_two_goes_on_at_the_same_one()
    {
        EnemyManager.Instance!.enemyWorks.Clear();
        take(WeaponKind.FireRod);
        // The two stand mirrored, 60 to the right and 20 up or down, both about 63 away. Neither
        // is nearer, so whichever the first shot has chosen is kept in first and must be chosen
        // again.
        foreach (int side in new[] { 1, -1 }) GameManager.Instance!.generateEnemy(hero.position + new Vector3(60, side * 20, 0), 1, TrainingDummy.build);
        hold("AttackA", 1);
        var first = hero.targetModel;
        for (int i = 0; i < 3; i++)
        {
            steps(60);
            world.Devices.PlayMove(new(-1, 0), 4);
            steps(8);
            hold("AttackA", 1);
            Assert.Equal(first, hero.targetModel);
        }
    }

    [Fact]
    public void Three_shards_leave_one_after_another_and_four_fires_at_once()
    {
        take(WeaponKind.IceRod);
        hold("AttackA", 1);
        // One shard per frame, beginning in the eighth after the release.
        Assert.Equal([8, 9, 10], shotFrames(20));

        take(WeaponKind.FireRod);
        steps(60);
        hold("SkillB", 1);
        steps(10);
        // Checks two things at once: there are four entries only if four fires are in the air, and
        // the hitLink of each must hold three. The shards from before have to be gone by now, or
        // they would be listed too.
        Assert.Equal([3, 3, 3, 3], flying().Select(fire => fire.hitLink!.Count));
    }

    [Theory, InlineData(WeaponKind.FireRod, "AttackA"), InlineData(WeaponKind.DarkRod, "SkillB")]
    public void A_fireball_and_a_dark_blade_are_heard_where_they_meet_nobody(WeaponKind kind, string button)
    {
        var sound = kind == WeaponKind.FireRod ? SE.impact : SE.heavySwing;
        take(kind);
        hold(button, 1);
        steps(30);
        // Thirty frames after the release it must still be silent, so that a sound made at the
        // throw cannot pass for the one at the end of the flight.
        Assert.False(isHeard());
        for (int i = 0; i < 40 && !isHeard(); i++) steps();
        Assert.True(isHeard());

        // Only a voice that is playing this very clip counts, so other sounds in the scene do not
        // disturb the test.
        bool isHeard() => SEManager.Instance!.sources.Any(voice => voice.IsPlaying && voice.Clip == Assets.Get(sound));
    }

    [Fact]
    public void There_is_one_ball_on_the_chain_and_none_after_a_roll()
    {
        take(WeaponKind.Flail);
        hold("AttackA", 90);
        Assert.Single(flying());
        steps(60);
        // A second attack while the first ball may still be out must not add another one; Single
        // fails on two as well as on none.
        hold("SkillB", 1);
        steps(20);
        Assert.Single(flying());
        hold("Dodge", 1);
        steps(80);
        Assert.Empty(flying());
    }

    [Fact]
    public void The_chain_throws_back_whoever_has_come_too_near_for_its_ball()
    {
        take(WeaponKind.Flail);
        var goblin = GameManager.Instance!.generateEnemy(hero.position + new Vector3(40, 0, 0), 1, EnemyKind.of(EnemyId.Goblin).Make!);
        steps(2);
        // Measured after the two steps, so that what the goblin does in them is not taken for the
        // throw.
        float gap = goblin.position.X - hero.position.X;
        hold("AttackA", 20);
        Assert.True(goblin.hp < goblin.maxHP);
        Assert.True(goblin.position.X - hero.position.X > gap);
    }

    [Fact]
    public void The_chain_hits_nobody_behind_him_before_it_has_come_round()
    {
        take(WeaponKind.Flail);
        var dummy = GameManager.Instance!.generateEnemy(hero.position - new Vector3(50, 0, 0), 1, TrainingDummy.build);
        steps(2);
        EnemyManager.Instance!.enemyWorks.Clear(); // or he would turn to it
        hold("AttackA", 1);
        // Stops in the first frame that costs the dummy life. The ball must be on the dummy's side
        // at that moment; a hit from the front, before it has swung round, would find it to the
        // right of the hero.
        for (int i = 0; i < 40 && dummy.hp == dummy.maxHP; i++) steps();
        Assert.True(dummy.hp < dummy.maxHP);
        Assert.True(Assert.Single(flying()).position.X < hero.position.X);
    }

    /// <summary>
    /// The last number is the least life that must be lost. The distance is the same to the side,
    /// above and below, so a reach that was flattened in one direction would fail its row.
    /// </summary>
    [Theory]
    [InlineData(WeaponKind.Flail, "AttackA", 96, 0, 1)]
    [InlineData(WeaponKind.Flail, "AttackA", 0, 96, 1)]
    [InlineData(WeaponKind.Flail, "AttackA", 0, -96, 1)]
    [InlineData(WeaponKind.LightRod, "SkillA", 110, 0, 100)]
    [InlineData(WeaponKind.LightRod, "SkillA", 0, 110, 100)]
    [InlineData(WeaponKind.LightRod, "SkillA", 0, -110, 100)]
    public void What_circles_or_hangs_above_the_ground_reaches_as_far_below_him_as_above(WeaponKind kind, string button, float x, float y, int harm)
    {
        take(kind);
        EnemyManager.Instance!.enemyWorks.Clear(); // or the cube would aim at them
        var dummy = GameManager.Instance!.generateEnemy(hero.position + new Vector3(x, y, 0), 1, TrainingDummy.build);
        steps(2);
        hold(button, 1);
        steps(80);
        Assert.True(dummy.maxHP - dummy.hp >= harm); // a ray that aims at nobody can hit him by chance
    }

    [Fact]
    public void A_dark_hole_hurts_also_those_who_have_a_wall_behind_them()
    {
        take(WeaponKind.DarkRod);
        hero.warp(GalleryRoom.at(18, 9));
        // Turns him towards the dummy, which stands two columns to his right, before he casts.
        world.Devices.PlayMove(new(1, 0), 2);
        steps(4);
        var dummy = GameManager.Instance!.generateEnemy(GalleryRoom.at(20, 9), 1, TrainingDummy.build);
        hold("SkillA", 1);
        steps(170);
        Assert.True(dummy.hp < dummy.maxHP);
    }

    [Fact]
    public void The_straw_man_goes_back_step_by_step_from_where_a_dark_hole_has_dragged_him()
    {
        take(WeaponKind.DarkRod);
        var post = hero.position + new Vector3(60, 0, 0);
        var dummy = GameManager.Instance!.generateEnemy(post, 1, TrainingDummy.build);
        hold("SkillA", 1);
        steps(170);
        // Makes sure that he has been dragged at all, since otherwise his return would prove
        // nothing.
        Assert.True(dummy.position.X > post.X + 50);
        float longest = 0;
        for (int i = 0; i < 200; i++)
        {
            var before = dummy.position;
            steps();
            // Keeps the longest way made in a single frame. A jump back to the post would show up
            // here, even though the final place would be right.
            longest = MathF.Max(longest, Vector3.Distance(before, dummy.position));
        }
        Assert.Equal((post, true), (dummy.position, longest < 5));
    }

    [Fact]
    public void Who_falls_late_in_the_balls_swing_looks_the_way_he_is_thrown()
    {
        take(WeaponKind.Flail);
        var goblin = GameManager.Instance!.generateEnemy(hero.position + new Vector3(78, 61, 0), 1, EnemyKind.of(EnemyId.Goblin).Make!);
        steps(2);
        // With one point of life left the first touch of the ball kills him. He stands 78 to the
        // right and 61 up, about 99 away.
        goblin.setHP(1);
        hold("AttackA", 50);
        Assert.Equal((true, false), (goblin.isDead, goblin.isFlip));
    }

    [Fact]
    public void A_ray_turns_slowly_with_the_stick_and_goes_out_with_the_spell()
    {
        take(WeaponKind.ThunderRod);
        hold("SkillB", 1);
        steps(20);
        float before = hero.moveDirection;
        world.Devices.PlayMove(new(0, 1), 20);
        steps(20);
        // 20 frames with the stick up turn the ray by half a radian, which is 0.025 a frame. A
        // quarter turn would take about 63 frames.
        Assert.Equal(before + 0.5f, Assert.Single(flying()).moveDirection, 0.03f);
        steps(160);
        // Asks whether a ray is seen, not whether the list is empty, so one that has gone out may
        // still be listed.
        Assert.DoesNotContain(flying(), static ray => ray.isSeen);
        Assert.Equal(before + 0.5f, hero.moveDirection, 0.03f); // he stays as it has left him
    }

    [Fact]
    public void He_turns_with_his_ray()
    {
        take(WeaponKind.ThunderRod);
        hold("SkillB", 1);
        // At 0.025 radians a frame, 90 frames give about 2.25, more than the quarter turn of 1.57
        // after which he faces left. The 0.1 upwards settles which way round he turns.
        world.Devices.PlayMove(new(-1, 0.1f), 90);
        steps(90);
        Assert.True(hero.isFlip);
    }

    [Theory, InlineData(WeaponKind.LightRod, "SkillA", 70), InlineData(WeaponKind.ThunderRod, "SkillB", 180)]
    public void The_wall_under_which_he_stands_holds_none_of_his_rays(WeaponKind kind, string button, float distance)
    {
        take(kind);
        hero.warp(hero.position with { Y = 9 });
        TerrainManager.Instance!.blockade(hero.position + new Vector3(0, 30, 0));
        // The goblin is level with him while the blocked cell lies 30 above, so a ray going
        // straight to the side must pass beneath the wall.
        var goblin = GameManager.Instance!.generateEnemy(hero.position + new Vector3(distance, 0, 0), 1, EnemyKind.of(EnemyId.Goblin).Make!);
        hold(button, 30);
        Assert.True(goblin.hp < goblin.maxHP);
    }

    /// <summary>
    /// In the third row he rolls for 25 frames in the middle of the swing. The ball is still out
    /// then, as the Single below confirms, and has to vanish just the same when he dies.
    /// </summary>
    [Theory]
    [InlineData(WeaponKind.ThunderRod, "SkillB", 1)]
    [InlineData(WeaponKind.Flail, "AttackA", 10)]
    [InlineData(WeaponKind.Flail, "AttackA", 10, true)]
    public void Beaten_he_leaves_no_ray_behind_and_swings_no_ball(WeaponKind kind, string button, int frames, bool rolls = false)
    {
        take(kind);
        hold(button, frames);
        if (rolls) hold("Dodge", 25);
        Assert.Single(flying());
        hero.forceDie();
        hero.die(null);
        steps(2);
        Assert.Empty(flying());
    }

    [Theory, InlineData(WeaponKind.FireRod), InlineData(WeaponKind.IceRod), InlineData(WeaponKind.ThunderRod), InlineData(WeaponKind.Bow), InlineData(WeaponKind.Bomb)]
    public void A_shot_allocates_nothing(WeaponKind kind)
    {
        take(kind);
        // Ten rounds go first, so that whatever is allocated only once, such as lists growing to
        // their size, is over before the garbage is measured.
        for (int i = 0; i < 10; i++) shoot();
        Garbage.expectNone(8, shoot);

        void shoot()
        {
            hero.recoverySkill();
            hold("AttackA", 40);
            steps(80);
        }
    }

    [Fact]
    public void A_bomb_opens_a_cracked_wall_where_no_enemy_is()
    {
        take(WeaponKind.Bomb);
        var terrain = TerrainManager.Instance!;
        // The kind of wall has to be chosen before initialize, which builds the terrain that the
        // bomb meets.
        terrain.FillColliderType = ColliderType.Wall_Breakable;
        terrain.initialize(128, 64);
        hold("AttackA", 1);
        steps(60);
        Assert.False(terrain.contact(hero.position + new Vector3(64, 0, 0), 4, ColliderType.Wall));
        // The wall on the other side must still stand, so the opening comes from the bomb and not
        // from the terrain as a whole.
        Assert.True(terrain.contact(hero.position + new Vector3(-64, 0, 0), 4, ColliderType.Wall));
    }

    [Fact]
    public void A_bomb_lands_where_it_was_aimed_five_cells_away_at_most()
    {
        take(WeaponKind.Bomb);
        hero.moveDirection = MathF.PI; // a blow has turned him to somebody
        world.Devices.Play("SkillA", 100);
        steps(2);
        Assert.True(hero.isFlip);
        // Together with the two frames above, the 98 below use up the 100 for which the button is
        // held. The stick pushes the aim for 90 of them, but it ends at 160, five cells of 32.
        world.Devices.PlayMove(new(-1, 0), 90);
        steps(98);
        for (int i = 0; i < 40 && flying().Count == 0; i++) steps();
        Assert.Equal(0, Vector3.Distance(hero.cog + new Vector3(-160, 0, 0), Assert.Single(flying()).targetPosition), 0.01);
    }

    [Fact]
    public void He_throws_each_bomb_where_the_stick_points()
    {
        take(WeaponKind.Bomb);
        world.Devices.Play("AttackA", 60);
        steps(20);
        Assert.True(Assert.Single(flying()).targetPosition.X > hero.position.X);
        // The button is still down from the first press, so this changes the aim between two
        // throws. Exists is used because a bomb thrown to the right may still be listed.
        world.Devices.PlayMove(new(-1, 0), 40);
        steps(40);
        Assert.True(flying().Exists(bomb => bomb.targetPosition.X < hero.position.X));
    }

    [Theory, InlineData(1, -2, true), InlineData(-1, -2, true), InlineData(1, 12, false), InlineData(-1, 12, false)]
    public void A_bomb_reaches_as_far_above_its_mark_as_below(float side, float away, bool isHit)
    {
        take(WeaponKind.Bomb);
        hold("AttackA", 20);
        var mark = (GUIWarning)GameManager.Instance!.PooledObjects.getPool(PoolKind.Warning).firstActive!.Object;
        // Placed by the marked area, while the bomb is on its way. For an area 80 high, -2 puts
        // the dummy 38 from the middle, just inside the edge, and 12 puts it 52 away, outside.
        var dummy = GameManager.Instance!.generateEnemy(mark.Object.Position + new Vector3(0, side * (mark.area.Y / 2 + away), 0), 1, TrainingDummy.build);
        steps(40);
        Assert.Equal(isHit, dummy.hp < dummy.maxHP);
    }

    [Theory, InlineData(0, -1), InlineData(0, 1), InlineData(-1, 0), InlineData(1, 0)]
    public void A_bomb_also_hits_a_flower_that_he_touches(float x, float y)
    {
        take(WeaponKind.Bomb);
        var flower = GameManager.Instance!.generateEnemy(hero.position + new Vector3(x, y, 0) * 40, 1, EnemyKind.of(EnemyId.Flower).Make!);
        world.Devices.PlayMove(new(x, y), 100);
        steps(20);
        // Read after he has walked up to the flower, so only what it loses from the throw on is
        // counted. The stick stays pushed towards it meanwhile.
        int life = flower.hp;
        hold("AttackA", 1);
        steps(60);
        Assert.True(flower.hp < life);
    }

    [Theory]
    [InlineData(WeaponKind.Bomb, "AttackA")]
    [InlineData(WeaponKind.Bomb, "SkillB")]
    [InlineData(WeaponKind.Flail, "SkillA")]
    public void What_he_throws_is_seen_in_his_hand_until_it_is_seen_in_the_air(WeaponKind kind, string button)
    {
        take(kind);
        hold(button, 2);
        var held = hero.BodySprites.Find(static part => part.Object.Name == nameof(BodySpriteSlot.Weapon))!;
        // On two bools != means exactly one: seen in both places fails as surely as seen in
        // neither.
        for (int i = 0; i < 24; i++, steps()) Assert.True(held.IsShown != flying().Exists(static shot => shot.LinkedSprites[0].IsShown), $"frame {i}");
    }

    [Fact]
    public void The_great_bomb_is_not_seen_to_burst_beyond_those_whom_it_hits()
    {
        // The middle of a burst may be at most 106 - 44 = 62 from the bomb, so that its picture
        // does not pass the reach.
        const float oneBurst = 44, reach = 96 + 10; // with the body that it touches
        take(WeaponKind.Bomb);
        hold("SkillB", 2);
        while (flying().Count == 0) steps();
        var (bomb, batch, count) = (flying()[0], new Batch(), 0);
        for (int i = 0; i < 80; i++)
        {
            steps();
            world.Renderers.Draw(batch, new(Matrix4x4.Identity, default, Vector3.UnitZ, Vector3.UnitY, default));
            // What the renderers have drawn is thrown away, so that the batch holds only the
            // particles of this bomb when its corners are read.
            batch.Clear();
            bomb.ParticleObject[0].Draw(batch);
            // Four corners make one picture, and corners k and k + 2 lie opposite each other, so
            // half their sum is its middle.
            for (int k = 0; k < batch.Corners.Length; k += 4, count++)
                Assert.InRange(VectorMath.distance2D((batch.Corners[k].Place + batch.Corners[k + 2].Place) / 2, bomb.position), 0, reach - oneBurst);
        }
        // Without this the test would pass if no burst were drawn at all.
        Assert.NotEqual(0, count);
    }

    [Fact]
    public void Beaten_he_lets_go_of_the_bomb_that_he_was_about_to_throw()
    {
        take(WeaponKind.Bomb);
        hold("AttackA", 5);
        var bomb = hero.BodySprites.Find(static part => part.Object.Name == nameof(BodySpriteSlot.Weapon))!;
        Assert.True(bomb.Enabled);
        hero.forceDie();
        hero.die(null);
        // No step lies between his death and this check, so the bomb has to be gone at once and
        // not in the next frame.
        Assert.False(bomb.Enabled);
    }

    [Theory]
    [InlineData(WeaponKind.ThunderRod, "SkillB")]
    [InlineData(WeaponKind.Bow, "AttackA")]
    public void He_still_holds_his_weapon_when_he_has_changed_his_clothes_meanwhile(WeaponKind kind, string button)
    {
        take(kind);
        world.Devices.Play(button, 30);
        // 20 of the 30 frames are over, so the button is still down and the weapon in use when his
        // sprites are applied anew.
        steps(20);
        hero.applySprites();
        steps();
        Assert.True(hero.BodySprites.Find(static part => part.Object.Name == nameof(BodySpriteSlot.Weapon))!.Enabled);
    }
}
