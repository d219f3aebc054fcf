public class BattleTests : IDisposable
{
    WMData place = new() { Depth = 8, Level = 3, Works = [new(EnemyId.Slime)] };
    World world = null!;
    GameManager game = null!;

    public void Dispose() => world.Close();

    /// <summary>Begins on a floor that has such a room, with the hero on its doorstep. No question is open.</summary>
    DungeonArea enter(AreaKind kind, int floor, int seed = 0)
    {
        for (var bare = TestFloor.make(); !bare.chunkList.Any(area => area.kind == kind); seed++) TestFloor.build(bare, place, floor, seed);
        world = new World();
        DungeonScene.enter(place, floor);
        var point = new SuspendData { seed = --seed };
        point.setFloor(floor);
        SystemManager.current.suspendDataRead = point;
        world.Load(DungeonScene.build);
        steps(3);
        game = GameManager.Instance!;
        game.primaryPlayer!.initializeHP(int.MaxValue / 2);
        return game.Dungeon!.chunkList.First(area => area.kind == kind);
    }

    void steps(int count = 1)
    {
        for (int i = 0; i < count; i++) world.Step();
    }

    static List<Character> enemies => EnemyManager.Instance!.enemyWorks.FindAll(enemy => enemy.Exists() && !enemy.isDead);

    int framesUntil(Func<bool> condition, int most = 3000)
    {
        for (int i = 0; i < most; i++)
        {
            if (condition()) return i;
            steps();
        }
        throw new TimeoutException($"Not in {most} frames.");
    }

    static void slay() => enemies.ForEach(enemy => enemy.kill());

    [Fact]
    public void A_room_closes_behind_the_party_until_its_last_enemy_is_gone()
    {
        var room = enter(AreaKind.Enemy, 1);
        var (hero, friend) = (game.primaryPlayer!, world.Spawn(Heroes.hero, hero_home(), parent: game.temp).Get<Player>()!);
        game.players[1] = friend;
        hero.warp(room.centre);
        steps(2);
        Assert.Equal((true, true, true), (room.isLocked, game.isBattle, room.contains(friend.position)));

        int side = Enumerable.Range(0, AreaCell.Sides).First(side => room.linkMask.HasFlag((AreaDirection)(1 << side)));
        hero.warp(room.doorway(side));
        steps(2);
        Assert.Equal(hero.position.AsVector2(), Vector2.Clamp(hero.position.AsVector2(), room.low, room.high));
        framesUntil(() => enemies.Count > 0);
        steps(5);
        slay();
        Assert.InRange(framesUntil(() => !room.isLocked), 1, 2);
        Assert.True(game.isFinishMove);
        Assert.InRange(framesUntil(() => !game.isFinishMove), 38, 41);

        Vector3 hero_home() => game.Dungeon!.startPosition;
    }

    [Fact]
    public void Nobody_in_a_closed_room_loses_sight_of_a_hero_who_stands_in_its_upper_doorway()
    {
        enter(AreaKind.Enemy, 1);
        var room = game.Dungeon!.chunkList.First(area => area.kind == AreaKind.Enemy && area.linkMask.HasFlag(AreaDirection.Up));
        game.primaryPlayer!.warp(room.centre);
        framesUntil(() => enemies.Count > 0);
        var slime = (Enemy)enemies[0];
        slime.Parameter = slime.Parameter with { MoveSpeed = 0 };
        slime.warp(new(room.centre.X, room.low.Y + 20, 0));
        game.primaryPlayer.warp(new(room.centre.X, room.high.Y, 0));
        steps(310);
        Assert.True(slime.isFind);
    }

    [Fact]
    public void The_last_battle_is_won_twice()
    {
        var room = enter(AreaKind.LastBattle, place.Depth);
        game.primaryPlayer!.warp(room.centre);
        framesUntil(() => enemies.Count > 0);
        Assert.True(game.isLastBattle);
        int first = enemies.Max(enemy => enemy.level);
        var finds = enemies.ConvertAll(static enemy => enemy.seed);
        slay();
        steps(3);
        Assert.True(room.isLocked);
        framesUntil(() => enemies.Count > 0);
        Assert.InRange(enemies.Max(enemy => enemy.level), first, first + 1);
        Assert.DoesNotContain(enemies, enemy => finds.Contains(enemy.seed));
        slay();
        framesUntil(() => !room.isLocked, 5);
    }

    [Fact]
    public void No_flower_takes_root_beside_a_wall_in_any_wave()
    {
        place = place with { Works = [new(EnemyId.Slime), new(EnemyId.Flower)] };
        int flowers = 0;
        for (int seed = 0; seed < 6; seed++)
        {
            world?.Close();
            var room = enter(AreaKind.LastBattle, place.Depth, seed);
            game.primaryPlayer!.warp(room.centre);
            for (int wave = 0; wave < 2; wave++)
            {
                framesUntil(() => enemies.Count > 0);
                foreach (var flower in enemies.OfType<EnemyFlower>())
                {
                    flowers++;
                    for (int i = 0; i < 9; i++) Assert.False(game.stage!.isWall(flower.position + new Vector3(i % 3 - 1, i / 3 - 1, 0) * 32));
                }
                slay();
                steps(3);
            }
        }
        Assert.True(flowers > 9);
    }

    [Fact]
    public void A_horde_begins_with_its_chest_and_comes_one_by_one()
    {
        var room = enter(AreaKind.ChallengeHorde, 4);
        var chest = EnemyManager.Instance!.interactables.OfType<TreasureBox>().First(box => box.parentChunk == room);
        game.primaryPlayer!.warp(chest.position);
        steps(20);
        Assert.False(room.isLocked);

        answer("AttackB");
        Assert.Equal((false, InteractLockType.None), (room.isLocked, chest.lockType));
        var friend = world.Spawn(Heroes.hero, game.Dungeon!.startPosition, parent: game.temp).Get<Player>()!;
        game.players[1] = friend;
        answer("AttackA");
        Assert.Equal((true, InteractLockType.Locked), (room.isLocked, chest.lockType));
        Assert.InRange(Vector3.Distance(friend.position, chest.position), 0, 32); // not in the wall on his way

        int met = 0, most = 0, crowded = 0;
        var known = new HashSet<Character>();
        framesUntil(() =>
        {
            foreach (var enemy in enemies) if (known.Add(enemy)) met++;
            most = Math.Max(most, enemies.Count);
            if (enemies.Count >= 4 && ++crowded % 200 == 0) slay(); // by then a fifth would have come
            return met == 10;
        }, 6000);
        slay();
        framesUntil(() => !room.isLocked, 200);
        Assert.Equal((4, InteractLockType.None), (most, chest.lockType));

        void answer(string button)
        {
            chest.onInteract();
            steps(30);
            if (button == "AttackA") { world.Devices.PlayMove(new(-1, 0), 2); steps(10); }
            world.Devices.Play(button, 2);
            steps(40);
        }
    }

    [Fact]
    public void Whoever_waits_in_a_doorway_sees_a_vent_flare_up_and_go_out()
    {
        var room = enter(AreaKind.Start, 1);
        int side = Enumerable.Range(0, AreaCell.Sides).First(side => room.linkMask.HasFlag((AreaDirection)(1 << side)));
        game.primaryPlayer!.warp(room.doorway(side));
        var vent = world.Spawn(Hazards.vent, room.centre, GameConstants.facingCamera, game.temp).Get<TrapVolcano>()!;
        framesUntil(() => vent.isAttack, 150);
        framesUntil(() => !vent.isAttack, 150);
    }

    [Fact]
    public void Sand_flies_only_while_the_wind_blows()
    {
        place = place with { Biome = BiomeId.Wasteland };
        enter(AreaKind.Start, 1);
        var sand = game.gameCamera!.Object.Find("Air")!.Get<ParticleSystem>()!;
        Assert.False(sand.IsEmitting);
        framesUntil(() => game.windVector != default);
        Assert.True(sand.IsEmitting);
        framesUntil(() => game.windVector == default);
        Assert.False(sand.IsEmitting);
    }

    [Fact]
    public void The_wind_carries_nobody_away_from_a_talk()
    {
        place = place with { Biome = BiomeId.Wasteland };
        enter(AreaKind.Setup, 0);
        framesUntil(() => game.windVector != default);
        float blown = drift();
        GameView.Instance!.showMessage("Well", "", _ => { }, () => false);
        Assert.Equal((true, 0), (blown > 0, drift()));

        float drift()
        {
            steps(2);
            float before = game.primaryPlayer!.position.X;
            steps(20);
            return MathF.Abs(game.primaryPlayer.position.X - before);
        }
    }
}
