namespace Balance;

/// <summary>A room as a player finds it: what waits in it, and the rooms behind its doors.</summary>
public sealed record Room(AreaKind Kind, int Layer, CharacterFlags[] Foes, int Boxes, int Chests)
{
    public List<Room> Doors { get; } = [];
}

/// <summary>Floors by the game's own generator. Each is made once and walked by many players.</summary>
public sealed class FloorBook
{
    readonly Dictionary<(BiomeId, int), Room[][]> floors = [];
    readonly int samples;
    readonly SeededRandom random = new(1);
    readonly LevelDataReader rooms = new();
    readonly DungeonGenerator generator;
    readonly World world = new();

    /// <param name="samples">The floors from which each one is taken.</param>
    public FloorBook(int samples = 24)
    {
        this.samples = samples;
        rooms.load(File.OpenRead(Assets.PathOf(LevelDataReader.File)));
        var scene = new SceneObject("scene") { Active = true };
        scene.Add<TerrainManager>();
        generator = scene.Add(new DungeonGenerator { BaseMap = new SceneObject("map", scene).Add<Tilemap>(), rooms = rooms });
    }

    /// <summary>The rooms of a floor, the start first.</summary>
    public Room[] Get(BiomeId region, int floor, SeededRandom chance)
    {
        if (rooms.sets[(int)region] is null) region = BiomeId.Cave; // has none of its own either
        if (!floors.TryGetValue((region, floor), out var known))
        {
            var place = new WMData { Biome = region, Depth = floor + 2 };
            var look = Regions.make(place);
            floors[(region, floor)] = known = [.. Enumerable.Range(0, samples).Select(seed => Make(look, place, floor, seed))];
            world.Step(); // what stood on them goes
        }
        return known[chance.Next(0, samples)];
    }

    /// <summary>Who and what stands before the way out of a place.</summary>
    public Room LastBattle(WMData place) => place.IsDungeon
        ? ReadRoom(AreaKind.Boss, place.Depth - 1, Pick(rooms.sets[0]!.bossList!))
        : ReadRoom(AreaKind.LastBattle, place.Depth - 1, Pick(rooms.sets[0]!.lastBattleList!));

    Room[] Make(TilemapResource look, WMData place, int floor, int seed)
    {
        generator.setup(seed);
        generator.generate(look, place, floor, 1, seed);
        var made = generator.chunkList.Where(area => area.node != null).ToDictionary(area => area.node!, area => PickRoom(place.Biome, area));
        foreach (var (node, room) in made) room.Doors.AddRange(node.links.Where(next => next != null).Select(next => made[next!]));
        return [.. made.Values.OrderBy(room => room.Kind != AreaKind.Start)];
    }

    Room PickRoom(BiomeId region, DungeonArea area)
    {
        BiomeTemplateSet own = rooms.setOf(region), common = rooms.sets[0]!;
        int doors = DoorShape.of(area.linkMask).doorClass;
        return ReadRoom(area.kind, area.layer, Pick(area.kind switch
        {
            AreaKind.None => Mix(own.plainLists[doors], common.plainLists[doors]!),
            AreaKind.Enemy => Mix(own.enemyLists[doors], common.enemyLists[doors]!),
            AreaKind.Treasure => own.treasureLists[doors] ?? common.treasureLists[doors]!,
            AreaKind.ChallengeElite => common.eliteList!,
            AreaKind.ChallengeHorde => common.hordeList!,
            _ => common.specialList!,
        }));
    }

    List<AreaTemplate> Mix(List<AreaTemplate>? own, List<AreaTemplate> common) => own != null && random.Next(0, 2) == 0 ? own : common;
    AreaTemplate Pick(List<AreaTemplate> list) => list[random.Next(0, list.Count)];

    static Room ReadRoom(AreaKind kind, int layer, AreaTemplate drawn)
    {
        var foes = new List<CharacterFlags>();
        int boxes = 0, chests = 0;
        for (int i = 0; i < AreaTemplate.Cells; i++)
            switch (drawn.objectAt(i))
            {
                case EditTileKind.Enemy: AddFoe(CharacterFlags.None, i); break;
                case EditTileKind.EnemyLongRange: AddFoe(CharacterFlags.LongRange, i); break;
                case EditTileKind.EnemyFlyer: AddFoe(CharacterFlags.Flyer, i); break;
                case EditTileKind.Item: boxes++; break;
                case EditTileKind.TBox: chests++; break;
            }
        return new(kind, layer, [.. foes], boxes, chests);

        void AddFoe(CharacterFlags wish, int cell) => foes.Add(IsTight(drawn, cell) ? wish | CharacterFlags.Fixed : wish);
    }

    /// <summary>Beside a wall nothing grows that can't leave its place.</summary>
    static bool IsTight(AreaTemplate drawn, int cell)
    {
        int x = cell % AreaTemplate.Side, y = cell / AreaTemplate.Side;
        for (int dx = -1; dx <= 1; dx++)
            for (int dy = -1; dy <= 1; dy++)
                if (x + dx is < 0 or >= AreaTemplate.Side || y + dy is < 0 or >= AreaTemplate.Side
                    || drawn.terrainAt((y + dy) * AreaTemplate.Side + x + dx) is EditTileKind.Wall or EditTileKind.Breakable) return true;
        return false;
    }
}
