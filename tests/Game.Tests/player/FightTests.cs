/// <summary>He fights with all that he has, for minutes.</summary>
public sealed class FightTests : IDisposable
{
    static readonly string[] presses = ["AttackA", "SkillA", "Dodge", "AttackA", "SkillB", "Special", "Dodge"];

    readonly HeroScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void The_element_of_a_blade_is_seen_where_it_hits()
    {
        var sword = scene.make(WeaponKind.Sword);
        sword.addEffect(WeaponEffect.Ice);
        scene.hero.weaponA = sword;
        GameManager.Instance!.generateEnemy(scene.hero.position + new Vector3(36, 0, 0), 1000, Goblins.goblin);
        var hits = GameManager.Instance.PooledObjects.getPool(PoolKind.HitEffect);
        scene.press("AttackA", 2);
        // Stops at the first active effect, before it can go back to the pool. If none comes
        // within 30 frames, the name is null and the assertion fails instead of throwing.
        for (int i = 0; i < 30 && hits.firstActive == null; i++) scene.steps(1);
        Assert.StartsWith("hitIce", hits.firstActive?.Object.Object.Get<SpriteRenderer>()!.Sprite!.Name);
    }

    [Theory, InlineData(WeaponKind.Sword), InlineData(WeaponKind.Axe)]
    public void A_swing_at_somebody_beside_him_hits_as_far_below_as_above(WeaponKind kind)
    {
        scene.hero.weaponA = scene.make(kind);
        // Three goblins stand 34 to his right: one level with him, one 34 above and one 34 below.
        // A single swing has to wound all three, so a hit area shifted up or down would miss one.
        var row = new[] { 0, 34, -34 }.Select(y => GameManager.Instance!.generateEnemy(scene.hero.position + new Vector3(34, y, 0), 1000, Goblins.goblin)).ToArray();
        scene.push(1, 0, 2);
        scene.press("AttackA", 2);
        scene.steps(12);
        Assert.All(row, static goblin => Assert.True(goblin.hp < goblin.maxHP));
    }

    [Theory, InlineData(EnemyId.Goblin), InlineData(EnemyId.Flower)]
    public void Four_punches_leave_him_beside_whom_he_strikes(EnemyId kind)
    {
        scene.hero.weaponA = scene.make(WeaponKind.Fist);
        var start = scene.hero.position;
        GameManager.Instance!.generateEnemy(start + new Vector3(36, 0, 0), 1000, EnemyKind.of(kind).Make!);
        scene.push(1, 0, 2);
        scene.press("AttackA", 100);
        scene.steps(100);
        // Only Y is checked. The blows may carry him towards the enemy, but at most 6 to either
        // side of his line.
        Assert.InRange(scene.hero.position.Y - start.Y, -6, 6);
    }

    [Fact]
    public void The_ground_splits_as_much_wider_as_a_larger_axe_hits()
    {
        for (int slot = 0; slot < ShopUpgrade.table.Length; slot++) GameData.current.purchaseUpgrade(slot);
        // The plain axe is measured first, so the Giant one is still equipped when attackRange is
        // read below. Were that range 1, both widths would be equal and the comparison would prove
        // nothing.
        float plain = width(), larger = width(WeaponEffect.Giant);
        Assert.True(scene.hero.attackRange > 1);
        Assert.Equal(scene.hero.attackRange, larger / plain, 0.001f);

        float width(params WeaponEffect[] effects)
        {
            var axe = scene.make(WeaponKind.Axe);
            foreach (var effect in effects) axe.addEffect(effect);
            scene.hero.skillWeaponA = axe;
            // width runs twice on the same hero, so the skill used by the first call has to be
            // ready again for the second.
            scene.hero.recoverySkill();
            scene.press("SkillA");
            scene.steps(50);
            var batch = new Batch();
            scene.world.Renderers.Draw(batch, new(Matrix4x4.Identity, default, Vector3.UnitZ, Vector3.UnitY, default));
            // Throws away the drawing of the whole scene, so that corners 0 and 1 belong to the
            // crack drawn next.
            batch.Clear();
            scene.hero.ParticleObject[HeroEffects.Crack].Draw(batch);
            scene.steps(60);
            return Vector3.Distance(batch.Corners[0].Place, batch.Corners[1].Place);
        }
    }

    [Fact]
    public void Who_stands_and_fights_does_not_turn_round_to_a_barrel_of_powder()
    {
        scene.hero.weaponA = scene.make(WeaponKind.Sword);
        var enemies = EnemyManager.Instance!.enemyWorks;
        // Leaves a single enemy in the list, so the target asserted below can only be that one.
        enemies.RemoveRange(1, enemies.Count - 1);
        scene.hero.warp(enemies[0].position - new Vector3(40, 0, 0));
        // The explosion is asked for behind him and nearer than the enemy: with the enemy at x =
        // 100 he stands at 60 and the powder at 24, which is 36 away against 40. Choosing by
        // distance alone would turn him round.
        GameManager.Instance!.requestExplosion(scene.hero.position - new Vector3(36, 0, 0));
        scene.steps(2);
        for (int blow = 0; blow < 3; blow++)
        {
            scene.press("AttackA");
            scene.steps(50);
            Assert.Equal(enemies[0], scene.hero.targetModel);
        }
    }

    [Theory]
    [InlineData(WeaponKind.Sword, PlayerClass.Fighter)]
    [InlineData(WeaponKind.Axe, PlayerClass.Warrior)]
    [InlineData(WeaponKind.Fist, PlayerClass.Traveller)]
    public void A_fight_with_every_blow_and_skill_allocates_nothing(WeaponKind weapon, PlayerClass trade)
    {
        var hero = scene.hero;
        hero.characterData.classId = (byte)trade;
        (hero.weaponA, hero.skillWeaponA, hero.skillWeaponB) = (scene.make(weapon), scene.make(weapon), scene.make(weapon));
        hero.initializeHP(int.MaxValue);
        for (int slot = 0; slot < ShopUpgrade.table.Length; slot++) GameData.current.purchaseUpgrade(slot);
        for (int i = 0; i < 3; i++) GameManager.Instance!.generateEnemy(hero.position + new Vector3(40, i * 30 - 30, 0), 1000, Slimes.slime);
        var states = new HashSet<PlayerStateId>();
        var allocated = new List<(PlayerStateId state, long bytes)>(600);
        // A warm-up whose allocations are cleared before the first measured round. Its 6000 frames
        // hold 70 presses, ten passes through the list.
        fight(6000);
        // A list may still grow once, on a rare turn of the fight; what blows or frames need would show in every round.
        for (int round = 0; round == 0 || allocated.Count > 0 && round < 6; round++)
        {
            states.Clear();
            allocated.Clear();
            // Presses fall on frames 0, 86 and so on to 516, so one round of 600 frames uses each
            // of the seven entries once. The loop ends with the first round that allocates
            // nothing, or after six.
            fight(600);
        }
        Assert.Empty(allocated);
        // Guards against an empty success: a hero who stood idle would allocate nothing either.
        Assert.True(states.Count >= 6, $"He was only seen in {string.Join(", ", states)}.");

        void fight(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                // Life and skills are refilled with each press, so neither side runs out during
                // the thousands of frames.
                if (i % 86 == 0)
                {
                    hero.fillHP();
                    foreach (var enemy in EnemyManager.Instance!.enemyWorks) enemy.fillHP();
                    hero.recoverySkill();
                    scene.press(presses[i / 86 % presses.Length], 52);
                }
                // Only the step lies between the two readings. Input, refilling and the
                // bookkeeping of this test are not counted.
                long before = GC.GetAllocatedBytesForCurrentThread();
                scene.steps(1);
                long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
                states.Add((PlayerStateId)hero.getCurrentStateID());
                if (bytes > 0) allocated.Add(((PlayerStateId)hero.getCurrentStateID(), bytes));
            }
        }
    }
}
