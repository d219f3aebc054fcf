/// <summary>What every enemy does, whatever its kind.</summary>
public class EnemyTests
{
    static readonly CollisionData body = new() { Category = CollisionCategory.Damage, Shapes = [new(default, default, 12, true)] };
    readonly PlayScene scene = new();

    /// <summary>
    /// The smallest enemy that has the shared states. Its attack only waits 60 frames and does no
    /// harm, so whatever a test sees comes from the base class.
    /// </summary>
    sealed class Brute : Enemy
    {
        public enum State { Strike, Die, Run, Damage, Wait }

        /// <summary>
        /// The state whose creation is left out. Only Run has an effect; the default Strike leaves
        /// out nothing.
        /// </summary>
        public State forgotten { get; init; } = State.Strike;

        protected override void OnCreate()
        {
            base.OnCreate();
            createStateList<State>();
            createAttack(State.Strike).addWait(60).addFinishedEvent(gotoWait);
            createWaitState();
            createDamageState();
            createJumpDieState();
            if (forgotten != State.Run) createChaseState();
        }

        protected override void selectAttack() => setState(State.Strike);

        public void threaten() => warn();
    }

    /// <summary>
    /// The durability of 20 is below the 100 that the hero's blow takes in the first test, so one
    /// blow is enough to stagger it.
    /// </summary>
    Brute add(float x, Brute.State forgotten = Brute.State.Strike)
    {
        var brute = new Brute { EnemyID = EnemyId.Goblin, Parameter = new() { PressRadius = 0, Durability = 20 }, Body = body, forgotten = forgotten };
        return scene.place(brute, x, 0, new CollisionContoller(), new Animator { Clips = Assets.Get(EnemySprites.goblin).Clips });
    }

    [Fact]
    public void The_shared_states_are_known_by_name_and_a_forgotten_one_is_told()
    {
        scene.add(new EnemyManager());
        var hero = scene.addHero(40, 0, new() { DurabilityDamage = 100, Shapes = [new(default, default, 100, true)] });
        var brute = add(0);
        scene.steps();
        Assert.True(brute.isState(Brute.State.Wait));
        hero.strike();
        scene.steps(3);
        Assert.True(brute.isState(Brute.State.Damage));
        // Leaves one point of life, so that the second blow kills. The 90 steps let the stagger of
        // the first one pass before it.
        brute.setHP(1);
        scene.steps(90);
        hero.strike();
        scene.steps(60);
        Assert.False(brute.Exists());

        add(0, forgotten: Brute.State.Run);
        scene.steps();
        // The missing state must be told exactly once, with the names of the enemy and the state,
        // and must not throw.
        Assert.Contains("Goblin has no state Run", Assert.Single(LoggedErrors.Take()).ToString());
    }

    [Fact]
    public void No_blow_paints_over_a_warning_and_no_warning_over_his_own_colour()
    {
        scene.add(new EnemyManager());
        var brute = add(0);
        var body = new SpriteRenderer();
        brute.LinkedSprites = [body];
        scene.steps();
        brute.originalColor = new(1, 0.5f, 0.5f, 1);
        brute.threaten();
        // His own colour has only 0.5 of green, so the warning may not bring more than that.
        Assert.InRange(body.Color.Y, 0, 0.5f);
        var warning = body.Flash;
        // A blow's colour asks for 30 frames in the middle of the warning. The flash must stay
        // that of the warning after 12 steps and have changed after 18.
        brute.setColor(new(0, 1, 0, 1), 30);
        Assert.Equal(warning, body.Flash);
        scene.steps(12);
        Assert.Equal(warning, body.Flash);
        scene.steps(6);
        Assert.NotEqual(warning, body.Flash);
    }

    [Fact]
    public void A_decoy_comes_before_heroes_and_of_these_the_one_who_hurts()
    {
        scene.add(new EnemyManager());
        var (near, far) = (scene.addHero(30, 0), scene.addHero(100, 0));
        (scene.game.players[0], scene.game.players[1], far.playerIndex) = (near, far, 1);
        var brute = add(0);
        Assert.Equal(near, chosen());
        for (int i = 0; i < 4; i++) brute.addAggro(1, 5);
        Assert.Equal(far, chosen());
        // Stands further off than both heroes, so it can't be chosen for being near.
        var decoy = scene.place(new CharactorDecoy(), 300, 0);
        EnemyManager.Instance!.register(decoy);
        Assert.Equal(decoy, chosen());
        decoy.Object.Destroy();
        scene.steps();
        Assert.Empty(EnemyManager.Instance.decoys);

        GameModel? chosen()
        {
            // Searches at once, so that the answer does not depend on when the brute would next
            // look round by itself.
            brute.searchTarget();
            return brute.targetModel;
        }
    }

    [Fact]
    public void A_decoy_draws_also_whoever_already_runs_after_a_hero()
    {
        scene.add(new EnemyManager());
        var hero = scene.addHero(150, 0);
        var brute = add(0);
        scene.steps(5);
        Assert.True(brute.isState(Brute.State.Run));
        var decoy = scene.place(new CharactorDecoy(), -300, 0);
        decoy.initializeHP(100);
        scene.steps(2);
        Assert.Equal((true, decoy), (brute.isState(Brute.State.Run), brute.targetModel));
        // The fading decoy is still there, but must already have lost its pull. The brute turns to
        // the hero without leaving its run.
        decoy.setState(DecoyState.Destroy); // it fades
        scene.steps(2);
        Assert.Equal((true, hero), (brute.isState(Brute.State.Run), brute.targetModel));
    }

    [Fact]
    public void Whoever_gets_far_away_is_given_up_after_five_seconds()
    {
        scene.add(new EnemyManager());
        var hero = scene.addHero(100, 0);
        var brute = add(0);
        // Without speed the brute can't follow, so the distance stays as the test sets it.
        brute.Parameter = brute.Parameter with { MoveSpeed = 0 };
        scene.steps(2);
        Assert.True(brute.isFind);
        hero.warp(new(400, 0, 0));
        // Five seconds at 60 steps each. It must still know the hero after exactly 300 steps and
        // have given him up 3 steps later.
        scene.steps(300);
        Assert.True(brute.isFind);
        scene.steps(3);
        Assert.False(brute.isFind);
    }

    [Fact]
    public void Out_of_its_mark_comes_an_enemy_after_a_second_and_after_two_where_the_mark_grows_first()
    {
        scene.add(new EnemyManager());
        scene.addHero(0, 0);
        var slot = scene.game.requestEnemyWait()!;
        // The same slot serves both rounds, so it has to be destroyed at the end of the first
        // before it is filled again.
        foreach (var (begin, frames) in new (Action, int)[] { (slot.activate, 60), (slot.show, 120) })
        {
            slot.initializeDirect(new(50, 60, 0), Slimes.slime);
            begin();
            scene.steps(frames - 1);
            // One step early the slot is neither finished nor free: it must not be given to
            // another enemy while its mark is showing.
            Assert.False(slot.isGenerated || slot.isAvailable());
            scene.steps();
            Assert.True(slot.isGenerated && !slot.isDestroyed() && slot.enemy is { isFind: true } slime && slime.position == new Vector3(50, 60, 0));
            slot.enemy!.kill();
            scene.steps();
            Assert.True(slot.isDestroyed());
        }
    }

    [Fact]
    public void A_rooms_enemies_are_chosen_by_wish_reward_and_floor()
    {
        EnemyWork[] works = [new(EnemyId.Slime), new(EnemyId.Goblin_FireWizard), new(EnemyId.Goblin_Captain, EnemyLayer.Deep), new(EnemyId.Flower)];
        Assert.Equal([1], choose(CharacterFlags.LongRange, 6));
        Assert.Equal([0, 1, 2, 3], choose(CharacterFlags.Flyer, 6)); // nobody flies, so anybody may come
        // This wish works the other way round: it drops the flower and keeps the rest.
        Assert.Equal([0, 1, 2], choose(CharacterFlags.Fixed, 6));
        // At 4 the captain is too dear, though at 6 he was not; in the next line his layer keeps
        // him out in spite of the 6.
        Assert.Equal([0, 1, 3], choose(CharacterFlags.None, 4));
        Assert.Equal([0, 1, 3], choose(CharacterFlags.None, 6, layer: EnemyLayer.Sharrow));
        Assert.Equal([0], choose(CharacterFlags.None, 1)); // the cheapest, where nobody is cheap enough
        // The excluded ones are bits by index: 0b10 strikes out number 1, the wizard. No other
        // long-range enemy is left, so the wish is dropped and the cheap slime comes.
        Assert.Equal([0], choose(CharacterFlags.LongRange, 2, excluded: 0b10));

        // Gives indices into works, not enemies.
        List<int> choose(CharacterFlags wish, int ratio, int excluded = 0, EnemyLayer layer = EnemyLayer.Deep) =>
            EnemyContainer.collectCandidates(works, wish, ratio, excluded, layer);
    }

    [Fact]
    public void Each_row_of_the_table_makes_its_own_kind()
    {
        // Finds a row that makes another row's enemy. Rows without a Make are passed over.
        foreach (var id in EnemyKind.ids)
            if (EnemyKind.of(id).Make is { } make) Assert.Equal(id, make().Get<Enemy>()?.EnemyID);
    }

    [Fact]
    public void Every_enemy_has_a_name_a_look_and_a_home()
    {
        TextTable.initialize();
        var met = ResourceLoader.worldmapDictionary.Values.SelectMany(place => place.Works).Select(work => work.Enemy).ToHashSet();
        var kinds = EnemyKind.ids.Where(id => id != EnemyId.Dummy).ToArray();
        string[] gaps =
        [
            .. kinds.Where(id => TextTable.getEnemyName((int)id).Trim('?', '？') == "").Select(id => $"{id} has no name in EnemyNames.txt"),
            .. kinds.Where(id => !Assets.Get(EnemySprites.of(id)).Sprites.Any()).Select(id => $"{id} has no sheet {EnemySprites.of(id).Name} in EnemySheets"),
            .. kinds.Except(met).Select(id => $"{id} is in no roster of a place"),
            .. met.Except(EnemyKind.ids).Select(id => $"{id} is in a roster, but has no row in EnemyKind"),
        ];
        Assert.True(gaps.Length == 0, string.Join('\n', gaps));
    }

    [Theory]
    [InlineData(WeaponEffect.Slash, 2)]
    [InlineData(WeaponEffect.Bomb, 1)]
    public void Some_weapons_add_blows_of_their_own_and_these_add_none(WeaponEffect effect, int blows)
    {
        scene.add(new EnemyManager());
        var hero = scene.addHero(40, 0, new() { Shapes = [new(default, default, 100, true)] });
        hero.currentWeapon = ParameterMaster.makeWeapon(1, ItemRarity.Common, WeaponKind.Sword);
        hero.currentWeapon.addEffect(effect);
        add(0).Parameter = new() { HPRate = 1000 };
        add(20);
        hero.strike();
        scene.steps();
        // The one stroke reaches both brutes, and each hit adds the effect's own blows: 4 shots
        // for Slash, 2 for Bomb.
        Assert.Equal(2 * blows, scene.game.shots.Count());
        scene.steps(30);
        // Shots may end in the meantime, but their number must not grow, as it would if the added
        // blows set off the effect again.
        Assert.InRange(scene.game.shots.Count(), 0, 2 * blows);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, true)]
    [InlineData(3, true)] // blessed beyond the last
    public void The_level_of_an_effect_says_how_far_its_explosion_reaches(int level, bool isHit)
    {
        scene.add(new EnemyManager());
        var (hero, brute) = (scene.addHero(400, 0), add(0));
        scene.steps();
        int life = brute.hp;
        // The explosion lies about 60 units from the brute (58 across, 16 up), too far for level 0
        // and near enough for level 2. Level 3 must reach as well and not fall back to nothing.
        hero.applyWeaponSkillBomb(new(58, 16, 0), hero.getAttack(), level);
        scene.steps(10);
        Assert.Equal(isHit, brute.hp < life);
    }
}
