public class FieldThingTests
{
    readonly PlayScene scene = new();
    readonly Hero hero;

    public FieldThingTests()
    {
        GameData.current = new GameData();
        scene.add(new EnemyManager());
        hero = scene.addHero(0, 0, new() { Shapes = [new(default, default, 60, true)] });
    }

    T put<T>(Template template, float x, float y) where T : Component => scene.world.Spawn(template, new(x, y, 0), parent: scene.game.temp).Get<T>()!;

    [Fact]
    public void A_box_breaks_at_one_blow_and_leaves_what_it_held_and_a_heart_for_who_is_dying()
    {
        var box = put<SetModel>(FieldThings.prefabs.Woodbox!, 30, 0);
        (box.gem, box.instantItemID) = (7, InstantItemKind.HealMP);
        box.addMaterial(MaterialId.Fire);
        int blows = 0;
        hero.cachedCollisionController!.onAttackHit += (_, _, _) => blows++;
        hero.setHP(hero.maxHP / 4);
        scene.steps(2);
        hero.strike();
        scene.steps(2);
        hero.strike();
        scene.steps();
        var drops = new List<CommonDropItem>();
        for (var node = scene.game.PooledObjects.getPool(PoolKind.DropItem).firstActive; node != null; node = node.next) drops.Add((CommonDropItem)node.Object);
        Assert.Equal([MaterialId.Fire, MaterialId.MAX], drops.Select(drop => drop.materialID));
        Assert.Equal(InstantItemKind.HealHP, drops[1].instantItem);
        Assert.Equal((4, 0), (scene.game.PooledObjects.getPool(PoolKind.Gem).count, blows)); // blades pass through boxes
        scene.steps(50);
        Assert.False(box.Exists());
    }

    [Fact]
    public void A_broken_box_waits_unseen_until_it_is_whole_again()
    {
        var box = scene.game.getSetModel()!;
        (box.position, box.gem) = (new(30, 0, 0), 7);
        scene.steps(2);
        hero.strike();
        scene.steps(60);
        var shadow = box.Object.Find("shadow")!;
        Assert.Equal((true, false, false), (box.isBroken, box.Object.Active, shadow.Active));
        Assert.Same(box, scene.game.getSetModel());
        scene.steps(2);
        Assert.Equal((false, true, true, true, 0, SetModelType.Woodbox),
            (box.isBroken, box.Object.Active, box.cachedSprite!.Enabled, shadow.Active, box.gem, box.Type));
    }

    [Fact]
    public void What_is_far_from_the_hero_rests_unless_the_picture_shows_it()
    {
        var (near, far) = (put<SetModel>(FieldThings.prefabs.Tree!, 479, 0), put<SetModel>(FieldThings.prefabs.Tree!, 480, 0));
        scene.steps(2);
        Assert.Equal((true, false), (near.Object.Active, far.Object.Active));
        scene.add(new GameCamera { TargetTransform = far.Object });
        scene.steps(2);
        Assert.True(far.Object.Active);
    }

    [Fact]
    public void Plants_sway_by_the_height_of_the_picture_that_the_floor_gives_them()
    {
        foreach (var template in new[] { FieldThings.prefabs.GrassSwing!, FieldThings.prefabs.TreeSwing! })
        {
            var plant = put<SpriteRenderer>(template, 0, 40);
            plant.Sprite = Assets.Get(RegionSprites.grasses(Assets.Get(RegionSprites.grassland))[0]);
            scene.steps();
            Assert.InRange(plant.Sway / plant.Sprite.Height, 0.01f, 0.1f);
        }
    }

    [Fact]
    public void Traps_shoot_across_a_room_also_right_under_its_wall()
    {
        var world = new World();
        world.Load(() => PlayScenes.handMade("Room", GameMode.Default, BiomeId.Fort, ["############", "#..........#", "#@.........#", "############"], []));
        for (int i = 0; i < 2; i++) world.Step();
        var game = GameManager.Instance!;
        foreach (var template in (Template[])[Hazards.launcher, Hazards.turret])
        {
            var trap = world.Spawn(template, game.primaryPlayer!.position + new Vector3(0, 32, 0), parent: game.temp).Get<Trap>()!;
            float reach = 0;
            for (int i = 0; i < 260; i++)
            {
                world.Step();
                foreach (var shot in game.shots) if (shot.owner == trap) reach = Math.Max(reach, shot.position.X - trap.position.X);
            }
            Assert.InRange(reach, 290, 310);
        }
        world.Close();
    }

    [Fact]
    public void A_launcher_keeps_its_pace()
    {
        var launcher = put<TrapBall>(Hazards.launcher, 2000, 0);
        launcher.StartDirection = Direction8.Up;
        var shots = new List<int>();
        var known = new HashSet<(Bullet, int)>();
        var balls = new List<Bullet>();
        for (int frame = 1; frame < 480; frame++)
        {
            scene.steps();
            balls.Clear();
            scene.game.ObjectParent.GetAllBelow(balls);
            foreach (var ball in balls) if (known.Add((ball, ball.life))) shots.Add(frame);
        }
        Assert.Equal([151, 151], shots.Zip(shots.Skip(1), (a, b) => b - a).Take(2));
        Assert.Equal(MathF.PI / 2, balls[0].moveDirection, 0.001);
    }

    void layGround()
    {
        var ground = scene.add(new Tilemap());
        scene.game.setCustomStage(scene.add(new DefaultStage { Tile = ground, picture = new FloorPicture(ground.Object) }));
    }

    /// <summary>Its flame is seen at the height of his middle, and burns there.</summary>
    [Theory, InlineData(Direction8.Up, -95, true), InlineData(Direction8.Down, 95, true), InlineData(Direction8.Down, 125, false)]
    public void A_vent_reaches_as_far_up_the_floor_as_down(Direction8 direction, float y, bool isReached)
    {
        layGround();
        put<TrapVolcano>(Hazards.vent, 0, y).StartDirection = direction;
        scene.steps(240);
        Assert.Equal(isReached, hero.hp < hero.maxHP);
    }

    [Fact]
    public void A_vent_burns_nobody_without_a_flame()
    {
        layGround();
        var vent = put<TrapVolcano>(Hazards.vent, 200, 0);
        var (burning, seen) = (0, 0);
        for (int frame = 0; frame < 480; frame++)
        {
            scene.steps();
            if (!vent.isAttack) continue;
            burning++;
            if (vent.ParticleObject[0].IsEmitting) seen++;
        }
        Assert.Equal((240, 238), (burning, seen)); // the flame begins a frame later
    }

    [Theory, InlineData(70), InlineData(-70)]
    public void A_barrel_is_struck_as_easily_from_below_as_from_above(float y)
    {
        var barrel = put<Gimmick>(Hazards.barrel, 0, y);
        scene.steps(2);
        hero.strike();
        scene.steps(2);
        Assert.DoesNotContain(barrel, EnemyManager.Instance!.targetWorks);
    }

    [Fact]
    public void A_barrel_glows_for_a_second_and_hurts_friend_and_foe()
    {
        var barrel = put<Gimmick>(Hazards.barrel, 50, 0);
        var slime = put<EnemySlime>(Slimes.slime, 100, 0);
        barrel.level = 10;
        scene.steps(2);
        Assert.Contains(barrel, EnemyManager.Instance!.targetWorks);
        int life = slime.hp;
        hero.strike();
        scene.steps(55);
        Assert.Equal((life, hero.maxHP), (slime.hp, hero.hp));
        scene.steps(10);
        Assert.True(slime.hp < life && hero.hp < hero.maxHP, $"{slime.hp} of {life}, {hero.hp} of {hero.maxHP}");
        var follower = put<EnemySlime>(Slimes.slime, 50, 0);
        scene.steps(2);
        Assert.False(follower.isPushed); // nothing holds whoever comes to where it stood
        scene.steps(60);
        Assert.False(barrel.Exists());
        Assert.Empty(EnemyManager.Instance.targetWorks);
    }
}
