/*
 * Fires sample shots in small scenes and checks when they hit, where they fly, how they look and
 * when they vanish. Most tests build a PlayScene, let a hero request a bullet from a template,
 * step a fixed number of updates and read the bullet. Templates named in a theory's data are found
 * by reflection, so those names must match methods of SampleShots. Updates are counted from 0 in
 * the table of lives, so the state after 60 steps is that of update 59.
 */
using app.debug;

/// <summary>When each kind hits and when it is gone, in updates from its first, in its first life and in the next.</summary>
public class BulletKindTests
{
    /// <summary>
    /// Ends the loop for a shot that is never disposed; the result is then 599, which matches no
    /// row.
    /// </summary>
    const int Longest = 600;

    /// <summary>Name, first and last hit, how many, and the update that ends it.</summary>
    public static TheoryData<string, int, int, int, int> lives => new()
    {
        { nameof(SampleShots.straight), 0, 99, 100, 100 },
        { nameof(SampleShots.delayStraight), 16, 29, 14, 31 },
        { nameof(SampleShots.delayHoming), 0, 89, 90, 120 },
        { nameof(SampleShots.axe), 0, 179, 180, 180 },
        { nameof(SampleShots.boomerang), 0, 58, 59, 119 },
        { nameof(SampleShots.circular), 0, 209, 210, 240 },
        { nameof(SampleShots.barrier), 0, 299, 300, 330 },
        { nameof(SampleShots.bomb), 60, 60, 1, 120 },
        { nameof(SampleShots.homingBomb), 0, 61, 2, 121 },
        { nameof(SampleShots.parabora), 60, 60, 1, 90 },
        { nameof(SampleShots.delayExplosion), 90, 90, 1, 150 },
        { nameof(SampleShots.stay), 1, 1, 1, 60 },
        { nameof(SampleShots.lasting), 60, 60, 1, 61 },
        { nameof(SampleShots.installation), 60, 60, 1, 121 },
        { nameof(SampleShots.cyclone), 64, 153, 90, 214 },
        { nameof(SampleShots.darkImpulse), 90, 545, 6, 546 },
        { nameof(SampleShots.iceBeam), 0, 119, 120, 150 },
        { nameof(SampleShots.flail), 0, 47, 48, 48 },
        { nameof(SampleShots.lightCube), -1, -1, 0, 120 },
        { nameof(SampleShots.generator), -1, -1, 0, 30 },
        { nameof(SampleShots.powerup), -1, -1, 0, 120 },
    };

    [Theory, MemberData(nameof(lives))]
    public void Every_life_keeps_its_times(string kind, int first, int last, int count, int end)
    {
        var template = typeof(SampleShots).GetMethod(kind)!.CreateDelegate<Template>();
        var scene = new PlayScene();
        var hero = scene.addHero(0, 0);
        Bullet? shot = null;
        int update = 0;
        var hits = new List<int>();
        // Only hits by the current shot count. The lambda reads shot and update at the time of the
        // hit, so the same target serves both lives.
        var target = new CollisionContoller { onDamageNotify = (_, attacker, _) => { if (attacker == shot) hits.Add(update); } };
        scene.place(new Wall(), 0, 0, target);
        // Gives the target one update to request its collider before the first shot flies.
        scene.steps();

        for (int life = 0; life < 2; life++)
        {
            hits.Clear();
            // In the second round the first shot has been disposed, so this also shows whether a
            // used bullet starts over with the same times.
            shot = hero.requestBullet(template, default, 0)!;
            for (update = 0; !shot.isDisposed && update < Longest; update++) scene.steps();
            // The loop adds one after the update that disposed the shot, hence update - 1: a
            // straight shot disposed in update 100 leaves update at 101. A kind that never hits
            // yields -1 twice and a count of 0.
            Assert.Equal((first, last, count, end), (hits.FirstOrDefault(-1), hits.LastOrDefault(-1), hits.Count, update - 1));
        }
    }

    [Fact]
    public void What_has_faded_is_not_brought_back_by_its_next_picture()
    {
        var scene = new PlayScene();
        var shot = scene.addHero(0, 0).requestBullet(SampleShots.announced, default, 0)!;
        scene.steps(100);
        // The shot is still alive with its alpha at 0, so it is the fading that is tested and not
        // its removal.
        Assert.Equal((false, 0), (shot.isDisposed, shot.cachedSprite!.Color.W));
    }

    [Fact]
    public void What_has_burst_casts_no_shadow()
    {
        var scene = new PlayScene();
        var shot = scene.addHero(0, 0).requestBullet(SampleShots.parabora, default, 0)!;
        // These are updates 0 to 59. The next step is update 60, in which the table of lives has
        // this kind hit.
        scene.steps(60);
        Assert.True(shot.shadow!.Sprite.Enabled);
        scene.steps();
        Assert.False(shot.shadow.Sprite.Enabled);
    }

    /// <summary>
    /// Wraps a template so that the test holds the lamp itself and can read its alpha while the
    /// shot lives.
    /// </summary>
    static SceneObject light(Template kind, Lamp lamp)
    {
        var shot = kind();
        shot.Add(lamp);
        return shot;
    }

    [Fact]
    public void The_light_of_a_whirlwind_shrinks_with_it()
    {
        var lamp = new Lamp();
        var scene = new PlayScene();
        scene.addHero(0, 0).requestBullet(() => light(SampleShots.cyclone, lamp), default, 0);
        scene.steps(150);
        // Near full strength while it still hits, as its last hit comes at update 153, and dark at
        // 200, before its end at 214.
        Assert.InRange(lamp.Alpha, 0.9f, 1);
        scene.steps(50);
        Assert.InRange(lamp.Alpha, 0, 0.01f);
    }

    [Fact]
    public void The_light_of_what_fades_away_fades_with_it()
    {
        var lamp = new Lamp();
        var scene = new PlayScene();
        scene.addHero(0, 0).requestBullet(() => light(SampleShots.announced, lamp), default, 0);
        scene.steps(76);
        Assert.InRange(lamp.Alpha, 0.3f, 0.7f);
    }

    [Fact]
    public void A_whirlwind_is_small_from_the_first_picture_that_shows_it()
    {
        var scene = new PlayScene();
        var shooter = scene.place(new Puppet(), 0, 0);
        Bullet? whirlwind = null;
        shooter.createState(Puppet.State.A).addAction(new BulletSpawnAction(SampleShots.cyclone, shot => whirlwind = shot));
        shooter.setState(Puppet.State.A);
        for (int i = 0; i < 3; i++)
        {
            scene.steps();
            // A large whirlwind is allowed as long as it is not drawn yet; once it is seen, its
            // scale must be below 0.3.
            Assert.True(!whirlwind!.isSeen || whirlwind.Object.LocalScale.X < 0.3f);
        }
        // Without this the loop could pass with a whirlwind that was never shown.
        Assert.True(whirlwind!.isSeen);
    }

    [Fact]
    public void What_a_generator_makes_is_as_large_as_if_its_owner_had_shot_it()
    {
        var scene = new PlayScene();
        var hero = scene.addHero(0, 0);
        hero.attackRange = 1.3f;
        hero.requestBullet(SampleShots.generator, default, 0);
        scene.steps(12);
        // Single also makes sure that only one child exists by now. It must have the hero as
        // owner, not the generator.
        var child = scene.game.shots.OfType<BulletStay>().Single();
        Assert.Equal((hero, 1.3f, 1.3f), (child.owner, child.attackRange, child.Object.LocalScale.X));
    }

    [Fact]
    public void The_burst_of_a_giant_weapon_is_drawn_as_much_larger_as_it_hits()
    {
        static float width(float range)
        {
            var scene = new PlayScene();
            var hero = scene.addHero(0, 0);
            hero.attackRange = range;
            var bomb = hero.requestBullet(SampleShots.bomb, default, 0)!;
            scene.steps(64);
            var batch = new Batch();
            // The whole scene is drawn once with a view, then the batch is emptied, so corners 0
            // and 1 belong to the burst alone.
            bomb.Object.World.Renderers.Draw(batch, new(Matrix4x4.Identity, default, Vector3.UnitZ, Vector3.UnitY, default));
            batch.Clear();
            bomb.ParticleObject[0].Draw(batch);
            return Vector3.Distance(batch.Corners[0].Place, batch.Corners[1].Place);
        }
        // The ratio cancels the picture's own size and leaves only the effect of the range.
        Assert.Equal(1.3f, width(1.3f) / width(1), 0.001f);
    }

    /// <summary>Where each kind is after so many updates when it is thrown to the right from the world's middle.</summary>
    [Theory]
    [InlineData(nameof(SampleShots.delayHoming), 63, 201.6, 0)]
    [InlineData(nameof(SampleShots.boomerang), 31, 108.5, 0)]
    [InlineData(nameof(SampleShots.axe), 33, 66, 161.7)]
    [InlineData(nameof(SampleShots.axe), 66, 132, -3.3)]
    [InlineData(nameof(SampleShots.circular), 1, 96.379, 4.823)]
    [InlineData(nameof(SampleShots.iceBeam), 90, 112, 0)]
    [InlineData(nameof(SampleShots.darkImpulse), 91, 77.65, 0)]
    [InlineData(nameof(SampleShots.flail), 12, 7.5, 32 - 95.7)]
    [InlineData(nameof(SampleShots.flail), 24, -93.3, 32 + 22.4)]
    [InlineData(nameof(SampleShots.cyclone), 80, 64, 0)]
    [InlineData(nameof(SampleShots.parabora), 30, 50, 96)]
    [InlineData(nameof(SampleShots.parabora), 60, 100, 0)]
    public void Every_flight_keeps_its_course(string kind, int updates, float x, float y)
    {
        var scene = new PlayScene();
        var hero = scene.addHero(0, 0);
        // Lets shots start at the given height, so the expected places need no offset.
        hero.COGOffset = 0;
        var shot = hero.requestBullet(typeof(SampleShots).GetMethod(kind)!.CreateDelegate<Template>(), default, 0)!;
        // Set before the first step, for kinds that fly to a target: parabora is at x = 50 after
        // 30 updates and lands on x = 100 after 60.
        shot.targetPosition = new(100, 0, 0);
        scene.steps(updates);
        // One distance covers both axes at once.
        Assert.Equal(0, Vector3.Distance(new(x, y, 0), shot.position), 0.08f);
    }

    [Theory]
    [InlineData(null, 192, 224)]
    [InlineData(160, 128, 160)]
    [InlineData(40, 32, 64)]
    public void The_lightning_ends_at_a_wall(int? wall, float length, float end)
    {
        var scene = new PlayScene();
        TerrainManager.Instance!.initialize(40, 20);
        // With null the pattern does not match and no wall is built, so the beam reaches its full
        // length.
        for (int y = -2; wall is { } x && y < 2; y++) TerrainManager.Instance.blockade(new(x + 16, y * 32 + 16, 0));
        var hero = scene.addHero(0, 0);
        (hero.COGOffset, hero.attackRange) = (0, 2);
        var beam = (BulletThunderBeam)hero.requestBullet(SampleShots.thunderBeam, new(32, 0, 0), 0)!;
        beam.ChildExplosion = new SceneObject("end", beam.Object);
        scene.steps();
        // The beam starts at x = 32, so end is always 32 + length: 32 + 192 = 224 in the open, and
        // 32 + 128 = 160 at the wall. With the wall at 40 it still measures 32.
        Assert.Equal((length, end), (beam.cachedSprite!.Size!.Value.X * beam.Object.LocalScale.X, beam.ChildExplosion.Position.X));
        // The collider is scaled along with the picture, one unit of scale for 16 of length.
        Assert.Equal(length / 16, beam.cachedCollisionController!.scale.X);
    }

    [Fact]
    public void What_bounces_is_not_caught_by_a_corner()
    {
        var scene = new PlayScene();
        var hero = scene.addHero(0, 0);
        TerrainManager.Instance!.initialize(40, 20);
        TerrainManager.Instance.blockade(new(112, 112, 0));
        // Sixteen shots a quarter unit apart, from y = 30 to 33.75, so that some come very close
        // to the block's corner.
        var shots = Enumerable.Range(-8, 16).Select(i => hero.requestBullet(SampleShots.reflection, new(0, 32 + i * 0.25f, 0), 0)!).ToList();
        scene.steps(130);
        var places = shots.ConvertAll(shot => shot.position);
        // Two steps and not one, so that a shot thrown back and forth between two points is also
        // found at its old place.
        scene.steps(2);
        Assert.DoesNotContain(shots.Zip(places), pair => pair.First.position == pair.Second);
    }

    /// <summary>A body as large as the world.</summary>
    sealed class Wall : GameModel
    {
        /// <summary>
        /// At this size a shot touches it wherever it flies, so the hit times depend only on the
        /// shot.
        /// </summary>
        static readonly CollisionData body = new() { Category = CollisionCategory.Damage, Shapes = [new(default, default, 4000, true)] };
        protected override void preUpdate() => requestCollider(body);
    }
}
