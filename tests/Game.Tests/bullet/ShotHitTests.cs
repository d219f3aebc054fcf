/// <summary>What comes of a straight shot that meets somebody or a wall.</summary>
public class ShotHitTests
{
    static readonly CollisionData touch = new() { Shapes = [new(default, default, 4, true)], HitStop = 6 };
    const float Middle = 16; // of a body, above its feet
    readonly PlayScene scene = new();
    readonly Hero hero;

    public ShotHitTests()
    {
        scene.add(new EnemyManager());
        hero = scene.addHero(0, 0);
    }

    Template shot(StraightBulletFlags flags = 0) => () => Shots.build(new BulletStraight { Shape = touch, Resource = new() { Flags = flags } }, ShotSprites.foeSpit);

    BulletStraight shoot(Template kind, params EffectId[] effects)
    {
        var shot = (BulletStraight)hero.requestBullet(kind, default, 0)!;
        shot.currentWeapon = new ItemData();
        foreach (var effect in effects) shot.currentWeapon.addEffect(effect);
        return shot;
    }

    /// <summary>The strengths of the hits that it takes.</summary>
    List<float> place(float x, bool guards = false, bool isBoss = false)
    {
        var rates = new List<float>();
        var body = new CollisionContoller();
        body.onDamageHit = (hit, attacker, _) =>
        {
            rates.Add(attacker.getAttack().rate3);
            if (guards) hit.addResult(HitResult.Guarded);
        };
        scene.place(new Target { Parameter = new() { PressRadius = 0, IsBoss = isBoss } }, x, -Middle, body);
        return rates;
    }

    [Fact]
    public void A_piercing_weapon_goes_through_three_and_weakens()
    {
        var hits = Enumerable.Range(1, 4).Select(i => place(i * 40)).ToArray();
        var arrow = shoot(shot(), WeaponEffect.Penetrate);
        scene.steps(150);
        Assert.Equal([1, 0.4f, 0.16f], hits.SelectMany(rates => rates), (a, b) => MathF.Abs(a - b) < 0.001f);
        Assert.True(arrow.isDisposed);
    }

    [Fact]
    public void A_blast_strikes_everybody_alike_also_that_of_a_piercing_weapon()
    {
        var hits = Enumerable.Range(0, 3).Select(i => place(40 + i * 8)).ToArray();
        var blast = new CollisionData { Shapes = [new(default, default, 40, true)] };
        shoot(() => Shots.build(new BulletStraight { Shape = touch with { Attr = CollisionAttr.NotifyOnly }, SubCollision = blast }, ShotSprites.foeFire,
            PooledTemplates.once(EffectSprites.explosion)), WeaponEffect.Penetrate);
        scene.steps(60);
        Assert.Equal([1, 1, 1], hits.SelectMany(rates => rates));
    }

    [Theory]
    [InlineData(StraightBulletFlags.None, false, false, null)]
    [InlineData(StraightBulletFlags.Penetrate, false, false, StraightBulletState.Loop)]
    [InlineData(StraightBulletFlags.Const, false, false, StraightBulletState.Const)]
    [InlineData(StraightBulletFlags.Const, false, true, null)]
    [InlineData(StraightBulletFlags.Reflectable, true, false, StraightBulletState.Parry)]
    [InlineData(StraightBulletFlags.None, true, false, null)]
    public void A_hit_ends_the_flight_in_its_own_way(StraightBulletFlags flags, bool guards, bool isBoss, StraightBulletState? state)
    {
        place(40, guards, isBoss);
        var arrow = shoot(shot(flags));
        scene.steps(15);
        Assert.Equal(state, arrow.isDisposed ? null : (StraightBulletState)arrow.getCurrentStateID());
    }

    [Fact]
    public void One_that_sticks_rides_on_its_target_and_goes_with_it()
    {
        var kind = shot(StraightBulletFlags.Const);
        shoot(kind).kill(); // most arrows are older than whom they hit
        place(40);
        var target = scene.world.Roots.Last().Get<Target>()!;
        var arrow = shoot(kind);
        scene.steps(20);
        target.warp(new(90, 30, 0));
        scene.steps();
        Assert.Equal(target.cog, arrow.position);
        target.BodyTransform = new SceneObject("body", target.Object);
        scene.steps();
        Assert.Equal(-Middle, arrow.position.Y - target.position.Y, 0.01f);
        target.Object.Destroy();
        scene.steps();
        Assert.True(arrow.isDisposed);
    }

    [Fact]
    public void A_bouncing_weapon_is_thrown_back_by_one_wall_and_ends_at_the_next()
    {
        var terrain = TerrainManager.Instance!;
        terrain.initialize(40, 20);
        for (int i = -4; i <= 4; i++)
            foreach (var (x, y) in new[] { (i, -4), (i, 4), (-4, i), (4, i) }) terrain.blockade(new(x * 32 + 16, y * 32 + 16, 0));
        var arrow = shoot(shot(), WeaponEffect.Ricochet);
        int bounces = 0;
        for (int i = 0; i < 400 && !arrow.isDisposed; i++)
        {
            scene.steps();
            bounces = Math.Max(bounces, arrow.ricochetCount);
        }
        Assert.Equal((1, true), (bounces, arrow.isDisposed));
    }

    [Fact]
    public void A_shot_that_comes_back_from_its_pool_hits_again_at_once_and_at_full_speed()
    {
        var kind = shot();
        var hits = place(10);
        var first = shoot(kind);
        scene.steps(3);
        Assert.Single(hits);
        var second = shoot(kind);
        Assert.Same(first, second);
        scene.steps();
        Assert.Equal((3.2f, false), (second.position.X, second.isBulletStatus(BulletStatus.WallHit)));
        scene.steps(2);
        Assert.Equal(2, hits.Count);
    }

    [Fact]
    public void One_that_hunts_keeps_to_its_prey_in_each_of_its_lives()
    {
        Template kind = () => Shots.build(new BulletStraight
        {
            Shape = touch, Resource = new() { Speed = 0.05f, Distance = 6, Flags = StraightBulletFlags.Homing },
        }, ShotSprites.foeDark);
        for (int life = 0; life < 2; life++)
        {
            var hunter = shoot(kind);
            hunter.targetModel = hero;
            hero.warp(new(0, 100, 0));
            scene.steps(30);
            Assert.Equal(MathUtil.angle(hero.cog - hunter.cog), hunter.moveDirection, 0.001);
            hunter.kill();
        }
    }

    sealed class Target : Character
    {
        static readonly CollisionData body = new() { Category = CollisionCategory.Damage, Shapes = [new(default, default, 8, true)] };

        public required CharacterParameterResource Parameter { get; init; }
        public override CharacterParameterResource characterParameter => Parameter;

        protected override void preUpdate()
        {
            requestCollider(body);
            BodyTransform?.LocalEuler = default;
        }

        /// <summary>Turns over like whoever is thrown through the air.</summary>
        protected override void OnLateUpdate()
        {
            base.OnLateUpdate();
            BodyTransform?.LocalEuler = new(0, 0, 180);
        }
    }
}
