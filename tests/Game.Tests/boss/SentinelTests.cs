/// <summary>
/// Plays the fight against a tower that has an eye and two cranes and that must be felled twice.
/// The constructor spawns it and takes a single step, so a test that needs it ready first runs 300
/// updates for it to appear. From there a test forces a state on the tower or on one crane, or
/// lands real blows through strike, and counts updates until something is seen, heard or hit. Tests
/// of the second form go through reachSecondForm, which fells the first one. The tower, its eye and
/// its arms act on each other, so forcing a state on one can change the others in the following
/// updates.
/// </summary>
public class SentinelTests : BossFight
{
    readonly EnemySentinelBoss tower;

    public SentinelTests() : base(0, -100, rest: 3, reach: 40, weight: 2000)
    {
        tower = scene.world.Spawn(Judarl.tower).Get<EnemySentinelBoss>()!;
        scene.steps(); // it begins to appear
    }

    EnemySentinelBossHead eye => tower.HeadCore;

    void begin(SentinelBossState state) => tower.setState(state, true);

    /// <summary>
    /// Returns the life lost to one blow from the given place. The hero is put there, strikes, and
    /// after two updates goes back to (0, -100); three more let things settle. Each call thus costs
    /// five updates, which tests that count time must add.
    /// </summary>
    int strike(float x, float y)
    {
        int before = tower.hp;
        hero.warp(new(x, y, 0));
        hero.strike();
        scene.steps(2);
        hero.warp(new(0, -100, 0));
        scene.steps(3);
        return before - tower.hp;
    }

    /// <summary>Its last point goes with a blow.</summary>
    void fell(float x, float y)
    {
        // With one point left a blow of whatever strength is enough, so the test does not depend
        // on the weapon.
        tower.setHP(1);
        Assert.True(strike(x, y) > 0);
        Assert.True(tower.isDead);
    }

    void reachSecondForm()
    {
        scene.steps(300);
        fell(0, 200);
        // Stops as soon as it lives again; the bound of 600 turns a tower that stays down into a
        // failed assert instead of an endless loop.
        for (int i = 0; tower.isDead && i < 600; i++) scene.steps();
        Assert.False(tower.isDead);
    }

    [Fact]
    public void It_appears_before_it_can_be_hurt_and_only_its_parts_can_be_aimed_at()
    {
        scene.steps(20);
        Assert.Equal(0, strike(0, 200));
        Assert.Null(EnemyManager.Instance!.findNearest(default, 1000));
        // With the 20 before and the 5 of strike this makes 305 updates, enough for it to have
        // appeared.
        scene.steps(280);
        Assert.True(tower.isAttack); // its first blow follows at once
        // Holding it in its stagger keeps it from an attack of its own while the eye and both
        // cranes are struck in turn.
        begin(SentinelBossState.Damage);
        Assert.True(strike(0, 200) > 0 && strike(150, 190) > 0 && strike(-150, 190) > 0);
        Assert.Equal("HeadObj", EnemyManager.Instance.findNearest(new(0, 200, 0), 1000)!.Object.Name);
    }

    [Fact]
    public void Its_grabs_are_hit_where_they_are_seen()
    {
        SentinelArmState[] states = [SentinelArmState.Damage, SentinelArmState.Loop, SentinelArmState.AttackSphere, SentinelArmState.AttackBeamStart];
        BulletSentinelBossArm[] arms = [tower.ArmL, tower.ArmR];
        scene.steps(300);
        foreach (var state in states)
        {
            begin(SentinelBossState.Damage);
            foreach (var arm in arms) arm.setState(state, true);
            scene.steps(40);
            foreach (var arm in arms)
            {
                // The hand's picture is compared with the start of the first damage capsule, so a
                // collider that lags behind the animation by more than 16 units is noticed.
                float seen = arm.LinkedSprites.Single(static part => part.Object.Name == "Hand").Object.Position.X;
                Assert.InRange(arm.cachedCollisionController!.getDamageCapsule(0).p0.X - seen, -16, 16);
            }
        }
    }

    [Fact]
    public void What_slows_the_tower_slows_its_cranes()
    {
        scene.steps(300);
        begin(SentinelBossState.AttackArmLSphere);
        tower.setDelta(0.1f, 30, 1);
        scene.steps(60);
        // A crane left alone has let go of its sphere by update 48 of its attack, as the theory on
        // held shots below shows. After 60 updates an idle sphere therefore means that the tower's
        // delay has reached the arm.
        Assert.True(shots<BulletStraight>().Single().isState(StraightBulletState.Idle), "It has thrown its sphere as if nothing had held it.");
    }

    [Fact]
    public void Its_beam_is_no_longer_heard_once_a_blow_has_put_it_out()
    {
        // Added before the fight starts, so that there are voices to look through when the beam
        // begins.
        var sounds = scene.add(new SEManager());
        scene.steps(300);
        begin(SentinelBossState.AttackHeadBeam);
        scene.steps(40);
        Assert.True(isHeard());
        begin(SentinelBossState.Damage);
        Assert.False(isHeard());

        bool isHeard() => sounds.sources.Any(static voice => voice.IsPlaying && voice.Clip == Assets.Get(SE.headBeam));
    }

    [Fact]
    public void What_hung_on_its_rope_comes_up_when_it_falls_and_until_then_nothing_is_won()
    {
        scene.steps(300);
        fell(0, 200);
        // Starts at 5 because the blow in fell has already used five updates.
        int frames = 5;
        for (; tower.isDead && frames < 700; frames++)
        {
            // This blow must do nothing while the tower is down. It also runs five updates that
            // frames does not count.
            if (frames % 50 == 0) Assert.Equal(0, strike(0, 200));
            Assert.False(EnemyManager.Instance!.isAllEnemyDead());
            scene.steps();
        }
        // The division rounds down to the number of blows struck in the loop. If frames ends at
        // 495, there were 9 of them, and 495 + 45 = 540 updates have passed.
        Assert.InRange(frames + 5 * (frames / 50), 538, 545); // 120 to fall, 120 in the depth, 300 to rise
        Assert.Equal(tower.maxHP, tower.hp);
        Assert.InRange(eye.position.Y, 278, 281); // it may be on its way to its first attack already
        Assert.True(eye.isAttack);
    }

    [Fact]
    public void The_eye_does_not_stagger_until_the_cranes_get_up_once_more()
    {
        reachSecondForm();
        // The cranes take no damage at the start of the second form, while the eye already does,
        // though without staggering.
        Assert.Equal(0, strike(150, 190));
        Assert.True(strike(eye.cog.X, eye.cog.Y) > 0);
        Assert.False(tower.isState(SentinelBossState.Damage));

        // Lowers the life without a blow, so the cranes must react to the amount left and not to a
        // hit.
        tower.setHP(tower.maxHP * 69 / 100); // by fire, say
        scene.steps(2);
        Assert.True(tower.ArmL.isState(SentinelArmState.Wakeup) && tower.ArmR.isState(SentinelArmState.Wakeup));
        // Brackets the length of the Wakeup: 2 + 177 = 179 updates in it still lasts, 4 later at
        // 183 it is over.
        scene.steps(177);
        Assert.True(tower.ArmL.isState(SentinelArmState.Wakeup));
        scene.steps(4);
        Assert.False(tower.ArmL.isState(SentinelArmState.Wakeup));
        // The same blow that left the tower unmoved before now staggers tower and eye together.
        strike(eye.cog.X, eye.cog.Y);
        Assert.True(tower.isState(SentinelBossState.Damage) && eye.isState(SentinelHeadState.Damage));
        Assert.Equal(Animator.Hash("Broken"), tower.Object.Get<Animator>()!.CurrentHash);
        // The life is still below the mark that raised the cranes, so this wait shows that they do
        // not get up a second time.
        scene.steps(200);
        Assert.False(tower.ArmL.isState(SentinelArmState.Wakeup));
    }

    [Fact]
    public void Its_end_frees_one_light_counts_once_and_removes_the_tower()
    {
        reachSecondForm();
        int lights = 0;
        tower.onLetGo = () => lights++;
        fell(eye.cog.X, eye.cog.Y);
        for (int i = 0; eye.Exists() && i < 400; i++)
        {
            Assert.False(EnemyManager.Instance!.isAllEnemyDead());
            scene.steps();
        }
        Assert.True(EnemyManager.Instance!.isAllEnemyDead());
        // Single throws if the deed was told twice or not at all, so it checks the count as well
        // as the name.
        Assert.Equal((1, "LanternfallDeeds09"), (lights, scene.achievements.told.Single()));
        scene.steps(300);
        Assert.False(tower.Exists());
        Assert.Empty(EnemyManager.Instance.enemyWorks);
        Assert.Empty(scene.game.shots);
    }

    [Fact]
    public void The_lamps_beam_grows_burns_and_closes_and_a_stagger_puts_it_out()
    {
        scene.steps(300);
        // The first round is cut off by a stagger, the second runs to its end. The second also
        // shows that the beam starts again from width 0 after being cut off.
        for (int round = 0; round < 2; round++)
        {
            begin(SentinelBossState.AttackHeadBeam);
            Assert.Equal(0, tower.Lazer.Size!.Value.X);
            scene.steps(15);
            float half = tower.Lazer.Size!.Value.X;
            Assert.Empty(shots<BulletStay>());
            scene.steps(15);
            float whole = tower.Lazer.Size!.Value.X;
            // The width grows evenly: after 15 updates it is half of what it is after 30, and only
            // then does the part that hurts exist.
            Assert.Equal(0.5f, half / whole, 0.02f);
            Assert.Single(shots<BulletStay>());
            scene.steps(100);
            Assert.Single(shots<BulletStay>());
            if (round > 0) break;
            begin(SentinelBossState.Damage);
            Assert.Empty(shots<BulletStay>());
            Assert.False(tower.Lazer.Object.Active);
        }
        // The second round stands at 15 + 15 + 100 = 130 updates. At 181 the hurting part is gone
        // while the picture still closes, and at 211 the picture is gone too.
        scene.steps(51);
        Assert.Empty(shots<BulletStay>());
        Assert.True(tower.Lazer.Object.Active);
        scene.steps(30);
        Assert.False(tower.Lazer.Object.Active);
    }

    /// <summary>
    /// held is an update at which the shot still hangs in the hand, thrown the one around which it
    /// leaves.
    /// </summary>
    [Theory, InlineData(SentinelArmState.AttackSphere, 20, 45), InlineData(SentinelArmState.AttackBeamLoop, 8, 14)]
    public void What_a_crane_holds_is_dropped_when_it_staggers_and_else_thrown(SentinelArmState attack, int held, int thrown)
    {
        scene.steps(300);
        begin(SentinelBossState.Damage);
        for (int round = 0; round < 2; round++)
        {
            tower.ArmR.setState(attack, true);
            scene.steps(held);
            Assert.True(scene.game.shots.Single().isState(StraightBulletState.Idle));
            if (round > 0) break;
            tower.ArmR.setState(SentinelArmState.Damage);
            Assert.Empty(scene.game.shots);
        }
        // Adds up to thrown + 3 updates since the attack began: 20 + 28 = 48 for the sphere, 8 + 9
        // = 17 for the beam.
        scene.steps(thrown - held + 3);
        Assert.True(scene.game.shots.Single().isState(StraightBulletState.Loop));
    }

    [Theory]
    [InlineData(SentinelArmState.AttackSmash, 40, SentinelArmState.Damage)]
    [InlineData(SentinelArmState.AttackSmash, 40, SentinelArmState.Die)]
    [InlineData(SentinelArmState.AttackSmash, 88, SentinelArmState.AttackSphere)]
    [InlineData(SentinelArmState.AttackSmash, 70, SentinelArmState.Damage)]
    [InlineData(SentinelArmState.AttackSmash, 70, SentinelArmState.Die)]
    [InlineData(SentinelArmState.Damage, 50, SentinelArmState.Die)]
    public void A_grab_is_taken_from_where_it_is_whatever_comes_next(SentinelArmState state, int frames, SentinelArmState next)
    {
        scene.steps(300);
        begin(SentinelBossState.Damage);
        tower.ArmR.setState(state, true);
        scene.steps(frames);
        var hand = tower.ArmR.Object.Find("body/Hand")!;
        // Read before the change of state. One update later the hand may be at most 30 units off,
        // so a new animation that starts from its own first pose instead of the current one fails
        // here.
        float height = hand.Position.Y;
        tower.ArmR.setState(next);
        scene.steps(1);
        Assert.Equal(height, hand.Position.Y, 30f);
    }

    [Fact]
    public void Its_sphere_is_seen_where_it_hits()
    {
        scene.steps(300);
        begin(SentinelBossState.Damage);
        tower.ArmR.setState(SentinelArmState.AttackSphere, true);
        scene.steps(60);
        var (sphere, batch) = (scene.game.shots.Single(), new Batch());
        sphere.cachedSprite!.Draw(batch);
        // Corners 0 and 2 lie opposite each other, so their mean is the centre of the picture.
        var middle = (batch.Corners[0].Place + batch.Corners[2].Place) / 2;
        // The picture stands at some depth Z, so its bare Y is not where it appears. Z times the
        // tangent of the tilt moves it along the line of sight to depth 0, where it can be
        // compared with the sphere's centre.
        Assert.Equal(sphere.cog.Y, middle.Y - middle.Z * MathF.Tan(MathUtil.toRadians(-GameConstants.viewTiltDegrees)), 4f);
    }

    [Fact]
    public void Its_fight_allocates_nothing()
    {
        reachSecondForm();
        tower.setHP(tower.maxHP / 2);
        // Built outside the measured lambda, so that the array itself is not counted. One run
        // plays 7 attacks of 240 updates, 1680 in all.
        SentinelBossState[] all = [SentinelBossState.AttackHeadLazer, SentinelBossState.AttackHeadHomingBomb, SentinelBossState.AttackHeadMultiShot,
            SentinelBossState.AttackArmLSmash, SentinelBossState.AttackArmRSphere, SentinelBossState.AttackArmLBeam, SentinelBossState.AttackHeadBeam];
        Garbage.expectNone(8, () =>
        {
            foreach (var attack in all)
            {
                begin(attack);
                scene.steps(240);
            }
        });
    }
}
