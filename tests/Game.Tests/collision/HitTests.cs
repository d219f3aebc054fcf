public class HitTests
{
    const int Blow = 0, LongBlow = 1, Body = 2, SecondBody = 3, Look = 4, Brawl = 5;

    static readonly CollisionResource resource = new(
        circle() with { NoHitTimer = 1 },
        circle() with { Duration = 3, NoHitTimer = 0 },
        circle() with { Category = CollisionCategory.Damage },
        circle() with { Category = CollisionCategory.Damage, Shapes = [new(new(4, 0), default, 10, true)] },
        circle() with { Name = "look", Attr = CollisionAttr.NotifyOnly },
        circle() with { Attr = CollisionAttr.FriendlyFire });

    static CollisionData circle() => new() { Shapes = [new(default, default, 10, true)] };

    readonly PlayScene scene = new();

    /// <summary>Asks for its shapes in every frame and writes down its hits.</summary>
    class Boxer(PlayScene scene, ModelCategory side, params int[] shapes) : GameModel
    {
        public readonly List<string> told = [];
        public readonly CollisionContoller body = new() { Resource = resource };
        public int[] shapes = shapes;
        public HitResult answer;

        public Boxer at(float x)
        {
            category = side;
            body.onAttackHit = (hit, _, _) => { told.Add($"hits {scene.world.Steps}"); hit.addResult(answer); };
            body.onDamageHit = (hit, _, part) => { told.Add($"hurt {scene.world.Steps} {part}"); hit.addResult(answer); };
            body.onAttackNofity = shape => told.Add($"sees {shape.Name}");
            body.onGuard = () => told.Add("guarded");
            return scene.place(this, x, 0, body);
        }

        protected override void preUpdate()
        {
            foreach (int shape in shapes) requestCollider(shape);
        }

        public string tell()
        {
            string all = string.Join(", ", told);
            told.Clear();
            return all;
        }
    }

    sealed class Spikes : Trap
    {
        protected override void preUpdate() => requestCollider(Brawl);
    }

    Boxer hero(params int[] shapes) => new(scene, ModelCategory.Player, shapes);
    Boxer enemy(params int[] shapes) => new(scene, ModelCategory.Enemy, shapes);

    [Fact]
    public void A_shape_of_one_frame_hits_in_that_frame_and_the_victim_is_safe_for_three()
    {
        var (attacker, victim) = (hero(Blow).at(0), enemy(Body).at(20)); // touching
        scene.steps(7);
        Assert.Equal("hurt 1 0, hurt 4 0, hurt 7 0", victim.tell());
        attacker.shapes = [];
        scene.steps(7);
        Assert.Equal("", victim.tell());
    }

    [Fact]
    public void A_lasting_shape_is_tested_in_as_many_late_steps_as_it_has_frames()
    {
        var victim = enemy(Body).at(5);
        var attacker = hero(LongBlow).at(0);
        victim.body.onDamageNotify = (_, _, _) => victim.told.Add("" + scene.world.Steps);
        scene.steps();
        attacker.shapes = [];
        scene.steps(5);
        Assert.Equal("1, 2, 3", victim.tell());
    }

    [Fact]
    public void Two_bodies_take_two_hits_unless_the_attacker_says_once()
    {
        var victim = enemy(Body, SecondBody).at(5);
        var attacker = hero(Blow).at(0);
        scene.steps();
        Assert.Equal("hurt 1 0, hurt 1 0", victim.tell());
        scene.steps(2);
        attacker.answer = HitResult.Once;
        scene.steps();
        Assert.Equal("hurt 4 0", victim.tell());
        scene.steps(2);
        attacker.answer = HitResult.NoHit;
        scene.steps();
        Assert.Equal("", victim.tell());
    }

    [Fact]
    public void Guards_and_evasions_are_answered_to_the_attacker()
    {
        var victim = enemy(Body).at(5);
        var attacker = hero(Blow).at(0);
        victim.answer = HitResult.Guarded;
        scene.steps();
        victim.answer = HitResult.Evaded | HitResult.Guarded;
        scene.steps(3);
        Assert.Equal("hits 1, guarded, hits 4", attacker.tell());
    }

    [Fact]
    public void Sides_decide_and_friendly_fire_spares_only_the_targets_of_traps()
    {
        var victim = enemy(Body).at(5);
        enemy(Blow).at(0);
        scene.steps();
        Assert.Equal("", victim.tell());
        scene.place(new Spikes(), 0, 0, new CollisionContoller { Resource = resource });
        scene.steps();
        Assert.Equal("", victim.tell());
        enemy(Brawl).at(0);
        scene.steps();
        Assert.StartsWith("hurt", victim.tell());
    }

    [Fact]
    public void A_look_is_reported_only_to_the_one_who_looks()
    {
        var (attacker, victim) = (hero(Look).at(0), enemy(Body).at(5));
        scene.steps();
        Assert.Equal("sees look", attacker.tell());
        Assert.Equal("", victim.tell());
    }

    [Fact]
    public void A_part_passes_its_hits_on_to_the_body_and_both_remember()
    {
        var boss = enemy().at(500);
        var part = enemy(Body).at(5);
        (part.body.DamageListener, part.body.PartsID) = (boss.body, 2);
        var attacker = hero(Blow).at(0);
        scene.steps();
        Assert.Equal("hurt 1 2", boss.tell());
        Assert.True(boss.body.isInHistory(attacker) && part.body.isInHistory(attacker));
    }

    [Fact]
    public void Only_one_of_a_volley_hits()
    {
        var victim = enemy(Body).at(5);
        Boxer first = hero(Blow).at(0), second = hero(Blow).at(1);
        first.hitLink = second.hitLink = [first, second];
        scene.steps(3);
        Assert.Equal("hurt 1 0", victim.tell());
    }

    ObjectPool bullets() => new(() =>
    {
        var made = new SceneObject("bullet");
        var bullet = new Boxer(scene, ModelCategory.Player, Blow) { category = ModelCategory.Player };
        bullet.body.onAttackHit = (_, _, _) =>
        {
            bullet.setDelta(0.1f, 30, 1);
            bullet.dispose();
        };
        made.Add(bullet.body);
        made.Add(bullet);
        return made;
    }, null);

    [Fact]
    public void A_volley_lets_go_of_a_bullet_that_lives_again()
    {
        var victim = enemy(Body).at(5);
        var pool = bullets();
        Boxer first = pool.get<Boxer>()!, second = hero(Blow).at(0);
        second.hitLink = [first];
        first.dispose();
        Assert.Same(first, pool.get<PooledObject>());
        first.shapes = [];
        scene.steps();
        first.shapes = [Blow];
        scene.steps();
        Assert.Equal("hurt 1 0, hurt 2 0", victim.tell());
    }

    [Fact]
    public void A_bullet_that_lives_again_hits_again_at_once()
    {
        var victim = enemy(Body).at(5);
        var pool = bullets();
        for (int i = 0; i < 3; i++)
        {
            Assert.Equal(1, pool.get<Boxer>()!.localTimeScale);
            scene.steps();
        }
        Assert.Equal("hurt 1 0, hurt 2 0, hurt 3 0", victim.tell());
    }

    [Fact]
    public void Who_is_moved_by_a_hit_is_met_where_it_is_now()
    {
        var victim = enemy(Body).at(5);
        victim.body.onDamageHit += (_, _, _) => victim.warp(new(300, 0, 0));
        Boxer near = hero(Blow).at(0), far = hero(Blow).at(300), late = hero(Blow).at(0);
        scene.steps();
        Assert.Equal(("hits 1", "hits 1", ""), (near.tell(), far.tell(), late.tell()));
    }
}
