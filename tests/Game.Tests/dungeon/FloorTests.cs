public class FloorTests
{
    const int Side = DungeonGenerator.AREA_SIZE;

    /// <summary>With rooms of their own, without, and the place of a boss, which the file of rooms has no number for.</summary>
    static readonly BiomeId[] regions = [BiomeId.Forest, BiomeId.Snow, BiomeId.Cave, BiomeId.Volcano, BiomeId.Gem, BiomeId.FortBoss];

    readonly DungeonGenerator floor = TestFloor.make();
    readonly List<(Vector3, PathCellKind)> way = [];

    [Fact]
    public void Every_room_of_every_floor_is_reached_on_foot()
    {
        for (int seed = 0; seed < 500; seed++)
        {
            var chance = new SeededRandom(seed);
            var place = new WMData { Biome = regions[chance.Next(0, regions.Length)], Depth = chance.Next(2, 13) };
            int number = chance.Next(0, place.Depth + 1);
            build(place, number, seed);

            string where = $"seed {seed}, {place.Biome}, floor {number} of {place.Depth}";
            bool isWalk = number > 0 && number < place.Depth - 1, isLast = number == place.Depth;
            Assert.True(count(AreaKind.Start) == (isWalk || isLast ? 1 : 0), where);
            Assert.True(count(AreaKind.Goal) == (isWalk ? 1 : 0), where);
            Assert.True(count(AreaKind.LastGoal) == (isLast ? 1 : 0), where);

            var reached = walk();
            foreach (var room in floor.chunkList.Where(room => room.kind != AreaKind.Wall))
            {
                string which = $"{where}: {room.kind} {room.areaX}, {room.areaY}";
                Assert.True(reached.Any(cell => cell.x / Side == room.areaX && cell.y / Side == room.areaY), $"{which} is out of reach");
                Vector3? entrance = null;
                for (int side = 0; side < AreaCell.Sides; side++)
                {
                    if (!room.linkMask.HasFlag((AreaDirection)(1 << side))) continue;
                    Assert.True(behindDoor(room, side).All(reached.Contains), $"{which} has a wall behind a door");
                    var door = doorway(room, side);
                    Assert.True(entrance is not { } from || floor.search(from, door, way, PathCellKind.Obstacle), $"{which} is not crossed by its own paths");
                    entrance = door;
                }
            }
            if (seed % 20 == 0) floor.World.Step();
        }
    }

    [Fact]
    public void A_run_of_three_floors_has_its_fixed_places()
    {
        var place = new WMData { Depth = 3 };

        build(place, 0, 1);
        Assert.Equal((0, 0, 48, 48), floor.BaseMap.cellBounds);
        Assert.Equal((new Vector3(768, 576, 0), new Vector3(768, 768, 0)), (floor.startPosition, floor.chunkList[4].centre));
        Assert.True(floor.isSetupArea);

        build(place, 1, 1);
        Assert.InRange(floor.chunkList.Count(room => room.kind != AreaKind.Wall), 8, 20);

        build(place, 2, 1);
        Assert.Equal((AreaKind.SetupBoss, false), (floor.chunkList[4].kind, floor.isSetupArea));

        build(place, 3, 1);
        Assert.Equal((3, 5, new Vector3(768, 768, 0)), (floor.width, floor.height, floor.startPosition));
        Assert.Equal(new Vector3(768, 1792, 0), floor.chunkList.Single(room => room.kind == AreaKind.LastGoal).centre);
    }

    [Fact]
    public void A_seed_gives_the_same_floor_whatever_was_built_before()
    {
        var place = new WMData { Depth = 12 };
        build(place, 3, 77);
        var (tiles, rooms, start) = (picture(), kinds(), floor.startPosition);
        build(place, 10, 5);
        build(place, 3, 77);
        Assert.Equal(tiles, picture());
        Assert.Equal((rooms, start), (kinds(), floor.startPosition));
    }

    [Fact]
    public void Rare_rooms_come_once_a_run_and_never_on_its_first_floor()
    {
        var rare = new HashSet<AreaKind>
            { AreaKind.Rest, AreaKind.Shop, AreaKind.Potion, AreaKind.Blessing, AreaKind.ChallengeElite, AreaKind.ChallengeHorde };
        var met = new HashSet<AreaKind>();
        for (int run = 0; run < 12; run++)
        {
            floor.setup(run);
            var found = new List<AreaKind>();
            for (int number = 1; number <= 10; number++)
            {
                floor.generate(TestFloor.region, new WMData { Depth = 12 }, number, 1, run * 10 + number);
                found.AddRange(floor.chunkList.Select(room => room.kind).Where(rare.Contains));
                Assert.True(number > 1 || found.Count == 0);
            }
            Assert.Equal(found.Distinct(), found);
            met.UnionWith(found);
        }
        Assert.Equal(rare.Count, met.Count);
    }

    [Fact]
    public void A_broken_wall_opens_the_way()
    {
        var (x, y, _) = Enumerable.Range(0, 50).SelectMany(seed => // the first floor with rubble
        {
            build(new WMData { Biome = BiomeId.Gem, Depth = 12 }, 5, seed);
            return picture();
        }).First(cell => cell.Item3 == TileAttribute.Breakable);
        var place = floor.BaseMap.toWorld(x, y);
        var room = floor.getChunk(place)!;

        floor.setAstar([place]);

        Assert.True(floor.getTile(place)!.isNormalGround);
        var (cellX, cellY) = room.toCell(place);
        Assert.Equal(PathCellKind.None, room.paths.getCell(cellX, cellY));
    }

    /// <summary>Saved runs come back to their floors, so a change of these numbers loses the floors of all players.</summary>
    [Fact]
    public void Floors_stay_what_they_are_from_build_to_build()
    {
        build(new WMData { Depth = 12 }, 4, 2026);
        Assert.Equal("3,1:None 4,1:Enemy 1,2:Treasure 2,2:Goal 3,2:Enemy 4,2:None 3,3:ChallengeElite 4,3:Enemy 1,4:Start 2,4:None 3,4:Enemy 4,4:None "
            + "2,5:Enemy 3,5:Treasure",
            kinds());
    }

    [Fact]
    public void The_launchers_of_a_room_shoot_by_turns()
    {
        var launchers = new List<TrapBall>();
        for (int seed = 0; seed < 50 && launchers.Count == 0; seed++)
        {
            floor.generate(TestFloor.region with { Trap = Hazards.launcher }, new() { Biome = BiomeId.Fort, Depth = 12 }, 5, 1, seed);
            floor.objectParent.GetAllBelow(launchers);
        }
        Assert.NotEmpty(launchers);
        Assert.All(launchers.GroupBy(launcher => floor.getChunk(launcher.position)), room => Assert.Distinct(room.Select(static launcher => launcher.StartFlame)));
    }

    [Fact]
    public void Drawn_doors_come_to_lie_at_the_doors_of_the_area()
    {
        AreaDirection[] drawn = [AreaDirection.Down, AreaDirection.Right | AreaDirection.Down, AreaDirection.Up | AreaDirection.Down,
            AreaDirection.Right | AreaDirection.Up | AreaDirection.Down, (AreaDirection)15];
        for (int doors = 1; doors < 16; doors++)
        {
            var shape = DoorShape.of((AreaDirection)doors);
            var expected = inside(drawn[shape.doorClass]).Select(cell => cell.y * AreaTemplate.Side + cell.x).Order();
            Assert.Equal(expected, inside((AreaDirection)doors).Select(cell => shape.indexAt(cell.x, cell.y)).Order());
        }
        Assert.Equal(Direction8.Left, DoorShape.of(AreaDirection.Right).directionOf(EditTileKind.TrapU));
    }

    [Fact]
    public void Nothing_grows_where_a_light_stands()
    {
        var whole = Regions.make(new WMData());
        var region = TestFloor.region with { Trees = whole.Trees, Grasses = whole.Grasses, Lighting = static () => new SceneObject("Light") };
        for (int seed = 0; seed < 40; seed++)
        {
            var dungeon = TestFloor.make();
            dungeon.generate(region, new WMData { Depth = 12 }, 5, 1, seed);
            var plants = cells(dungeon, "Grass").Concat(cells(dungeon, "Tree"));
            Assert.NotEmpty(plants);
            Assert.Empty(cells(dungeon, "Light").Intersect(plants));
        }

        static (int, int)[] cells(DungeonGenerator dungeon, string name) =>
            [.. dungeon.objectParent.Children.Where(thing => thing.Name == name && thing.IsActiveInScene).Select(thing => dungeon.BaseMap.toCell(thing.Position))];
    }

    [Fact]
    public void Trees_on_walls_hide_no_pit()
    {
        var region = TestFloor.region with { Trees = Regions.make(new WMData()).Trees };
        for (int seed = 0; seed < 20; seed++)
        {
            var dungeon = TestFloor.make();
            dungeon.generate(region, new WMData { Depth = 12 }, 5, 1, seed);
            var trees = dungeon.objectParent.Children.Where(static thing => thing.Name == "Tree" && thing.Position.Z < 0)
                .Select(tree => dungeon.BaseMap.toCell(tree.Position));
            Assert.NotEmpty(trees);
            Assert.All(trees, tree => Assert.DoesNotContain(TileAttribute.Fall,
                Enumerable.Range(0, 9).Select(i => dungeon.BaseMap.getAttribute(tree.x + i % 3 - 1, tree.y + i / 3) ?? TileAttribute.None)));
        }
    }

    void build(WMData place, int number, int seed) => TestFloor.build(floor, place, number, seed);

    string kinds() =>
        string.Join(' ', floor.chunkList.Where(room => room.kind != AreaKind.Wall).Select(room => $"{room.areaX},{room.areaY}:{room.kind}"));

    int count(AreaKind kind) => floor.chunkList.Count(room => room.kind == kind);

    (int, int, TileAttribute?)[] picture()
    {
        var (left, bottom, right, top) = floor.BaseMap.cellBounds;
        return [.. from x in Enumerable.Range(left, right - left) from y in Enumerable.Range(bottom, top - bottom)
                   select (x, y, floor.BaseMap.getAttribute(x, y))];
    }

    HashSet<(int x, int y)> walk()
    {
        var reached = new HashSet<(int x, int y)>();
        var next = new Stack<(int x, int y)>([floor.BaseMap.toCell(floor.startPosition)]);
        while (next.TryPop(out var cell))
        {
            if (floor.BaseMap.getTile(cell.x, cell.y) is not { isWalkable: true } || !reached.Add(cell)) continue;
            for (int side = 0; side < AreaCell.Sides; side++)
            {
                var (x, y) = AreaCell.step(side);
                next.Push((cell.x + x, cell.y + y));
            }
        }
        return reached;
    }

    Vector3 doorway(DungeonArea room, int side)
    {
        var ((x, y), (stepX, stepY)) = (behindDoor(room, side).First(), AreaCell.step(side));
        return floor.BaseMap.toWorld(x + stepX, y + stepY);
    }

    static IEnumerable<(int x, int y)> behindDoor(DungeonArea room, int side) =>
        inside((AreaDirection)(1 << side)).Select(cell => (room.areaX * Side + 1 + cell.x, room.areaY * Side + 1 + cell.y));

    /// <summary>The cells of a room just behind these doors.</summary>
    static IEnumerable<(int x, int y)> inside(AreaDirection doors)
    {
        const int last = AreaTemplate.Side - 1, door = AreaTemplate.Side / 2 - 1;
        if (doors.HasFlag(AreaDirection.Left)) { yield return (0, door); yield return (0, door + 1); }
        if (doors.HasFlag(AreaDirection.Right)) { yield return (last, door); yield return (last, door + 1); }
        if (doors.HasFlag(AreaDirection.Up)) { yield return (door, last); yield return (door + 1, last); }
        if (doors.HasFlag(AreaDirection.Down)) { yield return (door, 0); yield return (door + 1, 0); }
    }
}
