/// <summary>Where and when the attacks of the later kinds happen, counted in updates of their states. The hero stands to their right.</summary>
public class LateEnemyTests
{
    /// <summary>
    /// The test framework builds a new instance for each test case, so no scene, hero or lost life
    /// is carried from one row to the next.
    /// </summary>
    readonly PlayScene scene = new();
    readonly Hero hero;

    /// <summary>
    /// The manager is added before any enemy is spawned. The hero gets the largest possible life so
    /// that no blow in here can kill him; a test can then ask isMaxHp to learn whether he was hit
    /// at all.
    /// </summary>
    public LateEnemyTests()
    {
        scene.add(new EnemyManager());
        hero = scene.addHero(0, 0);
        hero.initializeHP(int.MaxValue);
    }

    /// <summary>
    /// The hero stands at the origin, so a foe at -distance has him exactly that far to its right.
    /// </summary>
    Enemy add(EnemyId kind, float distance) => scene.world.Spawn(EnemyKind.of(kind).Make!, new(-distance, 0, 0)).Get<Enemy>()!;

    /// <summary>
    /// Two updates pass before the state is set, so the foe has started up by then. The target is
    /// set after them and just before the state, and the next update is number 1 in the counts of
    /// the tests.
    /// </summary>
    Enemy begin(EnemyId kind, string state, float distance = 300)
    {
        var foe = add(kind, distance);
        scene.steps(2);
        foe.targetPosition = foe.position + new Vector3(100, 0, 0);
        // A flower is measured from its cog and not from its position, here as in the tests that
        // follow its head.
        if (foe is EnemyFlower) foe.targetPosition = foe.cog + new Vector3(96, 0, 0);
        foe.setState(foe.findState(state), true);
        return foe;
    }

    /// <summary>
    /// x and y are the way covered since the state began. The leap of the heavy warrior shows the
    /// pattern: 100 to the right in 30 updates, with a height of 64 times the sine of the half turn
    /// done so far. After 5 updates that is 100 * 5 / 30 = 16.7 and 64 * sin 30° = 32, after 15 it
    /// is 50 and 64, and after 30 he is on the ground again.
    /// </summary>
    [Theory]
    [InlineData(EnemyId.Flower, "Attack", 5, 43.8, 0)]
    [InlineData(EnemyId.Flower, "Attack", 22, 127.9, 0)]
    [InlineData(EnemyId.Flower, "Attack", 45, 0, 0)]
    [InlineData(EnemyId.Warrior_Heavy, "Attack", 5, 16.7, 32)]
    [InlineData(EnemyId.Warrior_Heavy, "Attack", 15, 50, 64)]
    [InlineData(EnemyId.Warrior_Heavy, "Attack", 30, 100, 0)]
    [InlineData(EnemyId.Golem_Ice, "Attack", 60, 192, 0)]
    [InlineData(EnemyId.Golem_Gem, "AttackA", 30, 64, 0)]
    [InlineData(EnemyId.Harpy, "Attack", 31, 128, 0)]
    [InlineData(EnemyId.HellWarrior, "AttackA", 51, 96, 0)]
    [InlineData(EnemyId.Knight_Wandering, "Escape", 30, -64, 0)]
    [InlineData(EnemyId.Gardian, "AttackB", 39, 64, 0)]
    public void They_go_as_far_as_they_must(EnemyId kind, string state, int update, float x, float y)
    {
        var foe = begin(kind, state);
        var from = foe is EnemyFlower ? foe.cog : foe.position;
        scene.steps(update);
        // A flower stays rooted while its neck stretches, so the last of its bodies is followed
        // instead of the flower.
        var way = (foe is EnemyFlower flower ? flower.Bodies[^1].Position : foe.position) - from;
        Assert.Equal(0, Vector3.Distance(new(x, y, 0), way), 0.06f);
    }

    /// <summary>
    /// first and last are the updates, counted from 1, in which an attack is requested, both
    /// included.
    /// </summary>
    [Theory]
    [InlineData(EnemyId.Flower, "Attack", 1, 20)]
    [InlineData(EnemyId.Golem_Gem, "AttackA", 31, 34)]
    [InlineData(EnemyId.Knight_Wandering, "Attack", 37, 102)]
    [InlineData(EnemyId.Warrior_Heavy, "AttackEnd", 1, 5)]
    [InlineData(EnemyId.Goblin_Rocket, "Attack", 35, 67)]
    public void They_hit_only_while_they_strike(EnemyId kind, string state, int first, int last)
    {
        var foe = begin(kind, state);
        // The blow belongs to a different collider in each case: the head of a flower, the hand of
        // a mystic knight, otherwise the body of the foe itself.
        var shapes = foe switch
        {
            EnemyFlower flower => flower.HeadCollider,
            EnemyMysticKnight knight => knight.Hand.cachedCollisionController!,
            _ => foe.cachedCollisionController!,
        };
        var hits = new List<int>();
        // The latest window ends at update 102, so 110 updates also show that nothing is requested
        // shortly after it.
        for (int update = 1; update <= 110; update++)
        {
            scene.steps();
            // The name of the state is checked too, because the state that follows may request
            // attacks of its own.
            if (shapes.requestedAttacks.Count > 0 && foe.currentState!.name == state) hits.Add(update);
        }
        // The count closes the gap that first and last leave open: for 31 to 34 there must be 4
        // hits, so a pause within the window fails the test.
        Assert.Equal((first, last, last - first + 1), (hits[0], hits[^1], hits.Count));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(150)]
    [InlineData(270)]
    public void A_wandering_hand_flies_to_where_its_prey_stood(float degrees)
    {
        var way = VectorMath.unit(MathUtil.toRadians(degrees));
        // Spawned 120 against the direction, the knight has the hero at the origin exactly in that
        // direction, so each row tests another angle of flight.
        var knight = (EnemyMysticKnight)scene.world.Spawn(EnemyKind.of(EnemyId.Knight_Wandering).Make!, way * -120).Get<Enemy>()!;
        int hits = 0;
        hero.cachedCollisionController!.onDamageHit += (_, _, _) => hits++;
        scene.steps(2);
        knight.setState((int)MysticKnightState.Attack, true);
        scene.steps(70);
        Assert.Equal(1, hits);

        scene.steps(60);
        knight.setState((int)MysticKnightState.Attack, true);
        scene.steps(30);
        // The hand strikes from update 37 on, as the table above says, so after 30 updates it has
        // its goal but hasn't struck yet. The hero is moved 80 at a right angle to the flight: for
        // 0 degrees the way is (1, 0) and he goes to (0, -80). The count must stay at 1, since the
        // hand goes on to where he stood.
        hero.warp(new Vector3(way.Y, -way.X, 0) * 80);
        scene.steps(75);
        Assert.Equal(1, hits);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_wandering_hand_comes_home_when_its_flight_is_cut_off(bool byDeath)
    {
        // This knight stands to the right of the hero, so its hand flies towards smaller X and
        // comes home towards larger X.
        var knight = scene.world.Spawn(EnemyKind.of(EnemyId.Knight_Dark).Make!, new(120, 0, 0)).Get<Enemy>()!;
        scene.steps(2);
        knight.setState((int)MysticKnightState.Attack, true);
        scene.steps(60);
        var hand = knight.BodyTransform!.Find("Hand")!;
        float ahead = hand.Position.X;
        if (byDeath)
        {
            knight.setHP(0);
            knight.moveDirection = 0; // the way of the blow
            knight.die(hero);
        }
        else knight.setState((int)MysticKnightState.Damage);
        scene.steps();
        // In the single update after the interruption the hand may go on by at most 10 or come
        // back by at most 60. It has to travel home from where it was and must not jump there.
        Assert.InRange(hand.Position.X, ahead - 10, ahead + 60);
    }

    /// <summary>
    /// x and y give the side on which the hero stands, and away is his distance from the edge of
    /// the mark: 2 is just outside, -2 just inside.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 2, true)]
    [InlineData(1, 0, -2, false)]
    [InlineData(0, 1, 2, true)]
    [InlineData(0, -1, 2, true)]
    [InlineData(0, -1, -2, false)]
    public void Whoever_stands_outside_a_mark_is_safe(float x, float y, float away, bool isSafe)
    {
        var knight = (EnemyKnight)begin(EnemyId.Warrior_Heavy, "Wait");
        // Half the width of the marker is its edge. Taking it from the same shape that lands ties
        // the drawn warning to the real reach of the blow.
        hero.warp(knight.position + new Vector3(x, y, 0) * (WarningMarkerAction.widthOf(knight.Landing) / 2 + away));
        knight.setState(KnightState.AttackEnd, true);
        // The landing hits in updates 1 to 5 of this state, so four updates are enough to be
        // struck.
        scene.steps(4);
        Assert.Equal(isSafe, hero.isMaxHp);
    }

    [Theory, InlineData(1, 2), InlineData(1, -2), InlineData(-1, 2), InlineData(-1, -2)]
    public void Whoever_stands_outside_the_circle_of_a_roar_is_safe(float side, float away)
    {
        begin(EnemyId.Gardian, "AttackC");
        scene.steps(2);
        // Single also demands that exactly one roar is there two updates after the state began.
        var roar = scene.game.shots.OfType<BulletDarkImpulse>().Single();
        var beside = new Vector3(0, side * (WarningMarkerAction.widthOf(roar.Shape) / 2 + away), 0);
        for (int i = 0; i < 60; i++)
        {
            // The hero is put beside the roar again before each update, so he keeps the same
            // distance from its picture for the whole 60 updates, however it moves.
            hero.warp(roar.ParticleObject[0].Object.Position + beside);
            scene.steps();
        }
        Assert.Equal(away > 0, hero.isMaxHp);
    }

    [Fact]
    public void The_dust_settles_where_a_roar_broke_last()
    {
        begin(EnemyId.Gardian, "AttackC");
        scene.steps(2);
        var roar = scene.game.shots.OfType<BulletDarkImpulse>().Single();
        while (roar.isState(DarkImpulseState.Loop)) scene.steps();
        // The roar has just left its loop. Ten updates later its second particle object must still
        // be alive, so it can't have vanished together with the roar.
        scene.steps(10);
        Assert.True(roar.ParticleObject[1].IsAlive);
    }

    /// <summary>A chest or a tree behind them would hide them.</summary>
    [Theory, InlineData(EnemyId.Goblin, "Damage"), InlineData(EnemyId.Warrior_Heavy, "Attack")]
    public void In_the_air_they_are_drawn_in_the_row_in_which_they_stand(EnemyId kind, string state)
    {
        var foe = begin(kind, state);
        // Update 15 is the top of the warrior's leap, where body and ground are 64 apart.
        scene.steps(15);
        Assert.InRange(foe.BodyTransform!.Position.Y, 50, 70);
        // The picture is sorted by its foot, which has to stay on the row of the ground at Y 0
        // while the body is in the air.
        Assert.Equal(0, foe.BodyTransform.Get<SortingGroup>()!.Foot.Y, 0.01f);
    }

    [Fact]
    public void At_the_northern_wall_of_its_room_a_leap_rises_as_high_as_elsewhere()
    {
        var knight = begin(EnemyId.Warrior_Heavy, "Wait");
        // The knight gets a room by hand, because it is the upper edge of its chunk that limits
        // the leap. Knight and target are then set so that the leap begins on this edge and aims
        // 50 beyond it.
        var room = knight.chunk = new(null!, 0, 0, AreaKind.Enemy, 1, 1, 1);
        knight.warp(new(100, room.high.Y, 0));
        knight.targetPosition = new(200, room.high.Y + 50, 0);
        knight.setState(KnightState.Attack, true);
        scene.steps(15);
        // Halfway, the ground position is held at the edge while the lift is still the full 64.
        // Limiting the drawn height instead of the ground would flatten the leap.
        Assert.Equal((room.high.Y, 64), (knight.groundPosition.Y, knight.lift));
        scene.steps(15);
        // The sideways part of the leap is kept in full, and only the 50 beyond the edge are cut
        // off.
        Assert.Equal(new(200, room.high.Y, 0), knight.position);
    }

    [Theory, InlineData('.', true), InlineData('o', true), InlineData('#', false)]
    public void Nobody_leaps_into_a_wall(char ground, bool leaps)
    {
        var world = new World();
        // The hero starts in column 4, and the two cells under test are columns 6 and 7. A cell is
        // 32 wide, so 64 to his right is column 6, and the knight 32 to his left starts in column
        // 3.
        string wall = new('#', 9), row = $"#...@.{ground}{ground}#";
        world.Load(() => PlayScenes.handMade("Room", GameMode.Default, BiomeId.Fort, [wall, row, row.Replace('@', '.'), wall], []));
        for (int i = 0; i < 2; i++) world.Step();
        var (game, target) = (GameManager.Instance!, GameManager.Instance!.primaryPlayer!);
        var place = target.position + new Vector3(64, 0, 0);
        var knight = game.generateEnemy(target.position - new Vector3(32, 0, 0), 1, Knights.heavy);
        for (int i = 0; i < 200 && !knight.isAttack; i++)
        {
            // The hero is put back before each update so that neither a wall nor a pit moves him
            // off the cell that is tested.
            target.warp(place);
            world.Step();
        }
        Assert.Equal(leaps, knight.isAttack);
        world.Close();
    }

    [Fact]
    public void Who_has_landed_over_a_pit_leaps_out_also_at_a_hero_far_away()
    {
        string wall = new('#', 16), row = "#oo...........@#";
        var world = new World();
        world.Load(() => PlayScenes.handMade("Room", GameMode.Default, BiomeId.Fort, [wall, row, row.Replace('@', '.'), wall], []));
        for (int i = 0; i < 2; i++) world.Step();
        var (game, target) = (GameManager.Instance!, GameManager.Instance!.primaryPlayer!);
        // The hero is in column 14 and the pit fills columns 1 and 2 of both rows, so 12.5 cells
        // to his left the knight starts over the pit.
        var knight = game.generateEnemy(target.position - new Vector3(12.5f * 32, 0, 0), 1, Knights.heavy);
        for (int i = 0; i < 400; i++) world.Step();
        // Only the ground under the knight counts after 400 updates, not whether he has reached
        // the hero.
        Assert.True(game.stage!.getTile(knight.position)!.isWalkable);
        world.Close();
    }

    [Fact]
    public void Who_burns_to_death_in_a_leap_falls_to_the_ground_below_him()
    {
        var knight = begin(EnemyId.Warrior_Heavy, "Attack");
        scene.steps(15);
        var (below, body) = (knight.groundPosition, knight.BodyTransform!);
        float height = body.Position.Y;
        knight.setHP(0);
        knight.die(hero);
        // The knight himself is on the ground at once, with no lift left, while his body is still
        // drawn high up and falls in the updates that follow.
        Assert.Equal((below, 0), (knight.position, knight.lift));
        Assert.InRange(body.Position.Y, below.Y + 30, height); // not in a single picture
        scene.steps(60);
        Assert.Equal(below.Y, body.Position.Y, 1f);
    }

    /// <summary>
    /// These rows pin down both sides of each limit. The guardian takes AttackB below 128 and
    /// AttackAStart from 128 on; the flower takes AttackStart up to and including 96 and AttackB
    /// beyond it.
    /// </summary>
    [Theory]
    [InlineData(EnemyId.Gardian, 127.9f, "AttackB")]
    [InlineData(EnemyId.Gardian, 128, "AttackAStart")]
    [InlineData(EnemyId.Flower_Poisonous, 96, "AttackStart")]
    [InlineData(EnemyId.Flower_Poisonous, 96.1f, "AttackB")]
    public void The_distance_decides(EnemyId kind, float distance, string state)
    {
        var foe = add(kind, distance);
        // The loop ends with the first attacking state, so the name compared is that of the attack
        // chosen first.
        for (int i = 0; i < 300 && !foe.isAttack; i++) scene.steps();
        Assert.Equal(state, foe.currentState!.name);
    }

    [Theory, InlineData(-60, false), InlineData(60, true)]
    public void A_flower_looks_at_whom_it_bites_and_follows_him_with_its_eyes(float side, bool looksRight)
    {
        var flower = (EnemyFlower)add(EnemyId.Flower, 300);
        hero.warp(flower.position + new Vector3(side, 0, 0));
        for (int i = 0; i < 300 && !flower.isState(FlowerState.Attack); i++) scene.steps();
        scene.steps(5);
        // Only the picture of the head is flipped. The scale of the flower stays positive, so the
        // flower as a whole isn't mirrored.
        Assert.Equal((looksRight, 1f), (flower.HeadPicture.FlipX, MathF.Sign(flower.Object.LocalScale.X)));
        scene.steps(60);
        // The hero changes sides while the flower waits, and a single update must be enough for
        // the head to turn after him.
        hero.warp(flower.position - new Vector3(side, 0, 0));
        scene.steps();
        Assert.Equal((FlowerState.Wait, !looksRight), ((FlowerState)flower.getCurrentStateID(), flower.HeadPicture.FlipX));
    }

    [Fact]
    public void Venom_reaches_the_hero_also_where_a_wall_stands_one_cell_behind_the_flower()
    {
        var world = new World();
        world.Load(() => PlayScenes.handMade("Room", GameMode.Default, BiomeId.Forest, ["#########", "#.......#", "#@......#", "#########"], []));
        for (int i = 0; i < 2; i++) world.Step();
        var (game, target) = (GameManager.Instance!, GameManager.Instance!.primaryPlayer!);
        var hits = new List<float>();
        // Each hit notes the depth of the venom, so the one comparison below checks both the
        // number of hits and the Z at which the hit happened.
        target.cachedCollisionController!.onDamageHit += (_, venom, _) => hits.Add(venom.position.Z);
        game.generateEnemy(target.position + new Vector3(144, 0, 0), 1, Flowers.poisonous);
        for (int i = 0; i < 200; i++) world.Step();
        Assert.Equal([0], hits); // and is seen where it hits
        world.Close();
    }

    [Fact]
    public void A_spirit_of_light_heals_nine_times_whoever_is_near()
    {
        // The healer stands at -300, one goblin 127 behind it and the other 140 behind it, so the
        // reach of the healing must lie between these two distances.
        Enemy near = add(EnemyId.Goblin, 300 + 127), far = add(EnemyId.Goblin, 300 + 140), healer = begin(EnemyId.Elemental_Light, "AttackB");
        foreach (var friend in (Enemy[])[healer, near, far])
        {
            friend.initializeHP(1000);
            friend.setHP(100);
        }
        var healed = new List<int>();
        for (int update = 1, life = healer.hp; update <= 200 && healer.isAttack; update++)
        {
            scene.steps();
            if (healer.hp > life) healed.Add(update);
            life = healer.hp;
        }
        Assert.Equal([20, 40, 60, 80, 100, 120, 140, 160, 180], healed);
        // Nine times 30 makes 270, and 100 + 270 = 370 for the healer and the near goblin. The far
        // one keeps its 100.
        Assert.Equal((370, 370, 100), (healer.hp, near.hp, far.hp));
    }

    [Fact]
    public void Splinters_hang_for_a_second_and_only_the_last_ones_go_with_their_flower()
    {
        var flower = begin(EnemyId.Flower_Gem, "Attack");
        var middle = flower.position + new Vector3(0, 24, -12);
        List<Bullet> volley = [];
        for (int i = 0; i < 3; i++)
        {
            // After 59 updates the splinters still hang 12 from the middle. Ten updates later they
            // are more than 20 away, so they are let go between these two checks.
            scene.steps(59);
            volley = flying();
            // The directions are brought into 0 to 360 before they are sorted, so that -45 counts
            // as 315.
            Assert.Equal([45, 135, 225, 315], volley.Select(shot => MathF.Round((MathUtil.toDegrees(shot.moveDirection) + 360) % 360)).Order());
            Assert.All(volley, shot => Assert.Equal(12, Vector3.Distance(middle, shot.position), 0.01f));
            scene.steps(10);
            Assert.All(volley, shot => Assert.True(Vector3.Distance(middle, shot.position) > 20));
            scene.steps(150);
            Assert.Empty(flying());
            flower.setState(GemFlowerState.Attack, true);
        }
        // The last turn of the loop has begun a fourth attack. After 100 updates its four
        // splinters are on their way, and 5 updates into the next attack four more hang around the
        // flower, which makes 8. Its death takes only those that still hang, and 4 stay.
        scene.steps(100);
        Assert.Equal(4, flying().Count);
        flower.setState(GemFlowerState.Attack, true);
        scene.steps(5);
        Assert.Equal(8, flying().Count);
        flower.die(hero);
        Assert.Equal(4, flying().Count);

        List<Bullet> flying()
        {
            var found = new List<Bullet>();
            scene.game.temp.GetAllBelow(found);
            return found.FindAll(shot => !shot.isDisposed);
        }
    }

    [Fact]
    public void An_enemy_that_comes_out_of_another_takes_over_its_slot_and_its_key()
    {
        var slot = scene.add(new EnemyWait());
        slot.initializeDirect(new(-300, 0, 0), GhostKnights.wandering);
        slot.activate();
        // The slot needs these updates before its enemy is there to be asked for.
        scene.steps(61);
        var knight = slot.enemy!;
        knight.hasKey = true;
        defeat(knight);
        // The first death must not use up the slot, because another enemy has taken the place of
        // the first and holds the key now. Only when that one dies as well is the slot gone.
        Assert.False(slot.isDestroyed());
        Assert.NotSame(knight, slot.enemy);
        Assert.True(slot.enemy!.hasKey);
        defeat(slot.enemy!);
        Assert.True(slot.isDestroyed());

        void defeat(Enemy foe)
        {
            foe.setHP(0);
            foe.die(hero);
        }
    }

    [Fact]
    public void Flowers_turn_at_a_wall_and_turrets_wait_for_whoever_left()
    {
        var world = new World();
        world.Load(() => PlayScenes.handMade("Room", GameMode.Default, BiomeId.Forest,
        [
            "############################################",
            "#.......#..................................#",
            "#@......#..................................#",
            "#..........................................#",
            "############################################",
        ], []));
        for (int i = 0; i < 2; i++) world.Step();
        var game = GameManager.Instance!;
        var player = game.primaryPlayer!;

        // The flower is in column 5 and the wall in column 8, so the wall stops the neck before it
        // reaches as far as in the open, where it gets to 127.9.
        var flower = (EnemyFlower)game.generateEnemy(player.position + new Vector3(4 * 32, 0, 0), 1, Flowers.snapping);
        world.Step();
        flower.targetPosition = flower.cog + new Vector3(96, 0, 0);
        flower.setState(FlowerState.Attack);
        var reach = new List<float>();
        for (int i = 0; i < 60 && flower.isState(FlowerState.Attack); i++)
        {
            world.Step();
            reach.Add(flower.Bodies[^1].Position.X - flower.cog.X);
        }
        // IndexOf counts from 0, so adding 1 gives the update of the furthest reach and adding 2
        // the one after it. The way back must take as long as the way out: if the furthest is
        // first seen at index 18, stopped is 20 and the reach is first 0 at index 39, the 40th
        // update.
        int stopped = reach.IndexOf(reach.Max()) + 2;
        Assert.InRange(reach.Max(), 60, 96);
        Assert.Equal(2 * stopped, reach.IndexOf(0) + 1);

        var home = player.position;
        var fort = world.Spawn(Hazards.turret, home + new Vector3(0, -64, 0), parent: game.temp).Get<TrapFort>()!;
        fort.StartDirection = Direction8.Right;
        steps(100);
        player.warp(home + new Vector3(1000, 0, 0));
        steps(300);
        Assert.Equal(0, shots());
        player.warp(home);
        // The turret begins its wait anew when the hero is back: nothing for 19 updates, and the
        // shot in the 20th.
        steps(19);
        Assert.Equal(0, shots());
        steps(1);
        Assert.Equal(1, shots());
        world.Close();

        void steps(int count) { for (int i = 0; i < count; i++) world.Step(); }

        int shots()
        {
            var found = new List<Bullet>();
            game.temp.GetAllBelow(found);
            // Bullets of the flower lie below the same parent, so they are told apart by their
            // owner.
            return found.Count(shot => shot.owner == fort);
        }
    }
}
